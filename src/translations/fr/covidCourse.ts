/*
 * French wording for a course on cleaning homes safely during COVID-19 and for the quiz that goes
 * with it. One group of messages sends cleaners to the course, either as a condition for finishing
 * a job or making new offers, or as a plain recommendation; the other group holds the course and
 * quiz pages themselves. The tree is constant strings with no logic, so link targets stay as
 * placeholders for the calling code to fill. The quiz questions test advice given in the course
 * parts, so the two sections need to be edited together.
 */
import type { Texts } from '../texts';

/**
 * Keys are lookup names, so translate values but keep key spelling and nesting. Quiz steps 1, 5
 * and 6 carry only a statement, answered with the shared true and false labels; the other steps
 * bring their own options. No field marks the right option, so swapping two option texts changes
 * which key holds the right answer. Advice is repeated: part3 says at least 20 seconds and step3
 * offers that as option3, so change both together. The links in part2 and part3 expect {{link}},
 * while part6 expects {{link1}}; a renamed placeholder no longer matches the value supplied for
 * it.
 */
export const covidCourse: Texts = {
  covid19: {
    completingProjectMessage:
      'Vous devez suivre la Formation de Sensibilisation à la Sécurité relative à la COVID-19 avant de terminer une mission.',
    covid19Course: 'Formation de Sensibilisation à la Sécurité relative à la COVID-19',
    marketplaceBanner:
      'Vous devez suivre la Formation de Sensibilisation à la Sécurité relative à la COVID-19 avant de faire de nouvelles offres.',
    marketplaceScreenMessage:
      'Vous devez suivre la Formation de Sensibilisation à la Sécurité relative à la COVID-19 avant de faire de nouvelles offres.',
    nonMarketplaceBanner:
      "Nous vous recommandons de suivre dès aujourd'hui la Formation de Sensibilisation à la Sécurité relative à la COVID-19.",
    takeTheCourse: 'Suivre la Formation',
  },
  covid19CourseAndQuiz: {
    basedOnRecent:
      "Les locataires et les hôtes comptent sur vous pour que les logements restent sûrs pendant l'épidémie de COVID-19. Ces consignes vous montrent comment les protéger, et vous protéger.\n\nElles suivent les recommandations du CDC et de l'OMS pour le nettoyage et la désinfection des logements.",
    courseSubtitle: 'Formation',
    haveYouAlready: 'Avez-vous déjà lu la Formation ?',
    letYourCustomersKnow:
      "Montrez à vos clients que vous travaillez en toute sécurité. Une fois le questionnaire réussi, la Distinction de la Formation s'affiche à côté de votre nom.",
    notReady: "Pas encore prêt(e) ? Lisez d'abord la Formation.",
    quizSubtitle: 'Questionnaire',
    startTheCourse: 'Commencer la Formation',
    startTheQuiz: 'Commencer le questionnaire',
    takeTheCourse: 'Suivre la Formation',
    takeTheQuiz: 'Répondre au questionnaire',
    title: 'Formation de Sensibilisation à la Sécurité relative à la COVID-19',
    courseParts: {
      part1: {
        description:
          "Restez chez vous si vous avez de la fièvre, de la toux ou tout autre symptôme. Prévenez vos clients au plus tôt, afin qu'ils puissent trouver un(e) autre agent(e) d'entretien.",
        title: 'Ne travaillez pas si vous vous sentez malade',
      },
      part2: {
        description:
          "La fièvre, la toux et l'essoufflement sont les plus courants. Voici la <a href='{{link}}'>liste complète des symptômes</a>.",
        title: 'Apprenez à reconnaître les symptômes',
      },
      part3: {
        description:
          "Utilisez de l'eau et du savon pendant au moins 20 secondes. Lavez-les à votre arrivée, après avoir retiré vos gants et avant de partir. Découvrez <a href='{{link}}'>comment vous laver les mains</a>.",
        title: 'Lavez-vous souvent les mains',
      },
      part4: {
        description:
          'Utilisez une nouvelle paire pour chaque logement et jetez-la à la fin. Ne touchez ni votre visage ni votre téléphone avec.',
        title: 'Portez des gants jetables',
      },
      part5: {
        description: 'Couvrez votre nez et votre bouche tant que vous êtes dans le logement.',
        title: 'Portez un masque',
      },
      part6: {
        description:
          "Choisissez un produit de la <a href='{{link1}}'>liste des désinfectants homologués</a>. Suivez les instructions de l'étiquette et ne le mélangez jamais à un autre produit.",
        title: 'Utilisez le bon désinfectant',
      },
      part7: {
        description:
          "Les désinfectants sont peu efficaces sur la saleté. Nettoyez chaque surface à l'eau et au savon avant de la désinfecter.",
        title: "Nettoyez d'abord, désinfectez ensuite",
      },
      part8: {
        description:
          "Laissez la surface humide aussi longtemps que l'indique l'étiquette, puis laissez-la sécher. Si vous l'essuyez trop tôt, des germes subsistent.",
        title: 'Laissez agir le désinfectant',
      },
      part9: {
        description: "Les poignées de porte, interrupteurs, robinets, télécommandes, tables et téléphones demandent le plus d'attention.",
        title: 'Désinfectez ce que tout le monde touche',
      },
      part10: {
        description: 'Ouvrez les fenêtres dès votre arrivée et laissez-les ouvertes pendant que vous travaillez.',
        title: 'Aérez le logement',
      },
      part11: {
        description:
          'Ne secouez pas les draps et serviettes utilisés. Lavez-les à la température la plus élevée que supporte le tissu et séchez-les complètement.',
        title: 'Manipulez le linge avec précaution',
      },
      part12: {
        description: 'Fermez les sacs avant de les sortir et mettez un nouveau sac dans chaque poubelle.',
        title: 'Sortez les poubelles en toute sécurité',
      },
      part13: {
        description: "Travaillez lorsque le logement est vide. Si quelqu'un s'y trouve, restez à au moins 2 mètres.",
        title: 'Gardez vos distances',
      },
      part14: {
        description: 'Désinfectez votre matériel entre deux logements. En rentrant chez vous, changez de vêtements et lavez-les.',
        title: 'Gardez votre matériel et vos vêtements propres',
      },
    },
    quizSteps: {
      allOfTheAbove: 'Toutes les réponses ci-dessus',
      false: 'Faux',
      true: 'Vrai',
      step1: {
        question: 'Vous pouvez travailler avec une légère fièvre si vous portez un masque.',
      },
      step2: {
        option1: 'Fièvre',
        option2: 'Toux',
        option3: 'Essoufflement',
        option4: 'Démangeaisons aux pieds',
        option5: 'Faim',
        question: 'Lesquels de ces symptômes de la COVID-19 sont courants ?',
      },
      step3: {
        option1: '5 secondes',
        option2: '10 secondes',
        option3: 'Au moins 20 secondes',
        option4: 'Au moins 5 minutes',
        question: 'Combien de temps devez-vous vous laver les mains ?',
      },
      step4: {
        option1: 'Pour chaque pièce',
        option2: 'Pour chaque logement',
        option3: 'Une fois par semaine',
        option4: 'Uniquement lorsque les anciens se déchirent',
        question: "Quand avez-vous besoin d'une nouvelle paire de gants jetables ?",
      },
      step5: {
        question: "Il faut nettoyer une surface à l'eau et au savon avant de la désinfecter.",
      },
      step6: {
        question: "Un désinfectant est plus efficace si vous l'essuyez tout de suite.",
      },
      step7: {
        option1: 'Mélanger deux désinfectants',
        option2: "Suivre les instructions de l'étiquette",
        option3: 'En utiliser le moins possible',
        option4: "Ajouter de l'eau chaude",
        question: 'Comment obtenir le meilleur résultat avec un désinfectant ?',
      },
      step8: {
        option1: 'Poignées de porte',
        option2: 'Interrupteurs',
        option3: 'Robinets',
        option4: 'Télécommandes',
        option5: 'Tables',
        option6: 'Toutes les réponses ci-dessus',
        question: 'Quelles surfaces faut-il désinfecter après chaque séjour ?',
      },
      step9: {
        option1: 'Les secouer par la fenêtre',
        option2: 'Les laver à la température la plus élevée que supporte le tissu',
        option3: 'Les aérer pendant une heure',
        option4: 'Les parfumer avec un spray',
        option5: 'Les laisser pour les prochains locataires',
        question: 'Que faut-il faire des draps et serviettes utilisés ?',
      },
    },
  },
};
