/*
 * Holds the Spanish wording for payments as one nested constant: payouts, tips, invitations to
 * pay, reimbursement and overtime requests, payment history and Stripe account setup. Nothing runs
 * here beyond building that object; a reader reaches a text by walking its keys, for instance
 * expenseRequestTab, then pendingAmount, then one. Leaves are plain strings, some carrying
 * double-brace slots or small pieces of HTML that have to be filled in or rendered after the
 * lookup. The import is type-only, so it is erased on compilation and adds no runtime dependency
 * on the texts module.
 */
import type { Texts } from '../texts';

/**
 * Keys and slot names act as lookup names, so translate only the values: {{count}},
 * {{customerName}} or {{propertyAlias}} must keep their spelling to be filled. In pendingAmount,
 * one spells out the 1, while zero and other take the number, so a count of 3 put into other gives
 * "Tienes 3 solicitudes pendientes". The href values link and csLink are bare tokens, not
 * addresses, and belong to the markup rather than the wording. paymentScreen.dateFormat is a date
 * pattern, not prose: 5 March 2024 has the shape day, short month, four-digit year. Strings
 * containing single-quoted attributes use double quotes or escapes.
 */
export const payments: Texts = {
  emailPhoneWithColon: 'Email/Teléfono:',
  instantPayouts: 'Pagos Instantáneos',
  inviteButton_send: 'Enviar invitación(es)',
  paymentProcessingTimeInfo:
    "Dependiendo del método de pago utilizado, algunos pagos se procesan al instante y otros en unos días. Para obtener más información sobre los plazos de procesamiento de los pagos, haz clic <a href='https://help.zelmo.example/when-do-i-get-paid'>aquí</a>.",
  payoutAcountCountryNotSupported: 'Stripe no está disponible en tu país. Si tienes preguntas, contacta con atención al cliente',
  showOnlyPaymentsFrom: 'Mostrar solo pagos de',
  showPayments: 'Mostrar pagos',
  autoPayment: {
    customers: '¿A qué clientes quieres invitar a pagarte a través de Zelmo?',
    howTo: 'Cómo funcionan los pagos automáticos',
    invitationMessage: 'Mensaje de la invitación (opcional)',
    inviteToPay: 'Invita a tus clientes a pagarte a través de Zelmo con pagos automáticos',
  },
  canceledInvitation: {
    snackbar: 'Invitación cancelada correctamente',
  },
  cleanerTipping: {
    setStripeAccountBanner: 'Configura tu cuenta de pagos con Stripe para recibir propinas.',
    tipsPayments: {
      body: '<b>Propinas:</b> Tienes dinero de propinas esperándote. Configura tu cuenta de pagos con Stripe para recibirlo.',
      cta: 'Configurar mi cuenta de pagos',
    },
  },
  countryNotSupportedBanner: {
    description: 'Stripe no está disponible en este país. Actualiza tu dirección para conectarte con Stripe.',
    updateCta: 'Actualizar dirección ',
  },
  downloadCsvModal: {
    confirmationButton: 'Descargar CSV',
    include: 'Incluir:',
    succeededPayments: 'pagos realizados',
    title: 'Descargar CSV',
    voidedPayments: 'pagos cancelados',
  },
  dropdown: {
    allTime: 'desde el inicio',
    allTimeCapitalized: 'Desde el inicio',
    currentMonth: 'mes actual',
    currentMonthCapitalized: 'Mes actual',
    customDateRange: 'Periodo personalizado',
    lastMonth: 'mes pasado',
    lastMonthCapitalized: 'Mes pasado',
    lastYear: 'año pasado',
    lastYearCapitalized: 'Año pasado',
    numberOfPaymentsShown: 'Mostrar {{count}} pagos',
    yearToDate: 'año actual',
    yearToDateCapitalized: 'Año actual',
  },
  expenseRequestTab: {
    tabName: 'Solicitudes',
    emptyState: {
      subtitle: 'Tus solicitudes aparecerán aquí.',
      title: 'No tienes solicitudes de reembolso ni de horas extras. ',
    },
    filter: {
      showOnlyPending: 'Mostrar solo solicitudes pendientes',
    },
    pendingAmount: {
      one: 'Tienes 1 solicitud pendiente',
      other: 'Tienes {{count}} solicitudes pendientes',
      zero: 'Tienes {{count}} solicitudes pendientes',
    },
    table: {
      cancelCta: 'Cancelar solicitud',
    },
    tableHeader: {
      property: 'Propiedad',
      type: 'Tipo',
    },
    typePills: {
      expense: 'Gasto',
      overtime: 'Horas extras',
    },
  },
  instantPayoutsBanner: {
    disabled: {
      body: '<b>¡Recibe tus pagos más rápido!</b> Recibe los pagos en 30 minutos después de completar los proyectos.',
      cta: 'Cobrar más rápido',
      title: 'Pagos Instantáneos: Deshabilitados',
    },
    enabled: {
      body: "Actualmente <b>recibes tus pagos en 30 minutos.</b> Puedes cambiarlo en tu <a href='link'>configuración.</a>",
      title: 'Pagos Instantáneos: Habilitados',
    },
  },
  instantPayoutsPage: {
    description:
      'Puedes recibir <b>Pagos Instantáneos</b> 24/7 incluyendo fines de semana y festivos. Los pagos suelen aparecer en tu cuenta bancaria vinculada en un plazo de 30 minutos después de completar tus proyectos del Marketplace.',
    fasterTag: 'Más rápido',
    infoText:
      'Para habilitar los Pagos Instantáneos en Zelmo, actualiza tu cuenta de pago predeterminada en tu <a href=\'link\'>configuración de Stripe</a>. Busca una cuenta etiquetada con una etiqueta verde que diga "Instant Eligible"',
    menuSettings: 'Configuración de pago instantáneo',
    title: 'Cobra más rápido con los Pagos Instantáneos',
    availableAnnouncement: {
      editCta: 'Editar configuración de pagos',
      infoText: 'Para volver a los pagos estándar, haz clic en "Editar configuración de pagos"',
      subtitle: 'Hemos habilitado automáticamente los Pagos Instantáneos en tu cuenta.',
      title: 'Ahora cobras más rápido',
      instant: {
        bullet1:
          'Recibe tus pagos en los 30 minutos siguientes a terminar tus proyectos del Marketplace, con todos los métodos de pago, incluidas tarjetas y transferencias ACH. ',
        bullet2: 'Disponibles 24/7, incluidos fines de semana y festivos.',
        bullet3: '1,5% de comisión por proyecto',
        title: 'Pagos Instantáneos',
      },
      standard: {
        bullet1: 'Recibe los pagos en un plazo de 2 a 10 días laborables. ',
        bullet2: 'Sin comisiones adicionales',
      },
    },
    confirmationDialog: {
      body: 'Empezarás a recibir los pagos entre 2 y 10 días laborables después de la finalización del proyecto.',
      cta: 'Sí, actualizar la configuración',
      title: '¿Seguro que quieres cobrar más lento?',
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
  invitationSent: {
    resend: 'Reenviar invitación',
  },
  invitationSentSuccessfully: {
    button: 'Invitaciones enviadas',
  },
  inviteCustomers: {
    defaultMessage:
      'Hola, quiero empezar a recibir los pagos a través de Zelmo. De esa manera puedo recibirlos más rápido y directamente en mi cuenta bancaria. Por favor, sigue las instrucciones para configurar los pagos.',
  },
  inviteToPay: {
    emptyState: 'Para recibir pagos a través de Zelmo, primero tienes que invitar a tus clientes actuales.',
    allInvited: {
      emptyState: 'Todos tus clientes actuales ya están invitados o pagan a través de Zelmo',
    },
    confirmationAlert: {
      multiple: 'Tu invitación para recibir pagos a través de Zelmo se ha enviado correctamente a {{name}} y {{finalName}}.',
      single: 'Tu invitación para recibir pagos a través de Zelmo se ha enviado correctamente a {{customerName}}.',
    },
  },
  missingRequiredInfo: {
    payoutScreenBody: 'Ya casi está lista tu cuenta de pagos. Completa la información obligatoria que falta para poder recibir tus pagos.',
    payoutScreenCta: 'Completar la información que falta',
    payoutScreenTitle: 'Falta información obligatoria en tu cuenta de pagos',
  },
  newRequestModal: {
    title: 'Nueva solicitud',
    expense: {
      selectCustomerModal: {
        search: 'Buscar clientes',
        title: 'Selecciona un cliente',
      },
      step1: {
        howWorksCard: 'Cómo funcionan las solicitudes de reembolso',
        subtitle: '¿Para quién es esta solicitud?',
        customerField: {
          error: 'Por favor, selecciona un cliente',
          name: 'Cliente*',
          placeholder: 'Selecciona un cliente',
        },
        propertyField: {
          error: 'Por favor, selecciona primero un cliente',
          name: 'Propiedad*',
          placeholder: 'Selecciona una propiedad',
        },
      },
      step2: {
        dateRangeSelector: 'Mostrar proyectos de',
        subtitle: '¿De qué proyecto es este gasto?',
        projectDropdown: {
          id: 'ID del proyecto: ',
          loadMore: 'Cargar más proyectos ',
          noSpecific: 'Ningún proyecto en concreto',
          paid: 'Pagado',
          placeholder: 'Selecciona un proyecto',
          propertyAlias: 'Proyectos en {{propertyAlias}}:',
          title: 'Proyecto*',
        },
      },
    },
    expenseCard: {
      description: 'Si pagaste productos o materiales, puedes enviarle a tu cliente una solicitud de reembolso.',
      title: 'Solicitud de reembolso',
    },
    howWorks: {
      title: 'Cómo funcionan las solicitudes de horas extras',
      overtime: {
        item1: 'Si un proyecto duró más de lo acordado, puedes pedirle a tu cliente que te pague el tiempo extra.',
        item2: 'Las solicitudes de horas extras solo están disponibles si cobras un precio fijo por proyecto.',
      },
    },
    overtime: {
      step1: {
        howWorksCard: 'Cómo funcionan las solicitudes de horas extras',
        subtitle: '¿Dónde hiciste horas extras?',
        propertyField: {
          error: 'Por favor, selecciona una propiedad',
          placeholder: 'Selecciona una propiedad',
          title: 'Propiedad*',
        },
      },
      step2: {
        dateRangePlaceholder: 'Selecciona un periodo',
        projectField: {
          error: 'Por favor, selecciona un proyecto',
          name: 'Proyecto*',
          placeholder: 'Selecciona un proyecto',
        },
      },
    },
    overtimeCard: {
      description:
        'Si el proyecto duró más de lo acordado, puedes enviarle a tu cliente una solicitud de horas extras. Disponible solo si cobras un precio fijo por proyecto.',
      title: 'Solicitud de horas extras',
    },
    requestDetails: {
      images: 'Fotos:',
      reasonWithColon: 'Motivo:',
      title: 'Detalles de la solicitud',
    },
    step3: {
      projectDetails: {
        customer: 'Cliente:',
        dropdown: 'Detalles del proyecto',
        requestedEnd: 'Fin solicitado:',
        requestedStart: 'Inicio solicitado:',
      },
      reasonForOvertime: {
        asterisk: 'Motivo de las horas extras*',
      },
    },
    step4: {
      reasonForOvertime: 'Motivo de las horas extras:',
    },
  },
  paymentHistory: {
    description: 'Descripción: ',
    infoTooltip: 'El impuesto sobre ventas de este bono ya se ha remitido',
    performanceBonusDescription:
      'Bono por rendimiento de {{customerName}} por una valoración de limpieza de 5 estrellas en {{propertyAlias}} el {{date}}',
    type: 'Tipo:',
  },
  paymentScreen: {
    bonus: 'Bono',
    dateFormat: 'D MMM YYYY',
    declined: 'rechazado',
    estimated: 'Estimado',
    firstPayment: 'A veces el primer pago tarda unos días más, porque Stripe comprueba que tu cuenta sea válida.',
    history: 'Historial',
    noDetailsMessage: 'Disculpa, no pudimos encontrar ningún dato relacionado con este pago. Por favor, intenta de nuevo más tarde.',
    noPayment: 'No tienes historial de pagos.',
    noPaymentText: 'Tus pagos aparecerán aquí.',
    noPayouts: 'No tienes pagos programados.',
    noPayoutsText: 'Cuando termines tus proyectos, el pago aparecerá aquí.',
    paid: 'pagado',
    paymentNotRelated: 'Pago no relacionado con Zelmo',
    payments: 'Pagos',
    payoutDetails: 'Detalles del pago',
    pending: 'Procesando',
    processing: 'procesando',
    processing_tooltip: 'Este pago está en camino a tu cuenta bancaria.',
    processingAlert:
      'Los pagos generalmente se depositan en tu cuenta bancaria en 2-5 días hábiles. Algunos de tus pagos aún se están procesando.',
    reverted: 'Revertido',
    schedule: 'Programados',
    search: 'Buscar...',
    stillProcessing: 'Aún procesando',
    succeeded: 'logrado',
    voided: 'anulado',
  },
  paymentsInitialState: {
    description: 'Configura tu cuenta de pagos y recibe tus pagos automáticamente en tu cuenta bancaria.',
    setUpAccountCta: 'Configurar mi cuenta de pagos',
    title: '¿Quieres cobrar más rápido?',
    addAddressModal: {
      error: 'Por favor, ingresa una dirección válida ',
      fieldPlaceholder: 'Ingresa tu dirección',
      saveCta: 'Guardar dirección',
      subtitle: 'Añade tu dirección para crear tu cuenta de pagos.',
      title: 'Añadir dirección a la cuenta de pagos',
    },
    benefits: {
      moreQuestions: "¿Tienes preguntas sobre los pagos? <a href='link'>Consulta nuestras preguntas frecuentes sobre pagos</a>",
      recieveBonus: 'Acepta bonos por rendimiento y propinas de clientes y huéspedes.',
      recievePayments: 'Recibe los pagos de tus proyectos automáticamente en tu cuenta bancaria.',
      stripe: 'Con la tecnología de Stripe, líder mundial en procesamiento seguro de pagos.',
      title: 'Configura tu cuenta de pagos',
    },
  },
  paymentsStatusDescriptions: {
    expired: 'La autorización de pago de tu cliente venció. Contacta con tu cliente para cobrar.',
    scheduled: 'Tu pago está programado. Se procesará cuando marques el proyecto como terminado.',
    succeeded: 'Has marcado el proyecto como terminado y tu pago se depositará en tu cuenta bancaria en 2-7 días hábiles.',
    voidedPart1: 'Tu cliente anuló este pago, así que no se depositará en tu cuenta bancaria.',
    voidedPart2:
      "Si quieres saber por qué tu cliente anuló este pago, escríbele. Si tienes otras preguntas sobre pagos anulados, contacta con <a href='csLink'>atención al cliente</a>.",
  },
  paymentStatusDescriptionSection: {
    subtitle: '¿Qué significa este estado?',
  },
  payoutAccountBanner: {
    body: 'En tu cuenta de pagos falta información obligatoria. Actualiza los datos de tu cuenta de Stripe para evitar retrasos.',
    title: 'Cuenta de pagos:',
  },
  payoutDetailsModal: {
    title: 'Detalles del pago',
  },
  resendInvitation: {
    snackbar: 'Invitación reenviada correctamente',
  },
  screenTitlesUpdate: {
    paymentHistory: 'Historial de pagos',
  },
  stripeDashboard: {
    redirectLink: 'Ver pagos en Stripe',
    inviteToPay: {
      button: 'Invitar a clientes a pagar',
    },
  },
  stripeDashboardRedirect: {
    body: 'Consulta tu saldo, tus pagos y tus ganancias en Stripe.',
  },
  stripeExpressUpdateDialog: {
    additionalInfo: 'Puedes seguir entrando en tu cuenta anterior de Stripe. Los pagos que ya se están procesando llegarán allí.',
    bulletPoint1: '<b>Pagos más rápidos:</b> Tiempos de procesamiento más cortos.',
    bulletPoint2:
      '<b>Posibilidad de pagos instantáneos:</b> Accede a tu saldo inmediatamente después de un pago y obtén acceso instantáneo a tus ingresos.',
    bulletPoint3:
      '<b>Acceso al Stripe Express Dashboard:</b> Consulta tu saldo disponible, los próximos pagos y realiza un seguimiento de tus ganancias en tiempo real.',
    ctaButton: 'Actualizar cuenta de pagos',
    subtitle: 'Hemos mejorado nuestro sistema de pagos para que sea más rápido y seguro.',
    title: 'Ventajas del nuevo sistema de pagos',
  },
  toggleButtons: {
    hideAlreadyPaidPayments: 'Ocultar los pagos ya pagados',
    hideAlreadyPaidProjects: 'Ocultar los proyectos ya pagados',
    onlyExpenseAndOvertimeRequests: 'Mostrar solo solicitudes de reembolso y de horas extras',
  },
};
