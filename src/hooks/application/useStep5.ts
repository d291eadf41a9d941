import { storage } from '../../platform/storage';
import { deleteReferenceRequest, fetchReferenceRequests, type ReferenceRequest, remindReference } from '../../services/application';
import { showSnackbar } from '../../utils/snackbar';
import { useLoaded } from '../useLoaded';
import { useT } from '../useT';

const hiddenKey = '@brindlecove_cleaner:hide_marketplaceApplicationStep5';

/** Manages the cleaner's requests for references. After a failed reload, the previous list stays. */
export function useStep5() {
  const t = useT();
  const { value: list, setValue: setList, hasFailed, load: handleGetAll } = useLoaded(fetchReferenceRequests);

  /** Returns whether the explanation of references is hidden. `hide` hides it permanently. */
  const handleShowCardReferences = async (hide = false): Promise<boolean> => {
    if (hide) await storage.setItem(hiddenKey, 'true');
    return (await storage.getItem(hiddenKey)) === 'true';
  };

  const handleSendReminder = async ({ id, contactName }: ReferenceRequest): Promise<void> => {
    // Reload even after a failure, because the customer may have replied already.
    await remindReference(id).finally(handleGetAll);
    showSnackbar({ type: 'success', message: t('marketplaceApplicationSetup.afterWorkReferences.reminder', { name: contactName }) });
  };

  const handleDeleteRequest = async (id: number): Promise<void> => {
    await deleteReferenceRequest(id);
    setList((requests) => requests?.filter((request) => request.id !== id));
    showSnackbar({ type: 'success', message: t('success') });
  };

  return { list, hasFailed: hasFailed && !list, handleGetAll, handleShowCardReferences, handleSendReminder, handleDeleteRequest };
}
