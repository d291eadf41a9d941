import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { zelmoLogo } from '../../images/logos/zelmoLogo';
import { BackArrowButton } from '../BackArrowButton';
import { Picture } from '../Picture';

/** Shows the logo as the screen's title. Without the back arrow, the screen needs its own button for leaving. */
export function useLogoHeader({ hasBackArrow = false } = {}) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <Picture source={zelmoLogo} style={styles.logo} />,
      headerLeft: () => hasBackArrow && <BackArrowButton onPress={navigation.goBack} />,
    });
  }, [navigation, hasBackArrow]);
}

const styles = StyleSheet.create({ logo: { width: 103, height: 30 } });
