/*
 * Holds the English wording for chatting between cleaners and customers: tips, chat rules,
 * conversation and message list screens, payment prompts and ready-made greetings. It is plain
 * data with no logic, so a caller reads a string by its key path and then fills placeholders,
 * picks plural forms and turns markup into links itself. Some wording is addressed to the cleaner
 * and some to the customer, for example messagesScreen.addPaymentMethodMessage, which asks the
 * reader to add a payment method. Similar messages are stored under several groups, so a change of
 * policy wording has to be carried through each of them by hand. The type import is erased on
 * compilation and adds no runtime dependency.
 */
import type { Texts } from '../texts';

/**
 * Placeholders come in two notations, {{name}} and %{name}, and both the notation and the inner
 * name must survive an edit, since a caller fills them by exact match. Greetings differ too:
 * lookForward, mission, moreInfo, shortPresentation and workTogether take name, while the others
 * take hostName and cleanerName. Href values such as goToChatTerms are handler names, not
 * addresses. Plural groups hold one, other and zero; in newChat.messagesScreen.result a count of 0
 * gives "0 results", while the one form has its digit written in. Fragments such as systemWarning
 * with systemWarningUnderlined, or seeMore with its leading comma, are meant to be joined to
 * neighbouring text.
 */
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
  chatRules: {
    askQuestions: 'Use our chat to ask questions',
    askQuestionsDescription: 'Find out what the customer needs before you start working together.',
    askToAccept: 'Ask the customer to accept your bid',
    askToAcceptDescription: 'You can start working with the customer once they accept your bid.',
    dontSharePersonalInfo: "Don't share contact information",
    dontSharePersonalInfoDescription: 'Phone numbers, email addresses and last names are not allowed until your bid is accepted.',
    howToUserOurChat: 'How to use our chat',
  },
  ConversationScreen: {
    agreeToRulesAreYouSure: 'Are you sure you want to send this message?',
    agreeToRulesButtomLabel: 'I agree to the chat rules',
    agreeToRulesConfirm: 'Yes, send it',
    customerNeedsPaymentMethod: 'Customer needs to add a payment method to reply',
    estProjectsPerMonth: 'Est. projects per month: {{projectsAmount}}',
    loadRequest: 'Loading the request...',
    notRetrieve: 'Could not retrieve bid data...',
    notShareLong: 'Do not share phone numbers, email addresses or last names before your bid is accepted.',
    notShareShort: 'Do not share personal information',
    offerText: 'on {{address}} (see offer)',
    systemWarning: 'This chat is monitored by our Customer Support team. Please read the',
    systemWarningUnderlined: 'chat rules',
    thisIncidentHasBeenReported:
      'Your message included information that is not allowed by our Terms of Service. This incident has been reported to our moderators.',
    viewRequest: 'View Request',
    warn: 'Please do not include your {{infraction}} in your bid. The admin has been alerted.',
    writeAMessage: 'Write a message',
    disintermediationBanner: {
      reportedToModerators: 'This incident has been reported to our moderators.',
      yourMessageIsNotAllowed:
        '\tYour message included information that is not allowed by our <a href="onTermsPress">Terms of Service</a>.',
    },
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
    description:
      'A payment method shows that a customer is ready to hire, and makes sure that you get paid for your work. You can chat as soon as they add one.',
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
    emptyStateSubTitle: 'Your conversations with customers will show up here.',
    emptyStateTitle: 'You have no messages yet.',
    standardMessage: 'Say hello to {{name}}.',
    title: 'Messages',
  },
  messagesScreen: {
    addPaymentMethod: 'Add a Payment Method',
    addPaymentMethodMessage: 'Please add a payment method to your account to continue this conversation.',
    addPaymentMethodToChat: 'Add a payment method to chat',
    doNotIncludePersonalInformation:
      "Please do not include your %{infraction} in your message. If you wish to communicate directly with the cleaner, please accept their bid. If you don't like the cleaner, you can delete them from your profile.",
    doNotShareInformation: 'Do not share contact information',
    expired: 'Expired',
    expires: 'Expires',
    fail: 'Failed while fetching messages',
    lostConnection: 'We lost our connection while we were fetching your messages, please, try again later',
    messageBlockedError: "Message blocked. Contact information is not allowed by our <a href='link'>Terms & Conditions</a>",
    sayHelloTo: 'Say hello to %{name}',
    viewBid: 'View Bid',
    chargeTypes: {
      flat: 'per project',
      hourly: 'per hour',
    },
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
      document: 'Document',
      ended: 'This conversation is no longer available.',
      files: 'Files',
      lastSeen: 'last seen',
      media: 'Media',
      messageDeleted: 'Message deleted',
      messageWarning:
        "Your message included information that is not allowed by our <a href='goToChatTerms'>Terms of Service</a>. This incident has been reported to our moderators.",
      sendAMessage: 'Send a message',
      thisChatIsMonitored: 'This chat is monitored by our Customer Support team for quality assurance. ',
      today: 'Today',
      bid: {
        expiresIn: 'Expires in',
        offerDetails: 'Offer Details',
        perHour: 'per hour',
        perProject: 'per project',
        price: 'Price:',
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
      contacts: 'Contacts',
      conversations: 'Conversations',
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
  notAllowedToWorkOutside: {
    plural: 'As a reminder, you are not allowed to work with your customers outside the platform.',
  },
  prepopulatedMessages: {
    cleanlinessStandard:
      'Hi {{hostName}}, this is {{cleanerName}}. Thank you for accepting my bid! I clean every home as if my own family were staying there. When would be a good time to talk about your property?',
    lookForward:
      'Hi {{name}}, thank you for accepting my bid! I look forward to working with you. Is there anything I should know about your property before the first cleaning?',
    mission:
      'Hi {{name}}, thank you for choosing me! My mission is simple: your guests walk in and feel at home. Tell me what matters most to you at your property.',
    moreInfo:
      'Hi {{name}}, thank you for accepting my bid! Could you tell me a little more about your property, such as the access, the laundry and the supplies? Then I can arrive well prepared.',
    myGoal:
      "Hi {{hostName}}, {{cleanerName}} here. Thank you for accepting my bid! My goal is a 5-star cleanliness rating from every guest. Let's talk about how we get there at your property.",
    newCleaner:
      "Hi {{hostName}}, I'm {{cleanerName}}, your new cleaner. Thank you for accepting my bid! I'd love to hear how you like things done at your property.",
    pleasureToMeet:
      "Hi {{hostName}}, it's a pleasure to meet you! I'm {{cleanerName}}, and I'm happy that you accepted my bid. Do you have a few minutes to chat about your property?",
    rentalExperience:
      "Hi {{hostName}}, thank you for accepting my bid! I'm {{cleanerName}}, and I know how fast things have to go between two guests. Is there anything special about your property that I should plan for?",
    shortPresentation:
      "Hi {{name}}, thank you for accepting my bid! I'm a professional cleaner, and vacation rentals are what I do best. Feel free to ask me anything, and tell me about your property.",
    standardDeepCleaning:
      'Hi {{hostName}}, {{cleanerName}} here. Thank you for accepting my bid! I offer both standard and deep cleanings. Which one does your property need first?',
    takePrideIn:
      "Hi {{hostName}}, I'm {{cleanerName}}. Thank you for trusting me with your property! I take pride in the small details that guests notice. Let me know which ones are important to you.",
    topNotchServices:
      'Hi {{hostName}}, this is {{cleanerName}}. Thank you for accepting my bid! You can count on top-notch work and photos after every cleaning. When can we go over the details of your property?',
    trackRecord:
      "Hi {{hostName}}, thank you for accepting my bid! I'm {{cleanerName}}, and you can read on my profile what other hosts say about my work. I'd be glad to talk about what your property needs.",
    workTogether:
      "Hi {{name}}, thank you for accepting my bid! I'm excited that we will work together. Shall we talk about your property and your next bookings?",
    yearsOfExperience:
      "Hi {{hostName}}, I'm {{cleanerName}}. Thank you for accepting my bid! I bring years of experience with vacation rentals, and I'm always happy to learn how a host likes things done. What should I know about your property?",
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
