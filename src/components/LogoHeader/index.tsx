import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { zelmoLogo } from '../../images/logos/zelmoLogo';
import { Picture } from '../Picture';

/** The logo as the screen's title, and no way back: the screen's buttons lead on. */
export function useLogoHeader() {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <Picture source={zelmoLogo} style={styles.logo} />, headerLeft: () => null });
  }, [navigation]);
}

const styles = StyleSheet.create({ logo: { width: 103, height: 30 } });
