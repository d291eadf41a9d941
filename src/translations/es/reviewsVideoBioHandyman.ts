/*
 * Supplies the Spanish wording for three areas that share one nested constant: video biographies,
 * reviews with their replies, and the sign-up and rates flow for maintenance services. It is
 * static data with no logic, so choosing a step, a rejection reason or a star label is left to
 * whoever reads the keys. Some values are finished sentences, while others contain slots or bold
 * and line-break tags that need handling after the lookup. The type-only import disappears on
 * compilation, leaving the constant as the module's sole runtime content.
 */
import type { Texts } from '../texts';

/**
 * The Texts annotation makes the compiler check this object against that type, and readers see the
 * declared type rather than the literal strings. Star keys are quoted because an identifier cannot
 * start with a digit, so they need bracket access: for a rating of 4, '4Stars' gives "4 estrellas"
 * and '4StarsFilter' gives "Reseñas de 4 estrellas". In onboardingWizard, the numbers in step1 to
 * step4 and service1 to service8 are part of the key, so moving a text to another number changes
 * what a lookup returns. minimumRateError needs both slots: price 50 and currency USD give "El
 * precio debe ser de al menos 50 USD".
 */
export const reviewsVideoBioHandyman: Texts = {
  removeVideoBioModal: {
    ctaRemoveVideo: 'Eliminar vídeo',
    description: 'Al eliminar este vídeo, dejará de aparecer en tu perfil del Marketplace. Podrás crear uno nuevo más tarde.',
    successMessage: 'Tu biografía en vídeo se ha eliminado de tu perfil.',
    title: '¿Seguro que quieres eliminar la biografía en vídeo de tu perfil?',
  },
  videoBio: {
    createVideoModal: {
      title: '<b>Nuestro equipo revisa tu biografía en vídeo.</b><br>Los vídeos que no cumplan nuestras normas serán rechazados.',
      rules: {
        contactInfo: 'Sin información de contacto.',
        footer: 'Las biografías en vídeo se graban con VideoAsk. Te recomendamos hacerlo desde tu móvil.',
        logo: 'Sin texto ni logos.',
        maxLenght: 'Vídeo de 2 minutos',
        neckUp: 'Solo de la cintura para arriba.',
      },
    },
    profileSection: {
      description: 'Consigue más clientes con un breve vídeo en el que te presentes y hables de tu trabajo.',
      title: 'Biografía en vídeo',
      infoText: {
        onReview: 'Tu vídeo está en revisión.',
        processed: 'Tu vídeo se está procesando. Te avisaremos cuando esté listo.',
        submitForReview: 'Tienes que enviar tu vídeo a revisión para que se vea en tu perfil.',
      },
    },
    rejectedReason: {
      businessContactInfo: 'Tu vídeo muestra información de contacto o de tu negocio.',
      cutOff: 'Tu vídeo se corta antes de terminar.',
      differentPerson: 'La persona de tu vídeo no es la de tu foto de perfil.',
      multiplePeople: 'En tu vídeo aparece más de una persona.',
      tooDark: 'Tu vídeo es demasiado oscuro.',
      tooLong: 'Tu vídeo es demasiado largo.',
    },
  },
  marketplaceReviews: {
    byAHost: 'Anfitrión de alquiler vacacional en {{city}}, {{state}}',
    cleanerReviews: 'Reseñas de %{name}',
    dateLeastRecent: 'Fecha (más antiguas primero)',
    dateMostRecent: 'Fecha (más recientes primero)',
    filter: 'Filtrar',
    filterBy: 'Filtrar por:',
    resetFilter: 'Restablecer',
    sortBy: 'Ordenar por:',
  },
  replyToReviews: {
    bannerTitle: 'Tu respuesta ha sido enviada. Será visible si nuestro equipo la aprueba.',
    cleanerReply: 'Respuesta de la persona de limpieza',
    inputTitle: 'Responder a esta reseña',
    pendingTitle: 'Tu respuesta (pendiente de aprobación)',
    placeholder: 'Deja un mensaje',
    title: 'Responder a la reseña',
    yourReply: 'Tu respuesta',
    confirmation: {
      subtext: 'No podrás editar ni enviar una nueva respuesta una vez enviada.',
      title: '¿Seguro que quieres enviar tu respuesta?',
    },
    popUp: {
      text: 'Tu respuesta será visible en tu perfil una vez aprobada por nuestro equipo. <b>No podrás editar o enviar una nueva respuesta una vez enviada</b>.',
      title: 'Responder a la reseña',
    },
    visibleIfApproved: {
      infoText: 'Tu respuesta será visible si nuestro equipo la aprueba.',
    },
  },
  replyToUpdatedReviews: {
    areYouSureModal: {
      description:
        'No podrás editar ni enviar una nueva respuesta una vez enviada. Tu respuesta será visible en tu perfil una vez aprobada por nuestro equipo.',
    },
    step1: {
      newReview: 'Nueva reseña:',
      previousReview: 'Reseña anterior:',
      title: 'Este cliente actualizó su reseña',
    },
    step2: {
      byAHost: 'De un anfitrión en {{cityState}} - MMM, YYYY',
      newReview: 'Nueva reseña:',
      replyInput: 'Responder a esta reseña',
    },
  },
  teammateReviews: {
    '1Stars': '1 estrella',
    '1StarsFilter': 'Reseñas de 1 estrella',
    '2Stars': '2 estrellas',
    '2StarsFilter': 'Reseñas de 2 estrellas',
    '3Stars': '3 estrellas',
    '3StarsFilter': 'Reseñas de 3 estrellas',
    '4Stars': '4 estrellas',
    '4StarsFilter': 'Reseñas de 4 estrellas',
    '5Stars': '5 estrellas',
    '5StarsFilter': 'Reseñas de 5 estrellas',
    myReviews: 'Mis reseñas',
    ratingTags: {
      careful: 'Trabajo cuidadoso',
      categoryNegative: 'Negativas',
      categoryPositive: 'Positivas',
      detailOriented: 'Cuida los detalles',
      didntFollowInstructions: 'No siguió las instrucciones',
      late: 'Llegó tarde',
      noShow: 'No se presentó',
      onTime: 'Puntual',
      polite: 'Amable',
      professional: 'Profesional',
      responsive: 'Responde rápido',
      rude: 'Poco amable',
      sloppy: 'Trabajo descuidado',
      thorough: 'Trabajo minucioso',
      unprofessional: 'Poco profesional',
      unresponsive: 'No responde',
    },
  },
  mendova: {
    dashboardModal: {
      checkbox: 'No volver a mostrar este mensaje',
      continueCta: 'Continuar',
      description:
        'Los anfitriones también necesitan ayuda con reparaciones, piscinas y jardines. Añade los servicios de mantenimiento de Mendova a tu perfil y consigue más trabajo.',
    },
    onboardingWizard: {
      errorModal: 'Por favor, selecciona al menos un servicio',
      leaveFlowModal: {
        body: 'Tu información no se guardará.',
        leaveCta: 'Sí, salir',
        title: '¿Salir de esta página?',
      },
      step1: {
        nextCta: 'Siguiente: Fija tus tarifas',
        subtitle: 'Selecciona todos los que correspondan.',
        title: '¿Qué servicios ofreces?',
        service1: {
          body: 'Arreglar puertas, estantes, cerraduras y otras cosas pequeñas de la casa.',
          title: 'Reparaciones básicas',
        },
        service2: {
          body: 'Reparar fugas, destapar desagües y cambiar grifos.',
          title: 'Trabajos menores de fontanería',
        },
        service3: {
          body: 'Cambiar filtros y mantener en buen estado la calefacción y el aire acondicionado.',
          title: 'Cambio de filtros o mantenimiento de climatización',
        },
        service4: {
          body: 'Averiguar por qué no funciona un electrodoméstico y arreglarlo.',
          title: 'Reparación de electrodomésticos',
        },
        service5: {
          body: 'Cortar el césped, podar y mantener ordenado el jardín.',
          title: 'Jardinería',
        },
        service6: {
          body: 'Limpiar la piscina y mantener el agua clara y segura.',
          title: 'Mantenimiento de piscinas',
        },
        service7: {
          body: 'Pintar habitaciones y tapar marcas y rayones.',
          title: 'Pintura o retoques',
        },
        service8: {
          body: 'Mantener fuera hormigas, cucarachas y otras plagas.',
          title: 'Control de plagas',
        },
      },
      step2: {
        infoText: 'Los proyectos de Mendova se cobran por hora, con un importe mínimo por proyecto, dure lo que dure',
        minimumRateError: 'El precio debe ser de al menos {{price}} {{currency}}',
        minumumRate: 'Tarifa mínima por proyecto*',
        rateError: 'Por favor, ingresa una tarifa',
        submitCta: 'Guardar mis tarifas',
        subtitle: 'Puedes cambiarlas cuando quieras.',
        title: 'Fija tus tarifas',
      },
      step3: {
        bulletPoint1: 'Los anfitriones de tu zona pueden encontrarte para trabajos de mantenimiento.',
        bulletPoint2: 'Te avisaremos cuando llegue una nueva solicitud.',
        title: '¡Todo listo!',
      },
      step4: {
        fieldTitle: 'Sobre tu trabajo de mantenimiento',
        successMessage: '¡Tu biografía se ha actualizado!',
        title: 'Actualiza tu biografía',
        updateCta: 'Actualizar biografía',
        ideaCard: {
          body: 'Cuenta a los anfitriones cuánto tiempo llevas en esto, qué reparaciones se te dan mejor y qué herramientas llevas.',
          title: '¿Necesitas una idea?',
        },
      },
    },
    teasingModal: {
      addCta: 'Añadir servicios de mantenimiento',
      body: '¿Sabes arreglar un grifo que gotea o pintar una pared? Ofrécelo a los anfitriones de tu zona y gana más.',
      header: 'Mantenimiento',
      title: 'Haz algo más que limpiar con Mendova',
    },
    updateRatesModal: {
      infoText: 'La nueva tarifa no se aplicará a los proyectos ya aceptados',
      successMessage: '¡Tus tarifas se han actualizado!',
      title: 'Actualiza tus tarifas',
    },
    profileSection: {
      rentalRates: {
        title: 'Tarifas de mantenimiento',
        updateCta: 'Actualizar tarifas',
      },
    },
  },
};
