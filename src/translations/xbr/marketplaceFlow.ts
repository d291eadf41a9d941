/*
 * Provides the Brazilian Portuguese wording for the marketplace, from applying and receiving an
 * offer to bidding, waiting for the host's reply and seeing the bid accepted, lost or expired.
 * Everything sits under the single top-level key `marketplaceFlow`, grouped by screen or dialog,
 * with short shared labels directly below it. Groups with `one`, `other` and `zero` are sets of
 * forms from which the caller's lookup picks one. The largest group, `missingRequirements`,
 * explains what keeps a cleaner from bidding, first by requirement and then by its state.
 */
import type { Texts } from '../texts';

/**
 * Plural groups: 1 gives "1 nova oferta", with the digit written out, while 3 gives "3 novas
 * ofertas" through `%{count}`. In `pricePer` the forms choose a unit instead: `one` is per hour,
 * `other` and `zero` per project. `onlyOneMissing` is keyed by requirement, then state;
 * `buttonLabel` is optional, as a rejected background check has none, so readers must cope without
 * it. `dateFormat` is a pattern, not wording, and its letters must not be translated. The 5% fee
 * appears in `smallFee` and `feeTooltip`, the 48 hours in `event2` and `customerHas48H`; change
 * each pair together. `\n\n` puts a blank line between question and warning.
 */
export const marketplaceFlow: Texts = {
  marketplaceFlow: {
    acceptedBids: 'Lances aceitos',
    applicationTab: 'Inscrição',
    bid: 'Lance',
    customerNoLongerAvailable: 'Cliente não está mais disponível',
    dateFormat: 'dddd, MMM D',
    host: 'Anfitrião',
    hour: 'hora',
    howTheMarketplaceWorks: 'Como funciona o Marketplace do Zelmo',
    joinToBid: 'Entre no nosso Marketplace para dar lances',
    noPendingOffers: 'Você não tem ofertas pendentes.',
    offer: 'Oferta',
    offersAndBids: 'Ofertas e lances',
    offersTab: 'Ofertas',
    ohHello: 'Oi, que bom ver você!',
    project: 'fixo',
    reject: 'Recusar',
    requested: 'Solicitado',
    sendMessageToHost: 'Envie uma mensagem ao anfitrião',
    waitingResponse: 'Aguardando resposta',
    whyInvitingYourExistingCustomers: 'Por que convidar os seus clientes atuais',
    abreviations: {
      day: 'd.',
      hour: 'h.',
      minute: 'min.',
      second: 's.',
    },
    application: {
      applyNow: 'Inscreva-se agora',
      matchNewCustomers: 'O Zelmo pode apresentar você a novos clientes. Inscreva-se hoje, porque aceitamos poucos diaristas por cidade.',
      smallFee: 'Cobramos só uma pequena taxa da plataforma, de 5% por projeto.',
      brindlecoveMarketplace: 'Marketplace do Zelmo',
    },
    bathroom: {
      one: 'banheiro',
      other: 'banheiros',
      zero: 'banheiros',
    },
    bedroom: {
      one: 'quarto',
      other: 'quartos',
      zero: 'quartos',
    },
    bidding: {
      addAMessage: 'Adicione uma mensagem para deixar o seu lance mais atraente. Lances com mensagem têm 47% mais chances de ser aceitos.',
      adjustBid: 'Ajustar lance',
      areYouSureCancel:
        'Tem certeza de que quer cancelar o seu lance?\n\nEsta ação não pode ser desfeita. Você não poderá dar outro lance nesta oferta nem conversar com este possível cliente.',
      areYouSureReject:
        'Tem certeza de que quer recusar esta oferta?\n\nEsta ação não pode ser desfeita. Você não poderá dar outro lance nesta oferta.',
      basedOn: 'Com base nos lances vencedores de ofertas parecidas nesta região.',
      basedOnNumberOfProjects: 'Com base no número de projetos por mês estimado pelo anfitrião.',
      bidding: 'Lances',
      bidNow: 'Dar lance',
      bidSuccess: 'O seu lance foi enviado!',
      cancelBid: 'Cancelar lance',
      canceledSuccessfully: 'Lance cancelado!',
      doNotIncludePhone: 'Não inclua telefone, e-mail, sobrenome nem nome de empresa. Todas as mensagens são analisadas pela nossa equipe.',
      enterYourBidToSee: 'Informe o seu lance para ver o valor estimado desta oferta',
      feeTooltip: 'A taxa de 5% já inclui os custos de processamento do pagamento.',
      flatRate: 'Taxa fixa',
      hourlyRate: 'Taxa por hora',
      iBid: 'Meu lance',
      introduceYourself: 'Apresente-se ao anfitrião',
      iReceive: 'Valor a receber:',
      leaveMessageToCustomer: 'Deixe uma mensagem para o anfitrião',
      message: 'Mensagem',
      messageToCustomer: 'Mensagem para o anfitrião',
      nextStepMessageToHostButton: 'Próximo: mensagem',
      okOpenInBrowser: 'OK, abrir no navegador',
      openInBrowserQuestion: 'Abrir no navegador?',
      projectWillPay: 'Este projeto pagará a você',
      reject: 'Recusar',
      rejectedSuccessfully: 'Oferta recusada!',
      rejectOffer: 'Recusar oferta',
      revenuePerMonth: 'Receita por mês',
      saveForFutureBids: 'Salvar este texto para os próximos lances',
      sendBid: 'Enviar lance',
      suggestedBid: 'Lance sugerido',
      suggestedBidEstimations: 'Lance sugerido: de {{currency}}{{bidMin}} a {{currency}}{{bidMax}} por projeto.',
      congratsModal: {
        description: 'O seu lance foi enviado. Avisaremos quando o cliente responder.',
        title: 'Parabéns!',
      },
      fixStripe: {
        contactStripe:
          'Por favor, fale diretamente com a Stripe para ativar os pagamentos na sua conta. Assim que ela for regularizada, você poderá dar lances novamente.',
        detectedPaymentsDisabled: 'Vimos que os pagamentos foram desativados na sua conta Stripe.',
        detectedPaymentsDisabled1: 'Vimos que os pagamentos foram desativados na sua conta Stripe.',
        detectedPaymentsDisabled2: 'Por favor, fale diretamente com a Stripe para ativar os pagamentos na sua conta:',
        detectedPaymentsDisabled3: 'Assim que a sua conta for regularizada, você poderá dar lances novamente.',
        stripeLink: 'https://support.stripe.com/contact',
      },
      lostBidTips: {
        adjustYourPrice: 'Ajuste o seu preço.',
        bidFaster: 'Dê lances mais rápido.',
        byWorking: 'trabalhando com os seus clientes atuais no Zelmo.',
        compare: 'Compare o seu lance com o vencedor e ajuste-o se precisar.',
        customersPrefer: 'Os clientes preferem diaristas com seguro, licença e caução.',
        getBadges: 'Obter certificações',
        increaseProjectsCompleted: 'Aumente o seu número de projetos concluídos',
        inviteCustomers: 'Convidar os seus clientes atuais',
        makeSurePush: 'Confira se as notificações por push estão ativadas no seu celular para dar lances antes.',
        noFeesCharged: 'Não cobramos taxas nos projetos dos seus clientes atuais.',
        title: 'Dicas para conseguir mais trabalho',
      },
      missingRequirements: {
        background_check: 'Verificação de antecedentes',
        covid_course_quiz: 'Questionário sobre COVID-19',
        mandatoryMarketplaceRequirements: 'Requisitos obrigatórios do Marketplace',
        mandatoryRequirementsPending: 'Requisitos obrigatórios pendentes',
        photo_id: 'Documento de identificação',
        toBidOnOffers: 'Para dar lances em novas ofertas do Marketplace, você precisa concluir: {{requirements}}.',
        viewDetails: 'Ver detalhes',
        welcome_call: 'Ligação de boas-vindas',
        youFinishedAllRequirements: 'Você concluiu todos os requisitos obrigatórios, e a sua conta está pronta para dar lances novamente.',
        onlyOneMissing: {
          background_check: {
            expired: {
              buttonLabel: 'Obter a certificação',
              description:
                '<b>Verificação de antecedentes expirada:</b> você precisa fazer uma verificação de antecedentes antes de dar lances em novas ofertas do Marketplace.',
            },
            initial_state: {
              buttonLabel: 'Obter a certificação',
              description:
                '<b>Verificação de antecedentes obrigatória:</b> você precisa fazer uma verificação de antecedentes antes de dar lances em novas ofertas do Marketplace.',
            },
            pending: {
              buttonLabel: 'Ver a certificação',
              description:
                '<b>Verificação de antecedentes pendente:</b> a sua compra expira em {{expiration_date}}. <b>Procure no seu e-mail uma mensagem da "Accurate Background", que faz a verificação.</b> Siga o link e preencha as suas informações pessoais no site deles.',
            },
            purchase_expired: {
              buttonLabel: 'Obter minha certificação',
              description:
                '<b>Verificação de antecedentes:</b> você não enviou as suas informações pessoais antes que a compra expirasse em {{expiration_date}}.',
            },
            rejected: {
              description:
                '<b>A sua verificação de antecedentes não foi aprovada.</b> A nossa equipe analisou o seu perfil e, infelizmente, não podemos aceitar você no nosso Marketplace.',
            },
            renew: {
              buttonLabel: 'Renovar minha certificação',
              description:
                '<b>Verificação de antecedentes obrigatória:</b> a sua certificação expira em {{expiration_date}}. Depois dessa data, você precisará renová-la para dar lances em novas ofertas do Marketplace.',
            },
          },
          covid_course_quiz: {
            initial_state: {
              buttonLabel: 'Responder ao questionário',
              description:
                '<b>Questionário obrigatório sobre COVID-19:</b> você precisa responder ao questionário sobre limpeza e COVID-19 antes de dar lances em novas ofertas do Marketplace. Leva 10 minutos e ajuda a proteger você e os seus clientes.',
            },
          },
          payment_account: {
            initial_state: {
              buttonLabel: 'Falar com a Stripe',
              description:
                '<b>Conta de pagamentos obrigatória:</b> os pagamentos foram desativados na sua conta Stripe. Por favor, fale diretamente com a Stripe para ativá-los. Assim que a sua conta for regularizada, você poderá dar lances novamente.',
            },
          },
          photo_id: {
            initial_state: {
              buttonLabel: 'Enviar meu documento',
              description:
                '<b>Documento de identificação obrigatório:</b> você precisa enviar uma foto do seu documento de identificação. Até lá, não é possível dar lances em novas ofertas do Marketplace.',
            },
            pending: {
              description:
                '<b>Documento de identificação obrigatório:</b> você pode continuar a dar lances em novas ofertas do Marketplace enquanto a nossa equipe analisa o seu documento. Em breve daremos uma resposta.',
            },
            rejected: {
              buttonLabel: 'Revisar meu documento',
              description:
                '<b>Documento de identificação obrigatório:</b> o seu documento não foi aprovado pela nossa equipe. Por favor, envie um documento válido. Até lá, não é possível dar lances em novas ofertas do Marketplace.',
            },
          },
          welcome_call: {
            initial_state: {
              buttonLabel: 'Agendar minha ligação',
              description:
                '<b>Ligação de boas-vindas obrigatória:</b> você precisa agendar uma ligação de boas-vindas antes de dar lances em novas ofertas do Marketplace.',
            },
            missed: {
              buttonLabel: 'Remarcar minha ligação',
              description:
                '<b>Ligação de boas-vindas obrigatória:</b> você perdeu a sua ligação. Por favor, remarque-a. Até lá, não é possível dar lances em novas ofertas do Marketplace.',
            },
            pending: {
              buttonLabel: 'Remarcar minha ligação',
              description:
                '<b>Ligação de boas-vindas obrigatória:</b> a sua ligação está marcada para {{expiration_date}} às {{time}}. Por favor, use o link do Google Meet para participar!',
            },
            scheduled: {
              buttonLabel: 'Remarcar minha ligação',
              description:
                '<b>Ligação de boas-vindas obrigatória:</b> a sua ligação está marcada para {{expiration_date}} às {{time}}. Por favor, use o link do Google Meet para participar!',
            },
          },
        },
      },
      priceErrors: {
        invalid: 'Preço inválido.',
        lowerThanMinimum: 'O preço não pode ser menor que {{minPrice}} {{currency}}.',
        required: 'O preço é obrigatório.',
        sameAsCurrent: 'Este já é o seu preço atual para esta propriedade',
      },
      pricePer: {
        one: 'Preço (obrigatório) por hora',
        other: 'Preço (obrigatório) por projeto',
        zero: 'Preço (obrigatório) por projeto',
      },
      tips: {
        badges: {
          description: 'As certificações mostram aos seus clientes que eles podem confiar a casa a você.',
          getYourBadges: 'Obtenha as suas certificações!',
          title: 'Diaristas com certificações ganham mais lances, a preços maiores.',
        },
        completedProjects: {
          inviteYourCustomers: 'Convidar os seus clientes',
          text1: 'Aumente o seu número de projetos concluídos',
          text2: 'trabalhando com os seus clientes atuais no Zelmo.',
          text3: 'Sem taxas',
          text4: 'nos projetos dos seus clientes atuais.',
          title: 'Diaristas com mais projetos concluídos ganham mais lances.',
        },
      },
      uploadId: {
        description:
          'Desde 15 de novembro de 2018, só diaristas com documento verificado podem dar lances em novos projetos. Você pode enviar o seu documento em menos de 30 segundos e continuar dando lances enquanto o verificamos.',
      },
    },
    bidSent: {
      event1: 'O cliente recebe o seu lance.',
      event2: 'Ele tem 48 horas para aceitá-lo.',
      event3: 'Ele pode enviar uma mensagem a você se tiver dúvidas.',
      event4: 'Avisamos você assim que o seu lance for aceito. Enquanto isso, siga a gente no Facebook.',
      event5: 'Você começa a receber as solicitações de projeto do cliente.',
      event6: 'Depois que o seu lance for aceito, todos os pagamentos devem ser feitos pelo Zelmo.',
      whatsNext: 'E agora?',
      yourBidWasSent: 'O seu lance foi enviado!',
    },
    details: {
      acceptedBid: 'Lance aceito',
      bidDetails: 'Detalhes do lance',
      bidFor: 'Lance para {{name}}',
      customerHas48H: 'O cliente tem 48 horas para aceitar o lance antes que ele expire',
      customerSince: 'Cliente desde: {{date}}',
      description: 'Descrição',
      estimatedProjectTime: 'Duração estimada do projeto:',
      expiredBid: 'Lance expirado',
      frequency: 'Frequência: {{times}} por mês',
      iReceive: 'Valor a receber',
      isNowYourCustomer: '{{name}} agora é seu cliente. Veja em',
      joinOurMarketplace: 'Entre no nosso Marketplace',
      laundry: 'Lavanderia:',
      location: 'Local:',
      lostBid: 'Lance Perdido',
      myBid: 'Meu lance',
      myCustomers: 'Meus clientes',
      myMessageToTheCustomer: 'Minha mensagem para o cliente',
      newCustomerIn: 'Novo cliente em {{address}}',
      newOffer: 'Nova oferta',
      noBadges: 'Sem certificações',
      notesFromCustomer: 'Comentários do cliente:',
      notProvided: 'O anfitrião não fornece',
      notRequired: 'Você não precisa lavar e secar roupa de cama e toalhas',
      offerDetails: 'Detalhes da oferta',
      projectsCompleted: 'Projetos concluídos',
      provided: 'O anfitrião fornece',
      required: 'Você precisa lavar e secar roupa de cama e toalhas',
      since: 'Desde',
      supplies: 'Produtos:',
      timeToBid: 'Tempo até o lance',
      unitSize: 'Tamanho da propriedade',
      winningBid: 'Lance vencedor:',
      youDontHaveAnyBadges: 'Você não tem certificações.',
      status: {
        accepted: 'Aceito',
        expired: 'Expirado',
        lost: 'Perdido',
      },
    },
    distance: {
      one: 'milha até lá',
      other: 'milhas até lá',
      zero: 'milhas até lá',
    },
    distanceKm: {
      one: 'km até lá',
      other: 'km até lá',
      zero: 'km até lá',
    },
    distanceMiles: {
      one: 'milha até lá',
      other: 'milhas até lá',
      zero: 'milhas até lá',
    },
    firstUse: {
      didYouKnow: 'você sabia que o Zelmo pode apresentar você a novos clientes?',
      hey: 'Hey,',
    },
    hourToken: {
      one: 'hora',
      other: 'horas',
      zero: 'horas',
    },
    invitingModal: {
      centralizeScheduling: 'Mantenha todos os seus projetos em um só calendário.',
      freeToWork: 'É grátis para trabalhar com os seus clientes atuais.',
      moreProjects: 'Quanto mais projetos você concluir, mais lances vai ganhar.',
      whyShouldYouInvite: 'Por que convidar os seus clientes atuais?',
    },
    joinMarketplaceCard: {
      cleaningProjectsCompleted: 'limpezas concluídas',
      cleaningProjectsCount: 'Mais de 1.200.000',
      growBusiness: 'Faça o seu negócio de limpeza crescer com o Marketplace do Zelmo.',
      ourMarketplaceHelpsYou:
        'Nosso Marketplace ajuda você a encontrar novos proprietários de aluguéis por temporada na sua região. Defina os seus preços e cuide do seu próprio calendário.',
      propertiesCount: 'Mais de 50.000',
      vacationRentalProperties: 'propriedades de aluguel por temporada',
    },
    listingEmptyStates: {
      accepted: {
        hereAreSomeTips: 'Aqui vão algumas dicas para conseguir mais trabalho:',
        title: 'Você não tem lances aceitos.',
      },
      offersAndBids: {
        description: 'Avisaremos assim que recebermos uma. Enquanto isso, aqui vão algumas dicas para você:',
        title: 'Não há novas ofertas de clientes na sua região.',
      },
    },
    minuteToken: {
      one: 'minuto',
      other: 'minutos',
      zero: 'minutos',
    },
    newOffers: {
      one: '1 nova oferta',
      other: '%{count} novas ofertas',
      zero: '%{count} novas ofertas',
    },
    ongoingOffer: {
      waitingResponse: 'Aguardando resposta',
    },
    pendingBids: {
      one: '1 lance pendente',
      other: '%{count} lances pendentes',
      zero: '%{count} lances pendentes',
    },
    pendingOffer: {
      'new': 'Nova',
    },
    projectsPerMonth: {
      one: '%{count} projeto por mês',
      other: '%{count} projetos por mês',
      zero: '%{count} projetos por mês',
    },
    rejectModal: {
      other: 'Outro',
      busy: 'Estou sem tempo',
      priceLow: 'O preço é baixo demais',
      selectReason: 'Por que você está recusando esta oferta?',
      tooFar: 'É longe demais',
    },
    secondToken: {
      one: 'segundo',
      other: 'segundos',
      zero: 'segundos',
    },
    stripeBanner: {
      contactStripe: 'Falar com a Stripe',
      onceFixed: 'Assim que a sua conta for regularizada, você poderá dar lances novamente.',
      paymentsDisabled: 'Os pagamentos foram desativados na sua conta Stripe.',
      pleaseContact: 'Por favor, fale diretamente com a Stripe para ativar os pagamentos na sua conta.',
    },
  },
};
