import { StyleSheet, View } from 'react-native';
import { useT } from '../../hooks/useT';
import type { Review } from '../../services/profile';
import { getReviewTagTitle } from '../../utils/reviews';
import { themeColors } from '../../utils/themeColors';
import { Tag } from '../Tag';

type ReviewTagsProps = {
  tags?: Review['reviewTags'];
  /** Whether all tags are green, even negative ones. */
  inOneColor?: boolean;
};

/** Tags that a host has selected for a review. */
export function ReviewTags({ tags, inOneColor = false }: ReviewTagsProps) {
  const t = useT();
  if (!tags?.length) return null;
  return (
    <View style={styles.row}>
      {tags.map(({ tag_token, positive }) => {
        const color = positive || inOneColor ? themeColors.success : themeColors.warning;
        return (
          <Tag
            key={tag_token}
            text={getReviewTagTitle(t, tag_token)}
            textColor={color}
            bgColor={themeColors.white}
            borderColor={color}
            borderWidth={1}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
