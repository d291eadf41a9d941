/*
 * Provides the German text of a COVID-19 safety course and its quiz, plus the prompts that ask
 * cleaners to take it. The data is a single constant without logic: covid19 holds the prompts, and
 * covid19CourseAndQuiz holds the introduction, the lessons and the questions. Lessons and
 * questions are linked only by their content, since the quiz asks about facts the lessons state.
 * No correct answer is marked here, and neither is a pass mark. The prompts differ in force: those
 * for bidding and for completing a project say the course is required, while nonMarketplaceBanner
 * only recommends it.
 */
import type { Texts } from '../texts';

/**
 * Change a lesson and its question together. For example, part3 teaches at least 20 seconds of
 * hand washing, which is option3 of step3, and part4 asks for new gloves per property, which is
 * option2 of step4. Keep each answer under its own option number, because swapping texts changes
 * what that key means. Steps 1, 5 and 6 have no options of their own, as they are statements to be
 * judged with the shared "Richtig" and "Falsch". Part 8 says to keep the surface wet, so the claim
 * in step6 about wiping at once is false. Leave {{link}} and {{link1}} intact, since they are
 * filled with link targets.
 */
export const covidCourse: Texts = {
  covid19: {
    completingProjectMessage: 'Du musst den Kurs zu COVID-19 und Sicherheit abschließen, bevor du ein Projekt abschließt.',
    covid19Course: 'Kurs zu COVID-19 und Sicherheit',
    marketplaceBanner: 'Du musst der COVID-19 Sicherheitsreinigung Informationskurs absolvieren, bevor du auf neue Arbeiten bietest.',
    marketplaceScreenMessage: 'Du musst den Kurs zu COVID-19 und Sicherheit abschließen, bevor du auf neue Arbeit bietest.',
    nonMarketplaceBanner: 'Wir empfehlen dir, den Kurs zu COVID-19 und Sicherheit noch heute abzuschließen.',
    takeTheCourse: 'Nehme den Kurs auf',
  },
  covid19CourseAndQuiz: {
    basedOnRecent:
      'Gäste und Gastgeber verlassen sich während der COVID-19-Pandemie darauf, dass du ihr Zuhause sicher hältst. Diese Richtlinien zeigen dir, wie du sie und dich selbst schützt.\n\nSie folgen den Empfehlungen von CDC und WHO für die Reinigung und Desinfektion von Wohnungen.',
    courseSubtitle: 'Kurs',
    haveYouAlready: 'Hast du den Kurs schon gelesen?',
    letYourCustomersKnow:
      'Zeige deinen Kunden, dass du sicher reinigst. Sobald du das Quiz bestehst, erscheint das Abzeichen "COVID-19-Kurs" neben deinem Namen.',
    notReady: 'Noch nicht fertig?',
    quizSubtitle: 'Quiz',
    startTheCourse: 'Kurs beginnen',
    startTheQuiz: 'Quiz machen',
    takeTheCourse: 'Kurs machen',
    takeTheQuiz: 'Quiz machen',
    title: 'Kurs zu COVID-19 und Sicherheit',
    courseParts: {
      part1: {
        description:
          'Bleib zu Hause, wenn du Fieber, Husten oder ein anderes Symptom hast. Sag deinen Kunden früh Bescheid, damit sie eine andere Reinigungskraft finden können.',
        title: 'Arbeite nicht, wenn du dich krank fühlst',
      },
      part2: {
        description: "Fieber, Husten und Atemnot sind am häufigsten. Hier ist die <a href='{{link}}'>vollständige Liste der Symptome</a>.",
        title: 'Kenne die Symptome',
      },
      part3: {
        description:
          "Nimm mindestens 20 Sekunden lang Seife und Wasser. Wasche sie, wenn du ankommst, wenn du deine Handschuhe ausziehst und bevor du gehst. Sieh dir an, <a href='{{link}}'>wie du deine Hände wäschst</a>.",
        title: 'Wasche dir oft die Hände',
      },
      part4: {
        description: 'Nimm für jede Unterkunft ein neues Paar und wirf es danach weg. Fass damit weder dein Gesicht noch dein Handy an.',
        title: 'Trage Einweghandschuhe',
      },
      part5: {
        description: 'Bedecke Nase und Mund, solange du in der Unterkunft bist.',
        title: 'Trage eine Maske\n',
      },
      part6: {
        description:
          "Wähle ein Mittel aus der <a href='{{link1}}'>Liste der zugelassenen Desinfektionsmittel</a>. Folge den Anweisungen auf dem Etikett und mische es nie mit einem anderen Mittel.",
        title: 'Verwende das richtige Desinfektionsmittel',
      },
      part7: {
        description:
          'Desinfektionsmittel wirken auf Schmutz schlecht. Reinige jede Oberfläche mit Wasser und Seife, bevor du sie desinfizierst.',
        title: 'Erst reinigen, dann desinfizieren',
      },
      part8: {
        description:
          'Halte die Oberfläche so lange feucht, wie es auf dem Etikett steht, und lass sie dann trocknen. Wenn du zu früh wischst, bleiben Keime zurück.',
        title: 'Lass das Desinfektionsmittel einwirken\n',
      },
      part9: {
        description: 'Türklinken, Lichtschalter, Wasserhähne, Fernbedienungen, Tische und Telefone brauchen am meisten Aufmerksamkeit.\n',
        title: 'Desinfiziere, was alle anfassen',
      },
      part10: {
        description: 'Öffne die Fenster, sobald du ankommst, und lass sie offen, während du arbeitest.',
        title: 'Lass frische Luft herein \n',
      },
      part11: {
        description:
          'Schüttle benutzte Bettwäsche und Handtücher nicht aus. Wasche sie so heiß, wie es der Stoff erlaubt, und trockne sie vollständig.',
        title: 'Geh vorsichtig mit der Wäsche um',
      },
      part12: {
        description: 'Verschließe die Beutel, bevor du sie hinausträgst, und nimm für jeden Mülleimer einen neuen Beutel.\n',
        title: 'Bring den Müll sicher hinaus',
      },
      part13: {
        description: 'Arbeite, wenn niemand in der Unterkunft ist. Wenn jemand da ist, halte mindestens 2 Meter Abstand.',
        title: 'Halte Abstand\n',
      },
      part14: {
        description: 'Desinfiziere deine Arbeitsgeräte zwischen zwei Unterkünften. Zieh dich zu Hause um und wasche deine Kleidung.',
        title: 'Halte Arbeitsgeräte und Kleidung sauber',
      },
    },
    quizSteps: {
      allOfTheAbove: 'Alle oben genannten',
      false: 'Falsch',
      true: 'Richtig',
      step1: {
        question: 'Mit leichtem Fieber kannst du reinigen, wenn du eine Maske trägst.',
      },
      step2: {
        option1: 'Fieber',
        option2: 'Husten',
        option3: 'Atemnot',
        option4: 'Juckende Füße',
        option5: 'Hunger',
        question: 'Welche davon sind häufige Symptome von COVID-19?',
      },
      step3: {
        option1: '5 Sekunden',
        option2: '10 Sekunden',
        option3: 'Mindestens 20 Sekunden',
        option4: 'Mindestens 5 Minuten',
        question: 'Wie lange solltest du dir die Hände waschen?',
      },
      step4: {
        option1: 'Für jedes Zimmer',
        option2: 'Für jede Unterkunft',
        option3: 'Einmal pro Woche',
        option4: 'Nur wenn die alten reißen',
        question: 'Wann brauchst du ein neues Paar Einweghandschuhe?',
      },
      step5: {
        question: 'Du solltest eine Oberfläche mit Wasser und Seife reinigen, bevor du sie desinfizierst.',
      },
      step6: {
        question: 'Ein Desinfektionsmittel wirkt am besten, wenn du es sofort abwischst.',
      },
      step7: {
        option1: 'Zwei Desinfektionsmittel mischen',
        option2: 'Den Anweisungen auf dem Etikett folgen',
        option3: 'So wenig wie möglich nehmen',
        option4: 'Heißes Wasser dazugeben',
        question: 'Wie wirkt ein Desinfektionsmittel am besten?',
      },
      step8: {
        option1: 'Türklinken',
        option2: 'Lichtschalter',
        option3: 'Wasserhähne',
        option4: 'Fernbedienungen',
        option5: 'Tische \n',
        option6: 'Alle oben genannten',
        question: 'Welche Oberflächen solltest du nach jedem Aufenthalt desinfizieren?',
      },
      step9: {
        option1: 'Aus dem Fenster schütteln',
        option2: 'So heiß waschen, wie es der Stoff erlaubt',
        option3: 'Eine Stunde lüften',
        option4: 'Mit Parfüm besprühen',
        option5: 'Für die nächsten Gäste liegen lassen',
        question: 'Was solltest du mit benutzter Bettwäsche und Handtüchern machen?\n',
      },
    },
  },
};
