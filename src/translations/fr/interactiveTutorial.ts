/*
 * French wording for a guided tutorial that takes a cleaner through a practice offer, a practice
 * job and its completion, then a last video and a quiz. Groups for a step are split by state, such
 * as not started, started and completed, so the calling code chooses the text from the learner's
 * progress. Separate dialogs explain that the practice offer and job cannot be refused, unlike
 * real ones, and that progress is saved on leaving. The strings hold no logic; counts and the
 * cleaner's name are placeholders filled when the text is shown.
 */
import type { Texts } from '../texts';

/**
 * Each quiz question has two answers and an explanation, but no field marks the right answer.
 * Going by the explanations, it is answer1 for questions 1, 3 and 5 and answer2 for 2, 4 and 6, so
 * keep that order when rewording. The intro to step 4 promises six questions in words, so adding
 * one means editing body3 too. With count 2 and total 4, stepper reads "Étape 2 sur 4". Keys are
 * case-sensitive, and Stepper under interactiveTutorialStep1Completed has a capital. Numbers in
 * keys are names, not positions: interactiveTutorialStep3Completed starts at bullet2, and
 * renumbering would break lookups.
 */
export const interactiveTutorial: Texts = {
  interactiveTutorialErrorVideoNotWatched: 'Bonjour ! Vous semblez prêt(e) à vous lancer. Regardez juste la vidéo avant !',
  interactiveTutorialVideoWatchedCompleted: "J'ai regardé la vidéo",
  interactiveTutorial: {
    confirmationVideoWatched: "J'ai regardé la vidéo",
    errorVideoNotWatched: 'Bonjour ! Vous semblez prêt(e) à vous lancer. Regardez juste la vidéo avant !',
  },
  interactiveTutorialChecklist: {
    item1: 'Appuyez sur cet élément pour le cocher.',
    item2: 'Cet élément exige une photo. Prenez-en une, puis cochez-le.',
  },
  interactiveTutorialIntroScreen: {
    body1: 'Avant de commencer le tutoriel, regardez cette courte vidéo de présentation du Marketplace de Zelmo',
    bullet1Subtitle: 'De courtes vidéos vous montrent chaque étape, de votre première offre à votre paiement.',
    bullet1Title: 'Regardez et apprenez',
    bullet2Subtitle: 'Essayez chaque étape avec une opportunité et une mission fictives.',
    bullet2Title: "C'est en forgeant qu'on devient forgeron",
    subtitle: 'À quoi vous attendre',
    title: 'Bienvenue dans le tutoriel',
  },
  interactiveTutorialInventory: {
    item1: 'Élément estimé (ex. : shampoing). Sélectionnez un niveau en cliquant sur la flèche à droite. ',
    item2: 'Élément compté (ex. : serviettes). Indiquez combien il y en a.',
  },
  interactiveTutorialLanding: {
    step1SendingYourBid: 'Envoyer votre offre',
    step1NotStarted: {
      body1: '<b>Regardez la vidéo de démonstration,</b> puis mettez en pratique ce que vous avez appris !',
      bullet1: "Lire les détails de l'opportunité",
      bullet2: 'Fixer votre tarif',
      bullet3: 'Envoyer votre offre avec un message',
      cta: "Ouvrir l'opportunité du tutoriel",
      stepper: 'Étape {{count}} sur {{total}}',
      subtitle: 'Dans cette étape, vous allez :',
      title: 'Opportunités et offres',
    },
  },
  interactiveTutorialNoWelcomeCallVersion: {
    body: 'Apprenez à faire une offre, à accepter une mission et à la terminer. Cela ne prend que quelques minutes.',
    cta: 'Commencer le tutoriel',
  },
  interactiveTutorialQuiz: {
    clarification: 'Pourquoi ?',
    questionNumber: 'Question {{count}} sur {{total}}',
    right: 'Exact !',
    title: 'Questionnaire',
    wrong: 'Pas tout à fait',
    question1: {
      answer1: 'Tous les entretiens dont le/la client(e) a besoin dans le logement',
      answer2: 'Un seul entretien',
      explanation: "Une offre est le début d'un travail régulier. Votre tarif s'applique à chaque entretien du logement.",
      title: 'Lorsque vous envoyez une offre, elle concerne :',
    },
    question2: {
      answer1: 'Je peux attendre de voir si une meilleure opportunité se présente',
      answer2: 'Je dois être prêt(e) à accepter les missions du client',
      explanation:
        'Une offre acceptée vous met en relation avec le/la client(e), qui compte désormais sur vous. Acceptez les missions que vous pouvez faire et refusez les autres rapidement.',
      title: "Lorsqu'un(e) client(e) accepte mon offre...",
    },
    question3: {
      answer1: 'Si le/la client(e) accepte le nouveau tarif',
      answer2: 'À tout moment, sans en informer le/la client(e)',
      explanation:
        "Vous pouvez demander un changement de tarif dans l'application. Le nouveau tarif s'applique une fois accepté par votre client(e).",
      title: 'Une fois mon offre acceptée, je peux changer mon tarif...',
    },
    question4: {
      answer1: 'En espèces, au logement',
      answer2: "Via l'application, sur mon compte de paiement",
      explanation: 'Lorsque vous marquez une mission comme terminée, le/la client(e) est débité(e) et votre paiement est en route.',
      title: 'Après avoir terminé une mission, je suis payé(e)...',
    },
    question5: {
      answer1: 'Je peux être retiré(e) du Marketplace',
      answer2: 'Rien, cela ne regarde que le/la client(e) et moi',
      explanation:
        "Travailler en dehors de la plateforme est contraire à nos Conditions d'Utilisation. Les paiements dans l'application vous protègent aussi : vous êtes toujours payé(e) pour votre travail.",
      title: "Si j'accepte un paiement en dehors de l'application...",
    },
    question6: {
      answer1: "Reste le même tant que j'utilise l'application",
      answer2: 'Augmente lorsque je fidélise mes clients, réponds vite et reçois de bonnes évaluations',
      explanation: "Plus votre niveau d'accès est élevé, plus les clients ont de chances de voir vos offres.",
      title: "Mon niveau d'accès...",
    },
  },
  interactiveTutorialStep1: {
    snackAlert: 'Votre offre du tutoriel a été envoyée !',
    tipBody: 'Un message sympathique et un tarif juste aident les clients à vous choisir.',
    tipCta: 'Compris !',
    tipTitle: 'Conseil :',
    tutorialOffer: 'Opportunité du tutoriel',
    rejectOfferDialog: {
      body: 'Vous pouvez refuser les vraies opportunités qui ne vous intéressent pas, mais pas celle du tutoriel',
      title: "Vous ne pouvez pas refuser l'opportunité du tutoriel",
    },
    tutorialBanner: {
      body: 'Voici une opportunité fictive. Envoyez une offre pour voir comment cela fonctionne.',
      cta: 'Envoyer une offre',
    },
  },
  interactiveTutorialStep1Completed: {
    Stepper: 'Étape {{count}} sur {{total}} terminée',
    title: 'Bravo ! Votre offre a été acceptée',
  },
  interactiveTutorialStep2: {
    tipBody: "Vérifiez la date, l'heure et l'adresse avant d'accepter une mission.",
    tipCta: 'Compris !',
    tutorialProject: 'Mission du tutoriel',
    rejectProjectDialog: {
      body: 'Vous pouvez refuser les vraies missions qui ne conviennent pas à votre planning, mais pas celle du tutoriel',
      title: 'Vous ne pouvez pas refuser la mission du tutoriel',
    },
  },
  interactiveTutorialStep2Completed: {
    bullet1: 'Retrouvez vos missions acceptées dans votre planning',
    bullet2: 'Discutez avec votre client(e) si vous avez des questions',
  },
  interactiveTutorialStep2NotStarted: {
    bullet: "Étudier la mission du tutoriel et l'accepter",
    cta: 'Ouvrir la mission du tutoriel',
  },
  interactiveTutorialStep2Started: {
    title: 'Bravo ! Vous avez accepté la mission',
  },
  interactiveTutorialStep3: {
    askedToBeRemoved: {
      body: "Vous pouvez demander à être retiré(e) d'une vraie mission en cas d'empêchement, mais pas de celle du tutoriel.",
      title: 'Vous ne pouvez pas demander à être retiré(e)',
    },
  },
  interactiveTutorialStep3Completed: {
    bullet2: 'Votre client(e) voit le rapport et vos photos',
    bullet3: 'Votre paiement est versé sur votre compte de paiement',
    tipBody: 'Les photos montrent à votre client(e) la qualité de votre travail.',
    tipCta: 'Compris !',
    title: 'Bravo ! Vous avez terminé la mission',
  },
  interactiveTutorialStep3NotStarted: {
    bullet1: 'Commencer la mission à votre arrivée',
    bullet2: 'Suivre la liste de tâches et ajouter des photos',
    bullet3: 'Marquer la mission comme terminée',
    cta: 'Commencer la mission du tutoriel',
  },
  interactiveTutorialStep4Completed: {
    body: 'Vous savez faire une offre, accepter des missions et les terminer. À vous de trouver votre premier client !',
    subtitle: 'Vous avez terminé le tutoriel',
    title: 'Félicitations {{cleanerName}} !',
  },
  interactiveTutorialStep4NotStarted: {
    body1: "C'est la dernière étape : <b>regardez la vidéo de démonstration</b> et répondez au questionnaire !",
    body2: 'Regardez la dernière vidéo pour résumer ce que vous avez appris sur le Marketplace de Zelmo',
    body3: 'Répondez à six courtes questions sur ce que vous avez appris.',
    subtitle1: 'Regarder la vidéo',
    subtitle2: 'Répondre au questionnaire',
    title: "Être agent(e) d'entretien sur le Marketplace de Zelmo",
  },
  leavingInteractiveTutorialDialog: {
    body: 'Nous enregistrerons votre progression pour que vous puissiez revenir à tout moment.',
    cta1: 'Continuer',
    cta2: 'Quitter le tutoriel',
    title: 'Quitter le tutoriel ?',
  },
};
