/*
 * Holds the French wording of the terms that a cleaning professional accepts, again as one
 * constant object with no logic. The upper keys carry the introduction, the short clauses to be
 * initialled, and the button and error labels, while sections carries the body of the contract,
 * one entry per numbered article. A closing disclaimer states that the translation is for
 * information only and that the English text is the binding one, so a change of meaning here does
 * not alter the contract itself.
 */
import type { Texts } from '../texts';

/**
 * Section keys encode the article number: section10 is article 1, section21 is 2.1 and section72
 * is 7.2. The printed number is typed separately in subtitle, so renumbering means changing both,
 * plus the mention of article 7.2 inside section71. Section30 and section70 have only a subtitle
 * because they are headings for the sub-articles after them, so a reader of this object must
 * accept an absent description. Some wording is tied together: section90 quotes the label in
 * iAgree, and the 5 000$ amount appears in both youMayExchangePersonalInformation and section80.
 * The disclaimer ends in a space because disclaimerTwo finishes its sentence.
 */
export const marketplaceTerms: Texts = {
  marketplaceTermsAndConditions: {
    agreementExplanation:
      "Le présent Contrat d'Utilisation pour Agents d'entretien (le « Contrat ») est conclu entre Brindlecove, Inc., société de l'État du Delaware exerçant sous le nom de Zelmo (« Zelmo »), et vous, prestataire de services indépendant(e), titulaire des autorisations exigées par la loi et qualifié(e) pour fournir les services décrits dans le présent Contrat (le/la « Professionnel(le) de l'Entretien et Services »). En vertu du présent Contrat, le/la Professionnel(le) de l'Entretien et Services s'engage à fournir des services à des tiers mis en relation par le biais du site Internet et des applications mobiles de Zelmo (la « Plateforme Zelmo »).",
    completedBy: 'Complété par',
    iAgree: 'Accepter',
    noInitialsError: "Veuillez ajouter vos initiales pour accepter nos Conditions d'Utilisation.",
    strictlyEnforcedClause: 'La clause ci-dessus est strictement appliquée.',
    termsAndConditions: "Conditions Générales d'Utilisation",
    termsAndConditionsAgreement: "Conditions Générales d'Utilisation",
    title: 'BRINDLECOVE, INC. D/B/A ZELMO',
    youAssumeResponsibility:
      "Vous êtes seul(e) responsable des retenues d'impôt sur le revenu, des taxes de vente, de l'assurance chômage et des cotisations sociales applicables aux services que vous fournissez.",
    youMayExchangePersonalInformation:
      "Vous ne pouvez échanger vos coordonnées avec un(e) client(e) qu'après avoir été mis(e) en relation par Zelmo et une fois votre offre acceptée par ce/cette client(e). Chaque infraction entraînera un prélèvement d'un montant maximal de 5 000$ (USD) sur votre compte Stripe.",
    youMustAgree:
      "Pour accepter les Conditions d'Utilisation ci-dessus, saisissez vos initiales sous chacun des paragraphes suivants. Ces extraits ne constituent pas l'intégralité du contrat :",
    yourInitials: 'Vos initiales',
    youWillBeIndependent:
      "Vous êtes travailleur/euse indépendant(e). Vous n'êtes ni employé(e), ni agent(e), ni associé(e) de Zelmo, et vous décidez vous-même du travail que vous acceptez et de la façon de l'effectuer.",
    sections: {
      section10: {
        description:
          "Zelmo exploite la Plateforme Zelmo, sur laquelle les propriétaires et gestionnaires de locations de vacances et d'autres logements (les « Demandeurs de Services ») trouvent des professionnels indépendants qui entretiennent leurs logements et en prennent soin. Zelmo met en relation les Demandeurs de Services et les Professionnel(le)s de l'Entretien et Services et leur fournit des outils pour planifier, documenter et payer le travail. Zelmo ne fournit pas elle-même de services d'entretien. En utilisant la Plateforme Zelmo, le/la Professionnel(le) de l'Entretien et Services accepte le présent Contrat et confirme que toutes les informations de son profil sont exactes et tenues à jour. Zelmo peut modifier le présent Contrat et demandera au/à la Professionnel(le) de l'Entretien et Services d'en accepter la nouvelle version avant de continuer à utiliser le Marketplace.",
        subtitle: '1. DISPOSITIONS GÉNÉRALES',
      },
      section20: {
        description:
          "Le/la Professionnel(le) de l'Entretien et Services peut faire des offres et accepter les travaux que les Demandeurs de Services proposent sur la Plateforme Zelmo (les « Missions de Travail »). Les prestations qu'une Mission de Travail peut comprendre, telles que l'entretien, le linge, le réapprovisionnement en produits et les inspections, sont énumérées à l'Annexe 1 (les « Prestations »). Le/la Professionnel(le) de l'Entretien et Services s'engage à fournir les Prestations de chaque Mission de Travail acceptée à la date et à l'heure convenues, avec le soin et la compétence habituels dans la profession, et à respecter les lois applicables à son travail. Zelmo ne garantit aucun nombre de Missions de Travail et le/la Professionnel(le) de l'Entretien et Services n'est tenu(e) d'en accepter aucune.",
        subtitle: '2. LES SERVICES',
      },
      section21: {
        description:
          "Zelmo n'a pas le droit de contrôler, et ne contrôle pas, la façon dont le/la Professionnel(le) de l'Entretien et Services fournit les Prestations. Le/la Professionnel(le) de l'Entretien et Services décide des Missions de Travail pour lesquelles faire une offre, qu'il/elle accepte ou refuse, du moment et du lieu de son travail, des tarifs qu'il/elle demande, ainsi que des méthodes, outils et produits qu'il/elle utilise. Le/la Professionnel(le) de l'Entretien et Services apporte son propre matériel, sauf si le Demandeur de Services le fournit, et prend en charge ses propres dépenses. Le/la Professionnel(le) de l'Entretien et Services peut engager des employé(e)s ou travailler en équipe, et est seul(e) responsable de leur choix, de leurs instructions, de leur supervision, de leur rémunération et de leur respect du présent Contrat. Les listes de tâches, photos et commentaires de la Plateforme Zelmo montrent ce qu'un Demandeur de Services a demandé. Ils font partie de l'accord entre le Demandeur de Services et le/la Professionnel(le) de l'Entretien et Services et ne constituent pas des instructions de Zelmo. Zelmo n'exige pas d'uniforme, ne forme pas le/la Professionnel(le) de l'Entretien et Services et ne fixe pas d'horaires de travail. Les notes et les avis sont les opinions des Demandeurs de Services. Zelmo peut s'en servir pour décider à qui présenter quelles opportunités, mais non pour diriger la façon de travailler du/de la Professionnel(le) de l'Entretien et Services.",
        subtitle: '2.1 Absence de contrôle.',
      },
      section30: {
        subtitle: '3. FRAIS DE SERVICE',
      },
      section31: {
        description:
          "Le prix d'une Mission de Travail (le « Tarif de la Mission de Travail ») est fixé lors de sa publication et indiqué au/à la Professionnel(le) de l'Entretien et Services avant son acceptation. Zelmo perçoit le Tarif de la Mission de Travail auprès du Demandeur de Services et le verse au/à la Professionnel(le) de l'Entretien et Services après déduction de sa commission de plateforme (les « Frais de Service »).",
        subtitle: '3.1 Frais de Service.',
      },
      section40: {
        description:
          "Le/la Professionnel(le) de l'Entretien et Services est un(e) travailleur/euse indépendant(e). Aucune disposition du présent Contrat ne fait du/de la Professionnel(le) de l'Entretien et Services un(e) employé(e), agent(e), associé(e) ou représentant(e) de Zelmo, et aucune des parties ne peut conclure de contrats ni prendre d'engagements au nom de l'autre. Le/la Professionnel(le) de l'Entretien et Services n'a pas droit aux avantages que Zelmo peut accorder à ses employé(e)s, tels que l'assurance maladie, les congés payés ou les régimes de retraite. Zelmo ne prélève pas d'impôts sur les revenus du/de la Professionnel(le) de l'Entretien et Services, sauf si la loi l'exige. Il appartient au/à la Professionnel(le) de l'Entretien et Services de déclarer ses revenus et de payer les impôts et cotisations qui s'y appliquent.",
        subtitle: '4. RELATION ENTRE LES PARTIES',
      },
      section50: {
        description:
          "Le/la Professionnel(le) de l'Entretien et Services s'engage à indemniser Zelmo, ses dirigeants et ses employé(e)s et à les dégager de toute responsabilité en cas de réclamations, dommages, pertes et frais juridiques raisonnables résultant (a) des Prestations fournies par le/la Professionnel(le) de l'Entretien et Services ou son équipe, y compris les blessures et les dégâts matériels ; et (b) d'une violation du présent Contrat ou de la loi par le/la Professionnel(le) de l'Entretien et Services ou son équipe. Cela ne s'applique pas dans la mesure où Zelmo a elle-même causé le dommage.",
        subtitle: '5. INDEMNISATION',
      },
      section60: {
        description:
          "Il appartient au/à la Professionnel(le) de l'Entretien et Services de disposer des assurances exigées par la loi pour son travail, telles que l'assurance contre les accidents du travail pour ses employé(e)s, et il lui est conseillé de souscrire une assurance responsabilité civile générale. Zelmo n'assure ni le/la Professionnel(le) de l'Entretien et Services, ni son équipe, ni son matériel. Sur demande, le/la Professionnel(le) de l'Entretien et Services présentera à Zelmo une attestation d'assurance.",
        subtitle: '6. ASSURANCE',
      },
      section70: {
        subtitle: '7. DURÉE ; RÉSILIATION',
      },
      section71: {
        description:
          "Le présent Contrat prend effet le jour de son acceptation par le/la Professionnel(le) de l'Entretien et Services. Il est conclu pour une durée indéterminée et reste en vigueur jusqu'à sa résiliation par l'une des parties, comme décrit à l'article 7.2.",
        subtitle: '7.1 Durée.',
      },
      section72: {
        description:
          "Chacune des parties peut résilier le présent Contrat pour tout motif, moyennant un préavis écrit de quinze (15) jours. Zelmo peut résilier le présent Contrat immédiatement, ou suspendre l'accès du/de la Professionnel(le) de l'Entretien et Services à la Plateforme Zelmo, si le/la Professionnel(le) de l'Entretien et Services (a) viole le présent Contrat ou met en danger la sécurité ou les biens d'autrui ; ou (b) annule ou reprogramme deux (2) Missions de Travail ou plus avec un préavis de moins de 2 heures sur une période de vingt-huit (28) jours.",
        subtitle: '7.2 Résiliation.',
      },
      section73: {
        description:
          "À la fin du présent Contrat, le/la Professionnel(le) de l'Entretien et Services devra (a) terminer les Missions de Travail acceptées avant la fin du présent Contrat et non encore achevées (les « Missions de Travail en suspens »), sauf demande contraire de Zelmo ou du Demandeur de Services ; et (b) restituer les clés, supprimer les codes d'accès et garder confidentiel tout ce qu'il/elle a appris sur les Demandeurs de Services et leurs logements. Zelmo paiera au/à la Professionnel(le) de l'Entretien et Services toutes les Missions de Travail qu'il/elle a terminées.",
        subtitle: "7.3 Obligations du/de la Professionnel(le) de l'Entretien et Services à la résiliation.",
      },
      section80: {
        description:
          "Le/la Professionnel(le) de l'Entretien et Services est libre de travailler pour d'autres clients, entreprises et plateformes, y compris des concurrents de Zelmo. Les Demandeurs de Services rencontrés par le biais de la Plateforme Zelmo font exception : le travail effectué pour eux doit être planifié et payé sur la Plateforme Zelmo. Si le/la Professionnel(le) de l'Entretien et Services souhaite travailler pour un tel Demandeur de Services en dehors de la Plateforme Zelmo, il/elle doit à Zelmo des frais de mise en relation de 5 000$ (USD) par Demandeur de Services. Les clients que le/la Professionnel(le) de l'Entretien et Services avait déjà et a invités sur la Plateforme Zelmo ne sont pas concernés.",
        subtitle: '8. AUTRES ACTIVITÉS PROFESSIONNELLES',
      },
      section90: {
        description:
          "Les parties reconnaissent avoir exigé que le présent Contrat et tous les documents s'y rapportant soient rédigés en anglais.\n\nEn cliquant sur « Accepter », vous acceptez le présent Contrat.\nVous comprenez que votre signature électronique a la même valeur qu'une signature manuscrite.",
        subtitle: '9. LANGUE',
      },
    },
    disclaimer:
      'Pour votre confort, nous avons traduit le présent contrat en français. Cette version est uniquement à titre informatif. La version définitive et juridiquement valide reste la version originale ',
    disclaimerTwo: 'en anglais.',
  },
};
