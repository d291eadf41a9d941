/*
 * Holds the French wording that takes a cleaner from the marketplace application, through account
 * setup, payouts and the welcome call, to the public profile, its access levels and work photos.
 * It is plain data: callers walk the nested keys to a string, then fill its slots and render its
 * bold tags, links and line breaks. Several groups are keyed by a state instead of a screen
 * element, so one state picks matching texts from sibling maps. For example, missed under
 * welcomeCall selects a description, a status label and a title, whereas canceled has only the
 * first two.
 */
import type { Texts } from '../texts';

/**
 * The Texts annotation has the compiler check this literal, and importers see the type Texts, not
 * the exact keys. Keys such as pending, purchase_expired and '1' to '8' are identifiers and must
 * stay untranslated; integer-like keys also enumerate in ascending order, however they are
 * written. In addPhotosGeneric, one has no count slot, while other and zero do: a count of 3 gives
 * "Ajoutez 3 photos". badgeDateFormat and dateFormat are date patterns, not prose. Link targets
 * like rescheduleLink and contactCustomerSupport are markers to preserve. accountSetUp and
 * accountSetup differ only in case and are separate groups. congratsDescription appears in two
 * groups, so edit both together.
 */
export const applicationAndProfile: Texts = {
  bio: 'Présentation',
  blockProfileUpdate:
    '<b>Vous ne pouvez pas modifier vos informations personnelles, car votre candidature au Marketplace est en cours.</b>\nUne fois toutes les étapes terminées, vous pourrez revenir les mettre à jour.',
  snnInfoLink: "Vous en avez besoin pour travailler sur Zelmo. Il vous sera demandé lors d'une prochaine étape.",
  snnQuestion: 'Avez-vous un SSN, un ITIN ou un EIN ?',
  marketplaceApplication: {
    addReferenceStep: {
      defaultRequestMessage:
        "Bonjour, je pose ma candidature au Marketplace de Zelmo, qui peut m'aider à trouver des missions d'entretien de locations de vacances et à développer mon activité. Je vous serais reconnaissant(e) de recommander mon travail. C'est très rapide. Merci de votre soutien.",
    },
    cantAcceptYourApplicationNow: {
      text: "Nous avons atteint le nombre maximal de nouveaux agents d'entretien dans votre région. Nous vous contacterons par e-mail lorsque nous en chercherons d'autres.",
      title: 'Nous ne pouvons pas accepter votre candidature au Marketplace pour le moment.',
    },
  },
  marketplaceApplicationFlow: {
    profileStep: {
      nextButtons: {
        step1: {
          descriptionOfYourself: 'Suivant : Votre présentation',
        },
        step2: {
          businessInformation: 'Suivant : Informations professionnelles',
        },
        step3: {
          photoId: "Suivant : Pièce d'identité",
        },
        step4: {
          personalInformation: 'Suivant : Informations personnelles',
        },
        step5: {
          profilePicture: 'Suivant : Photo de profil',
        },
      },
    },
  },
  marketplaceApplicationSetup: {
    additionalReferenceRequest: "Il nous faut d'autres références pour examiner votre candidature.",
    bioFieldPlaceholder: 'Faites une excellente première impression avec une présentation professionnelle !',
    congratsDescription:
      "Votre compte est maintenant prêt à recevoir des opportunités. Elles s'afficheront sous peu dans la section Opportunités du Marketplace.\nBonne chance !",
    later: 'Plus tard',
    title: 'Marketplace de Zelmo',
    afterWorkReferences: {
      addAReference: 'Ajouter une référence',
      description: 'Au moins une personne doit répondre, sinon votre candidature ne sera pas traitée.',
      notRequested: "Vous n'avez pas encore demandé de références.",
      oneReference: 'Il vous faut au moins 1 référence.',
      oneReferenceRequired: "Une référence est obligatoire, mais vous avez plus de chances d'être accepté(e) si vous en envoyez davantage.",
      reminder: 'Votre rappel a bien été envoyé à {{name}} !',
      requestFinished: '{{number}} de vos références ont répondu',
      subTitle: 'En attente de réponses',
      title: 'Références',
      waiting_responses: 'En attente de réponse',
      youHave: 'Vous avez envoyé 1 demande de référence',
      youHavePlural: 'Vous avez envoyé {{quantity}} demandes de référence.',
    },
    applicationDenied: {
      applicationDeferred: 'Votre candidature a été reportée',
      reachedTheLimit:
        "Nous avons atteint le nombre maximal de nouveaux agents d'entretien dans votre région. Nous vous contacterons par e-mail lorsque nous en chercherons d'autres.",
    },
    applicationReview: {
      description: 'Notre équipe examinera vos références et vous informera du résultat.',
      reviewRevisionRequest:
        "Veuillez ajouter d'autres références pouvant attester de votre expérience dans l'entretien de locations de vacances.",
      subTitle: 'En attente',
      title: 'Examen de la candidature',
    },
    callScheduledModal: {
      youScheduled: 'Votre appel est programmé le {{date}} à {{time}}.',
    },
    cleaningExperience: {
      description: "Parlez-nous de votre expérience dans l'entretien de locations de vacances.",
      haveYouCleanedVacationRentalsBefore: 'Avez-vous déjà entretenu des locations de vacances ?',
      title: "Expérience dans l'entretien",
      yearsOfExperience: 'Expérience (années)',
    },
    errors: {
      contactRequired: 'Le contact est obligatoire',
      nameRequired: 'Le nom est obligatoire',
    },
    profile: {
      description: 'Ajoutez une photo, une courte présentation et vos informations personnelles.',
      descriptionv2: 'Présentez-vous à vos futurs clients.',
      title: 'Profil',
      beforeYouStartModal: {
        bulletPoint1: '1. Une photo de vous, pour votre profil.',
        bulletPoint2:
          "2. Une présentation professionnelle d'environ 60 mots sur votre expérience dans l'entretien de locations de vacances, pour faire une excellente première impression !",
        bulletPoint3: "3. Une photo recto et verso de votre permis de conduire, de votre passeport ou de votre carte d'identité.",
        title: 'Avant de commencer, préparez :',
      },
      photoID: {
        back: 'Verso',
        front: 'Recto',
      },
      step1: {
        addPhoto: 'Ajouter une photo',
        bioInputDescription:
          "<b>Assurez-vous que votre texte de présentation soit conforme à nos critères.</b> Ne renseignez pas de nom de famille, de nom d'entreprise, d'adresse postale, de numéro de téléphone, de site Internet, d'e-mail ni de lien vers un réseau social.",
        bioInputDescription1: 'Assurez-vous que votre présentation est conforme. ',
        bioInputDescription2:
          "N'indiquez pas de nom de famille, de nom d'entreprise, d'adresse postale, de numéro de téléphone, de site Internet, d'e-mail ni de réseau social.",
        bioInputError:
          "Votre présentation doit contenir au minimum 75 caractères. Assurez-vous de mettre en avant votre expérience professionnelle dans l'entretien de logements.",
        bioInputSuccess: 'Votre présentation prend forme. Allez encore plus loin ! Les clients adorent les présentations détaillées.',
        bioInputSuccessGreat: 'Excellente présentation ! Vous êtes sur la bonne voie !',
        errorImage: 'Vous devez ajouter une photo avant de continuer',
        errorImageID: "Veuillez ajouter une photo valide de votre pièce d'identité avant de pouvoir continuer",
        howToGetGreatBio: 'Comment rédiger une bonne présentation.',
        rulesToGetPhotoApproved1: 'Votre candidature ne sera pas approuvée sans photo valide.',
        rulesToGetPhotoApproved2: 'Consignes et exemples de photos approuvées',
        shouldBeUrl: "L'adresse du site doit être valide",
        subtitleInsidePage: 'Voici la photo de profil que verront vos clients potentiels.',
        title2InsidePage: 'Courte présentation',
        titleInsidePage: 'Photo de profil',
        websiteIfHaveOne: 'Site Internet (si vous en avez un)',
      },
      step2: {
        photoID: "Photos de votre pièce d'identité",
        pleaseUploadAnID: "Veuillez ajouter une photo de votre pièce d'identité.",
        rulesToGetPhotoApproved1: "Votre candidature ne sera pas approuvée sans photos valides de votre pièce d'identité.",
        rulesToGetPhotoApproved2: "Pourquoi nous avons besoin de votre pièce d'identité",
      },
      step3: {
        dateOfBirth: 'Date de naissance',
        errorFirstName: 'Vous devez indiquer votre prénom',
        errorLastName: 'Vous devez indiquer votre nom de famille',
        firstName: 'Prénom',
        haveYouEverEnvolveInViolence: 'Avez-vous déjà été condamné(e) pour vol ou violences ?',
        infoDateOfBirth: "Vos nom et date de naissance doivent correspondre à ceux de votre pièce d'identité.",
        infoHaveYouEverEnvolveInViolence: "Nous vérifierons vos antécédents judiciaires lors d'une prochaine étape.",
        lastName: 'Nom de famille',
        selectADate: 'Sélectionnez une date',
        title: 'Informations personnelles',
      },
    },
    requestsText: {
      requestSuccess: "L'étape {{number}} est terminée",
      tooltipSuccess: 'Votre demande de référence a bien été envoyée.',
    },
    serviceArea: {
      cannotFindAddress: 'Je ne trouve pas mon adresse',
      description: 'Choisissez où vous souhaitez travailler.',
      subtitleInsidePage:
        "Vous pouvez indiquer n'importe quelle adresse du secteur souhaité, pas forcément la vôtre. Si vous travaillez dans plusieurs lieux, vous pourrez les ajouter à votre profil une fois votre candidature approuvée.",
      title: 'Secteur géographique',
      titleInsidePage: 'Saisissez une adresse pour définir votre secteur géographique',
      titleMap: "Jusqu'où êtes-vous prêt(e) à vous déplacer ?",
    },
    status: {
      completed: 'Terminé',
    },
    stepsAway: {
      step1: 'Bonjour {{cleaner}}, nous allons vous guider dans votre candidature.',
      step2: 'Bon début ! Dites-nous maintenant où vous souhaitez travailler.',
      step3: 'Bravo ! Créez maintenant votre profil.',
      step4: "Vous y êtes presque ! Plus qu'une étape et c'est terminé.",
      step5: 'Tout est prêt ! Vos références doivent maintenant répondre.',
    },
    workReferences: {
      addAnother: 'Ajouter une autre référence',
      atLeastOneReference: 'Au moins une personne doit répondre, sinon votre candidature ne sera pas acceptée.',
      buttonText: 'Demander des références',
      description: "Demandez à d'anciens clients de nous parler de votre travail.",
      emailInvitation: 'Message à votre client(e)',
      howReferencesWorks: 'Comment fonctionnent les références',
      subtitleInsidePage: 'Ajoutez des clients pour lesquels vous avez travaillé. Nous les interrogerons sur votre travail.',
      title: 'Références professionnelles',
      titleInsidePage: 'Qui peut recommander votre travail ?',
      finalModal: {
        body: 'Votre candidature au Marketplace est terminée. Notre équipe aura besoin de 2 à 3 jours pour examiner vos références.',
      },
    },
    list: {
      modalClose: {
        buttonResume: 'Reprendre ma candidature',
        continueLater: 'Continuer plus tard',
        description:
          "Vous ne recevrez aucune opportunité de clients de locations de vacances tant que votre candidature n'est pas terminée.",
        title: 'Souhaitez-vous poursuivre votre candidature au Marketplace plus tard ?',
        unsaved: 'Ce que vous avez saisi ici ne sera pas enregistré.',
      },
    },
  },
  modalAskingForReferences: {
    title: 'Comment fonctionnent les références',
    bodyTexts: {
      '1': 'Ajoutez le nom et les coordonnées de clients pour lesquels vous avez déjà travaillé.',
      '2': 'Nous leur enverrons un e-mail ou un SMS pour en savoir plus sur vous et votre travail.',
      '3': 'Ils doivent remplir un formulaire en ligne pour envoyer votre référence.',
      '4': "Notre Service Client examinera les références avant d'approuver votre candidature.",
    },
  },
  modalRulesToCreateGreatBio: {
    title: 'Comment rédiger une bonne présentation',
    bodyTexts: {
      '1': "Les clients adorent les présentations détaillées. <b>Mettez en avant votre expérience dans l'entretien de locations de vacances.</b>",
      '2': '<b>Soyez bref/brève, mais pas trop</b>, une bonne présentation compte environ 300 caractères.',
      '3': 'Soyez bref/brève, mais pas trop, ',
      '4': 'une bonne présentation compte environ 300 caractères.',
    },
  },
  modalRulesToGetPhotoApprovedModal: {
    title: 'Nous examinons chaque profil et chaque photo. Les photos qui ne respectent pas ces règles seront refusées.',
    bodyTexts: {
      '1': 'Visage et cou uniquement.',
      '2': 'Visage centré.',
      '3': 'Une seule personne.',
      '4': 'Photo lumineuse et nette.',
      '5': 'Arrière-plan dégagé.',
      '6': "Aucun filtre d'application (ex. : Snapchat).",
      '7': 'Ni logo ni texte.',
      '8': "N'oubliez pas de sourire !",
    },
  },
  modalWhyWeNeedYourID: {
    title: "Pourquoi nous avons besoin de votre pièce d'identité",
    bodyTexts: {
      '1': "Nous devons vérifier votre identité afin d'<b>assurer aux clients que vous êtes bien qui vous prétendez être.</b>",
      '2': "Les pièces d'identité acceptées sont un permis de conduire, une carte d'identité ou un passeport valides. <b>Toute pièce d'identité en cours de validité délivrée par un organisme gouvernemental reconnu peut être utilisée.</b>",
      '3': "Votre pièce d'identité <b>ne sera partagée à aucune personne tierce.</b>",
      '4': 'un permis de conduire ou un passeport valides.',
      '5': "Votre pièce d'identité <b>ne sera partagée à aucune personne tierce.</b>",
      '6': 'ne sera partagée à aucune personne tierce.',
    },
  },
  photoIdModal: {
    acceptableForms: "Les pièces d'identité acceptées sont <b>un permis de conduire, une carte d'identité ou un passeport valides</b>",
    needToVerify: "Nous devons vérifier votre identité afin d'<b>assurer aux clients que vous êtes bien qui vous prétendez être.</b>",
    whyWeNeed: "Pourquoi nous avons besoin de votre pièce d'identité",
    yourIdDocuments: "Votre pièce d'identité <b>ne sera partagée à aucune personne tierce.</b>",
  },
  socialNetworks: {
    description: 'Montrez-nous votre sérieux. Cela nous aidera à savoir si vous êtes un particulier ou une entreprise.',
    placeholder: 'identifiant',
    title: 'Réseaux sociaux',
  },
  addressAutoCompleteModal: {
    gettingAddressDetails: "Chargement de l'adresse...",
    startTyping: 'Saisissez votre adresse',
  },
  photoUpload: {
    chooseSource: 'Choisir une source',
    fromCamera: 'Appareil photo',
    fromLibrary: 'Galerie',
    pleaseAllowGallery: "Veuillez autoriser l'application à accéder à vos photos dans vos paramètres",
  },
  snnInfoDialog: {
    body1:
      "<b>L'Individual Taxpayer Identification Number (ITIN)</b> est un numéro fiscal réservé à certains étrangers, résidents ou non, ainsi qu'à leurs conjoints et personnes à charge, qui ne peuvent pas obtenir de <b>Social Security Number (SSN).</b>",
    body2:
      "<b>L'Employer Identification Number (EIN)</b>, ou numéro d'identification fiscale fédéral, sert à identifier une entreprise qui exerce aux États-Unis.",
    title: 'Que sont un ITIN et un EIN ?',
  },
  accurateBackgroundEmailCanOnlyBeResentOncePerDayErrorMessage:
    "Désolé, vous ne pouvez renvoyer l'e-mail d'Accurate Background qu'une fois par jour. Veuillez réessayer demain.",
  resendAccurateBackgroundEmailButton: "Renvoyer l'e-mail",
  marketplaceAccountSetup: {
    congratsDescription:
      "Votre compte est maintenant prêt à recevoir des opportunités. Elles s'afficheront sous peu dans la section Opportunités du Marketplace.\nBonne chance !",
    stepsAway: 'Plus que quelques étapes avant de recevoir de nouvelles opportunités de clients',
    agreeToTerms: {
      description: "Veuillez lire et accepter nos Conditions générales d'utilisation.",
      timeToComplete: '1 minute',
      title: "Accepter les Conditions d'utilisation",
    },
    backgroundCheck: {
      backgroundCheckBadge: 'Vérification des antécédents',
      badgePrice: '14,99$ (USD)',
      checkOut: 'Payer',
      cleanersWin: "Les agents d'entretien dont les antécédents ont été vérifiés remportent plus d'offres.",
      customersTrust:
        "Les clients vous confient leur logement. Une vérification des antécédents judiciaires montre qu'ils peuvent avoir confiance.",
      description: 'Vous devez faire vérifier vos antécédents judiciaires pour utiliser le Marketplace.',
      letWorldKnow: "Montrez à tous que l'on peut vous faire confiance !",
      onceYouSubmit:
        "La vérification sera effectuée par « Accurate Background ». Après votre paiement, vous recevrez un e-mail de leur part à l'adresse {{email}}. Suivez les instructions qu'il contient. Nous vous informerons dès qu'Accurate Background nous aura communiqué les résultats et, s'ils sont favorables, votre Distinction s'affichera sur votre profil.",
      paymentInformation: 'Informations de paiement',
      prequalify: 'Une fois la vérification réussie, vous pourrez faire des offres sur les nouvelles opportunités du Marketplace.',
      timeToComplete: '5 minutes',
      title: 'Vérification des Antécédents Judiciaires',
      whoCanPassABackgroundCheck: 'Qui peut réussir la vérification des antécédents judiciaires ?',
      whyWeNeed: 'Pourquoi elle est nécessaire et qui peut la réussir',
      youCanPass: "Vous pouvez la réussir si vous n'avez aucune condamnation pour vol ou violences.",
      customDescriptions: {
        pending:
          "<b>Vérification de vos antécédents judiciaires en attente :</b> Votre demande expirera le {{expiration_date}}. <b>Veuillez vérifier votre boîte mail</b>. Vous devriez avoir reçu <b>un e-mail de la part de l'organisme « Accurate Background ».</b> Veuillez cliquer sur le lien contenu dans cet e-mail et renseigner les informations requises sur leur site Internet.",
        purchase_expired:
          "Vous n'avez pas fourni vos informations personnelles avant la date d'expiration de votre demande de vérification, le {{expiration_date}}.",
      },
      customStatusDescriptions: {
        pending: 'En attente',
        purchase_expired: 'Demande expirée',
      },
    },
    backgroundCheckStatus: {
      expired: 'Expirée',
    },
    callScheduledModal: {
      youScheduled: 'Votre appel est programmé le {{date}} à {{time}}.',
    },
    covidCourse: {
      description:
        "Zelmo a créé une « Formation de Sensibilisation à la Sécurité relative à la COVID-19 » pour les agents d'entretien de locations de vacances, d'après les recommandations du CDC et de l'OMS.",
      timeToComplete: '10 minutes',
      title: 'Formation COVID-19',
    },
    paymentAccount: {
      description: 'Soyez payé(e) plus vite et automatiquement sur votre compte bancaire actuel.',
      text: 'Associez votre compte bancaire à Stripe pour recevoir vos paiements.',
      timeToComplete: '2 minutes',
      title: 'Configurer un compte de paiement',
    },
    status: {
      completed: 'Terminé',
    },
    welcomeCall: {
      description:
        "Choisissez un horaire pour un Appel de Bienvenue avec l'un(e) de nos gestionnaires de compte et tirez le meilleur parti de la plateforme.",
      rescheduleOrCancel: "<a href='rescheduleLink'>Reprogrammer</a> ou <a href='cancelLink'>Annuler</a>",
      timeToComplete: '30 secondes',
      title: 'Programmer un Appel de Bienvenue',
      buttons: {
        rescheduleYourCall: 'Reprogrammer votre appel',
      },
      customDescriptions: {
        canceled: 'Votre appel a été annulé. Veuillez reprogrammer votre Appel de Bienvenue.',
        missed: 'Vous avez manqué votre appel. Veuillez reprogrammer votre Appel de Bienvenue.',
        scheduled:
          'Votre Appel de Bienvenue est programmé le {{expiration_date}} à {{time}}. Utilisez le lien Google Meet fourni pour y participer !',
        scheduledNeedToMakeChanges: "Besoin de modifier ce rendez-vous ? <a href='link'>Reprogrammer</a> ou <a href='link'>Annuler</a>.",
      },
      customStatusDescriptions: {
        canceled: 'Annulé',
        missed: 'Manqué',
        scheduled: 'Programmé',
      },
      customTitles: {
        missed: 'Reprogrammer un Appel de Bienvenue',
        scheduled: 'Appel de Bienvenue',
      },
    },
  },
  accountSetUp: {
    missingInfo: {
      body: 'Il manque des informations sur votre compte de paiement. Veuillez les renseigner pour pouvoir recevoir des paiements.',
      cta: 'Renseigner les informations manquantes',
      title: 'Informations manquantes sur votre compte de paiement',
    },
  },
  accountSetup: {
    setupPayoutAccountScreen: {
      connectWithStripe: 'Se connecter à Stripe',
      infoText:
        "Stripe, notre prestataire de paiement, vous demandera un site Internet professionnel. Si vous n'en avez pas, gardez le lien que nous avons créé pour vous dans ce champ.",
      text: 'Configurez un compte Stripe pour recevoir les paiements de vos clients directement sur votre compte bancaire actuel.',
      title: 'Soyez payé(e) plus vite et automatiquement sur votre compte bancaire',
      infoBar: {
        point1: "Vos clients paient via Zelmo. Stripe, notre prestataire de paiement, verse l'argent sur votre compte bancaire.",
        point2: "D'autres questions ? Consultez notre FAQ :",
        title: 'Comment fonctionnent les paiements',
      },
      mandatoryPayoutAccountBanner: {
        addressNotSupported:
          "L'adresse que vous avez renseignée pose un problème pour les paiements via Stripe. Veuillez <a href='contactCustomerSupport'>contacter notre Service Client</a> afin de modifier vos informations.",
        paymentsDisabled:
          'Les paiements ont été désactivés sur votre compte Stripe. Veuillez contacter Stripe directement pour les activer. Une fois votre compte rétabli, vous pourrez à nouveau faire des offres.',
        title: 'Compte de paiement obligatoire :',
      },
      stripeAccountConnectedBanner: {
        accountIsConnected: 'Votre compte Stripe est connecté !',
        readyToAcceptPayments: 'Vous pouvez désormais recevoir des paiements !',
      },
    },
  },
  backgroundCheckNotApprovedBanner: {
    text: "Malheureusement, votre candidature au Marketplace ne peut pas être approuvée, comme indiqué dans notre contrat d'utilisation.",
    title: 'La vérification de vos antécédents judiciaires a échoué.',
  },
  badgeItems: {
    backgroundText: 'Vos clients sauront que vous êtes digne de confiance !',
    backgroundTitle: 'Antécédents Judiciaires',
    bondingText: 'Vos clients seront informés de votre caution !',
    bondingTitle: 'Caution',
    liabilityText: "Vos clients sont protégés par l'assurance en cas de dommages.",
    liabilityTitle: 'Assurance responsabilité civile',
    licenseText: 'Vos clients verront que vous avez une licence.',
    licenseTitle: 'Licence',
  },
  bidding: {
    missingRequirements: {
      mandatoryMarketplaceRequirementsBackgroundCheck: 'Vérification des antécédents judiciaires',
      mandatoryMarketplaceRequirementsBannerText:
        'Pour faire des offres sur les nouvelles opportunités du Marketplace, vous devez compléter les éléments suivants : {{requirements}}.',
      mandatoryMarketplaceRequirementsBannerTitle: 'Avant de faire une offre',
      mandatoryMarketplaceRequirementsPayoutAccount: 'Compte de paiement Stripe',
      mandatoryMarketplaceRequirementsPhotoId: "Photos de votre pièce d'identité",
      mandatoryMarketplaceRequirementsWelcomeCall: 'Appel de Bienvenue',
    },
  },
  welcomeCallModal: {
    bestPractices: 'Les bonnes pratiques pour trouver de nouveaux clients',
    completingProject: 'Terminer votre première mission',
    howBiddingWorks: 'Comment faire des offres',
    inABriefCall:
      "Lors d'un court appel avec l'un(e) de nos gestionnaires de compte, vous obtiendrez les outils nécessaires pour réussir sur Zelmo :",
    receivingPayments: 'Recevoir des paiements',
    retainingCustomers: 'Fidéliser vos clients',
    whatsThisCallFor: 'À quoi sert cet appel ?',
    workingWithATeam: "Travailler avec une équipe d'entretien",
    suspension: {
      callWithManager: 'Appel avec votre gestionnaire de compte',
      congrats: 'Félicitations !',
      congratsMessage:
        'Vous avez eu votre appel avec votre gestionnaire de compte et pouvez à nouveau faire des offres. Merci de nous avoir consacré du temps !',
      dontShowAgain: 'Ne plus afficher ce message',
      dontWorry: "Pas d'inquiétude ! Lors d'un court appel, votre gestionnaire de compte vous aidera à :",
      pickTime:
        'Choisissez un horaire pour un appel avec votre gestionnaire de compte et obtenez les outils nécessaires pour réussir sur Zelmo.',
      scheduled: 'Votre appel est programmé le {{date}} à {{time}}. Nous vous appellerons au {{phone_number}}.',
      scheduledCall: 'Votre appel est programmé le {{date}}, {{time}}.',
      scheduleWithManager: 'Programmer un appel avec votre gestionnaire de compte',
      titlePage: 'Programmez votre appel',
      whatsThisCallFor: 'À quoi sert cet appel ?',
      items: {
        '1': 'Comprendre les règles des tchats de notre Marketplace.',
        '2': 'Tirer le meilleur parti de notre Marketplace.',
        '3': 'En savoir plus sur Zelmo et sur notre aide pour atteindre vos objectifs.',
      },
      missed: {
        buttonTitle: 'Reprogrammer mon appel',
        description:
          "Vous avez manqué votre appel ! Pas de souci, vous pouvez en programmer un autre. Pour rappel, vous n'aurez pas accès aux nouveaux clients tant que cet appel n'aura pas eu lieu.",
        title: 'Appel avec votre gestionnaire de compte',
      },
      needSchedule: {
        buttonTitle: 'Programmer mon appel',
        description:
          'En raison de récentes infractions dans le tchat, vous devez programmer un court appel avec votre gestionnaire de compte, qui vous aidera à mieux utiliser notre plateforme. En attendant, votre accès aux nouveaux clients est suspendu.',
        title: 'Appel avec votre gestionnaire de compte',
      },
    },
  },
  marketplaceProfile: {
    badgeDateFormat: 'DD MMM YYYY',
    changesNeedToBeApproved: 'Les modifications de votre profil doivent être approuvées par notre équipe.',
    dateFormat: 'DD MMM',
    doneOn: 'Réalisée le : {{date}}',
    headerTitle: 'Profil du Marketplace',
    howCanImprove: "Comment m'améliorer",
    joined: 'Inscription',
    learnMore: 'En savoir plus',
    thisIsHowCustomers:
      'Voici comment vos clients verront vos informations publiques. Vous allez être redirigé(e) vers notre site Internet.',
    today: "Aujourd'hui",
    viewMyProfile: 'Voir mon profil',
    viewMyPublicProfile: 'Voir mon profil public',
    whatItMeans: 'Ce que cela signifie',
    settings: {
      addLocationButton: 'Ajouter un lieu',
      changesInfoNote: 'Notre équipe examine vos modifications avant que les clients ne puissent les voir.',
      errorMessageToRequest: 'Vous devez modifier votre profil avant de pouvoir envoyer des modifications',
      ifMultipleLocations: "Si vous travaillez dans plusieurs lieux, vous pouvez en ajouter jusqu'à 3 ci-dessous.",
      pendingChangeInfo: "Cette modification est en attente d'approbation.",
      pendingChangePill: 'En attente',
      title: 'Modifier le profil',
      editServiceAreaModal: {
        errorMessage:
          "En raison de modifications récentes de votre secteur géographique, il n'est pas possible de le modifier pour le moment. Réessayez dans {{time_left}}.",
        successMessage: 'Votre secteur géographique a bien été mis à jour !',
        text: "Vos opportunités en attente seront perdues après l'enregistrement. Vous ne pourrez modifier à nouveau votre secteur géographique que dans un mois.",
        title: 'Êtes-vous sûr(e) de vouloir modifier votre secteur géographique ?',
      },
      requestedChangesModal: {
        body1: 'Vous avez demandé à modifier les sections suivantes : ',
        body2: 'Notre équipe les examinera sous peu.',
      },
      serviceArea: {
        infoTip: "Après avoir modifié votre secteur géographique, vous ne pourrez le modifier à nouveau qu'au bout de 30 jours.",
        successMessage: 'Votre secteur géographique a bien été mis à jour !',
      },
      supportedFormats: {
        info: 'Formats de photo acceptés : JPG, PNG.',
      },
    },
    tips: {
      gotIt: 'Compris !',
      badges: {
        text: 'Les Distinctions montrent à vos clients que vous êtes un(e) professionnel(le). Vous pouvez en obtenir de nouvelles et voir quand elles expirent.',
        title: 'Distinctions',
      },
      myAccessLevel: {
        text: 'Cette carte résume votre accès aux nouveaux clients. Les principaux facteurs sont les clients fidélisés, le temps de réponse et les évaluations.',
        title: "Mon Niveau d'Accès",
      },
      photoAndDescription: {
        text: "Voici ce que voient vos clients lorsqu'ils reçoivent vos offres. N'oubliez pas de mettre en avant votre expérience dans l'entretien de locations de vacances",
        title: 'Photo et présentation',
      },
      reviews: {
        text: 'Les évaluations comptent beaucoup pour vos futurs clients, car elles donnent de vrais avis sur votre travail. Faites du bon travail !',
        title: 'Évaluations',
      },
    },
    levels: {
      betterAccess: {
        howCanImprove: 'Améliorez les facteurs ci-dessous pour obtenir un accès privilégié aux nouveaux clients.',
        name: 'Meilleur accès',
        whatItMeans:
          "Je deviens Super Agent(e), j'ai accès aux Offres Immédiates et je reçois la plupart des opportunités des nouveaux clients de ma région.",
      },
      limitedAccess: {
        howCanImprove: 'Améliorez les facteurs ci-dessous pour obtenir un accès standard aux nouveaux clients.',
        name: 'Accès limité',
        whatItMeans: "Je reçois moins d'opportunités des nouveaux clients de ma région.",
      },
      noAccess: {
        howCanImprove: 'Remplissez les conditions obligatoires avant de faire des offres sur les nouvelles opportunités du Marketplace.',
        name: 'Aucun accès',
        whatItMeans: 'Je ne reçois aucune opportunité des clients du Marketplace.',
      },
      preferredAccess: {
        howCanImprove:
          "Je suis Super Agent(e), j'ai accès aux Offres Immédiates et je reçois toutes les opportunités des nouveaux clients de ma région.",
        name: 'Accès privilégié',
        whatItMeans: 'Je reçois toutes les opportunités des nouveaux clients de ma région.',
      },
      standardAccess: {
        howCanImprove: 'Améliorez les facteurs ci-dessous pour obtenir un meilleur accès aux nouveaux clients.',
        name: 'Accès standard',
        whatItMeans: 'Je reçois certaines opportunités des nouveaux clients de ma région.',
      },
      standardAccessWithInstantBidsEnabled: {
        howCanImprove: 'Améliorez les facteurs ci-dessous pour obtenir un meilleur accès aux nouveaux clients.',
        modalTitle: 'Accès standard avec Offres Immédiates',
        name: 'Accès standard',
        tooltip: "Les Offres Immédiates sont réservées aux agents d'entretien qui ont réalisé plus de 10 missions.",
        whatItMeans: "J'ai accès aux Offres Immédiates et je reçois certaines opportunités des nouveaux clients de ma région.",
      },
    },
    profileScreen: {
      accessLevelCard: {
        subtitle: "(D'après les facteurs ci-dessous des 30 derniers jours)",
        title: "Mon Niveau d'Accès aux nouveaux clients",
      },
      badgesCard: {
        checkStatus: 'Voir le statut',
        expirationDate: "Date d'expiration :",
        getBadgeButton: 'Obtenir cette Distinction',
        pendingReview: "En cours d'examen",
        rejectedFiles: 'Fichiers refusés',
        renewButton: 'Renouveler cette Distinction',
        text: "Démarquez-vous et augmentez vos chances de remporter des offres grâce à des Distinctions spéciales. Elles montrent que vous êtes un(e) vrai(e) professionnel(le) à qui l'on peut faire confiance !",
        title: 'Distinctions',
        waitingForPersonalInformation: "En attente d'informations personnelles",
      },
      covid19Course: {
        text: 'Vos clients voient que vous savez travailler en toute sécurité.',
        title: 'Formation COVID-19',
      },
      covidCard: {
        buttonReviewCourse: 'Revoir la Formation',
        buttonTakeCourse: 'Suivre la Formation',
        buttonTakeQuiz: 'Répondre au questionnaire',
        text: "Vous devez suivre la Formation de Sensibilisation à la Sécurité relative à la COVID-19. Elle dure 5 minutes et vous aide à vous protéger, vous et vos clients. Obtenez la Distinction « Formation COVID-19 » et montrez à vos clients que vous prenez l'entretien au sérieux en suivant ces consignes pour limiter la propagation du coronavirus.",
        title: 'Formation de Sensibilisation à la Sécurité relative à la COVID-19',
      },
      currentLevelCard: {
        nextUpdate: 'Prochaine mise à jour',
        title: 'Niveau actuel',
      },
      customersRetainedCard: {
        modalHeaderTitle: 'Clients fidélisés',
        modalText:
          "Restez au courant des nouvelles propositions de mission grâce aux notifications de votre application. Dès que vos clients ont besoin d'un entretien, vous recevez une proposition de mission. Si vous êtes disponible à la date et à l'heure prévues, acceptez-la et elle s'affichera dans votre planning. Si vous ne recevez aucune proposition après votre mise en relation, contactez votre client(e) par tchat et demandez-lui de créer une mission pour lui montrer vos compétences. Vous pouvez aussi trouver de nouveaux clients en faisant des offres sur les opportunités du Marketplace. Découvrez davantage de conseils et astuces sur notre blog : <a href='{{article}}'>Continuez à travailler pour vos clients actuels.</a>",
        modalTitle: 'Continuez à travailler pour vos clients actuels.',
        tagText: 'Impact élevé',
        text: "C'est le nombre de clients du Marketplace pour lesquels vous avez travaillé ces 30 derniers jours. Ce facteur a un impact élevé sur votre niveau d'accès : fidélisez autant de clients que possible.",
      },
      profileEditAlert: {
        cancel: 'Annuler',
        confirm: 'Oui, je veux modifier mon profil',
        text: 'Vos modifications devront être examinées et approuvées par notre équipe.',
        title: 'Souhaitez-vous modifier votre profil ?',
      },
      responseTimeCard: {
        modalHeaderTitle: 'Temps de réponse',
        modalText:
          "Personne n'aime attendre. Répondez vite aux opportunités du Marketplace des nouveaux clients et aux propositions de mission de vos clients actuels. Si vous n'êtes pas disponible, il est important de refuser l'opportunité ou la mission pour en informer le/la client(e). Répondre trop tard ou ne pas répondre du tout nuit à votre statut. Découvrez davantage de conseils et astuces sur notre blog : <a href='{{article}}'>Ne faites pas attendre vos clients.</a>",
        modalTitle: 'Ne faites pas attendre vos clients.',
        tagText: 'Impact moyen',
        text: "C'est le temps moyen que vous mettez à répondre aux nouvelles opportunités du Marketplace et aux propositions de mission (offre/acceptation ou refus).",
      },
      reviewsCard: {
        modalHeaderTitle: 'Évaluations',
        modalText:
          "Soyez toujours à l'heure, vérifiez les détails de la mission et suivez la liste de tâches s'il y en a une. Faites un excellent travail et n'oubliez pas de cliquer sur « Terminer » à la fin. Découvrez davantage de conseils et astuces sur notre blog : <a href='{{article}}'>Comment améliorer la satisfaction de mes clients.</a>",
        modalTitle: 'Comment améliorer la satisfaction de mes clients.',
        tagText: 'Impact moyen',
        text: "Il s'agit des notes et avis envoyés par les clients du Marketplace pour lesquels vous avez travaillé depuis votre inscription à Zelmo.",
      },
      superCleaner: {
        text: "Les Super Agents fidélisent leurs clients, répondent vite et reçoivent d'excellentes évaluations. Vous obtenez ainsi un meilleur accès aux nouveaux clients, qui voient cette mention sur votre profil.",
        title: 'Super Agent(e)',
      },
    },
    tour: {
      accessLevel: {
        footerButton: 'Suivant : Améliorer mes performances',
        text: "Votre niveau d'accès reflète vos performances sur Zelmo. <b>Plus vous travaillez sur notre plateforme, plus votre niveau d'accès est élevé</b>.\n\nLorsque votre niveau augmente, vous bénéficiez d'un <b>meilleur accès aux nouveaux clients</b>, vous obtenez des Distinctions comme « Super Agent(e) » et <b>vous êtes mieux placé(e) dans les recherches</b>.\n\nAvec un accès plus élevé, vos offres ont plus de chances d'être vues et acceptées par les clients : vous gagnez plus, plus vite.",
        title: "Mon Niveau d'Accès",
      },
      improving: {
        footerButton: 'Voir mon nouveau profil',
        text: "Votre niveau d'accès dépend de plusieurs facteurs. Il augmente lorsque vous <b>fidélisez vos clients</b>, c'est-à-dire que vous continuez à travailler pour eux au fil du temps. Il faut aussi <b>répondre vite aux opportunités et aux missions</b> (même pour les refuser !) et recevoir <b>d'excellentes notes et évaluations</b> de vos clients.\n\nDécouvrez les outils pour développer votre activité dans votre nouveau Profil du Marketplace !",
        title: 'Améliorer mes performances',
      },
      introduction: {
        footerButton: "Suivant : Niveau d'Accès",
        text: "Nous avons mis à jour le Profil du Marketplace de Zelmo pour vous donner de <b>meilleurs outils de suivi de vos performances</b> sur la plateforme. Vous voyez désormais les <b>activités qui influencent votre statut</b>, et donc votre accès aux nouveaux clients.\n\nÀ chaque étape, vous recevrez <b>des conseils de notre équipe d'experts</b> pour passer au niveau supérieur et <b>développer votre activité d'entretien</b>.",
        title: 'Découvrez le nouveau Profil du Marketplace',
      },
    },
  },
  cleanerPortfolioSection: {
    description:
      "Obtenez plus de clients en affichant des photos qui mettent en valeur vos compétences d'entretien de locations de vacances. Transmettre jusqu'à 6 photos. Assurez-vous qu'elles respectent <a href='link'>nos conditions à respecter</a>.",
    descriptionShort:
      "Obtenez plus de clients en affichant des photos qui mettent en valeur vos compétences d'entretien de locations de vacances.",
    title: 'Photos de mon travail',
    addSinglePhoto: {
      title: 'Ajouter une photo',
    },
    approvedPhotos: {
      deleteForMore: "Nombre maximal de photos atteint. Pour en ajouter, veuillez d'abord en supprimer une.",
      infoText: 'Visibles par les clients potentiels',
      title: 'Photos approuvées',
      uploadLimit: "Nombre maximal de photos atteint. Votre profil peut contenir jusqu'à 6 photos.",
    },
    pendingReview: {
      infoText: 'Envoyez vos modifications afin que notre équipe les examine',
      title: 'Photos à examiner',
      uploadLimit: "Nombre maximal de photos atteint. Vous pouvez ajouter jusqu'à 6 photos.",
    },
    addPhotosGeneric: {
      description: {
        one: 'Ajoutez une photo du logement après votre passage. Utilisez les commandes pour la faire pivoter si besoin.',
        other:
          'Ajoutez {{count}} photos du logement avant et après votre passage. Utilisez les commandes pour les faire pivoter si besoin.',
        zero: 'Ajoutez {{count}} photos du logement avant et après votre passage. Utilisez les commandes pour les faire pivoter si besoin.',
      },
    },
  },
  removePhotoConfirmation: {
    description:
      "Si vous supprimez cette photo, elle ne s'affichera plus sur votre profil du Marketplace. Vous pourrez l'ajouter à nouveau plus tard, après approbation de notre équipe.",
    title: 'Êtes-vous sûr(e) de vouloir supprimer cette photo de votre profil ?',
  },
  removePhotoModal: {
    description: 'Êtes-vous sûr(e) de vouloir supprimer cette photo ?',
    title: 'Supprimer la photo',
  },
  uploadBeforeAfterPicturesModal: {
    after: 'Après',
    before: 'Avant',
    description: 'Montrez en 2 photos le logement avant et après votre passage.',
    title: 'Photos avant/après',
  },
  uploadPhotoWarningModal: {
    acceptedPictures: "Montre votre expérience dans l'entretien",
    infoBanner: "N'ajoutez que des photos de votre propre travail.",
    subtitle: 'Les photos qui ne respectent pas nos consignes seront refusées.',
    title: 'Nous examinons les photos de votre travail',
    unacceptedPictures: 'Montre des coordonnées',
  },
  profileScreen: {
    afterFinishing: 'Une fois vos missions terminées, vos hôtes laisseront leurs commentaires ici.',
    badges: 'Distinctions',
    changePhoto: 'Changer la photo',
    changesRequested:
      "Nous avons bien reçu votre demande de mise à jour : %{fields}. Notre équipe l'examinera et, une fois approuvées, les modifications s'afficheront sur votre profil.",
    chooseLanguage: 'Choisissez une langue',
    cleanerSince: "Agent(e) d'entretien depuis",
    completedProjects: 'Missions réalisées',
    dateFormat: 'MMM YYYY',
    editProfile: 'Modifier le profil',
    filtersDidntMatch: 'Aucune évaluation ne correspond à vos filtres.',
    getMoreBadges: 'Obtenir plus de Distinctions',
    getThisBadge: 'Obtenir cette Distinction',
    loadMoreReviews: 'Afficher plus',
    noReviews: "Vous n'avez aucune évaluation.",
    personalInfo: 'Informations personnelles',
    pleaseReview: 'Veuillez les modifier et réessayer.',
    profileUpdated: 'Votre profil a bien été mis à jour !',
    rating: 'Note',
    review: 'Évaluation',
    reviews: 'Évaluations',
  },
};
