/*
 * Builds a two-button dialog from the owner's name, which goes into the text, and the owner's user
 * id, which selects the conversation. Whether it is visible is the parent's state, reached through
 * `show` and `close`.
 */
import { GenericModal } from '../../../components/modals/GenericModal';
import { useT } from '../../../hooks/useT';
import type { ProjectState } from '../../../reducers/project';
import { navigate } from '../../../utils/navigation';

type AskToAddItemsModalProps = { show: boolean; close: () => void; project: Pick<ProjectState, 'propertyOwnerName' | 'propertyUserId'> };

/** Shown if the customer doesn't allow new checklist items. Offers to ask them in the chat. */
export function AskToAddItemsModal({ show, close, project }: AskToAddItemsModalProps) {
  const t = useT();
  const handleAskYourCustomer = () => {
    // Navigating doesn't change `show`, so the dialog has to be closed here explicitly.
    close();
    navigate('ConversationScreen', { userId: project.propertyUserId });
  };
  return (
    <GenericModal
      show={show}
      close={close}
      title={t('checklist.askToAddItems.title')}
      description={t('checklist.askToAddItems.text', { customerName: project.propertyOwnerName })}
      buttons={[
        { label: t('cancel'), textProps: { color: 'gray' }, action: close },
        { label: t('checklist.askToAddItems.cta'), textProps: { color: 'main' }, action: handleAskYourCustomer },
      ]}
    />
  );
}
