/*
 * Supplies the English wording for a guided tutorial that leads a cleaner from a practice bid,
 * through a practice project, to a closing quiz. The module exports one constant object and runs
 * no logic, so screens get their text by walking nested keys down to a string. Groups follow the
 * learner's path: intro, landing page, numbered steps with their not-started, started and
 * completed states, and a dialog for leaving early. Some strings carry {{...}} placeholders or <b>
 * tags, which reach the reader unprocessed, so filling and rendering them falls to the code that
 * displays the text. The import is type-only and leaves nothing behind at runtime.
 */
import type { Texts } from '../texts';

/**
 * Renaming a key breaks every lookup that uses it, and case matters: Stepper and stepper are
 * different keys. The two flat video strings at the top repeat the texts nested under
 * interactiveTutorial, so change both copies together. With count 1 and total 4, the landing
 * stepper reads "Step 1 of 4". Nothing here marks the right quiz answer; the explanations support
 * answer1 in questions 1, 3 and 5 and answer2 in 2, 4 and 6, so swapping answers also affects
 * whatever decides correctness. Adding a question makes the "six short questions" text in
 * interactiveTutorialStep4NotStarted untrue.
 */
export const interactiveTutorial: Texts = {
  interactiveTutorialErrorVideoNotWatched: 'Hey there! Looks like you’re ready to dive in— just make sure to watch the video first!',
  interactiveTutorialVideoWatchedCompleted: 'I watched the video',
  interactiveTutorial: {
    confirmationVideoWatched: 'I watched the video',
    errorVideoNotWatched: 'Hey there! Looks like you’re ready to dive in— just make sure to watch the video first!',
  },
  interactiveTutorialChecklist: {
    item1: 'Tap this item to check it off.',
    item2: 'This item needs a photo. Take one, then check the item off.',
  },
  interactiveTutorialIntroScreen: {
    body1: 'Before starting the tutorial, be sure to watch this quick intro video to Zelmo’s Marketplace',
    bullet1Subtitle: 'Short videos show you each step, from your first bid to your payout.',
    bullet1Title: 'Watch and learn',
    bullet2Subtitle: 'Try every step with a sample offer and a sample project.',
    bullet2Title: 'Practice makes perfect',
    subtitle: 'What to expect',
    title: 'Welcome to the tutorial',
  },
  interactiveTutorialInventory: {
    item1: 'Estimated item (i.e Shampoo). You need to select a level by clicking the arrow on the right. ',
    item2: 'Counted item (e.g. towels). Enter how many there are.',
  },
  interactiveTutorialLanding: {
    step1SendingYourBid: 'Sending your bid',
    step1NotStarted: {
      body1: '<b>Watch the demo video,</b> then put what you’ve learned into practice!',
      bullet1: 'Read the offer details',
      bullet2: 'Set your price',
      bullet3: 'Send your bid with a message',
      cta: 'Go to the Tutorial Offer',
      stepper: 'Step {{count}} of {{total}}',
      subtitle: 'In this step you will:',
      title: 'Offers and bids',
    },
  },
  interactiveTutorialNoWelcomeCallVersion: {
    body: 'Learn how to bid, accept a project and complete it. It only takes a few minutes.',
    cta: 'Start the Tutorial',
  },
  interactiveTutorialQuiz: {
    clarification: 'Why?',
    completeCta: 'Complete the Quiz',
    questionNumber: 'Question {{count}} of {{total}}',
    right: 'Right!',
    title: 'Quiz',
    wrong: 'Not quite',
    question1: {
      answer1: 'All the cleanings that the customer needs at the property',
      answer2: 'One cleaning only',
      explanation: 'A bid is the start of ongoing work. Your price applies each time the property needs a cleaning.',
      title: 'When you send a bid, you are bidding for:',
    },
    question2: {
      answer1: 'I can wait and see if a better offer comes up',
      answer2: "I should be ready to accept the customer's projects",
      explanation:
        'An accepted bid connects you with the customer, who now counts on you. Accept the projects you can do, and reject the others early.',
      title: 'When a customer accepts my bid...',
    },
    question3: {
      answer1: 'If the customer agrees to the new price',
      answer2: 'At any time, without telling the customer',
      explanation: 'You can ask for a price change in the app. The new price applies once your customer accepts it.',
      title: 'After my bid was accepted, I can change my price...',
    },
    question4: {
      answer1: 'In cash, at the property',
      answer2: 'Through the app, to my payout account',
      explanation: 'When you mark a project as completed, the customer is charged and your payout is on its way.',
      title: 'After I complete a project, I get paid...',
    },
    question5: {
      answer1: 'I can be removed from the Marketplace',
      answer2: 'Nothing, it is up to the customer and me',
      explanation:
        'Working outside the platform is against our Terms of Service. Payments in the app also protect you: you always get paid for your work.',
      title: 'If I take a payment outside the app...',
    },
    question6: {
      answer1: 'Stays the same for as long as I use the app',
      answer2: 'Goes up when I keep my customers, respond quickly and get good reviews',
      explanation: 'The higher your access level, the more likely customers are to see your bids.',
      title: 'My access level...',
    },
  },
  interactiveTutorialStep1: {
    snackAlert: 'Your tutorial bid was sent!',
    tipBody: 'A friendly message and a fair price help customers choose you.',
    tipCta: 'Got it!',
    tipTitle: 'Tip:',
    tutorialOffer: 'Tutorial Offer',
    rejectOfferDialog: {
      body: 'Although it’s OK to reject real offers when you’re not interested, tutorial offers can’t be rejected',
      title: 'You can’t reject the tutorial offer',
    },
    tutorialBanner: {
      body: 'This is a sample offer. Send a bid to see how it works.',
      cta: 'Send a Bid',
    },
  },
  interactiveTutorialStep1Completed: {
    Stepper: 'Step {{count}} of {{total}} Completed',
    title: 'Great! Your bid was accepted',
  },
  interactiveTutorialStep2: {
    tipBody: 'Check the date, the time and the address before you accept a project.',
    tipCta: 'Got it!',
    tutorialProject: 'Tutorial Project',
    rejectProjectDialog: {
      body: 'Although it’s OK to reject real projects when they don’t fit your schedule, the tutorial project can’t be rejected',
      title: 'You can’t reject the tutorial project',
    },
  },
  interactiveTutorialStep2Completed: {
    bullet1: 'Find your accepted projects in your schedule',
    bullet2: 'Chat with your customer if you have questions',
  },
  interactiveTutorialStep2NotStarted: {
    bullet: 'Review the tutorial project and accept it',
    cta: 'Go to the Tutorial Project',
  },
  interactiveTutorialStep2Started: {
    title: 'Great! You accepted the project',
  },
  interactiveTutorialStep3: {
    askedToBeRemoved: {
      body: 'Although it’s OK to ask to be removed from real projects if you can’t make it. You can’t be removed from the tutorial project.',
      title: 'You can’t ask to be removed',
    },
  },
  interactiveTutorialStep3Completed: {
    bullet2: 'Your customer sees the report and your photos',
    bullet3: 'Your payout is sent to your payout account',
    tipBody: 'Photos show your customer how good the place looks after your work.',
    tipCta: 'Got it!',
    title: 'Well done! You completed the project',
  },
  interactiveTutorialStep3NotStarted: {
    bullet1: 'Start the project when you arrive',
    bullet2: 'Follow the checklist and add photos',
    bullet3: 'Mark the project as completed',
    cta: 'Start the Tutorial Project',
  },
  interactiveTutorialStep4Completed: {
    body: 'You know how to bid, accept projects and complete them. Now go find your first customer!',
    subtitle: 'You completed the tutorial',
    title: 'Congratulations {{cleanerName}}!',
  },
  interactiveTutorialStep4NotStarted: {
    body1: 'You’re on the final step, <b>watch the demo video,</b> and complete the quiz!',
    body2: 'Watch the final video to wrap your learnings about Zelmo’s Marketplace',
    body3: 'Answer six short questions about what you learned.',
    subtitle1: 'Watch the video',
    subtitle2: 'Take the quiz',
    title: 'What It means to be a Zelmo Marketplace Cleaner',
  },
  leavingInteractiveTutorialDialog: {
    body: "We'll save your progress, so you can come back at any time.",
    cta1: 'Keep going',
    cta2: 'Leave the tutorial',
    title: 'Leave the tutorial?',
  },
};
