/*
 * Supplies the Brazilian Portuguese wording for a cleaner's path into the Marketplace: applying,
 * setting up the account, passing the background check, connecting payouts, and then keeping up a
 * public profile with its access levels, badges and work photos. It is one nested constant with no
 * logic, so code reaches a text by its key path, and the groups roughly follow screens, cards and
 * dialogs. The strings are templates as well as prose: some carry tokens to be filled with runtime
 * values, some carry inline bold or link tags, and a few are date patterns. The type import is
 * erased at compile time and adds no runtime dependency.
 */
import type { Texts } from '../texts';

/**
 * The annotation has the compiler check this literal against Texts, but it can't see inside
 * strings, so tokens such as {{date}} and href values such as 'rescheduleLink' must keep their
 * exact spelling when wording changes. With quantity 3, youHavePlural reads "Você enviou 3 pedidos
 * de referência."; youHave has its 1 written in. The one, other and zero entries are count
 * variants of one sentence. Values like 'DD MMM, YYYY' are patterns, not words to translate.
 * Limits quoted in prose, such as 75 characters, 6 photos or 30 days, enforce nothing here and
 * must be edited by hand if the rule changes.
 */
export const applicationAndProfile: Texts = {
  bio: 'Bio',
  blockProfileUpdate:
    'Você não pode alterar as suas informações pessoais porque está no processo de inscrição no Marketplace.\nDepois de concluir todas as etapas necessárias, você poderá voltar e atualizá-las.',
  snnInfoLink: 'Você precisa disso para trabalhar no Zelmo. Pediremos em outra etapa.',
  snnQuestion: 'Você tem um SSN, ITIN ou EIN?',
  marketplaceApplication: {
    addReferenceStep: {
      defaultRequestMessage:
        'Oi! Estou me inscrevendo no Marketplace do Zelmo, que pode me ajudar a encontrar trabalhos de limpeza em aluguéis por temporada e a fazer o meu negócio crescer. Você pode recomendar o meu trabalho? É bem rápido, e a sua ajuda é muito importante para mim. Agradeço desde já!',
    },
    cantAcceptYourApplicationNow: {
      text: 'No momento, atingimos o limite de novos diaristas na sua região. Entraremos em contato por e-mail quando precisarmos de mais.',
      title: 'Não podemos aceitar a sua inscrição no Marketplace agora.',
    },
  },
  marketplaceApplicationFlow: {
    profileStep: {
      nextButtons: {
        step1: {
          descriptionOfYourself: 'Próximo: descrição sobre você',
        },
        step2: {
          businessInformation: 'Próximo: informações da empresa',
        },
        step3: {
          photoId: 'Próximo: documento de identificação',
        },
        step4: {
          personalInformation: 'Próximo: informações pessoais',
        },
        step5: {
          profilePicture: 'Próximo: foto de perfil',
        },
      },
    },
  },
  marketplaceApplicationSetup: {
    additionalReferenceRequest: 'Precisamos de mais referências para analisar a sua inscrição.',
    bioFieldPlaceholder: 'Cause uma ótima primeira impressão com uma descrição profissional!',
    congratsDescription:
      'A sua conta está pronta para receber ofertas. Elas aparecerão em breve na seção Ofertas do Marketplace.\nBoa sorte!',
    later: 'Mais tarde',
    title: 'Marketplace do Zelmo',
    afterWorkReferences: {
      addAReference: 'Adicionar uma referência',
      description: 'Pelo menos uma das suas referências precisa responder para a sua inscrição ser analisada.',
      notRequested: 'Você ainda não pediu nenhuma referência.',
      oneReference: 'Você precisa de pelo menos 1 referência.',
      oneReferenceRequired: 'Basta uma referência, mas com mais delas as suas chances de ser aceito(a) aumentam.',
      reminder: 'O lembrete foi enviado para {{name}}!',
      requestFinished: '{{number}} das suas referências responderam',
      subTitle: 'Aguardando respostas',
      title: 'Referências',
      waiting_responses: 'Aguardando resposta',
      youHave: 'Você enviou 1 pedido de referência',
      youHavePlural: 'Você enviou {{quantity}} pedidos de referência.',
    },
    applicationDenied: {
      applicationDeferred: 'A sua inscrição foi adiada',
      reachedTheLimit:
        'No momento, atingimos o limite de novos diaristas na sua região. Entraremos em contato por e-mail quando precisarmos de mais.',
    },
    applicationReview: {
      description: 'A nossa equipe vai analisar as suas referências e avisar você do resultado.',
      reviewRevisionRequest: 'Por favor, adicione mais referências que confirmem a sua experiência com limpeza de aluguéis por temporada.',
      subTitle: 'Pendente',
      title: 'Análise da inscrição',
    },
    callScheduledModal: {
      youScheduled: 'Você agendou uma ligação para {{date}} às {{time}}.',
    },
    cleaningExperience: {
      description: 'Conte sobre a sua experiência com limpeza de aluguéis por temporada.',
      haveYouCleanedVacationRentalsBefore: 'Você já fez limpeza em aluguéis por temporada?',
      title: 'Experiência com limpeza',
      yearsOfExperience: 'Anos de experiência',
    },
    errors: {
      contactRequired: 'O contato é obrigatório',
      nameRequired: 'O nome é obrigatório',
    },
    profile: {
      description: 'Adicione uma foto, uma bio curta e as suas informações pessoais.',
      descriptionv2: 'Apresente-se aos seus futuros clientes.',
      title: 'Perfil',
      beforeYouStartModal: {
        bulletPoint1: '1. Uma foto sua, para usar como foto de perfil.',
        bulletPoint2:
          '2. Uma bio com uma descrição profissional da sua experiência com limpeza de aluguéis por temporada, com cerca de 60 palavras, para causar uma ótima primeira impressão!',
        bulletPoint3: '3. Uma foto da sua carteira de motorista, do passaporte ou de um documento de identidade oficial, frente e verso.',
        title: 'Antes de começar, tenha em mãos:',
      },
      photoID: {
        back: 'Verso',
        front: 'Frente',
      },
      step1: {
        addPhoto: 'Adicionar foto',
        bioInputDescription:
          '<b>Confira se a sua bio é válida.</b> Não inclua sobrenome, nome de empresa, endereço, telefone, site, e-mail nem redes sociais.',
        bioInputDescription1: 'Confira se a sua bio é válida.',
        bioInputDescription2: 'Não inclua sobrenome, nome de empresa, endereço, telefone, site, e-mail nem redes sociais.',
        bioInputError: 'A sua bio deve ter pelo menos 75 caracteres. Por favor, destaque a sua experiência com limpeza.',
        bioInputSuccess: 'A sua bio está ficando boa. Vamos um pouco além! Os clientes adoram uma bio detalhada.',
        bioInputSuccessGreat: 'Que ótima bio! Você começou muito bem!',
        errorImage: 'Você precisa enviar uma foto antes de continuar',
        errorImageID: 'Você precisa enviar um documento válido antes de continuar',
        howToGetGreatBio: 'Como escrever uma ótima bio.',
        rulesToGetPhotoApproved1: 'A sua inscrição não será aprovada sem uma foto válida.',
        rulesToGetPhotoApproved2: 'Regras e exemplos de fotos aprovadas',
        shouldBeUrl: 'Deve ser um endereço de site válido',
        subtitleInsidePage: 'Esta é a foto de perfil que os seus possíveis clientes verão.',
        title2InsidePage: 'Uma breve descrição sobre você',
        titleInsidePage: 'Foto de perfil',
        websiteIfHaveOne: 'Site (se você tiver um)',
      },
      step2: {
        photoID: 'Documento de identificação',
        pleaseUploadAnID: 'Por favor, envie uma foto do seu documento de identificação.',
        rulesToGetPhotoApproved1: 'A sua inscrição não será aprovada sem fotos válidas do documento.',
        rulesToGetPhotoApproved2: 'Por que precisamos do seu documento',
      },
      step3: {
        dateOfBirth: 'Data de nascimento',
        errorFirstName: 'Você precisa informar o seu nome',
        errorLastName: 'Você precisa informar o seu sobrenome',
        firstName: 'Nome',
        haveYouEverEnvolveInViolence: 'Você já foi condenado(a) por um crime de roubo ou violência?',
        infoDateOfBirth: 'O seu nome e a sua data de nascimento devem ser iguais aos do seu documento.',
        infoHaveYouEverEnvolveInViolence: 'Faremos uma verificação de antecedentes em outra etapa.',
        lastName: 'Sobrenome',
        selectADate: 'Selecione uma data',
        title: 'Informações pessoais',
      },
    },
    requestsText: {
      requestSuccess: 'Etapa {{number}} concluída',
      tooltipSuccess: 'O pedido de referência foi enviado.',
    },
    serviceArea: {
      cannotFindAddress: 'Não encontro meu endereço',
      description: 'Escolha onde você quer trabalhar.',
      subtitleInsidePage:
        'Você pode usar qualquer endereço da região desejada, não precisa ser o seu. Se trabalha em vários locais, poderá adicioná-los ao seu perfil depois que a inscrição for aprovada.',
      title: 'Área de atuação',
      titleInsidePage: 'Digite um endereço para definir a sua área de atuação',
      titleMap: 'Até que distância você aceita ir?',
    },
    status: {
      completed: 'Concluído',
    },
    stepsAway: {
      step1: 'Oi, {{cleaner}}! Vamos fazer a sua inscrição passo a passo.',
      step2: 'Ótimo começo! Agora diga onde você quer trabalhar.',
      step3: 'Muito bem! Agora crie o seu perfil.',
      step4: 'Está quase! Conclua a última etapa e pronto.',
      step5: 'Tudo pronto! Agora as suas referências precisam responder.',
    },
    workReferences: {
      addAnother: 'Adicionar outra referência',
      atLeastOneReference: 'Pelo menos uma das suas referências precisa responder para a sua inscrição ser aceita.',
      buttonText: 'Pedir referências',
      description: 'Peça a antigos clientes que contem como é o seu trabalho.',
      emailInvitation: 'Mensagem para o seu cliente',
      howReferencesWorks: 'Como funcionam as referências',
      subtitleInsidePage: 'Adicione clientes para quem você já fez limpeza. Vamos perguntar a eles sobre o seu trabalho.',
      title: 'Referências profissionais',
      titleInsidePage: 'Quem pode recomendar o seu trabalho?',
      finalModal: {
        body: 'Você concluiu a sua inscrição no Marketplace. A nossa equipe levará de 2 a 3 dias para analisar as suas referências.',
      },
    },
    list: {
      modalClose: {
        buttonResume: 'Retomar inscrição',
        continueLater: 'Continuar mais tarde',
        description: 'Você não receberá ofertas de trabalho de clientes de aluguel por temporada até concluir a sua inscrição.',
        title: 'Quer continuar a sua inscrição no Marketplace mais tarde?',
        unsaved: 'O que você preencheu aqui não será salvo.',
      },
    },
  },
  modalAskingForReferences: {
    title: 'Como funcionam as referências',
    bodyTexts: {
      '1': 'Adicione os nomes e as informações de contato de clientes para quem você já fez limpeza.',
      '2': 'Enviaremos um e-mail ou SMS pedindo informações sobre você e o seu trabalho.',
      '3': 'Eles precisam preencher um formulário on-line para enviar a referência.',
      '4': 'O nosso Atendimento ao Cliente analisará as referências antes de aprovar a sua inscrição.',
    },
  },
  modalRulesToCreateGreatBio: {
    title: 'Como escrever uma ótima bio',
    bodyTexts: {
      '1': 'Os clientes adoram uma bio detalhada. <b>Destaque a sua experiência com limpeza de aluguéis por temporada.</b>',
      '2': '<b>Seja breve, mas nem tanto: </b>uma boa bio tem cerca de 300 caracteres.',
      '3': 'Seja breve, mas nem tanto: ',
      '4': 'uma boa bio tem cerca de 300 caracteres.',
    },
  },
  modalRulesToGetPhotoApprovedModal: {
    title: 'Analisamos todas as fotos de perfil. As que não seguirem estas regras serão recusadas.',
    bodyTexts: {
      '1': 'Foto do rosto (do pescoço para cima).',
      '2': 'Rosto centralizado.',
      '3': 'Só uma pessoa.',
      '4': 'Clara e nítida.',
      '5': 'Fundo sem muitos objetos.',
      '6': 'Sem filtros de aplicativos (ex.: Snapchat).',
      '7': 'Sem logotipo nem texto.',
      '8': 'Não se esqueça de sorrir!',
    },
  },
  modalWhyWeNeedYourID: {
    title: 'Por que precisamos do seu documento',
    bodyTexts: {
      '1': 'Precisamos verificar a sua identidade para <b>garantir aos clientes que você é quem diz ser.</b>',
      '2': 'Aceitamos carteira de identidade, carteira de motorista ou passaporte válidos. <b>Vale qualquer documento atual emitido por um governo reconhecido.</b>',
      '3': 'Os seus documentos de identificação <b>não serão compartilhados com terceiros.</b>',
      '4': 'carteira de identidade, carteira de motorista ou passaporte válidos.',
      '5': 'Os seus documentos de identificação <b>não serão compartilhados com terceiros.</b>',
      '6': 'não serão compartilhados com terceiros.',
    },
  },
  photoIdModal: {
    acceptableForms:
      'Os documentos de identificação aceitos são <b>carteira de identidade, carteira de motorista ou passaporte válidos.</b>',
    needToVerify: 'Precisamos verificar a sua identidade para <b>garantir aos clientes que você é quem diz ser.</b>',
    whyWeNeed: 'Por que precisamos do seu documento',
    yourIdDocuments: 'Os seus documentos de identificação <b>não serão compartilhados com terceiros.</b>',
  },
  socialNetworks: {
    description: 'Mostre que o seu trabalho é de verdade. Isso nos ajuda a saber se você é profissional autônomo(a) ou empresa.',
    placeholder: 'nome de usuário',
    title: 'Redes sociais',
  },
  addressAutoCompleteModal: {
    gettingAddressDetails: 'Carregando os detalhes do endereço...',
    startTyping: 'Digite o seu endereço',
  },
  photoUpload: {
    chooseSource: 'Escolha a origem',
    fromCamera: 'Câmera',
    fromLibrary: 'Galeria',
    pleaseAllowGallery: 'Por favor, permita nas configurações que o app acesse as suas fotos',
  },
  snnInfoDialog: {
    body1:
      '<b>O Individual Taxpayer Identification Number (ITIN)</b> é um número fiscal disponível só para certos estrangeiros, residentes ou não nos Estados Unidos, seus cônjuges e dependentes que não podem obter um <b>Social Security Number (SSN).</b>',
    body2:
      '<b>O Employer Identification Number (EIN)</b>, também conhecido como Federal Tax Identification Number, identifica uma empresa que atua nos Estados Unidos.',
    title: 'O que são um ITIN e um EIN?',
  },
  accurateBackgroundEmailCanOnlyBeResentOncePerDayErrorMessage:
    'Só é possível reenviar o e-mail da Accurate Background uma vez por dia. Por favor, tente novamente amanhã.',
  resendAccurateBackgroundEmailButton: 'Reenviar e-mail da Accurate Background',
  marketplaceAccountSetup: {
    congratsDescription:
      'A sua conta está pronta para receber ofertas. Elas aparecerão em breve na seção Ofertas do Marketplace.\nBoa sorte!',
    stepsAway: 'Faltam poucos passos para você receber novas ofertas de trabalho de clientes',
    agreeToTerms: {
      description: 'Por favor, leia os nossos Termos e Condições e concorde com eles.',
      timeToComplete: '1 minuto',
      title: 'Concordar com os Termos e Condições',
    },
    backgroundCheck: {
      backgroundCheckBadge: 'Certificação de verificação de antecedentes',
      badgePrice: '$14,99',
      checkOut: 'Comprar',
      cleanersWin: 'Diaristas com verificação de antecedentes ganham mais lances.',
      customersTrust: 'Os clientes confiam a casa a você. Uma verificação de antecedentes mostra que eles podem confiar.',
      description: 'Você precisa fazer a verificação de antecedentes para usar o Marketplace do Zelmo.',
      letWorldKnow: 'Mostre a todos que podem confiar em você!',
      onceYouSubmit:
        'A verificação de antecedentes será feita pela "Accurate Background". Depois do pagamento, você receberá um e-mail deles em {{email}}. Siga as instruções do e-mail. Quando a Accurate Background nos informar o resultado, avisaremos você. Se for aprovado(a), a sua certificação aparecerá no seu perfil.',
      paymentInformation: 'Informações de pagamento',
      prequalify: 'Com a aprovação, você já pode dar lances em novas ofertas do Marketplace.',
      timeToComplete: '5 minutos',
      title: 'Verificação de antecedentes',
      whoCanPassABackgroundCheck: 'Quem pode ser aprovado em uma verificação de antecedentes?',
      whyWeNeed: 'Por que precisamos disso e quem pode ser aprovado',
      youCanPass: 'Você pode ser aprovado(a) se não tiver condenações por roubo ou violência.',
      customDescriptions: {
        pending:
          '<b>Verificação de antecedentes pendente:</b> a sua compra expira em {{expiration_date}}. <b>Procure no seu e-mail uma mensagem da "Accurate Background", que faz a verificação.</b> Siga o link e preencha as suas informações pessoais no site deles.',
        purchase_expired:
          'Você não enviou as suas informações pessoais antes que a compra da verificação de antecedentes expirasse em {{expiration_date}}.',
      },
      customStatusDescriptions: {
        pending: 'Pendente',
        purchase_expired: 'Compra expirada',
      },
    },
    backgroundCheckStatus: {
      expired: 'Expirada',
    },
    callScheduledModal: {
      youScheduled: 'Você agendou uma ligação para {{date}} às {{time}}.',
    },
    covidCourse: {
      description:
        'Zelmo criou um "Curso informativo sobre limpeza no âmbito do COVID-19" para diaristas de aluguéis por temporada, com base nas recomendações do CDC e da OMS. Conclua-o e ganhe um selo.',
      timeToComplete: '10 minutos',
      title: 'Curso sobre COVID-19',
    },
    paymentAccount: {
      description: 'Receba mais rápido e automaticamente na sua conta bancária atual.',
      text: 'Vincule a sua conta bancária à Stripe para receber os seus pagamentos.',
      timeToComplete: '2 minutos',
      title: 'Configurar uma conta de pagamentos',
    },
    status: {
      completed: 'Concluído',
    },
    welcomeCall: {
      description: 'Escolha um horário para uma ligação de boas-vindas com os nossos gerentes de conta e aproveite a plataforma ao máximo.',
      rescheduleOrCancel: "<a href='rescheduleLink'>Remarcar</a> ou <a href='cancelLink'>cancelar</a>",
      timeToComplete: '30 segundos',
      title: 'Agendar uma ligação de boas-vindas',
      buttons: {
        rescheduleYourCall: 'Remarcar a sua ligação',
      },
      customDescriptions: {
        canceled: 'A sua ligação foi cancelada. Por favor, remarque a sua ligação de boas-vindas.',
        missed: 'Você perdeu a sua ligação. Por favor, remarque a sua ligação de boas-vindas.',
        scheduled:
          'A sua ligação de boas-vindas está marcada para {{expiration_date}} às {{time}}. Por favor, use o link do Google Meet para participar!',
        scheduledNeedToMakeChanges: "Precisa fazer alterações? <a href='link'>Remarcar</a> ou <a href='link'>cancelar</a>.",
      },
      customStatusDescriptions: {
        canceled: 'Cancelada',
        missed: 'Perdida',
        scheduled: 'Agendada',
      },
      customTitles: {
        missed: 'Remarcar a ligação de boas-vindas',
        scheduled: 'Ligação de boas-vindas',
      },
    },
  },
  accountSetUp: {
    missingInfo: {
      body: 'Faltam informações na sua conta de pagamentos. Por favor, preencha as informações obrigatórias para poder receber.',
      cta: 'Preencher o que falta',
      title: 'Faltam informações na sua conta de pagamentos',
    },
  },
  accountSetup: {
    setupPayoutAccountScreen: {
      connectWithStripe: 'Conectar com a Stripe',
      infoText:
        'A Stripe, que processa os nossos pagamentos, vai pedir o site da sua empresa. Se você não tiver um, mantenha no campo o link que geramos para você.',
      text: 'Crie uma conta na Stripe para receber os pagamentos dos seus clientes direto na sua conta bancária atual.',
      title: 'Receba mais rápido e automaticamente na sua conta bancária',
      infoBar: {
        point1:
          'Os seus clientes pagam pelo Zelmo. A Stripe, que processa os nossos pagamentos, envia o dinheiro para a sua conta bancária.',
        point2: 'Tem mais dúvidas? Veja as perguntas frequentes:',
        title: 'Como funcionam os pagamentos',
      },
      mandatoryPayoutAccountBanner: {
        addressNotSupported:
          "A Stripe não atende o seu endereço. Por favor, <a href='contactCustomerSupport'>fale com o Atendimento ao Cliente</a> para atualizar as suas informações.",
        paymentsDisabled:
          'Os pagamentos foram desativados na sua conta Stripe. Por favor, fale diretamente com a Stripe para ativá-los. Assim que a sua conta for regularizada, você poderá dar lances novamente.',
        title: 'Conta de pagamentos obrigatória:',
      },
      stripeAccountConnectedBanner: {
        accountIsConnected: 'A sua conta Stripe está conectada!',
        readyToAcceptPayments: 'Você já pode receber pagamentos!',
      },
    },
  },
  backgroundCheckNotApprovedBanner: {
    text: 'Infelizmente, a sua inscrição no Marketplace não pode ser aprovada, conforme o nosso contrato de serviço.',
    title: 'A sua verificação de antecedentes não foi aprovada.',
  },
  badgeItems: {
    backgroundText: 'Os clientes saberão que podem confiar em você!',
    backgroundTitle: 'Verificação de antecedentes',
    bondingText: 'Os seus clientes saberão da sua caução!',
    bondingTitle: 'Caução',
    liabilityText: 'Os seus clientes ficam protegidos com o seguro contra danos.',
    liabilityTitle: 'Seguro de responsabilidade civil',
    licenseText: 'Os seus clientes verão que você tem licença.',
    licenseTitle: 'Licença',
  },
  bidding: {
    missingRequirements: {
      mandatoryMarketplaceRequirementsBackgroundCheck: 'Verificação de antecedentes',
      mandatoryMarketplaceRequirementsBannerText:
        'Para dar lances em novas ofertas do Marketplace, você precisa concluir: {{requirements}}.',
      mandatoryMarketplaceRequirementsBannerTitle: 'Antes de dar lances',
      mandatoryMarketplaceRequirementsPayoutAccount: 'Conta de pagamento Stripe',
      mandatoryMarketplaceRequirementsPhotoId: 'Documento de identificação',
      mandatoryMarketplaceRequirementsWelcomeCall: 'Ligação de boas-vindas',
    },
  },
  welcomeCallModal: {
    bestPractices: 'Como encontrar novos clientes',
    completingProject: 'Como concluir o seu primeiro projeto',
    howBiddingWorks: 'Como funcionam os lances',
    inABriefCall: 'Em uma breve ligação com um dos nossos gerentes de conta, você aprenderá o que precisa para ter sucesso no Zelmo:',
    receivingPayments: 'Como receber pagamentos',
    retainingCustomers: 'Como manter os seus clientes',
    whatsThisCallFor: 'Para que serve esta ligação?',
    workingWithATeam: 'Como trabalhar com uma equipe de limpeza',
    suspension: {
      callWithManager: 'Ligação com o(a) gerente de conta',
      congrats: 'Parabéns!',
      congratsMessage: 'Você conversou com o(a) gerente da sua conta e já pode voltar a dar lances. Obrigado pelo seu tempo!',
      dontShowAgain: 'Não mostrar esta mensagem novamente',
      dontWorry: 'Não se preocupe! Em uma breve ligação, o(a) gerente da sua conta vai ajudar você a:',
      pickTime: 'Escolha um horário para uma ligação com o(a) gerente da sua conta e aprenda o que precisa para ter sucesso no Zelmo.',
      scheduled: 'A sua ligação está marcada para {{date}} às {{time}}. Ligaremos para {{phone_number}}.',
      scheduledCall: 'Você agendou uma ligação para {{date}}, {{time}}.',
      scheduleWithManager: 'Agende uma ligação com o(a) gerente da sua conta',
      titlePage: 'Agende a sua ligação',
      whatsThisCallFor: 'Para que serve esta ligação?',
      items: {
        '1': 'Entender as regras dos chats do nosso Marketplace.',
        '2': 'Aproveitar o nosso Marketplace ao máximo.',
        '3': 'Saber mais sobre o Zelmo e como podemos ajudar o seu negócio a alcançar os objetivos dele.',
      },
      missed: {
        buttonTitle: 'Remarcar minha ligação',
        description:
          'Você perdeu a sua ligação! Sem problema, é só remarcar. Lembrete: você não terá acesso a novos clientes até fazer esta ligação.',
        title: 'Ligação com o(a) gerente de conta',
      },
      needSchedule: {
        buttonTitle: 'Agendar minha ligação',
        description:
          'Devido a violações recentes das regras do chat, você precisará agendar uma breve ligação com o(a) gerente da sua conta, que vai ajudar você a usar melhor a plataforma. Enquanto isso, o seu acesso a novos clientes fica suspenso.',
        title: 'Ligação com o(a) gerente de conta',
      },
    },
  },
  marketplaceProfile: {
    badgeDateFormat: 'DD MMM, YYYY',
    changesNeedToBeApproved: 'As alterações no seu perfil precisam ser aprovadas pela nossa equipe.',
    dateFormat: 'DD MMM',
    doneOn: 'Feito em: {{date}}',
    headerTitle: 'Perfil do Marketplace',
    howCanImprove: 'Como posso melhorar',
    joined: 'Desde',
    learnMore: 'Saiba mais',
    thisIsHowCustomers: 'É assim que os seus clientes verão as suas informações públicas. Vamos abrir o nosso site.',
    today: 'Hoje',
    viewMyProfile: 'Ver meu perfil',
    viewMyPublicProfile: 'Ver meu perfil público',
    whatItMeans: 'O que significa',
    settings: {
      addLocationButton: 'Adicionar local',
      changesInfoNote: 'A nossa equipe analisa as suas alterações antes que os clientes possam vê-las.',
      errorMessageToRequest: 'Você precisa alterar algo no seu perfil para solicitar alterações',
      ifMultipleLocations: 'Se você trabalha em vários locais, pode adicionar até 3 abaixo.',
      pendingChangeInfo: 'Esta alteração aguarda aprovação.',
      pendingChangePill: 'Pendente',
      title: 'Editar perfil',
      editServiceAreaModal: {
        errorMessage: 'Devido a mudanças recentes na sua área de atuação, não é possível editá-la agora. Tente novamente em {{time_left}}.',
        successMessage: 'A sua área de atuação foi atualizada!',
        text: 'As suas ofertas pendentes serão perdidas ao salvar. Você só poderá alterar a sua área de atuação novamente depois de um mês.',
        title: 'Tem certeza de que quer editar a sua área de atuação?',
      },
      requestedChangesModal: {
        body1: 'Você solicitou alterações nas seguintes seções:',
        body2: 'A nossa equipe as analisará em breve.',
      },
      serviceArea: {
        infoTip: 'Depois de alterar a sua área de atuação, você só poderá editá-la novamente após 30 dias.',
        successMessage: 'A sua área de atuação foi atualizada!',
      },
      supportedFormats: {
        info: 'Formatos de foto aceitos: JPG, PNG.',
      },
    },
    tips: {
      gotIt: 'Entendi!',
      badges: {
        text: 'As certificações mostram aos seus clientes que você é profissional. Você pode obter novas certificações e ver quando elas expiram.',
        title: 'Certificações',
      },
      myAccessLevel: {
        text: 'Este cartão resume o seu acesso a novos clientes. Os principais fatores são Clientes Retidos, Tempo de Resposta e Avaliações.',
        title: 'Meu nível de acesso',
      },
      photoAndDescription: {
        text: 'É isto que os seus clientes veem ao receber os seus lances. Não se esqueça de destacar na descrição a sua experiência com limpeza de aluguéis por temporada',
        title: 'Foto e descrição',
      },
      reviews: {
        text: 'As avaliações pesam muito na impressão dos seus futuros clientes, porque mostram opiniões reais sobre o seu trabalho. Capriche!',
        title: 'Avaliações',
      },
    },
    levels: {
      betterAccess: {
        howCanImprove: 'Melhore os fatores abaixo para ter Acesso Preferencial a novos clientes.',
        name: 'Acesso Melhorado',
        whatItMeans:
          'Passo a ser Super Diarista, tenho acesso aos lances instantâneos e recebo a maioria das ofertas de novos clientes da minha região.',
      },
      limitedAccess: {
        howCanImprove: 'Melhore os fatores abaixo para ter Acesso Padrão a novos clientes.',
        name: 'Acesso limitado',
        whatItMeans: 'Recebo menos ofertas de novos clientes da minha região.',
      },
      noAccess: {
        howCanImprove: 'Conclua os requisitos obrigatórios antes de dar lances em novas ofertas do Marketplace.',
        name: 'Sem nível de acesso',
        whatItMeans: 'Não recebo ofertas de clientes do Marketplace.',
      },
      preferredAccess: {
        howCanImprove:
          'Sou Super Diarista, tenho acesso aos lances instantâneos e recebo todas as ofertas de novos clientes da minha região.',
        name: 'Acesso Preferencial',
        whatItMeans: 'Recebo todas as ofertas de novos clientes da minha região.',
      },
      standardAccess: {
        howCanImprove: 'Melhore os fatores abaixo para ter Acesso Melhorado a novos clientes.',
        name: 'Acesso Padrão',
        whatItMeans: 'Recebo algumas ofertas de novos clientes da minha região.',
      },
      standardAccessWithInstantBidsEnabled: {
        howCanImprove: 'Melhore os fatores abaixo para ter Acesso Melhorado a novos clientes.',
        modalTitle: 'Acesso Padrão com lances instantâneos',
        name: 'Acesso Padrão',
        tooltip: 'Os lances instantâneos só estão disponíveis para diaristas que concluíram mais de 10 projetos.',
        whatItMeans: 'Tenho acesso aos lances instantâneos e recebo algumas ofertas de novos clientes da minha região.',
      },
    },
    profileScreen: {
      accessLevelCard: {
        subtitle: '(Com base nos fatores abaixo nos últimos 30 dias)',
        title: 'Meu nível de acesso a novos clientes',
      },
      badgesCard: {
        checkStatus: 'Ver status',
        expirationDate: 'Data de validade:',
        getBadgeButton: 'Obter esta certificação',
        pendingReview: 'Em análise',
        rejectedFiles: 'Arquivos recusados',
        renewButton: 'Renovar esta certificação',
        text: 'Destaque-se e aumente as suas chances de ganhar lances com emblemas especiais. Eles mostram que você é profissional de verdade. Mostre a todos que podem confiar em você!',
        title: 'Certificações',
        waitingForPersonalInformation: 'Aguardando informações pessoais',
      },
      covid19Course: {
        text: 'Os seus clientes podem ver que você sabe limpar com segurança.',
        title: 'Curso sobre COVID-19',
      },
      covidCard: {
        buttonReviewCourse: 'Rever o curso',
        buttonTakeCourse: 'Fazer o curso',
        buttonTakeQuiz: 'Responder ao questionário',
        text: 'Pedimos que você conclua o Curso informativo sobre limpeza no âmbito do COVID-19 (Coronavírus). Ele leva 5 minutos e ajuda a proteger você e os seus clientes. Ganhe o selo "Curso sobre COVID-19" e mostre aos seus clientes que você leva a limpeza a sério e segue estas orientações para reduzir a propagação do coronavírus.',
        title: 'Curso informativo sobre limpeza no âmbito do COVID-19 (Coronavírus)',
      },
      currentLevelCard: {
        nextUpdate: 'Próxima atualização',
        title: 'Nível atual',
      },
      customersRetainedCard: {
        modalHeaderTitle: 'Clientes Retidos',
        modalText:
          "Fique por dentro das novas solicitações de projeto pelas notificações do app. Sempre que os seus clientes precisarem de uma limpeza, você receberá uma solicitação de projeto. Se estiver disponível na data e no horário, aceite o projeto, e ele aparecerá no seu calendário. Se não receber solicitações de um cliente depois de se conectar, fale com ele pelo chat e peça que crie um projeto manualmente, para você mostrar o seu trabalho. Você também pode encontrar novos clientes dando lances em ofertas do Marketplace. Veja mais dicas no nosso blog: <a href='{{article}}'>Continue fazendo limpezas para os seus clientes atuais.</a>",
        modalTitle: 'Continue fazendo limpezas para os seus clientes atuais.',
        tagText: 'Impacto Alto',
        text: 'Este é o número de clientes do Marketplace para quem você fez limpezas nos últimos 30 dias. Este fator tem um impacto alto no seu nível de acesso, então mantenha o maior número possível de clientes.',
      },
      profileEditAlert: {
        cancel: 'Cancelar',
        confirm: 'Sim, quero editar meu perfil',
        text: 'As suas alterações precisarão ser analisadas e aprovadas pela nossa equipe.',
        title: 'Quer editar o seu perfil?',
      },
      responseTimeCard: {
        modalHeaderTitle: 'Tempo de Resposta',
        modalText:
          "Ninguém gosta de esperar. Responda rápido às ofertas do Marketplace de novos clientes e às solicitações de projeto dos clientes atuais. Se não estiver disponível, recuse a oferta ou o projeto, para que o cliente saiba que você não poderá fazer a limpeza. Demorar a responder ou não responder prejudica o seu status. Veja mais dicas no nosso blog: <a href='{{article}}'>Não deixe os seus clientes esperando.</a>",
        modalTitle: 'Não deixe os seus clientes esperando.',
        tagText: 'Impacto Médio',
        text: 'Este é o tempo médio que você leva para responder a novas ofertas do Marketplace e solicitações de projeto (dar lance/aceitar ou recusar).',
      },
      reviewsCard: {
        modalHeaderTitle: 'Avaliação',
        modalText:
          'Chegue sempre na hora, confira os detalhes do projeto e siga a lista de tarefas, se houver. Faça uma ótima limpeza e lembre-se de clicar em "Concluir" quando terminar. Veja mais dicas no nosso blog: <a href=\'{{article}}\'>Como deixar os meus clientes mais satisfeitos.</a>',
        modalTitle: 'Como deixar os meus clientes mais satisfeitos.',
        tagText: 'Impacto Médio',
        text: 'São as notas e avaliações enviadas pelos clientes do Marketplace para quem você fez limpezas desde que entrou no Zelmo.',
      },
      superCleaner: {
        text: 'Este selo é para os 5% melhores diaristas: eles mantêm os clientes, respondem rápido e recebem ótimas avaliações. Com ele, você tem melhor acesso a novos clientes, que o veem no seu perfil.',
        title: 'Super Diarista',
      },
    },
    tour: {
      accessLevel: {
        footerButton: 'Próximo: melhorar o meu desempenho',
        text: 'O seu nível de acesso reflete o seu desempenho no Zelmo. <b>Quanto mais você trabalha na plataforma, maior é o seu nível de acesso</b>.\n\nConforme o seu nível sobe, você ganha <b>melhor acesso a novos clientes</b>, recebe certificações como "Super Diarista" e <b>aparece antes nas buscas por diaristas</b>.\n\nCom um acesso maior, os seus lances têm mais chances de ser vistos e aceitos pelos clientes, e você ganha mais, mais rápido.',
        title: 'Meu nível de acesso',
      },
      improving: {
        footerButton: 'Ver meu novo perfil',
        text: 'O seu nível de acesso depende de vários fatores. Ele sobe quando você <b>mantém os seus clientes</b>, ou seja, continua a fazer limpezas para eles ao longo do tempo. Também contam <b>responder rápido às ofertas e aos projetos</b> (mesmo que você os recuse!) e receber <b>ótimas notas e avaliações</b> dos seus clientes.\n\nEncontre no seu novo Perfil do Marketplace as ferramentas para o seu negócio crescer!',
        title: 'Melhorar o meu desempenho',
      },
      introduction: {
        footerButton: 'Próximo: nível de acesso',
        text: 'Atualizamos o Perfil do Marketplace Zelmo para dar a você <b>melhores ferramentas para acompanhar o seu desempenho</b> na plataforma. Agora você vê as <b>atividades que influenciam o seu status</b>, que por sua vez define o seu acesso a novos clientes.\n\nA cada passo, você receberá <b>dicas da nossa equipe de especialistas</b> sobre o que fazer para subir de nível e <b>fazer o seu negócio de limpeza crescer</b>.',
        title: 'Conheça o novo Perfil do Marketplace',
      },
    },
  },
  cleanerPortfolioSection: {
    description:
      "Consiga mais clientes com fotos que mostram a sua habilidade na limpeza de aluguéis por temporada. Envie até 6 fotos. Confira se elas <a href='link'>seguem as nossas regras</a>.",
    descriptionShort: 'Consiga mais clientes com fotos que mostram a sua habilidade na limpeza de aluguéis por temporada.',
    title: 'Fotos do meu trabalho',
    addSinglePhoto: {
      title: 'Adicionar uma foto',
    },
    approvedPhotos: {
      deleteForMore: 'Limite de fotos atingido. Para enviar mais fotos, por favor, exclua uma das atuais.',
      infoText: 'Visíveis para possíveis clientes',
      title: 'Fotos aprovadas',
      uploadLimit: 'Limite de fotos atingido. Você pode ter até 6 fotos no seu perfil.',
    },
    pendingReview: {
      infoText: 'Solicite alterações para que a nossa equipe possa analisá-las',
      title: 'Fotos para análise',
      uploadLimit: 'Limite de fotos atingido. Você pode enviar até 6 fotos.',
    },
    addPhotosGeneric: {
      description: {
        one: 'Envie {{count}} foto para mostrar como o lugar ficou depois da limpeza. Use os controles para girá-la, se precisar.',
        other:
          'Envie {{count}} fotos para mostrar como o lugar estava antes e depois da limpeza. Use os controles para girá-las, se precisar.',
        zero: 'Envie {{count}} fotos para mostrar como o lugar estava antes e depois da limpeza. Use os controles para girá-las, se precisar.',
      },
    },
  },
  removePhotoConfirmation: {
    description:
      'Ao excluir esta foto, ela deixará de aparecer no seu Perfil do Marketplace. Você poderá adicioná-la de novo depois que a nossa equipe a aprovar.',
    title: 'Tem certeza de que quer excluir esta foto do seu perfil?',
  },
  removePhotoModal: {
    description: 'Tem certeza de que quer excluir esta foto?',
    title: 'Excluir foto',
  },
  uploadBeforeAfterPicturesModal: {
    after: 'Depois',
    before: 'Antes',
    description: 'Use 2 fotos para mostrar como o lugar estava antes e depois da limpeza.',
    title: 'Fotos de antes e depois',
  },
  uploadPhotoWarningModal: {
    acceptedPictures: 'Mostra a sua experiência com limpeza',
    infoBanner: 'Envie só fotos do seu próprio trabalho.',
    subtitle: 'As fotos que não seguirem as nossas regras serão recusadas.',
    title: 'Analisamos as fotos do seu trabalho',
    unacceptedPictures: 'Mostra informações de contato',
  },
  profileScreen: {
    afterFinishing: 'Quando você concluir os seus projetos, os anfitriões deixarão comentários aqui.',
    badges: 'Certificações',
    changePhoto: 'Alterar foto',
    changesRequested:
      'Recebemos a sua solicitação para atualizar: %{fields}. A nossa equipe vai analisá-la e, depois de aprovadas, as alterações aparecerão no seu perfil.',
    chooseLanguage: 'Escolha um idioma',
    cleanerSince: 'Diarista desde',
    completedProjects: 'Projetos concluídos',
    dateFormat: 'MMM YYYY',
    editProfile: 'Editar perfil',
    filtersDidntMatch: 'Nenhuma avaliação corresponde aos seus filtros.',
    getMoreBadges: 'Obter mais certificações',
    getThisBadge: 'Obter esta certificação',
    loadMoreReviews: 'Carregar mais',
    noReviews: 'Você não tem avaliações.',
    personalInfo: 'Informações pessoais',
    pleaseReview: 'Por favor, confira-os e tente novamente.',
    profileUpdated: 'O seu perfil foi atualizado!',
    rating: 'Nota',
    review: 'Avaliação',
    reviews: 'Avaliações',
  },
};
