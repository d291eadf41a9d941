/*
 * Supplies the Spanish wording for a guided tutorial as one constant object, with no logic of its
 * own. Most strings are grouped by screen or step, running from an intro and landing page through
 * bidding, accepting a project and finishing it, to a closing video and quiz. Text reaches the
 * user by key path, so the keys are the contract with callers and the values are what may be
 * reworded. Some values are templates: names in double braces are slots for runtime data, and <b>
 * pairs mark bold spans, so both must survive any rewording.
 */
import type { Texts } from '../texts';

/**
 * Slot names must stay as spelled: with count 1 and total 4, stepper reads "Paso 1 de 4". Keys are
 * case-sensitive, so stepper and Stepper are different lookups. The two flat video strings at the
 * top repeat the wording in interactiveTutorial, so a rewording has to touch both. No quiz entry
 * flags its correct answer; going by the explanations it is answer1 in questions 1, 3 and 5 and
 * answer2 in 2, 4 and 6, so swapping two answers changes which key holds the right one. Adding a
 * question also makes the "seis preguntas" in interactiveTutorialStep4NotStarted.body3 out of
 * date.
 */
export const interactiveTutorial: Texts = {
  interactiveTutorialErrorVideoNotWatched: '¡Hola! Parece que ya quieres empezar. ¡Solo te falta ver primero el vídeo!',
  interactiveTutorialVideoWatchedCompleted: 'Ya vi el vídeo',
  interactiveTutorial: {
    confirmationVideoWatched: 'Ya vi el vídeo',
    errorVideoNotWatched: '¡Hola! Parece que ya quieres empezar. ¡Solo te falta ver primero el vídeo!',
  },
  interactiveTutorialChecklist: {
    item1: 'Toca este ítem para marcarlo.',
    item2: 'Este ítem necesita una foto. Hazla y luego marca el ítem.',
  },
  interactiveTutorialIntroScreen: {
    body1: 'Antes de empezar el tutorial, mira este breve vídeo de presentación del Marketplace de Zelmo',
    bullet1Subtitle: 'Unos vídeos breves te muestran cada paso, desde tu primera oferta hasta tu pago.',
    bullet1Title: 'Mira y aprende',
    bullet2Subtitle: 'Prueba cada paso con una oportunidad y un proyecto de ejemplo.',
    bullet2Title: 'La práctica hace al maestro',
    subtitle: 'Qué te espera',
    title: 'Te damos la bienvenida al tutorial',
  },
  interactiveTutorialInventory: {
    item1: 'Artículo estimado (p. ej. champú). Tienes que elegir un nivel con la flecha de la derecha. ',
    item2: 'Artículo contado (p. ej. toallas). Escribe cuántas hay.',
  },
  interactiveTutorialLanding: {
    step1SendingYourBid: 'Enviar tu oferta',
    step1NotStarted: {
      body1: '<b>Mira el vídeo de demostración</b> y luego ¡pon en práctica lo que aprendiste!',
      bullet1: 'Leer los detalles de la oportunidad',
      bullet2: 'Fijar tu precio',
      bullet3: 'Enviar tu oferta con un mensaje',
      cta: 'Ir a la oportunidad del tutorial',
      stepper: 'Paso {{count}} de {{total}}',
      subtitle: 'En este paso vas a:',
      title: 'Oportunidades y ofertas',
    },
  },
  interactiveTutorialNoWelcomeCallVersion: {
    body: 'Aprende a ofertar, aceptar un proyecto y terminarlo. Solo te llevará unos minutos.',
    cta: 'Empezar el tutorial',
  },
  interactiveTutorialQuiz: {
    clarification: '¿Por qué?',
    completeCta: 'Terminar el cuestionario',
    questionNumber: 'Pregunta {{count}} de {{total}}',
    right: '¡Correcto!',
    title: 'Cuestionario',
    wrong: 'No exactamente',
    question1: {
      answer1: 'Todas las limpiezas que el cliente necesite en la propiedad',
      answer2: 'Una sola limpieza',
      explanation: 'Una oferta es el comienzo de un trabajo continuo. Tu precio se aplica cada vez que la propiedad necesite una limpieza.',
      title: 'Cuando envías una oferta, es para:',
    },
    question2: {
      answer1: 'Puedo esperar a ver si aparece algo mejor',
      answer2: 'Debo estar lista/o para aceptar los proyectos del cliente',
      explanation:
        'Una oferta aceptada te conecta con el cliente, que ahora cuenta contigo. Acepta los proyectos que puedas hacer y rechaza los demás con tiempo.',
      title: 'Cuando un cliente acepta mi oferta...',
    },
    question3: {
      answer1: 'Si el cliente acepta el nuevo precio',
      answer2: 'En cualquier momento, sin avisar al cliente',
      explanation: 'Puedes solicitar un cambio de precio en la aplicación. El nuevo precio se aplica cuando tu cliente lo acepte.',
      title: 'Después de que acepten mi oferta, puedo cambiar mi precio...',
    },
    question4: {
      answer1: 'En efectivo, en la propiedad',
      answer2: 'A través de la aplicación, en mi cuenta de pagos',
      explanation: 'Cuando marcas un proyecto como terminado, se le cobra al cliente y tu pago ya está en camino.',
      title: 'Después de terminar un proyecto, cobro...',
    },
    question5: {
      answer1: 'Pueden eliminarme del Marketplace',
      answer2: 'Nada, es cosa del cliente y mía',
      explanation:
        'Trabajar fuera de la plataforma va en contra de nuestros Términos de Servicio. Los pagos en la aplicación también te protegen: siempre cobras por tu trabajo.',
      title: 'Si acepto un pago fuera de la aplicación...',
    },
    question6: {
      answer1: 'Es siempre el mismo mientras use la aplicación',
      answer2: 'Sube cuando conservo a mis clientes, respondo rápido y recibo buenas reseñas',
      explanation: 'Cuanto mayor sea tu nivel de acceso, más probable será que los clientes vean tus ofertas.',
      title: 'Mi nivel de acceso...',
    },
  },
  interactiveTutorialStep1: {
    snackAlert: '¡Tu oferta del tutorial ha sido enviada!',
    tipBody: 'Un mensaje amable y un precio justo ayudan a que los clientes te elijan.',
    tipCta: '¡Entendido!',
    tipTitle: 'Consejo:',
    tutorialOffer: 'Oportunidad del tutorial',
    rejectOfferDialog: {
      body: 'Puedes rechazar las oportunidades reales que no te interesen, pero las del tutorial no se pueden rechazar',
      title: 'No puedes rechazar la oportunidad del tutorial',
    },
    tutorialBanner: {
      body: 'Esta es una oportunidad de ejemplo. Envía una oferta para ver cómo funciona.',
      cta: 'Enviar una oferta',
    },
  },
  interactiveTutorialStep1Completed: {
    Stepper: 'Paso {{count}} de {{total}} completado',
    title: '¡Genial! Tu oferta fue aceptada',
  },
  interactiveTutorialStep2: {
    tipBody: 'Revisa la fecha, la hora y la dirección antes de aceptar un proyecto.',
    tipCta: '¡Entendido!',
    tutorialProject: 'Proyecto del tutorial',
    rejectProjectDialog: {
      body: 'Puedes rechazar los proyectos reales que no encajen en tu agenda, pero el del tutorial no se puede rechazar',
      title: 'No puedes rechazar el proyecto del tutorial',
    },
  },
  interactiveTutorialStep2Completed: {
    bullet1: 'Encuentra tus proyectos aceptados en tu agenda',
    bullet2: 'Escribe a tu cliente por el chat si tienes preguntas',
  },
  interactiveTutorialStep2NotStarted: {
    bullet: 'Revisar el proyecto del tutorial y aceptarlo',
    cta: 'Ir al proyecto del tutorial',
  },
  interactiveTutorialStep2Started: {
    title: '¡Genial! Aceptaste el proyecto',
  },
  interactiveTutorialStep3: {
    askedToBeRemoved: {
      body: 'Puedes pedir que te retiren de un proyecto real si no puedes ir, pero no del proyecto del tutorial.',
      title: 'No puedes pedir que te retiren',
    },
  },
  interactiveTutorialStep3Completed: {
    bullet2: 'Tu cliente ve el informe y tus fotos',
    bullet3: 'Tu pago se envía a tu cuenta de pagos',
    tipBody: 'Las fotos muestran a tu cliente lo bien que queda el lugar después de tu trabajo.',
    tipCta: '¡Entendido!',
    title: '¡Muy bien! Terminaste el proyecto',
  },
  interactiveTutorialStep3NotStarted: {
    bullet1: 'Iniciar el proyecto al llegar',
    bullet2: 'Seguir la lista de tareas y añadir fotos',
    bullet3: 'Marcar el proyecto como terminado',
    cta: 'Empezar el proyecto del tutorial',
  },
  interactiveTutorialStep4Completed: {
    body: 'Ya sabes ofertar, aceptar proyectos y terminarlos. ¡Ahora ve a encontrar a tu primer cliente!',
    subtitle: 'Has completado el tutorial',
    title: '¡Felicitaciones, {{cleanerName}}!',
  },
  interactiveTutorialStep4NotStarted: {
    body1: 'Es el último paso: ¡<b>mira el vídeo de demostración</b> y haz el cuestionario!',
    body2: 'Mira el último vídeo para repasar lo que aprendiste sobre el Marketplace de Zelmo',
    body3: 'Responde a seis preguntas breves sobre lo que aprendiste.',
    subtitle1: 'Mira el vídeo',
    subtitle2: 'Haz el cuestionario',
    title: 'Qué significa ser una persona de limpieza del Marketplace de Zelmo',
  },
  leavingInteractiveTutorialDialog: {
    body: 'Guardaremos tu progreso para que puedas volver cuando quieras.',
    cta1: 'Continuar',
    cta2: 'Salir del tutorial',
    title: '¿Salir del tutorial?',
  },
};
