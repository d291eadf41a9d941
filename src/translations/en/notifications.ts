/*
 * Holds the English wording for notification messages and for the screens, banners and settings
 * around them, as one nested object of plain strings with no logic. A caller reaches a message by
 * its key path and fills the named placeholders with values, so key names and placeholder names
 * are both part of the contract: renaming either one here breaks the lookups or leaves a gap in
 * the sentence. Some messages are split into variants, either by a count or by how a project
 * repeats, and the right variant has to be picked before the values are filled in.
 */
import type { Texts } from '../texts';

/**
 * Groups with one, other and zero are plural variants chosen by count; here zero repeats the
 * wording of other. For newProjectsAssigned with projectType "cleaning", count 1 reads "New
 * cleaning project assigned" and count 3 reads "3 cleaning projects assigned". The
 * repeating-project groups choose by schedule instead: an interval of one has its own key without
 * a count, since "every {{count}} weeks" has no singular form. Every 2 weeks on Monday uses
 * projectsEveryCountWeeks with count 2 and dayName "Monday". Values must arrive ready to read,
 * because the text adds no suffix to dayNumber and formats no dates. The strong tags in
 * paymentReceived need a renderer that understands markup.
 */
export const notifications: Texts = {
  acceptedRequestToBeRemovedFromProject:
    'Your request to be removed from project #{{projectId}} at {{propertyAlias}} on {{date}} was accepted.',
  learnMoreButton: 'Learn more',
  lostBid: 'Insights About Your Previous Bid in {{location}}.',
  yourLastChangesNotUpdated: 'Your last changes have not been updated.',
  acceptedEequestToBeRemovedFromRepeatingProjects: {
    projectsEveryCountMonthsPerDayNumber:
      'Your request to be removed from a repeating {{projectType}} project that repeats every {{count}} months, each {{dayNumber}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} was accepted.',
  },
  acceptedRequestToBeRemovedFromRepeatingProjects: {
    dailyProjects:
      'Your request to be removed from a repeating {{projectType}} project that repeats daily, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} was accepted.',
    monthlyProjectsPerDayNumber:
      'Your request to be removed from a repeating {{projectType}} project that repeats monthly, each {{dayNumber}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} was accepted.',
    monthlyProjectsPerDayOrder:
      'Your request to be removed from a repeating {{projectType}} project that repeats monthly, on the {{ordinalNumber}} {{dayName}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} was accepted.',
    projectsEveryCountDays:
      'Your request to be removed from a repeating {{projectType}} project that repeats every {{count}} days, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} was accepted.',
    projectsEveryCountMonthsPerDayNumber:
      'Your request to be removed from a repeating {{projectType}} project that repeats every {{count}} months, each {{dayNumber}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} was accepted.',
    projectsEveryCountMonthsPerDayOrder:
      'Your request to be removed from a repeating {{projectType}} project that repeats every {{count}} months, on the {{ordinalNumber}} {{dayName}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} was accepted.',
    projectsEveryCountWeeks:
      'Your request to be removed from a repeating {{projectType}} project that repeats every {{count}} weeks, on {{dayName}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} was accepted.',
    projectsEveryCountYearsPerDayNumber:
      'Your request to be removed from a repeating {{projectType}} project that repeats every {{count}} years, in {{monthName}} on the {{dayNumber}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} was accepted.',
    weeklyProjects:
      'Your request to be removed from a repeating {{projectType}} project that repeats weekly, on {{dayName}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} was accepted.',
    yearlyProjects:
      'Your request to be removed from a repeating {{projectType}} project that repeats yearly, in {{monthName}} on the {{dayNumber}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} was accepted.',
  },
  backgroundCheckPurchase: {
    paymentReceived:
      'We received your payment from your recent purchase of a <strong>Background Check Badge</strong>. The receipt was sent to your email.',
  },
  bidHasExpired: {
    one: 'Your bid for a {{count}} bedroom-property in {{location}} has expired.',
    other: 'Your bid for a {{count}} bedrooms-property in {{location}} has expired.',
    zero: 'Your bid for a {{count}} bedrooms-property in {{location}} has expired.',
  },
  canceledRepeatingProjects: {
    dailyProjects:
      'A repeating {{projectType}} project that repeats daily, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} has been canceled.',
    monthlyProjectsPerDayNumber:
      'A repeating {{projectType}} project that repeats monthly, each {{dayNumber}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} has been canceled.',
    monthlyProjectsPerDayOrder:
      'A repeating {{projectType}} project that repeats monthly, on the {{ordinalNumber}} {{dayName}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} has been canceled.',
    projectsEveryCountDays:
      'A repeating {{projectType}} project that repeats every {{count}} days, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} has been canceled.',
    projectsEveryCountMonthsPerDayNumber:
      'A repeating {{projectType}} project that repeats every {{count}} months, each {{dayNumber}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} has been canceled.',
    projectsEveryCountMonthsPerDayOrder:
      'A repeating {{projectType}} project that repeats every {{count}} months, on the {{ordinalNumber}} {{dayName}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} has been canceled.',
    projectsEveryCountWeeks:
      'A repeating {{projectType}} project that repeats every {{count}} weeks, on {{dayName}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} has been canceled.',
    projectsEveryCountYearsPerDayNumber:
      'A repeating {{projectType}} project that repeats every {{count}} years, in {{monthName}} on the {{dayNumber}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} has been canceled.',
    weeklyProjects:
      'A repeating {{projectType}} project that repeats weekly, on {{dayName}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} has been canceled.',
    yearlyProjects:
      'A repeating {{projectType}} project that repeats yearly, in {{monthName}} on the {{dayNumber}}, from {{firstInstanceDate}} until {{endRepeatDate}} at {{propertyAlias}} has been canceled.',
  },
  cta: {
    changeSettingPlural: 'Change settings',
  },
  instantBidSent: {
    one: 'An Instant Bid was sent for a {{count}} bedroom-property in {{city}}, {{state}}!',
    other: 'An Instant Bid was sent for a {{count}} bedrooms-property in {{city}}, {{state}}!',
    zero: 'An Instant Bid was sent for a {{count}} bedrooms-property in {{city}}, {{state}}!',
  },
  newMarketplaceOffers: {
    one: 'New Marketplace Offer in {{city}}, {{state}}!',
    other: 'New Marketplace Offers in {{city}}, {{state}}!',
    zero: 'New Marketplace Offers in {{city}}, {{state}}!',
  },
  newProjectsAssigned: {
    one: 'New {{projectType}} project assigned',
    other: '{{count}} {{projectType}} projects assigned',
    zero: '{{count}} {{projectType}} projects assigned',
  },
  notificationBanner: {
    showAll: 'Show All',
    showingProjects: {
      one: 'Showing only %{count} project',
      other: 'Showing only %{count} projects',
      zero: 'Showing only %{count} projects',
    },
  },
  notificationCenter: {
    addedToProperties: {
      one: '{{hostName}} added you to {{count}} property',
      other: '{{hostName}} added you to {{count}} properties',
      zero: '{{hostName}} added you to {{count}} properties',
    },
  },
  notificationSetting: {
    uppercase: 'Notification Settings',
  },
  notificationsList: {
    enjoyYourDay: 'Enjoy your day!',
    noNewNotifications: 'You have no new notifications.',
  },
  notificationsRound2: {
    updateStripeExpress: 'Update your Payout account to bid on new offers.',
  },
  notificationsRound3: {
    updateStripeExpress: 'Update your Payout account to continue receiving Payouts.',
  },
  notificationsScreen: {
    allRead: 'Mark all as read',
    searchNotifications: 'Search notifications',
  },
  notificationsSetting: {
    setOrChangePreferences: 'Set or change your notification preferences',
    disabledModal: {
      body: 'Notifications help you stay up to date with everything that happens with your customers and projects on Zelmo. By disabling them, you might miss out on important information.',
      title: 'You have disabled all notifications',
    },
    warningBanner: {
      disabled: 'You have disabled all notifications and reminders.',
    },
  },
  updateStripeExpress: {
    notification: 'Update your Payout account.',
  },
  videoBioNotifications: {
    approvedAndVisible: 'Your video bio was approved and is now visible on your profile.',
    beingProcessed: "Your video bio is being processed. We will notify you when it's ready.",
    processedRequestChange: 'Your video bio is ready. Submit it for review to show it on your profile.',
    rejected: 'Your video bio was rejected as it did not comply with our guidelines.',
  },
};
