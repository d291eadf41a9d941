export type PullToRefreshProps = {
  /** The spinner is shown until the returned promise settles. */
  onRefresh: () => unknown;
  /** Whether to show the spinner for another reason. */
  isRefreshing?: boolean;
};
