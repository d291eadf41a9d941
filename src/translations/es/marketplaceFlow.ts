/*
 * Supplies the Spanish wording for a marketplace where cleaners receive opportunities, bid on them
 * and follow the result. It is a single nested constant under one root key, with branches for
 * bidding, what follows a sent bid, bid details, empty lists and rejection. Several branches are
 * lookup tables rather than screens: one/other/zero groups are chosen by a number, and
 * onlyOneMissing is chosen by a requirement and then its state. Two placeholder styles coexist,
 * double braces for named values and %{count} in some counted groups, and each has to keep its own
 * syntax because the braces and the percent form are not interchangeable text.
 */
import type { Texts } from '../texts';

/**
 * In every one/other/zero group zero repeats other, so 0 gives "0 nuevas oportunidades" and 3
 * gives "3 nuevas oportunidades"; edit the two together. pricePer uses the same keys to pick a
 * rate, one for hourly and other for per project, and rejectModal.other is simply a reason. Under
 * onlyOneMissing, background_check.rejected and photo_id.pending have no buttonLabel, so a reader
 * must allow for its absence, and in welcome_call expiration_date carries the appointment day. The
 * 5 % fee and the 48-hour limit each appear in two strings that must agree. Fragments such as
 * text1 and text2 join into one sentence, hence the lowercase starts.
 */
export const marketplaceFlow: Texts = {
  marketplaceFlow: {
    acceptedBids: 'Ofertas aceptadas',
    applicationTab: 'Postulación',
    bid: 'Oferta',
    customerNoLongerAvailable: 'El cliente ya no está disponible',
    dateFormat: 'dddd, D [de] MMM',
    host: 'Anfitrión',
    hour: 'hora',
    howTheMarketplaceWorks: 'Cómo funciona el Marketplace de Zelmo',
    joinToBid: 'Únete al Marketplace para ofertar',
    noPendingOffers: 'No tienes oportunidades pendientes.',
    offer: 'Oportunidad',
    offersAndBids: 'Oportunidades y ofertas',
    offersTab: 'Oportunidades',
    ohHello: '¡Hola!',
    project: 'fija',
    reject: 'Rechazar',
    requested: 'Solicitado',
    sendMessageToHost: 'Envía un mensaje al anfitrión',
    waitingResponse: 'Esperando respuesta',
    whyInvitingYourExistingCustomers: 'Por qué invitar a tus clientes actuales',
    abreviations: {
      day: 'd.',
      hour: 'hr.',
      minute: 'min.',
      second: 'seg.',
    },
    application: {
      applyNow: 'Postularme ahora',
      matchNewCustomers:
        'Zelmo puede conectarte con nuevos clientes. Postúlate hoy mismo, porque solo aceptamos a unas pocas personas de limpieza por ciudad.',
      smallFee: 'Solo cobramos un pequeño cargo de plataforma del 5 % por proyecto.',
      brindlecoveMarketplace: 'Marketplace de Zelmo',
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
      addAMessage:
        'Añade un mensaje para que tu oferta sea más atractiva. Las ofertas con mensaje tienen un 47 % más de probabilidades de ser aceptadas.',
      adjustBid: 'Ajustar oferta',
      areYouSureCancel:
        '¿Seguro que quieres cancelar tu oferta? \n\nEsta acción no se puede deshacer y no podrás volver a ofertar en esta oportunidad ni conversar con este posible cliente.',
      areYouSureReject:
        '¿Seguro que quieres rechazar esta oportunidad? \n\nEsta acción no se puede deshacer y no podrás volver a ofertar en esta oportunidad.',
      basedOn: 'Según las ofertas ganadoras en oportunidades similares de esta zona.',
      basedOnNumberOfProjects: 'Según el número de proyectos por mes que estima el anfitrión.',
      bidding: 'Ofertando',
      bidNow: 'Ofertar ahora',
      bidSuccess: '¡Tu oferta ha sido enviada!',
      cancelBid: 'Cancelar oferta',
      canceledSuccessfully: '¡Oferta cancelada correctamente!',
      doNotIncludePhone:
        'No incluyas tu número de teléfono, email, apellido ni el nombre de tu negocio. Nuestro equipo revisa todos los mensajes.',
      enterYourBidToSee: 'Ingresa tu oferta para ver el valor estimado de esta oportunidad',
      feeTooltip: 'El cargo del 5 % incluye los costos de procesamiento de pagos.',
      flatRate: 'Tarifa fija',
      hourlyRate: 'Tarifa por hora',
      iBid: 'Yo oferto',
      introduceYourself: 'Preséntate al anfitrión',
      iReceive: 'Yo recibo',
      leaveMessageToCustomer: 'Déjale un mensaje al anfitrión',
      message: 'Mensaje',
      messageToCustomer: 'Mensaje para el anfitrión',
      nextStepMessageToHostButton: 'Siguiente: Mensaje para el anfitrión',
      okOpenInBrowser: 'OK, abrir en el navegador',
      openInBrowserQuestion: '¿Abrir en el navegador?',
      projectWillPay: 'Este proyecto te pagará',
      reject: 'Rechazar',
      rejectedSuccessfully: '¡La oferta fue rechazada correctamente!',
      rejectOffer: 'Rechazar oportunidad',
      revenuePerMonth: 'Ingresos por mes',
      saveForFutureBids: 'Guardar este texto para futuras ofertas',
      sendBid: 'Enviar oferta',
      suggestedBid: 'Oferta sugerida',
      suggestedBidEstimations: 'Oferta sugerida {{bidMin}} {{currency}} a {{bidMax}} {{currency}} por proyecto.',
      congratsModal: {
        description: 'Tu oferta ha sido enviada. Te avisaremos cuando el cliente responda.',
        title: '¡Felicitaciones!',
      },
      fixStripe: {
        contactStripe:
          'Ponte en contacto directamente con Stripe para habilitar los pagos en tu cuenta. Cuando tu cuenta esté arreglada, podrás volver a ofertar.',
        detectedPaymentsDisabled: 'Hemos detectado que los pagos están inhabilitados en tu cuenta de Stripe.',
        detectedPaymentsDisabled1: 'Hemos detectado que los pagos están inhabilitados en tu cuenta de Stripe.',
        detectedPaymentsDisabled2: 'Ponte en contacto directamente con Stripe para habilitar los pagos en tu cuenta:',
        detectedPaymentsDisabled3: 'Cuando tu cuenta esté arreglada, podrás volver a ofertar.',
        stripeLink: 'https://support.stripe.com/contact',
      },
      lostBidTips: {
        adjustYourPrice: 'Ajusta tu precio.',
        bidFaster: 'Oferta más rápido.',
        byWorking: 'trabajando con tus clientes actuales en Zelmo.',
        compare: 'Compara tu oferta con la ganadora y ajústala si hace falta.',
        customersPrefer: 'Los clientes prefieren personas de limpieza con seguro, licencia y fianza.',
        getBadges: 'Obtén insignias',
        increaseProjectsCompleted: 'Aumenta tu número de proyectos terminados',
        inviteCustomers: 'Invita a tus clientes actuales',
        makeSurePush: 'Comprueba que tienes las notificaciones push habilitadas en tu móvil para ofertar antes.',
        noFeesCharged: 'Sin cargos en los proyectos de tus clientes actuales.',
        title: 'Consejos para conseguir más trabajo',
      },
      missingRequirements: {
        background_check: 'Verificación de Antecedentes',
        covid_course_quiz: 'Cuestionario sobre COVID-19',
        mandatoryMarketplaceRequirements: 'Requisitos obligatorios del Marketplace',
        mandatoryRequirementsPending: 'Requisitos obligatorios pendientes',
        photo_id: 'Documento de identidad',
        toBidOnOffers: 'Para ofertar en nuevas oportunidades del Marketplace, debes completar lo siguiente: {{requirements}}.',
        viewDetails: 'Ver detalles',
        welcome_call: 'Llamada de bienvenida',
        youFinishedAllRequirements: 'Has completado todos los requisitos obligatorios y ya puedes volver a ofertar.',
        onlyOneMissing: {
          background_check: {
            expired: {
              buttonLabel: 'Obtener insignia de antecedentes',
              description:
                '<b>Verificación de Antecedentes vencida:</b> Debes pasar una verificación de antecedentes antes de poder ofertar en nuevas oportunidades del Marketplace. ',
            },
            initial_state: {
              buttonLabel: 'Obtener insignia de antecedentes',
              description:
                '<b>Verificación de Antecedentes obligatoria:</b> Debes pasar una verificación de antecedentes antes de poder ofertar en nuevas oportunidades del Marketplace. ',
            },
            pending: {
              buttonLabel: 'Ver insignia de antecedentes',
              description:
                '<b>Verificación de Antecedentes pendiente:</b> Tu compra expirará el {{expiration_date}}. <b>Por favor, comprueba tu casilla de email,</b> ya que deberías haber recibido un <b>email de "Accurate Background".</b> Haz clic en el enlace del email y completa la información solicitada en su sitio web.',
            },
            purchase_expired: {
              buttonLabel: 'Obtener mi insignia',
              description:
                '<b>Verificación de Antecedentes:</b> No enviaste tu información personal antes del vencimiento de tu postulación para la verificación de antecedentes, el {{expiration_date}}.',
            },
            rejected: {
              description:
                '<b>No aprobaste la verificación de antecedentes.</b> Nuestro equipo revisó tu perfil y lamentablemente no podemos aceptarte en nuestro Marketplace.',
            },
            renew: {
              buttonLabel: 'Renovar insignia de antecedentes',
              description:
                '<b>Verificación de Antecedentes obligatoria:</b> Tu insignia vence el {{expiration_date}}. Luego de esa fecha deberás renovar tu verificación de antecedentes para poder ofertar en nuevas oportunidades del Marketplace.',
            },
          },
          covid_course_quiz: {
            initial_state: {
              buttonLabel: 'Hacer el cuestionario',
              description:
                '<b>Cuestionario obligatorio sobre COVID-19:</b> Debes completar el cuestionario sobre limpieza y seguridad (COVID-19) antes de poder ofertar en nuevas oportunidades del Marketplace. Te tomará 10 minutos y te ayudará a ti y a tus clientes a cuidarse.',
            },
          },
          payment_account: {
            initial_state: {
              buttonLabel: 'Contactar a Stripe',
              description:
                '<b>Cuenta de pagos obligatoria:</b> Los pagos fueron inhabilitados en tu cuenta de Stripe. Por favor, contacta a Stripe para habilitar los pagos en tu cuenta. Una vez que tu cuenta sea arreglada, podrás ofertar nuevamente.',
            },
          },
          photo_id: {
            initial_state: {
              buttonLabel: 'Subir mi documento de identidad',
              description:
                '<b>Documento de identidad obligatorio:</b> Debes subir una imagen de tu documento de identidad. No podrás ofertar en nuevas oportunidades del Marketplace hasta que hayas enviado tu identificación.',
            },
            pending: {
              description:
                '<b>Documento de identidad obligatorio:</b> Puedes seguir ofertando en nuevas oportunidades del Marketplace mientras nuestro equipo revisa tu identificación. Te responderemos pronto.',
            },
            rejected: {
              buttonLabel: 'Revisar mi documento de identidad',
              description:
                '<b>Documento de identidad obligatorio:</b> Tu identificación no fue aprobada por nuestro equipo. Por favor, sube un documento de identidad válido. No puedes ofertar en nueva oportunidades del Marketplace hasta que envíes tu identificación.',
            },
          },
          welcome_call: {
            initial_state: {
              buttonLabel: 'Agendar mi llamada',
              description:
                '<b>Llamada de bienvenida obligatoria:</b> Debes agendar una llamada de bienvenida para poder ofertar en nuevas oportunidades del Marketplace.',
            },
            missed: {
              buttonLabel: 'Reprogramar mi llamada',
              description:
                '<b>Llamada de bienvenida obligatoria:</b> No asististe tu llamada. Por favor, reprograma tu llamada de bienvenida. No puedes ofertar en nuevas oportunidades del Marketplace hasta que hagas la llamada.',
            },
            pending: {
              buttonLabel: 'Reprogramar mi llamada',
              description:
                '<b>Llamada de bienvenida obligatoria:</b> Tu llamada de bienvenida está agendada para el {{expiration_date}} a la(s) {{time}}. ¡Por favor, utiliza el enlace de Google Meet para unirte!',
            },
            scheduled: {
              buttonLabel: 'Reprogramar mi llamada',
              description:
                '<b>Llamada de bienvenida obligatoria:</b> Tu llamada de bienvenida está agendada para el {{expiration_date}} a la(s) {{time}}. ¡Por favor, utiliza el enlace de Google Meet para unirte!',
            },
          },
        },
      },
      priceErrors: {
        invalid: 'Precio no válido.',
        lowerThanMinimum: 'El precio no puede ser menor a {{minPrice}} {{currency}}.',
        required: 'El precio es obligatorio.',
        sameAsCurrent: 'Este ya es tu precio actual en esta propiedad',
      },
      pricePer: {
        one: 'Precio (obligatorio) por hora',
        other: 'Precio (obligatorio) por proyecto',
        zero: 'Precio (obligatorio) por proyecto',
      },
      tips: {
        badges: {
          description: 'Las insignias demuestran a tus clientes que pueden confiarte sus casas.',
          getYourBadges: '¡Obtén tus insignias ahora!',
          title: 'Las personas de limpieza con insignias ganan más ofertas y a mejores precios.',
        },
        completedProjects: {
          inviteYourCustomers: 'Invita a tus clientes',
          text1: 'Aumenta tu número de proyectos terminados',
          text2: 'trabajando con tus clientes actuales en Zelmo.',
          text3: 'Sin cargos',
          text4: 'en los proyectos de tus clientes actuales.',
          title: 'Las personas de limpieza con más proyectos terminados ganan más ofertas.',
        },
      },
      uploadId: {
        description:
          'Desde el 15 de noviembre de 2018, solo las personas de limpieza con un documento de identidad verificado pueden ofertar en nuevos proyectos. Puedes subir el tuyo en menos de 30 segundos y seguir ofertando de inmediato mientras lo verificamos.',
      },
    },
    bidSent: {
      event1: 'El cliente recibe tu oferta.',
      event2: 'Tiene 48 horas para aceptarla.',
      event3: 'Puede enviarte un mensaje si tiene preguntas.',
      event4: 'Te avisamos en cuanto acepte tu oferta.',
      event5: 'Empiezas a recibir los pedidos del cliente.',
      event6: 'Una vez aceptada tu oferta, todos los pagos deben hacerse a través de Zelmo.',
      whatsNext: '¿Qué sigue?',
      yourBidWasSent: '¡Tu oferta ha sido enviada!',
    },
    details: {
      acceptedBid: 'Oferta aceptada',
      bidDetails: 'Detalles de la oferta',
      bidFor: 'Oferta para {{name}}',
      customerHas48H: 'El cliente tiene 48 horas para aceptar la oferta antes de que venza',
      customerSince: 'Cliente desde: {{date}}',
      description: 'Descripción',
      estimatedProjectTime: 'Duración estimada del proyecto:',
      expiredBid: 'Oferta vencida',
      frequency: 'Frecuencia: {{times}} por mes',
      iReceive: 'Yo recibo',
      isNowYourCustomer: '{{name}} ya es tu cliente. Lo encontrarás en',
      joinOurMarketplace: 'Únete a nuestro Marketplace',
      laundry: 'Lavandería:',
      location: 'Ubicación:',
      lostBid: 'Oferta perdida',
      myBid: 'Mi oferta',
      myCustomers: 'Mis clientes',
      myMessageToTheCustomer: 'Mi mensaje para el cliente',
      newCustomerIn: 'Nuevo cliente en {{address}}',
      newOffer: 'Nueva oportunidad',
      noBadges: 'Sin insignias',
      notesFromCustomer: 'Notas del cliente:',
      notProvided: 'No los pone el anfitrión',
      notRequired: 'No tienes que lavar ni secar sábanas y toallas',
      offerDetails: 'Detalles de la oportunidad',
      projectsCompleted: 'Proyectos terminados',
      provided: 'Los pone el anfitrión',
      required: 'Tienes que lavar y secar sábanas y toallas',
      since: 'Desde',
      supplies: 'Productos de limpieza:',
      timeToBid: 'Tiempo en ofertar',
      unitSize: 'Tamaño de la unidad',
      winningBid: 'Oferta ganadora:',
      youDontHaveAnyBadges: 'No tienes insignias.',
      status: {
        accepted: 'Aceptada',
        expired: 'Vencida',
        lost: 'Perdida',
      },
    },
    distance: {
      one: 'milla de distancia',
      other: 'millas de distancia',
      zero: 'millas de distancia',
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
    firstUse: {
      didYouKnow: '¿sabías que Zelmo puede presentarte a nuevos clientes?',
      hey: 'Oye,',
    },
    hourToken: {
      one: 'hora',
      other: 'horas',
      zero: 'horas',
    },
    invitingModal: {
      centralizeScheduling: 'Todos tus proyectos en una sola agenda.',
      freeToWork: 'Trabajar con tus clientes actuales es gratis.',
      moreProjects: 'Cuantos más proyectos termines, más ofertas ganarás.',
      whyShouldYouInvite: '¿Por qué invitar a tus clientes actuales?',
    },
    joinMarketplaceCard: {
      cleaningProjectsCompleted: 'Proyectos de limpieza terminados',
      cleaningProjectsCount: '1 200 000+',
      growBusiness: 'Haz crecer tu negocio de limpieza con el Marketplace de Zelmo.',
      ourMarketplaceHelpsYou:
        'Nuestro Marketplace te ayuda a encontrar nuevos propietarios de alquileres vacacionales en tu zona. Tú fijas tus precios y organizas tu agenda.',
      propertiesCount: '50 000+',
      vacationRentalProperties: 'Alquileres vacacionales',
    },
    listingEmptyStates: {
      accepted: {
        hereAreSomeTips: 'Aquí tienes algunos consejos para conseguir más trabajo:',
        title: 'No tienes ofertas aceptadas.',
      },
      offersAndBids: {
        description: 'Te avisaremos en cuanto recibamos una. Mientras tanto, aquí tienes algunos consejos:',
        title: 'No hay nuevas oportunidades de clientes en tu zona.',
      },
    },
    minuteToken: {
      one: 'minuto',
      other: 'minutos',
      zero: 'minutos',
    },
    newOffers: {
      one: '1 nueva oportunidad',
      other: '%{count} nuevas oportunidades',
      zero: '%{count} nuevas oportunidades',
    },
    ongoingOffer: {
      waitingResponse: 'Esperando respuesta',
    },
    pendingBids: {
      one: '1 Oferta pendiente',
      other: '%{count} Ofertas pendientes',
      zero: '%{count} Ofertas pendientes',
    },
    pendingOffer: {
      'new': 'Nueva',
    },
    projectsPerMonth: {
      one: '%{count} proyecto por mes',
      other: '%{count} proyectos por mes',
      zero: '%{count} proyectos por mes',
    },
    rejectModal: {
      other: 'Otro motivo',
      busy: 'Tengo demasiado trabajo',
      priceLow: 'El precio es demasiado bajo',
      selectReason: '¿Por qué rechazas esta oportunidad?',
      tooFar: 'Queda demasiado lejos',
    },
    secondToken: {
      one: 'segundo',
      other: 'segundos',
      zero: 'segundos',
    },
    stripeBanner: {
      contactStripe: 'Contactar a Stripe',
      onceFixed: 'Cuando tu cuenta esté arreglada, podrás volver a ofertar.',
      paymentsDisabled: 'Los pagos están inhabilitados en tu cuenta de Stripe.',
      pleaseContact: 'Ponte en contacto directamente con Stripe para habilitar los pagos en tu cuenta.',
    },
  },
};
