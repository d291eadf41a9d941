import { BCTextInput, type BCTextInputProps } from '@brcv/brindlecove-shared-react';
import { useT } from '../../hooks/useT';
import { track } from '../../services/analytics';
import { ClickOnMessageToCustomer } from '../../utils/instantBidEvents';

type BidMessageInputProps = Pick<BCTextInputProps, 'placeholder' | 'testID'> & { message: string; setMessage: (message: string) => void };

/** Input for the message that customers receive with each instant bid. */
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
