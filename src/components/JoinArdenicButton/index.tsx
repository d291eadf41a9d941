import { useT } from '../../hooks/useT';
import { navigate } from '../../utils/navigation';
import { themeColors } from '../../utils/themeColors';
import { ColoredButton } from '../GenericPrompt';

export function JoinArdenicButton() {
  const t = useT();
  return (
    <ColoredButton fullwidth thin bg={themeColors.ardenic.pink} onPress={joinArdenic}>
      {t('ardenic.offer.joinArdenic')}
    </ColoredButton>
  );
}

const joinArdenic = () => navigate({ stack: 'MoreOptionsStack', screen: 'ArdenicIntegrationOnboardingScreen' });
