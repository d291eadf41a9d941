import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../../utils/themeColors';

/** Message for a profile that can't be edited during a review. No screen shows it yet. */
export const ChangesPendingReview = () => (
  <BCCard p="3" style={styles.card}>
    <View style={styles.heading}>
      <Icon name="clock-rotate-left" size={20} color={themeColors.blueCard} />
      <BCText textStyle="headline1" color={themeColors.blueCard}>
        Profile Revision Pending
      </BCText>
    </View>
    <BCText>{'You will be able to update your profile once our team reviews it. '}</BCText>
  </BCCard>
);

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: themeColors.blueCard },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
});
