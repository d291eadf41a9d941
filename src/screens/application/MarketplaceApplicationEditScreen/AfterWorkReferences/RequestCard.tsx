import { BCButton, BCCard, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { BoldText } from '../../../../components/ParsedText';
import { useSending } from '../../../../hooks/useSending';
import { useT } from '../../../../hooks/useT';
import type { ReferenceRequest } from '../../../../services/application';
import { logError } from '../../../../utils/logError';
import { themeColors } from '../../../../utils/themeColors';

type RequestCardProps = { request: ReferenceRequest; remind: () => Promise<void>; cancel: () => Promise<void> };

export function RequestCard({ request: { contactName, contactInformation, isCompleted }, remind, cancel }: RequestCardProps) {
  const t = useT();
  const [isBusy, whileSending] = useSending();

  const run = (action: () => Promise<void>) => () => whileSending(action).catch(logError);

  return (
    <BCCard>
      <BCCard.Content p="3">
        <BCText textStyle="title4">{contactName}</BCText>
        <BCText>
          {`${t('withColon', { label: t('emailPhone') })} `}
          <BoldText>{contactInformation}</BoldText>
        </BCText>
        <BCText>
          {`${t('withColon', { label: t('status') })} `}
          {isCompleted ? (
            <BoldText style={styles.replied}>{t('replied')}</BoldText>
          ) : (
            t('marketplaceApplicationSetup.afterWorkReferences.waiting_responses')
          )}
        </BCText>
        {!isCompleted && (
          <>
            <BCDivider light />
            <View style={styles.buttons}>
              <View style={styles.button}>
                <BCButton thin outlined bg="white" variant="danger" px="2" disabled={isBusy} onPress={run(cancel)}>
                  {t('myCustomersScreen.cancelRequest')}
                </BCButton>
              </View>
              <View style={styles.button}>
                <BCButton thin px="2" disabled={isBusy} onPress={run(remind)}>
                  {t('sendReminder')}
                </BCButton>
              </View>
            </View>
          </>
        )}
      </BCCard.Content>
    </BCCard>
  );
}

const styles = StyleSheet.create({
  replied: { color: themeColors.greenCompleted },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
