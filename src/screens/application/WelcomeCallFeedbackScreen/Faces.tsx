import { BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { type Control, useController, useFormState } from 'react-hook-form';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';
import { type FeedbackForm, ratings } from './feedbackForm';

const faces = {
  1: ['face-disappointed', 'face-disappointed-regular'],
  2: ['face-frown-slight', 'face-frown-slight-regular'],
  3: ['face-meh', 'face-meh-regular'],
  4: ['face-smile', 'face-smile-regular'],
  5: ['face-laugh-beam', 'face-laugh-beam-regular'],
} satisfies Record<string, readonly [chosen: GlyphName, otherwise: GlyphName]>;

export function Faces({ control }: { control: Control<FeedbackForm> }) {
  const t = useT();
  const { field, fieldState } = useController({ control, name: 'feedback' });
  const { isSubmitting } = useFormState({ control });
  const message = fieldState.error?.message;
  return (
    <>
      <View accessibilityRole="radiogroup" style={styles.row}>
        {ratings.map((rating) => {
          const isChosen = rating === field.value;
          const caption = t(`CustomerReview.starsRating.rating${rating}`);
          return (
            <TouchableOpacity
              key={rating}
              accessibilityRole="radio"
              aria-checked={isChosen}
              aria-label={caption}
              disabled={isSubmitting}
              style={styles.face}
              onPress={() => field.onChange(rating)}
            >
              <Icon name={faces[rating][isChosen ? 0 : 1]} size={48} color={message ? themeColors.red : themeColors.main} />
              {isChosen && (
                <BCText textStyle="body2" textAlign="center" style={styles.caption}>
                  {caption}
                </BCText>
              )}
            </TouchableOpacity>
          );
        })}
      </View>
      {message && (
        <BCText textAlign="center" color="error">
          {t(message)}
        </BCText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // The height leaves room for the caption, which only the chosen face has.
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', minHeight: 92 },
  face: { alignItems: 'center', width: 48, gap: 4 },
  caption: { width: 100 },
});
