import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from '../../../components/Picture';
import { zelmoLogo } from '../../../images/logos/zelmoLogo';
import { headerWithoutBorderStyle } from '../../../navigation/constants';

export function useStepHeader({ left, right }: { left?: ReactNode; right?: ReactNode } = {}) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerStyle: headerWithoutBorderStyle,
      headerTitle: OnboardingHeaderTitle,
      headerLeft: () => left,
      headerRight: () => right,
    });
  });
}

const OnboardingHeaderTitle = () => <Picture source={zelmoLogo} style={styles.logo} />;

const styles = StyleSheet.create({ logo: { width: 110, height: 32 } });
