import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { Pressable, StyleSheet } from 'react-native';
import { useCurrentLocale } from '../../hooks/useCurrentLocale';
import { useT } from '../../hooks/useT';
import { redirectToLink } from '../../services/magicLinks';
import { themeColors } from '../../utils/themeColors';
import { onWebSite } from '../../utils/webPages';
import { InfoText } from '../InfoText';

const english = '/welcome-to-zelmo-formerly-brindlecove';
const announcements: Readonly<Record<string, string>> = {
  de: '/de-de/willkommen-bei-zelmo-ehemals-brindlecove',
  es: '/es-es/bienvenido-a-zelmo-antes-brindlecove',
  fr: '/fr-fr/bienvenue-sur-zelmo-ex-brindlecove',
  it: '/it-it/benvenuto-a-zelmo-ex-brindlecove',
  xbr: '/pt-pt/bem-vindo-ao-zelmo-antes-brindlecove',
};

/** Announces the app's new name, and links to more information. */
export function RenameAnnouncementBanner({ isAtLogin = false }: { isAtLogin?: boolean }) {
  const t = useT();
  const locale = useCurrentLocale();
  const handlePressBanner = () => {
    redirectToLink(onWebSite(announcements[locale] ?? english), true);
  };

  const handleAnnouncementBannerText = () => (
    <>
      <BCText textStyle="headline1" color="white">
        {`${t('renameAnnouncementBanner.isNowZelmo')} `}
      </BCText>
      <BCText color="white">{`${t('renameAnnouncementBanner.newNameFreshLogo')} `}</BCText>
      <BCText color="white" style={styles.link}>
        {t('renameAnnouncementBanner.readMore')}
      </BCText>
    </>
  );

  return (
    <Pressable role="link" style={isAtLogin ? styles.atLogin : styles.elsewhere} onPress={handlePressBanner}>
      <BCCard bg="text" style={styles.card}>
        <InfoText generalColor={themeColors.white} renderText={handleAnnouncementBannerText} />
      </BCCard>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  atLogin: { marginTop: -48, marginBottom: 24 },
  elsewhere: { marginBottom: 16 },
  card: { padding: 16, borderRadius: 5 },
  link: { textDecorationLine: 'underline' },
});
