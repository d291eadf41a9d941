/*
 * Fills the factor card for the three factors of the access level with figures from the store.
 * Retained customers and response time come from the cleaner profile and use the common Figure
 * layout, while reviews come from the contractor and show stars with a link to the list. Only the
 * reviews card can be readonly, which the profile tour uses.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { StarRating } from '../../../components/StarRating';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { navigate } from '../../../utils/navigation';
import { themeColors } from '../../../utils/themeColors';
import { FactorCard, Figure } from './FactorCard';

export function CustomersRetainedCard() {
  const t = useT();
  // Before the figures are there, the count falls back to 0, and a missing percentage or state is
  // simply left out by Figure.
  const { customersRetained, customersPercentage, customersRetainedState } = useAppSelector((state) => state.cleanerProfile);
  return (
    <FactorCard hasHighImpact factor="customersRetainedCard">
      <Figure
        icon={<Icon name="users" size={40} color={themeColors.secondary} />}
        value={customersRetained ?? 0}
        percentage={customersPercentage}
        state={customersRetainedState}
        title={t('marketplaceProfile.profileScreen.customersRetainedCard.modalHeaderTitle')}
      />
    </FactorCard>
  );
}

export function ResponseTimeCard() {
  const t = useT();
  // The hour abbreviation is attached without a space and loses its first dot: with 'h.', a time
  // of 2 becomes '2h', and a missing time '0h'.
  const { responseTime, responsePercentage, responseTimeState } = useAppSelector((state) => state.cleanerProfile);
  return (
    <FactorCard factor="responseTimeCard">
      <Figure
        icon={<Icon name="clock-regular" size={28} color={themeColors.secondary} />}
        value={`${responseTime ?? 0}${t('marketplaceFlow.abreviations.hour').replace('.', '')}`}
        percentage={responsePercentage}
        state={responseTimeState}
        title={t('marketplaceProfile.profileScreen.responseTimeCard.modalHeaderTitle')}
      />
    </FactorCard>
  );
}

/**
 * The flag is needed twice: FactorCard applies it to its own footer and text, but the link around
 * the stars is a child and must be disabled here.
 */
export function ReviewsCard({ readonly = false }: { readonly?: boolean }) {
  const t = useT();
  // Exactly 1 selects the singular key; 0 and larger numbers take the plural, as in '0 reviews'.
  const { rating, reviewsNumber } = useAppSelector((state) => state.contractor);
  return (
    <FactorCard factor="reviewsCard" readonly={readonly}>
      <TouchableOpacity accessibilityRole="link" disabled={readonly} style={styles.reviews} onPress={() => navigate('ReviewsScreen')}>
        <StarRating size={5} height={24} rating={rating} />
        <BCText color="main" my="1">
          {`${reviewsNumber} ${t(`profileScreen.${reviewsNumber === 1 ? 'review' : 'reviews'}`)}`}
        </BCText>
      </TouchableOpacity>
    </FactorCard>
  );
}

const styles = StyleSheet.create({ reviews: { alignItems: 'center' } });
