/*
 * Stacks the current level and the three factors behind it in one titled card. The inner cards get
 * no data through props; only the height of the reviews card is reported to the parent.
 */
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';
import { ContentCard } from './ContentCard';
import { CurrentLevelCard } from './CurrentLevelCard';
import { CustomersRetainedCard, ResponseTimeCard, ReviewsCard } from './factors';

/** The cleaner's access to new customers, and the factors that determine it. */
export function AccessLevelCard({ setReviewCardHeight }: { setReviewCardHeight?: (height: number) => void }) {
  const t = useT();
  // The extra View exists to measure the reviews card alone. It reports again whenever the layout
  // changes that height.
  return (
    <ContentCard
      title={t('marketplaceProfile.profileScreen.accessLevelCard.title')}
      subtitle={t('marketplaceProfile.profileScreen.accessLevelCard.subtitle')}
      titleIcon={<Icon name="handshake" size={22} color={themeColors.midGrey} />}
      mt="3"
    >
      <CurrentLevelCard />
      <CustomersRetainedCard />
      <ResponseTimeCard />
      <View onLayout={({ nativeEvent }) => setReviewCardHeight?.(nativeEvent.layout.height)}>
        <ReviewsCard />
      </View>
    </ContentCard>
  );
}
