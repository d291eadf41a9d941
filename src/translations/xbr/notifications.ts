/*
 * Holds the Portuguese texts for notifications about projects, bids, payments and video bios,
 * along with labels for the notification list and settings. The entries are templates: code
 * elsewhere picks a key and fills in the named placeholders, so those names are a contract with
 * the caller and must survive any rewording. Where wording depends on a quantity, the entry is a
 * group of one, other and zero forms. Where it depends on how a project repeats, the entry is a
 * group with one full sentence per repeat pattern.
 */
import type { Texts } from '../texts';

/**
 * The two repeating-project groups, for accepted removal requests and for cancellations, share the
 * same ten keys, so a new repeat pattern needs a sentence in both. Each pattern uses its own
 * placeholders: with count 3, projectsEveryCountWeeks reads "a cada 3 semanas" followed by dayName
 * in brackets, while dailyProjects takes no count at all. PerDayNumber variants need dayNumber;
 * PerDayOrder variants need ordinalNumber and dayName. In plural groups zero repeats the plural
 * wording of other, as in "0 quartos". Some singular forms, such as newProjectsAssigned.one, leave
 * the number out. paymentReceived embeds strong tags, so its display has to interpret markup.
 */
export const notifications: Texts = {
  acceptedRequestToBeRemovedFromProject:
    'O seu pedido para ser removido(a) do projeto nº {{projectId}} em {{propertyAlias}}, em {{date}}, foi aceito.',
  learnMoreButton: 'Ver mais',
  lostBid: 'Dicas sobre o seu lance anterior em {{location}}.',
  yourLastChangesNotUpdated: 'As suas últimas alterações não foram salvas.',
  acceptedRequestToBeRemovedFromRepeatingProjects: {
    dailyProjects:
      'O seu pedido para ser removido(a) de um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete todo dia, de {{firstInstanceDate}} a {{endRepeatDate}}, foi aceito.',
    monthlyProjectsPerDayNumber:
      'O seu pedido para ser removido(a) de um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete todo mês, no dia {{dayNumber}}, de {{firstInstanceDate}} a {{endRepeatDate}}, foi aceito.',
    monthlyProjectsPerDayOrder:
      'O seu pedido para ser removido(a) de um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete todo mês ({{ordinalNumber}} {{dayName}}), de {{firstInstanceDate}} a {{endRepeatDate}}, foi aceito.',
    projectsEveryCountDays:
      'O seu pedido para ser removido(a) de um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete a cada {{count}} dias, de {{firstInstanceDate}} a {{endRepeatDate}}, foi aceito.',
    projectsEveryCountMonthsPerDayNumber:
      'O seu pedido para ser removido(a) de um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete no dia {{dayNumber}}, a cada {{count}} meses, de {{firstInstanceDate}} a {{endRepeatDate}}, foi aceito.',
    projectsEveryCountMonthsPerDayOrder:
      'O seu pedido para ser removido(a) de um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete a cada {{count}} meses ({{ordinalNumber}} {{dayName}}), de {{firstInstanceDate}} a {{endRepeatDate}}, foi aceito.',
    projectsEveryCountWeeks:
      'O seu pedido para ser removido(a) de um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete a cada {{count}} semanas ({{dayName}}), de {{firstInstanceDate}} a {{endRepeatDate}}, foi aceito.',
    projectsEveryCountYearsPerDayNumber:
      'O seu pedido para ser removido(a) de um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete no dia {{dayNumber}} de {{monthName}}, a cada {{count}} anos, de {{firstInstanceDate}} a {{endRepeatDate}}, foi aceito.',
    weeklyProjects:
      'O seu pedido para ser removido(a) de um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete toda semana ({{dayName}}), de {{firstInstanceDate}} a {{endRepeatDate}}, foi aceito.',
    yearlyProjects:
      'O seu pedido para ser removido(a) de um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete todo ano, no dia {{dayNumber}} de {{monthName}}, de {{firstInstanceDate}} a {{endRepeatDate}}, foi aceito.',
  },
  backgroundCheckPurchase: {
    paymentReceived:
      'Recebemos o pagamento da sua compra recente de uma <strong>certificação de verificação de antecedentes</strong>. O recibo foi enviado para o seu e-mail.',
  },
  bidHasExpired: {
    one: 'O seu lance para uma propriedade de {{count}} quarto em {{location}} expirou.',
    other: 'O seu lance para uma propriedade de {{count}} quartos em {{location}} expirou.',
    zero: 'O seu lance para uma propriedade de {{count}} quartos em {{location}} expirou.',
  },
  canceledRepeatingProjects: {
    dailyProjects:
      'Um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete todo dia, de {{firstInstanceDate}} a {{endRepeatDate}}, foi cancelado.',
    monthlyProjectsPerDayNumber:
      'Um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete todo mês, no dia {{dayNumber}}, de {{firstInstanceDate}} a {{endRepeatDate}}, foi cancelado.',
    monthlyProjectsPerDayOrder:
      'Um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete todo mês ({{ordinalNumber}} {{dayName}}), de {{firstInstanceDate}} a {{endRepeatDate}}, foi cancelado.',
    projectsEveryCountDays:
      'Um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete a cada {{count}} dias, de {{firstInstanceDate}} a {{endRepeatDate}}, foi cancelado.',
    projectsEveryCountMonthsPerDayNumber:
      'Um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete no dia {{dayNumber}}, a cada {{count}} meses, de {{firstInstanceDate}} a {{endRepeatDate}}, foi cancelado.',
    projectsEveryCountMonthsPerDayOrder:
      'Um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete a cada {{count}} meses ({{ordinalNumber}} {{dayName}}), de {{firstInstanceDate}} a {{endRepeatDate}}, foi cancelado.',
    projectsEveryCountWeeks:
      'Um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete a cada {{count}} semanas ({{dayName}}), de {{firstInstanceDate}} a {{endRepeatDate}}, foi cancelado.',
    projectsEveryCountYearsPerDayNumber:
      'Um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete no dia {{dayNumber}} de {{monthName}}, a cada {{count}} anos, de {{firstInstanceDate}} a {{endRepeatDate}}, foi cancelado.',
    weeklyProjects:
      'Um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete toda semana ({{dayName}}), de {{firstInstanceDate}} a {{endRepeatDate}}, foi cancelado.',
    yearlyProjects:
      'Um projeto recorrente de {{projectType}} em {{propertyAlias}}, que se repete todo ano, no dia {{dayNumber}} de {{monthName}}, de {{firstInstanceDate}} a {{endRepeatDate}}, foi cancelado.',
  },
  cta: {
    changeSettingPlural: 'Alterar configurações',
  },
  instantBidSent: {
    one: 'Um lance instantâneo foi enviado para uma propriedade de {{count}} quarto em {{city}}, {{state}}!',
    other: 'Um lance instantâneo foi enviado para uma propriedade de {{count}} quartos em {{city}}, {{state}}!',
    zero: 'Um lance instantâneo foi enviado para uma propriedade de {{count}} quartos em {{city}}, {{state}}!',
  },
  newMarketplaceOffers: {
    one: 'Nova oferta do Marketplace em {{city}}, {{state}}!',
    other: 'Novas ofertas do Marketplace em {{city}}, {{state}}!',
    zero: 'Novas ofertas do Marketplace em {{city}}, {{state}}!',
  },
  newProjectsAssigned: {
    one: 'Novo projeto de {{projectType}} atribuído',
    other: '{{count}} projetos de {{projectType}} atribuídos',
    zero: '{{count}} projetos de {{projectType}} atribuídos',
  },
  notificationBanner: {
    showAll: 'Mostrar todos',
    showingProjects: {
      one: 'Mostrando só %{count} projeto',
      other: 'Mostrando só %{count} projetos',
      zero: 'Mostrando só %{count} projetos',
    },
  },
  notificationCenter: {
    addedToProperties: {
      one: '{{hostName}} adicionou você a {{count}} propriedade',
      other: '{{hostName}} adicionou você a {{count}} propriedades',
      zero: '{{hostName}} adicionou você a {{count}} propriedades',
    },
  },
  notificationSetting: {
    uppercase: 'Configurações de notificação',
  },
  notificationsList: {
    enjoyYourDay: 'Tenha um ótimo dia!',
    noNewNotifications: 'Você não tem novas notificações.',
  },
  notificationsRound2: {
    updateStripeExpress: 'Atualize a sua conta de pagamentos para dar lances em novas ofertas.',
  },
  notificationsRound3: {
    updateStripeExpress: 'Atualize a sua conta de pagamentos para continuar recebendo.',
  },
  notificationsScreen: {
    allRead: 'Marcar todas como lidas',
    searchNotifications: 'Buscar notificações',
  },
  notificationsSetting: {
    setOrChangePreferences: 'Defina ou altere as suas preferências de notificação',
    disabledModal: {
      body: 'As notificações mantêm você por dentro de tudo o que acontece com os seus clientes e projetos no Zelmo. Sem elas, você pode perder informações importantes.',
      title: 'Você desativou todas as notificações',
    },
    warningBanner: {
      disabled: 'Você desativou todas as notificações e avisos.',
    },
  },
  updateStripeExpress: {
    notification: 'Atualize a sua conta de pagamentos.',
  },
  videoBioNotifications: {
    approvedAndVisible: 'A sua bio em vídeo foi aprovada e já aparece no seu perfil.',
    beingProcessed: 'A sua bio em vídeo está sendo processada. Avisaremos quando estiver pronta.',
    processedRequestChange: 'A sua bio em vídeo está pronta. Envie-a para revisão para mostrá-la no seu perfil.',
    rejected: 'A sua bio em vídeo foi recusada porque não segue as nossas regras.',
  },
};
