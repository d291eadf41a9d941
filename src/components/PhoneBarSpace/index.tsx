import { SafeAreaView } from 'react-native-safe-area-context';

/** Stands at the end of what reaches down to the screen's edge, so that the phone's own bar covers nothing of it. */
export const PhoneBarSpace = () => <SafeAreaView accessible={false} edges={['bottom']} />;
