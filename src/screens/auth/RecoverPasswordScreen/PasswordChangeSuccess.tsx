import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet } from 'react-native';
import { StepCard } from '../../../components/SignInHelpScreen/StepCard';
import { useT } from '../../../hooks/useT';

export function PasswordChangeSuccess() {
  const t = useT();
  return (
    <StepCard title={t('recoverPasswordScreen.passwordSaved')} style={styles.card}>
      <BCText>{t('recoverPasswordScreen.loggingYouIn')}</BCText>
    </StepCard>
  );
}

const styles = StyleSheet.create({ card: { minHeight: 130 } });
