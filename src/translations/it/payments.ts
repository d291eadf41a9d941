/*
 * Supplies the Italian wording for how a cleaner gets paid: payment history and statuses, the
 * Stripe account setup, instant versus standard payouts, invitations for customers to pay, and
 * expense or overtime requests. It is a single constant object of nested strings, with general
 * labels at the top level and the rest grouped by screen, dialog or banner. Nothing is computed
 * here: amounts, names and dates appear as double-brace slots inside the text. Payout timings and
 * the 1,5% commission are written out as words in several entries, so a change to such a figure
 * has to be repeated in each of them.
 */
import type { Texts } from '../texts';

/**
 * The Texts annotation makes the compiler check this object's shape, but not the wording or the
 * slots inside strings. Keys must keep their exact spelling, including
 * payoutAcountCountryNotSupported and recieveBonus. dateFormat is a date pattern, so translating
 * its letters would alter the formatted result. Dropdown ranges come in two forms: the plain one
 * continues a phrase, as "Mostrare i pagamenti" plus "del mese scorso", and the Capitalized one
 * stands alone as "Mese scorso". In pendingAmount, one has a literal 1, while other with count 4
 * gives "Hai 4 richieste in sospeso". Strings containing apostrophes or quoted href values use
 * double quotes to avoid escaping.
 */
export const payments: Texts = {
  emailPhoneWithColon: 'E-mail/Telefono:',
  inviteButton_send: 'Inviare gli inviti',
  paymentProcessingTimeInfo:
    "Alcuni pagamenti sono elaborati subito, altri in qualche giorno, a seconda del metodo di pagamento. Per saperne di più sui tempi di elaborazione, premi <a href='https://help.zelmo.example/when-do-i-get-paid'>qui</a>.",
  payoutAcountCountryNotSupported: 'Stripe non è disponibile nel tuo paese. Se hai domande, contatta il Servizio Clienti',
  showOnlyPaymentsFrom: 'Mostrare solo i pagamenti',
  showPayments: 'Mostrare i pagamenti',
  autoPayment: {
    customers: 'Quali clienti vuoi invitare a pagarti con Zelmo?',
    howTo: 'Come funzionano i pagamenti automatici',
    invitationMessage: 'Messaggio di invito (facoltativo)',
    inviteToPay: 'Invita i clienti a pagarti con i pagamenti automatici di Zelmo',
  },
  canceledInvitation: {
    snackbar: 'Invito annullato',
  },
  cleanerTipping: {
    setStripeAccountBanner: 'Configura il tuo conto di pagamento con Stripe per ricevere mance.',
    tipsPayments: {
      body: '<b>Mance:</b> Hai del denaro dalle mance che ti aspetta. Configura il tuo conto di pagamento con Stripe per riceverlo.',
      cta: 'Configurare il mio conto Stripe',
    },
  },
  countryNotSupportedBanner: {
    description: 'Stripe non è disponibile in questo paese. Aggiorna il tuo indirizzo per collegarti a Stripe.',
    updateCta: "Aggiornare l'indirizzo",
  },
  downloadCsvModal: {
    confirmationButton: 'Scaricare il file CSV',
    include: 'Includere:',
    succeededPayments: 'Pagamenti riusciti',
    title: 'Scaricare il file CSV',
    voidedPayments: 'Pagamenti annullati',
  },
  dropdown: {
    allTime: 'di sempre',
    allTimeCapitalized: 'Da sempre',
    currentMonth: 'del mese corrente',
    currentMonthCapitalized: 'Mese corrente',
    customDateRange: 'Intervallo di date specifico',
    lastMonth: 'del mese scorso',
    lastMonthCapitalized: 'Mese scorso',
    lastYear: "dell'anno scorso",
    lastYearCapitalized: 'Anno scorso',
    numberOfPaymentsShown: 'Mostrare {{count}} pagamenti',
    yearToDate: "dall'inizio dell'anno",
    yearToDateCapitalized: "Dall'inizio dell'anno",
  },
  expenseRequestTab: {
    tabName: 'Richieste',
    emptyState: {
      subtitle: 'Le tue richieste appariranno qui.',
      title: 'Non hai richieste di spesa o di straordinario.',
    },
    filter: {
      showOnlyPending: 'Mostrare solo le richieste in sospeso',
    },
    pendingAmount: {
      one: 'Hai 1 richiesta in sospeso',
      other: 'Hai {{count}} richieste in sospeso',
      zero: 'Hai {{count}} richieste in sospeso',
    },
    table: {
      cancelCta: 'Annullare la richiesta',
    },
    tableHeader: {
      property: 'Proprietà',
      type: 'Tipo',
    },
    typePills: {
      expense: 'Spesa',
      overtime: 'Straordinario',
    },
  },
  instantPayoutsBanner: {
    disabled: {
      body: '<b>Ricevi i pagamenti più in fretta!</b> Il denaro arriva entro 30 minuti dal completamento dei progetti.',
      cta: 'Ricevi i pagamenti più in fretta',
      title: 'Pagamenti istantanei: disattivati',
    },
    enabled: {
      body: "Al momento <b>ricevi i pagamenti entro 30 minuti.</b> Puoi cambiarlo nelle tue <a href='link'>Impostazioni.</a>",
      title: 'Pagamenti istantanei: attivati',
    },
  },
  instantPayoutsPage: {
    description:
      'Puoi ricevere <b>pagamenti istantanei</b> 24 ore su 24, 7 giorni su 7, anche nei fine settimana e nei giorni festivi. Di solito il denaro arriva sul tuo conto bancario entro 30 minuti dal completamento dei progetti del Marketplace.',
    fasterTag: 'Più veloce',
    infoText:
      "Per attivare i pagamenti istantanei su Zelmo, cambia il conto predefinito nelle <a href='link'>impostazioni di Stripe</a>. Cerca un conto con l'etichetta verde \"Instant Eligible\"",
    menuSettings: 'Impostazioni dei pagamenti istantanei',
    title: 'Ricevi il tuo denaro più in fretta con i pagamenti istantanei',
    availableAnnouncement: {
      editCta: 'Modificare le impostazioni dei pagamenti',
      infoText: 'Per tornare ai pagamenti standard, premi "Modificare le impostazioni dei pagamenti"',
      subtitle: 'Abbiamo attivato automaticamente i pagamenti istantanei per il tuo account.',
      title: 'Ora ricevi i pagamenti più in fretta',
      instant: {
        bullet1:
          'Ricevi i pagamenti entro 30 minuti dal completamento dei progetti del Marketplace, con tutti i metodi di pagamento, comprese carte e ACH. ',
        bullet2: 'Disponibili 24 ore su 24, 7 giorni su 7, anche nei fine settimana e nei giorni festivi.',
        bullet3: '1,5% di commissione per progetto',
        title: 'Pagamenti istantanei',
      },
      standard: {
        bullet1: 'Ricevi i pagamenti in 2-10 giorni lavorativi.',
        bullet2: 'Nessun costo aggiuntivo',
      },
    },
    confirmationDialog: {
      body: 'Inizierai a ricevere i pagamenti 2-10 giorni lavorativi dopo il completamento del progetto.',
      cta: 'Sì, aggiornare le impostazioni',
      title: 'Vuoi davvero ricevere i pagamenti più lentamente?',
    },
    instantOption: {
      description: 'Ricevi tutti i pagamenti entro 30 minuti dal completamento del progetto. 1,5% di commissione per progetto',
    },
    standardOption: {
      description:
        'Ricevi i pagamenti in 2-10 giorni lavorativi. Alcuni possono impiegare più tempo per arrivare sul tuo conto bancario. Nessun costo aggiuntivo',
      title: 'Pagamenti standard',
    },
  },
  invitationSent: {
    resend: "Inviare di nuovo l'invito",
  },
  invitationSentSuccessfully: {
    button: 'Inviti inviati',
  },
  inviteCustomers: {
    defaultMessage:
      'Ciao, vorrei ricevere i tuoi pagamenti tramite Zelmo: è più veloce e arrivano subito sul mio conto bancario. Per favore, segui le istruzioni per configurarli.',
  },
  inviteToPay: {
    emptyState: 'Per ricevere pagamenti tramite Zelmo, devi prima invitare i tuoi clienti attuali.',
    confirmationAlert: {
      multiple: 'Il tuo invito a ricevere pagamenti tramite Zelmo è stato inviato a {{name}} e {{finalName}}.',
      single: 'Il tuo invito a ricevere pagamenti tramite Zelmo è stato inviato a {{customerName}}.',
    },
  },
  missingRequiredInfo: {
    payoutScreenBody:
      'Il tuo conto di pagamento è quasi pronto. Completa le informazioni obbligatorie mancanti per poter ricevere pagamenti.',
    payoutScreenCta: 'Completare le informazioni mancanti',
    payoutScreenTitle: 'Mancano informazioni obbligatorie sul tuo conto di pagamento',
  },
  newRequestModal: {
    title: 'Nuova richiesta',
    expense: {
      selectCustomerModal: {
        search: 'Cercare clienti',
        title: 'Selezionare un cliente',
      },
      step1: {
        howWorksCard: 'Come funzionano le richieste di spesa',
        subtitle: 'Per chi è questa richiesta?',
        customerField: {
          error: 'Seleziona un cliente',
          name: 'Cliente*',
          placeholder: 'Selezionare un cliente',
        },
        propertyField: {
          error: 'Seleziona prima un cliente',
          name: 'Proprietà*',
          placeholder: 'Selezionare una proprietà',
        },
      },
      step2: {
        dateRangeSelector: 'Mostrare i progetti',
        subtitle: 'Per quale progetto è questa spesa?',
        projectDropdown: {
          id: 'ID del progetto:',
          noSpecific: 'Nessun progetto specifico',
          placeholder: 'Selezionare un progetto',
          propertyAlias: 'Progetti presso {{propertyAlias}}:',
          title: 'Progetto*',
        },
      },
    },
    expenseCard: {
      description: 'Se hai pagato forniture o materiali, puoi inviare una richiesta di spesa al tuo cliente.',
      title: 'Richiesta di spesa',
    },
    howWorks: {
      title: 'Come funzionano le richieste di straordinario',
      overtime: {
        item1: 'Se un progetto è durato più del previsto, puoi chiedere al cliente di pagare il tempo in più.',
        item2: 'Le richieste di straordinario sono disponibili solo se chiedi un prezzo fisso per progetto.',
      },
    },
    overtimeCard: {
      description:
        'Se il progetto è durato più del previsto, puoi inviare una richiesta di straordinario al tuo cliente. Disponibile solo se chiedi un prezzo fisso per progetto.',
      title: 'Richiesta di straordinario',
    },
  },
  paymentHistory: {
    description: 'Descrizione:',
    infoTooltip: "L'imposta sulle vendite di questo bonus è già stata versata",
    performanceBonusDescription:
      'Bonus di prestazione di {{customerName}} per una valutazione di 5 stelle per la pulizia presso {{propertyAlias}} il {{date}}',
    type: 'Tipo:',
  },
  paymentScreen: {
    bonus: 'Bonus',
    dateFormat: 'MMM D, YYYY',
    declined: 'rifiutato',
    estimated: 'Stimato',
    firstPayment: 'In alcuni casi il primo pagamento richiede qualche giorno in più, perché Stripe verifica che il tuo conto sia valido.',
    history: 'Cronologia',
    noDetailsMessage: 'Non abbiamo trovato dati su questo pagamento. Riprova più tardi.',
    noPayment: 'Non hai ancora pagamenti.',
    noPaymentText: 'I tuoi pagamenti appariranno qui.',
    noPayouts: 'Non hai pagamenti in programma.',
    noPayoutsText: 'Quando finisci i tuoi progetti, il pagamento apparirà qui.',
    paid: 'pagato',
    paymentNotRelated: 'Pagamento non legato a Zelmo',
    payments: 'Pagamenti',
    payoutDetails: 'Dettagli di pagamento',
    pending: 'In elaborazione',
    processing: 'in elaborazione',
    processing_tooltip: 'Questo pagamento è in arrivo sul tuo conto bancario.',
    processingAlert:
      'Di solito i pagamenti arrivano sul tuo conto bancario in 2-5 giorni lavorativi. Alcuni dei tuoi pagamenti sono ancora in elaborazione.',
    reverted: 'Stornato',
    schedule: 'Calendario',
    search: 'Cercare...',
    stillProcessing: 'Ancora in elaborazione',
    succeeded: 'riuscito',
    voided: 'annullato',
  },
  paymentsInitialState: {
    description: 'Configura il tuo conto di pagamento e ricevi automaticamente i pagamenti sul tuo conto bancario.',
    setUpAccountCta: 'Configurare il mio conto di pagamento',
    title: 'Vuoi ricevere i pagamenti più in fretta?',
    addAddressModal: {
      error: 'Inserisci un indirizzo valido',
      fieldPlaceholder: "Inserire l'indirizzo",
      saveCta: "Salvare l'indirizzo",
      subtitle: 'Aggiungi il tuo indirizzo per creare il conto di pagamento.',
      title: "Aggiungere l'indirizzo al conto di pagamento",
    },
    benefits: {
      moreQuestions: "Hai domande sui pagamenti? <a href='link'>Consulta le domande frequenti</a>",
      recieveBonus: 'Ricevi bonus di prestazione e mance da clienti e ospiti.',
      recievePayments: 'Ricevi automaticamente i pagamenti dei progetti sul tuo conto bancario.',
      stripe: "Con la tecnologia di Stripe, leader mondiale nell'elaborazione sicura dei pagamenti.",
      title: 'Configura il tuo conto di pagamento',
    },
  },
  paymentsStatusDescriptions: {
    expired: "L'autorizzazione di pagamento del tuo cliente è scaduta. Contatta il cliente per essere pagato/a.",
    scheduled: 'Il tuo pagamento è programmato. Sarà elaborato quando contrassegni il progetto come completato.',
    succeeded: 'Hai contrassegnato il progetto come completato e il pagamento arriverà sul tuo conto bancario in 2-7 giorni lavorativi.',
    voidedPart1: 'Il tuo cliente ha annullato questo pagamento, quindi non arriverà sul tuo conto bancario.',
    voidedPart2:
      "Se vuoi sapere perché il cliente ha annullato questo pagamento, contattalo. Per altre domande sui pagamenti annullati, contatta il <a href='csLink'>Servizio Clienti</a>.",
  },
  paymentStatusDescriptionSection: {
    subtitle: 'Che cosa significa questo stato?',
  },
  payoutAccountBanner: {
    body: 'Mancano informazioni obbligatorie sul tuo conto di pagamento. Aggiorna i dati del tuo account Stripe per evitare ritardi.',
    title: 'Conto di pagamento:',
  },
  payoutDetailsModal: {
    title: 'Dettagli di pagamento',
  },
  resendInvitation: {
    snackbar: 'Invito inviato di nuovo',
  },
  screenTitlesUpdate: {
    paymentHistory: 'Cronologia dei pagamenti',
  },
  stripeDashboard: {
    redirectLink: 'Vedere i pagamenti su Stripe',
    inviteToPay: {
      button: 'Invitare il cliente a pagare',
    },
  },
  stripeDashboardRedirect: {
    body: 'Vedi il saldo, i pagamenti e i guadagni su Stripe.',
  },
  stripeExpressUpdateDialog: {
    additionalInfo: 'Puoi ancora accedere al tuo vecchio account Stripe. I pagamenti già in elaborazione arriveranno lì.',
    bulletPoint1: '<b>Pagamenti più veloci:</b> Tempi di elaborazione più brevi.',
    bulletPoint2:
      "<b>Pagamenti istantanei possibili:</b> Accedi al tuo saldo subito dopo ogni pagamento riuscito e ricevi il denaro all'istante.",
    bulletPoint3:
      '<b>Accesso alla dashboard di Stripe Express:</b> Vedi il saldo disponibile, i prossimi pagamenti e i tuoi guadagni in tempo reale.',
    ctaButton: 'Aggiornare il conto di pagamento',
    subtitle: 'Abbiamo reso il nostro sistema di pagamento più veloce e sicuro.',
    title: 'Vantaggi del nuovo sistema di pagamento',
  },
  toggleButtons: {
    hideAlreadyPaidPayments: 'Nascondere i pagamenti già ricevuti',
    hideAlreadyPaidProjects: 'Nascondere i progetti già pagati',
    onlyExpenseAndOvertimeRequests: 'Mostrare solo le richieste di spesa e di straordinario',
  },
};
