import type { Texts } from '../texts';

export const covidCourse: Texts = {
  covid19: {
    completingProjectMessage: 'Debes completar el Curso de formación y seguridad sobre COVID-19 antes de terminar un proyecto.',
    covid19Course: 'Curso de formación y seguridad sobre COVID-19',
    marketplaceBanner: 'Debes completar el Curso de formación y seguridad sobre COVID-19 antes de ofertar en nuevos trabajos.',
    marketplaceScreenMessage: 'Debes completar el Curso de formación y seguridad sobre COVID-19 antes de ofertar en nuevos trabajos.',
    nonMarketplaceBanner: 'Te recomendamos completar hoy el Curso de formación y seguridad sobre COVID-19.',
    takeTheCourse: 'Tomar el curso',
  },
  covid19CourseAndQuiz: {
    basedOnRecent:
      'Huéspedes y anfitriones cuentan contigo para que las casas sean seguras durante la pandemia de COVID-19. Estas indicaciones te muestran cómo protegerlos y protegerte.\n\nSiguen las recomendaciones de los CDC y la OMS para limpiar y desinfectar casas.',
    courseSubtitle: 'Curso',
    haveYouAlready: '¿Ya leíste el curso?',
    letYourCustomersKnow:
      'Demuestra a tus clientes que limpias de forma segura. Cuando apruebes el cuestionario, la insignia del curso aparecerá junto a tu nombre.',
    notReady: '¿Aún no? Lee primero el curso.',
    quizSubtitle: 'Cuestionario',
    startTheCourse: 'Empezar el curso',
    startTheQuiz: 'Empezar el cuestionario',
    takeTheCourse: 'Tomar el curso',
    takeTheQuiz: 'Hacer el cuestionario',
    title: 'Curso de formación y seguridad sobre COVID-19',
    courseParts: {
      part1: {
        description:
          'Quédate en casa si tienes fiebre, tos o cualquier otro síntoma. Avisa pronto a tus clientes para que puedan encontrar a otra persona de limpieza.',
        title: 'No trabajes si te sientes mal',
      },
      part2: {
        description:
          "La fiebre, la tos y la falta de aire son los más comunes. Aquí tienes la <a href='{{link}}'>lista completa de síntomas</a>.",
        title: 'Conoce los síntomas',
      },
      part3: {
        description:
          "Usa agua y jabón durante al menos 20 segundos. Lávatelas al llegar, después de quitarte los guantes y antes de irte. Mira <a href='{{link}}'>cómo lavarte las manos</a>.",
        title: 'Lávate las manos a menudo',
      },
      part4: {
        description: 'Usa un par nuevo en cada casa y tíralo cuando termines. No te toques la cara ni el móvil con ellos.',
        title: 'Usa guantes desechables',
      },
      part5: {
        description: 'Cúbrete la nariz y la boca todo el tiempo que estés dentro de la casa.',
        title: 'Usa mascarilla',
      },
      part6: {
        description:
          "Elige un producto de la <a href='{{link1}}'>lista de desinfectantes registrados</a>. Sigue las instrucciones de la etiqueta y nunca lo mezcles con otro producto.",
        title: 'Usa el desinfectante adecuado',
      },
      part7: {
        description:
          'Los desinfectantes no funcionan bien sobre la suciedad. Limpia cada superficie con agua y jabón antes de desinfectarla.',
        title: 'Primero limpia, después desinfecta',
      },
      part8: {
        description:
          'Mantén la superficie mojada el tiempo que indique la etiqueta y luego déjala secar. Si la secas antes, quedan gérmenes.',
        title: 'Deja que el desinfectante actúe',
      },
      part9: {
        description: 'Los pomos, interruptores, grifos, mandos a distancia, mesas y teléfonos son los que más atención necesitan.',
        title: 'Desinfecta lo que todos tocan',
      },
      part10: {
        description: 'Abre las ventanas en cuanto llegues y déjalas abiertas mientras trabajas.',
        title: 'Deja entrar aire fresco',
      },
      part11: {
        description:
          'No sacudas las sábanas ni las toallas usadas. Lávalas a la temperatura más alta que permita la tela y sécalas por completo.',
        title: 'Manipula la ropa con cuidado',
      },
      part12: {
        description: 'Cierra las bolsas antes de sacarlas y pon una bolsa nueva en cada cubo.',
        title: 'Saca la basura de forma segura',
      },
      part13: {
        description: 'Trabaja cuando la casa esté vacía. Si hay alguien, mantente al menos a 2 metros.',
        title: 'Mantén la distancia',
      },
      part14: {
        description: 'Desinfecta tus herramientas entre una casa y otra. Cuando llegues a tu casa, cámbiate de ropa y lávala.',
        title: 'Mantén limpias tus herramientas y tu ropa',
      },
    },
    quizSteps: {
      allOfTheAbove: 'Todas las anteriores',
      false: 'Falso',
      true: 'Verdadero',
      step1: {
        question: 'Puedes limpiar con un poco de fiebre si usas mascarilla.',
      },
      step2: {
        option1: 'Fiebre',
        option2: 'Tos',
        option3: 'Falta de aire',
        option4: 'Picor en los pies',
        option5: 'Hambre',
        question: '¿Cuáles de estos son síntomas comunes de la COVID-19?',
      },
      step3: {
        option1: '5 segundos',
        option2: '10 segundos',
        option3: 'Al menos 20 segundos',
        option4: 'Al menos 5 minutos',
        question: '¿Cuánto tiempo debes lavarte las manos?',
      },
      step4: {
        option1: 'En cada habitación',
        option2: 'En cada casa',
        option3: 'Una vez a la semana',
        option4: 'Solo cuando se rompan los viejos',
        question: '¿Cuándo necesitas un par nuevo de guantes desechables?',
      },
      step5: {
        question: 'Debes limpiar una superficie con agua y jabón antes de desinfectarla.',
      },
      step6: {
        question: 'Un desinfectante funciona mejor si lo secas enseguida.',
      },
      step7: {
        option1: 'Mezclar dos desinfectantes',
        option2: 'Seguir las instrucciones de la etiqueta',
        option3: 'Usar la menor cantidad posible',
        option4: 'Añadir agua caliente',
        question: '¿Cómo se consigue el mejor resultado con un desinfectante?',
      },
      step8: {
        option1: 'Pomos',
        option2: 'Interruptores',
        option3: 'Grifos',
        option4: 'Mandos a distancia',
        option5: 'Mesas',
        option6: 'Todas las anteriores',
        question: '¿Qué superficies debes desinfectar después de cada estancia?',
      },
      step9: {
        option1: 'Sacudirlas por la ventana',
        option2: 'Lavarlas a la temperatura más alta que permita la tela',
        option3: 'Ventilarlas durante una hora',
        option4: 'Rociarlas con perfume',
        option5: 'Dejarlas para los próximos huéspedes',
        question: '¿Qué debes hacer con las sábanas y toallas usadas?',
      },
    },
  },
};
