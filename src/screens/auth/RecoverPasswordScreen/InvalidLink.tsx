import { ParsedText } from '../../../components/ParsedText';
import { StepCard } from '../../../components/SignInHelpScreen/StepCard';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

export function InvalidLink({ resetSteps }: { resetSteps: () => void }) {
  const t = useT();
  return (
    <StepCard titleStyle="title2" title={t('recoverPasswordScreen.recoverYourAccount')}>
      <ParsedText textStyle="body2" linkColor={themeColors.main} customLinkPress={{ resetSteps }}>
        {t('recoverPasswordScreen.linkNoLongerValid')}
      </ParsedText>
    </StepCard>
  );
}
