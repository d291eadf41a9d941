/*
 * Holds the English wording for finding offers, bidding on them and following a bid until it is
 * accepted, lost or expired. Everything sits under a single marketplaceFlow root, with short
 * shared labels first and nested groups for bidding, details, reject reasons and empty lists after
 * them. Three kinds of choice are encoded in key names: a quantity picks one, other or zero; an
 * account requirement picks its name and then its state; a price problem picks its error. The
 * object only stores the candidates, so the caller makes the choice and fills in the values.
 */
import type { Texts } from '../texts';

/**
 * In quantity groups zero repeats the other wording, so edit both: 0 gives "0 New Offers", 1 gives
 * "1 New Offer". Under pricePer, one means hourly and other means per project, while
 * rejectModal.other is a reason, not a plural. Keep each string's own placeholder form, %{count}
 * or {{name}}. In onlyOneMissing, background_check.rejected and photo_id.pending have no
 * buttonLabel, so readers must cope without one; welcome_call uses expiration_date for the day of
 * the call. The spaces around completedProjects text2 and after text3 keep the joined fragments
 * apart. The 5% fee and the 48 hours each appear in two strings.
 */
export const marketplaceFlow: Texts = {
  marketplaceFlow: {
    acceptedBids: 'Accepted Bids',
    applicationTab: 'Application',
    bid: 'Bid',
    customerNoLongerAvailable: 'Customer no longer available',
    dateFormat: 'dddd, MMM D',
    host: 'Host',
    hour: 'hour',
    howTheMarketplaceWorks: 'How the Zelmo Marketplace works',
    joinToBid: 'Join our Marketplace to bid',
    noPendingOffers: 'You have no pending offers.',
    offer: 'Offer',
    offersAndBids: 'Offers & Bids',
    offersTab: 'Offers',
    ohHello: 'Oh, hello!',
    project: 'flat',
    reject: 'Reject',
    requested: 'Requested',
    sendMessageToHost: 'Send a message to the host',
    waitingResponse: 'Waiting for response',
    whyInvitingYourExistingCustomers: 'Why Inviting your Existing Customers',
    abreviations: {
      day: 'd.',
      hour: 'h.',
      minute: 'min.',
      second: 'sec.',
    },
    application: {
      applyNow: 'Apply Now',
      matchNewCustomers: 'Zelmo can match you with new customers. Make sure to apply today because we only take a few cleaners per city.',
      smallFee: 'We only charge a small 5% platform fee per project.',
      brindlecoveMarketplace: "Zelmo's Marketplace",
    },
    bathroom: {
      one: 'bathroom',
      other: 'bathrooms',
      zero: 'bathrooms',
    },
    bedroom: {
      one: 'bedroom',
      other: 'bedrooms',
      zero: 'bedrooms',
    },
    bidding: {
      addAMessage: 'Add a message to make your bid more appealing. Bids with messages are 47% more likely to be accepted.',
      adjustBid: 'Adjust Bid',
      areYouSureCancel:
        'Are you sure you want to cancel your bid? \n\nThis action cannot be reversed and you won’t be able to bid for this offer again nor chat with this potential customer.',
      areYouSureReject:
        'Are you sure you want to reject this offer? \n\nThis action cannot be reversed and you won’t be able to bid for this offer again.',
      basedOn: 'Based on winning bids for similar offers in this area.',
      basedOnNumberOfProjects: 'Based on the number of projects per month estimated by the host.',
      bidding: 'Bidding',
      bidNow: 'Bid Now',
      bidSuccess: 'Your bid was sent!',
      cancelBid: 'Cancel Bid',
      canceledSuccessfully: 'Bid canceled successfully!',
      doNotIncludePhone: 'Do not include phone number, email, last name or business name. All messages are reviewed by our team.',
      enterYourBidToSee: 'Enter your bid to see the estimated value of this offer',
      feeTooltip: 'The 5% fee already includes payment processing costs.',
      flatRate: 'Flat rate',
      hourlyRate: 'Hourly rate',
      iBid: 'I bid',
      introduceYourself: 'Introduce yourself to the host',
      iReceive: 'I receive',
      leaveMessageToCustomer: 'Leave your host a message',
      message: 'Message',
      messageToCustomer: 'Message to host',
      nextStepMessageToHostButton: 'Next: Message To Host',
      okOpenInBrowser: 'OK, open in browser',
      openInBrowserQuestion: 'Open in browser?',
      projectWillPay: 'This project will pay you',
      reject: 'Reject',
      rejectedSuccessfully: 'Offer rejected sucessfully!',
      rejectOffer: 'Reject Offer',
      revenuePerMonth: 'Revenue per month',
      saveForFutureBids: 'Save this text for future bids',
      sendBid: 'Send Bid',
      suggestedBid: 'Suggested bid',
      suggestedBidEstimations: 'Suggested Bid {{currency}}{{bidMin}} to {{currency}}{{bidMax}} per project.',
      congratsModal: {
        description: 'Your bid was sent. We will notify you when the customer responds.',
        title: 'Congrats!',
      },
      fixStripe: {
        contactStripe:
          'Please contact Stripe directly to enable payments to your account. Once your account has been fixed, you will be able to bid again.',
        detectedPaymentsDisabled: 'We have detected that payments have been disabled in your Stripe account.',
        detectedPaymentsDisabled1: 'We have detected that payments have been disabled in your Stripe account.',
        detectedPaymentsDisabled2: 'Please contact Stripe directly to enable payments to your account:',
        detectedPaymentsDisabled3: 'Once your account has been fixed, you will be able to bid again.',
        stripeLink: 'https://support.stripe.com/contact',
      },
      lostBidTips: {
        adjustYourPrice: 'Adjust your price.',
        bidFaster: 'Bid faster.',
        byWorking: 'by working with your current customers in Zelmo.',
        compare: 'Compare your bid to the winning one and adjust as necessary.',
        customersPrefer: 'Customers prefer cleaners that are insured, licensed and bonded.',
        getBadges: 'Get Badges',
        increaseProjectsCompleted: 'Increase your number of projects completed',
        inviteCustomers: 'Invite your existing customers',
        makeSurePush: 'Make sure push notifications are enabled on your phone to bid earlier.',
        noFeesCharged: 'No fees charged for projects from existing customers.',
        title: 'Tips to win more work',
      },
      missingRequirements: {
        background_check: 'Background Check',
        covid_course_quiz: 'COVID-19 Quiz',
        mandatoryMarketplaceRequirements: 'Mandatory Marketplace Requirements',
        mandatoryRequirementsPending: 'Mandatory Requirements Pending',
        photo_id: 'Photo ID',
        toBidOnOffers: 'To bid on new Marketplace Offers, you are required to complete the following: {{requirements}}.',
        viewDetails: 'View Details',
        welcome_call: 'Welcome Call',
        youFinishedAllRequirements: 'You finished all the mandatory requirements and your account is now ready to bid again.',
        onlyOneMissing: {
          background_check: {
            expired: {
              buttonLabel: 'Get a Background Check Badge',
              description:
                '<b>Background Check Expired:</b> You are required to get a Background Check before bidding on new Marketplace Offers.',
            },
            initial_state: {
              buttonLabel: 'Get a Background Check Badge',
              description:
                '<b>Mandatory Background Check:</b> You are required to get a Background Check before bidding on new Marketplace Offers.',
            },
            pending: {
              buttonLabel: 'View Background Check Badge',
              description:
                '<b>Background Check Pending:</b> Your purchase expires on {{expiration_date}}. <b>Check your inbox for an email from our background check provider "Accurate Background".</b> Follow the link and fill out your personal information on their website.',
            },
            purchase_expired: {
              buttonLabel: 'Get my Badge',
              description:
                '<b>Background Check:</b> You did not submit your personal information before your background check purchase expired on {{expiration_date}}.',
            },
            rejected: {
              description:
                '<b>Your Background Check failed.</b> Our team reviewed your profile and unfortunately we are unable to accept you on our Marketplace.',
            },
            renew: {
              buttonLabel: 'Renew my Background Check Badge',
              description:
                '<b>Mandatory Background Check:</b> Your badge expires on {{expiration_date}}. You will need to renew your Background Check to bid on new Marketplace Offers after that date.',
            },
          },
          covid_course_quiz: {
            initial_state: {
              buttonLabel: 'Take the Quiz',
              description:
                '<b>Mandatory COVID-19 Quiz:</b> You need to complete the COVID-19 Education and Safety Quiz before bidding on new Marketplace Offers. It takes 10 minutes and will help you and your customers stay safe.',
            },
          },
          payment_account: {
            initial_state: {
              buttonLabel: 'Contact Stripe',
              description:
                '<b>Mandatory Payment Account:</b> Payments have been disabled in your Stripe account. Please contact Stripe directly to enable payments to your account. Once your account has been fixed, you will be able to bid again.',
            },
          },
          photo_id: {
            initial_state: {
              buttonLabel: 'Upload my Photo ID',
              description:
                '<b>Mandatory Photo ID:</b> You are required to upload a picture of your Photo ID. You can’t bid on new Marketplace Offers until you send us your identification.',
            },
            pending: {
              description:
                '<b>Mandatory Photo ID:</b> You can continue to bid on new Marketplace Offers until our team reviews your Photo ID. We will get back to you soon.',
            },
            rejected: {
              buttonLabel: 'Review my Photo ID',
              description:
                '<b>Mandatory Photo ID:</b> Your ID was not approved by our team. Please upload a valid Photo ID. You can’t bid on new Marketplace Offers until you send us your identification.',
            },
          },
          welcome_call: {
            initial_state: {
              buttonLabel: 'Schedule my Call',
              description: '<b>Mandatory Welcome Call:</b> You need to schedule a Welcome Call before bidding on new Marketplace Offers.',
            },
            missed: {
              buttonLabel: 'Re-schedule my Call',
              description:
                '<b>Mandatory Welcome Call:</b> You missed your call. Please re-schedule your Welcome Call. You can’t bid on new Marketplace Offers until you call.',
            },
            pending: {
              buttonLabel: 'Re-schedule my Call',
              description:
                '<b>Mandatory Welcome Call:</b> Your Welcome Call is scheduled for {{expiration_date}} at {{time}}. Please use the Google Meet link provided to join in!',
            },
            scheduled: {
              buttonLabel: 'Re-schedule my Call',
              description:
                '<b>Mandatory Welcome Call:</b> Your Welcome Call is scheduled for {{expiration_date}} at {{time}}. Please use the Google Meet link provided to join in!',
            },
          },
        },
      },
      priceErrors: {
        invalid: 'Invalid price.',
        lowerThanMinimum: 'Price cannot be lower than {{currency}}{{minPrice}}.',
        required: 'Price required.',
        sameAsCurrent: 'This is already your current price for this property',
      },
      pricePer: {
        one: 'Price (required) per hour',
        other: 'Price (required) per project',
        zero: 'Price (required) per project',
      },
      tips: {
        badges: {
          description: 'Badges show your customers that they can trust you with their homes.',
          getYourBadges: 'Get your Badges now!',
          title: 'Cleaners with badges win more bids at higher prices.',
        },
        completedProjects: {
          inviteYourCustomers: 'Invite your Customers',
          text1: 'Increase your number of projects completed',
          text2: ' working with your current customers in Zelmo. ',
          text3: 'No fees charged ',
          text4: 'for projects from existing customers.',
          title: 'Cleaners with more completed projects win more bids.',
        },
      },
      uploadId: {
        description:
          'As of November 15, 2018 only cleaners with a verified ID can bid on new projects. You can upload your ID in less than 30 seconds and continue to bid immediately while we verify your documents.',
      },
    },
    bidSent: {
      event1: 'The customer receives your bid.',
      event2: 'They have 48 hours to accept it.',
      event3: 'They may send you a message if they have questions.',
      event4: 'We notify you as soon as your bid is accepted.',
      event5: "You start receiving the customer's project requests.",
      event6: 'Once your bid is accepted, all payments must be made through Zelmo.',
      whatsNext: "What's next?",
      yourBidWasSent: 'Your bid was sent!',
    },
    details: {
      acceptedBid: 'Accepted Bid',
      bidDetails: 'Bid Details',
      bidFor: 'Bid for {{name}}',
      customerHas48H: 'Customer has 48 hours to accept the bid before it expires',
      customerSince: 'Customer since: {{date}}',
      description: 'Description',
      estimatedProjectTime: 'Estimated project time:',
      expiredBid: 'Expired Bid',
      frequency: 'Frequency: {{times}} per month',
      iReceive: 'I receive',
      isNowYourCustomer: '{{name}} is now your customer, find them in',
      joinOurMarketplace: 'Join our Marketplace',
      laundry: 'Laundry:',
      location: 'Location:',
      lostBid: 'Lost Bid',
      myBid: 'My Bid',
      myCustomers: 'My Customers',
      myMessageToTheCustomer: 'My message to the Customer',
      newCustomerIn: 'New customer in {{address}}',
      newOffer: 'New Offer',
      noBadges: 'No Badges',
      notesFromCustomer: 'Notes from customer:',
      notProvided: 'Not provided by host',
      notRequired: "You don't need to wash and dry linen and towels",
      offerDetails: 'Offer Details',
      projectsCompleted: 'Projects Completed',
      provided: 'Provided by host',
      required: 'You need to wash and dry linen and towels',
      since: 'Since',
      supplies: 'Supplies:',
      timeToBid: 'Time to Bid',
      unitSize: 'Unit Size',
      winningBid: 'Winning Bid:',
      youDontHaveAnyBadges: "You don't have any badges.",
      status: {
        accepted: 'Accepted',
        expired: 'Expired',
        lost: 'Lost',
      },
    },
    distance: {
      one: 'mile away',
      other: 'miles away',
      zero: 'miles away',
    },
    distanceKm: {
      one: 'km away',
      other: 'kms away',
      zero: 'kms away',
    },
    distanceMiles: {
      one: 'mile away',
      other: 'miles away',
      zero: 'miles away',
    },
    firstUse: {
      didYouKnow: 'did you know that Zelmo can introduce you to new customers?',
      hey: 'Hey,',
    },
    hourToken: {
      one: 'hour',
      other: 'hours',
      zero: 'hours',
    },
    invitingModal: {
      centralizeScheduling: 'Keep all your projects in one schedule.',
      freeToWork: 'Working with your current customers is free.',
      moreProjects: 'The more projects you complete, the more bids you win.',
      whyShouldYouInvite: 'Why should you invite your current customers?',
    },
    joinMarketplaceCard: {
      cleaningProjectsCompleted: 'Cleaning Projects Completed',
      cleaningProjectsCount: '1,200,000+',
      growBusiness: 'Grow Your Cleaning Business with Zelmo’s Marketplace.',
      ourMarketplaceHelpsYou:
        'Our Marketplace helps you find new vacation rental owners in your area. Set your own prices and manage your own schedule.',
      propertiesCount: '50,000+',
      vacationRentalProperties: 'Vacation Rental Properties',
    },
    listingEmptyStates: {
      accepted: {
        hereAreSomeTips: 'Here are some tips to win more work:',
        title: "You don't have any accepted Bids.",
      },
      offersAndBids: {
        description: 'We will notify you as soon as we receive one. In the meantime, here are some tips for you:',
        title: 'There aren’t any new offers from customers in your area.',
      },
    },
    minuteToken: {
      one: 'minute',
      other: 'minutes',
      zero: 'minutes',
    },
    newOffers: {
      one: '%{count} New Offer',
      other: '%{count} New Offers',
      zero: '%{count} New Offers',
    },
    ongoingOffer: {
      waitingResponse: 'Waiting for response',
    },
    pendingBids: {
      one: '%{count} Pending Bid',
      other: '%{count} Pending Bids',
      zero: '%{count} Pending Bids',
    },
    pendingOffer: {
      'new': 'New',
    },
    projectsPerMonth: {
      one: '%{count} project per month',
      other: '%{count} projects per month',
      zero: '%{count} projects per month',
    },
    rejectModal: {
      other: 'Other',
      busy: "I'm too busy",
      priceLow: 'The price is too low',
      selectReason: 'Why are you rejecting this offer?',
      tooFar: "It's too far away",
    },
    secondToken: {
      one: 'second',
      other: 'seconds',
      zero: 'seconds',
    },
    stripeBanner: {
      contactStripe: 'Contact Stripe',
      onceFixed: 'Once your account has been fixed, you will be able to bid again.',
      paymentsDisabled: 'Payments have been disabled in your Stripe account.',
      pleaseContact: 'Please contact Stripe directly to enable payments to your account.',
    },
  },
};
