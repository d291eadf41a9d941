import { BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountCredentials } from '../../../components/AccountCredentials';
import { InfoText } from '../../../components/InfoText';
import { ParsedText } from '../../../components/ParsedText';
import { Picture, type PictureSource } from '../../../components/Picture';
import { useT } from '../../../hooks/useT';
import { rotamintDemo, rotamintIntegrated, rotamintLogo, syncAccounts } from '../../../images/integrations';
import { themeColors } from '../../../utils/themeColors';

const Step = ({ picture, icon, children }: { picture?: PictureSource; icon?: GlyphName; children: ReactNode }) => (
  <View style={styles.step}>
    <View style={styles.band}>
      {picture && <Picture source={picture} style={styles.picture} />}
      {icon && <Icon name={icon} size={100} color={themeColors.red} />}
    </View>
    <View style={styles.texts}>{children}</View>
  </View>
);

export function IntroducingRotamint() {
  const t = useT();
  const getToken = (key: string) => t(`rotamint.introductingRotamint.${key}`);
  return (
    <Step picture={rotamintLogo}>
      <BCText textStyle="title1">{getToken('title')}</BCText>
      <ParsedText>{getToken('freeAndEasyToUse')}</ParsedText>
      <BCText textStyle="headline1">{getToken('fullyIntegratedWithBrcv')}</BCText>
      <BCText>{getToken('projectsAndCustomersWillBeSynced')}</BCText>
      <BCText textStyle="headline1">{getToken('ready')}</BCText>
    </Step>
  );
}

export function InviteYourTeammates() {
  const t = useT();
  const getToken = (key: string) => t(`rotamint.inviteYourTeammates.${key}`);
  return (
    <Step picture={rotamintDemo}>
      <BCText textStyle="title2">{getToken('title')}</BCText>
      {['topic1', 'topic2', 'topic3'].map((topic) => (
        <View key={topic} style={styles.topic}>
          <View style={styles.bullet}>
            <Icon name="circle" size={8} color={themeColors.text} />
          </View>
          <ParsedText style={styles.text}>{getToken(topic)}</ParsedText>
        </View>
      ))}
    </Step>
  );
}

export function SyncAccounts({ email, emailExistsInRotamint }: { email: string; emailExistsInRotamint: boolean }) {
  const t = useT();
  const getToken = (key: string) => t(`rotamint.syncAccounts.${key}`);
  return (
    <Step picture={syncAccounts}>
      <BCText textStyle="title2">{getToken('title')}</BCText>
      <ParsedText>{getToken(emailExistsInRotamint ? 'descriptionSync' : 'descriptionCreateAndSync')}</ParsedText>
      <View style={styles.email}>
        <BCText>
          {`${t('withColon', { label: t('email') })} `}
          <BCText color={themeColors.rotamintMain}>{email}</BCText>
        </BCText>
      </View>
      <InfoText text={getToken('infoText')} />
    </Step>
  );
}

export function RotamintAccountCreated({ email, password }: { email: string; password: string }) {
  const t = useT();
  const getToken = (key: string) => t(`rotamint.integrationSuccessful.${key}`);
  return (
    <Step picture={rotamintIntegrated}>
      <BCText textStyle="title2">{getToken('title')}</BCText>
      <BCText textStyle="headline1">{getToken('createdNewRotamintAccount.description')}</BCText>
      <AccountCredentials email={email} password={password} />
      <BCText>{getToken('createdNewRotamintAccount.goToRotamint')}</BCText>
    </Step>
  );
}

/** With `mayLackPassword`, the account may be new, and the cleaner hasn't seen its password. */
export function ConnectedToExistingAccount({ email, mayLackPassword = false }: { email: string; mayLackPassword?: boolean }) {
  const t = useT();
  const getToken = (key: string) => t(`rotamint.integrationSuccessful.${key}`);
  return (
    <Step picture={rotamintIntegrated}>
      <BCText textStyle="title2">{getToken('title')}</BCText>
      <BCText textStyle="headline1">{getToken('syncedWithExistingAccount.accountsSynced')}</BCText>
      <BCText>{getToken('syncedWithExistingAccount.description')}</BCText>
      {mayLackPassword && <InfoText text={t('rotamint.passwordUnknown', { email })} />}
    </Step>
  );
}

export function FailedToConnect({ email }: { email: string }) {
  const t = useT();
  const getToken = (key: string) => t(`rotamint.emailAlreadyConnectedToAccount.${key}`, { email });
  return (
    <Step icon="circle-xmark-regular">
      <BCText textStyle="title2">{getToken('title')}</BCText>
      <InfoText text={getToken('infoText')} />
    </Step>
  );
}

const styles = StyleSheet.create({
  step: { borderRadius: 4, overflow: 'hidden', backgroundColor: 'white' },
  band: { height: 200, alignItems: 'center', justifyContent: 'center', backgroundColor: `${themeColors.screen}73` },
  picture: { width: '85%', height: '85%' },
  texts: { gap: 12, padding: 16 },
  topic: { flexDirection: 'row', gap: 8 },
  bullet: { marginTop: 8 },
  text: { flex: 1 },
  email: { padding: 12, borderWidth: 1, borderRadius: 4, borderColor: themeColors.line },
});
