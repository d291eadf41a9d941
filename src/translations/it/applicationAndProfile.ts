/*
 * Holds the Italian texts for joining and using the Marketplace: the application, account setup,
 * background check, calls, bidding requirements, and the profile with its levels, badges and
 * photos. It is pure data with no logic: nested groups end in strings, and a text is found by its
 * path of keys, so marketplaceApplicationSetup.status.completed gives "Completato". The strings
 * are templates, not finished output. Markers such as {{date}}, tags such as <b> and line breaks
 * written as \n stay in them untouched, so filling in values and rendering the markup is left to
 * the code that displays them.
 */
import type { Texts } from '../texts';

/**
 * Keys and marker names are the contract with callers, so translate only the values: in "Passo
 * {{number}} completato" the word number must stay. Keys are case-sensitive, which makes
 * accountSetUp and accountSetup two separate groups. Some texts exist both whole and split, and
 * should change together: in modalRulesToCreateGreatBio, entry 2 is entries 3 and 4 joined, with
 * bold tags added. The dateFormat values are patterns, not prose. If this table is a part given to
 * inParts, the first part owning a top-level key supplies its whole group; groups are not merged,
 * so keep top-level keys unique across parts.
 */
export const applicationAndProfile: Texts = {
  bio: 'Biografia',
  blockProfileUpdate:
    'Non puoi modificare le tue informazioni personali perché la tua candidatura al Marketplace è in corso.\nQuando avrai completato tutti i passi necessari, potrai tornare ad aggiornarle.',
  snnInfoLink: 'Ti serve per lavorare su Zelmo: te lo chiederemo più avanti.',
  snnQuestion: 'Hai un SSN, un ITIN o un EIN?',
  marketplaceApplication: {
    addReferenceStep: {
      defaultRequestMessage:
        'Ciao, mi sto candidando per il Marketplace di Zelmo per addetti alle pulizie, che può aiutarmi a trovare lavoro nelle case vacanza e a far crescere la mia attività. Potresti darmi una referenza per il mio lavoro? È molto veloce e te ne sarei grato/a. Grazie!',
    },
    cantAcceptYourApplicationNow: {
      text: 'Al momento abbiamo raggiunto il limite di nuovi addetti alle pulizie nella tua zona. Ti contatteremo per e-mail quando ne avremo bisogno di altri.',
      title: 'Al momento non possiamo accettare la tua candidatura al Marketplace.',
    },
  },
  marketplaceApplicationFlow: {
    profileStep: {
      nextButtons: {
        step1: {
          descriptionOfYourself: 'Avanti: Descrizione di te',
        },
        step2: {
          businessInformation: "Avanti: Informazioni sull'azienda",
        },
        step3: {
          photoId: "Avanti: Documento d'identità",
        },
        step4: {
          personalInformation: 'Avanti: Informazioni personali',
        },
        step5: {
          profilePicture: 'Avanti: Foto del profilo',
        },
      },
    },
  },
  marketplaceApplicationSetup: {
    additionalReferenceRequest: 'Ci servono altre referenze per esaminare la tua candidatura.',
    bioFieldPlaceholder: 'Fai subito una buona impressione con una descrizione professionale!',
    congratsDescription:
      'Il tuo account è pronto per ricevere opportunità: appariranno presto nella sezione Opportunità del Marketplace.\nBuona fortuna!',
    later: 'Più tardi',
    title: 'Marketplace di Zelmo',
    afterWorkReferences: {
      addAReference: 'Aggiungere una referenza',
      description: 'Almeno una referenza deve rispondere, altrimenti la tua candidatura non sarà esaminata.',
      notRequested: 'Non hai ancora richiesto referenze.',
      oneReference: 'Ti serve almeno 1 referenza.',
      oneReferenceRequired: 'Basta una referenza, ma se ne invii di più hai più possibilità di essere accettato/a.',
      reminder: 'Hai inviato un promemoria a {{name}}!',
      requestFinished: 'Referenze che hanno risposto: {{number}}',
      subTitle: 'In attesa delle risposte',
      title: 'Referenze',
      waiting_responses: 'In attesa di risposta',
      youHave: 'Hai inviato 1 richiesta di referenza',
      youHavePlural: 'Hai inviato {{quantity}} richieste di referenza.',
    },
    applicationDenied: {
      applicationDeferred: 'La tua candidatura è stata rinviata',
      reachedTheLimit:
        'Al momento abbiamo raggiunto il limite di nuovi addetti alle pulizie nella tua zona. Ti contatteremo per e-mail quando ne avremo bisogno di altri.',
    },
    applicationReview: {
      description: 'Il nostro team esaminerà le tue referenze e ti comunicherà il risultato.',
      reviewRevisionRequest: 'Aggiungi altre referenze che possano confermare la tua esperienza nella pulizia di case vacanza.',
      subTitle: 'In sospeso',
      title: 'Esame della candidatura',
    },
    callScheduledModal: {
      youScheduled: 'Hai fissato una chiamata per il {{date}} alle {{time}}.',
    },
    cleaningExperience: {
      description: 'Raccontaci la tua esperienza nella pulizia di case vacanza.',
      haveYouCleanedVacationRentalsBefore: 'Hai già pulito case vacanza?',
      title: 'Esperienza nelle pulizie',
      yearsOfExperience: 'Anni di esperienza',
    },
    errors: {
      contactRequired: 'Il contatto è obbligatorio',
      nameRequired: 'Il nome è obbligatorio',
    },
    profile: {
      description: 'Aggiungi una foto, una breve biografia e le tue informazioni personali.',
      descriptionv2: 'Presentati ai tuoi futuri clienti.',
      title: 'Profilo',
      beforeYouStartModal: {
        bulletPoint1: '1. Una tua foto, da usare come foto del profilo.',
        bulletPoint2:
          '2. Una biografia di circa 60 parole che descriva la tua esperienza professionale nella pulizia di case vacanza, per fare subito una buona impressione!',
        bulletPoint3: "3. Una foto della tua patente, del passaporto o di un documento d'identità, fronte e retro.",
        title: 'Prima di iniziare, prepara:',
      },
      photoID: {
        back: 'Retro',
        front: 'Fronte',
      },
      step1: {
        addPhoto: 'Aggiungere una foto',
        bioInputDescription:
          "<b>Assicurati che la tua biografia sia valida.</b> Non includere cognome, nome dell'azienda, indirizzo, numero di telefono, sito web, e-mail o social network.",
        bioInputDescription1: 'Assicurati che la tua biografia sia valida.',
        bioInputDescription2: "Non includere cognome, nome dell'azienda, indirizzo, numero di telefono, sito web, e-mail o social network.",
        bioInputError: 'La tua biografia deve avere almeno 75 caratteri. Metti in evidenza la tua esperienza nelle pulizie.',
        bioInputSuccess: 'La tua biografia va bene. Fai un passo in più! I clienti amano le biografie dettagliate.',
        bioInputSuccessGreat: 'Ottima biografia! Hai iniziato benissimo!',
        errorImage: 'Devi caricare una foto prima di continuare',
        errorImageID: 'Devi caricare un documento valido prima di continuare',
        howToGetGreatBio: "Come scrivere un'ottima biografia.",
        rulesToGetPhotoApproved1: 'La tua candidatura non sarà approvata senza una foto valida.',
        rulesToGetPhotoApproved2: 'Linee guida ed esempi di foto approvate',
        shouldBeUrl: 'Deve essere un URL valido',
        subtitleInsidePage: 'Questa è la foto del profilo che vedranno i tuoi potenziali clienti.',
        title2InsidePage: 'Breve descrizione di te',
        titleInsidePage: 'Foto del profilo',
        websiteIfHaveOne: 'Sito web (se ne hai uno)',
      },
      step2: {
        photoID: "Documento d'identità",
        pleaseUploadAnID: "Carica una foto del tuo documento d'identità.",
        rulesToGetPhotoApproved1: 'La tua candidatura non sarà approvata senza foto valide del documento.',
        rulesToGetPhotoApproved2: 'Perché ci serve il tuo documento',
      },
      step3: {
        dateOfBirth: 'Data di nascita',
        errorFirstName: 'Devi inserire il tuo nome',
        errorLastName: 'Devi inserire il tuo cognome',
        firstName: 'Nome',
        haveYouEverEnvolveInViolence: 'Sei mai stato/a condannato/a per furto o violenza?',
        infoDateOfBirth: 'Il nome e la data di nascita devono corrispondere al tuo documento.',
        infoHaveYouEverEnvolveInViolence: 'Più avanti faremo un controllo dei precedenti.',
        lastName: 'Cognome',
        selectADate: 'Selezionare una data',
        title: 'Informazioni personali',
      },
    },
    requestsText: {
      requestSuccess: 'Passo {{number}} completato',
      tooltipSuccess: 'La richiesta di referenza è stata inviata.',
    },
    serviceArea: {
      cannotFindAddress: 'Non trovo il mio indirizzo',
      description: 'Scegli dove vuoi lavorare.',
      subtitleInsidePage:
        'Puoi usare qualsiasi indirizzo nella zona che preferisci, non per forza il tuo. Se lavori in più zone, potrai aggiungerle nel profilo quando la tua candidatura sarà approvata.',
      title: 'Area di servizio',
      titleInsidePage: 'Inserisci un indirizzo per impostare la tua area di servizio',
      titleMap: 'Fino a che distanza puoi spostarti?',
    },
    status: {
      completed: 'Completato',
    },
    stepsAway: {
      step1: 'Ciao {{cleaner}}, ti guidiamo nella tua candidatura.',
      step2: 'Ottimo inizio! Ora dicci dove vuoi lavorare.',
      step3: 'Ben fatto! Ora crea il tuo profilo.',
      step4: "Ci sei quasi! Completa l'ultimo passo e hai finito.",
      step5: 'Tutto fatto! Ora devono rispondere le tue referenze.',
    },
    workReferences: {
      addAnother: "Aggiungere un'altra referenza",
      atLeastOneReference: 'Almeno una referenza deve rispondere, altrimenti la tua candidatura non sarà accettata.',
      buttonText: 'Richiedere le referenze',
      description: 'Chiedi a vecchi clienti di parlarci del tuo lavoro.',
      emailInvitation: 'Messaggio per il tuo cliente',
      howReferencesWorks: 'Come funzionano le referenze',
      subtitleInsidePage: 'Aggiungi clienti per cui hai fatto pulizie. Chiederemo loro del tuo lavoro.',
      title: 'Referenze di lavoro',
      titleInsidePage: 'Chi può raccomandare il tuo lavoro?',
      finalModal: {
        body: 'Hai completato la tua candidatura al Marketplace. Il nostro team esaminerà le tue referenze in 2-3 giorni.',
      },
    },
    list: {
      modalClose: {
        buttonResume: 'Riprendere la candidatura',
        continueLater: 'Continuare più tardi',
        description: 'Non riceverai opportunità di lavoro da clienti con case vacanza finché non completi la candidatura.',
        title: 'Vuoi continuare più tardi la tua candidatura al Marketplace?',
        unsaved: 'Ciò che hai inserito qui non sarà salvato.',
      },
    },
  },
  modalAskingForReferences: {
    title: 'Come funzionano le referenze',
    bodyTexts: {
      '1': 'Aggiungi i nomi e i contatti di clienti per cui hai già fatto pulizie.',
      '2': "Invieremo loro un'e-mail o un SMS per chiedere informazioni su di te e sul tuo lavoro.",
      '3': 'Devono compilare un modulo online per inviare la referenza.',
      '4': 'Il nostro Servizio Clienti esaminerà le referenze prima di approvare la tua candidatura.',
    },
  },
  modalRulesToCreateGreatBio: {
    title: "Come scrivere un'ottima biografia",
    bodyTexts: {
      '1': 'I clienti amano le biografie dettagliate. <b>Metti in evidenza la tua esperienza nella pulizia di case vacanza.</b>',
      '2': '<b>Breve, ma non troppo: </b>una buona biografia ha circa 300 caratteri.',
      '3': 'Breve, ma non troppo:',
      '4': 'una buona biografia ha circa 300 caratteri.',
    },
  },
  modalRulesToGetPhotoApprovedModal: {
    title: 'Controlliamo ogni foto del profilo. Le foto che non seguono queste regole saranno rifiutate.',
    bodyTexts: {
      '1': 'Primo piano (dal collo in su).',
      '2': 'Viso al centro.',
      '3': 'Una sola persona.',
      '4': 'Luminosa e nitida.',
      '5': 'Sfondo ordinato.',
      '6': 'Nessun filtro di app (es. Snapchat).',
      '7': 'Nessun logo o testo.',
      '8': 'Non dimenticare di sorridere!',
    },
  },
  modalWhyWeNeedYourID: {
    title: 'Perché ci serve il tuo documento',
    bodyTexts: {
      '1': 'Dobbiamo verificare la tua identità per <b>garantire ai clienti che sei davvero tu.</b>',
      '2': "Come documento d'identità accettiamo una patente di guida o un passaporto validi. <b>Va bene anche qualsiasi documento valido rilasciato da un governo riconosciuto.</b>",
      '3': "I tuoi documenti d'identità <b>non saranno condivisi con terzi.</b>",
      '4': 'patente di guida o passaporto validi.',
      '5': "I tuoi documenti d'identità <b>non saranno condivisi con terzi.</b>",
      '6': 'non saranno condivisi con terzi.',
    },
  },
  photoIdModal: {
    acceptableForms: "Come documento d'identità accettiamo <b>una patente di guida o un passaporto validi.</b>",
    needToVerify: 'Dobbiamo verificare la tua identità per <b>garantire ai clienti che sei davvero tu.</b>',
    whyWeNeed: 'Perché ci serve il tuo documento',
    yourIdDocuments: "I tuoi documenti d'identità <b>non saranno condivisi con terzi.</b>",
  },
  socialNetworks: {
    description: "Mostraci che lavori davvero. Ci aiuta a capire se sei un privato o un'azienda.",
    placeholder: 'nome utente',
    title: 'Social network',
  },
  addressAutoCompleteModal: {
    gettingAddressDetails: "Caricamento dei dettagli dell'indirizzo...",
    startTyping: 'Inserisci il tuo indirizzo',
  },
  photoUpload: {
    chooseSource: 'Scegliere la fonte',
    fromCamera: 'Dalla fotocamera',
    fromLibrary: 'Dalla galleria',
    pleaseAllowGallery: "Consenti all'app di accedere alle tue foto dalle impostazioni",
  },
  snnInfoDialog: {
    body1:
      "<b>L'Individual Taxpayer Identification Number (ITIN)</b> è un numero fiscale disponibile solo per alcuni stranieri, residenti e non, per i loro coniugi e per le persone a carico che non possono avere un <b>Social Security Number (SSN).</b>",
    body2:
      "<b>L'Employer Identification Number (EIN)</b> è noto anche come numero fiscale federale e serve a identificare un'azienda che opera negli Stati Uniti.",
    title: 'Che cosa sono un ITIN e un EIN?',
  },
  accurateBackgroundEmailCanOnlyBeResentOncePerDayErrorMessage:
    "Puoi richiedere di nuovo l'e-mail di Accurate Background solo una volta al giorno. Riprova domani.",
  resendAccurateBackgroundEmailButton: "Inviare di nuovo l'e-mail di Accurate Background",
  marketplaceAccountSetup: {
    congratsDescription:
      'Il tuo account è pronto per ricevere opportunità: appariranno presto nella sezione Opportunità del Marketplace.\nBuona fortuna!',
    stepsAway: 'Ti mancano pochi passi per ricevere nuove opportunità di lavoro dai clienti',
    agreeToTerms: {
      description: 'Leggi e accetta i nostri Termini e condizioni.',
      timeToComplete: '1 minuto',
      title: 'Accettare i Termini e condizioni',
    },
    backgroundCheck: {
      backgroundCheckBadge: 'Distintivo del controllo dei precedenti',
      badgePrice: '14,99$ (USD)',
      checkOut: 'Check Out',
      cleanersWin: 'Chi ha fatto il controllo dei precedenti vince più offerte.',
      customersTrust: 'I clienti ti affidano le loro case. Un controllo dei precedenti dimostra che possono farlo.',
      description: 'Devi fare il controllo dei precedenti per usare il Marketplace di Zelmo.',
      letWorldKnow: 'Fai sapere a tutti che di te ci si può fidare!',
      onceYouSubmit:
        'Il controllo dei precedenti è svolto da "Accurate Background". Dopo il pagamento riceverai una loro e-mail a {{email}}. Segui le istruzioni dell\'e-mail. Quando Accurate Background ci comunicherà il risultato ti avviseremo e, se lo superi, il distintivo apparirà sul tuo profilo.',
      paymentInformation: 'Informazioni di pagamento',
      prequalify: 'Quando lo superi, puoi fare offerte sulle nuove opportunità del Marketplace.',
      timeToComplete: '5 minuti',
      title: 'Controllo dei precedenti',
      whoCanPassABackgroundCheck: 'Chi può superare un controllo dei precedenti?',
      whyWeNeed: 'Perché ci serve e chi può superarlo',
      youCanPass: 'Puoi superarlo se non hai condanne per furto o violenza.',
      customDescriptions: {
        pending:
          '<b>Controllo dei precedenti in sospeso:</b> Il tuo acquisto scade il {{expiration_date}}. <b>Controlla la tua posta:</b> troverai <b>un\'e-mail di "Accurate Background", che svolge il controllo dei precedenti.</b> Apri il link e inserisci i tuoi dati personali sul loro sito.',
        purchase_expired:
          "Non hai inviato i tuoi dati personali prima che l'acquisto del controllo dei precedenti scadesse il {{expiration_date}}.",
      },
      customStatusDescriptions: {
        pending: 'In sospeso',
        purchase_expired: 'Acquisto scaduto',
      },
    },
    backgroundCheckStatus: {
      expired: 'Scaduto',
    },
    callScheduledModal: {
      youScheduled: 'Hai fissato una chiamata per il {{date}} alle {{time}}.',
    },
    covidCourse: {
      description:
        'Zelmo ha creato un "Corso di formazione e sicurezza COVID-19" per chi pulisce case vacanza, basato sulle raccomandazioni di CDC e OMS.',
      timeToComplete: '10 minuti',
      title: 'Corso COVID-19',
    },
    paymentAccount: {
      description: 'Ricevi i pagamenti più in fretta e in automatico sul tuo conto bancario attuale.',
      text: 'Collega il tuo conto bancario a Stripe per ricevere i pagamenti.',
      timeToComplete: '2 minuti',
      title: 'Configurare un conto di pagamento',
    },
    status: {
      completed: 'Completato',
    },
    welcomeCall: {
      description: 'Scegli un orario per una chiamata di benvenuto con i nostri Account Manager e ottieni il massimo dalla piattaforma.',
      timeToComplete: '30 secondi',
      title: 'Fissare una chiamata di benvenuto',
      buttons: {
        rescheduleYourCall: 'Fissare di nuovo la chiamata',
      },
      customDescriptions: {
        canceled: 'La tua chiamata è stata annullata. Fissa di nuovo la chiamata di benvenuto.',
        missed: 'Hai perso la chiamata. Fissa di nuovo la chiamata di benvenuto.',
        scheduled:
          'La tua chiamata di benvenuto è fissata per il {{expiration_date}} alle {{time}}. Usa il link di Google Meet che hai ricevuto per partecipare!',
        scheduledNeedToMakeChanges:
          "Devi modificare questo appuntamento? <a href='link'>Fissalo di nuovo</a> o <a href='link'>annullalo</a>.",
      },
      customStatusDescriptions: {
        canceled: 'Annullata',
        missed: 'Persa',
        scheduled: 'Fissata',
      },
      customTitles: {
        missed: 'Fissare di nuovo la chiamata di benvenuto',
        scheduled: 'Chiamata di benvenuto',
      },
    },
  },
  accountSetUp: {
    missingInfo: {
      body: 'Mancano informazioni sul conto di pagamento. Completa le informazioni obbligatorie per poter ricevere pagamenti.',
      cta: 'Completare le informazioni mancanti',
      title: 'Mancano informazioni sul tuo conto di pagamento',
    },
  },
  accountSetup: {
    setupPayoutAccountScreen: {
      connectWithStripe: 'Collegarsi a Stripe',
      infoText:
        'Stripe, che elabora i nostri pagamenti, ti chiederà il sito web della tua attività. Se non ne hai uno, lascia nel campo del sito web il link che abbiamo creato per te.',
      text: 'Configura un account con Stripe per ricevere i pagamenti dei clienti direttamente sul tuo conto bancario attuale.',
      title: 'Ricevi i pagamenti più in fretta e in automatico sul tuo conto bancario',
      infoBar: {
        point1: 'I tuoi clienti pagano con Zelmo. Stripe, che elabora i nostri pagamenti, invia il denaro al tuo conto bancario.',
        point2: "Hai altre domande? Dai un'occhiata alle domande frequenti:",
        title: 'Come funzionano i pagamenti',
      },
      mandatoryPayoutAccountBanner: {
        addressNotSupported:
          "Il tuo indirizzo non è supportato da Stripe: <a href='contactCustomerSupport'>contatta il Servizio Clienti</a> per aggiornare le tue informazioni.",
        paymentsDisabled:
          'I pagamenti sono stati disattivati nel tuo account Stripe. Contatta direttamente Stripe per riattivarli. Una volta risolto il problema, potrai di nuovo fare offerte.',
        title: 'Conto di pagamento obbligatorio:',
      },
      stripeAccountConnectedBanner: {
        accountIsConnected: 'Il tuo account Stripe è collegato!',
        readyToAcceptPayments: 'Ora puoi ricevere pagamenti!',
      },
    },
  },
  backgroundCheckNotApprovedBanner: {
    text: 'Purtroppo la tua candidatura al Marketplace non può essere approvata, come indicato nel nostro contratto di servizio.',
    title: 'Il tuo controllo dei precedenti non è stato superato.',
  },
  badgeItems: {
    backgroundText: 'I clienti sapranno che di te ci si può fidare!',
    backgroundTitle: 'Controllo dei precedenti',
    bondingText: 'I clienti sapranno della tua cauzione!',
    bondingTitle: 'Cauzione',
    liabilityText: "I tuoi clienti sono protetti dall'assicurazione contro i danni.",
    liabilityTitle: 'Assicurazione di responsabilità',
    licenseText: 'I clienti vedranno che hai una licenza.',
    licenseTitle: 'Licenza',
  },
  bidding: {
    missingRequirements: {
      mandatoryMarketplaceRequirementsBackgroundCheck: 'Controllo dei precedenti',
      mandatoryMarketplaceRequirementsBannerText:
        'Per fare offerte sulle nuove opportunità del Marketplace devi completare: {{requirements}}.',
      mandatoryMarketplaceRequirementsBannerTitle: "Prima di fare un'offerta",
      mandatoryMarketplaceRequirementsPayoutAccount: 'Conto di pagamento Stripe',
      mandatoryMarketplaceRequirementsPhotoId: "Documento d'identità",
      mandatoryMarketplaceRequirementsWelcomeCall: 'Chiamata di benvenuto',
    },
  },
  welcomeCallModal: {
    bestPractices: 'Come trovare al meglio nuovi clienti',
    completingProject: 'Completare il tuo primo progetto',
    howBiddingWorks: 'Come funzionano le offerte',
    inABriefCall: 'In una breve chiamata con uno dei nostri Account Manager riceverai gli strumenti per avere successo su Zelmo:',
    receivingPayments: 'Ricevere i pagamenti',
    retainingCustomers: 'Conservare i tuoi clienti',
    whatsThisCallFor: 'A che cosa serve questa chiamata?',
    workingWithATeam: 'Lavorare con una squadra di pulizie',
    suspension: {
      callWithManager: 'Chiamata con il tuo Account Manager',
      congrats: 'Congratulazioni!',
      congratsMessage: 'Hai parlato con il tuo Account Manager e ora puoi di nuovo fare offerte. Grazie per il tuo tempo!',
      dontShowAgain: 'Non mostrare più questo messaggio',
      dontWorry: 'Non preoccuparti! In una breve chiamata il tuo Account Manager ti aiuterà a:',
      pickTime: 'Scegli un orario per una chiamata con il tuo Account Manager e ricevi gli strumenti per avere successo su Zelmo.',
      scheduled: 'La tua chiamata è fissata per il {{date}} alle {{time}}. Ti chiameremo al {{phone_number}}.',
      scheduledCall: 'Hai fissato una chiamata per il {{date}}, {{time}}.',
      scheduleWithManager: 'Fissare una chiamata con il tuo Account Manager',
      titlePage: 'Fissa la tua chiamata',
      whatsThisCallFor: 'A che cosa serve questa chiamata?',
      items: {
        '1': 'Capire le regole delle chat del nostro Marketplace.',
        '2': 'Ottenere il massimo dal nostro Marketplace.',
        '3': 'Conoscere meglio Zelmo e scoprire come possiamo aiutare la tua attività a raggiungere i suoi obiettivi.',
      },
      missed: {
        buttonTitle: 'Fissare di nuovo la mia chiamata',
        description:
          "Hai perso la chiamata! Nessun problema: puoi fissarne un'altra. Ricorda che non avrai accesso ai nuovi clienti finché non la fai.",
        title: 'Chiamata con il tuo Account Manager',
      },
      needSchedule: {
        buttonTitle: 'Fissare la mia chiamata',
        description:
          'A causa di recenti violazioni nella chat devi fissare una breve chiamata con il tuo Account Manager, che ti aiuterà a usare meglio la nostra piattaforma. Nel frattempo il tuo accesso ai nuovi clienti è sospeso.',
        title: 'Chiamata con il tuo Account Manager',
      },
    },
  },
  marketplaceProfile: {
    badgeDateFormat: 'DD, MMM, YYYY',
    changesNeedToBeApproved: 'Le modifiche al tuo profilo devono essere approvate dal nostro team.',
    dateFormat: 'MMM DD',
    doneOn: 'Fatto il: {{date}}',
    headerTitle: 'Profilo del Marketplace',
    howCanImprove: 'Come posso migliorare',
    joined: 'Iscritto/a',
    learnMore: 'Per saperne di più',
    thisIsHowCustomers: 'Ecco come i clienti vedono le tue informazioni pubbliche. Ti porteremo al nostro sito web.',
    today: 'Oggi',
    viewMyProfile: 'Vedere il mio profilo',
    viewMyPublicProfile: 'Vedere il mio profilo pubblico',
    whatItMeans: 'Che cosa significa',
    settings: {
      addLocationButton: 'Aggiungere una zona',
      changesInfoNote: 'Il nostro team esamina le tue modifiche prima che i clienti possano vederle.',
      errorMessageToRequest: 'Per richiedere modifiche devi prima cambiare qualcosa nel tuo profilo',
      ifMultipleLocations: 'Se lavori in più zone, puoi aggiungerne fino a 3 qui sotto.',
      pendingChangeInfo: 'Questa modifica è in attesa di approvazione.',
      pendingChangePill: 'In sospeso',
      title: 'Modificare il profilo',
      editServiceAreaModal: {
        errorMessage:
          'A causa di modifiche recenti, al momento non è possibile cambiare la tua area geografica. Riprova tra {{time_left}}.',
        successMessage: 'La tua area geografica è stata aggiornata!',
        text: 'Dopo il salvataggio perderai le opportunità in sospeso. Potrai modificare di nuovo la tua area geografica solo dopo un mese.',
        title: 'Vuoi davvero modificare la tua area geografica?',
      },
      requestedChangesModal: {
        body1: 'Hai richiesto modifiche alle sezioni seguenti:',
        body2: 'Il nostro team le esaminerà presto.',
      },
      serviceArea: {
        infoTip: 'Dopo una modifica, potrai cambiare di nuovo la tua area geografica solo dopo 30 giorni.',
        successMessage: 'La tua area geografica è stata aggiornata!',
      },
      supportedFormats: {
        info: 'Formati di foto supportati: JPG, PNG.',
      },
    },
    tips: {
      gotIt: 'Capito!',
      badges: {
        text: 'I distintivi mostrano ai clienti che sei un professionista. Qui puoi ottenerne di nuovi e vedere quando scadono.',
        title: 'Distintivi',
      },
      myAccessLevel: {
        text: 'Questa scheda riassume il tuo accesso ai nuovi clienti. I fattori che contano di più sono clienti conservati, tempo di risposta e recensioni.',
        title: 'Il mio livello di accesso',
      },
      photoAndDescription: {
        text: 'Questo è ciò che i clienti vedono quando ricevono le tue offerte. Nella descrizione, metti in evidenza la tua esperienza nella pulizia di case vacanza',
        title: 'Foto e descrizione',
      },
      reviews: {
        text: 'Le recensioni contano molto per i tuoi futuri clienti, perché mostrano opinioni reali sul tuo lavoro. Fai sempre un buon lavoro!',
        title: 'Recensioni',
      },
    },
    levels: {
      betterAccess: {
        howCanImprove: 'Migliora i fattori qui sotto per avere un accesso preferenziale ai nuovi clienti.',
        name: 'Accesso migliore',
        whatItMeans:
          'Divento un Super Addetto alle pulizie, ho accesso alle offerte istantanee e ricevo la maggior parte delle opportunità di nuovi clienti nella mia zona.',
      },
      limitedAccess: {
        howCanImprove: 'Migliora i fattori qui sotto per avere un accesso standard ai nuovi clienti.',
        name: 'Accesso limitato',
        whatItMeans: 'Ricevo meno opportunità di nuovi clienti nella mia zona.',
      },
      noAccess: {
        howCanImprove: 'Completa i requisiti obbligatori prima di fare offerte sulle nuove opportunità del Marketplace.',
        name: 'Nessun accesso',
        whatItMeans: 'Non ricevo opportunità dai clienti del Marketplace.',
      },
      preferredAccess: {
        howCanImprove:
          'Sono un Super Addetto alle pulizie, ho accesso alle offerte istantanee e ricevo tutte le opportunità di nuovi clienti nella mia zona.',
        name: 'Accesso preferenziale',
        whatItMeans: 'Ricevo tutte le opportunità di nuovi clienti nella mia zona.',
      },
      standardAccess: {
        howCanImprove: 'Migliora i fattori qui sotto per avere un accesso migliore ai nuovi clienti.',
        name: 'Accesso standard',
        whatItMeans: 'Ricevo alcune opportunità di nuovi clienti nella mia zona.',
      },
      standardAccessWithInstantBidsEnabled: {
        howCanImprove: 'Migliora i fattori qui sotto per avere un accesso migliore ai nuovi clienti.',
        modalTitle: 'Accesso standard con offerte istantanee',
        name: 'Accesso standard',
        tooltip: 'Le offerte istantanee sono disponibili solo per chi ha completato più di 10 progetti.',
        whatItMeans: 'Ho accesso alle offerte istantanee e ricevo alcune opportunità di nuovi clienti nella mia zona.',
      },
    },
    profileScreen: {
      accessLevelCard: {
        subtitle: '(In base ai fattori qui sotto negli ultimi 30 giorni)',
        title: 'Il mio livello di accesso ai nuovi clienti',
      },
      badgesCard: {
        checkStatus: 'Controllare lo stato',
        expirationDate: 'Data di scadenza:',
        getBadgeButton: 'Ottenere questo distintivo',
        pendingReview: 'In attesa di esame',
        rejectedFiles: 'File rifiutati',
        renewButton: 'Rinnovare questo distintivo',
        text: 'Distinguiti dagli altri e aumenta le possibilità di vincere offerte con i distintivi speciali. Mostrano che sei un vero professionista. Fai sapere a tutti che di te ci si può fidare!',
        title: 'Distintivi',
        waitingForPersonalInformation: 'In attesa delle informazioni personali',
      },
      covid19Course: {
        text: 'I tuoi clienti possono vedere che sai pulire in sicurezza.',
        title: 'Corso COVID-19',
      },
      covidCard: {
        buttonReviewCourse: 'Rivedere il corso',
        buttonTakeCourse: 'Fare il corso',
        buttonTakeQuiz: 'Fare il questionario',
        text: 'Ti chiediamo di completare il corso di formazione e sicurezza COVID-19. Bastano 5 minuti e aiuta te e i tuoi clienti a restare al sicuro. Ottieni il distintivo "Corso COVID-19" e mostra ai clienti che prendi sul serio la pulizia, seguendo queste linee guida per ridurre la diffusione del coronavirus.',
        title: 'Corso di formazione e sicurezza COVID-19',
      },
      currentLevelCard: {
        nextUpdate: 'Prossimo aggiornamento',
        title: 'Livello attuale',
      },
      customersRetainedCard: {
        modalHeaderTitle: 'Clienti conservati',
        modalText:
          "Non perdere le nuove richieste di progetto: controlla le notifiche nella tua app. Ogni volta che i clienti hanno bisogno di una pulizia, ricevi una richiesta di progetto. Se sei disponibile nella data e all'ora del progetto, accettalo e apparirà nel tuo calendario. Se dopo il primo contatto non vedi richieste dal tuo cliente, scrivigli in chat e chiedigli di creare un progetto a mano, così puoi mostrare come lavori. Puoi trovare nuovi clienti anche facendo offerte sulle opportunità del Marketplace. Altri consigli nel nostro blog: <a href='{{article}}'>Continua a lavorare per i tuoi clienti attuali.</a>",
        modalTitle: 'Continua a lavorare per i tuoi clienti attuali.',
        tagText: 'Impatto alto',
        text: 'È il numero di clienti del Marketplace per cui hai fatto pulizie negli ultimi 30 giorni. Questo fattore conta molto per il tuo livello di accesso: cerca di conservare più clienti possibile.',
      },
      profileEditAlert: {
        cancel: 'Annullare',
        confirm: 'Sì, voglio modificare il mio profilo',
        text: 'Le tue modifiche dovranno essere esaminate e approvate dal nostro team.',
        title: 'Vuoi modificare il tuo profilo?',
      },
      responseTimeCard: {
        modalHeaderTitle: 'Tempo di risposta',
        modalText:
          "A nessuno piace aspettare. Rispondi in fretta alle opportunità del Marketplace di nuovi clienti e alle richieste di progetto di quelli attuali. Se non sei disponibile, rifiuta l'opportunità o il progetto, così il cliente sa che non potrai fare la pulizia. Rispondere tardi o non rispondere peggiora il tuo livello. Altri consigli nel nostro blog: <a href='{{article}}'>Non far aspettare i tuoi clienti.</a>",
        modalTitle: 'Non far aspettare i tuoi clienti.',
        tagText: 'Impatto medio',
        text: "È il tempo medio che impieghi per rispondere alle nuove opportunità del Marketplace e alle richieste di progetto (fare un'offerta, accettare o rifiutare).",
      },
      reviewsCard: {
        modalHeaderTitle: 'Recensione',
        modalText:
          "Arriva sempre in orario, controlla i dettagli del progetto e segui la lista di controllo, se c'è. Fai un ottimo lavoro e ricorda di premere il pulsante \"Completare il progetto\" quando hai finito. Altri consigli nel nostro blog: <a href='{{article}}'>Come rendere più soddisfatti i miei clienti.</a>",
        modalTitle: 'Come rendere più soddisfatti i miei clienti.',
        tagText: 'Impatto medio',
        text: 'Sono le valutazioni e le recensioni dei clienti del Marketplace per cui hai fatto pulizie da quando usi Zelmo.',
      },
      superCleaner: {
        text: 'La distinzione Super Addetto alle pulizie va al 5% degli addetti: chi conserva i clienti, risponde in fretta e riceve ottime recensioni. Ti dà un accesso migliore ai nuovi clienti, che la vedono sul tuo profilo.',
        title: 'Super Addetto alle pulizie',
      },
    },
    tour: {
      accessLevel: {
        footerButton: 'Avanti: Migliorare i miei risultati',
        text: 'Il tuo livello di accesso riflette i tuoi risultati su Zelmo. <b>Più lavori sulla nostra piattaforma, più alto è il tuo livello di accesso</b>.\n\nQuando il livello sale, vieni premiato/a con <b>un accesso migliore ai nuovi clienti</b>, ottieni distintivi come "Super Addetto alle pulizie" e <b>appari tra i primi nelle ricerche</b>.\n\nCon un accesso più alto è più probabile che i clienti vedano e accettino le tue offerte: così guadagni di più e più in fretta.',
        title: 'Il mio livello di accesso',
      },
      improving: {
        footerButton: 'Vedere il mio nuovo profilo',
        text: 'Il tuo livello di accesso dipende da diversi fattori. Sale quando <b>conservi i tuoi clienti</b>, cioè continui a lavorare per loro nel tempo. Contano anche <b>rispondere in fretta a opportunità e progetti</b> (anche per rifiutarli!) e <b>la valutazione e le recensioni positive</b> da parte dei clienti.\n\nScopri gli strumenti per far crescere la tua attività nel tuo nuovo profilo del Marketplace!',
        title: 'Migliorare i miei risultati',
      },
      introduction: {
        footerButton: 'Avanti: Livello di accesso',
        text: 'Abbiamo aggiornato il profilo del Marketplace di Zelmo per darti <b>strumenti migliori per seguire i tuoi risultati</b> sulla piattaforma. Ora vedi <b>le attività che influiscono sul tuo livello</b>, che a sua volta determina il tuo accesso ai nuovi clienti.\n\nA ogni passo riceverai <b>consigli dal nostro team di esperti</b> su come passare al livello successivo e <b>far crescere la tua attività di pulizie</b>.',
        title: 'Presentazione del nuovo profilo del Marketplace',
      },
    },
  },
  cleanerPortfolioSection: {
    description:
      "Trova più clienti mostrando foto che mettono in evidenza come pulisci le case vacanza. Carica fino a 6 foto. Assicurati che rispettino <a href='link'>le nostre linee guida</a>.",
    descriptionShort: 'Trova più clienti mostrando foto che mettono in evidenza come pulisci le case vacanza.',
    title: 'Foto del mio lavoro',
    addSinglePhoto: {
      title: 'Aggiungere una foto',
    },
    approvedPhotos: {
      deleteForMore: 'Limite di foto raggiunto. Per caricarne altre, elimina una di quelle attuali.',
      infoText: 'Visibili ai potenziali clienti',
      title: 'Foto approvate',
      uploadLimit: 'Limite di foto raggiunto. Puoi avere fino a 6 foto nel tuo profilo.',
    },
    pendingReview: {
      infoText: 'Richiedi le modifiche per farle esaminare dal nostro team',
      title: 'Foto da esaminare',
      uploadLimit: 'Limite di foto raggiunto. Puoi caricare fino a 6 foto.',
    },
    addPhotosGeneric: {
      description: {
        one: "Carica {{count}} foto per mostrare com'era il posto dopo la tua pulizia. Usa i comandi per ruotarla, se serve.",
        other: "Carica {{count}} foto per mostrare com'era il posto prima e dopo la tua pulizia. Usa i comandi per ruotarle, se serve.",
        zero: "Carica {{count}} foto per mostrare com'era il posto prima e dopo la tua pulizia. Usa i comandi per ruotarle, se serve.",
      },
    },
  },
  removePhotoConfirmation: {
    description:
      "Se rimuovi questa foto, non sarà più visibile nel tuo profilo del Marketplace. Potrai aggiungerla di nuovo più tardi, dopo l'approvazione del nostro team.",
    title: 'Vuoi davvero rimuovere questa foto dal tuo profilo?',
  },
  removePhotoModal: {
    description: 'Vuoi davvero rimuovere questa foto?',
    title: 'Rimuovere la foto',
  },
  uploadBeforeAfterPicturesModal: {
    after: 'Dopo',
    before: 'Prima',
    description: "Usa 2 foto per mostrare com'era il posto prima e dopo la tua pulizia.",
    title: 'Foto di prima e dopo',
  },
  uploadPhotoWarningModal: {
    acceptedPictures: 'Mostra la tua esperienza nelle pulizie',
    infoBanner: 'Carica solo foto del tuo lavoro.',
    subtitle: 'Le foto che non rispettano le nostre linee guida saranno rifiutate.',
    title: 'Controlliamo le foto del tuo lavoro',
    unacceptedPictures: 'Mostra dati di contatto',
  },
  profileScreen: {
    afterFinishing: 'Quando finisci i tuoi progetti, gli host lasceranno qui i loro commenti.',
    badges: 'DISTINTIVI',
    changePhoto: 'Cambiare la foto',
    changesRequested:
      'Abbiamo ricevuto la tua richiesta di aggiornare: %{fields}. Il nostro team la esaminerà e, una volta approvata, le modifiche appariranno nel tuo profilo.',
    chooseLanguage: 'Scegliere una lingua',
    cleanerSince: 'Addetto alle pulizie dal',
    completedProjects: 'Progetti completati',
    dateFormat: 'YYYY MMM',
    editProfile: 'Modificare il profilo',
    filtersDidntMatch: 'Nessuna recensione corrisponde ai tuoi filtri.',
    getMoreBadges: 'Ottenere altri distintivi',
    getThisBadge: 'Ottenere questo distintivo',
    loadMoreReviews: 'Caricare altro',
    noReviews: 'Non hai recensioni.',
    personalInfo: 'Informazioni personali',
    pleaseReview: 'Controllali e riprova.',
    profileUpdated: 'Il tuo profilo è stato aggiornato!',
    rating: 'Valutazione',
    review: 'Recensione',
    reviews: 'Recensioni',
  },
};
