import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../components/Picture';
import { useT } from '../../../hooks/useT';
import { noProblems } from '../../../images/noProblems';
import { themeColors } from '../../../utils/themeColors';

export function ErrorState() {
  const t = useT();
  return (
    <Message title={t('problems.error.title')} picture={<Icon name="triangle-exclamation" size={80} color={themeColors.gray} />}>
      {t('problems.error.description')}
    </Message>
  );
}

export const EmptyState = () => <Message title={useT()('problems.noProblemsReported')} picture={<Picture source={noProblems} />} />;

const Message = ({ title, picture, children }: { title: string; picture: ReactNode; children?: string }) => (
  <View style={styles.area}>
    <BCCard p="4" style={styles.card}>
      {picture}
      <BCText textStyle="title3" textAlign="center">
        {title}
      </BCText>
      {children && <BCText textAlign="center">{children}</BCText>}
    </BCCard>
  </View>
);

const styles = StyleSheet.create({ area: { padding: 16 }, card: { alignItems: 'center', gap: 12 } });
