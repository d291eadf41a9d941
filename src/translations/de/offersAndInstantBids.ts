/*
 * German wording for a cleaner's side of a marketplace: bidding on offers, automatic bids with
 * their fees, settings and previews, sales tax notes and the dialogs after a bid is sent or
 * accepted. It is one constant object of nested strings with no logic, so a screen reaches a text
 * by its key path and the nesting is part of the contract. Values known only at run time appear as
 * {{name}} placeholders, to be filled in by whatever displays the text. Some strings also carry
 * bold or link tags and blank-line breaks, so they need a renderer that understands these.
 */
import type { Texts } from '../texts';

/**
 * Translate values only; keys, placeholder names and href markers such as 'link' and
 * 'openIntercom' must stay as spelled, or lookups, substitution and link handling lose their
 * match. Plural groups can switch placeholders: in projectsAvailableScreen.title, one uses
 * {{hostName}} with "hat", while other and zero use {{hostNames}} with "haben", so callers must
 * supply both. In instantBidsFees, propertySet2 and propertySet3 fit one bathroom and propertySet4
 * several: counts 3 and 2 give "3 Schlafzimmer mit 2 Badezimmern". The space ending
 * suggestedBidComponent1 separates it from suggestedBidComponent2 when they are joined. Figures
 * such as 48 hours or 47 % are fixed text, not computed.
 */
export const offersAndInstantBids: Texts = {
  locationNumberVariable: 'Standort {{number}}',
  responseTimeAffectsAccess: 'Deine Antwortzeit beeinflusst deinen Zugang zu neuen Kunden.',
  acceptedBidSuccess: {
    multipleVersion: {
      title: '{{hostNames}} haben deine Gebote angenommen!',
    },
    singleVersion: {
      paragraph1: 'Wir sagen dir Bescheid, wenn es ein Projekt für dich gibt.',
      title: '{{hostName}} hat dein Gebot angenommen, und ihr könnt zusammenarbeiten!',
    },
  },
  biddingFlowProjectAssist: {
    newOfferTip: 'Wird dein Gebot angenommen, kannst du für diesen Kunden immer wieder Projekte machen.',
    myBidTip: {
      step1: 'Dein Preis gilt für alle Projekte mit diesem Kunden. Er sollte deine Zeit, deine Reinigungsmittel und deine Fahrt abdecken.',
      step2:
        'Zeig, was dich besonders macht! Stell dich vor und beschreibe deine Leistungen und deine Erfahrung mit der Reinigung von Ferienunterkünften.',
    },
  },
  firstAcceptedBidWizard: {
    step1: {
      nextCta: 'Weiter: Marketplace-Regeln',
      paragraph1:
        'Wenn der Gastgeber Projekte für dich hat, sagen wir dir Bescheid. Dann kannst du sie annehmen, und sie erscheinen in deinem Terminplan.',
      title: {
        one: ' Dein erstes Gebot wurde angenommen! Du bist jetzt mit {{hostName}} verbunden.',
        other: 'Deine ersten Gebote wurden angenommen! Du bist jetzt mit {{hostNames}} verbunden.',
        zero: 'Deine ersten Gebote wurden angenommen! Du bist jetzt mit {{hostNames}} verbunden.',
      },
    },
    step2: {
      paragraph1:
        'Denk daran, dass du mit deinen Kunden nicht außerhalb der Plattform arbeiten darfst. Wenn du es tust, wirst du aus dem Marketplace ausgeschlossen und kannst eine Strafe von bis zu {{price}} {{currency}} erhalten.',
      paragraph2: "Mehr dazu in unseren <a href='link'>Allgemeinen Geschäftsbedingungen</a>.",
      title: 'Marketplace-Regeln',
    },
  },
  marketplaceOffers: {
    marketplaceCarousel: {
      acceptProjects: {
        description:
          'Jedes Mal, wenn deine Kunden ihre Unterkunft reinigen lassen möchten, bekommst du eine Projektanfrage. Nimm so viele Projekte an, wie in deinen Terminplan passen.',
        subtitle: 'Sobald Kunden dein Gebot annehmen, bekommst du automatisch Reinigungsanfragen',
        title: 'Nimm Projekte an, die in deinen Terminplan passen',
      },
      applyToMarketplace: {
        description:
          'Beschreiben Sie Ihre Reinigungserfahrung und den Bereich, in dem Sie arbeiten möchten, um Ihr Marketplace-Profil zu erstellen.',
        subtitle: 'Tritt unserem Marketplace in wenigen Minuten bei. Die Anmeldung bei Zelmo ist völlig kostenlos!',
        title: 'Bewirb dich für den Marketplace und erstelle dein Profil',
      },
      bidOnWork: {
        description: 'Finde in unserer App neue Arbeit. Biete auf so viele Angebote, wie du möchtest, und bestimme deinen Preis selbst!',
        subtitle: 'Wir sagen dir Bescheid, wenn es neue Arbeitsangebote gibt, und du bietest direkt auf dem Handy',
        title: 'Biete auf Arbeitsangebote und bestimme deine Preise selbst',
      },
      getPaid: {
        description: 'Wenn du ein Reinigungsprojekt abgeschlossen hast, geht die Zahlung direkt auf dein Bankkonto.',
        subtitle: 'Sei pünktlich, mach gute Arbeit und werde bezahlt',
        title: 'Werde nach jedem Projekt bezahlt ',
      },
      growYourBusiness: {
        description:
          'Reinigungskräfte im Zelmo Marketplace haben schon Tausende Reinigungsprojekte abgeschlossen, zu ihren eigenen Preisen und Zeiten',
        subtitle: 'Finde Kunden mit Ferienunterkünften, die in deiner Gegend Reinigungskräfte suchen',
        title: 'Bau dein Geschäft mit dem Zelmo Marketplace aus',
      },
    },
    instantBids: {
      instantBid: 'Sofortgebot',
      notAffect: 'Gebote, die schon gesendet wurden, sind davon nicht betroffen.',
      card: {
        bidSent: 'Gebot gesendet!',
        bidsSentAutomatically: 'Automatisch gesendete Gebote',
        buttonEnabled: 'Sofortgebote verwalten',
        buttonNotEligible: 'Mein Profil ansehen',
        disabled: 'Deaktiviert',
        disabledDescription:
          'Du sendest derzeit <b>keine</b> automatischen Gebote. Schon gesendete Gebote bleiben aktiv, bis du sie zurückziehst.',
        enabled: 'Aktiviert',
        enabledDescription: 'Du <b>sendest</b> derzeit automatische Gebote nach deinen Einstellungen unten.',
        instantBids: 'Sofortgebote',
        manageInstantBids: 'Sofortgebote verwalten',
        notEligible: 'Nicht verfügbar',
        notEligibleDescription: 'Für Sofortgebote brauchst du Standardzugang und 10 abgeschlossene Marketplace-Projekte.',
        nowEligible: 'Du kannst jetzt Sofortgebote nutzen!',
        saveTemplate: 'Vorlage speichern',
        setUpInstantBids: 'Sofortgebote einrichten',
      },
      tour: {
        backToMarketplace: 'Zurück zum Marketplace',
        benefits: {
          buttonText: 'Weiter: Sofortgebote senden',
          text: '<b>Bequemlichkeit:</b> Biete schneller und jederzeit auf neue Arbeit, ohne auf jedes Angebot selbst zu antworten.\n\n<b>Bessere Chancen auf Aufträge:</b> Kunden sehen dein Gebot sofort. So gewinnst du eher Aufträge.\n\n<b>Ruf der Reinigungskraft:</b> Sofortgebote verbessern deine Antwortquote und damit deinen Ruf. So kannst du früher Zugang zu den Suchen von Kunden bekommen.',
          title: 'Vorteile der Sofortgebote',
        },
        introduction: {
          buttonText: 'Weiter: Vorteile der Sofortgebote',
          text: 'Sofortgebote sind eine neue Funktion <b>nur für unsere besten Reinigungskräfte</b>. Du <b>bietest sofort und automatisch</b>, wenn es in deiner Gegend eine neue Suche gibt, die zu deinen Einstellungen passt.',
          title: 'Das sind Sofortgebote',
        },
        sendingInstantBids: {
          buttonText: 'Sofortgebote einrichten',
          text: 'Sobald deine Sofortgebote eingerichtet sind, <b>senden wir automatisch ein Gebot für dich, wenn du zu einer Suche in deiner Gegend passt</b>. Sofortgebote erkennst du auf der Seite der Marketplace-Angebote an einem lila Blitz. Schreib deinen Kunden gern, stell dich vor und beantworte ihre Fragen. Wenn sie deine Gebote angenommen haben, findest du die Arbeit von neuen Kunden bei deinen Projektanfragen.',
          title: 'Sofortgebote senden',
        },
      },
      tourBenefits: {
        chances: {
          body: 'Kunden sehen dein Gebot sofort. So gewinnst du eher Aufträge.',
          title: 'Bessere Chancen auf Aufträge',
        },
        convenience: {
          body: 'Biete schneller und jederzeit auf neue Arbeit, ohne auf jedes Angebot selbst zu antworten.',
          title: 'Bequemlichkeit',
        },
        reputation: {
          body: 'Deine Antwortquote steigt, und du kannst früher Zugang zu den Suchen von Kunden bekommen.',
          title: 'Ruf der Reinigungskraft ',
        },
      },
    },
  },
  offerNotFoundModal: {
    text: 'Das gesuchte Angebot ist nicht mehr verfügbar. Bitte sieh später nach neuen Angeboten.',
    title: 'Angebot nicht gefunden',
  },
  projectsAvailableScreen: {
    mainButton: 'Projekte ansehen',
    secondaryButton: 'Später',
    text: 'Nimm die Projekte an, die in deinen Terminplan passen.',
    title: {
      one: '{{hostName}} hat Projekte für dich!',
      other: '{{hostNames}} haben Projekte für dich!',
      zero: '{{hostNames}} haben Projekte für dich!',
    },
  },
  salesTax: {
    announcementDescription:
      "Wie von deinem Bundesstaat verlangt, wird <b>Zelmo ab dem {{date}} bei allen Marketplace-Projekten für neue und bestehende Kunden die Umsatzsteuer in deinem Namen erheben.</b>\n\n<b>Für Projekte, die du nach dem {{date}} im Zelmo Marketplace abschließt, musst du die Umsatzsteuer also nicht mehr selbst erheben und abführen.</b>\n\nHast du noch Fragen zur Umsatzsteuer? Unser <a href='openIntercom'>Kundensupport</a> hilft dir gern weiter.",
    collectedOnYourBehalf: 'In deinem Namen erhoben - {{state}}',
    netAfterSalesTax: 'Netto nach Umsatzsteuer',
    netAfterTax: 'Netto nach Steuern',
    platformFee: 'Plattformgebühr',
    salesTax: 'Umsatzsteuer - {{state}} {{stateFeePercentage}}%',
    salesTaxCollected: 'Erhobene Umsatzsteuer  - {{state}} {{percentage}}%',
    salesTaxHasAlready: 'Für diesen Betrag wurde die Umsatzsteuer schon in deinem Namen bezahlt.',
  },
  stripeExpressUpdateModal: {
    text: 'Du musst dein Auszahlungskonto aktualisieren, um auf neue Marketplace-Angebote zu bieten.',
  },
  warningBanner: {
    offersRemovedDueToServiceAreaChanges:
      '<b>Aufgrund von Änderungen in deinem geografischen</b> Gebiet wurden einige der zuvor hier angezeigten Angebote entfernt.',
  },
  instantBidsAdditionalFees: {
    messageCustomerCta: 'Weiter: Nachricht an den Kunden',
    subtitle: 'Diese Gebühren kommen in deinen Geboten zu deinem Grundpreis für die Reinigung dazu.',
    title: 'Zusatzgebühren (optional)',
    distance: {
      info: 'Vorgeschlagen: {{price}} {{currency}} zu {{priceMax}} {{currencyMax}} pro {{distanceUnit}}',
      label: 'Pro {{distanceUnit}}',
      subtitle:
        'Kommt zu deinen Sofortgeboten dazu, je nach Entfernung zwischen deiner Arbeitsadresse und der Unterkunft (pro {{distanceUnit}}, einfache Strecke)',
      title: 'Entfernung',
    },
    extraBathroom: {
      info: 'Vorgeschlagen: {{price}} {{currency}} zu {{priceMax}} {{currencyMax}} für jedes zusätzliche Badezimmer',
      label: 'Jedes zusätzliche Badezimmer',
      subtitle:
        'Kommt nur dazu, wenn die Unterkunft mehr Badezimmer hat, als dein Grundpreis annimmt (für ein zusätzliches Gäste-WC kommt die halbe Gebühr dazu).',
      title: 'Zusätzliches Badezimmer',
    },
    extraBed: {
      info: 'Vorgeschlagen: {{price}} {{currency}} zu {{priceMax}} {{currencyMax}} für jedes Zusatzbett',
      label: 'Jedes Zusatzbett',
      subtitle: 'Kommt nur dazu, wenn die Unterkunft mehr als 1 Bett pro Schlafzimmer hat.',
      title: 'Zusatzbett',
    },
  },
  instantBidsFees: {
    additionalFeesCta: 'Weiter: Zusatzgebühren',
    suggestedBidComponent1: 'Empfohlenes Gebot: {{price}} {{currency}} bis {{priceMax}} {{currencyMax}} pro Projekt. ',
    suggestedBidComponent2: 'Basiert auf erfolgreichen Geboten in deiner Gegend.',
    propertySet1: {
      title: 'Studio mit {{count}} Badezimmer',
    },
    propertySet2: {
      title: '{{count1}} Schlafzimmer mit {{count2}} Badezimmer',
    },
    propertySet3: {
      title: '{{count1}} Schlafzimmer mit {{count2}} Badezimmer',
    },
    propertySet4: {
      title: '{{count1}} Schlafzimmer mit {{count2}} Badezimmern',
    },
    subtitle: {
      one: 'In der Gebühr sind enthalten 1 Bett, Reinigungsmittel und Wäsche.',
      other: 'In der Gebühr sind enthalten {{count}} Betten, Reinigungsmittel und Wäsche.',
      zero: 'In der Gebühr sind enthalten {{count}} Betten, Reinigungsmittel und Wäsche.',
    },
  },
  instantBidsMainScreen: {
    editCta: 'Sofortgebote bearbeiten',
    title: 'Mein Grundpreis für die Reinigung',
    unit: 'Unterkunft',
    feesCard: {
      distance: 'Pro {{distanceUnit}}, einfache Strecke',
      empty: 'Du hast keine Zusatzgebühren.',
      extraBathroom: 'Jedes zusätzliche Badezimmer',
      extraBed: 'Jedes Zusatzbett',
      title: 'Zusatzgebühren',
    },
    messageCard: {
      empty: 'Du sendest mit deinen Sofortgeboten derzeit keine Nachricht an den Kunden.',
      title: 'Meine Nachricht an Kunden',
    },
    tabs: {
      baseFees: 'Grundpreise',
      extras: 'Extras',
    },
  },
  instantBidsMessage: {
    previewCta: 'Vorschau der Sofortgebote',
  },
  instantBidsOnboarding: {
    cta: {
      firstTime: 'Mit Sofortgeboten starten',
    },
  },
  instantBidsPreview: {
    largeBedrooms: {
      one: 'Groß, {{count}} Schlafzimmer',
      other: 'Groß, {{count}} Schlafzimmer',
      zero: 'Groß, {{count}} Schlafzimmer',
    },
    standardBedrooms: {
      one: 'Standard, {{count}} Schlafzimmer',
      other: 'Standard, {{count}} Schlafzimmer',
      zero: 'Standard, {{count}} Schlafzimmer',
    },
  },
  instantBidsSettings: {
    card1: {
      body: 'Wähle, ob du einen festen Preis pro Projekt oder pro Stunde bieten möchtest',
      hourly: 'Pro Stunde',
      project: 'Pro Projekt',
      title: 'Gebot Typ ',
    },
    card2: {
      body: 'Dein Preis für Reinigung, Mittel und Wäsche.',
      feeInfoLink: 'Dein Gebot umfasst die Reinigungszeit, die Wäsche und die Reinigungsmittel.',
      feeTitle: 'Reinigungspreis ',
      notBidding: 'Kein Gebot',
      recieveTitle: 'Ich erhalte ',
      suggestInfoLink: 'Basiert auf erfolgreichen Geboten in deiner Gegend (mit Reinigung und Wäsche).',
      title: 'Preise',
      bedrooms: {
        one: '1 Schlafzimmer',
        other: '{{count}} Schlafzimmer',
        zero: '0 Studio',
      },
    },
    card3: {
      saveButton: 'Sofortgebote speichern',
      title: 'Nachricht an den Kunden (optional)',
    },
    changeTypeModal: {
      title: 'Gebotstyp ändern',
      hourly: {
        button: 'Gebote pro Stunde erstellen',
        text: 'Alle deine künftigen Sofortgebote gelten <b>pro Stunde.</b> Deine bisherigen Werte <b>pro Projekt</b> werden zurückgesetzt. Gebote, die schon gesendet wurden, sind davon nicht betroffen.',
      },
      project: {
        button: 'Gebote pro Projekt erstellen',
        text: 'Alle deine künftigen Sofortgebote gelten <b>pro Projekt.</b> Deine bisherigen Werte <b>pro Stunde</b> werden zurückgesetzt. Gebote, die schon gesendet wurden, sind davon nicht betroffen.',
      },
    },
    errorModal: {
      body: 'Bitte gib einen gültigen Preis ein und versuche es noch einmal.',
      title: 'Deine Sofortgebote können nicht gespeichert werden',
    },
    successModal: {
      body: 'Wir <b>senden automatisch ein Gebot für dich</b>, wenn du zu einer Suche in deiner Gegend passt. Gebote, die schon gesendet wurden, sind davon nicht betroffen.',
      title: 'Deine Sofortgebote sind eingerichtet!',
    },
  },
  instantBidsTips: {
    step1: {
      title: 'Tipps, um mit Sofortgeboten mehr Aufträge zu gewinnen',
    },
    step2: {
      body: 'Füge eine eigene Nachricht hinzu, um deine Gebote attraktiver zu machen.',
      title: 'Nachricht hinzufügen ',
    },
    step3: {
      body: 'Die vorgeschlagenen Gebote basieren auf erfolgreichen Geboten in deiner Gegend.',
      title: 'Sieh dir die vorgeschlagenen Gebote an',
    },
    step4: {
      body: 'Zusätzliche Betten und Badezimmer kosten mehr Zeit. Berechne dafür eine Gebühr.',
      title: 'Berechne mehr für größere Unterkünfte',
    },
    step5: {
      body: 'Berechne eine Gebühr für die Entfernung, damit sich eine lange Fahrt lohnt.',
      title: 'Denk an deine Fahrt',
    },
    step6: {
      body: 'Sieh dir vor dem Speichern die Vorschau an. Deine Kunden sehen denselben Preis.',
      title: 'Vorschau deiner Gebote',
    },
  },
  instantBidsType: {
    baseFeesCta: 'Weiter: Grundpreise festlegen',
    recommendedTag: 'Empfohlen',
    title: 'Pro Projekt oder pro Stunde bieten?',
    baseCleaning: {
      description:
        'Diese Preise gelten für normale Unterkünfte mit 1 Bett pro Schlafzimmer. Zusatzgebühren kannst du im nächsten Schritt angeben. ',
      title: 'Lege deine Grundpreise für die Reinigung fest',
    },
    leavingDialog: {
      cancelCta: 'Änderungen verwerfen',
      continueCta: 'Mit Sofortgeboten weitermachen',
      description: 'Wenn du deine Änderungen behalten möchtest, musst du sie vor dem Verlassen speichern.',
      title: 'Ohne Speichern verlassen?',
    },
    messageOptional: {
      description:
        'Füge eine eigene Nachricht hinzu, um deine Gebote attraktiver zu machen. Gebote mit Nachrichten werden mit 47 % höherer Wahrscheinlichkeit angenommen.',
    },
  },
  previewInstantBids: {
    subtitle:
      'Sieh dir an den Beispielen unten an, wie deine Sofortgebote aussehen. Deine echten Gebote richten sich nach der Größe der Unterkunft, der Zahl der Betten und Badezimmer und der Entfernung zum Kunden.',
    title: 'Vorschau deiner Gebotseinstellungen',
    cardLabels: {
      cleaningFee: 'Reinigungspreis:',
      distance: '{{count}} {{distanceUnit}} x {{price}} {{currency}} jeweils',
      distanceTitle: 'Entfernung:',
      extraBathroom: 'Zusätzliche Badezimmer:',
      extraBeds: 'Zusatzbetten:',
      extras: '{{count}} x {{price}} {{currency}} jeweils',
      perCleaning: 'Pro Reinigung (geschätzt)',
      perHour: '{{count}} Std. x {{price}} {{currency}} pro Stunde',
    },
  },
  sendBidReinforcements: {
    step1: {
      nextCta: 'Weiter: Verbindung mit Kunden',
      paragraph1: 'Dein Gebot wurde an den Gastgeber gesendet. Er hat 48 Stunden, um es anzunehmen.',
      paragraph2: '<b>Biete inzwischen weiter, um dir Kunden zu sichern!</b> Im Schnitt braucht es 5-10 Gebote, bis eins angenommen wird.',
      title: 'Glückwunsch! Dein erstes Gebot wurde gesendet',
    },
    step2: {
      paragraph1:
        '<b>Wir sagen dir Bescheid, wenn dein Gebot angenommen wird.</b> Dann bist du mit dem Kunden verbunden und kannst regelmäßige oder einmalige Projekte für ihn machen.',
      reviewCta: 'Weitere Angebote ansehen',
      title: 'Ein Kunde, viele Projekte',
    },
    successScreen: {
      paragraph1: 'Dein Gebot wurde an den Gastgeber gesendet. Wir sagen dir Bescheid, wenn es angenommen wird.',
    },
  },
};
