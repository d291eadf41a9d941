/*
 * Contains the English text for connecting an account with two partner services: the list of
 * integrations, the sign-up pages, the sync steps and the success and error messages. The strings
 * follow the user's path, from an introduction through setting a rate or confirming the sync to a
 * result page. Several steps exist in two variants, one for a user who already has an account with
 * the partner and one for a user who gets a new account with a temporary password. The caller has
 * to choose the same variant for title, text and button, because nothing in the data ties them
 * together. Much wording recurs between groups, so edits seldom belong in one place.
 */
import type { Texts } from '../texts';

/**
 * Three placeholder notations occur: %{date}, {{city}} and, in sentYouSms, :phone, whereas screen4
 * uses {{phoneNumber}} for its own SMS text. In infoResults currency and hourly_rate touch, so "$"
 * and 25 give "$25". Leading spaces in onDate and onYourPhone separate them from the text before,
 * and trimming them would glue words together. Lists keyed '1', '2', '3' enumerate in numeric
 * order, but textOne, textThree, textTwo enumerate as written, so those must be read by name. The
 * page3.errors group also holds encouraging hints, such as averageValue; the limits behind them
 * are not part of the data. Quoted button names in sentences must match the button labels.
 */
export const integrations: Texts = {
  integrationsScreen: {
    connect: 'Connect',
    connected: 'Connected',
    letUsKnowWhichPlatform: 'We are always working to improve our product. Let us know which platform you would like to integrate:',
    onDate: ' on %{date}',
    sendRequest: 'Send request',
    thankYou: 'Thank you!',
    to: 'to',
    wantToIntegrateWithAnotherPlatform: 'Want to integrate with another platform?',
    weWillLookIntoYourSuggestion: 'We will look into your suggestion, in order to create a better experience for you.',
    writeAPlatformHere: 'Write a platform here',
    ardenic: {
      buttonTitle: 'Join Ardenic',
      infoResults:
        'You currently appear on search results near <b>{{city}}</b>, <b>{{state}}</b> with an hourly rate per person of <b>{{currency}}{{hourly_rate}}</b>',
      name: 'Ardenic',
      title: 'Get move-out cleaning projects in your area. Join the Ardenic Marketplace.',
      inforate: {
        '1': 'Use the',
        '2': 'Rotamint app',
        '3': 'to review offers from Ardenic and adjust your rate if necessary.',
      },
      items: {
        '1': 'You will receive offers for move-out cleaning requests on Rotamint.',
        '2': 'Accept the requests that fit your schedule and receive your new customer contact information.',
        '3': 'Once the cleaning is complete, we will automatically process your payment.',
      },
    },
    rotamint: {
      name: 'Rotamint',
      title: 'The free and easy-to-use cleaning company app for you and your team.',
      items: {
        '1': 'Your projects and customers will be kept synced.',
        '2': 'When a project is updated, it will be updated on Rotamint.',
        '3': 'When one of your projects is completed in Rotamint, we will mark it as complete on Zelmo.',
      },
      itemsConnected: {
        textOne: 'Your projects and customers will be kept synced.',
        textThree: 'When a project is completed in Rotamint, we will mark it as complete on Zelmo.',
        textTwo: 'When a project is updated, it will be updated on Rotamint.',
      },
      itemsNotConnected: {
        textOne: 'Fully-integrated with Zelmo.',
        textThree: 'Manage and Schedule all your projects in Rotamint.',
        textTwo: 'Invite your employees to Rotamint and assign them Zelmo projects.',
      },
    },
  },
  ardenic: {
    integration: {
      acceptTheOffers: 'Accept the requests that fit your schedule and receive your new customer contact information.',
      back: 'Back',
      copy: 'Copy',
      dontWorry: "Don't worry, you can do this later.",
      downloadApp: 'Download the Rotamint app',
      email: 'Email:',
      getRotamintApp: '<b>Get Rotamint Mobile App</b> available on Android and iOs.',
      gotIt: 'Got it!',
      goToRotamint: 'Go to Rotamint',
      howItWorks: 'How it works',
      imNotInterested: "I'm not interested",
      introducingArdenic1:
        '<b>Are you interested in getting move-out cleaning projects in your area? Join Ardenic through Zelmo today to start receiving projects!</b>',
      introducingArdenic2: 'The number of cleaners in each area is limited, so join before your city is full.',
      introducingArdenic3: '<strong>Ready to get started?</strong>',
      introducingArdenicTitle: 'Introducing Ardenic',
      invalidPrice: 'Invalid price',
      joinArdenic: 'Join Ardenic',
      odalyn: 'Odalyn',
      logInToRotamint: 'Sign in to Rotamint Mobile App with your account <b>{{userEmail}}</b>',
      managedThrRotamint: '<b>Move-out cleaning requests are managed through Rotamint.</b>',
      ardenicHow1: 'We will use your Profile Picture and Rating from Zelmo to list you as a move-out cleaning provider on <b>Ardenic.</b>',
      ardenicHow2: 'You only need to set your hourly rate per person.',
      ardenicHow3:
        'You will automatically appear on Ardenic search results in your area and customers will send you cleaning projects. <b>Only accept the projects you want to do.</b>',
      ardenicHowTitle: 'How Ardenic works',
      ardenicMarketplaceInfo1: "• <b>Convenience:</b> It's completely free to join Ardenic for existing Zelmo Marketplace cleaners.",
      ardenicMarketplaceInfo2:
        "• <b>Access to more work:</b> Similar to Zelmo, accept the move-out cleaning projects you want and reject the projects you don't want.",
      ardenicMarketplaceInfo3: '• <b>Seamless integration:</b> Simply set your rate and start receiving requests.',
      ardenicMarketplaceInfoTitle: 'A New Marketplace to Grow your Business',
      ardenicSyncSuccessNoRotamint1: 'Rotamint allows you to manage your current Zelmo customers and receive requests from <b>Ardenic.</b>',
      ardenicSyncSuccessNoRotamint2: '<b>We created a Rotamint account with a temporary password for you.</b>',
      ardenicSyncSuccessTitle: 'Congrats! You are ready to go',
      ardenicSyncSuccessWithRotamint1:
        '<b>You are now part of the Ardenic Marketplace and will begin receiving requests on your Rotamint account.</b>',
      ardenicSyncSuccessWithRotamint2:
        "Click <b>'Go to Rotamint'</b> to open up our <b>app</b> using your current Rotamint account to start receiving requests.",
      onceTheProject: 'Once the task is completed, you will receive the payment in your Stripe account within 5 business days.',
      onYourPhone: ' on your phone to log in.',
      password: 'Password:',
      passwordCopied: 'Password copied to your clipboard!',
      perHourPerPerson: 'per hour per person',
      projectsCompleted: '1759 Completed Projects',
      receiveOffers: 'You will receive offers for move out cleaning requests in your schedule on Rotamint.',
      required: 'Please enter a price',
      sentYouSms: 'We sent you an SMS to phone <b>:phone</b> with a link to download Rotamint',
      syncError: 'An unexpected error has occurred, wait a few minutes and try again later.',
      syncYourAccounts: 'Sync your accounts',
      rotamintWebApp: 'Rotamint Web App',
      textMeTheApp: 'Text me the app',
      titlePage: 'Zelmo',
      tooHigh: 'The price is too high',
      tooLow: 'The price is too low',
      wantToHandleBusiness: 'Want to manage your business on a computer?',
      wantWorkOnTheGo: 'Want to work on the go?',
      page3: {
        inputRateTitle: 'My rate per hour per person',
        title: 'Set your rate',
        titleCalculator: 'How much would I earn with this rate on a project?',
        titleFirstStepper: 'People working',
        titleSecondStepper: 'Hours spent',
        titleTotal: 'Total earnings',
        errors: {
          averageValue: 'This is a fair rate. You have a good chance of getting customers!',
          noValue: 'You can adjust this price later as many times as you need',
          valueAboveAverage: 'This rate is above average. It might be hard to get customers.',
          valueBelowAverage: 'This rate is below average. You can get a bit more!',
        },
      },
    },
    ardenicBanner: {
      buttonTitle: 'Tell me more',
      title: 'Ardenic • A New Marketplace to Grow your Business',
    },
    offer: {
      joinArdenic: 'Join Ardenic',
      ardenicMarketplaceDescription:
        'Join <b>Ardenic</b> today to start receiving move-out cleaning projects. We made it easy to join by syncing all your information from Zelmo.',
      ardenicMarketplaceInfoTitle: 'A New Marketplace to Grow your Business',
    },
  },
  screenTitles: {
    integrations: 'Integrations',
  },
  rotmaintWizard: {
    unexpectedErrorIntegration:
      'An unexpected error occurred while trying to sync your Rotamint account with Zelmo. Please try again later or contact Customer Support.',
  },
  rotamint: {
    password: 'Password',
    passwordUnknown:
      'If you don’t know the password for {{email}}, ask for a new one when you sign in to Rotamint, or contact our Customer Support.',
    unexpectedErrorIntegrating: 'Unexpected error when trying to create integration. Please contact our Customer Support.',
    emailAlreadyConnectedToAccount: {
      infoText: 'Please contact Customer Support if you need help',
      title: 'Your email [{{email}}] is already connected to a different Zelmo account on Rotamint.',
    },
    integrationSuccessful: {
      title: 'Congrats! You are ready to go',
      createdNewRotamintAccount: {
        button: 'Get Rotamint',
        copy: 'Copy',
        description: 'We created a Rotamint account with a temporary password for you.',
        goToRotamint: 'Click “Go to Rotamint” to open or download our app and sign in using your new credentials to start using Rotamint',
        title: 'Your Rotamint account is ready!',
      },
      syncedWithExistingAccount: {
        accountsSynced: 'We synced your accounts',
        button: 'Go to Rotamint',
        description: 'Click “Go to Rotamint” to open or download our app and sign in using your credentials to start using Rotamint',
      },
    },
    introductingRotamint: {
      freeAndEasyToUse: 'The free and easy-to-use <b>cleaning and maintenance company software</b> to manage your team.',
      fullyIntegratedWithBrcv: 'Fully-integrated with Zelmo.',
      joinRotamint: 'Join Rotamint',
      notInterested: "I'm not interested",
      projectsAndCustomersWillBeSynced:
        'Your projects and customers will be synced. When a project is updated, it will be updated on Rotamint.',
      ready: 'Ready to get started?',
      title: 'Introducing Rotamint',
    },
    inviteYourTeammates: {
      button: 'Next: How it works',
      title: 'Invite your teammates to Rotamint and assign them to projects from Zelmo and other sources',
      topic1: "Teammates complete the projects using Rotamint's mobile app and your <b>projects are updated in Zelmo instantly</b>.",
      topic2:
        '<b>Manage and Schedule all your projects in Rotamint</b>. You can also schedule projects from your residential and commercial customers.',
      topic3: '<b>Work on-the-go with our mobile app, automate your daily tasks</b> and get notified as things happen.',
    },
    syncAccounts: {
      button: 'Create and Sync Accounts',
      buttonCreateAndSync: 'Create and Sync Accounts',
      buttonSync: 'Sync Accounts',
      description: '<b>We will create a Rotamint account for you and a temporary password</b> using your Zelmo email.',
      descriptionCreateAndSync: '<b>We will create a Rotamint account for you and a temporary password</b> using your Zelmo email.',
      descriptionSync: '<b>We will sync your Zelmo account with your current Rotamint account</b>',
      exampleEmail: 'name@example.com',
      infoText:
        'If you have already created a Rotamint account using a different email, please integrate with Zelmo through the Rotamint app.',
      title: 'How it works?',
    },
    rotamintBanner: {
      cleaningWithCompanyOrTeam: 'Are you a Cleaning Company or working with a Team?',
      dontShowAgain: "Don't show this message again",
      tellMeMore: 'Tell me more',
    },
  },
  rotamintIntegrationFlow: {
    errorMessageSyncFailed: 'An unexpected error occurred while trying to synchronize your Rotamint account with Zelmo. Try again later.',
    screen1: {
      introduction: 'The <b>free and easy-to-use software</b> built to organize, automate, and optimize your cleaning business.',
      title: 'Work Smarter, Grow Faster with Rotamint',
      paragraph1: {
        text: 'Assign jobs to multiple <b>teammates</b>, manage <b>crews</b>, track their <b>availability</b>, protect sensitive data like customer names and prices.',
        title: 'Manage your team',
      },
      paragraph2: {
        text: '<b>Your Zelmo projects and customers sync automatically.</b> When a project is completed on Rotamint, it will be updated on Zelmo.',
        title: 'Fully integrated with Zelmo',
      },
    },
    screen2: {
      bulletPoint1: 'Teammates complete the projects using Rotamint’s mobile app and your <b>projects are updated in Zelmo instantly</b>.',
      bulletPoint2:
        'Increase scheduling efficiency by enabling your team to input <b>personal availability, vacation days, and time-off requests</b>.',
      bulletPoint3:
        '<b>Manage and schedule all your projects in Rotamint.</b> You can also schedule projects for your residential and commercial customers.',
      bulletPoint4: "Learn more on <a href='rotamintLink'>rotamint.example</a>",
      title: 'Manage your team, Zelmo projects and more!',
    },
    screen3: {
      confirmationButtonNoRotamintAccountFound: 'Create and Sync Accounts',
      confirmationButtonRotamintAccountFound: 'Sync Accounts',
      infoText:
        "If you have already created another Rotamint account using a different email, please integrate with Zelmo through the <a href='rotamintLink'>Rotamint app</a>.",
      textNoRotamintAccountFound:
        'We will create a Rotamint account for you with a temporary password using your Zelmo email, and sync your accounts automatically.',
      textRotamintAccountFound: 'We will sync your Zelmo account with your current Rotamint account',
      titleNoRotamintAccountFound: 'Create a Rotamint account with Zelmo',
      titleRotamintAccountFound: 'Sync your accounts',
    },
    screen4: {
      qrCodeCta: 'Download the Rotamint app',
      subtitleWithExistingRotamintAccount: 'We synced your accounts.',
      subtitleWithoutExistingRotamintAccount: 'We created a Rotamint account with a temporary password for you.',
      text1WithExistingRotamintAccount:
        'Click “Go to Rotamint” to open our app and log in using your credentials to start completing Zelmo projects using Rotamint.',
      text1WithoutExistingRotamintAccount:
        'Click “Go to Rotamint” to open our app and sign in using your credentials to start using Rotamint.',
      text2WithExistingRotamintAccount:
        'If you prefer to manage your business through your phone, you can log in to the Rotamint Mobile App.',
      text2WithoutExistingRotamintAccount: 'We sent you an SMS to {{phoneNumber}} with a link to download the Rotamint app.',
      title: 'Congrats! You are ready to go',
    },
  },
  rotamintIntegrationModal: {
    assignEmployeesSubtitle: "Employees complete the project using Rotamint's mobile app and your projects are updated in Zelmo instantly.",
    assignEmployeesTitle: 'Assign your employees Zelmo projects in Rotamint',
    fullyIntegrateSubtitle: 'Integrate your Zelmo account and pull your projects directly into Rotamint.',
    fullyIntegrateTitle: 'Fully-integrated with Zelmo',
    getTheApp: 'Get Rotamint now!',
    goToIntegrations: 'Go to Integrations',
    manageAndScheduleSubtitle: 'You can schedule projects from your residential and commercial customers.',
    manageAndScheduleTitle: 'Manage and schedule all your projects in Rotamint',
    rotamintModalTitle: 'The free and easy-to-use cleaning company app for you and your team.',
  },
};
