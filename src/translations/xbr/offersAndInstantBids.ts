/*
 * Provides the Portuguese texts for bidding on marketplace offers: carousel and onboarding copy,
 * bid confirmations, sales tax labels, and the screens that set up automatic bids. The instant bid
 * groups follow the user's path through the feature, from choosing a bid type to base fees,
 * additional fees, a message and a preview, and the button labels name the step that comes next.
 * All of it is static data, so amounts, names, units and dates arrive through placeholders filled
 * by the caller. Several strings also carry bold or anchor tags that the display has to interpret.
 */
import type { Texts } from '../texts';

/**
 * Plural groups can change placeholder names: one uses hostName while other and zero use
 * hostNames. Bedroom counts in card2 give zero its own text, "0 (estúdio)". The propertySet titles
 * fix singular or plural by key, so counts 3 and 2 fit propertySet4: "3 quartos com 2 banheiros".
 * Percent signs are in the tax templates, so pass 8, not "8%". Anchor href values such as
 * 'openIntercom' are identifiers rather than addresses and must stay untranslated.
 * suggestedBidComponent1 ends in a space so more text can follow. Figures such as 48 hours or 10
 * projects are literal and need manual updating.
 */
export const offersAndInstantBids: Texts = {
  locationNumberVariable: 'Local {{number}}',
  responseTimeAffectsAccess: 'O seu tempo de resposta afeta o seu acesso a novos clientes.',
  acceptedBidSuccess: {
    multipleVersion: {
      paragraph1: 'Avisaremos quando eles tiverem projetos para você.',
      paragraph2:
        'Lembrete: você não pode trabalhar com os seus clientes fora da plataforma. Se isso acontecer, você será removido(a) do Marketplace e poderá receber uma multa de até {{price}} {{currency}}.',
      title: '{{hostNames}} aceitaram os seus lances!',
    },
    singleVersion: {
      paragraph1: 'Avisaremos quando houver um projeto para você.',
      title: '{{hostName}} aceitou o seu lance, e vocês já podem trabalhar juntos!',
    },
  },
  biddingFlowProjectAssist: {
    newOfferTip: 'Quando o seu lance é aceito, você pode fazer vários projetos com o mesmo cliente ao longo do tempo.',
    myBidTip: {
      step1: 'O seu preço vale para todos os projetos com este cliente. Confira se ele cobre o seu tempo, os produtos e o deslocamento.',
      step2:
        'Mostre o que torna você único(a)! Apresente-se e descreva os seus serviços e a sua experiência com limpeza de aluguéis por temporada.',
    },
  },
  firstAcceptedBidWizard: {
    step1: {
      nextCta: 'Próximo: regras do Marketplace',
      paragraph1: 'Se o anfitrião tiver projetos para você, avisaremos para que você os aceite e os adicione ao seu calendário.',
      title: {
        one: 'O seu primeiro lance foi aceito! Agora você está conectado(a) com {{hostName}}.',
        other: 'Os seus primeiros lances foram aceitos! Agora você está conectado(a) com {{hostNames}}.',
        zero: 'Os seus primeiros lances foram aceitos! Agora você está conectado(a) com {{hostNames}}.',
      },
    },
    step2: {
      paragraph1:
        'Lembre-se de que você não pode trabalhar com os seus clientes fora da plataforma. Se isso acontecer, você será removido(a) do Marketplace e poderá receber uma multa de até {{price}} {{currency}}.',
      paragraph2: "Saiba mais nos nossos <a href='link'>Termos e Condições</a>.",
      title: 'Regras do Marketplace',
    },
  },
  marketplaceOffers: {
    marketplaceCarousel: {
      acceptProjects: {
        description:
          'Sempre que os seus clientes precisarem de uma limpeza, você receberá uma solicitação de projeto. Aceite quantos projetos couberem no seu calendário.',
        subtitle: 'Quando os clientes aceitarem o seu lance, você começará a receber solicitações de limpeza automaticamente',
        title: 'Aceite os projetos que cabem no seu calendário',
      },
      applyToMarketplace: {
        description: 'Descreva a sua experiência com limpeza e a região onde quer trabalhar para criar o seu Perfil do Marketplace.',
        subtitle: 'Entre no nosso Marketplace em minutos. O cadastro é totalmente gratuito!',
        title: 'Inscreva-se no Marketplace e crie o seu perfil',
      },
      bidOnWork: {
        description:
          'Veja novas oportunidades de trabalho no nosso aplicativo. Dê lances em quantas ofertas quiser e defina o seu próprio preço!',
        subtitle: 'Receba avisos de novas ofertas e dê lances direto no celular',
        title: 'Dê lances em ofertas e defina os seus preços',
      },
      getPaid: {
        description: 'Depois que você concluir uma limpeza, o pagamento será enviado direto para a sua conta bancária.',
        subtitle: 'Chegue na hora, faça um ótimo trabalho e receba',
        title: 'Receba depois de cada projeto',
      },
      growYourBusiness: {
        description: 'Os diaristas do Marketplace do Zelmo já concluíram milhares de limpezas, com os seus próprios preços e horários',
        subtitle: 'Encontre clientes de aluguel por temporada que procuram diaristas na sua região',
        title: 'Faça o seu negócio crescer com o Marketplace do Zelmo',
      },
    },
    instantBids: {
      instantBid: 'Lance instantâneo',
      notAffect: 'Isso não afeta os lances que já foram enviados.',
      card: {
        bidSent: 'Lance enviado!',
        bidsSentAutomatically: 'Lances enviados automaticamente',
        buttonEnabled: 'Gerenciar lances instantâneos',
        buttonNotEligible: 'Ver meu perfil',
        disabled: 'Desativados',
        disabledDescription:
          'No momento, você <b>não está enviando</b> lances automáticos. Os lances já enviados continuam valendo, a não ser que você os cancele.',
        enabled: 'Ativados',
        enabledDescription: 'No momento, você <b>está enviando</b> lances automáticos com as configurações abaixo.',
        instantBids: 'Lances instantâneos',
        manageInstantBids: 'Gerenciar lances instantâneos',
        notEligible: 'Ainda não disponíveis',
        notEligibleDescription:
          'Para usar os lances instantâneos, você precisa do Acesso Padrão e de 10 projetos do Marketplace concluídos.',
        nowEligible: 'Agora você pode usar os lances instantâneos!',
        saveTemplate: 'Salvar modelo',
        setUpInstantBids: 'Configurar lances instantâneos',
      },
      tour: {
        backToMarketplace: 'Voltar ao Marketplace',
        benefits: {
          buttonText: 'Próximo: envio de lances instantâneos',
          text: '<b>Praticidade</b>: dê lances em novos trabalhos mais rápido e a qualquer hora, sem precisar responder a cada oferta.\n\n<b>Mais chances de conseguir trabalho</b>: os clientes veem o seu lance na hora, e as suas chances de conseguir trabalho aumentam.\n\n<b>Reputação como diarista</b>: os lances instantâneos melhoram a sua taxa de resposta e a sua reputação, o que pode dar acesso antecipado às buscas dos clientes.',
          title: 'Vantagens dos lances instantâneos',
        },
        introduction: {
          buttonText: 'Próximo: vantagens dos lances instantâneos',
          text: 'Os lances instantâneos são um novo recurso <b>disponível só para os nossos melhores diaristas</b>. Com ele, você <b>dá lances na hora e automaticamente</b> quando há uma nova busca na sua região que combina com as suas configurações.',
          title: 'Conheça os lances instantâneos',
        },
        sendingInstantBids: {
          buttonText: 'Configurar lances instantâneos',
          text: 'Com os lances instantâneos configurados, vamos <b>enviar automaticamente um lance por você sempre que houver uma busca compatível na sua região</b>. Eles aparecem com um raio roxo na página de ofertas do Marketplace. Fale com os seus clientes para se apresentar e tirar dúvidas. Quando eles aceitarem os seus lances, veja na página de solicitações de projeto os trabalhos dos novos clientes.',
          title: 'Envio de lances instantâneos',
        },
      },
      tourBenefits: {
        chances: {
          body: 'Os clientes veem o seu lance na hora, e as suas chances de conseguir trabalho aumentam.',
          title: 'Mais chances de conseguir trabalho',
        },
        convenience: {
          body: 'Dê lances em novos trabalhos mais rápido e a qualquer hora, sem responder a cada oferta.',
          title: 'Praticidade',
        },
        reputation: {
          body: 'Melhore a sua taxa de resposta e tenha acesso antecipado às buscas dos clientes.',
          title: 'Reputação como diarista',
        },
      },
    },
  },
  offerNotFoundModal: {
    text: 'A oferta que você procura não está mais disponível. Por favor, volte mais tarde para ver novas ofertas.',
    title: 'Oferta não encontrada',
  },
  projectsAvailableScreen: {
    mainButton: 'Revisar projetos',
    secondaryButton: 'Mais tarde',
    text: 'Aceite os projetos que cabem no seu calendário.',
    title: {
      one: '{{hostName}} tem projetos disponíveis!',
      other: '{{hostNames}} têm projetos disponíveis!',
      zero: '{{hostNames}} têm projetos disponíveis!',
    },
  },
  salesTax: {
    announcementDescription:
      "Como exige o seu estado, <b>o Zelmo passará a recolher o imposto sobre vendas em seu nome em todos os projetos do Marketplace, para clientes novos e atuais, a partir de {{date}}.</b>\n\n<b>Isso significa que você não precisará mais cobrar e recolher o seu próprio imposto sobre vendas dos projetos concluídos no Marketplace do Zelmo depois de {{date}}.</b>\n\nAinda tem dúvidas sobre o imposto sobre vendas? Fale com o nosso <a href='openIntercom'>Atendimento ao Cliente</a> para esclarecê-las.",
    collectedOnYourBehalf: 'Recolhido em seu nome - {{state}}',
    netAfterSalesTax: 'Líquido após o imposto sobre vendas',
    netAfterTax: 'Líquido após o imposto',
    platformFee: 'Taxa da Plataforma',
    salesTax: 'Imposto sobre vendas - {{state}} {{stateFeePercentage}}%',
    salesTaxCollected: 'Imposto sobre vendas recolhido - {{state}} {{percentage}}%',
    salesTaxHasAlready: 'O imposto sobre vendas deste valor já foi pago em seu nome.',
  },
  stripeExpressUpdateModal: {
    text: 'Você precisa atualizar a sua conta de pagamentos para dar lances em novas ofertas do Marketplace.',
  },
  warningBanner: {
    offersRemovedDueToServiceAreaChanges:
      '<b>Devido a mudanças na sua área de atuação</b>, algumas ofertas que apareciam aqui foram removidas.',
  },
  instantBidsAdditionalFees: {
    messageCustomerCta: 'Próximo: mensagem para o cliente',
    subtitle: 'Estas taxas serão somadas à taxa-base de limpeza nos seus lances.',
    title: 'Taxas adicionais (opcional)',
    distance: {
      info: 'Sugestão: de {{price}} {{currency}} a {{priceMax}} {{currencyMax}} por {{distanceUnit}}',
      label: 'Por {{distanceUnit}}',
      subtitle:
        'Somada aos seus lances instantâneos conforme a distância entre o seu endereço de trabalho e o da propriedade (por {{distanceUnit}}, só ida)',
      title: 'Distância',
    },
    extraBathroom: {
      info: 'Sugestão: de {{price}} {{currency}} a {{priceMax}} {{currencyMax}} por banheiro extra',
      label: 'Cada banheiro extra',
      subtitle:
        'Somada aos seus lances instantâneos só se a propriedade tiver mais banheiros do que os previstos no seu lance-base (um lavabo extra soma metade da taxa).',
      title: 'Banheiro extra',
    },
    extraBed: {
      info: 'Sugestão: de {{price}} {{currency}} a {{priceMax}} {{currencyMax}} por cama extra',
      label: 'Cada cama extra',
      subtitle: 'Somada aos seus lances instantâneos só se a propriedade tiver mais de 1 cama por quarto.',
      title: 'Cama extra',
    },
  },
  instantBidsFees: {
    additionalFeesCta: 'Próximo: taxas adicionais',
    suggestedBidComponent1: 'Lance sugerido: de {{price}} {{currency}} a {{priceMax}} {{currencyMax}} por projeto. ',
    suggestedBidComponent2: 'Com base nos lances vencedores da sua região.',
    propertySet1: {
      title: 'Estúdio com {{count}} banheiro',
    },
    propertySet2: {
      title: '{{count1}} quarto com {{count2}} banheiro',
    },
    propertySet3: {
      title: '{{count1}} quartos com {{count2}} banheiro',
    },
    propertySet4: {
      title: '{{count1}} quartos com {{count2}} banheiros',
    },
    subtitle: {
      one: 'A sua taxa inclui 1 cama, produtos de limpeza e lavanderia.',
      other: 'A sua taxa inclui {{count}} camas, produtos de limpeza e lavanderia.',
      zero: 'A sua taxa inclui {{count}} camas, produtos de limpeza e lavanderia.',
    },
  },
  instantBidsMainScreen: {
    editCta: 'Editar lances instantâneos',
    title: 'Minha taxa-base de limpeza',
    unit: 'Propriedade',
    feesCard: {
      distance: 'Por {{distanceUnit}}, só ida',
      empty: 'Você não tem taxas adicionais.',
      extraBathroom: 'Cada banheiro extra',
      extraBed: 'Cada cama extra',
      title: 'Taxas adicionais',
    },
    messageCard: {
      empty: 'No momento, você não envia mensagem ao cliente com os seus lances instantâneos.',
      title: 'Minha mensagem para os clientes',
    },
    tabs: {
      baseFees: 'Taxas-base',
      extras: 'Extras',
    },
  },
  instantBidsMessage: {
    previewCta: 'Pré-visualizar lances instantâneos',
  },
  instantBidsOnboarding: {
    cta: {
      firstTime: 'Usar lances instantâneos',
    },
  },
  instantBidsPreview: {
    largeBedrooms: {
      one: 'Grande, {{count}} quarto',
      other: 'Grande, {{count}} quartos',
      zero: 'Grande, {{count}} quartos',
    },
    standardBedrooms: {
      one: 'Padrão, {{count}} quarto',
      other: 'Padrão, {{count}} quartos',
      zero: 'Padrão, {{count}} quartos',
    },
  },
  instantBidsSettings: {
    card1: {
      body: 'Escolha se quer cobrar uma taxa fixa por projeto ou por hora',
      hourly: 'Por hora',
      project: 'Por projeto',
      title: 'Tipo de lance',
    },
    card2: {
      body: 'Defina o seu preço para limpeza, produtos e lavanderia.',
      feeInfoLink: 'O seu lance inclui o tempo de limpeza, a lavanderia e os produtos.',
      feeTitle: 'Taxa de limpeza',
      notBidding: 'Sem lance',
      recieveTitle: 'Vou receber',
      suggestInfoLink: 'Com base nos lances vencedores da sua região (limpeza e lavanderia incluídas).',
      title: 'Preços',
      bedrooms: {
        one: '1 quarto',
        other: '{{count}} quartos',
        zero: '0 (estúdio)',
      },
    },
    card3: {
      saveButton: 'Salvar lances instantâneos',
      title: 'Mensagem para o cliente (opcional)',
    },
    changeTypeModal: {
      title: 'Alterar o tipo de lance',
      hourly: {
        button: 'Criar lances por hora',
        text: 'Todos os seus próximos lances instantâneos serão <b>por hora.</b> Os valores dos seus lances <b>por projeto</b> serão apagados. Isso não afeta os lances que já foram enviados.',
      },
      project: {
        button: 'Criar lances por projeto',
        text: 'Todos os seus próximos lances instantâneos serão <b>por projeto.</b> Os valores dos seus lances <b>por hora</b> serão apagados. Isso não afeta os lances que já foram enviados.',
      },
    },
    errorModal: {
      body: 'Por favor, informe um preço válido e tente novamente.',
      title: 'Não foi possível salvar os seus lances instantâneos',
    },
    successModal: {
      body: 'Vamos <b>enviar automaticamente um lance por você</b> sempre que houver uma busca compatível na sua região. Isso não afeta os lances que já foram enviados.',
      title: 'Os seus lances instantâneos foram configurados!',
    },
  },
  instantBidsTips: {
    step1: {
      title: 'Dicas para conseguir mais trabalho com os lances instantâneos',
    },
    step2: {
      body: 'Adicione uma mensagem personalizada para deixar os seus lances mais atraentes.',
      title: 'Adicione uma mensagem',
    },
    step3: {
      body: 'Os lances sugeridos vêm dos lances vencedores da sua região.',
      title: 'Veja os lances sugeridos',
    },
    step4: {
      body: 'Camas e banheiros extras levam mais tempo. Cobre uma taxa por eles.',
      title: 'Cobre mais por propriedades maiores',
    },
    step5: {
      body: 'Adicione uma taxa pela distância, para que um deslocamento longo valha a pena.',
      title: 'Inclua o deslocamento',
    },
    step6: {
      body: 'Veja a pré-visualização antes de salvar. Os seus clientes verão o mesmo preço.',
      title: 'Pré-visualize os seus lances',
    },
  },
  instantBidsType: {
    baseFeesCta: 'Próximo: taxas-base',
    recommendedTag: 'Recomendado',
    title: 'Cobrar por projeto ou por hora?',
    baseCleaning: {
      description: 'Estas taxas são para propriedades comuns, com 1 cama por quarto. Você pode incluir taxas adicionais na próxima etapa. ',
      title: 'Configure as suas taxas-base de limpeza',
    },
    leavingDialog: {
      cancelCta: 'Cancelar minhas alterações',
      continueCta: 'Continuar com os lances instantâneos',
      description: 'Se quiser manter as suas alterações, você precisa salvá-las antes de sair.',
      title: 'Sair sem salvar?',
    },
    messageOptional: {
      description:
        'Adicione uma mensagem personalizada para deixar os seus lances mais atraentes. Lances com mensagem têm 47% mais chances de ser aceitos.',
    },
  },
  previewInstantBids: {
    subtitle:
      'Veja nos exemplos abaixo como ficam os seus lances instantâneos. Os lances reais serão calculados pelo tamanho da propriedade, pelo número de camas e banheiros e pela distância de cada cliente.',
    title: 'Pré-visualize as configurações dos lances',
    cardLabels: {
      cleaningFee: 'Taxa de limpeza:',
      distance: '{{count}} {{distanceUnit}} x {{price}} {{currency}} cada',
      distanceTitle: 'Distância:',
      extraBathroom: 'Banheiros extras:',
      extraBeds: 'Camas extras:',
      extras: '{{count}} x {{price}} {{currency}} cada',
      perCleaning: 'Por limpeza (estimado)',
      perHour: '{{count}}h x {{price}} {{currency}} por hora',
    },
  },
  sendBidReinforcements: {
    step1: {
      nextCta: 'Próximo: conexão com o cliente',
      paragraph1: 'O seu lance foi enviado ao anfitrião, que tem 48 horas para aceitá-lo.',
      paragraph2:
        'Enquanto isso, <b>continue dando lances para garantir os seus clientes!</b> Em média, são necessários de 5 a 10 lances para que um seja aceito.',
      title: 'Parabéns! O seu primeiro lance foi enviado',
    },
    step2: {
      paragraph1:
        '<b>Avisaremos se o seu lance for aceito.</b> Quando isso acontecer, você se conectará com o cliente para fazer projetos recorrentes ou avulsos.',
      reviewCta: 'Ver mais ofertas',
      title: 'Um cliente, muitos projetos',
    },
    successScreen: {
      paragraph1: 'O seu lance foi enviado ao anfitrião. Avisaremos se ele for aceito.',
    },
  },
};
