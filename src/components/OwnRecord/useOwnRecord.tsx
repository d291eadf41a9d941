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
  ownId?: Id;
};

/** Keeps a screen with the record that it was opened for, though the store holds another by now. */
export function useOwnRecord<Item, Id>({ item, id, reopen, ownId = id }: Selected<Item, Id>) {
  const isFocused = useIsFocused();
  const [own, setOwn] = useState({ item, id: ownId });
  const [state, setState] = useState<'open' | 'reopening' | 'failed'>('open');
  const isOwn = id === own.id && state !== 'reopening';
  if (isOwn && item !== own.item) setOwn({ item, id });

  const load = async () => {
    setState('reopening');
    const isOpen = await reopen(own.id, own.item).then(() => true, logError);
    setState(isOpen ? 'open' : 'failed');
  };
  const returnToOwn = useEffectEvent(() => {
    if (isFocused && id !== own.id && state !== 'reopening') load();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: in front again, or another has been selected meanwhile
  useEffect(() => returnToOwn(), [isFocused, id]);

  return {
    /** The screen's own at any time. */
    item: own.item,
    /**
     * Whether the store holds the screen's own record. While it doesn't, nothing may be sent, not even by the header, which `cover` leaves
     * free. When it does again, load what belongs to the record (a job's checklist, its photos) anew: the other one's has taken its place.
     */
    isOwn,
    /** Comes last in the screen, which stays as it was beneath. */
    cover: !isOwn && <View style={styles.cover}>{state === 'failed' ? <LoadFailed reload={load} /> : <Loader />}</View>,
  };
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: themeColors.screen } });
