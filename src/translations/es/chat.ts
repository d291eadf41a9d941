import type { Texts } from '../texts';

export const chat: Texts = {
  ConversationScreen: {
    viewRequest: 'Ver oportunidad',
  },
  customerAddPaymentToChat: {
    infoLink: "<a href='link'>¿Por qué lo pedimos?</a>",
  },
  inspector: {
    infoText: {
      for: 'Inspección para',
      seeMore: ' y {{qty}} más.',
    },
  },
  messagesScreen: {
    viewBid: 'Ver oferta',
  },
  newChat: {
    video: 'Video',
    conversationScreen: {
      lastSeen: 'Visto',
      messageWarning:
        "Tu mensaje contenía información no permitida por nuestros <a href='goToChatTerms'>Términos de Servicio</a>. Este incidente fue reportado a nuestros moderadores.",
      today: 'hoy',
      bid: {
        offerDetails: 'Detalles de la oportunidad',
        projectsPerMonth: 'Proyectos estimados por mes',
      },
      chatRules: {
        againstOurTerms:
          "Va en contra de nuestros <a href='goToChatTerms'>Términos de Servicio</a>, comunicarse o encontrarse fuera de la plataforma con clientes antes de que tu oferta sea aceptada. Si rompes esta regla serás expulsado del Marketplace.",
      },
    },
    messagesScreen: {
      newChat: 'Nueva conversación',
      offerPending: 'Oferta pendiente',
    },
    tag: {
      coHost: 'Co-anfitrión',
    },
  },
  rulesReminder: {
    asAReminder:
      'Te recordamos que no puedes trabajar con {{name}} fuera de la plataforma. Si lo haces, te eliminaremos del Marketplace y puedes recibir una multa de hasta 5 000 $.',
    readMoreInOur: 'Lee más en nuestros',
    termsAndConditions: 'Términos y Condiciones',
  },
};
