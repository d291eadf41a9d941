/*
 * Provides the Spanish texts that lead a cleaner through marketplace bidding: finding
 * opportunities, sending a first bid, having it accepted, and setting up bids that go out
 * automatically with base fees, extra fees, a client message and a preview. Sales tax and payment
 * account texts sit alongside. It is a static tree without logic, and many button labels name the
 * next step, so reordering a flow means rewording its buttons too. Figures such as the 48-hour
 * reply window, the 10 finished projects for eligibility and the 47 % message statistic are typed
 * into the sentences and do not follow any setting.
 */
import type { Texts } from '../texts';

/**
 * Some titles change slot with quantity: one uses hostName while other and zero use hostNames, so
 * a caller must supply the value its variant needs. Titles with two quantities use count1 and
 * count2, and separate propertySet entries cover singular and plural. Trailing spaces, as in
 * suggestedBidComponent1 and largeBedrooms, leave room for text placed after them. Strings contain
 * b tags, line breaks and link targets such as openIntercom, which must survive translation. In
 * the preview, count 12, unit km, price 2 and currency USD give "12 km x 2 USD c/u". By the
 * extraBathroom wording, a fee of 10 adds 5 for a half bathroom.
 */
export const offersAndInstantBids: Texts = {
  locationNumberVariable: 'Ubicación {{number}}',
  responseTimeAffectsAccess: 'Tu tiempo de respuesta influye en tu acceso a nuevos clientes.',
  acceptedBidSuccess: {
    multipleVersion: {
      title: '¡{{hostNames}} aceptaron tus ofertas!',
    },
    singleVersion: {
      paragraph1: 'Te avisaremos cuando tenga un proyecto para ti.',
      title: '¡{{hostName}} aceptó tu oferta y ya pueden trabajar juntos!',
    },
  },
  biddingFlowProjectAssist: {
    newOfferTip: 'Si aceptan tu oferta, podrás trabajar con el cliente en varios proyectos a lo largo del tiempo.',
    myBidTip: {
      step1: 'Tu precio se aplica a todos los proyectos con este cliente. Comprueba que cubra tu tiempo, los productos y el viaje.',
      step2: '¡Cuéntale qué te hace especial! Preséntate y describe tus servicios y tu experiencia limpiando alquileres vacacionales.',
    },
  },
  firstAcceptedBidWizard: {
    step1: {
      nextCta: 'Siguiente: Normas del Marketplace ',
      paragraph1: 'Si el anfitrión tiene proyectos disponibles para ti, te avisaremos para que los aceptes y los añadas a tu agenda.',
      title: {
        one: '¡Tu primera oferta fue aceptada! Ahora estás conectada/o con {{hostName}}.',
        other: '¡Tus primeras ofertas fueron aceptadas! Ahora estás conectada/o con {{hostNames}}.',
        zero: '¡Tus primeras ofertas fueron aceptadas! Ahora estás conectada/o con {{hostNames}}.',
      },
    },
    step2: {
      paragraph1:
        'Recuerda que no puedes trabajar con tus clientes fuera de la plataforma. Si lo haces, te eliminaremos del Marketplace y puedes recibir una multa de hasta {{price}} {{currency}}.',
      paragraph2: "Lee más en nuestros <a href='link'>Términos y Condiciones</a>.",
      title: 'Normas del Marketplace',
    },
  },
  marketplaceOffers: {
    marketplaceCarousel: {
      acceptProjects: {
        description:
          'Cada vez que tus clientes necesiten una limpieza, recibirás un pedido. Acepta tantos proyectos como quepan en tu agenda.',
        subtitle: 'Cuando los clientes acepten tu oferta, empezarás a recibir pedidos de limpieza automáticamente',
        title: 'Acepta los proyectos que encajen en tu agenda',
      },
      applyToMarketplace: {
        description: 'Describe tu experiencia de limpieza y la zona donde quieres trabajar para crear tu perfil del Marketplace.',
        subtitle: 'Únete a nuestro Marketplace en minutos. ¡Registrarte en Zelmo es totalmente gratis!',
        title: 'Postúlate al Marketplace y crea tu perfil',
      },
      bidOnWork: {
        description:
          'Usa nuestra aplicación móvil para ver nuevas oportunidades de trabajo. ¡Oferta en todas las que quieras y fija tu propio precio!',
        subtitle: 'Recibe avisos de nuevas oportunidades y oferta desde tu móvil',
        title: 'Oferta en oportunidades de trabajo y fija tus precios',
      },
      getPaid: {
        description: 'Cuando termines un proyecto de limpieza, el pago llegará directamente a tu cuenta bancaria.',
        subtitle: 'Llega a tiempo, haz un gran trabajo y cobra',
        title: 'Cobra después de cada proyecto',
      },
      growYourBusiness: {
        description:
          'Las personas de limpieza del Marketplace de Zelmo han terminado miles de proyectos de limpieza, con su propia tarifa y su propio horario',
        subtitle: 'Encuentra clientes de alquileres vacacionales que buscan personas de limpieza en tu zona',
        title: 'Haz crecer tu negocio con el Marketplace de Zelmo',
      },
    },
    instantBids: {
      instantBid: 'Oferta Instantánea',
      notAffect: 'Esto no afectará a las ofertas que ya se hayan enviado.',
      card: {
        bidSent: '¡Oferta enviada!',
        bidsSentAutomatically: 'Ofertas enviadas automáticamente',
        buttonEnabled: 'Gestionar Ofertas Instantáneas',
        buttonNotEligible: 'Ver mi perfil',
        disabled: 'Deshabilitada',
        disabledDescription:
          'Actualmente, <b>no estás enviando</b> Ofertas Instantáneas. Las ofertas que fueron enviadas permanecerán activas a menos que tú las canceles.',
        enabled: 'Habilitadas',
        enabledDescription: 'Actualmente, <b>estás enviando</b> ofertas automáticas basadas en tus configuraciones.',
        instantBids: 'Ofertas Instantáneas',
        manageInstantBids: 'Gestionar Ofertas Instantáneas',
        notEligible: 'No elegible',
        notEligibleDescription:
          'Para usar las Ofertas Instantáneas necesitas el acceso estándar y haber terminado 10 proyectos del Marketplace.',
        nowEligible: '¡Ya puedes usar las Ofertas Instantáneas!',
        saveTemplate: 'Guardar plantilla',
        setUpInstantBids: 'Configurar Ofertas Instantáneas',
      },
      tour: {
        backToMarketplace: 'Volver al Marketplace',
        benefits: {
          buttonText: 'Siguiente: Enviar Ofertas Instantáneas',
          text: '<b>Comodidad</b>: Oferta en nuevos trabajos más rápido y a cualquier hora, sin tener que responder manualmente a cada oportunidad.\n\n<b>Más posibilidades de conseguir trabajo</b>: Los clientes verán tu oferta enseguida y tendrás más posibilidades de conseguir trabajo.\n\n<b>Reputación</b>: Las Ofertas Instantáneas mejoran tu índice de respuesta, lo que puede mejorar tu reputación y permitirte acceder antes a las búsquedas de los clientes.',
          title: 'Ventajas de las Ofertas Instantáneas',
        },
        introduction: {
          buttonText: 'Siguiente: Ventajas de las Ofertas Instantáneas',
          text: 'Ofertas Instantáneas es una nueva función, <b>solo disponible para nuestras mejores personas de limpieza</b>, que te permite <b>ofertar inmediatamente y automáticamente</b> cuando hay una nueva búsqueda en tu zona que coincida con tus configuraciones.',
          title: 'Presentando las Ofertas Instantáneas',
        },
        sendingInstantBids: {
          buttonText: 'Configurar Ofertas Instantáneas',
          text: 'Cuando tus Ofertas Instantáneas estén configuradas, <b>enviaremos automáticamente una oferta por ti cada vez que coincida una búsqueda en tu zona</b>. Las Ofertas Instantáneas se marcan con un rayo morado en la página de oportunidades del Marketplace. Escribe a tus clientes para presentarte y responder a sus preguntas. Cuando acepten tus ofertas, revisa la página de pedidos para ver el trabajo de tus nuevos clientes.',
          title: 'Enviar Ofertas Instantáneas',
        },
      },
      tourBenefits: {
        chances: {
          body: 'Los clientes verán tu oferta enseguida y tendrás más posibilidades de conseguir trabajo.',
          title: 'Más posibilidades de conseguir trabajo',
        },
        convenience: {
          body: 'Oferta en nuevos trabajos más rápido y a cualquier hora, sin responder manualmente a cada oportunidad.',
          title: 'Comodidad',
        },
        reputation: {
          body: 'Mejoran tu índice de respuesta y te permiten acceder antes a las búsquedas de los clientes.',
          title: 'Reputación',
        },
      },
    },
  },
  offerNotFoundModal: {
    text: 'La oportunidad que buscas ya no está disponible. Vuelve más tarde para ver nuevas oportunidades.',
    title: 'Oportunidad no encontrada',
  },
  projectsAvailableScreen: {
    mainButton: 'Revisar proyectos',
    secondaryButton: 'Más tarde',
    text: 'Acepta los proyectos que encajen en tu agenda.',
    title: {
      one: '¡{{hostName}} tiene proyectos disponibles!',
      other: '¡{{hostNames}} tienen proyectos disponibles!',
      zero: '¡{{hostNames}} tienen proyectos disponibles!',
    },
  },
  salesTax: {
    announcementDescription:
      "Tal y como lo exige tu estado, <b>Zelmo comenzará a recaudar el impuesto sobre ventas en tu nombre para todos los proyectos del mercado para los clientes nuevos y existentes a partir de {{date}}.</b>\n\n<b>Esto significa que ya no tendrás que recaudar y remitir tu propio impuesto sobre las ventas para los proyectos completados en el Marketplace de Zelmo después de {{date}}.</b>\n\n¿Todavía tienes preguntas sobre el impuesto sobre ventas? Ponte en contacto con <a href='openIntercom'>atención al cliente</a> para aclarar cualquier duda que aún tengas.",
    collectedOnYourBehalf: 'Recaudado en tu nombre - {{state}}',
    netAfterSalesTax: 'Neto después del impuesto sobre ventas',
    netAfterTax: 'Neto después de impuestos',
    platformFee: 'Cargo de la plataforma',
    salesTax: 'Impuesto sobre ventas - {{state}} {{stateFeePercentage}}%',
    salesTaxCollected: 'Impuesto sobre ventas recaudado - {{state}} {{percentage}}%',
    salesTaxHasAlready: 'El impuesto sobre ventas de este importe ya se ha pagado en tu nombre.',
  },
  stripeExpressUpdateModal: {
    text: 'Debes actualizar tu cuenta de pagos para ofertar en nuevas oportunidades del Marketplace.',
  },
  warningBanner: {
    offersRemovedDueToServiceAreaChanges:
      '<b>Debido a cambios en tu zona geográfica</b>, algunas de las oportunidades anteriormente publicadas aquí han sido eliminadas.',
  },
  instantBidsAdditionalFees: {
    messageCustomerCta: 'Siguiente: Mensaje para el cliente',
    subtitle: 'Estas tasas se sumarán en tus ofertas a tu tarifa base de limpieza.',
    title: 'Tasas adicionales (opcional)',
    distance: {
      info: 'Sugerido: {{price}} {{currency}} a {{priceMax}} {{currencyMax}} por {{distanceUnit}}',
      label: 'Por {{distanceUnit}}',
      subtitle:
        'Se suma a tus Ofertas Instantáneas según la distancia entre tu dirección de trabajo y la unidad (por {{distanceUnit}}, solo ida)',
      title: 'Distancia',
    },
    extraBathroom: {
      info: 'Sugerido: {{price}} {{currency}} a {{priceMax}} {{currencyMax}} por cada baño adicional',
      label: 'Cada baño adicional',
      subtitle:
        'Solo se suma a tus Ofertas Instantáneas si la unidad tiene más baños que los de tu Oferta Instantánea base (medio baño adicional suma la mitad de tu tasa).',
      title: 'Baño adicional',
    },
    extraBed: {
      info: 'Sugerido: {{price}} {{currency}} a {{priceMax}} {{currencyMax}} por cada cama adicional',
      label: 'Cada cama adicional',
      subtitle: 'Solo se suma a tus Ofertas Instantáneas si la unidad tiene más de 1 cama por dormitorio.',
      title: 'Cama adicional',
    },
  },
  instantBidsFees: {
    additionalFeesCta: 'Siguiente: Tasas adicionales',
    suggestedBidComponent1: 'Oferta sugerida: {{price}} {{currency}} a {{priceMax}} {{currencyMax}} por proyecto. ',
    suggestedBidComponent2: 'Según las ofertas ganadoras en tu zona.',
    propertySet1: {
      title: 'Estudio con {{count}} baño',
    },
    propertySet2: {
      title: '{{count1}} dormitorio con {{count2}} baño',
    },
    propertySet3: {
      title: '{{count1}} dormitorios con {{count2}} baño',
    },
    propertySet4: {
      title: '{{count1}} dormitorios con {{count2}} baños',
    },
    subtitle: {
      one: 'La tarifa incluye 1 cama, artículos de limpieza y lavandería.',
      other: 'La tarifa incluye {{count}} camas, artículos de limpieza y lavandería.',
      zero: 'La tarifa incluye {{count}} camas, artículos de limpieza y lavandería.',
    },
  },
  instantBidsMainScreen: {
    editCta: 'Editar Ofertas Instantáneas',
    title: 'Mi tarifa base de limpieza',
    unit: 'Unidad',
    feesCard: {
      distance: 'Por {{distanceUnit}}, solo ida',
      empty: 'No tienes tasas adicionales.',
      extraBathroom: 'Cada baño adicional',
      extraBed: 'Cada cama adicional',
      title: 'Tasas adicionales',
    },
    messageCard: {
      empty: 'Actualmente no envías ningún mensaje al cliente con tus Ofertas Instantáneas.',
      title: 'Mi mensaje para los clientes',
    },
    tabs: {
      baseFees: 'Tarifas base',
      extras: 'Extras',
    },
  },
  instantBidsMessage: {
    previewCta: 'Vista previa',
  },
  instantBidsOnboarding: {
    cta: {
      firstTime: 'Empezar con las ofertas instantáneas',
    },
  },
  instantBidsPreview: {
    largeBedrooms: {
      one: '{{count}} dormitorio grande ',
      other: '{{count}} dormitorios grandes ',
      zero: '{{count}} dormitorios grandes ',
    },
    standardBedrooms: {
      one: '{{count}} dormitorio estándar ',
      other: '{{count}} dormitorios estándar ',
      zero: '{{count}} dormitorios estándar ',
    },
  },
  instantBidsSettings: {
    card1: {
      body: 'Elige si quieres ofertar un precio fijo por proyecto o por hora',
      hourly: 'Por hora',
      project: 'Por proyecto',
      title: 'Tipo de oferta',
    },
    card2: {
      body: 'Fija tu precio por la limpieza, los productos y la lavandería.',
      feeInfoLink: 'Tu oferta incluye el tiempo de limpieza, la lavandería y los productos.',
      feeTitle: 'Tarifa de limpieza',
      notBidding: 'Sin ofertar',
      recieveTitle: 'Yo recibiré',
      suggestInfoLink: 'Según las ofertas ganadoras en tu zona (limpieza y lavandería incluidas).',
      title: 'Precios',
      bedrooms: {
        one: '1 dormitorio',
        other: '{{count}} dormitorios',
        zero: '0 monoambiente',
      },
    },
    card3: {
      saveButton: 'Guardar Ofertas Instantáneas',
      title: 'Mensaje para el cliente (opcional)',
    },
    changeTypeModal: {
      title: 'Cambiar tipo de oferta',
      hourly: {
        button: 'Crear ofertas por hora',
        text: 'Todas tus futuras Ofertas Instantáneas serán <b>por hora</b>. Tus ofertas <b>por proyecto</b> existentes se restablecerán. Esto no afectará a las ofertas que ya se hayan enviado.',
      },
      project: {
        button: 'Crear ofertas por proyecto',
        text: 'Todas tus futuras Ofertas Instantáneas serán <b>por proyecto</b>. Tus ofertas <b>por hora</b> existentes se restablecerán. Esto no afectará a las ofertas que ya se hayan enviado.',
      },
    },
    errorModal: {
      body: 'Ingresa un precio válido e intenta de nuevo.',
      title: 'No se pueden guardar tus Ofertas Instantáneas',
    },
    successModal: {
      body: '<b>Enviaremos automáticamente una oferta por ti</b> cada vez que coincida una búsqueda en tu zona. Esto no afectará a las ofertas que ya se hayan enviado.',
      title: '¡Tus Ofertas Instantáneas están configuradas!',
    },
  },
  instantBidsTips: {
    step1: {
      title: 'Consejos para conseguir más trabajo con las Ofertas Instantáneas',
    },
    step2: {
      body: 'Añade un mensaje personalizado para que tus ofertas sean más atractivas.',
      title: 'Añade un mensaje',
    },
    step3: {
      body: 'Las ofertas sugeridas se basan en las ofertas ganadoras de tu zona.',
      title: 'Consulta las ofertas sugeridas',
    },
    step4: {
      body: 'Las camas y los baños adicionales llevan más tiempo. Añade una tasa por ellos.',
      title: 'Cobra por las unidades más grandes',
    },
    step5: {
      body: 'Añade una tasa por la distancia para que los viajes largos merezcan la pena.',
      title: 'Incluye el viaje',
    },
    step6: {
      body: 'Mira la vista previa antes de guardar. Tus clientes verán el mismo precio.',
      title: 'Revisa tus ofertas',
    },
  },
  instantBidsType: {
    baseFeesCta: 'Siguiente: Configura tus tarifas base',
    recommendedTag: 'Recomendado',
    title: '¿Ofertar por proyecto o por hora?',
    baseCleaning: {
      description:
        'Estas tarifas son para unidades estándar con 1 cama por dormitorio. Puedes incluir tasas adicionales en el siguiente paso. ',
      title: 'Configura tus tarifas base de limpieza',
    },
    leavingDialog: {
      cancelCta: 'Cancelar mis cambios',
      continueCta: 'Seguir con las Ofertas Instantáneas',
      description: 'Si quieres conservar tus cambios, guárdalos antes de salir.',
      title: '¿Salir sin guardar?',
    },
    messageOptional: {
      description:
        'Añade un mensaje personalizado para que tus ofertas sean más atractivas. Las ofertas con mensaje tienen un 47 % más de probabilidades de ser aceptadas.',
    },
  },
  previewInstantBids: {
    subtitle:
      'Mira cómo quedan tus ofertas instantáneas en los ejemplos de abajo. Tus ofertas reales se calcularán según el tamaño de la unidad, el número de camas y baños, y la distancia de cada cliente.',
    title: 'Vista previa de tu configuración',
    cardLabels: {
      cleaningFee: 'Tarifa de limpieza:',
      distance: '{{count}} {{distanceUnit}} x {{price}} {{currency}} c/u',
      distanceTitle: 'Distancia:',
      extraBathroom: 'Baños adicionales:',
      extraBeds: 'Camas adicionales:',
      extras: '{{count}} x {{price}} {{currency}} c/u',
      perCleaning: 'Por limpieza (estimado)',
      perHour: '{{count}} hs x {{price}} {{currency}} por hora',
    },
  },
  sendBidReinforcements: {
    step1: {
      nextCta: 'Siguiente: Conexión con el cliente',
      paragraph1: 'Tu oferta fue enviada al anfitrión, que tiene 48 horas para aceptarla.',
      paragraph2:
        'Mientras tanto, <b>¡sigue ofertando para asegurarte clientes!</b> En promedio, se necesitan entre 5 y 10 ofertas para que una oferta sea aceptada.',
      title: '¡Felicitaciones! Tu primera oferta ha sido enviada',
    },
    step2: {
      paragraph1:
        '<b>Recibirás una notificación si tu oferta es aceptada.</b> Una vez que esto ocurra, te pondrás en contacto con el cliente para trabajar en proyectos recurrentes o específicos.',
      reviewCta: 'Ver más oportunidades',
      title: 'Un cliente, muchos proyectos',
    },
    successScreen: {
      paragraph1: 'Tu oferta fue enviada al anfitrión. Te avisaremos si la acepta.',
    },
  },
};
