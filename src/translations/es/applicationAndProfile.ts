import type { Texts } from '../texts';

export const applicationAndProfile: Texts = {
  marketplaceApplicationSetup: {
    afterWorkReferences: {
      youHave: 'Enviaste 1 solicitud de referencia',
      youHavePlural: 'Enviaste {{quantity}} solicitudes de referencias',
    },
    profile: {
      step1: {
        bioInputDescription:
          '<b>Asegúrate de que tu descripción sea válida.</b> No incluyas tu apellido, nombre de tu empresa, dirección, número de teléfono, sitio web, email o información de redes sociales.',
      },
    },
  },
  modalWhyWeNeedYourID: {
    bodyTexts: {
      '1': 'Necesitamos verificar tu identidad para <b>asegurarles a los clientes que eres quien dices ser.</b>',
      '2': 'Los formatos aceptados de la identificación personal son licencia de conducir, pasaporte o cédula/documento de identidad válidos. <b>Cualquier documento de identidad vigente de un gobierno autorizado puede ser utilizado.</b>',
      '3': 'Tus documentos de identidad <b>no se compartirán con terceros.</b>',
    },
  },
  photoIdModal: {
    acceptableForms:
      'Los formatos aceptados de identificación personal son <b>licencia de conducir, pasaporte o cédula/documento de identidad válidos.</b>',
    needToVerify: 'Necesitamos verificar tu identidad para <b>asegurarles a los clientes que eres quien dices ser</b>.',
    yourIdDocuments: 'Tus documentos de identificación <b>no se compartirán con terceros</b>.',
  },
  marketplaceAccountSetup: {
    agreeToTerms: {
      timeToComplete: '1 minuto',
    },
    backgroundCheck: {
      badgePrice: '14,99 $',
      timeToComplete: '5 minutos',
      customDescriptions: {
        pending:
          '<b>Verificación de Antecedentes pendiente:</b> Tu compra expirará el {{expiration_date}}. <b>Por favor, comprueba tu casilla de email,</b> ya que deberías haber recibido un <b>email de "Accurate Background".</b> Haz clic en el enlace del email y completa la información solicitada en su sitio web.',
      },
    },
    backgroundCheckStatus: {
      expired: 'Expirada',
    },
    covidCourse: {
      timeToComplete: '10 minutos',
    },
    paymentAccount: {
      timeToComplete: '2 minutos',
    },
    status: {
      completed: 'Completada',
    },
    welcomeCall: {
      rescheduleOrCancel: "<a href='rescheduleLink'>Reprogramar</a> o <a href='cancelLink'>cancelar</a>",
      timeToComplete: '30 segundos',
    },
  },
  cleanerPortfolioSection: {
    description:
      "Obtén más clientes al mostrar fotos que destaquen tus habilidades de limpieza de alquileres vacacionales. Añade hasta 6 fotos. No olvides que deben cumplir <a href='link'>nuestras normas</a>.",
  },
};
