/*
 * Supplies the English text of a COVID-19 safety course, its quiz and the notices that send
 * cleaners to it. The covid19 group carries the notices, with firm wording for bidding and
 * completing a project and a mere recommendation in nonMarketplaceBanner. The covid19CourseAndQuiz
 * group carries the start page, the numbered course parts and the numbered quiz steps. The quiz
 * asks about what the parts teach, so the two must stay in agreement: part3 says at least 20
 * seconds of washing, and step3 offers that same duration as option3. Changing advice in a part
 * therefore means rereading the matching question.
 */
import type { Texts } from '../texts';

export const covidCourse: Texts = {
  covid19: {
    completingProjectMessage: 'You are required to complete the COVID-19 Education and Safety Course before completing a project.',
    covid19Course: 'COVID-19 Education and Safety Course',
    marketplaceBanner: 'You are required to complete the COVID-19 Education and Safety Course before bidding on new work.',
    marketplaceScreenMessage: 'You are required to complete the COVID-19 Education and Safety Course before bidding on new work.',
    nonMarketplaceBanner: 'We recommend that you complete the COVID-19 Education and Safety Course today.',
    takeTheCourse: 'Take the Course',
  },
  covid19CourseAndQuiz: {
    basedOnRecent:
      'Guests and hosts count on you to keep homes safe during the COVID-19 outbreak. These guidelines show you how to protect them, and yourself.\n\nThey follow the recommendations of the CDC and the WHO for cleaning and disinfecting homes.',
    courseSubtitle: 'Course',
    haveYouAlready: 'Have you already read the course?',
    letYourCustomersKnow:
      'Let your customers know that you clean safely. Once you pass the quiz, the course badge appears next to your name.',
    notReady: 'Not ready yet? Read the course first.',
    quizSubtitle: 'Quiz',
    startTheCourse: 'Start the Course',
    startTheQuiz: 'Start the Quiz',
    takeTheCourse: 'Take the Course',
    takeTheQuiz: 'Take the Quiz',
    title: 'COVID-19 Education and Safety Course',
    courseParts: {
      part1: {
        description:
          'Stay home if you have a fever, a cough or any other symptom. Tell your customers early, so that they can find another cleaner.',
        title: 'Do\u00a0not\u00a0work if you feel sick',
      },
      part2: {
        description:
          "Fever, cough and shortness of breath are the most common ones. Here is the <a href='{{link}}'>full list of symptoms</a>.",
        title: 'Know the symptoms',
      },
      part3: {
        description:
          "Use soap and water for at least 20 seconds. Wash them when you arrive, after you take off your gloves and before you leave. See <a href='{{link}}'>how to wash your hands</a>.",
        title: 'Wash your hands often',
      },
      part4: {
        description: "Use a new pair for each home and throw it away when you are done. Don't touch your face or your phone with them.",
        title: 'Wear disposable gloves',
      },
      part5: {
        description: 'Cover your nose and your mouth for as long as you are inside the home.',
        title: 'Wear a mask',
      },
      part6: {
        description:
          "Choose a product from the <a href='{{link1}}'>list of registered disinfectants</a>. Follow the instructions on its label, and never mix it with another product.",
        title: 'Use the right disinfectant',
      },
      part7: {
        description: "Disinfectants don't work well on dirt. Clean every surface with soap and water before you disinfect it.",
        title: 'Clean first, then disinfect',
      },
      part8: {
        description: 'Keep the surface wet for as long as the label says,\u00a0then let it dry. Wiping it too early leaves germs behind.',
        title: 'Give the disinfectant time to work',
      },
      part9: {
        description: 'Door handles, light switches, faucets, remote controls, tables and phones need the most attention.',
        title: 'Disinfect what everybody touches',
      },
      part10: {
        description: 'Open the windows as soon as you arrive and leave them open while you work.',
        title: 'Let fresh air in',
      },
      part11: {
        description:
          "Don't shake used linens and towels. Wash them at the warmest setting that the fabric allows, and dry them completely.",
        title: 'Handle laundry with care',
      },
      part12: {
        description: 'Close the bags before you carry them out, and use a new bag in every trash can.',
        title: 'Take out the trash safely',
      },
      part13: {
        description: 'Work when the home is empty. If somebody is there, stay at least 6 feet away.',
        title: 'Keep your distance',
      },
      part14: {
        description: 'Disinfect your tools between two homes. When you get home, change your clothes and wash them.',
        title: 'Keep your tools and clothes clean',
      },
    },
    quizSteps: {
      allOfTheAbove: 'All of the above',
      false: 'False',
      true: 'True',
      step1: {
        question: 'You can clean with a mild fever if you wear a mask.',
      },
      step2: {
        option1: 'Fever',
        option2: 'Cough',
        option3: 'Shortness of breath',
        option4: 'Itchy feet',
        option5: 'Hunger',
        question: 'Which of these are common symptoms of COVID-19?',
      },
      step3: {
        option1: '5 seconds',
        option2: '10 seconds',
        option3: 'At least 20 seconds',
        option4: 'At least 5 minutes',
        question: 'How long should you wash your hands?',
      },
      step4: {
        option1: 'For each room',
        option2: 'For each home',
        option3: 'Once a week',
        option4: 'Only when the old ones tear',
        question: 'When do you need a new pair of disposable gloves?',
      },
      step5: {
        question: 'You should clean a surface with soap and water before you disinfect it.',
      },
      step6: {
        question: 'A disinfectant works best when you wipe it off right away.',
      },
      step7: {
        option1: 'Mix two disinfectants',
        option2: 'Follow the instructions on the label',
        option3: 'Use as little as possible',
        option4: 'Add hot water',
        question: 'How do you get the best result from a disinfectant?',
      },
      step8: {
        option1: 'Door handles',
        option2: 'Light switches',
        option3: 'Faucets',
        option4: 'Remote controls',
        option5: 'Tables',
        option6: 'All of the above',
        question: 'Which surfaces should you disinfect after every stay?',
      },
      step9: {
        option1: 'Shake them out of the window',
        option2: 'Wash them at the warmest setting that the fabric allows',
        option3: 'Air them for an hour',
        option4: 'Spray them with perfume',
        option5: 'Leave them for the next guests',
        question: 'What should you do with used linens and towels?',
      },
    },
  },
};
