/*
 * Supplies the Brazilian Portuguese wording for a service provider's public profile: the video bio
 * and the reasons it can be rejected, customer reviews and the replies to them, star ratings with
 * their tags, and the flow for adding handyman services and rates. Like a dictionary, it holds
 * only nested strings and runs no logic. Groups named step1, step2 and so on hold the text for
 * successive stages of a flow, but the order in which they appear is decided by the code that
 * reads them. Some values carry placeholders or HTML tags that the reader must process before
 * display.
 */
import type { Texts } from '../texts';

/**
 * Keys such as '4Stars' are quoted because an identifier cannot begin with a digit, so direct
 * access needs brackets: a rating of 4 gives teammateReviews['4Stars'], "4 estrelas", and
 * '4StarsFilter' gives the longer "Avaliações de 4 estrelas". Only the 1-star pair is singular.
 * The rule that a sent reply cannot be edited or sent again is worded in confirmation.subtext,
 * popUp.text and areYouSureModal.description, so keep the three in agreement. minimumRateError
 * takes amount and currency separately: 50 and BRL end the sentence with "50 BRL". Forms like
 * "Cuidadoso(a)" cover both genders, since the text does not know the person's.
 */
export const reviewsVideoBioHandyman: Texts = {
  removeVideoBioModal: {
    ctaRemoveVideo: 'Excluir vídeo',
    description: 'Ao excluir este vídeo, ele deixará de aparecer no seu Perfil do Marketplace. Você poderá criar um novo depois.',
    successMessage: 'A sua bio em vídeo foi excluída do seu perfil.',
    title: 'Tem certeza de que quer excluir a bio em vídeo do seu perfil?',
  },
  videoBio: {
    createVideoModal: {
      title: '<b>A sua bio em vídeo será analisada pela nossa equipe.</b><br>Os vídeos que não seguirem as regras serão recusados.',
      rules: {
        contactInfo: 'Sem informações de contato.',
        footer: 'As bios em vídeo são gravadas com o VideoAsk. Recomendamos gravar no celular.',
        logo: 'Sem texto nem logotipos.',
        maxLenght: 'Vídeo de até 2 minutos',
        neckUp: 'Só da cintura para cima.',
      },
    },
    profileSection: {
      description: 'Consiga mais clientes com um vídeo curto em que você se apresenta e fala do seu trabalho.',
      title: 'Bio em vídeo',
      infoText: {
        onReview: 'O seu vídeo está em análise.',
        processed: 'O seu vídeo está sendo processado. Avisaremos quando estiver pronto.',
        submitForReview: 'O seu vídeo precisa ser enviado para revisão da nossa equipe antes de aparecer no seu perfil.',
      },
    },
    rejectedReason: {
      businessContactInfo: 'O seu vídeo mostra informações de empresa ou de contato.',
      cutOff: 'O seu vídeo termina antes do fim.',
      differentPerson: 'A pessoa do seu vídeo não é a da sua foto de perfil.',
      multiplePeople: 'O seu vídeo mostra mais de uma pessoa.',
      tooDark: 'O seu vídeo está escuro demais.',
      tooLong: 'O seu vídeo é longo demais.',
    },
  },
  marketplaceReviews: {
    byAHost: 'Anfitrião de aluguel por temporada em {{city}}, {{state}}',
    cleanerReviews: 'Avaliações de %{name}',
    dateLeastRecent: 'Data (mais antigas primeiro)',
    dateMostRecent: 'Data (mais recentes primeiro)',
    filter: 'Filtrar',
    filterBy: 'Filtrar por:',
    resetFilter: 'Limpar filtro',
    sortBy: 'Ordenar por:',
  },
  replyToReviews: {
    bannerTitle: 'A sua resposta foi enviada. Ela ficará visível se a nossa equipe a aprovar.',
    cleanerReply: 'Resposta do(a) diarista',
    inputTitle: 'Responder a esta avaliação',
    pendingTitle: 'A sua resposta (aguardando aprovação)',
    placeholder: 'Deixe uma mensagem',
    title: 'Responder avaliação',
    yourReply: 'A sua resposta',
    confirmation: {
      subtext: 'Depois de enviada, não é possível editar a resposta nem enviar outra. ',
      title: 'Tem certeza de que quer enviar a sua resposta?',
    },
    popUp: {
      text: 'A sua resposta ficará visível no seu perfil depois que a nossa equipe a aprovar. <b>Depois de enviada, não é possível editá-la nem enviar outra</b>.',
      title: 'Responder avaliação',
    },
    visibleIfApproved: {
      infoText: 'A sua resposta ficará visível se a nossa equipe a aprovar.',
    },
  },
  replyToUpdatedReviews: {
    areYouSureModal: {
      description:
        'Depois de enviada, não é possível editar a resposta nem enviar outra. Ela ficará visível no seu perfil depois que a nossa equipe a aprovar.',
    },
    step1: {
      newReview: 'Nova avaliação:',
      previousReview: 'Avaliação anterior:',
      title: 'Este cliente atualizou a avaliação',
    },
    step2: {
      byAHost: 'Por um anfitrião em {{cityState}} - MMM, YYYY',
      newReview: 'Nova avaliação:',
      replyInput: 'Responder a esta avaliação',
    },
  },
  teammateReviews: {
    '1Stars': '1 estrela',
    '1StarsFilter': 'Avaliações de 1 estrela',
    '2Stars': '2 estrelas',
    '2StarsFilter': 'Avaliações de 2 estrelas',
    '3Stars': '3 estrelas',
    '3StarsFilter': 'Avaliações de 3 estrelas',
    '4Stars': '4 estrelas',
    '4StarsFilter': 'Avaliações de 4 estrelas',
    '5Stars': '5 estrelas',
    '5StarsFilter': 'Avaliações de 5 estrelas',
    myReviews: 'Avaliações',
    ratingTags: {
      careful: 'Cuidadoso(a)',
      categoryNegative: 'Negativa',
      categoryPositive: 'Positiva',
      detailOriented: 'Detalhista',
      didntFollowInstructions: 'Não segue instruções',
      late: 'Impontual',
      noShow: 'Não compareceu',
      onTime: 'Pontual',
      polite: 'Educado(a)',
      professional: 'Profissional',
      responsive: 'Responsável',
      rude: 'Rude',
      sloppy: 'Desleixado(a)',
      thorough: 'Minucioso(a)',
      unprofessional: 'Pouco profissional',
      unresponsive: 'Não me respondeu',
    },
  },
  mendova: {
    dashboardModal: {
      checkbox: 'Não mostrar esta mensagem novamente',
      continueCta: 'Continuar',
      description:
        'Os anfitriões também precisam de ajuda com consertos, piscinas e jardins. Adicione serviços gerais ao seu perfil e consiga mais trabalho.',
    },
    onboardingWizard: {
      errorModal: 'Por favor, selecione pelo menos um serviço',
      leaveFlowModal: {
        body: 'As suas informações não serão salvas.',
        leaveCta: 'Sim, sair',
        title: 'Sair desta página?',
      },
      step1: {
        nextCta: 'Próximo: defina as suas taxas',
        subtitle: 'Selecione todos os que você oferece.',
        title: 'Quais serviços você oferece?',
        service1: {
          body: 'Consertar portas, prateleiras, fechaduras e outras coisas pequenas da casa.',
          title: 'Consertos básicos',
        },
        service2: {
          body: 'Acabar com vazamentos, desentupir ralos e trocar torneiras.',
          title: 'Pequenos serviços de encanamento',
        },
        service3: {
          body: 'Trocar filtros e manter o ar-condicionado e o aquecimento em bom estado.',
          title: 'Troca de filtros e manutenção de ar-condicionado',
        },
        service4: {
          body: 'Descobrir por que um eletrodoméstico não funciona e consertá-lo.',
          title: 'Conserto de eletrodomésticos',
        },
        service5: {
          body: 'Cortar a grama, podar e manter o quintal em ordem.',
          title: 'Jardinagem e paisagismo',
        },
        service6: {
          body: 'Limpar a piscina e manter a água limpa e segura.',
          title: 'Manutenção de piscinas',
        },
        service7: {
          body: 'Pintar cômodos e cobrir marcas e riscos.',
          title: 'Pintura e retoques',
        },
        service8: {
          body: 'Manter formigas, baratas e outras pragas longe.',
          title: 'Controle de pragas',
        },
      },
      step2: {
        infoText: 'Os projetos de serviços gerais são cobrados por hora, com um valor mínimo por projeto, seja qual for a duração',
        minimumRateError: 'O preço deve ser de pelo menos {{price}} {{currency}}',
        minumumRate: 'Taxa mínima por projeto*',
        rateError: 'Por favor, informe uma taxa',
        submitCta: 'Salvar minhas taxas',
        subtitle: 'Você pode alterá-las quando quiser.',
        title: 'Defina as suas taxas',
      },
      step3: {
        bulletPoint1: 'Os anfitriões da sua região podem encontrar você para serviços gerais.',
        bulletPoint2: 'Avisaremos quando chegar uma nova solicitação.',
        title: 'Tudo pronto!',
      },
      step4: {
        fieldTitle: 'Sobre os seus serviços gerais',
        successMessage: 'A sua bio foi atualizada!',
        title: 'Atualize a sua bio',
        updateCta: 'Atualizar bio',
        ideaCard: {
          body: 'Conte aos anfitriões há quanto tempo você faz esse trabalho, quais consertos faz melhor e quais ferramentas leva.',
          title: 'Precisa de uma ideia?',
        },
      },
    },
    profileBio: {
      addDetailsCta: 'Adicionar detalhes',
    },
    teasingModal: {
      addCta: 'Adicionar serviços gerais',
      body: 'Você sabe consertar uma torneira ou pintar uma parede? Ofereça isso aos anfitriões da sua região e ganhe mais.',
      header: 'Serviços gerais',
      title: 'Vá além da limpeza com os serviços gerais',
    },
    updateRatesModal: {
      infoText: 'A nova taxa não vale para projetos já aceitos',
      successMessage: 'As suas taxas foram atualizadas!',
      title: 'Atualize as suas taxas',
    },
    profileSection: {
      rentalRates: {
        title: 'Taxas de serviços gerais',
        updateCta: 'Atualizar taxas',
      },
    },
  },
};
