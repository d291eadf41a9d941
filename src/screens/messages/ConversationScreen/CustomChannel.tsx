import { AboveKeyboard } from '@brcv/brindlecove-shared-react/AboveKeyboard';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { Channel } from 'stream-chat';
import { PropertyInspectorModal } from '../../../components/modals/PropertyInspectorModal';
import { useAdminSession } from '../../../hooks/useAdminSession';
import { useChannelState } from '../../../hooks/useChannelState';
import { useChat } from '../../../hooks/useChat';
import { usePropertyInspector } from '../../../hooks/usePropertyInspector';
import { notesOf } from '../../../utils/chatChannel';
import { themeColors } from '../../../utils/themeColors';
import { ChatBody } from './ChatBody';
import { ChatLoader } from './ChatLoader';
import { ChatRules } from './ChatRules';
import { ConversationHeader } from './ConversationHeader';
import { FirstMarketplaceProjectTipsModal } from './FirstMarketplaceProjectTipsModal';
import { isPreConnection } from './preConnection';
import { useChannelRefresh } from './useChannelRefresh';

/**
 * An open conversation. While `isPreConnection` is true, the cleaner has to accept the chat rules first. Rules and tips don't appear in an
 * admin session, because only the cleaner may accept them.
 */
export function CustomChannel({ channel }: { channel: Channel }) {
  const { userId } = useChat();
  const { adminSession } = useAdminSession().authState;
  const data = useChannelState(channel, (one) => one.data);
  const inspector = usePropertyInspector(channel);
  const [isInspectorOpen, setIsInspectorOpen] = useState(false);
  useChannelRefresh(channel);
  const isReady = useIsReady();
  if (!isReady) return <ChatLoader />;

  const mustAgree = !adminSession && isPreConnection(data, userId) && !notesOf(data, userId).terms;
  return (
    <SafeAreaView edges={mustAgree ? [] : ['bottom']} style={styles.screen}>
      <AboveKeyboard>
        <ConversationHeader channel={channel} openInspectorModal={() => setIsInspectorOpen(true)} />
        <View style={styles.body}>{mustAgree ? <ChatRules channel={channel} /> : <ChatBody channel={channel} />}</View>
      </AboveKeyboard>
      <PropertyInspectorModal
        isVisible={isInspectorOpen}
        onClose={() => setIsInspectorOpen(false)}
        propertiesAliases={inspector.inspectedPropertiesAliases}
        inspectingPropertiesCount={inspector.inspectingPropertiesCount}
        inspectingCustomerName={inspector.inspectingCustomerName}
      />
      <FirstMarketplaceProjectTipsModal show={!adminSession && data?.show_chat_tips_project_assignment === true} cid={channel.cid} />
    </SafeAreaView>
  );
}

const SETTLING_TIME = 500;

/** Lets the newest messages arrive before the first render, because the list opens at its end. */
function useIsReady() {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, []);
  return isReady;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors.white },
  body: { flex: 1, backgroundColor: themeColors.screen },
});
