/*
 * Supplies the Brazilian Portuguese wording for getting paid: payment history and status, payout
 * account setup with Stripe, instant payouts, inviting customers to pay, tips, and reimbursement
 * or overtime requests. It is one nested constant of plain strings, with no logic of its own.
 * Nested keys group the wording by screen, dialog or step, and a string is reached by following
 * that key path. Tokens in double braces, inline HTML tags and short href values such as 'link'
 * stay in the text as literal characters, so the code that displays a string has to fill in or
 * interpret them.
 */
import type { Texts } from '../texts';

/**
 * The Texts annotation has the compiler check this object. Translate values, but keep keys and
 * {{tokens}} exactly, because lookups and substitution depend on their spelling. pendingAmount
 * varies by number: 1 gives "Você tem 1 solicitação pendente", while 3 fills {{count}} in the
 * plural form. confirmationAlert.multiple puts "e" before {{finalName}}, so {{name}} must hold the
 * earlier recipients: "Ana, Bia" plus "Caio" reads "Ana, Bia e Caio". Lowercase dropdown periods
 * such as "do mês atual" continue a phrase; Capitalized ones stand alone. dateFormat is a pattern,
 * not prose. The 30-minute, 2 a 10 dias and 1,5% terms recur across instantPayoutsPage, so edit
 * them together.
 */
export const payments: Texts = {
  emailPhoneWithColon: 'E-mail/Telefone:',
  instantPayouts: 'Pagamento instantâneo',
  inviteButton_send: 'Enviar convite(s)',
  paymentProcessingTimeInfo:
    "Dependendo do método de pagamento, alguns pagamentos são processados na hora e outros podem levar alguns dias. Saiba mais sobre os prazos <a href='https://help.zelmo.example/when-do-i-get-paid'>aqui</a>.",
  payoutAcountCountryNotSupported: 'A Stripe não atende o seu país. Por favor, fale com o Atendimento ao Cliente se tiver dúvidas',
  showOnlyPaymentsFrom: 'Mostrar só pagamentos do período',
  showPayments: 'Mostrar pagamentos',
  autoPayment: {
    customers: 'Quais clientes você quer convidar para pagar pelo Zelmo?',
    howTo: 'Como funcionam os pagamentos automáticos',
    invitationMessage: 'Mensagem do convite (opcional)',
    inviteToPay: 'Convide clientes para fazer pagamentos automáticos a você pelo Zelmo',
  },
  canceledInvitation: {
    snackbar: 'Convite cancelado',
  },
  cleanerTipping: {
    setStripeAccountBanner: 'Configure a sua conta de pagamentos na Stripe para receber gorjetas.',
    tipsPayments: {
      body: '<b>Gorjetas:</b> há dinheiro de gorjetas esperando por você. Por favor, configure a sua conta de pagamentos na Stripe para recebê-lo.',
      cta: 'Configurar minha conta de pagamentos',
    },
  },
  countryNotSupportedBanner: {
    description: 'A Stripe não atende este país. Por favor, atualize o seu endereço para se conectar à Stripe.',
    updateCta: 'Atualizar endereço',
  },
  downloadCsvModal: {
    confirmationButton: 'Baixar CSV',
    include: 'Incluir:',
    succeededPayments: 'Pagamentos concluídos',
    title: 'Baixar CSV',
    voidedPayments: 'Pagamentos anulados',
  },
  dropdown: {
    allTime: 'desde o início',
    allTimeCapitalized: 'Desde o início',
    currentMonth: 'do mês atual',
    currentMonthCapitalized: 'Mês atual',
    customDateRange: 'Período específico',
    lastMonth: 'do mês passado',
    lastMonthCapitalized: 'Mês passado',
    lastYear: 'do ano passado',
    lastYearCapitalized: 'Ano passado',
    numberOfPaymentsShown: 'Mostrar {{count}} pagamentos',
    yearToDate: 'desde o início do ano',
    yearToDateCapitalized: 'Desde o início do ano',
  },
  expenseRequestTab: {
    tabName: 'Solicitações',
    emptyState: {
      subtitle: 'As suas solicitações aparecerão aqui.',
      title: 'Você não tem solicitações de reembolso nem de horas extras. ',
    },
    filter: {
      showOnlyPending: 'Mostrar só solicitações pendentes',
    },
    pendingAmount: {
      one: 'Você tem 1 solicitação pendente',
      other: 'Você tem {{count}} solicitações pendentes',
      zero: 'Você tem {{count}} solicitações pendentes',
    },
    table: {
      cancelCta: 'Cancelar solicitação',
    },
    tableHeader: {
      property: 'Propriedade',
      type: 'Tipo',
    },
    typePills: {
      expense: 'Despesa',
      overtime: 'Horas extras',
    },
  },
  instantPayoutsBanner: {
    disabled: {
      body: '<b>Receba mais rápido!</b> Receba os seus pagamentos em até 30 minutos depois de concluir os projetos.',
      cta: 'Receber mais rápido',
      title: 'Pagamentos instantâneos: desativados',
    },
    enabled: {
      body: "Atualmente você <b>recebe os pagamentos em até 30 minutos.</b> Você pode alterar isso nas <a href='link'>configurações.</a>",
      title: 'Pagamentos instantâneos: ativados',
    },
  },
  instantPayoutsPage: {
    description:
      'Você pode receber <b>pagamentos instantâneos</b> 24 horas por dia, 7 dias por semana, inclusive em fins de semana e feriados. O dinheiro costuma cair na sua conta bancária em até 30 minutos depois que você conclui os projetos do Marketplace.',
    fasterTag: 'Mais rápido',
    infoText:
      'Para ativar os pagamentos instantâneos no Zelmo, altere a conta de recebimento padrão nas suas <a href=\'link\'>configurações da Stripe</a>. Procure uma conta com a etiqueta verde "Instant Eligible"',
    menuSettings: 'Configurações de pagamento instantâneo',
    title: 'Receba mais rápido com os pagamentos instantâneos',
    availableAnnouncement: {
      editCta: 'Editar configurações de pagamento',
      infoText: 'Para voltar aos pagamentos padrão, clique em "Editar configurações de pagamento"',
      subtitle: 'Ativamos automaticamente os pagamentos instantâneos na sua conta.',
      title: 'Agora você recebe mais rápido',
      instant: {
        bullet1:
          'Receba em até 30 minutos depois de concluir projetos do Marketplace, com qualquer método de pagamento, seja cartão ou conta bancária.',
        bullet2: 'Disponível 24 horas por dia, 7 dias por semana, inclusive em fins de semana e feriados.',
        bullet3: 'Taxa de 1,5% por projeto',
        title: 'Pagamentos instantâneos',
      },
      standard: {
        bullet1: 'Receba em 2 a 10 dias úteis.',
        bullet2: 'Sem taxas adicionais',
      },
    },
    confirmationDialog: {
      body: 'Você passará a receber em 2 a 10 dias úteis depois de concluir o projeto.',
      cta: 'Sim, alterar as configurações',
      title: 'Tem certeza de que quer receber mais devagar?',
    },
    instantOption: {
      description: 'Receba todos os pagamentos em até 30 minutos depois de concluir o projeto. Taxa de 1,5% por projeto',
    },
    standardOption: {
      description:
        'Receba em 2 a 10 dias úteis. Alguns pagamentos podem demorar mais para cair na sua conta bancária. Sem taxas adicionais',
      title: 'Pagamentos padrão',
    },
  },
  invitationSent: {
    resend: 'Reenviar convite',
  },
  invitationSentSuccessfully: {
    button: 'Convites enviados',
  },
  inviteCustomers: {
    defaultMessage:
      'Oi! Quero começar a receber os seus pagamentos pelo Zelmo. Assim tudo se resolve mais rápido e o dinheiro cai direto na minha conta bancária. Por favor, siga as instruções para configurar os pagamentos.',
  },
  inviteToPay: {
    emptyState: 'Para receber pagamentos pelo Zelmo, primeiro você precisa convidar os seus clientes atuais.',
    allInvited: {
      emptyState: 'Todos os seus clientes atuais já foram convidados ou já pagam pelo Zelmo',
    },
    confirmationAlert: {
      multiple: 'O seu convite para receber pagamentos pelo Zelmo foi enviado para {{name}} e {{finalName}}.',
      single: 'O seu convite para receber pagamentos pelo Zelmo foi enviado para {{customerName}}.',
    },
  },
  missingRequiredInfo: {
    payoutScreenBody:
      'A sua conta de pagamentos está quase pronta. Por favor, preencha as informações obrigatórias que faltam para poder receber.',
    payoutScreenCta: 'Preencher o que falta',
    payoutScreenTitle: 'Faltam informações obrigatórias na sua conta de pagamentos',
  },
  newRequestModal: {
    title: 'Nova solicitação',
    expense: {
      selectCustomerModal: {
        search: 'Buscar clientes',
        title: 'Selecione um cliente',
      },
      step1: {
        howWorksCard: 'Como funcionam as solicitações de reembolso',
        subtitle: 'Para quem é esta solicitação?',
        customerField: {
          error: 'Por favor, selecione um cliente',
          name: 'Cliente*',
          placeholder: 'Selecione um cliente',
        },
        propertyField: {
          error: 'Por favor, selecione um cliente primeiro',
          name: 'Propriedade*',
          placeholder: 'Selecione uma propriedade',
        },
      },
      step2: {
        dateRangeSelector: 'Mostrar projetos do período',
        subtitle: 'De qual projeto é esta despesa?',
        projectDropdown: {
          id: 'ID do projeto:',
          loadMore: 'Carregar mais projetos',
          noSpecific: 'Nenhum projeto específico',
          paid: 'Pago',
          placeholder: 'Selecione um projeto',
          propertyAlias: 'Projetos em {{propertyAlias}}:',
          title: 'Projeto*',
        },
      },
    },
    expenseCard: {
      description: 'Se você pagou por produtos ou materiais, pode enviar uma solicitação de reembolso ao seu cliente.',
      title: 'Solicitação de reembolso',
    },
    howWorks: {
      title: 'Como funcionam as solicitações de horas extras',
      overtime: {
        item1: 'Se um projeto demorou mais do que o combinado, você pode pedir ao seu cliente que pague o tempo extra.',
        item2: 'As solicitações de horas extras só estão disponíveis se você cobra um preço fixo por projeto.',
      },
    },
    overtime: {
      step1: {
        howWorksCard: 'Como funcionam as solicitações de horas extras',
        subtitle: 'Onde você fez horas extras?',
        propertyField: {
          error: 'Por favor, selecione uma propriedade',
          placeholder: 'Selecione uma propriedade',
          title: 'Propriedade*',
        },
      },
      step2: {
        dateRangePlaceholder: 'Selecione um período',
        projectField: {
          error: 'Por favor, selecione um projeto',
          name: 'Projeto*',
          placeholder: 'Selecione um projeto',
        },
      },
    },
    overtimeCard: {
      description:
        'Se o projeto demorou mais do que o combinado, você pode enviar uma solicitação de horas extras ao seu cliente. Disponível só se você cobra um preço fixo por projeto.',
      title: 'Solicitação de horas extras',
    },
    requestDetails: {
      images: 'Fotos:',
      reasonWithColon: 'Motivo:',
      title: 'Detalhes da solicitação',
    },
    step3: {
      projectDetails: {
        customer: 'Cliente:',
        dropdown: 'Detalhes do projeto',
        requestedEnd: 'Término solicitado:',
        requestedStart: 'Início solicitado:',
      },
      reasonForOvertime: {
        asterisk: 'Motivo das horas extras*',
      },
    },
    step4: {
      reasonForOvertime: 'Motivo das horas extras:',
    },
  },
  paymentHistory: {
    description: 'Descrição:',
    infoTooltip: 'O imposto sobre vendas deste bônus já foi recolhido',
    performanceBonusDescription:
      'Bônus por desempenho de {{customerName}} pela avaliação de 5 estrelas em limpeza em {{propertyAlias}}, em {{date}}',
    type: 'Tipo:',
  },
  paymentScreen: {
    bonus: 'Bônus',
    dateFormat: 'D MMM, YYYY',
    declined: 'recusado',
    estimated: 'Estimado',
    firstPayment: 'Em alguns casos, o primeiro pagamento demora alguns dias a mais, porque a Stripe confere se a sua conta é válida.',
    history: 'Histórico',
    noDetailsMessage: 'Não encontramos dados deste pagamento. Por favor, tente novamente mais tarde.',
    noPayment: 'Você não tem histórico de pagamentos.',
    noPaymentText: 'Os seus pagamentos aparecerão aqui.',
    noPayouts: 'Você não tem pagamentos agendados.',
    noPayoutsText: 'Quando você concluir os seus projetos, o pagamento aparecerá aqui.',
    paid: 'pago',
    paymentNotRelated: 'Pagamento sem relação com o Zelmo',
    payments: 'Pagamentos',
    payoutDetails: 'Detalhes do pagamento',
    pending: 'Em processamento',
    processing: 'em processamento',
    processing_tooltip: 'Este pagamento está a caminho da sua conta bancária.',
    processingAlert: 'Os pagamentos costumam cair na sua conta bancária em 2 a 5 dias úteis. Alguns ainda estão em processamento.',
    reverted: 'Revertido',
    schedule: 'Agendados',
    search: 'Buscar...',
    stillProcessing: 'Em processamento',
    succeeded: 'concluído',
    voided: 'anulado',
  },
  paymentsInitialState: {
    description: 'Configure a sua conta de pagamentos e receba automaticamente, direto na sua conta bancária.',
    setUpAccountCta: 'Configurar minha conta de pagamentos',
    title: 'Quer receber mais rápido?',
    addAddressModal: {
      error: 'Por favor, informe um endereço válido',
      fieldPlaceholder: 'Digite o seu endereço',
      saveCta: 'Salvar endereço',
      subtitle: 'Por favor, adicione o seu endereço para criar a sua conta de pagamentos.',
      title: 'Adicionar endereço à conta de pagamentos',
    },
    benefits: {
      moreQuestions: "Dúvidas sobre pagamentos? <a href='link'>Veja as perguntas frequentes</a>",
      recieveBonus: 'Aceite bônus por desempenho e gorjetas de clientes e hóspedes.',
      recievePayments: 'Receba automaticamente pelos projetos, direto na sua conta bancária.',
      stripe: 'Com a tecnologia da Stripe, líder mundial em pagamentos seguros.',
      title: 'Configure a sua conta de pagamentos',
    },
  },
  paymentsStatusDescriptions: {
    expired: 'A autorização de pagamento do seu cliente expirou. Por favor, fale com ele para receber.',
    scheduled: 'O seu pagamento está agendado. Ele será processado quando você marcar o projeto como concluído.',
    succeeded: 'Você marcou o projeto como concluído, e o pagamento cairá na sua conta bancária em 2 a 7 dias úteis.',
    voidedPart1: 'O seu cliente anulou este pagamento, por isso ele não cairá na sua conta bancária.',
    voidedPart2:
      "Se quiser saber por que o seu cliente anulou este pagamento, fale com ele. Se tiver outras dúvidas sobre pagamentos anulados, fale com o <a href='csLink'>Atendimento ao Cliente</a>.",
  },
  paymentStatusDescriptionSection: {
    subtitle: 'O que significa este status?',
  },
  payoutAccountBanner: {
    body: 'Faltam informações obrigatórias na sua conta de pagamentos. Por favor, atualize os dados da sua conta Stripe para evitar atrasos.',
    title: 'Conta de pagamentos:',
  },
  payoutDetailsModal: {
    title: 'Detalhes do pagamento',
  },
  resendInvitation: {
    snackbar: 'Convite reenviado',
  },
  screenTitlesUpdate: {
    paymentHistory: 'Histórico de pagamentos',
  },
  stripeDashboard: {
    redirectLink: 'Ver pagamentos na Stripe',
    inviteToPay: {
      button: 'Convidar cliente para pagar',
    },
  },
  stripeDashboardRedirect: {
    body: 'Veja o seu saldo, os seus pagamentos e os seus ganhos no site da Stripe.',
  },
  stripeExpressUpdateDialog: {
    additionalInfo: 'Você ainda pode entrar na sua conta Stripe anterior. Os pagamentos que já estão em processamento cairão nela.',
    bulletPoint1: '<b>Receba mais rápido:</b> prazos de processamento mais curtos.',
    bulletPoint2: '<b>Direito a pagamentos instantâneos:</b> use o seu saldo na hora, assim que a cobrança for concluída.',
    bulletPoint3:
      '<b>Acesso ao painel do Stripe Express:</b> veja o saldo disponível e os próximos pagamentos e acompanhe os seus ganhos em tempo real.',
    ctaButton: 'Atualizar conta de pagamentos',
    subtitle: 'Deixamos o nosso sistema de pagamentos mais rápido e seguro.',
    title: 'Vantagens do novo sistema de pagamentos',
  },
  toggleButtons: {
    hideAlreadyPaidPayments: 'Ocultar os já pagos',
    hideAlreadyPaidProjects: 'Ocultar projetos já pagos',
    onlyExpenseAndOvertimeRequests: 'Mostrar só solicitações de reembolso e de horas extras',
  },
};
