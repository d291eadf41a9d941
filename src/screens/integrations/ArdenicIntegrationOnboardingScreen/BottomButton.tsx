import { BCButton, BCLink } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

type BottomButtonProps = {
  titleFirstButton: string;
  firstOnButtonPress: () => void;
  showSecondButton?: boolean;
  secondOnButtonPress?: () => void;
  isSubmitting?: boolean;
};

export function BottomButton({
  titleFirstButton,
  firstOnButtonPress,
  showSecondButton = false,
  secondOnButtonPress,
  isSubmitting = false,
}: BottomButtonProps) {
  const t = useT();
  return (
    <ScreenFooter double={showSecondButton}>
      <View style={styles.buttons}>
        <BCButton thin fullwidth variant="ardenic" disabled={isSubmitting} onPress={firstOnButtonPress}>
          {isSubmitting ? <ActivityIndicator size="small" color={themeColors.white} /> : titleFirstButton}
        </BCButton>
        {showSecondButton &&
          (isSubmitting ? (
            <ActivityIndicator size="small" color={themeColors.ardenic.pink} />
          ) : (
            <BCLink style={styles.link} text={t('ardenic.integration.imNotInterested')} onPress={secondOnButtonPress} />
          ))}
      </View>
    </ScreenFooter>
  );
}

const styles = StyleSheet.create({
  buttons: { width: '100%', alignItems: 'center', gap: 12 },
  link: { color: themeColors.ardenic.pink },
});
