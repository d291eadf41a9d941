/*
 * Holds the German wording for the marketplace application, account setup, bidding, welcome calls
 * and the cleaner's profile as one nested constant. It runs no logic: a text is reached by its
 * path of keys, and the `Texts` annotation lets the compiler check the tree against the shared
 * type. Many values are plain sentences, while others are templates with gaps, contain markup or
 * are date patterns, so an edit must keep those parts intact. The texts address the cleaner
 * informally with "du"; the prepared reference request, which goes to a client, uses the formal
 * "Sie".
 */
import type { Texts } from '../texts';

/**
 * Names inside double braces, such as `date` or `quantity`, are gaps to be filled and must keep
 * their spelling, though they may move within the sentence. The same goes for link targets like
 * 'rescheduleLink', which are names rather than addresses, and for the letters in patterns like
 * 'DD.MMM.YYYY'. Numbered keys such as '1' are property names, not list positions. Line breaks and
 * spaces at the end of a text belong to its value. Several sentences occur under more than one
 * path, for example both `youScheduled` texts, so rewording one leaves the other unchanged.
 */
export const applicationAndProfile: Texts = {
  bio: 'Bio',
  blockProfileUpdate:
    'Du kannst deine persönlichen Daten nicht ändern, weil du dich im Prozess der Marketplace-Bewerbung befindest.\nSobald alle erforderlichen Schritte abgeschlossen sind, kannst du zurückkehren, um deine Daten zu aktualisieren.',
  snnInfoLink: 'Das brauchst du für die Arbeit mit Zelmo. Wir fragen in einem späteren Schritt danach.',
  snnQuestion: 'Hast du eine SSN, ITIN oder EIN?',
  marketplaceApplication: {
    addReferenceStep: {
      defaultRequestMessage:
        'Hallo, ich bewerbe mich beim Marketplace von Zelmo, um Aufträge für die Reinigung von Ferienunterkünften zu finden und mein Geschäft auszubauen. Würden Sie mir bitte eine Referenz für meine Reinigungsarbeit geben? Es geht sehr schnell, und ich danke Ihnen für Ihre Unterstützung. Vielen Dank!',
    },
    cantAcceptYourApplicationNow: {
      text: 'In deiner Gegend ist die Höchstzahl neuer Reinigungskräfte erreicht. Wir schreiben dir eine E-Mail, sobald wir weitere Reinigungskräfte brauchen.',
      title: 'Wir können deine Marketplace-Bewerbung gerade nicht annehmen.',
    },
  },
  marketplaceApplicationFlow: {
    profileStep: {
      nextButtons: {
        step1: {
          descriptionOfYourself: 'Weiter: Deine Beschreibung',
        },
        step2: {
          businessInformation: 'Weiter: Angaben zur Firma',
        },
        step3: {
          photoId: 'Weiter: Personalausweis',
        },
        step4: {
          personalInformation: 'Weiter: Persönliche Daten',
        },
        step5: {
          profilePicture: 'Weiter: Profilfoto',
        },
      },
    },
  },
  marketplaceApplicationSetup: {
    additionalReferenceRequest: 'Wir brauchen weitere Referenzen, um deinen Antrag zu prüfen.',
    bioFieldPlaceholder: 'Mach mit einer professionellen Beschreibung einen tollen ersten Eindruck!',
    congratsDescription:
      'Dein Konto ist nun bereit, Angebote zu erhalten. Du wirst in Kürze im Bereich Marketplace Angebote sehen. \nViel Glück!\n',
    later: 'Später',
    title: 'Zelmo Marketplace',
    afterWorkReferences: {
      addAReference: 'Referenz hinzufügen',
      description: 'Mindestens eine Referenz muss antworten, sonst wird dein Antrag nicht bearbeitet.',
      notRequested: 'Du hast noch keine Referenzen angefragt.',
      oneReference: 'Du brauchst mindestens 1 Referenz.',
      oneReferenceRequired: 'Eine Referenz ist Pflicht, aber mit mehr Referenzen wirst du eher angenommen.',
      reminder: 'Du hast {{name}} eine Erinnerung gesendet!',
      requestFinished: 'Antworten deiner Referenzen: {{number}}',
      subTitle: 'Warten auf Antworten',
      title: 'Referenzen',
      waiting_responses: 'Warten auf Antwort',
      youHave: 'Du hast 1 Referenzanfrage gesendet',
      youHavePlural: 'Du hast {{quantity}} Referenzanfragen gesendet.',
    },
    applicationDenied: {
      applicationDeferred: 'Dein Antrag wurde zurückgestellt',
      reachedTheLimit:
        'In deiner Gegend ist die Höchstzahl neuer Reinigungskräfte erreicht. Wir schreiben dir eine E-Mail, sobald wir weitere Reinigungskräfte brauchen.',
    },
    applicationReview: {
      description: 'Unser Team prüft deine Referenzen und teilt dir das Ergebnis mit.',
      reviewRevisionRequest:
        'Bitte füge weitere Referenzen hinzu, die deine Erfahrung mit der Reinigung von Ferienunterkünften bestätigen können.',
      subTitle: 'Ausstehend',
      title: 'Prüfung des Antrags',
    },
    callScheduledModal: {
      youScheduled: 'Du hast einen Anruf am {{date}} um {{time}} vereinbart.',
    },
    cleaningExperience: {
      description: 'Erzähl uns von deiner Erfahrung mit der Reinigung von Ferienunterkünften. ',
      haveYouCleanedVacationRentalsBefore: 'Hast du schon einmal Ferienunterkünfte gereinigt?',
      title: 'Erfahrung',
      yearsOfExperience: 'Jahre Erfahrung',
    },
    errors: {
      contactRequired: 'Der Kontakt ist erforderlich',
      nameRequired: 'Der Name ist erforderlich',
    },
    profile: {
      description: 'Füge ein Foto, eine kurze Bio und deine persönlichen Daten hinzu.\n',
      descriptionv2: 'Stell dich deinen künftigen Kunden vor.',
      title: 'Profil',
      beforeYouStartModal: {
        bulletPoint1: '1. Ein Foto von dir als Profilfoto.',
        bulletPoint2:
          '2. Eine Bio mit einer professionellen Beschreibung deiner Erfahrung mit der Reinigung von Ferienunterkünften, etwa 60 Wörter, für einen tollen ersten Eindruck!',
        bulletPoint3: '3. Ein Foto deines Führerscheins, Reisepasses oder Personalausweises, Vorder- und Rückseite.',
        title: 'Halte Folgendes bereit, bevor du beginnst:',
      },
      photoID: {
        back: 'Rückseite',
        front: 'Vorderseite',
      },
      step1: {
        addPhoto: 'Foto hinzufügen',
        bioInputDescription:
          '<b>Achte darauf, dass deine Bio gültig ist.</b> Gib keinen Nachnamen, Firmennamen, keine Adresse, Telefonnummer, Website, E-Mail-Adresse und keine sozialen Netzwerke an.',
        bioInputDescription1: 'Achte darauf, dass deine Bio gültig ist. ',
        bioInputDescription2:
          'Gib keinen Nachnamen, Firmennamen, keine Adresse, Telefonnummer, Website, E-Mail-Adresse und keine sozialen Netzwerke an.',
        bioInputError: 'Deine Bio muss mindestens 75 Zeichen lang sein. Bitte hebe deine Reinigungserfahrung hervor.',
        bioInputSuccess: 'Deine Bio sieht gut aus. Da geht noch mehr! Kunden lieben eine ausführliche Bio.',
        bioInputSuccessGreat: 'Das ist eine tolle Bio! Ein super Start!',
        errorImage: 'Du musst ein Foto hochladen, bevor du weitermachst',
        errorImageID: 'Du musst einen gültigen Ausweis hochladen, bevor du weitermachst',
        howToGetGreatBio: 'So schreibst du eine tolle Bio.',
        rulesToGetPhotoApproved1: 'Ohne gültiges Foto wird dein Antrag nicht genehmigt.',
        rulesToGetPhotoApproved2: 'Richtlinien und Beispiele für genehmigte Fotos',
        shouldBeUrl: 'Muss eine gültige Webadresse sein',
        subtitleInsidePage: 'Dieses Profilfoto sehen deine möglichen Kunden.',
        title2InsidePage: 'Kurze Beschreibung von dir',
        titleInsidePage: 'Profilfoto',
        websiteIfHaveOne: 'Website (falls du eine hast)',
      },
      step2: {
        photoID: 'Personalausweis',
        pleaseUploadAnID: 'Bitte lade ein Foto deines Ausweises hoch.',
        rulesToGetPhotoApproved1: 'Ohne gültige Fotos deines Ausweises wird dein Antrag nicht genehmigt.',
        rulesToGetPhotoApproved2: 'Warum wir deinen Ausweis brauchen',
      },
      step3: {
        dateOfBirth: 'Geburtsdatum',
        errorFirstName: 'Du musst deinen Vornamen angeben',
        errorLastName: 'Du musst deinen Nachnamen angeben',
        firstName: 'Vorname',
        haveYouEverEnvolveInViolence: 'Wurdest du schon einmal wegen Diebstahls oder einer Gewalttat verurteilt?',
        infoDateOfBirth: 'Dein Name und dein Geburtsdatum müssen mit deinem Ausweis übereinstimmen.',
        infoHaveYouEverEnvolveInViolence: 'In einem späteren Schritt machen wir eine Hintergrundprüfung.',
        lastName: 'Nachname',
        selectADate: 'Datum auswählen',
        title: 'Persönliche Daten',
      },
    },
    requestsText: {
      requestSuccess: 'Schritt {{number}} abgeschlossen',
      tooltipSuccess: 'Die Referenzanfrage wurde gesendet.',
    },
    serviceArea: {
      cannotFindAddress: 'Ich finde meine Adresse nicht',
      description: 'Wähle, wo du arbeiten möchtest.',
      subtitleInsidePage:
        'Du kannst jede Adresse in der gewünschten Gegend angeben, es muss nicht deine eigene sein. Wenn du an mehreren Orten arbeitest, kannst du sie später in deinem Profil hinzufügen, sobald dein Antrag genehmigt ist.',
      title: 'Einsatzgebiet',
      titleInsidePage: 'Gib eine Adresse ein, um dein Einsatzgebiet festzulegen',
      titleMap: 'Wie weit möchtest du fahren?',
    },
    status: {
      completed: 'Abgeschlossen',
    },
    stepsAway: {
      step1: 'Hallo {{cleaner}}, wir führen dich durch deinen Antrag.',
      step2: 'Toller Start! Sag uns jetzt, wo du arbeiten möchtest.\n',
      step3: 'Gut gemacht! Erstelle als Nächstes dein Profil.',
      step4: "Juhu! Fast geschafft! Beende den letzten Schritt und das war's!",
      step5: 'Alles fertig! Jetzt müssen deine Referenzen antworten.',
    },
    workReferences: {
      addAnother: 'Weitere Referenz hinzufügen',
      atLeastOneReference: 'Mindestens eine Referenz muss antworten, sonst wird dein Antrag nicht angenommen.',
      buttonText: 'Referenzen anfragen',
      description: 'Bitte frühere Kunden, uns von deiner Arbeit zu erzählen.',
      emailInvitation: 'Nachricht an deinen Kunden',
      howReferencesWorks: 'So funktionieren Referenzen',
      subtitleInsidePage: 'Füge Kunden hinzu, für die du gereinigt hast. Wir fragen sie nach deiner Arbeit.',
      title: 'Arbeitsreferenzen',
      titleInsidePage: 'Wer kann deine Arbeit empfehlen?',
      finalModal: {
        body: 'Du hast deine Marketplace-Bewerbung abgeschlossen. Unser Team braucht 2-3 Tage, um deine Referenzen zu prüfen.\n',
      },
    },
    list: {
      modalClose: {
        buttonResume: 'Antrag fortsetzen',
        continueLater: 'Später fortsetzen',
        description: 'Du bekommst keine Arbeitsangebote von Kunden mit Ferienunterkünften, bis dein Antrag vollständig ist.',
        title: 'Möchtest du deine Marketplace-Bewerbung später fortsetzen?',
        unsaved: 'Was du hier eingegeben hast, wird nicht gespeichert.',
      },
    },
  },
  modalAskingForReferences: {
    title: 'So funktionieren Referenzen',
    bodyTexts: {
      '1': 'Gib die Namen und Kontaktdaten von Kunden an, für die du schon gereinigt hast.',
      '2': 'Wir bitten sie per E-Mail oder SMS um Informationen über dich und deine Arbeit.',
      '3': 'Sie müssen ein Online-Formular ausfüllen, um deine Referenz zu senden.',
      '4': 'Unser Kundensupport prüft die Referenzen, bevor dein Antrag genehmigt wird.',
    },
  },
  modalRulesToCreateGreatBio: {
    title: 'So schreibst du eine tolle Bio',
    bodyTexts: {
      '1': 'Kunden lieben eine ausführliche Bio. <b>Hebe deine Erfahrung mit der Reinigung von Ferienunterkünften hervor.</b>\n',
      '2': '<b>Kurz, aber nicht zu kurz: </b>Eine gute Bio hat etwa 300 Zeichen.',
      '3': 'Kurz, aber nicht zu kurz: ',
      '4': 'Eine gute Bio hat etwa 300 Zeichen.',
    },
  },
  modalRulesToGetPhotoApprovedModal: {
    title: 'Wir prüfen jedes Profilfoto. Fotos, die gegen diese Regeln verstoßen, werden abgelehnt.',
    bodyTexts: {
      '1': 'Porträt (nur das Gesicht).',
      '2': 'Gesicht in der Mitte.',
      '3': 'Nur eine Person.',
      '4': 'Hell und scharf.',
      '5': 'Aufgeräumter Hintergrund.',
      '6': 'Keine App-Filter (z. B. Snapchat).',
      '7': 'Kein Logo oder Text.',
      '8': 'Vergiss nicht zu lächeln!',
    },
  },
  modalWhyWeNeedYourID: {
    title: 'Warum wir deinen Ausweis brauchen',
    bodyTexts: {
      '1': 'Wir müssen deine Identität prüfen, um <b>Kunden zu versichern, dass du die Person bist, die du angibst.</b>',
      '2': 'Als Ausweis gelten ein gültiger Führerschein oder Reisepass. <b>Du kannst jeden aktuellen Ausweis einer anerkannten Behörde verwenden.</b>',
      '3': 'Deine Ausweisdokumente <b>werden nicht an Dritte weitergegeben.</b>',
      '4': 'ein gültiger Führerschein oder Reisepass.',
      '5': 'Deine Ausweisdokumente <b>werden nicht an Dritte weitergegeben.</b>',
      '6': 'werden nicht an Dritte weitergegeben.',
    },
  },
  photoIdModal: {
    acceptableForms: 'Als Ausweis gelten <b>ein gültiger Führerschein oder Reisepass.</b>',
    needToVerify: 'Wir müssen deine Identität prüfen, um <b>Kunden zu versichern, dass du die Person bist, die du angibst.</b>',
    whyWeNeed: 'Warum wir deinen Ausweis brauchen',
    yourIdDocuments: 'Deine Ausweisdokumente <b>werden nicht an Dritte weitergegeben.</b>',
  },
  socialNetworks: {
    description: 'Zeig uns, dass du seriös bist. So können wir besser erkennen, ob du eine Einzelperson oder eine Firma bist.',
    placeholder: 'Benutzername',
    title: 'Soziale Netzwerke',
  },
  addressAutoCompleteModal: {
    gettingAddressDetails: 'Adressdetails werden geladen...',
    startTyping: 'Gib deine Adresse ein',
  },
  photoUpload: {
    chooseSource: 'Quelle wählen',
    fromCamera: 'Kamera',
    fromLibrary: 'Galerie',
    pleaseAllowGallery: 'Bitte erlaube der App in deinen Einstellungen den Zugriff auf deine Fotos',
  },
  snnInfoDialog: {
    body1:
      '<b>Eine Individual Taxpayer Identification Number (ITIN)</b> ist eine Steuernummer für bestimmte Ausländer mit und ohne Wohnsitz in den USA, ihre Ehepartner und Angehörigen, die keine <b>Social Security Number (SSN)</b> bekommen können.',
    body2:
      '<b>Eine Employer Identification Number (EIN)</b> heißt auch Federal Tax Identification Number und bezeichnet ein Unternehmen, das in den USA tätig ist.',
    title: 'Was sind eine ITIN und eine EIN?',
  },
  accurateBackgroundEmailCanOnlyBeResentOncePerDayErrorMessage:
    'Du kannst die E-Mail von Accurate Background leider nur einmal am Tag erneut senden. Bitte versuche es morgen noch einmal.',
  resendAccurateBackgroundEmailButton: 'E-Mail noch einmal senden',
  marketplaceAccountSetup: {
    congratsDescription:
      'Dein Konto ist nun bereit, Angebote zu erhalten. Du wirst in Kürze im Bereich Marketplace Angebote sehen. \nViel Glück!\n',
    stepsAway: 'Nur noch wenige Schritte, bis du neue Arbeitsangebote von Kunden bekommst',
    agreeToTerms: {
      description: 'Bitte lies unsere Allgemeinen Geschäftsbedingungen und stimme ihnen zu.',
      timeToComplete: '1 Minute',
      title: 'Den Allgemeinen Geschäftsbedingungen zustimmen',
    },
    backgroundCheck: {
      backgroundCheckBadge: 'Abzeichen "Hintergrundprüfung"',
      badgePrice: '14,99 $',
      checkOut: 'Checkout',
      cleanersWin: 'Reinigungskräfte mit Hintergrundprüfung gewinnen mehr Gebote.',
      customersTrust: 'Kunden vertrauen dir ihr Zuhause an. Eine Hintergrundprüfung zeigt ihnen, dass sie das können.\n',
      description: 'Für den Marketplace brauchst du eine Hintergrundprüfung.',
      letWorldKnow: 'Zeige der Welt, dass man dir vertrauen kann!',
      onceYouSubmit:
        'Die Hintergrundprüfung macht "Accurate Background". Sobald du bezahlt hast, bekommst du von dort eine E-Mail an {{email}}. Folge den Anweisungen in der E-Mail. Wenn Accurate Background uns das Ergebnis mitteilt, sagen wir dir Bescheid. Hast du bestanden, erscheint dein Abzeichen in deinem Profil.',
      paymentInformation: 'Zahlungsdaten',
      prequalify: 'Wenn du bestanden hast, kannst du auf neue Marketplace-Angebote bieten.',
      timeToComplete: '5 Minuten',
      title: 'Hintergrundprüfung',
      whoCanPassABackgroundCheck: 'Wer kann eine Hintergrundprüfung bestehen?',
      whyWeNeed: 'Warum wir das brauchen und wer bestehen kann',
      youCanPass: 'Du kannst bestehen, wenn du nicht wegen Diebstahls oder einer Gewalttat verurteilt wurdest.',
      customDescriptions: {
        pending:
          '<b>Hintergrundprüfung ausstehend:</b> Dein Kauf läuft am {{expiration_date}} ab. <b>Sieh in deinem Posteingang nach</b>, ob du eine <b>E-Mail von unserem Anbieter für Hintergrundprüfungen "Accurate Background"</b> hast. Folge dem Link und gib deine persönlichen Daten auf der Website ein.',
        purchase_expired:
          'Du hast deine persönlichen Daten nicht eingereicht, bevor dein Kauf der Hintergrundprüfung am {{expiration_date}} abgelaufen ist.',
      },
      customStatusDescriptions: {
        pending: 'Ausstehend',
        purchase_expired: 'Kauf abgelaufen',
      },
    },
    backgroundCheckStatus: {
      expired: 'Abgelaufen',
    },
    callScheduledModal: {
      youScheduled: 'Du hast einen Anruf am {{date}} um {{time}} vereinbart.',
    },
    covidCourse: {
      description:
        'Zelmo hat nach den Empfehlungen von CDC und WHO einen "Kurs zu COVID-19 und Sicherheit" für Reinigungskräfte von Ferienunterkünften erstellt.',
      timeToComplete: '10 Minuten',
      title: 'COVID-19-Kurs',
    },
    paymentAccount: {
      description: 'Werde schneller und automatisch auf dein jetziges Bankkonto bezahlt.',
      text: 'Verbinde dein Bankkonto mit Stripe, um deine Auszahlungen zu erhalten.',
      timeToComplete: '2 Minuten',
      title: 'Auszahlungskonto einrichten',
    },
    status: {
      completed: 'Abgeschlossen',
    },
    welcomeCall: {
      description: 'Vereinbare einen Willkommensanruf mit unseren Konto-Managern, um das Beste aus der Plattform herauszuholen.',
      rescheduleOrCancel: "<a href='rescheduleLink'>Verschieben</a> oder <a href='cancelLink'>Absagen</a>",
      timeToComplete: '30 Sekunden',
      title: 'Willkommensanruf vereinbaren',
      buttons: {
        rescheduleYourCall: 'Anruf verschieben',
      },
      customDescriptions: {
        canceled: 'Dein Anruf wurde abgesagt. Bitte vereinbare einen neuen Willkommensanruf.',
        missed: 'Du hast deinen Anruf verpasst. Bitte vereinbare einen neuen Willkommensanruf.',
        scheduled: 'Dein Willkommensanruf ist am {{expiration_date}} um {{time}}. Bitte nimm über den Google-Meet-Link teil!',
        scheduledNeedToMakeChanges: "Möchtest du diesen Termin ändern? <a href='link'>Verschieben</a> oder <a href='link'>Absagen</a>.",
      },
      customStatusDescriptions: {
        canceled: 'Abgesagt',
        missed: 'Verpasst',
        scheduled: 'Geplant',
      },
      customTitles: {
        missed: 'Neuen Willkommensanruf vereinbaren',
        scheduled: 'Willkommensanruf',
      },
    },
  },
  accountSetUp: {
    missingInfo: {
      body: 'In deinem Auszahlungskonto fehlen Angaben. Bitte ergänze die Pflichtangaben, damit du Auszahlungen erhalten kannst.',
      cta: 'Fehlende Angaben ergänzen',
      title: 'In deinem Auszahlungskonto fehlen Angaben',
    },
  },
  accountSetup: {
    setupPayoutAccountScreen: {
      connectWithStripe: 'Mit Stripe verbinden',
      infoText:
        'Unser Zahlungsdienst Stripe fragt dich nach der Website deiner Firma. Wenn du keine hast, lass den Link, den wir für dich erstellt haben, im Feld stehen.',
      text: 'Richte ein Konto bei Stripe ein, um Zahlungen deiner Kunden direkt auf dein jetziges Bankkonto zu erhalten.',
      title: 'Werde schneller und automatisch auf dein Bankkonto bezahlt',
      infoBar: {
        point1: 'Deine Kunden zahlen über Zelmo. Unser Zahlungsdienst Stripe überweist das Geld auf dein Bankkonto.',
        point2: 'Hast du noch Fragen? Sieh dir unsere FAQ an:',
        title: 'So funktionieren Zahlungen',
      },
      mandatoryPayoutAccountBanner: {
        addressNotSupported:
          "Die von dir eingegebene Adresse verursacht ein Problem bei Zahlungen über Stripe. Bitte, <a href='contactCustomerSupport'>kontaktiere mit unserem Kundensupport</a>, um deine Daten zu ändern.",
        paymentsDisabled:
          'Die Zahlungen in deinem Stripe-Konto sind deaktiviert. Bitte wende dich direkt an Stripe, um sie zu aktivieren. Sobald dein Konto in Ordnung ist, kannst du wieder bieten.',
        title: 'Auszahlungskonto erforderlich:',
      },
      stripeAccountConnectedBanner: {
        accountIsConnected: 'Dein Stripe-Konto ist verbunden!',
        readyToAcceptPayments: 'Du kannst jetzt Zahlungen erhalten!',
      },
    },
  },
  backgroundCheckNotApprovedBanner: {
    text: 'Leider kann deine Marketplace-Bewerbung nicht genehmigt werden, wie in unserer Servicevereinbarung festgelegt.',
    title: 'Du hast die Hintergrundprüfung nicht bestanden.',
  },
  badgeItems: {
    backgroundText: 'Kunden wissen, dass sie dir vertrauen können!',
    backgroundTitle: 'Hintergrundprüfung',
    bondingText: 'Deine Kunden wissen, dass du eine Kaution hinterlegt hast!',
    bondingTitle: 'Kaution',
    liabilityText: 'Deine Kunden sind durch die Schadenversicherung geschützt.',
    liabilityTitle: 'Haftpflichtversicherung\n',
    licenseText: 'Deine Kunden sehen, dass du einen Gewerbeschein hast.',
    licenseTitle: 'Gewerbeschein',
  },
  bidding: {
    missingRequirements: {
      mandatoryMarketplaceRequirementsBackgroundCheck: 'Hintergrundprüfung',
      mandatoryMarketplaceRequirementsBannerText:
        'Um auf neue Marketplace-Angebote zu bieten, brauchst du noch Folgendes: {{requirements}}.',
      mandatoryMarketplaceRequirementsBannerTitle: 'Bevor du bietest',
      mandatoryMarketplaceRequirementsPayoutAccount: 'Stripe-Auszahlungskonto',
      mandatoryMarketplaceRequirementsPhotoId: 'Personalausweis',
      mandatoryMarketplaceRequirementsWelcomeCall: 'Willkommensanruf',
    },
  },
  welcomeCallModal: {
    bestPractices: 'Wie du am besten neue Kunden findest',
    completingProject: 'Dein erstes Projekt abschließen',
    howBiddingWorks: 'So funktioniert das Bieten',
    inABriefCall: 'In einem kurzen Anruf mit einem unserer Konto-Manager erfährst du, was du für deinen Erfolg auf Zelmo brauchst:',
    receivingPayments: 'Zahlungen erhalten',
    retainingCustomers: 'Deine Kunden behalten',
    whatsThisCallFor: 'Wozu dient dieser Anruf?',
    workingWithATeam: 'Mit einem Reinigungsteam arbeiten',
    suspension: {
      callWithManager: 'Anruf mit deinem Konto-Manager',
      congrats: 'Glückwunsch!',
      congratsMessage: 'Du hattest deinen Anruf mit deinem Konto-Manager, und du kannst jetzt wieder bieten. Danke für deine Zeit!',
      dontShowAgain: 'Diese Nachricht nicht mehr anzeigen',
      dontWorry: 'Keine Sorge! In einem kurzen Anruf hilft dir dein Konto-Manager dabei:',
      pickTime: 'Vereinbare einen Anruf mit deinem Konto-Manager und erfahre, was du für deinen Erfolg auf Zelmo brauchst. ',
      scheduled: 'Dein Anruf ist am {{date}} um {{time}}. Wir rufen dich unter {{phone_number}} an.',
      scheduledCall: 'Du hast einen Anruf am {{date}}, {{time}} vereinbart.',
      scheduleWithManager: 'Vereinbare einen Anruf mit deinem Konto-Manager',
      titlePage: 'Vereinbare deinen Anruf',
      whatsThisCallFor: 'Wozu dient dieser Anruf?',
      items: {
        '1': 'Die Regeln für den Chat im Marketplace zu verstehen.\n',
        '2': 'Das Beste aus unserem Marketplace herauszuholen.',
        '3': 'Mehr über Zelmo zu erfahren und darüber, wie wir dein Geschäft voranbringen.',
      },
      missed: {
        buttonTitle: 'Meinen Anruf verschieben',
        description:
          'Du hast deinen Anruf verpasst! Kein Problem! Du kannst einen neuen vereinbaren. Zur Erinnerung: Bis zu diesem Anruf hast du keinen Zugang zu neuen Kunden.',
        title: 'Anruf mit deinem Konto-Manager',
      },
      needSchedule: {
        buttonTitle: 'Meinen Anruf vereinbaren',
        description:
          'Wegen Verstößen im Chat musst du einen kurzen Anruf mit deinem Konto-Manager vereinbaren. Er hilft dir, unsere Plattform besser zu nutzen. Bis dahin hast du keinen Zugang zu neuen Kunden.',
        title: 'Anruf mit deinem Konto-Manager',
      },
    },
  },
  marketplaceProfile: {
    badgeDateFormat: 'DD.MMM.YYYY',
    changesNeedToBeApproved: 'Änderungen an deinem Profil müssen von unserem Team genehmigt werden.',
    dateFormat: 'DD. MMM',
    doneOn: 'Erledigt am: {{date}}',
    headerTitle: 'Mein Profil',
    howCanImprove: 'Wie kann ich besser werden?',
    joined: 'Beigetreten',
    learnMore: 'Mehr erfahren',
    thisIsHowCustomers: 'So sehen deine Kunden deine öffentlichen Angaben. Wir leiten dich auf unsere Website weiter.',
    today: 'Heute',
    viewMyProfile: 'Mein Profil ansehen',
    viewMyPublicProfile: 'Mein öffentliches Profil ansehen',
    whatItMeans: 'Was es bedeutet',
    settings: {
      addLocationButton: 'Standort hinzufügen',
      changesInfoNote: 'Unser Team prüft deine Änderungen, bevor Kunden sie sehen.',
      errorMessageToRequest: 'Du musst dein Profil ändern, um Änderungen anfragen zu können',
      ifMultipleLocations: 'Wenn du an mehreren Orten arbeitest, kannst du unten bis zu 3 hinzufügen.',
      pendingChangeInfo: 'Diese Änderung wartet auf Genehmigung.',
      pendingChangePill: 'Ausstehend',
      title: 'Profil bearbeiten',
      editServiceAreaModal: {
        errorMessage:
          'Du hast dein Einsatzgebiet vor Kurzem geändert und kannst es gerade nicht bearbeiten. Versuche es in {{time_left}} noch einmal.',
        successMessage: 'Dein Einsatzgebiet wurde aktualisiert!',
        text: 'Nach dem Speichern gehen deine ausstehenden Angebote verloren. Du kannst dein Einsatzgebiet erst nach einem Monat wieder ändern.',
        title: 'Bist du sicher, dass du dein Einsatzgebiet ändern möchtest?',
      },
      requestedChangesModal: {
        body1: 'Du hast Änderungen in diesen Bereichen angefragt: ',
        body2: 'Unser Team prüft sie in Kürze.',
      },
      serviceArea: {
        infoTip: 'Wenn du dein Einsatzgebiet änderst, kannst du es erst nach 30 Tagen wieder ändern.',
        successMessage: 'Dein Einsatzgebiet wurde aktualisiert!',
      },
      supportedFormats: {
        info: 'Unterstützte Fotoformate: JPG, PNG.',
      },
    },
    tips: {
      gotIt: 'Alles klar!',
      badges: {
        text: 'Abzeichen zeigen deinen Kunden, dass du ein Profi bist. Du kannst neue Abzeichen holen und sehen, wann sie ablaufen.\n',
        title: 'Abzeichen',
      },
      myAccessLevel: {
        text: 'Diese Karte zeigt deinen Zugang zu neuen Kunden. Am wichtigsten für deinen Status sind behaltene Kunden, Antwortzeit und Bewertungen.\n',
        title: 'Meine Zugangsstufe',
      },
      photoAndDescription: {
        text: 'Das sehen deine Kunden, wenn sie deine Gebote bekommen. Vergiss nicht, in deiner Beschreibung deine Erfahrung mit der Reinigung von Ferienunterkünften hervorzuheben',
        title: 'Foto und Beschreibung',
      },
      reviews: {
        text: 'Bewertungen zeigen echte Meinungen über deine Arbeit und prägen das Bild, das künftige Kunden von dir haben. Mach also gute Arbeit!',
        title: 'Bewertungen',
      },
    },
    levels: {
      betterAccess: {
        howCanImprove: 'Verbessere die Punkte unten, um bevorzugten Zugang zu neuen Kunden zu bekommen.',
        name: 'Besserer Zugang',
        whatItMeans:
          'Ich werde Super-Reinigungskraft, kann Sofortgebote nutzen und bekomme die meisten Angebote von neuen Kunden in meiner Gegend.\n',
      },
      limitedAccess: {
        howCanImprove: 'Verbessere die Punkte unten, um Standardzugang zu neuen Kunden zu bekommen.',
        name: 'Eingeschränkter Zugang',
        whatItMeans: 'Ich bekomme weniger Angebote von neuen Kunden in meiner Gegend.',
      },
      noAccess: {
        howCanImprove: 'Erfülle die Pflichtanforderungen, bevor du auf neue Marketplace-Angebote bietest.',
        name: 'Kein Zugang',
        whatItMeans: 'Ich bekomme keine Angebote von Marketplace-Kunden.',
      },
      preferredAccess: {
        howCanImprove:
          'Ich bin Super-Reinigungskraft, kann Sofortgebote nutzen und bekomme alle Angebote von neuen Kunden in meiner Gegend.',
        name: 'Bevorzugter Zugang',
        whatItMeans: 'Ich bekomme alle Angebote von neuen Kunden in meiner Gegend.',
      },
      standardAccess: {
        howCanImprove: 'Verbessere die Punkte unten, um besseren Zugang zu neuen Kunden zu bekommen.',
        name: 'Standardzugang',
        whatItMeans: 'Ich bekomme einige Angebote von neuen Kunden in meiner Gegend.',
      },
      standardAccessWithInstantBidsEnabled: {
        howCanImprove: 'Verbessere die Punkte unten, um besseren Zugang zu neuen Kunden zu bekommen.',
        modalTitle: 'Standardzugang mit Sofortgeboten',
        name: 'Standardzugang',
        tooltip: 'Sofortgebote gibt es nur für Reinigungskräfte, die mehr als 10 Projekte abgeschlossen haben.',
        whatItMeans: 'Ich kann Sofortgebote nutzen und bekomme einige Angebote von neuen Kunden in meiner Gegend.',
      },
    },
    profileScreen: {
      accessLevelCard: {
        subtitle: '(Basiert auf den Punkten unten in den letzten 30 Tagen)',
        title: 'Meine Zugangsstufe zu neuen Kunden',
      },
      badgesCard: {
        checkStatus: 'Status prüfen',
        expirationDate: 'Ablaufdatum:',
        getBadgeButton: 'Abzeichen holen',
        pendingReview: 'Prüfung ausstehend',
        rejectedFiles: 'Abgelehnte Dateien',
        renewButton: 'Abzeichen erneuern',
        text: 'Mit besonderen Abzeichen fällst du auf und gewinnst eher Gebote. Sie zeigen, dass du ein echter Profi bist. Zeige der Welt, dass man dir vertrauen kann!',
        title: 'Abzeichen',
        waitingForPersonalInformation: 'Warten auf persönliche Daten',
      },
      covid19Course: {
        text: 'Deine Kunden sehen, dass du weißt, wie man sicher reinigt.',
        title: 'COVID-19-Kurs',
      },
      covidCard: {
        buttonReviewCourse: 'Kurs noch einmal ansehen',
        buttonTakeCourse: 'Kurs machen',
        buttonTakeQuiz: 'Quiz machen ',
        text: 'Du musst den Kurs zu COVID-19 und Sicherheit abschließen. Er dauert 5 Minuten und schützt dich und deine Kunden. Hol dir das Abzeichen "COVID-19-Kurs" und zeige deinen Kunden, dass du Sauberkeit ernst nimmst und diese Richtlinien gegen die Ausbreitung des Coronavirus befolgst.',
        title: 'Kurs zu COVID-19 und Sicherheit',
      },
      currentLevelCard: {
        nextUpdate: 'Nächste Aktualisierung',
        title: 'Aktuelle Stufe',
      },
      customersRetainedCard: {
        modalHeaderTitle: 'Behaltene Kunden',
        modalText:
          "Behalte neue Projektanfragen im Blick und achte auf die Benachrichtigungen in deiner App. Jedes Mal, wenn deine Kunden ihre Unterkunft reinigen lassen möchten, bekommst du eine Projektanfrage. Wenn du an dem Tag und zu der Uhrzeit Zeit hast, nimm das Projekt an, und es erscheint in deinem Terminplan. Wenn du nach der Verbindung keine Projektanfragen von deinem Kunden siehst, schreib ihm im Chat und bitte ihn, selbst ein Projekt zu erstellen, damit du zeigen kannst, wie gut du reinigst. Neue Kunden findest du auch, indem du auf Marketplace-Angebote bietest. Mehr Tipps gibt es in unserem Blog: <a href='{{article}}'>Reinige weiter für deine jetzigen Kunden.</a>",
        modalTitle: 'Reinige weiter für deine jetzigen Kunden.',
        tagText: 'Großer Einfluss',
        text: 'So viele Marketplace-Kunden hattest du in den letzten 30 Tagen. Das hat großen Einfluss auf deine Zugangsstufe. Versuche also, möglichst viele Kunden zu behalten.',
      },
      profileEditAlert: {
        cancel: 'Abbrechen',
        confirm: 'Ja, ich möchte mein Profil bearbeiten',
        text: 'Deine Änderungen müssen von unserem Team geprüft und genehmigt werden.',
        title: 'Möchtest du dein Profil bearbeiten?',
      },
      responseTimeCard: {
        modalHeaderTitle: 'Antwortzeit',
        modalText:
          "Niemand wartet gern. Antworte schnell auf Marketplace-Angebote von neuen Kunden und auf Projektanfragen von deinen jetzigen Kunden. Wenn du keine Zeit hast, lehne das Angebot oder Projekt ab, damit der Kunde Bescheid weiß. Wenn du sehr spät oder gar nicht antwortest, schadet das deinem Status. Mehr Tipps gibt es in unserem Blog: <a href='{{article}}'>Lass deine Kunden nicht warten.</a>",
        modalTitle: 'Lass deine Kunden nicht warten.',
        tagText: 'Mittlerer Einfluss',
        text: 'So lange brauchst du im Schnitt, um auf neue Marketplace-Angebote und Projektanfragen zu antworten (bieten/annehmen oder ablehnen).',
      },
      reviewsCard: {
        modalHeaderTitle: 'Bewertung',
        modalText:
          'Sei immer pünktlich, sieh dir die Projektdetails an und folge der Checkliste, wenn es eine gibt. Reinige gründlich und denk daran, am Ende auf "Projekt abschließen" zu drücken. Mehr Tipps gibt es in unserem Blog: <a href=\'{{article}}\'>So werden meine Kunden zufriedener.</a>',
        modalTitle: 'So werden meine Kunden zufriedener.',
        tagText: 'Mittlerer Einfluss',
        text: 'Das sind die Bewertungen der Marketplace-Kunden, für die du gereinigt hast, seit du Zelmo beigetreten bist.\n',
      },
      superCleaner: {
        text: 'Super-Reinigungskräfte behalten ihre Kunden, antworten schnell und bekommen ausgezeichnete Bewertungen. Das gibt dir besseren Zugang zu neuen Kunden, die diesen Titel in deinem Profil sehen.',
        title: 'Super-Reinigungskraft',
      },
    },
    tour: {
      accessLevel: {
        footerButton: 'Weiter: Meine Leistung verbessern',
        text: 'Deine Zugangsstufe zeigt deine Leistung auf Zelmo. <b>Je mehr du über unsere Plattform arbeitest, desto höher ist deine Zugangsstufe</b>. \n\nWenn deine Stufe steigt, bekommst du <b>besseren Zugang zu neuen Kunden</b>, verdienst Abzeichen wie "Super-Reinigungskraft" und <b>stehst bei der Suche nach Reinigungskräften weiter oben</b>. \n\nMit einer höheren Stufe sehen Kunden deine Gebote eher und nehmen sie eher an. So verdienst du schneller mehr.',
        title: 'Meine Zugangsstufe',
      },
      improving: {
        footerButton: 'Mein neues Profil ansehen\n',
        text: 'Deine Zugangsstufe hängt von mehreren Punkten ab. Sie steigt, wenn du <b>deine Kunden behältst</b>, also über längere Zeit für sie reinigst. Wichtig ist auch, dass du <b>schnell auf Angebote und Projekte antwortest</b> (auch wenn du sie ablehnst!) und <b>ausgezeichnete Bewertungen</b> von deinen Kunden bekommst. \n\nIn deinem neuen Marketplace-Profil findest du alles, um dein Geschäft auszubauen!',
        title: 'Meine Leistung verbessern\n',
      },
      introduction: {
        footerButton: 'Weiter: Zugangsstufe',
        text: 'Wir haben das Zelmo Marketplace-Profil überarbeitet, damit du <b>deine Leistung besser verfolgen kannst</b>. Du siehst jetzt, <b>was deinen Status beeinflusst</b>, und damit deinen Zugang zu neuen Kunden. \n\nBei jedem Schritt bekommst du <b>Tipps von unseren Experten</b>, wie du die nächste Stufe erreichst und <b>dein Reinigungsgeschäft ausbaust</b>.',
        title: 'Das neue Marketplace-Profil',
      },
    },
  },
  cleanerPortfolioSection: {
    description:
      "Gewinne mehr Kunden mit Fotos, die zeigen, wie gut du Ferienunterkünfte reinigst. Lade bis zu 6 Fotos hoch. Achte darauf, dass sie <a href='link'>unseren Richtlinien</a> entsprechen.",
    descriptionShort: 'Gewinne mehr Kunden mit Fotos, die zeigen, wie gut du Ferienunterkünfte reinigst.',
    title: 'Fotos meiner Arbeit',
    addSinglePhoto: {
      title: 'Foto hinzufügen',
    },
    approvedPhotos: {
      deleteForMore: 'Höchstzahl an Fotos erreicht. Lösche eines deiner Fotos, um weitere hochzuladen.',
      infoText: 'Für mögliche Kunden sichtbar',
      title: 'Genehmigte Fotos',
      uploadLimit: 'Höchstzahl an Fotos erreicht. Du kannst bis zu 6 Fotos in deinem Profil haben.',
    },
    pendingReview: {
      infoText: 'Frage die Änderungen an, damit unser Team sie prüfen kann',
      title: 'Fotos zur Prüfung',
      uploadLimit: 'Höchstzahl an Fotos erreicht. Du kannst bis zu 6 Fotos hochladen.',
    },
    addPhotosGeneric: {
      description: {
        one: 'Lade {{count}} Foto hoch, das zeigt, wie die Unterkunft nach der Reinigung aussah. Verwende die Steuerelemente, um es bei Bedarf zu drehen.',
        other:
          'Lade {{count}} Fotos hoch, die zeigen, wie die Unterkunft vor und nach der Reinigung aussah. Verwende die Steuerelemente, um sie bei Bedarf zu drehen.',
        zero: 'Lade {{count}} Fotos hoch, die zeigen, wie die Unterkunft vor und nach der Reinigung aussah. Verwende die Steuerelemente, um sie bei Bedarf zu drehen.',
      },
    },
  },
  removePhotoConfirmation: {
    description:
      'Wenn du dieses Foto entfernst, ist es nicht mehr in deinem Marketplace-Profil zu sehen. Du kannst es später wieder hinzufügen, sobald unser Team es genehmigt hat.',
    title: 'Bist du sicher, dass du dieses Foto aus deinem Profil entfernen möchtest?',
  },
  removePhotoModal: {
    description: 'Bist du sicher, dass du dieses Foto entfernen möchtest?',
    title: 'Foto entfernen',
  },
  uploadBeforeAfterPicturesModal: {
    after: 'Nachher',
    before: 'Vorher',
    description: 'Zeige mit 2 Fotos, wie es vor und nach deiner Reinigung aussah.',
    title: 'Vorher-/Nachher-Fotos',
  },
  uploadPhotoWarningModal: {
    acceptedPictures: 'Zeigt deine Reinigungserfahrung',
    infoBanner: 'Lade nur Fotos von deiner eigenen Arbeit hoch.',
    subtitle: 'Fotos, die gegen unsere Richtlinien verstoßen, werden abgelehnt.',
    title: 'Wir prüfen die Fotos deiner Arbeit',
    unacceptedPictures: 'Zeigt Kontaktdaten',
  },
  profileScreen: {
    afterFinishing: 'Wenn du Projekte abgeschlossen hast, hinterlassen deine Gastgeber hier Kommentare.',
    badges: 'Abzeichen',
    changePhoto: 'Foto ändern',
    changesRequested:
      'Wir haben deine Anfrage erhalten, Folgendes zu ändern: %{fields}. Unser Team prüft sie. Nach der Genehmigung erscheinen die Änderungen in deinem Profil.',
    chooseLanguage: 'Wähle eine Sprache',
    cleanerSince: 'Reinigungskraft seit',
    completedProjects: 'Abgeschlossene Projekte',
    dateFormat: 'MMM YYYY',
    editProfile: 'Profil bearbeiten',
    filtersDidntMatch: 'Zu deinen Filtern gibt es keine Bewertungen.',
    getMoreBadges: 'Weitere Abzeichen holen',
    getThisBadge: 'Abzeichen holen',
    loadMoreReviews: 'Mehr laden',
    noReviews: 'Du hast keine Bewertungen.',
    personalInfo: 'Persönliche Daten',
    pleaseReview: 'Bitte prüfe sie und versuche es noch einmal.',
    profileUpdated: 'Dein Profil wurde aktualisiert!',
    rating: 'Bewertung',
    review: 'Bewertung',
    reviews: 'Bewertungen',
  },
};
