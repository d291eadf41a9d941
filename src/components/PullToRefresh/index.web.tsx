import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type ViewProps } from 'react-native';
import { themeColors } from '../../utils/themeColors';
import type { PullToRefreshProps } from './props';
import { followPulls } from './pulls';
import { useRefresh } from './useRefresh';

/** Distance in pixels that a finger has to pull down to refresh. */
const FAR_ENOUGH = 130;
const SIZE = 40;

/** Refresh control for browsers. A `ScrollView` renders itself inside this component, a `LongList` renders this component inside itself. */
export function PullToRefresh({ onRefresh, isRefreshing, style, children }: PullToRefreshProps & ViewProps & { children?: ReactNode }) {
  const { refreshing, refresh } = useRefresh({ onRefresh, isRefreshing });
  const [distance, setDistance] = useState(0);
  const view = useRef<View>(null);
  const isAround = Boolean(children);

  const release = useEffectEvent(() => {
    if (distance >= FAR_ENOUGH) refresh();
    setDistance(0);
  });
  useEffect(() => {
    const node = view.current as unknown as HTMLElement;
    const area = isAround ? node : node.parentElement;
    return area ? followPulls(area, { onPull: setDistance, onRelease: () => release() }) : undefined;
  }, [isAround]);

  const top = refreshing ? SIZE / 2 : Math.min(distance, FAR_ENOUGH) / 2 - SIZE;
  return (
    <View ref={view} style={isAround ? style : styles.inside}>
      {children}
      {(refreshing || distance > 0) && (
        <View role="progressbar" style={[styles.spinner, { top, opacity: refreshing || distance >= FAR_ENOUGH ? 1 : 0.5 }]}>
          <ActivityIndicator animating={refreshing} hidesWhenStopped={false} color={themeColors.main} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  inside: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    justifyContent: 'center',
    backgroundColor: themeColors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
