import { View } from 'react-native';
import { useBottomInset } from '../../hooks/useBottomInset';

/** Keeps the system navigation bar from covering the end of content that reaches down to the screen's edge. */
export const BottomInset = () => <View style={{ height: useBottomInset() }} />;
