/*
 * Holds the German wording for a cleaner's video bio, customer reviews and the replies to them,
 * and the flow for offering handyman services through Mendova. It is one constant object literal
 * with no functions, so nothing is computed here and no order of calls matters. The top-level
 * groups follow features, and the nested groups follow the modal, step or section where a sentence
 * is shown. Text reaches a screen by its key path, so moving or renaming a key breaks whoever
 * reads that path, while changing a value alters only the wording. The import is type-only and
 * leaves no trace at run time.
 */
import type { Texts } from '../texts';

/**
 * Markers stay in the strings as plain text, because nothing here fills them. Two notations occur,
 * {{city}} and %{name}, so keep the notation and the name inside it exactly as written when
 * rewording. With price 20 and currency EUR, minimumRateError reads "Der Preis muss mindestens 20
 * EUR sein". Some values also carry b or br tags that must survive translation. Under
 * teammateReviews, each rating from 1 to 5 has a short label and a second one with the suffix
 * Filter; 1 needs its own singular, "1 Stern" against "2 Sterne". Those keys are quoted because an
 * identifier cannot start with a digit.
 */
export const reviewsVideoBioHandyman: Texts = {
  removeVideoBioModal: {
    ctaRemoveVideo: 'Video entfernen',
    description:
      'Wenn du dieses Video entfernst, ist es nicht mehr in deinem Marketplace-Profil zu sehen. Du kannst später ein neues erstellen.',
    successMessage: 'Deine Video-Bio wurde aus deinem Profil entfernt.',
    title: 'Bist du sicher, dass du die Video-Bio aus deinem Profil entfernen möchtest?',
  },
  videoBio: {
    createVideoModal: {
      title: '<b>Deine Video-Bio wird von unserem Team geprüft. </b><br>Videos, die gegen die Regeln verstoßen, werden abgelehnt.',
      rules: {
        contactInfo: 'Keine Kontaktdaten.',
        footer: 'Video-Bios werden mit VideoAsk aufgenommen. Am besten geht das auf deinem Handy.',
        logo: 'Kein Text und keine Logos.',
        maxLenght: '2 Minuten Videolänge',
        neckUp: 'Nur von der Taille aufwärts.',
      },
    },
    profileSection: {
      description: 'Gewinne mehr Kunden mit einem kurzen Video, in dem du dich und deine Arbeit vorstellst.',
      title: 'Video-Bio',
      infoText: {
        onReview: 'Dein Video wird geprüft.',
        processed: 'Dein Video wird verarbeitet. Wir sagen dir Bescheid, sobald es fertig ist.',
        submitForReview: 'Sende dein Video zur Prüfung an unser Team, damit es in deinem Profil erscheinen kann.',
      },
    },
    rejectedReason: {
      businessContactInfo: 'Dein Video zeigt Firmen- oder Kontaktdaten.',
      cutOff: 'Dein Video bricht vor dem Ende ab.',
      differentPerson: 'Die Person in deinem Video ist nicht die auf deinem Profilfoto.',
      multiplePeople: 'Dein Video zeigt mehr als eine Person.',
      tooDark: 'Dein Video ist zu dunkel.',
      tooLong: 'Dein Video ist zu lang.',
    },
  },
  marketplaceReviews: {
    byAHost: 'Gastgeber einer Ferienunterkunft in {{city}}, {{state}}',
    cleanerReviews: "%{name}'s Bewertungen",
    dateLeastRecent: 'Datum (älteste zuerst)',
    dateMostRecent: 'Datum (neueste zuerst)',
    filter: 'Filter',
    filterBy: 'Filtern nach:',
    resetFilter: 'Zurücksetzen',
    sortBy: 'Sortieren nach:',
  },
  replyToReviews: {
    bannerTitle: 'Deine Antwort wurde gesendet. Sie ist sichtbar, wenn unser Team sie genehmigt.',
    cleanerReply: 'Antwort der Reinigungskraft',
    inputTitle: 'Auf diese Bewertung antworten',
    pendingTitle: 'Deine Antwort (Genehmigung ausstehend)',
    placeholder: 'Schreibe deine Nachricht',
    title: 'Auf Bewertung antworten',
    yourReply: 'Deine Antwort',
    confirmation: {
      subtext: 'Nach dem Senden kannst du deine Antwort nicht mehr ändern und keine neue senden.',
      title: 'Bist du sicher, dass du deine Antwort abschicken willst?',
    },
    popUp: {
      text: 'Deine Antwort ist in deinem Profil sichtbar, sobald unser Team sie genehmigt hat. <b>Nach dem Senden kannst du sie nicht mehr ändern und keine neue senden</b>.',
      title: 'Auf Bewertung antworten',
    },
    visibleIfApproved: {
      infoText: 'Deine Antwort ist sichtbar, wenn unser Team sie genehmigt.',
    },
  },
  replyToUpdatedReviews: {
    areYouSureModal: {
      description:
        'Nach dem Senden kannst du deine Antwort nicht mehr ändern und keine neue senden. Sie ist in deinem Profil sichtbar, sobald unser Team sie genehmigt hat.',
    },
    step1: {
      newReview: 'Neue Bewertung:',
      previousReview: 'Vorherige Bewertung:',
      title: 'Dieser Kunde hat seine Bewertung geändert',
    },
    step2: {
      byAHost: 'Von einem Gastgeber in {{cityState}} - MMM, YYYY',
      newReview: 'Neue Bewertung:',
      replyInput: 'Auf diese Bewertung antworten',
    },
  },
  teammateReviews: {
    '1Stars': '1 Stern',
    '1StarsFilter': '1-Stern-Bewertungen',
    '2Stars': '2 Sterne',
    '2StarsFilter': '2-Sterne-Bewertungen',
    '3Stars': '3 Sterne',
    '3StarsFilter': '3-Sterne-Bewertungen',
    '4Stars': '4 Sterne',
    '4StarsFilter': '4-Sterne-Bewertungen',
    '5Stars': '5 Sterne',
    '5StarsFilter': '5-Sterne-Bewertungen',
    myReviews: 'Meine Bewertungen ',
    ratingTags: {
      careful: 'Sorgfältig',
      categoryNegative: 'Negativ',
      categoryPositive: 'Positiv',
      detailOriented: 'Achtet auf Details',
      didntFollowInstructions: 'Anweisungen nicht befolgt',
      late: 'Zu spät',
      noShow: 'Nicht erschienen ',
      onTime: 'Pünktlich',
      polite: 'Höflich',
      professional: 'Professionell ',
      responsive: 'Antwortet schnell',
      rude: 'Unhöflich',
      sloppy: 'Schlampig',
      thorough: 'Gründlich',
      unprofessional: 'Unprofessionell',
      unresponsive: 'Antwortet nicht',
    },
  },
  mendova: {
    dashboardModal: {
      checkbox: 'Diese Nachricht nicht mehr anzeigen',
      continueCta: 'Fortfahren',
      description:
        'Gastgeber brauchen auch Hilfe bei Reparaturen, Pools und Gärten. Füge deinem Profil die Hausmeister-Dienste von Mendova hinzu und bekomme mehr Arbeit.',
    },
    onboardingWizard: {
      errorModal: 'Bitte wähle mindestens eine Dienstleistung',
      leaveFlowModal: {
        body: 'Deine Angaben werden nicht gespeichert.',
        leaveCta: 'Ja, verlassen',
        title: 'Diese Seite verlassen?',
      },
      step1: {
        nextCta: 'Weiter: Preise festlegen',
        subtitle: 'Wähle alles aus, was zutrifft.',
        title: 'Welche Dienstleistungen bietest du an?',
        service1: {
          body: 'Türen, Regale, Schlösser und andere Kleinigkeiten im Haus reparieren.',
          title: 'Einfache Reparaturen',
        },
        service2: {
          body: 'Lecks abdichten, Abflüsse frei machen und Wasserhähne austauschen.',
          title: 'Kleine Klempnerarbeiten',
        },
        service3: {
          body: 'Filter wechseln und Heizung und Klimaanlage in Schuss halten.',
          title: 'Filterwechsel und Wartung von Klimaanlagen',
        },
        service4: {
          body: 'Herausfinden, warum ein Gerät nicht funktioniert, und es reparieren.',
          title: 'Reparatur und Fehlersuche bei Haushaltsgeräten',
        },
        service5: {
          body: 'Rasen mähen, schneiden und den Garten in Ordnung halten.',
          title: 'Garten- und Landschaftspflege',
        },
        service6: {
          body: 'Den Pool reinigen und das Wasser klar und sicher halten.',
          title: 'Poolpflege',
        },
        service7: {
          body: 'Zimmer streichen und Flecken und Kratzer ausbessern.',
          title: 'Malerarbeiten oder Ausbesserungen',
        },
        service8: {
          body: 'Ameisen, Schaben und andere Schädlinge fernhalten.',
          title: 'Schädlingsbekämpfung',
        },
      },
      step2: {
        infoText:
          'Hausmeister-Projekte von Mendova werden nach Stunden abgerechnet, mit einem Mindestbetrag pro Projekt, egal wie lange es dauert',
        minimumRateError: 'Der Preis muss mindestens {{price}} {{currency}} sein ',
        minumumRate: 'Mindestpreis pro Projekt*',
        rateError: 'Bitte gib einen Preis ein',
        submitCta: 'Meine Preise speichern',
        subtitle: 'Du kannst sie jederzeit ändern.',
        title: 'Lege deine Preise fest',
      },
      step3: {
        bulletPoint1: 'Gastgeber in deiner Gegend können dich für Hausmeister-Arbeiten finden.',
        bulletPoint2: 'Wir sagen dir Bescheid, wenn eine neue Anfrage kommt.',
        title: 'Alles bereit!',
      },
      step4: {
        fieldTitle: 'Über deine Arbeit als Hausmeister',
        successMessage: 'Deine Bio wurde aktualisiert!',
        title: 'Aktualisiere deine Bio',
        updateCta: 'Bio aktualisieren',
        ideaCard: {
          body: 'Erzähl Gastgebern, wie lange du diese Arbeit schon machst, welche Reparaturen du am besten kannst und welches Werkzeug du mitbringst.',
          title: 'Brauchst du eine Idee?',
        },
      },
    },
    teasingModal: {
      addCta: 'Hausmeister-Dienste hinzufügen',
      body: 'Kannst du einen tropfenden Wasserhahn reparieren oder eine Wand streichen? Biete es Gastgebern in deiner Gegend an und verdiene mehr.',
      header: 'Hausmeister',
      title: 'Mach mit Mendova mehr als nur Reinigung',
    },
    updateRatesModal: {
      infoText: 'Der neue Preis gilt nicht für Projekte, die du schon angenommen hast',
      successMessage: 'Deine Preise wurden aktualisiert!',
      title: 'Aktualisiere deine Preise',
    },
    profileSection: {
      rentalRates: {
        title: 'Hausmeister-Preise',
        updateCta: 'Preise aktualisieren',
      },
    },
  },
};
