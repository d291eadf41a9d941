import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Modal } from '@brcv/brindlecove-shared-react/Modal';
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { dismissFirstMarketplaceProjectChatTips } from '../../../services/chat';
import { logError } from '../../../utils/logError';
import { themeColors } from '../../../utils/themeColors';

export function FirstMarketplaceProjectTipsModal({ show, cid }: { show: boolean; cid: string }) {
  const t = useT();
  const [status, setStatus] = useState<'open' | 'closing' | 'closed'>('open');

  const closeModal = async () => {
    if (status !== 'open') return;
    setStatus('closing');
    await dismissFirstMarketplaceProjectChatTips(cid.replace('messaging:', '')).catch(logError);
    setStatus('closed');
  };

  return (
    <Modal isVisible={show && status !== 'closed'} onBackButtonPress={closeModal}>
      <View style={styles.box}>
        <ScrollView bounces={false} style={styles.tips} contentContainerStyle={styles.column}>
          <BCText textStyle="title3" textAlign="center">
            {t('chatAssistModal.title')}
          </BCText>
          {['1', '2', '3', '4'].map((number) => (
            <View key={number} style={styles.tip}>
              <Icon name="check" size={16} color={themeColors.secondary} style={styles.icon} />
              <BCText style={styles.text}>{t(`chatAssistModal.bulletPoint.${number}`)}</BCText>
            </View>
          ))}
        </ScrollView>
        <BCButton fullwidth disabled={status !== 'open'} onPress={closeModal}>
          {status === 'open' ? t('marketplaceProfile.tips.gotIt') : <ActivityIndicator size="small" color={themeColors.white} />}
        </BCButton>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  box: { flexShrink: 1, gap: 16, padding: 20, borderRadius: 8, backgroundColor: themeColors.white },
  tips: { flexGrow: 0 },
  column: { gap: 16 },
  tip: { flexDirection: 'row', gap: 12 },
  icon: { marginTop: 4 },
  text: { flex: 1 },
});
