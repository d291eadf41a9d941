import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useT } from '../../hooks/useT';
import { navigate } from '../../utils/navigation';
import { themeColors } from '../../utils/themeColors';
import { GenericPrompt } from '../GenericPrompt';
import { WelcomeCallModal } from '../modals/WelcomeCallModal';
import { UnderlinedText } from '../ParsedText';
import { CallTitle } from './CallTitle';

type ScheduleMyCallProps = {
  isMissedCall?: boolean;
  showHideMessageAsk?: boolean;
  hidePromptIndefinitely: () => void;
};

/** Asks a suspended cleaner to schedule the call that lifts the suspension. */
export function ScheduleMyCall({ isMissedCall = false, showHideMessageAsk = true, hidePromptIndefinitely }: ScheduleMyCallProps) {
  const t = useT();
  const [isModalVisible, setIsModalVisible] = useState(false);
  const getToken = (key: string) => t(`welcomeCallModal.suspension.${isMissedCall ? 'missed' : 'needSchedule'}.${key}`);

  return (
    <>
      <GenericPrompt
        renderDescription={() => (
          <>
            <CallTitle>{getToken('title')}</CallTitle>
            <BCText color="white">{getToken('description')}</BCText>
            <TouchableOpacity accessibilityRole="button" style={styles.link} onPress={() => setIsModalVisible(true)}>
              <Icon name="circle-info" size={14} color={themeColors.white} />
              <UnderlinedText textStyle="body2" color="white" m="0">
                {t('welcomeCallModal.whatsThisCallFor')}
              </UnderlinedText>
            </TouchableOpacity>
          </>
        )}
        action={() => navigate('WelcomeCallScreen', { isFromSuspendedUser: true })}
        actionLabel={getToken('buttonTitle')}
        handleHideGenericPrompt={showHideMessageAsk ? hidePromptIndefinitely : undefined}
      />
      <WelcomeCallModal isFromSuspension isModalVisible={isModalVisible} closeModal={() => setIsModalVisible(false)} />
    </>
  );
}

const styles = StyleSheet.create({ link: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 } });
