import { type KeyboardAvoidingViewProps, View } from 'react-native';

/** Plain `View` that ignores the keyboard, whatever `behavior` and `enabled` say. */
export const CustomKeyboardAvoidingView = ({ behavior: _, enabled: __, ...props }: KeyboardAvoidingViewProps) => <View {...props} />;
