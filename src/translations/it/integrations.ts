/*
 * Holds the Italian wording for linking a cleaner's account with two partner services, one a
 * scheduling app for teams and the other a marketplace for end-of-tenancy cleaning. The texts
 * follow the user from an offer or banner, through an explanation and a confirmation, to a success
 * or error message. Many come in pairs that depend on whether the user already has an account with
 * the scheduling app: one promises a new account with a temporary password, the other only links
 * the existing one. Several sentences recur under different groups, so a change of wording usually
 * has to be made in more than one place.
 */
import type { Texts } from '../texts';

/**
 * Placeholder styles differ by entry and must be kept as they stand: {{city}}, %{date} in onDate,
 * :phone in sentYouSms, and the literal rotamintLink as an href value. Some entries are fragments:
 * inforate 1 ends in an apostrophe and runs straight into 2, giving "Utilizza l'app", whereas 3
 * needs a space before it; onDate and onYourPhone carry their own leading space, which trimming
 * would lose. Instructions quote the label "Andare a Rotamint", so renaming that button means
 * editing them too. In itemsConnected and itemsNotConnected, textThree is written before textTwo,
 * so the key names give the reading order, not the position.
 */
export const integrations: Texts = {
  integrationsScreen: {
    connect: 'Collegare',
    connected: 'Collegato',
    letUsKnowWhichPlatform: 'Lavoriamo sempre per migliorare il nostro prodotto. Dicci quale piattaforma vorresti integrare:',
    onDate: ' il %{date}',
    sendRequest: 'Inviare la richiesta',
    thankYou: 'Grazie!',
    to: 'a',
    wantToIntegrateWithAnotherPlatform: "Vuoi integrarti con un'altra piattaforma?",
    weWillLookIntoYourSuggestion: "Valuteremo il tuo suggerimento per offrirti un'esperienza migliore.",
    writeAPlatformHere: 'Scrivere qui una piattaforma',
    ardenic: {
      buttonTitle: 'Unisciti ad Ardenic',
      infoResults:
        'Attualmente appari nei risultati di ricerca vicino a <b>{{city}}</b>, <b>{{state}}</b> con una tariffa oraria per persona di <b>{{currency}}{{hourly_rate}}</b>',
      name: 'Ardenic',
      title: 'Ottieni nella tua zona progetti di pulizia di fine locazione. Unisciti al Marketplace di Ardenic.',
      inforate: {
        '1': "Utilizza l'",
        '2': 'app di Rotamint',
        '3': 'per esaminare le offerte di Ardenic e, se serve, modificare la tua tariffa.',
      },
      items: {
        '1': 'Riceverai su Rotamint le richieste di pulizia di fine locazione.',
        '2': 'Accetta le richieste adatte al tuo calendario e ricevi i contatti dei nuovi clienti.',
        '3': 'Quando la pulizia è completata, elaboriamo automaticamente il tuo pagamento.',
      },
    },
    rotamint: {
      name: 'Rotamint',
      title: "L'app gratuita e facile da usare per aziende di pulizie, per te e la tua squadra.",
      items: {
        '1': 'I tuoi progetti e clienti restano sincronizzati.',
        '2': 'Quando un progetto viene aggiornato, si aggiorna anche su Rotamint.',
        '3': 'Quando uno dei tuoi progetti è completato su Rotamint, lo contrassegniamo come completato su Zelmo.',
      },
      itemsConnected: {
        textOne: 'I tuoi progetti e clienti restano sincronizzati.',
        textThree: 'Quando un progetto è completato su Rotamint, lo contrassegniamo come completato su Zelmo.',
        textTwo: 'Quando un progetto viene aggiornato, si aggiorna anche su Rotamint.',
      },
      itemsNotConnected: {
        textOne: 'Completamente integrata con Zelmo.',
        textThree: 'Gestisci e programma tutti i tuoi progetti su Rotamint.',
        textTwo: 'Invita i tuoi dipendenti su Rotamint e assegna loro progetti di Zelmo.',
      },
    },
  },
  ardenic: {
    integration: {
      acceptTheOffers: 'Accetta le richieste adatte al tuo calendario e ricevi i contatti dei nuovi clienti.',
      back: 'Indietro',
      copy: 'Copiare',
      dontWorry: 'Non preoccuparti, puoi farlo più tardi.',
      downloadApp: "Scarica l'app di Rotamint",
      email: 'Email:',
      getRotamintApp: "<b>Scarica l'app di Rotamint</b>, disponibile per Android e iOS.",
      gotIt: 'Capito!',
      goToRotamint: 'Andare a Rotamint',
      howItWorks: 'Come funziona',
      imNotInterested: 'Non mi interessa',
      introducingArdenic1:
        '<b>Ti interessano progetti di pulizia di fine locazione nella tua zona? Unisciti oggi ad Ardenic tramite Zelmo e inizia a ricevere progetti!</b>',
      introducingArdenic2:
        'I posti per gli addetti alle pulizie sono limitati in ogni zona: unisciti prima che la tua città sia al completo.',
      introducingArdenic3: '<strong>Pronto/a per iniziare?</strong>',
      introducingArdenicTitle: 'Presentazione di Ardenic',
      invalidPrice: 'Prezzo non valido',
      joinArdenic: 'Unisciti ad Ardenic',
      odalyn: 'Odalyn',
      logInToRotamint: "Accedi all'app di Rotamint con il tuo account <b>{{userEmail}}</b>",
      managedThrRotamint: '<b>Le richieste di pulizia di fine locazione si gestiscono su Rotamint.</b>',
      ardenicHow1:
        'Useremo la foto del profilo e la valutazione che hai su Zelmo per presentarti su <b>Ardenic</b> per le pulizie di fine locazione.',
      ardenicHow2: 'Devi solo impostare la tua tariffa oraria per persona.',
      ardenicHow3:
        'Apparirai automaticamente nei risultati di ricerca di Ardenic nella tua zona e i clienti ti invieranno progetti di pulizia. <b>Accetta solo i progetti che vuoi fare.</b>',
      ardenicHowTitle: 'Come funziona Ardenic',
      ardenicMarketplaceInfo1: '• <b>Comodità:</b> Per chi è già nel Marketplace di Zelmo, unirsi ad Ardenic è completamente gratis.',
      ardenicMarketplaceInfo2:
        '• <b>Accesso a più lavoro:</b> Come su Zelmo, accetta i progetti di pulizia di fine locazione che vuoi e rifiuta gli altri.',
      ardenicMarketplaceInfo3: '• <b>Integrazione semplice:</b> Imposta la tua tariffa e inizia a ricevere richieste.',
      ardenicMarketplaceInfoTitle: 'Un nuovo Marketplace per far crescere la tua attività',
      ardenicSyncSuccessNoRotamint1:
        'Rotamint ti permette di gestire i tuoi clienti attuali di Zelmo e di ricevere richieste da <b>Ardenic.</b>',
      ardenicSyncSuccessNoRotamint2: '<b>Abbiamo creato per te un account Rotamint con una password temporanea.</b>',
      ardenicSyncSuccessTitle: 'Congratulazioni! È tutto pronto',
      ardenicSyncSuccessWithRotamint1:
        '<b>Ora fai parte del Marketplace di Ardenic e inizierai a ricevere richieste sul tuo account Rotamint.</b>',
      ardenicSyncSuccessWithRotamint2:
        'Premi <b>"Andare a Rotamint"</b> per aprire la nostra <b>app</b> con il tuo account Rotamint attuale e iniziare a ricevere richieste.',
      onceTheProject: 'Quando il lavoro è completato, riceverai il pagamento sul tuo account Stripe entro 5 giorni lavorativi.',
      onYourPhone: " sul tuo telefono per effettuare l'accesso.",
      password: 'Password:',
      passwordCopied: 'Password copiata negli appunti!',
      perHourPerPerson: 'per ora per persona',
      projectsCompleted: '1759 Progetti completati',
      receiveOffers: 'Riceverai nel tuo calendario su Rotamint le richieste di pulizia di fine locazione.',
      required: 'Inserisci un prezzo',
      sentYouSms: 'Abbiamo inviato un SMS al numero <b>:phone</b> con un link per scaricare Rotamint',
      syncError: 'Si è verificato un errore imprevisto. Aspetta qualche minuto e riprova.',
      syncYourAccounts: 'Sincronizza i tuoi account',
      rotamintWebApp: 'App web di Rotamint',
      textMeTheApp: "Inviami l'app per SMS",
      titlePage: 'Zelmo',
      tooHigh: 'Il prezzo è troppo alto',
      tooLow: 'Il prezzo è troppo basso',
      wantToHandleBusiness: 'Vuoi gestire la tua attività dal computer?',
      wantWorkOnTheGo: 'Vuoi lavorare ovunque?',
      page3: {
        inputRateTitle: 'La mia tariffa oraria per persona',
        title: 'Imposta la tua tariffa',
        titleCalculator: 'Quanto guadagnerei con questa tariffa in un progetto?',
        titleFirstStepper: 'Persone al lavoro',
        titleSecondStepper: 'Ore impiegate',
        titleTotal: 'Guadagno totale',
        errors: {
          averageValue: 'Questa tariffa è giusta. Hai buone possibilità di trovare clienti!',
          noValue: 'Potrai modificare questo prezzo tutte le volte che vuoi',
          valueAboveAverage: 'Questa tariffa è sopra la media. Potrebbe essere difficile trovare clienti.',
          valueBelowAverage: 'Questa tariffa è sotto la media. Puoi chiedere qualcosa in più!',
        },
      },
    },
    ardenicBanner: {
      buttonTitle: 'Voglio saperne di più',
      title: 'Ardenic • Un nuovo Marketplace per far crescere la tua attività',
    },
    offer: {
      joinArdenic: 'Unisciti ad Ardenic',
      ardenicMarketplaceDescription:
        'Unisciti oggi ad <b>Ardenic</b> per iniziare a ricevere progetti di pulizia di fine locazione. È facile: sincronizziamo noi tutte le tue informazioni da Zelmo.',
      ardenicMarketplaceInfoTitle: 'Un nuovo Marketplace per far crescere la tua attività',
    },
  },
  screenTitles: {
    integrations: 'Integrazioni',
  },
  rotmaintWizard: {
    unexpectedErrorIntegration:
      'Si è verificato un errore imprevisto durante la sincronizzazione del tuo account Rotamint con Zelmo. Riprova più tardi o contatta il Servizio Clienti.',
  },
  rotamint: {
    password: 'Password',
    passwordUnknown:
      'Se non conosci la password di {{email}}, richiedine una nuova quando accedi a Rotamint o contatta il nostro Servizio Clienti.',
    unexpectedErrorIntegrating: "Errore imprevisto durante l'integrazione. Contatta il nostro Servizio Clienti.",
    emailAlreadyConnectedToAccount: {
      infoText: 'Se hai bisogno di aiuto, contatta il Servizio Clienti',
      title: 'La tua e-mail [{{email}}] è già collegata a un altro account Zelmo su Rotamint.',
    },
    integrationSuccessful: {
      title: 'Congratulazioni! È tutto pronto',
      createdNewRotamintAccount: {
        button: 'Scaricare Rotamint',
        copy: 'Copiare',
        description: 'Abbiamo creato per te un account Rotamint con una password temporanea.',
        goToRotamint:
          'Premi "Andare a Rotamint" per aprire o scaricare la nostra app e accedi con le nuove credenziali per iniziare a usare Rotamint',
        title: 'Il tuo account Rotamint è pronto!',
      },
      syncedWithExistingAccount: {
        accountsSynced: 'Abbiamo sincronizzato i tuoi account',
        button: 'Andare a Rotamint',
        description:
          'Premi "Andare a Rotamint" per aprire o scaricare la nostra app e accedi con le tue credenziali per iniziare a usare Rotamint',
      },
    },
    introductingRotamint: {
      freeAndEasyToUse:
        'Il <b>software gratuito e facile da usare per aziende di pulizie e manutenzione</b> con cui gestire la tua squadra.',
      fullyIntegratedWithBrcv: 'Completamente integrato con Zelmo.',
      joinRotamint: 'Unisciti a Rotamint',
      notInterested: 'Non mi interessa',
      projectsAndCustomersWillBeSynced:
        'I tuoi progetti e clienti saranno sincronizzati. Quando un progetto viene aggiornato, si aggiorna anche su Rotamint.',
      ready: 'Pronto/a per iniziare?',
      title: 'Presentazione di Rotamint',
    },
    inviteYourTeammates: {
      button: 'Avanti: Come funziona',
      title: 'Invita i tuoi addetti su Rotamint e assegna loro progetti di Zelmo e di altre fonti',
      topic1: "Gli addetti completano i progetti con l'app di Rotamint e i tuoi <b>progetti si aggiornano subito su Zelmo</b>.",
      topic2:
        '<b>Gestisci e programma tutti i tuoi progetti su Rotamint</b>. Puoi programmare anche i progetti dei tuoi clienti privati e commerciali.',
      topic3: '<b>Lavora ovunque con la nostra app, automatizza le attività di ogni giorno</b> e ricevi notifiche in tempo reale.',
    },
    syncAccounts: {
      button: 'Creare e sincronizzare gli account',
      buttonCreateAndSync: 'Creare e sincronizzare gli account',
      buttonSync: 'Sincronizzare gli account',
      description: '<b>Creeremo per te un account Rotamint e una password temporanea</b> con la tua e-mail di Zelmo.',
      descriptionCreateAndSync: '<b>Creeremo per te un account Rotamint e una password temporanea</b> con la tua e-mail di Zelmo.',
      descriptionSync: '<b>Sincronizzeremo il tuo account Zelmo con il tuo account Rotamint attuale</b>',
      exampleEmail: 'esempio@example.com',
      infoText: "Se hai già creato un account Rotamint con un'altra e-mail, fai l'integrazione con Zelmo dall'app di Rotamint.",
      title: 'Come funziona?',
    },
    rotamintBanner: {
      cleaningWithCompanyOrTeam: 'Sei una azienda di pulizie o lavori con una squadra?',
      dontShowAgain: 'Non mostrare più questo messaggio',
      tellMeMore: 'Voglio saperne di più',
    },
  },
  rotamintIntegrationFlow: {
    errorMessageSyncFailed:
      'Si è verificato un errore imprevisto durante la sincronizzazione del tuo account Rotamint con Zelmo. Riprova più tardi.',
    screen1: {
      introduction:
        'Il <b>software gratuito e facile da usare</b> creato per organizzare, automatizzare e migliorare la tua attività di pulizie.',
      title: 'Lavora meglio e cresci più in fretta con Rotamint',
      paragraph1: {
        text: 'Assegna lavori a più <b>addetti</b>, gestisci gli <b>equipaggi</b>, segui la loro <b>disponibilità</b> e proteggi dati sensibili come nomi dei clienti e prezzi.',
        title: 'Gestisci la tua squadra',
      },
      paragraph2: {
        text: '<b>I tuoi progetti e clienti di Zelmo si sincronizzano automaticamente.</b> Quando un progetto è completato su Rotamint, si aggiorna su Zelmo.',
        title: 'Completamente integrato con Zelmo',
      },
    },
    screen2: {
      bulletPoint1: "Gli addetti completano i progetti con l'app di Rotamint e i tuoi <b>progetti si aggiornano subito su Zelmo</b>.",
      bulletPoint2: 'Organizza meglio il calendario: la tua squadra può inserire <b>disponibilità, ferie e richieste di permesso</b>.',
      bulletPoint3:
        '<b>Gestisci e programma tutti i tuoi progetti su Rotamint.</b> Puoi programmare anche i progetti dei tuoi clienti privati e commerciali.',
      bulletPoint4: "Per saperne di più, visita <a href='rotamintLink'>rotamint.example</a>",
      title: 'Gestisci la tua squadra, i progetti di Zelmo e molto altro!',
    },
    screen3: {
      confirmationButtonNoRotamintAccountFound: 'Creare e sincronizzare gli account',
      confirmationButtonRotamintAccountFound: 'Sincronizzare gli account',
      infoText:
        "Se hai già creato un altro account Rotamint con un'altra e-mail, fai l'integrazione con Zelmo dall'<a href='rotamintLink'>app di Rotamint</a>.",
      textNoRotamintAccountFound:
        'Creeremo per te un account Rotamint con una password temporanea usando la tua e-mail di Zelmo e sincronizzeremo automaticamente i tuoi account.',
      textRotamintAccountFound: 'Sincronizzeremo il tuo account Zelmo con il tuo account Rotamint attuale',
      titleNoRotamintAccountFound: 'Crea un account Rotamint con Zelmo',
      titleRotamintAccountFound: 'Sincronizza i tuoi account',
    },
    screen4: {
      qrCodeCta: "Scaricare l'app di Rotamint",
      subtitleWithExistingRotamintAccount: 'Abbiamo sincronizzato i tuoi account.',
      subtitleWithoutExistingRotamintAccount: 'Abbiamo creato per te un account Rotamint con una password temporanea.',
      text1WithExistingRotamintAccount:
        'Premi "Andare a Rotamint" per aprire la nostra app e accedi con le tue credenziali per iniziare a completare i progetti di Zelmo con Rotamint.',
      text1WithoutExistingRotamintAccount:
        'Premi "Andare a Rotamint" per aprire la nostra app e accedi con le tue credenziali per iniziare a usare Rotamint.',
      text2WithExistingRotamintAccount: "Se preferisci gestire la tua attività dal telefono, puoi accedere all'app di Rotamint.",
      text2WithoutExistingRotamintAccount: "Abbiamo inviato un SMS al {{phoneNumber}} con un link per scaricare l'app di Rotamint.",
      title: 'Congratulazioni! È tutto pronto',
    },
  },
  rotamintIntegrationModal: {
    assignEmployeesSubtitle: "I dipendenti completano il progetto con l'app di Rotamint e i tuoi progetti si aggiornano subito su Zelmo.",
    assignEmployeesTitle: 'Assegna ai tuoi dipendenti progetti di Zelmo su Rotamint',
    fullyIntegrateSubtitle: 'Integra il tuo account Zelmo e porta i tuoi progetti direttamente su Rotamint.',
    fullyIntegrateTitle: 'Completamente integrata con Zelmo',
    getTheApp: 'Scarica subito Rotamint!',
    goToIntegrations: 'Andare alle integrazioni',
    manageAndScheduleSubtitle: 'Puoi programmare i progetti dei tuoi clienti privati e commerciali.',
    manageAndScheduleTitle: 'Gestisci e programma tutti i tuoi progetti su Rotamint',
    rotamintModalTitle: "L'app gratuita e facile da usare per aziende di pulizie, per te e la tua squadra.",
  },
};
