/*
 * Holds the Italian wording for a COVID-19 cleaning course, from the prompts that send a cleaner
 * to it through to the quiz that closes it. The prompts under covid19 vary in force: the
 * marketplace and project messages say the course must be finished first, while
 * nonMarketplaceBanner only recommends it. Under covid19CourseAndQuiz the numbered parts teach one
 * rule apiece and the numbered quiz steps ask about those rules, so the two sets have to agree.
 * The module is plain data with no logic, and its type-only import is erased at build time,
 * leaving no runtime dependency.
 */
import type { Texts } from '../texts';

/**
 * Quiz wording leans on the lessons, so change both together: step3 offers "Almeno 20 secondi"
 * because part3 teaches 20 seconds, step6 turns part8's advice on drying around, and step9's
 * option2 repeats part11. Steps 1, 5 and 6 hold only a statement to judge and no options of their
 * own; the shared true and false labels fit them. Step8's option6 means "all the previous
 * answers", so it must stay after the five surfaces. No entry marks the right option. Keep
 * {{link}} and {{link1}} spelled exactly, inside single-quoted href values; the strings around
 * them use double quotes for that reason.
 */
export const covidCourse: Texts = {
  covid19: {
    completingProjectMessage: 'Devi completare il corso di formazione e sicurezza COVID-19 prima di completare un progetto.',
    covid19Course: 'Corso di formazione e sicurezza COVID-19',
    marketplaceBanner: 'Devi completare il corso di formazione e sicurezza COVID-19 prima di fare offerte per nuovi lavori.',
    marketplaceScreenMessage: 'Devi completare il corso di formazione e sicurezza COVID-19 prima di fare offerte per nuovi lavori.',
    nonMarketplaceBanner: 'Ti consigliamo di completare oggi il corso di formazione e sicurezza COVID-19.',
    takeTheCourse: 'Fare il corso',
  },
  covid19CourseAndQuiz: {
    basedOnRecent:
      "Ospiti e host contano su di te per la sicurezza delle case durante l'epidemia di COVID-19. Queste linee guida ti mostrano come proteggere loro e te.\n\nSeguono le raccomandazioni di CDC e OMS per la pulizia e la disinfezione delle case.",
    courseSubtitle: 'Corso',
    haveYouAlready: 'Hai già letto il corso?',
    letYourCustomersKnow:
      'Fai sapere ai clienti che pulisci in sicurezza. Quando superi il questionario, il distintivo "Corso COVID-19" appare accanto al tuo nome.',
    notReady: 'Non sei ancora pronto/a? Leggi prima il corso.',
    quizSubtitle: 'Questionario',
    startTheCourse: 'Iniziare il corso',
    startTheQuiz: 'Iniziare il questionario',
    takeTheCourse: 'Fare il corso',
    takeTheQuiz: 'Fare il questionario',
    title: 'Corso di formazione e sicurezza COVID-19',
    courseParts: {
      part1: {
        description:
          'Resta a casa se hai febbre, tosse o altri sintomi. Avvisa presto i clienti, così possono trovare un altro addetto alle pulizie.',
        title: 'Non lavorare se non stai bene',
      },
      part2: {
        description: "I più comuni sono febbre, tosse e respiro corto. Ecco l'<a href='{{link}}'>elenco completo dei sintomi</a>.",
        title: 'Conosci i sintomi',
      },
      part3: {
        description:
          "Usa acqua e sapone per almeno 20 secondi. Lavale quando arrivi, dopo esserti tolto/a i guanti e prima di andare via. Guarda <a href='{{link}}'>come lavarsi le mani</a>.",
        title: 'Lavati spesso le mani',
      },
      part4: {
        description: 'Usa un paio nuovo per ogni casa e buttalo quando hai finito. Non toccarti il viso o il telefono con i guanti.',
        title: 'Usa guanti monouso',
      },
      part5: {
        description: 'Copri naso e bocca per tutto il tempo in cui sei in casa.',
        title: 'Porta la mascherina',
      },
      part6: {
        description:
          "Scegli un prodotto dall'<a href='{{link1}}'>elenco dei disinfettanti registrati</a>. Segui le istruzioni dell'etichetta e non mescolarlo mai con un altro prodotto.",
        title: 'Usa il disinfettante giusto',
      },
      part7: {
        description: 'I disinfettanti funzionano male sullo sporco. Pulisci ogni superficie con acqua e sapone prima di disinfettarla.',
        title: 'Prima pulisci, poi disinfetta',
      },
      part8: {
        description:
          "Tieni la superficie bagnata per il tempo indicato sull'etichetta, poi lasciala asciugare. Se la asciughi troppo presto, restano i germi.",
        title: 'Lascia agire il disinfettante',
      },
      part9: {
        description: 'Maniglie, interruttori, rubinetti, telecomandi, tavoli e telefoni richiedono più attenzione.',
        title: 'Disinfetta ciò che tutti toccano',
      },
      part10: {
        description: 'Apri le finestre appena arrivi e lasciale aperte mentre lavori.',
        title: 'Fai entrare aria fresca',
      },
      part11: {
        description:
          'Non scuotere lenzuola e asciugamani usati. Lavali alla temperatura più alta che il tessuto permette e asciugali del tutto.',
        title: 'Tratta la biancheria con cura',
      },
      part12: {
        description: 'Chiudi i sacchi prima di portarli fuori e metti un sacco nuovo in ogni cestino.',
        title: 'Porta via la spazzatura in sicurezza',
      },
      part13: {
        description: "Lavora quando la casa è vuota. Se c'è qualcuno, resta ad almeno 2 metri di distanza.",
        title: 'Mantieni le distanze',
      },
      part14: {
        description: "Disinfetta gli attrezzi tra una casa e l'altra. Quando torni a casa, cambiati e lava i vestiti.",
        title: 'Tieni puliti attrezzi e vestiti',
      },
    },
    quizSteps: {
      allOfTheAbove: 'Tutte le risposte precedenti',
      false: 'Falso',
      true: 'Vero',
      step1: {
        question: "Puoi fare pulizie con un po' di febbre se porti la mascherina.",
      },
      step2: {
        option1: 'Febbre',
        option2: 'Tosse',
        option3: 'Respiro corto',
        option4: 'Prurito ai piedi',
        option5: 'Fame',
        question: 'Quali di questi sono sintomi comuni del COVID-19?',
      },
      step3: {
        option1: '5 secondi',
        option2: '10 secondi',
        option3: 'Almeno 20 secondi',
        option4: 'Almeno 5 minuti',
        question: 'Per quanto tempo devi lavarti le mani?',
      },
      step4: {
        option1: 'Per ogni stanza',
        option2: 'Per ogni casa',
        option3: 'Una volta alla settimana',
        option4: 'Solo quando quelli vecchi si rompono',
        question: 'Quando ti serve un nuovo paio di guanti monouso?',
      },
      step5: {
        question: 'Devi pulire una superficie con acqua e sapone prima di disinfettarla.',
      },
      step6: {
        question: 'Un disinfettante funziona meglio se lo asciughi subito.',
      },
      step7: {
        option1: 'Mescolare due disinfettanti',
        option2: "Seguire le istruzioni dell'etichetta",
        option3: 'Usarne il meno possibile',
        option4: 'Aggiungere acqua calda',
        question: 'Come ottieni il miglior risultato da un disinfettante?',
      },
      step8: {
        option1: 'Maniglie',
        option2: 'Interruttori',
        option3: 'Rubinetti',
        option4: 'Telecomandi',
        option5: 'Tavoli',
        option6: 'Tutte le risposte precedenti',
        question: 'Quali superfici devi disinfettare dopo ogni soggiorno?',
      },
      step9: {
        option1: 'Scuoterli fuori dalla finestra',
        option2: 'Lavarli alla temperatura più alta che il tessuto permette',
        option3: "Lasciarli all'aria per un'ora",
        option4: 'Spruzzarli di profumo',
        option5: 'Lasciarli per i prossimi ospiti',
        question: 'Che cosa devi fare con lenzuola e asciugamani usati?',
      },
    },
  },
};
