import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { reloadMarketplace } from '../../../actions/marketplace';
import { getMoreOffers, type OfferListType, refreshOffers } from '../../../actions/offers';
import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { LongList } from '../../../components/LongList';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { useT } from '../../../hooks/useT';
import { type AppThunk, useAppDispatch, useAppSelector } from '../../../reducers/store';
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

  const pull = async () => {
    await dispatch(reloadMarketplace());
    if (await dispatch(async (_, getState) => getState().offers[type].hasFailed)) showSnackbar({ message: t('generalError') });
  };
  const loadMore = () => {
    dispatch(getMoreOffers(type));
  };

  // Refreshes the list on each visit. Reads the store, because a load may have started just before.
  const visit: AppThunk = async (_, getState) => {
    const offers = getState().offers[type];
    if (!offers.loading && (offers.isLoaded || offers.hasFailed)) await dispatch(refreshOffers(type));
  };
  useOnFocus(() => void dispatch(visit));

  if (!isLoaded && hasFailed && !loading) return <LoadFailed reload={pull} />;
  if (!isLoaded && isMarketplaceCleaner && !isBannedFromMarketplace) return <Loader />;
  return (
    <LongList
      data={list}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderItem}
      typeOf={({ offerType }) => offerType}
      rowHeight={200}
      rowsMove
      header={header}
      onRefresh={pull}
      moreAfter={page < lastPage && { load: loadMore, hasFailed }}
      footer={
        <View style={styles.end}>
          {list.length === 0 && whenEmpty}
          {footer}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ end: { paddingBottom: 8 } });
