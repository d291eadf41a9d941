import type { Texts } from '../texts';

export const marketplaceFlow: Texts = {
  marketplaceFlow: {
    acceptedBids: 'Ofertas aceptadas',
    joinToBid: 'Únete al Marketplace para ofertar',
    offer: 'Oportunidad',
    offersAndBids: 'Oportunidades y ofertas',
    abreviations: {
      day: 'd.',
      hour: 'hr.',
      minute: 'min.',
    },
    bathroom: {
      one: 'baño',
      other: 'baños',
      zero: 'baños',
    },
    bedroom: {
      one: 'dormitorio',
      other: 'dormitorios',
      zero: 'dormitorios',
    },
    bidding: {
      bidNow: 'Ofertar ahora',
      feeTooltip: 'El cargo del 5 % incluye los costos de procesamiento de pagos.',
      iReceive: 'Yo recibo',
      okOpenInBrowser: 'OK, abrir en el navegador',
      openInBrowserQuestion: '¿Abrir en el navegador?',
      rejectedSuccessfully: '¡La oferta fue rechazada correctamente!',
      rejectOffer: 'Rechazar oportunidad',
      suggestedBidEstimations: 'Oferta sugerida {{bidMin}} {{currency}} a {{bidMax}} {{currency}} por proyecto.',
      missingRequirements: {
        background_check: 'Verificación de Antecedentes',
        covid_course_quiz: 'Cuestionario sobre COVID-19',
        photo_id: 'Documento de identidad',
        welcome_call: 'Llamada de bienvenida',
        onlyOneMissing: {
          background_check: {
            expired: {
              description:
                '<b>Verificación de Antecedentes vencida:</b> Debes pasar una verificación de antecedentes antes de poder ofertar en nuevas oportunidades del Marketplace. ',
            },
            initial_state: {
              description:
                '<b>Verificación de Antecedentes obligatoria:</b> Debes pasar una verificación de antecedentes antes de poder ofertar en nuevas oportunidades del Marketplace. ',
            },
            pending: {
              description:
                '<b>Verificación de Antecedentes pendiente:</b> Tu compra expirará el {{expiration_date}}. <b>Por favor, comprueba tu casilla de email,</b> ya que deberías haber recibido un <b>email de "Accurate Background".</b> Haz clic en el enlace del email y completa la información solicitada en su sitio web.',
            },
            purchase_expired: {
              description:
                '<b>Verificación de Antecedentes:</b> No enviaste tu información personal antes del vencimiento de tu postulación para la verificación de antecedentes, el {{expiration_date}}.',
            },
            rejected: {
              description:
                '<b>No aprobaste la verificación de antecedentes.</b> Nuestro equipo revisó tu perfil y lamentablemente no podemos aceptarte en nuestro Marketplace.',
            },
            renew: {
              description:
                '<b>Verificación de Antecedentes obligatoria:</b> Tu insignia vence el {{expiration_date}}. Luego de esa fecha deberás renovar tu verificación de antecedentes para poder ofertar en nuevas oportunidades del Marketplace.',
            },
          },
          covid_course_quiz: {
            initial_state: {
              description:
                '<b>Cuestionario obligatorio sobre COVID-19:</b> Debes completar el cuestionario sobre limpieza y seguridad (COVID-19) antes de poder ofertar en nuevas oportunidades del Marketplace. Te tomará 10 minutos y te ayudará a ti y a tus clientes a cuidarse.',
            },
          },
          payment_account: {
            initial_state: {
              description:
                '<b>Cuenta de pagos obligatoria:</b> Los pagos fueron inhabilitados en tu cuenta de Stripe. Por favor, contacta a Stripe para habilitar los pagos en tu cuenta. Una vez que tu cuenta sea arreglada, podrás ofertar nuevamente.',
            },
          },
          photo_id: {
            initial_state: {
              description:
                '<b>Documento de identidad obligatorio:</b> Debes subir una imagen de tu documento de identidad. No podrás ofertar en nuevas oportunidades del Marketplace hasta que hayas enviado tu identificación.',
            },
            pending: {
              description:
                '<b>Documento de identidad obligatorio:</b> Puedes seguir ofertando en nuevas oportunidades del Marketplace mientras nuestro equipo revisa tu identificación. Te responderemos pronto.',
            },
            rejected: {
              description:
                '<b>Documento de identidad obligatorio:</b> Tu identificación no fue aprobada por nuestro equipo. Por favor, sube un documento de identidad válido. No puedes ofertar en nueva oportunidades del Marketplace hasta que envíes tu identificación.',
            },
          },
          welcome_call: {
            initial_state: {
              description:
                '<b>Llamada de bienvenida obligatoria:</b> Debes agendar una llamada de bienvenida para poder ofertar en nuevas oportunidades del Marketplace.',
            },
            missed: {
              description:
                '<b>Llamada de bienvenida obligatoria:</b> No asististe tu llamada. Por favor, reprograma tu llamada de bienvenida. No puedes ofertar en nuevas oportunidades del Marketplace hasta que hagas la llamada.',
            },
            pending: {
              description:
                '<b>Llamada de bienvenida obligatoria:</b> Tu llamada de bienvenida está agendada para el {{expiration_date}} a la(s) {{time}}. ¡Por favor, utiliza el enlace de Google Meet para unirte!',
            },
            scheduled: {
              description:
                '<b>Llamada de bienvenida obligatoria:</b> Tu llamada de bienvenida está agendada para el {{expiration_date}} a la(s) {{time}}. ¡Por favor, utiliza el enlace de Google Meet para unirte!',
            },
          },
        },
      },
      priceErrors: {
        lowerThanMinimum: 'El precio no puede ser menor a {{minPrice}} {{currency}}.',
      },
    },
    details: {
      myBid: 'Mi oferta',
      newOffer: 'Nueva oportunidad',
    },
    distanceKm: {
      one: 'km de distancia',
      other: 'kms de distancia',
      zero: 'kms de distancia',
    },
    distanceMiles: {
      one: 'milla de distancia',
      other: 'millas de distancia',
      zero: 'millas de distancia',
    },
    joinMarketplaceCard: {
      cleaningProjectsCount: '1 200 000+',
      propertiesCount: '50 000+',
    },
    newOffers: {
      one: '1 nueva oportunidad',
      other: '%{count} nuevas oportunidades',
      zero: '%{count} nuevas oportunidades',
    },
    pendingBids: {
      one: '1 Oferta pendiente',
      other: '%{count} Ofertas pendientes',
      zero: '%{count} Ofertas pendientes',
    },
    projectsPerMonth: {
      one: '%{count} proyecto por mes',
      other: '%{count} proyectos por mes',
      zero: '%{count} proyectos por mes',
    },
    stripeBanner: {
      contactStripe: 'Contactar a Stripe',
    },
  },
};
