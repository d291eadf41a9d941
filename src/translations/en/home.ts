/*
 * Provides the English strings for the home screen and the banners and feedback form that go with
 * it. Callers look strings up by key path and do the substitution, plural choice and rendering of
 * bold tags, as nothing here runs. The payout account banner comes in three stages that grow
 * stricter: the base text warns of delays, round2 makes the update a condition for bidding, and
 * round3 adds receiving payouts to that condition.
 */
import type { Texts } from '../texts';

/**
 * The two plural groups use different placeholder notations, %{count} in pendingProjectOffers and
 * {{count}} in youHaveRequests, so text copied from one to the other needs its placeholder
 * converted. With a count of 1 the one form reads "You have 1 request to review."; with 0 the zero
 * form reads "You have 0 requests to review." The maintenanceWarning has its day, hour and
 * duration written into the sentence with no placeholders, so announcing another window means
 * editing the string. Both body and title of the feedback form need amFirstName.
 */
export const home: Texts = {
  hostConnectedBannerDescription: '<b>Congratulations!</b> You are connected with <b>{{hostName}}!</b>',
  maintenanceWarning:
    'We will be performing scheduled maintenance, beginning Thursday, February 2 at 1 AM EST for approximately 5 hours. During this window, our website and mobile apps may experience some disruption of service.',
  homeScreen: {
    applyToMarketplace: 'Apply to join the Marketplace',
    findNewCustomers: 'Find New Customers',
    inviteCustomers: 'Invite current customers',
    manageCustomers: 'Manage your customers with Zelmo',
    marketplaceRequests: 'Marketplace Offers',
    notifications: 'Notifications',
    payouts: 'Payouts Schedule',
    payoutsStillProcessing: 'Still Processing',
    pleaseAsk: 'Please ask your customers to make some projects visible.',
    projects: 'Projects',
    showMore: 'Show more',
    youDontHaveAccepted: "You don't have any accepted projects on your schedule.",
    youDontHaveAnyRequests: "You don't have any project requests.",
    pendingProjectOffers: {
      one: 'You have %{count} project request available to accept.',
      other: 'You have %{count} project requests available to accept.',
      zero: 'You have %{count} project requests available to accept.',
    },
    youHaveRequests: {
      one: 'You have {{count}} request to review.',
      other: 'You have {{count}} requests to review.',
      zero: 'You have {{count}} requests to review.',
    },
  },
  stripeExpressUpdateBanner: {
    button: 'Update my Payout Account',
    infoLink: 'Benefits of the new payment system',
    text: 'We are upgrading our payment system to be faster and more secure. Update your payout account to avoid future delays.',
    round2: {
      text: 'We upgraded our payment system to be faster and more secure. You need to update your payout account to bid on new offers.',
    },
    round3: {
      text: 'We upgraded our payment system to be faster and more secure. You need to update your payout account to receive Payouts and bid on new Marketplace Offers.',
    },
  },
  welcomeCallFeedbackModal: {
    body: 'Please take a moment to provide feedback on your welcome call. <b>{{amFirstName}}</b> values your input!',
    errorMessage: 'Sorry, we are unable to receive your feedback at this time.',
    messageInput: 'Describe your experience with your Account Manager',
    ok: 'OK',
    sectionTitle: 'Welcome Call Feedback',
    tellUsAbout: 'Tell us about your call',
    title: 'How was your call with your Account Manager, {{amFirstName}}?',
  },
};
