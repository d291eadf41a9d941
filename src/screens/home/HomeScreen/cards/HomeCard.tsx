/*
 * Gives the home cards a common frame: a header with a title and an optional link, and the content
 * below. Callers decide whether to render it, as it has no empty state.
 */
import { BCCard, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { setTestId } from '../../../../utils/testIds';

type HomeCardProps = {
  title: string;
  /** Link to the complete list. */
  more?: { label: string; open: () => void; testId?: string };
  children: ReactNode;
};

export const HomeCard = ({ title, more, children }: HomeCardProps) => (
  <BCCard mb="3">
    <BCCard.Header>
      <BCText textStyle="title4" style={styles.title}>
        {title}
      </BCText>
      {more && <BCLink textStyle="headline2" text={more.label} onPress={more.open} {...setTestId(more.testId)} />}
    </BCCard.Header>
    <BCCard.Content>{children}</BCCard.Content>
  </BCCard>
);

/**
 * Lets a long title shrink and wrap instead of pushing the link out of the header.
 */
const styles = StyleSheet.create({ title: { flexShrink: 1 } });
