import { navigate } from '../../../utils/navigation';

export const openChatTerms = () => navigate('TermsAndConditionsScreen');
