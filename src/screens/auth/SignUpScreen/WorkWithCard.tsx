import { BCAvatar, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';

type WorkWithCardProps = { inviterImageUrl?: string | null; inviterName: string };

export function WorkWithCard({ inviterImageUrl, inviterName }: WorkWithCardProps) {
  const t = useT();
  return (
    <View style={styles.row}>
      <BCAvatar tile size={72} source={{ uri: inviterImageUrl }} name={inviterName} />
      <BCText textStyle="title4" style={styles.text}>
        {t('signUpScreen.workWithHost', { hostName: inviterName })}
      </BCText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 16 },
  text: { flex: 1 },
});
