import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../utils/themeColors';

const glyphs = { full: 'star', half: 'star-half-stroke', empty: 'star-regular' } as const;

type StarRatingProps = {
  rating?: number | null;
  /** Number of stars. */
  size?: number;
  height?: number;
};

/** Rating in stars, rounded up to half a star. */
export const StarRating = ({ rating, size = 1, height = 16 }: StarRatingProps) => (
  <View style={styles.row}>
    {[...Array(size).keys()].map((star) => (
      <Icon key={star} name={glyphs[defineStarFill(rating ?? 0, star)]} size={height} color={themeColors.yellowStarReview} />
    ))}
  </View>
);

function defineStarFill(rating: number, star: number): keyof typeof glyphs {
  const filled = rating - star;
  if (filled <= 0) return 'empty';
  return filled <= 0.5 ? 'half' : 'full';
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
