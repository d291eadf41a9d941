/*
 * Supplies the English wording for video bios, marketplace and teammate reviews, replies to
 * reviews, and the handyman service setup and rates. It is static data with no logic: a caller
 * picks a string by its nested key path, fills in the tokens it contains and renders the <b> and
 * <br> markup that some strings carry. Multi-step flows are grouped under numbered step keys, but
 * the numbers are only names, and nothing here enforces an order or moves a user from one step to
 * the next.
 */
import type { Texts } from '../texts';

/**
 * Star keys are quoted because an identifier cannot begin with a digit; a rating of 4 maps to
 * '4Stars' ("4 stars") and '4StarsFilter' ("4-star reviews"). Within ratingTags, categoryNegative
 * and categoryPositive sit beside the individual tags, so code looping over that object meets them
 * too. minimumRateError joins its two tokens without a space: currency "$" and price 40 read
 * "Price must be at least $40". Tokens appear as both %{name} and {{city}}, so keep each one's
 * notation when rewording. Keys are matched letter for letter, including maxLenght and
 * minumumRate, so respelling one here breaks lookups that use the present form.
 */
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
        contactInfo: 'No contact information.',
        footer: 'Video bios are recorded with VideoAsk, we recommend doing this on your mobile phone.',
        logo: 'No text or logos.',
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
    rejectedReason: {
      businessContactInfo: 'Your video shows business or contact information.',
      cutOff: 'Your video is cut off before the end.',
      differentPerson: "The person in your video isn't the one in your profile photo.",
      multiplePeople: 'Your video shows more than one person.',
      tooDark: 'Your video is too dark.',
      tooLong: 'Your video is too long.',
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
    cleanerReply: "Cleaner's reply",
    inputTitle: 'Reply to this review',
    pendingTitle: 'Your reply (pending approval)',
    placeholder: 'Leave a message',
    title: 'Reply to Review',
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
    step1: {
      newReview: 'New review:',
      previousReview: 'Previous review:',
      title: 'This customer updated their review',
    },
    step2: {
      byAHost: 'By a Host in {{cityState}} - MMM, YYYY',
      newReview: 'New review:',
      replyInput: 'Reply to this review',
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
    dashboardModal: {
      checkbox: "Don't show this message again",
      continueCta: 'Continue',
      description: 'Hosts also need help with repairs, pools and yards. Add Mendova handyman services to your profile and get more work.',
    },
    onboardingWizard: {
      errorModal: 'Please select at least one service',
      leaveFlowModal: {
        body: "Your information won't be saved.",
        leaveCta: 'Yes, leave',
        title: 'Leave this page?',
      },
      step1: {
        nextCta: 'Next: Set your rates',
        subtitle: 'Select all that apply.',
        title: 'Which services do you offer?',
        service1: {
          body: 'Fixing doors, shelves, locks and other small things around the house.',
          title: 'Basic Repairs',
        },
        service2: {
          body: 'Stopping leaks, clearing drains and replacing faucets.',
          title: 'Minor Plumbing Tasks',
        },
        service3: {
          body: 'Changing filters and keeping heating and cooling in good shape.',
          title: 'HVAC Filter Replacement or Servicing',
        },
        service4: {
          body: "Finding out why an appliance doesn't work, and fixing it.",
          title: 'Appliances Repairs and Troubleshooting',
        },
        service5: {
          body: 'Mowing, trimming and keeping the yard tidy.',
          title: 'Yard or Landscaping',
        },
        service6: {
          body: 'Cleaning the pool and keeping its water clear and safe.',
          title: 'Pool Maintenance',
        },
        service7: {
          body: 'Painting rooms and covering scuffs and scratches.',
          title: 'Painting or Touch-Ups',
        },
        service8: {
          body: 'Keeping ants, roaches and other pests out.',
          title: 'Pest Control',
        },
      },
      step2: {
        infoText: 'Mendova projects are billed hourly, with a minimum charge per project, regardless of duration',
        minimumRateError: 'Price must be at least {{currency}}{{price}}',
        minumumRate: 'Minimum project rate*',
        rateError: 'Please enter a rate',
        submitCta: 'Save My Rates',
        subtitle: 'You can change them at any time.',
        title: 'Set your rates',
      },
      step3: {
        bulletPoint1: 'Hosts in your area can find you for handyman work.',
        bulletPoint2: 'We will notify you when a new request comes in.',
        title: "You're all set!",
      },
      step4: {
        fieldTitle: 'About your handyman work',
        successMessage: 'Your bio was updated!',
        title: 'Update your bio',
        updateCta: 'Update Bio',
        ideaCard: {
          body: 'Tell hosts how long you have done this work, which repairs you do best and which tools you bring.',
          title: 'Need an idea?',
        },
      },
    },
    profileBio: {
      addDetailsCta: 'Add details',
    },
    teasingModal: {
      addCta: 'Add Handyman Services',
      body: 'Can you fix a leaky faucet or paint a wall? Offer it to hosts in your area and earn more.',
      header: 'Handyman',
      title: 'Do more than cleaning with Mendova',
    },
    updateRatesModal: {
      infoText: 'The new rate will not be applied to already accepted projects',
      successMessage: 'Your rates were updated!',
      title: 'Update Your Rates',
    },
    profileSection: {
      rentalRates: {
        title: 'Handyman Rates',
        updateCta: 'Update Rates',
      },
    },
  },
};
