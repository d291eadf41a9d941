import { StepGuard } from '@brcv/brindlecove-shared-react/StepGuard';
import type { LegendListRef } from '@legendapp/list/react-native';
import { type ReactElement, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { reloadMarketplace } from '../../../actions/marketplace';
import { getMoreOffers, type OfferListType, refreshOffers } from '../../../actions/offers';
import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { LongList } from '../../../components/LongList';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { useT } from '../../../hooks/useT';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import type { OfferAnswer } from '../../../services/marketplace';
import { showSnackbar } from '../../../utils/snackbar';

type OfferListProps = {
  type: OfferListType;
  renderItem: (offer: OfferAnswer, index: number) => ReactElement;
  header: ReactElement;
  /** Shown below the header if there are no offers. */
  whenEmpty?: ReactElement | false;
  footer?: ReactElement | false;
};

/** One of the marketplace's lists. Its rows stay visible while it reloads. */
export function OfferList({ type, renderItem, header, whenEmpty, footer }: OfferListProps) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { isMarketplaceCleaner, isBannedFromMarketplace } = useAppSelector((state) => state.contractor);
  const { list, page, lastPage, loading, isLoaded, hasFailed } = useAppSelector((state) => state.offers[type]);

  // The list keeps its scroll position when offers are added. If it is at the top, scroll to the new ones.
  const listRef = useRef<LegendListRef>(null);
  const topIndex = useRef(0);
  const firstId = list[0]?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: must run whenever the first offer changes
  useEffect(() => {
    if (topIndex.current === 0) requestAnimationFrame(() => listRef.current?.scrollToOffset({ offset: 0, animated: false }));
  }, [firstId]);

  const refresh = async () => {
    await dispatch(reloadMarketplace());
    if (await dispatch(async (_, getState) => getState().offers[type].hasFailed)) showSnackbar({ message: t('generalError') });
  };
  const loadMore = () => {
    dispatch(getMoreOffers(type));
  };

  // After a failed reload, an offer may still appear without the bid that the cleaner has sent, and they might reject it.
  useOnFocus(() => {
    if (hasFailed) dispatch(refreshOffers(type));
  });

  if (!isLoaded && hasFailed && !loading) return <LoadFailed reload={refresh} />;
  if (!isLoaded && isMarketplaceCleaner && !isBannedFromMarketplace) return <Loader />;
  return (
    // A press that was meant for the first offer must not reject a new one that has just taken its place.
    <StepGuard step={firstId} style={styles.list}>
      <LongList
        ref={listRef}
        onTopIndex={(index) => {
          topIndex.current = index;
        }}
        data={list}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderItem}
        typeOf={({ offerType }) => offerType}
        rowHeight={200}
        header={header}
        onRefresh={refresh}
        isRefreshing={loading}
        moreAfter={page < lastPage && { load: loadMore, hasFailed, next: page + 1 }}
        footer={
          <View style={styles.end}>
            {list.length === 0 && whenEmpty}
            {footer}
          </View>
        }
      />
    </StepGuard>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, end: { paddingBottom: 8 } });
