/*
 * Supplies the Brazilian Portuguese wording for chat as one nested constant: conversation rules,
 * payment-method prompts, message lists, ready-made greetings and warnings about working off the
 * platform. It holds only strings, with no functions or mutable state, so text is reached by its
 * key path, such as messagesScreen.chargeTypes.hourly for 'por hora'. Values that vary are left as
 * named markers inside the sentences, and tappable phrases are wrapped in anchor tags whose href
 * carries a short token rather than a web address. The type-only import is erased at build time,
 * so loading this module pulls in nothing from the texts module.
 */
import type { Texts } from '../texts';

/**
 * Keys and marker names must survive any rewording; only the prose around them is free to change.
 * Marker styles differ by entry, so keep each as written: {{name}} in standardMessage, %{name} in
 * sayHelloTo, :price and :currency in notAllowedToWorkOutside. Href tokens such as goToChatTerms
 * also stay untranslated. Count-based entries carry one, other and zero forms: offerBedroom with a
 * count of 3 under other reads '3 quartos', and zero uses the plural, '0 quartos'. In result, the
 * one form spells out its 1 instead of using a marker. systemWarning stops at 'leia as', which
 * systemWarningUnderlined completes grammatically, so translate the two together.
 */
export const chat: Texts = {
  chatAssistModal: {
    title: 'Dicas para conversar com o seu cliente:',
    bulletPoint: {
      '1': 'Diga claramente a que horas você vai chegar à propriedade.',
      '2': 'Pergunte ao cliente do que ele precisa: uma limpeza comum ou uma limpeza pesada?',
      '3': 'Confira se você tem todas as informações para entrar na propriedade.',
      '4': 'Depois da limpeza, pergunte ao cliente o que ele achou e peça uma avaliação no app.',
    },
  },
  chatRules: {
    askQuestions: 'Use o chat para tirar dúvidas',
    askQuestionsDescription: 'Descubra do que o cliente precisa antes de começarem a trabalhar juntos.',
    askToAccept: 'Peça ao cliente para aceitar o seu lance',
    askToAcceptDescription: 'Você pode começar a trabalhar com o cliente assim que ele aceitar o seu lance.',
    dontSharePersonalInfo: 'Não compartilhe informações de contato',
    dontSharePersonalInfoDescription: 'Telefones, e-mails e sobrenomes não são permitidos até que o seu lance seja aceito.',
    howToUserOurChat: 'Como usar o nosso chat',
  },
  ConversationScreen: {
    agreeToRulesAreYouSure: 'Tem certeza de que quer enviar esta mensagem?',
    agreeToRulesButtomLabel: 'Concordo com as regras do chat',
    agreeToRulesConfirm: 'Sim, enviar',
    customerNeedsPaymentMethod: 'O cliente precisa adicionar um método de pagamento para responder',
    estProjectsPerMonth: 'Projetos por mês (est.): {{projectsAmount}}',
    loadRequest: 'Carregando a solicitação...',
    notRetrieve: 'Não foi possível carregar os dados do lance...',
    notShareLong: 'Não compartilhe telefones, e-mails nem sobrenomes antes que o seu lance seja aceito.',
    notShareShort: 'Não compartilhe informações pessoais',
    offerText: 'em {{address}} (ver oferta)',
    systemWarning: 'Este chat é monitorado pelo nosso Atendimento ao Cliente. Por favor, leia as',
    systemWarningUnderlined: 'regras do chat',
    thisIncidentHasBeenReported:
      'A sua mensagem tem informações que os nossos Termos de serviço não permitem. O caso foi comunicado aos nossos moderadores.',
    viewRequest: 'Ver solicitação',
    warn: 'Por favor, não inclua {{infraction}} no seu lance. A administração foi avisada.',
    writeAMessage: 'Escreva uma mensagem',
    disintermediationBanner: {
      reportedToModerators: 'O caso foi comunicado aos nossos moderadores.',
      yourMessageIsNotAllowed: '\tA sua mensagem tem informações que os nossos <a href="onTermsPress">termos de serviço</a> não permitem.',
    },
    offerBathroom: {
      one: '{{count}} banheiro',
      other: '{{count}} banheiros',
      zero: '{{count}} banheiros',
    },
    offerBedroom: {
      one: '{{count}} quarto',
      other: '{{count}} quartos',
      zero: '{{count}} quartos',
    },
  },
  customerAddPaymentToChat: {
    infoLink: "<a href='link'>Por que isso é necessário?</a>",
    title: 'O cliente precisa adicionar um método de pagamento para responder',
  },
  customerAddPaymentToChatModal: {
    description:
      'Um método de pagamento mostra que o cliente está pronto para contratar e garante que você receba pelo seu trabalho. Vocês poderão conversar assim que ele adicionar um.',
    title: 'Por que exigimos um método de pagamento dos clientes?',
  },
  inspector: {
    tag: 'Inspeção',
    infoText: {
      for: 'Inspeção de',
      seeMore: ' e {{qty}} mais.',
    },
  },
  messagesListScreen: {
    emptyStateSubTitle: 'As suas conversas com clientes aparecerão aqui.',
    emptyStateTitle: 'Você ainda não tem mensagens.',
    standardMessage: 'Diga oi para {{name}}.',
    title: 'Mensagens',
  },
  messagesScreen: {
    addPaymentMethod: 'Adicionar um método de pagamento',
    addPaymentMethodMessage: 'Por favor, adicione um método de pagamento à sua conta para continuar esta conversa.',
    addPaymentMethodToChat: 'Adicione um método de pagamento para conversar',
    doNotIncludePersonalInformation:
      'Por favor, não inclua %{infraction} na sua mensagem. Se quiser falar diretamente com o(a) diarista, aceite o lance. Se não gostar do(a) diarista, você pode excluí-lo(a) do seu perfil.',
    doNotShareInformation: 'Não compartilhe informações de contato',
    expired: 'Expirou',
    expires: 'Expira em',
    fail: 'Falha ao carregar as mensagens',
    lostConnection: 'Perdemos a conexão ao carregar as suas mensagens. Por favor, tente novamente mais tarde',
    messageBlockedError: "Mensagem bloqueada. Informações de contato não são permitidas pelos nossos <a href='link'>Termos e Condições</a>",
    sayHelloTo: 'Diga oi para %{name}',
    viewBid: 'Ver lance',
    chargeTypes: {
      flat: 'por projeto',
      hourly: 'por hora',
    },
  },
  newChat: {
    file: 'Arquivo',
    photo: 'Foto',
    search: 'Buscar',
    video: 'Vídeo',
    conversationScreen: {
      beginningInviteCustomer: 'Este é o começo da sua conversa com %{user}, cliente que você convidou.',
      blocked: 'Bloqueado',
      customerNeedsPaymentMethod: 'O cliente precisa adicionar um método de pagamento para iniciar uma conversa',
      document: 'Documento',
      ended: 'Esta conversa não está mais disponível.',
      files: 'Arquivos',
      lastSeen: 'Visto',
      media: 'Mídia',
      messageDeleted: 'Mensagem excluída',
      messageWarning:
        "A sua mensagem tem informações que os nossos <a href='goToChatTerms'>termos de serviço</a> não permitem. O caso foi comunicado aos nossos moderadores.",
      sendAMessage: 'Envie uma mensagem',
      thisChatIsMonitored: 'Este chat é monitorado pelo nosso Atendimento ao Cliente para garantir a qualidade.',
      today: 'Hoje',
      bid: {
        expiresIn: 'Expira em',
        offerDetails: 'Detalhes da oferta',
        perHour: 'por hora',
        perProject: 'por projeto',
        price: 'Preço:',
        projectsPerMonth: 'Projetos por mês (est.):',
      },
      chatRules: {
        againstOurTerms:
          "É contra os nossos <a href='goToChatTerms'>termos de serviço</a> conversar fora da plataforma ou encontrar clientes antes que o seu lance seja aceito. Quem descumpre esta regra é removido imediatamente do Marketplace.",
        agree: 'Concordo',
        askAboutTheRequest: 'Você já se apresentou na mensagem do seu lance. Use o chat se tiver dúvidas sobre a solicitação.',
        askCustomerToAccept: 'Peça ao cliente para aceitar o seu lance',
        askCustomerToAcceptFirst: 'Espere o cliente aceitar o seu lance antes de continuar a conversa.',
        askQuestions: 'Use o chat para tirar dúvidas',
        dontSharePersonalInfo: 'Não compartilhe informações de contato',
        howToUse: 'Como conversar com um possível cliente no Zelmo',
        info: 'Este chat é monitorado pelo nosso Atendimento ao Cliente para garantir a qualidade.',
      },
    },
    infoCard: {
      coHostForCustomerName: 'Coanfitrião de {{customerName}}',
    },
    messagesScreen: {
      adjustSearch: 'Por favor, ajuste a busca e tente novamente.',
      contacts: 'Contatos',
      conversations: 'Conversas',
      couldntFindResults: 'Não encontramos nenhum resultado para a sua busca.',
      findNewCustomers: 'Encontrar novos clientes',
      goToLegacyChat:
        "Encontre as suas mensagens antigas no chat anterior, disponível por tempo limitado. <a href='goToLegacyChat'>Ver todas as mensagens.</a>",
      inviteCustomers: 'Convidar clientes',
      messages: 'Mensagens',
      newChat: 'Iniciar conversa',
      noChats: 'Você ainda não tem conversas.',
      noMessagesYet: 'Nenhuma mensagem ainda.',
      offerPending: 'Oferta pendente',
      termsNotAcceptedPendingMessages: 'Mensagens pendentes',
      result: {
        one: '1 resultado',
        other: '%{count} resultados',
        zero: '%{count} resultados',
      },
    },
    tag: {
      coHost: 'Coanfitrião',
    },
  },
  no_contacts_modal: {
    non_marketplace_text:
      'Para começar a usar o chat, entre no nosso Marketplace e faça o seu negócio crescer, ou convide clientes para trabalhar com você no Zelmo',
    text: 'Para começar a usar o chat, envie lances ou convide clientes para trabalhar com você no Zelmo',
    title: 'Você ainda não tem contatos para conversar',
  },
  notAllowedToWorkOutside: {
    plural:
      'Lembrete: você não pode trabalhar com os seus clientes fora da plataforma. Se isso acontecer, você poderá receber uma multa de até :price :currency.',
  },
  prepopulatedMessages: {
    cleanlinessStandard:
      'Oi, {{hostName}}, aqui é {{cleanerName}}. Agradeço por aceitar o meu lance! Limpo cada casa como se a minha própria família fosse ficar nela. Quando seria um bom momento para falarmos da sua propriedade?',
    lookForward:
      'Oi, {{name}}, agradeço por aceitar o meu lance! Vai ser um prazer trabalhar com você. Há algo que eu deva saber sobre a sua propriedade antes da primeira limpeza?',
    mission:
      'Oi, {{name}}, agradeço por me escolher! A minha missão é simples: os seus hóspedes entram e se sentem em casa. Conte o que é mais importante para você na sua propriedade.',
    moreInfo:
      'Oi, {{name}}, agradeço por aceitar o meu lance! Pode me contar um pouco mais sobre a sua propriedade, como o acesso, a lavanderia e os produtos? Assim já chego com tudo pronto.',
    myGoal:
      'Oi, {{hostName}}, aqui é {{cleanerName}}. Agradeço por aceitar o meu lance! O meu objetivo é receber 5 estrelas em limpeza de cada hóspede. Vamos falar de como conseguir isso na sua propriedade?',
    newCleaner:
      'Oi, {{hostName}}, sou {{cleanerName}} e vou cuidar da limpeza para você. Agradeço por aceitar o meu lance! Adoraria saber como você gosta das coisas na sua propriedade.',
    pleasureToMeet:
      'Oi, {{hostName}}, é um prazer conhecer você! Sou {{cleanerName}} e fiquei feliz que você aceitou o meu lance. Tem alguns minutos para conversar sobre a sua propriedade?',
    rentalExperience:
      'Oi, {{hostName}}, agradeço por aceitar o meu lance! Sou {{cleanerName}} e sei como tudo precisa ser rápido entre um hóspede e outro. Há algo especial na sua propriedade que eu deva planejar?',
    shortPresentation:
      'Oi, {{name}}, agradeço por aceitar o meu lance! Sou diarista profissional, e aluguel por temporada é o que faço de melhor. Pode me perguntar o que quiser, e conte sobre a sua propriedade.',
    standardDeepCleaning:
      'Oi, {{hostName}}, aqui é {{cleanerName}}. Agradeço por aceitar o meu lance! Faço limpezas comuns e limpezas pesadas. De qual a sua propriedade precisa primeiro?',
    takePrideIn:
      'Oi, {{hostName}}, sou {{cleanerName}}. Agradeço por me confiar a sua propriedade! Capricho nos pequenos detalhes que os hóspedes notam. Conte quais são importantes para você.',
    topNotchServices:
      'Oi, {{hostName}}, aqui é {{cleanerName}}. Agradeço por aceitar o meu lance! Conte com um trabalho de primeira e com fotos depois de cada limpeza. Quando podemos ver os detalhes da sua propriedade?',
    trackRecord:
      'Oi, {{hostName}}, agradeço por aceitar o meu lance! Sou {{cleanerName}}, e no meu perfil você pode ler o que outros anfitriões dizem do meu trabalho. Vamos falar do que a sua propriedade precisa?',
    workTogether:
      'Oi, {{name}}, agradeço por aceitar o meu lance! Estou muito feliz que vamos trabalhar juntos. Vamos falar da sua propriedade e das próximas reservas?',
    yearsOfExperience:
      'Oi, {{hostName}}, sou {{cleanerName}}. Agradeço por aceitar o meu lance! Tenho anos de experiência com aluguel por temporada e sempre gosto de aprender como cada anfitrião prefere as coisas. O que devo saber sobre a sua propriedade?',
  },
  rulesReminder: {
    asAReminder:
      'Lembrete: você não pode trabalhar com {{name}} fora da plataforma. Se isso acontecer, você será removido(a) do Marketplace e poderá receber uma multa de até US$ 5.000.',
    iAgree: 'Concordo',
    readMoreInOur: 'Saiba mais nos nossos',
    termsAndConditions: 'Termos e Condições',
    theMoreProjectsYouComplete: 'Quanto mais projetos você concluir, mais clientes enviaremos para você!',
    youAreNowConnected: 'Agora você está conectado(a) com {{name}}.\nContinue com o bom trabalho!',
  },
};
