import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Picture } from '../../../components/Picture';
import { useT } from '../../../hooks/useT';
import { magnifyGlass } from '../../../images/magnifyGlass';
import { noNotifications } from '../../../images/noNotifications';

const SCREEN_DATA = {
  noItems: {
    picture: magnifyGlass,
    size: { width: 88, height: 88 },
    title: 'noResultsForSearch',
    description: 'adjustSearchAndTryAgain',
  },
  noNotifications: {
    picture: noNotifications,
    size: { width: 87, height: 99 },
    title: 'notificationsList.noNewNotifications',
    description: 'notificationsList.enjoyYourDay',
  },
};

export function NoItems({ type }: { type: keyof typeof SCREEN_DATA }) {
  const t = useT();
  const { height } = useWindowDimensions();
  const { picture, size, title, description } = SCREEN_DATA[type];
  return (
    <View style={[styles.column, { paddingTop: height * 0.08 }]}>
      <Picture source={picture} style={size} />
      <BCText textStyle="title2" textAlign="center" mt="3">
        {t(title)}
      </BCText>
      <BCText textAlign="center">{t(description)}</BCText>
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 8, paddingHorizontal: 32 } });
