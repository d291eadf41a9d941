import type { Texts } from '../texts';

export const chat: Texts = {
  chatAssistModal: {
    title: 'Tips to chat with your customer',
    bulletPoint: {
      '1': 'Communicate clearly about the time you will arrive at the property.',
      '2': 'Ask your customer about their specific cleaning needs, is this a regular or deep cleaning?',
      '3': 'Make sure you have all the information you need to access the property.',
      '4': 'Get feedback from your customer post-cleaning and prompt them to leave a review for you on the app.',
    },
  },
  ConversationScreen: {
    estProjectsPerMonth: 'Est. projects per month: {{projectsAmount}}',
    notRetrieve: 'Could not retrieve bid data...',
    notShareShort: 'Do not share personal information',
    offerText: 'on {{address}} (see offer)',
    thisIncidentHasBeenReported:
      'Your message included information that is not allowed by our Terms of Service. This incident has been reported to our moderators.',
    warn: 'Please do not include your {{infraction}} in your bid. The admin has been alerted.',
    offerBathroom: {
      one: '{{count}} bathroom',
      other: '{{count}} bathrooms',
      zero: '{{count}} bathrooms',
    },
    offerBedroom: {
      one: '{{count}} bedroom',
      other: '{{count}} bedrooms',
      zero: '{{count}} bedrooms',
    },
  },
  customerAddPaymentToChat: {
    infoLink: "<a href='link'>Why do we require this?</a>",
    title: 'Customer needs to add a payment method to reply',
  },
  customerAddPaymentToChatModal: {
    title: 'Why do we require a payment method from customers?',
  },
  inspector: {
    tag: 'Inspector',
    infoText: {
      for: 'Inspector for',
      seeMore: ', and {{qty}} more.',
    },
  },
  messagesListScreen: {
    standardMessage: 'Say hello to {{name}}.',
  },
  messagesScreen: {
    doNotIncludePersonalInformation:
      "Please do not include your %{infraction} in your message. If you wish to communicate directly with the cleaner, please accept their bid. If you don't like the cleaner, you can delete them from your profile.",
    fail: 'Failed while fetching messages',
    lostConnection: 'We lost our connection while we were fetching your messages, please, try again later',
    messageBlockedError: "Message blocked. Contact information is not allowed by our <a href='link'>Terms & Conditions</a>",
    sayHelloTo: 'Say hello to %{name}',
  },
  newChat: {
    file: 'File',
    photo: 'Photo',
    search: 'Search',
    video: 'Video',
    conversationScreen: {
      beginningInviteCustomer: 'This is the beginning of your conversation with invited customer %{user}.',
      blocked: 'Blocked',
      customerNeedsPaymentMethod: 'Customer needs to review their account to start chatting',
      lastSeen: 'last seen',
      media: 'Media',
      messageWarning:
        "Your message included information that is not allowed by our <a href='goToChatTerms'>Terms of Service</a>. This incident has been reported to our moderators.",
      sendAMessage: 'Send a message',
      thisChatIsMonitored: 'This chat is monitored by our Customer Support team for quality assurance. ',
      today: 'Today',
      bid: {
        offerDetails: 'Offer Details',
        projectsPerMonth: 'Est. projects per month:',
      },
      chatRules: {
        againstOurTerms:
          "It is against our <a href='goToChatTerms'>Terms of Service</a> to communicate off the platform or meet with customers prior to your bid being accepted. Breaking this rule will result in your immediate dismissal from the Marketplace.",
        agree: 'I agree',
        askAboutTheRequest:
          'You have already introduced yourself with your bid message, so use the chat if you have questions about the request.',
        askCustomerToAccept: 'Ask the customer to accept your bid',
        askCustomerToAcceptFirst: 'Ensure the customer accepts your bid before proceeding with any further communication.',
        askQuestions: 'Use our chat to ask questions',
        dontSharePersonalInfo: "Don't share contact information",
        howToUse: 'How to chat with a potential customer on Zelmo',
        info: 'This chat is monitored by our Customer Support team for quality assurance. ',
      },
    },
    infoCard: {
      coHostForCustomerName: 'Co-host for {{customerName}}',
    },
    messagesScreen: {
      adjustSearch: 'Please adjust your search and try again.',
      couldntFindResults: "We couldn't find any results for your search.",
      findNewCustomers: 'Find New Customers',
      goToLegacyChat:
        "Find your old messages in the legacy chat. Available for a limited time. <a href='goToLegacyChat'>View all messages.</a>",
      inviteCustomers: 'Invite Customers',
      messages: 'Messages',
      newChat: 'New Chat',
      noChats: "Hey, you don't have any chats yet.",
      noMessagesYet: 'No messages yet.',
      offerPending: 'Offer Pending',
      termsNotAcceptedPendingMessages: 'Pending messages',
      result: {
        one: '1 result',
        other: '%{count} results',
        zero: '%{count} results',
      },
    },
    tag: {
      coHost: 'Co-host',
    },
  },
  no_contacts_modal: {
    non_marketplace_text:
      'Grow your cleaning business by joining our Marketplace or invite customers to work with you on Zelmo to start using the chat',
    text: 'Send bids or invite customers to work with you on Zelmo to start using the chat',
    title: "You don't have any contacts to chat with",
  },
  rulesReminder: {
    asAReminder:
      'As a reminder, you are not allowed to work with {{name}} outside the platform. If you do, you will be removed from the Marketplace and may receive a fine of up to $5,000.',
    iAgree: 'I Agree',
    readMoreInOur: 'Read more in our',
    termsAndConditions: 'Terms & Conditions',
    theMoreProjectsYouComplete: 'The more projects you complete, the more customers we will send your way!',
    youAreNowConnected: 'You are now connected with {{name}}.\nKeep up the good work!',
  },
};
