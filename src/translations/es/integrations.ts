import type { Texts } from '../texts';

export const integrations: Texts = {
  integrationsScreen: {
    connect: 'Conectar',
    connected: 'Conectada',
    letUsKnowWhichPlatform: 'Siempre estamos mejorando nuestro producto. Cuéntanos qué plataforma te gustaría integrar:',
    onDate: ' el %{date}',
    sendRequest: 'Enviar solicitud',
    thankYou: '¡Gracias!',
    to: 'con',
    wantToIntegrateWithAnotherPlatform: '¿Quieres integrar otra plataforma?',
    weWillLookIntoYourSuggestion: 'Estudiaremos tu sugerencia para ofrecerte una mejor experiencia.',
    writeAPlatformHere: 'Escribe una plataforma aquí',
    ardenic: {
      buttonTitle: 'Unirse a Ardenic',
      infoResults:
        'Actualmente apareces en búsquedas cerca de <b>{{city}}</b>, <b>{{state}}</b> con una tarifa por hora por persona de <b>{{currency}}{{hourly_rate}}</b>',
      name: 'Ardenic',
      title: 'Consigue proyectos de limpieza por mudanza en tu zona. Únete al Marketplace de Ardenic.',
      inforate: {
        '1': 'Usa la',
        '2': 'aplicación de Rotamint',
        '3': 'para revisar ofertas de Ardenic y ajustar tu tarifa de ser necesario.',
      },
      items: {
        '1': 'Recibirás ofertas de limpieza por mudanza en Rotamint.',
        '2': 'Acepta las solicitudes que encajen en tu agenda y recibe los datos de contacto de tu nuevo cliente.',
        '3': 'Cuando termines la limpieza, procesaremos tu pago automáticamente.',
      },
    },
    rotamint: {
      name: 'Rotamint',
      title: 'La aplicación gratuita y fácil de usar para empresas de limpieza, para ti y tu equipo.',
      items: {
        '1': 'Tus proyectos y clientes estarán siempre sincronizados.',
        '2': 'Cuando un proyecto cambie, se actualizará en Rotamint.',
        '3': 'Cuando uno de tus proyectos se termine en Rotamint, lo marcaremos como terminado en Zelmo.',
      },
      itemsConnected: {
        textOne: 'Tus proyectos y clientes estarán siempre sincronizados.',
        textThree: 'Cuando un proyecto se termine en Rotamint, lo marcaremos como terminado en Zelmo.',
        textTwo: 'Cuando un proyecto cambie, se actualizará en Rotamint.',
      },
      itemsNotConnected: {
        textOne: 'Totalmente integrada con Zelmo.',
        textThree: 'Gestiona y programa todos tus proyectos en Rotamint.',
        textTwo: 'Invita a tus empleados a Rotamint y asígnales proyectos de Zelmo.',
      },
    },
  },
  ardenic: {
    integration: {
      acceptTheOffers: 'Acepta las solicitudes que encajen en tu agenda y recibe los datos de contacto de tu nuevo cliente.',
      back: 'Atrás',
      copy: 'Copiar',
      dontWorry: 'No te preocupes, puedes hacerlo más tarde.',
      downloadApp: 'Descarga la aplicación de Rotamint',
      email: 'Email:',
      getRotamintApp: '<b>Descarga la aplicación móvil de Rotamint,</b> disponible en Android y iOS.',
      gotIt: '¡Entendido!',
      goToRotamint: 'Ir a Rotamint',
      howItWorks: 'Cómo funciona',
      imNotInterested: 'No estoy interesada/o',
      introducingArdenic1:
        '<b>¿Tienes interés en obtener proyectos de limpieza por mudanza en tu área? ¡Únete hoy a Ardenic a través de Zelmo para empezar a recibir proyectos!</b>',
      introducingArdenic2:
        'El número de personas de limpieza en cada zona es limitado, así que únete antes de que tu ciudad esté completa.',
      introducingArdenic3: '<strong>¿Lista/o para empezar?</strong>',
      introducingArdenicTitle: 'Presentando Ardenic',
      invalidPrice: 'Precio no válido',
      joinArdenic: 'Unirse a Ardenic',
      odalyn: 'Odalyn',
      logInToRotamint: 'Ingresa en la aplicación móvil de Rotamint con tu cuenta <b>{{userEmail}}</b>',
      managedThrRotamint: '<b>Las solicitudes de limpieza por mudanza son gestionadas a través de Rotamint.</b>',
      ardenicHow1:
        'Usaremos tu foto de perfil y calificación de Zelmo para incluirte en la lista de proveedores de limpieza por mudanza en <b>Ardenic.</b>',
      ardenicHow2: 'Solo tienes que fijar tu tarifa por hora por persona.',
      ardenicHow3:
        'Aparecerás automáticamente en resultados de búsquedas de Ardenic en tu área y los clientes te enviarán ofertas de proyectos de limpieza. <b>Acepta solo los proyectos en los que quieres trabajar.</b>',
      ardenicHowTitle: 'Cómo funciona Ardenic',
      ardenicMarketplaceInfo1:
        '• <b>Conveniencia:</b> Unirse a Ardenic es completamente gratis para personas de limpieza del Marketplace de Zelmo.',
      ardenicMarketplaceInfo2:
        '• <b>Acceso a más trabajo:</b> Como en Zelmo, acepta los proyectos de limpieza por mudanza que quieres, y rechaza los que no quieres.',
      ardenicMarketplaceInfo3: '• <b>Integración sin problemas:</b> Simplemente fija tu tarifa y empieza a recibir solicitudes.',
      ardenicMarketplaceInfoTitle: 'Un nuevo Marketplace para hacer crecer tu negocio',
      ardenicSyncSuccessNoRotamint1: 'Rotamint te permite gestionar tus clientes de Zelmo y recibir solicitudes de <b>Ardenic.</b>',
      ardenicSyncSuccessNoRotamint2: '<b>Creamos una cuenta de Rotamint con una contraseña temporaria para ti.</b>',
      ardenicSyncSuccessTitle: '¡Felicitaciones! Ya puedes empezar',
      ardenicSyncSuccessWithRotamint1:
        '<b>Ahora eres parte del Marketplace de Ardenic y empezarás a recibir solicitudes en tu cuenta de Rotamint.</b>',
      ardenicSyncSuccessWithRotamint2:
        "Haz clic en <b>'Ir a Rotamint'</b> para abrir nuestra <b>aplicación</b> usando tu cuenta actual para empezar a recibir solicitudes.",
      onceTheProject: 'Cuando termines la tarea, recibirás el pago en tu cuenta de Stripe en un plazo de 5 días laborables.',
      onYourPhone: ' en tu teléfono para ingresar.',
      password: 'Contraseña:',
      passwordCopied: '¡Contraseña copiada al portapapeles!',
      perHourPerPerson: 'por hora por persona',
      projectsCompleted: '1759 proyectos terminados',
      receiveOffers: 'Recibirás ofertas de limpieza por mudanza en tu agenda de Rotamint.',
      required: 'Por favor, ingresa un precio',
      sentYouSms: 'Enviamos un SMS al teléfono <b>:phone</b> con un enlace para descargar Rotamint',
      syncError: 'Se ha producido un error inesperado. Espera unos minutos e intenta de nuevo.',
      syncYourAccounts: 'Sincroniza tus cuentas',
      rotamintWebApp: 'Aplicación web de Rotamint',
      textMeTheApp: 'Enviarme la aplicación por SMS',
      titlePage: 'Zelmo',
      tooHigh: 'El precio es demasiado alto',
      tooLow: 'El precio es demasiado bajo',
      wantToHandleBusiness: '¿Quieres gestionar tu negocio desde el ordenador?',
      wantWorkOnTheGo: '¿Quieres trabajar sobre la marcha?',
      page3: {
        inputRateTitle: 'Mi tarifa por hora por persona',
        title: 'Fija tu tarifa',
        titleCalculator: '¿Cuánto ganaría con esta tarifa en un proyecto?',
        titleFirstStepper: 'Personas trabajando',
        titleSecondStepper: 'Horas dedicadas',
        titleTotal: 'Ganancia total',
        errors: {
          averageValue: 'Es una tarifa justa. ¡Tienes muchas posibilidades de conseguir clientes!',
          noValue: 'Podrás ajustar este precio más adelante tantas veces como necesites',
          valueAboveAverage: 'Esta tarifa está por encima de la media. Puede que te cueste conseguir clientes.',
          valueBelowAverage: 'Esta tarifa está por debajo de la media. ¡Puedes cobrar un poco más!',
        },
      },
    },
    ardenicBanner: {
      buttonTitle: 'Cuéntame más',
      title: 'Ardenic • Un nuevo Marketplace para hacer crecer tu negocio',
    },
    offer: {
      joinArdenic: 'Unirse a Ardenic',
      ardenicMarketplaceDescription:
        'Únete a <b>Ardenic</b> hoy para empezar a recibir proyectos de limpieza por mudanza. Hicimos que unirte sea muy fácil al sincronizar tu información de Zelmo.',
      ardenicMarketplaceInfoTitle: 'Un nuevo Marketplace para hacer crecer tu negocio',
    },
  },
  screenTitles: {
    integrations: 'Integraciones',
  },
  rotmaintWizard: {
    unexpectedErrorIntegration:
      'Se ha producido un error inesperado al sincronizar tu cuenta de Rotamint con Zelmo. Intenta de nuevo más tarde o contacta con atención al cliente.',
  },
  rotamint: {
    password: 'Contraseña',
    passwordUnknown:
      'Si no sabes la contraseña de {{email}}, pide una nueva al iniciar sesión en Rotamint o contacta con atención al cliente.',
    unexpectedErrorIntegrating: 'Error inesperado al crear la integración. Por favor, contacta con atención al cliente.',
    emailAlreadyConnectedToAccount: {
      infoText: 'Contacta con atención al cliente si necesitas ayuda',
      title: 'Tu email [{{email}}] ya está conectado a otra cuenta de Zelmo en Rotamint.',
    },
    integrationSuccessful: {
      title: '¡Felicitaciones! Ya puedes empezar',
      createdNewRotamintAccount: {
        button: 'Obtener Rotamint',
        copy: 'Copiar',
        description: 'Creamos una cuenta de Rotamint con una contraseña temporal para ti.',
        goToRotamint:
          'Haz clic en "Ir a Rotamint" para abrir o descargar nuestra aplicación e ingresa con tus nuevos datos para empezar a usar Rotamint',
        title: '¡Tu cuenta de Rotamint está lista!',
      },
      syncedWithExistingAccount: {
        accountsSynced: 'Sincronizamos tus cuentas',
        button: 'Ir a Rotamint',
        description:
          'Haz clic en "Ir a Rotamint" para abrir o descargar nuestra aplicación e ingresa con tus datos para empezar a usar Rotamint',
      },
    },
    introductingRotamint: {
      freeAndEasyToUse: '<b>El software para empresas de limpieza y mantenimiento</b> gratuito y fácil de usar para gestionar tu equipo.',
      fullyIntegratedWithBrcv: 'Totalmente integrado con Zelmo.',
      joinRotamint: 'Unirse a Rotamint',
      notInterested: 'No estoy interesada/o',
      projectsAndCustomersWillBeSynced: 'Tus proyectos y clientes se sincronizarán. Cuando un proyecto cambie, se actualizará en Rotamint.',
      ready: '¿Lista/o para empezar?',
      title: 'Presentando Rotamint',
    },
    inviteYourTeammates: {
      button: 'Siguiente: Cómo funciona',
      title: 'Invita a tus compañeros de equipo a Rotamint y asígnales proyectos de Zelmo y de otras fuentes',
      topic1:
        'Los compañeros de equipo completan los proyectos utilizando la aplicación móvil de Rotamint y tus <b>proyectos se actualizan en Zelmo al instante</b>.',
      topic2:
        '<b>Gestiona y programa todos tus proyectos en Rotamint</b>. También puedes programar proyectos de tus clientes residenciales y comerciales.',
      topic3:
        '<b>Trabaja sobre la marcha con nuestra aplicación móvil y automatiza tus tareas diarias</b> y recibe notificaciones a medida que las cosas suceden.',
    },
    syncAccounts: {
      button: 'Crear y sincronizar cuentas',
      buttonCreateAndSync: 'Crear y sincronizar cuentas',
      buttonSync: 'Sincronizar cuentas',
      description: '<b>Crearemos una cuenta de Rotamint para ti y una contraseña temporal</b> utilizando tu email de Zelmo.',
      descriptionCreateAndSync: '<b>Crearemos una cuenta de Rotamint para ti y una contraseña temporal</b> utilizando tu email de Zelmo.',
      descriptionSync: '<b>Sincronizaremos tu cuenta de Zelmo con tu cuenta actual de Rotamint</b>',
      exampleEmail: 'nombre@ejemplo.com',
      infoText: 'Si ya creaste una cuenta de Rotamint con otro email, haz la integración con Zelmo desde la aplicación de Rotamint.',
      title: '¿Cómo funciona?',
    },
    rotamintBanner: {
      cleaningWithCompanyOrTeam: '¿Tienes una empresa de limpieza o trabajas con un equipo?',
      dontShowAgain: 'No volver a mostrar este mensaje',
      tellMeMore: 'Cuéntame más',
    },
  },
  rotamintIntegrationFlow: {
    errorMessageSyncFailed:
      'Se ha producido un error inesperado al sincronizar tu cuenta de Rotamint con Zelmo. Intenta de nuevo más tarde.',
    screen1: {
      introduction: 'El <b>software gratuito y fácil de usar</b> creado para organizar, automatizar y optimizar tu negocio de limpieza.',
      title: 'Trabaja mejor y crece más rápido con Rotamint',
      paragraph1: {
        text: 'Asigna trabajos a varios <b>compañeros de equipo</b>, gestiona <b>equipos</b>, controla su <b>disponibilidad</b> y protege datos sensibles como los nombres de los clientes y los precios.',
        title: 'Gestiona tu equipo',
      },
      paragraph2: {
        text: '<b>Tus proyectos y clientes de Zelmo se sincronizan automáticamente.</b> Cuando un proyecto se termina en Rotamint, se actualiza en Zelmo.',
        title: 'Totalmente integrado con Zelmo',
      },
    },
    screen2: {
      bulletPoint1:
        'Tus compañeros de equipo completan los proyectos con la aplicación móvil de Rotamint y tus <b>proyectos se actualizan en Zelmo al instante</b>.',
      bulletPoint2: 'Organiza mejor la agenda: tu equipo puede indicar su <b>disponibilidad, sus vacaciones y sus días libres</b>.',
      bulletPoint3:
        '<b>Gestiona y programa todos tus proyectos en Rotamint.</b> También puedes programar proyectos de tus clientes residenciales y comerciales.',
      bulletPoint4: "Más información en <a href='rotamintLink'>rotamint.example</a>",
      title: '¡Gestiona tu equipo, tus proyectos de Zelmo y mucho más!',
    },
    screen3: {
      confirmationButtonNoRotamintAccountFound: 'Crear y sincronizar cuentas',
      confirmationButtonRotamintAccountFound: 'Sincronizar cuentas',
      infoText:
        "Si ya creaste otra cuenta de Rotamint con otro email, haz la integración con Zelmo desde la <a href='rotamintLink'>aplicación de Rotamint</a>.",
      textNoRotamintAccountFound:
        'Crearemos una cuenta de Rotamint para ti con una contraseña temporal utilizando tu email de Zelmo, y sincronizaremos tus cuentas automáticamente.',
      textRotamintAccountFound: 'Sincronizaremos tu cuenta de Zelmo con tu cuenta actual de Rotamint',
      titleNoRotamintAccountFound: 'Crea una cuenta de Rotamint con Zelmo',
      titleRotamintAccountFound: 'Sincroniza tus cuentas',
    },
    screen4: {
      qrCodeCta: 'Descargar la aplicación de Rotamint',
      subtitleWithExistingRotamintAccount: 'Sincronizamos tus cuentas.',
      subtitleWithoutExistingRotamintAccount: 'Creamos una cuenta de Rotamint con una contraseña temporal para ti.',
      text1WithExistingRotamintAccount:
        'Haz clic en "Ir a Rotamint" para abrir nuestra aplicación e ingresa con tus datos para empezar a completar proyectos de Zelmo en Rotamint.',
      text1WithoutExistingRotamintAccount:
        'Haz clic en "Ir a Rotamint" para abrir nuestra aplicación e ingresa con tus datos para empezar a usar Rotamint.',
      text2WithExistingRotamintAccount:
        'Si prefieres gestionar tu negocio desde el móvil, puedes ingresar en la aplicación móvil de Rotamint.',
      text2WithoutExistingRotamintAccount: 'Te enviamos un SMS al {{phoneNumber}} con un enlace para descargar la aplicación de Rotamint.',
      title: '¡Felicitaciones! Ya puedes empezar',
    },
  },
  rotamintIntegrationModal: {
    assignEmployeesSubtitle:
      'Tus empleados completan el proyecto con la aplicación móvil de Rotamint y tus proyectos se actualizan en Zelmo al instante.',
    assignEmployeesTitle: 'Asigna proyectos de Zelmo a tus empleados en Rotamint',
    fullyIntegrateSubtitle: 'Integra tu cuenta de Zelmo y lleva tus proyectos directamente a Rotamint.',
    fullyIntegrateTitle: 'Totalmente integrado con Zelmo',
    getTheApp: '¡Obtén Rotamint ahora!',
    goToIntegrations: 'Ir a Integraciones',
    manageAndScheduleSubtitle: 'Puedes programar proyectos de tus clientes residenciales y comerciales.',
    manageAndScheduleTitle: 'Gestiona y programa todos tus proyectos en Rotamint',
    rotamintModalTitle: 'La aplicación gratuita y fácil de usar para empresas de limpieza, para ti y tu equipo.',
  },
};
