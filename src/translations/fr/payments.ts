/*
 * Supplies the French wording for the payment screens as one nested constant: payout set-up,
 * instant payouts, customer invitations, expense and overtime requests, history and status
 * explanations. It holds data only, with no functions and no state, so whatever reads it picks a
 * string by its key path and does the rest. Many strings are templates rather than finished text,
 * because they carry double-brace placeholders or HTML tags such as b and a. Those parts must
 * survive an edit of the wording. The import is type-only and disappears when compiled, so the
 * module loads nothing at run time.
 */
import type { Texts } from '../texts';

/**
 * Placeholder names must stay exact: in confirmationAlert.multiple, name "Paul" and finalName
 * "Anna" give "à Paul et Anna". pendingAmount holds separate count forms: one has its 1 written
 * in, while zero and other take count, so 0 reads "Vous avez 0 demandes en attente".
 * paymentScreen.dateFormat is a date pattern, not wording to translate. Links whose href is just
 * link or csLink carry a token, not a destination. availableAnnouncement.infoText quotes the
 * editCta label, so change both together. The 1.5% fee, the 30 minutes and the 2 to 10 days each
 * recur in several strings and must agree.
 */
export const payments: Texts = {
  emailPhoneWithColon: 'E-mail/Téléphone :',
  instantPayouts: 'Paiements instantanés',
  inviteButton_send: 'Envoyer',
  paymentProcessingTimeInfo:
    "Certains paiements sont traités instantanément, et d'autres le sont sous quelques jours, en fonction du moyen de paiement utilisé. Pour en savoir plus sur les délais de traitement des paiements, veuillez cliquer <a href='https://help.zelmo.example/when-do-i-get-paid'>ici</a>.",
  payoutAcountCountryNotSupported:
    "Stripe n'est pas disponible dans votre pays. Veuillez contacter notre Service Client si vous avez des questions",
  showOnlyPaymentsFrom: 'Afficher les paiements',
  showPayments: 'Afficher les paiements',
  autoPayment: {
    customers: 'Quels clients souhaitez-vous inviter à vous payer via Zelmo ?',
    howTo: 'Comment fonctionnent les paiements automatiques',
    invitationMessage: "Message d'invitation (facultatif)",
    inviteToPay: 'Invitez vos clients à vous payer automatiquement via Zelmo',
  },
  canceledInvitation: {
    snackbar: "L'invitation a été annulée avec succès",
  },
  cleanerTipping: {
    setStripeAccountBanner: 'Configurez votre compte de paiement Stripe pour recevoir des pourboires.',
    tipsPayments: {
      body: '<b>Pourboires :</b> Des pourboires vous attendent. Veuillez configurer votre compte de paiement Stripe pour les recevoir.',
      cta: 'Configurer mon compte de paiement',
    },
  },
  countryNotSupportedBanner: {
    description: "Stripe n'est pas disponible dans ce pays. Veuillez mettre à jour votre adresse pour vous connecter à Stripe.",
    updateCta: "Mettre à jour l'adresse ",
  },
  downloadCsvModal: {
    confirmationButton: 'Télécharger le CSV',
    include: 'Inclure :',
    succeededPayments: 'les paiements aboutis',
    title: 'Télécharger le CSV',
    voidedPayments: 'les paiements annulés',
  },
  dropdown: {
    allTime: 'depuis le début',
    allTimeCapitalized: 'Depuis le début  ',
    currentMonth: 'Mois en cours',
    currentMonthCapitalized: 'Mois en cours',
    customDateRange: 'Période personnalisée',
    lastMonth: 'Mois dernier',
    lastMonthCapitalized: 'Mois dernier',
    lastYear: 'Année dernière',
    lastYearCapitalized: 'Année dernière',
    numberOfPaymentsShown: 'Afficher {{count}} paiements',
    yearToDate: 'Depuis janvier',
    yearToDateCapitalized: 'Depuis janvier',
  },
  expenseRequestTab: {
    tabName: 'Demandes',
    emptyState: {
      subtitle: "Vos demandes s'afficheront ici.",
      title: "Vous n'avez aucune demande de remboursement ni d'heures supplémentaires. ",
    },
    filter: {
      showOnlyPending: 'Afficher uniquement les demandes en attente',
    },
    pendingAmount: {
      one: 'Vous avez 1 demande en attente',
      other: 'Vous avez {{count}} demandes en attente',
      zero: 'Vous avez {{count}} demandes en attente',
    },
    table: {
      cancelCta: 'Annuler la demande',
    },
    tableHeader: {
      property: 'Logement',
      type: 'Type',
    },
    typePills: {
      expense: 'Dépense',
      overtime: 'Heures supplémentaires',
    },
  },
  instantPayoutsBanner: {
    disabled: {
      body: "<b>Soyez payé plus rapidement !</b> Recevez des paiements dans les 30 minutes suivant la réalisation des missions d'entretien.",
      cta: 'Être payé(e) plus vite',
      title: 'Paiements instantanés : Désactivés',
    },
    enabled: {
      body: "Vous <b>recevez actuellement vos paiements sous 30 minutes.</b> Vous pouvez modifier cela dans vos <a href='link'>Paramètres.</a>",
      title: 'Paiements instantanés : Activés',
    },
  },
  instantPayoutsPage: {
    description:
      'Vous pouvez recevoir des <b>Paiements instantanés</b> 24/7, y compris les week-ends et les jours fériés. Les paiements apparaissent généralement dans votre compte bancaire dans les 30 minutes suivant la réalisation des missions du Marketplace.',
    fasterTag: 'Plus rapide',
    infoText:
      "Pour activer les paiements instantanés sur Zelmo, mettez à jour votre compte de paiement par défaut dans vos <a href='link'>Paramètres Stripe</a>. Recherchez un compte marqué d'une mention verte « Éligible aux paiements instantanés »",
    menuSettings: 'Paramètres de paiement instantané',
    title: 'Soyez payé(e) plus vite grâce aux paiements instantanés',
    availableAnnouncement: {
      editCta: 'Modifier les paramètres de paiement',
      infoText: 'Pour revenir aux Paiements standard, cliquez sur « Modifier les paramètres de paiement »',
      subtitle: 'Nous avons automatiquement activé les Paiements instantanés sur votre compte.',
      title: 'Vous êtes désormais payé(e) plus vite',
      instant: {
        bullet1:
          'Recevez vos paiements dans les 30 minutes suivant la réalisation des missions du Marketplace, quel que soit le moyen de paiement, cartes et ACH compris. ',
        bullet2: 'Disponible 24/7, y compris les week-ends et les jours fériés.',
        bullet3: 'Frais de 1,5% par mission',
        title: 'Paiements instantanés',
      },
      standard: {
        bullet1: 'Recevez vos paiements sous 2 à 10 jours ouvrables.',
        bullet2: 'Aucun frais supplémentaire',
      },
    },
    confirmationDialog: {
      body: 'Vous commencerez à recevoir des paiements dans un délai de 2 à 10 jours ouvrables après la réalisation de la mission.',
      cta: 'Oui, modifier les paramètres',
      title: 'Êtes-vous sûr(e) de vouloir être payé(e) moins vite ?',
    },
    instantOption: {
      description:
        "Recevez tous vos paiements dans les 30 minutes suivant la réalisation des missions d'entretien. Frais de 1.5% par mission",
    },
    standardOption: {
      description:
        'Recevez des paiements dans un délai de 2 à 10 jours ouvrables. Certains paiements peuvent prendre plus de temps à régler et à être crédités sur votre compte bancaire. Sans frais supplémentaires',
      title: 'Paiements standard',
    },
  },
  invitationSent: {
    resend: "Renvoyer l'invitation",
  },
  invitationSentSuccessfully: {
    button: 'Invitations envoyées',
  },
  inviteCustomers: {
    defaultMessage:
      "Bonjour, je souhaiterais être rémunéré(e) via Zelmo. Je recevrai ainsi mes paiements plus rapidement et directement sur mon compte en banque. Si vous êtes d'accord, merci de suivre les instructions pour configurer les paiements sur Zelmo.",
  },
  inviteToPay: {
    emptyState: "Pour recevoir des paiements via Zelmo, vous devez d'abord inviter vos clients actuels.",
    allInvited: {
      emptyState: 'Tous vos clients actuels sont invités ou vous paient déjà via Zelmo',
    },
    confirmationAlert: {
      multiple: 'Votre invitation à recevoir des paiements via Zelmo a été envoyée avec succès à {{name}} et {{finalName}}.',
      single: 'Votre invitation à recevoir des paiements via Zelmo a été envoyée avec succès à {{customerName}}.',
    },
  },
  missingRequiredInfo: {
    payoutScreenBody:
      'Votre compte de paiement est presque prêt. Veuillez renseigner les informations obligatoires manquantes pour pouvoir recevoir des paiements.',
    payoutScreenCta: 'Veuillez renseigner les informations manquantes ',
    payoutScreenTitle: 'Informations manquantes sur votre compte de paiement ',
  },
  newRequestModal: {
    title: 'Nouvelle demande',
    expense: {
      selectCustomerModal: {
        search: 'Rechercher des clients',
        title: 'Sélectionnez un(e) client(e)',
      },
      step1: {
        howWorksCard: 'Comment fonctionnent les demandes de remboursement',
        subtitle: "À qui s'adresse cette demande ?",
        customerField: {
          error: 'Veuillez sélectionner un(e) client(e)',
          name: 'Client(e)*',
          placeholder: 'Sélectionnez un(e) client(e)',
        },
        propertyField: {
          error: "Veuillez d'abord sélectionner un(e) client(e)",
          name: 'Logement*',
          placeholder: 'Sélectionnez un logement',
        },
      },
      step2: {
        dateRangeSelector: 'Afficher les missions du',
        subtitle: 'À quelle mission correspond cette dépense ?',
        projectDropdown: {
          id: 'N° de mission : ',
          loadMore: 'Afficher plus de missions ',
          noSpecific: 'Aucune mission en particulier',
          paid: 'Payée',
          placeholder: 'Sélectionnez une mission',
          propertyAlias: 'Missions à {{propertyAlias}} :',
          title: 'Mission*',
        },
      },
    },
    expenseCard: {
      description: 'Si vous avez payé des produits ou du matériel, vous pouvez envoyer une Demande de remboursement à votre client(e).',
      title: 'Demande de remboursement',
    },
    howWorks: {
      title: "Comment fonctionnent les demandes d'heures supplémentaires",
      overtime: {
        item1: 'Si une mission a duré plus longtemps que prévu, vous pouvez demander à votre client(e) de payer le temps supplémentaire.',
        item2: "Les demandes d'heures supplémentaires ne sont disponibles que si vous facturez un montant forfaitaire par mission.",
      },
    },
    overtime: {
      step1: {
        howWorksCard: "Comment fonctionnent les demandes d'heures supplémentaires",
        subtitle: 'Où avez-vous fait des heures supplémentaires ?',
        propertyField: {
          error: 'Veuillez sélectionner un logement',
          placeholder: 'Sélectionnez un logement',
          title: 'Logement*',
        },
      },
      step2: {
        dateRangePlaceholder: 'Sélectionnez une période',
        projectField: {
          error: 'Veuillez sélectionner une mission',
          name: 'Mission*',
          placeholder: 'Sélectionnez une mission',
        },
      },
    },
    overtimeCard: {
      description:
        "Si la mission a duré plus longtemps que prévu, vous pouvez envoyer une demande d'heures supplémentaires à votre client(e). Disponible uniquement si vous facturez un montant forfaitaire par mission.",
      title: "Demande d'heures supplémentaires",
    },
    requestDetails: {
      images: 'Photos :',
      reasonWithColon: 'Motif :',
      title: 'Détails de la demande',
    },
    step3: {
      projectDetails: {
        customer: 'Client(e) :',
        dropdown: 'Détails de la mission',
        requestedEnd: 'Fin demandée :',
        requestedStart: 'Début demandé :',
      },
      reasonForOvertime: {
        asterisk: 'Motif des heures supplémentaires*',
      },
    },
    step4: {
      reasonForOvertime: 'Motif des heures supplémentaires :',
    },
  },
  paymentHistory: {
    description: 'Description : ',
    infoTooltip: 'La taxe de vente a été reversée pour cette prime',
    performanceBonusDescription:
      'Prime de performance de {{customerName}} pour une note de propreté de 5 étoiles à {{propertyAlias}} le {{date}}',
    type: 'Type :',
  },
  paymentScreen: {
    bonus: 'Prime',
    dateFormat: 'D MMM YYYY',
    declined: 'refusé',
    estimated: 'Estimation',
    firstPayment: 'Il arrive que le tout premier paiement prenne quelques jours de plus, le temps que Stripe vérifie votre compte.',
    history: 'Historique',
    noDetailsMessage: "Nous sommes navrés, nous n'avons trouvé aucune information relative à ce paiement. Veuillez réessayer plus tard.",
    noPayment: "Vous n'avez aucun paiement dans l'historique.",
    noPaymentText: "Vos paiements s'afficheront ici.",
    noPayouts: "Vous n'avez aucun paiement prévu.",
    noPayoutsText: "Une fois vos missions terminées, le paiement s'affichera ici.",
    paid: 'payé',
    paymentNotRelated: 'Paiement sans rapport avec Zelmo',
    payments: 'Paiements',
    payoutDetails: 'Détails du paiement',
    pending: 'En traitement',
    processing: 'en cours',
    processing_tooltip: 'Ce paiement est en route vers votre compte bancaire.',
    processingAlert:
      "Les paiements s'affichent généralement sur votre compte bancaire dans un délai de 2 à 5 jours ouvrables. Certains de vos paiements sont encore en cours de traitement.",
    reverted: 'Retourné',
    schedule: 'Calendrier',
    search: 'Rechercher...',
    stillProcessing: 'En cours de traitement',
    succeeded: 'abouti',
    voided: 'annulé',
  },
  paymentsInitialState: {
    description: 'Configurez votre compte de paiement et recevez automatiquement vos paiements sur votre compte bancaire.',
    setUpAccountCta: 'Configurer mon compte de paiement',
    title: "Envie d'être payé(e) plus vite ?",
    addAddressModal: {
      error: 'Veuillez saisir une adresse valide ',
      fieldPlaceholder: 'Saisissez votre adresse',
      saveCta: "Enregistrer l'adresse",
      subtitle: 'Veuillez ajouter votre adresse pour créer votre compte de paiement.',
      title: 'Ajouter une adresse au compte de paiement',
    },
    benefits: {
      moreQuestions: "Questions sur les paiements ? <a href='link'>Consultez notre FAQ sur les paiements</a>",
      recieveBonus: 'Acceptez les primes de performance et les pourboires des clients et des locataires.',
      recievePayments: 'Recevez automatiquement le paiement de vos missions sur votre compte bancaire.',
      stripe: 'Avec Stripe, leader mondial du paiement sécurisé.',
      title: 'Configurez votre compte de paiement',
    },
  },
  paymentsStatusDescriptions: {
    expired: "L'autorisation de paiement de votre client(e) a expiré. Veuillez le/la contacter pour être payé(e).",
    scheduled: 'Votre paiement est programmé. Il sera traité dès que vous aurez marqué la mission comme terminée.',
    succeeded:
      'Vous avez marqué la mission comme terminée. Votre paiement sera versé sur votre compte bancaire sous 2 à 7 jours ouvrables.',
    voidedPart1: 'Votre client(e) a annulé ce paiement. Il ne sera donc pas versé sur votre compte bancaire.',
    voidedPart2:
      "Pour savoir pourquoi votre client(e) a annulé ce paiement, veuillez le/la contacter. Pour toute autre question sur les paiements annulés, veuillez contacter notre <a href='csLink'>Service Client</a>.",
  },
  paymentStatusDescriptionSection: {
    subtitle: 'Que signifie ce statut ?',
  },
  payoutAccountBanner: {
    body: "Il manque des informations obligatoires sur votre compte de paiement. Veuillez mettre à jour votre compte Stripe afin d'éviter tout retard.",
    title: 'Compte de paiement :',
  },
  payoutDetailsModal: {
    title: 'Détails du paiement',
  },
  resendInvitation: {
    snackbar: "L'invitation a été renvoyée avec succès",
  },
  screenTitlesUpdate: {
    paymentHistory: 'Historique des paiements',
  },
  stripeDashboard: {
    redirectLink: 'Afficher les paiements sur Stripe',
    inviteToPay: {
      button: 'Invitez vos clients à vous payer',
    },
  },
  stripeDashboardRedirect: {
    body: 'Consultez votre solde, vos paiements et vos gains sur Stripe.',
  },
  stripeExpressUpdateDialog: {
    additionalInfo: 'Vous pouvez toujours vous connecter à votre ancien compte Stripe. Les paiements déjà en cours y seront versés.',
    bulletPoint1: '<b>Soyez rémunéré(e) plus rapidement:</b> Délais de traitement plus courts et plus rapides.',
    bulletPoint2:
      '<b>Éligible pour des paiements instantanés :</b> Accédez à votre solde immédiatement après une transaction réussie et obtenez un accès instantané à vos fonds.',
    bulletPoint3:
      '<b>Accès au tableau de bord Stripe Express :</b> Consultez votre solde disponible, visualisez les paiements à venir et suivez vos gains en temps réel.',
    ctaButton: 'Mettre à jour le compte de paiement',
    subtitle: 'Nous avons amélioré notre système de paiement : il est plus rapide et plus sûr.',
    title: 'Avantages du nouveau système de paiement',
  },
  toggleButtons: {
    hideAlreadyPaidPayments: 'Masquer les paiements déjà versés',
    hideAlreadyPaidProjects: 'Masquer les missions déjà payées',
    onlyExpenseAndOvertimeRequests: "Afficher uniquement les demandes de remboursement et d'heures supplémentaires",
  },
};
