import type { Channel } from 'stream-chat';
import { navigate } from '../../../utils/navigation';

export const openConversation = ({ id }: Channel) => navigate('ConversationScreen', { channelExternalId: id });

export const openInvitations = () => navigate({ stack: 'MoreOptionsStack', screen: 'InviteScreen' });
export const openMarketplace = () => navigate({ stack: 'MarketplaceStack', screen: 'MarketplaceScreen' });
export const openMarketplaceApplication = () => navigate({ stack: 'MarketplaceStack', screen: 'MarketplaceApplicationListScreen' });
