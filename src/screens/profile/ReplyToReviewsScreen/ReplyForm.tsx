import { BCButton, BCCard, BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useRef, useState } from 'react';
import { ActivityIndicator, type ScrollView, StyleSheet, View } from 'react-native';
import { InfoText } from '../../../components/InfoText';
import { KeyboardAwareScreen } from '../../../components/KeyboardAwareScreen';
import { GenericModal } from '../../../components/modals/GenericModal';
import { ParsedText } from '../../../components/ParsedText';
import { ReviewReply } from '../../../components/ReviewReply';
import { ReviewTags } from '../../../components/ReviewTags';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { useFormatDate } from '../../../hooks/useFormatDate';
import { keptText } from '../../../hooks/useKeptText';
import { useT } from '../../../hooks/useT';
import { useUnsavedChangesGuard } from '../../../hooks/useUnsavedChangesGuard';
import type { Place, Reply, Review } from '../../../services/profile';
import { hostLine, isReplied } from '../../../utils/reviews';
import { themeColors } from '../../../utils/themeColors';
import { useSendReply } from './useSendReply';

type ReplyFormProps = { review: Review; cleanerLocation: Place | null; onSent?: (reply: Reply) => void };

/** A review with the cleaner's reply, or with a form for it. There can be only one reply. */
export function ReplyForm({ review, cleanerLocation, onSent }: ReplyFormProps) {
  const t = useT();
  const formatDate = useFormatDate();
  const scrollRef = useRef<ScrollView>(null);
  const [replyText, setReplyText] = useState('');
  const [inputError, setInputError] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const { isSending, send } = useSendReply(review.id, onSent);
  const { rating, location, reviewDate, reviewTags, text, reply } = review;
  const isTyped = replyText !== '' && !isReplied(reply);
  useUnsavedChangesGuard(isTyped, keptText(`reply_${review.id}`, replyText, setReplyText));

  const about = [hostLine(t, location, cleanerLocation), reviewDate && formatDate(reviewDate, 'MMM YYYY')].filter(Boolean).join(' - ');

  const validateReplyInput = () => {
    setInputError(replyText === '');
    setIsAsking(replyText !== '');
  };
  const confirm = () => {
    setIsAsking(false);
    send(replyText);
  };

  const footer = (
    <ScreenFooter backgroundColor={themeColors.white}>
      <BCButton thin fullwidth disabled={isSending} onPress={validateReplyInput}>
        {isSending ? <ActivityIndicator size="small" color="white" /> : t('buttons.sendReply')}
      </BCButton>
    </ScreenFooter>
  );

  return (
    <KeyboardAwareScreen
      scrollRef={scrollRef}
      footer={!isReplied(reply) && footer}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <BCCard p="3">
        <View style={styles.header}>
          <Icon name="star" size={16} color={themeColors.yellowStarReview} />
          <BCText style={styles.bold}>{rating}</BCText>
          <BCText color="gray" style={styles.about}>
            {about}
          </BCText>
        </View>
        <ReviewTags inOneColor tags={reviewTags} />
        {Boolean(text) && (
          <View style={styles.quote}>
            <BCText style={styles.comment}>{text}</BCText>
          </View>
        )}
        {isReplied(reply) ? (
          <ReviewReply reply={reply} />
        ) : (
          <>
            <InfoText
              generalColor={themeColors.info}
              renderText={() => (
                <ParsedText textStyle="body2" color={themeColors.info}>
                  {t('replyToReviews.popUp.text')}
                </ParsedText>
              )}
            />
            <BCText mt="3" color={inputError ? themeColors.redError : 'text'} style={styles.bold}>
              {`${t('replyToReviews.inputTitle')} *`}
            </BCText>
            <BCTextInput
              doNotRenderLabel
              multiline
              showCounter
              maxLength={1000}
              height={147}
              aria-label={t('replyToReviews.inputTitle')}
              placeholder={t('replyToReviews.placeholder')}
              editable={!isSending}
              value={replyText}
              onChangeText={setReplyText}
              error={inputError}
              errorMessage={t('fieldIsRequired')}
              onFocus={() => setTimeout(() => scrollRef.current?.scrollToEnd(), 400)}
              style={[styles.input, inputError && styles.wrong]}
            />
          </>
        )}
      </BCCard>
      <GenericModal
        vertical
        show={isAsking}
        close={() => setIsAsking(false)}
        title={t('replyToReviews.confirmation.title')}
        description={t('replyToReviews.confirmation.subtext')}
        buttons={[
          { label: t('buttons.yesSendTheReply'), action: confirm, textProps: { color: 'main' } },
          { label: t('buttons.editMessage'), action: () => setIsAsking(false), textProps: { color: 'gray' } },
        ]}
      />
    </KeyboardAwareScreen>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors.screen },
  content: { padding: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 8 },
  about: { flexShrink: 1 },
  quote: { marginVertical: 12, paddingLeft: 12, borderLeftWidth: 4, borderLeftColor: themeColors.line },
  comment: { fontFamily: 'Lato-Italic', fontSize: 16, lineHeight: 24 },
  bold: { fontFamily: 'Lato-Bold', fontSize: 16 },
  input: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: themeColors.greenBorderInput,
    backgroundColor: themeColors.lightGrey,
  },
  wrong: { borderColor: themeColors.redError },
});
