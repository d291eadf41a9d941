/*
 * Draws a card warning that the background check is not approved, with a link to an explanation
 * and a checkbox to stop the message. The card keeps only the open state of the explanation modal.
 * Whether the card appears at all is up to the parent, which passes `hidePrompt` and has to remove
 * the card itself.
 */
import { BCCard, BCCheckbox, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BackgroundCheckModal } from '../../../../components/modals/BackgroundCheckModal';
import { UnderlinedText } from '../../../../components/ParsedText';
import { useT } from '../../../../hooks/useT';
import { themeColors } from '../../../../utils/themeColors';

/**
 * Ticking the checkbox calls `hidePrompt` directly. No checked state is held here, so the card
 * stays in place until the parent stops rendering it.
 */
export function BannerMandatoryBackgroundCheck({ hidePrompt }: { hidePrompt: () => void }) {
  const t = useT();
  // Set by the "why" row and cleared by the modal's `closeModal`. It starts as false, so the
  // explanation opens only on a press.
  const [isExplained, setIsExplained] = useState(false);
  return (
    <BCCard>
      <BCCard.Content style={styles.content}>
        <View style={styles.row}>
          <Icon name="circle-xmark" size={16} color={themeColors.warning} />
          <BCText textStyle="title4" style={styles.text}>
            {t('backgroundCheckNotApprovedBanner.title')}
          </BCText>
        </View>
        <BCText textStyle="body2">{t('backgroundCheckNotApprovedBanner.text')}</BCText>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={{ top: 12, bottom: 4 }}
          style={[styles.row, styles.why]}
          onPress={() => setIsExplained(true)}
        >
          <Icon name="circle-info" size={14} color={themeColors.main} />
          <UnderlinedText textStyle="body2" color="main" m="0" style={styles.text}>
            {t('marketplaceAccountSetup.backgroundCheck.whyWeNeed')}
          </UnderlinedText>
        </TouchableOpacity>
        <BCCheckbox small onPress={hidePrompt}>
          <BCText textStyle="body2">{t('dontShowMessage')}</BCText>
        </BCCheckbox>
      </BCCard.Content>
      <BackgroundCheckModal isModalVisible={isExplained} closeModal={() => setIsExplained(false)} />
    </BCCard>
  );
}

/**
 * `flex: 1` on the text gives it the width left beside the icon, so long translations wrap within
 * the row. The minimum height of 24 keeps rows with icons of 16 and 14 equally tall.
 */
const styles = StyleSheet.create({
  content: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  text: { flex: 1 },
  // Above the checkbox, whose `hitSlop` reaches into this row.
  why: { zIndex: 1 },
});
