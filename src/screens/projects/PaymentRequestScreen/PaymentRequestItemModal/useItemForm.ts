import { zodResolver } from '@hookform/resolvers/zod';
import { useRef } from 'react';
import { useForm } from 'react-hook-form';
import { AlreadyAsked, savePaymentDraft } from '../../../../actions/paymentRequests';
import { useSending } from '../../../../hooks/useSending';
import { useT } from '../../../../hooks/useT';
import { useAppDispatch } from '../../../../reducers/store';
import { track } from '../../../../services/analytics';
import type { PaymentRequestItem } from '../../../../services/projects';
import { logError } from '../../../../utils/logError';
import { readRequestError } from '../../../../utils/requestError';
import { showSnackbar } from '../../../../utils/snackbar';
import { defaultValues, type ItemValues, isSameItem, PaymentRequestItemFormSchema } from './itemForm';

/** Item with its index in the list. */
export type ListedItem = PaymentRequestItem & { place: number };

const MixPanelEvents = {
  clickOnSave: 'Reimbursement Add Item - Click on Save item',
  clickOnSaveAndAddOther: 'Reimbursement Add Item - Click on Save and add other',
} as const;

type Change = (items: PaymentRequestItem[]) => PaymentRequestItem[];

/** Manages the form for a new or listed item. Each save stores the whole list. */
export function useItemForm(assignmentId: number | null, itemToEdit: ListedItem | undefined, onClose: (addsOther?: boolean) => void) {
  const t = useT();
  const dispatch = useAppDispatch();
  const [disabled, whileSaving] = useSending();
  /** Item and index of the last attempt. If only its response was lost, the next attempt finds the item in the list. */
  const tried = useRef<{ values: ItemValues; place: number }>(undefined);
  const { control, handleSubmit, getValues, reset } = useForm<ItemValues>({
    defaultValues: itemToEdit ?? defaultValues,
    resolver: zodResolver(PaymentRequestItemFormSchema) as never,
  });

  const save = async (change: Change) => {
    if (!assignmentId) return false;
    try {
      await dispatch(savePaymentDraft(assignmentId, (draft) => ({ ...draft, items: change(draft.items ?? []) })));
      return true;
    } catch (error) {
      logError(error);
      showSnackbar({ message: error instanceof AlreadyAsked ? error.message : (readRequestError(error)?.message ?? t('generalError')) });
      return false;
    }
  };
  const updateItems = (change: Change) => whileSaving(() => save(change));

  const placeIn = (items: PaymentRequestItem[]) => {
    const { values, place = -1 } = tried.current ?? {};
    const found = items[place];
    return found && values && isSameItem(found, values) ? place : placeOf(itemToEdit, items);
  };

  const submit = (addsOther = false) =>
    handleSubmit(async (values) => {
      const isSaved = await updateItems((items) => {
        const place = placeIn(items);
        tried.current = { values, place };
        return [...items.slice(0, place), values, ...items.slice(place + 1)];
      });
      if (isSaved) {
        showSnackbar({ message: t('itemAddedToList'), type: 'success' });
        onClose(addsOther);
      }
      track(MixPanelEvents[addsOther ? 'clickOnSaveAndAddOther' : 'clickOnSave'], { mobile: true });
    })();

  const handleDeleteItem = async () => {
    const isDeleted = await updateItems((items) => {
      const place = placeIn(items);
      return items.filter((_, i) => i !== place);
    });
    if (isDeleted) onClose();
  };

  return { control, getValues, reset, disabled, submit, handleDeleteItem };
}

/** Returns the item's current index, which another phone may have changed. If the list doesn't contain it, returns the next free index. */
function placeOf(listed: ListedItem | undefined, items: PaymentRequestItem[]): number {
  if (!listed) return items.length;
  const isSame = (item?: PaymentRequestItem) => Boolean(item && isSameItem(item, listed));
  if (isSame(items[listed.place])) return listed.place;
  const found = items.findIndex(isSame);
  return found < 0 ? items.length : found;
}
