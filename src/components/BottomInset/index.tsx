import { View } from 'react-native';
import { useBottomInset } from '../../hooks/useBottomInset';

/** Stands at the end of what reaches down to the screen's edge, so that the phone's own bar covers nothing of it. */
export const BottomInset = () => <View style={{ height: useBottomInset() }} />;
