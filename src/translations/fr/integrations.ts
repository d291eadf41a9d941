/*
 * French wording for linking a Zelmo account with two other services, Ardenic and Rotamint. It
 * covers the integrations screen, joining Ardenic by setting an hourly rate, and the Rotamint path
 * from introduction through account creation or syncing to the success message. Where the outcome
 * depends on whether a Rotamint account already exists, both wordings sit side by side and the
 * calling code has to pick one consistently. All values are static strings: details such as an
 * email or a phone number appear as placeholders, and the HTML tags inside some sentences have to
 * survive any rewording.
 */
import type { Texts } from '../texts';

/**
 * Placeholder syntax differs by string and must be kept as written: onDate uses %{date},
 * sentYouSms uses :phone, and the others use double braces. In infoResults, a rate of 25 and a
 * currency of € give 25€, since no space separates the two. The leading spaces in onDate and
 * onYourPhone let them follow other text: "Compte créé" plus onDate reads "Compte créé le 3 mai",
 * and trimming would glue the words together. The rotamintLink href is a bare token, not a URL, so
 * leave it untranslated. Several sentences are repeated under different keys; editing one copy
 * leaves the others unchanged.
 */
export const integrations: Texts = {
  integrationsScreen: {
    connect: 'Synchroniser',
    connected: 'Compte créé',
    letUsKnowWhichPlatform:
      'Nous cherchons sans cesse à améliorer notre produit. Dites-nous quelle plateforme vous souhaiteriez synchroniser :',
    onDate: ' le %{date}',
    sendRequest: 'Envoyer la demande',
    thankYou: 'Merci !',
    to: 'avec',
    wantToIntegrateWithAnotherPlatform: 'Envie de synchroniser une autre plateforme ?',
    weWillLookIntoYourSuggestion: "Nous étudierons votre suggestion afin d'améliorer votre expérience.",
    writeAPlatformHere: 'Indiquez une plateforme ici',
    ardenic: {
      buttonTitle: 'Rejoindre Ardenic',
      infoResults:
        'Vous apparaissez actuellement dans les recherches près de <b>{{city}}</b>, <b>{{state}}</b> avec un tarif horaire par personne de <b>{{hourly_rate}}{{currency}}</b>',
      name: 'Ardenic',
      title:
        "Obtenez des missions d'entretien de logements dans le cadre de déménagements dans votre région. Rejoignez le Marketplace d'Ardenic.",
      inforate: {
        '1': 'Utilisez',
        '2': "l'application Rotamint",
        '3': "pour étudier les opportunités d'Ardenic et ajuster votre tarif si besoin.",
      },
      items: {
        '1': "Vous recevrez sur Rotamint des demandes d'entretien de logements dans le cadre de déménagements.",
        '2': 'Acceptez les demandes qui conviennent à votre planning et recevez les coordonnées de vos nouveaux clients.',
        '3': "Une fois l'entretien terminé, nous traiterons automatiquement votre paiement.",
      },
    },
    rotamint: {
      name: 'Rotamint',
      title: "L'application gratuite et facile à utiliser pour votre société d'entretien et services et votre équipe.",
      items: {
        '1': 'Vos missions et vos clients resteront synchronisés.',
        '2': "Lorsqu'une mission est modifiée sur Zelmo, elle l'est aussi sur Rotamint.",
        '3': "Lorsque l'une de vos missions est terminée sur Rotamint, nous la marquons comme terminée sur Zelmo.",
      },
      itemsConnected: {
        textOne: 'Vos missions et vos clients resteront synchronisés.',
        textThree: "Lorsqu'une mission est terminée sur Rotamint, nous la marquons comme terminée sur Zelmo.",
        textTwo: "Lorsqu'une mission est modifiée sur Zelmo, elle l'est aussi sur Rotamint.",
      },
      itemsNotConnected: {
        textOne: 'Entièrement synchronisé avec Zelmo.',
        textThree: 'Gérez et planifiez toutes vos missions sur Rotamint.',
        textTwo: 'Invitez vos employé(e)s sur Rotamint et assignez-leur des missions Zelmo.',
      },
    },
  },
  ardenic: {
    integration: {
      acceptTheOffers: 'Acceptez les demandes qui conviennent à votre planning et recevez les coordonnées de vos nouveaux clients.',
      back: 'Retour',
      copy: 'Copier',
      dontWorry: "Pas d'inquiétude, vous pourrez le faire plus tard.",
      downloadApp: "Téléchargez l'application Rotamint",
      email: 'E-mail :',
      getRotamintApp: "<b>Téléchargez l'application mobile Rotamint</b>, disponible sur Android et iOS.",
      gotIt: 'Compris !',
      goToRotamint: 'Ouvrir Rotamint',
      howItWorks: 'Comment ça marche',
      imNotInterested: "Cela ne m'intéresse pas",
      introducingArdenic1:
        "<b>Souhaitez-vous obtenir des missions d'entretien de logements dans le cadre de déménagements dans votre région ? Rejoignez Ardenic via Zelmo dès aujourd'hui.</b>",
      introducingArdenic2:
        "Le nombre d'agents d'entretien par région est limité sur Ardenic : inscrivez-vous avant que votre ville ne soit complète.",
      introducingArdenic3: '<strong>Prêt(e) à commencer ?</strong>',
      introducingArdenicTitle: 'Découvrez Ardenic',
      invalidPrice: 'Tarif non valide',
      joinArdenic: 'Rejoindre Ardenic',
      odalyn: 'Odaline',
      logInToRotamint: "Connectez-vous à l'application mobile Rotamint avec votre compte <b>{{userEmail}}</b>",
      managedThrRotamint: "<b>Les demandes d'entretien d'Ardenic dans le cadre de déménagements sont gérées sur Rotamint.</b>",
      ardenicHow1:
        'Nous utiliserons votre photo de profil et votre note de Zelmo pour vous présenter comme prestataire sur <b>Ardenic.</b>',
      ardenicHow2: 'Il vous suffit de fixer votre tarif horaire par personne.',
      ardenicHow3:
        "Vous apparaîtrez automatiquement dans les recherches d'Ardenic de votre région et des clients vous enverront des missions d'entretien. <b>N'acceptez que celles que vous souhaitez faire.</b>",
      ardenicHowTitle: 'Comment fonctionne Ardenic',
      ardenicMarketplaceInfo1:
        "• <b>Simplicité :</b> l'inscription à Ardenic est entièrement gratuite pour les agents d'entretien du Marketplace de Zelmo.",
      ardenicMarketplaceInfo2:
        "• <b>Plus de travail :</b> comme sur Zelmo, acceptez les missions d'entretien que vous souhaitez et refusez les autres.",
      ardenicMarketplaceInfo3: '• <b>Synchronisation facile :</b> fixez votre tarif et commencez à recevoir des demandes.',
      ardenicMarketplaceInfoTitle: 'Un nouveau Marketplace pour développer votre activité',
      ardenicSyncSuccessNoRotamint1:
        "Rotamint vous permet de gérer vos clients actuels de Zelmo et de recevoir des demandes d'<b>Ardenic.</b>",
      ardenicSyncSuccessNoRotamint2: '<b>Nous avons créé pour vous un compte Rotamint avec un mot de passe temporaire.</b>',
      ardenicSyncSuccessTitle: 'Félicitations ! Tout est prêt',
      ardenicSyncSuccessWithRotamint1:
        "<b>Vous faites désormais partie du Marketplace d'Ardenic et commencerez à recevoir des demandes sur votre compte Rotamint.</b>",
      ardenicSyncSuccessWithRotamint2:
        'Cliquez sur <b>« Ouvrir Rotamint »</b> pour ouvrir notre <b>application</b> avec votre compte Rotamint actuel et commencer à recevoir des demandes.',
      onceTheProject: 'Une fois la mission terminée, vous recevrez le paiement sur votre compte Stripe sous 5 jours ouvrables.',
      onYourPhone: ' sur votre téléphone pour vous connecter.',
      password: 'Mot de passe :',
      passwordCopied: 'Mot de passe copié dans le presse-papiers !',
      perHourPerPerson: 'par heure et par personne',
      projectsCompleted: '1759 missions réalisées',
      receiveOffers: "Vous recevrez les demandes d'entretien de logements dans le cadre de déménagements dans votre planning Rotamint.",
      required: 'Veuillez saisir un tarif',
      sentYouSms: 'Nous avons envoyé un SMS au <b>:phone</b> avec un lien pour télécharger Rotamint',
      syncError: 'Une erreur inattendue est survenue. Patientez quelques minutes et réessayez.',
      syncYourAccounts: 'Synchronisez vos comptes',
      rotamintWebApp: 'Application Web Rotamint',
      textMeTheApp: "M'envoyer l'application par SMS",
      titlePage: 'Zelmo',
      tooHigh: 'Le tarif est trop élevé',
      tooLow: 'Le tarif est trop bas',
      wantToHandleBusiness: 'Envie de gérer votre activité sur un ordinateur ?',
      wantWorkOnTheGo: 'Envie de travailler où que vous soyez ?',
      page3: {
        inputRateTitle: 'Mon tarif horaire par personne',
        title: 'Fixez votre tarif',
        titleCalculator: 'Combien me rapporterait une mission à ce tarif ?',
        titleFirstStepper: 'Nombre de personnes',
        titleSecondStepper: "Nombre d'heures",
        titleTotal: 'Total gagné',
        errors: {
          averageValue: "C'est un tarif juste. Vous avez de bonnes chances d'obtenir des clients !",
          noValue: 'Vous pourrez ajuster ce tarif plus tard, autant de fois que nécessaire',
          valueAboveAverage: "Ce tarif est au-dessus de la moyenne. Il pourrait être difficile d'obtenir des clients.",
          valueBelowAverage: 'Ce tarif est en dessous de la moyenne. Vous pouvez demander un peu plus !',
        },
      },
    },
    ardenicBanner: {
      buttonTitle: 'En savoir plus',
      title: 'Ardenic • Un nouveau Marketplace pour développer votre activité',
    },
    offer: {
      joinArdenic: 'Rejoindre Ardenic',
      ardenicMarketplaceDescription:
        "Rejoignez <b>Ardenic</b> dès aujourd'hui pour recevoir des missions d'entretien de logements dans le cadre de déménagements. C'est facile : toutes vos informations de Zelmo sont synchronisées.",
      ardenicMarketplaceInfoTitle: 'Un nouveau Marketplace pour développer votre activité',
    },
  },
  screenTitles: {
    integrations: 'Synchronisations',
  },
  rotmaintWizard: {
    unexpectedErrorIntegration:
      'Une erreur inattendue est survenue lors de la synchronisation de votre compte Rotamint avec Zelmo. Veuillez réessayer plus tard ou contacter notre Service Client.',
  },
  rotamint: {
    password: 'Mot de passe',
    passwordUnknown:
      'Si vous ne connaissez pas le mot de passe de {{email}}, demandez-en un nouveau en vous connectant à Rotamint ou contactez notre Service Client.',
    unexpectedErrorIntegrating: 'Une erreur inattendue est survenue lors de la synchronisation. Veuillez contacter notre Service Client.',
    emailAlreadyConnectedToAccount: {
      infoText: "Veuillez contacter notre Service Client si vous avez besoin d'aide",
      title: 'Votre e-mail [{{email}}] est déjà associé à un autre compte Zelmo sur Rotamint.',
    },
    integrationSuccessful: {
      title: 'Félicitations ! Tout est prêt',
      createdNewRotamintAccount: {
        button: 'Obtenir Rotamint',
        copy: 'Copier',
        description: 'Nous avons créé pour vous un compte Rotamint avec un mot de passe temporaire.',
        goToRotamint:
          'Cliquez sur « Ouvrir Rotamint » pour ouvrir ou télécharger notre application, puis connectez-vous avec vos nouveaux identifiants pour commencer à utiliser Rotamint',
        title: 'Votre compte Rotamint est prêt !',
      },
      syncedWithExistingAccount: {
        accountsSynced: 'Nous avons synchronisé vos comptes',
        button: 'Ouvrir Rotamint',
        description:
          'Cliquez sur « Ouvrir Rotamint » pour ouvrir ou télécharger notre application, puis connectez-vous avec vos identifiants pour commencer à utiliser Rotamint',
      },
    },
    introductingRotamint: {
      freeAndEasyToUse:
        "Le <b>logiciel pour sociétés d'entretien et de maintenance</b>, gratuit et facile à utiliser, pour gérer votre équipe.",
      fullyIntegratedWithBrcv: 'Entièrement synchronisé avec Zelmo.',
      joinRotamint: 'Rejoindre Rotamint',
      notInterested: "Cela ne m'intéresse pas",
      projectsAndCustomersWillBeSynced:
        "Vos missions et vos clients seront synchronisés. Lorsqu'une mission est modifiée sur Zelmo, elle l'est aussi sur Rotamint.",
      ready: 'Prêt(e) à commencer ?',
      title: 'Découvrez Rotamint',
    },
    inviteYourTeammates: {
      button: 'Suivant : Comment ça marche',
      title: "Invitez vos collaborateurs/trices sur Rotamint et assignez-leur des missions de Zelmo et d'ailleurs",
      topic1:
        "Vos collaborateurs/trices terminent les missions sur l'application mobile Rotamint et vos <b>missions sont aussitôt mises à jour sur Zelmo</b>.",
      topic2:
        '<b>Gérez et planifiez toutes vos missions sur Rotamint</b>. Vous pouvez aussi y planifier les missions de vos clients particuliers et professionnels.',
      topic3:
        '<b>Travaillez où que vous soyez avec notre application mobile, automatisez vos tâches quotidiennes</b> et soyez informé(e) en temps réel.',
    },
    syncAccounts: {
      button: 'Créer et synchroniser les comptes',
      buttonCreateAndSync: 'Créer et synchroniser les comptes',
      buttonSync: 'Synchroniser les comptes',
      description: '<b>Nous créerons pour vous un compte Rotamint et un mot de passe temporaire</b> avec votre e-mail Zelmo.',
      descriptionCreateAndSync: '<b>Nous créerons pour vous un compte Rotamint et un mot de passe temporaire</b> avec votre e-mail Zelmo.',
      descriptionSync: '<b>Nous synchroniserons votre compte Zelmo avec votre compte Rotamint actuel</b>',
      exampleEmail: 'marie.dupont@exemple.com',
      infoText:
        "Si vous avez déjà créé un compte Rotamint avec un autre e-mail, veuillez le synchroniser avec Zelmo depuis l'application Rotamint.",
      title: 'Comment ça marche ?',
    },
    rotamintBanner: {
      cleaningWithCompanyOrTeam: "Êtes-vous une société d'entretien et services ou travaillez-vous en équipe ?",
      dontShowAgain: 'Ne plus afficher ce message',
      tellMeMore: 'En savoir plus',
    },
  },
  rotamintIntegrationFlow: {
    errorMessageSyncFailed:
      'Une erreur inattendue est survenue lors de la synchronisation de votre compte Rotamint avec Zelmo. Réessayez plus tard.',
    screen1: {
      introduction:
        "Le <b>logiciel gratuit et facile à utiliser</b>, conçu pour organiser, automatiser et optimiser votre activité d'entretien.",
      title: 'Travaillez mieux et développez-vous plus vite avec Rotamint',
      paragraph1: {
        text: "Assignez des missions à plusieurs <b>collaborateurs/trices</b>, gérez des <b>groupes d'agents</b>, suivez leurs <b>disponibilités</b> et protégez les données sensibles comme les noms des clients et les tarifs.",
        title: 'Gérez votre équipe',
      },
      paragraph2: {
        text: "<b>Vos missions et vos clients Zelmo se synchronisent automatiquement.</b> Lorsqu'une mission est terminée sur Rotamint, elle est mise à jour sur Zelmo.",
        title: 'Entièrement synchronisé avec Zelmo',
      },
    },
    screen2: {
      bulletPoint1:
        "Vos collaborateurs/trices terminent les missions sur l'application mobile Rotamint et vos <b>missions sont aussitôt mises à jour sur Zelmo</b>.",
      bulletPoint2:
        "Planifiez plus efficacement en laissant votre équipe saisir <b>ses disponibilités, ses congés et ses demandes d'absence</b>.",
      bulletPoint3:
        '<b>Gérez et planifiez toutes vos missions sur Rotamint.</b> Vous pouvez aussi y planifier les missions de vos clients particuliers et professionnels.',
      bulletPoint4: "En savoir plus sur <a href='rotamintLink'>rotamint.example</a>",
      title: 'Gérez votre équipe, vos missions Zelmo et plus encore avec Rotamint !',
    },
    screen3: {
      confirmationButtonNoRotamintAccountFound: 'Créer un compte et le synchroniser avec Zelmo',
      confirmationButtonRotamintAccountFound: 'Synchroniser les comptes',
      infoText:
        "Si vous avez déjà créé un autre compte Rotamint avec un autre e-mail, veuillez le synchroniser avec Zelmo depuis l'<a href='rotamintLink'>application Rotamint</a>.",
      textNoRotamintAccountFound:
        'Nous créerons pour vous un compte Rotamint avec un mot de passe temporaire et votre e-mail Zelmo, puis synchroniserons automatiquement vos comptes.',
      textRotamintAccountFound: 'Nous synchroniserons votre compte Zelmo avec votre compte Rotamint actuel',
      titleNoRotamintAccountFound: 'Créez un compte Rotamint',
      titleRotamintAccountFound: 'Synchronisez vos comptes',
    },
    screen4: {
      qrCodeCta: "Téléchargez l'application Rotamint",
      subtitleWithExistingRotamintAccount: 'Nous avons synchronisé vos comptes.',
      subtitleWithoutExistingRotamintAccount: 'Nous avons créé pour vous un compte Rotamint avec un mot de passe temporaire.',
      text1WithExistingRotamintAccount:
        'Cliquez sur « Ouvrir Rotamint » pour ouvrir notre application, puis connectez-vous avec vos identifiants pour réaliser vos missions Zelmo avec Rotamint.',
      text1WithoutExistingRotamintAccount:
        'Cliquez sur « Ouvrir Rotamint » pour ouvrir notre application, puis connectez-vous avec vos identifiants pour commencer à utiliser Rotamint.',
      text2WithExistingRotamintAccount:
        "Si vous préférez gérer votre activité sur votre téléphone, vous pouvez vous connecter à l'application mobile Rotamint.",
      text2WithoutExistingRotamintAccount:
        "Nous avons envoyé un SMS au {{phoneNumber}} avec un lien pour télécharger l'application Rotamint.",
      title: 'Félicitations ! Tout est prêt',
    },
  },
  rotamintIntegrationModal: {
    assignEmployeesSubtitle:
      "Vos employé(e)s terminent les missions sur l'application mobile Rotamint et elles sont aussitôt mises à jour sur Zelmo.",
    assignEmployeesTitle: 'Assignez vos missions Zelmo à vos employé(e)s sur Rotamint',
    fullyIntegrateSubtitle: 'Synchronisez votre compte Zelmo et retrouvez vos missions directement sur Rotamint.',
    fullyIntegrateTitle: 'Entièrement synchronisé avec Zelmo',
    getTheApp: 'Obtenez Rotamint maintenant !',
    goToIntegrations: 'Ouvrir les synchronisations',
    manageAndScheduleSubtitle: 'Vous pouvez planifier les missions de vos clients particuliers et professionnels.',
    manageAndScheduleTitle: 'Gérez et planifiez toutes vos missions sur Rotamint',
    rotamintModalTitle: "L'application gratuite et facile à utiliser pour votre société d'entretien et services et votre équipe.",
  },
};
