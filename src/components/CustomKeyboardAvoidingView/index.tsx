import { type KeyboardAvoidingViewProps, View } from 'react-native';

/** A plain container for forms and web pages. It takes no notice of the keyboard, whatever is asked of it. */
export const CustomKeyboardAvoidingView = ({ behavior: _, enabled: __, ...props }: KeyboardAvoidingViewProps) => <View {...props} />;
