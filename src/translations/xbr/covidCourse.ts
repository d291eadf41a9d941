/*
 * Holds the Brazilian Portuguese text for a COVID-19 cleaning course: notices that ask the user to
 * finish it, the lessons themselves, and the quiz that follows. The lessons are numbered title and
 * description pairs, while the quiz steps hold a question with or without numbered options. The
 * two halves depend on each other in content, because quiz wording echoes the lessons: part3
 * teaches washing hands for at least 20 seconds, and option3 of step3 offers 'Pelo menos 20
 * segundos'. Changing a fact in a lesson therefore means checking the matching question as well.
 */
import type { Texts } from '../texts';

/**
 * No entry marks which answer is correct, so an option's number is its only identity here:
 * swapping the texts of option1 and option3 in step3 would put '5 segundos' under option3. Steps
 * 1, 5 and 6 are statements without options, which fit the shared true and false labels. Step8
 * carries its own 'Todas as opções acima' as option6, worded like the shared allOfTheAbove, so
 * keep both alike and that option last, since it refers to those above it. The course name is
 * written out in full in several messages, so renaming it means editing each copy. Keep {{link}}
 * in part2 and part3, and {{link1}} in part6, exactly as spelled.
 */
export const covidCourse: Texts = {
  covid19: {
    completingProjectMessage:
      'Você precisa concluir o Curso informativo sobre limpeza no âmbito do COVID-19 (Coronavírus) antes de concluir um projeto.',
    covid19Course: 'Curso informativo sobre limpeza no âmbito do COVID-19 (Coronavírus)',
    marketplaceBanner:
      'Você precisa concluir o Curso informativo sobre limpeza no âmbito do COVID-19 (Coronavírus) antes de dar lances em novos trabalhos.',
    marketplaceScreenMessage:
      'Você precisa concluir o Curso informativo sobre limpeza no âmbito do COVID-19 (Coronavírus) antes de dar lances em novos trabalhos.',
    nonMarketplaceBanner: 'Recomendamos que você conclua hoje o Curso informativo sobre limpeza no âmbito do COVID-19 (Coronavírus).',
    takeTheCourse: 'Fazer o curso',
  },
  covid19CourseAndQuiz: {
    basedOnRecent:
      'Hóspedes e anfitriões contam com você para manter as casas seguras durante a pandemia de COVID-19. Estas orientações mostram como proteger todos eles, e você também.\n\nElas seguem as recomendações do CDC, a agência de saúde pública dos Estados Unidos, e da OMS para limpar e desinfetar casas.',
    courseSubtitle: 'Curso',
    haveYouAlready: 'Você já leu o curso?',
    letYourCustomersKnow:
      'Mostre aos seus clientes que você limpa com segurança. Depois que você passar no questionário, a certificação "Curso informativo sobre limpeza no âmbito do COVID-19 (Coronavírus)" aparecerá ao lado do seu nome.',
    notReady: 'Ainda não está pronto(a)? Leia o curso primeiro.',
    quizSubtitle: 'Questionário',
    startTheCourse: 'Começar o curso',
    startTheQuiz: 'Começar o questionário',
    takeTheCourse: 'Fazer o curso',
    takeTheQuiz: 'Responder ao questionário',
    title: 'Curso informativo sobre limpeza no âmbito do COVID-19 (Coronavírus)',
    courseParts: {
      part1: {
        description:
          'Fique em casa se tiver febre, tosse ou qualquer outro sintoma. Avise os seus clientes com antecedência, para que encontrem outro(a) diarista.',
        title: 'Não trabalhe se estiver se sentindo mal',
      },
      part2: {
        description: "Febre, tosse e falta de ar são os mais comuns. Veja a <a href='{{link}}'>lista completa de sintomas</a>.",
        title: 'Conheça os sintomas',
      },
      part3: {
        description:
          "Use água e sabão por pelo menos 20 segundos. Lave as mãos ao chegar, depois de tirar as luvas e antes de sair. Veja <a href='{{link}}'>como lavar as mãos</a>.",
        title: 'Lave as mãos com frequência',
      },
      part4: {
        description: 'Use um par novo em cada casa e jogue-o fora quando terminar. Não toque no rosto nem no celular com elas.',
        title: 'Use luvas descartáveis',
      },
      part5: {
        description: 'Cubra o nariz e a boca durante todo o tempo dentro da casa.',
        title: 'Use máscara',
      },
      part6: {
        description:
          "Escolha um produto da <a href='{{link1}}'>lista de desinfetantes registrados</a>. Siga as instruções do rótulo e nunca o misture com outro produto.",
        title: 'Use o desinfetante certo',
      },
      part7: {
        description: 'Os desinfetantes não funcionam bem na sujeira. Limpe todas as superfícies com água e sabão antes de desinfetá-las.',
        title: 'Primeiro limpe, depois desinfete',
      },
      part8: {
        description:
          'Mantenha a superfície molhada pelo tempo que o rótulo indica e depois deixe secar. Se você enxugar cedo demais, os germes ficam.',
        title: 'Dê tempo para o desinfetante agir',
      },
      part9: {
        description: 'Maçanetas, interruptores, torneiras, controles remotos, mesas e telefones precisam de mais atenção.',
        title: 'Desinfete o que todos tocam',
      },
      part10: {
        description: 'Abra as janelas assim que chegar e deixe-as abertas enquanto trabalha.',
        title: 'Deixe o ar circular',
      },
      part11: {
        description:
          'Não sacuda a roupa de cama nem as toalhas usadas. Lave-as na temperatura mais alta que o tecido permitir e seque-as completamente.',
        title: 'Tenha cuidado com a roupa suja',
      },
      part12: {
        description: 'Feche os sacos antes de levá-los para fora e coloque um saco novo em cada lixeira.',
        title: 'Retire o lixo com segurança',
      },
      part13: {
        description: 'Trabalhe quando a casa estiver vazia. Se houver alguém, fique a pelo menos 2 metros de distância.',
        title: 'Mantenha distância',
      },
      part14: {
        description: 'Desinfete os seus utensílios entre uma casa e outra. Ao chegar em casa, troque de roupa e lave a que usou.',
        title: 'Mantenha os utensílios e as roupas limpos',
      },
    },
    quizSteps: {
      allOfTheAbove: 'Todas as opções acima',
      false: 'Falso',
      true: 'Verdadeiro',
      step1: {
        question: 'Você pode fazer limpeza com febre baixa se usar máscara.',
      },
      step2: {
        option1: 'Febre',
        option2: 'Tosse',
        option3: 'Falta de ar',
        option4: 'Coceira nos pés',
        option5: 'Fome',
        question: 'Quais destes são sintomas comuns da COVID-19?',
      },
      step3: {
        option1: '5 segundos',
        option2: '10 segundos',
        option3: 'Pelo menos 20 segundos',
        option4: 'Pelo menos 5 minutos',
        question: 'Por quanto tempo você deve lavar as mãos?',
      },
      step4: {
        option1: 'Em cada cômodo',
        option2: 'Em cada casa',
        option3: 'Uma vez por semana',
        option4: 'Só quando as antigas rasgarem',
        question: 'Quando você precisa de um novo par de luvas descartáveis?',
      },
      step5: {
        question: 'Você deve limpar a superfície com água e sabão antes de desinfetá-la.',
      },
      step6: {
        question: 'O desinfetante funciona melhor quando você o enxuga na hora.',
      },
      step7: {
        option1: 'Misturar dois desinfetantes',
        option2: 'Seguir as instruções do rótulo',
        option3: 'Usar o mínimo possível',
        option4: 'Adicionar água quente',
        question: 'Como conseguir o melhor resultado de um desinfetante?',
      },
      step8: {
        option1: 'Maçanetas',
        option2: 'Interruptores',
        option3: 'Torneiras',
        option4: 'Controles remotos',
        option5: 'Mesas',
        option6: 'Todas as opções acima',
        question: 'Quais superfícies você deve desinfetar depois de cada estadia?',
      },
      step9: {
        option1: 'Sacudir pela janela',
        option2: 'Lavar na temperatura mais alta que o tecido permitir',
        option3: 'Deixar arejar por uma hora',
        option4: 'Borrifar perfume',
        option5: 'Deixar para os próximos hóspedes',
        question: 'O que fazer com a roupa de cama e as toalhas usadas?',
      },
    },
  },
};
