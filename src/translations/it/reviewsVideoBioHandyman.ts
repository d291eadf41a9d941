/*
 * Supplies the Italian texts for video biographies, marketplace reviews and the replies to them,
 * star ratings with their tags, and the `mendova` maintenance services. The object is plain data:
 * a text is found by joining the segments on the way to it with dots, so 'Video biografia' is
 * `videoBio.profileSection.title` within this object. Names in `{{...}}` or `%{...}` mark where a
 * value from the caller goes, and `<b>` and `<br>` are markup inside the text. The same paths
 * serve as the key in calls of `t` and in the comparison with the English table, so a text can be
 * reworded freely but a path cannot.
 */
import type { Texts } from '../texts';

/**
 * Keys are matched letter for letter, so `maxLenght` and `minumumRate` must keep their spelling:
 * for a compared table, a renamed key counts as both missing and added. Placeholder names must
 * equal the English ones, though their order may change. `MMM, YYYY` in
 * `replyToUpdatedReviews.step2.byAHost` is no placeholder to the tests, so an edit there has to
 * preserve it by hand. Tags may not be nested: `<b>...</b><br>...` passes the check for closed
 * tags, but a `<br>` inside the `<b>` would fail it. Keys such as `'1Stars'` need their quotes
 * because an identifier cannot begin with a digit.
 */
export const reviewsVideoBioHandyman: Texts = {
  removeVideoBioModal: {
    ctaRemoveVideo: 'Rimuovere il video',
    description: 'Se rimuovi questo video, non sarà più visibile nel tuo profilo del Marketplace. Potrai crearne uno nuovo più tardi.',
    successMessage: 'La tua video biografia è stata rimossa dal profilo.',
    title: 'Vuoi davvero rimuovere la video biografia dal tuo profilo?',
  },
  videoBio: {
    createVideoModal: {
      title: '<b>Il nostro team controlla la tua video biografia.</b><br>I video che non rispettano le regole saranno rifiutati.',
      rules: {
        contactInfo: 'Nessuna informazione di contatto.',
        footer: 'Le video biografie si registrano con VideoAsk: ti consigliamo di farlo dal cellulare.',
        logo: 'Nessun testo o logo.',
        maxLenght: 'Video di 2 minuti al massimo',
        neckUp: 'Solo dalla vita in su.',
      },
    },
    profileSection: {
      description: 'Trova più clienti con un breve video in cui presenti te e il tuo lavoro.',
      title: 'Video biografia',
      infoText: {
        onReview: 'Il tuo video è in fase di revisione.',
        processed: 'Il tuo video è in elaborazione. Ti avviseremo quando è pronto.',
        submitForReview: 'Prima di apparire sul tuo profilo, il video deve essere inviato al nostro team per la revisione.',
      },
    },
    rejectedReason: {
      businessContactInfo: "Il tuo video mostra dati dell'azienda o di contatto.",
      cutOff: 'Il tuo video si interrompe prima della fine.',
      differentPerson: 'La persona nel video non è quella della foto del profilo.',
      multiplePeople: 'Il tuo video mostra più di una persona.',
      tooDark: 'Il tuo video è troppo scuro.',
      tooLong: 'Il tuo video è troppo lungo.',
    },
  },
  marketplaceReviews: {
    byAHost: 'Host di case vacanza a {{city}}, {{state}}',
    cleanerReviews: 'Recensioni di %{name}',
    dateLeastRecent: 'Data (prima le meno recenti)',
    dateMostRecent: 'Data (prima le più recenti)',
    filter: 'Filtrare',
    filterBy: 'Filtrare per:',
    resetFilter: 'Azzerare il filtro',
    sortBy: 'Ordinare per:',
  },
  replyToReviews: {
    bannerTitle: 'La tua risposta è stata inviata. Sarà visibile se il nostro team la approva.',
    cleanerReply: "Risposta dell'addetto alle pulizie",
    inputTitle: 'Rispondere a questa recensione',
    pendingTitle: 'La tua risposta (in attesa di approvazione)',
    placeholder: 'Lasciare un messaggio',
    title: 'Rispondere alla recensione',
    yourReply: 'La tua risposta',
    confirmation: {
      subtext: "Una volta inviata, non puoi modificarla né inviarne un'altra.",
      title: 'Vuoi davvero inviare la tua risposta?',
    },
    popUp: {
      text: "La tua risposta sarà visibile sul tuo profilo dopo l'approvazione del nostro team. <b>Una volta inviata, non puoi modificarla né inviarne un'altra</b>.",
      title: 'Rispondere alla recensione',
    },
    visibleIfApproved: {
      infoText: 'La tua risposta sarà visibile se il nostro team la approva.',
    },
  },
  replyToUpdatedReviews: {
    areYouSureModal: {
      description:
        "Una volta inviata, non puoi modificare la risposta né inviarne un'altra. Sarà visibile sul tuo profilo dopo l'approvazione del nostro team.",
    },
    step1: {
      newReview: 'Nuova recensione:',
      previousReview: 'Recensione precedente:',
      title: 'Questo cliente ha aggiornato la sua recensione',
    },
    step2: {
      byAHost: 'Di un host a {{cityState}} - MMM, YYYY',
      newReview: 'Nuova recensione:',
      replyInput: 'Rispondere a questa recensione',
    },
  },
  teammateReviews: {
    '1Stars': '1 stella',
    '1StarsFilter': 'Recensioni da 1 stella',
    '2Stars': '2 stelle',
    '2StarsFilter': 'Recensioni da 2 stelle',
    '3Stars': '3 stelle',
    '3StarsFilter': 'Recensioni da 3 stelle',
    '4Stars': '4 stelle',
    '4StarsFilter': 'Recensioni da 4 stelle',
    '5Stars': '5 stelle',
    '5StarsFilter': 'Recensioni da 5 stelle',
    myReviews: 'Le mie recensioni',
    ratingTags: {
      careful: 'Attento/a',
      categoryNegative: 'Negative',
      categoryPositive: 'Positive',
      detailOriented: 'Cura i dettagli',
      didntFollowInstructions: 'Non ha seguito le istruzioni',
      late: 'In ritardo',
      noShow: 'Non si è presentato/a',
      onTime: 'Puntuale',
      polite: 'Gentile',
      professional: 'Professionale',
      responsive: 'Risponde in fretta',
      rude: 'Scortese',
      sloppy: 'Trascurato/a',
      thorough: 'Accurato/a',
      unprofessional: 'Poco professionale',
      unresponsive: 'Non risponde',
    },
  },
  mendova: {
    dashboardModal: {
      checkbox: 'Non mostrare più questo messaggio',
      continueCta: 'Continuare',
      description:
        'Gli host hanno bisogno anche di aiuto con riparazioni, piscine e giardini. Aggiungi al tuo profilo i servizi di manutenzione di Mendova e ottieni più lavoro.',
    },
    onboardingWizard: {
      errorModal: 'Seleziona almeno un servizio',
      leaveFlowModal: {
        body: 'Le tue informazioni non saranno salvate.',
        leaveCta: 'Sì, uscire',
        title: 'Uscire da questa pagina?',
      },
      step1: {
        nextCta: 'Avanti: Imposta le tue tariffe',
        subtitle: 'Seleziona tutte le voci che ti riguardano.',
        title: 'Quali servizi offri?',
        service1: {
          body: 'Sistemare porte, mensole, serrature e altre piccole cose in casa.',
          title: 'Piccole riparazioni',
        },
        service2: {
          body: 'Fermare perdite, liberare scarichi e sostituire rubinetti.',
          title: 'Piccoli lavori idraulici',
        },
        service3: {
          body: 'Cambiare i filtri e mantenere in buono stato riscaldamento e aria condizionata.',
          title: 'Sostituzione dei filtri o manutenzione del clima',
        },
        service4: {
          body: 'Scoprire perché un elettrodomestico non funziona e ripararlo.',
          title: 'Riparazione di elettrodomestici',
        },
        service5: {
          body: "Tagliare l'erba, potare e tenere in ordine il giardino.",
          title: 'Giardinaggio',
        },
        service6: {
          body: "Pulire la piscina e mantenere l'acqua limpida e sicura.",
          title: 'Manutenzione della piscina',
        },
        service7: {
          body: 'Imbiancare stanze e coprire segni e graffi.',
          title: 'Imbiancatura e ritocchi',
        },
        service8: {
          body: 'Tenere lontani formiche, scarafaggi e altri insetti.',
          title: 'Disinfestazione',
        },
      },
      step2: {
        infoText: 'I progetti di Mendova sono pagati a ore, con un importo minimo per progetto indipendente dalla durata',
        minimumRateError: 'Il prezzo deve essere almeno {{currency}}{{price}}',
        minumumRate: 'Tariffa minima per progetto*',
        rateError: 'Inserisci una tariffa',
        submitCta: 'Salvare le mie tariffe',
        subtitle: 'Puoi cambiarle in qualsiasi momento.',
        title: 'Imposta le tue tariffe',
      },
      step3: {
        bulletPoint1: 'Gli host della tua zona possono trovarti per lavori di manutenzione.',
        bulletPoint2: 'Ti avviseremo quando arriva una nuova richiesta.',
        title: 'Tutto pronto!',
      },
      step4: {
        fieldTitle: 'I tuoi lavori di manutenzione',
        successMessage: 'La tua biografia è stata aggiornata!',
        title: 'Aggiorna la tua biografia',
        updateCta: 'Aggiornare la biografia',
        ideaCard: {
          body: 'Racconta agli host da quanto fai questo lavoro, quali riparazioni ti riescono meglio e quali attrezzi porti.',
          title: "Ti serve un'idea?",
        },
      },
    },
    teasingModal: {
      addCta: 'Aggiungere servizi di manutenzione',
      body: 'Sai riparare un rubinetto che perde o imbiancare una parete? Offrilo agli host della tua zona e guadagna di più.',
      header: 'Manutentore tuttofare',
      title: 'Non solo pulizie, con Mendova',
    },
    updateRatesModal: {
      infoText: 'La nuova tariffa non si applica ai progetti già accettati',
      successMessage: 'Le tue tariffe sono state aggiornate!',
      title: 'Aggiorna le tue tariffe',
    },
    profileSection: {
      rentalRates: {
        title: 'Tariffe da manutentore tuttofare',
        updateCta: 'Aggiornare le tariffe',
      },
    },
  },
};
