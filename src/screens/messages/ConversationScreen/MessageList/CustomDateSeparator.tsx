import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useFormatDate } from '../../../../hooks/useFormatDate';
import { useNow } from '../../../../hooks/useNow';
import { useT } from '../../../../hooks/useT';
import { themeColors } from '../../../../utils/themeColors';

export function CustomDateSeparator({ date }: { date: Date }) {
  const t = useT();
  const formatDate = useFormatDate();
  const isToday = date.getTime() >= new Date(useNow()).setHours(0, 0, 0, 0);
  return (
    <View style={styles.pill}>
      <BCText textStyle="caption" style={styles.text}>
        {isToday ? t('newChat.conversationScreen.today') : formatDate(date, 'MMM D')}
      </BCText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    marginVertical: 12,
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 20,
    backgroundColor: themeColors.gray,
  },
  text: { color: themeColors.white },
});
