/*
 * Shows the wizard step in which the user writes the message to the customer. The text is
 * controlled: it comes in as `message` and each edit goes out through `setMessage`, so it isn't
 * lost when this step unmounts as long as the parent keeps it.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { ScrollView, StyleSheet } from 'react-native';
import { BidMessageInput } from '../../../components/BidMessageInput';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { SuggestionBox } from './SuggestionBox';
import { instantBidsTestIds as ids } from './testIds';
import { usePageView } from './usePageView';

/** Message that is sent with each bid. The server checks it before the next step. */
export function MessageStep({ message, setMessage }: { message: string; setMessage: (message: string) => void }) {
  const t = useT();
  usePageView('Message to Customer page');
  // With `keyboardShouldPersistTaps="handled"`, a tap that a child handles works at once while the
  // keyboard is open, instead of only closing the keyboard.
  return (
    <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <BCText textStyle="title3" mb="3" {...setTestId(ids.MESSAGE_TO_CUSTOMER)}>
        {t('instantBidsSettings.card3.title')}
      </BCText>
      <BCText>{t('instantBidsTips.step2.body')}</BCText>
      <BidMessageInput
        {...setTestId(ids.MESSAGE_TO_CUSTOMER_INPUT)}
        placeholder={t('fieldPlaceholders.leaveMessage')}
        message={message}
        setMessage={setMessage}
      />
      <SuggestionBox>{t('marketplaceFlow.bidding.doNotIncludePhone')}</SuggestionBox>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 26, paddingBottom: 16, paddingHorizontal: 16 } });
