import type { Texts } from '../texts';

export const interactiveTutorial: Texts = {
  interactiveTutorialErrorVideoNotWatched: 'Hey there! Looks like you’re ready to dive in— just make sure to watch the video first!',
  interactiveTutorial: {
    errorVideoNotWatched: 'Hey there! Looks like you’re ready to dive in— just make sure to watch the video first!',
  },
  interactiveTutorialIntroScreen: {
    body1: 'Before starting the tutorial, be sure to watch this quick intro video to Zelmo’s Marketplace',
  },
  interactiveTutorialInventory: {
    item1: 'Estimated item (i.e Shampoo). You need to select a level by clicking the arrow on the right. ',
  },
  interactiveTutorialLanding: {
    step1NotStarted: {
      body1: '<b>Watch the demo video,</b> then put what you’ve learned into practice!',
      stepper: 'Step {{count}} of {{total}}',
    },
  },
  interactiveTutorialQuiz: {
    questionNumber: 'Question {{count}} of {{total}}',
  },
  interactiveTutorialStep1: {
    rejectOfferDialog: {
      body: 'Although it’s OK to reject real offers when you’re not interested, tutorial offers can’t be rejected',
      title: 'You can’t reject the tutorial offer',
    },
  },
  interactiveTutorialStep1Completed: {
    Stepper: 'Step {{count}} of {{total}} Completed',
  },
  interactiveTutorialStep2: {
    rejectProjectDialog: {
      body: 'Although it’s OK to reject real projects when they don’t fit your schedule, the tutorial project can’t be rejected',
      title: 'You can’t reject the tutorial project',
    },
  },
  interactiveTutorialStep3: {
    askedToBeRemoved: {
      body: 'Although it’s OK to ask to be removed from real projects if you can’t make it. You can’t be removed from the tutorial project.',
      title: 'You can’t ask to be removed',
    },
  },
  interactiveTutorialStep4Completed: {
    title: 'Congratulations {{cleanerName}}!',
  },
  interactiveTutorialStep4NotStarted: {
    body1: 'You’re on the final step, <b>watch the demo video,</b> and complete the quiz!',
    body2: 'Watch the final video to wrap your learnings about Zelmo’s Marketplace',
    title: 'What It means to be a Zelmo Marketplace Cleaner',
  },
};
