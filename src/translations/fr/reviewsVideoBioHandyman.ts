/*
 * Holds the French text for several profile features of people who take on jobs: video
 * biographies, customer reviews and replies to them, teammate ratings, and the set-up of handyman
 * services with their rates. It is a single constant of nested strings, grouped by feature and
 * then by dialog or step, with no logic of its own. A reader follows the key path to a string,
 * then fills in its placeholders and handles its markup where it has them. Step keys such as step1
 * to step4 only group wording, and nothing here enforces their order.
 */
import type { Texts } from '../texts';

/**
 * Two placeholder styles live side by side: marketplaceReviews.cleanerReviews uses a percent sign
 * with single braces, the other templates double braces. Keep each string's own style, since a
 * substitution looking for one form would not match the other. minimumRateError joins price and
 * currency without a space, so 25 and € give "25€". replyToUpdatedReviews.step2.byAHost also has
 * the date tokens MMM YYYY inside its sentence, which are not words to translate. Keys like
 * '1Stars' start with a digit, so they need quotes here and bracket access in code. The warning
 * that a sent reply cannot be edited recurs in several dialogs, so reword them together.
 */
export const reviewsVideoBioHandyman: Texts = {
  removeVideoBioModal: {
    ctaRemoveVideo: 'Supprimer la vidéo',
    description:
      "Si vous supprimez cette vidéo, elle ne s'affichera plus sur votre profil du Marketplace. Vous pourrez en créer une nouvelle plus tard.",
    successMessage: 'Votre biographie vidéo a bien été supprimée de votre profil.',
    title: 'Êtes-vous sûr(e) de vouloir supprimer la biographie vidéo de votre profil ?',
  },
  videoBio: {
    createVideoModal: {
      title: '<b>Votre biographie vidéo est examinée par notre équipe.</b><br>Les vidéos qui ne respectent pas les règles seront rejetées.',
      rules: {
        contactInfo: 'Aucune coordonnée.',
        footer: "Les biographies vidéo sont enregistrées avec VideoAsk. Nous vous recommandons d'utiliser votre mobile.",
        logo: 'Ni texte ni logo.',
        maxLenght: 'Vidéo de 2 minutes maximum',
        neckUp: 'Cadrée au-dessus de la taille.',
      },
    },
    profileSection: {
      description: 'Obtenez plus de clients grâce à une courte vidéo pour vous présenter et parler de votre travail.',
      title: 'Biographie vidéo',
      infoText: {
        onReview: "Votre vidéo est en cours d'examen.",
        processed: "Votre vidéo est en cours de traitement. Nous vous informerons lorsqu'elle sera prête.",
        submitForReview: "Votre vidéo doit être examinée par notre équipe avant de s'afficher sur votre profil.",
      },
    },
    rejectedReason: {
      businessContactInfo: 'Votre vidéo montre des informations professionnelles ou des coordonnées.',
      cutOff: 'Votre vidéo est coupée avant la fin.',
      differentPerson: "La personne de votre vidéo n'est pas celle de votre photo de profil.",
      multiplePeople: 'Votre vidéo montre plusieurs personnes.',
      tooDark: 'Votre vidéo est trop sombre.',
      tooLong: 'Votre vidéo est trop longue.',
    },
  },
  marketplaceReviews: {
    byAHost: 'Hôte de location de vacances à {{city}}, {{state}}',
    cleanerReviews: 'Avis sur %{name}',
    dateLeastRecent: 'Date (de la plus ancienne à la plus récente)',
    dateMostRecent: 'Date (de la plus récente à la plus ancienne)',
    filter: 'Filtrer',
    filterBy: 'Filtrer par :',
    resetFilter: 'Réinitialiser',
    sortBy: 'Trier par :',
  },
  replyToReviews: {
    bannerTitle: "Votre réponse a été envoyée. Elle sera visible si notre équipe l'approuve.",
    cleanerReply: "Réponse de l'agent(e) d'entretien",
    inputTitle: 'Répondre à cet avis',
    pendingTitle: "Votre réponse (en attente d'approbation)",
    placeholder: 'Laisser un message',
    title: "Répondre à l'avis",
    yourReply: 'Votre réponse',
    confirmation: {
      subtext: "Vous ne pourrez pas la modifier ni envoyer une nouvelle réponse une fois qu'elle aura été envoyée.",
      title: 'Êtes-vous sûr(e) de vouloir envoyer votre réponse ?',
    },
    popUp: {
      text: "Votre réponse sera visible sur votre profil une fois approuvée par notre équipe. <b>Vous ne pourrez pas la modifier ou envoyer une nouvelle réponse une fois qu'elle aura été envoyée</b>.",
      title: "Répondre à l'avis",
    },
    visibleIfApproved: {
      infoText: "Votre réponse sera visible si notre équipe l'approuve.",
    },
  },
  replyToUpdatedReviews: {
    areYouSureModal: {
      description:
        "Vous ne pourrez pas la modifier ni envoyer une nouvelle réponse une fois qu'elle aura été envoyée. Votre réponse sera visible sur votre profil une fois approuvée par notre équipe.",
    },
    step1: {
      newReview: 'Nouvelle évaluation :',
      previousReview: 'Évaluation précédente :',
      title: 'Ce/cette client(e) a modifié son évaluation',
    },
    step2: {
      byAHost: 'Par un(e) hôte à {{cityState}} - MMM YYYY',
      newReview: 'Nouvelle évaluation :',
      replyInput: 'Répondre à cet avis',
    },
  },
  teammateReviews: {
    '1Stars': '1 étoile',
    '1StarsFilter': 'Avis 1 étoile',
    '2Stars': '2 étoiles',
    '2StarsFilter': 'Avis 2 étoiles',
    '3Stars': '3 étoiles',
    '3StarsFilter': 'Avis 3 étoiles',
    '4Stars': '4 étoiles',
    '4StarsFilter': 'Avis 4 étoiles',
    '5Stars': '5 étoiles',
    '5StarsFilter': 'Avis 5 étoiles',
    myReviews: 'Avis sur mon travail',
    ratingTags: {
      careful: 'Soigneux/se',
      categoryNegative: 'Négatif',
      categoryPositive: 'Positif',
      detailOriented: 'Attentif/ve aux détails',
      didntFollowInstructions: "N'a pas suivi les instructions",
      late: 'En retard',
      noShow: 'Absent(e)',
      onTime: "À l'heure",
      polite: 'Poli(e)',
      professional: 'Professionnel(le)',
      responsive: 'Réactif/ve',
      rude: 'Impoli(e)',
      sloppy: 'Négligent(e)',
      thorough: 'Minutieux/se',
      unprofessional: 'Peu professionnel(le)',
      unresponsive: 'Peu réactif/ve',
    },
  },
  mendova: {
    dashboardModal: {
      checkbox: 'Ne plus afficher ce message',
      continueCta: 'Continuer',
      description:
        "Les hôtes ont aussi besoin d'aide pour les réparations, les piscines et les jardins. Ajoutez les services de bricolage Mendova à votre profil et obtenez plus de travail.",
    },
    onboardingWizard: {
      errorModal: 'Veuillez sélectionner au moins un service',
      leaveFlowModal: {
        body: 'Vos informations ne seront pas enregistrées.',
        leaveCta: 'Oui, quitter',
        title: 'Quitter cette page ?',
      },
      step1: {
        nextCta: 'Suivant : Fixer vos tarifs',
        subtitle: 'Sélectionnez toutes les réponses qui conviennent.',
        title: 'Quels services proposez-vous ?',
        service1: {
          body: 'Réparation de portes, étagères, serrures et autres petites choses dans la maison.',
          title: 'Petites réparations',
        },
        service2: {
          body: 'Réparation de fuites, débouchage de canalisations et remplacement de robinets.',
          title: 'Petits travaux de plomberie',
        },
        service3: {
          body: 'Changement des filtres et entretien du chauffage et de la climatisation.',
          title: 'Entretien ou remplacement des filtres de climatisation',
        },
        service4: {
          body: "Recherche et réparation des pannes d'électroménager.",
          title: "Dépannage et réparation d'électroménager",
        },
        service5: {
          body: 'Tonte, taille et entretien du jardin.',
          title: 'Jardinage ou aménagement paysager',
        },
        service6: {
          body: 'Nettoyage de la piscine pour une eau toujours claire et saine.',
          title: 'Entretien de piscine',
        },
        service7: {
          body: 'Peinture des pièces et retouche des traces et rayures.',
          title: 'Peinture ou retouches',
        },
        service8: {
          body: 'Lutte contre les fourmis, les cafards et autres nuisibles.',
          title: 'Lutte contre les nuisibles',
        },
      },
      step2: {
        infoText: "Les missions Mendova sont facturées à l'heure, avec un minimum par mission, quelle que soit sa durée",
        minimumRateError: "Le tarif doit être d'au moins {{price}}{{currency}}",
        minumumRate: 'Tarif minimum par mission*',
        rateError: 'Veuillez saisir un tarif',
        submitCta: 'Enregistrer mes tarifs',
        subtitle: 'Vous pouvez les modifier à tout moment.',
        title: 'Fixez vos tarifs',
      },
      step3: {
        bulletPoint1: 'Les hôtes de votre région peuvent vous trouver pour des travaux de bricolage.',
        bulletPoint2: 'Nous vous informerons de chaque nouvelle demande.',
        title: 'Tout est prêt !',
      },
      step4: {
        fieldTitle: 'À propos de vos travaux de bricolage',
        successMessage: 'Votre présentation a bien été mise à jour !',
        title: 'Mettez à jour votre présentation',
        updateCta: 'Mettre à jour la présentation',
        ideaCard: {
          body: 'Dites aux hôtes depuis combien de temps vous faites ce travail, quelles réparations vous maîtrisez le mieux et quels outils vous apportez.',
          title: "Besoin d'une idée ?",
        },
      },
    },
    teasingModal: {
      addCta: 'Ajouter des services de bricolage',
      body: 'Vous savez réparer un robinet qui fuit ou peindre un mur ? Proposez-le aux hôtes de votre région et gagnez plus.',
      header: 'Bricolage',
      title: "Faites plus que de l'entretien avec Mendova",
    },
    updateRatesModal: {
      infoText: "Le nouveau tarif ne s'appliquera pas aux missions déjà acceptées",
      successMessage: 'Vos tarifs ont bien été mis à jour !',
      title: 'Mettez à jour vos tarifs',
    },
    profileSection: {
      rentalRates: {
        title: 'Tarifs de bricolage',
        updateCta: 'Mettre à jour les tarifs',
      },
    },
  },
};
