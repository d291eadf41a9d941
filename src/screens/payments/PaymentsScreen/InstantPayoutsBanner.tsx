import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ParsedText } from '../../../components/ParsedText';
import { useT } from '../../../hooks/useT';
import { navigate } from '../../../utils/navigation';
import { themeColors } from '../../../utils/themeColors';

type InstantPayoutsBannerProps = {
  isEnabled: boolean;
  defaultPayoutAccountInstantEligible: boolean;
  isExpanded: boolean;
  toggleShowContent: () => void;
};

const { purple } = themeColors.bidBanners;

export function InstantPayoutsBanner({
  isEnabled,
  defaultPayoutAccountInstantEligible,
  isExpanded,
  toggleShowContent,
}: InstantPayoutsBannerProps) {
  const t = useT();
  if (isEnabled) return null;

  const navigateToInstantPayoutsSettings = () =>
    navigate({ stack: 'MoreOptionsStack', screen: 'InstantPayoutsSettingsScreen' }, { isEnabled, defaultPayoutAccountInstantEligible });

  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <Icon name="circle-bolt" size={24} color="white" />
        <BCText textStyle="headline1" color="white" style={styles.text}>
          {t('instantPayoutsBanner.disabled.title')}
        </BCText>
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isExpanded}
          accessibilityLabel={t('instantPayoutsBanner.disabled.title')}
          hitSlop={14}
          onPress={toggleShowContent}
        >
          <Icon name={isExpanded ? 'chevron-down' : 'chevron-up'} size={16} color="white" />
        </TouchableOpacity>
      </View>
      {isExpanded && (
        <>
          <ParsedText textStyle="body2" color="white">
            {t('instantPayoutsBanner.disabled.body')}
          </ParsedText>
          <BCButton thin fullwidth outlined bg="white" style={styles.button} onPress={navigateToInstantPayoutsSettings}>
            <BCText color={purple}>{t('instantPayoutsBanner.disabled.cta')}</BCText>
          </BCButton>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 4, backgroundColor: purple },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  button: { borderWidth: 0 },
});
