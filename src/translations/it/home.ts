/*
 * Holds the Italian wording for the home screen: section titles with their empty-state lines,
 * banners, and a form for rating a welcome call. The payment banner grows firmer in stages: the
 * first text speaks of avoiding delays, round2 makes the update a condition for bidding, and
 * round3 adds receiving payments to that condition. The maintenance notice spells out its day,
 * hour and length as literal text, so another maintenance window needs a new sentence here.
 */
import type { Texts } from '../texts';

/**
 * Two placeholder notations live side by side: pendingProjectOffers uses %{count} and
 * youHaveRequests uses {{count}}, so a string copied between them needs its marker adapted. The
 * one, other and zero forms follow Italian grammar, where zero takes the plural: 1 gives "Hai 1
 * richiesta", while 0 and 3 give "Hai 0 richieste" and "Hai 3 richieste". The feedback form needs
 * amFirstName in both its title and its body.
 */
export const home: Texts = {
  hostConnectedBannerDescription: '<b>Congratulazioni!</b> Sei in contatto con <b>{{hostName}}!</b>',
  maintenanceWarning:
    'Giovedì 2 febbraio, a partire dalle 7:00 (ora italiana) e per circa 5 ore, svolgeremo una manutenzione programmata. In questo periodo il nostro sito web e le nostre app potrebbero subire interruzioni.',
  homeScreen: {
    applyToMarketplace: 'Candidati per il Marketplace',
    findNewCustomers: 'Trova nuovi clienti',
    inviteCustomers: 'Invita i clienti attuali',
    manageCustomers: 'Gestisci i tuoi clienti con Zelmo',
    marketplaceRequests: 'Opportunità del Marketplace',
    marketplaceRequestsEmptyState: 'Non hai nuove opportunità del Marketplace.',
    messages: 'Messaggi',
    messagesEmptyState: 'Non hai nuovi messaggi.',
    noAcceptedProjects: 'Nessun progetto accettato',
    noProjects: 'Nessun progetto',
    noRequestProjects: 'Nessuna richiesta di progetto',
    notifications: 'Notifiche',
    notificationsEmptyState: 'Non hai nuove notifiche.',
    payouts: 'Calendario dei pagamenti',
    payoutsEmptyState: 'Non hai pagamenti in programma.',
    payoutsStillProcessing: 'Ancora in fase di elaborazione',
    pleaseAsk: 'Chiedi ai tuoi clienti di rendere visibile qualche progetto.',
    projects: 'Progetti',
    projectsEmptyState: 'Non hai ancora progetti.',
    showMore: 'Mostrare di più',
    youDontHaveAccepted: 'Non hai progetti accettati nel tuo calendario.',
    youDontHaveAnyRequests: 'Non hai richieste di progetto.',
    pendingProjectOffers: {
      one: 'Hai %{count} richiesta di progetto da accettare.',
      other: 'Hai %{count} richieste di progetto da accettare.',
      zero: 'Hai %{count} richieste di progetto da accettare.',
    },
    youHaveRequests: {
      one: 'Hai {{count}} richiesta da esaminare.\n',
      other: 'Hai {{count}} richieste da esaminare.',
      zero: 'Hai {{count}} richieste da esaminare.',
    },
  },
  stripeExpressUpdateBanner: {
    button: 'Aggiornare il mio conto di pagamento',
    infoLink: 'Vantaggi del nuovo sistema di pagamento',
    text: 'Stiamo rendendo il nostro sistema di pagamento più veloce e sicuro. Aggiorna il tuo conto di pagamento per evitare ritardi.',
    round2: {
      text: 'Abbiamo reso il nostro sistema di pagamento più veloce e sicuro. Devi aggiornare il tuo conto di pagamento per fare offerte sulle nuove opportunità.',
    },
    round3: {
      text: 'Abbiamo reso il nostro sistema di pagamento più veloce e sicuro. Devi aggiornare il tuo conto di pagamento per ricevere i pagamenti e fare offerte sulle nuove opportunità del Marketplace.',
    },
  },
  welcomeCallFeedbackModal: {
    bad: 'Negativa',
    body: "Prenditi un momento per dirci com'è andata la chiamata di benvenuto. Per <b>{{amFirstName}}</b> il tuo parere conta!",
    errorMessage: 'Al momento non siamo riusciti a ricevere il tuo feedback.',
    excellent: 'Eccellente',
    good: 'Buona',
    messageInput: 'Descrivi la tua esperienza con il tuo Account Manager',
    ok: 'Discreta',
    tellUsAbout: 'Raccontaci la tua chiamata',
    terrible: 'Terribile',
    title: "Com'è andata la chiamata con il tuo Account Manager, {{amFirstName}}?",
  },
};
