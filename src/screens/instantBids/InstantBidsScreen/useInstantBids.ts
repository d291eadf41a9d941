import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useBackHandler } from '../../../hooks/useBackHandler';
import { useBids } from '../../../hooks/useBids';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useT } from '../../../hooks/useT';
import { useUnsavedChangesGuard } from '../../../hooks/useUnsavedChangesGuard';
import { updateAreInstantBidsEnabled } from '../../../reducers/contractor';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import { fetchInstantBidsStatus, fetchSizeBids, fetchSuggestedBids, type SizeBid, saveSizeBids } from '../../../services/instantBids';
import type { ChargeType } from '../../../services/marketplace';
import { ClickOnBack, ClickOnChargeType, ClickOnSave, PageViewFinish, PageViewStart } from '../../../utils/instantBidEvents';
import { BID_TYPES, initialBidsLists } from '../../../utils/instantBids';
import { logError } from '../../../utils/logError';
import { popTo } from '../../../utils/navigation';
import { showSnackbar } from '../../../utils/snackbar';
import { useBidsSwitch } from '../useBidsSwitch';
import { bidsDraft, editedFees, isTooLow, propertiesOfSave, withSavedBids } from './prices';

type Page = 1 | 2;

/** Loads the fees, their type and the message on each visit. They are saved on the second page. */
export function useInstantBids() {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { openModal, closeModal } = useGenericModal();
  const { areInstantBidsEnabled, isMarketplaceCleaner } = useAppSelector((state) => state.contractor);
  const { minBidValue } = useBids({ isFromMarketplace: isMarketplaceCleaner });
  const { handleSetBidsEnabled, bidsEnabledLoading, wantedStatus } = useBidsSwitch();
  const [status, setStatus] = useState<'loading' | 'failed' | 'ready'>('loading');
  const [pageToShow, setPageToShow] = useState<Page>(1);
  const [bidType, setBidType] = useState<ChargeType>(BID_TYPES.FLAT);
  const [pricesList, setPricesList] = useState<readonly SizeBid[]>(initialBidsLists);
  const [message, setMessage] = useState('');
  const [saved, setSaved] = useState<{ pricesList: readonly SizeBid[]; bidType: ChargeType; message: string }>();
  const [suggestedBids, setSuggestedBids] = useState<(number | undefined)[]>([]);
  const [firstSize, setFirstSize] = useState(1);
  const bidsEnabled = wantedStatus ?? areInstantBidsEnabled;

  /** If the saved fees don't load, they can't be edited, because a save would replace them with zeros. */
  const fetchInfo = async () => {
    setStatus('loading');
    const loaded = await Promise.all([fetchSizeBids(), fetchInstantBidsStatus()]).catch(logError);
    if (!loaded) return setStatus('failed');
    const [bids, { charge_type, message: text, status: isOn }] = loaded;
    const held = {
      pricesList: withSavedBids(bids),
      bidType: charge_type === BID_TYPES.HOURLY ? BID_TYPES.HOURLY : BID_TYPES.FLAT,
      message: text || '',
    };
    setSaved(held);
    setPricesList(held.pricesList);
    setBidType(held.bidType);
    setMessage(held.message);
    dispatch(updateAreInstantBidsEnabled(Boolean(isOn)));
    setStatus('ready');
  };

  const showPage = (page: Page) => {
    track(PageViewStart[page]);
    setPageToShow(page);
  };

  useMountEffect(() => {
    track(PageViewStart[1]);
    fetchInfo();
    fetchSuggestedBids().then(setSuggestedBids, logError);
  });

  const okButton = (action: () => void) => [{ label: 'OK', textProps: { color: 'gray' }, action }];

  const handleUpdateInstantBids = async () => {
    // Only check edited fees, because the server's minimum may have been raised since the others were saved.
    const wrong = editedFees(pricesList, saved?.pricesList).find(({ amount }) => isTooLow(amount, minBidValue));
    if (wrong) {
      const handleWrongPriceError = () => {
        closeModal();
        setFirstSize(wrong.room_count);
        showPage(1);
      };
      return openModal({
        title: t('instantBidsSettings.errorModal.title'),
        description: t('instantBidsSettings.errorModal.body'),
        buttons: okButton(handleWrongPriceError),
      });
    }

    setStatus('loading');
    const isSaved = await saveSizeBids({
      bids: pricesList.map(({ room_count, amount }) => ({ quantity: room_count, amount: Number(amount) })),
      bidType: bidType === BID_TYPES.HOURLY ? 1 : 0,
      message,
      status: bidsEnabled,
    }).then(() => true, logError);
    if (!isSaved) return setStatus('ready');
    track(ClickOnSave, propertiesOfSave({ pricesList, suggestedBids, message, bidType }));
    setSaved({ pricesList, bidType, message });
    fetchInfo();
    setFirstSize(1);
    showPage(1);
    const title = t('instantBidsSettings.successModal.title');
    const willBid = pricesList.some(({ amount }) => Number(amount) > 0);
    if (!navigation.isFocused()) return showSnackbar({ type: 'success', message: title });
    openModal({
      icon: 'success',
      title,
      description: t(willBid ? 'instantBidsSettings.successModal.body' : 'marketplaceOffers.instantBids.notAffect'),
      buttons: okButton(closeModal),
    });
  };

  const isEdited =
    saved !== undefined && (message !== saved.message || bidType !== saved.bidType || editedFees(pricesList, saved.pricesList).length > 0);
  useUnsavedChangesGuard(isEdited, {
    name: 'size_bids',
    schema: bidsDraft,
    read: () => ({ pricesList, bidType, message, saved }),
    restore: (kept) => {
      if (kept.message !== kept.saved.message) setMessage(kept.message);
      // Newer fees from another device must not be replaced, not even single ones, because the type of bid may have changed with them.
      if (saved?.bidType !== kept.saved.bidType || editedFees(saved.pricesList, kept.saved.pricesList).length > 0) return;
      setPricesList(kept.pricesList);
      setBidType(kept.bidType);
    },
    isLoaded: saved !== undefined,
  });

  const handleBackButtonPress = () => {
    track(PageViewFinish[pageToShow]);
    track(ClickOnBack[pageToShow]);
    if (pageToShow === 2) showPage(1);
    else popTo('MarketplaceScreen', { refresh: true });
  };
  useBackHandler(handleBackButtonPress);

  return {
    status,
    fetchInfo,
    pageToShow,
    bidType,
    pricesList,
    message,
    setMessage,
    suggestedBids,
    minBidValue,
    firstSize,
    bidsEnabled,
    bidsEnabledLoading,
    handleSetBidsEnabled,
    handleBackButtonPress,
    handleChangeBidType: (type: ChargeType) => {
      track(ClickOnChargeType, { 'Charge Type': type === BID_TYPES.HOURLY ? 'Per hour' : 'Per project' });
      setBidType(type);
      setPricesList(initialBidsLists);
    },
    changePrice: (bedrooms: number, amount: string) =>
      setPricesList((now) => now.map((bid) => (bid.room_count === bedrooms ? { ...bid, amount } : bid))),
    handleBottomButtonPress: () => {
      if (pageToShow === 2) return handleUpdateInstantBids();
      setFirstSize(1);
      showPage(2);
    },
  };
}
