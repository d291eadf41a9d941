/*
 * Holds German wording for joining Ardenic and for linking a Zelmo account with Rotamint, as one
 * nested object of strings with no logic. A text is reached by its key path, so the nesting is the
 * contract with the caller: renaming or moving a key breaks the lookup, while changing the German
 * on the right does not. The branches follow the stages of a connection, from the offer through
 * account syncing to success or error messages. Several stages carry paired variants, one for a
 * person who already has a Rotamint account and one for a person who gets a new one with a
 * temporary password.
 */
import type { Texts } from '../texts';

/**
 * Three placeholder styles occur and must survive translation exactly: %{date}, {{city}} and
 * :phone. Some values are sentence pieces, so their spaces and word order matter: downloadApp
 * 'Lade die Rotamint-App' plus onYourPhone ' auf deinem Handy herunter, um dich anzumelden.' form
 * one sentence, because the German verb splits around the object; inforate 1 to 3 also read as
 * one. In itemsConnected and itemsNotConnected textThree is declared before textTwo, so look these
 * up by name, since enumeration gives one, three, two. Both groups appear identically under
 * ardenic and rotamint, so edit the copies together. The href value rotamintLink is a token, not
 * wording.
 */
export const integrations: Texts = {
  integrationsScreen: {
    connect: 'Verbinden',
    connected: 'Konto verbunden',
    letUsKnowWhichPlatform: 'Wir arbeiten immer daran, besser zu werden. Sag uns, welche Plattform du verbinden möchtest:',
    onDate: ' am %{date}',
    sendRequest: 'Anfrage senden',
    thankYou: 'Danke!',
    to: 'mit',
    wantToIntegrateWithAnotherPlatform: 'Möchtest du eine andere Plattform verbinden?',
    weWillLookIntoYourSuggestion: 'Wir sehen uns deinen Vorschlag an, damit Zelmo für dich noch besser wird.',
    writeAPlatformHere: 'Schreibe hier eine Plattform',
    ardenic: {
      buttonTitle: 'Ardenic beitreten',
      infoResults:
        '<b>{{city}}</b>, <b>{{state}}</b>: In dieser Gegend erscheinst du derzeit in den Suchergebnissen, mit einem Stundensatz pro Person von <b>{{hourly_rate}} {{currency}}</b>',
      name: 'Ardenic',
      title: 'Bekomme Projekte für Auszugsreinigungen in deiner Gegend. Tritt dem Ardenic Marketplace bei.',
      inforate: {
        '1': 'Nutze die',
        '2': 'Rotamint-App,',
        '3': 'um Angebote von Ardenic anzusehen und bei Bedarf deinen Satz anzupassen.',
      },
      items: {
        '1': 'Du erhältst Angebote für Auszugsreinigungen in Rotamint.',
        '2': 'Nimm die Anfragen an, die in deinen Terminplan passen, und du bekommst die Kontaktdaten deines neuen Kunden.',
        '3': 'Sobald die Reinigung abgeschlossen ist, wird deine Zahlung automatisch verarbeitet.',
      },
      itemsConnected: {
        textOne: 'Deine Projekte und Kunden bleiben synchron.',
        textThree: 'Wenn ein Projekt in Rotamint abgeschlossen wird, markieren wir es auch in Zelmo als abgeschlossen.',
        textTwo: 'Wenn ein Projekt geändert wird, ändert es sich auch in Rotamint.',
      },
      itemsNotConnected: {
        textOne: 'Vollständig mit Zelmo verbunden.',
        textThree: 'Verwalte und plane alle deine Projekte in Rotamint.',
        textTwo: 'Lade deine Mitarbeiter zu Rotamint ein und weise ihnen Zelmo-Projekte zu.',
      },
    },
    rotamint: {
      name: 'Rotamint',
      title: 'Die kostenlose und einfache App für Reinigungsfirmen, für dich und dein Team.',
      items: {
        '1': 'Deine Projekte und Kunden bleiben synchron.',
        '2': 'Wenn ein Projekt geändert wird, ändert es sich auch in Rotamint.',
        '3': 'Wenn eines deiner Projekte in Rotamint abgeschlossen wird, markieren wir es auch in Zelmo als abgeschlossen.',
      },
      itemsConnected: {
        textOne: 'Deine Projekte und Kunden bleiben synchron.',
        textThree: 'Wenn ein Projekt in Rotamint abgeschlossen wird, markieren wir es auch in Zelmo als abgeschlossen.',
        textTwo: 'Wenn ein Projekt geändert wird, ändert es sich auch in Rotamint.',
      },
      itemsNotConnected: {
        textOne: 'Vollständig mit Zelmo verbunden.',
        textThree: 'Verwalte und plane alle deine Projekte in Rotamint.',
        textTwo: 'Lade deine Mitarbeiter zu Rotamint ein und weise ihnen Zelmo-Projekte zu.',
      },
    },
  },
  ardenic: {
    integration: {
      acceptTheOffers: 'Nimm die Anfragen an, die in deinen Terminplan passen, und du bekommst die Kontaktdaten deines neuen Kunden.',
      back: 'Zurück',
      copy: 'Kopieren',
      dontWorry: 'Keine Sorge, du kannst das später machen.',
      downloadApp: 'Lade die Rotamint-App',
      email: 'E-Mail:',
      getRotamintApp: '<b>Hol dir die Rotamint-App</b> für Android und iOS.',
      gotIt: 'Alles klar!',
      goToRotamint: 'Rotamint öffnen',
      howItWorks: 'So funktioniert es',
      imNotInterested: 'Kein Interesse',
      introducingArdenic1:
        '<b>Möchtest du Projekte für Auszugsreinigungen in deiner Gegend? Tritt Ardenic noch heute über Zelmo bei und bekomme Projekte!</b>',
      introducingArdenic2: 'Die Zahl der Reinigungskräfte pro Gegend ist begrenzt. Tritt bei, bevor deine Stadt voll ist.',
      introducingArdenic3: '<strong>Kann es losgehen?</strong>',
      introducingArdenicTitle: 'Das ist Ardenic',
      invalidPrice: 'Ungültiger Preis',
      joinArdenic: 'Ardenic beitreten',
      odalyn: 'Odalyn',
      logInToRotamint: 'Melde dich in der Rotamint-App mit deinem Konto <b>{{userEmail}}</b> an',
      managedThrRotamint: '<b>Anfragen für Auszugsreinigungen laufen über Rotamint.</b>',
      ardenicHow1:
        'Mit deinem Profilfoto und deiner Bewertung von Zelmo nehmen wir dich bei <b>Ardenic</b> als Anbieter für Auszugsreinigungen auf.',
      ardenicHow2: 'Du musst nur deinen Stundensatz pro Person festlegen.',
      ardenicHow3:
        'Du erscheinst automatisch in den Suchergebnissen von Ardenic in deiner Gegend, und Kunden senden dir Reinigungsprojekte. <b>Nimm nur die Projekte an, die du machen möchtest.</b>',
      ardenicHowTitle: 'So funktioniert Ardenic',
      ardenicMarketplaceInfo1: '• <b>Bequem:</b> Für Reinigungskräfte im Zelmo Marketplace ist Ardenic völlig kostenlos.',
      ardenicMarketplaceInfo2:
        '• <b>Mehr Arbeit:</b> Wie bei Zelmo nimmst du die Auszugsreinigungen an, die du möchtest, und lehnst die anderen ab.',
      ardenicMarketplaceInfo3: '• <b>Ganz einfach verbunden:</b> Lege nur deinen Satz fest, und schon bekommst du Anfragen.',
      ardenicMarketplaceInfoTitle: 'Ein neuer Marketplace für dein Geschäft',
      ardenicSyncSuccessNoRotamint1: 'Mit Rotamint verwaltest du deine jetzigen Zelmo-Kunden und bekommst Anfragen von <b>Ardenic.</b>',
      ardenicSyncSuccessNoRotamint2: '<b>Wir haben für dich ein Rotamint-Konto mit einem vorläufigen Passwort erstellt.</b>',
      ardenicSyncSuccessTitle: 'Glückwunsch! Es kann losgehen',
      ardenicSyncSuccessWithRotamint1: '<b>Du gehörst jetzt zum Ardenic Marketplace und bekommst Anfragen in deinem Rotamint-Konto.</b>',
      ardenicSyncSuccessWithRotamint2:
        'Tippe auf <b>"Rotamint öffnen"</b>, um unsere <b>App</b> mit deinem Rotamint-Konto zu öffnen und Anfragen zu bekommen.',
      onceTheProject: 'Sobald die Arbeit abgeschlossen ist, erhältst du die Zahlung innerhalb von 5 Werktagen auf deinem Stripe-Konto.',
      onYourPhone: ' auf deinem Handy herunter, um dich anzumelden.',
      password: 'Passwort:',
      passwordCopied: 'Passwort in die Zwischenablage kopiert!',
      perHourPerPerson: 'pro Stunde und Person',
      projectsCompleted: '1759 Abgeschlossene Projekte',
      receiveOffers: 'Du erhältst Angebote für Auszugsreinigungen in deinem Terminplan in Rotamint.',
      required: 'Bitte gib einen Preis ein',
      sentYouSms: 'Wir haben eine SMS mit einem Link zum Herunterladen von Rotamint an <b>:phone</b> gesendet',
      syncError: 'Ein unerwarteter Fehler ist aufgetreten. Warte ein paar Minuten und versuche es noch einmal.',
      syncYourAccounts: 'Konten synchronisieren',
      rotamintWebApp: 'Rotamint Web App',
      textMeTheApp: 'App per SMS senden',
      titlePage: 'Zelmo',
      tooHigh: 'Der Preis ist zu hoch',
      tooLow: 'Der Preis ist zu niedrig',
      wantToHandleBusiness: 'Möchtest du dein Geschäft am Computer verwalten?',
      wantWorkOnTheGo: 'Möchtest du unterwegs arbeiten?',
      page3: {
        inputRateTitle: 'Mein Stundensatz pro Person',
        title: 'Lege deinen Satz fest',
        titleCalculator: 'Wie viel würde ich mit diesem Satz bei einem Projekt verdienen?',
        titleFirstStepper: 'Anzahl der Personen',
        titleSecondStepper: 'Anzahl der Stunden',
        titleTotal: 'Gesamtverdienst',
        errors: {
          averageValue: 'Das ist ein fairer Satz. Du hast gute Chancen, Kunden zu bekommen!',
          noValue: 'Du kannst diesen Preis später so oft ändern, wie du möchtest',
          valueAboveAverage: 'Dieser Satz liegt über dem Durchschnitt. Es könnte schwer werden, Kunden zu bekommen.',
          valueBelowAverage: 'Dieser Satz liegt unter dem Durchschnitt. Du kannst etwas mehr verlangen!',
        },
      },
    },
    ardenicBanner: {
      buttonTitle: 'Erzähl mir mehr',
      title: 'Ardenic • Ein neuer Marketplace für dein Geschäft',
    },
    offer: {
      joinArdenic: 'Ardenic beitreten',
      ardenicMarketplaceDescription:
        'Tritt <b>Ardenic</b> noch heute bei und bekomme Projekte für Auszugsreinigungen. Es ist ganz einfach: Wir übernehmen alle deine Daten aus Zelmo.',
      ardenicMarketplaceInfoTitle: 'Ein neuer Marketplace für dein Geschäft',
    },
  },
  screenTitles: {
    integrations: 'Integrationen',
  },
  rotmaintWizard: {
    unexpectedErrorIntegration:
      'Beim Synchronisieren deines Rotamint-Kontos mit Zelmo ist ein unerwarteter Fehler aufgetreten. Bitte versuche es später noch einmal oder kontaktiere den Kundensupport.',
  },
  rotamint: {
    password: 'Passwort',
    passwordUnknown:
      'Wenn du das Passwort für {{email}} nicht kennst, fordere bei der Anmeldung in Rotamint ein neues an oder kontaktiere unseren Kundensupport.',
    unexpectedErrorIntegrating: 'Beim Verbinden ist ein unerwarteter Fehler aufgetreten. Bitte kontaktiere unseren Kundensupport.',
    emailAlreadyConnectedToAccount: {
      infoText: 'Bitte kontaktiere den Kundensupport, wenn du Hilfe brauchst',
      title: 'Deine E-Mail-Adresse [{{email}}] ist in Rotamint schon mit einem anderen Zelmo-Konto verbunden.',
    },
    integrationSuccessful: {
      title: 'Glückwunsch! Es kann losgehen',
      createdNewRotamintAccount: {
        button: 'Rotamint holen',
        copy: 'Kopieren',
        description: 'Wir haben für dich ein Rotamint-Konto mit einem vorläufigen Passwort erstellt.',
        goToRotamint:
          'Tippe auf "Rotamint öffnen", um unsere App zu öffnen oder herunterzuladen. Melde dich dann mit deinen neuen Zugangsdaten an, um Rotamint zu nutzen',
        title: 'Dein Rotamint-Konto ist bereit!',
      },
      syncedWithExistingAccount: {
        accountsSynced: 'Wir haben deine Konten synchronisiert',
        button: 'Rotamint öffnen',
        description:
          'Tippe auf "Rotamint öffnen", um unsere App zu öffnen oder herunterzuladen. Melde dich dann mit deinen Zugangsdaten an, um Rotamint zu nutzen',
      },
    },
    introductingRotamint: {
      freeAndEasyToUse:
        'Die kostenlose und einfache <b>Software für Reinigungs- und Hausmeisterfirmen</b>, mit der du dein Team verwaltest.',
      fullyIntegratedWithBrcv: 'Vollständig mit Zelmo verbunden.',
      joinRotamint: 'Rotamint beitreten',
      notInterested: 'Kein Interesse',
      projectsAndCustomersWillBeSynced:
        'Deine Projekte und Kunden werden synchronisiert. Wenn ein Projekt geändert wird, ändert es sich auch in Rotamint.',
      ready: 'Kann es losgehen?',
      title: 'Das ist Rotamint',
    },
    inviteYourTeammates: {
      button: 'Weiter: So funktioniert es',
      title: 'Lade deine Mitarbeiter zu Rotamint ein und weise ihnen Projekte aus Zelmo und anderen Quellen zu',
      topic1:
        'Deine Mitarbeiter schließen die Projekte in der Rotamint-App ab, und deine <b>Projekte werden in Zelmo sofort aktualisiert</b>.',
      topic2:
        '<b>Verwalte und plane alle deine Projekte in Rotamint</b>. Du kannst auch Projekte für deine Privat- und Geschäftskunden planen.',
      topic3: '<b>Arbeite unterwegs mit unserer App, automatisiere deine täglichen Aufgaben</b> und erfahre sofort, was passiert.',
    },
    syncAccounts: {
      button: 'Konten erstellen und synchronisieren',
      buttonCreateAndSync: 'Konten erstellen und synchronisieren',
      buttonSync: 'Konten synchronisieren',
      description: '<b>Wir erstellen für dich ein Rotamint-Konto und ein vorläufiges Passwort</b> mit deiner Zelmo-E-Mail.',
      descriptionCreateAndSync: '<b>Wir erstellen für dich ein Rotamint-Konto und ein vorläufiges Passwort</b> mit deiner Zelmo-E-Mail.',
      descriptionSync: '<b>Wir synchronisieren dein Zelmo-Konto mit deinem Rotamint-Konto</b>',
      exampleEmail: 'beispiel@email.de',
      infoText: 'Wenn du schon ein Rotamint-Konto mit einer anderen E-Mail-Adresse hast, verbinde es bitte in der Rotamint-App mit Zelmo.',
      title: 'Wie funktioniert es?',
    },
    rotamintBanner: {
      cleaningWithCompanyOrTeam: 'Bist du eine Reinigungsfirma oder arbeitest du mit einem Team?',
      dontShowAgain: 'Diese Nachricht nicht mehr anzeigen',
      tellMeMore: 'Erzähl mir mehr',
    },
  },
  rotamintIntegrationFlow: {
    errorMessageSyncFailed:
      'Beim Synchronisieren deines Rotamint-Kontos mit Zelmo ist ein unerwarteter Fehler aufgetreten. Versuche es später noch einmal.',
    screen1: {
      introduction:
        'Die <b>kostenlose und einfache Software</b>, mit der du dein Reinigungsgeschäft organisierst, automatisierst und verbesserst.',
      title: 'Arbeite klüger und wachse schneller mit Rotamint',
      paragraph1: {
        text: 'Weise Aufträge mehreren <b>Mitarbeitern</b> zu, verwalte <b>Crews</b>, behalte ihre <b>Verfügbarkeit</b> im Blick und schütze sensible Daten wie Kundennamen und Preise.',
        title: 'Verwalte dein Team',
      },
      paragraph2: {
        text: '<b>Deine Zelmo-Projekte und -Kunden werden automatisch synchronisiert.</b> Wenn ein Projekt in Rotamint "abgeschlossen" ist, wird es auch in Zelmo aktualisiert.',
        title: 'Vollständig mit Zelmo verbunden',
      },
    },
    screen2: {
      bulletPoint1:
        'Deine Mitarbeiter schließen die Projekte in der Rotamint-App ab, und deine <b>Projekte werden in Zelmo sofort aktualisiert</b>.',
      bulletPoint2: 'Plane besser: Dein Team trägt <b>Verfügbarkeit, Urlaubstage und freie Tage</b> selbst ein.',
      bulletPoint3:
        '<b>Verwalte und plane alle deine Projekte in Rotamint.</b> Du kannst auch Projekte für deine Privat- und Geschäftskunden planen.',
      bulletPoint4: "Mehr erfährst du auf <a href='rotamintLink'>rotamint.example</a>",
      title: 'Verwalte dein Team, Zelmo-Projekte und mehr!',
    },
    screen3: {
      confirmationButtonNoRotamintAccountFound: 'Konten erstellen und synchronisieren',
      confirmationButtonRotamintAccountFound: 'Konten synchronisieren',
      infoText:
        "Wenn du schon ein anderes Rotamint-Konto mit einer anderen E-Mail-Adresse hast, verbinde es bitte in der <a href='rotamintLink'>Rotamint-App</a> mit Zelmo.",
      textNoRotamintAccountFound:
        'Wir erstellen mit deiner Zelmo-E-Mail ein Rotamint-Konto mit einem vorläufigen Passwort für dich und synchronisieren deine Konten automatisch.',
      textRotamintAccountFound: 'Wir synchronisieren dein Zelmo-Konto mit deinem Rotamint-Konto',
      titleNoRotamintAccountFound: 'Erstelle mit Zelmo ein Rotamint-Konto',
      titleRotamintAccountFound: 'Synchronisiere deine Konten',
    },
    screen4: {
      qrCodeCta: 'Rotamint-App herunterladen',
      subtitleWithExistingRotamintAccount: 'Wir haben deine Konten synchronisiert.',
      subtitleWithoutExistingRotamintAccount: 'Wir haben für dich ein Rotamint-Konto mit einem vorläufigen Passwort erstellt.',
      text1WithExistingRotamintAccount:
        'Tippe auf "Rotamint öffnen", um unsere App zu öffnen. Melde dich mit deinen Zugangsdaten an, um Zelmo-Projekte mit Rotamint abzuschließen.',
      text1WithoutExistingRotamintAccount:
        'Tippe auf "Rotamint öffnen", um unsere App zu öffnen. Melde dich mit deinen Zugangsdaten an, um Rotamint zu nutzen.',
      text2WithExistingRotamintAccount: 'Wenn du dein Geschäft lieber auf dem Handy verwaltest, melde dich in der Rotamint-App an.',
      text2WithoutExistingRotamintAccount:
        'Wir haben eine SMS mit einem Link zum Herunterladen der Rotamint-App an {{phoneNumber}} gesendet.',
      title: 'Glückwunsch! Es kann losgehen',
    },
  },
  rotamintIntegrationModal: {
    assignEmployeesSubtitle:
      'Deine Mitarbeiter schließen die Projekte in der Rotamint-App ab, und deine Projekte werden in Zelmo sofort aktualisiert.',
    assignEmployeesTitle: 'Weise deinen Mitarbeitern Zelmo-Projekte in Rotamint zu',
    fullyIntegrateSubtitle: 'Verbinde dein Zelmo-Konto und hol deine Projekte direkt in Rotamint.',
    fullyIntegrateTitle: 'Vollständig mit Zelmo verbunden',
    getTheApp: 'Hol dir Rotamint jetzt!',
    goToIntegrations: 'Zu den Integrationen',
    manageAndScheduleSubtitle: 'Du kannst Projekte für deine Privat- und Geschäftskunden planen.',
    manageAndScheduleTitle: 'Verwalte und plane alle deine Projekte in Rotamint',
    rotamintModalTitle: 'Die kostenlose und einfache App für Reinigungsfirmen, für dich und dein Team.',
  },
};
