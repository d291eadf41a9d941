import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFormatDate } from '../../../hooks/useFormatDate';
import { useT } from '../../../hooks/useT';
import type { Place, Review } from '../../../services/profile';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

export type ReviewProps = { review: Review; cleanerLocation: Place | null; indexReview: number };

/** The cleaner's reply, whether it shows or waits, or the way to write one. */
export function ReplyButton({ review, cleanerLocation, indexReview }: ReviewProps) {
  const t = useT();
  const formatDate = useFormatDate();
  const { reply } = review;

  if (reply?.approved) {
    const heading = (
      <>
        <BCText textStyle="headline1">{`${t('replyToReviews.yourReply')} `}</BCText>
        {reply.approved_at && <BCText textStyle="caption">{formatDate(reply.approved_at, 'MMM YYYY')}</BCText>}
      </>
    );
    return (
      <Reply heading={heading}>
        <BCText color="text">{reply.reply_text}</BCText>
      </Reply>
    );
  }
  if (reply && !reply.rejected_at) {
    const heading = (
      <>
        <Icon name="file-exclamation" size={16} color={themeColors.deepBlue} />
        <BCText textStyle="headline1">Pending</BCText>
      </>
    );
    return (
      <Reply heading={heading}>
        <BCText textStyle="body2">{t('replyToReviews.visibleIfApproved.infoText')}</BCText>
        <BCText color="gray">{reply.reply_text}</BCText>
      </Reply>
    );
  }
  return (
    <BCText
      {...setTestId(`button-reply-review-${indexReview}`)}
      role="link"
      textStyle="caption2"
      color="main"
      py="1"
      style={styles.link}
      onPress={() => navigate('ReplyToReviewsScreen', { review, cleanerLocation })}
    >
      {t('buttons.reply')}
    </BCText>
  );
}

const Reply = ({ heading, children }: { heading: ReactNode; children: ReactNode }) => (
  <View style={styles.reply}>
    <View style={styles.heading}>
      <Icon name="arrow-right" size={16} color={themeColors.text} />
      {heading}
    </View>
    <View style={styles.text}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start' },
  reply: { marginTop: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { paddingLeft: 22 },
});
