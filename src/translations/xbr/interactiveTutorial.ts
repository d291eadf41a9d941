/*
 * Holds the Brazilian Portuguese wording of a guided tutorial in which a cleaner practises on a
 * sample offer and a sample project. The texts follow four steps: sending a bid, accepting a
 * project, completing it, then watching a last video and answering a quiz. Key names carry the
 * stage of a step, such as `NotStarted`, `Started` or `Completed`, and each stage has just the
 * titles, bullets and tips listed under it, so the shape differs from step to step. Nothing here
 * tracks progress or checks answers; the strings are looked up by key path.
 */
import type { Texts } from '../texts';

/**
 * The quiz texts do not mark the right answer; only the explanation implies it, and its position
 * varies: `answer1` fits in `question1`, `answer2` in `question2`. Swapping two answers would
 * therefore change the meaning of whatever refers to them by key. `body3` of step 4 promises six
 * questions, matching `question1` to `question6`, so adding one means editing that sentence. With
 * count 1 and total 4, `stepper` reads "Etapa 1 de 4" and the capitalised `Stepper` "Etapa 1 de 4
 * concluída"; keys are case-sensitive. The step 1 bullets are infinitives because they finish the
 * subtitle "Nesta etapa, você vai:". Forms like "removido(a)" address both genders.
 */
export const interactiveTutorial: Texts = {
  interactiveTutorialErrorVideoNotWatched: 'Oi! Parece que você já quer começar. Só assista ao vídeo antes!',
  interactiveTutorialVideoWatchedCompleted: 'Assisti ao vídeo',
  interactiveTutorial: {
    confirmationVideoWatched: 'Assisti ao vídeo',
    errorVideoNotWatched: 'Oi! Parece que você já quer começar. Só assista ao vídeo antes!',
  },
  interactiveTutorialChecklist: {
    item1: 'Toque neste item para marcá-lo.',
    item2: 'Este item precisa de uma foto. Tire uma e depois marque o item.',
  },
  interactiveTutorialIntroScreen: {
    body1: 'Antes de começar o tutorial, assista a este vídeo rápido sobre o Marketplace do Zelmo',
    bullet1Subtitle: 'Vídeos curtos mostram cada etapa, do primeiro lance ao pagamento.',
    bullet1Title: 'Assista e aprenda',
    bullet2Subtitle: 'Experimente cada etapa com uma oferta e um projeto de exemplo.',
    bullet2Title: 'A prática leva à perfeição',
    subtitle: 'O que esperar',
    title: 'Boas-vindas ao tutorial',
  },
  interactiveTutorialInventory: {
    item1: 'Item estimado (ex.: xampu). Você precisa selecionar um nível clicando na seta à direita.',
    item2: 'Item contado (ex.: toalhas). Informe quantas há.',
  },
  interactiveTutorialLanding: {
    step1SendingYourBid: 'Enviar o seu lance',
    step1NotStarted: {
      body1: '<b>Assista ao vídeo de demonstração</b> e depois coloque em prática o que aprendeu!',
      bullet1: 'Ler os detalhes da oferta',
      bullet2: 'Definir o seu preço',
      bullet3: 'Enviar o seu lance com uma mensagem',
      cta: 'Ir para a oferta de tutorial',
      stepper: 'Etapa {{count}} de {{total}}',
      subtitle: 'Nesta etapa, você vai:',
      title: 'Ofertas e lances',
    },
  },
  interactiveTutorialNoWelcomeCallVersion: {
    body: 'Aprenda a dar lances, aceitar um projeto e concluí-lo. Leva só alguns minutos.',
    cta: 'Começar o tutorial',
  },
  interactiveTutorialQuiz: {
    clarification: 'Por quê?',
    completeCta: 'Concluir o questionário',
    questionNumber: 'Pergunta {{count}} de {{total}}',
    right: 'Certo!',
    title: 'Questionário',
    wrong: 'Não é bem assim',
    question1: {
      answer1: 'Todas as limpezas de que o cliente precisa na propriedade',
      answer2: 'Só uma limpeza',
      explanation: 'Um lance é o começo de um trabalho contínuo. O seu preço vale sempre que a propriedade precisar de uma limpeza.',
      title: 'Quando você envia um lance, ele vale para:',
    },
    question2: {
      answer1: 'Posso esperar para ver se aparece uma oferta melhor',
      answer2: 'Devo estar pronto(a) para aceitar os projetos do cliente',
      explanation:
        'Um lance aceito conecta você com o cliente, que agora conta com você. Aceite os projetos que puder fazer e recuse os outros com antecedência.',
      title: 'Quando um cliente aceita o meu lance...',
    },
    question3: {
      answer1: 'Se o cliente concordar com o novo preço',
      answer2: 'A qualquer momento, sem avisar o cliente',
      explanation: 'Você pode solicitar uma alteração de preço no app. O novo preço vale depois que o seu cliente o aceitar.',
      title: 'Depois que o meu lance foi aceito, posso alterar o meu preço...',
    },
    question4: {
      answer1: 'Em dinheiro, na propriedade',
      answer2: 'Pelo app, na minha conta de pagamentos',
      explanation: 'Quando você marca um projeto como concluído no Zelmo, o cliente é cobrado, e o seu pagamento está a caminho.',
      title: 'Depois de concluir um projeto, eu recebo...',
    },
    question5: {
      answer1: 'Posso ser removido(a) do Marketplace do app',
      answer2: 'Nada, isso é entre o cliente e eu, não é assunto do app',
      explanation:
        'Trabalhar fora do Zelmo é contra os nossos Termos de serviço. Os pagamentos no app também protegem você: você sempre recebe pelo seu trabalho.',
      title: 'Se eu aceitar um pagamento fora do app...',
    },
    question6: {
      answer1: 'Continua igual enquanto eu usar o app',
      answer2: 'Sobe quando mantenho os meus clientes, respondo rápido e recebo boas avaliações',
      explanation: 'Quanto maior o seu nível de acesso no Zelmo, mais chances os clientes têm de ver os seus lances.',
      title: 'O meu nível de acesso no Zelmo...',
    },
  },
  interactiveTutorialStep1: {
    snackAlert: 'O seu lance de tutorial foi enviado!',
    tipBody: 'Uma mensagem simpática e um preço justo ajudam os clientes a escolher você.',
    tipCta: 'Entendi!',
    tipTitle: 'Dica:',
    tutorialOffer: 'Oferta de tutorial',
    rejectOfferDialog: {
      body: 'Você pode recusar ofertas reais que não interessam, mas a oferta de tutorial não pode ser recusada',
      title: 'Você não pode recusar a oferta de tutorial',
    },
    tutorialBanner: {
      body: 'Esta é uma oferta de exemplo. Envie um lance para ver como funciona.',
      cta: 'Enviar um lance',
    },
  },
  interactiveTutorialStep1Completed: {
    Stepper: 'Etapa {{count}} de {{total}} concluída',
    title: 'Ótimo! O seu lance foi aceito',
  },
  interactiveTutorialStep2: {
    tipBody: 'Confira a data, o horário e o endereço antes de aceitar um projeto.',
    tipCta: 'Entendi!',
    tutorialProject: 'Projeto de tutorial',
    rejectProjectDialog: {
      body: 'Você pode recusar projetos reais que não cabem no seu calendário, mas o projeto de tutorial não pode ser recusado',
      title: 'Você não pode recusar o projeto de tutorial',
    },
  },
  interactiveTutorialStep2Completed: {
    bullet1: 'Encontrar os projetos aceitos no seu calendário',
    bullet2: 'Conversar com o seu cliente se tiver dúvidas',
  },
  interactiveTutorialStep2NotStarted: {
    bullet: 'Revisar o projeto de tutorial e aceitá-lo',
    cta: 'Ir para o projeto de tutorial',
  },
  interactiveTutorialStep2Started: {
    title: 'Ótimo! Você aceitou o projeto',
  },
  interactiveTutorialStep3: {
    askedToBeRemoved: {
      body: 'Você pode pedir para ser removido(a) de projetos reais se não puder ir, mas não do projeto de tutorial.',
      title: 'Você não pode pedir para ser removido(a)',
    },
  },
  interactiveTutorialStep3Completed: {
    bullet2: 'O seu cliente vê o relatório e as suas fotos',
    bullet3: 'O pagamento é enviado para a sua conta de pagamentos',
    tipBody: 'As fotos mostram ao seu cliente como o lugar fica bonito depois do seu trabalho.',
    tipCta: 'Entendi!',
    title: 'Muito bem! Você concluiu o projeto',
  },
  interactiveTutorialStep3NotStarted: {
    bullet1: 'Inicie o projeto quando chegar',
    bullet2: 'Siga a lista de tarefas e adicione fotos',
    bullet3: 'Marque o projeto como concluído',
    cta: 'Iniciar o projeto de tutorial',
  },
  interactiveTutorialStep4Completed: {
    body: 'Você já sabe dar lances, aceitar projetos e concluí-los. Agora é só encontrar o seu primeiro cliente!',
    subtitle: 'Você concluiu o tutorial',
    title: 'Parabéns, {{cleanerName}}!',
  },
  interactiveTutorialStep4NotStarted: {
    body1: 'Você está na última etapa: <b>assista ao vídeo de demonstração</b> e responda ao questionário!',
    body2: 'Assista ao último vídeo para fechar o que aprendeu sobre o Marketplace do Zelmo',
    body3: 'Responda a seis perguntas curtas sobre o que aprendeu.',
    subtitle1: 'Assista ao vídeo',
    subtitle2: 'Responda ao questionário',
    title: 'O que significa ser diarista do Marketplace do Zelmo',
  },
  leavingInteractiveTutorialDialog: {
    body: 'Vamos salvar o seu progresso, e você pode voltar quando quiser.',
    cta1: 'Continuar',
    cta2: 'Sair do tutorial',
    title: 'Sair do tutorial?',
  },
};
