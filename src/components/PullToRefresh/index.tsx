import { RefreshControl } from 'react-native';
import { themeColors } from '../../utils/themeColors';
import type { PullToRefreshProps } from './props';
import { useRefresh } from './useRefresh';

/** Refresh control with its own loading state: `<ScrollView refreshControl={<PullToRefresh onRefresh={…} />}>`. */
export function PullToRefresh({ onRefresh, isRefreshing, ...scrollView }: PullToRefreshProps) {
  const { refreshing, refresh } = useRefresh({ onRefresh, isRefreshing });
  return (
    <RefreshControl {...scrollView} refreshing={refreshing} onRefresh={refresh} colors={[themeColors.main]} tintColor={themeColors.main} />
  );
}
