import type { Texts } from '../texts';

export const offersAndInstantBids: Texts = {
  marketplaceOffers: {
    instantBids: {
      instantBid: 'Oferta Instantánea',
      card: {
        disabled: 'Deshabilitada',
        disabledDescription:
          'Actualmente, <b>no estás enviando</b> Ofertas Instantáneas. Las ofertas que fueron enviadas permanecerán activas a menos que tú las canceles.',
        enabled: 'Habilitadas',
        enabledDescription: 'Actualmente, <b>estás enviando</b> ofertas automáticas basadas en tus configuraciones.',
        instantBids: 'Ofertas Instantáneas',
        notEligible: 'No elegible',
      },
      tour: {
        introduction: {
          text: 'Ofertas Instantáneas es una nueva función, <b>solo disponible para nuestras mejores personas de limpieza</b>, que te permite <b>ofertar inmediatamente y automáticamente</b> cuando hay una nueva búsqueda en tu zona que coincida con tus configuraciones.',
        },
      },
    },
  },
  salesTax: {
    announcementDescription:
      "Tal y como lo exige tu estado, <b>Zelmo comenzará a recaudar el impuesto sobre ventas en tu nombre para todos los proyectos del mercado para los clientes nuevos y existentes a partir de {{date}}.</b>\n\n<b>Esto significa que ya no tendrás que recaudar y remitir tu propio impuesto sobre las ventas para los proyectos completados en el Marketplace de Zelmo después de {{date}}.</b>\n\n¿Todavía tienes preguntas sobre el impuesto sobre ventas? Ponte en contacto con <a href='openIntercom'>atención al cliente</a> para aclarar cualquier duda que aún tengas.",
  },
  warningBanner: {
    offersRemovedDueToServiceAreaChanges:
      '<b>Debido a cambios en tu zona geográfica</b>, algunas de las oportunidades anteriormente publicadas aquí han sido eliminadas.',
  },
  instantBidsAdditionalFees: {
    title: 'Tasas adicionales (opcional)',
    distance: {
      info: 'Sugerido: {{price}} {{currency}} a {{priceMax}} {{currencyMax}} por {{distanceUnit}}',
    },
    extraBathroom: {
      info: 'Sugerido: {{price}} {{currency}} a {{priceMax}} {{currencyMax}} por cada baño adicional',
    },
    extraBed: {
      info: 'Sugerido: {{price}} {{currency}} a {{priceMax}} {{currencyMax}} por cada cama adicional',
    },
  },
  instantBidsFees: {
    suggestedBidComponent1: 'Oferta sugerida: {{price}} {{currency}} a {{priceMax}} {{currencyMax}} por proyecto. ',
    subtitle: {
      one: 'La tarifa incluye 1 cama, artículos de limpieza y lavandería.',
      other: 'La tarifa incluye {{count}} camas, artículos de limpieza y lavandería.',
      zero: 'La tarifa incluye {{count}} camas, artículos de limpieza y lavandería.',
    },
  },
  instantBidsMainScreen: {
    title: 'Mi tarifa base de limpieza',
    tabs: {
      extras: 'Extras',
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
    card2: {
      bedrooms: {
        one: '1 dormitorio',
        other: '{{count}} dormitorios',
        zero: '0 monoambiente',
      },
    },
    changeTypeModal: {
      hourly: {
        text: 'Todas tus futuras Ofertas Instantáneas serán <b>por hora</b>. Tus ofertas <b>por proyecto</b> existentes se restablecerán. Esto no afectará a las ofertas que ya se hayan enviado.',
      },
      project: {
        text: 'Todas tus futuras Ofertas Instantáneas serán <b>por proyecto</b>. Tus ofertas <b>por hora</b> existentes se restablecerán. Esto no afectará a las ofertas que ya se hayan enviado.',
      },
    },
    successModal: {
      body: '<b>Enviaremos automáticamente una oferta por ti</b> cada vez que coincida una búsqueda en tu zona. Esto no afectará a las ofertas que ya se hayan enviado.',
    },
  },
  previewInstantBids: {
    cardLabels: {
      distance: '{{count}} {{distanceUnit}} x {{price}} {{currency}} c/u',
      extras: '{{count}} x {{price}} {{currency}} c/u',
      perHour: '{{count}} hs x {{price}} {{currency}} por hora',
    },
  },
  sendBidReinforcements: {
    step1: {
      paragraph2:
        'Mientras tanto, <b>¡sigue ofertando para asegurarte clientes!</b> En promedio, se necesitan entre 5 y 10 ofertas para que una oferta sea aceptada.',
    },
    step2: {
      paragraph1:
        '<b>Recibirás una notificación si tu oferta es aceptada.</b> Una vez que esto ocurra, te pondrás en contacto con el cliente para trabajar en proyectos recurrentes o específicos.',
    },
  },
};
