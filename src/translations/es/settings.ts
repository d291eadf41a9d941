/*
 * Supplies the Spanish wording for account, profile, password, marketplace profile and
 * notification settings as one nested constant, with no logic of its own. A text is reached by its
 * key path, such as notificationsSettings.buttons.update, so the nesting and key names form the
 * contract with callers, while the values may be reworded freely around their markers. Names in
 * double braces are slots to be filled before display: with time set to 18:00, the daily summary
 * label ends in "a las 18:00". The import is type-only, so it is erased on compilation and this
 * module loads nothing at runtime.
 */
import type { Texts } from '../texts';

/**
 * Keep slot names, bold tags and href values unchanged when rewording, since only the words around
 * them are language. profileSettings.changesRequested marks its slot as %{fields}, unlike the
 * double braces used elsewhere here, so the two forms are not interchangeable. Some values quote
 * other labels: walkthrough step2 and step3 repeat dropdown.weekDays and dropdown.custom, while
 * step7 and step8 repeat buttons.update and buttons.reset, so renaming one means editing its quote
 * too. couldntUpdate and errorUpdate hold identical text under separate keys, and changing one
 * leaves the other as it was. remindersToStartProjects and its Part2 are two pieces of one
 * sentence, so reword them together.
 */
export const settings: Texts = {
  accountSettings: {
    cancelContactInformationUpdateModal: {
      cancelCta: 'Sí, cancelar el cambio',
      description: 'Este cambio se cancelará. Podrás volver a cambiar tu {{contactInformation}} desde la configuración de la cuenta.',
      title: '¿Seguro que no quieres cambiar tu {{contactInformation}}?',
    },
    confirmNumberModal: {
      title: 'Confirma tu número de teléfono',
    },
    contactInformationSection: {
      updateEmailAddressButton: 'Cambiar dirección de email',
      updatePhoneNumberButton: 'Cambiar número de teléfono',
    },
    pendingEmailAddressChangeBanner: {
      text1: 'Hay un cambio pendiente de tu dirección de email de {{oldEmailAddress}} a <b>{{newEmailAddress}}</b>.',
      text2: "¿Ya no necesitas cambiar tu información de contacto? <a href='link'>Cancela el cambio</a>.",
    },
    pendingPhoneNumberChangeBanner: {
      text1: 'Hay un cambio pendiente de tu número de teléfono de {{oldPhoneNumber}} a <b>{{newPhoneNumber}}</b>.',
    },
    updateEmailAddressModal: {
      currentPassword: 'Contraseña actual*',
      description: 'Después de cambiar tu dirección de email, confirma el cambio desde el mensaje que Zelmo te enviará',
      field1: 'Nueva dirección de email*',
      field2: 'Confirma la nueva dirección de email*',
      infoPopUp: 'Puedes usar tu dirección de email actual hasta que confirmes la nueva.',
      subtitle: 'Ingresa tu nueva dirección de email',
      title: 'Cambiar dirección de email',
    },
    updatePhoneNumberModal: {
      body: 'Después de cambiar tu número de teléfono, confirma el cambio con el código que Zelmo enviará por SMS a tu nuevo número.',
      field1: 'Nuevo número de teléfono*',
      field2: 'Confirma el nuevo número de teléfono*',
      infoPopUp: 'Usaremos tu número de teléfono actual hasta que confirmes el nuevo.',
      subtitle: 'Ingresa tu nuevo número de teléfono',
      title: 'Cambiar número de teléfono',
    },
    userPreferences: {
      distanceUnit: 'Unidad de distancia',
      language: 'Idioma',
      timeFormat: 'Formato de hora',
      title: 'Preferencias',
    },
  },
  changePasswordSection: {
    biometric: 'Autenticación biométrica',
    characterAmount: 'Debe tener al menos 8 caracteres',
    'new': 'Contraseña nueva',
    old: 'Contraseña actual',
    title: 'Cambiar contraseña',
  },
  contactInformationSection: {
    title: 'Información de contacto',
  },
  deleteAccountScreen: {
    description: 'Lamentamos que te vayas. Nos ayudaría saber qué fue lo que no te gustó.',
    enterComments: 'Escribe tus comentarios*',
    password: 'Contraseña*',
    confirmationModal: {
      text: 'Una vez eliminada tu cuenta, no podrás recuperarla',
      title: '¿Seguro que quieres eliminar tu cuenta?',
    },
  },
  marketplaceProfileSettings: {
    languages: {
      text: 'Añade los idiomas que hablas, para que los clientes sepan cómo comunicarse contigo.',
    },
  },
  marketProfileChanges: {
    aboutMe: 'Sobre mí',
    businessName: 'Nombre del negocio',
    greyBanner:
      'Nuestro equipo revisará los cambios de tu información personal, de "Sobre mí" y de las fotos de tu trabajo antes de publicarlos. Haz todos los cambios que necesites antes de enviar tu solicitud.',
    confirmationModal: {
      text: 'Comprueba que has hecho todos los cambios que necesitas antes de enviar tu solicitud. No podrás actualizar tu perfil hasta que nuestro equipo la revise.',
      title: '¿Terminaste de actualizar tu perfil?',
    },
    infoText: {
      idName: 'Tu nombre y tu apellido deben coincidir con los de tu documento de identidad.',
      photoFormats: 'Puedes subir una foto en formato JPG o PNG.',
    },
    leaveWithoutSavingModal: {
      text: 'Haz clic en "Solicitar cambios" para actualizar tu perfil o en "Cancelar" para dejarlo como estaba.',
      title: 'Has hecho cambios en tu perfil',
    },
  },
  preferencesSection: {
    generalTitle: 'Preferencias',
    dayOfWeek: {
      monday: 'Lunes',
      sunday: 'Domingo',
      title: 'Primer día de la semana',
    },
    distance: {
      title: 'Millas/Kilómetros',
    },
    language: {
      english: 'Inglés',
      french: 'Francés',
      german: 'Alemán',
      italian: 'Italiano',
      spanish: 'Español',
      title: 'Idioma',
    },
    timeFormat: {
      am: 'a. m.',
      pm: 'p. m.',
      title: 'Formato de hora',
    },
  },
  profileSettings: {
    businessInformation: 'Información del negocio',
    businessName: 'Nombre del negocio (si tienes)',
    changesRequested:
      'Recibimos tu solicitud para actualizar: %{fields}. Nuestro equipo la revisará y, cuando la apruebe, los cambios aparecerán en tu perfil.',
    chooseLanguage: 'Elige un idioma',
    confirmYourInformation: 'Confirma tu información',
    editProfile: 'Editar perfil',
    email: 'Email',
    firstName: 'Nombre',
    lastName: 'Apellido',
    personalInformation: 'Información personal',
    photo: 'Foto',
    profileUpdated: '¡Tu perfil se ha actualizado!',
    requestBeingReviewed: 'Nuestro equipo está revisando tu solicitud.',
    selectPFP: 'Selecciona tu foto de perfil',
    website: 'Sitio web',
    yourProfile: 'Tu perfil',
  },
  removeLanguageModal: {
    button: 'Sí, eliminar',
    successMessage: '{{language}} se ha eliminado correctamente de tu perfil.',
    text: 'Los clientes ya no verán este idioma en tu perfil.',
    title: '¿Seguro que quieres eliminar {{language}} de tu perfil?',
  },
  requestChangesVideoBio: {
    infolink: 'Pulsa "Solicitar cambios" para eliminar tu biografía en vídeo.',
  },
  chooseOneOptionColon: 'Elige una opción:',
  fromFollowedByTimeWithColonCleaner: 'Desde:',
  toFollowedByTimeWithColonCleaner: 'Hasta:',
  notificationPreferencesCleaner: {
    featureTitle: 'Preferencias de notificaciones',
    pushSchedule: 'Horario de las notificaciones push',
    sectionSubtitle: 'Elige qué notificaciones quieres recibir y cómo.',
    sectionTitle: 'Notificaciones',
  },
  notificationPreferencesTabCleaner: {
    body: 'Elige cómo prefieres recibir los mensajes de texto de Zelmo:',
    sms: 'SMS',
    whatsapp: 'WhatsApp',
  },
  notificationsSettings: {
    addedToCustomersProperties: 'Añadida/o a las propiedades de un cliente',
    addedToCustomersPropertiesTooltip: 'Recibe una notificación cuando un cliente te añada a una de sus propiedades.',
    changesToProjectPrices: 'Cambios en los precios de los proyectos',
    changesToProjectPricesTooltip: 'Recibe una notificación cuando cambie el precio de uno de tus proyectos.',
    cleanerSection2: 'Proyectos',
    cleanerSection3: 'Mensajes',
    cleanerSection4: 'Pagos',
    dailySummaryAboutProjects: 'Resumen diario: Recuérdame los proyectos del día siguiente a las {{time}}',
    dailySummaryAboutProjectsTooltip: '¡Planifica con tiempo! Recibe cada día una lista de los proyectos del día siguiente.',
    directAssignmentsEnabled: 'Asignaciones directas habilitadas',
    directAssignmentsEnabledTooltip:
      'Recibe una notificación cuando un cliente pueda asignarte proyectos sin pedirte antes que los aceptes.',
    disconnectedFromCustomers: 'Desconectada/o de un cliente',
    disconnectedFromCustomersTooltip: 'Recibe una notificación cuando un cliente te retire de su equipo.',
    expiredBids: 'Ofertas vencidas',
    expiredBidsTooltip:
      'Todas las ofertas vencen a las 48 horas. Recibe un aviso cuando el anfitrión no responda a una oferta y esta venza.',
    guestCheckedOutEarly: 'El huésped se fue antes',
    guestCheckedOutEarlyTooltip: 'Recibe una notificación cuando los huéspedes se hayan ido y puedas empezar antes.',
    instantBidsSent: 'Ofertas Instantáneas enviadas',
    instantBidsSentTooltip: 'Recibe una notificación cada vez que enviemos una Oferta Instantánea por ti.',
    lostBids: 'Ofertas perdidas',
    lostBidsTooltip: 'Recibe una notificación cuando un cliente elija a otra persona de limpieza, con consejos para tu próxima oferta.',
    marketplaceOffersAvailable: 'Oportunidades del Marketplace disponibles',
    marketplaceOffersAvailableTooltip:
      'Recibe recordatorios de las oportunidades del Marketplace de tu zona en las que aún puedes ofertar.',
    markPastProjectsAsCompleted: 'Recordatorio para marcar proyectos pasados como terminados',
    markPastProjectsAsCompletedTooltip:
      '¡No te quedes sin tu pago! Recibe un recordatorio cuando un proyecto pasado no esté marcado como terminado.',
    messagesFromChatContacts: 'Mensajes de clientes',
    messagesFromChatContactsTooltip: 'Recibe notificaciones cuando tengas mensajes nuevos de los clientes con los que trabajas en Zelmo.',
    messagesFromMarketplaceOffers: 'Mensajes sobre oportunidades del Marketplace',
    messagesFromMarketplaceOffersTooltip: 'Recibe notificaciones cuando posibles clientes te escriban sobre tus ofertas.',
    newCustomersThroughInvite: 'Nuevo cliente: Invitaciones para trabajar a través de Zelmo',
    newCustomersThroughInviteTooltip:
      'Recibe una notificación cuando un cliente acepte tu invitación a Zelmo o te invite a unirte a su equipo.',
    newCustomersThroughMarketplace: 'Nuevo cliente: Ofertas aceptadas',
    newCustomersThroughMarketplaceTooltip: 'Recibe una notificación cuando un cliente acepte tu oferta.',
    newOffersReceived: 'Nuevas oportunidades del Marketplace',
    newOffersReceivedTooltip: 'Recibe una notificación cuando un nuevo cliente de tu zona busque una persona de limpieza.',
    newProjectRequests: 'Nuevos pedidos',
    newProjectRequestsTooltip: 'Recibe una notificación cuando un cliente te envíe un proyecto para aceptar.',
    newProjectsAssigned: 'Nuevos proyectos asignados',
    newProjectsAssignedTooltip: 'Recibe una notificación cuando un cliente te asigne un proyecto directamente.',
    paymentsReceived: 'Pagos recibidos',
    paymentsReceivedTooltip: 'Recibe una notificación cuando un cliente te pague.',
    pendingProjectRequestReminders: 'Recordatorios diarios de pedidos pendientes a las {{time}}',
    pendingProjectRequestRemindersTooltip: 'Recibe un recordatorio cada día hasta que aceptes o rechaces tus pedidos.',
    problemsWithCustomersPaymentMethods: 'Problema con el método de pago del cliente ',
    problemsWithCustomersPaymentMethodsTooltip: 'Recibe una notificación cuando falle el método de pago de un cliente.',
    remindersAboutUnreadChatMessages: 'Recordatorios de mensajes de chat sin leer',
    remindersAboutUnreadChatMessagesTooltip:
      '¡No te pierdas ningún mensaje! Recibe un recordatorio de tus mensajes de chat sin leer a los 15 minutos.',
    remindersAboutUnreadMessages: 'Recordatorio de un mensaje de chat sin leer después de {{time}}',
    remindersAboutUnreadMessagesTooltip: '¡No te pierdas ningún mensaje! Recibe un recordatorio cuando un mensaje de chat siga sin leer.',
    remindersToStartProjects: 'Recuérdame que empiece un proyecto',
    remindersToStartProjectsPart2: 'antes de su hora de inicio',
    remindersToStartProjectsTooltip: '¡Llega a tiempo! Recibe un recordatorio poco antes de que empiece un proyecto.',
    requestsToBeRemovedAccepted: 'Solicitudes de retirada aceptadas',
    requestsToBeRemovedAcceptedTooltip: 'Recibe una notificación cuando un cliente te retire de un proyecto porque se lo pediste.',
    sameDayProjects: 'Proyectos para el mismo día',
    sameDayProjectsTooltip: 'Recibe una notificación cuando un cliente te envíe un proyecto que empieza hoy.',
    toggleChatSoundNotifications: 'Reproducir un sonido con los mensajes nuevos del chat',
    tooManyNotifications: '¿Demasiadas notificaciones? Elige las que te importan.',
    updatesForKeyPickup: 'Novedades sobre la recogida de llaves',
    updatesForKeyPickupTooltip: 'Recibe una notificación cuando la llave esté lista o cambie el lugar de recogida.',
    updatesOnAcceptedProjects: 'Cambios en proyectos aceptados',
    updatesOnAcceptedProjectsTooltip: 'Recibe una notificación cuando un cliente cambie o cancele un proyecto que aceptaste.',
    updatesOnQualityControl: 'Novedades del control de calidad',
    updatesOnQualityControlTooltip:
      'Recibe una notificación para saber si tus proyectos terminados han superado o no el control de calidad de tus clientes. ',
    buttons: {
      disable: 'Deshabilitar todas las notificaciones',
      reset: 'Restablecer valores del sistema',
      resetTooltip: 'Volver a la configuración de notificaciones que recomienda Zelmo',
      update: 'Actualizar',
    },
    cleanerSection1: {
      marketplaceCleaners: 'Clientes y oportunidades del Marketplace',
      nonMarketplaceCleaners: 'Clientes',
    },
    columns: {
      email: 'Email',
      inApp: 'Aplicación',
      mobile: 'Push',
    },
    customerSentReview: {
      description: 'Recibe una notificación cuando un cliente escriba una reseña de tu trabajo.',
      title: 'Nuevas reseñas',
    },
    digestNotifications: {
      every3Hours: 'Cada 3 horas',
      everyHour: 'Cada hora',
      immediately: 'Al instante',
      onceADay: 'Una vez al día',
      twiceADay: 'Dos veces al día',
    },
    disablingModal: {
      text: 'Las notificaciones te mantienen al día sobre tus propiedades, proyectos, calendarios y equipo. Si las deshabilitas todas, puedes perderte información importante y urgente.',
      title: '¿Deshabilitar todas las notificaciones?',
    },
    messages: {
      couldntUpdate: 'No hemos podido actualizar tu configuración de notificaciones. Por favor, intenta de nuevo más tarde.',
      errorUpdate: 'No hemos podido actualizar tu configuración de notificaciones. Por favor, intenta de nuevo más tarde.',
      updatedSuccessfully: 'Tu configuración de notificaciones se ha actualizado correctamente.',
    },
    notificationSchedule: {
      allowNotifications: 'Permitir notificaciones:',
      allowNotificationsWeekdaysOnlyExplanation: 'No recibirás notificaciones push los sábados ni los domingos.',
      text: "Define cuándo quieres recibir las notificaciones. Fuera de los horarios que hayas seleccionado, no recibirás notificaciones push en tu teléfono. Sin embargo, permanecerás informada/o por email y desde el centro de notificaciones de tu aplicación, según las preferencias que establezcas a continuación. <a href='link'>Más información</a>",
      title: 'Horario de notificaciones',
      dropdown: {
        custom: 'Personalizado',
        everyDay: 'Todos los días',
        weekDays: 'Días hábiles',
      },
      learnMoreModal: {
        paragraph1: 'Elige los días y las horas en que tu móvil puede avisarte, para que puedas descansar cuando no trabajas.',
        paragraph2:
          'Fuera de ese horario, las nuevas notificaciones te esperan en la aplicación y en tu email. Puedes cambiar tu horario cuando quieras.',
        title: 'Horario de notificaciones',
        title2: 'Define tus preferencias de notificaciones push',
      },
    },
    notificationScheduleLearnMoreModal: {
      paragraph1: 'Elige los días y las horas en que tu móvil puede avisarte, para que puedas descansar cuando no trabajas.',
      paragraph2: 'Fuera de ese horario, las nuevas notificaciones te esperan en la aplicación y en tu email.',
    },
    userFeedback: {
      description: 'Participar en encuestas para compartir mis comentarios e ideas con Zelmo',
      sectionTitle: 'Tu opinión',
      tooltip: 'Recibe encuestas breves sobre la aplicación.',
    },
    whenDoYouWant: {
      newProjectAssignments: '¿Cuándo quieres que te avisemos de los nuevos proyectos asignados?',
      newProjectRequests: '¿Cuándo quieres que te avisemos de los nuevos pedidos?',
      projectsAccepted: '¿Cuándo quieres que te avisemos de los proyectos aceptados?',
    },
    walkthrough: {
      step1: {
        text: 'Elige los días y las horas en que quieres recibir notificaciones push.',
        title: 'Define tu horario',
      },
      step2: {
        text: 'Selecciona "Días hábiles" y pausaremos tus notificaciones push los sábados y los domingos.',
        title: 'Descansa el fin de semana',
      },
      step3: {
        text: 'Selecciona "Personalizado" para tener la máxima flexibilidad. Define horarios distintos para cada día.',
        title: 'Crea tu propio horario',
      },
      step4: {
        text: 'Recibe cada notificación en la aplicación, por email o en tu móvil. Marca las casillas que te convengan.',
        title: 'Elige cómo te avisamos',
      },
      step5: {
        text: 'Recibe algunas notificaciones al instante, o todas juntas una o dos veces al día.',
        title: 'Elige con qué frecuencia',
      },
      step6: {
        text: 'Define tus preferencias de notificaciones para los tipos de proyecto de Zelmo que se hacen en tus propiedades.',
        title: 'Elige tus tipos de proyecto',
      },
      step7: {
        text: 'Pulsa "Actualizar" para guardar tus cambios.',
        title: 'Guarda tu configuración',
      },
      step8: {
        text: 'Cambia la configuración de notificaciones siempre que lo necesites. Para empezar de cero, haz clic en "Restablecer valores del sistema".',
        title: 'Cambia de opinión cuando quieras',
      },
    },
    hostSection2: 'Proyectos',
    hostSection3: 'Mensajes',
    collapsibleButton: {
      showProjectTypes: 'Mostrar tipos de proyecto',
      hideProjectTypes: 'Ocultar tipos de proyecto',
    },
  },
  notificationsSettingsCleaner: {
    inAppInfoText1:
      'El centro de notificaciones es accesible cuando estás en tu aplicación web o móvil. Puedes acceder a él pulsando el botón con forma de campana.',
    inAppInfoText2: 'situado en la parte superior derecha de la pantalla.',
  },
};
