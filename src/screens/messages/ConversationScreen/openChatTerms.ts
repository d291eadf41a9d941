import { navigate } from '../../../utils/navigation';

/** What the rules of the chat refer to. */
export const openChatTerms = () => navigate('TermsAndConditionsScreen');
