import { BCCard, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useRoute } from '@react-navigation/native';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { useInformationPrompts } from '../../hooks/useInformationPrompts';
import { useScore } from '../../hooks/useScore';
import { useT } from '../../hooks/useT';
import { useAppSelector } from '../../reducers/store';
import { cleanerLevelInformation } from '../../utils/cleanerLevels';
import { navigate } from '../../utils/navigation';
import { PROMPTS } from '../../utils/prompts';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';
import { LoadFailed } from '../LoadFailed';
import { ParsedText } from '../ParsedText';

export const cleanerProfileCardTestIds = {
  SHOW_MORE: 'cleaner-profile-card-show-more-link',
  ACCESS_LEVEL: 'cleaner-profile-card-access-level',
};

/** Card with the cleaner's access level. Opens the marketplace profile. */
export function CleanerProfileCard() {
  const t = useT();
  const route = useRoute();
  const { getPromptVisibility } = useInformationPrompts();
  const scoreLevel = useAppSelector((state) => state.cleanerProfile.scoreLevel);
  const { scoreStatus, loadScore } = useScore();
  const { canInstantBid, projectsCount, isMarketplaceVisible, finishedAccountSetup } = useAppSelector((state) => state.contractor);
  if (!isMarketplaceVisible || !finishedAccountSetup) return null;

  const level = cleanerLevelInformation(t, scoreLevel, canInstantBid, projectsCount);

  const openProfile = () => {
    if (scoreStatus === 'loading') return;
    const screen = getPromptVisibility(PROMPTS.CLEANER_PROFILE_TOUR) ? 'MarketplaceProfileTourScreen' : 'MarketplaceProfileScreen';
    navigate({ stack: 'MoreOptionsStack', screen });
  };

  return (
    <Pressable accessible={false} style={route.name === 'HomeScreen' && styles.onHomeScreen} onPress={openProfile}>
      <BCCard>
        <BCCard.Header>
          <BCText textStyle="title4" style={styles.title}>
            {t('marketplaceProfile.tour.accessLevel.title')}
          </BCText>
          <BCLink text={t('textCollapsible.showMore')} onPress={openProfile} {...setTestId(cleanerProfileCardTestIds.SHOW_MORE)} />
        </BCCard.Header>
        <BCCard.Content>
          {scoreStatus === 'failed' && <LoadFailed reload={loadScore} />}
          {scoreStatus === 'loading' && <ActivityIndicator size="large" color={themeColors.main} />}
          {scoreStatus === 'loaded' && (
            <>
              <BCText textStyle="title2" textAlign="center" mb="2" {...setTestId(cleanerProfileCardTestIds.ACCESS_LEVEL)}>
                {level.name}
              </BCText>
              <BCText textStyle="body2">
                <Icon isInText name="message-smile-regular" size={16} color={themeColors.secondary} />
                <ParsedText textStyle="body2">{`  <b>${t('withColon', { label: t('marketplaceProfile.whatItMeans') })}</b> ${level.whatItMeans}`}</ParsedText>
              </BCText>
            </>
          )}
        </BCCard.Content>
      </BCCard>
    </Pressable>
  );
}

const styles = StyleSheet.create({ onHomeScreen: { paddingBottom: 16 }, title: { flexShrink: 1 } });
