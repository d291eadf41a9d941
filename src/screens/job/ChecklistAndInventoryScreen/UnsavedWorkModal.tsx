import { useNavigation } from '@react-navigation/native';
import { GenericModal } from '../../../components/modals/GenericModal';
import { useT } from '../../../hooks/useT';
import { wait } from '../../../utils/timing';
import type { InventoryWork } from './useInventoryReport';

type UnsavedWorkModalProps = { show: boolean; close: () => void; report: InventoryWork };

/** Time to read the success message, in milliseconds. */
const PAUSE = 1000;

export function UnsavedWorkModal({ show, close, report }: UnsavedWorkModalProps) {
  const t = useT();
  const navigation = useNavigation();

  const saveInventoryStatus = async () => {
    const isSaved = await report.save();
    close();
    if (!isSaved) return;
    await wait(PAUSE);
    if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <GenericModal
      show={show}
      close={close}
      // After a save, the question must not appear again while it closes.
      loading={report.isSaving || !report.hasUnsavedWork}
      title={t('inventory.areYouSure')}
      description={t('inventory.lastUpdateWasNotSaved')}
      buttons={[
        { label: t('cancel'), textProps: { color: 'text' }, testId: 'unsaved-work-cancel', action: close },
        { label: t('save'), textProps: { color: 'main' }, testId: 'unsaved-work-save', action: saveInventoryStatus },
      ]}
    />
  );
}
