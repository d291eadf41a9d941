/*
 * Holds the Spanish texts for notifications: bids that expired, projects assigned or cancelled,
 * removal requests accepted, payment account reminders, video bio status, and the labels of the
 * notification list and its settings. There is no logic here; a caller picks an entry by its key
 * path and fills the named slots, so both the keys and the slot names act as a contract with that
 * caller. Entries with one, other and zero variants are chosen by quantity, while the
 * repeating-project groups are chosen by the kind of recurrence.
 */
import type { Texts } from '../texts';

/**
 * Names in double braces must stay untranslated, because they are matched by name when values are
 * filled in. The accepted-removal and cancelled groups share the same ten recurrence keys, so a
 * new pattern belongs in both. PerDayNumber variants need dayNumber, PerDayOrder variants need
 * ordinalNumber with dayName, and the yearly ones also need monthName. With count 3 and dayName
 * lunes, projectsEveryCountWeeks reads "cada 3 semanas, el lunes"; an interval of one has its own
 * wording in weeklyProjects. In bidHasExpired, 1 gives "1 dormitorio" and 0 gives "0 dormitorios",
 * as zero repeats the plural here. The strong tags in paymentReceived need a renderer that
 * understands markup.
 */
export const notifications: Texts = {
  acceptedRequestToBeRemovedFromProject:
    'Tu solicitud para ser retirada/o del proyecto n° {{projectId}} en {{propertyAlias}} el {{date}} fue aceptada.',
  learnMoreButton: 'Más información',
  lostBid: 'Datos sobre tu oferta anterior en {{location}}.',
  yourLastChangesNotUpdated: 'Tus últimos cambios no se han guardado.',
  acceptedRequestToBeRemovedFromRepeatingProjects: {
    dailyProjects:
      'Tu solicitud para ser retirada/o de un proyecto de {{projectType}} que se repite todos los días, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}, fue aceptada.',
    monthlyProjectsPerDayNumber:
      'Tu solicitud para ser retirada/o de un proyecto de {{projectType}} que se repite todos los meses, el día {{dayNumber}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}, fue aceptada.',
    monthlyProjectsPerDayOrder:
      'Tu solicitud para ser retirada/o de un proyecto de {{projectType}} que se repite todos los meses, el {{ordinalNumber}} {{dayName}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}, fue aceptada.',
    projectsEveryCountDays:
      'Tu solicitud para ser retirada/o de un proyecto de {{projectType}} que se repite cada {{count}} días, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}, fue aceptada.',
    projectsEveryCountMonthsPerDayNumber:
      'Tu solicitud para ser retirada/o de un proyecto de {{projectType}} que se repite cada {{count}} meses, el día {{dayNumber}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}, fue aceptada.',
    projectsEveryCountMonthsPerDayOrder:
      'Tu solicitud para ser retirada/o de un proyecto de {{projectType}} que se repite cada {{count}} meses, el {{ordinalNumber}} {{dayName}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}, fue aceptada.',
    projectsEveryCountWeeks:
      'Tu solicitud para ser retirada/o de un proyecto de {{projectType}} que se repite cada {{count}} semanas, el {{dayName}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}, fue aceptada.',
    projectsEveryCountYearsPerDayNumber:
      'Tu solicitud para ser retirada/o de un proyecto de {{projectType}} que se repite cada {{count}} años, el {{dayNumber}} de {{monthName}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}, fue aceptada.',
    weeklyProjects:
      'Tu solicitud para ser retirada/o de un proyecto de {{projectType}} que se repite todas las semanas, el {{dayName}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}, fue aceptada.',
    yearlyProjects:
      'Tu solicitud para ser retirada/o de un proyecto de {{projectType}} que se repite todos los años, el {{dayNumber}} de {{monthName}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}, fue aceptada.',
  },
  backgroundCheckPurchase: {
    paymentReceived:
      'Recibimos el pago de tu reciente compra de la <strong>insignia Verificación de Antecedentes</strong>. El recibo se envió a tu email.',
  },
  bidHasExpired: {
    one: 'Tu oferta para una propiedad de {{count}} dormitorio en {{location}} venció.',
    other: 'Tu oferta para una propiedad de {{count}} dormitorios en {{location}} venció.',
    zero: 'Tu oferta para una propiedad de {{count}} dormitorios en {{location}} venció.',
  },
  canceledRepeatingProjects: {
    dailyProjects:
      'Se canceló un proyecto de {{projectType}} que se repite todos los días, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}.',
    monthlyProjectsPerDayNumber:
      'Se canceló un proyecto de {{projectType}} que se repite todos los meses, el día {{dayNumber}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}.',
    monthlyProjectsPerDayOrder:
      'Se canceló un proyecto de {{projectType}} que se repite todos los meses, el {{ordinalNumber}} {{dayName}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}.',
    projectsEveryCountDays:
      'Se canceló un proyecto de {{projectType}} que se repite cada {{count}} días, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}.',
    projectsEveryCountMonthsPerDayNumber:
      'Se canceló un proyecto de {{projectType}} que se repite cada {{count}} meses, el día {{dayNumber}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}.',
    projectsEveryCountMonthsPerDayOrder:
      'Se canceló un proyecto de {{projectType}} que se repite cada {{count}} meses, el {{ordinalNumber}} {{dayName}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}.',
    projectsEveryCountWeeks:
      'Se canceló un proyecto de {{projectType}} que se repite cada {{count}} semanas, el {{dayName}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}.',
    projectsEveryCountYearsPerDayNumber:
      'Se canceló un proyecto de {{projectType}} que se repite cada {{count}} años, el {{dayNumber}} de {{monthName}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}.',
    weeklyProjects:
      'Se canceló un proyecto de {{projectType}} que se repite todas las semanas, el {{dayName}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}.',
    yearlyProjects:
      'Se canceló un proyecto de {{projectType}} que se repite todos los años, el {{dayNumber}} de {{monthName}}, desde el {{firstInstanceDate}} hasta el {{endRepeatDate}}, en {{propertyAlias}}.',
  },
  cta: {
    changeSettingPlural: 'Cambiar configuración',
  },
  instantBidSent: {
    one: '¡Se envió una Oferta Instantánea para una propiedad de {{count}} dormitorio en {{city}}, {{state}}!',
    other: '¡Se envió una Oferta Instantánea para una propiedad de {{count}} dormitorios en {{city}}, {{state}}!',
    zero: '¡Se envió una Oferta Instantánea para una propiedad de {{count}} dormitorios en {{city}}, {{state}}!',
  },
  newMarketplaceOffers: {
    one: '¡Nueva oportunidad del Marketplace en {{city}}, {{state}}!',
    other: '¡Nuevas oportunidades del Marketplace en {{city}}, {{state}}!',
    zero: '¡Nuevas oportunidades del Marketplace en {{city}}, {{state}}!',
  },
  newProjectsAssigned: {
    one: 'Nuevo proyecto de {{projectType}} asignado',
    other: '{{count}} proyectos de {{projectType}} asignados',
    zero: '{{count}} proyectos de {{projectType}} asignados',
  },
  notificationBanner: {
    showAll: 'Mostrar todo',
    showingProjects: {
      one: 'Mostrando solo %{count} proyecto',
      other: 'Mostrando solo %{count} proyectos',
      zero: 'Mostrando solo %{count} proyectos',
    },
  },
  notificationCenter: {
    addedToProperties: {
      one: '{{hostName}} te ha añadido a {{count}} de sus propiedades.',
      other: '{{hostName}} te ha añadido a {{count}} de sus propiedades.',
      zero: '{{hostName}} te ha añadido a {{count}} de sus propiedades.',
    },
  },
  notificationSetting: {
    uppercase: 'Configuración de notificaciones',
  },
  notificationsList: {
    enjoyYourDay: '¡Esperamos que tengas un gran día!',
    noNewNotifications: 'No tienes nuevas notificaciones.',
  },
  notificationsRound2: {
    updateStripeExpress: 'Actualiza tu cuenta de pagos para ofertar en nuevas oportunidades.',
  },
  notificationsRound3: {
    updateStripeExpress: 'Actualiza tu cuenta de pagos para seguir recibiendo tus pagos.',
  },
  notificationsScreen: {
    allRead: 'Marcar todo como leído',
    searchNotifications: 'Buscar notificaciones',
  },
  notificationsSetting: {
    setOrChangePreferences: 'Define o cambia tus preferencias de notificaciones',
    disabledModal: {
      body: 'Las notificaciones te ayudan a estar al día con todo lo que pasa con tus clientes y proyectos en Zelmo. Si las deshabilitas, puedes perderte información importante.',
      title: 'Has deshabilitado todas las notificaciones',
    },
    warningBanner: {
      disabled: 'Has deshabilitado todas las notificaciones y recordatorios.',
    },
  },
  updateStripeExpress: {
    notification: 'Actualiza tu cuenta de pagos.',
  },
  videoBioNotifications: {
    approvedAndVisible: 'Tu biografía en vídeo fue aprobada y ya se ve en tu perfil.',
    beingProcessed: 'Tu biografía en vídeo se está procesando. Te avisaremos cuando esté lista.',
    processedRequestChange: 'Tu biografía en vídeo está lista. Envíala a revisión para mostrarla en tu perfil.',
    rejected: 'Tu biografía en vídeo fue rechazada porque no cumplía nuestras normas.',
  },
};
