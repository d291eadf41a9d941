/** Prompts that the cleaner can hide for good. The values are part of the storage keys. */
export const PROMPTS = {
  BACKGROUND_CHECK_REJECTED: 'backgroundCheckRejected',
  ACCOUNT_SETUP_BACKGROUND_CHECK: 'accountSetupBackgroundCheck',
  WHY_INVITE_CUSTOMERS: 'whyInvitingExistingCustomers',
  HOW_MARKETPLACE_WORKS: 'howMarketplaceWorks',
  FINISHED_REQUIREMENTS: 'finishedMarketplaceRequirements',
  SAW_SALES_TAX_PROMPT: 'sawSalesTaxPrompt',
  CLEANER_PROFILE_TOUR: 'cleanerProfileTour',
  CLEANER_PROFILE_TIPS: 'cleanerProfileTips',
  MARKETPLACE_SIGN_UP: 'marketplaceSignUp',
  INVITING_MODAL: 'invitingModal',
  HOST_CONNECTED_BANNER: 'hostConnectedBanner',
  ROTAMINT_BANNER: 'rotamintBanner',
  DASHBOARD_BACKGROUND_CHECK_REJECTED: 'dashboardBackgroundCheckRejected',
  MISSING_REQUIREMENTS_PAYOUT_ACCOUNT: 'missingRequirementsPayoutAccount',
  HOW_REIMBURSEMENTS_WORK: 'howReimbursementsWork',
} as const;

/** Hidden for one cleaner only, identified by e-mail address. The others are hidden for the whole device. */
export const USER_SPECIFIC_PROMPTS: readonly string[] = [
  PROMPTS.SAW_SALES_TAX_PROMPT,
  PROMPTS.CLEANER_PROFILE_TOUR,
  PROMPTS.CLEANER_PROFILE_TIPS,
  PROMPTS.HOST_CONNECTED_BANNER,
  PROMPTS.MISSING_REQUIREMENTS_PAYOUT_ACCOUNT,
];

export const promptKey = (name: string, email: string) => (USER_SPECIFIC_PROMPTS.includes(name) ? `${name}_${email}` : name);
