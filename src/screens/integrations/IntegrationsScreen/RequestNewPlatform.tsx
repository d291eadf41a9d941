import { BCCard, BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GenericModal } from '../../../components/modals/GenericModal';
import { SubmitButton } from '../../../components/SubmitButton';
import { useKeptText } from '../../../hooks/useKeptText';
import { useT } from '../../../hooks/useT';
import { suggestPlatform } from '../../../services/integrations';
import { capitalize } from '../../../utils/wording';

export function RequestNewPlatform() {
  const t = useT();
  const getToken = (key: string) => t(`integrationsScreen.${key}`);
  const [message, setMessage] = useKeptText('new_platform');
  const [isTouched, setIsTouched] = useState(false);
  const [isThanked, setIsThanked] = useState(false);
  const isEmpty = message.trim() === '';

  const send = async () => {
    setIsTouched(true);
    if (isEmpty) return;
    // If this fails, the text stays for another try.
    await suggestPlatform(message);
    setMessage((typed) => (typed === message ? '' : typed));
    setIsTouched(false);
    setIsThanked(true);
  };

  const closeThanks = () => setIsThanked(false);
  return (
    <BCCard>
      <BCCard.Content p="3" style={styles.card}>
        <BCText textStyle="title3">{getToken('wantToIntegrateWithAnotherPlatform')}</BCText>
        <BCText textStyle="body2">{getToken('letUsKnowWhichPlatform')}</BCText>
        <BCTextInput
          doNotRenderLabel
          accessibilityLabel={getToken('writeAPlatformHere')}
          placeholder={getToken('writeAPlatformHere')}
          value={message}
          onChangeText={setMessage}
          error={isTouched && isEmpty}
          errorMessage={`${t('yupErrors.required')} `}
        />
        <SubmitButton thin fullwidth onPress={send}>
          {getToken('sendRequest')}
        </SubmitButton>
        <GenericModal
          show={isThanked}
          close={closeThanks}
          title={getToken('thankYou')}
          description={getToken('weWillLookIntoYourSuggestion')}
          buttons={[{ label: capitalize(t('ok')), textProps: { color: 'main' }, action: closeThanks }]}
        />
      </BCCard.Content>
    </BCCard>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
