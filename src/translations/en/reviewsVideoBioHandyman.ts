import type { Texts } from '../texts';

export const reviewsVideoBioHandyman: Texts = {
  removeVideoBioModal: {
    ctaRemoveVideo: 'Remove Video',
    description: 'When you remove this video, it will no longer be shown in your Marketplace profile. You can create new one later.',
    successMessage: 'Your video bio was removed from your profile.',
    title: 'Are you sure you want to remove the video bio from your profile?',
  },
  videoBio: {
    createVideoModal: {
      title: '<b>Your video bio is reviewed by our team.</b><br>Videos that don’t comply with the rules will be rejected.',
      rules: {
        footer: 'Video bios are recorded with VideoAsk, we recommend doing this on your mobile phone.',
        maxLenght: '2-minute long video',
        neckUp: 'Waist and up only.',
      },
    },
    profileSection: {
      description: 'Get more customers by making a short video introducing yourself and your work.',
      title: 'Video Bio',
      infoText: {
        onReview: 'Your video is under review.',
        processed: "Your video is being processed, we will notify you when it's ready.",
        submitForReview: 'Your video needs to be submitted for review by our team before being visible on your profile.',
      },
    },
  },
  marketplaceReviews: {
    byAHost: 'Vacation Rental Host in {{city}}, {{state}}',
    cleanerReviews: "%{name}'s Reviews",
    dateLeastRecent: 'Date (least recent first)',
    dateMostRecent: 'Date (most recent first)',
    filter: 'Filter',
    filterBy: 'Filter By:',
    resetFilter: 'Reset Filter',
    sortBy: 'Sort By:',
  },
  replyToReviews: {
    bannerTitle: 'Your reply has been sent. It will be visible if our team approves it.',
    inputTitle: 'Reply to this review',
    placeholder: 'Leave a message',
    yourReply: 'Your reply',
    confirmation: {
      subtext: 'You cannot edit or send a new reply once it is sent.',
      title: 'Are you sure you want to send your reply?',
    },
    popUp: {
      text: 'Your reply will be visible on your profile once approved by our team. <b>You cannot edit or send a new reply once it is sent</b>.',
      title: 'Reply to Review',
    },
    visibleIfApproved: {
      infoText: 'Your reply will be visible if our team approves it.',
    },
  },
  replyToUpdatedReviews: {
    areYouSureModal: {
      description:
        'You cannot edit or send a new reply once it is sent. Your reply will be visible on your profile once approved by our team.',
    },
    step2: {
      byAHost: 'By a Host in {{cityState}} - MMM, YYYY',
    },
  },
  teammateReviews: {
    '1Stars': '1 star',
    '1StarsFilter': '1-star reviews',
    '2Stars': '2 stars',
    '2StarsFilter': '2-star reviews',
    '3Stars': '3 stars',
    '3StarsFilter': '3-star reviews',
    '4Stars': '4 stars',
    '4StarsFilter': '4-star reviews',
    '5Stars': '5 stars',
    '5StarsFilter': '5-star reviews',
    myReviews: 'My Reviews',
    ratingTags: {
      careful: 'Careful',
      categoryNegative: 'Negative',
      categoryPositive: 'Positive',
      detailOriented: 'Detail-oriented',
      didntFollowInstructions: "Didn't follow instructions",
      late: 'Late',
      noShow: 'No-show',
      onTime: 'On-time',
      polite: 'Polite',
      professional: 'Professional',
      responsive: 'Responsive',
      rude: 'Rude',
      sloppy: 'Sloppy',
      thorough: 'Thorough',
      unprofessional: 'Unprofessional',
      unresponsive: 'Unresponsive',
    },
  },
  mendova: {
    onboardingWizard: {
      errorModal: 'Please select at least one service',
      step2: {
        infoText: 'Mendova projects are billed hourly, with a minimum charge per project, regardless of duration',
        minimumRateError: 'Price must be at least {{currency}}{{price}}',
        minumumRate: 'Minimum project rate*',
        rateError: 'Please enter a rate',
      },
      step1: {
        service1: {
          title: 'Basic Repairs',
        },
        service2: {
          title: 'Minor Plumbing Tasks',
        },
        service3: {
          title: 'HVAC Filter Replacement or Servicing',
        },
        service4: {
          title: 'Appliances Repairs and Troubleshooting',
        },
        service5: {
          title: 'Yard or Landscaping',
        },
        service6: {
          title: 'Pool Maintenance',
        },
        service7: {
          title: 'Painting or Touch-Ups',
        },
        service8: {
          title: 'Pest Control',
        },
      },
    },
    updateRatesModal: {
      infoText: 'The new rate will not be applied to already accepted projects',
    },
  },
};
