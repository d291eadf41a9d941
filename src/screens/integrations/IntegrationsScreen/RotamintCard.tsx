import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import { useT } from '../../../hooks/useT';
import { rotamintLogo } from '../../../images/integrations';
import { navigate } from '../../../utils/navigation';
import { themeColors } from '../../../utils/themeColors';
import { GenericIntegration } from './GenericIntegration';

const icons: Record<'itemsConnected' | 'itemsNotConnected', GlyphName[]> = {
  itemsNotConnected: ['arrows-rotate-regular', 'user-group-regular', 'calendar-days-regular'],
  itemsConnected: ['arrows-rotate-regular', 'link-regular', 'file-invoice-regular'],
};

/** Card of the sibling app for scheduling a team. */
export function RotamintCard({ link }: { link: { created_at: string; email?: string } | null }) {
  const t = useT();
  const getToken = (key: string) => t(`integrationsScreen.rotamint.${key}`);
  const items = link ? 'itemsConnected' : 'itemsNotConnected';
  return (
    <GenericIntegration
      img={rotamintLogo}
      title={getToken('name')}
      subtitle={getToken('title')}
      color={themeColors.rotamintMain}
      itemsIntegration={['textOne', 'textTwo', 'textThree'].map((text, i) => ({
        icon: icons[items][i] ?? 'link-regular',
        text: getToken(`${items}.${text}`),
      }))}
      notConnected={{ buttonTitle: t('integrationsScreen.connect'), handleClick: () => navigate('RotamintIntegrationWizardScreen') }}
      connected={link ? { date: link.created_at, email: link.email } : undefined}
    />
  );
}
