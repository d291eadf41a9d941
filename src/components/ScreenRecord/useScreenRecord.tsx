import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logError } from '../../utils/logError';
import { themeColors } from '../../utils/themeColors';
import { Loader } from '../Loader';
import { LoadFailed } from '../LoadFailed';

type Selected<Item, Id> = {
  /** What the store holds now, which something else may have selected. */
  item: Item;
  id: Id;
  /** Puts the screen's own into the store again, or fails; `left` is how it stood there. */
  reopen: (id: Id, left: Item) => Promise<unknown>;
  /** Whose screen it is, when that may not be in the store yet; else the one that it finds there. */
  screenId?: Id;
};

/** Keeps a screen with the record that it was opened for, though the store holds another by now. */
export function useScreenRecord<Item, Id>({ item, id, reopen, screenId = id }: Selected<Item, Id>) {
  const isFocused = useIsFocused();
  const [shown, setShown] = useState({ item, id: screenId });
  const [state, setState] = useState<'open' | 'reopening' | 'failed'>('open');
  const isInStore = id === shown.id && state !== 'reopening';
  if (isInStore && item !== shown.item) setShown({ item, id });

  const load = async () => {
    setState('reopening');
    const isOpen = await reopen(shown.id, shown.item).then(() => true, logError);
    setState(isOpen ? 'open' : 'failed');
  };
  const reopenShown = useEffectEvent(() => {
    if (isFocused && id !== shown.id && state !== 'reopening') load();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: in front again, or another has been selected meanwhile
  useEffect(() => reopenShown(), [isFocused, id]);

  return {
    /** The screen's own at any time. */
    item: shown.item,
    /**
     * Whether the store holds the screen's own record. While it doesn't, nothing may be sent, not even by the header, which `cover` leaves
     * free. When it does again, load what belongs to the record (a job's checklist, its photos) anew: the other one's has taken its place.
     */
    isInStore,
    /** Comes last in the screen, which stays as it was beneath. */
    cover: !isInStore && <View style={styles.cover}>{state === 'failed' ? <LoadFailed reload={load} /> : <Loader />}</View>,
  };
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: themeColors.screen } });
