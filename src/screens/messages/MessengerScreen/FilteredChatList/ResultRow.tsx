import { BCAvatar, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ChatTag } from '../../../../components/ChatTag';
import { useFormatDate } from '../../../../hooks/useFormatDate';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';

type ResultRowProps = {
  testId: string;
  name: string;
  image?: string | null;
  /** The name with highlighted matches. */
  title: ReactNode;
  hasPendingBid?: boolean;
  text?: ReactNode;
  date?: Date | string;
  /** Undefined if there is nothing to open. */
  onPress?: () => void;
};

export function ResultRow({ testId, name, image, title, hasPendingBid, text, date, onPress }: ResultRowProps) {
  const formatDate = useFormatDate();
  return (
    <TouchableOpacity {...setTestId(testId)} accessibilityRole="button" disabled={!onPress} style={styles.row} onPress={onPress}>
      <BCAvatar tile size={40} name={name} source={{ uri: image }} />
      <View style={styles.text}>
        <View style={styles.name}>
          {title}
          <ChatTag hasPendingBid={hasPendingBid} />
        </View>
        {text}
      </View>
      {date && <BCText textStyle="caption">{formatDate(date, 'll')}</BCText>}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: themeColors.grey,
  },
  text: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
