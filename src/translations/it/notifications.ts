/*
 * Provides the Italian text for notifications about projects, bids, payments and video
 * biographies, plus the labels of the notification list and settings. Its groups sit directly at
 * the top level of the exported object, with no wrapper key around them. Messages about repeating
 * projects are split by recurrence pattern, and messages that depend on a quantity are split into
 * one, other and zero. The caller picks the variant and supplies the slot values, because nothing
 * here computes or formats them.
 */
import type { Texts } from '../texts';

/**
 * The removal-accepted and cancelled groups share the same ten recurrence keys, so a new pattern
 * needs an entry in both. An interval of one has its own sentence; larger ones use count:
 * projectsEveryCountWeeks with count 2 and dayName lunedì reads "ogni 2 settimane (lunedì)".
 * PerDayNumber variants take a day of the month, PerDayOrder variants an ordinal plus a weekday.
 * Slot styles differ: showingProjects writes count after a percent sign, while bidHasExpired uses
 * double braces, so keep each string's form. addedToProperties repeats one text because proprietà
 * does not change in the plural. paymentReceived contains strong tags that its display has to
 * interpret.
 */
export const notifications: Texts = {
  acceptedRequestToBeRemovedFromProject:
    'È stata accettata la tua richiesta di essere tolto/a dal progetto n° {{projectId}} presso {{propertyAlias}} del {{date}}.',
  learnMoreButton: 'Per saperne di più',
  lostBid: 'Informazioni sulla tua offerta precedente a {{location}}.',
  yourLastChangesNotUpdated: 'Le tue ultime modifiche non sono state salvate.',
  acceptedRequestToBeRemovedFromRepeatingProjects: {
    dailyProjects:
      'È stata accettata la tua richiesta di essere tolto/a dal progetto ricorrente ({{projectType}}) che si ripete ogni giorno, dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    monthlyProjectsPerDayNumber:
      'È stata accettata la tua richiesta di essere tolto/a dal progetto ricorrente ({{projectType}}) che si ripete ogni mese, il giorno {{dayNumber}}, dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    monthlyProjectsPerDayOrder:
      'È stata accettata la tua richiesta di essere tolto/a dal progetto ricorrente ({{projectType}}) che si ripete ogni mese ({{ordinalNumber}} {{dayName}}), dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    projectsEveryCountDays:
      'È stata accettata la tua richiesta di essere tolto/a dal progetto ricorrente ({{projectType}}) che si ripete ogni {{count}} giorni, dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    projectsEveryCountMonthsPerDayNumber:
      'È stata accettata la tua richiesta di essere tolto/a dal progetto ricorrente ({{projectType}}) che si ripete ogni {{count}} mesi, il giorno {{dayNumber}}, dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    projectsEveryCountMonthsPerDayOrder:
      'È stata accettata la tua richiesta di essere tolto/a dal progetto ricorrente ({{projectType}}) che si ripete ogni {{count}} mesi ({{ordinalNumber}} {{dayName}}), dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    projectsEveryCountWeeks:
      'È stata accettata la tua richiesta di essere tolto/a dal progetto ricorrente ({{projectType}}) che si ripete ogni {{count}} settimane ({{dayName}}), dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    projectsEveryCountYearsPerDayNumber:
      'È stata accettata la tua richiesta di essere tolto/a dal progetto ricorrente ({{projectType}}) che si ripete ogni {{count}} anni, il {{dayNumber}} {{monthName}}, dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    weeklyProjects:
      'È stata accettata la tua richiesta di essere tolto/a dal progetto ricorrente ({{projectType}}) che si ripete ogni settimana ({{dayName}}), dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    yearlyProjects:
      'È stata accettata la tua richiesta di essere tolto/a dal progetto ricorrente ({{projectType}}) che si ripete ogni anno, il {{dayNumber}} {{monthName}}, dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
  },
  backgroundCheckPurchase: {
    paymentReceived:
      'Abbiamo ricevuto il pagamento del tuo <strong>distintivo del controllo dei precedenti</strong>. La ricevuta è stata inviata alla tua e-mail.',
  },
  bidHasExpired: {
    one: 'La tua offerta per una proprietà con {{count}} camera da letto a {{location}} è scaduta.',
    other: 'La tua offerta per una proprietà con {{count}} camere da letto a {{location}} è scaduta.',
    zero: 'La tua offerta per una proprietà con {{count}} camere da letto a {{location}} è scaduta.',
  },
  canceledRepeatingProjects: {
    dailyProjects:
      'È stato annullato un progetto ricorrente ({{projectType}}) che si ripete ogni giorno, dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    monthlyProjectsPerDayNumber:
      'È stato annullato un progetto ricorrente ({{projectType}}) che si ripete ogni mese, il giorno {{dayNumber}}, dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    monthlyProjectsPerDayOrder:
      'È stato annullato un progetto ricorrente ({{projectType}}) che si ripete ogni mese ({{ordinalNumber}} {{dayName}}), dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    projectsEveryCountDays:
      'È stato annullato un progetto ricorrente ({{projectType}}) che si ripete ogni {{count}} giorni, dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    projectsEveryCountMonthsPerDayNumber:
      'È stato annullato un progetto ricorrente ({{projectType}}) che si ripete ogni {{count}} mesi, il giorno {{dayNumber}}, dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    projectsEveryCountMonthsPerDayOrder:
      'È stato annullato un progetto ricorrente ({{projectType}}) che si ripete ogni {{count}} mesi ({{ordinalNumber}} {{dayName}}), dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    projectsEveryCountWeeks:
      'È stato annullato un progetto ricorrente ({{projectType}}) che si ripete ogni {{count}} settimane ({{dayName}}), dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    projectsEveryCountYearsPerDayNumber:
      'È stato annullato un progetto ricorrente ({{projectType}}) che si ripete ogni {{count}} anni, il {{dayNumber}} {{monthName}}, dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    weeklyProjects:
      'È stato annullato un progetto ricorrente ({{projectType}}) che si ripete ogni settimana ({{dayName}}), dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
    yearlyProjects:
      'È stato annullato un progetto ricorrente ({{projectType}}) che si ripete ogni anno, il {{dayNumber}} {{monthName}}, dal {{firstInstanceDate}} al {{endRepeatDate}}, presso {{propertyAlias}}.',
  },
  cta: {
    changeSettingPlural: 'Modificare le impostazioni',
  },
  instantBidSent: {
    one: "È stata inviata un'offerta istantanea per una proprietà con {{count}} camera da letto a {{city}}, {{state}}!",
    other: "È stata inviata un'offerta istantanea per una proprietà con {{count}} camere da letto a {{city}}, {{state}}!",
    zero: "È stata inviata un'offerta istantanea per una proprietà con {{count}} camere da letto a {{city}}, {{state}}!",
  },
  newMarketplaceOffers: {
    one: 'Nuova opportunità del Marketplace a {{city}}, {{state}}!',
    other: 'Nuove opportunità del Marketplace a {{city}}, {{state}}!',
    zero: 'Nuove opportunità del Marketplace a {{city}}, {{state}}!',
  },
  newProjectsAssigned: {
    one: 'Nuovo progetto assegnato ({{projectType}})',
    other: '{{count}} progetti assegnati ({{projectType}})',
    zero: '{{count}} progetti assegnati ({{projectType}})',
  },
  notificationBanner: {
    showAll: 'Mostrare tutto',
    showingProjects: {
      one: 'Mostriamo solo %{count} progetto',
      other: 'Mostriamo solo %{count} progetti',
      zero: 'Mostriamo solo %{count} progetti',
    },
  },
  notificationCenter: {
    addedToProperties: {
      one: '{{hostName}} ti ha aggiunto a {{count}} proprietà',
      other: '{{hostName}} ti ha aggiunto a {{count}} proprietà',
      zero: '{{hostName}} ti ha aggiunto a {{count}} proprietà',
    },
  },
  notificationSetting: {
    uppercase: 'Impostazioni delle notifiche',
  },
  notificationsList: {
    enjoyYourDay: 'Buona giornata!',
    noNewNotifications: 'Non hai nuove notifiche.',
  },
  notificationsRound2: {
    updateStripeExpress: 'Aggiorna il tuo conto di pagamento per fare offerte sulle nuove opportunità.',
  },
  notificationsRound3: {
    updateStripeExpress: 'Aggiorna il tuo conto di pagamento per continuare a ricevere pagamenti.',
  },
  notificationsScreen: {
    allRead: 'Contrassegnare tutti come letti',
    searchNotifications: 'Cercare notifiche',
  },
  notificationsSetting: {
    setOrChangePreferences: 'Imposta o modifica le tue preferenze di notifica',
    disabledModal: {
      body: 'Le notifiche ti tengono aggiornato/a su tutto ciò che succede con i tuoi clienti e progetti su Zelmo. Se le disattivi, potresti perdere informazioni importanti.',
      title: 'Hai disattivato tutte le notifiche',
    },
    warningBanner: {
      disabled: 'Hai disattivato tutte le notifiche e i promemoria.',
    },
  },
  updateStripeExpress: {
    notification: 'Aggiorna il tuo conto di pagamento.',
  },
  videoBioNotifications: {
    approvedAndVisible: 'La tua video biografia è stata approvata e ora è visibile sul tuo profilo.',
    beingProcessed: 'La tua video biografia è in elaborazione. Ti avviseremo quando è pronta.',
    processedRequestChange: 'La tua video biografia è pronta. Inviala per la revisione per mostrarla sul tuo profilo.',
    rejected: 'La tua video biografia è stata rifiutata perché non rispettava le nostre linee guida.',
  },
};
