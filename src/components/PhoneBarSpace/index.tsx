import { View } from 'react-native';
import { usePhoneBar } from '../../hooks/usePhoneBar';

/** Stands at the end of what reaches down to the screen's edge, so that the phone's own bar covers nothing of it. */
export const PhoneBarSpace = () => <View style={{ height: usePhoneBar() }} />;
