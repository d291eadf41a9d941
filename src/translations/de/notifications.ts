/*
 * German notification wording for project removals and cancellations, bids, offers, payments and
 * video bios, plus labels for the screens that list and configure notifications. It is pure data:
 * a caller picks a string by its key path, and the named placeholders inside are filled with
 * runtime values. Where the wording hangs on a number, the entry splits into one, other and zero
 * forms. Where it hangs on a repeat schedule, the entry splits into one full sentence per schedule
 * kind, which lets German word order differ between them. Placeholder names are therefore a
 * contract with the code that supplies the values, and must survive any rewording.
 */
import type { Texts } from '../texts';

/**
 * Both repeating-project groups share the same ten schedule keys, so one schedule choice can serve
 * either; add or rename a key in both. Day-number texts put the German ordinal dot after the
 * placeholder: count 3 and dayNumber 15 give "alle 3 Monate, jeweils am 15.", so the value must
 * come without a dot. ordinalNumber has none, so its value must be a finished word such as
 * "ersten". In bidHasExpired and instantBidSent, count is the number of bedrooms, not of bids,
 * which is why the three forms read alike. In each plural entry zero repeats other.
 * paymentReceived contains strong tags, so its display must interpret markup.
 */
export const notifications: Texts = {
  acceptedRequestToBeRemovedFromProject:
    'Deine Bitte, aus dem Projekt #{{projectId}} in {{propertyAlias}} am {{date}} entfernt zu werden, wurde angenommen.',
  learnMoreButton: 'Mehr erfahren',
  lostBid: 'Mehr über dein letztes Gebot in {{location}}.',
  yourLastChangesNotUpdated: 'Deine letzten Änderungen wurden nicht übernommen.',
  acceptedRequestToBeRemovedFromRepeatingProjects: {
    dailyProjects:
      'Deine Bitte, aus einem wiederkehrenden Projekt ({{projectType}}) entfernt zu werden, das täglich vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde angenommen.',
    monthlyProjectsPerDayNumber:
      'Deine Bitte, aus einem wiederkehrenden Projekt ({{projectType}}) entfernt zu werden, das monatlich, jeweils am {{dayNumber}}., vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde angenommen.',
    monthlyProjectsPerDayOrder:
      'Deine Bitte, aus einem wiederkehrenden Projekt ({{projectType}}) entfernt zu werden, das monatlich, jeweils am {{ordinalNumber}} {{dayName}}, vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde angenommen.',
    projectsEveryCountDays:
      'Deine Bitte, aus einem wiederkehrenden Projekt ({{projectType}}) entfernt zu werden, das alle {{count}} Tage vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde angenommen.',
    projectsEveryCountMonthsPerDayNumber:
      'Deine Bitte, aus einem wiederkehrenden Projekt ({{projectType}}) entfernt zu werden, das alle {{count}} Monate, jeweils am {{dayNumber}}., vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde angenommen.',
    projectsEveryCountMonthsPerDayOrder:
      'Deine Bitte, aus einem wiederkehrenden Projekt ({{projectType}}) entfernt zu werden, das alle {{count}} Monate, jeweils am {{ordinalNumber}} {{dayName}}, vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde angenommen.',
    projectsEveryCountWeeks:
      'Deine Bitte, aus einem wiederkehrenden Projekt ({{projectType}}) entfernt zu werden, das alle {{count}} Wochen am {{dayName}} vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde angenommen.',
    projectsEveryCountYearsPerDayNumber:
      'Deine Bitte, aus einem wiederkehrenden Projekt ({{projectType}}) entfernt zu werden, das alle {{count}} Jahre am {{dayNumber}}. {{monthName}} vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde angenommen.',
    weeklyProjects:
      'Deine Bitte, aus einem wiederkehrenden Projekt ({{projectType}}) entfernt zu werden, das wöchentlich am {{dayName}} vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde angenommen.',
    yearlyProjects:
      'Deine Bitte, aus einem wiederkehrenden Projekt ({{projectType}}) entfernt zu werden, das jährlich am {{dayNumber}}. {{monthName}} vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde angenommen.',
  },
  backgroundCheckPurchase: {
    paymentReceived:
      'Wir haben deine Zahlung für das <strong>Abzeichen "Hintergrundprüfung"</strong> erhalten. Der Beleg wurde an deine E-Mail-Adresse gesendet.',
  },
  bidHasExpired: {
    one: 'Dein Gebot für eine {{count}}-Schlafzimmer-Unterkunft in {{location}} ist abgelaufen.',
    other: 'Dein Gebot für eine {{count}}-Schlafzimmer-Unterkunft in {{location}} ist abgelaufen.',
    zero: 'Dein Gebot für eine {{count}}-Schlafzimmer-Unterkunft in {{location}} ist abgelaufen.',
  },
  canceledRepeatingProjects: {
    dailyProjects:
      'Ein wiederkehrendes Projekt ({{projectType}}), das täglich vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde abgesagt.',
    monthlyProjectsPerDayNumber:
      'Ein wiederkehrendes Projekt ({{projectType}}), das monatlich, jeweils am {{dayNumber}}., vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde abgesagt.',
    monthlyProjectsPerDayOrder:
      'Ein wiederkehrendes Projekt ({{projectType}}), das monatlich, jeweils am {{ordinalNumber}} {{dayName}}, vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde abgesagt.',
    projectsEveryCountDays:
      'Ein wiederkehrendes Projekt ({{projectType}}), das alle {{count}} Tage vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde abgesagt.',
    projectsEveryCountMonthsPerDayNumber:
      'Ein wiederkehrendes Projekt ({{projectType}}), das alle {{count}} Monate, jeweils am {{dayNumber}}., vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde abgesagt.',
    projectsEveryCountMonthsPerDayOrder:
      'Ein wiederkehrendes Projekt ({{projectType}}), das alle {{count}} Monate, jeweils am {{ordinalNumber}} {{dayName}}, vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde abgesagt.',
    projectsEveryCountWeeks:
      'Ein wiederkehrendes Projekt ({{projectType}}), das alle {{count}} Wochen am {{dayName}} vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde abgesagt.',
    projectsEveryCountYearsPerDayNumber:
      'Ein wiederkehrendes Projekt ({{projectType}}), das alle {{count}} Jahre am {{dayNumber}}. {{monthName}} vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde abgesagt.',
    weeklyProjects:
      'Ein wiederkehrendes Projekt ({{projectType}}), das wöchentlich am {{dayName}} vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde abgesagt.',
    yearlyProjects:
      'Ein wiederkehrendes Projekt ({{projectType}}), das jährlich am {{dayNumber}}. {{monthName}} vom {{firstInstanceDate}} bis {{endRepeatDate}} in {{propertyAlias}} stattfindet, wurde abgesagt.',
  },
  cta: {
    changeSettingPlural: 'Einstellungen ändern',
  },
  instantBidSent: {
    one: 'Ein Sofortgebot für eine {{count}}-Schlafzimmer-Unterkunft in {{city}}, {{state}} wurde gesendet!',
    other: 'Ein Sofortgebot für eine {{count}}-Schlafzimmer-Unterkunft in {{city}}, {{state}} wurde gesendet!',
    zero: 'Ein Sofortgebot für eine {{count}}-Schlafzimmer-Unterkunft in {{city}}, {{state}} wurde gesendet!',
  },
  newMarketplaceOffers: {
    one: 'Neues Marketplace-Angebot in {{city}}, {{state}}!',
    other: 'Neue Marketplace-Angebote in {{city}}, {{state}}!',
    zero: 'Neue Marketplace-Angebote in {{city}}, {{state}}!',
  },
  newProjectsAssigned: {
    one: 'Neues Projekt zugewiesen: {{projectType}} ',
    other: '{{count}} Projekte zugewiesen: {{projectType}} ',
    zero: '{{count}} Projekte zugewiesen: {{projectType}} ',
  },
  notificationBanner: {
    showAll: 'Alle anzeigen',
    showingProjects: {
      one: 'Nur %{count} Projekt wird angezeigt',
      other: 'Nur %{count} Projekte anzeigen',
      zero: 'Nur %{count} Projekte anzeigen',
    },
  },
  notificationCenter: {
    addedToProperties: {
      one: 'Neue Unterkünfte von {{hostName}} für dich: {{count}}',
      other: 'Neue Unterkünfte von {{hostName}} für dich: {{count}}',
      zero: 'Neue Unterkünfte von {{hostName}} für dich: {{count}}',
    },
  },
  notificationSetting: {
    uppercase: 'Benachrichtigungseinstellungen',
  },
  notificationsList: {
    enjoyYourDay: 'Wir wünschen dir einen schönen Tag!',
    noNewNotifications: 'Du hast keine neuen Benachrichtigungen.',
  },
  notificationsRound2: {
    updateStripeExpress: 'Aktualisiere dein Auszahlungskonto, um auf neue Angebote zu bieten.',
  },
  notificationsRound3: {
    updateStripeExpress: 'Aktualisiere dein Auszahlungskonto, um weiterhin Auszahlungen zu erhalten.',
  },
  notificationsScreen: {
    allRead: 'Alle als gelesen markieren',
    searchNotifications: 'Benachrichtigungen suchen',
  },
  notificationsSetting: {
    setOrChangePreferences: 'Lege fest, welche Benachrichtigungen du erhalten möchtest',
    disabledModal: {
      body: 'Mit Benachrichtigungen bleibst du bei deinen Kunden und Projekten auf Zelmo immer auf dem Laufenden. Wenn du sie deaktivierst, verpasst du vielleicht wichtige Informationen.',
      title: 'Du hast alle Benachrichtigungen deaktiviert',
    },
    warningBanner: {
      disabled: 'Du hast alle Benachrichtigungen und Erinnerungen deaktiviert.',
    },
  },
  updateStripeExpress: {
    notification: 'Aktualisiere dein Auszahlungskonto.',
  },
  videoBioNotifications: {
    approvedAndVisible: 'Deine Video-Bio wurde genehmigt und ist jetzt in deinem Profil zu sehen.',
    beingProcessed: 'Deine Video-Bio wird verarbeitet. Wir sagen dir Bescheid, sobald sie fertig ist.',
    processedRequestChange: 'Deine Video-Bio ist fertig. Sende sie zur Prüfung, damit sie in deinem Profil erscheint.',
    rejected: 'Deine Video-Bio wurde abgelehnt, weil sie nicht unseren Richtlinien entspricht.',
  },
};
