/*
 * Supplies the Brazilian Portuguese wording for linking a Zelmo account with Rotamint and for
 * joining the Ardenic marketplace. It is a plain tree of strings with no logic: code elsewhere
 * picks a text by its key path, and `index.ts` hands the tree to `inParts` through a function.
 * Several branches tell the same story for different screens, so similar sentences recur under
 * separate paths and a change of wording has to be repeated in each. Many texts come in pairs, one
 * for a user who already has a Rotamint account and one for a user who gets a new account with a
 * temporary password.
 */
import type { Texts } from '../texts';

/**
 * Keys and placeholder names stay untranslated, in the notation each string uses: `{{city}}`, but
 * `%{date}` in `onDate` and `:phone` in `sentYouSms`. With `$` and 25,
 * `{{currency}}{{hourly_rate}}` reads "$25", with no space between. Some texts are fragments:
 * `inforate` 1, 2 and 3 form one sentence and need spaces added when joined, while `onDate` and
 * `onYourPhone` bring their own leading space. `textThree` stands before `textTwo`, so reading
 * order follows the names. `rotamintLink` inside `href` is a token, not an address. Instructions
 * quote the label "Ir para o Rotamint", so renaming that button means changing them too.
 */
export const integrations: Texts = {
  integrationsScreen: {
    connect: 'Conectar',
    connected: 'Conta vinculada',
    letUsKnowWhichPlatform: 'Estamos sempre melhorando o nosso produto. Conte qual plataforma você gostaria de sincronizar:',
    onDate: ' em %{date}',
    sendRequest: 'Enviar solicitação',
    thankYou: 'Obrigado!',
    to: 'ao e-mail',
    wantToIntegrateWithAnotherPlatform: 'Quer sincronizar com outra plataforma?',
    weWillLookIntoYourSuggestion: 'Vamos analisar a sua sugestão para melhorar a sua experiência.',
    writeAPlatformHere: 'Escreva o nome de uma plataforma',
    ardenic: {
      buttonTitle: 'Entrar no Ardenic',
      infoResults:
        'No momento, você aparece nos resultados de busca perto de <b>{{city}}</b>, <b>{{state}}</b>, com uma cotação por hora por pessoa de <b>{{currency}}{{hourly_rate}}</b>',
      name: 'Ardenic',
      title: 'Consiga projetos de limpeza de mudança na sua região. Entre no Marketplace do Ardenic.',
      inforate: {
        '1': 'Use o',
        '2': 'aplicativo do Rotamint',
        '3': 'para ver as ofertas do Ardenic e ajustar a sua cotação, se precisar.',
      },
      items: {
        '1': 'Você receberá no Rotamint ofertas de limpeza de mudança.',
        '2': 'Aceite as solicitações que cabem no seu calendário e receba as informações de contato do novo cliente.',
        '3': 'Quando a limpeza estiver concluída, processaremos o seu pagamento automaticamente.',
      },
    },
    rotamint: {
      name: 'Rotamint',
      title: 'O aplicativo gratuito e fácil de usar para empresas de limpeza, para você e a sua equipe.',
      items: {
        '1': 'Os seus projetos e clientes ficam sempre sincronizados.',
        '2': 'Quando um projeto é alterado, ele também é atualizado no Rotamint.',
        '3': 'Quando um dos seus projetos é concluído no Rotamint, nós o marcamos como concluído no Zelmo.',
      },
      itemsConnected: {
        textOne: 'Os seus projetos e clientes ficam sempre sincronizados.',
        textThree: 'Quando um projeto é concluído no Rotamint, nós o marcamos como concluído no Zelmo.',
        textTwo: 'Quando um projeto é alterado, ele também é atualizado no Rotamint.',
      },
      itemsNotConnected: {
        textOne: 'Totalmente integrado ao Zelmo.',
        textThree: 'Organize e agende todos os seus projetos no Rotamint.',
        textTwo: 'Convide os seus funcionários para o Rotamint e atribua a eles projetos do Zelmo.',
      },
    },
  },
  ardenic: {
    integration: {
      acceptTheOffers: 'Aceite as solicitações que cabem no seu calendário e receba as informações de contato do novo cliente.',
      back: 'Voltar',
      copy: 'Copiar',
      dontWorry: 'Não se preocupe, você pode fazer isso mais tarde.',
      downloadApp: 'Baixe o aplicativo do Rotamint',
      email: 'E-mail:',
      getRotamintApp: '<b>Baixe o aplicativo do Rotamint</b>, disponível para Android e iOS.',
      gotIt: 'Entendi!',
      goToRotamint: 'Ir para o Rotamint',
      howItWorks: 'Como funciona',
      imNotInterested: 'Não tenho interesse',
      introducingArdenic1:
        '<b>Quer receber projetos de limpeza de mudança na sua região? Entre no Ardenic pelo Zelmo hoje mesmo e comece a receber projetos!</b>',
      introducingArdenic2: 'O número de diaristas em cada região é limitado. Entre antes que a sua cidade fique cheia.',
      introducingArdenic3: '<strong>Vamos começar?</strong>',
      introducingArdenicTitle: 'Conheça o Ardenic',
      invalidPrice: 'Preço inválido',
      joinArdenic: 'Entrar no Ardenic',
      odalyn: 'Odalyn',
      logInToRotamint: 'Entre no aplicativo do Rotamint com a sua conta <b>{{userEmail}}</b>',
      managedThrRotamint: '<b>As solicitações de limpeza de mudança são organizadas pelo Rotamint.</b>',
      ardenicHow1:
        'Usaremos a sua foto de perfil e a sua nota do Zelmo para incluir você como profissional de limpeza de mudança no <b>Ardenic.</b>',
      ardenicHow2: 'Você só precisa definir a sua cotação por hora por pessoa.',
      ardenicHow3:
        'Você aparecerá automaticamente nos resultados de busca do Ardenic na sua região, e os clientes enviarão projetos de limpeza. <b>Aceite só os projetos que quiser fazer.</b>',
      ardenicHowTitle: 'Como funciona o Ardenic',
      ardenicMarketplaceInfo1: '• <b>Praticidade:</b> entrar no Ardenic é totalmente gratuito para diaristas do Marketplace do Zelmo.',
      ardenicMarketplaceInfo2:
        '<b>Mais trabalho:</b> como no Zelmo, você aceita os projetos de limpeza de mudança que quiser e recusa os outros.',
      ardenicMarketplaceInfo3: '• <b>Integração simples:</b> é só definir a sua cotação e começar a receber solicitações.',
      ardenicMarketplaceInfoTitle: 'Um novo Marketplace para o seu negócio crescer',
      ardenicSyncSuccessNoRotamint1:
        'Com o Rotamint, você organiza os seus clientes atuais do Zelmo e recebe solicitações do <b>Ardenic.</b>',
      ardenicSyncSuccessNoRotamint2: '<b>Criamos para você uma conta do Rotamint com uma senha temporária.</b>',
      ardenicSyncSuccessTitle: 'Parabéns! Está tudo pronto',
      ardenicSyncSuccessWithRotamint1:
        '<b>Agora você faz parte do Marketplace do Ardenic e começará a receber solicitações na sua conta do Rotamint.</b>',
      ardenicSyncSuccessWithRotamint2:
        'Clique em <b>"Ir para o Rotamint"</b> para abrir o nosso <b>aplicativo</b> com a sua conta atual do Rotamint e começar a receber solicitações.',
      onceTheProject: 'Quando a tarefa estiver concluída, você receberá o pagamento na sua conta Stripe em até 5 dias úteis.',
      onYourPhone: ' no seu celular para entrar.',
      password: 'Senha:',
      passwordCopied: 'Senha copiada!',
      perHourPerPerson: 'por hora por pessoa',
      projectsCompleted: '1759 projetos concluídos',
      receiveOffers: 'Você receberá ofertas de limpeza de mudança no seu calendário do Rotamint.',
      required: 'Por favor, informe um preço',
      sentYouSms: 'Enviamos um SMS para o telefone <b>:phone</b> com um link para baixar o Rotamint',
      syncError: 'Ocorreu um erro inesperado. Espere alguns minutos e tente novamente.',
      syncYourAccounts: 'Sincronize as suas contas',
      rotamintWebApp: 'Rotamint na web',
      textMeTheApp: 'Enviar o aplicativo por SMS',
      titlePage: 'Zelmo',
      tooHigh: 'O preço é alto demais',
      tooLow: 'O preço é baixo demais',
      wantToHandleBusiness: 'Quer cuidar do seu negócio em um computador?',
      wantWorkOnTheGo: 'Quer trabalhar de qualquer lugar?',
      page3: {
        inputRateTitle: 'Minha cotação por hora por pessoa',
        title: 'Defina a sua cotação',
        titleCalculator: 'Quanto eu ganharia em um projeto com esta cotação?',
        titleFirstStepper: 'Pessoas trabalhando',
        titleSecondStepper: 'Horas de trabalho',
        titleTotal: 'Ganho total',
        errors: {
          averageValue: 'Esta é uma cotação justa. Você tem boas chances de conseguir clientes!',
          noValue: 'Você pode ajustar este preço depois, quantas vezes precisar',
          valueAboveAverage: 'Esta cotação está acima da média. Pode ser difícil conseguir clientes.',
          valueBelowAverage: 'Esta cotação está abaixo da média. Você pode cobrar um pouco mais!',
        },
      },
    },
    ardenicBanner: {
      buttonTitle: 'Saiba mais',
      title: 'Ardenic • Um novo Marketplace para o seu negócio crescer',
    },
    offer: {
      joinArdenic: 'Entrar no Ardenic',
      ardenicMarketplaceDescription:
        'Entre no <b>Ardenic</b> hoje mesmo e comece a receber projetos de limpeza de mudança. É fácil: sincronizamos todas as suas informações do Zelmo.',
      ardenicMarketplaceInfoTitle: 'Um novo Marketplace para o seu negócio crescer',
    },
  },
  screenTitles: {
    integrations: 'Sincronizações',
  },
  rotmaintWizard: {
    unexpectedErrorIntegration:
      'Ocorreu um erro inesperado ao sincronizar a sua conta do Rotamint com o Zelmo. Por favor, tente novamente mais tarde ou fale com o Atendimento ao Cliente.',
  },
  rotamint: {
    password: 'Senha',
    passwordUnknown:
      'Se você não souber a senha de {{email}}, peça uma nova ao entrar no Rotamint ou fale com o nosso Atendimento ao Cliente.',
    unexpectedErrorIntegrating: 'Erro inesperado ao criar a integração. Por favor, fale com o nosso Atendimento ao Cliente.',
    emailAlreadyConnectedToAccount: {
      infoText: 'Por favor, fale com o Atendimento ao Cliente se precisar de ajuda',
      title: 'O seu e-mail [{{email}}] já está vinculado a outra conta do Zelmo no Rotamint.',
    },
    integrationSuccessful: {
      title: 'Parabéns! Está tudo pronto',
      createdNewRotamintAccount: {
        button: 'Baixar o Rotamint',
        copy: 'Copiar',
        description: 'Criamos para você uma conta do Rotamint com uma senha temporária.',
        goToRotamint:
          'Clique em “Ir para o Rotamint” para abrir ou baixar o nosso aplicativo, entre com os seus novos dados e comece a usar o Rotamint',
        title: 'A sua conta do Rotamint está pronta!',
      },
      syncedWithExistingAccount: {
        accountsSynced: 'Sincronizamos as suas contas',
        button: 'Ir para o Rotamint',
        description: 'Para começar, vá para o Rotamint: abra ou baixe o nosso aplicativo e entre com os seus dados',
      },
    },
    introductingRotamint: {
      freeAndEasyToUse: 'O <b>software gratuito e fácil de usar para empresas de limpeza e manutenção</b> organizarem a equipe.',
      fullyIntegratedWithBrcv: 'Totalmente integrado ao Zelmo.',
      joinRotamint: 'Entrar no Rotamint',
      notInterested: 'Não tenho interesse',
      projectsAndCustomersWillBeSynced:
        'Os seus projetos e clientes ficarão sincronizados. Quando um projeto for alterado, ele também será atualizado no Rotamint.',
      ready: 'Vamos começar?',
      title: 'Conheça o Rotamint',
    },
    inviteYourTeammates: {
      button: 'Próximo: como funciona',
      title: 'Convide os seus profissionais para o Rotamint e atribua a eles projetos do Zelmo e de outras fontes',
      topic1:
        'Os profissionais concluem os projetos no aplicativo do Rotamint, e os seus <b>projetos são atualizados no Zelmo na hora</b>.',
      topic2:
        '<b>Organize e agende todos os seus projetos no Rotamint</b>. Você também pode agendar projetos dos seus clientes residenciais e comerciais.',
      topic3:
        '<b>Trabalhe de qualquer lugar com o nosso aplicativo, automatize as suas tarefas diárias</b> e receba avisos do que acontece.',
    },
    syncAccounts: {
      button: 'Criar e sincronizar contas',
      buttonCreateAndSync: 'Criar e sincronizar contas',
      buttonSync: 'Sincronizar contas',
      description: '<b>Vamos criar para você uma conta do Rotamint com uma senha temporária</b>, usando o seu e-mail do Zelmo.',
      descriptionCreateAndSync:
        '<b>Vamos criar para você uma conta do Rotamint com uma senha temporária</b>, usando o seu e-mail do Zelmo.',
      descriptionSync: '<b>Vamos sincronizar a sua conta do Zelmo com a sua conta atual do Rotamint</b>',
      exampleEmail: 'maria.silva@exemplo.com',
      infoText:
        'Se você já criou uma conta do Rotamint com outro e-mail, por favor, faça a integração com o Zelmo pelo aplicativo do Rotamint.',
      title: 'Como funciona?',
    },
    rotamintBanner: {
      cleaningWithCompanyOrTeam: 'Você tem uma empresa de limpeza ou trabalha com uma equipe?',
      dontShowAgain: 'Não mostrar esta mensagem novamente',
      tellMeMore: 'Saiba mais',
    },
  },
  rotamintIntegrationFlow: {
    errorMessageSyncFailed: 'Ocorreu um erro inesperado ao sincronizar a sua conta do Rotamint com o Zelmo. Tente novamente mais tarde.',
    screen1: {
      introduction: 'O <b>software gratuito e fácil de usar</b> feito para organizar, automatizar e melhorar o seu negócio de limpeza.',
      title: 'Trabalhe melhor e cresça mais rápido com o Rotamint',
      paragraph1: {
        text: 'Atribua trabalhos a vários <b>profissionais</b>, organize <b>equipes</b>, acompanhe a <b>disponibilidade</b> delas e proteja dados sensíveis, como preços e nomes de clientes.',
        title: 'Organize a sua equipe',
      },
      paragraph2: {
        text: '<b>Os seus projetos e clientes do Zelmo são sincronizados automaticamente.</b> Quando um projeto é concluído no Rotamint, ele é atualizado no Zelmo.',
        title: 'Totalmente integrado ao Zelmo',
      },
    },
    screen2: {
      bulletPoint1:
        'Os profissionais concluem os projetos no aplicativo do Rotamint, e os seus <b>projetos são atualizados no Zelmo na hora</b>.',
      bulletPoint2: 'Agende melhor: a sua equipe pode informar <b>disponibilidade, férias e pedidos de folga</b>.',
      bulletPoint3:
        '<b>Organize e agende todos os seus projetos no Rotamint.</b> Você também pode agendar projetos para os seus clientes residenciais e comerciais.',
      bulletPoint4: "Saiba mais em <a href='rotamintLink'>rotamint.example</a>",
      title: 'Organize no Rotamint a sua equipe, os projetos do Zelmo e muito mais!',
    },
    screen3: {
      confirmationButtonNoRotamintAccountFound: 'Criar conta e sincronizar com o Zelmo',
      confirmationButtonRotamintAccountFound: 'Sincronizar contas',
      infoText:
        "Se você já criou outra conta do Rotamint com um e-mail diferente, por favor, faça a integração com o Zelmo pelo <a href='rotamintLink'>aplicativo do Rotamint</a>.",
      textNoRotamintAccountFound:
        'Vamos criar para você uma conta do Rotamint com uma senha temporária, usando o seu e-mail do Zelmo, e sincronizar as suas contas automaticamente.',
      textRotamintAccountFound: 'Vamos sincronizar a sua conta do Zelmo com a sua conta atual do Rotamint',
      titleNoRotamintAccountFound: 'Crie uma conta do Rotamint',
      titleRotamintAccountFound: 'Sincronize as suas contas',
    },
    screen4: {
      qrCodeCta: 'Baixe o aplicativo do Rotamint',
      subtitleWithExistingRotamintAccount: 'Sincronizamos as suas contas.',
      subtitleWithoutExistingRotamintAccount: 'Criamos para você uma conta do Rotamint com uma senha temporária.',
      text1WithExistingRotamintAccount:
        'Clique em "Ir para o Rotamint" para abrir o nosso aplicativo, entre com os seus dados e comece a concluir projetos do Zelmo pelo Rotamint.',
      text1WithoutExistingRotamintAccount:
        'Clique em "Ir para o Rotamint" para abrir o nosso aplicativo, entre com os seus dados e comece a usar o Rotamint.',
      text2WithExistingRotamintAccount: 'Se preferir cuidar do seu negócio pelo celular, entre no aplicativo do Rotamint.',
      text2WithoutExistingRotamintAccount: 'Enviamos um SMS para {{phoneNumber}} com um link para baixar o aplicativo do Rotamint.',
      title: 'Parabéns! Está tudo pronto',
    },
  },
  rotamintIntegrationModal: {
    assignEmployeesSubtitle:
      'Os funcionários concluem o projeto no aplicativo do Rotamint, e os seus projetos são atualizados no Zelmo na hora.',
    assignEmployeesTitle: 'Atribua projetos do Zelmo aos seus funcionários no Rotamint',
    fullyIntegrateSubtitle: 'Integre a sua conta do Zelmo e leve os seus projetos direto para o Rotamint.',
    fullyIntegrateTitle: 'Totalmente integrado ao Zelmo',
    getTheApp: 'Baixe o Rotamint agora!',
    goToIntegrations: 'Ir para Sincronizações',
    manageAndScheduleSubtitle: 'Você pode agendar projetos dos seus clientes residenciais e comerciais.',
    manageAndScheduleTitle: 'Organize e agende todos os seus projetos no Rotamint',
    rotamintModalTitle: 'O aplicativo gratuito e fácil de usar para empresas de limpeza, para você e a sua equipe.',
  },
};
