export const OnboardingCleanerInfoEvents = {
  PageViewStart: 'Cleaner Onboarding - Page View Welcome Modal - Start',
  ClickOnWhichDescribesYouBest: 'Cleaner Onboarding - Click on Which describes you best?',
  ClickOnHowDidYouHearAboutUs: 'Cleaner Onboarding - Click on How did you hear about us?',
  ClickOnNextHowWouldYouLikeToContinue: (isFromCompany: boolean, joinToMarketplace: boolean, teamSize: string) => ({
    eventName: 'Cleaner Onboarding - Click on Next: How would you like to continue?',
    properties: {
      Goal: joinToMarketplace ? 'Find new customers' : 'Work with existing customers',
      'Which describes you best?': isFromCompany ? 'I own/manage a cleaning company' : 'Independent cleaning professional',
      ...(isFromCompany && { 'I own/manage a cleaning company': { 'How many cleaners work with you?': teamSize } }),
      Device: 'Mobile App',
    },
  }),
  PageViewFinishWelcomeModal: 'Cleaner Onboarding - Page View Welcome Modal - Finish',
};
