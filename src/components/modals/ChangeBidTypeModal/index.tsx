import { useT } from '../../../hooks/useT';
import { GenericModal } from '../GenericModal';

type ButtonLook = { color: string; testId?: string };

type ChangeBidTypeModalProps = {
  show: boolean;
  close: () => void;
  /** Whether the current fees are per project, not per hour. */
  isPerProject: boolean;
  change: () => void;
  cancelLabel: string;
  looks: { change: ButtonLook; cancel: ButtonLook };
};

/** Asks before the cleaner switches between fees per project and per hour. */
export function ChangeBidTypeModal({ show, close, isPerProject, change, cancelLabel, looks }: ChangeBidTypeModalProps) {
  const t = useT();
  const text = (key: string) => t(`instantBidsSettings.changeTypeModal.${isPerProject ? 'hourly' : 'project'}.${key}`);
  const confirm = () => {
    close();
    change();
  };
  const look = ({ color, testId }: ButtonLook) => ({ textProps: { color }, testId });
  return (
    <GenericModal
      show={show}
      close={close}
      vertical
      title={t('instantBidsSettings.changeTypeModal.title')}
      description={text('text')}
      buttons={[
        { label: text('button'), action: confirm, ...look(looks.change) },
        { label: cancelLabel, action: close, ...look(looks.cancel) },
      ]}
    />
  );
}
