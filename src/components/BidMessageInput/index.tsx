import { BCTextInput, type BCTextInputProps } from '@brcv/brindlecove-shared-react';
import { useT } from '../../hooks/useT';
import { track } from '../../services/analytics';
import { ClickOnMessageToCustomer } from '../../utils/instantBidEvents';

type BidMessageInputProps = Pick<BCTextInputProps, 'placeholder' | 'testID'> & { message: string; setMessage: (message: string) => void };

/** What customers read with each bid that is sent for the cleaner. */
export const BidMessageInput = ({ message, setMessage, ...props }: BidMessageInputProps) => (
  <BCTextInput
    doNotRenderLabel
    multiline
    height={95}
    maxLength={500}
    showCounter
    accessibilityLabel={useT()('instantBidsSettings.card3.title')}
    value={message}
    onChangeText={setMessage}
    onFocus={() => track(ClickOnMessageToCustomer)}
    containerProps={{ pt: 4 }}
    {...props}
  />
);
