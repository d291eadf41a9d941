import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlinedText } from '../../../components/ParsedText';
import { useCurrentLocale } from '../../../hooks/useCurrentLocale';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

/** Tells readers of a translation that only the English agreement is binding. */
export function TranslationNotice() {
  const t = useT();
  const locale = useCurrentLocale();
  const [isHidden, setIsHidden] = useState(false);
  const { disclaimer, disclaimerTwo } = t<Record<string, string | undefined>>('marketplaceTermsAndConditions');
  if (isHidden || locale === 'en' || !disclaimer) return null;
  return (
    <View style={styles.banner}>
      <Icon name="circle-info" size={16} color={themeColors.deepBlue} />
      <BCText textStyle="body2" style={styles.text}>
        {`${disclaimer} `}
        <UnderlinedText role="button" textStyle="body2" style={styles.text} onPress={() => setIsHidden(true)}>
          {disclaimerTwo}
        </UnderlinedText>
      </BCText>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    gap: 8,
    margin: 16,
    marginBottom: 0,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: themeColors.deepBlue,
    backgroundColor: themeColors.bannerBlue,
  },
  text: { flexShrink: 1, color: themeColors.deepBlue },
});
