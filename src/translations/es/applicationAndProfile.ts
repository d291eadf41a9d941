/*
 * Supplies the Spanish wording for a cleaner's path through the marketplace: applying, giving
 * references and identity documents, setting up the account, then keeping a profile with badges,
 * photos and access levels. The object only stores text; which step, status or level applies is
 * decided by the calling code, which then reads the matching branch. Tokens in double braces or in
 * %{...} stay in the strings until a caller fills them, and their names are not translated because
 * they have to match the values supplied. Line breaks written as \n and inline tags are part of
 * the text, so the place that displays a string has to handle them.
 */
import type { Texts } from '../texts';

/**
 * Keys under bodyTexts and suspension.items are integer-like, so JavaScript enumerates them in
 * ascending order whatever their order in the source. Some sentences exist both whole and in
 * pieces: in modalRulesToCreateGreatBio, '3' and '4' repeat '2' without tags, and
 * bioInputDescription is likewise split in two, so edit the versions together. accountSetUp and
 * accountSetup differ only in case and are separate branches. In addPhotosGeneric, count 2 gives
 * "Sube 2 fotos", while the one form has no token and describes only the "after" photo. In hrefs,
 * '{{article}}' needs a value, whereas 'rescheduleLink' and 'cancelLink' are fixed markers.
 * badgePrice is literal text, not a formatted amount.
 */
export const applicationAndProfile: Texts = {
  bio: 'Biografía',
  blockProfileUpdate:
    '<b>No puedes modificar tu información personal porque tu postulación al Marketplace está en curso.</b>\nCuando hayas completado todos los pasos necesarios, podrás volver para actualizar tu información.',
  snnInfoLink: 'Lo necesitas para trabajar en Zelmo. Te lo pediremos más adelante.',
  snnQuestion: '¿Tienes un SSN, ITIN o EIN?',
  marketplaceApplication: {
    addReferenceStep: {
      defaultRequestMessage:
        'Hola, me estoy postulando al Marketplace de Zelmo para personas de limpieza, que puede ayudarme a encontrar oportunidades de limpieza en alquileres vacacionales y a hacer crecer mi negocio. ¿Podrías dar una referencia de mi trabajo? Es muy rápido y te lo agradezco mucho. ¡Gracias!',
    },
    cantAcceptYourApplicationNow: {
      text: 'Ya hemos llegado al límite de nuevas personas de limpieza en tu zona. Te escribiremos por email cuando necesitemos más.',
      title: 'No podemos aceptar tu postulación al Marketplace en este momento.',
    },
  },
  marketplaceApplicationFlow: {
    profileStep: {
      nextButtons: {
        step1: {
          descriptionOfYourself: 'Siguiente: Tu descripción',
        },
        step2: {
          businessInformation: 'Siguiente: Información del negocio',
        },
        step3: {
          photoId: 'Siguiente: Documento de identidad',
        },
        step4: {
          personalInformation: 'Siguiente: Información personal',
        },
        step5: {
          profilePicture: 'Siguiente: Foto de perfil',
        },
      },
    },
  },
  marketplaceApplicationSetup: {
    additionalReferenceRequest: 'Necesitamos más referencias para revisar tu postulación.',
    bioFieldPlaceholder: '¡Causa una gran primera impresión con una descripción profesional!',
    congratsDescription:
      'Tu cuenta ya está lista para recibir oportunidades: aparecerán pronto en la sección Oportunidades del Marketplace.\n¡Mucha suerte!',
    later: 'Más tarde',
    title: 'Marketplace de Zelmo',
    afterWorkReferences: {
      addAReference: 'Añadir una referencia',
      description: 'Al menos una de tus referencias debe responder. Si no, no podremos procesar tu postulación.',
      notRequested: 'Aún no has solicitado referencias.',
      oneReference: 'Necesitas al menos 1 referencia.',
      oneReferenceRequired: 'Se necesita una referencia, pero con más tendrás más posibilidades de que te acepten.',
      reminder: '¡Enviaste un recordatorio a {{name}} correctamente!',
      requestFinished: '{{number}} de tus referencias respondieron',
      subTitle: 'Esperando respuestas',
      title: 'Referencias',
      waiting_responses: 'Esperando respuesta',
      youHave: 'Enviaste 1 solicitud de referencia',
      youHavePlural: 'Enviaste {{quantity}} solicitudes de referencias',
    },
    applicationDenied: {
      applicationDeferred: 'Tu postulación ha sido aplazada',
      reachedTheLimit:
        'Ya hemos llegado al límite de nuevas personas de limpieza en tu zona. Te escribiremos por email cuando necesitemos más.',
    },
    applicationReview: {
      description: 'Nuestro equipo revisará tus referencias y te comunicará el resultado.',
      reviewRevisionRequest: 'Añade más referencias que puedan confirmar tu experiencia limpiando alquileres vacacionales.',
      subTitle: 'Pendiente',
      title: 'Revisión de la postulación',
    },
    callScheduledModal: {
      youScheduled: 'Agendaste correctamente una llamada el {{date}} a la(s) {{time}}.',
    },
    cleaningExperience: {
      description: 'Cuéntanos tu experiencia limpiando alquileres vacacionales.',
      haveYouCleanedVacationRentalsBefore: '¿Has limpiado alquileres vacacionales antes?',
      title: 'Experiencia de limpieza',
      yearsOfExperience: 'Años de experiencia',
    },
    errors: {
      contactRequired: 'El contacto es obligatorio',
      nameRequired: 'El nombre es obligatorio',
    },
    profile: {
      description: 'Añade una foto, una biografía breve y tu información personal.',
      descriptionv2: 'Preséntate a tus futuros clientes.',
      title: 'Perfil',
      beforeYouStartModal: {
        bulletPoint1: '1. Una foto tuya para tu perfil.',
        bulletPoint2:
          '2. Una biografía de unas 60 palabras con una descripción profesional de tu experiencia limpiando alquileres vacacionales. ¡Causa una gran primera impresión!',
        bulletPoint3: '3. Una foto de tu licencia de conducir, pasaporte o documento de identidad oficial, por delante y por detrás.',
        title: 'Antes de empezar, ten esto a mano:',
      },
      photoID: {
        back: 'Reverso',
        front: 'Anverso',
      },
      step1: {
        addPhoto: 'Añadir foto',
        bioInputDescription:
          '<b>Asegúrate de que tu descripción sea válida.</b> No incluyas tu apellido, nombre de tu empresa, dirección, número de teléfono, sitio web, email o información de redes sociales.',
        bioInputDescription1: 'Asegúrate de que tu descripción sea válida. ',
        bioInputDescription2:
          'No incluyas tu apellido, nombre de tu empresa, dirección, número de teléfono, sitio web, email o información de redes sociales.',
        bioInputError: 'Tu biografía debe tener al menos 75 caracteres. Destaca tu experiencia de limpieza.',
        bioInputSuccess: 'Tu biografía va muy bien. ¡Un poco más! A los clientes les encantan las biografías detalladas.',
        bioInputSuccessGreat: '¡Es una gran biografía! ¡Empiezas con muy buen pie!',
        errorImage: 'Tienes que subir una foto antes de continuar',
        errorImageID: 'Tienes que subir un documento de identidad válido antes de continuar',
        howToGetGreatBio: 'Cómo escribir una gran biografía.',
        rulesToGetPhotoApproved1: 'Tu postulación no será aprobada sin una foto válida.',
        rulesToGetPhotoApproved2: 'Normas y ejemplos de fotos aprobadas',
        shouldBeUrl: 'Debe ser una dirección web válida',
        subtitleInsidePage: 'Esta es la foto de perfil que verán tus posibles clientes.',
        title2InsidePage: 'Breve descripción sobre ti',
        titleInsidePage: 'Foto de perfil',
        websiteIfHaveOne: 'Sitio web (si tienes)',
      },
      step2: {
        photoID: 'Documento de identidad',
        pleaseUploadAnID: 'Sube una foto de tu documento de identidad.',
        rulesToGetPhotoApproved1: 'Tu postulación no será aprobada sin fotos válidas de tu documento de identidad.',
        rulesToGetPhotoApproved2: 'Por qué necesitamos tu documento de identidad',
      },
      step3: {
        dateOfBirth: 'Fecha de nacimiento',
        errorFirstName: 'Tienes que ingresar tu nombre',
        errorLastName: 'Tienes que ingresar tu apellido',
        firstName: 'Nombre',
        haveYouEverEnvolveInViolence: '¿Alguna vez te han condenado por un delito de robo o violencia?',
        infoDateOfBirth: 'Tu nombre y tu fecha de nacimiento deben coincidir con los de tu documento de identidad.',
        infoHaveYouEverEnvolveInViolence: 'Haremos una verificación de antecedentes más adelante.',
        lastName: 'Apellido',
        selectADate: 'Selecciona una fecha',
        title: 'Información personal',
      },
    },
    requestsText: {
      requestSuccess: 'Paso {{number}} completado correctamente',
      tooltipSuccess: 'La solicitud de referencia se envió correctamente.',
    },
    serviceArea: {
      cannotFindAddress: 'No encuentro mi dirección',
      description: 'Elige dónde quieres trabajar.',
      subtitleInsidePage:
        'Puedes usar cualquier dirección de la zona que quieras, no hace falta que sea la tuya. Si trabajas en varias ubicaciones, podrás añadirlas más tarde en tu perfil, cuando aprobemos tu postulación.',
      title: 'Zona de trabajo',
      titleInsidePage: 'Ingresa una dirección para definir tu zona de trabajo',
      titleMap: '¿Qué distancia estás dispuesta/o a recorrer?',
    },
    status: {
      completed: 'Completada',
    },
    stepsAway: {
      step1: 'Hola, {{cleaner}}. Te guiamos en tu postulación.',
      step2: '¡Buen comienzo! Ahora cuéntanos dónde quieres trabajar.',
      step3: '¡Muy bien! Ahora crea tu perfil.',
      step4: '¡Ya casi está! Completa el último paso y listo.',
      step5: '¡Todo listo! Ahora tus referencias tienen que responder.',
    },
    workReferences: {
      addAnother: 'Añadir otra referencia',
      atLeastOneReference: 'Al menos una de tus referencias debe responder. Si no, no podremos aceptar tu postulación.',
      buttonText: 'Solicitar referencias',
      description: 'Pide a antiguos clientes que nos hablen de tu trabajo.',
      emailInvitation: 'Mensaje para tu cliente',
      howReferencesWorks: 'Cómo funcionan las referencias',
      subtitleInsidePage: 'Añade clientes para los que hayas limpiado. Les preguntaremos por tu trabajo.',
      title: 'Referencias laborales',
      titleInsidePage: '¿Quién puede recomendar tu trabajo?',
      finalModal: {
        body: 'Has completado tu postulación al Marketplace. Nuestro equipo tardará 2-3 días en revisar tus referencias.',
      },
    },
    list: {
      modalClose: {
        buttonResume: 'Retomar postulación',
        continueLater: 'Continuar más tarde',
        description: 'No recibirás oportunidades de clientes de alquileres vacacionales hasta que completes tu postulación.',
        title: '¿Quieres continuar tu postulación al Marketplace más tarde?',
        unsaved: 'Lo que ingresaste aquí no se guardará.',
      },
    },
  },
  modalAskingForReferences: {
    title: 'Cómo funcionan las referencias',
    bodyTexts: {
      '1': 'Añade los nombres y los datos de contacto de clientes para los que hayas limpiado.',
      '2': 'Les enviaremos un email o un SMS para preguntarles por ti y por tu trabajo.',
      '3': 'Tienen que completar un formulario en línea para enviar tu referencia.',
      '4': 'Nuestro equipo de atención al cliente revisará las referencias antes de aprobar tu postulación.',
    },
  },
  modalRulesToCreateGreatBio: {
    title: 'Cómo escribir una gran biografía',
    bodyTexts: {
      '1': 'A los clientes les encantan las biografías detalladas. <b>Destaca tu experiencia limpiando alquileres vacacionales.</b>',
      '2': '<b>Que sea breve, pero no demasiado: </b>una buena biografía tiene unos 300 caracteres.',
      '3': 'Que sea breve, pero no demasiado: ',
      '4': 'una buena biografía tiene unos 300 caracteres.',
    },
  },
  modalRulesToGetPhotoApprovedModal: {
    title: 'Revisamos todas las fotos de perfil. Las que no cumplan estas normas serán rechazadas.',
    bodyTexts: {
      '1': 'Retrato (del cuello para arriba).',
      '2': 'Rostro centrado.',
      '3': 'Solo una persona.',
      '4': 'Luminosa y nítida.',
      '5': 'Fondo despejado.',
      '6': 'Sin filtros de aplicaciones (p. ej. Snapchat).',
      '7': 'Sin logos ni texto.',
      '8': '¡No olvides sonreír!',
    },
  },
  modalWhyWeNeedYourID: {
    title: 'Por qué necesitamos tu documento de identidad',
    bodyTexts: {
      '1': 'Necesitamos verificar tu identidad para <b>asegurarles a los clientes que eres quien dices ser.</b>',
      '2': 'Los formatos aceptados de la identificación personal son licencia de conducir, pasaporte o cédula/documento de identidad válidos. <b>Cualquier documento de identidad vigente de un gobierno autorizado puede ser utilizado.</b>',
      '3': 'Tus documentos de identidad <b>no se compartirán con terceros.</b>',
      '4': 'licencia de conducir o pasaporte válidos.',
      '5': 'Tus documentos de identidad <b>no se compartirán con terceros.</b>',
      '6': 'no se compartirán con terceros.',
    },
  },
  photoIdModal: {
    acceptableForms:
      'Los formatos aceptados de identificación personal son <b>licencia de conducir, pasaporte o cédula/documento de identidad válidos.</b>',
    needToVerify: 'Necesitamos verificar tu identidad para <b>asegurarles a los clientes que eres quien dices ser</b>.',
    whyWeNeed: 'Por qué necesitamos tu documento de identidad',
    yourIdDocuments: 'Tus documentos de identificación <b>no se compartirán con terceros</b>.',
  },
  socialNetworks: {
    description: 'Demuéstranos quién eres. Así sabremos si trabajas por tu cuenta o tienes una empresa.',
    placeholder: 'usuario',
    title: 'Redes sociales',
  },
  addressAutoCompleteModal: {
    gettingAddressDetails: 'Cargando los datos de la dirección...',
    startTyping: 'Escribe tu dirección',
  },
  photoUpload: {
    chooseSource: 'Elige una opción',
    fromCamera: 'Desde la cámara',
    fromLibrary: 'Desde la galería',
    pleaseAllowGallery: 'Permite que la aplicación acceda a tus fotos desde la configuración',
  },
  snnInfoDialog: {
    body1:
      '<b>El Número de Identificación Personal del Contribuyente (ITIN)</b> es un número para trámites fiscales, disponible solo para ciertos extranjeros residentes y no residentes, sus cónyuges y dependientes que no pueden obtener un <b>Número de Seguro Social (SSN).</b>',
    body2:
      '<b>El Número de Identificación del Empleador (EIN)</b>, también conocido como Número Federal de Identificación Fiscal, identifica a una entidad comercial que opera en EE. UU.',
    title: '¿Qué son un ITIN y un EIN?',
  },
  accurateBackgroundEmailCanOnlyBeResentOncePerDayErrorMessage:
    'Lo sentimos, solo puedes reenviar el email de Accurate Background una vez al día. Intenta de nuevo mañana.',
  resendAccurateBackgroundEmailButton: 'Reenviar email',
  marketplaceAccountSetup: {
    congratsDescription:
      'Tu cuenta ya está lista para recibir oportunidades: aparecerán pronto en la sección Oportunidades del Marketplace.\n¡Mucha suerte!',
    stepsAway: 'Estás a solo unos pasos de recibir nuevas oportunidades de trabajo',
    agreeToTerms: {
      description: 'Lee y acepta nuestros Términos y Condiciones.',
      timeToComplete: '1 minuto',
      title: 'Aceptar los Términos y Condiciones',
    },
    backgroundCheck: {
      backgroundCheckBadge: 'Insignia Verificación de Antecedentes',
      badgePrice: '14,99 $',
      checkOut: 'Pagar',
      cleanersWin: 'Las personas de limpieza con verificación de antecedentes ganan más ofertas.',
      customersTrust: 'Los clientes te confían sus casas. Una verificación de antecedentes demuestra que pueden hacerlo.',
      description: 'Necesitas la verificación de antecedentes para usar el Marketplace.',
      letWorldKnow: '¡Demuestra que pueden confiar en ti!',
      onceYouSubmit:
        'La verificación de antecedentes la hará "Accurate Background". Después de pagar, recibirás un email suyo en {{email}}. Sigue las instrucciones del email. Cuando Accurate Background nos dé los resultados te avisaremos y, si la apruebas, tu insignia aparecerá en tu perfil.',
      paymentInformation: 'Información de pago',
      prequalify: 'Cuando la apruebes, podrás ofertar en nuevas oportunidades del Marketplace.',
      timeToComplete: '5 minutos',
      title: 'Verificación de Antecedentes',
      whoCanPassABackgroundCheck: '¿Quién puede aprobar la verificación de antecedentes?',
      whyWeNeed: 'Por qué la necesitamos y quién puede aprobarla',
      youCanPass: 'Puedes aprobarla si no tienes condenas por robo o violencia.',
      customDescriptions: {
        pending:
          '<b>Verificación de Antecedentes pendiente:</b> Tu compra expirará el {{expiration_date}}. <b>Por favor, comprueba tu casilla de email,</b> ya que deberías haber recibido un <b>email de "Accurate Background".</b> Haz clic en el enlace del email y completa la información solicitada en su sitio web.',
        purchase_expired:
          'No enviaste tu información personal antes de que venciera la compra de tu verificación de antecedentes, el {{expiration_date}}.',
      },
      customStatusDescriptions: {
        pending: 'Pendiente',
        purchase_expired: 'Compra vencida',
      },
    },
    backgroundCheckStatus: {
      expired: 'Expirada',
    },
    callScheduledModal: {
      youScheduled: 'Agendaste correctamente una llamada el {{date}} a la(s) {{time}}.',
    },
    covidCourse: {
      description:
        'Zelmo creó un "Curso de formación y seguridad sobre COVID-19" para personas que limpian alquileres vacacionales, basado en las recomendaciones de los CDC y la OMS.',
      timeToComplete: '10 minutos',
      title: 'Curso sobre COVID-19',
    },
    paymentAccount: {
      description: 'Cobra más rápido y automáticamente en tu cuenta bancaria actual.',
      text: 'Conecta tu cuenta bancaria con Stripe para recibir tus pagos.',
      timeToComplete: '2 minutos',
      title: 'Configurar una cuenta de pagos',
    },
    status: {
      completed: 'Completada',
    },
    welcomeCall: {
      description:
        'Elige una hora para agendar una llamada de bienvenida con nuestros ejecutivos de cuentas y aprovecha al máximo la plataforma.',
      rescheduleOrCancel: "<a href='rescheduleLink'>Reprogramar</a> o <a href='cancelLink'>cancelar</a>",
      timeToComplete: '30 segundos',
      title: 'Agendar una llamada de bienvenida',
      buttons: {
        rescheduleYourCall: 'Reprogramar tu llamada',
      },
      customDescriptions: {
        canceled: 'Tu llamada fue cancelada. Reprograma tu llamada de bienvenida.',
        missed: 'Te perdiste tu llamada. Reprograma tu llamada de bienvenida.',
        scheduled:
          'Tu llamada de bienvenida está agendada para el {{expiration_date}} a la(s) {{time}}. ¡Utiliza el enlace de Google Meet para unirte!',
        scheduledNeedToMakeChanges: "¿Necesitas hacer cambios? <a href='link'>Reprograma</a> o <a href='link'>cancela</a>.",
      },
      customStatusDescriptions: {
        canceled: 'Cancelada',
        missed: 'Perdida',
        scheduled: 'Agendada',
      },
      customTitles: {
        missed: 'Reprogramar la llamada de bienvenida',
        scheduled: 'Llamada de bienvenida',
      },
    },
  },
  accountSetUp: {
    missingInfo: {
      body: 'Falta información en tu cuenta de pagos. Completa la información obligatoria para poder recibir tus pagos.',
      cta: 'Completar la información que falta',
      title: 'Falta información en tu cuenta de pagos',
    },
  },
  accountSetup: {
    setupPayoutAccountScreen: {
      connectWithStripe: 'Conectar con Stripe',
      infoText:
        'Nuestro procesador de pagos, Stripe, te pedirá el sitio web de tu negocio. Si no tienes, deja en ese campo el enlace que generamos para ti.',
      text: 'Configura una cuenta con Stripe para recibir los pagos de tus clientes directamente en tu cuenta bancaria actual.',
      title: 'Cobra más rápido y automáticamente en tu cuenta bancaria',
      infoBar: {
        point1: 'Tus clientes pagan a través de Zelmo. Nuestro procesador de pagos, Stripe, envía el dinero a tu cuenta bancaria.',
        point2: '¿Tienes más preguntas? Consulta nuestras preguntas frecuentes:',
        title: 'Cómo funcionan los pagos',
      },
      mandatoryPayoutAccountBanner: {
        addressNotSupported:
          "Stripe no admite tu dirección. Por favor, <a href='contactCustomerSupport'>contacta con atención al cliente</a> para actualizar tu información.",
        paymentsDisabled:
          'Los pagos están inhabilitados en tu cuenta de Stripe. Ponte en contacto directamente con Stripe para habilitarlos. Cuando tu cuenta esté arreglada, podrás volver a ofertar.',
        title: 'Cuenta de pagos obligatoria:',
      },
      stripeAccountConnectedBanner: {
        accountIsConnected: '¡Tu cuenta de Stripe está conectada!',
        readyToAcceptPayments: '¡Ya puedes recibir pagos!',
      },
    },
  },
  backgroundCheckNotApprovedBanner: {
    text: 'Lamentablemente, no podemos aprobar tu postulación al Marketplace, como indica nuestro acuerdo de servicio.',
    title: 'No aprobaste la verificación de antecedentes.',
  },
  badgeItems: {
    backgroundText: '¡Los clientes sabrán que pueden confiar en ti!',
    backgroundTitle: 'Verificación de Antecedentes',
    bondingText: '¡Tus clientes sabrán que tienes una fianza!',
    bondingTitle: 'Fianza',
    liabilityText: 'Tus clientes están protegidos con el seguro.',
    liabilityTitle: 'Seguro de responsabilidad civil',
    licenseText: 'Tus clientes verán que tienes licencia.',
    licenseTitle: 'Licencia',
  },
  bidding: {
    missingRequirements: {
      mandatoryMarketplaceRequirementsBackgroundCheck: 'Verificación de Antecedentes',
      mandatoryMarketplaceRequirementsBannerText:
        'Para ofertar en nuevas oportunidades del Marketplace, debes completar lo siguiente: {{requirements}}.',
      mandatoryMarketplaceRequirementsBannerTitle: 'Antes de ofertar',
      mandatoryMarketplaceRequirementsPayoutAccount: 'Cuenta de pagos de Stripe',
      mandatoryMarketplaceRequirementsPhotoId: 'Documento de identidad',
      mandatoryMarketplaceRequirementsWelcomeCall: 'Llamada de bienvenida',
    },
  },
  welcomeCallModal: {
    bestPractices: 'Cómo encontrar nuevos clientes',
    completingProject: 'Cómo terminar tu primer proyecto',
    howBiddingWorks: 'Cómo funcionan las ofertas',
    inABriefCall:
      'En una breve llamada con uno de nuestros ejecutivos de cuentas, obtendrás las herramientas que necesitas para triunfar en Zelmo:',
    receivingPayments: 'Cómo recibir tus pagos',
    retainingCustomers: 'Cómo conservar a tus clientes',
    whatsThisCallFor: '¿Para qué es esta llamada?',
    workingWithATeam: 'Cómo trabajar con un equipo de limpieza',
    suspension: {
      callWithManager: 'Llamada con tu ejecutivo de cuentas',
      congrats: '¡Felicitaciones!',
      congratsMessage: 'Ya hablaste con tu ejecutivo de cuentas y puedes volver a ofertar. ¡Gracias por tu tiempo!',
      dontShowAgain: 'No volver a mostrar este mensaje',
      dontWorry: '¡No te preocupes! En una breve llamada, tu ejecutivo de cuentas te ayudará a:',
      pickTime:
        'Elige una hora para agendar una llamada con tu ejecutivo de cuentas y consigue las herramientas que necesitas para triunfar en Zelmo.',
      scheduled: 'Tu llamada está agendada para el {{date}} a la(s) {{time}}. Te llamaremos al {{phone_number}}.',
      scheduledCall: 'Agendaste correctamente una llamada el {{date}}, {{time}}.',
      scheduleWithManager: 'Agenda una llamada con tu ejecutivo de cuentas',
      titlePage: 'Agenda tu llamada',
      whatsThisCallFor: '¿Para qué es esta llamada?',
      items: {
        '1': 'Entender las normas de los chats de nuestro Marketplace.',
        '2': 'Aprovechar al máximo nuestro Marketplace.',
        '3': 'Conocer mejor Zelmo y cómo podemos ayudar a tu negocio a alcanzar sus objetivos.',
      },
      missed: {
        buttonTitle: 'Reprogramar mi llamada',
        description:
          '¡Te perdiste tu llamada! No pasa nada, puedes reprogramarla. Recuerda que no tendrás acceso a nuevos clientes hasta que la hagas.',
        title: 'Llamada con tu ejecutivo de cuentas',
      },
      needSchedule: {
        buttonTitle: 'Agendar mi llamada',
        description:
          'Debido a infracciones recientes en el chat, tienes que agendar una breve llamada con tu ejecutivo de cuentas, que te ayudará a usar mejor nuestra plataforma. Mientras tanto, tu acceso a nuevos clientes quedará en pausa.',
        title: 'Llamada con tu ejecutivo de cuentas',
      },
    },
  },
  marketplaceProfile: {
    badgeDateFormat: 'DD MMM YYYY',
    changesNeedToBeApproved: 'Nuestro equipo tiene que aprobar los cambios en tu perfil.',
    dateFormat: 'DD MMM',
    doneOn: 'Realizado el: {{date}}',
    headerTitle: 'Perfil del Marketplace',
    howCanImprove: 'Cómo puedo mejorar',
    joined: 'Desde',
    learnMore: 'Más información',
    thisIsHowCustomers: 'Así verán tus clientes tu información pública. Te llevaremos a nuestro sitio web.',
    today: 'Hoy',
    viewMyProfile: 'Ver mi perfil',
    viewMyPublicProfile: 'Ver mi perfil público',
    whatItMeans: 'Qué significa',
    settings: {
      addLocationButton: 'Añadir ubicación',
      changesInfoNote: 'Nuestro equipo revisa tus cambios antes de que los clientes puedan verlos.',
      errorMessageToRequest: 'Debes hacer cambios en tu perfil para poder solicitarlos',
      ifMultipleLocations: 'Si trabajas en varias ubicaciones, puedes añadir hasta 3 aquí abajo.',
      pendingChangeInfo: 'Este cambio está pendiente de aprobación.',
      pendingChangePill: 'Pendiente',
      title: 'Editar perfil',
      editServiceAreaModal: {
        errorMessage: 'Como cambiaste tu zona de trabajo hace poco, ahora no puedes editarla. Intenta de nuevo en {{time_left}}.',
        successMessage: '¡Tu zona de trabajo se ha actualizado!',
        text: 'Al guardar, perderás tus oportunidades pendientes. No podrás volver a cambiar tu zona de trabajo hasta dentro de un mes.',
        title: '¿Seguro que quieres editar tu zona de trabajo?',
      },
      requestedChangesModal: {
        body1: 'Solicitaste cambios en las siguientes secciones: ',
        body2: 'Nuestro equipo los revisará en breve.',
      },
      serviceArea: {
        infoTip: 'Después de cambiar tu zona de trabajo, no podrás editarla de nuevo hasta pasados 30 días.',
        successMessage: '¡Tu zona de trabajo se ha actualizado!',
      },
      supportedFormats: {
        info: 'Formatos de foto admitidos: JPG, PNG.',
      },
    },
    tips: {
      gotIt: '¡Entendido!',
      badges: {
        text: 'Las insignias son importantes para mostrar a tus clientes que eres profesional. Puedes obtener nuevas insignias y ver cuándo vencen.',
        title: 'Insignias',
      },
      myAccessLevel: {
        text: 'Esta tarjeta resume tu acceso a nuevos clientes. Lo que más influye es: clientes conservados, tiempo de respuesta y reseñas.',
        title: 'Mi nivel de acceso',
      },
      photoAndDescription: {
        text: 'Esto es lo que ven tus clientes cuando reciben tus ofertas. No olvides destacar en tu descripción tu experiencia limpiando alquileres vacacionales',
        title: 'Foto y descripción',
      },
      reviews: {
        text: 'Las reseñas influyen mucho en cómo te ven tus futuros clientes, porque muestran opiniones reales sobre tu trabajo. ¡Haz un buen trabajo!',
        title: 'Reseñas',
      },
    },
    levels: {
      betterAccess: {
        howCanImprove: 'Mejora los factores de abajo para conseguir acceso preferente a nuevos clientes.',
        name: 'Mejor acceso',
        whatItMeans:
          'Me convierto en Super Persona de Limpieza, tengo acceso a las Ofertas Instantáneas y recibo la mayoría de las ofertas de nuevos clientes de mi zona.',
      },
      limitedAccess: {
        howCanImprove: 'Mejora los factores de abajo para conseguir acceso estándar a nuevos clientes.',
        name: 'Acceso limitado',
        whatItMeans: 'Recibo menos ofertas de nuevos clientes de mi zona.',
      },
      noAccess: {
        howCanImprove: 'Completa los requisitos obligatorios antes de ofertar en nuevas oportunidades del Marketplace.',
        name: 'Sin acceso',
        whatItMeans: 'No recibo ofertas de clientes del Marketplace.',
      },
      preferredAccess: {
        howCanImprove:
          'Soy Super Persona de Limpieza, tengo acceso a las Ofertas Instantáneas y recibo todas las ofertas de nuevos clientes de mi zona.',
        name: 'Acceso preferente',
        whatItMeans: 'Recibo todas las ofertas de nuevos clientes de mi zona.',
      },
      standardAccess: {
        howCanImprove: 'Mejora los factores de abajo para conseguir mejor acceso a nuevos clientes.',
        name: 'Acceso estándar',
        whatItMeans: 'Recibo algunas ofertas de nuevos clientes de mi zona.',
      },
      standardAccessWithInstantBidsEnabled: {
        howCanImprove: 'Mejora los factores de abajo para conseguir mejor acceso a nuevos clientes.',
        modalTitle: 'Acceso estándar con Ofertas Instantáneas',
        name: 'Acceso estándar',
        tooltip: 'Las Ofertas Instantáneas solo están disponibles para personas de limpieza con más de 10 proyectos terminados.',
        whatItMeans: 'Tengo acceso a las Ofertas Instantáneas y recibo algunas ofertas de nuevos clientes de mi zona.',
      },
    },
    profileScreen: {
      accessLevelCard: {
        subtitle: '(Según los factores de abajo en los últimos 30 días)',
        title: 'Mi nivel de acceso a nuevos clientes',
      },
      badgesCard: {
        checkStatus: 'Ver estado',
        expirationDate: 'Fecha de vencimiento:',
        getBadgeButton: 'Obtener esta insignia',
        pendingReview: 'Pendiente de revisión',
        rejectedFiles: 'Archivos rechazados',
        renewButton: 'Renovar esta insignia',
        text: 'Destaca entre los demás y gana más ofertas con insignias especiales. Estas insignias demuestran que eres un/a verdadero/a profesional. ¡Demuestra que pueden confiar en ti!',
        title: 'Insignias',
        waitingForPersonalInformation: 'Falta tu información personal',
      },
      covid19Course: {
        text: 'Tus clientes pueden ver que sabes limpiar de forma segura.',
        title: 'Curso sobre COVID-19',
      },
      covidCard: {
        buttonReviewCourse: 'Repasar el curso',
        buttonTakeCourse: 'Tomar el curso',
        buttonTakeQuiz: 'Hacer el cuestionario',
        text: 'Tienes que completar el Curso de formación y seguridad sobre COVID-19. Te tomará 5 minutos y les ayudará a ti y a tus clientes a cuidarse. Obtén la insignia "Curso sobre COVID-19" y demuestra a tus clientes que te tomas en serio la limpieza al seguir estas indicaciones para reducir la propagación del coronavirus.',
        title: 'Curso de formación y seguridad sobre COVID-19',
      },
      currentLevelCard: {
        nextUpdate: 'Próxima actualización',
        title: 'Nivel actual',
      },
      customersRetainedCard: {
        modalHeaderTitle: 'Clientes conservados',
        modalText:
          "Revisa las notificaciones de tu aplicación para estar al tanto de los nuevos pedidos. Cada vez que tus clientes necesiten una limpieza, recibirás un pedido. Si puedes trabajar en la fecha y la hora del proyecto, acéptalo y aparecerá en tu agenda. Si después de conectarte con un cliente no recibes pedidos, escríbele por el chat y pídele que cree un proyecto manualmente para demostrarle cómo limpias. También puedes encontrar nuevos clientes ofertando en oportunidades del Marketplace. Encuentra más consejos en nuestro blog: <a href='{{article}}'>Sigue limpiando para tus clientes actuales.</a>",
        modalTitle: 'Sigue limpiando para tus clientes actuales.',
        tagText: 'Impacto alto',
        text: 'Es el número de clientes del Marketplace para los que limpiaste en los últimos 30 días. Influye mucho en tu nivel de acceso, así que conserva a todos los clientes que puedas.',
      },
      profileEditAlert: {
        cancel: 'Cancelar',
        confirm: 'Sí, quiero editar mi perfil',
        text: 'Nuestro equipo tendrá que revisar y aprobar tus cambios.',
        title: '¿Quieres editar tu perfil?',
      },
      responseTimeCard: {
        modalHeaderTitle: 'Tiempo de respuesta',
        modalText:
          "A nadie le gusta esperar. Responde rápido a las oportunidades del Marketplace de nuevos clientes y a los pedidos de tus clientes actuales. Si no puedes, es importante que rechaces la oportunidad o el proyecto para que el cliente sepa que no podrás limpiar. Tardar mucho en responder o no responder afecta negativamente a tu nivel. Encuentra más consejos en nuestro blog: <a href='{{article}}'>No hagas esperar a tus clientes.</a>",
        modalTitle: 'No hagas esperar a tus clientes.',
        tagText: 'Impacto medio',
        text: 'Es el tiempo medio que tardas en responder a nuevas oportunidades del Marketplace y a pedidos (ofertar/aceptar o rechazar).',
      },
      reviewsCard: {
        modalHeaderTitle: 'Reseñas',
        modalText:
          'Llega siempre a tiempo, revisa los detalles del proyecto y sigue la lista de tareas, si la hay. Haz un gran trabajo y recuerda pulsar el botón "Terminar proyecto" cuando acabes. Encuentra más consejos en nuestro blog: <a href=\'{{article}}\'>Cómo mejorar la satisfacción de mis clientes.</a>',
        modalTitle: 'Cómo mejorar la satisfacción de mis clientes.',
        tagText: 'Impacto medio',
        text: 'Son las valoraciones y reseñas de los clientes del Marketplace para los que has limpiado desde que te uniste a Zelmo.',
      },
      superCleaner: {
        text: 'Las Super Personas de Limpieza conservan a sus clientes, responden rápido y reciben reseñas excelentes. Así consiguen mejor acceso a nuevos clientes, que ven esta etiqueta en su perfil.',
        title: 'Super Persona de Limpieza',
      },
    },
    tour: {
      accessLevel: {
        footerButton: 'Siguiente: Mejorar mi rendimiento',
        text: 'Tu nivel de acceso refleja tu rendimiento en Zelmo. <b>Cuanto más trabajes en nuestra plataforma, mayor será tu nivel de acceso</b>.\n\nAl subir de nivel, consigues <b>mejor acceso a nuevos clientes</b>, obtienes insignias como "Super persona de Limpieza" y <b>apareces antes en las búsquedas de personas de limpieza</b>.\n\nCon un nivel más alto, es más probable que los clientes vean y acepten tus ofertas, y así ganas más y más rápido.',
        title: 'Mi nivel de acceso',
      },
      improving: {
        footerButton: 'Ver mi nuevo perfil',
        text: 'Tu nivel de acceso depende de varios factores. Para subir de nivel, <b>conserva a tus clientes</b>, es decir, sigue limpiando para ellos a lo largo del tiempo. También influye <b>responder rápido a oportunidades y proyectos</b> (¡aunque los rechaces!) y recibir <b>valoraciones y reseñas excelentes</b> de tus clientes.\n\n¡Adelante! Encuentra las herramientas para hacer crecer tu negocio en tu nuevo perfil del Marketplace.',
        title: 'Mejorar mi rendimiento',
      },
      introduction: {
        footerButton: 'Siguiente: Nivel de acceso',
        text: 'Hemos actualizado el perfil del Marketplace de Zelmo para darte <b>mejores herramientas para seguir tu rendimiento</b> en la plataforma. Ahora puedes ver las <b>actividades que influyen en tu nivel</b>, del que depende tu acceso a nuevos clientes.\n\nEn cada paso recibirás <b>consejos de nuestro equipo de expertos</b> para subir al siguiente nivel y <b>hacer crecer tu negocio de limpieza</b>.',
        title: 'Presentando el nuevo perfil del Marketplace',
      },
    },
  },
  cleanerPortfolioSection: {
    description:
      "Obtén más clientes al mostrar fotos que destaquen tus habilidades de limpieza de alquileres vacacionales. Añade hasta 6 fotos. No olvides que deben cumplir <a href='link'>nuestras normas</a>.",
    descriptionShort: 'Consigue más clientes con fotos que destaquen cómo limpias alquileres vacacionales.',
    title: 'Fotos de mi trabajo',
    addSinglePhoto: {
      title: 'Añadir una foto',
    },
    approvedPhotos: {
      deleteForMore: 'Límite de fotos alcanzado. Para subir más, elimina una de las actuales.',
      infoText: 'Visibles para posibles clientes',
      title: 'Fotos aprobadas',
      uploadLimit: 'Límite de fotos alcanzado. Puedes tener hasta 6 fotos en tu perfil.',
    },
    pendingReview: {
      infoText: 'Solicita los cambios para que nuestro equipo las revise',
      title: 'Fotos por revisar',
      uploadLimit: 'Límite de fotos alcanzado. Puedes subir hasta 6 fotos.',
    },
    addPhotosGeneric: {
      description: {
        one: 'Sube una foto para mostrar cómo quedó el lugar después de limpiarlo. Usa los controles para girarla si hace falta.',
        other:
          'Sube {{count}} fotos para mostrar cómo estaba el lugar antes y después de limpiarlo. Usa los controles para girarlas si hace falta.',
        zero: 'Sube {{count}} fotos para mostrar cómo estaba el lugar antes y después de limpiarlo. Usa los controles para girarlas si hace falta.',
      },
    },
  },
  removePhotoConfirmation: {
    description:
      'Al eliminar esta foto, dejará de aparecer en tu perfil del Marketplace. Podrás añadirla de nuevo más tarde, cuando nuestro equipo la apruebe.',
    title: '¿Seguro que quieres eliminar esta foto de tu perfil?',
  },
  removePhotoModal: {
    description: '¿Seguro que quieres eliminar esta foto?',
    title: 'Eliminar foto',
  },
  uploadBeforeAfterPicturesModal: {
    after: 'Después',
    before: 'Antes',
    description: 'Usa 2 fotos para mostrar cómo estaba el lugar antes y después de limpiarlo.',
    title: 'Fotos de antes/después',
  },
  uploadPhotoWarningModal: {
    acceptedPictures: 'Muestra tu experiencia de limpieza',
    infoBanner: 'Sube solo fotos de tu propio trabajo.',
    subtitle: 'Las fotos que no cumplan nuestras normas serán rechazadas.',
    title: 'Revisamos las fotos de tu trabajo',
    unacceptedPictures: 'Muestra datos de contacto',
  },
  profileScreen: {
    afterFinishing: 'Cuando termines tus proyectos, tus anfitriones dejarán sus comentarios aquí.',
    badges: 'Insignias',
    changePhoto: 'Cambiar foto',
    changesRequested:
      'Recibimos tu solicitud para actualizar: %{fields}. Nuestro equipo la revisará y, cuando la apruebe, los cambios aparecerán en tu perfil.',
    chooseLanguage: 'Elige un idioma',
    cleanerSince: 'Persona de limpieza desde',
    completedProjects: 'Proyectos terminados',
    dateFormat: 'MMM YYYY',
    editProfile: 'Editar perfil',
    filtersDidntMatch: 'Ninguna reseña coincide con tus filtros.',
    getMoreBadges: 'Obtener más insignias',
    getThisBadge: 'Obtener esta insignia',
    loadMoreReviews: 'Cargar más',
    noReviews: 'No tienes reseñas.',
    personalInfo: 'Información personal',
    pleaseReview: 'Revísalos e intenta de nuevo.',
    profileUpdated: '¡Tu perfil se ha actualizado!',
    rating: 'Valoración',
    review: 'Reseña',
    reviews: 'Reseñas',
  },
};
