/*
 * Supplies the Italian wording for chat: conversation screens, rules and warnings, payment
 * prompts, message lists and ready-made greetings to a customer. It is one constant object of
 * nested groups with string leaves, with no logic and no state, so a text is reached by its key
 * path, such as newChat.conversationScreen.bid.price. The import is type-only and vanishes when
 * compiled, leaving Texts as a compile-time check on the object. Values that vary are left as
 * named placeholders inside the strings, and count-dependent texts are split into one, other and
 * zero forms. Filling the placeholders and picking a form is left to the code that reads the
 * object.
 */
import type { Texts } from '../texts';

/**
 * Translate only the visible words: keys, placeholder names and href values such as goToChatTerms
 * are identifiers, not prose. Two placeholder styles occur, {{name}} and %{name}, so keep the
 * delimiters each string already has, or the value may stay unfilled. In offerBathroom, a count of
 * 1 with the one form reads "1 bagno", while 0 with zero reads "0 bagni";
 * messagesScreen.result.one instead has its 1 written out. Some texts are fragments: systemWarning
 * stops at "Leggi le" and systemWarningUnderlined completes it with "regole della chat", so
 * article and noun must agree across both. The leading space in inspector.infoText.seeMore
 * separates it from preceding text.
 */
export const chat: Texts = {
  chatAssistModal: {
    title: 'Consigli per chattare con il tuo cliente',
    bulletPoint: {
      '1': 'Comunica con chiarezza a che ora arriverai nella proprietà.',
      '2': 'Chiedi al cliente di che cosa ha bisogno: una pulizia normale o una pulizia a fondo?',
      '3': 'Assicurati di avere tutte le informazioni necessarie per entrare nella proprietà.',
      '4': "Dopo la pulizia chiedi un parere al cliente e invitalo a lasciarti una recensione nell'app.",
    },
  },
  chatRules: {
    askQuestions: 'Usa la nostra chat per fare domande',
    askQuestionsDescription: 'Scopri di che cosa ha bisogno il cliente prima di iniziare a lavorare insieme.',
    askToAccept: 'Chiedi al cliente di accettare la tua offerta',
    askToAcceptDescription: 'Puoi iniziare a lavorare con il cliente quando accetta la tua offerta.',
    dontSharePersonalInfo: 'Non condividere i tuoi contatti',
    dontSharePersonalInfoDescription:
      'Numeri di telefono, indirizzi e-mail e cognomi non sono consentiti finché la tua offerta non viene accettata.',
    howToUserOurChat: 'Come usare la nostra chat',
  },
  ConversationScreen: {
    agreeToRulesAreYouSure: 'Vuoi davvero inviare questo messaggio?',
    agreeToRulesButtomLabel: 'Accetto le regole della chat',
    agreeToRulesConfirm: 'Sì, inviare',
    customerNeedsPaymentMethod: 'Per rispondere, il cliente deve aggiungere un metodo di pagamento',
    estProjectsPerMonth: 'Progetti al mese (stima): {{projectsAmount}}',
    loadRequest: 'Caricamento della richiesta...',
    notRetrieve: "Non è stato possibile caricare i dati dell'offerta...",
    notShareLong: 'Non condividere numeri di telefono, indirizzi e-mail o cognomi prima che la tua offerta sia accettata.',
    notShareShort: 'Non condividere informazioni personali',
    offerText: "in {{address}} (vedere l'opportunità)",
    systemWarning: 'Questa chat è controllata dal nostro Servizio Clienti. Leggi le',
    systemWarningUnderlined: 'regole della chat',
    thisIncidentHasBeenReported:
      "Il tuo messaggio conteneva informazioni non consentite dai nostri Termini di servizio. L'accaduto è stato segnalato ai nostri moderatori.",
    viewRequest: 'Vedere la richiesta',
    warn: "Non includere {{infraction}} nella tua offerta. L'amministratore è stato avvisato.",
    writeAMessage: 'Scrivere un messaggio\n',
    disintermediationBanner: {
      reportedToModerators: "L'accaduto è stato segnalato ai nostri moderatori.",
      yourMessageIsNotAllowed:
        "\tIl tuo messaggio conteneva informazioni non consentite dai nostri <a href='onTermsPress'>Termini di servizio</a>.",
    },
    offerBathroom: {
      one: '{{count}} bagno',
      other: '{{count}} bagni',
      zero: '{{count}} bagni',
    },
    offerBedroom: {
      one: '{{count}} camera da letto',
      other: '{{count}} camere da letto',
      zero: '{{count}} camere da letto',
    },
  },
  customerAddPaymentToChat: {
    infoLink: "<a href='link'>Perché lo chiediamo?</a>",
    title: 'Per rispondere, il cliente deve aggiungere un metodo di pagamento',
  },
  customerAddPaymentToChatModal: {
    description:
      'Un metodo di pagamento dimostra che il cliente è pronto ad assumerti e garantisce che il tuo lavoro venga pagato. Potrete chattare appena ne aggiunge uno.',
    title: 'Perché chiediamo ai clienti un metodo di pagamento?',
  },
  inspector: {
    tag: 'Ispezione',
    infoText: {
      for: 'Ispezione per',
      seeMore: ' e altre {{qty}}.',
    },
  },
  messagesListScreen: {
    emptyStateSubTitle: 'Le tue conversazioni con i clienti appariranno qui.',
    emptyStateTitle: 'Non hai ancora messaggi.',
    standardMessage: 'Saluta {{name}}.',
    title: 'Messaggi',
  },
  messagesScreen: {
    addPaymentMethod: 'Aggiungere un metodo di pagamento',
    addPaymentMethodMessage: 'Aggiungi un metodo di pagamento al tuo account per continuare questa conversazione.',
    addPaymentMethodToChat: 'Aggiungi un metodo di pagamento per chattare',
    doNotIncludePersonalInformation:
      "Non includere %{infraction} nel tuo messaggio. Se vuoi comunicare direttamente con l'addetto alle pulizie, accetta la sua offerta. Se non ti convince, puoi eliminarlo dal tuo profilo.",
    doNotShareInformation: 'Non condividere i tuoi contatti',
    expired: 'Scaduta',
    expires: 'Scade',
    fail: 'Errore nel caricare i messaggi',
    lostConnection: 'Abbiamo perso la connessione mentre caricavamo i tuoi messaggi. Riprova più tardi',
    messageBlockedError: "Messaggio bloccato. I contatti personali non sono consentiti dai nostri <a href='link'>Termini e condizioni</a>",
    sayHelloTo: 'Saluta %{name}',
    viewBid: "Vedere l'offerta",
    chargeTypes: {
      flat: 'per progetto',
      hourly: 'per ora',
    },
  },
  newChat: {
    file: 'Documento',
    photo: 'Foto',
    search: 'Cercare',
    video: 'Video',
    conversationScreen: {
      beginningInviteCustomer: "Questo è l'inizio della tua conversazione con il cliente invitato %{user}.",
      blocked: 'Bloccato',
      customerNeedsPaymentMethod: 'Il cliente deve controllare il suo account per iniziare a chattare',
      document: 'Document',
      ended: 'Questa conversazione non è più disponibile.',
      files: 'Documenti',
      lastSeen: 'Visto',
      media: 'Media',
      messageDeleted: 'Messaggio eliminato',
      messageWarning:
        "Il tuo messaggio conteneva informazioni non consentite dalle nostre <a href='goToChatTerms'>Condizioni d'uso</a>. L'accaduto è stato segnalato ai nostri moderatori.",
      sendAMessage: 'Inviare un messaggio',
      thisChatIsMonitored: 'Questa chat è controllata dal nostro Servizio Clienti per garantire la qualità.',
      today: 'Oggi',
      bid: {
        expiresIn: 'Scade tra',
        offerDetails: "Dettagli dell'opportunità",
        perHour: 'per ora',
        perProject: 'per progetto',
        price: 'Prezzo:',
        projectsPerMonth: 'Progetti al mese (stima):',
      },
      chatRules: {
        againstOurTerms:
          "Secondo le nostre <a href='goToChatTerms'>Condizioni d'uso</a> è vietato comunicare fuori dalla piattaforma o incontrare i clienti prima che la tua offerta sia accettata. Chi non rispetta questa regola viene escluso subito dal Marketplace.",
        agree: 'Accetto',
        askAboutTheRequest: 'Ti sei già presentato/a con il messaggio della tua offerta: usa la chat se hai domande sulla richiesta.',
        askCustomerToAccept: 'Chiedi al cliente di accettare la tua offerta',
        askCustomerToAcceptFirst: 'Assicurati che il cliente accetti la tua offerta prima di continuare a comunicare.',
        askQuestions: 'Usa la nostra chat per fare domande',
        dontSharePersonalInfo: 'Non condividere i tuoi contatti',
        howToUse: 'Come chattare con un potenziale cliente su Zelmo',
        info: 'Questa chat è controllata dal nostro Servizio Clienti per garantire la qualità.',
      },
    },
    infoCard: {
      coHostForCustomerName: 'Co-host di {{customerName}}',
    },
    messagesScreen: {
      adjustSearch: 'Modifica la ricerca e riprova.',
      contacts: 'Contatti',
      conversations: 'Conversazioni',
      couldntFindResults: 'Non abbiamo trovato risultati per la tua ricerca.',
      findNewCustomers: 'Trovare nuovi clienti',
      goToLegacyChat:
        "Trovi i tuoi vecchi messaggi nei messaggi archiviati. Disponibili per un periodo limitato. <a href='goToLegacyChat'>Vedere tutti i messaggi.</a>",
      inviteCustomers: 'Invitare clienti',
      messages: 'Messaggi',
      newChat: 'Iniziare una conversazione',
      noChats: 'Non hai ancora nessuna chat.',
      noMessagesYet: 'Ancora nessun messaggio.',
      offerPending: 'Opportunità in attesa',
      termsNotAcceptedPendingMessages: 'Messaggi in sospeso',
      result: {
        one: '1 risultato',
        other: '%{count} risultati',
        zero: '%{count} risultati',
      },
    },
    tag: {
      coHost: 'Co-host',
    },
  },
  no_contacts_modal: {
    non_marketplace_text:
      'Fai crescere la tua attività di pulizie unendoti al nostro Marketplace o invita i clienti a lavorare con te su Zelmo per iniziare a usare la chat',
    text: 'Invia offerte o invita i clienti a lavorare con te su Zelmo per iniziare a usare la chat',
    title: 'Non hai contatti con cui chattare',
  },
  notAllowedToWorkOutside: {
    plural: 'Ti ricordiamo che non puoi lavorare con i tuoi clienti fuori dalla piattaforma.',
  },
  prepopulatedMessages: {
    cleanlinessStandard:
      'Ciao {{hostName}}, sono {{cleanerName}}. Grazie per aver accettato la mia offerta! Sono impegnato/a a pulire ogni casa come se ci dovesse dormire la mia famiglia. Quando possiamo parlare della tua proprietà?',
    lookForward:
      "Ciao {{name}}, grazie per aver accettato la mia offerta! C'è qualcosa che dovrei sapere sulla tua proprietà prima della prima pulizia? In attesa di lavorare insieme, porgo cordiali saluti.",
    mission:
      'Ciao {{name}}, grazie per avermi scelto! La mia missione è semplice: i tuoi ospiti entrano e si sentono a casa. Dimmi che cosa conta di più per te nella tua proprietà.',
    moreInfo:
      "Ciao {{name}}, grazie per aver accettato la mia offerta! Puoi dirmi qualcosa in più sulla tua proprietà, per esempio sull'accesso, la biancheria e le forniture? Così arrivo con tutto il necessario.",
    myGoal:
      'Ciao {{hostName}}, sono {{cleanerName}}. Grazie per aver accettato la mia offerta! Il mio obiettivo è una valutazione di 5 stelle per la pulizia da ogni ospite. Parliamo di come arrivarci nella tua proprietà.',
    newCleaner:
      'Ciao {{hostName}}, sono {{cleanerName}}, la tua nuova addetta alle pulizie. Grazie per aver accettato la mia offerta! Mi piacerebbe sapere come preferisci che si lavori nella tua proprietà.',
    pleasureToMeet:
      'Ciao {{hostName}}, è un piacere conoscerti! Sono {{cleanerName}} e mi fa piacere che tu abbia accettato la mia offerta. Hai qualche minuto per parlare della tua proprietà?',
    rentalExperience:
      "Ciao {{hostName}}, grazie per aver accettato la mia offerta! Sono {{cleanerName}} e so quanto bisogna essere veloci tra un ospite e l'altro. C'è qualcosa di particolare di cui tenere conto nella tua proprietà? Resto a disposizione e porgo cordiali saluti.",
    shortPresentation:
      'Ciao {{name}}, grazie per aver accettato la mia offerta! Mi occupo di pulizie per professione e le case vacanza sono la mia specialità. Chiedimi pure quello che vuoi e parlami della tua proprietà.',
    standardDeepCleaning:
      'Ciao {{hostName}}, sono {{cleanerName}}. Grazie per aver accettato la mia offerta! Faccio sia pulizie standard sia pulizie a fondo. Di quale ha bisogno per prima la tua proprietà?',
    takePrideIn:
      'Ciao {{hostName}}, sono {{cleanerName}}. Grazie per avermi affidato la tua proprietà! Curo con orgoglio i piccoli dettagli che gli ospiti notano. Dimmi quali sono importanti per te.',
    topNotchServices:
      'Ciao {{hostName}}, sono {{cleanerName}}. Grazie per aver accettato la mia offerta! Puoi contare su un lavoro di prima qualità e sulle foto dopo ogni pulizia. Quando possiamo vedere insieme i dettagli della tua proprietà?',
    trackRecord:
      'Ciao {{hostName}}, grazie per aver accettato la mia offerta! Sono {{cleanerName}} e sul mio profilo puoi leggere che cosa dicono altri host del mio lavoro. Parliamo volentieri di ciò che serve alla tua proprietà.',
    workTogether:
      'Ciao {{name}}, grazie per aver accettato la mia offerta! Sono felice di lavorare insieme a te. Parliamo della tua proprietà e delle prossime prenotazioni?',
    yearsOfExperience:
      'Ciao {{hostName}}, sono {{cleanerName}}. Grazie per aver accettato la mia offerta! Ho anni di esperienza con le case vacanza e imparo sempre volentieri come un host preferisce le cose. Che cosa dovrei sapere sulla tua proprietà?',
  },
  rulesReminder: {
    asAReminder:
      'Ti ricordiamo che non puoi lavorare con {{name}} fuori dalla piattaforma. Se lo fai, verrai escluso/a dal Marketplace e potresti ricevere una multa fino a 5.000$ (USD).',
    iAgree: 'Accetto',
    readMoreInOur: 'Leggi di più nei nostri',
    termsAndConditions: 'Termini e condizioni',
    theMoreProjectsYouComplete: 'Più progetti completi, più clienti ti manderemo!',
    youAreNowConnected: 'Ora sei in contatto con {{name}}.\nContinua così!',
  },
};
