import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountCredentials } from '../../../components/AccountCredentials';
import { InfoText } from '../../../components/InfoText';
import { ParsedText } from '../../../components/ParsedText';
import { Picture, type PictureSource } from '../../../components/Picture';
import { StarRating } from '../../../components/StarRating';
import { useT } from '../../../hooks/useT';
import { ardenicIntegrated, ardenicLogo, mover, portrait } from '../../../images/integrations';
import { useAppSelector } from '../../../reducers/store';
import { openUrl } from '../../../utils/openUrl';
import { containerShadowProps, themeColors } from '../../../utils/themeColors';
import { webPages } from '../../../utils/webPages';

const useToken = () => {
  const t = useT();
  return (key: string) => t(`ardenic.integration.${key}`);
};

const Page = ({ picture, band, children }: { picture?: PictureSource; band?: ReactNode; children: ReactNode }) => (
  <BCCard>
    <View style={styles.band}>{picture ? <Picture source={picture} style={styles.picture} /> : band}</View>
    <BCCard.Content p="3" style={styles.texts}>
      {children}
    </BCCard.Content>
  </BCCard>
);

export function Introduction() {
  const getToken = useToken();
  return (
    <Page picture={ardenicLogo}>
      <BCText textStyle="title2">{getToken('introducingArdenicTitle')}</BCText>
      <ParsedText textStyle="title4">{getToken('introducingArdenic1')}</ParsedText>
      <ParsedText>{getToken('introducingArdenic2')}</ParsedText>
      <ParsedText textStyle="title4">{getToken('introducingArdenic3')}</ParsedText>
    </Page>
  );
}

export function NewMarketplace() {
  const getToken = useToken();
  return (
    <Page picture={mover}>
      <BCText textStyle="title2">{getToken('ardenicMarketplaceInfoTitle')}</BCText>
      {[1, 2, 3].map((point) => (
        <ParsedText key={point}>{getToken(`ardenicMarketplaceInfo${point}`)}</ParsedText>
      ))}
    </Page>
  );
}

export function HowItWorks() {
  const getToken = useToken();
  return (
    <Page band={<Testimonial />}>
      <BCText textStyle="title2">{getToken('howItWorks')}</BCText>
      {/* The numbers of the keys don't follow the order of the texts. */}
      <ParsedText>{getToken('ardenicHow1')}</ParsedText>
      <ParsedText>{getToken('ardenicHow3')}</ParsedText>
      <BCText textStyle="title4">{getToken('ardenicHow2')}</BCText>
    </Page>
  );
}

function Testimonial() {
  const getToken = useToken();
  return (
    <View style={styles.testimonial}>
      <Picture source={portrait} />
      <View style={styles.person}>
        <BCText textStyle="title3">{getToken('odalyn')}</BCText>
        <StarRating rating={5} size={5} />
        <BCText textStyle="body2">{getToken('projectsCompleted')}</BCText>
      </View>
    </View>
  );
}

/** Last page for a cleaner whose account in the scheduling app was just created. */
export function CongratsIntegrated({ email, password }: { email: string; password: string }) {
  const getToken = useToken();
  return (
    <Page picture={ardenicIntegrated}>
      <BCText textStyle="title2">{getToken('ardenicSyncSuccessTitle')}</BCText>
      <ParsedText textStyle="title4">{getToken('managedThrRotamint')}</ParsedText>
      <ParsedText>{getToken('ardenicSyncSuccessNoRotamint1')}</ParsedText>
      <ParsedText>{getToken('ardenicSyncSuccessNoRotamint2')}</ParsedText>
      <BCText>
        <BCText color={themeColors.main} accessibilityRole="link" onPress={() => openUrl(webPages.rotamintApp)}>
          {getToken('downloadApp')}
        </BCText>
        {getToken('onYourPhone')}
      </BCText>
      <AccountCredentials email={email} password={password} />
    </Page>
  );
}

/** Last page if the cleaner already had an account, or if the password of the new one is unknown. */
export function CongratsNonIntegrated({ mayLackPassword }: { mayLackPassword: boolean }) {
  const t = useT();
  const getToken = useToken();
  const email = useAppSelector((state) => state.contractor.email);
  return (
    <Page picture={ardenicIntegrated}>
      <BCText textStyle="title2">{getToken('ardenicSyncSuccessTitle')}</BCText>
      <ParsedText textStyle="title4">{getToken('ardenicSyncSuccessWithRotamint1')}</ParsedText>
      <ParsedText>{getToken('ardenicSyncSuccessWithRotamint2')}</ParsedText>
      {mayLackPassword && <InfoText text={t('rotamint.passwordUnknown', { email })} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center', minHeight: 180, padding: 16, backgroundColor: themeColors.lightGrey },
  picture: { width: '100%', height: 150 },
  texts: { gap: 12 },
  testimonial: {
    ...containerShadowProps,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    width: '90%',
    padding: 16,
    borderRadius: 4,
    backgroundColor: 'white',
  },
  person: { flexShrink: 1, gap: 4 },
});
