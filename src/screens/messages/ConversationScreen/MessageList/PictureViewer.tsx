import { MediaViewer } from '../../../../components/MediaViewer';

/** A message's photo, large. */
export const PictureViewer = ({ url, close }: { url?: string; close: () => void }) => (
  <MediaViewer
    isVisible={url !== undefined}
    closeModal={close}
    imagesAndVideos={url ? [{ url }] : []}
    selectedIndex={0}
    setSelectedIndex={() => {}}
    selectedMedia={url}
  />
);
