import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../../../utils/themeColors';
import type { ShownMessage } from './rows';

/** The reactions that the customers' app offers. */
const faces: Readonly<Record<string, string>> = { like: '👍', love: '❤️', haha: '😂', wow: '😮', sad: '😔' };

export function Reactions({ reactions }: Pick<ShownMessage, 'reactions'>) {
  const known = reactions.filter(({ type }) => type in faces);
  if (known.length === 0) return null;
  return (
    <View style={styles.pill}>
      {known.map(({ type, count }) => (
        <BCText key={type} textStyle="caption">
          {count > 1 ? `${faces[type]} ${count}` : faces[type]}
        </BCText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    gap: 6,
    marginTop: -6,
    marginHorizontal: 8,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: themeColors.screen,
    borderRadius: 12,
    backgroundColor: themeColors.white,
  },
});
