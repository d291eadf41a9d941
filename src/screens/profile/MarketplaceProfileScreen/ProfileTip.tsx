/*
 * Builds the four steps of the profile tour and leaves progress, scrolling and closing to TipTour.
 * A step pairs translated texts with a separately rendered card and the scroll position of its
 * counterpart on the screen. The cards created here are readonly, whereas the access level arrives
 * as a finished element, so its caller decides how it behaves.
 */
import type { ReactElement, ReactNode, RefObject } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';
import { BadgesCard } from './BadgesCard';
import { BioCard } from './BioCard';
import { ReviewsCard } from './factors';
import { ProfileHeader } from './ProfileHeader';
import { TipTour } from './TipTour';

type ProfileTipProps = {
  /**
   * This ref and the callback below aren't used here; they reach TipTour through the rest object.
   */
  scrollRef: RefObject<ScrollView | null>;
  setShowedTips: () => void;
  accessLevel: ReactElement;
  /**
   * The three positions end up in scrollTo, so they must be offsets within the content of the
   * scrollRef view.
   */
  badgesPositionY: number;
  accessLevelPositionY: number;
  reviewPositionY: number;
};

/** Tour of the cards, shown when the cleaner first opens the profile. */
export function ProfileTip({ accessLevel, badgesPositionY, accessLevelPositionY, reviewPositionY, ...tour }: ProfileTipProps) {
  const t = useT();
  // The name selects the translations, so 'reviews' reads marketplaceProfile.tips.reviews.title.
  // TipTour uses the titles as React keys for its dots, so they must differ between steps.
  const tip = (name: string, component: ReactElement, y: number) => ({
    title: t(`marketplaceProfile.tips.${name}.title`),
    text: t(`marketplaceProfile.tips.${name}.text`),
    component,
    y,
  });
  // The header writes in white, so its copy needs the main colour behind it to be legible.
  const photoAndDescription = (
    <View style={styles.translucent}>
      <View style={styles.ground}>
        <ProfileHeader readonly />
        <BioCard readonly />
      </View>
    </View>
  );
  const reviews = (
    <CardWrapper>
      <ReviewsCard readonly />
    </CardWrapper>
  );
  return (
    <TipTour
      {...tour}
      steps={[
        tip('photoAndDescription', photoAndDescription, 0),
        tip('myAccessLevel', accessLevel, accessLevelPositionY),
        tip('reviews', reviews, reviewPositionY),
        tip('badges', <BadgesCard readonly />, badgesPositionY),
      ]}
    />
  );
}

const CardWrapper = ({ children }: { children: ReactNode }) => <View style={styles.frame}>{children}</View>;

const styles = StyleSheet.create({
  translucent: { padding: 4, borderRadius: 4, backgroundColor: '#ffffff4d' },
  ground: { padding: 8, borderRadius: 4, backgroundColor: themeColors.main },
  frame: { paddingHorizontal: 8, paddingBottom: 8, borderRadius: 4, backgroundColor: themeColors.white },
});
