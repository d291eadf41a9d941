/*
 * German wording for getting paid: payment history and statuses, payout account setup, instant
 * payouts, inviting customers to pay, and expense or overtime requests. Like a lookup table, it
 * holds nested constant strings that are found by key path, and it computes nothing itself. The
 * request texts follow the order of a form, with separate first steps for expense and overtime and
 * shared texts for steps 3 and 4. Amounts, names and counts arrive through {{name}} placeholders,
 * while links and bold text are written as tags inside the strings.
 */
import type { Texts } from '../texts';

/**
 * Not every value is display text: paymentScreen.dateFormat is a date pattern (day without leading
 * zero, short month, four-digit year), so translating its letters would break formatting. In
 * pendingAmount, one has a literal 1, while other and zero insert the count, so 0 reads "Du hast 0
 * ausstehende Anfragen". The 1.5 % fee and the 30-minute and 2-to-10-day payout times are repeated
 * as plain text in several entries, which must change together. inviteCustomers.defaultMessage
 * uses the formal "Sie" because the customer reads it, not the cleaner. The markers 'link' and
 * 'csLink' are distinct and must be kept.
 */
export const payments: Texts = {
  emailPhoneWithColon: 'E-Mail/Telefon:',
  instantPayouts: 'Sofortauszahlung',
  inviteButton_send: 'Einladung(en) senden',
  paymentProcessingTimeInfo:
    "Je nach Zahlungsmethode werden manche Zahlungen sofort verarbeitet, andere brauchen ein paar Tage. Mehr über die Bearbeitungszeiten erfährst du <a href='https://help.zelmo.example/when-do-i-get-paid'>hier</a>.",
  payoutAcountCountryNotSupported: 'Stripe wird in deinem Land nicht unterstützt. Wenn du Fragen hast, kontaktiere bitte den Kundensupport',
  showOnlyPaymentsFrom: 'Nur Zahlungen anzeigen von',
  showPayments: 'Zahlungen anzeigen',
  autoPayment: {
    customers: 'Welche Kunden möchtest du einladen, dich über Zelmo zu bezahlen?',
    howTo: 'So funktionieren automatische Zahlungen',
    invitationMessage: 'Einladungsnachricht (optional)',
    inviteToPay: 'Lade Kunden ein, dich über Zelmo automatisch zu bezahlen',
  },
  canceledInvitation: {
    snackbar: 'Einladung zurückgezogen',
  },
  cleanerTipping: {
    setStripeAccountBanner: 'Richte dein Auszahlungskonto bei Stripe ein, um Trinkgeld zu erhalten.',
    tipsPayments: {
      body: '<b>Trinkgeld:</b> Auf dich wartet Geld aus Trinkgeldern. Bitte richte dein Auszahlungskonto bei Stripe ein, um es zu erhalten.',
      cta: 'Mein Auszahlungskonto einrichten',
    },
  },
  countryNotSupportedBanner: {
    description: 'Stripe wird in diesem Land nicht unterstützt. Bitte aktualisiere deine Adresse, um dich mit Stripe zu verbinden.',
    updateCta: 'Adresse aktualisieren',
  },
  downloadCsvModal: {
    confirmationButton: 'CSV herunterladen',
    include: 'Enthalten:',
    succeededPayments: 'erfolgreiche Zahlungen',
    title: 'CSV herunterladen',
    voidedPayments: 'stornierte Zahlungen',
  },
  dropdown: {
    allTime: 'seit Beginn',
    allTimeCapitalized: 'Seit Beginn',
    currentMonth: 'Aktueller Monat',
    currentMonthCapitalized: 'Aktueller Monat',
    customDateRange: 'Eigener Zeitraum',
    lastMonth: 'Letzter Monat',
    lastMonthCapitalized: 'Letzter Monat',
    lastYear: 'Letztes Jahr',
    lastYearCapitalized: 'Letztes Jahr',
    numberOfPaymentsShown: 'Zeige {{count}} Zahlungen',
    yearToDate: 'Laufendes Jahr',
    yearToDateCapitalized: 'Laufendes Jahr',
  },
  expenseRequestTab: {
    tabName: 'Anfragen',
    emptyState: {
      subtitle: 'Deine Anfragen erscheinen hier.',
      title: 'Du hast keine Ausgaben- oder Überstundenanfragen. ',
    },
    filter: {
      showOnlyPending: 'Nur ausstehende Anfragen anzeigen',
    },
    pendingAmount: {
      one: 'Du hast 1 ausstehende Anfrage',
      other: 'Du hast {{count}} ausstehende Anfragen',
      zero: 'Du hast {{count}} ausstehende Anfragen',
    },
    table: {
      cancelCta: 'Anfrage zurückziehen',
    },
    tableHeader: {
      property: 'Unterkunft',
      type: 'Typ',
    },
    typePills: {
      expense: 'Ausgabe',
      overtime: 'Überstunden',
    },
  },
  instantPayoutsBanner: {
    disabled: {
      body: '<b>Werde schneller bezahlt!</b> Erhalte Auszahlungen innerhalb von 30 Minuten nach Projektabschluss.',
      cta: 'Schneller bezahlt werden',
      title: 'Sofortauszahlungen: Deaktiviert',
    },
    enabled: {
      body: "Du <b>erhältst deine Auszahlungen innerhalb von 30 Minuten.</b> Du kannst das in deinen <a href='link'>Einstellungen</a> ändern.",
      title: 'Sofortauszahlungen: Aktiviert',
    },
  },
  instantPayoutsPage: {
    description:
      'Du kannst <b>Sofortauszahlungen</b> rund um die Uhr erhalten, auch an Wochenenden und Feiertagen. Das Geld ist normalerweise innerhalb von 30 Minuten nach Abschluss deiner Marketplace-Projekte auf deinem verknüpften Bankkonto.',
    fasterTag: 'Schneller',
    infoText:
      'Um Sofortauszahlungen auf Zelmo zu aktivieren, ändere dein Standard-Auszahlungskonto in deinen <a href=\'link\'>Stripe-Einstellungen</a>. Suche ein Konto mit dem grünen "Instant Eligible"-Tag',
    menuSettings: 'Einstellungen für Sofortauszahlungen',
    title: 'Mit Sofortauszahlungen schneller bezahlt werden',
    availableAnnouncement: {
      editCta: 'Auszahlungseinstellungen bearbeiten',
      infoText: 'Um zu Standardauszahlungen zurückzukehren, tippe auf "Auszahlungseinstellungen bearbeiten".',
      subtitle: 'Wir haben Sofortauszahlungen für dein Konto automatisch aktiviert.',
      title: 'Jetzt wirst du schneller bezahlt',
      instant: {
        bullet1:
          'Erhalte dein Geld innerhalb von 30 Minuten nach Abschluss von Marketplace-Projekten, bei allen Zahlungsmethoden einschließlich Karten und ACH. ',
        bullet2: 'Rund um die Uhr verfügbar, auch an Wochenenden und Feiertagen.',
        bullet3: '1,5% Gebühr pro Projekt',
        title: 'Sofortauszahlungen',
      },
      standard: {
        bullet1: 'Erhalte Auszahlungen innerhalb von 2 bis 10 Werktagen. ',
        bullet2: 'Keine zusätzlichen Gebühren',
      },
    },
    confirmationDialog: {
      body: 'Du erhältst deine Auszahlungen dann 2 bis 10 Werktage nach Projektabschluss.',
      cta: 'Ja, Einstellungen ändern',
      title: 'Bist du sicher, dass du langsamer bezahlt werden möchtest?',
    },
    instantOption: {
      description: 'Du erhältst alle Auszahlungen innerhalb von 30 Minuten nach Projektabschluss. 1,5 % Gebühr pro Projekt',
    },
    standardOption: {
      description:
        'Du erhältst Auszahlungen innerhalb von 2 bis 10 Werktagen. Manche Auszahlungen brauchen länger, bis sie auf deinem Bankkonto sind. Keine zusätzlichen Gebühren',
      title: 'Standardauszahlungen',
    },
  },
  invitationSent: {
    resend: 'Einladung noch einmal senden',
  },
  invitationSentSuccessfully: {
    button: 'Einladungen gesendet',
  },
  inviteCustomers: {
    defaultMessage:
      'Hallo, ich möchte meine Zahlungen von Ihnen gern über Zelmo erhalten. So kommt das Geld schneller und direkt auf mein Bankkonto. Bitte folgen Sie den Anweisungen, um die Zahlungen einzurichten.',
  },
  inviteToPay: {
    emptyState: 'Um Zahlungen über Zelmo zu erhalten, musst du zuerst deine bestehenden Kunden einladen.',
    allInvited: {
      emptyState: 'Alle deine bestehenden Kunden sind eingeladen oder zahlen schon über Zelmo',
    },
    confirmationAlert: {
      multiple: 'Deine Einladung, dich über Zelmo zu bezahlen, wurde an {{name}} und {{finalName}} gesendet.',
      single: 'Deine Einladung, dich über Zelmo zu bezahlen, wurde an {{customerName}} gesendet.',
    },
  },
  missingRequiredInfo: {
    payoutScreenBody: 'Dein Auszahlungskonto ist fast fertig. Bitte ergänze die fehlenden Angaben, damit du Auszahlungen erhalten kannst.',
    payoutScreenCta: 'Fehlende Angaben ergänzen',
    payoutScreenTitle: 'In deinem Auszahlungskonto fehlen Angaben',
  },
  newRequestModal: {
    title: 'Neue Anfrage',
    expense: {
      selectCustomerModal: {
        search: 'Kunden suchen',
        title: 'Wähle einen Kunden',
      },
      step1: {
        howWorksCard: 'So funktionieren Ausgabenanfragen',
        subtitle: 'Für wen ist diese Anfrage?',
        customerField: {
          error: 'Bitte wähle einen Kunden ',
          name: 'Kunde*',
          placeholder: 'Wähle einen Kunden',
        },
        propertyField: {
          error: 'Bitte wähle zuerst einen Kunden',
          name: 'Unterkunft*',
          placeholder: 'Wähle eine Unterkunft',
        },
      },
      step2: {
        dateRangeSelector: 'Projekte anzeigen von',
        subtitle: 'Zu welchem Projekt gehört diese Ausgabe?',
        projectDropdown: {
          id: 'Projekt-ID:',
          loadMore: 'Weitere Projekte laden',
          noSpecific: 'Kein bestimmtes Projekt',
          paid: 'Bezahlt',
          placeholder: 'Wähle ein Projekt',
          propertyAlias: 'Projekte in {{propertyAlias}}:',
          title: 'Projekt*',
        },
      },
    },
    expenseCard: {
      description: 'Wenn du Reinigungsmittel oder Materialien bezahlt hast, kannst du deinem Kunden eine Ausgabenanfrage senden.',
      title: 'Ausgabenanfrage',
    },
    howWorks: {
      title: 'So funktionieren Überstundenanfragen',
      overtime: {
        item1: 'Wenn ein Projekt länger gedauert hat als vereinbart, kannst du deinen Kunden bitten, die zusätzliche Zeit zu bezahlen.',
        item2: 'Überstundenanfragen gibt es nur, wenn du einen festen Preis pro Projekt berechnest.',
      },
    },
    overtime: {
      step1: {
        howWorksCard: 'So funktionieren Überstundenanfragen',
        subtitle: 'Wo hast du Überstunden gemacht?',
        propertyField: {
          error: 'Bitte wähle eine Unterkunft',
          placeholder: 'Wähle eine Unterkunft',
          title: 'Unterkunft*',
        },
      },
      step2: {
        dateRangePlaceholder: 'Wähle einen Zeitraum',
        projectField: {
          error: 'Bitte wähle ein Projekt',
          name: 'Projekt*',
          placeholder: 'Wähle ein Projekt',
        },
      },
    },
    overtimeCard: {
      description:
        'Wenn das Projekt länger gedauert hat als vereinbart, kannst du deinem Kunden eine Überstundenanfrage senden. Nur möglich, wenn du einen festen Preis pro Projekt berechnest.',
      title: 'Überstundenanfrage',
    },
    requestDetails: {
      images: 'Fotos:',
      reasonWithColon: 'Grund:',
      title: 'Details der Anfrage',
    },
    step3: {
      projectDetails: {
        customer: 'Kunde:',
        dropdown: 'Projektdetails',
        requestedEnd: 'Gewünschtes Ende:',
        requestedStart: 'Gewünschter Beginn:',
      },
      reasonForOvertime: {
        asterisk: 'Grund für die Überstunden*',
      },
    },
    step4: {
      reasonForOvertime: 'Grund für die Überstunden:',
    },
  },
  paymentHistory: {
    description: 'Beschreibung:',
    infoTooltip: 'Die Umsatzsteuer für diesen Bonus wurde abgeführt',
    performanceBonusDescription: 'Leistungsbonus von {{customerName}} für 5 Sterne bei der Sauberkeit in {{propertyAlias}} am {{date}} ',
    type: 'Typ:',
  },
  paymentScreen: {
    bonus: 'Bonus',
    dateFormat: 'D MMM YYYY',
    declined: 'abgelehnt',
    estimated: 'Geschätzt',
    firstPayment: 'Manchmal dauert die allererste Zahlung ein paar Tage länger, weil Stripe prüft, ob dein Konto gültig ist.',
    history: 'Verlauf',
    noDetailsMessage: 'Leider konnten wir keine Daten zu dieser Auszahlung finden. Bitte versuche es später noch einmal.',
    noPayment: 'Du hast noch keinen Zahlungsverlauf.',
    noPaymentText: 'Deine Zahlungen erscheinen hier.',
    noPayouts: 'Du hast keine geplanten Auszahlungen.',
    noPayoutsText: 'Sobald du deine Projekte abschließt, erscheint die Zahlung hier.',
    paid: 'bezahlt',
    paymentNotRelated: 'Zahlung ohne Bezug zu Zelmo',
    payments: ' Zahlungen',
    payoutDetails: 'Auszahlungsdetails',
    pending: 'In Bearbeitung',
    processing: 'bearbeitung',
    processing_tooltip: 'Diese Zahlung ist auf dem Weg zu deinem Bankkonto.',
    processingAlert:
      'Zahlungen werden in der Regel innerhalb von 2-5 Werktagen auf dein Bankkonto überwiesen. Einige deiner Zahlungen sind noch in Bearbeitung.',
    reverted: 'Zurückgebucht',
    schedule: 'Geplant',
    search: 'Suchen...',
    stillProcessing: 'Noch in Bearbeitung',
    succeeded: 'erfolgreich',
    voided: 'storniert',
  },
  paymentsInitialState: {
    description: 'Richte dein Auszahlungskonto ein und erhalte Zahlungen automatisch auf dein Bankkonto.',
    setUpAccountCta: 'Mein Auszahlungskonto einrichten',
    title: 'Möchtest du schneller bezahlt werden?',
    addAddressModal: {
      error: 'Bitte gib eine gültige Adresse ein',
      fieldPlaceholder: 'Gib deine Adresse ein',
      saveCta: 'Adresse speichern',
      subtitle: 'Bitte gib deine Adresse an, um dein Auszahlungskonto zu erstellen.',
      title: 'Adresse zum Auszahlungskonto hinzufügen',
    },
    benefits: {
      moreQuestions: "Fragen zu Zahlungen? <a href='link'>Lese unsere FAQs zu Zahlungen</a>",
      recieveBonus: 'Erhalte Leistungsboni und Trinkgeld von Kunden und Gästen.',
      recievePayments: 'Erhalte Projektzahlungen automatisch direkt auf dein Bankkonto.',
      stripe: 'Mit Stripe, dem weltweit führenden Anbieter für sichere Zahlungen.',
      title: 'Richte dein Auszahlungskonto ein',
    },
  },
  paymentsStatusDescriptions: {
    expired: 'Die Zahlungsfreigabe deines Kunden ist abgelaufen. Bitte kontaktiere deinen Kunden, um bezahlt zu werden.',
    scheduled: 'Deine Zahlung ist geplant. Sie wird verarbeitet, sobald du das Projekt als abgeschlossen markierst.',
    succeeded: 'Du hast das Projekt als "abgeschlossen" markiert. Deine Zahlung geht innerhalb von 2-7 Werktagen auf deinem Bankkonto ein.',
    voidedPart1: 'Dein Kunde hat diese Zahlung storniert, daher geht sie nicht auf deinem Bankkonto ein.',
    voidedPart2:
      "Wenn du wissen möchtest, warum dein Kunde diese Zahlung storniert hat, kontaktiere ihn bitte. Bei anderen Fragen zu stornierten Zahlungen kontaktiere bitte den <a href='csLink'>Kundensupport</a>.",
  },
  paymentStatusDescriptionSection: {
    subtitle: 'Was bedeutet dieser Status?',
  },
  payoutAccountBanner: {
    body: 'In deinem Auszahlungskonto fehlen Pflichtangaben. Bitte aktualisiere dein Stripe-Konto, um spätere Verzögerungen zu vermeiden.',
    title: 'Auszahlungskonto:',
  },
  payoutDetailsModal: {
    title: 'Auszahlungsdetails ',
  },
  resendInvitation: {
    snackbar: 'Einladung noch einmal gesendet',
  },
  screenTitlesUpdate: {
    paymentHistory: 'Zahlungsverlauf',
  },
  stripeDashboard: {
    redirectLink: 'Auszahlungen auf Stripe ansehen',
    inviteToPay: {
      button: 'Kunden zum Bezahlen einladen',
    },
  },
  stripeDashboardRedirect: {
    body: 'Sieh dein Guthaben, deine Auszahlungen und deine Einnahmen auf Stripe.',
  },
  stripeExpressUpdateDialog: {
    additionalInfo:
      'Du kannst dich weiterhin bei deinem bisherigen Stripe-Konto anmelden. Auszahlungen, die schon in Bearbeitung sind, gehen dorthin.',
    bulletPoint1: '<b>Schneller bezahlt werden:</b> Kürzere Bearbeitungszeiten.',
    bulletPoint2: '<b>Sofortauszahlungen möglich:</b> Gleich nach einer erfolgreichen Zahlung kannst du über dein Geld verfügen.',
    bulletPoint3:
      '<b>Zugang zum Stripe Express Dashboard:</b> Sieh dein verfügbares Guthaben, kommende Auszahlungen und deine Einnahmen in Echtzeit.',
    ctaButton: 'Auszahlungskonto aktualisieren',
    subtitle: 'Unser Zahlungssystem ist jetzt schneller und sicherer.',
    title: 'Vorteile des neuen Zahlungssystems',
  },
  toggleButtons: {
    hideAlreadyPaidPayments: 'Bereits bezahlte Zahlungen ausblenden',
    hideAlreadyPaidProjects: 'Bereits bezahlte Projekte ausblenden',
    onlyExpenseAndOvertimeRequests: 'Nur Ausgaben- und Überstundenanfragen anzeigen',
  },
};
