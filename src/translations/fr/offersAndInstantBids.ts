/*
 * Supplies the French wording for making offers on marketplace work: accepted bids, onboarding
 * carousels and tours, sales tax notices, and the setup, pricing and preview of automatic offers.
 * It is a static nested object with no logic, read by key path, with double-brace placeholders
 * left for the caller to fill. Multi-step flows are stored as numbered steps or named sections,
 * and a button label often names the step that follows, so renaming a step's title can also mean
 * changing the button that leads to it. Several strings embed simple HTML tags and line breaks
 * that belong to the message.
 */
import type { Texts } from '../texts';

/**
 * Keep placeholders, tags and href values intact when rewording; the href values are short tokens,
 * not web addresses. In firstAcceptedBidWizard and projectsAvailableScreen, the one form reads
 * hostName but other and zero read hostNames, so the value needed depends on the count. Price
 * ranges take separate currencies for each bound: price 80, priceMax 120 and euros in both give
 * "80 € à 120 €". A distance line with count 12, unit km and price 2 reads "12 km x 2 € chacun".
 * suggestedBidComponent1 ends with a space, which separates it from suggestedBidComponent2 if the
 * two are joined. The benefits text appears both in tour and, split up, in tourBenefits.
 */
export const offersAndInstantBids: Texts = {
  locationNumberVariable: 'Lieu {{number}}',
  responseTimeAffectsAccess: 'Votre temps de réponse a une incidence sur votre accès aux nouveaux clients.',
  acceptedBidSuccess: {
    multipleVersion: {
      paragraph1: "Vous serez informé(e) lorsqu'ils auront des missions pour vous.",
      paragraph2:
        "Nous vous rappelons que vous n'êtes pas autorisé(e) à travailler avec vos clients sans passer par notre plateforme. Si vous contrevenez à cette règle, vous serez retiré(e) du Marketplace et serez susceptible de recevoir une amende d'un montant maximal de {{price}}{{currency}}.",
      title: '{{hostNames}} ont accepté vos offres !',
    },
    singleVersion: {
      paragraph1: "Vous serez informé(e) lorsqu'il/elle aura une mission pour vous.",
      title: '{{hostName}} a accepté votre offre : vous pouvez travailler ensemble !',
    },
  },
  biddingFlowProjectAssist: {
    newOfferTip: 'Lorsque votre offre est acceptée, vous pouvez travailler avec le/la client(e) sur plusieurs missions au fil du temps.',
    myBidTip: {
      step1:
        "Votre tarif s'applique à toutes les missions de ce/cette client(e). Vérifiez qu'il couvre votre temps, vos produits et votre trajet.",
      step2:
        "Montrez ce qui vous rend unique ! Présentez-vous, décrivez vos services et votre expérience dans l'entretien de locations de vacances.",
    },
  },
  firstAcceptedBidWizard: {
    step1: {
      nextCta: 'Suivant : Règles du Marketplace ',
      paragraph1:
        "Si l'hôte a des missions à vous proposer, vous en serez informé(e) afin de les accepter et de les ajouter à votre planning.",
      title: {
        one: 'Votre première offre a été acceptée ! Vous êtes désormais connecté(e) à {{hostName}}.',
        other: 'Vos premières offres ont été acceptées ! Vous êtes désormais connecté(e) à {{hostNames}}.',
        zero: 'Vos premières offres ont été acceptées ! Vous êtes désormais connecté(e) à {{hostNames}}.',
      },
    },
    step2: {
      paragraph1:
        "N'oubliez pas que vous n'êtes pas autorisé(e) à travailler avec vos clients sans passer par notre plateforme. Si vous contrevenez à cette règle, vous serez retiré(e) du Marketplace et serez susceptible de recevoir une amende d'un montant maximal de {{price}}{{currency}}.",
      paragraph2: "Pour en savoir plus, consultez nos <a href='link'>Conditions générales d'utilisation</a>.",
      title: 'Règles du Marketplace',
    },
  },
  marketplaceOffers: {
    marketplaceCarousel: {
      acceptProjects: {
        description:
          "Dès que vos clients ont besoin d'un entretien, vous recevez une proposition de mission. Acceptez toutes celles qui conviennent à votre planning.",
        subtitle: 'Une fois votre offre acceptée, recevez automatiquement des propositions de mission',
        title: 'Acceptez les missions qui conviennent à votre planning',
      },
      applyToMarketplace: {
        description: 'Décrivez votre expérience et le secteur où vous souhaitez travailler pour créer votre Profil du Marketplace.',
        subtitle: "Rejoignez notre Marketplace en quelques minutes. L'inscription à Zelmo est entièrement gratuite !",
        title: 'Posez votre candidature au Marketplace et créez votre profil',
      },
      bidOnWork: {
        description:
          "Consultez les nouvelles opportunités sur notre application mobile. Faites autant d'offres que vous le souhaitez et fixez votre propre tarif !",
        subtitle: 'Soyez informé(e) des nouvelles opportunités et faites vos offres depuis votre téléphone',
        title: 'Faites des offres et fixez vos propres tarifs',
      },
      getPaid: {
        description: "Une fois votre mission d'entretien terminée, le paiement est versé directement sur votre compte bancaire.",
        subtitle: "Soyez à l'heure, faites du bon travail et soyez payé(e)",
        title: 'Soyez payé(e) après chaque mission',
      },
      growYourBusiness: {
        description:
          "Les agents d'entretien du Marketplace de Zelmo ont réalisé des milliers de missions, à leur propre tarif et selon leur planning",
        subtitle: "Trouvez des clients de locations de vacances qui cherchent des agents d'entretien dans votre région",
        title: 'Développez votre activité avec le Marketplace de Zelmo',
      },
    },
    instantBids: {
      instantBid: 'Offre Immédiate',
      notAffect: "Cela n'affectera pas les offres déjà envoyées.",
      card: {
        bidSent: 'Offre envoyée !',
        bidsSentAutomatically: 'Offres envoyées automatiquement',
        buttonEnabled: 'Gérer les Offres Immédiates',
        buttonNotEligible: 'Voir mon profil',
        disabled: 'Désactivé',
        disabledDescription:
          "Vous <b>n'avez pas activé</b> les Offres Immédiates. Les offres déjà envoyées resteront actives à moins que vous ne les annuliez.",
        enabled: 'Activé',
        enabledDescription:
          'Vous <b>avez activé</b> les Offres Immédiates : des offres sont automatiquement envoyées pour vous, suivant les détails que vous avez définis dans vos Paramètres.',
        instantBids: 'Offres Immédiates',
        manageInstantBids: 'Gérer les Offres Immédiates',
        notEligible: 'Non-éligible',
        notEligibleDescription:
          'Il vous faut un Accès standard et 10 missions du Marketplace réalisées pour utiliser les Offres Immédiates.',
        nowEligible: 'Vous pouvez désormais utiliser les Offres Immédiates !',
        saveTemplate: 'Enregistrer le modèle',
        setUpInstantBids: 'Configurer les Offres Immédiates',
      },
      tour: {
        backToMarketplace: 'Retour au Marketplace',
        benefits: {
          buttonText: 'Suivant : Envoi des Offres Immédiates',
          text: "<b>Simplicité</b> : Faites des offres plus vite et à tout moment, sans répondre vous-même à chaque opportunité.\n\n<b>Plus de chances d'obtenir du travail</b> : Les clients verront votre offre tout de suite, ce qui augmente vos chances d'obtenir du travail.\n\n<b>Réputation</b> : Les Offres Immédiates améliorent votre taux de réponse, donc votre réputation, et vous donnent accès plus tôt aux recherches des clients.",
          title: 'Avantages des Offres Immédiates',
        },
        introduction: {
          buttonText: 'Suivant : Avantages des Offres Immédiates',
          text: "« Offres Immédiates » : il s'agit d'une nouvelle fonctionnalité <b>uniquement disponible pour les agents d'entretien les plus performants</b> qui vous permet de <b>faire des offres immédiatement et automatiquement</b> lorsqu'une nouvelle recherche correspondant à vos paramètres est lancée dans votre région.",
          title: 'Découvrez les offres immédiates',
        },
        sendingInstantBids: {
          buttonText: 'Configurer les Offres Immédiates',
          text: "Une fois vos Offres Immédiates configurées, nous <b>enverrons automatiquement une offre pour vous à chaque fois que vous correspondez à une recherche dans votre région</b>. Les Offres Immédiates sont signalées par un éclair violet sur la page des Opportunités du Marketplace. N'hésitez pas à contacter vos clients pour vous présenter et répondre à leurs questions. Une fois vos offres acceptées, consultez la page « Propositions » pour découvrir les missions de vos nouveaux clients.",
          title: 'Envoi des Offres Immédiates',
        },
      },
      tourBenefits: {
        chances: {
          body: "Les clients verront votre offre tout de suite, ce qui augmente vos chances d'obtenir du travail.",
          title: "Plus de chances d'obtenir du travail",
        },
        convenience: {
          body: 'Faites des offres plus vite et à tout moment, sans répondre vous-même à chaque opportunité. ',
          title: 'Simplicité',
        },
        reputation: {
          body: 'Améliorez votre taux de réponse et accédez plus tôt aux recherches des clients.',
          title: 'Réputation',
        },
      },
    },
  },
  offerNotFoundModal: {
    text: "L'opportunité que vous cherchez n'est plus disponible. Revenez plus tard pour en découvrir de nouvelles.",
    title: 'Opportunité introuvable',
  },
  projectsAvailableScreen: {
    mainButton: 'Étudier les missions',
    secondaryButton: 'Plus tard',
    text: 'Acceptez les missions qui conviennent à votre planning.',
    title: {
      one: '{{hostName}} a des missions disponibles !',
      other: '{{hostNames}} ont des missions disponibles !',
      zero: '{{hostNames}} ont des missions disponibles !',
    },
  },
  salesTax: {
    announcementDescription:
      "Ainsi qu'exigé par votre État, <b>Zelmo va commencer à prélever en votre nom des taxes de vente sur chaque mission du Marketplace tant pour vos clients actuels que pour vos nouveaux clients, à compter du {{date}}.</b>\n\n<b>Cela signifie que vous n'aurez plus besoin de percevoir et de verser vous-même des taxes de vente pour les missions de travail réalisées sur le Marketplace de Zelmo, après le {{date}}.</b>\n\nVous avez encore des questions à propos de la Taxe de Vente ? Contactez notre <a href='openIntercom'>Service Client</a> afin d'obtenir des éclaircissements.",
    collectedOnYourBehalf: 'Perçue en votre nom - {{state}}',
    netAfterSalesTax: 'Net après impôts',
    netAfterTax: 'Net après impôts',
    platformFee: 'Frais de plateforme',
    salesTax: 'Taxe de vente - {{state}} {{stateFeePercentage}}%',
    salesTaxCollected: 'Taxe de vente perçue - {{state}} {{percentage}}%',
    salesTaxHasAlready: 'La taxe de vente a déjà été payée en votre nom pour ce montant.',
  },
  stripeExpressUpdateModal: {
    text: 'Vous devez mettre à jour votre compte de paiement pour faire des offres sur les nouvelles opportunités du Marketplace.',
  },
  warningBanner: {
    offersRemovedDueToServiceAreaChanges:
      '<b>En raison de modifications de votre secteur géographique</b>, certaines des opportunités précédemment affichées ici ont été supprimées.',
  },
  instantBidsAdditionalFees: {
    messageCustomerCta: 'Suivant : Message au client',
    subtitle: "Ces frais s'ajouteront à votre tarif de base dans vos offres.",
    title: 'Frais supplémentaires (Facultatif)',
    distance: {
      info: 'Suggéré : {{price}} {{currency}} à {{priceMax}} {{currencyMax}} par {{distanceUnit}}',
      label: 'Par {{distanceUnit}}',
      subtitle:
        'Ajoutés à vos Offres Immédiates selon la distance entre votre adresse de travail et celle du logement (par {{distanceUnit}}, aller simple)',
      title: 'Distance',
    },
    extraBathroom: {
      info: 'Suggéré : {{price}} {{currency}} à {{priceMax}} {{currencyMax}} pour chaque salle de bain supplémentaire',
      label: 'Chaque salle de bain supplémentaire',
      subtitle:
        "Ajoutés à vos Offres Immédiates uniquement si le logement a plus de salles de bain que votre offre de base n'en prévoit (des toilettes supplémentaires comptent pour la moitié de vos frais).",
      title: 'Salle de bain supplémentaire',
    },
    extraBed: {
      info: 'Suggéré : {{price}} {{currency}} à {{priceMax}} {{currencyMax}} par lit supplémentaire',
      label: 'Chaque lit supplémentaire',
      subtitle: "Ajoutés à vos Offres Immédiates uniquement si le logement a plus d'un lit par chambre.",
      title: 'Lit supplémentaire',
    },
  },
  instantBidsFees: {
    additionalFeesCta: 'Suivant : Frais supplémentaires',
    suggestedBidComponent1: 'Offre suggérée : {{price}} {{currency}} à {{priceMax}} {{currencyMax}} par mission. ',
    suggestedBidComponent2: "D'après les offres retenues dans votre région.",
    propertySet1: {
      title: 'Studio avec {{count}} salle(s) de bain',
    },
    propertySet2: {
      title: '{{count1}} chambre avec {{count2}} salle(s) de bain',
    },
    propertySet3: {
      title: '{{count1}} chambres avec {{count2}} salle(s) de bain',
    },
    propertySet4: {
      title: '{{count1}} chambres avec {{count2}} salles de bain',
    },
    subtitle: {
      one: "Vos frais comprennent 1 lit, du matériel d'entretien et la lessive.",
      other: "Vos frais comprennent {{count}} lit(s), du matériel d'entretien et la lessive.",
      zero: "Vos frais comprennent {{count}} lit(s), du matériel d'entretien et la lessive.",
    },
  },
  instantBidsMainScreen: {
    editCta: 'Modifier les Offres Immédiates',
    title: "Mon tarif de base pour l'entretien",
    unit: 'Logement',
    feesCard: {
      distance: 'Par {{distanceUnit}}, aller simple',
      empty: "Vous n'avez aucuns frais supplémentaires.",
      extraBathroom: 'Chaque salle de bain supplémentaire',
      extraBed: 'Chaque lit supplémentaire',
      title: 'Frais supplémentaires',
    },
    messageCard: {
      empty: "Vous n'envoyez actuellement aucun message aux clients avec vos Offres Immédiates.",
      title: 'Mon message aux clients',
    },
    tabs: {
      baseFees: 'Tarifs de base',
      extras: 'Extras',
    },
  },
  instantBidsMessage: {
    previewCta: 'Aperçu des Offres Immédiates',
  },
  instantBidsOnboarding: {
    cta: {
      firstTime: 'Commencer avec les Offres Immédiates',
    },
  },
  instantBidsSettings: {
    card1: {
      body: 'Choisissez entre un montant forfaitaire par mission et un taux horaire',
      hourly: 'Taux horaire',
      project: 'Par mission',
      title: "Type d'offre",
    },
    card2: {
      body: "Fixez votre tarif pour l'entretien, les produits et le linge.",
      feeInfoLink: "Votre offre comprend le temps d'entretien, le linge et les produits.",
      feeTitle: "Tarif d'entretien",
      notBidding: 'Aucune offre',
      recieveTitle: 'Je recevrai',
      suggestInfoLink: "D'après les offres retenues dans votre région (entretien et linge compris).",
      title: 'Tarifs',
      bedrooms: {
        one: '1 Chambre',
        other: '{{count}} chambres',
        zero: '0 studio',
      },
    },
    card3: {
      saveButton: 'Enregistrer les Offres Immédiates',
      title: 'Message au client (facultatif)',
    },
    changeTypeModal: {
      title: "Changer le type d'offre",
      hourly: {
        button: 'Créer des offres par taux horaire',
        text: "Toutes vos futures offres immédiates seront <b>par taux horaire.</b> Les valeurs de vos offres existantes <b>par mission</b> seront réinitialisées. Cela n'affectera pas les offres déjà envoyées.",
      },
      project: {
        button: 'Créer des offres par mission',
        text: "Toutes vos futures offres immédiates seront <b>par mission.</b> Les valeurs de vos offres existantes <b>par taux horaire</b> seront réinitialisées. Cela n'affectera pas les offres déjà envoyées.",
      },
    },
    errorModal: {
      body: 'Veuillez saisir un tarif valide et réessayer.',
      title: 'Vos Offres Immédiates ne peuvent pas être enregistrées',
    },
    successModal: {
      body: "Nous enverrons <b>automatiquement une offre pour vous</b> à chaque fois que vous correspondez à une recherche dans votre région. Cela n'affectera pas les offres qui ont déjà été envoyées.",
      title: 'Vos Offres Immédiates sont configurées !',
    },
  },
  instantBidsTips: {
    step1: {
      title: 'Conseils pour obtenir plus de travail avec les Offres Immédiates',
    },
    step2: {
      body: 'Ajoutez un message personnalisé pour rendre vos offres plus attrayantes.',
      title: 'Ajoutez un message',
    },
    step3: {
      body: "Les offres suggérées s'appuient sur les offres retenues dans votre région.",
      title: 'Consultez les offres suggérées',
    },
    step4: {
      body: 'Les lits et salles de bain supplémentaires prennent plus de temps. Ajoutez des frais pour ceux-ci.',
      title: 'Facturez plus pour les grands logements',
    },
    step5: {
      body: "Ajoutez des frais pour la distance, afin qu'un long trajet reste rentable.",
      title: 'Comptez votre trajet',
    },
    step6: {
      body: "Consultez l'aperçu avant d'enregistrer. Vos clients verront le même tarif.",
      title: 'Vérifiez vos offres',
    },
  },
  instantBidsType: {
    baseFeesCta: 'Suivant : Fixer vos tarifs de base',
    recommendedTag: 'Recommandé',
    title: 'Une offre par mission ou par heure ?',
    baseCleaning: {
      description:
        "Ces frais s'appliquent aux unités standard avec 1 lit par chambre. Vous pouvez inclure des frais supplémentaires à l'étape suivante. ",
    },
    leavingDialog: {
      cancelCta: 'Annuler mes modifications',
      continueCta: 'Continuer avec les Offres Immédiates',
      description: 'Pour conserver vos modifications, vous devez les enregistrer avant de quitter.',
      title: 'Quitter sans enregistrer ?',
    },
  },
  previewInstantBids: {
    subtitle:
      'Découvrez le résultat de vos offres immédiates dans les exemples ci-dessous. Vos offres réelles seront calculées selon la taille du logement, le nombre de lits et de salles de bain, et la distance de chaque client.',
    title: 'Aperçu des paramètres de vos offres',
    cardLabels: {
      cleaningFee: "Tarif d'entretien :",
      distance: '{{count}} {{distanceUnit}} x {{price}} {{currency}} chacun',
      distanceTitle: 'Distance :',
      extraBathroom: 'Salles de bain supplémentaires :',
      extraBeds: 'Lits supplémentaires :',
      extras: '{{count}} x {{price}} {{currency}} chacun',
      perCleaning: 'Par entretien (estimation)',
      perHour: '{{count}} h x {{price}} {{currency}} taux horaire',
    },
  },
  sendBidReinforcements: {
    step1: {
      nextCta: 'Suivant : Connexion avec le client',
      paragraph1: "Votre offre a été envoyée à l'hôte, qui a 48 heures pour l'accepter.",
      paragraph2:
        "En attendant, <b>continuez à faire des offres afin de sécuriser vos clients !</b> En moyenne, il faut entre 5 et 10 offres pour qu'une offre soit acceptée.",
      title: 'Félicitations ! Votre première offre a été envoyée',
    },
    step2: {
      paragraph1:
        '<b>Vous serez informé(e) si votre offre est acceptée.</b> Dans ce cas, vous serez mis(e) en relation avec le client pour travailler sur des missions récurrentes ou ponctuelles.',
      reviewCta: "Voir d'autres opportunités",
      title: 'Un client, de nombreuses missions',
    },
    successScreen: {
      paragraph1: "Votre offre a été envoyée à l'hôte. Vous serez informé(e) si elle est acceptée.",
    },
  },
};
