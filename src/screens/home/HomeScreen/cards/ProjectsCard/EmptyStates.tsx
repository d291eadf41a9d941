/*
 * Supplies the two messages for an empty projects card, one for accepted projects and one for
 * requests. Both put their texts into the same centred layout under a picture.
 */
import { BCLink, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '../../../../../components/Picture';
import { useT } from '../../../../../hooks/useT';
import { projects } from '../../../../../images/projects';
import { requests } from '../../../../../images/requests';
import { homeScreenTestIds, setTestId } from '../../../../../utils/testIds';

/**
 * The caller owns the count and the switch to the requests. This component only reports the press.
 */
type NoAcceptedProjectsProps = { requestsCount: number; showRequests: () => void };

export function NoAcceptedProjects({ requestsCount, showRequests }: NoAcceptedProjectsProps) {
  const t = useT();
  // The link appears only for a count above zero. The explicit comparison matters: `requestsCount
  // && …` would yield the number 0, which React Native can't render outside a text element.
  return (
    <EmptyState picture={projects}>
      <BCText textAlign="center" {...setTestId(homeScreenTestIds.YOU_DONT_HAVE_ACCEPTED_PROJECTS_TEXT)}>
        {t('homeScreen.youDontHaveAccepted')}
      </BCText>
      {requestsCount > 0 && <BCLink text={t('homeScreen.youHaveRequests', { count: requestsCount })} onPress={showRequests} />}
    </EmptyState>
  );
}

export function NoRequests() {
  const t = useT();
  return (
    <EmptyState picture={requests}>
      <BCText textAlign="center" {...setTestId(homeScreenTestIds.YOU_DONT_HAVE_PROJECT_REQUESTS_TEXT)}>
        {t('homeScreen.youDontHaveAnyRequests')}
      </BCText>
      <BCText textAlign="center">{t('homeScreen.pleaseAsk')}</BCText>
    </EmptyState>
  );
}

/**
 * Children are placed directly in the centred column, so the `gap` of 8 separates them without
 * margins of their own.
 */
const EmptyState = ({ picture, children }: { picture: PictureSource; children: ReactNode }) => (
  <View style={styles.middle}>
    <Picture source={picture} style={styles.picture} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  middle: { alignItems: 'center', gap: 8, padding: 8 },
  picture: { width: 90, height: 90 },
});
