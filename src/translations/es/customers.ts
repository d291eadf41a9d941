import type { Texts } from '../texts';

export const customers: Texts = {
  price: 'Precio',
  CustomerReview: {
    howWasYourExperience: '¿Cómo fue tu experiencia con %{customerName} en %{propertyAlias}?',
    title: 'Reseña del cliente',
    customer_reviews: {
      questions: {
        question2: {
          question: '¿El precio de {{projectType}} fue justo?',
        },
      },
    },
    starsRating: {
      error: 'Por favor, introduce una valoración',
      rating4: 'Bien, pero tuve un problema',
    },
  },
  inviteScreen: {
    customerEmail: 'Email',
    defaultMessage:
      'Conéctate conmigo en Zelmo para simplificar la programación, seguir el progreso, hacer actualizaciones y compartir información del proyecto. ¡Gracias!',
    email: 'Email',
    myRoles: 'Mi(s) rol(es)',
    selectRole: 'Selecciona tu(s) rol(es)',
    sms: 'SMS',
  },
  myCustomersScreen: {
    cantFindCustomer3: 'ingresa el código de invitación aquí.',
    infoTextTax: 'Impuesto sobre ventas aplicado - {{stateAbbr}} {{taxPercentage}}%',
    memberSince: 'Desde: {{date}}',
    newRequestPrice1: 'Nuevo precio solicitado',
    newRequestPrice2: '{{currency}}{{value}} {{chargeType}}',
    perHour: 'por hora',
    perProject: 'por proyecto',
    invitesFlow: {
      cancelInviteTitle: '¿Cancelar invitación de {{name}}?',
    },
    youHaveCustomers: {
      one: 'Tienes {{count}} cliente.',
      other: 'Tienes {{count}} clientes.',
      zero: 'Tienes {{count}} clientes.',
    },
  },
  priceChange: {
    cancelPriceChangeProjectType: 'Cancelar solicitud de cambio de precio para {{project_type}} en {{property_alias}}',
    newProjectTypePrice: 'Nuevo precio para {{projectType}}*',
    priceChangeRequestSent: 'Tu solicitud de cambio de precio fue enviada a %{customerName}. Serás notificado cuando haya una respuesta',
  },
};
