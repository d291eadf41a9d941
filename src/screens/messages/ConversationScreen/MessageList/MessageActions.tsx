import { BottomOptionsModal } from '../../../../components/modals/BottomOptionsModal';
import { useT } from '../../../../hooks/useT';
import { copy } from '../../../../utils/copy';
import type { ShownMessage } from './rows';

type MessageActionsProps = { message?: ShownMessage; close: () => void; onReply: (message: ShownMessage) => void };

/** Options after a long press. A message can be answered once it is delivered, and copied if it has no attachments. */
export function MessageActions({ message, close, onReply }: MessageActionsProps) {
  const t = useT();
  const then = (act: (pressed: ShownMessage) => void) => () => {
    close();
    if (message) act(message);
  };
  const options = [
    message?.id && { title: t('buttons.reply'), testId: 'message-reply', onPress: then(onReply) },
    message?.attachments.length === 0 && { title: t('buttons.copy'), testId: 'message-copy', onPress: then(({ text }) => copy(text)) },
  ].filter((option) => !!option);
  return <BottomOptionsModal isVisible={options.length > 0} onClose={close} options={options} />;
}
