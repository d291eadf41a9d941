import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

export const Sample = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.sample}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  sample: { marginBottom: 24 },
  title: { marginBottom: 8, color: '#8A8A8F', fontFamily: 'Lato-Regular', fontSize: 12 },
});
