/*
 * Holds the English wording for marketplace offers, bids and the Instant Bids feature, from the
 * promotional carousel and feature tour through fee setup, message, preview and saving, to the
 * messages shown once a bid is sent or accepted. It is static data: a screen looks up a string by
 * its key path and supplies the placeholder values. Several strings also carry inline markup, line
 * breaks or deliberate spacing, so they depend on how they are rendered as well as on their
 * values. Steps of one flow refer to each other in their button labels, so retitling a step
 * usually means changing the label that leads to it.
 */
import type { Texts } from '../texts';

/**
 * Plural groups may switch placeholders as well as wording: projectsAvailableScreen.title needs
 * hostName for one but hostNames for other and zero. The propertySet titles encode plurals in the
 * key instead, because two counts vary: 3 bedrooms and 2 bathrooms need propertySet4, giving "3
 * Bedrooms with 2 Bathrooms". Keep the trailing space in suggestedBidComponent1, which separates
 * it from suggestedBidComponent2 when they are joined. The href values 'link' and 'openIntercom'
 * are tokens rather than URLs, so translations must keep them unchanged. Limits such as 48 hours
 * or 10 projects are literal text, so a changed rule needs an edit here too.
 */
export const offersAndInstantBids: Texts = {
  locationNumberVariable: 'Location {{number}}',
  responseTimeAffectsAccess: 'Your response time affects your access to new customers.',
  acceptedBidSuccess: {
    multipleVersion: {
      paragraph1: 'You will be notified when they have projects for you.',
      paragraph2:
        'As a reminder, you are not allowed to work with your customers outside the platform. If you do, you will be removed from the Marketplace and may receive a fine of up to {{currency}}{{price}}.',
      title: '{{hostNames}} accepted your bids!',
    },
    singleVersion: {
      paragraph1: 'You will be notified when they have a project for you.',
      title: '{{hostName}} accepted your bid and you are ready to work with them!',
    },
  },
  biddingFlowProjectAssist: {
    newOfferTip: 'Getting your bid accepted means you can work with the customer on multiple projects over time.',
    myBidTip: {
      step1: 'Your price applies to all projects with this customer. Make sure it covers your time, your supplies and your drive.',
      step2:
        'Let them know what makes you unique! Introduce yourself, describe your services and experience with vacation rental cleaning.',
    },
  },
  firstAcceptedBidWizard: {
    step1: {
      nextCta: 'Next: Marketplace Rules\u00a0',
      paragraph1: 'If the host has projects available for you, you will be notified to accept them and add them to your schedule.',
      title: {
        one: 'Your first bid was accepted! You are now connected with {{hostName}}.',
        other: 'Your first bids were accepted! You are now connected with {{hostNames}}.',
        zero: 'Your first bids were accepted! You are now connected with {{hostNames}}.',
      },
    },
    step2: {
      paragraph1:
        'Remember that you are not allowed to work with your customers outside the platform. If you do, you will be removed from the Marketplace and may receive a fine of up to {{currency}}{{price}}.',
      paragraph2: "Read more in our <a href='link'>Terms & Conditions</a>.",
      title: 'Marketplace Rules',
    },
  },
  marketplaceOffers: {
    marketplaceCarousel: {
      acceptProjects: {
        description:
          'Every time your customers need their units cleaned, you’ll get a project request. Accept as many projects as fit your schedule.',
        subtitle: 'Once customers accept your bid, start receiving cleaning requests automatically',
        title: 'Accept projects that work with your schedule',
      },
      applyToMarketplace: {
        description: 'Describe your cleaning experience and the area where you want to work to create your Marketplace Profile.',
        subtitle: 'Join our Marketplace in minutes. It’s completely free to sign up for Zelmo!',
        title: 'Apply to the Marketplace and create your profile',
      },
      bidOnWork: {
        description: 'Use our mobile app to check for new work opportunities. Bid on as many offers as you want and set your own price!',
        subtitle: 'Get notified of new work offers and bid right on your phone',
        title: 'Bid on work offers and set your own prices',
      },
      getPaid: {
        description: 'After you complete a cleaning project, the payment will be sent directly to your bank account.',
        subtitle: 'Be on time, do a great job, and get paid',
        title: 'Get paid after every project',
      },
      growYourBusiness: {
        description: 'Cleaners in Zelmo’s Marketplace have completed thousands of cleaning projects, at their own rate and schedule',
        subtitle: 'Find vacation rental customers looking for cleaners in your area',
        title: 'Grow your business with the Zelmo Marketplace',
      },
    },
    instantBids: {
      instantBid: 'Instant Bid',
      notAffect: 'This will not affect any bids that may have already been sent.',
      card: {
        bidSent: 'Bid Sent!',
        bidsSentAutomatically: 'Bids sent automatically',
        buttonEnabled: 'Manage Instant Bids',
        buttonNotEligible: 'See my Profile',
        disabled: 'Disabled',
        disabledDescription:
          'You are currently <b>not sending</b> automatic bids. Bids already sent will remain active unless you cancel them.',
        enabled: 'Enabled',
        enabledDescription: 'You are currently <b>sending</b> automatic bids based on your settings below.',
        instantBids: 'Instant Bids',
        manageInstantBids: 'Manage Instant Bids',
        notEligible: 'Not Eligible',
        notEligibleDescription: 'You need Standard Access and have completed 10 Marketplace projects to use Instant Bids.',
        nowEligible: 'You can now use Instant Bids!',
        saveTemplate: 'Save Template',
        setUpInstantBids: 'Set Up Instant Bids',
      },
      tour: {
        backToMarketplace: 'Back to the Marketplace',
        benefits: {
          buttonText: 'Next: Sending Instant Bids',
          text: '<b>Convenience</b>: Bid on new work faster and at any time without having to manually respond to each offer.\n\n<b>Better chances to win work</b>: Customers will see your bid right away, increasing your chances to win work.\n\n<b>Cleaner Reputation</b>: Instant Bids positively affects your response rate, which can improve your reputation making you eligible for earlier access to customer searches.',
          title: 'Benefits of Instant Bids',
        },
        introduction: {
          buttonText: 'Next: Benefits of Instant Bids',
          text: 'Instant Bids is a new feature <b>only available to our top cleaners</b> that allows you to <b>bid immediately and automatically</b> when there is a new search in your area that matches your settings.',
          title: 'Introducing Instant Bids',
        },
        sendingInstantBids: {
          buttonText: 'Set Up Instant Bids',
          text: 'Once your Instant Bids are configured, we will <b>automatically send a bid for you every time you match a search in your area</b>. Instant Bids will be marked with a purple lightning bolt icon on the Marketplace Offers page. Feel free to reach out to your customers to introduce yourself and answer any questions they may have. Once they’ve accepted your bids, make sure to check your Project Requests page for work from new customers.',
          title: 'Sending Instant Bids',
        },
      },
      tourBenefits: {
        chances: {
          body: 'Customers will see your bid right away, increasing your chances to win work.',
          title: 'Better chances to win work',
        },
        convenience: {
          body: 'Bid on new work faster and anytime without manually responding to each offer.',
          title: 'Convenience',
        },
        reputation: {
          body: 'Positively affect your response rate and make you eligible for earlier access to customer searches.',
          title: 'Cleaner Reputation',
        },
      },
    },
  },
  offerNotFoundModal: {
    text: "The offer you're looking for is no longer available. Please check back later for new offers.",
    title: 'Offer not found',
  },
  projectsAvailableScreen: {
    mainButton: 'Review Projects',
    secondaryButton: 'Later',
    text: 'Accept the projects that fit your schedule.',
    title: {
      one: '{{hostName}} has projects available!',
      other: '{{hostNames}} have projects available!',
      zero: '{{hostNames}} have projects available!',
    },
  },
  salesTax: {
    announcementDescription:
      "As required by your state, <b>Zelmo will begin collecting sales tax on your behalf for all marketplace projects for new and existing customers beginning on {{date}}.</b>\n\n<b>This means you will no longer need to collect and remit your own sales tax for projects completed on the Zelmo marketplace after {{date}}.</b>\n\nStill having questions about Sales Tax? Talk to our <a href='openIntercom'>Customer Support</a> to clarify any questions you may still have.",
    collectedOnYourBehalf: 'Collected on your behalf - {{state}}',
    netAfterSalesTax: 'Net after Sales Tax',
    netAfterTax: 'Net after Tax',
    platformFee: 'Platform Fee',
    salesTax: 'Sales Tax - {{state}} {{stateFeePercentage}}%',
    salesTaxCollected: 'Sales tax collected - {{state}} {{percentage}}%',
    salesTaxHasAlready: 'Sales tax has already been paid on your behalf for this amount.',
  },
  stripeExpressUpdateModal: {
    text: 'You are required to update your payout account in order to bid on new Marketplace offers.',
  },
  warningBanner: {
    offersRemovedDueToServiceAreaChanges:
      '<b>Due to changes in your Service Area</b>, certain offers previously shown here have been removed.',
  },
  instantBidsAdditionalFees: {
    messageCustomerCta: 'Next: Message to customer',
    subtitle: 'These fees will be added to your bids on top of your base cleaning fee.',
    title: 'Additional fees (Optional)',
    distance: {
      info: 'Suggested: {{currency}}{{price}} to {{currencyMax}}{{priceMax}} per {{distanceUnit}}',
      label: 'Per {{distanceUnit}}',
      subtitle:
        "Added to your Instant Bids based on the distance between your work address and the unit's address (per {{distanceUnit}}, one-way)",
      title: 'Distance',
    },
    extraBathroom: {
      info: 'Suggested: {{currency}}{{price}} to {{currencyMax}}{{priceMax}} for each extra bathroom',
      label: 'Each extra bathroom',
      subtitle:
        'Only added to your Instant Bids if the unit has more bathrooms than those assumed in your base Instant Bid (an extra half-bath will add half of your fee).',
      title: 'Extra Bathroom',
    },
    extraBed: {
      info: 'Suggested: {{currency}}{{price}} to {{currencyMax}}{{priceMax}} for each extra bed',
      label: 'Each extra bed',
      subtitle: 'Only added to your Instant Bids if the unit has more than 1 bed per bedroom.',
      title: 'Extra Bed',
    },
  },
  instantBidsFees: {
    additionalFeesCta: 'Next: Additional fees',
    suggestedBidComponent1: 'Suggested Bid: {{currency}}{{price}} to {{currencyMax}}{{priceMax}} per project. ',
    suggestedBidComponent2: 'Based on winning bids in your area.',
    propertySet1: {
      title: 'Studio with {{count}} Bathroom',
    },
    propertySet2: {
      title: '{{count1}} Bedroom with {{count2}} Bathroom',
    },
    propertySet3: {
      title: '{{count1}} Bedrooms with {{count2}} Bathroom',
    },
    propertySet4: {
      title: '{{count1}} Bedrooms with {{count2}} Bathrooms',
    },
    subtitle: {
      one: 'Your fee includes 1 bed, cleaning supplies, and laundry.',
      other: 'Your fee includes {{count}} beds, cleaning supplies, and laundry.',
      zero: 'Your fee includes {{count}} beds, cleaning supplies, and laundry.',
    },
  },
  instantBidsMainScreen: {
    editCta: 'Edit Instant Bids',
    title: 'My Base Cleaning Fee',
    unit: 'Unit',
    feesCard: {
      distance: 'Per {{distanceUnit}}, one-way',
      empty: 'You have no additional fees.',
      extraBathroom: 'Each extra bathroom',
      extraBed: 'Each extra bed',
      title: 'Additional fees',
    },
    messageCard: {
      empty: 'You are currently not sending any messages to the customer with your Instant Bids.',
      title: 'My message to customers',
    },
    tabs: {
      baseFees: 'Base Fees',
      extras: 'Extras',
    },
  },
  instantBidsMessage: {
    previewCta: 'Preview Instant Bids',
  },
  instantBidsOnboarding: {
    cta: {
      firstTime: 'Get Started with Instant Bids',
    },
  },
  instantBidsPreview: {
    largeBedrooms: {
      one: 'Large {{count}} bedroom',
      other: 'Large {{count}} bedrooms ',
      zero: 'Large {{count}} bedrooms ',
    },
    standardBedrooms: {
      one: 'Standard {{count}} bedroom',
      other: 'Standard {{count}} bedrooms ',
      zero: 'Standard {{count}} bedrooms ',
    },
  },
  instantBidsSettings: {
    card1: {
      body: 'Select whether you want to bid a flat fee per project or by the hour',
      hourly: 'Per hour',
      project: 'Per project',
      title: 'Bid Type',
    },
    card2: {
      body: 'Set your price for cleaning, supplies and laundry.',
      feeInfoLink: 'Your bid includes the time to clean, laundry and supplies.',
      feeTitle: 'Cleaning Fee',
      notBidding: 'Not bidding',
      recieveTitle: 'I will receive',
      suggestInfoLink: 'Based on winning bids in your area (cleaning and laundry included).',
      title: 'Prices',
      bedrooms: {
        one: '1 Bedroom',
        other: '{{count}} Bedrooms',
        zero: '0 Studio',
      },
    },
    card3: {
      saveButton: 'Save Instant Bids',
      title: 'Message to customer (optional)',
    },
    changeTypeModal: {
      title: 'Change Bid Type',
      hourly: {
        button: 'Create bids per hour',
        text: 'All your future Instant Bids will be <b>per hour.</b> Your existing <b>per project</b> bid values will be reset. This will not affect any bids that may have already been sent.',
      },
      project: {
        button: 'Create bids per project',
        text: 'All your future Instant Bids will be <b>per project.</b> Your existing <b>per hour</b> bid values will be reset. This will not affect any bids that may have already been sent.',
      },
    },
    errorModal: {
      body: 'Please enter a valid price and try again.',
      title: 'Your Instant Bids cannot be saved',
    },
    successModal: {
      body: 'We will <b>automatically send a bid for you</b> every time you match a search in your area. This will not affect any bids that may have already been sent.',
      title: 'Your Instant Bids have been configured!',
    },
  },
  instantBidsTips: {
    step1: {
      title: 'Tips to win more work with Instant Bids',
    },
    step2: {
      body: 'Add a custom message to make your bids more appealing.',
      title: 'Add a message',
    },
    step3: {
      body: 'The suggested bids come from winning bids in your area.',
      title: 'Check the suggested bids',
    },
    step4: {
      body: 'Extra beds and bathrooms take extra time. Add a fee for them.',
      title: 'Charge for larger units',
    },
    step5: {
      body: 'Add a fee for the distance, so that a long drive pays off.',
      title: 'Include your drive',
    },
    step6: {
      body: 'Look at the preview before you save. Your customers will see the same price.',
      title: 'Preview your bids',
    },
  },
  instantBidsType: {
    baseFeesCta: 'Next: Set up your base fees',
    recommendedTag: 'Recommended',
    title: 'Bid per project or hour?',
    baseCleaning: {
      description: 'These fees are for standard units with 1 bed per bedroom. You can include additional fees on the next step. ',
      title: 'Set up your base cleaning fees',
    },
    leavingDialog: {
      cancelCta: 'Cancel my changes',
      continueCta: 'Continue with Instant Bids',
      description: 'If you want to keep your changes, you must save them before you leave.',
      title: 'Leaving without saving?',
    },
    messageOptional: {
      description: 'Add a custom message to make your bids more appealing. Bids with messages are 47% more likely to be accepted.',
    },
  },
  previewInstantBids: {
    subtitle:
      'Check how your Instant Bids perform based on the examples below. Your actual bids will be calculated based on the unit size, number of beds and bathrooms, and distance of each customer.',
    title: 'Preview your bid settings',
    cardLabels: {
      cleaningFee: 'Cleaning Fee:',
      distance: '{{count}} {{distanceUnit}} x {{currency}}{{price}} ea.',
      distanceTitle: 'Distance:',
      extraBathroom: 'Extra Bathrooms:',
      extraBeds: 'Extra Beds:',
      extras: '{{count}} x {{currency}}{{price}} ea.',
      perCleaning: 'Per cleaning (estimated)',
      perHour: '{{count}} h x {{currency}}{{price}} Per hour',
    },
  },
  sendBidReinforcements: {
    step1: {
      nextCta: 'Next: Customer connection',
      paragraph1: 'Your bid was sent to the host and they have 48 hours to accept it.',
      paragraph2:
        'Meanwhile, <b>keep bidding in order to secure your customers!</b> On average, it takes between 5-10 bids to get a bid accepted.',
      title: 'Congrats! Your first bid was sent',
    },
    step2: {
      paragraph1:
        '<b>You will be notified if your bid gets accepted.</b> Once that happens, you will be connected with the customer to work on recurring or one-off projects.',
      reviewCta: 'Review more offers',
      title: 'One customer, many projects',
    },
    successScreen: {
      paragraph1: 'Your bid was sent to the host. You will be notified if it gets accepted.',
    },
  },
};
