import type { Texts } from '../texts';

export const marketplaceTerms: Texts = {
  marketplaceTermsAndConditions: {
    completedBy: 'Completed by',
    iAgree: 'I Agree',
    noInitialsError: 'Please add your initials to agree with our Terms & Conditions.',
    termsAndConditions: 'Terms and Conditions',
    yourInitials: 'Your Initials',
  },
};
