import type { Texts } from '../texts';

export const marketplaceTerms: Texts = {
  marketplaceTermsAndConditions: {
    completedBy: 'Completado por',
    iAgree: 'Aceptar',
    termsAndConditions: 'Términos y Condiciones',
    termsAndConditionsAgreement: 'Acuerdo de Términos y Condiciones',
    yourInitials: 'Tus iniciales',
    disclaimerTwo: 'en inglés.',
  },
};
