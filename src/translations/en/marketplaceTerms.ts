/*
 * Provides the English text of the agreement a cleaner accepts before working through the
 * marketplace, together with the labels around it. The top-level strings cover the introduction,
 * the highlighted clauses to be initialled, the error for absent initials and the accept button.
 * The full agreement follows under sections, where each entry pairs a numbered heading with its
 * body text. Terms defined in quotation marks in one string are relied on by later ones, so the
 * texts work as one document read in order, not as independent messages. No acceptance or
 * validation happens here; the object is plain data.
 */
import type { Texts } from '../texts';

/**
 * Section keys are the printed number times ten: section21 holds "2.1" and section70 holds "7.",
 * so renumbering means changing key and subtitle together. section30 and section70 are headings
 * for their subsections and have no description, which a loop over sections must allow for.
 * Several texts depend on each other: section71 cites 7.2, section90 quotes the iAgree label word
 * for word, and the $5,000 amount stands in both youMayExchangePersonalInformation and section80.
 * "Service Professional" and the platform are defined in agreementExplanation, so show that before
 * the sections. The \n sequences in section90 are line breaks that the display has to preserve.
 */
export const marketplaceTerms: Texts = {
  marketplaceTermsAndConditions: {
    agreementExplanation:
      'This Cleaner User Agreement (the "Agreement") is made between Brindlecove, Inc., a Delaware corporation doing business as Zelmo ("Zelmo"), and you, an independent service provider who is licensed where the law requires it and qualified to provide the services described in this Agreement (the "Service Professional"). Under this Agreement, the Service Professional agrees to provide services to third parties who are referred through Zelmo\'s website and mobile applications (the "Zelmo Platform").',
    completedBy: 'Completed by',
    iAgree: 'I Agree',
    noInitialsError: 'Please add your initials to agree with our Terms & Conditions.',
    strictlyEnforcedClause: 'The clause above is strictly enforced.',
    termsAndConditions: 'Terms and Conditions',
    termsAndConditionsAgreement: 'Terms and Conditions Agreement',
    title: 'BRINDLECOVE, INC. D/B/A ZELMO',
    youAssumeResponsibility:
      'You alone are responsible for the income tax withholding, sales taxes, unemployment insurance and social security taxes that apply to the services you provide.',
    youMayExchangePersonalInformation:
      'You may exchange contact information with a customer only after Zelmo has introduced you and the customer has accepted your bid. For each violation, up to $5,000 (USD) will be charged to your Stripe account.',
    youMustAgree:
      'To accept the Terms and Conditions above, enter your initials below each of the following paragraphs. These highlights are not the whole agreement:',
    yourInitials: 'Your Initials',
    youWillBeIndependent:
      'You are an independent contractor. You are not an employee, agent or partner of Zelmo, and you decide for yourself which work you accept and how you do it.',
    sections: {
      section10: {
        description:
          'Zelmo operates the Zelmo Platform, where owners and managers of vacation rentals and other properties (the "Service Requesters") find independent professionals who clean and look after their properties. Zelmo introduces Service Requesters and Service Professionals to each other and gives them tools to schedule, document and pay for work. Zelmo does not provide cleaning services itself. By using the Zelmo Platform, the Service Professional accepts this Agreement and confirms that all information in their profile is true and kept up to date. Zelmo may update this Agreement and will ask the Service Professional to accept the new version before they continue to use the Marketplace.',
        subtitle: '1. GENERAL PROVISIONS',
      },
      section20: {
        description:
          'The Service Professional may bid on and accept work that Service Requesters offer through the Zelmo Platform (the "Jobs"). The services that a Job may include, such as cleaning, laundry, restocking supplies and inspections, are listed in Schedule 1 (the "Services"). The Service Professional agrees to provide the Services of each Job that they accept on the agreed date and at the agreed time, with the care and skill that are customary in the industry, and to follow the laws that apply to their work. Zelmo does not promise any number of Jobs, and the Service Professional does not have to accept any.',
        subtitle: '2. THE SERVICES',
      },
      section21: {
        description:
          'Zelmo has no right to control, and does not control, how the Service Professional provides the Services. The Service Professional decides which Jobs to bid on, accept or reject, when and where to work, which prices to ask for, and which methods, tools and supplies to use. The Service Professional brings their own equipment unless the Service Requester provides it, and pays their own expenses. The Service Professional may hire employees or work with a team, and is alone responsible for choosing, instructing, supervising and paying them and for making sure that they follow this Agreement. Checklists, photos and notes on the Zelmo Platform show what a Service Requester has asked for. They are part of the arrangement between the Service Requester and the Service Professional and are not instructions from Zelmo. Zelmo does not require a uniform, does not train the Service Professional and does not set working hours. Ratings and reviews are the opinions of the Service Requesters. Zelmo may use them to decide which offers it shows to whom, but not to direct how the Service Professional works.',
        subtitle: '2.1 No Control.',
      },
      section30: {
        subtitle: '3. SERVICE FEES',
      },
      section31: {
        description:
          'The price of a Job (the "Job Rate") is set when the Job is published and is shown to the Service Professional before they accept it. Zelmo collects the Job Rate from the Service Requester and pays it to the Service Professional after deducting its platform fee (the "Service Fees").',
        subtitle: '3.1 Service Fees.',
      },
      section40: {
        description:
          "The Service Professional is an independent contractor. Nothing in this Agreement makes the Service Professional an employee, agent, partner or representative of Zelmo, and neither party may enter into contracts or make promises on behalf of the other. The Service Professional is not entitled to benefits that Zelmo may offer its employees, such as health insurance, paid vacation or retirement plans. Zelmo does not withhold taxes from the Service Professional's earnings unless the law requires it. The Service Professional is responsible for reporting their earnings and for paying the taxes and contributions that apply to them.",
        subtitle: '4. RELATIONSHIP OF THE PARTIES',
      },
      section50: {
        description:
          'The Service Professional agrees to indemnify Zelmo, its officers and its employees and to hold them harmless from claims, damages, losses and reasonable legal costs that result from (a) the Services that the Service Professional or their team provides, including injuries and damage to property; and (b) a breach of this Agreement or of the law by the Service Professional or their team. This does not apply to the extent that Zelmo caused the damage itself.',
        subtitle: '5. INDEMNIFICATION',
      },
      section60: {
        description:
          "The Service Professional is responsible for having the insurance that the law requires for their work, such as workers' compensation insurance for their employees, and is encouraged to have general liability insurance. Zelmo does not insure the Service Professional, their team or their equipment. On request, the Service Professional will show Zelmo proof of their insurance.",
        subtitle: '6. INSURANCE',
      },
      section70: {
        subtitle: '7. TERM AND TERMINATION',
      },
      section71: {
        description:
          'This Agreement begins on the day on which the Service Professional accepts it. It has no fixed end and remains in force until one of the parties terminates it as described in section 7.2.',
        subtitle: '7.1 Term.',
      },
      section72: {
        description:
          "Either party may terminate this Agreement for any reason by giving the other party fifteen (15) days' notice in writing. Zelmo may terminate this Agreement immediately, or suspend the Service Professional's access to the Zelmo Platform, if the Service Professional (a) breaches this Agreement or puts the safety or property of others at risk; or (b) cancels or reschedules two (2) or more Jobs with less than 2 hours' notice within a period of twenty-eight (28) days.",
        subtitle: '7.2 Termination.',
      },
      section73: {
        description:
          'When this Agreement ends, the Service Professional will (a) complete the Jobs that they accepted before the end of this Agreement and that are not yet finished (the "Outstanding Jobs"), unless Zelmo or the Service Requester asks them not to; and (b) return keys, delete access codes and keep confidential everything that they have learned about the Service Requesters and their properties. Zelmo will pay the Service Professional for all Jobs that they completed.',
        subtitle: "7.3 Service Professional's Obligations Upon Termination.",
      },
      section80: {
        description:
          'The Service Professional is free to work for other customers, companies and platforms, including competitors of Zelmo. Service Requesters whom the Service Professional met through the Zelmo Platform are an exception: work for them must be scheduled and paid for through the Zelmo Platform. If the Service Professional wishes to work for such a Service Requester outside the Zelmo Platform, they owe Zelmo a referral fee of $5,000 (USD) for each Service Requester. Customers whom the Service Professional already had and invited to the Zelmo Platform are not affected.',
        subtitle: '8. OTHER BUSINESS ACTIVITIES',
      },
      section90: {
        description:
          'The parties acknowledge that they required this Agreement and all documents related to it to be written in English.\n\nBy pressing "I Agree", you accept this Agreement.\nYou understand that your electronic signature is as binding as a handwritten one.',
        subtitle: '9. LANGUAGE',
      },
    },
  },
};
