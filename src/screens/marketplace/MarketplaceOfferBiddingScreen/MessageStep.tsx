import { BCCheckbox, BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../components/Picture';
import { useT } from '../../../hooks/useT';
import { pointingFinger } from '../../../images/marketplaceOffers/pointingFinger';
import { marketplaceOfferBiddingScreenTestIds as ids } from '../../../utils/marketplaceTestIds';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import type { BidForm } from './useBidForm';

const MAX_MESSAGE_LENGTH = 1000;
const TEXT_AREA_HEIGHT = 210;

export function MessageStep({ form, isSending }: { form: BidForm; isSending: boolean }) {
  const t = useT();
  const text = (key: string) => t(`marketplaceFlow.bidding.${key}`);
  return (
    <>
      <BCText textStyle="headline1">{`${text('messageToCustomer')} (${t('optional')})`}</BCText>
      <BCText my="2">{text('addAMessage')}</BCText>
      <View style={styles.warning}>
        <Picture source={pointingFinger} />
        <BCText textStyle="body2" color="white" style={styles.text}>
          {text('doNotIncludePhone')}
        </BCText>
      </View>
      <BCTextInput
        {...setTestId(ids.MESSAGE_INPUT)}
        doNotRenderLabel
        autoFocus
        multiline
        editable={!isSending}
        value={form.message}
        onChangeText={form.setMessage}
        maxLength={MAX_MESSAGE_LENGTH}
        showCounter
        placeholder={text('leaveMessageToCustomer')}
        textAlignVertical="top"
        style={styles.input}
      />
      <BCCheckbox {...setTestId(ids.SAVE_TEXT_CHECKBOX)} small value={form.saveMessage} onPress={form.toggleSaveMessage}>
        <BCText textStyle="body2">{text('saveForFutureBids')}</BCText>
      </BCCheckbox>
    </>
  );
}

const styles = StyleSheet.create({
  warning: {
    marginBottom: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    borderRadius: 4,
    backgroundColor: themeColors.midGrey,
  },
  text: { flex: 1 },
  input: { height: TEXT_AREA_HEIGHT },
});
