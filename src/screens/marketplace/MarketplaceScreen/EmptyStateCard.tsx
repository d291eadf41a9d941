/*
 * Frames a title and a text in a padded card and puts the caller's children below them, so each
 * use can bring its own action for the empty state.
 */
import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const EmptyStateCard = ({ title, text, children }: { title: string; text: string; children: ReactNode }) => (
  <View style={styles.place}>
    <BCCard>
      <BCCard.Content p="3">
        <BCText textStyle="title2" mb="2">
          {title}
        </BCText>
        <BCText mb="3">{text}</BCText>
        {children}
      </BCCard.Content>
    </BCCard>
  </View>
);

const styles = StyleSheet.create({ place: { padding: 8 } });
