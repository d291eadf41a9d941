/*
 * Holds the Italian wording for a practice run through the marketplace, in which a cleaner handles
 * a sample opportunity and a sample project before meeting real ones. The steps build on one
 * another: send an offer, accept the project, carry it out and mark it completed, then watch a
 * last video and take the quiz. Texts for a step are grouped by its state, such as not started,
 * started or completed. Dialogs explain that the sample opportunity and project can't be refused,
 * although real ones can, and the leaving dialog promises that progress is kept.
 */
import type { Texts } from '../texts';

/**
 * The wording in step 4's body3 promises six questions, matching question1 to question6, so adding
 * or removing one means changing that sentence as well. No field marks the right answer; each
 * explanation implies it, as in question3, where a new price counts once the customer accepts it,
 * which fits answer1. Swapping two answers therefore changes what their keys mean to any code that
 * refers to them. Counters fill {{count}} and {{total}}: 2 and 6 give "Domanda 2 di 6". The video
 * confirmation and the not-watched error both appear twice, at the top level and under
 * interactiveTutorial, so edit the copies together.
 */
export const interactiveTutorial: Texts = {
  interactiveTutorialErrorVideoNotWatched: 'Ehi! Sembra che tu sia pronto/a a cominciare: guarda prima il video!',
  interactiveTutorialVideoWatchedCompleted: 'Ho guardato il video',
  interactiveTutorial: {
    confirmationVideoWatched: 'Ho guardato il video',
    errorVideoNotWatched: 'Ehi! Sembra che tu sia pronto/a a cominciare: guarda prima il video!',
  },
  interactiveTutorialChecklist: {
    item1: 'Tocca questa voce per spuntarla.',
    item2: 'Questa voce richiede una foto. Scattala, poi spunta la voce.',
  },
  interactiveTutorialIntroScreen: {
    body1: 'Prima di iniziare il tutorial, guarda questo breve video di presentazione del Marketplace di Zelmo',
    bullet1Subtitle: 'Brevi video ti mostrano ogni passo, dalla prima offerta al pagamento.',
    bullet1Title: 'Guarda e impara',
    bullet2Subtitle: "Prova ogni passo con un'opportunità e un progetto di esempio.",
    bullet2Title: 'La pratica rende perfetti',
    subtitle: 'Che cosa ti aspetta',
    title: 'Ti diamo il benvenuto nel tutorial',
  },
  interactiveTutorialInventory: {
    item1: 'Articolo stimato (es. shampoo). Devi selezionare un livello premendo la freccia a destra.',
    item2: 'Articolo contato (es. asciugamani). Inserisci quanti ce ne sono.',
  },
  interactiveTutorialLanding: {
    step1SendingYourBid: 'Inviare la tua offerta',
    step1NotStarted: {
      body1: '<b>Guarda il video dimostrativo,</b> poi metti in pratica ciò che hai imparato!',
      bullet1: "Leggere i dettagli dell'opportunità",
      bullet2: 'Impostare il tuo prezzo',
      bullet3: "Inviare l'offerta con un messaggio",
      cta: "Andare all'opportunità del tutorial",
      stepper: 'Passo {{count}} di {{total}}',
      subtitle: 'In questo passo dovrai:',
      title: 'Opportunità e offerte',
    },
  },
  interactiveTutorialNoWelcomeCallVersion: {
    body: "Impara a fare un'offerta, ad accettare un progetto e a completarlo. Bastano pochi minuti.",
    cta: 'Iniziare il tutorial',
  },
  interactiveTutorialQuiz: {
    clarification: 'Perché?',
    questionNumber: 'Domanda {{count}} di {{total}}',
    right: 'Giusto!',
    title: 'Questionario',
    wrong: 'Non proprio',
    question1: {
      answer1: 'Tutte le pulizie di cui il cliente ha bisogno nella proprietà',
      answer2: 'Una sola pulizia',
      explanation: "Un'offerta è l'inizio di un lavoro continuo. Il tuo prezzo vale ogni volta che la proprietà ha bisogno di una pulizia.",
      title: "Quando invii un'offerta, la fai per:",
    },
    question2: {
      answer1: "Posso aspettare e vedere se arriva un'opportunità migliore",
      answer2: 'Devo essere pronto/a ad accettare i progetti del cliente',
      explanation:
        "Un'offerta accettata ti mette in contatto con il cliente, che ora conta su di te. Accetta i progetti che puoi fare e rifiuta gli altri in anticipo.",
      title: 'Quando un cliente accetta la mia offerta...',
    },
    question3: {
      answer1: "Se il cliente è d'accordo con il nuovo prezzo",
      answer2: 'In qualsiasi momento, senza dirlo al cliente',
      explanation: "Puoi chiedere una modifica del prezzo nell'app. Il nuovo prezzo vale quando il cliente lo accetta.",
      title: 'Dopo che la mia offerta è stata accettata, posso cambiare il prezzo...',
    },
    question4: {
      answer1: 'In contanti, nella proprietà',
      answer2: "Tramite l'app, sul mio conto di pagamento",
      explanation: "Quando contrassegni un progetto come completato, Zelmo addebita l'importo al cliente e il tuo pagamento è in arrivo.",
      title: 'Quando completo un progetto, vengo pagato/a...',
    },
    question5: {
      answer1: 'Posso essere escluso/a dal Marketplace di Zelmo',
      answer2: 'Niente, riguarda solo me e il cliente, non Zelmo',
      explanation:
        'Lavorare fuori dalla piattaforma è contro i nostri Termini di servizio. I pagamenti su Zelmo ti proteggono: il tuo lavoro viene sempre pagato.',
      title: "Se accetto un pagamento fuori dall'app...",
    },
    question6: {
      answer1: "Resta uguale finché uso l'app",
      answer2: 'Sale quando conservo i miei clienti, rispondo in fretta e ricevo buone recensioni',
      explanation: 'Più alto è il tuo livello di accesso su Zelmo, più è probabile che i clienti vedano le tue offerte.',
      title: 'Il mio livello di accesso su Zelmo...',
    },
  },
  interactiveTutorialStep1: {
    tipBody: 'Un messaggio cordiale e un prezzo giusto aiutano i clienti a scegliere te.',
    tipCta: 'Capito!',
    tipTitle: 'Consiglio:',
    tutorialOffer: 'Opportunità del tutorial',
    rejectOfferDialog: {
      body: 'Puoi rifiutare le opportunità reali che non ti interessano, ma non quelle del tutorial',
      title: "Non puoi rifiutare l'opportunità del tutorial",
    },
    tutorialBanner: {
      body: "Questa è un'opportunità di esempio. Invia un'offerta per vedere come funziona.",
      cta: "Inviare un'offerta",
    },
  },
  interactiveTutorialStep1Completed: {
    Stepper: 'Passo {{count}} di {{total}} completato',
    title: 'Ottimo! La tua offerta è stata accettata',
  },
  interactiveTutorialStep2: {
    tipBody: "Controlla la data, l'ora e l'indirizzo prima di accettare un progetto.",
    tipCta: 'Capito!',
    tutorialProject: 'Progetto del tutorial',
    rejectProjectDialog: {
      body: 'Puoi rifiutare i progetti reali che non vanno bene per il tuo calendario, ma non quello del tutorial',
      title: 'Non puoi rifiutare il progetto del tutorial',
    },
  },
  interactiveTutorialStep2NotStarted: {
    bullet: 'Esaminare il progetto del tutorial e accettarlo',
    cta: 'Andare al progetto del tutorial',
  },
  interactiveTutorialStep2Started: {
    title: 'Ottimo! Hai accettato il progetto',
  },
  interactiveTutorialStep3: {
    askedToBeRemoved: {
      body: 'Nei progetti reali puoi chiedere di essere tolto/a se non puoi andarci, ma non nel progetto del tutorial.',
      title: 'Non puoi chiedere di essere tolto/a',
    },
  },
  interactiveTutorialStep3Completed: {
    bullet2: 'Il tuo cliente vede il rapporto e le tue foto',
    bullet3: 'Il pagamento viene inviato al tuo conto di pagamento',
    tipBody: "Le foto mostrano al cliente com'è bello il posto dopo il tuo lavoro.",
    tipCta: 'Capito!',
    title: 'Ben fatto! Hai completato il progetto',
  },
  interactiveTutorialStep3NotStarted: {
    bullet1: 'Iniziare il progetto quando arrivi',
    bullet2: 'Seguire la lista di controllo e aggiungere foto',
    bullet3: 'Contrassegnare il progetto come completato',
    cta: 'Iniziare il progetto del tutorial',
  },
  interactiveTutorialStep4Completed: {
    body: 'Sai fare offerte, accettare progetti e completarli. Ora trova il tuo primo cliente!',
    subtitle: 'Hai completato il tutorial',
    title: 'Congratulazioni {{cleanerName}}!',
  },
  interactiveTutorialStep4NotStarted: {
    body1: "Sei all'ultimo passo: <b>guarda il video dimostrativo</b> e completa il questionario!",
    body2: 'Guarda il video finale per ripassare ciò che hai imparato sul Marketplace di Zelmo',
    body3: 'Rispondi a sei brevi domande su ciò che hai imparato.',
    subtitle1: 'Guardare il video',
    subtitle2: 'Fare il questionario',
    title: 'Che cosa significa essere un addetto alle pulizie del Marketplace di Zelmo',
  },
  leavingInteractiveTutorialDialog: {
    body: 'Salveremo i tuoi progressi, così puoi tornare in qualsiasi momento.',
    cta1: 'Continuare',
    cta2: 'Uscire dal tutorial',
    title: 'Uscire dal tutorial?',
  },
};
