/*
 * Congratulates a cleaner on the connection with the host who invited them, showing the host's
 * picture and name. The invitation comes from `verifyCodeData` in the store, while the prompt's
 * visibility comes from `useInformationPrompts`. Both must allow the banner, and ticking the
 * checkbox updates both.
 */
import { BCAvatar, BCCard, BCCheckbox, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { ParsedText } from '../../../../components/ParsedText';
import { useInformationPrompts } from '../../../../hooks/useInformationPrompts';
import { useT } from '../../../../hooks/useT';
import { setVerifyCodeData } from '../../../../reducers/contractor';
import { useAppDispatch, useAppSelector } from '../../../../reducers/store';
import { PROMPTS } from '../../../../utils/prompts';
import { homeScreenTestIds, setTestId } from '../../../../utils/testIds';

/** Shown after a sign-up by invitation. */
export function HostConnectedBanner() {
  const t = useT();
  const dispatch = useAppDispatch();
  const { getPromptVisibility, hidePrompt } = useInformationPrompts();
  const invitation = useAppSelector((state) => state.contractor.verifyCodeData);
  // Without an invitation there is no host to name, so the banner stays away even if the prompt is
  // still visible. After this check, `invitation` is known to be non-null in the JSX below.
  if (!invitation || !getPromptVisibility(PROMPTS.HOST_CONNECTED_BANNER)) return null;

  // Hides the prompt under its own key and also dispatches null for the invitation, the value that
  // the check above reads. Other readers of `verifyCodeData` are affected too, as it lives in the
  // shared store.
  const hidePromptIndefinitely = () => {
    hidePrompt(PROMPTS.HOST_CONNECTED_BANNER);
    dispatch(setVerifyCodeData(null));
  };
  return (
    <BCCard mb="3">
      <BCCard.Content style={styles.row}>
        <BCAvatar tile size={66} source={{ uri: invitation.inviter_image_url }} name={invitation.inviter_name} />
        <View style={styles.text}>
          <ParsedText {...setTestId(homeScreenTestIds.CONGRATS_INVITE_BANNER_TITLE)}>
            {t('hostConnectedBannerDescription', { hostName: invitation.inviter_name })}
          </ParsedText>
          <BCCheckbox small onPress={hidePromptIndefinitely} testId={homeScreenTestIds.CONGRATS_INVITE_BANNER_DONT_SHOW_AGAIN}>
            <BCText textStyle="body2">{t('dontShowMessage')}</BCText>
          </BCCheckbox>
        </View>
      </BCCard.Content>
    </BCCard>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, text: { flex: 1, gap: 8 } });
