/*
 * Supplies the German wording of a guided tutorial that takes a cleaner from a sample bid through
 * a sample project to a final quiz. It is pure data: the key names carry the progress, with step
 * numbers 1 to 4 and suffixes such as NotStarted, Started and Completed, and nothing here decides
 * which state applies. The states are not uniform, so code cannot assume that a step has the same
 * keys as its neighbour. For example, the not-started text of step 1 sits inside
 * interactiveTutorialLanding, while those of steps 2 to 4 are top-level entries.
 */
import type { Texts } from '../texts';

/**
 * The quiz does not mark which answer is right; only the explanation shows it. Judged by those
 * texts, the right one is answer1 in questions 1, 3 and 5 and answer2 in questions 2, 4 and 6, so
 * swapping two answers changes the meaning of their keys. Titles ending in '...' are finished by
 * the answer. The step 4 text body3 promises six questions, matching question1 to question6, so
 * change both together. Keys are case-sensitive: Stepper in interactiveTutorialStep1Completed
 * differs from stepper in step1NotStarted. With count 1 and total 4, the former reads 'Schritt 1
 * von 4 Erledigt'.
 */
export const interactiveTutorial: Texts = {
  interactiveTutorialErrorVideoNotWatched: 'Hey! Du bist bereit loszulegen - sieh dir nur vorher das Video an!',
  interactiveTutorialVideoWatchedCompleted: 'Ich habe das Video gesehen',
  interactiveTutorial: {
    confirmationVideoWatched: 'Ich habe das Video gesehen',
    errorVideoNotWatched: 'Hey! Bevor es losgeht, sieh dir bitte zuerst das Video an!',
  },
  interactiveTutorialChecklist: {
    item1: 'Tippe auf diesen Artikel, um ihn abzuhaken.',
    item2: 'Dieser Artikel braucht ein Foto. Mach eins und hake den Artikel dann ab.',
  },
  interactiveTutorialIntroScreen: {
    body1: 'Sieh dir vor dem Tutorial dieses kurze Einführungsvideo zum Zelmo Marketplace an',
    bullet1Subtitle: 'Kurze Videos zeigen dir jeden Schritt, vom ersten Gebot bis zur Auszahlung.',
    bullet1Title: 'Ansehen und lernen',
    bullet2Subtitle: 'Probiere jeden Schritt mit einem Beispielangebot und einem Beispielprojekt aus.',
    bullet2Title: 'Übung macht den Meister',
    subtitle: 'Was dich erwartet',
    title: 'Willkommen beim Tutorial',
  },
  interactiveTutorialInventory: {
    item1: 'Geschätzter Artikel (z. B. Shampoo). Wähle eine Menge, indem du rechts auf den Pfeil tippst. ',
    item2: 'Gezählter Artikel (z. B. Handtücher). Gib ein, wie viele es gibt. ',
  },
  interactiveTutorialLanding: {
    step1SendingYourBid: 'Dein Gebot senden',
    step1NotStarted: {
      body1: '<b>Sieh dir das Demo-Video an</b> und setze dann um, was du gelernt hast!',
      bullet1: 'Lies die Angebotsdetails',
      bullet2: 'Lege deinen Preis fest',
      bullet3: 'Sende dein Gebot mit einer Nachricht',
      cta: 'Zum Tutorial-Angebot',
      stepper: 'Schritt {{count}} von {{total}} ',
      subtitle: 'In diesem Schritt wirst du:',
      title: 'Angebote und Gebote',
    },
  },
  interactiveTutorialNoWelcomeCallVersion: {
    body: 'Lerne, wie du bietest, ein Projekt annimmst und es abschließt. Es dauert nur ein paar Minuten.',
    cta: 'Tutorial starten',
  },
  interactiveTutorialQuiz: {
    clarification: 'Warum?',
    completeCta: 'Quiz abschließen ',
    questionNumber: 'Frage {{count}} von {{total}}',
    right: 'Richtig!',
    title: 'Quiz',
    wrong: 'Nicht ganz',
    question1: {
      answer1: 'Alle Reinigungen, die der Kunde in der Unterkunft braucht',
      answer2: 'Nur eine Reinigung',
      explanation: 'Ein Gebot ist der Beginn regelmäßiger Arbeit. Dein Preis gilt jedes Mal, wenn die Unterkunft gereinigt werden muss.',
      title: 'Wenn du ein Gebot sendest, bietest du auf:',
    },
    question2: {
      answer1: 'Kann ich abwarten, ob ein besseres Angebot kommt',
      answer2: 'Sollte ich bereit sein, die Projekte des Kunden anzunehmen',
      explanation:
        'Ein angenommenes Gebot verbindet dich mit dem Kunden, der jetzt auf dich zählt. Nimm die Projekte an, die du machen kannst, und lehne die anderen früh ab.',
      title: 'Wenn ein Kunde mein Gebot annimmt...',
    },
    question3: {
      answer1: 'Wenn der Kunde dem neuen Preis zustimmt',
      answer2: 'Jederzeit, ohne es dem Kunden zu sagen',
      explanation: 'Du kannst in der App eine Preisänderung anfragen. Der neue Preis gilt, sobald dein Kunde ihn annimmt.',
      title: 'Wenn mein Gebot angenommen wurde, kann ich meinen Preis ändern...',
    },
    question4: {
      answer1: 'Bar, in der Unterkunft',
      answer2: 'Über die Zelmo-App, auf mein Auszahlungskonto',
      explanation: 'Wenn du ein Projekt als abgeschlossen markierst, wird der Kunde belastet, und deine Auszahlung ist unterwegs.',
      title: 'Wenn ich ein Projekt abgeschlossen habe, werde ich bezahlt...',
    },
    question5: {
      answer1: 'Kann ich aus dem Zelmo Marketplace ausgeschlossen werden',
      answer2: 'Passiert nichts, das geht nur den Kunden und mich etwas an',
      explanation:
        'Arbeit außerhalb der Plattform verstößt gegen unsere Nutzungsbedingungen. Zahlungen in der App schützen auch dich: Du wirst immer für deine Arbeit bezahlt.',
      title: 'Wenn ich eine Zahlung außerhalb der App annehme...',
    },
    question6: {
      answer1: 'Bleibt gleich, solange ich die Zelmo-App nutze',
      answer2: 'Steigt, wenn ich meine Kunden behalte, schnell antworte und gute Bewertungen bekomme',
      explanation: 'Je höher deine Zugangsstufe, desto eher sehen Kunden deine Gebote.',
      title: 'Meine Zugangsstufe...',
    },
  },
  interactiveTutorialStep1: {
    snackAlert: 'Dein Tutorial-Gebot wurde gesendet!',
    tipBody: 'Eine freundliche Nachricht und ein fairer Preis helfen Kunden, sich für dich zu entscheiden.',
    tipCta: 'Alles klar!',
    tipTitle: 'Tipp:',
    tutorialOffer: 'Tutorial-Angebot',
    rejectOfferDialog: {
      body: 'Echte Angebote kannst du ablehnen, wenn du kein Interesse hast. Tutorial-Angebote lassen sich nicht ablehnen',
      title: 'Du kannst das Tutorial-Angebot nicht ablehnen',
    },
    tutorialBanner: {
      body: 'Das ist ein Beispielangebot. Sende ein Gebot, um zu sehen, wie es funktioniert.',
      cta: 'Gebot senden',
    },
  },
  interactiveTutorialStep1Completed: {
    Stepper: 'Schritt {{count}} von {{total}} Erledigt',
    title: 'Toll! Dein Gebot wurde angenommen',
  },
  interactiveTutorialStep2: {
    tipBody: 'Prüfe Datum, Uhrzeit und Adresse, bevor du ein Projekt annimmst.',
    tipCta: 'Alles klar!',
    tutorialProject: 'Tutorial-Projekt',
    rejectProjectDialog: {
      body: 'Echte Projekte kannst du ablehnen, wenn sie nicht in deinen Terminplan passen. Das Tutorial-Projekt lässt sich nicht ablehnen',
      title: 'Du kannst das Tutorial-Projekt nicht ablehnen',
    },
  },
  interactiveTutorialStep2Completed: {
    bullet1: 'Deine angenommenen Projekte findest du in deinem Terminplan',
    bullet2: 'Chatte mit deinem Kunden, wenn du Fragen hast',
  },
  interactiveTutorialStep2NotStarted: {
    bullet: 'Sieh dir das Tutorial-Projekt an und nimm es an',
    cta: 'Zum Tutorial-Projekt',
  },
  interactiveTutorialStep2Started: {
    title: 'Toll! Du hast das Projekt angenommen',
  },
  interactiveTutorialStep3: {
    askedToBeRemoved: {
      body: 'Bei echten Projekten kannst du um Entfernung bitten, wenn du es nicht schaffst. Aus dem Tutorial-Projekt kannst du nicht entfernt werden.',
      title: 'Du kannst nicht um Entfernung bitten',
    },
  },
  interactiveTutorialStep3Completed: {
    bullet2: 'Dein Kunde sieht den Bericht und deine Fotos',
    bullet3: 'Deine Auszahlung geht auf dein Auszahlungskonto',
    tipBody: 'Fotos zeigen deinem Kunden, wie gut es nach deiner Arbeit aussieht.',
    tipCta: 'Alles klar!',
    title: 'Gut gemacht! Du hast das Projekt abgeschlossen',
  },
  interactiveTutorialStep3NotStarted: {
    bullet1: 'Beginne das Projekt, wenn du ankommst',
    bullet2: 'Folge der Checkliste und füge Fotos hinzu',
    bullet3: 'Markiere das Projekt als abgeschlossen',
    cta: 'Tutorial-Projekt beginnen',
  },
  interactiveTutorialStep4Completed: {
    body: 'Du weißt jetzt, wie du bietest, Projekte annimmst und sie abschließt. Finde deinen ersten Kunden!',
    subtitle: 'Du hast das Tutorial abgeschlossen',
    title: 'Glückwunsch {{cleanerName}}!',
  },
  interactiveTutorialStep4NotStarted: {
    body1: 'Das ist der letzte Schritt: <b>Sieh dir das Demo-Video an</b> und mach das Quiz!',
    body2: 'Sieh dir zum Abschluss das letzte Video über den Zelmo Marketplace an',
    body3: 'Beantworte sechs kurze Fragen zu dem, was du gelernt hast.',
    subtitle1: 'Video ansehen',
    subtitle2: 'Quiz machen',
    title: 'Was es bedeutet, eine Zelmo Marketplace-Reinigungskraft zu sein',
  },
  leavingInteractiveTutorialDialog: {
    body: 'Wir speichern deinen Fortschritt. Du kannst jederzeit zurückkommen.',
    cta1: 'Weitermachen',
    cta2: 'Tutorial verlassen',
    title: 'Tutorial verlassen?',
  },
};
