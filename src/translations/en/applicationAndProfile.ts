/*
 * Supplies the English text that accompanies a cleaner from the Marketplace application through
 * account setup to the finished public profile. The strings form one constant tree with no
 * behaviour, and the groups run roughly along that journey: references and identity first, then
 * background check, payout and welcome call, then access levels, badges and photos. Where a step
 * can be in different states, sibling groups repeat the same state keys for its description, its
 * short status and sometimes its title. A new state therefore has to be added to each group that
 * is read for it. Several sentences appear in more than one group and have to be edited together.
 */
import type { Texts } from '../texts';

/**
 * Plural wording is chosen by key: addPhotosGeneric has one, other and zero, so a count of 3 under
 * other gives "Upload 3 photos", while one has no {{count}}. Likewise youHave is fixed at 1
 * request and youHavePlural takes {{quantity}}. Keys such as '1' and '2' in bodyTexts are
 * integer-like, so JavaScript enumerates them in ascending numeric order, whatever order they are
 * written in. Date entries like 'MMM YYYY' are patterns, not prose. Limits in sentences, such as
 * 75 characters or 6 photos, are literal and must be updated by hand. Keep href values and \n
 * breaks when rewording. accountSetUp and accountSetup are separate keys.
 */
export const applicationAndProfile: Texts = {
  bio: 'Bio',
  blockProfileUpdate:
    '<b>You cannot modify your personal information because you are in the Marketplace Application process.</b>\nOnce you have completed all the necessary steps, you can return to update your information.',
  snnInfoLink: 'You need this to work in Zelmo, it will be requested it on a later step.',
  snnQuestion: 'Do you have an SSN, ITIN or EIN?',
  marketplaceApplication: {
    addReferenceStep: {
      defaultRequestMessage:
        'Hi, I am applying for Zelmo’s Cleaner Marketplace which can help me find vacation rental cleaning opportunities and grow my business. Will you please provide a reference for my cleaning work? It’s a very quick process, and I appreciate your support. Thank you!',
    },
    cantAcceptYourApplicationNow: {
      text: 'We currently have reached the limit of new cleaners in your area. We will contact you via email when we need additional cleaners.',
      title: 'We can’t accept your Marketplace application right now.',
    },
  },
  marketplaceApplicationFlow: {
    profileStep: {
      nextButtons: {
        step1: {
          descriptionOfYourself: 'Next: Description of yourself',
        },
        step2: {
          businessInformation: 'Next: Business Information',
        },
        step3: {
          photoId: 'Next: Photo ID',
        },
        step4: {
          personalInformation: 'Next: Personal Information',
        },
        step5: {
          profilePicture: 'Next: Profile Picture',
        },
      },
    },
  },
  marketplaceApplicationSetup: {
    additionalReferenceRequest: 'We need more references to review your application.',
    bioFieldPlaceholder: 'Make a great first impression with a professional description!',
    congratsDescription:
      'Your account is now ready to start receiving offers, they will appear shortly in the Marketplace Offers section.\nGood luck!',
    later: 'Later',
    title: 'Zelmo Marketplace',
    afterWorkReferences: {
      addAReference: 'Add a reference',
      description: 'You must have at least one reference respond, or your application will not be processed.',
      notRequested: "You haven't requested any references yet.",
      oneReference: 'You need at least 1 reference.',
      oneReferenceRequired: 'One reference is required, but you’re more likely to be accepted if you submit more.',
      reminder: 'You sent a reminder to {{name}} successfully!',
      requestFinished: '{{number}} of your references replied',
      subTitle: 'Waiting for responses',
      title: 'References',
      waiting_responses: 'Waiting for response',
      youHave: 'You have sent 1 reference request',
      youHavePlural: 'You have sent {{quantity}} reference requests.',
    },
    applicationDenied: {
      applicationDeferred: 'Your application has been deferred',
      reachedTheLimit:
        'We currently have reached the limit of new cleaners in your area. We will contact you via email when we need additional cleaners.',
    },
    applicationReview: {
      description: 'Our team will review your references and let you know the result.',
      reviewRevisionRequest: 'Please add more references that can attest to your experience as a vacation rental cleaner.',
      subTitle: 'Pending',
      title: 'Application Review',
    },
    callScheduledModal: {
      youScheduled: 'You successfully scheduled a call on {{date}} at {{time}}.',
    },
    cleaningExperience: {
      description: 'Tell us about your experience cleaning vacation rentals.',
      haveYouCleanedVacationRentalsBefore: 'Have you cleaned vacation rentals before?',
      title: 'Cleaning Experience',
      yearsOfExperience: 'Years of experience',
    },
    errors: {
      contactRequired: 'Contact is required',
      nameRequired: 'Name is required',
    },
    profile: {
      description: 'Add a photo, a short bio and your personal information.',
      descriptionv2: 'Introduce yourself to your future customers.',
      title: 'Profile',
      beforeYouStartModal: {
        bulletPoint1: '1. A photo of yourself, to use as your profile picture.',
        bulletPoint2:
          '2. A bio with a professional description of your vacation rental cleaning experience of around 60 words to make a great first impression!',
        bulletPoint3: '3. A photo of your driver’s license, passport or government-issued ID, front and back.',
        title: 'Before you start, have these ready:',
      },
      photoID: {
        back: 'Back',
        front: 'Front',
      },
      step1: {
        addPhoto: 'Add photo',
        bioInputDescription:
          '<b>Make sure your Bio is valid.</b> Do not include last name, business name, street address, phone number, website, email, or social network info.',
        bioInputDescription1: 'Make sure your Bio is valid. ',
        bioInputDescription2:
          'Do not include last name, business name, street address, phone number, website, email, or social network info.',
        bioInputError: 'Your Bio must be at least 75 characters long. Please make sure to highlight your cleaning experience.',
        bioInputSuccess: "Your Bio is looking good. Let's go the extra mile! Customers love a detailed Bio.",
        bioInputSuccessGreat: 'This is a great Bio! You are off to a great start!',
        errorImage: 'You need to upload a picture before continuing',
        errorImageID: 'You need to upload a valid ID before continuing',
        howToGetGreatBio: 'How to write a great Bio.',
        rulesToGetPhotoApproved1: 'Your application will not be approved without a valid picture.',
        rulesToGetPhotoApproved2: 'Guidelines and approved picture examples',
        shouldBeUrl: 'Should be a valid URL',
        subtitleInsidePage: 'This is your profile photo that your potential customers will see.',
        title2InsidePage: 'Short description of yourself',
        titleInsidePage: 'Profile Picture',
        websiteIfHaveOne: 'Website (if you have one)',
      },
      step2: {
        photoID: 'Photo ID',
        pleaseUploadAnID: 'Please upload a picture of your Identification.',
        rulesToGetPhotoApproved1: 'Your application will not be approved without valid ID pictures.',
        rulesToGetPhotoApproved2: 'Why we need your ID',
      },
      step3: {
        dateOfBirth: 'Date of birth',
        errorFirstName: 'You need to fill your first name',
        errorLastName: 'You need to fill your last name',
        firstName: 'First Name',
        haveYouEverEnvolveInViolence: 'Have you ever been convicted of a crime involving theft or violence?',
        infoDateOfBirth: 'Your name and date of birth should match your ID.',
        infoHaveYouEverEnvolveInViolence: 'We will run a background check on a later step.',
        lastName: 'Last Name',
        selectADate: 'Select a date',
        title: 'Personal information',
      },
    },
    requestsText: {
      requestSuccess: 'Step {{number}} successfully completed',
      tooltipSuccess: 'Request reference was successfully sent.',
    },
    serviceArea: {
      cannotFindAddress: "I can't find my address",
      description: 'Choose where you want to work.',
      subtitleInsidePage:
        'You can use any address in the desired area, not necessarily your own. If you work at multiple locations, you will be able to add them later in your profile, once your application is approved.',
      title: 'Service Area',
      titleInsidePage: 'Enter an address to set your service area',
      titleMap: 'How far are you willing to travel?',
    },
    status: {
      completed: 'Completed',
    },
    stepsAway: {
      step1: 'Hi {{cleaner}}, let’s walk you through your application.',
      step2: 'Great start! Now tell us where you want to work.',
      step3: 'Well done! Next, create your profile.',
      step4: "Almost there! Complete the last step and you're done.",
      step5: 'All done! Now your references need to respond.',
    },
    workReferences: {
      addAnother: 'Add another reference',
      atLeastOneReference: 'You must have at least one reference respond, or your application will not be accepted.',
      buttonText: 'Request References',
      description: 'Ask former customers to tell us about your work.',
      emailInvitation: 'Message to your customer',
      howReferencesWorks: 'How references work',
      subtitleInsidePage: 'Add customers you have cleaned for. We will ask them about your work.',
      title: 'Work References',
      titleInsidePage: 'Who can recommend your work?',
      finalModal: {
        body: 'You have completed your Marketplace Application. It will take our team 2-3 days to review your references.',
      },
    },
    list: {
      modalClose: {
        buttonResume: 'Resume application',
        continueLater: 'Continue later',
        description: 'You will not receive work offers from vacation rental customers until your application is complete.',
        title: 'Do you want to continue your Marketplace Application later?',
        unsaved: 'What you have entered here won’t be saved.',
      },
    },
  },
  modalAskingForReferences: {
    title: 'How references work',
    bodyTexts: {
      '1': 'Add the names and contact information of customers you have previously cleaned for.',
      '2': 'We will send an email or SMS asking for information about you and your work.',
      '3': 'They need to complete an online form to send your reference.',
      '4': 'Our Customer Support team will review the references before approving your application.',
    },
  },
  modalRulesToCreateGreatBio: {
    title: 'How to write a great bio',
    bodyTexts: {
      '1': 'Customers love a detailed bio. <b>Make sure to highlight your vacation rental cleaning experience.</b>',
      '2': '<b>Keep it short but not too short, </b>a good bio has around 300 characters.',
      '3': 'Keep it short but not too short, ',
      '4': 'a good bio has around 300 characters.',
    },
  },
  modalRulesToGetPhotoApprovedModal: {
    title: "We review every profile photo. Photos that don't follow these rules will be rejected.",
    bodyTexts: {
      '1': 'Headshot (from the neck up).',
      '2': 'Face centered.',
      '3': 'Only one person.',
      '4': 'Bright and clear.',
      '5': 'Uncluttered background.',
      '6': 'No app filters (e.g. Snapchat).',
      '7': 'No logo or text.',
      '8': 'Don’t forget to smile!',
    },
  },
  modalWhyWeNeedYourID: {
    title: 'Why we need your ID',
    bodyTexts: {
      '1': 'We need to verify your identity to <b>assure customers that you are who you are.</b>',
      '2': 'Acceptable forms of Photo ID are valid driver license or valid passport. <b>Any current ID from a recognized government can be used.</b>',
      '3': 'Your identification documents <b>will not be shared with any 3rd party.</b>',
      '4': 'valid driver license or valid passport.',
      '5': 'Your identification documents <b>will not be shared with any 3rd party.</b>',
      '6': 'will not be shared with any 3rd party.',
    },
  },
  photoIdModal: {
    acceptableForms: 'Acceptable forms of Photo ID are <b>valid driver license or valid passport.</b>',
    needToVerify: 'We need to verify your identity to <b>assure customers that you are who you are.</b>',
    whyWeNeed: 'Why we need your ID',
    yourIdDocuments: 'Your identification documents <b>will not be shared with any 3rd party.</b>',
  },
  socialNetworks: {
    description: 'Show us that you are legit. This will help us determine whether you are an individual or business.',
    placeholder: 'username',
    title: 'Social Networks',
  },
  addressAutoCompleteModal: {
    gettingAddressDetails: 'Getting address details...',
    startTyping: 'Start typing your address',
  },
  photoUpload: {
    chooseSource: 'Choose source',
    fromCamera: 'From Camera',
    fromLibrary: 'From Library',
    pleaseAllowGallery: 'Please allow the app to access your photos through your settings',
  },
  snnInfoDialog: {
    body1:
      '<b>An Individual Taxpayer Identification Number (ITIN),</b> is a tax processing number only available for certain nonresident and resident aliens, their spouses, and dependents who cannot get a <b>Social Security Number (SSN).</b>',
    body2:
      '<b>An Employer Identification Number (EIN)</b> is also known as a Federal Tax Identification Number, and is used to identify a business entity operating in the US.',
    title: 'What are an ITIN and an EIN?',
  },
  accurateBackgroundEmailCanOnlyBeResentOncePerDayErrorMessage:
    'Sorry, you can only resend Accurate Background email once per day. Please try again tomorrow.',
  resendAccurateBackgroundEmailButton: 'Resend Email',
  marketplaceAccountSetup: {
    congratsDescription:
      'Your account is now ready to start receiving offers, they will appear shortly in the Marketplace Offers section.\nGood luck!',
    stepsAway: 'You’re just steps away from receiving new work offers from customers',
    agreeToTerms: {
      description: 'Please read and agree to our Terms and Conditions.',
      timeToComplete: '1 minute',
      title: 'Agree to Terms & Conditions',
    },
    backgroundCheck: {
      backgroundCheckBadge: 'Background Check Badge',
      badgePrice: '$14.99',
      checkOut: 'Check Out',
      cleanersWin: 'Cleaners with a background check win more bids.',
      customersTrust: 'Customers trust you with their homes. A background check shows that they can.',
      description: 'You need to do the background check to use the Marketplace.',
      letWorldKnow: 'Let the world know you can be trusted!',
      onceYouSubmit:
        'The background check will be performed by "Accurate Background". Once you submit your payment, you will receive an email from them at {{email}}. Follow the instructions in the email. Once Accurate Background lets us know the results we will notify you, and if you pass, your badge will be displayed on your profile.',
      paymentInformation: 'Payment Information',
      prequalify: 'Once you pass, you are ready to bid on new Marketplace Offers.',
      timeToComplete: '5 minutes',
      title: 'Background Check',
      whoCanPassABackgroundCheck: 'Who can pass a background check?',
      whyWeNeed: 'Why we need this and who can pass',
      youCanPass: 'You can pass if you have no convictions for theft or violence.',
      customDescriptions: {
        pending:
          '<b>Background Check Pending:</b> Your purchase expires on {{expiration_date}}. <b>Check your inbox for an email from our background check provider "Accurate Background".</b> Follow the link and fill out your personal information on their website.',
        purchase_expired:
          'You did not submit your personal information before your background check purchase expired on {{expiration_date}}.',
      },
      customStatusDescriptions: {
        pending: 'Pending',
        purchase_expired: 'Purchase Expired',
      },
    },
    backgroundCheckStatus: {
      expired: 'Expired',
    },
    callScheduledModal: {
      youScheduled: 'You successfully scheduled a call on {{date}} at {{time}}.',
    },
    covidCourse: {
      description:
        "Zelmo created a 'COVID-19 Education and Safety Course' for vacation rental cleaners based on CDC and WHO recommendations.",
      timeToComplete: '10 minutes',
      title: 'COVID-19 Course',
    },
    paymentAccount: {
      description: 'Get paid faster and automatically to your current bank account.',
      text: 'Connect your bank account with Stripe to receive your payouts.',
      timeToComplete: '2 minutes',
      title: 'Set Up a Payout Account',
    },
    status: {
      completed: 'Completed',
    },
    welcomeCall: {
      description: 'Pick a time to schedule a Welcome Call with our Account Managers to get the most out of the platform.',
      rescheduleOrCancel: "<a href='rescheduleLink'>Re-schedule</a> or <a href='cancelLink'>Cancel</a>",
      timeToComplete: '30 seconds',
      title: 'Schedule a Welcome Call',
      buttons: {
        rescheduleYourCall: 'Re-schedule your Call',
      },
      customDescriptions: {
        canceled: 'Your call was canceled. Please re-schedule your Welcome Call.',
        missed: 'You missed your call. Please re-schedule your Welcome Call.',
        scheduled:
          'Your Welcome Call is scheduled for {{expiration_date}} at {{time}}. Please use the Google Meet link provided to join in!',
        scheduledNeedToMakeChanges: "Need to make changes to this event? <a href='link'>Re-schedule</a> or <a href='link'>Cancel</a>.",
      },
      customStatusDescriptions: {
        canceled: 'Canceled',
        missed: 'Missed',
        scheduled: 'Scheduled',
      },
      customTitles: {
        missed: 'Re-schedule a Welcome Call',
        scheduled: 'Welcome Call',
      },
    },
  },
  accountSetUp: {
    missingInfo: {
      body: 'Missing information on Payout Account. Please complete the required information to be ready to receive payouts.',
      cta: 'Complete Missing Information',
      title: 'Missing information on your payout account',
    },
  },
  accountSetup: {
    setupPayoutAccountScreen: {
      connectWithStripe: 'Connect with Stripe',
      infoText:
        "Our payment processor Stripe will ask you for a business website. If you don't have one, keep the link we generated for you in the website field.",
      text: 'Set up an account with Stripe to receive payments from your customers straight to your current bank account.',
      title: 'Get paid faster and automatically to your bank account',
      infoBar: {
        point1: 'Your customers pay through Zelmo. Our payment processor Stripe sends the money to your bank account.',
        point2: 'Have more questions? Take a look at our FAQ:',
        title: 'How payments work',
      },
      mandatoryPayoutAccountBanner: {
        addressNotSupported:
          "Your address is not supported by Stripe, please <a href='contactCustomerSupport'>contact Customer Support</a> to update your information.",
        paymentsDisabled:
          'Payments have been disabled in your Stripe account. Please contact Stripe directly to enable payments to your account. Once your account has been fixed, you will be able to bid again.',
        title: 'Mandatory Payout Account:',
      },
      stripeAccountConnectedBanner: {
        accountIsConnected: 'Your Stripe account is connected!',
        readyToAcceptPayments: 'You are ready to accept payments!',
      },
    },
  },
  backgroundCheckNotApprovedBanner: {
    text: 'Unfortunately, your application to the Marketplace cannot be approved, as stated in our service agreement.',
    title: 'Your Background Check did not pass.',
  },
  badgeItems: {
    backgroundText: "Clients will know you're trustworthy!",
    backgroundTitle: 'Background Check',
    bondingText: 'Your clients know of your bonding!',
    bondingTitle: 'Bonding',
    liabilityText: 'Your customers are protected with the loss insurance.',
    liabilityTitle: 'Liability Insurance',
    licenseText: 'Your clients will see that you are licensed.',
    licenseTitle: 'License',
  },
  bidding: {
    missingRequirements: {
      mandatoryMarketplaceRequirementsBackgroundCheck: 'Background check',
      mandatoryMarketplaceRequirementsBannerText:
        'To bid on new Marketplace Offers, you are required to complete the following: {{requirements}}.',
      mandatoryMarketplaceRequirementsBannerTitle: 'Before you bid',
      mandatoryMarketplaceRequirementsPayoutAccount: 'Stripe payout account',
      mandatoryMarketplaceRequirementsPhotoId: 'Photo ID',
      mandatoryMarketplaceRequirementsWelcomeCall: 'Welcome Call',
    },
  },
  welcomeCallModal: {
    bestPractices: 'Best practices for finding new customers',
    completingProject: 'Completing your first project',
    howBiddingWorks: 'How the bidding process works',
    inABriefCall: 'In a brief call with one of our Account Managers, you will get the tools you need to succeed on Zelmo:',
    receivingPayments: 'Receiving payments',
    retainingCustomers: 'Retaining your customers',
    whatsThisCallFor: 'What’s this call for?',
    workingWithATeam: 'Working with a cleaning team',
    suspension: {
      callWithManager: 'Call with your Account Manager',
      congrats: 'Congrats!',
      congratsMessage:
        'You had your call with your Account Manager and your account is now ready to start bidding again. Thank you for your time!',
      dontShowAgain: "Don't show this message again",
      dontWorry: "Don't worry! In a brief call, your Account Manager will help you:",
      pickTime: 'Pick a time to schedule a call with your Account Manager to get the tools you need to succeed on Zelmo.',
      scheduled: 'Your call is scheduled for {{date}} at {{time}}. We will call you at {{phone_number}}.',
      scheduledCall: 'You successfully scheduled a call on {{date}}, {{time}}.',
      scheduleWithManager: 'Schedule a call with your Account Manager',
      titlePage: 'Schedule your Call',
      whatsThisCallFor: "What's this call for?",
      items: {
        '1': 'Understand the rules of our Marketplace chats.',
        '2': 'Get the most value out of our Marketplace.',
        '3': 'Learn more about Zelmo and how we can help your business reach its goals.',
      },
      missed: {
        buttonTitle: 'Re-schedule my Call',
        description:
          'You missed your call! No problem! You can re-schedule another one. As a reminder, access to new customers will be unavailable until this call is complete.',
        title: 'Call with your Account Manager',
      },
      needSchedule: {
        buttonTitle: 'Schedule my Call',
        description:
          'Due to recent chat violations you will need to schedule a brief call with your Account Manager, who will assist you in using our platform more effectively. Your access to new customers will be placed on hold in the meantime.',
        title: 'Call with your Account Manager',
      },
    },
  },
  marketplaceProfile: {
    badgeDateFormat: 'MMM, DD, YYYY',
    changesNeedToBeApproved: 'Changes to your profile need to be approved by our team.',
    dateFormat: 'MMM DD',
    doneOn: 'Done on: {{date}}',
    headerTitle: 'Marketplace Profile',
    howCanImprove: 'How can I improve',
    joined: 'Joined',
    learnMore: 'Learn more',
    thisIsHowCustomers: 'This is how your customers will see your public information. You will be redirected to our website.',
    today: 'Today',
    viewMyProfile: 'View my Profile',
    viewMyPublicProfile: 'View my public profile',
    whatItMeans: 'What it means',
    settings: {
      addLocationButton: 'Add Location',
      changesInfoNote: 'Our team reviews your changes before customers can see them.',
      errorMessageToRequest: 'You must make changes to your profile in order to request changes',
      ifMultipleLocations: 'If you work at multiple locations, you can add up to 3 of them below.',
      pendingChangeInfo: 'This change is waiting for approval.',
      pendingChangePill: 'Pending',
      title: 'Edit Profile',
      editServiceAreaModal: {
        errorMessage: "Due to recent changes in your Service Area, it's not possible to edit it at this time. Try again in {{time_left}}.",
        successMessage: 'Your service area was updated!',
        text: 'Your Pending Offers will be lost after saving. You will only be able to change your Service Area again after a month.',
        title: 'Are you sure you want to edit your Service Area?',
      },
      requestedChangesModal: {
        body1: 'You requested changes to the following sections: ',
        body2: 'Our team will review them shortly.',
      },
      serviceArea: {
        infoTip: 'After changing your service area, you will only be able to edit it again after 30 days.',
        successMessage: 'Your service area was updated!',
      },
      supportedFormats: {
        info: 'Supported photo formats: JPG, PNG.',
      },
    },
    tips: {
      gotIt: 'Got it!',
      badges: {
        text: 'Badges are important to show your customers you are a professional. You can get new badges and see when they expire.',
        title: 'Badges',
      },
      myAccessLevel: {
        text: 'This card sums up your access to new customers. The key factors that influence your status are Customers Retained, Response Time, and Reviews.',
        title: 'My Access Level',
      },
      photoAndDescription: {
        text: "This is what your customers see when they get your bids. Don't forget to highlight your vacation rental cleaning experience in your description",
        title: 'Photo and Description',
      },
      reviews: {
        text: 'Reviews have a big impact on how your future customers perceive you as they show real opinions about your work. Make sure you do a good job!',
        title: 'Reviews',
      },
    },
    levels: {
      betterAccess: {
        howCanImprove: 'Improve the factors below to gain preferred access to new customers.',
        name: 'Better access',
        whatItMeans: 'I become a Super Cleaner, I have access to Instant Bids and I receive most offers from new customers in my area.',
      },
      limitedAccess: {
        howCanImprove: 'Improve the factors below to gain standard access to new customers.',
        name: 'Limited access',
        whatItMeans: 'I receive less offers from new customers in my area.',
      },
      noAccess: {
        howCanImprove: 'Complete the mandatory requirements before bidding on new Marketplace Offers.',
        name: 'No access',
        whatItMeans: 'I get no offers from marketplace customers.',
      },
      preferredAccess: {
        howCanImprove: "I'm a Super Cleaner, I have access to Instant Bids and I receive all offers from new customers in my area.",
        name: 'Preferred access',
        whatItMeans: 'I receive all offers from new customers in my area.',
      },
      standardAccess: {
        howCanImprove: 'Improve the factors below to gain better access to new customers.',
        name: 'Standard access',
        whatItMeans: 'I receive some offers from new customers in my area.',
      },
      standardAccessWithInstantBidsEnabled: {
        howCanImprove: 'Improve the factors below to gain better access to new customers.',
        modalTitle: 'Standard access with Instant Bids',
        name: 'Standard access',
        tooltip: 'Instant Bids are only available to cleaners who completed more than 10 projects.',
        whatItMeans: 'I have access to Instant Bids and I receive some offers from new customers in my area.',
      },
    },
    profileScreen: {
      accessLevelCard: {
        subtitle: '(Based on the factors below in the last 30 days)',
        title: 'My Access Level to New Customers',
      },
      badgesCard: {
        checkStatus: 'Check Status',
        expirationDate: 'Expiration date:',
        getBadgeButton: 'Get this Badge',
        pendingReview: 'Pending Review',
        rejectedFiles: 'Rejected files',
        renewButton: 'Renew this Badge',
        text: 'Stand out from the crowd and increase your chances of winning bids with special badges. These badges show you are a real professional. Let the world know you can be trusted!',
        title: 'Badges',
        waitingForPersonalInformation: 'Waiting for Personal Information',
      },
      covid19Course: {
        text: 'Your customers can see that you know how to clean safely.',
        title: 'COVID-19 Course',
      },
      covidCard: {
        buttonReviewCourse: 'Review the Course',
        buttonTakeCourse: 'Take the Course',
        buttonTakeQuiz: 'Take the Quiz',
        text: 'We require that you complete the COVID-19 Education and Safety Course. It takes 5 minutes and will help you and your customers stay safe. Earn the “COVID-19 Course” badge and show your customers you are taking cleaning seriously by following these guidelines to reduce the spread of Coronavirus.',
        title: 'COVID-19 Education and Safety Course',
      },
      currentLevelCard: {
        nextUpdate: 'Next update',
        title: 'Current Level',
      },
      customersRetainedCard: {
        modalHeaderTitle: 'Customers Retained',
        modalText:
          "Stay on top of new project requests by checking the notifications on your cleaner app. Every time your customers need their units cleaned, you'll get a project request. If you are available to work on the date and time of the project, accept the project and it will appear in your schedule. If you don’t see any Project Requests from your customer after connecting, you can contact them by chat and ask them to create a project manually to show your cleaning skills. You can also find new customers by bidding on Marketplace offers. Check out more tips in our blog: <a href='{{article}}'>Keep cleaning for your current customers.</a>",
        modalTitle: 'Keep cleaning for your current customers.',
        tagText: 'High Impact',
        text: 'This is the number of marketplace customers you cleaned for in the last 30 days. This factor has a high impact on your access level, so make sure to retain as many customers as possible.',
      },
      profileEditAlert: {
        cancel: 'Cancel',
        confirm: 'Yes, I want to edit my profile',
        text: 'Your changes will need to be reviewed and approved by our team.',
        title: 'Want to edit your profile?',
      },
      responseTimeCard: {
        modalHeaderTitle: 'Response Time',
        modalText:
          "No one likes to wait. Make sure to respond quickly to Marketplace offers from new customers and project requests from your current customers. If you are not available, it is important to reject the offer or project to let the customer know you will not be able to clean. Taking too long to respond and not responding at all negatively affects your cleaner status. Check out more tips in our blog: <a href='{{article}}'>Don’t keep your customers waiting.</a>",
        modalTitle: 'Don’t keep your customers waiting.',
        tagText: 'Medium Impact',
        text: 'This is the average time you take to respond to new Marketplace offers and project requests (bid/accept or reject).',
      },
      reviewsCard: {
        modalHeaderTitle: 'Review',
        modalText:
          'Always be on time, make sure to check the project details and follow the checklist, if available. Do a great job cleaning and remember to press the "Complete" button when you are done. Check out more tips in our blog: <a href=\'{{article}}\'>How to improve my customers satisfaction.</a>',
        modalTitle: 'How to improve my customers’ satisfaction.',
        tagText: 'Medium Impact',
        text: 'This relates to the ratings and reviews sent by Marketplace customers you cleaned for since you joined Zelmo.',
      },
      superCleaner: {
        text: 'Super Cleaners keep their customers, respond quickly and get excellent reviews. That gives you better access to new customers, who see this tag on your profile.',
        title: 'Super Cleaner',
      },
    },
    tour: {
      accessLevel: {
        footerButton: 'Next: Improving My Performance',
        text: 'Your access level reflects your performance on Zelmo. <b>The more you work on our platform the higher your access level will be</b>.\n\nAs your level goes up, you are rewarded with <b>better access to new customers</b>, earn badges like “Super Cleaner”, and <b>get preferred placement on cleaner searches</b>.\n\nA higher access means your bids are more likely to be seen and accepted by customers, helping you earn more, faster.',
        title: 'My Access Level',
      },
      improving: {
        footerButton: 'View My New Profile',
        text: 'Your access level is based on several factors. You make your level go up by <b>retaining your customers</b> which means you continue to clean for them over time. Other factors that impact your access are <b>responding quickly to offers and projects</b> (even if you reject them!) and receiving <b>excellent ratings and reviews</b> from your customers.\n\nGo ahead and find the tools to grow your business in your new Marketplace Profile!',
        title: 'Improving My Performance',
      },
      introduction: {
        footerButton: 'Next: Access Level',
        text: 'We updated the Zelmo Marketplace Profile to give you <b>better tools to track your performance</b> on the platform. You now have visibility on the <b>activities that influence your cleaner status</b>, which in turn determines your access to new customers.\n\nAt each step of the way, you’ll get <b>tips from our team of experts</b> on what you can do to move up to the next level and <b>help you grow your cleaning business</b>.',
        title: 'Introducing the New Marketplace Profile',
      },
    },
  },
  cleanerPortfolioSection: {
    description:
      "Get more customers by showing photos that highlight your vacation rental cleaning skills. Upload up to 6 photos. Make sure they comply <a href='link'>with our guidelines</a>.",
    descriptionShort: 'Get more customers by showing photos that highlight your vacation rental cleaning skills.',
    title: 'Photos of my work',
    addSinglePhoto: {
      title: 'Add a Photo',
    },
    approvedPhotos: {
      deleteForMore: 'Photo limit reached. To upload more photos, please delete one of your current ones.',
      infoText: 'Visible to potential customers',
      title: 'Approved Photos',
      uploadLimit: 'Photo limit reached. You can have up to 6 photos in your profile.',
    },
    pendingReview: {
      infoText: 'Request changes so our team can review them',
      title: 'Photos to be reviewed',
      uploadLimit: 'Photo limit reached. You can upload up to 6 photos.',
    },
    addPhotosGeneric: {
      description: {
        one: 'Upload a photo to show how the place looked after you cleaned. Use the controls to rotate it if needed.',
        other:
          'Upload {{count}} photos to show how the place looked before and after you cleaned. Use the controls to rotate them if needed.',
        zero: 'Upload {{count}} photos to show how the place looked before and after you cleaned. Use the controls to rotate them if needed.',
      },
    },
  },
  removePhotoConfirmation: {
    description:
      'When you remove this photo, it will no longer be shown in your Marketplace profile. You can add it back later after our team approves it.',
    title: 'Are you sure you want to remove this photo from your profile?',
  },
  removePhotoModal: {
    description: 'Are you sure you want to remove this photo?',
    title: 'Remove Photo',
  },
  uploadBeforeAfterPicturesModal: {
    after: 'After',
    before: 'Before',
    description: 'Use 2 photos to show how the place looked before and after you cleaned.',
    title: 'Before/After Photos',
  },
  uploadPhotoWarningModal: {
    acceptedPictures: 'Shows your cleaning experience',
    infoBanner: 'Only upload photos of your own work.',
    subtitle: "Photos that don't follow our guidelines will be rejected.",
    title: 'We review the photos of your work',
    unacceptedPictures: 'Shows contact details',
  },
  profileScreen: {
    afterFinishing: 'After finishing your projects, your hosts will leave comments here.',
    badges: 'Badges',
    changePhoto: 'Change Photo',
    changesRequested:
      'Your request to update your %{fields} was received. It will be reviewed by our team and once approved the changes will appear in your profile.',
    chooseLanguage: 'Choose a language',
    cleanerSince: 'Cleaner since',
    completedProjects: 'Completed projects',
    dateFormat: 'MMM YYYY',
    editProfile: 'Edit Profile',
    filtersDidntMatch: 'Your filters didn’t match any reviews.',
    getMoreBadges: 'Get more badges',
    getThisBadge: 'Get this badge',
    loadMoreReviews: 'Load more',
    noReviews: 'You have no reviews.',
    personalInfo: 'Personal Information',
    pleaseReview: 'Please review them and try again.',
    profileUpdated: 'Your profile was updated!',
    rating: 'Rating',
    review: 'Review',
    reviews: 'Reviews',
  },
};
