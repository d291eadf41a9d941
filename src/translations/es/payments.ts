import type { Texts } from '../texts';

export const payments: Texts = {
  instantPayouts: 'Pagos Instantáneos',
  canceledInvitation: {
    snackbar: 'Invitación cancelada correctamente',
  },
  downloadCsvModal: {
    include: 'Incluir:',
    succeededPayments: 'pagos realizados',
    voidedPayments: 'pagos cancelados',
  },
  dropdown: {
    allTime: 'desde el inicio',
    numberOfPaymentsShown: 'Mostrar {{count}} pagos',
  },
  instantPayoutsBanner: {
    disabled: {
      body: '<b>¡Recibe tus pagos más rápido!</b> Recibe los pagos en 30 minutos después de completar los proyectos.',
    },
  },
  instantPayoutsPage: {
    description:
      'Puedes recibir <b>Pagos Instantáneos</b> 24/7 incluyendo fines de semana y festivos. Los pagos suelen aparecer en tu cuenta bancaria vinculada en un plazo de 30 minutos después de completar tus proyectos del Marketplace.',
    infoText:
      'Para habilitar los Pagos Instantáneos en Zelmo, actualiza tu cuenta de pago predeterminada en tu <a href=\'link\'>configuración de Stripe</a>. Busca una cuenta etiquetada con una etiqueta verde que diga "Instant Eligible"',
    menuSettings: 'Configuración de pago instantáneo',
    availableAnnouncement: {
      instant: {
        bullet3: '1,5% de comisión por proyecto',
      },
      standard: {
        bullet1: 'Recibe los pagos en un plazo de 2 a 10 días laborables. ',
      },
    },
    confirmationDialog: {
      body: 'Empezarás a recibir los pagos entre 2 y 10 días laborables después de la finalización del proyecto.',
    },
    instantOption: {
      description: 'Recibe todos los pagos en los 30 minutos siguientes a la finalización del proyecto. 1,5 % de comisión por proyecto',
    },
    standardOption: {
      description:
        'Recibe los pagos en un plazo de 2 a 10 días laborables. Algunos pagos pueden tardar más tiempo en efectuarse y acreditarse en tu cuenta bancaria. Sin comisiones adicionales',
      title: 'Pagos estándar ',
    },
  },
  inviteCustomers: {
    defaultMessage:
      'Hola, quiero empezar a recibir los pagos a través de Zelmo. De esa manera puedo recibirlos más rápido y directamente en mi cuenta bancaria. Por favor, sigue las instrucciones para configurar los pagos.',
  },
  inviteToPay: {
    confirmationAlert: {
      multiple: 'Tu invitación para recibir pagos a través de Zelmo se ha enviado correctamente a {{name}} y {{finalName}}.',
      single: 'Tu invitación para recibir pagos a través de Zelmo se ha enviado correctamente a {{customerName}}.',
    },
  },
  paymentHistory: {
    performanceBonusDescription:
      'Bono por rendimiento de {{customerName}} por una valoración de limpieza de 5 estrellas en {{propertyAlias}} el {{date}}',
  },
  paymentScreen: {
    declined: 'rechazado',
    noDetailsMessage: 'Disculpa, no pudimos encontrar ningún dato relacionado con este pago. Por favor, intenta de nuevo más tarde.',
    paid: 'pagado',
    pending: 'Procesando',
    processing: 'procesando',
    processingAlert:
      'Los pagos generalmente se depositan en tu cuenta bancaria en 2-5 días hábiles. Algunos de tus pagos aún se están procesando.',
    reverted: 'Revertido',
    schedule: 'Programados',
    stillProcessing: 'Aún procesando',
    succeeded: 'logrado',
    voided: 'anulado',
  },
  paymentsInitialState: {
    benefits: {
      moreQuestions: "¿Tienes preguntas sobre los pagos? <a href='link'>Consulta nuestras preguntas frecuentes sobre pagos</a>",
    },
  },
  resendInvitation: {
    snackbar: 'Invitación reenviada correctamente',
  },
  stripeDashboard: {
    redirectLink: 'Ver pagos en Stripe',
    inviteToPay: {
      button: 'Invitar a clientes a pagar',
    },
  },
  stripeExpressUpdateDialog: {
    bulletPoint1: '<b>Pagos más rápidos:</b> Tiempos de procesamiento más cortos.',
    bulletPoint2:
      '<b>Posibilidad de pagos instantáneos:</b> Accede a tu saldo inmediatamente después de un pago y obtén acceso instantáneo a tus ingresos.',
    bulletPoint3:
      '<b>Acceso al Stripe Express Dashboard:</b> Consulta tu saldo disponible, los próximos pagos y realiza un seguimiento de tus ganancias en tiempo real.',
  },
};
