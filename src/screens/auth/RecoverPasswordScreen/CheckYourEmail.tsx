import { BCText } from '@brcv/brindlecove-shared-react';
import { StepCard } from '../../../components/SignInHelpScreen/StepCard';
import { useT } from '../../../hooks/useT';

export function CheckYourEmail() {
  const t = useT();
  return (
    <StepCard title={t('recoverPasswordScreen.recoverYourAccount')}>
      <BCText>{t('recoverPasswordScreen.recoverWithEmail')}</BCText>
    </StepCard>
  );
}
