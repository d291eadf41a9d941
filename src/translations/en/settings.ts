/*
 * Supplies the English wording for account, password, profile, preference and notification
 * settings, including confirmation dialogs and result messages. The strings are inert: limits and
 * times they mention, such as the 8-character password minimum, are only described here and not
 * enforced. A caller selects a text by key path and provides values for its tokens, for instance
 * the old and new address in the pending email banner. Some texts refer to button or option labels
 * defined elsewhere in the same object, so the entries are less independent than they look.
 */
import type { Texts } from '../texts';

/**
 * Several texts quote other labels: walkthrough steps 2 and 3 name "Weekdays Only" and "Custom"
 * from notificationSchedule.dropdown, so renaming an option means updating its step too.
 * inAppInfoText1 ends with "under the" and inAppInfoText2 starts with "icon", so they form one
 * sentence around an inserted element and must be reworded as a pair. remindersAboutUnreadMessages
 * takes its delay from {{time}}, while its tooltip has 15 minutes written in; passing another
 * delay would make the two disagree. In cancelContactInformationUpdateModal the title and
 * description use the same {{contactInformation}} token, so one value, such as "email address",
 * must read well in both.
 */
export const settings: Texts = {
  accountSettings: {
    cancelContactInformationUpdateModal: {
      description: 'This update will be canceled. You will be able to change your {{contactInformation}} again from your Account Settings.',
      title: 'Are you sure you don’t want to update your {{contactInformation}}?',
    },
    pendingEmailAddressChangeBanner: {
      text1: 'There is a pending change of your email address from {{oldEmailAddress}} to <b>{{newEmailAddress}}</b>.',
      text2: "Don’t need to update your contact information anymore? <a href='link'>Cancel the change</a>.",
    },
    pendingPhoneNumberChangeBanner: {
      text1: 'There is a pending change of your phone number from {{oldPhoneNumber}} to <b>{{newPhoneNumber}}</b>.',
    },
    updateEmailAddressModal: {
      description: 'After updating your email address, please confirm the change from the message Zelmo will send to your inbox',
    },
    updatePhoneNumberModal: {
      body: 'After updating your phone number address, please confirm the change by entering the code sent by Zelmo via SMS to your new number.',
    },
    userPreferences: {
      distanceUnit: 'Measure distance in',
      language: 'Language',
      timeFormat: 'Time Format',
      title: 'User Preferences',
    },
  },
  changePasswordSection: {
    biometric: 'Biometric authentication',
    characterAmount: 'Must be at least 8 characters long',
    'new': 'New Password',
    old: 'Old Password',
    title: 'Change Password',
  },
  contactInformationSection: {
    title: 'Contact Information',
  },
  deleteAccountScreen: {
    description: 'We are sorry to see you leave. Any feedback about what you didn’t like would be helpful.',
    enterComments: 'Enter your comments*',
    password: 'Password*',
    confirmationModal: {
      text: 'You will not be able to recover your account once it is deleted',
      title: 'Are you sure you want to delete your account?',
    },
  },
  marketProfileChanges: {
    bioAsterisk: 'Bio*',
    businessName: 'Business Name',
    greyBanner:
      'Changes to your Personal Info, About Me, and Photos of My Work will be reviewed by our team before coming into effect. Make sure you made all the changes you need before submitting your request.',
    confirmationModal: {
      text: 'Make sure you made all the changes you need before submitting your request. You will not be able to update your profile until our team reviews it.',
      title: 'Done updating your profile?',
    },
    infoText: {
      idName: 'Your name and last name should match your ID.',
      photoFormats: 'You can upload a photo in the following formats: JPG or PNG.',
    },
    leaveWithoutSavingModal: {
      text: 'Click on Request Changes to update your profile or click Cancel to keep your profile unchanged.',
      title: 'You made changes to your profile',
    },
  },
  preferencesSection: {
    dayOfWeek: {
      title: 'First day of the week',
    },
    language: {
      title: 'Language',
    },
    timeFormat: {
      am: 'AM',
      pm: 'PM',
    },
  },
  profileSettings: {
    businessInformation: 'Business Information',
    businessName: 'Business Name (if you have one)',
    changesRequested:
      'Your request to update your %{fields} was received. It will be reviewed by our team and once approved the changes will appear in your profile.',
    editProfile: 'Edit Profile',
    selectPFP: 'Select Profile Picture',
    website: 'Website',
  },
  removeLanguageModal: {
    successMessage: '{{language}} has been successfully removed from your profile.',
    title: 'Are you sure you want to remove {{language}} from your profile?',
  },
  requestChangesVideoBio: {
    infolink: 'Press "Request Changes" to remove your video bio.',
  },
  chooseOneOptionColon: 'Choose one option:',
  fromFollowedByTimeWithColonCleaner: 'From:',
  toFollowedByTimeWithColonCleaner: 'To:',
  notificationPreferencesTabCleaner: {
    body: 'Select your preferred method to receive text messages from Zelmo:',
    sms: 'SMS',
    whatsapp: 'WhatsApp',
  },
  notificationsSettings: {
    cleanerSection3: 'Messages',
    dailySummaryAboutProjects: 'Daily Summary: Remind me of projects scheduled for the next day at {{time}}',
    expiredBidsTooltip: 'All bids expire after 48 hours. Receive notice when an open bid is unanswered by the host and expires.',
    messagesFromChatContactsTooltip: 'Receive notifications whenever you have new messages from customers you are working with on Zelmo.',
    newCustomersThroughInvite: 'New Customer: Invitations to work through Zelmo',
    newCustomersThroughInviteTooltip:
      'Receive a notification when a customer accepts your invitation to join Zelmo or invites you to join their team.',
    pendingProjectRequestReminders: 'Daily reminders about pending project requests at {{time}}',
    problemsWithCustomersPaymentMethods: "Problem with customer's payment method ",
    remindersAboutUnreadChatMessagesTooltip:
      'Don’t miss incoming messages! Receive a reminder about your unread chat messages after 15 minutes.',
    remindersAboutUnreadMessages: 'Reminder about an unread chat message after {{time}}',
    updatesOnQualityControlTooltip:
      'Receive a notification on whether your completed projects have passed or failed your customers’ Quality Control. ',
    buttons: {
      reset: 'Reset to System Default',
      resetTooltip: 'Reset my notifications settings to the initial state recommended by Zelmo',
      update: 'Update',
    },
    cleanerSection1: {
      marketplaceCleaners: 'Customers & Offers',
    },
    columns: {
      email: 'Email',
      inApp: 'In-App',
      mobile: 'Mobile',
    },
    digestNotifications: {
      every3Hours: 'Every 3 hours',
    },
    disablingModal: {
      text: 'Notifications keep you updated on your properties, projects, calendars, and Teammates. By disabling all notifications, you might miss important and time-sensitive information.',
    },
    messages: {
      couldntUpdate: 'We couldn’t update your Notifications Settings. Please try again later.',
      errorUpdate: "We couldn't update your Notifications Settings. Please try again later.",
      updatedSuccessfully: 'Your Notifications Settings were updated successfully.',
    },
    notificationSchedule: {
      allowNotifications: 'Allow notifications:',
      allowNotificationsWeekdaysOnlyExplanation: 'You will not receive mobile notifications on Saturdays and Sundays.',
      text: "Choose when you want to receive mobile push notifications. Outside of these hours, you will not receive mobile notifications. You will be informed about account events via emails and in-app notifications based on the preferences set below. <a href='link'>Learn more</a>",
      title: 'Notification Schedule',
      dropdown: {
        custom: 'Custom',
        everyDay: 'Every day',
        weekDays: 'Weekdays Only',
      },
      learnMoreModal: {
        title2: 'Control your Mobile Push Notification Schedule',
      },
    },
    userFeedback: {
      description: 'Participate in surveys to share my comments and ideas with Zelmo',
      sectionTitle: 'User Feedback',
    },
    walkthrough: {
      step2: {
        text: 'Select "Weekdays Only" and we will pause mobile notifications for you on Saturdays and Sundays.',
      },
      step3: {
        text: 'Select "Custom" for maximum flexibility. Set different time slots for each day.',
      },
      step6: {
        text: 'Set notification preferences for the Zelmo project types that apply to your properties.',
      },
      step8: {
        text: 'Update notification settings as often as you need. To start over, just click "Reset to system default".',
      },
    },
    hostSection2: 'Projects',
    hostSection3: 'Messages',
    collapsibleButton: {
      showProjectTypes: 'Show project types',
      hideProjectTypes: 'Hide project types',
    },
    whenDoYouWant: {
      projectsAccepted: 'When do you want to be told about accepted projects?',
    },
  },
  notificationsSettingsCleaner: {
    inAppInfoText1: 'In-App notifications are located in the web and mobile app under the',
    inAppInfoText2: 'icon and appear while the app is open.',
  },
};
