export type PullToRefreshProps = {
  /** The spinner shows until the promise settles. */
  onRefresh: () => unknown;
  /** Shows the spinner also for other reasons. */
  isRefreshing?: boolean;
};
