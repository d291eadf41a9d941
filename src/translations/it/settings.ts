/*
 * Supplies the Italian texts for account details, password, marketplace profile, preferences and
 * notification settings. It is a nested constant without logic, in which the groups follow
 * sections, modals and banners, and the path to a text is its key. Callers fill in placeholders
 * such as `{{time}}` or `%{fields}`, while `<b>` and `<a href='link'>` are markup within the
 * texts. Several texts depend on one another, because the walkthrough quotes labels that are
 * defined elsewhere in the object and some sentences are split over two keys.
 */
import type { Texts } from '../texts';

/**
 * Change quoted labels together: `walkthrough.step2`, `step3`, `step7` and `step8` repeat
 * `dropdown.weekDays`, `dropdown.custom`, `buttons.update` and `buttons.reset` word for word, and
 * no test compares them. `inAppInfoText1` and `inAppInfoText2` are halves of one sentence. The 8
 * characters, 48 hours and 15 minutes are written into their texts, so they don't follow a changed
 * limit. The target in `<a href='link'>` is compared with the English one and must not be
 * translated. `{{contactInformation}}` stands in brackets and `{{language}}` in brackets or before
 * a colon, so no Italian article has to agree with the value.
 */
export const settings: Texts = {
  accountSettings: {
    cancelContactInformationUpdateModal: {
      cancelCta: "Sì, annullare l'aggiornamento",
      description:
        "Questo aggiornamento sarà annullato. Potrai modificare di nuovo ({{contactInformation}}) dalle Impostazioni dell'account.",
      title: "Vuoi davvero rinunciare all'aggiornamento ({{contactInformation}})?",
    },
    confirmNumberModal: {
      title: 'Conferma il tuo numero di telefono',
    },
    contactInformationSection: {
      updateEmailAddressButton: "Aggiornare l'indirizzo e-mail",
      updatePhoneNumberButton: 'Aggiornare il numero di telefono',
    },
    pendingEmailAddressChangeBanner: {
      text1: "C'è una modifica in sospeso del tuo indirizzo e-mail da {{oldEmailAddress}} a <b>{{newEmailAddress}}</b>.",
      text2: "Non devi più aggiornare le tue informazioni di contatto? <a href='link'>Annulla la modifica</a>.",
    },
    pendingPhoneNumberChangeBanner: {
      text1: "C'è una modifica in sospeso del tuo numero di telefono da {{oldPhoneNumber}} a <b>{{newPhoneNumber}}</b>.",
    },
    updateEmailAddressModal: {
      currentPassword: 'Password attuale*',
      description: 'Dopo aver aggiornato il tuo indirizzo e-mail, conferma la modifica dal messaggio che Zelmo ti invierà',
      field1: 'Nuovo indirizzo e-mail*',
      field2: 'Confermare il nuovo indirizzo e-mail*',
      infoPopUp: 'Puoi usare il tuo indirizzo e-mail attuale finché non confermi quello nuovo.',
      subtitle: 'Inserisci il tuo nuovo indirizzo e-mail',
      title: "Aggiornare l'indirizzo e-mail",
    },
    updatePhoneNumberModal: {
      body: 'Dopo aver aggiornato il tuo numero di telefono, conferma la modifica con il codice che Zelmo ti invierà via SMS al nuovo numero.',
      field1: 'Nuovo numero di telefono*',
      field2: 'Confermare il nuovo numero di telefono*',
      infoPopUp: 'Useremo il tuo numero di telefono attuale finché non confermi quello nuovo.',
      subtitle: 'Inserisci il tuo nuovo numero di telefono',
      title: 'Aggiornare il numero di telefono',
    },
    userPreferences: {
      distanceUnit: 'Unità di distanza',
      language: 'Lingua',
      timeFormat: "Formato dell'ora",
      title: "Preferenze dell'utente",
    },
  },
  changePasswordSection: {
    biometric: 'Autenticazione biometrica',
    characterAmount: 'Deve avere almeno 8 caratteri',
    'new': 'Nuova password',
    old: 'Vecchia password',
    title: 'Modificare la password',
  },
  contactInformationSection: {
    title: 'Informazioni di contatto',
  },
  marketplaceProfileSettings: {
    languages: {
      text: 'Aggiungi le lingue che parli, così i clienti sanno come parlare con te.',
    },
  },
  marketProfileChanges: {
    aboutMe: 'Su di me',
    bioAsterisk: 'Biografia*',
    businessName: "Nome dell'azienda",
    greyBanner:
      'Le modifiche a informazioni personali, biografia e foto del tuo lavoro saranno esaminate dal nostro team prima di diventare visibili. Prima di inviare la richiesta, controlla di aver fatto tutte le modifiche necessarie.',
    confirmationModal: {
      text: "Prima di inviare la richiesta, controlla di aver fatto tutte le modifiche necessarie. Non potrai aggiornare il profilo finché il nostro team non l'avrà esaminata.",
      title: 'Hai finito di aggiornare il profilo?',
    },
    infoText: {
      idName: "Nome e cognome devono corrispondere al tuo documento d'identità.",
      photoFormats: 'Puoi caricare una foto nei formati JPG o PNG.',
    },
    leaveWithoutSavingModal: {
      text: 'Premi "Richiedere le modifiche" per aggiornare il tuo profilo o "Annullare" per lasciarlo com\'è.',
      title: 'Hai fatto modifiche al tuo profilo',
    },
  },
  preferencesSection: {
    generalTitle: 'Preferenze',
    dayOfWeek: {
      monday: 'Lunedì',
      sunday: 'Domenica',
      title: 'Inizio settimana',
    },
    distance: {
      title: 'Miglia/Chilometri',
    },
    language: {
      english: 'Inglese',
      french: 'Francese',
      german: 'Tedesco',
      italian: 'Italiano',
      spanish: 'Spagnolo',
      title: 'Lingua',
    },
    timeFormat: {
      am: 'a.m',
      pm: 'p.m',
      title: "Formato dell'ora",
    },
  },
  profileSettings: {
    businessInformation: "Informazioni sull'azienda",
    businessName: "Nome dell'azienda (se ne hai una)",
    changesRequested:
      'Abbiamo ricevuto la tua richiesta di aggiornare: %{fields}. Il nostro team la esaminerà e, una volta approvata, le modifiche appariranno nel tuo profilo.',
    chooseLanguage: 'Scegliere una lingua',
    confirmYourInformation: 'Conferma le tue informazioni',
    editProfile: 'Modificare il profilo',
    email: 'E-mail',
    firstName: 'Nome',
    lastName: 'Cognome',
    personalInformation: 'Informazioni personali',
    photo: 'Foto',
    profileUpdated: 'Il tuo profilo è stato aggiornato!',
    requestBeingReviewed: 'Il nostro team sta esaminando la tua richiesta.',
    selectPFP: 'Selezionare la foto del profilo',
    website: 'Sito web',
    yourProfile: 'Il tuo profilo',
  },
  removeLanguageModal: {
    button: 'Sì, rimuovere',
    successMessage: '{{language}}: lingua rimossa dal tuo profilo.',
    text: 'I clienti non vedranno più questa lingua sul tuo profilo.',
    title: 'Vuoi davvero rimuovere questa lingua dal tuo profilo ({{language}})?',
  },
  requestChangesVideoBio: {
    infolink: 'Premi “Richiedere le modifiche” per rimuovere la tua video biografia.',
  },
  chooseOneOptionColon: "Scegli un'opzione:",
  fromFollowedByTimeWithColonCleaner: 'Dalle:',
  toFollowedByTimeWithColonCleaner: 'Alle:',
  notificationPreferencesCleaner: {
    featureTitle: 'Preferenze di notifica',
    pushSchedule: 'Calendario delle notifiche push',
    sectionSubtitle: 'Scegli quali notifiche vuoi ricevere e come.',
    sectionTitle: 'Notifiche',
  },
  notificationPreferencesTabCleaner: {
    body: 'Scegli come preferisci ricevere i messaggi di testo di Zelmo:',
    sms: 'SMS',
    whatsapp: 'WhatsApp',
  },
  notificationsSettings: {
    addedToCustomersProperties: 'Aggiunto alle proprietà di un cliente',
    addedToCustomersPropertiesTooltip: 'Ricevere una notifica quando un cliente ti aggiunge a una delle sue proprietà.',
    changesToProjectPrices: 'Modifiche ai prezzi dei progetti',
    changesToProjectPricesTooltip: 'Ricevere una notifica quando cambia il prezzo di uno dei tuoi progetti.',
    cleanerSection2: 'Progetti',
    cleanerSection3: 'Messaggi',
    cleanerSection4: 'Pagamenti',
    dailySummaryAboutProjects: 'Riepilogo giornaliero: ricordami alle {{time}} i progetti del giorno dopo',
    dailySummaryAboutProjectsTooltip: "Organizzati in anticipo! Ricevere ogni giorno l'elenco dei progetti del giorno dopo.",
    directAssignmentsEnabled: 'Assegnazione diretta abilitata',
    directAssignmentsEnabledTooltip: 'Ricevere una notifica quando un cliente può assegnarti progetti senza chiederti prima di accettarli.',
    disconnectedFromCustomers: 'Non più in contatto con un cliente',
    disconnectedFromCustomersTooltip: 'Ricevere una notifica quando un cliente ti toglie dalla sua squadra.',
    expiredBids: 'Offerte scadute',
    expiredBidsTooltip: "Tutte le offerte scadono dopo 48 ore. Ricevere un avviso quando un'offerta scade senza risposta dell'host.",
    guestCheckedOutEarly: 'Ospite partito in anticipo',
    guestCheckedOutEarlyTooltip: 'Ricevere una notifica quando gli ospiti sono partiti e puoi iniziare prima.',
    instantBidsSent: 'Offerte istantanee inviate',
    instantBidsSentTooltip: "Ricevere una notifica ogni volta che inviamo un'offerta istantanea per te.",
    lostBids: 'Offerte perse',
    lostBidsTooltip: 'Ricevere una notifica quando un cliente sceglie un altro addetto alle pulizie, con consigli per la prossima offerta.',
    marketplaceOffersAvailable: 'Opportunità del Marketplace disponibili',
    marketplaceOffersAvailableTooltip:
      "Ricevere promemoria sulle opportunità del Marketplace nella tua zona per cui puoi ancora fare un'offerta.",
    markPastProjectsAsCompleted: 'Promemoria per contrassegnare i progetti passati come completati',
    markPastProjectsAsCompletedTooltip:
      'Non perdere il tuo pagamento! Ricevere un promemoria quando un progetto passato non è contrassegnato come completato.',
    messagesFromChatContacts: 'Messaggi dei clienti',
    messagesFromChatContactsTooltip: 'Ricevere una notifica quando hai nuovi messaggi dai clienti con cui lavori su Zelmo.',
    messagesFromMarketplaceOffers: 'Messaggi sulle opportunità del Marketplace',
    messagesFromMarketplaceOffersTooltip: 'Ricevere una notifica quando un potenziale cliente ti scrive sulle tue offerte.',
    newCustomersThroughInvite: 'Nuovo cliente: inviti a lavorare su Zelmo',
    newCustomersThroughInviteTooltip:
      'Ricevere una notifica quando un cliente accetta il tuo invito su Zelmo o ti invita nella sua squadra.',
    newCustomersThroughMarketplace: 'Nuovo cliente: offerte accettate',
    newCustomersThroughMarketplaceTooltip: 'Ricevere una notifica quando un cliente accetta la tua offerta.',
    newOffersReceived: 'Nuove opportunità del Marketplace',
    newOffersReceivedTooltip: 'Ricevere una notifica quando un nuovo cliente nella tua zona cerca un addetto alle pulizie.',
    newProjectRequests: 'Nuove richieste di progetto',
    newProjectRequestsTooltip: 'Ricevere una notifica quando un cliente ti invia un progetto da accettare.',
    newProjectsAssigned: 'Nuovi progetti assegnati',
    newProjectsAssignedTooltip: 'Ricevere una notifica quando un cliente ti assegna direttamente un progetto.',
    paymentsReceived: 'Pagamenti ricevuti',
    paymentsReceivedTooltip: 'Ricevere una notifica quando un cliente ti paga.',
    pendingProjectRequestReminders: 'Promemoria giornaliero alle {{time}} sulle richieste di progetto in sospeso',
    pendingProjectRequestRemindersTooltip: 'Ricevere un promemoria ogni giorno finché non accetti o rifiuti le tue richieste di progetto.',
    problemsWithCustomersPaymentMethods: 'Problema con il metodo di pagamento di un cliente',
    problemsWithCustomersPaymentMethodsTooltip: 'Ricevere una notifica quando il metodo di pagamento di un cliente non funziona.',
    remindersAboutUnreadChatMessages: 'Promemoria sui messaggi di chat non letti',
    remindersAboutUnreadChatMessagesTooltip:
      'Non perdere i messaggi in arrivo! Ricevere un promemoria sui messaggi di chat non letti dopo 15 minuti.',
    remindersAboutUnreadMessages: 'Promemoria su un messaggio di chat non letto dopo {{time}}',
    remindersAboutUnreadMessagesTooltip:
      'Non perdere i messaggi in arrivo! Ricevere un promemoria quando un messaggio di chat non è ancora stato letto.',
    remindersToStartProjects: 'Ricordami di iniziare un progetto',
    remindersToStartProjectsPart2: "prima dell'ora di inizio",
    remindersToStartProjectsTooltip: "Arriva in orario! Ricevere un promemoria poco prima dell'inizio di un progetto.",
    requestsToBeRemovedAccepted: 'Richieste di essere tolto/a accettate',
    requestsToBeRemovedAcceptedTooltip: 'Ricevere una notifica quando un cliente ti toglie da un progetto perché lo hai chiesto.',
    sameDayProjects: 'Progetti in giornata',
    sameDayProjectsTooltip: 'Ricevere una notifica quando un cliente ti invia un progetto che inizia oggi.',
    toggleChatSoundNotifications: 'Riprodurre un suono per i nuovi messaggi di chat',
    tooManyNotifications: 'Troppe notifiche? Scegli quelle che contano per te.',
    updatesForKeyPickup: 'Aggiornamenti sul ritiro delle chiavi',
    updatesForKeyPickupTooltip: 'Ricevere una notifica quando la chiave è pronta o cambia il luogo del ritiro.',
    updatesOnAcceptedProjects: 'Aggiornamenti sui progetti accettati',
    updatesOnAcceptedProjectsTooltip: 'Ricevere una notifica quando un cliente modifica o annulla un progetto che hai accettato.',
    updatesOnQualityControl: 'Aggiornamenti sul controllo di qualità',
    updatesOnQualityControlTooltip:
      'Ricevere una notifica quando i tuoi progetti completati superano o meno il controllo di qualità dei clienti.',
    buttons: {
      disable: 'Disattivare tutte le notifiche',
      reset: 'Ripristinare le impostazioni predefinite',
      resetTooltip: 'Riportare le mie impostazioni di notifica allo stato iniziale consigliato da Zelmo',
      update: 'Aggiornare',
    },
    cleanerSection1: {
      marketplaceCleaners: 'Clienti e opportunità',
      nonMarketplaceCleaners: 'Clienti',
    },
    columns: {
      email: 'Email',
      inApp: "Nell'app",
      mobile: 'Cellulare',
    },
    customerSentReview: {
      description: 'Ricevere una notifica quando un cliente recensisce il tuo lavoro.',
      title: 'Nuove recensioni',
    },
    digestNotifications: {
      every3Hours: 'Ogni 3 ore',
      everyHour: 'Ogni ora',
      immediately: 'Subito',
      onceADay: 'Una volta al giorno',
      twiceADay: 'Due volte al giorno',
    },
    disablingModal: {
      text: 'Le notifiche ti tengono aggiornato/a su proprietà, progetti, calendari e addetti. Se le disattivi tutte, potresti perdere informazioni importanti e urgenti.',
      title: 'Disattivare tutte le notifiche?',
    },
    messages: {
      couldntUpdate: 'Non è stato possibile aggiornare le impostazioni di notifica. Riprova più tardi.',
      errorUpdate: 'Non è stato possibile aggiornare le impostazioni di notifica. Riprova più tardi.',
      updatedSuccessfully: 'Le impostazioni di notifica sono state aggiornate.',
    },
    notificationSchedule: {
      allowNotifications: 'Consentire le notifiche:',
      allowNotificationsWeekdaysOnlyExplanation: 'Il sabato e la domenica non riceverai notifiche sul cellulare.',
      text: "Scegli quando vuoi ricevere notifiche push sul cellulare. Fuori da questi orari non ne riceverai. Ti informeremo sulle novità del tuo account per e-mail e con notifiche nell'app, in base alle preferenze impostate qui sotto. <a href='link'>Per saperne di più</a>",
      title: 'Calendario delle notifiche',
      dropdown: {
        custom: 'Personalizzato',
        everyDay: 'Ogni giorno',
        weekDays: 'Solo giorni feriali',
      },
      learnMoreModal: {
        paragraph1: 'Scegli i giorni e gli orari in cui il telefono può avvisarti, così puoi riposare quando non lavori.',
        paragraph2:
          "Fuori da questi orari, le nuove notifiche ti aspettano nell'app e nella tua e-mail. Puoi cambiare il calendario in qualsiasi momento.",
        title: 'Calendario delle notifiche',
        title2: 'Gestisci il calendario delle notifiche push sul cellulare',
      },
    },
    notificationScheduleLearnMoreModal: {
      paragraph1: 'Scegli i giorni e gli orari in cui il telefono può avvisarti, così puoi riposare quando non lavori.',
      paragraph2: "Fuori da questi orari, le nuove notifiche ti aspettano nell'app e nella tua e-mail.",
    },
    userFeedback: {
      description: 'Partecipare a sondaggi per condividere commenti e idee con Zelmo',
      sectionTitle: 'Feedback degli utenti',
      tooltip: "Ricevere brevi sondaggi sull'app.",
    },
    whenDoYouWant: {
      newProjectAssignments: 'Quando vuoi essere avvisato/a dei nuovi progetti assegnati?',
      newProjectRequests: 'Quando vuoi essere avvisato/a delle nuove richieste di progetto?',
      projectsAccepted: 'Quando vuoi essere avvisato/a dei progetti accettati?',
    },
    walkthrough: {
      step1: {
        text: 'Scegli i giorni e gli orari in cui vuoi ricevere notifiche sul cellulare.',
        title: 'Imposta il tuo calendario',
      },
      step2: {
        text: 'Seleziona "Solo giorni feriali" e sospenderemo le notifiche sul cellulare il sabato e la domenica.',
        title: 'Prenditi il fine settimana',
      },
      step3: {
        text: 'Seleziona "Personalizzato" per la massima flessibilità. Imposta orari diversi per ogni giorno.',
        title: 'Crea il tuo calendario',
      },
      step4: {
        text: "Ricevi ogni notifica nell'app, per e-mail o sul telefono. Spunta le caselle che preferisci.",
        title: 'Scegli come avvisarti',
      },
      step5: {
        text: 'Ricevi alcune notifiche subito oppure tutte insieme una o due volte al giorno.',
        title: 'Scegli quanto spesso',
      },
      step6: {
        text: 'Imposta le preferenze di notifica per i tipi di progetto di Zelmo che riguardano le tue proprietà.',
        title: 'Scegli i tuoi tipi di progetto',
      },
      step7: {
        text: 'Premi "Aggiornare" per salvare le modifiche.',
        title: 'Salva le tue impostazioni',
      },
      step8: {
        text: 'Aggiorna le impostazioni di notifica quando vuoi. Per ricominciare, premi "Ripristinare le impostazioni predefinite".',
        title: 'Cambia idea in qualsiasi momento',
      },
    },
    hostSection2: 'Progetti',
    hostSection3: 'Messaggi',
    collapsibleButton: {
      showProjectTypes: 'Mostrare i tipi di progetto',
      hideProjectTypes: 'Nascondere i tipi di progetto',
    },
  },
  notificationsSettingsCleaner: {
    inAppInfoText1: "Nel sito web e nell'app, le notifiche si trovano sotto l'icona",
    inAppInfoText2: "e appaiono mentre l'app è aperta.",
  },
};
