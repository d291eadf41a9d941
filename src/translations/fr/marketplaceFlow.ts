/*
 * Holds the French wording for the marketplace screens, from browsing opportunities and bidding
 * through requirements, rejection and empty states, as one constant object with no logic.
 * Everything sits under a single top-level key, so a text is reached by its path of nested keys,
 * such as bidding, then priceErrors, then required. Some groups hold plain sentences, others hold
 * one/other/zero variants of the same phrase, and the requirement texts are nested by requirement
 * and then by state. Sentences leave gaps for runtime values as named placeholders, so keys and
 * placeholder names are fixed identifiers while the French around them can be reworded.
 */
import type { Texts } from '../texts';

/**
 * Keep placeholder names and their style intact: counts use %{count}, other values use double
 * braces such as {{minPrice}}. With count 3, the other form of pendingBids reads "3 offres en
 * attente", while its one form has the 1 written in. In pricePer, one means per hour and other or
 * zero per job, so those forms are not interchangeable; in rejectModal, other is a rejection
 * reason, not a plural. Under onlyOneMissing, the rejected background_check and pending photo_id
 * states carry no buttonLabel. Descriptions there contain <b> tags, and text2 and text3 end in a
 * space because the sentence continues in the next key.
 */
export const marketplaceFlow: Texts = {
  marketplaceFlow: {
    acceptedBids: 'Offres acceptées',
    applicationTab: 'Candidature',
    bid: 'Offre',
    customerNoLongerAvailable: "Ce client n'est plus disponible",
    dateFormat: 'dddd D MMM',
    host: 'Hôte',
    hour: 'heure',
    howTheMarketplaceWorks: 'Comment fonctionne le Marketplace de Zelmo',
    joinToBid: 'Rejoignez notre Marketplace pour faire des offres',
    noPendingOffers: "Vous n'avez aucune opportunité en attente.",
    offer: 'Opportunité',
    offersAndBids: 'Opportunités & Offres',
    offersTab: 'Opportunités',
    ohHello: 'Oh, bonjour !',
    project: 'forfait',
    reject: 'Refuser',
    requested: 'Demandé',
    sendMessageToHost: "Envoyer un message à l'hôte",
    waitingResponse: 'En attente de réponse',
    whyInvitingYourExistingCustomers: 'Pourquoi inviter vos clients actuels',
    abreviations: {
      day: 'j',
      hour: 'h',
      minute: 'min.',
      second: 's',
    },
    application: {
      applyNow: 'Poser ma candidature',
      matchNewCustomers:
        "Zelmo peut vous mettre en relation avec de nouveaux clients. Posez votre candidature dès aujourd'hui, car les places sont limitées dans chaque ville.",
      smallFee: "Nous ne prélevons qu'une petite commission de 5% par mission.",
      brindlecoveMarketplace: 'Marketplace de Zelmo',
    },
    bathroom: {
      one: 'salle de bain',
      other: 'salles de bains',
      zero: 'salles de bains',
    },
    bedroom: {
      one: 'chambre',
      other: 'chambres',
      zero: 'chambre',
    },
    bidding: {
      addAMessage:
        "Ajoutez un message pour rendre votre offre plus attrayante. Les offres accompagnées d'un message ont 47% de chances en plus d'être acceptées.",
      adjustBid: "Modifier l'offre",
      areYouSureCancel:
        "Êtes-vous sûr(e) de vouloir annuler votre offre ?\n\nCette action est irréversible : vous ne pourrez plus faire d'offre pour cette opportunité ni discuter avec ce/cette client(e) potentiel(le).",
      areYouSureReject:
        "Êtes-vous sûr(e) de vouloir refuser cette opportunité ?\n\nCette action est irréversible : vous ne pourrez plus faire d'offre pour cette opportunité.",
      basedOn: "D'après les offres retenues pour des opportunités similaires dans ce secteur.",
      basedOnNumberOfProjects: "D'après le nombre de missions par mois estimé par l'hôte.",
      bidding: 'Faire une offre',
      bidNow: 'Faire une offre',
      bidSuccess: 'Votre offre a été envoyée !',
      cancelBid: "Annuler l'offre",
      canceledSuccessfully: 'Votre offre a bien été annulée !',
      doNotIncludePhone:
        "N'indiquez pas de numéro de téléphone, d'e-mail, de nom de famille ni de nom d'entreprise. Tous les messages sont examinés par notre équipe.",
      enterYourBidToSee: 'Saisissez votre offre pour voir la valeur estimée de cette opportunité',
      feeTooltip: 'La commission de 5% comprend déjà les frais de traitement du paiement.',
      flatRate: 'Montant forfaitaire',
      hourlyRate: 'Taux horaire',
      iBid: 'Je propose',
      introduceYourself: "Présentez-vous à l'hôte",
      iReceive: 'Je reçois',
      leaveMessageToCustomer: 'Laissez un message à votre hôte',
      message: 'Message',
      messageToCustomer: "Message à l'hôte",
      nextStepMessageToHostButton: "Suivant : Message à l'hôte",
      okOpenInBrowser: 'Ouvrir dans mon navigateur Internet',
      openInBrowserQuestion: 'Ouvrir depuis votre navigateur Internet ?',
      projectWillPay: 'Cette mission vous rapportera',
      reject: 'Refuser',
      rejectedSuccessfully: "L'opportunité a bien été refusée !",
      rejectOffer: 'Refuser cette opportunité',
      revenuePerMonth: 'Revenu par mois',
      saveForFutureBids: 'Enregistrer ce texte pour mes prochaines offres',
      sendBid: "Envoyer l'offre",
      suggestedBid: 'Offre suggérée',
      suggestedBidEstimations: 'Montant suggéré pour votre offre : entre {{bidMin}}{{currency}} et {{bidMax}}{{currency}} par mission.',
      congratsModal: {
        description: 'Votre offre a été envoyée. Nous vous informerons de la réponse du client.',
        title: 'Félicitations !',
      },
      fixStripe: {
        contactStripe:
          'Veuillez contacter Stripe directement pour activer les paiements sur votre compte. Une fois votre compte rétabli, vous pourrez à nouveau faire des offres.',
        detectedPaymentsDisabled: 'Nous avons constaté que les paiements ont été désactivés sur votre compte Stripe.',
        detectedPaymentsDisabled1: 'Nous avons constaté que les paiements ont été désactivés sur votre compte Stripe.',
        detectedPaymentsDisabled2: 'Veuillez contacter Stripe directement pour activer les paiements sur votre compte :',
        detectedPaymentsDisabled3: 'Une fois votre compte rétabli, vous pourrez à nouveau faire des offres.',
        stripeLink: 'https://support.stripe.com/contact',
      },
      lostBidTips: {
        adjustYourPrice: 'Ajustez votre tarif.',
        bidFaster: 'Faites vos offres plus vite.',
        byWorking: 'en travaillant avec vos clients actuels sur Zelmo.',
        compare: "Comparez votre offre à l'offre retenue et ajustez-la si besoin.",
        customersPrefer: "Les clients préfèrent les agents d'entretien assurés et en règle.",
        getBadges: 'Obtenez des Distinctions',
        increaseProjectsCompleted: 'Augmentez votre nombre de missions réalisées',
        inviteCustomers: 'Invitez vos clients actuels',
        makeSurePush: 'Activez les notifications Push sur votre téléphone pour faire vos offres plus tôt.',
        noFeesCharged: 'Aucun frais pour les missions de vos clients actuels.',
        title: 'Conseils pour obtenir plus de travail',
      },
      missingRequirements: {
        background_check: 'Vérification des Antécédents Judiciaires',
        covid_course_quiz: 'Questionnaire relatif à la COVID-19',
        mandatoryMarketplaceRequirements: 'Conditions obligatoires du Marketplace',
        mandatoryRequirementsPending: 'Conditions obligatoires à remplir',
        photo_id: "Photos de votre pièce d'identité",
        toBidOnOffers:
          'Pour faire des offres sur les nouvelles opportunités du Marketplace, vous devez compléter les éléments suivants : {{requirements}}.',
        viewDetails: 'Voir les détails',
        welcome_call: 'Appel de Bienvenue',
        youFinishedAllRequirements: 'Vous avez rempli toutes les conditions obligatoires. Vous pouvez à nouveau faire des offres.',
        onlyOneMissing: {
          background_check: {
            expired: {
              buttonLabel: 'Obtenir une Distinction de vérification',
              description:
                '<b>Vérification des antécédents judiciaires arrivée à expiration :</b> Veuillez soumettre une nouvelle demande de vérification de vos antécédents judiciaires avant de pouvoir faire des offres sur les nouvelles opportunités du Marketplace.',
            },
            initial_state: {
              buttonLabel: 'Obtenir une Distinction de vérification',
              description:
                '<b>Vérification des antécédents judiciaires obligatoire :</b> Veuillez faire vérifier vos antécédents judiciaires avant de pouvoir faire des offres sur les nouvelles opportunités du Marketplace.',
            },
            pending: {
              buttonLabel: 'Voir la Distinction de vérification',
              description:
                "<b>Vérification de vos antécédents judiciaires en attente :</b> Votre demande expirera le {{expiration_date}}. <b>Veuillez vérifier votre boîte mail</b>. Vous devriez avoir reçu <b>un e-mail de la part de l'organisme « Accurate Background ».</b> Veuillez cliquer sur le lien contenu dans cet e-mail et renseigner les informations requises sur leur site Internet.",
            },
            purchase_expired: {
              buttonLabel: 'Obtenir ma Distinction',
              description:
                "<b>Vérification des Antécédents Judiciaires :</b> Vous n'avez pas fourni vos informations personnelles avant la date d'expiration de votre demande de vérification des antécédents judiciaires, le {{expiration_date}}.",
            },
            rejected: {
              description:
                '<b>La Vérification de vos Antécédents Judiciaires a échoué.</b> Nos équipes ont étudié votre profil et nous ne sommes malheureusement pas en mesure de vous accepter sur notre Marketplace.',
            },
            renew: {
              buttonLabel: 'Renouveler ma Distinction de vérification',
              description:
                '<b>Vérification des Antécédents Judiciaires Obligatoire :</b> Votre Distinction expirera le {{expiration_date}}. Vous devrez renouveler la vérification de vos antécédents judiciaires à compter de cette date pour continuer à faire des offres sur le Marketplace.',
            },
          },
          covid_course_quiz: {
            initial_state: {
              buttonLabel: 'Répondre au questionnaire',
              description:
                '<b>Quiz obligatoire relatif à la COVID-19 :</b> Veuillez passer le Quiz de la Formation de Sensibilisation à la Sécurité relative à la COVID-19 avant de pouvoir faire des offres sur les nouvelles opportunités du Marketplace. Cela vous prendra 10 minutes et vous aidera, vos clients et vous-même, à travailler en toute sécurité.',
            },
          },
          payment_account: {
            initial_state: {
              buttonLabel: 'Contacter Stripe',
              description:
                '<b>Compte de paiement obligatoire :</b> Les paiements ont été désactivés sur votre compte Stripe. Veuillez contacter Stripe afin de ré-autoriser les paiements sur votre compte. Une fois ce problème réglé, vous pourrez à nouveau faire des offres.',
            },
          },
          photo_id: {
            initial_state: {
              buttonLabel: "Ajouter ma pièce d'identité",
              description:
                "<b>Pièce d'Identité Obligatoire :</b> Veuillez nous transmettre une photo de votre pièce d'identité. Vous ne pourrez pas faire d'offre sur les nouvelles opportunités du Marketplace avant de nous avoir fourni une pièce d'identité.",
            },
            pending: {
              description:
                "<b>Photos obligatoires de votre pièce d'identité :</b> Vous pouvez continuer à faire des offres sur les opportunités du Marketplace pendant que nos équipes vérifient votre pièce d'identité. Nous reprendrons contact avec vous sous peu.",
            },
            rejected: {
              buttonLabel: "Vérifier ma pièce d'identité",
              description:
                "<b>Pièce d'Identité Obligatoire :</b> Votre pièce d'identité n'a pas été approuvée par nos équipes. Veuillez nous transmettre une pièce d'identité valide. Vous ne pourrez pas faire d'offre sur les opportunités du Marketplace avant de nous avoir fourni une pièce d'identité.",
            },
          },
          welcome_call: {
            initial_state: {
              buttonLabel: 'Programmer mon appel',
              description:
                '<b>Appel de Bienvenue Obligatoire :</b> Veuillez programmer votre Appel de Bienvenue avant de pouvoir faire des offres sur les nouvelles opportunités du Marketplace.',
            },
            missed: {
              buttonLabel: 'Reprogrammer mon appel',
              description:
                '<b>Appel de Bienvenue Obligatoire :</b> Vous avez manqué votre Appel de Bienvenue. Veuillez en re-programmer un. Vous ne pourrez pas faire d’offre sur les nouvelles opportunités du Marketplace avant que cet appel ne soit passé.',
            },
            pending: {
              buttonLabel: 'Reprogrammer mon appel',
              description:
                '<b>Appel de Bienvenue Obligatoire :</b> Votre Appel de Bienvenue est prévu pour le {{expiration_date}} à {{time}}. Veuillez utiliser le lien Google Meet fourni pour y participer !',
            },
            scheduled: {
              buttonLabel: 'Reprogrammer mon appel',
              description:
                '<b>Appel de Bienvenue Obligatoire :</b> Votre Appel de Bienvenue est prévu pour le {{expiration_date}} à {{time}}. Veuillez utiliser le lien Google Meet fourni pour y participer !',
            },
          },
        },
      },
      priceErrors: {
        invalid: 'Tarif non valide.',
        lowerThanMinimum: 'Le tarif ne peut pas être inférieur à {{minPrice}}{{currency}}.',
        required: 'Tarif obligatoire.',
        sameAsCurrent: "C'est déjà votre tarif actuel pour ce logement",
      },
      pricePer: {
        one: 'Tarif (obligatoire) par heure',
        other: 'Tarif (obligatoire) par mission',
        zero: 'Tarif (obligatoire) par mission',
      },
      tips: {
        badges: {
          description: "Les Distinctions montrent à vos clients qu'ils peuvent vous confier leur logement.",
          getYourBadges: 'Obtenez vos Distinctions maintenant !',
          title: "Les agents d'entretien avec des Distinctions remportent plus d'offres, à des tarifs plus élevés.",
        },
        completedProjects: {
          inviteYourCustomers: 'Invitez vos clients',
          text1: 'Augmentez votre nombre de missions réalisées',
          text2: 'en travaillant avec vos clients actuels sur Zelmo. ',
          text3: 'Aucun frais. ',
          text4: 'pour les missions de vos clients actuels.',
          title: "Les agents d'entretien qui ont réalisé plus de missions remportent plus d'offres.",
        },
      },
      uploadId: {
        description:
          "Depuis le 15 novembre 2018, seuls les agents d'entretien dont l'identité est vérifiée peuvent faire de nouvelles offres. Ajoutez votre pièce d'identité en moins de 30 secondes et continuez à faire des offres pendant que nous vérifions vos documents.",
      },
    },
    bidSent: {
      event1: 'Le/la client(e) reçoit votre offre.',
      event2: "Il/elle a 48 heures pour l'accepter.",
      event3: 'Il/elle peut vous envoyer un message en cas de questions.',
      event4: 'Nous vous informons dès que votre offre est acceptée.',
      event5: 'Vous commencez à recevoir les propositions de mission de votre client(e).',
      event6: 'Une fois votre offre acceptée, tous les paiements doivent passer par Zelmo.',
      whatsNext: 'Et ensuite ?',
      yourBidWasSent: 'Votre offre a été envoyée !',
    },
    details: {
      acceptedBid: 'Offre acceptée',
      bidDetails: "Détails de l'offre",
      bidFor: 'Offre pour {{name}}',
      customerHas48H: "Le/la client(e) a 48 heures pour accepter l'offre avant qu'elle n'expire",
      customerSince: 'Client(e) depuis : {{date}}',
      description: 'Description',
      estimatedProjectTime: 'Durée estimée de la mission :',
      expiredBid: 'Offre expirée',
      frequency: 'Fréquence : {{times}} par mois',
      iReceive: 'Je reçois',
      isNowYourCustomer: '{{name}} fait désormais partie de vos clients. Retrouvez-le/la dans',
      joinOurMarketplace: 'Rejoignez notre Marketplace',
      laundry: 'Linge :',
      location: 'Lieu :',
      lostBid: 'Offre perdue',
      myBid: 'Mon offre',
      myCustomers: 'Mes clients',
      myMessageToTheCustomer: 'Mon message au client',
      newCustomerIn: 'Nouveau client à {{address}}',
      newOffer: 'Nouvelle opportunité',
      noBadges: 'Aucune Distinction',
      notesFromCustomer: 'Commentaires du client :',
      notProvided: "Non fourni par l'hôte",
      notRequired: "Vous n'avez pas à laver ni à sécher les draps et les serviettes",
      offerDetails: "Détails de l'opportunité",
      projectsCompleted: 'Missions réalisées',
      provided: "Fourni par l'hôte",
      required: 'Vous devez laver et sécher les draps et les serviettes',
      since: 'Depuis',
      supplies: 'Produits :',
      timeToBid: "Délai de l'offre",
      unitSize: 'Taille du logement',
      winningBid: 'Offre retenue :',
      youDontHaveAnyBadges: "Vous n'avez aucune Distinction.",
      status: {
        accepted: 'Acceptée',
        expired: 'Expirée',
        lost: 'Perdue',
      },
    },
    distance: {
      one: 'mile de distance',
      other: 'miles de distance',
      zero: 'miles de distance',
    },
    distanceKm: {
      one: 'km de distance',
      other: 'kms de distance',
      zero: 'km de distance',
    },
    distanceMiles: {
      one: 'mile de distance',
      other: 'miles de distance',
      zero: 'mile de distance',
    },
    firstUse: {
      didYouKnow: 'saviez-vous que Zelmo peut vous présenter de nouveaux clients ?',
      hey: 'Bonjour,',
    },
    hourToken: {
      one: 'heure',
      other: 'heures',
      zero: 'heures',
    },
    invitingModal: {
      centralizeScheduling: 'Regroupez toutes vos missions dans un seul planning.',
      freeToWork: 'Travailler avec vos clients actuels est gratuit.',
      moreProjects: "Plus vous réalisez de missions, plus vous remportez d'offres.",
      whyShouldYouInvite: 'Pourquoi inviter vos clients actuels ?',
    },
    joinMarketplaceCard: {
      cleaningProjectsCompleted: "missions d'entretien réalisées",
      cleaningProjectsCount: '+ d’1,2 million',
      growBusiness: "Développez votre activité d'entretien grâce au Marketplace de Zelmo.",
      ourMarketplaceHelpsYou:
        'Notre Marketplace vous aide à trouver de nouveaux propriétaires de locations de vacances dans votre région. Fixez vos propres tarifs et gérez votre planning.',
      propertiesCount: '+ de 50 000',
      vacationRentalProperties: 'logements en location temporaire',
    },
    listingEmptyStates: {
      accepted: {
        hereAreSomeTips: 'Voici quelques conseils pour obtenir plus de travail :',
        title: "Vous n'avez aucune offre acceptée.",
      },
      offersAndBids: {
        description: 'Nous vous informerons dès que nous en recevrons une. En attendant, voici quelques conseils :',
        title: "Il n'y a aucune nouvelle opportunité dans votre région.",
      },
    },
    minuteToken: {
      one: 'minute',
      other: 'minutes',
      zero: 'minutes',
    },
    newOffers: {
      one: '%{count} nouvelle opportunité',
      other: '%{count} nouvelles opportunités',
      zero: '%{count} nouvelle opportunité',
    },
    ongoingOffer: {
      waitingResponse: 'En attente de réponse',
    },
    pendingBids: {
      one: '1 offre en attente',
      other: '%{count} offres en attente',
      zero: '%{count} offre en attente',
    },
    pendingOffer: {
      'new': 'Nouveau',
    },
    projectsPerMonth: {
      one: '1 mission par mois',
      other: '%{count} missions par mois',
      zero: '%{count} missions par mois',
    },
    rejectModal: {
      other: 'Autre',
      busy: "J'ai trop de travail",
      priceLow: 'Le tarif est trop bas',
      selectReason: 'Pourquoi refusez-vous cette opportunité ?',
      tooFar: "C'est trop loin",
    },
    secondToken: {
      one: 'seconde',
      other: 'secondes',
      zero: 'secondes',
    },
    stripeBanner: {
      contactStripe: 'Contacter Stripe',
      onceFixed: 'Une fois votre compte rétabli, vous pourrez à nouveau faire des offres.',
      paymentsDisabled: 'Les paiements ont été désactivés sur votre compte Stripe.',
      pleaseContact: 'Veuillez contacter Stripe directement pour activer les paiements sur votre compte.',
    },
  },
};
