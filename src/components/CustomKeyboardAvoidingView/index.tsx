import { type KeyboardAvoidingViewProps, View } from 'react-native';

/** What forms stand in. A plain container: the phone itself makes room for its keyboard. */
export const CustomKeyboardAvoidingView = ({ behavior: _, enabled: __, ...props }: KeyboardAvoidingViewProps) => <View {...props} />;
