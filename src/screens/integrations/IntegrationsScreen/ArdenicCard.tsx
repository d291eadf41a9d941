import { BCText } from '@brcv/brindlecove-shared-react';
import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import { UnderlinedText } from '../../../components/ParsedText';
import { useT } from '../../../hooks/useT';
import { ardenicLogo } from '../../../images/integrations';
import { useAppSelector } from '../../../reducers/store';
import type { ArdenicLink } from '../../../services/integrations';
import { currencySymbol } from '../../../utils/currencySymbol';
import { formatMoney } from '../../../utils/money';
import { navigate } from '../../../utils/navigation';
import { openRotamint } from '../../../utils/openRotamint';
import { themeColors } from '../../../utils/themeColors';
import { GenericIntegration } from './GenericIntegration';

const icons: GlyphName[] = ['calendar-plus-regular', 'handshake-simple-regular', 'calendar-plus-regular'];

/** Card of the sibling marketplace for move-out cleanings. */
export function ArdenicCard({ link }: { link: ArdenicLink | null }) {
  const t = useT();
  const getToken = (key: string, values?: object) => t(`integrationsScreen.ardenic.${key}`, { ...values });
  const { contractorCurrency } = useAppSelector((state) => state.contractor);
  const currency = contractorCurrency ? `${currencySymbol(contractorCurrency)} ` : '$';
  const connected = link && {
    date: link.created_at,
    description: getToken('infoResults', { city: link.city, state: link.state, currency, hourly_rate: formatMoney(link.rate) }),
    textInfo: <RateHint />,
  };
  return (
    <GenericIntegration
      img={ardenicLogo}
      title={getToken('name')}
      subtitle={getToken('title')}
      color={themeColors.ardenic.pink}
      itemsIntegration={icons.map((icon, i) => ({ icon, text: getToken(`items.${i + 1}`) }))}
      notConnected={{
        buttonTitle: getToken('buttonTitle'),
        buttonVariant: 'ardenicPink',
        handleClick: () => navigate('ArdenicIntegrationOnboardingScreen'),
      }}
      connected={connected ?? undefined}
    />
  );
}

/** Link to the scheduling app, because the rate is changed there. */
function RateHint() {
  const t = useT();
  const getToken = (key: number) => t(`integrationsScreen.ardenic.inforate.${key}`);
  return (
    <BCText textStyle="body2" color={themeColors.info} accessibilityRole="link" onPress={openRotamint}>
      {`${getToken(1)} `}
      <UnderlinedText textStyle="body2" color={themeColors.info}>
        {getToken(2)}
      </UnderlinedText>
      {` ${getToken(3)}`}
    </BCText>
  );
}
