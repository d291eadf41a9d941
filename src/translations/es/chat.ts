import type { Texts } from '../texts';

export const chat: Texts = {
  chatAssistModal: {
    title: 'Consejos para conversar con tu cliente',
    bulletPoint: {
      '1': 'Avisa con claridad a qué hora llegarás a la propiedad.',
      '2': 'Pregunta a tu cliente qué limpieza necesita: ¿normal o a fondo?',
      '3': 'Comprueba que tienes toda la información que necesitas para acceder a la propiedad.',
      '4': 'Después de la limpieza, pregunta a tu cliente qué le pareció y anímalo a dejarte una reseña en la aplicación.',
    },
  },
  chatRules: {
    askQuestions: 'Usa nuestro chat para hacer preguntas',
    askQuestionsDescription: 'Averigua qué necesita el cliente antes de empezar a trabajar juntos.',
    askToAccept: 'Pide al cliente que acepte tu oferta',
    askToAcceptDescription: 'Puedes empezar a trabajar con el cliente cuando acepte tu oferta.',
    dontSharePersonalInfo: 'No compartas información de contacto',
    dontSharePersonalInfoDescription: 'No se permiten números de teléfono, direcciones de email ni apellidos hasta que acepten tu oferta.',
    howToUserOurChat: 'Cómo usar nuestro chat',
  },
  ConversationScreen: {
    agreeToRulesAreYouSure: '¿Seguro que quieres enviar este mensaje?',
    agreeToRulesButtomLabel: 'Acepto las normas del chat',
    agreeToRulesConfirm: 'Sí, enviarlo',
    customerNeedsPaymentMethod: 'El cliente tiene que añadir un método de pago para responder',
    estProjectsPerMonth: 'Proyectos est. por mes: {{projectsAmount}}',
    loadRequest: 'Cargando la oportunidad...',
    notRetrieve: 'No se pudieron cargar los datos de la oferta...',
    notShareLong: 'No compartas números de teléfono, direcciones de email ni apellidos antes de que acepten tu oferta.',
    notShareShort: 'No compartas información personal',
    offerText: 'en {{address}} (ver oportunidad)',
    systemWarning: 'Nuestro equipo de atención al cliente supervisa este chat. Por favor, lee las',
    systemWarningUnderlined: 'normas del chat',
    thisIncidentHasBeenReported:
      'Tu mensaje contenía información no permitida por nuestros Términos de Servicio. Este incidente fue reportado a nuestros moderadores.',
    viewRequest: 'Ver oportunidad',
    warn: 'Por favor, no incluyas tu {{infraction}} en tu oferta. Hemos avisado al administrador.',
    writeAMessage: 'Escribe un mensaje',
    disintermediationBanner: {
      reportedToModerators: 'Este incidente fue reportado a nuestros moderadores.',
      yourMessageIsNotAllowed:
        '\tTu mensaje contenía información no permitida por nuestros <a href="onTermsPress">Términos de Servicio</a>.',
    },
    offerBathroom: {
      one: '{{count}} baño',
      other: '{{count}} baños',
      zero: '{{count}} baños',
    },
    offerBedroom: {
      one: '{{count}} dormitorio',
      other: '{{count}} dormitorios',
      zero: '{{count}} dormitorios',
    },
  },
  customerAddPaymentToChat: {
    infoLink: "<a href='link'>¿Por qué lo pedimos?</a>",
    title: 'El cliente tiene que añadir un método de pago para responder',
  },
  customerAddPaymentToChatModal: {
    description:
      'Un método de pago demuestra que el cliente va en serio y garantiza que te paguen por tu trabajo. Podrán conversar en cuanto lo añada.',
    title: '¿Por qué pedimos a los clientes un método de pago?',
  },
  inspector: {
    tag: 'Inspección',
    infoText: {
      for: 'Inspección para',
      seeMore: ' y {{qty}} más.',
    },
  },
  messagesListScreen: {
    emptyStateSubTitle: 'Tus conversaciones con clientes aparecerán aquí.',
    emptyStateTitle: 'Aún no tienes mensajes.',
    standardMessage: 'Saluda a {{name}}.',
    title: 'Mensajes',
  },
  messagesScreen: {
    addPaymentMethod: 'Añadir un método de pago',
    addPaymentMethodMessage: 'Añade un método de pago a tu cuenta para continuar esta conversación.',
    addPaymentMethodToChat: 'Añade un método de pago para conversar',
    doNotIncludePersonalInformation:
      'Por favor, no incluyas tu %{infraction} en tu mensaje. Si quieres comunicarte directamente con la persona de limpieza, acepta su oferta. Si no te convence, puedes eliminarla de tu perfil.',
    doNotShareInformation: 'No compartas información de contacto',
    expired: 'Venció',
    expires: 'Vence',
    fail: 'Error al cargar los mensajes',
    lostConnection: 'Perdimos la conexión mientras cargábamos tus mensajes. Por favor, intenta de nuevo más tarde',
    messageBlockedError:
      "Mensaje bloqueado. Nuestros <a href='link'>Términos y Condiciones</a> no permiten compartir información de contacto",
    sayHelloTo: 'Saluda a %{name}',
    viewBid: 'Ver oferta',
    chargeTypes: {
      flat: 'por proyecto',
      hourly: 'por hora',
    },
  },
  newChat: {
    file: 'Archivo',
    photo: 'Foto',
    search: 'Buscar',
    video: 'Video',
    conversationScreen: {
      beginningInviteCustomer: 'Este es el inicio de tu conversación con %{user}, cliente que invitaste.',
      blocked: 'Bloqueado',
      customerNeedsPaymentMethod: 'El cliente tiene que revisar su cuenta para empezar a conversar',
      document: 'Documento',
      ended: 'Esta conversación ya no está disponible.',
      files: 'Archivos',
      lastSeen: 'Visto',
      media: 'Fotos y videos',
      messageDeleted: 'Mensaje eliminado',
      messageWarning:
        "Tu mensaje contenía información no permitida por nuestros <a href='goToChatTerms'>Términos de Servicio</a>. Este incidente fue reportado a nuestros moderadores.",
      sendAMessage: 'Envía un mensaje',
      thisChatIsMonitored:
        'Nuestro equipo de atención al cliente supervisa este chat para garantizar la calidad y el cumplimiento de nuestras Condiciones de Uso. ',
      today: 'hoy',
      bid: {
        expiresIn: 'Vence en',
        offerDetails: 'Detalles de la oportunidad',
        perHour: 'por hora',
        perProject: 'por proyecto',
        price: 'Precio:',
        projectsPerMonth: 'Proyectos estimados por mes',
      },
      chatRules: {
        againstOurTerms:
          "Va en contra de nuestros <a href='goToChatTerms'>Términos de Servicio</a>, comunicarse o encontrarse fuera de la plataforma con clientes antes de que tu oferta sea aceptada. Si rompes esta regla serás expulsado del Marketplace.",
        agree: 'Acepto',
        askAboutTheRequest: 'Ya te presentaste en el mensaje de tu oferta, así que usa el chat si tienes preguntas sobre la oportunidad.',
        askCustomerToAccept: 'Pide al cliente que acepte tu oferta',
        askCustomerToAcceptFirst: 'Espera a que el cliente acepte tu oferta antes de seguir con la conversación.',
        askQuestions: 'Usa nuestro chat para hacer preguntas',
        dontSharePersonalInfo: 'No compartas información de contacto',
        howToUse: 'Cómo conversar con un posible cliente en Zelmo',
        info: 'Nuestro equipo de atención al cliente supervisa este chat para garantizar la calidad. ',
      },
    },
    infoCard: {
      coHostForCustomerName: 'Co-anfitrión de {{customerName}}',
    },
    messagesScreen: {
      adjustSearch: 'Por favor, modifica la búsqueda e intenta de nuevo.',
      contacts: 'Contactos',
      conversations: 'Conversaciones',
      couldntFindResults: 'No encontramos resultados para tu búsqueda.',
      findNewCustomers: 'Encontrar nuevos clientes',
      goToLegacyChat:
        "Encuentra tus mensajes antiguos en el chat anterior. Disponible por tiempo limitado. <a href='goToLegacyChat'>Ver todos los mensajes.</a>",
      inviteCustomers: 'Invitar a clientes',
      messages: 'Mensajes',
      newChat: 'Nueva conversación',
      noChats: 'Todavía no tienes conversaciones.',
      noMessagesYet: 'Aún no hay mensajes.',
      offerPending: 'Oferta pendiente',
      termsNotAcceptedPendingMessages: 'Mensajes pendientes',
      result: {
        one: '1 resultado',
        other: '%{count} resultados',
        zero: '%{count} resultados',
      },
    },
    tag: {
      coHost: 'Co-anfitrión',
    },
  },
  no_contacts_modal: {
    non_marketplace_text:
      'Haz crecer tu negocio de limpieza: únete a nuestro Marketplace o invita a clientes a trabajar contigo en Zelmo para empezar a usar el chat',
    text: 'Envía ofertas o invita a clientes a trabajar contigo en Zelmo para empezar a usar el chat',
    title: 'No tienes contactos con quienes conversar',
  },
  notAllowedToWorkOutside: {
    plural: 'Te recordamos que no puedes trabajar con tus clientes fuera de la plataforma.',
  },
  prepopulatedMessages: {
    cleanlinessStandard:
      'Hola, {{hostName}}, soy {{cleanerName}}. ¡Gracias por aceptar mi oferta! Limpio cada casa como si mi propia familia fuera a alojarse allí. ¿Cuándo te viene bien hablar de tu propiedad?',
    lookForward:
      'Hola, {{name}}, ¡gracias por aceptar mi oferta! Tengo muchas ganas de trabajar contigo. ¿Hay algo que deba saber de tu propiedad antes de la primera limpieza?',
    mission:
      'Hola, {{name}}, ¡gracias por elegirme! Mi misión es sencilla: que tus huéspedes entren y se sientan como en casa. Cuéntame qué es lo más importante para ti en tu propiedad.',
    moreInfo:
      'Hola, {{name}}, ¡gracias por aceptar mi oferta! ¿Podrías contarme un poco más de tu propiedad, como el acceso, la lavandería y los productos? Así llegaré con todo preparado.',
    myGoal:
      'Hola, {{hostName}}, soy {{cleanerName}}. ¡Gracias por aceptar mi oferta! Mi objetivo es que cada huésped te dé 5 estrellas en limpieza. Hablemos de cómo conseguirlo en tu propiedad.',
    newCleaner:
      'Hola, {{hostName}}, soy {{cleanerName}}, tu nueva persona de limpieza. ¡Gracias por aceptar mi oferta! Me encantaría saber cómo te gusta que se hagan las cosas en tu propiedad.',
    pleasureToMeet:
      'Hola, {{hostName}}, ¡es un placer conocerte! Soy {{cleanerName}} y me alegra que hayas aceptado mi oferta. ¿Tienes unos minutos para hablar de tu propiedad?',
    rentalExperience:
      'Hola, {{hostName}}, ¡gracias por aceptar mi oferta! Soy {{cleanerName}} y sé lo rápido que hay que trabajar entre un huésped y otro. ¿Hay algo especial de tu propiedad que deba tener en cuenta?',
    shortPresentation:
      'Hola, {{name}}, ¡gracias por aceptar mi oferta! Me dedico profesionalmente a la limpieza y los alquileres vacacionales son lo que mejor hago. Pregúntame lo que quieras y cuéntame de tu propiedad.',
    standardDeepCleaning:
      'Hola, {{hostName}}, soy {{cleanerName}}. ¡Gracias por aceptar mi oferta! Hago limpiezas normales y a fondo. ¿Cuál necesita primero tu propiedad?',
    takePrideIn:
      'Hola, {{hostName}}, soy {{cleanerName}}. ¡Gracias por confiarme tu propiedad! Cuido mucho los pequeños detalles que notan los huéspedes. Dime cuáles son importantes para ti.',
    topNotchServices:
      'Hola, {{hostName}}, soy {{cleanerName}}. ¡Gracias por aceptar mi oferta! Cuenta con un trabajo de primera y con fotos después de cada limpieza. ¿Cuándo podemos repasar los detalles de tu propiedad?',
    trackRecord:
      'Hola, {{hostName}}, ¡gracias por aceptar mi oferta! Soy {{cleanerName}} y en mi perfil puedes leer lo que otros anfitriones dicen de mi trabajo. Me encantaría hablar de lo que necesita tu propiedad.',
    workTogether:
      'Hola, {{name}}, ¡gracias por aceptar mi oferta! Me hace mucha ilusión que vayamos a trabajar juntos. ¿Hablamos de tu propiedad y de tus próximas reservas?',
    yearsOfExperience:
      'Hola, {{hostName}}, soy {{cleanerName}}. ¡Gracias por aceptar mi oferta! Tengo años de experiencia con alquileres vacacionales y siempre me gusta saber cómo prefiere las cosas cada anfitrión. ¿Qué debería saber de tu propiedad?',
  },
  rulesReminder: {
    asAReminder:
      'Te recordamos que no puedes trabajar con {{name}} fuera de la plataforma. Si lo haces, te eliminaremos del Marketplace y puedes recibir una multa de hasta 5 000 $.',
    iAgree: 'Acepto',
    readMoreInOur: 'Lee más en nuestros',
    termsAndConditions: 'Términos y Condiciones',
    theMoreProjectsYouComplete: '¡Cuantos más proyectos termines, más clientes te enviaremos!',
    youAreNowConnected: 'Ahora estás conectada/o con {{name}}.\n¡Sigue así!',
  },
};
