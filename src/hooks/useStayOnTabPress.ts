import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * Keeps the screen open when its tab is pressed again, which usually opens the tab's first screen. Otherwise the second of two quick taps
 * would discard the working times that the cleaner has entered, or the reason for them.
 */
export function useStayOnTabPress() {
  const navigation = useNavigation();
  useEffect(() => {
    const tab = navigation.getParent<BottomTabNavigationProp<ParamListBase>>();
    return tab?.addListener('tabPress', (event) => {
      if (navigation.isFocused()) event.preventDefault();
    });
  }, [navigation]);
}
