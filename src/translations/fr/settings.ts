/*
 * Provides the French wording for account and profile settings, from contact details, password and
 * account deletion to language choice and the long list of notification preferences. Everything
 * sits in one nested constant without behaviour, so limits mentioned in the text, such as 8
 * password characters or the 48 hours before an offer expires, are only statements to the user.
 * Changing such a number here alters what is displayed and nothing else. In the notification part,
 * many labels have a partner key ending in Tooltip that explains the same option, so the two
 * should be edited as a pair.
 */
import type { Texts } from '../texts';

/**
 * contactInformation follows "votre", so its value needs no article: "adresse e-mail" gives "votre
 * adresse e-mail". profileSettings.changesRequested uses the percent-and-single-brace placeholder,
 * unlike the double braces elsewhere. Some sentences are split across keys:
 * remindersToStartProjects and its Part2, or inAppInfoText1 and inAppInfoText2, so each half must
 * still read on from the other. Walkthrough steps quote labels defined in the same object: step2
 * cites dropdown.weekDays, step3 dropdown.custom, step7 buttons.update and step8 buttons.reset.
 * Renaming a label means updating its quote. paragraph1 is identical in both learn-more groups,
 * but paragraph2 has an extra sentence in learnMoreModal.
 */
export const settings: Texts = {
  accountSettings: {
    cancelContactInformationUpdateModal: {
      cancelCta: 'Oui, annuler la mise à jour',
      description:
        'Cette mise à jour sera annulée. Vous pourrez modifier à nouveau votre {{contactInformation}} dans les Paramètres du compte.',
      title: 'Êtes-vous sûr(e) de ne pas vouloir mettre à jour votre {{contactInformation}} ?',
    },
    confirmNumberModal: {
      title: 'Confirmez votre numéro de téléphone',
    },
    contactInformationSection: {
      updateEmailAddressButton: "Modifier l'adresse e-mail",
      updatePhoneNumberButton: 'Modifier le numéro de téléphone',
    },
    pendingEmailAddressChangeBanner: {
      text1: 'Le remplacement de votre adresse e-mail {{oldEmailAddress}} par <b>{{newEmailAddress}}</b> est en attente.',
      text2: "Vous n'avez plus besoin de modifier vos coordonnées ? <a href='link'>Annuler la modification</a>.",
    },
    pendingPhoneNumberChangeBanner: {
      text1: 'Le remplacement de votre numéro de téléphone {{oldPhoneNumber}} par <b>{{newPhoneNumber}}</b> est en attente.',
    },
    updateEmailAddressModal: {
      currentPassword: 'Mot de passe actuel*',
      description: 'Après avoir modifié votre adresse e-mail, veuillez confirmer le changement depuis le message que Zelmo vous enverra',
      field1: 'Nouvelle adresse e-mail*',
      field2: 'Confirmez la nouvelle adresse e-mail*',
      infoPopUp: "Vous pouvez utiliser votre adresse e-mail actuelle jusqu'à la confirmation de la nouvelle.",
      subtitle: 'Saisissez votre nouvelle adresse e-mail Zelmo',
      title: "Modifier l'adresse e-mail",
    },
    updatePhoneNumberModal: {
      body: 'Après avoir modifié votre numéro de téléphone, veuillez confirmer le changement en saisissant le code que Zelmo enverra par SMS à votre nouveau numéro.',
      field1: 'Nouveau numéro de téléphone*',
      field2: 'Confirmez le nouveau numéro de téléphone*',
      infoPopUp: "Nous utiliserons votre numéro de téléphone actuel jusqu'à la confirmation du nouveau.",
      subtitle: 'Saisissez votre nouveau numéro de téléphone Zelmo',
      title: 'Modifier le numéro de téléphone',
    },
    userPreferences: {
      distanceUnit: 'Unité de distance',
      language: 'Langue',
      timeFormat: "Format de l'heure",
      title: 'Préférences utilisateur',
    },
  },
  changePasswordSection: {
    biometric: 'Authentification biométrique',
    characterAmount: 'Il doit contenir au minimum 8 caractères',
    'new': 'Nouveau mot de passe',
    old: 'Ancien mot de passe',
    title: 'Modifier le mot de passe',
  },
  contactInformationSection: {
    title: 'Coordonnées',
  },
  deleteAccountScreen: {
    description: 'Nous sommes désolés de vous voir partir. Dites-nous ce qui ne vous a pas plu : votre avis nous sera utile.',
    enterComments: 'Saisissez vos commentaires*',
    password: 'Mot de passe*',
    confirmationModal: {
      text: "Vous ne pourrez pas récupérer votre compte une fois qu'il aura été supprimé",
      title: 'Êtes-vous sûr(e) de vouloir supprimer votre compte ?',
    },
  },
  marketplaceProfileSettings: {
    languages: {
      text: 'Ajoutez les langues que vous parlez, afin que les clients sachent comment communiquer avec vous.',
    },
  },
  marketProfileChanges: {
    aboutMe: 'À propos de moi',
    bioAsterisk: 'Présentation*',
    businessName: "Nom de l'entreprise",
    greyBanner:
      "Les modifications de vos informations personnelles, de « À propos de moi » et de « Photos de mon travail » seront examinées par notre équipe avant d'être appliquées. Vérifiez que vous avez tout modifié avant d'envoyer votre demande.",
    confirmationModal: {
      text: "Vérifiez que vous avez tout modifié avant d'envoyer votre demande. Vous ne pourrez pas mettre à jour votre profil tant que notre équipe ne l'aura pas examinée.",
      title: 'Avez-vous fini de mettre à jour votre profil ?',
    },
    infoText: {
      idName: "Vos nom et prénom doivent correspondre à ceux de votre pièce d'identité.",
      photoFormats: 'Vous pouvez ajouter une photo au format JPG ou PNG.',
    },
  },
  preferencesSection: {
    generalTitle: 'Préférences',
    dayOfWeek: {
      monday: 'Lundi',
      sunday: 'Dimanche',
      title: 'Premier jour de la semaine',
    },
    distance: {
      title: 'Miles/Kilomètres',
    },
    language: {
      english: 'Anglais',
      french: 'Français',
      german: 'Allemand',
      italian: 'Italien',
      spanish: 'Espagnol',
      title: 'Langue',
    },
    timeFormat: {
      am: 'AM',
      pm: 'PM',
      title: "Format de l'heure",
    },
  },
  profileSettings: {
    businessInformation: 'Informations professionnelles',
    businessName: "Nom de l'entreprise (si vous en avez une)",
    changesRequested:
      "Nous avons bien reçu votre demande de mise à jour : %{fields}. Notre équipe l'examinera et, une fois approuvées, les modifications s'afficheront sur votre profil.",
    chooseLanguage: 'Choisissez une langue',
    confirmYourInformation: 'Confirmez vos informations',
    editProfile: 'Modifier le profil',
    email: 'E-mail',
    firstName: 'Prénom',
    lastName: 'Nom de famille',
    personalInformation: 'Informations personnelles',
    photo: 'Photo',
    profileUpdated: 'Votre profil a bien été mis à jour !',
    requestBeingReviewed: 'Notre équipe examine votre demande.',
    selectPFP: 'Choisir une photo de profil',
    website: 'Site Internet',
    yourProfile: 'Votre profil',
  },
  removeLanguageModal: {
    button: 'Oui, la supprimer',
    successMessage: '« {{language}} » a bien été supprimé de votre profil.',
    text: 'Les clients ne verront plus cette langue sur votre profil.',
    title: 'Êtes-vous sûr(e) de vouloir supprimer « {{language}} » de votre profil ?',
  },
  requestChangesVideoBio: {
    infolink: 'Cliquez sur « Enregistrer ces modifications » pour supprimer votre biographie vidéo.',
  },
  chooseOneOptionColon: 'Choisissez une option :',
  fromFollowedByTimeWithColonCleaner: 'De :',
  toFollowedByTimeWithColonCleaner: 'À :',
  notificationPreferencesCleaner: {
    featureTitle: 'Préférences de notifications',
    pushSchedule: 'Horaires des notifications push',
    sectionSubtitle: 'Choisissez quelles notifications vous souhaitez recevoir, et comment.',
    sectionTitle: 'Notifications',
  },
  notificationPreferencesTabCleaner: {
    body: 'Choisissez comment vous préférez recevoir les messages de Zelmo :',
    sms: 'SMS',
    whatsapp: 'WhatsApp',
  },
  notificationsSettings: {
    addedToCustomersProperties: "Ajout aux logements d'un client",
    addedToCustomersPropertiesTooltip: "Recevez une notification lorsqu'un(e) client(e) vous ajoute à l'un de ses logements.",
    changesToProjectPrices: 'Changements de tarif des missions',
    changesToProjectPricesTooltip: "Recevez une notification lorsque le tarif de l'une de vos missions change.",
    cleanerSection2: 'Missions',
    cleanerSection3: 'Messages',
    cleanerSection4: 'Paiements',
    dailySummaryAboutProjects: 'Résumé quotidien : me rappeler les missions du lendemain à {{time}}',
    dailySummaryAboutProjectsTooltip: 'Anticipez ! Recevez chaque jour la liste des missions du lendemain.',
    directAssignmentsEnabled: 'Affectation directe activée',
    directAssignmentsEnabledTooltip:
      "Recevez une notification lorsqu'un(e) client(e) peut vous assigner des missions sans vous demander de les accepter. Gérez ce réglage dans « Mes clients ».",
    disconnectedFromCustomers: 'Fin de connexion avec un(e) client(e)',
    disconnectedFromCustomersTooltip: "Recevez une notification lorsqu'un(e) client(e) vous retire de son équipe.",
    expiredBids: 'Offres expirées',
    expiredBidsTooltip:
      "Toutes les offres expirent après 48 heures. Soyez informé(e) lorsqu'une offre reste sans réponse de l'hôte et expire.",
    guestCheckedOutEarly: 'Départ anticipé des locataires',
    guestCheckedOutEarlyTooltip: 'Recevez une notification lorsque les locataires sont partis et que vous pouvez commencer plus tôt.',
    instantBidsSent: 'Offres Immédiates envoyées',
    instantBidsSentTooltip:
      "Recevez une notification à chaque Offre Immédiate envoyée pour vous. Consultez « Mon Niveau d'Accès » dans votre « Profil du Marketplace ».",
    lostBids: 'Offres perdues',
    lostBidsTooltip:
      "Recevez une notification lorsqu'un(e) client(e) choisit un(e) autre agent(e) d'entretien, avec des conseils pour votre prochaine offre.",
    marketplaceOffersAvailable: 'Opportunités du Marketplace disponibles',
    marketplaceOffersAvailableTooltip:
      'Recevez des rappels sur les opportunités du Marketplace de Zelmo de votre région pour lesquelles vous pouvez encore faire une offre.',
    markPastProjectsAsCompleted: 'Rappel pour marquer les missions passées comme terminées',
    markPastProjectsAsCompletedTooltip:
      "Ne manquez aucun paiement ! Recevez un rappel lorsque vous n'avez pas cliqué sur « Terminer » pour une mission passée.",
    messagesFromChatContacts: 'Messages de vos clients',
    messagesFromChatContactsTooltip:
      'Recevez une notification à chaque nouveau message des clients avec lesquels vous travaillez sur Zelmo.',
    messagesFromMarketplaceOffers: 'Messages sur les opportunités du Marketplace',
    messagesFromMarketplaceOffersTooltip: 'Recevez une notification lorsque des clients potentiels vous écrivent au sujet de vos offres.',
    newCustomersThroughInvite: 'Nouveau client : invitations à travailler via Zelmo',
    newCustomersThroughInviteTooltip:
      "Recevez une notification lorsqu'un(e) client(e) accepte votre invitation à rejoindre Zelmo ou vous invite dans son équipe.",
    newCustomersThroughMarketplace: 'Nouveau client : offres acceptées',
    newCustomersThroughMarketplaceTooltip: "Recevez une notification lorsqu'un(e) client(e) accepte votre offre.",
    newOffersReceived: 'Nouvelles opportunités du Marketplace',
    newOffersReceivedTooltip: "Recevez une notification lorsqu'un nouveau client de votre région cherche un(e) agent(e) d'entretien.",
    newProjectRequests: 'Nouvelles propositions de mission',
    newProjectRequestsTooltip: "Recevez une notification lorsqu'un(e) client(e) vous envoie une mission à accepter.",
    newProjectsAssigned: 'Nouvelles missions assignées',
    newProjectsAssignedTooltip: "Recevez une notification lorsqu'un(e) client(e) vous assigne directement une mission.",
    paymentsReceived: 'Paiements reçus',
    paymentsReceivedTooltip: "Recevez une notification lorsqu'un(e) client(e) vous paie.",
    pendingProjectRequestReminders: 'Rappels quotidiens des propositions de mission en attente à {{time}}',
    pendingProjectRequestRemindersTooltip:
      "Recevez un rappel chaque jour jusqu'à ce que vous acceptiez ou refusiez vos propositions de mission.",
    problemsWithCustomersPaymentMethods: "Problème avec le moyen de paiement d'un(e) client(e)",
    problemsWithCustomersPaymentMethodsTooltip:
      "Recevez une notification lorsque le moyen de paiement d'un(e) client(e) ne fonctionne pas.",
    remindersAboutUnreadChatMessages: 'Rappels des messages non lus du tchat de Zelmo',
    remindersAboutUnreadChatMessagesTooltip:
      'Ne manquez aucun message ! Recevez un rappel de vos messages non lus du tchat de Zelmo après 15 minutes.',
    remindersAboutUnreadMessages: "Rappel d'un message non lu du tchat après {{time}}",
    remindersAboutUnreadMessagesTooltip:
      "Ne manquez aucun message ! Recevez un rappel lorsqu'un message du tchat de Zelmo n'est toujours pas lu.",
    remindersToStartProjects: 'Me rappeler de commencer une mission',
    remindersToStartProjectsPart2: "avant l'heure de début",
    remindersToStartProjectsTooltip: "Soyez à l'heure ! Recevez un rappel peu avant le début d'une mission.",
    requestsToBeRemovedAccepted: 'Demandes de retrait acceptées',
    requestsToBeRemovedAcceptedTooltip: "Recevez une notification lorsqu'un(e) client(e) vous retire d'une mission à votre demande.",
    sameDayProjects: 'Missions du jour même',
    sameDayProjectsTooltip: "Recevez une notification lorsqu'un(e) client(e) vous envoie une mission qui commence aujourd'hui.",
    toggleChatSoundNotifications: 'Émettre un son pour les nouveaux messages du tchat',
    tooManyNotifications: 'Trop de notifications ? Choisissez celles qui comptent pour vous dans les « Paramètres des notifications ».',
    updatesForKeyPickup: 'Informations sur la récupération des clés',
    updatesForKeyPickupTooltip: 'Recevez une notification lorsque la clé est prête ou que son point de collecte change.',
    updatesOnAcceptedProjects: 'Modifications des missions acceptées',
    updatesOnAcceptedProjectsTooltip:
      "Recevez une notification lorsqu'un(e) client(e) modifie ou annule une mission que vous avez acceptée.",
    updatesOnQualityControl: 'Résultats du contrôle qualité',
    updatesOnQualityControlTooltip:
      'Recevez une notification indiquant si vos missions terminées ont réussi ou échoué au contrôle qualité de vos clients.',
    buttons: {
      disable: 'Désactiver toutes les notifications',
      reset: 'Revenir à la configuration par défaut',
      resetTooltip: 'Rétablir les paramètres des notifications recommandés par Zelmo',
      update: 'Mettre à jour',
    },
    cleanerSection1: {
      marketplaceCleaners: 'Clients et opportunités',
      nonMarketplaceCleaners: 'Clients',
    },
    columns: {
      email: 'E-mail',
      inApp: 'Application',
      mobile: 'Push',
    },
    customerSentReview: {
      description: "Recevez une notification lorsqu'un(e) client(e) donne son avis sur votre travail.",
      title: 'Nouveaux avis',
    },
    digestNotifications: {
      every3Hours: 'Toutes les 3 heures',
      everyHour: 'Toutes les heures',
      immediately: 'Immédiatement',
      onceADay: 'Une fois par jour',
      twiceADay: 'Deux fois par jour',
    },
    disablingModal: {
      text: 'Les notifications vous tiennent informé(e) de vos logements, missions, calendriers et agents. En les désactivant toutes, vous pourriez manquer des informations importantes et urgentes.',
      title: 'Désactiver toutes les notifications ?',
    },
    messages: {
      couldntUpdate: "Nous n'avons pas pu mettre à jour vos Paramètres des notifications. Veuillez réessayer plus tard.",
      errorUpdate: "Nous n'avons pas pu mettre à jour vos Paramètres des notifications. Veuillez réessayer plus tard.",
      updatedSuccessfully: 'Vos Paramètres des notifications ont bien été mis à jour.',
    },
    notificationSchedule: {
      allowNotifications: 'Autoriser les notifications :',
      allowNotificationsWeekdaysOnlyExplanation: 'Vous ne recevrez pas de notifications mobiles le samedi et le dimanche.',
      text: "Choisissez quand vous souhaitez recevoir des notifications push sur votre mobile. En dehors de ces horaires, vous n'en recevrez pas. Vous serez informé(e) des événements de votre compte par e-mail et dans l'application, selon les préférences définies ci-dessous. <a href='link'>En savoir plus</a>",
      title: 'Horaires des notifications',
      dropdown: {
        custom: 'Sélection sur mesure',
        everyDay: 'Tous les jours',
        weekDays: 'En semaine',
      },
      learnMoreModal: {
        paragraph1:
          'Choisissez les jours et les heures où votre téléphone peut vous prévenir, afin de vous reposer quand vous ne travaillez pas.',
        paragraph2:
          "En dehors de ces horaires, les nouvelles notifications vous attendent dans l'application et dans votre boîte mail. Vous pouvez modifier vos horaires à tout moment dans les « Paramètres des notifications ».",
        title: 'Horaires des notifications',
        title2: 'Gérez les horaires de vos notifications push',
      },
    },
    notificationScheduleLearnMoreModal: {
      paragraph1:
        'Choisissez les jours et les heures où votre téléphone peut vous prévenir, afin de vous reposer quand vous ne travaillez pas.',
      paragraph2: "En dehors de ces horaires, les nouvelles notifications vous attendent dans l'application et dans votre boîte mail.",
    },
    userFeedback: {
      description: 'Participer à des enquêtes pour partager mes commentaires et mes idées avec Zelmo',
      sectionTitle: 'Votre avis',
      tooltip: "Recevez de courtes enquêtes sur l'application.",
    },
    whenDoYouWant: {
      newProjectAssignments: 'Quand souhaitez-vous être informé(e) des nouvelles missions assignées ?',
      newProjectRequests: 'Quand souhaitez-vous être informé(e) des nouvelles propositions de mission ?',
      projectsAccepted: 'Quand souhaitez-vous être informé(e) des missions acceptées ?',
    },
    walkthrough: {
      step1: {
        text: 'Choisissez les jours et les heures où vous souhaitez recevoir des notifications mobiles.',
        title: 'Définissez vos horaires',
      },
      step2: {
        text: 'Sélectionnez « En semaine » et nous suspendrons vos notifications mobiles le samedi et le dimanche.',
        title: 'Profitez de votre week-end',
      },
      step3: {
        text: 'Sélectionnez « Sélection sur mesure » pour plus de flexibilité. Définissez des horaires différents pour chaque jour.',
        title: 'Créez vos propres horaires',
      },
      step4: {
        text: "Recevez chaque notification dans l'application, par e-mail ou sur votre téléphone. Cochez les cases qui vous conviennent.",
        title: 'Choisissez comment vous joindre',
      },
      step5: {
        text: 'Recevez certaines notifications immédiatement, ou regroupées une ou deux fois par jour.',
        title: 'Choisissez la fréquence',
      },
      step6: {
        text: 'Définissez vos préférences de notifications pour les types de mission Zelmo qui concernent vos logements.',
        title: 'Choisissez vos types de mission',
      },
      step7: {
        text: 'Cliquez sur « Mettre à jour » pour enregistrer vos modifications.',
        title: 'Enregistrez vos paramètres',
      },
      step8: {
        text: 'Modifiez les paramètres des notifications aussi souvent que nécessaire. Pour repartir de zéro, cliquez sur « Revenir à la configuration par défaut ».',
        title: "Changez d'avis à tout moment",
      },
    },
    hostSection2: 'Missions',
    hostSection3: 'Messages',
    collapsibleButton: {
      showProjectTypes: 'Afficher les types de mission',
      hideProjectTypes: 'Masquer les types de mission',
    },
  },
  notificationsSettingsCleaner: {
    inAppInfoText1: "Les notifications de l'application se trouvent sur le site et l'application mobile, sous l'icône",
    inAppInfoText2: "et s'affichent lorsque l'application est ouverte.",
  },
};
