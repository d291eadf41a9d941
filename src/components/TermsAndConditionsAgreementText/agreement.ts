import type { Translate } from '../../utils/translation';
import { webPages } from '../../utils/webPages';

/** `rules` is a further paragraph, with links. */
type Clause = { title: string; text?: string; rules?: string };

/** User agreement for cleaners. It is in English for every language, because only that version is binding. */
export function agreement(t: Translate): Clause[] {
  const english = (key: string) => t(`marketplaceTermsAndConditions.${key}`, { locale: 'en' });
  const section = (number: number) => english(`sections.section${number}.description`);
  return [
    { title: english('title'), text: english('agreementExplanation') },
    { title: '1. GENERAL PROVISIONS', text: section(10) },
    { title: '2. THE SERVICES', text: section(20) },
    { title: '2.1 No Control.', text: section(21) },
    { title: '3. SERVICE FEES' },
    { title: '3.1 Service Fees.', text: section(31) },
    { title: '4. RELATIONSHIP OF THE PARTIES', text: section(40) },
    { title: '5. INDEMNIFICATION', text: section(50) },
    { title: '6. INSURANCE', text: section(60) },
    { title: '7. TERMINATION', text: section(72) },
    { title: "7.1 Service Professional's Obligations Upon Termination.", text: section(73) },
    { title: '8. MUTUAL AGREEMENT TO ARBITRATE' },
    {
      title: '8.1 Applicability.',
      text: 'The Service Professional and Zelmo agree to resolve every dispute between them that arises from this Agreement or from the use of the Zelmo Platform by binding arbitration instead of a court. Either party may still take an individual claim to a small claims court, and may ask a court to protect its intellectual property. The Service Professional may opt out of this section by telling Zelmo in writing within thirty (30) days of accepting this Agreement.',
    },
    {
      title: '8.2 Rules and Forum.',
      text: 'One neutral arbitrator decides the dispute. The hearing takes place in the county in which the Service Professional works, or by telephone or video when both parties agree. Zelmo pays the fees of the arbitration as far as the rules or the law ask for it.',
      rules: `The arbitration follows the arbitration body's <a href='${webPages.commercialArbitrationRules}'>Commercial Arbitration Rules</a>, or its <a href='${webPages.employmentArbitrationRules}'>Employment Arbitration Rules</a> where the law asks for them, as they stand when the dispute begins.`,
    },
    {
      title: '8.3 Waiver of Jury Trial.',
      text: 'By agreeing to arbitration, both parties give up their right to have a dispute decided by a judge or a jury.',
    },
    {
      title: '8.4 Waiver of Class Actions.',
      text: 'Each party may bring claims only for itself, and not as a member of a class or together with the claims of others.',
    },
    {
      title: '9. SEVERABILITY',
      text: 'If a court finds a part of this Agreement to be invalid, the other parts remain in force, and the invalid part is replaced by a valid one that comes closest to what the parties intended.',
    },
    {
      title: '9.1 Severability of the Agreement to Arbitrate.',
      text: 'If the waiver of class actions in section 8.4 is found to be invalid for a claim, that claim is decided by a court, and section 8 remains in force for all others.',
    },
    { title: '10. OTHER BUSINESS ACTIVITIES', text: section(80) },
    {
      title: '11. LANGUAGE',
      text: 'The parties acknowledge that they required this Agreement and all documents related to it to be written in English.',
    },
    {
      title: '12. COMMUNICATION (SMS MESSAGES)',
      text: `Zelmo may send the Service Professional text messages about their account and their Jobs. Message and data rates may apply. The Service Professional can stop these messages at any time by replying STOP. How Zelmo handles personal data is described at ${webPages.privacyPolicy}`,
    },
  ];
}

export const signature =
  'By pressing "I Agree", you accept this Agreement. You understand that your electronic signature is as binding as a handwritten one.';
