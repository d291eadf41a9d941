/*
 * Holds the Brazilian Portuguese wording of the settings screens, from account, password and
 * profile to notifications, as plain data without logic. The groups are nested, so a text is
 * reached through its chain of keys, and renaming or moving a key breaks any lookup by the old
 * path. Names in double braces are slots for values that are known only at display time; like the
 * bold and link tags, they must survive a rewording unchanged, while the words around them may
 * move. In the notification settings, the explanation of a label usually sits under the same key
 * with "Tooltip" added, so the two should be reworded together.
 */
import type { Texts } from '../texts';

/**
 * Some texts depend on each other or on the inserted value. The words "o seu" before
 * {{contactInformation}} need a masculine noun, such as "e-mail" or "número de telefone". {{time}}
 * is a clock time after "às" in dailySummaryAboutProjects and pendingProjectRequestReminders, but
 * a waiting time after "após" in remindersAboutUnreadMessages. remindersToStartProjects and
 * inAppInfoText1 are continued by remindersToStartProjectsPart2 and inAppInfoText2, so each pair
 * must still read as one sentence. Steps 2, 3 and 7 of the walkthrough quote dropdown.weekDays,
 * dropdown.custom and buttons.update word for word, so a new wording there must be repeated in the
 * steps.
 */
export const settings: Texts = {
  accountSettings: {
    cancelContactInformationUpdateModal: {
      cancelCta: 'Sim, cancelar a atualização',
      description:
        'Esta atualização será cancelada. Você poderá alterar novamente o seu {{contactInformation}} nas configurações da conta.',
      title: 'Tem certeza de que não quer atualizar o seu {{contactInformation}}?',
    },
    confirmNumberModal: {
      title: 'Confirme o seu número de telefone',
    },
    contactInformationSection: {
      updateEmailAddressButton: 'Atualizar e-mail',
      updatePhoneNumberButton: 'Atualizar número de telefone',
    },
    pendingEmailAddressChangeBanner: {
      text1: 'Há uma alteração pendente do seu e-mail de {{oldEmailAddress}} para <b>{{newEmailAddress}}</b>.',
      text2: "Não precisa mais atualizar as suas informações de contato? <a href='link'>Cancelar a alteração</a>.",
    },
    pendingPhoneNumberChangeBanner: {
      text1: 'Há uma alteração pendente do seu número de telefone de {{oldPhoneNumber}} para <b>{{newPhoneNumber}}</b>.',
    },
    updateEmailAddressModal: {
      currentPassword: 'Senha atual*',
      description: 'Depois de atualizar o seu e-mail, por favor, confirme a alteração na mensagem que a Zelmo enviará para você',
      field1: 'Novo e-mail*',
      field2: 'Confirme o novo e-mail*',
      infoPopUp: 'Você pode usar o seu e-mail atual até confirmar o novo.',
      subtitle: 'Digite o novo e-mail da sua conta do Zelmo',
      title: 'Atualizar e-mail',
    },
    updatePhoneNumberModal: {
      body: 'Depois de atualizar o seu número de telefone, por favor, confirme a alteração com o código que o Zelmo enviará por SMS para o novo número.',
      field1: 'Novo número de telefone*',
      field2: 'Confirme o novo número de telefone*',
      infoPopUp: 'Usaremos o seu número de telefone atual até você confirmar o novo.',
      subtitle: 'Digite o novo número de telefone da sua conta do Zelmo',
      title: 'Atualizar número de telefone',
    },
    userPreferences: {
      distanceUnit: 'Unidade de distância',
      language: 'Idioma',
      timeFormat: 'Formato de hora',
      title: 'Preferências do usuário',
    },
  },
  changePasswordSection: {
    biometric: 'Autenticação biométrica',
    characterAmount: 'Deve ter pelo menos 8 caracteres',
    'new': 'Nova senha',
    old: 'Senha atual',
    title: 'Alterar senha',
  },
  contactInformationSection: {
    title: 'Informações de contato',
  },
  deleteAccountScreen: {
    description: 'É uma pena que você esteja de saída. Se puder, conte do que você não gostou: isso nos ajuda muito.',
    enterComments: 'Escreva os seus comentários*',
    password: 'Senha*',
    confirmationModal: {
      text: 'Não será possível recuperar a sua conta depois de excluída',
      title: 'Tem certeza de que quer excluir a sua conta?',
    },
  },
  marketplaceProfileSettings: {
    languages: {
      text: 'Adicione os idiomas que você fala, para que os clientes saibam como conversar com você.',
    },
  },
  marketProfileChanges: {
    aboutMe: 'Sobre mim',
    bioAsterisk: 'Bio*',
    businessName: 'Nome da empresa',
    greyBanner:
      'As alterações em "informações pessoais", "sobre mim" e "fotos do meu trabalho" serão analisadas pela nossa equipe antes de valer. Faça todas as alterações de que precisa antes de enviar a solicitação.',
    confirmationModal: {
      text: 'Confira se você fez todas as alterações de que precisa antes de enviar a solicitação. Você não poderá atualizar o seu perfil até que a nossa equipe a analise.',
      title: 'Terminou de atualizar o seu perfil?',
    },
    infoText: {
      idName: 'O seu nome e sobrenome devem ser iguais aos do seu documento.',
      photoFormats: 'Você pode enviar uma foto nos formatos JPG ou PNG.',
    },
    leaveWithoutSavingModal: {
      text: 'Clique em "solicitar alterações" para atualizar o seu perfil ou em "cancelar" para deixá-lo como está.',
      title: 'Você fez alterações no seu perfil',
    },
  },
  preferencesSection: {
    generalTitle: 'Preferências',
    dayOfWeek: {
      monday: 'Segunda-feira',
      sunday: 'Domingo',
      title: 'Início da semana',
    },
    distance: {
      title: 'Milhas/Quilômetros',
    },
    language: {
      english: 'Inglês',
      french: 'Francês',
      german: 'Alemão',
      italian: 'Italiano',
      spanish: 'Espanhol',
      title: 'Idioma',
    },
    timeFormat: {
      am: 'manhã',
      pm: 'tarde',
      title: 'Formato de hora',
    },
  },
  profileSettings: {
    businessInformation: 'Informações da empresa',
    businessName: 'Nome da empresa (se você tiver uma)',
    changesRequested:
      'Recebemos a sua solicitação para atualizar: %{fields}. A nossa equipe vai analisá-la e, depois de aprovadas, as alterações aparecerão no seu perfil.',
    chooseLanguage: 'Escolha um idioma',
    confirmYourInformation: 'Confirme as suas informações',
    editProfile: 'Editar perfil',
    email: 'E-mail',
    firstName: 'Nome',
    lastName: 'Sobrenome',
    personalInformation: 'Informações pessoais',
    photo: 'Foto',
    profileUpdated: 'O seu perfil foi atualizado!',
    requestBeingReviewed: 'A nossa equipe está analisando a sua solicitação.',
    selectPFP: 'Selecionar foto de perfil',
    website: 'Site',
    yourProfile: 'O seu perfil',
  },
  removeLanguageModal: {
    button: 'Sim, excluir',
    successMessage: '"{{language}}" foi excluído do seu perfil.',
    text: 'Os clientes não verão mais este idioma no seu perfil.',
    title: 'Tem certeza de que quer excluir "{{language}}" do seu perfil?',
  },
  requestChangesVideoBio: {
    infolink: 'Clique em "Solicitar alterações" para excluir a sua bio em vídeo.',
  },
  chooseOneOptionColon: 'Escolha uma opção:',
  fromFollowedByTimeWithColonCleaner: 'Da(s):',
  toFollowedByTimeWithColonCleaner: 'À(s):',
  notificationPreferencesCleaner: {
    featureTitle: 'Preferências de notificação',
    pushSchedule: 'Horários das notificações por push',
    sectionSubtitle: 'Escolha quais notificações você quer receber e como.',
    sectionTitle: 'Notificações',
  },
  notificationPreferencesTabCleaner: {
    body: 'Selecione como prefere receber mensagens de texto do Zelmo:',
    sms: 'SMS',
    whatsapp: 'WhatsApp',
  },
  notificationsSettings: {
    addedToCustomersProperties: 'Adição às propriedades de um cliente',
    addedToCustomersPropertiesTooltip: 'Receba uma notificação quando um cliente adicionar você a uma das propriedades dele.',
    changesToProjectPrices: 'Alterações no preço dos projetos',
    changesToProjectPricesTooltip: 'Receba uma notificação quando o preço de um dos seus projetos mudar.',
    cleanerSection2: 'Projetos',
    cleanerSection3: 'Mensagens',
    cleanerSection4: 'Pagamentos',
    dailySummaryAboutProjects: 'Resumo diário: lembrar dos projetos do dia seguinte às {{time}}',
    dailySummaryAboutProjectsTooltip: 'Planeje-se! Receba todos os dias uma lista dos projetos do dia seguinte.',
    directAssignmentsEnabled: 'Atribuição direta ativada',
    directAssignmentsEnabledTooltip:
      'Receba uma notificação quando um cliente puder atribuir projetos a você sem pedir que você os aceite antes. Veja em "Meus clientes".',
    disconnectedFromCustomers: 'Desconexão de um cliente',
    disconnectedFromCustomersTooltip: 'Receba uma notificação quando um cliente remover você da equipe dele.',
    expiredBids: 'Lances expirados',
    expiredBidsTooltip: 'Todos os lances expiram após 48 horas. Receba um aviso quando o anfitrião não responder a um lance e ele expirar.',
    guestCheckedOutEarly: 'Checkout antecipado',
    guestCheckedOutEarlyTooltip: 'Receba uma notificação quando os hóspedes já tiverem saído e você puder começar mais cedo.',
    instantBidsSent: 'Lances instantâneos enviados',
    instantBidsSentTooltip:
      'Receba uma notificação cada vez que enviarmos um lance instantâneo por você. Veja "Meu nível de acesso" em "Perfil do Marketplace".',
    lostBids: 'Lances perdidos',
    lostBidsTooltip: 'Receba uma notificação quando um cliente escolher outro(a) diarista, com dicas para o seu próximo lance.',
    marketplaceOffersAvailable: 'Ofertas do Marketplace disponíveis',
    marketplaceOffersAvailableTooltip: 'Receba avisos sobre ofertas do Marketplace do Zelmo na sua região que ainda aceitam lances.',
    markPastProjectsAsCompleted: 'Lembrete para marcar projetos passados como concluídos',
    markPastProjectsAsCompletedTooltip:
      'Não perca o seu pagamento! Receba um lembrete para clicar em "Concluir" quando um projeto passado não estiver marcado como concluído.',
    messagesFromChatContacts: 'Mensagens de clientes',
    messagesFromChatContactsTooltip: 'Receba notificações sempre que tiver novas mensagens dos clientes com quem você trabalha no Zelmo.',
    messagesFromMarketplaceOffers: 'Mensagens sobre ofertas do Marketplace',
    messagesFromMarketplaceOffersTooltip: 'Receba notificações quando possíveis clientes escreverem sobre os seus lances.',
    newCustomersThroughInvite: 'Novo cliente: convites para trabalhar pelo Zelmo',
    newCustomersThroughInviteTooltip:
      'Receba uma notificação quando um cliente aceitar o seu convite para o Zelmo ou convidar você para a equipe dele.',
    newCustomersThroughMarketplace: 'Novo cliente: lances aceitos',
    newCustomersThroughMarketplaceTooltip: 'Receba uma notificação quando um cliente aceitar o seu lance.',
    newOffersReceived: 'Novas ofertas do Marketplace',
    newOffersReceivedTooltip: 'Receba uma notificação quando um novo cliente da sua região procurar diarista.',
    newProjectRequests: 'Novas solicitações de projeto',
    newProjectRequestsTooltip: 'Receba uma notificação quando um cliente enviar um projeto para você aceitar.',
    newProjectsAssigned: 'Novos projetos atribuídos',
    newProjectsAssignedTooltip: 'Receba uma notificação quando um cliente atribuir um projeto diretamente a você.',
    paymentsReceived: 'Pagamentos recebidos',
    paymentsReceivedTooltip: 'Receba uma notificação quando um cliente pagar você.',
    pendingProjectRequestReminders: 'Lembretes diários das solicitações de projeto pendentes às {{time}}',
    pendingProjectRequestRemindersTooltip: 'Receba um lembrete todos os dias até aceitar ou recusar as suas solicitações de projeto.',
    problemsWithCustomersPaymentMethods: 'Problema com o método de pagamento do cliente',
    problemsWithCustomersPaymentMethodsTooltip: 'Receba uma notificação quando o método de pagamento de um cliente falhar.',
    remindersAboutUnreadChatMessages: 'Lembretes de mensagens não lidas no chat do Zelmo',
    remindersAboutUnreadChatMessagesTooltip:
      'Não perca mensagens! Receba um lembrete das mensagens não lidas no chat do Zelmo após 15 minutos.',
    remindersAboutUnreadMessages: 'Lembrete de mensagem não lida no chat após {{time}}',
    remindersAboutUnreadMessagesTooltip:
      'Não perca mensagens! Receba um lembrete quando uma mensagem no chat do Zelmo ainda não tiver sido lida.',
    remindersToStartProjects: 'Lembrar de iniciar um projeto',
    remindersToStartProjectsPart2: 'antes do horário de início',
    remindersToStartProjectsTooltip: 'Chegue na hora! Receba um lembrete para clicar em "Iniciar" pouco antes do começo de um projeto.',
    requestsToBeRemovedAccepted: 'Pedidos de remoção aceitos',
    requestsToBeRemovedAcceptedTooltip: 'Receba uma notificação quando um cliente remover você de um projeto a seu pedido.',
    sameDayProjects: 'Projetos para o mesmo dia',
    sameDayProjectsTooltip: 'Receba uma notificação quando um cliente enviar um projeto que começa hoje.',
    toggleChatSoundNotifications: 'Tocar um som para novas mensagens no chat',
    tooManyNotifications: 'Notificações demais? Escolha as que importam para você em "Configurações de notificação".',
    updatesForKeyPickup: 'Atualizações da coleta de chaves',
    updatesForKeyPickupTooltip: 'Receba uma notificação quando a chave estiver pronta ou o local de coleta mudar.',
    updatesOnAcceptedProjects: 'Atualizações de projetos aceitos',
    updatesOnAcceptedProjectsTooltip: 'Receba uma notificação quando um cliente alterar ou cancelar um projeto que você aceitou.',
    updatesOnQualityControl: 'Atualizações do controle de qualidade',
    updatesOnQualityControlTooltip:
      'Receba uma notificação quando os seus projetos concluídos forem aprovados ou reprovados no controle de qualidade dos seus clientes.',
    buttons: {
      disable: 'Desativar todas as notificações',
      reset: 'Retornar à configuração padrão',
      resetTooltip: 'Voltar as minhas configurações de notificação ao estado inicial recomendado pelo Zelmo',
      update: 'Atualizar',
    },
    cleanerSection1: {
      marketplaceCleaners: 'Clientes e ofertas',
      nonMarketplaceCleaners: 'Clientes',
    },
    columns: {
      email: 'E-mail',
      inApp: 'App',
      mobile: 'Push',
    },
    customerSentReview: {
      description: 'Receba uma notificação quando um cliente avaliar o seu trabalho.',
      title: 'Novas avaliações',
    },
    digestNotifications: {
      every3Hours: 'A cada 3 horas',
      everyHour: 'A cada hora',
      immediately: 'Imediatamente',
      onceADay: 'Uma vez por dia',
      twiceADay: 'Duas vezes por dia',
    },
    disablingModal: {
      text: 'As notificações informam você sobre as suas propriedades, projetos, calendários e profissionais. Se você desativar todas, poderá perder informações importantes e urgentes.',
      title: 'Desativar todas as notificações?',
    },
    messages: {
      couldntUpdate: 'Não conseguimos atualizar as suas configurações de notificação. Por favor, tente novamente mais tarde.',
      errorUpdate: 'Não conseguimos atualizar as suas configurações de notificação. Por favor, tente novamente mais tarde.',
      updatedSuccessfully: 'As suas configurações de notificação foram atualizadas.',
    },
    notificationSchedule: {
      allowNotifications: 'Permitir notificações:',
      allowNotificationsWeekdaysOnlyExplanation: 'Você não receberá notificações no celular aos sábados e domingos.',
      text: "Escolha quando quer receber notificações por push no celular. Fora desses horários, você não as receberá. Continuaremos informando você por e-mail e no app, conforme as preferências abaixo. <a href='link'>Saiba mais</a>",
      title: 'Horários de notificações',
      dropdown: {
        custom: 'Seleção personalizada',
        everyDay: 'Todos os dias',
        weekDays: 'Dias úteis',
      },
      learnMoreModal: {
        paragraph1: 'Escolha os dias e horários em que o seu celular pode avisar você, para descansar quando não estiver trabalhando.',
        paragraph2:
          'Fora desses horários, as novas notificações esperam por você no app e no seu e-mail. Você pode mudar os horários quando quiser em "Configurações de notificação".',
        title: 'Horários de notificações',
        title2: 'Controle os horários das notificações por push',
      },
    },
    notificationScheduleLearnMoreModal: {
      paragraph1: 'Escolha os dias e horários em que o seu celular pode avisar você, para descansar quando não estiver trabalhando.',
      paragraph2: 'Fora desses horários, as novas notificações esperam por você no app e no seu e-mail.',
    },
    userFeedback: {
      description: 'Participar de pesquisas para compartilhar os meus comentários e ideias com o Zelmo',
      sectionTitle: 'Feedback dos usuários',
      tooltip: 'Receba pesquisas curtas sobre o app.',
    },
    whenDoYouWant: {
      newProjectAssignments: 'Quando você quer saber das novas atribuições de projetos?',
      newProjectRequests: 'Quando você quer saber das novas solicitações de projeto?',
      projectsAccepted: 'Quando você quer saber dos projetos aceitos?',
    },
    walkthrough: {
      step1: {
        text: 'Escolha os dias e horários em que quer receber notificações no celular.',
        title: 'Defina os seus horários',
      },
      step2: {
        text: 'Selecione "Dias úteis" e pausaremos as notificações no celular aos sábados e domingos.',
        title: 'Descanse no fim de semana',
      },
      step3: {
        text: 'Selecione "Seleção personalizada" para ter mais flexibilidade. Defina horários diferentes para cada dia.',
        title: 'Monte os seus próprios horários',
      },
      step4: {
        text: 'Receba cada notificação no app, por e-mail ou no celular. Marque as opções que preferir.',
        title: 'Escolha como avisamos você',
      },
      step5: {
        text: 'Receba algumas notificações na hora, ou juntas, uma ou duas vezes por dia.',
        title: 'Escolha a frequência',
      },
      step6: {
        text: 'Defina as preferências de notificação para os tipos de projeto do Zelmo que existem nas suas propriedades.',
        title: 'Escolha os tipos de projeto',
      },
      step7: {
        text: 'Clique em "Atualizar" para salvar as suas alterações.',
        title: 'Salve as suas configurações',
      },
      step8: {
        text: 'Altere as configurações de notificação sempre que precisar. Para recomeçar, é só clicar em "Retornar para a configuração padrão".',
        title: 'Mude de ideia quando quiser',
      },
    },
    hostSection2: 'Projetos',
    hostSection3: 'Mensagens',
    collapsibleButton: {
      showProjectTypes: 'Mostrar tipos de projeto',
      hideProjectTypes: 'Ocultar tipos de projeto',
    },
  },
  notificationsSettingsCleaner: {
    inAppInfoText1: 'As notificações no app ficam no site e no aplicativo, no ícone',
    inAppInfoText2: 'e aparecem enquanto o app está aberto.',
  },
};
