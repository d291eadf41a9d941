import { StyleSheet, View, type ViewProps } from 'react-native';
import { CONTENT_HEIGHT } from './constants';

export const Step = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.step, style]} />;

const styles = StyleSheet.create({ step: { width: '100%', minHeight: CONTENT_HEIGHT, paddingHorizontal: 16 } });
