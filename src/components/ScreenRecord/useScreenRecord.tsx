import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logError } from '../../utils/logError';
import { themeColors } from '../../utils/themeColors';
import { Loader } from '../Loader';
import { LoadFailed } from '../LoadFailed';

type Selected<Item, Id> = {
  /** Record in the store. Another screen or a push message may have replaced it. */
  item: Item;
  id: Id;
  /** Loads the screen's record into the store again, or rejects. */
  reopen: (id: Id, lastKnown: Item) => Promise<unknown>;
  /** Id of the screen's record, if the store may not contain it yet. Defaults to `id`. */
  screenId?: Id;
};

/** Returns the record that a screen was opened for, even if the store holds another one. */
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
    if (isFocused && shown.id !== null && id !== shown.id && state !== 'reopening') load();
  });
  // A load that another screen has made stale also ends as "open", without the record.
  const hasEnded = state === 'open';
  // biome-ignore lint/correctness/useExhaustiveDependencies: has to run when the screen is focused, another record is selected or a load ends
  useEffect(() => reopenShown(), [isFocused, id, hasEnded]);

  return {
    /** The screen's own record. */
    item: shown.item,
    /**
     * Whether the store holds the screen's own record. Otherwise nothing may be sent, not even from the header, which `cover` doesn't hide.
     * When this becomes true again, reload what belongs to the record (a job's checklist, its photos), because it was replaced.
     */
    isInStore,
    /** Covers the screen until its record is in the store again. Render it last; the content below stays mounted. */
    cover: !isInStore && <View style={styles.cover}>{state === 'failed' ? <LoadFailed reload={load} /> : <Loader />}</View>,
  };
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, backgroundColor: themeColors.screen } });
