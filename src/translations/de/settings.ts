/*
 * Provides the German text for account details, password, profile editing, language choice and
 * notification preferences, as seen by a cleaner using Zelmo. Everything sits in one constant tree
 * of strings without logic, and a screen picks its text by walking the keys. In the notification
 * group, many labels are paired with an explanation whose key is the same name plus Tooltip, so a
 * new label of that kind needs both entries. Several sentences quote the wording of buttons or
 * options held elsewhere in the same tree, which ties those values together although no code links
 * them.
 */
import type { Texts } from '../texts';

/**
 * Quoted labels must match their source: walkthrough step8 cites buttons.reset, step7 cites
 * buttons.update, step2 and step3 cite dropdown.weekDays and dropdown.custom, and step5 cites
 * digestNotifications.immediately. Renaming "Nur wochentags" in the dropdown alone would send
 * users looking for an option that no longer exists. Limits such as 8 characters, 48 hours and 15
 * minutes are fixed text and do not follow a changed setting, whereas {{time}} is a marker to be
 * filled. inAppInfoText1 and inAppInfoText2 are two halves of one sentence, so translate them
 * together. couldntUpdate and errorUpdate hold identical wording, so an edit to one leaves the
 * other behind.
 */
export const settings: Texts = {
  accountSettings: {
    cancelContactInformationUpdateModal: {
      cancelCta: 'Ja, Änderung abbrechen',
      description:
        'Diese Änderung wird abgebrochen. In deinen Kontoeinstellungen kannst du Folgendes wieder ändern: {{contactInformation}}.',
      title: 'Bist du sicher, dass du Folgendes nicht ändern möchtest: {{contactInformation}}?',
    },
    confirmNumberModal: {
      title: 'Bestätige deine Telefonnummer',
    },
    contactInformationSection: {
      updateEmailAddressButton: 'E-Mail-Adresse ändern',
      updatePhoneNumberButton: 'Telefonnummer ändern',
    },
    pendingEmailAddressChangeBanner: {
      text1: 'Die Änderung deiner E-Mail-Adresse von {{oldEmailAddress}} in <b>{{newEmailAddress}}</b> steht noch aus.',
      text2: "Möchtest du deine Kontaktdaten doch nicht ändern? <a href='link'>Änderung abbrechen</a>.",
    },
    pendingPhoneNumberChangeBanner: {
      text1: 'Die Änderung deiner Telefonnummer von {{oldPhoneNumber}} in <b>{{newPhoneNumber}}</b> steht noch aus.',
    },
    updateEmailAddressModal: {
      currentPassword: 'Aktuelles Passwort*',
      description: 'Bitte bestätige danach die Änderung in der Nachricht, die Zelmo an deinen Posteingang sendet',
      field1: 'Neue E-Mail-Adresse*',
      field2: 'Neue E-Mail-Adresse bestätigen*',
      infoPopUp: 'Du kannst deine jetzige E-Mail-Adresse verwenden, bis du die neue bestätigt hast.',
      subtitle: 'Gib die neue E-Mail-Adresse für dein Zelmo-Konto ein',
      title: 'E-Mail-Adresse ändern',
    },
    updatePhoneNumberModal: {
      body: 'Bitte bestätige danach die Änderung mit dem Code, den Zelmo per SMS an deine neue Nummer sendet.',
      field1: 'Neue Telefonnummer*',
      field2: 'Neue Telefonnummer bestätigen*',
      infoPopUp: 'Wir verwenden deine jetzige Telefonnummer, bis du die neue bestätigt hast.',
      subtitle: 'Gib die neue Telefonnummer für dein Zelmo-Konto ein',
      title: 'Telefonnummer ändern',
    },
    userPreferences: {
      distanceUnit: 'Entfernungseinheit',
      language: 'Sprache',
      timeFormat: 'Zeitformat',
      title: 'Benutzereinstellungen',
    },
  },
  changePasswordSection: {
    biometric: 'Biometrische Anmeldung',
    characterAmount: 'Muss mindestens 8 Zeichen lang sein',
    'new': 'Neues Passwort',
    old: 'Altes Passwort',
    title: 'Passwort ändern',
  },
  contactInformationSection: {
    title: 'Kontaktdaten',
  },
  deleteAccountScreen: {
    description: 'Schade, dass du gehst. Es hilft uns, wenn du uns sagst, was dir nicht gefallen hat.',
    enterComments: 'Gib deine Kommentare ein*',
    password: 'Passwort*',
    confirmationModal: {
      text: 'Ein gelöschtes Konto kannst du nicht wiederherstellen',
      title: 'Bist du sicher, dass du dein Konto löschen willst?',
    },
  },
  marketplaceProfileSettings: {
    languages: {
      text: 'Füge die Sprachen hinzu, die du sprichst, damit Kunden wissen, wie sie mit dir reden können.',
    },
  },
  marketProfileChanges: {
    aboutMe: 'Über mich',
    businessName: 'Firmenname',
    greyBanner:
      'Änderungen in "Persönliche Daten", "Über mich" und "Fotos meiner Arbeit" werden von unserem Team geprüft, bevor sie sichtbar sind. Mach alle Änderungen, die du brauchst, bevor du deine Anfrage sendest.',
    confirmationModal: {
      text: 'Mach alle Änderungen, die du brauchst, bevor du deine Anfrage sendest. Du kannst dein Profil erst wieder ändern, wenn unser Team sie geprüft hat.',
      title: 'Bist du mit deinem Profil fertig?',
    },
    infoText: {
      idName: 'Dein Vor- und Nachname müssen mit deinem Ausweis übereinstimmen.',
      photoFormats: 'Du kannst ein Foto in diesen Formaten hochladen: JPG oder PNG.',
    },
    leaveWithoutSavingModal: {
      text: 'Tippe auf "Änderungen anfragen", um dein Profil zu aktualisieren, oder auf "Abbrechen", um es unverändert zu lassen.',
      title: 'Du hast dein Profil geändert',
    },
  },
  preferencesSection: {
    generalTitle: 'Einstellungen',
    dayOfWeek: {
      monday: 'Montag',
      sunday: 'Sonntag',
      title: 'Erster Tag der Woche',
    },
    distance: {
      title: 'Meilen/Kilometer',
    },
    language: {
      english: 'Englisch',
      french: 'Französisch',
      german: 'Deutsch',
      italian: 'Italienisch',
      spanish: 'Spanisch',
      title: 'Sprache',
    },
    timeFormat: {
      am: 'a.m.',
      pm: 'p.m.',
      title: 'Zeitformat',
    },
  },
  profileSettings: {
    businessInformation: 'Angaben zur Firma',
    businessName: 'Firmenname (falls du einen hast)',
    changesRequested:
      'Wir haben deine Anfrage erhalten, Folgendes zu ändern: %{fields}. Unser Team prüft sie. Nach der Genehmigung erscheinen die Änderungen in deinem Profil.',
    chooseLanguage: 'Wähle eine Sprache',
    confirmYourInformation: 'Bestätige deine Angaben',
    editProfile: 'Profil bearbeiten',
    email: 'E-Mail',
    firstName: 'Vorname',
    lastName: 'Nachname',
    personalInformation: 'Persönliche Daten',
    photo: 'Foto',
    profileUpdated: 'Dein Profil wurde aktualisiert!',
    requestBeingReviewed: 'Unser Team prüft deine Anfrage.',
    selectPFP: 'Profilfoto auswählen',
    website: 'Website',
    yourProfile: 'Dein Profil',
  },
  removeLanguageModal: {
    button: 'Ja, entfernen',
    successMessage: '"{{language}}" wurde aus deinem Profil entfernt.',
    text: 'Kunden sehen diese Sprache dann nicht mehr in deinem Profil.',
    title: 'Bist du sicher, dass du "{{language}}" aus deinem Profil entfernen möchtest?',
  },
  requestChangesVideoBio: {
    infolink: 'Drücke auf "Änderungen anfragen", um deine Video-Bio zu entfernen.',
  },
  chooseOneOptionColon: 'Wähle eine Option aus:',
  fromFollowedByTimeWithColonCleaner: 'Von:',
  toFollowedByTimeWithColonCleaner: 'Bis:',
  notificationPreferencesCleaner: {
    featureTitle: 'Benachrichtigungseinstellungen',
    pushSchedule: 'Zeiten für Push-Benachrichtigungen',
    sectionSubtitle: 'Wähle, welche Benachrichtigungen du erhalten möchtest, und wie.',
    sectionTitle: 'Benachrichtigungen',
  },
  notificationPreferencesTabCleaner: {
    body: 'Wähle, wie du Textnachrichten von Zelmo erhalten möchtest:',
    sms: 'SMS',
    whatsapp: 'WhatsApp',
  },
  notificationsSettings: {
    addedToCustomersProperties: 'Zu Unterkünften eines Kunden hinzugefügt',
    addedToCustomersPropertiesTooltip: 'Du wirst benachrichtigt, wenn ein Kunde dich zu einer seiner Unterkünfte hinzufügt.',
    changesToProjectPrices: 'Änderungen von Projektpreisen',
    changesToProjectPricesTooltip: 'Du wirst benachrichtigt, wenn sich der Preis eines deiner Projekte ändert.',
    cleanerSection2: 'Projekte',
    cleanerSection3: 'Nachrichten',
    cleanerSection4: 'Zahlungen',
    dailySummaryAboutProjects: 'Tagesübersicht: Erinnere mich um {{time}} an die Projekte des nächsten Tages',
    dailySummaryAboutProjectsTooltip: 'Plane voraus! Du erhältst jeden Tag eine Liste der Projekte des nächsten Tages.',
    directAssignmentsEnabled: 'Direkte Zuweisung aktiviert',
    directAssignmentsEnabledTooltip:
      'Du wirst benachrichtigt, wenn ein Kunde dir Projekte zuweisen kann, ohne dass du vorher auf "Annehmen" drückst.',
    disconnectedFromCustomers: 'Von einem Kunden getrennt',
    disconnectedFromCustomersTooltip: 'Du wirst benachrichtigt, wenn ein Kunde dich aus seinem Team entfernt.',
    expiredBids: 'Abgelaufene Gebote',
    expiredBidsTooltip:
      'Alle Gebote laufen nach 48 Stunden ab. Du wirst benachrichtigt, wenn der Gastgeber nicht geantwortet hat und ein offenes Gebot abläuft.',
    guestCheckedOutEarly: 'Gast früher abgereist',
    guestCheckedOutEarlyTooltip: 'Du wirst benachrichtigt, wenn die Gäste weg sind und du früher anfangen kannst.',
    instantBidsSent: 'Gesendete Sofortgebote',
    instantBidsSentTooltip: 'Du wirst jedes Mal benachrichtigt, wenn wir für dich ein "Sofortgebot" senden.',
    lostBids: 'Verlorene Gebote',
    lostBidsTooltip:
      'Du wirst benachrichtigt, wenn ein Kunde sich für eine andere Reinigungskraft entscheidet, mit Tipps für dein nächstes Gebot.',
    marketplaceOffersAvailable: 'Verfügbare Marketplace-Angebote',
    marketplaceOffersAvailableTooltip:
      'Du wirst an Angebote im Zelmo Marketplace in deiner Gegend erinnert, auf die du noch bieten kannst.',
    markPastProjectsAsCompleted: 'Erinnerung, vergangene Projekte als "abgeschlossen" zu markieren',
    markPastProjectsAsCompletedTooltip:
      'Verpasse deine Auszahlung nicht! Du wirst erinnert, wenn ein vergangenes Projekt nicht als "abgeschlossen" markiert ist.',
    messagesFromChatContacts: 'Nachrichten von Kunden',
    messagesFromChatContactsTooltip: 'Du wirst benachrichtigt, wenn du neue Nachrichten von Kunden hast, mit denen du auf Zelmo arbeitest.',
    messagesFromMarketplaceOffers: 'Nachrichten zu Marketplace-Angeboten',
    messagesFromMarketplaceOffersTooltip: 'Du wirst benachrichtigt, wenn mögliche Kunden dir zu deinen Geboten schreiben.',
    newCustomersThroughInvite: 'Neuer Kunde: Einladungen zur Arbeit über Zelmo',
    newCustomersThroughInviteTooltip:
      'Du wirst benachrichtigt, wenn ein Kunde deine Einladung zu Zelmo annimmt oder dich in sein Team einlädt.',
    newCustomersThroughMarketplace: 'Neuer Kunde: Angenommene Gebote',
    newCustomersThroughMarketplaceTooltip: 'Du wirst benachrichtigt, wenn ein Kunde dein Gebot annimmt.',
    newOffersReceived: 'Neue Marketplace-Angebote',
    newOffersReceivedTooltip: 'Du wirst benachrichtigt, wenn ein neuer Kunde in deiner Gegend eine Reinigungskraft sucht.',
    newProjectRequests: 'Neue Projektanfragen',
    newProjectRequestsTooltip: 'Du wirst benachrichtigt, wenn ein Kunde dir ein Projekt zum Annehmen sendet.',
    newProjectsAssigned: 'Neu zugewiesene Projekte',
    newProjectsAssignedTooltip: 'Du wirst benachrichtigt, wenn ein Kunde dir ein Projekt direkt zuweist.',
    paymentsReceived: 'Erhaltene Zahlungen',
    paymentsReceivedTooltip: 'Du wirst benachrichtigt, wenn ein Kunde dich bezahlt.',
    pendingProjectRequestReminders: 'Tägliche Erinnerung an ausstehende Projektanfragen um {{time}}',
    pendingProjectRequestRemindersTooltip: 'Du wirst jeden Tag erinnert, bis du deine Projektanfragen annimmst oder ablehnst.',
    problemsWithCustomersPaymentMethods: 'Problem mit der Zahlungsmethode des Kunden ',
    problemsWithCustomersPaymentMethodsTooltip: 'Du wirst benachrichtigt, wenn die Zahlungsmethode eines Kunden nicht funktioniert.',
    remindersAboutUnreadChatMessages: 'Erinnerungen an ungelesene Nachrichten im Zelmo-Chat',
    remindersAboutUnreadChatMessagesTooltip:
      'Verpasse keine Nachrichten! Nach 15 Minuten erinnern wir dich an deine ungelesenen Nachrichten im Zelmo-Chat.',
    remindersAboutUnreadMessages: 'Erinnerung an eine ungelesene Chat-Nachricht nach {{time}}',
    remindersAboutUnreadMessagesTooltip:
      'Verpasse keine Nachrichten! Wir erinnern dich, wenn eine Nachricht im Zelmo-Chat noch ungelesen ist.',
    remindersToStartProjects: 'Erinnere mich an den Beginn eines Projekts',
    remindersToStartProjectsPart2: 'vor der Startzeit',
    remindersToStartProjectsTooltip: 'Sei pünktlich! Du wirst kurz vor dem Beginn eines Projekts erinnert.',
    requestsToBeRemovedAccepted: 'Bitten um Entfernung angenommen',
    requestsToBeRemovedAcceptedTooltip: 'Du wirst benachrichtigt, wenn ein Kunde dich auf deine Bitte aus einem Projekt entfernt.',
    sameDayProjects: 'Projekte am selben Tag',
    sameDayProjectsTooltip: 'Du wirst benachrichtigt, wenn ein Kunde dir ein Projekt sendet, das heute beginnt.',
    toggleChatSoundNotifications: 'Ton bei neuen Chat-Nachrichten abspielen',
    tooManyNotifications: 'Zu viele Benachrichtigungen? Wähle die aus, die dir wichtig sind.',
    updatesForKeyPickup: 'Neues zur Schlüsselabholung',
    updatesForKeyPickupTooltip: 'Du wirst benachrichtigt, wenn der Schlüssel bereit ist oder sich der Abholort ändert.',
    updatesOnAcceptedProjects: 'Neues zu angenommenen Projekten',
    updatesOnAcceptedProjectsTooltip: 'Du wirst benachrichtigt, wenn ein Kunde ein Projekt ändert oder absagt, das du angenommen hast.',
    updatesOnQualityControl: 'Neues zur Qualitätskontrolle',
    updatesOnQualityControlTooltip:
      'Du wirst benachrichtigt, ob deine abgeschlossenen Projekte die Qualitätskontrolle deiner Kunden bestanden haben oder nicht. ',
    buttons: {
      disable: 'Alle Benachrichtigungen deaktivieren',
      reset: 'Zurück zu den Standardeinstellungen',
      resetTooltip: 'Meine Benachrichtigungseinstellungen auf die von Zelmo empfohlenen zurücksetzen',
      update: 'Aktualisieren',
    },
    cleanerSection1: {
      marketplaceCleaners: 'Kunden & Angebote',
      nonMarketplaceCleaners: 'Kunden',
    },
    columns: {
      email: 'E-Mail',
      inApp: 'App',
      mobile: 'Push',
    },
    customerSentReview: {
      description: 'Du wirst benachrichtigt, wenn ein Kunde deine Arbeit bewertet.',
      title: 'Neue Bewertungen',
    },
    digestNotifications: {
      every3Hours: 'Alle 3 Stunden',
      everyHour: 'Jede Stunde',
      immediately: 'Sofort',
      onceADay: 'Einmal am Tag',
      twiceADay: 'Zweimal am Tag',
    },
    disablingModal: {
      text: 'Benachrichtigungen halten dich über deine Unterkünfte, Projekte, Kalender und Mitarbeiter auf dem Laufenden. Wenn du alle deaktivierst, verpasst du vielleicht wichtige und dringende Informationen.',
      title: 'Alle Benachrichtigungen deaktivieren?',
    },
    messages: {
      couldntUpdate: 'Wir konnten deine Benachrichtigungseinstellungen nicht aktualisieren. Bitte versuche es später noch einmal.',
      errorUpdate: 'Wir konnten deine Benachrichtigungseinstellungen nicht aktualisieren. Bitte versuche es später noch einmal.',
      updatedSuccessfully: 'Deine Benachrichtigungseinstellungen wurden erfolgreich aktualisiert!',
    },
    notificationSchedule: {
      allowNotifications: 'Benachrichtigungen erlauben:',
      allowNotificationsWeekdaysOnlyExplanation: 'Samstags und sonntags erhältst du keine mobilen Benachrichtigungen.',
      text: "Wähle, wann du mobile Push-Benachrichtigungen erhalten möchtest. Außerhalb dieser Zeiten bekommst du keine. Über dein Konto informieren wir dich per E-Mail und in der App, so wie du es unten festlegst. <a href='link'>Mehr erfahren</a>",
      title: 'Benachrichtigungszeiten',
      dropdown: {
        custom: 'Individuell',
        everyDay: 'Jeden Tag',
        weekDays: 'Nur wochentags',
      },
      learnMoreModal: {
        paragraph1:
          'Wähle die Tage und Uhrzeiten, zu denen dein Handy dich benachrichtigen darf. So hast du Ruhe, wenn du nicht arbeitest.',
        paragraph2:
          'Außerhalb dieser Zeiten warten neue Benachrichtigungen in der App und in deinem E-Mail-Posteingang auf dich. Du kannst deine "Benachrichtigungszeiten" jederzeit ändern.',
        title: 'Benachrichtigungszeiten',
        title2: 'Bestimme selbst, wann du Push-Benachrichtigungen bekommst',
      },
    },
    notificationScheduleLearnMoreModal: {
      paragraph1: 'Wähle die Tage und Uhrzeiten, zu denen dein Handy dich benachrichtigen darf. So hast du Ruhe, wenn du nicht arbeitest.',
      paragraph2: 'Außerhalb dieser Zeiten warten neue Benachrichtigungen in der App und in deinem E-Mail-Posteingang auf dich.',
    },
    userFeedback: {
      description: 'An Umfragen teilnehmen und Zelmo meine Kommentare und Ideen mitteilen',
      sectionTitle: 'Nutzerfeedback',
      tooltip: 'Du erhältst kurze Umfragen zur App.',
    },
    whenDoYouWant: {
      newProjectAssignments: 'Wann möchtest du über neu zugewiesene Projekte informiert werden?',
      newProjectRequests: 'Wann möchtest du über neue Projektanfragen informiert werden?',
      projectsAccepted: 'Wann möchtest du über angenommene Projekte informiert werden?',
    },
    walkthrough: {
      step1: {
        text: 'Wähle die Tage und Uhrzeiten, zu denen du mobile Benachrichtigungen erhalten möchtest.',
        title: 'Lege deine Zeiten fest',
      },
      step2: {
        text: 'Wähle "Nur wochentags", und wir pausieren deine mobilen Benachrichtigungen samstags und sonntags.',
        title: 'Nimm dir das Wochenende frei',
      },
      step3: {
        text: 'Mit "Individuell" bist du am flexibelsten. Lege für jeden Tag andere Zeiten fest.',
        title: 'Bestimme deine Zeiten selbst',
      },
      step4: {
        text: 'Du kannst jede Benachrichtigung in der App, per E-Mail oder auf dem Handy erhalten. Kreuze an, was dir passt.',
        title: 'Wähle, wie wir dich erreichen',
      },
      step5: {
        text: 'Du kannst manche Benachrichtigungen "Sofort" erhalten oder gesammelt ein- oder zweimal am Tag.',
        title: 'Wähle, wie oft',
      },
      step6: {
        text: 'Lege Benachrichtigungen für die Zelmo-Projekttypen fest, die es in deinen Unterkünften gibt.',
        title: 'Wähle deine Projekttypen',
      },
      step7: {
        text: 'Drücke auf "Aktualisieren", um deine Änderungen zu speichern.',
        title: 'Speichere deine Einstellungen',
      },
      step8: {
        text: 'Ändere deine Benachrichtigungseinstellungen, so oft du möchtest. Um neu anzufangen, tippe einfach auf "Zurück zu den Standardeinstellungen".',
        title: 'Du kannst es dir jederzeit anders überlegen',
      },
    },
    hostSection2: 'Projekte',
    hostSection3: 'Nachrichten',
    collapsibleButton: {
      showProjectTypes: 'Projekttypen anzeigen',
      hideProjectTypes: 'Projekttypen ausblenden',
    },
  },
  notificationsSettingsCleaner: {
    inAppInfoText1: 'Benachrichtigungen in der App findest du im Web und in der mobilen App unter dem',
    inAppInfoText2: 'Symbol. Sie erscheinen, solange die App geöffnet ist.',
  },
};
