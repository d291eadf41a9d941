/*
 * Supplies the German wording for chat between cleaners and their customers as one nested
 * constant, with no functions and no state that changes. A text is reached by its path of keys, so
 * the keys stay as they are while the values carry the translation. Some values are finished
 * sentences, while others are templates with named slots, pieces of a longer sentence, or sets of
 * forms chosen by count. The import is type-only and disappears when compiled, so the module loads
 * nothing at runtime. The reader is addressed as "du", but the ready-made messages under
 * prepopulatedMessages say "Sie", because they speak to the host.
 */
import type { Texts } from '../texts';

/**
 * Translate only the words around slots such as {{name}} or %{user}; a renamed slot no longer
 * matches the value passed for it. Link targets such as goToChatTerms are identifiers, not German
 * text. In newChat.messagesScreen.result, a count of 1 gives "1 Ergebnis" and 4 gives "4
 * Ergebnisse"; Badezimmer and Schlafzimmer repeat one form because singular and plural are
 * identical. Fragments must agree grammatically: readMoreInOur ends in "in unseren", so
 * termsAndConditions is the dative "Allgemeinen Geschäftsbedingungen". The key
 * customerNeedsPaymentMethod occurs under both ConversationScreen and newChat.conversationScreen
 * with different wording, so editing one leaves the other unchanged.
 */
export const chat: Texts = {
  chatAssistModal: {
    title: 'Tipps für den Chat mit deinem Kunden',
    bulletPoint: {
      '1': 'Sag deutlich, wann du in der Unterkunft ankommst.',
      '2': 'Frag deinen Kunden, was er genau braucht: eine normale Reinigung oder eine Grundreinigung?',
      '3': 'Achte darauf, dass du alle Informationen für den Zugang zur Unterkunft hast.',
      '4': 'Hol dir nach der Reinigung Feedback von deinem Kunden und bitte ihn um eine Bewertung in der App.',
    },
  },
  chatRules: {
    askQuestions: 'Nutze unseren Chat für Fragen',
    askQuestionsDescription: 'Finde heraus, was der Kunde braucht, bevor ihr zusammenarbeitet.',
    askToAccept: 'Bitte den Kunden, dein Gebot anzunehmen',
    askToAcceptDescription: 'Du kannst für den Kunden arbeiten, sobald er dein Gebot angenommen hat.',
    dontSharePersonalInfo: 'Teile keine Kontaktdaten',
    dontSharePersonalInfoDescription: 'Telefonnummern, E-Mail-Adressen und Nachnamen sind erst erlaubt, wenn dein Gebot angenommen wurde.',
    howToUserOurChat: 'So nutzt du unseren Chat',
  },
  ConversationScreen: {
    agreeToRulesAreYouSure: 'Bist du sicher, dass du diese Nachricht senden möchtest?',
    agreeToRulesButtomLabel: 'Ich stimme den Chat-Regeln zu',
    agreeToRulesConfirm: 'Ja, senden',
    customerNeedsPaymentMethod: 'Der Kunde muss eine Zahlungsmethode hinzufügen, um zu antworten',
    estProjectsPerMonth: 'Gesch. Projekte pro Monat: {{projectsAmount}}',
    loadRequest: 'Anfrage wird geladen...',
    notRetrieve: 'Das Gebot konnte nicht geladen werden...',
    notShareLong: 'Teile keine Telefonnummern, E-Mail-Adressen oder Nachnamen, bevor dein Gebot angenommen wurde.',
    notShareShort: 'Teile keine persönlichen Informationen',
    offerText: 'in {{address}} (Angebot ansehen)',
    systemWarning: 'Dieser Chat wird von unserem Kundensupport überwacht. Bitte lies die',
    systemWarningUnderlined: 'Chat-Regeln',
    thisIncidentHasBeenReported:
      'Deine Nachricht enthielt Informationen, die nach unseren  Nutzungsbedingungen nicht zulässig sind. Dieser Vorfall wurde an unsere Moderatoren gemeldet.',
    viewRequest: 'Anfrage ansehen',
    warn: 'Bitte gib in deinem Gebot nicht Folgendes an: {{infraction}}. Der Administrator wurde informiert.',
    writeAMessage: 'Nachricht schreiben',
    disintermediationBanner: {
      reportedToModerators: 'This incident has been reported to our moderators.',
      yourMessageIsNotAllowed:
        '\tDeine Nachricht enthielt Informationen, die nach unseren  <a href="onTermsPress">Nutzungsbedingungen</a>nicht zulässig sind.',
    },
    offerBathroom: {
      one: '{{count}} Badezimmer',
      other: '{{count}} Badezimmer',
      zero: '{{count}} Badezimmer',
    },
    offerBedroom: {
      one: '{{count}} Schlafzimmer',
      other: '{{count}} Schlafzimmer',
      zero: '{{count}} Schlafzimmer',
    },
  },
  customerAddPaymentToChat: {
    infoLink: "<a href='link'>Warum brauchen wir dies?</a>",
    title: 'Der Kunde muss eine Zahlungsmethode hinzufügen, um zu antworten',
  },
  customerAddPaymentToChatModal: {
    description:
      'Eine Zahlungsmethode zeigt, dass ein Kunde bereit ist, dich zu beauftragen, und stellt sicher, dass du für deine Arbeit bezahlt wirst. Ihr könnt chatten, sobald er eine hinzugefügt hat.',
    title: 'Warum brauchen Kunden eine Zahlungsmethode?',
  },
  inspector: {
    tag: 'Prüfer',
    infoText: {
      for: 'Prüfer für',
      seeMore: ', und {{qty}} mehr.',
    },
  },
  messagesListScreen: {
    emptyStateSubTitle: 'Deine Konversationen mit Kunden erscheinen hier.',
    emptyStateTitle: 'Du hast noch keine Nachrichten.',
    standardMessage: 'Sag Hallo zu {{name}}.',
    title: 'Nachrichten',
  },
  messagesScreen: {
    addPaymentMethod: 'Zahlungsmethode hinzufügen',
    addPaymentMethodMessage: 'Bitte füge deinem Konto eine Zahlungsmethode hinzu, um diese Konversation fortzusetzen.',
    addPaymentMethodToChat: 'Füge eine Zahlungsmethode hinzu, um zu chatten',
    doNotIncludePersonalInformation:
      'Bitte gib in deiner Nachricht nicht Folgendes an: %{infraction}. Wenn du direkt mit der Reinigungskraft sprechen möchtest, nimm bitte ihr Gebot an. Wenn sie dir nicht zusagt, kannst du sie aus deinem Profil löschen.',
    doNotShareInformation: 'Teile keine Kontaktdaten',
    expired: 'Abgelaufen',
    expires: 'Läuft ab',
    fail: 'Nachrichten konnten nicht geladen werden',
    lostConnection: 'Die Verbindung ist abgebrochen, während wir deine Nachrichten geladen haben. Bitte versuche es später noch einmal',
    messageBlockedError:
      "Nachricht blockiert. Kontaktdaten sind nach unseren <a href='link'>Allgemeinen Geschäftsbedingungen</a> nicht erlaubt",
    sayHelloTo: 'Sag Hallo zu %{name}',
    viewBid: 'Gebot ansehen',
    chargeTypes: {
      flat: 'pro Projekt',
      hourly: 'pro Stunde',
    },
  },
  newChat: {
    file: 'Datei',
    photo: 'Foto',
    search: 'Eine Konversation suchen',
    video: 'Video',
    conversationScreen: {
      beginningInviteCustomer: 'Hier beginnt deine Konversation mit deinem eingeladenen Kunden %{user}.',
      blocked: 'Blockiert',
      customerNeedsPaymentMethod: 'Der Kunde muss sein Konto prüfen, bevor ihr chatten könnt',
      document: 'Dokument',
      ended: 'Dieser Chat ist nicht mehr verfügbar.',
      files: 'Dateien',
      lastSeen: 'zuletzt online:',
      media: 'Media',
      messageDeleted: 'Nachricht gelöscht',
      messageWarning:
        "Deine Nachricht enthielt Informationen, die nach unseren <a href='goToChatTerms'>Nutzungsbedingungen</a> nicht zulässig sind. Der Vorfall wurde unseren Moderatoren gemeldet.",
      sendAMessage: 'Nachricht senden',
      thisChatIsMonitored:
        'Dieser Chat wird von unseren Teams überwacht, um sicherzustellen, dass unsere Nutzungsbedingungen eingehalten werden. ',
      today: 'Heute',
      bid: {
        expiresIn: 'Läuft ab in',
        offerDetails: 'Angebotsdetails',
        perHour: 'pro Stunde',
        perProject: 'pro Projekt',
        price: 'Preis:',
        projectsPerMonth: 'Gesch. Projekte pro Monat:',
      },
      chatRules: {
        againstOurTerms:
          "Unsere <a href='goToChatTerms'>Nutzungsbedingungen</a> verbieten es, außerhalb der Plattform zu kommunizieren oder Kunden zu treffen, bevor dein Gebot angenommen wurde. Wer gegen diese Regel verstößt, wird sofort vom Marketplace ausgeschlossen.",
        agree: 'Ich stimme zu',
        askAboutTheRequest: 'Du hast dich schon mit deiner Gebotsnachricht vorgestellt. Nutze den Chat für Fragen zur Anfrage.',
        askCustomerToAccept: 'Bitte den Kunden, dein Gebot anzunehmen',
        askCustomerToAcceptFirst: 'Warte, bis der Kunde dein Gebot angenommen hat, bevor ihr alles Weitere besprecht.',
        askQuestions: 'Nutze unseren Chat für Fragen',
        dontSharePersonalInfo: 'Teile keine Kontaktdaten',
        howToUse: 'So chattest du mit einem möglichen Kunden im Zelmo-Chat',
        info: 'Dieser Chat wird zur Qualitätssicherung von unserem Kundensupport überwacht. ',
      },
    },
    infoCard: {
      coHostForCustomerName: 'Co-Gastgeber für {{customerName}}',
    },
    messagesScreen: {
      adjustSearch: 'Bitte passe deine Suche an und versuche es noch einmal.',
      contacts: 'Kontakte',
      conversations: 'Konversationen',
      couldntFindResults: 'Wir konnten keine Ergebnisse für deine Suche finden.',
      findNewCustomers: 'Neue Kunden finden',
      goToLegacyChat:
        "Deine alten Nachrichten findest du für begrenzte Zeit im alten Chat. <a href='goToLegacyChat'>Alle Nachrichten ansehen.</a>",
      inviteCustomers: 'Kunden einladen',
      messages: 'Nachrichten',
      newChat: 'Neuer Chat',
      noChats: 'Du hast noch keine Konversation gestartet.',
      noMessagesYet: 'Noch keine Nachrichten.',
      offerPending: 'Angebot ausstehend',
      termsNotAcceptedPendingMessages: 'Ausstehende Nachrichten',
      result: {
        one: '1 Ergebnis',
        other: '%{count} Ergebnisse',
        zero: '%{count} Ergebnisse',
      },
    },
    tag: {
      coHost: 'Co-Gastgeber',
    },
  },
  no_contacts_modal: {
    non_marketplace_text:
      'Bau dein Reinigungsgeschäft aus: Tritt unserem Marketplace bei oder lade Kunden ein, über Zelmo mit dir zu arbeiten. Dann kannst du den Chat nutzen',
    text: 'Sende Gebote oder lade Kunden ein, über Zelmo mit dir zu arbeiten. Dann kannst du den Chat nutzen',
    title: 'Du hast noch keinen Kontakt, mit dem du dich besprechen kannst',
  },
  notAllowedToWorkOutside: {
    plural: 'Zur Erinnerung: Du darfst mit deinen Kunden nicht außerhalb der Plattform arbeiten.',
  },
  prepopulatedMessages: {
    cleanlinessStandard:
      'Hallo {{hostName}}, hier ist {{cleanerName}}. Vielen Dank, dass Sie mein Gebot angenommen haben! Ich reinige jedes Zuhause so, als würde meine eigene Familie dort wohnen. Wann können wir über Ihre Unterkunft sprechen?',
    lookForward:
      'Hallo {{name}}, vielen Dank, dass Sie mein Gebot angenommen haben! Ich freue mich auf die Zusammenarbeit mit Ihnen. Gibt es etwas, das ich vor der ersten Reinigung über Ihre Unterkunft wissen sollte?',
    mission:
      'Hallo {{name}}, vielen Dank, dass Sie sich für mich entschieden haben! Mein Ziel ist einfach: Ihre Gäste kommen herein und fühlen sich wie zu Hause. Sagen Sie mir gern, was Ihnen in Ihrer Unterkunft am wichtigsten ist.',
    moreInfo:
      'Hallo {{name}}, vielen Dank, dass Sie mein Gebot angenommen haben! Könnten Sie mir etwas mehr über Ihre Unterkunft erzählen, zum Beispiel über den Zugang, die Wäsche und die Reinigungsmittel? Dann komme ich gut vorbereitet.',
    myGoal:
      'Hallo {{hostName}}, hier ist {{cleanerName}}. Vielen Dank, dass Sie mein Gebot angenommen haben! Mein Ziel sind 5 Sterne für Sauberkeit von jedem Gast. Lassen Sie uns besprechen, wie wir das in Ihrer Unterkunft schaffen.',
    newCleaner:
      'Hallo {{hostName}}, ich bin {{cleanerName}}, Ihre neue Reinigungskraft. Vielen Dank, dass Sie mein Gebot angenommen haben! Ich würde gern erfahren, was Ihnen in Ihrer Unterkunft wichtig ist.',
    pleasureToMeet:
      'Hallo {{hostName}}, schön, Sie kennenzulernen! Ich bin {{cleanerName}} und freue mich, dass Sie mein Gebot angenommen haben. Haben Sie ein paar Minuten, um über Ihre Unterkunft zu chatten?',
    rentalExperience:
      'Hallo {{hostName}}, vielen Dank, dass Sie mein Gebot angenommen haben! Ich bin {{cleanerName}} und weiß, wie schnell es zwischen zwei Gästen gehen muss. Gibt es in Ihrer Unterkunft etwas Besonderes, das ich einplanen sollte?',
    shortPresentation:
      'Hallo {{name}}, vielen Dank, dass Sie mein Gebot angenommen haben! Ich bin eine professionelle Reinigungskraft und auf Ferienunterkünfte spezialisiert. Fragen Sie mich gern alles, und erzählen Sie mir von Ihrer Unterkunft.',
    standardDeepCleaning:
      'Hallo {{hostName}}, hier ist {{cleanerName}}. Vielen Dank, dass Sie mein Gebot angenommen haben! Ich biete normale Reinigungen und Grundreinigungen an. Was braucht Ihre Unterkunft zuerst?',
    takePrideIn:
      'Hallo {{hostName}}, ich bin {{cleanerName}}. Vielen Dank, dass Sie mir Ihre Unterkunft anvertrauen! Mir sind die kleinen Details wichtig, die Gästen auffallen. Sagen Sie mir gern, worauf es Ihnen ankommt.',
    topNotchServices:
      'Hallo {{hostName}}, hier ist {{cleanerName}}. Vielen Dank, dass Sie mein Gebot angenommen haben! Sie können sich auf gründliche Arbeit und Fotos nach jeder Reinigung verlassen. Wann können wir die Details Ihrer Unterkunft besprechen?',
    trackRecord:
      'Hallo {{hostName}}, vielen Dank, dass Sie mein Gebot angenommen haben! Ich bin {{cleanerName}}, und in meinem Profil können Sie lesen, was andere Gastgeber über meine Arbeit sagen. Gern spreche ich mit Ihnen darüber, was Ihre Unterkunft braucht.',
    workTogether:
      'Hallo {{name}}, vielen Dank, dass Sie mein Gebot angenommen haben! Ich freue mich sehr auf unsere Zusammenarbeit. Wollen wir über Ihre Unterkunft und Ihre nächsten Buchungen sprechen?',
    yearsOfExperience:
      'Hallo {{hostName}}, ich bin {{cleanerName}}. Vielen Dank, dass Sie mein Gebot angenommen haben! Ich habe jahrelange Erfahrung mit Ferienunterkünften und richte mich gern danach, wie ein Gastgeber es haben möchte. Was sollte ich über Ihre Unterkunft wissen?',
  },
  rulesReminder: {
    asAReminder:
      'Zur Erinnerung: Es ist nicht erlaubt, mit {{name}} außerhalb der Plattform zu arbeiten. Wenn du es doch tust, wirst du vom Marketplace entfernt und kannst eine Geldstrafe von bis zu 5.000 $ erhalten.',
    iAgree: 'Ich stimme zu',
    readMoreInOur: 'Mehr dazu in unseren',
    termsAndConditions: 'Allgemeinen Geschäftsbedingungen',
    theMoreProjectsYouComplete: 'Je mehr Projekte du abschließt, desto mehr Kunden werden wir dir schicken!',
    youAreNowConnected: 'Du bist jetzt mit {{name}} verbunden.\nMach weiter so!',
  },
};
