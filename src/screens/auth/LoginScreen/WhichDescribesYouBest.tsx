import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { Pressable, StyleSheet } from 'react-native';
import { Picture } from '../../../components/Picture';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useT } from '../../../hooks/useT';
import { cleaner } from '../../../images/correctApp/cleaner';
import { host } from '../../../images/correctApp/host';
import type { Drawing } from '../../../images/drawing';
import { track } from '../../../services/analytics';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { showWrongAppAlert } from '../../../utils/wrongAppAlert';
import type { LoginStates } from './loginStates';
import { Step } from './Step';

const finish = 'Cleaner Onboarding - Page View Invitation/Sign up/Sign in - Finish';

export const WhichDescribesYouBestEvents = {
  PageViewStart: 'Cleaner Onboarding - Page View Invitation/Sign up/Sign in - Start',
  PageViewFinishCleanerOption: [finish, { description: 'I am a Cleaner/Maintenance' }],
  PageViewFinishHostOption: [finish, { description: 'I am a Host/Property Manager' }],
} as const;

export const WhichDescribesYouBestTestIds = {
  BUTTON_LOGIN_CARD_IAM_CLEANER: 'button-login-card-iam-cleaner',
  BUTTON_LOGIN_CARD_IAM_A_HOST: 'button-login-card-iam-a-host',
};

/** Sends hosts to the app that is made for them. */
export function WhichDescribesYouBest({ setLoginState }: { setLoginState: (state: LoginStates) => void }) {
  const t = useT();
  useMountEffect(() => track(WhichDescribesYouBestEvents.PageViewStart));

  const goOnAsCleaner = () => {
    track(...WhichDescribesYouBestEvents.PageViewFinishCleanerOption);
    setLoginState('INVITATION_CODE');
  };

  return (
    <Step>
      <BCCard p="3" style={styles.card}>
        <BCText textStyle="title3" textAlign="center" mb="2">
          {t('loginScreen.whichDescribesYou')}
        </BCText>
        <Option
          picture={cleaner}
          text={t('loginScreen.iAmCleaner')}
          testId={WhichDescribesYouBestTestIds.BUTTON_LOGIN_CARD_IAM_CLEANER}
          onPress={goOnAsCleaner}
        />
        <Option
          picture={host}
          text={t('loginScreen.iAmHost')}
          testId={WhichDescribesYouBestTestIds.BUTTON_LOGIN_CARD_IAM_A_HOST}
          onPress={() => showWrongAppAlert(() => track(...WhichDescribesYouBestEvents.PageViewFinishHostOption))}
        />
      </BCCard>
    </Step>
  );
}

type OptionProps = { picture: Drawing; text: string; testId: string; onPress: () => void };

const Option = ({ picture, text, testId, onPress }: OptionProps) => (
  <Pressable {...setTestId(testId)} role="button" style={({ pressed }) => [styles.option, pressed && styles.pressed]} onPress={onPress}>
    <Picture source={picture} />
    <BCText textStyle="headline1" style={styles.text}>
      {text}
    </BCText>
  </Pressable>
);

const styles = StyleSheet.create({
  card: { gap: 10 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: themeColors.main,
  },
  pressed: { backgroundColor: themeColors.lightGreen },
  text: { flex: 1 },
});
