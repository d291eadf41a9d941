/*
 * Holds the state of the price form and takes it from typing to a sent request. The typed text is
 * turned into `amount` in each render, and the checks and error texts derive from that. Errors
 * about bounds wait until the cleaner presses the button and vanish with the next edit, while a
 * price equal to the current one is reported at once. A successful request ends in a dialog or, if
 * the cleaner has moved on, in a snackbar.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { z } from 'zod';
import { sendPriceChangeRequest } from '../../../actions/priceChangeRequests';
import { useBids } from '../../../hooks/useBids';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { useUnsavedChangesGuard } from '../../../hooks/useUnsavedChangesGuard';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import type { ChargeType } from '../../../services/marketplace';
import { ChargeTypes } from '../../../utils/bidding';
import { deviceEvents } from '../../../utils/deviceEvents';
import { formatBound } from '../../../utils/money';
import { PROJECT_TYPE_ID_TO_KEY } from '../../../utils/projectTypes';
import { priceEntryOf } from '../../../utils/propertyPrices';
import { refusalText } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';
import type { PriceChangeParams } from './params';

/**
 * Shape of a draft kept by the unsaved changes guard. The price stays text, so that a restored
 * draft shows exactly what was typed.
 */
const priceChangeDraft = z.object({ price: z.string(), chargeType: z.enum(ChargeTypes), message: z.string() });

/** Manages the form for a new price. */
export function usePriceChange({ property, customer, projectTypeId }: PriceChangeParams) {
  const t = useT();
  const navigation = useNavigation();
  const close = useCloseScreen();
  const dispatch = useAppDispatch();
  const contractor = useAppSelector((state) => state.contractor);
  const { minBidValue, maxBidValue } = useBids({ propertyId: property.id, isFromMarketplace: contractor.isMarketplaceCleaner });
  const priceField = useRef<TextInput>(null);
  const [price, setPrice] = useState('');
  const [chargeType, setChargeType] = useState<ChargeType>('FLAT');
  const [message, setMessage] = useState('');
  const [isOutOfBounds, setIsOutOfBounds] = useState(false);
  const [isSending, whileSending] = useSending();
  const [isSent, setIsSent] = useState(false);

  // An empty field gives 0, which the checks below treat as no price.
  const amount = Number(price);
  // Switching the charge type alone doesn't count as a change worth guarding. Once the request is
  // sent, the guard is off, so closing the screen needs no question.
  const isTyped = !isSent && (amount > 0 || message !== '');
  // The name combines property and type of project, which keeps the drafts of two requests apart.
  useUnsavedChangesGuard(isTyped, {
    name: `price_change_${property.id}_${projectTypeId}`,
    schema: priceChangeDraft,
    read: () => ({ price, chargeType, message }),
    restore: (kept) => {
      setPrice(kept.price);
      setChargeType(kept.chargeType);
      setMessage(kept.message);
    },
  });

  const currency = property.currency || '$';
  // The price for this type of project wins over the property's general `cleaner_price`. With
  // `??`, an entry whose price is 0 is still used.
  const currentPrice = priceEntryOf(property, PROJECT_TYPE_ID_TO_KEY[projectTypeId ?? 0])?.price ?? property.cleaner_price ?? 0;
  // The current price may be text, hence the conversion: "120.00" equals a typed 120. The same
  // amount under another charge type is a real change and passes. Without `amount > 0`, an empty
  // field would match a current price of 0.
  const isSameAsCurrent = amount > 0 && amount === Number(currentPrice) && chargeType === property.charge_type;

  const errorText = () => {
    // Comes before the check of the minimum, since 0 would usually be below that as well and get
    // the wrong text.
    if (isOutOfBounds && amount === 0) return t('marketplaceFlow.bidding.priceErrors.required');
    if (isOutOfBounds && amount < minBidValue)
      return t('marketplaceFlow.bidding.priceErrors.lowerThanMinimum', { currency, minPrice: formatBound(minBidValue) });
    if (isOutOfBounds && amount > maxBidValue) return t('errors.priceFieldMaxAmount', { currency, maxAmount: formatBound(maxBidValue) });
    return isSameAsCurrent ? t('marketplaceFlow.bidding.priceErrors.sameAsCurrent') : undefined;
  };

  // Tells the list of customers to refresh before leaving for it. Used for closing the dialog and
  // for a success that arrives out of focus.
  const end = () => {
    deviceEvents.emit('refreshCustomersScreen');
    close('MyCustomersScreen');
  };

  const sentText = t('priceChange.priceChangeRequestSent', { customerName: customer.full_name });
  const requestPriceChange = async () => {
    // The minimum only applies to marketplace customers. Cleaners may agree on less with their own.
    const isTooLow = amount === 0 || (amount < minBidValue && customer.from_marketplace);
    // With bounds of 50 and 500, a price of 40 is refused for a marketplace customer but accepted
    // for the cleaner's own; 0 and 501 are refused for both.
    const isRefused = isTooLow || amount > maxBidValue;
    setIsOutOfBounds(isRefused);
    // Scrolls the error into view.
    if (isRefused || isSameAsCurrent) return priceField.current?.focus();
    const send = () =>
      dispatch(
        sendPriceChangeRequest(property.id, {
          property,
          contractor,
          charge_type: chargeType,
          price: amount,
          message,
          project_type_id: projectTypeId,
        }),
      );
    const answer = await whileSending(send);
    if (answer?.status === 200 || answer?.status === 201) {
      // The cleaner may have opened another screen while the request ran. A dialog on this one
      // would then go unseen, so the news comes as a snackbar.
      if (navigation.isFocused()) return setIsSent(true);
      end();
      return showSnackbar({ type: 'success', message: sentText });
    }
    // On failure, the form keeps its values and the cleaner can try again.
    const reason = refusalText(answer?.data);
    if (reason) showSnackbar({ type: 'error', message: reason });
  };

  // Wraps a setter so that an edit also withdraws the error from the last attempt. The message's
  // setter stays bare, because the message has no bearing on the bounds.
  const withoutBoundError =
    <Value>(set: (value: Value) => void) =>
    (value: Value) => {
      setIsOutOfBounds(false);
      set(value);
    };
  return {
    currentPrice,
    priceField,
    price,
    setPrice: withoutBoundError(setPrice),
    chargeType,
    setChargeType: withoutBoundError(setChargeType),
    message,
    setMessage,
    errorText: errorText(),
    requestPriceChange,
    isSending,
    isSent,
    sentText,
    closeConfirmationModal: end,
  };
}

export type PriceChange = ReturnType<typeof usePriceChange>;
