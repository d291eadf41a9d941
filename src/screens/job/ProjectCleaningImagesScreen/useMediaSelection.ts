import { useState } from 'react';
import type { Media } from '../../../services/job';

type MediaSelection = { medias: readonly Media[]; closeGenericModal: () => void };

/** Tracks the photos and videos selected for deletion. Uploads in flight can't be selected. */
export function useMediaSelection({ medias, closeGenericModal }: MediaSelection) {
  const [selectedMedias, setSelectedMedias] = useState<readonly number[]>([]);
  const [selectMode, setSelectMode] = useState(false);
  const ids = medias.flatMap(({ id }) => (id === undefined ? [] : [id]));
  const isAllMediasSelected = selectedMedias.length === ids.length;

  return {
    selectedMedias,
    selectMode,
    isAllMediasSelected,
    openSelectMode: () => setSelectMode(!selectMode),
    cancelSelectMode: () => {
      closeGenericModal();
      setSelectedMedias([]);
      setSelectMode(false);
    },
    toggleSelectAllMedias: () => setSelectedMedias(isAllMediasSelected ? [] : ids),
    toggleSelectMedia: (id: number) =>
      setSelectedMedias(selectedMedias.includes(id) ? selectedMedias.filter((other) => other !== id) : [...selectedMedias, id]),
  };
}
