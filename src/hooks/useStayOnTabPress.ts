import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * A tab that is pressed again leads to its first screen. Not away from an hourly job's times, nor from the reason for them that lies over
 * them: the second of two quick taps would take what was picked.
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
