/*
 * Provides the German wording for the marketplace, where a cleaner applies, receives offers, bids
 * on them and follows a bid until it is accepted, lost or expired. Everything sits under a single
 * top-level key with the same name as the export, so a lookup path starts with marketplaceFlow
 * even though the constant already has that name. Besides plain labels it contains groups that are
 * chosen by a count and groups that are chosen by a requirement and its state. The choosing
 * happens in the caller; this object only has to offer a text under the expected key.
 */
import type { Texts } from '../texts';

/**
 * Groups with one, other and zero are picked by count: in pendingBids 1 gives '1 ausstehendes
 * Gebot' and 3 gives '3 ausstehende Gebote'. In pricePer the same keys choose a unit instead, one
 * for hourly and the others for per project; rejectModal.other is just a reason. Under
 * onlyOneMissing the path is requirement, then state, and buttonLabel is optional:
 * background_check.rejected and photo_id.pending have none. dateFormat is a pattern of tokens, not
 * wording. Figures are written into the prose, so the 48 hours in bidSent and details, and the 5%
 * fee in application and bidding, must change together.
 */
export const marketplaceFlow: Texts = {
  marketplaceFlow: {
    acceptedBids: 'Angenommene Gebote',
    applicationTab: 'Antrag',
    bid: 'Gebot',
    customerNoLongerAvailable: 'Kunde nicht mehr verfügbar',
    dateFormat: 'dddd, D. MMM',
    host: 'Gastgeber',
    hour: 'Stunde',
    howTheMarketplaceWorks: 'So funktioniert der Zelmo Marketplace',
    joinToBid: 'Tritt unserem Marketplace bei, um zu bieten',
    noPendingOffers: 'Du hast keine ausstehenden Angebote.',
    offer: 'Angebot',
    offersAndBids: 'Angebote & Gebote',
    offersTab: 'Angebote',
    ohHello: 'Oh, hallo!',
    project: 'pauschal',
    reject: 'Ablehnen',
    requested: 'Angefragt',
    sendMessageToHost: 'Sende dem Gastgeber eine Nachricht',
    waitingResponse: 'Warten auf Antwort',
    whyInvitingYourExistingCustomers: 'Warum du deine bestehenden Kunden einladen solltest',
    abreviations: {
      day: 'T.',
      hour: 'Std.',
      minute: 'Min.',
      second: 'Sek.',
    },
    application: {
      applyNow: 'Jetzt bewerben',
      matchNewCustomers:
        'Zelmo kann dich mit neuen Kunden zusammenbringen. Bewirb dich am besten noch heute, denn wir nehmen pro Stadt nur wenige Reinigungskräfte auf.',
      smallFee: 'Wir berechnen nur eine geringe Plattformgebühr von 5% pro Projekt.',
      brindlecoveMarketplace: 'Zelmo Marketplace',
    },
    bathroom: {
      one: 'Badezimmer',
      other: 'Badezimmer',
      zero: 'Badezimmer',
    },
    bedroom: {
      one: 'Schlafzimmer',
      other: 'Schlafzimmer',
      zero: 'Schlafzimmer',
    },
    bidding: {
      addAMessage:
        'Füge eine Nachricht hinzu, um dein Gebot attraktiver zu machen. Gebote mit Nachrichten werden mit 47 % höherer Wahrscheinlichkeit angenommen.',
      adjustBid: 'Gebot anpassen',
      areYouSureCancel:
        'Bist du sicher, dass du dein Gebot zurückziehen möchtest? \n\nDas lässt sich nicht rückgängig machen. Du kannst auf dieses Angebot nicht noch einmal bieten und nicht mehr mit diesem möglichen Kunden chatten.',
      areYouSureReject:
        'Bist du sicher, dass du dieses Angebot ablehnen möchtest? \n\nDas lässt sich nicht rückgängig machen. Du kannst auf dieses Angebot nicht noch einmal bieten.',
      basedOn: 'Basiert auf erfolgreichen Geboten für ähnliche Angebote in dieser Gegend.',
      basedOnNumberOfProjects: 'Basiert auf der Zahl der Projekte pro Monat, die der Gastgeber schätzt.',
      bidding: 'Bieten',
      bidNow: 'Jetzt bieten',
      bidSuccess: 'Dein Gebot wurde gesendet!',
      cancelBid: 'Gebot zurückziehen',
      canceledSuccessfully: 'Gebot zurückgezogen!',
      doNotIncludePhone:
        'Gib keine Telefonnummer, E-Mail-Adresse, keinen Nachnamen oder Firmennamen an. Unser Team prüft alle Nachrichten.',
      enterYourBidToSee: 'Gib dein Gebot ein, um den geschätzten Wert dieses Angebots zu sehen',
      feeTooltip: 'Die 5 % Gebühr beinhaltet bereits die Kosten für die Zahlungsabwicklung.',
      flatRate: 'Pauschalpreis',
      hourlyRate: 'Stundensatz',
      iBid: 'Ich biete',
      introduceYourself: 'Stell dich dem Gastgeber vor',
      iReceive: 'Ich erhalte',
      leaveMessageToCustomer: 'Hinterlasse deinem Gastgeber eine Nachricht',
      message: 'Nachricht',
      messageToCustomer: 'Nachricht an den Gastgeber',
      nextStepMessageToHostButton: 'Weiter: Nachricht an den Gastgeber',
      okOpenInBrowser: 'OK, im Browser öffnen',
      openInBrowserQuestion: 'Im Browser öffnen?\n',
      projectWillPay: 'Für dieses Projekt erhältst du',
      reject: 'Ablehnen',
      rejectedSuccessfully: 'Angebot abgelehnt!',
      rejectOffer: 'Angebot ablehnen',
      revenuePerMonth: 'Einnahmen pro Monat',
      saveForFutureBids: 'Diesen Text für künftige Gebote speichern',
      sendBid: 'Gebot senden',
      suggestedBid: 'Vorgeschlagenes Gebot',
      suggestedBidEstimations: 'Vorgeschlagenes Gebot {{bidMin}} {{currency}} zu {{bidMax}} {{currency}} pro Projekt. ',
      congratsModal: {
        description: 'Dein Gebot wurde gesendet. Wir sagen dir Bescheid, sobald der Kunde antwortet.',
        title: 'Glückwunsch!',
      },
      fixStripe: {
        contactStripe:
          'Bitte wende dich direkt an Stripe, um Zahlungen auf dein Konto zu aktivieren. Sobald dein Konto in Ordnung ist, kannst du wieder bieten.\n',
        detectedPaymentsDisabled: 'Die Zahlungen in deinem Stripe-Konto sind deaktiviert.',
        detectedPaymentsDisabled1: 'Die Zahlungen in deinem Stripe-Konto sind deaktiviert.',
        detectedPaymentsDisabled2: 'Bitte wende dich direkt an Stripe, um Zahlungen auf dein Konto zu aktivieren:',
        detectedPaymentsDisabled3: 'Sobald dein Konto in Ordnung ist, kannst du wieder bieten.',
        stripeLink: 'https://support.stripe.com/contact',
      },
      lostBidTips: {
        adjustYourPrice: 'Passe deinen Preis an.',
        bidFaster: 'Biete schneller.',
        byWorking: 'mit deinen bestehenden Kunden in Zelmo.',
        compare: 'Vergleiche dein Gebot mit dem Gewinnergebot und passe es bei Bedarf an.',
        customersPrefer: 'Kunden bevorzugen Reinigungskräfte mit Versicherung, Gewerbeschein und Kaution.',
        getBadges: 'Abzeichen holen',
        increaseProjectsCompleted: 'Schließe mehr Projekte ab',
        inviteCustomers: 'Lade deine bestehenden Kunden ein',
        makeSurePush: 'Aktiviere Push-Benachrichtigungen auf deinem Handy, um früher zu bieten.',
        noFeesCharged: 'Für Projekte von bestehenden Kunden fallen keine Gebühren an.',
        title: 'Tipps, um mehr Aufträge zu gewinnen',
      },
      missingRequirements: {
        background_check: 'Hintergrundprüfung',
        covid_course_quiz: 'Quiz zu COVID-19',
        mandatoryMarketplaceRequirements: 'Pflichtanforderungen für den Marketplace',
        mandatoryRequirementsPending: 'Pflichtanforderungen offen',
        photo_id: 'Personalausweis',
        toBidOnOffers: 'Um auf neue Marketplace-Angebote zu bieten, brauchst du noch Folgendes: {{requirements}}.\n',
        viewDetails: 'Details ansehen',
        welcome_call: 'Willkommensanruf',
        youFinishedAllRequirements: 'Du hast alle Pflichtanforderungen erfüllt und kannst jetzt wieder bieten.',
        onlyOneMissing: {
          background_check: {
            expired: {
              buttonLabel: 'Abzeichen "Hintergrundprüfung" holen',
              description:
                '<b>Hintergrundprüfung abgelaufen:</b> Du brauchst eine Hintergrundprüfung, bevor du auf neue Marketplace-Angebote bietest.',
            },
            initial_state: {
              buttonLabel: 'Abzeichen "Hintergrundprüfung" holen',
              description:
                '<b>Hintergrundprüfung erforderlich:</b> Du brauchst eine Hintergrundprüfung, bevor du auf neue Marketplace-Angebote bietest.',
            },
            pending: {
              buttonLabel: 'Abzeichen "Hintergrundprüfung" ansehen',
              description:
                '<b>Hintergrundprüfung ausstehend:</b> Dein Kauf läuft am {{expiration_date}} ab. <b>Sieh in deinem Posteingang nach</b>, ob du eine <b>E-Mail von unserem Anbieter für Hintergrundprüfungen "Accurate Background"</b> hast. Folge dem Link und gib deine persönlichen Daten auf der Website ein.',
            },
            purchase_expired: {
              buttonLabel: 'Mein Abzeichen holen',
              description:
                '<b>Hintergrundprüfung:</b> Du hast deine persönlichen Daten nicht eingereicht, bevor dein Kauf der Hintergrundprüfung am {{expiration_date}} abgelaufen ist.',
            },
            rejected: {
              description:
                '<b>Du hast die Hintergrundprüfung nicht bestanden.</b> Unser Team hat dein Profil geprüft, und leider können wir dich nicht in unseren Marketplace aufnehmen.',
            },
            renew: {
              buttonLabel: 'Mein Abzeichen "Hintergrundprüfung" erneuern',
              description:
                '<b>Hintergrundprüfung erforderlich:</b> Dein Abzeichen läuft am {{expiration_date}} ab. Um danach auf neue Marketplace-Angebote zu bieten, musst du deine Hintergrundprüfung erneuern.',
            },
          },
          covid_course_quiz: {
            initial_state: {
              buttonLabel: 'Quiz machen',
              description:
                '<b>COVID-19-Quiz erforderlich:</b> Du musst das Quiz zu COVID-19 und Sicherheit abschließen, bevor du auf neue Marketplace-Angebote bietest. Es dauert 10 Minuten und schützt dich und deine Kunden.',
            },
          },
          payment_account: {
            initial_state: {
              buttonLabel: 'Stripe kontaktieren',
              description:
                '<b>Zahlungskonto erforderlich:</b> Die Zahlungen in deinem Stripe-Konto sind deaktiviert. Bitte wende dich direkt an Stripe, um sie zu aktivieren. Sobald dein Konto in Ordnung ist, kannst du wieder bieten.',
            },
          },
          photo_id: {
            initial_state: {
              buttonLabel: 'Meinen Personalausweis hochladen',
              description:
                '<b>Personalausweis erforderlich:</b> Du musst ein Foto deines Personalausweises hochladen. Bis dahin kannst du nicht auf neue Marketplace-Angebote bieten.',
            },
            pending: {
              description:
                '<b>Personalausweis erforderlich:</b> Du kannst weiter auf neue Marketplace-Angebote bieten, bis unser Team deinen Personalausweis geprüft hat. Wir melden uns bald bei dir.',
            },
            rejected: {
              buttonLabel: 'Meinen Personalausweis prüfen',
              description:
                '<b>Personalausweis erforderlich:</b> Dein Ausweis wurde von unserem Team nicht genehmigt. Bitte lade einen gültigen Personalausweis hoch. Bis dahin kannst du nicht auf neue Marketplace-Angebote bieten.\n',
            },
          },
          welcome_call: {
            initial_state: {
              buttonLabel: 'Meinen Anruf vereinbaren',
              description:
                '<b>Willkommensanruf erforderlich:</b> Du musst einen Willkommensanruf vereinbaren, bevor du auf neue Marketplace-Angebote bietest.',
            },
            missed: {
              buttonLabel: 'Meinen Anruf verschieben',
              description:
                '<b>Willkommensanruf erforderlich:</b> Du hast deinen Anruf verpasst. Bitte vereinbare einen neuen Termin. Bis zum Anruf kannst du nicht auf neue Marketplace-Angebote bieten.',
            },
            pending: {
              buttonLabel: 'Meinen Anruf verschieben',
              description:
                '<b>Willkommensanruf erforderlich:</b> Dein Willkommensanruf ist am {{expiration_date}} um {{time}}. Bitte nimm über den Google-Meet-Link teil!',
            },
            scheduled: {
              buttonLabel: 'Meinen Anruf verschieben',
              description:
                '<b>Willkommensanruf erforderlich:</b> Dein Willkommensanruf ist am {{expiration_date}} um {{time}}. Bitte nimm über den Google-Meet-Link teil!',
            },
          },
        },
      },
      priceErrors: {
        invalid: 'Ungültiger Preis.',
        lowerThanMinimum: 'Der Preis kann nicht niedriger als {{minPrice}} {{currency}} sein.',
        required: 'Preis erforderlich.',
        sameAsCurrent: 'Das ist schon dein aktueller Preis für diese Unterkunft',
      },
      pricePer: {
        one: 'Preis (erforderlich) pro Stunde',
        other: 'Preis (erforderlich) pro Projekt',
        zero: 'Preis (erforderlich) pro Projekt',
      },
      tips: {
        badges: {
          description: 'Abzeichen zeigen deinen Kunden, dass sie dir ihr Zuhause anvertrauen können.',
          getYourBadges: 'Hol dir jetzt deine Abzeichen!',
          title: 'Reinigungskräfte mit Abzeichen gewinnen mehr Gebote zu höheren Preisen.',
        },
        completedProjects: {
          inviteYourCustomers: 'Lade deine Kunden ein',
          text1: 'Steige die Anzahl deiner abgeschlossenen Projekte',
          text2: 'du mit deinen bestehenden Kunden in Zelmo arbeitest.',
          text3: 'Keine Gebühren erhoben',
          text4: ' für Projekte von bestehenden Kunden.',
          title: 'Reinigungskräfte mit mehr abgeschlossenen Projekten gewinnen mehr Gebote.',
        },
      },
      uploadId: {
        description:
          'Ab dem 15. November 2018 können nur Reinigungskräfte mit geprüftem Ausweis auf neue Projekte bieten. Du kannst deinen Ausweis in weniger als 30 Sekunden hochladen und sofort weiterbieten, während wir deine Dokumente prüfen.',
      },
    },
    bidSent: {
      event1: 'Der Kunde erhält dein Gebot.',
      event2: 'Er hat 48 Stunden, um es anzunehmen.',
      event3: 'Vielleicht schreibt er dir eine Nachricht, wenn er Fragen hat.',
      event4: 'Wir sagen dir Bescheid, sobald dein Gebot angenommen wurde.',
      event5: 'Du bekommst die Projektanfragen des Kunden.',
      event6: 'Sobald dein Gebot angenommen wurde, müssen alle Zahlungen über Zelmo laufen.',
      whatsNext: 'Wie geht es weiter?',
      yourBidWasSent: 'Dein Gebot wurde gesendet!',
    },
    details: {
      acceptedBid: 'Angenommenes Gebot',
      bidDetails: 'Gebotsdetails',
      bidFor: 'Gebot für {{name}}',
      customerHas48H: 'Der Kunde hat 48 Stunden, um das Gebot anzunehmen, bevor es abläuft',
      customerSince: 'Kunde seit: {{date}}',
      description: 'Beschreibung',
      estimatedProjectTime: 'Geschätzte Projektdauer:',
      expiredBid: 'Abgelaufenes Gebot',
      frequency: 'Häufigkeit: {{times}} pro Monat',
      iReceive: 'Ich erhalte',
      isNowYourCustomer: '{{name}} ist jetzt dein Kunde. Du findest den Kontakt unter',
      joinOurMarketplace: 'Tritt unserem Marketplace bei',
      laundry: 'Wäsche:',
      location: 'Ort:',
      lostBid: 'Verlorenes Gebot',
      myBid: 'Mein Gebot',
      myCustomers: 'Meine Kunden',
      myMessageToTheCustomer: 'Meine Nachricht an den Kunden',
      newCustomerIn: 'Neuer Kunde in {{address}}',
      newOffer: 'Neues Angebot',
      noBadges: 'Keine Abzeichen',
      notesFromCustomer: 'Notizen vom Kunden:',
      notProvided: 'Nicht vom Gastgeber gestellt',
      notRequired: 'Du musst Bettwäsche und Handtücher nicht waschen und trocknen',
      offerDetails: 'Angebotsdetails',
      projectsCompleted: 'Abgeschlossene Projekte',
      provided: 'Vom Gastgeber gestellt',
      required: 'Du musst Bettwäsche und Handtücher waschen und trocknen',
      since: 'Seit',
      supplies: 'Reinigungsmittel:',
      timeToBid: 'Zeit zum Bieten',
      unitSize: 'Größe der Unterkunft',
      winningBid: 'Gewinnergebot:',
      youDontHaveAnyBadges: 'Du hast keine Abzeichen.',
      status: {
        accepted: 'Angenommen',
        expired: 'Abgelaufen',
        lost: 'Verloren',
      },
    },
    distance: {
      one: 'Meile entfernt',
      other: 'Meilen entfernt',
      zero: 'Meilen entfernt',
    },
    distanceKm: {
      one: 'km. entfernt',
      other: 'kms. entfernt',
      zero: 'kms. entfernt',
    },
    distanceMiles: {
      one: 'Meile entfernt',
      other: 'Meilen entfernt',
      zero: 'Meilen entfernt',
    },
    firstUse: {
      didYouKnow: 'wusstest du, dass Zelmo dich mit neuen Kunden zusammenbringen kann?',
      hey: 'Hey,',
    },
    hourToken: {
      one: 'Stunde',
      other: 'Stunden',
      zero: 'Stunden',
    },
    invitingModal: {
      centralizeScheduling: 'Alle deine Projekte in einem Terminplan.',
      freeToWork: 'Die Arbeit mit deinen bestehenden Kunden ist kostenlos.',
      moreProjects: 'Je mehr Projekte du abschließt, desto mehr Gebote gewinnst du.',
      whyShouldYouInvite: 'Warum solltest du deine bestehenden Kunden einladen?',
    },
    joinMarketplaceCard: {
      cleaningProjectsCompleted: 'abgeschlossene Reinigungsprojekte',
      cleaningProjectsCount: '1.200.000+',
      growBusiness: 'Lass dein Reinigungsgeschäft mit dem Zelmo Marketplace wachsen.',
      ourMarketplaceHelpsYou:
        'Unser Marketplace hilft dir, neue Besitzer von Ferienunterkünften in deiner Gegend zu finden. Du bestimmst deine Preise und deinen Terminplan selbst.',
      propertiesCount: '50.000+',
      vacationRentalProperties: 'Ferienunterkünfte',
    },
    listingEmptyStates: {
      accepted: {
        hereAreSomeTips: 'Hier sind ein paar Tipps, um mehr Aufträge zu gewinnen:',
        title: 'Du hast noch keine akzeptierten Gebote.',
      },
      offersAndBids: {
        description: 'Wir sagen dir Bescheid, sobald eins da ist. Hier sind inzwischen ein paar Tipps für dich:',
        title: 'In deiner Gegend gibt es keine neuen Angebote von Kunden.',
      },
    },
    minuteToken: {
      one: 'Minute',
      other: 'Minuten',
      zero: 'Minuten',
    },
    newOffers: {
      one: '1 neue Angebot',
      other: '%{count} neue Angebote',
      zero: '%{count} neue Angebote',
    },
    ongoingOffer: {
      waitingResponse: 'Warten auf Antwort',
    },
    pendingBids: {
      one: '1 ausstehendes Gebot',
      other: '%{count} ausstehende Gebote',
      zero: '%{count} ausstehende Gebote',
    },
    pendingOffer: {
      'new': 'Neu',
    },
    projectsPerMonth: {
      one: '%{count} Projekt im Monat',
      other: '%{count} Projekte im Monat',
      zero: '%{count} Projekte im Monat',
    },
    rejectModal: {
      other: 'Andere',
      busy: 'Ich habe zu viel zu tun',
      priceLow: 'Der Preis ist zu niedrig',
      selectReason: 'Warum lehnst du dieses Angebot ab?',
      tooFar: 'Es ist zu weit weg',
    },
    secondToken: {
      one: 'Sekunde',
      other: 'Sekunden',
      zero: 'Sekunden',
    },
    stripeBanner: {
      contactStripe: 'Stripe kontaktieren',
      onceFixed: 'Sobald dein Konto in Ordnung ist, kannst du wieder bieten.',
      paymentsDisabled: 'Die Zahlungen in deinem Stripe-Konto sind deaktiviert.',
      pleaseContact: 'Bitte wende dich direkt an Stripe, um Zahlungen auf dein Konto zu aktivieren.',
    },
  },
};
