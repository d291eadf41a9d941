/*
 * Supplies the French wording for the chat features: conversation screens, chat rules, payment
 * prompts, ready-made greetings and reminders about working through the platform. It is one
 * constant object of nested string groups, with no logic of its own, so filling placeholders,
 * choosing plural forms and handling links are left to whatever reads the strings. The type import
 * exists only for compile-time checking against the shared Texts shape and leaves nothing behind
 * at runtime. Keys are the contract with the readers and stay in English, while the values can be
 * reworded as long as their placeholders and tags survive.
 */
import type { Texts } from '../texts';

/**
 * Placeholder names are lookup keys, so they stay untranslated, and both delimiter styles occur:
 * {{name}} in some groups, %{name} in others, so keep the style each string already has. With
 * count 3, the offerBedroom "other" text reads "3 chambres"; with 1, "one" reads "1 chambre". The
 * href values, such as goToChatTerms, are identifiers rather than addresses; translate only the
 * text between the tags. Some entries are sentence fragments: systemWarning stops at "Veuillez
 * lire les" and systemWarningUnderlined continues with "règles du tchat", so reword such pairs
 * together. Strings containing French apostrophes use double quotes or an escaped apostrophe.
 */
export const chat: Texts = {
  chatAssistModal: {
    title: 'Conseils pour discuter avec votre client(e)',
    bulletPoint: {
      '1': "Indiquez clairement l'heure à laquelle vous arriverez au logement.",
      '2': 'Demandez à votre client(e) ce dont il/elle a besoin : un entretien régulier ou en profondeur ?',
      '3': 'Vérifiez que vous avez toutes les informations nécessaires pour accéder au logement.',
      '4': "Après l'entretien, demandez son avis à votre client(e) et invitez-le/la à vous laisser une évaluation sur l'application.",
    },
  },
  chatRules: {
    askQuestions: 'Posez vos questions par tchat',
    askQuestionsDescription: 'Découvrez les besoins du client avant de commencer à travailler ensemble.',
    askToAccept: "Demandez au client d'accepter votre offre",
    askToAcceptDescription: "Vous pourrez travailler avec le/la client(e) dès qu'il/elle aura accepté votre offre.",
    dontSharePersonalInfo: 'Ne partagez pas vos coordonnées',
    dontSharePersonalInfoDescription:
      "Les numéros de téléphone, adresses e-mail et noms de famille sont interdits tant que votre offre n'est pas acceptée.",
    howToUserOurChat: 'Comment utiliser notre tchat',
  },
  ConversationScreen: {
    agreeToRulesAreYouSure: 'Êtes-vous sûr(e) de vouloir envoyer ce message ?',
    agreeToRulesButtomLabel: "J'accepte les règles du tchat",
    agreeToRulesConfirm: "Oui, l'envoyer",
    customerNeedsPaymentMethod: 'Le/la client(e) doit ajouter un moyen de paiement pour répondre',
    estProjectsPerMonth: 'Nb estimé de missions par mois : {{projectsAmount}}',
    loadRequest: 'Chargement de la demande...',
    notRetrieve: "Impossible de récupérer les données de l'offre...",
    notShareLong: "Ne partagez pas de numéro de téléphone, d'adresse e-mail ni de nom de famille avant que votre offre ne soit acceptée.",
    notShareShort: "Ne partagez pas d'informations personnelles",
    offerText: "à {{address}} (voir l'opportunité)",
    systemWarning: 'Ce tchat est surveillé par notre Service Client. Veuillez lire les',
    systemWarningUnderlined: 'règles du tchat',
    thisIncidentHasBeenReported:
      "Votre message contenait des informations interdites par nos Conditions d'Utilisation. Cet incident a été signalé à nos modérateurs.",
    viewRequest: "Afficher l'opportunité",
    warn: "Veuillez ne pas indiquer votre {{infraction}} dans votre offre. L'administrateur a été alerté.",
    writeAMessage: 'Écrire un message',
    disintermediationBanner: {
      reportedToModerators: 'Cet incident a été signalé à nos modérateurs.',
      yourMessageIsNotAllowed:
        '\tVotre message contenait des informations interdites par nos <a href="onTermsPress">Conditions d\'Utilisation</a>.',
    },
    offerBathroom: {
      one: '{{count}} salle de bain',
      other: '{{count}} salles de bain',
      zero: '{{count}} salles de bain',
    },
    offerBedroom: {
      one: '{{count}} chambre',
      other: '{{count}} chambres',
      zero: '{{count}} chambres',
    },
  },
  customerAddPaymentToChat: {
    infoLink: "<a href='link'>Pourquoi en avons-nous besoin ?</a>",
    title: 'Le/la client(e) doit ajouter un moyen de paiement pour répondre',
  },
  customerAddPaymentToChatModal: {
    description:
      "Un moyen de paiement montre qu'un(e) client(e) est prêt(e) à vous engager et garantit que vous serez payé(e) pour votre travail. Vous pourrez discuter dès qu'il/elle en aura ajouté un.",
    title: 'Pourquoi demandons-nous un moyen de paiement aux clients ?',
  },
  inspector: {
    tag: 'Inspecteur/trice',
    infoText: {
      for: 'Inspection pour',
      seeMore: ', et {{qty}} de plus.',
    },
  },
  messagesListScreen: {
    emptyStateSubTitle: "Vos conversations avec vos clients s'afficheront ici.",
    emptyStateTitle: "Vous n'avez pas encore de messages.",
    standardMessage: 'Dites bonjour à {{name}}.',
    title: 'Messages',
  },
  messagesScreen: {
    addPaymentMethod: 'Ajouter un moyen de paiement',
    addPaymentMethodMessage: 'Veuillez ajouter un moyen de paiement à votre compte pour poursuivre cette conversation.',
    addPaymentMethodToChat: 'Ajoutez un moyen de paiement pour discuter',
    doNotIncludePersonalInformation:
      "Veuillez ne pas indiquer votre %{infraction} dans votre message. Si vous souhaitez communiquer directement avec l'agent(e) d'entretien, veuillez accepter son offre. S'il/elle ne vous convient pas, vous pouvez le/la supprimer de votre profil.",
    doNotShareInformation: 'Ne partagez pas de coordonnées',
    expired: 'Expirée',
    expires: 'Expire',
    fail: "Les messages n'ont pas pu être chargés",
    lostConnection: 'La connexion a été perdue pendant le chargement de vos messages. Veuillez réessayer plus tard',
    messageBlockedError: "Message bloqué. Les coordonnées sont interdites par nos <a href='link'>Conditions générales d'utilisation</a>",
    sayHelloTo: 'Dites bonjour à %{name}',
    viewBid: "Voir l'offre",
    chargeTypes: {
      flat: 'par mission',
      hourly: 'taux horaire',
    },
  },
  newChat: {
    file: 'Fichier',
    photo: 'Photo',
    search: 'Rechercher',
    video: 'Vidéo',
    conversationScreen: {
      beginningInviteCustomer: 'Voici le début de votre conversation avec %{user}, que vous avez invité(e).',
      blocked: 'Bloqué(e)',
      customerNeedsPaymentMethod: 'Le/la client(e) doit vérifier son compte pour commencer à discuter',
      document: 'Document',
      ended: "Cette conversation n'est plus disponible.",
      files: 'Fichiers',
      lastSeen: 'vu',
      media: 'Médias',
      messageDeleted: 'Message supprimé',
      messageWarning:
        "Votre message contient des informations contraires à nos <a href='goToChatTerms'>Conditions d'Utilisation</a>. Cet incident a été signalé à nos équipes.",
      sendAMessage: 'Envoyer un message',
      thisChatIsMonitored: "Ce tchat est surveillé par notre Service Client afin d'en garantir la qualité. ",
      today: "Aujourd'hui",
      bid: {
        expiresIn: 'Expire dans',
        offerDetails: "Détails de l'opportunité",
        perHour: 'taux horaire',
        perProject: 'par mission',
        price: 'Tarif :',
        projectsPerMonth: 'Nb estimé de missions par mois :',
      },
      chatRules: {
        againstOurTerms:
          "Il est contraire à nos <a href='goToChatTerms'>Conditions d'Utilisation</a> de communiquer ou de rencontrer en personne les hôtes en-dehors de notre plateforme avant que votre offre n'ait été acceptée. Contrevenir à cette règle entraînera la suppression immédiate de votre profil sur notre Marketplace.",
        agree: 'Accepter',
        askAboutTheRequest:
          'Vous vous êtes déjà présenté(e) dans le message de votre offre. Utilisez donc le tchat pour vos questions sur la demande.',
        askCustomerToAccept: "Demandez au client d'accepter votre offre",
        askCustomerToAcceptFirst: 'Assurez-vous que le/la client(e) accepte votre offre avant de poursuivre vos échanges.',
        askQuestions: 'Posez vos questions par tchat',
        dontSharePersonalInfo: 'Ne partagez pas vos coordonnées',
        howToUse: 'Comment discuter avec un(e) client(e) potentiel(le) sur Zelmo',
        info: "Ce tchat est surveillé par notre Service Client afin d'en garantir la qualité. ",
      },
    },
    infoCard: {
      coHostForCustomerName: 'Co-hôte de {{customerName}}',
    },
    messagesScreen: {
      adjustSearch: 'Veuillez modifier vos critères et réessayer.',
      contacts: 'Contacts',
      conversations: 'Conversations',
      couldntFindResults: 'Aucun résultat pour votre recherche.',
      findNewCustomers: 'Trouvez de nouveaux clients',
      goToLegacyChat:
        "Retrouvez vos anciens messages dans l'ancien tchat. Disponible pour une durée limitée. <a href='goToLegacyChat'>Voir tous les messages.</a>",
      inviteCustomers: 'Inviter des clients',
      messages: 'Messages',
      newChat: 'Nouveau tchat',
      noChats: "Vous n'avez pas encore de conversation.",
      noMessagesYet: "Aucun message pour l'instant.",
      offerPending: 'Opportunité en attente',
      termsNotAcceptedPendingMessages: 'Messages en attente',
      result: {
        one: '1 résultat',
        other: '%{count} résultats',
        zero: '%{count} résultat',
      },
    },
    tag: {
      coHost: 'Co-gestionnaire',
    },
  },
  no_contacts_modal: {
    non_marketplace_text:
      'Développez votre activité en rejoignant notre Marketplace ou invitez des clients à travailler avec vous sur Zelmo pour commencer à utiliser le tchat',
    text: 'Faites des offres ou invitez des clients à travailler avec vous sur Zelmo pour commencer à utiliser le tchat',
    title: "Vous n'avez aucun contact avec qui discuter",
  },
  notAllowedToWorkOutside: {
    plural: "Nous vous rappelons que vous n'êtes pas autorisé(e) à travailler avec vos clients sans passer par notre plateforme.",
  },
  prepopulatedMessages: {
    cleanlinessStandard:
      "Bonjour {{hostName}}, ici {{cleanerName}}. Merci d'avoir accepté mon offre ! J'entretiens chaque logement comme si ma propre famille y séjournait. Quand pourrions-nous parler de votre logement ?",
    lookForward:
      "Bonjour {{name}}, merci d'avoir accepté mon offre ! Je me réjouis de travailler avec vous. Y a-t-il quelque chose à savoir sur votre logement avant le premier entretien ?",
    mission:
      "Bonjour {{name}}, merci de m'avoir choisi(e) ! Ma mission est simple : que vos locataires se sentent chez eux dès leur arrivée. Dites-moi ce qui compte le plus pour vous dans votre logement.",
    moreInfo:
      "Bonjour {{name}}, merci d'avoir accepté mon offre ! Pourriez-vous m'en dire un peu plus sur votre logement : l'accès, le linge, les produits ? J'arriverai ainsi bien préparé(e).",
    myGoal:
      "Bonjour {{hostName}}, ici {{cleanerName}}. Merci d'avoir accepté mon offre ! Mon objectif : 5 étoiles de propreté de la part de chaque locataire. Parlons de la façon d'y arriver dans votre logement.",
    newCleaner:
      "Bonjour {{hostName}}, je suis {{cleanerName}}, votre nouvel(le) agent(e) d'entretien. Merci d'avoir accepté mon offre ! J'aimerais savoir comment vous aimez que les choses soient faites dans votre logement.",
    pleasureToMeet:
      'Bonjour {{hostName}}, ravi(e) de faire votre connaissance ! Je suis {{cleanerName}} et je suis heureux/se que vous ayez accepté mon offre. Avez-vous quelques minutes pour parler de votre logement ?',
    rentalExperience:
      "Bonjour {{hostName}}, merci d'avoir accepté mon offre ! Je suis {{cleanerName}} et je sais à quel point tout doit aller vite entre deux locataires. Y a-t-il quelque chose de particulier à prévoir dans votre logement ?",
    shortPresentation:
      "Bonjour {{name}}, merci d'avoir accepté mon offre ! Je suis agent(e) d'entretien professionnel(le), et les locations de vacances sont ma spécialité. N'hésitez pas à me poser vos questions et parlez-moi de votre logement.",
    standardDeepCleaning:
      "Bonjour {{hostName}}, ici {{cleanerName}}. Merci d'avoir accepté mon offre ! Je propose des entretiens standard et en profondeur. Lequel faut-il d'abord à votre logement ?",
    takePrideIn:
      'Bonjour {{hostName}}, je suis {{cleanerName}}. Merci de me confier votre logement ! Je soigne les petits détails que les locataires remarquent. Dites-moi lesquels sont importants pour vous.',
    topNotchServices:
      "Bonjour {{hostName}}, ici {{cleanerName}}. Merci d'avoir accepté mon offre ! Vous pouvez compter sur un travail impeccable et des photos après chaque entretien. Quand pourrions-nous voir ensemble les détails de votre logement ?",
    trackRecord:
      "Bonjour {{hostName}}, merci d'avoir accepté mon offre ! Je suis {{cleanerName}} et vous pouvez lire sur mon profil ce que d'autres hôtes disent de mon travail. Je parlerais volontiers des besoins de votre logement.",
    workTogether:
      "Bonjour {{name}}, merci d'avoir accepté mon offre ! Je suis ravi(e) que nous travaillions ensemble. Voulez-vous que nous parlions de votre logement et de vos prochaines réservations ?",
    yearsOfExperience:
      "Bonjour {{hostName}}, je suis {{cleanerName}}. Merci d'avoir accepté mon offre ! J'ai des années d'expérience dans les locations de vacances et j'aime toujours apprendre comment un hôte souhaite que les choses soient faites. Que dois-je savoir sur votre logement ?",
  },
  rulesReminder: {
    asAReminder:
      "Nous vous rappelons que vous n'êtes pas autorisé(e) à travailler avec {{name}} sans passer par notre plateforme. Si vous contrevenez à cette règle, vous serez retiré(e) de notre Marketplace et serez susceptible de recevoir une amende d'un montant maximal de 5 000$ (USD).",
    iAgree: 'Accepter',
    readMoreInOur: 'Pour en savoir plus, consultez nos',
    termsAndConditions: "Conditions générales d'utilisation",
    theMoreProjectsYouComplete: 'Plus vous réalisez de missions, plus nous vous enverrons de clients !',
    youAreNowConnected: 'Vous êtes désormais connecté(e) à {{name}}.\nContinuez comme ça !',
  },
};
