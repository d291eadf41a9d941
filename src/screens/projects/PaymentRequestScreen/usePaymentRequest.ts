/*
 * Holds the state of the payment request screen and the actions that change it. Items, files and
 * total are read from the draft of the last request of the project that `useScreenProject`
 * returns; only the item form, the dialogs and the flags are local state. Files are saved as soon
 * as they are added or removed, both through `saveFiles`. Sending is a separate step:
 * `openConfirmSaveModal` asks for confirmation once there is a file, then `handleSubmitRequest`
 * sends the request and closes the screen. Saving files and sending share `loading`.
 */
import { useState } from 'react';
import {
  AlreadyAsked,
  isWithCustomer,
  navigateToProjectCard,
  savePaymentDraft,
  sendPaymentRequest,
} from '../../../actions/paymentRequests';
import { useScreenProject } from '../../../components/ScreenRecord/useScreenProject';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useOnceInFront } from '../../../hooks/useOnceInFront';
import { useT } from '../../../hooks/useT';
import { ownFiles } from '../../../platform/ownFiles';
import { useAppDispatch } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import type { NewFile, PaymentDraft } from '../../../services/paymentRequests';
import { failureMessage } from '../../../services/requestErrors';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { totalOf } from '../../../utils/paymentRequests';
import { REIMBURSEMENT_STATUS } from '../../../utils/payments';
import { showSnackbar } from '../../../utils/snackbar';
import type { ListedItem } from './PaymentRequestItemModal';

const MixPanelEvents = {
  imageAdded: 'Reimbursement request - Image added',
  sendRequest: 'Reimbursement request - Click on "Send Request" CTA',
  clickOnAddItem: 'Reimbursement request - Click on Add item',
} as const;

const trackEvent = (event: keyof typeof MixPanelEvents) => track(MixPanelEvents[event], { mobile: true });

/** Manages the payment request that the cleaner is preparing. */
export function usePaymentRequest() {
  const t = useT();
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const { openModal, closeModal } = useGenericModal();
  const { project, isInStore, cover } = useScreenProject();
  const { assignmentId } = project;
  // The last entry counts as the current request. Without any entry this is undefined, and the two
  // lists below fall back to empty arrays.
  const request = project.paymentRequests?.at(-1);
  const items = request?.draft?.items ?? [];
  const files = request?.draft?.files ?? [];

  const [loading, setLoading] = useState(false);
  const [isReceiptMissing, setIsReceiptMissing] = useState(false);
  const [isFileModalVisible, setIsFileModalVisible] = useState(false);
  const [isAskingToSend, setIsAskingToSend] = useState(false);
  /** `opening` is the key of the form, so that each opening starts with a new one. Without a draft, it opens at once. */
  const [itemForm, setItemForm] = useState<{ opening: number; isVisible: boolean; item?: ListedItem }>({
    opening: 0,
    isVisible: request?.status?.label !== REIMBURSEMENT_STATUS.DRAFT,
  });

  const openItemForm = (item?: ListedItem) => {
    // The new object replaces the old one completely, so the item of an earlier edit is dropped
    // when `item` is undefined.
    setItemForm(({ opening }) => ({ opening: opening + 1, isVisible: true, item }));
    trackEvent('clickOnAddItem');
  };
  const showItemForm = () => setItemForm((form) => ({ ...form, isVisible: true }));
  const closeItemForm = (addsOther = false) => {
    setItemForm((form) => ({ ...form, isVisible: false }));
    // The timer passes no argument, so the form that opens after 500 ms has no item, even if the
    // one just closed was editing one.
    if (addsOther) setTimeout(openItemForm, 500);
  };

  // Another phone has sent the request. The list would be empty here, and the cleaner might enter and send it again.
  const isSentElsewhere = isInStore && !loading && !itemForm.isVisible && isWithCustomer(request);
  // `loading` is true while this phone sends its own request, so that does not count as sent
  // elsewhere. An open item form also holds this back until it is closed.
  useOnceInFront(isSentElsewhere && request, () => close(() => navigate('PaymentRequestDetailsScreen')));

  // `change` works on the files of the draft that `savePaymentDraft` hands over, not on the list
  // on screen. Without an assignment or a project in the store, nothing is saved and the result is
  // false.
  const saveFiles = async (change: (stored: string[]) => string[], added: NewFile[] = []) => {
    if (!assignmentId || !isInStore) return false;
    setLoading(true);
    const changeDraft = (draft: PaymentDraft) => ({ ...draft, items: draft.items ?? [], files: change(draft.files ?? []) });
    // The second handler turns a failed save into a normal result, so `loading` is still reset
    // below.
    const isSaved = await dispatch(savePaymentDraft(assignmentId, changeDraft, added)).then(
      () => true,
      // Failed requests have already shown an error message.
      (error) => logError(error, error instanceof AlreadyAsked ? { userMessage: error.message } : {}),
    );
    setLoading(false);
    return isSaved;
  };

  const handleAddFiles = async (chosen: NewFile[]) => {
    // The cleaner still has the other files.
    const added = chosen.map((file) => (file.isFromCamera ? { ...file, uri: ownFiles.ofReceipts.keep(file.uri) } : file));
    // New files travel in `added`, so the stored list is passed through unchanged. The receipt
    // error disappears only after a successful save.
    if (await saveFiles((stored) => stored, added)) {
      setIsReceiptMissing(false);
      trackEvent('imageAdded');
    }
  };
  const handleRemoveFile = (place: number) => {
    // The position is turned into the file itself first, because the stored list may differ from
    // the one on screen. With files a, b and c, place 1 gives b, and the filter leaves a and c.
    const removed = files[place];
    return saveFiles((stored) => stored.filter((file) => file !== removed));
  };

  const handleSubmitRequest = async () => {
    if (!assignmentId || !isInStore) return;
    setLoading(true);
    try {
      await dispatch(sendPaymentRequest(assignmentId));
      trackEvent('sendRequest');
      setIsAskingToSend(false);
      // Only the first word is used: "Anna Maria" becomes "Anna". The fallback before `split`
      // keeps a missing owner name from throwing.
      const [name = ''] = (project.propertyOwnerName ?? '').split(' ');
      const description = t('sendRequestDialog.successAlert', { name });
      const buttons = [{ label: t('ok'), textProps: { color: 'main' }, action: closeModal }];
      // The modal opens only if `close` returns a truthy value; otherwise a snackbar carries the
      // same text.
      if (close(() => navigateToProjectCard(project))) openModal({ description, icon: 'success', buttons });
      else showSnackbar({ type: 'success', message: description });
    } catch (error) {
      logError(error);
      showSnackbar({ message: failureMessage(error) });
    }
    // Reached after success and failure alike, since the catch block does not rethrow. After a
    // failed request the confirmation stays open.
    setLoading(false);
  };

  return {
    project,
    cover,
    request,
    items,
    files,
    total: totalOf(items),
    loading,
    fileEmptyError: isReceiptMissing ? t('newExpenseRequestModal.receiptError') : undefined,
    itemForm,
    // The wrapper drops whatever the caller passes, such as a press event, which would otherwise
    // be taken for an item to edit.
    openItemForm: () => openItemForm(),
    onEditItem: (place: number) => {
      // `place` is the index in `items`. It goes into the form with the item, and an index without
      // an item does nothing.
      const item = items[place];
      if (item) openItemForm({ ...item, place });
    },
    showItemForm,
    closeItemForm,
    isFileModalVisible,
    openFileModal: () => setIsFileModalVisible(true),
    closeFileModal: () => setIsFileModalVisible(false),
    handleAddFiles,
    handleRemoveFile,
    openConfirmSaveModal: () => {
      if (files.length === 0) setIsReceiptMissing(true);
      else setIsAskingToSend(true);
    },
    isAskingToSend,
    closeConfirmSaveModal: () => setIsAskingToSend(false),
    handleSubmitRequest,
  };
}
