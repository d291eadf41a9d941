/*
 * Supplies the French wording for notification messages and for the lists, banners and settings
 * around them, as one nested object of plain strings. No logic runs here: a message is picked by
 * its key path, and its double-brace placeholders stay as literal text until a caller fills them
 * in. Messages about repeating missions are split by recurrence pattern, while messages that
 * depend on a quantity are split into one, other and zero forms. The import is type-only, so it is
 * erased at compile time and this module loads nothing at run time.
 */
import type { Texts } from '../texts';

/**
 * Key paths and placeholder names act as identifiers, so translate only the text around them.
 * acceptedRequestToBeRemovedFromRepeatingProjects and canceledRepeatingProjects carry the same ten
 * recurrence keys, so a new pattern needs wording in both. PerDayNumber variants name a date and
 * PerDayOrder variants an ordinal weekday: count 3 and dayNumber 15 read "tous les 3 mois, le 15".
 * The form "de/d'" covers both spellings because projectType is known only once filled in, and
 * French elides before a vowel. Each zero form here repeats the other form, so edit both together.
 * In newProjectsAssigned, 4 gives "4 missions", while the one form shows no number.
 */
export const notifications: Texts = {
  acceptedRequestToBeRemovedFromProject:
    "Votre demande d'être retiré(e) de la mission n°{{projectId}} à {{propertyAlias}} le {{date}} a été acceptée.",
  learnMoreButton: 'En savoir plus',
  lostBid: 'Informations sur votre offre précédente à {{location}}.',
  yourLastChangesNotUpdated: "Vos dernières modifications n'ont pas été enregistrées.",
  acceptedEequestToBeRemovedFromRepeatingProjects: {
    projectsEveryCountMonthsPerDayNumber:
      "Votre demande d'être retiré(e) d'une mission récurrente de/d'{{projectType}} qui se répète tous les {{count}} mois, le {{dayNumber}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été acceptée.",
  },
  acceptedRequestToBeRemovedFromRepeatingProjects: {
    dailyProjects:
      "Votre demande d'être retiré(e) d'une mission récurrente de/d'{{projectType}} qui se répète tous les jours, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été acceptée.",
    monthlyProjectsPerDayNumber:
      "Votre demande d'être retiré(e) d'une mission récurrente de/d'{{projectType}} qui se répète tous les mois, le {{dayNumber}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été acceptée.",
    monthlyProjectsPerDayOrder:
      "Votre demande d'être retiré(e) d'une mission récurrente de/d'{{projectType}} qui se répète tous les mois, le {{ordinalNumber}} {{dayName}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été acceptée.",
    projectsEveryCountDays:
      "Votre demande d'être retiré(e) d'une mission récurrente de/d'{{projectType}} qui se répète tous les {{count}} jours, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été acceptée.",
    projectsEveryCountMonthsPerDayNumber:
      "Votre demande d'être retiré(e) d'une mission récurrente de/d'{{projectType}} qui se répète tous les {{count}} mois, le {{dayNumber}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été acceptée.",
    projectsEveryCountMonthsPerDayOrder:
      "Votre demande d'être retiré(e) d'une mission récurrente de/d'{{projectType}} qui se répète tous les {{count}} mois, le {{ordinalNumber}} {{dayName}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été acceptée.",
    projectsEveryCountWeeks:
      "Votre demande d'être retiré(e) d'une mission récurrente de/d'{{projectType}} qui se répète toutes les {{count}} semaines, le {{dayName}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été acceptée.",
    projectsEveryCountYearsPerDayNumber:
      "Votre demande d'être retiré(e) d'une mission récurrente de/d'{{projectType}} qui se répète tous les {{count}} ans, le {{dayNumber}} {{monthName}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été acceptée.",
    weeklyProjects:
      "Votre demande d'être retiré(e) d'une mission récurrente de/d'{{projectType}} qui se répète toutes les semaines, le {{dayName}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été acceptée.",
    yearlyProjects:
      "Votre demande d'être retiré(e) d'une mission récurrente de/d'{{projectType}} qui se répète tous les ans, le {{dayNumber}} {{monthName}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été acceptée.",
  },
  backgroundCheckPurchase: {
    paymentReceived:
      "Nous avons bien reçu votre paiement pour l'achat d'une <strong>Distinction de vérification des antécédents judiciaires</strong>. Le reçu vous a été envoyé par e-mail.",
  },
  bidHasExpired: {
    one: 'Votre offre pour un logement de {{count}} chambre à {{location}} a expiré.',
    other: 'Votre offre pour un logement de {{count}} chambres à {{location}} a expiré.',
    zero: 'Votre offre pour un logement de {{count}} chambres à {{location}} a expiré.',
  },
  canceledRepeatingProjects: {
    dailyProjects:
      "Une mission récurrente de/d'{{projectType}} qui se répète tous les jours, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été annulée.",
    monthlyProjectsPerDayNumber:
      "Une mission récurrente de/d'{{projectType}} qui se répète tous les mois, le {{dayNumber}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été annulée.",
    monthlyProjectsPerDayOrder:
      "Une mission récurrente de/d'{{projectType}} qui se répète tous les mois, le {{ordinalNumber}} {{dayName}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été annulée.",
    projectsEveryCountDays:
      "Une mission récurrente de/d'{{projectType}} qui se répète tous les {{count}} jours, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été annulée.",
    projectsEveryCountMonthsPerDayNumber:
      "Une mission récurrente de/d'{{projectType}} qui se répète tous les {{count}} mois, le {{dayNumber}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été annulée.",
    projectsEveryCountMonthsPerDayOrder:
      "Une mission récurrente de/d'{{projectType}} qui se répète tous les {{count}} mois, le {{ordinalNumber}} {{dayName}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été annulée.",
    projectsEveryCountWeeks:
      "Une mission récurrente de/d'{{projectType}} qui se répète toutes les {{count}} semaines, le {{dayName}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été annulée.",
    projectsEveryCountYearsPerDayNumber:
      "Une mission récurrente de/d'{{projectType}} qui se répète tous les {{count}} ans, le {{dayNumber}} {{monthName}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été annulée.",
    weeklyProjects:
      "Une mission récurrente de/d'{{projectType}} qui se répète toutes les semaines, le {{dayName}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été annulée.",
    yearlyProjects:
      "Une mission récurrente de/d'{{projectType}} qui se répète tous les ans, le {{dayNumber}} {{monthName}}, du {{firstInstanceDate}} au {{endRepeatDate}} à {{propertyAlias}} a été annulée.",
  },
  cta: {
    changeSettingPlural: 'Modifier les paramètres',
  },
  instantBidSent: {
    one: 'Une Offre Immédiate a été envoyée pour un logement de {{count}} chambre à {{city}}, {{state}} !',
    other: 'Une Offre Immédiate a été envoyée pour un logement de {{count}} chambres à {{city}}, {{state}} !',
    zero: 'Une Offre Immédiate a été envoyée pour un logement de {{count}} chambres à {{city}}, {{state}} !',
  },
  newMarketplaceOffers: {
    one: 'Nouvelle opportunité du Marketplace à {{city}}, {{state}} !',
    other: 'Nouvelles opportunités du Marketplace à {{city}}, {{state}} !',
    zero: 'Nouvelles opportunités du Marketplace à {{city}}, {{state}} !',
  },
  newProjectsAssigned: {
    one: "Nouvelle mission de/d'{{projectType}} assignée",
    other: "{{count}} missions de/d'{{projectType}} assignées",
    zero: "{{count}} missions de/d'{{projectType}} assignées",
  },
  notificationBanner: {
    showAll: 'Tout afficher',
    showingProjects: {
      one: '%{count} mission seulement affichée',
      other: '%{count} missions seulement affichées',
      zero: '%{count} missions seulement affichées',
    },
  },
  notificationCenter: {
    addedToProperties: {
      one: '{{hostName}} vous a ajouté(e) à {{count}} de ses logements.',
      other: '{{hostName}} vous a ajouté(e) à {{count}} de ses logements.',
      zero: '{{hostName}} vous a ajouté(e) à {{count}} de ses logements.',
    },
  },
  notificationSetting: {
    uppercase: 'Paramètres des notifications',
  },
  notificationsList: {
    enjoyYourDay: 'Nous vous souhaitons une belle journée !',
    noNewNotifications: "Vous n'avez aucune nouvelle notification.",
  },
  notificationsRound2: {
    updateStripeExpress: 'Mettez à jour votre compte de paiement pour faire de nouvelles offres.',
  },
  notificationsRound3: {
    updateStripeExpress: 'Mettez à jour votre compte de paiement pour continuer à recevoir vos paiements.',
  },
  notificationsScreen: {
    allRead: 'Tout marquer comme lu',
    searchNotifications: 'Rechercher dans les notifications',
  },
  notificationsSetting: {
    setOrChangePreferences: 'Définir ou modifier vos préférences de notifications',
    disabledModal: {
      body: 'Les notifications vous aident à rester informé(e) de tout ce qui concerne vos clients et vos missions sur Zelmo. En les désactivant, vous pourriez manquer des informations importantes.',
      title: 'Vous avez désactivé toutes les notifications',
    },
    warningBanner: {
      disabled: 'Vous avez désactivé toutes les notifications et tous les rappels.',
    },
  },
  updateStripeExpress: {
    notification: 'Mettre à jour votre compte de paiement.',
  },
  videoBioNotifications: {
    approvedAndVisible: 'Votre biographie vidéo a été approuvée et est désormais visible sur votre profil.',
    beingProcessed: "Votre biographie vidéo est en cours de traitement. Nous vous informerons lorsqu'elle sera prête.",
    processedRequestChange: "Votre biographie vidéo est prête. Envoyez-la pour validation afin de l'afficher sur votre profil.",
    rejected: 'Votre biographie vidéo a été refusée, car elle ne respectait pas nos consignes.',
  },
};
