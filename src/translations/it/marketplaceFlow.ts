/*
 * Supplies the Italian wording for a marketplace where cleaners bid on cleaning work, from
 * applying and bidding through to accepted, lost or expired bids. It is one constant object with
 * no logic: strings sit in nested groups, and a key path picks out the text. Names in double
 * braces, and count after a percent sign, are slots that have to be filled before the text is
 * shown. Groups with one, other and zero hold wording chosen by quantity. The type-only import is
 * erased at compile time, so the module adds no runtime dependency through it.
 */
import type { Texts } from '../texts';

/**
 * Key paths and slot names are the contract here; translate only the values. The key offer reads
 * Opportunità while bid reads Offerta, so keep the two words apart. In bidding.pricePer the plural
 * forms carry a different choice: one gives the price per hour, other and zero the price per
 * project. By contrast, rejectModal.other is a plain answer, not a plural form. dateFormat is a
 * pattern, not a sentence. Under onlyOneMissing, text is grouped by requirement and then state;
 * some states, such as photo_id.pending, have no buttonLabel, and descriptions carry bold tags.
 * The welcome call's date fills expiration_date.
 */
export const marketplaceFlow: Texts = {
  marketplaceFlow: {
    acceptedBids: 'Offerte accettate',
    applicationTab: 'Candidatura',
    bid: 'Offerta',
    customerNoLongerAvailable: 'Cliente non più disponibile',
    dateFormat: 'dddd D MMM',
    host: 'Host',
    hour: 'ora',
    howTheMarketplaceWorks: 'Come funziona il Marketplace di Zelmo',
    joinToBid: 'Unisciti al nostro Marketplace per fare offerte',
    noPendingOffers: 'Non hai opportunità in sospeso.',
    offer: 'Opportunità',
    offersAndBids: 'Opportunità e offerte',
    offersTab: 'Opportunità',
    ohHello: 'Oh, ciao!',
    project: 'fisso',
    reject: 'Rifiutare',
    requested: 'Richiesto',
    sendMessageToHost: "Inviare un messaggio all'host",
    waitingResponse: 'In attesa di risposta',
    whyInvitingYourExistingCustomers: 'Perché invitare i clienti che hai già',
    abreviations: {
      day: 'g.',
      hour: 'o.',
      minute: 'min.',
      second: 'sec.',
    },
    application: {
      applyNow: 'Candidarsi ora',
      matchNewCustomers:
        'Zelmo può metterti in contatto con nuovi clienti. Candidati oggi stesso: accettiamo solo pochi addetti alle pulizie per città.',
      smallFee: 'Chiediamo solo una piccola tariffa della piattaforma del 5% per progetto.',
      brindlecoveMarketplace: 'Marketplace di Zelmo',
    },
    bathroom: {
      one: 'bagno',
      other: 'bagni',
      zero: 'bagni',
    },
    bedroom: {
      one: 'camera da letto',
      other: 'camere da letto',
      zero: 'camere da letto',
    },
    bidding: {
      addAMessage:
        'Aggiungi un messaggio per rendere la tua offerta più interessante. Le offerte con un messaggio hanno il 47% di probabilità in più di essere accettate.',
      adjustBid: "Modificare l'offerta",
      areYouSureCancel:
        'Vuoi davvero annullare la tua offerta?\n\nQuesta azione non si può annullare: non potrai più fare offerte per questa opportunità né chattare con questo potenziale cliente.',
      areYouSureReject:
        'Vuoi davvero rifiutare questa opportunità?\n\nQuesta azione non si può annullare e non potrai più fare offerte per questa opportunità.',
      basedOn: 'In base alle offerte vincenti per opportunità simili in questa zona.',
      basedOnNumberOfProjects: "In base al numero di progetti al mese stimato dall'host.",
      bidding: 'Offerte',
      bidNow: "Fare un'offerta",
      bidSuccess: 'La tua offerta è stata inviata!',
      cancelBid: "Annullare l'offerta",
      canceledSuccessfully: 'Offerta annullata!',
      doNotIncludePhone:
        "Non includere numero di telefono, e-mail, cognome o nome dell'azienda. Tutti i messaggi sono controllati dal nostro team.",
      enterYourBidToSee: 'Inserisci la tua offerta per vedere il valore stimato di questa opportunità',
      feeTooltip: 'La tariffa del 5% comprende già i costi di elaborazione del pagamento.',
      flatRate: 'Prezzo fisso',
      hourlyRate: 'Tariffa oraria',
      iBid: 'La mia offerta',
      introduceYourself: "Presentati all'host",
      iReceive: 'Ricevo',
      leaveMessageToCustomer: 'Lascia un messaggio al tuo host',
      message: 'Messaggio',
      messageToCustomer: "Messaggio per l'host",
      nextStepMessageToHostButton: "Avanti: Messaggio per l'host",
      okOpenInBrowser: 'OK, aprire nel browser',
      openInBrowserQuestion: 'Aprire nel browser?',
      projectWillPay: 'Questo progetto ti farà guadagnare',
      reject: 'Rifiutare',
      rejectedSuccessfully: 'Opportunità rifiutata!',
      rejectOffer: "Rifiutare l'opportunità",
      revenuePerMonth: 'Guadagno al mese',
      saveForFutureBids: 'Salvare questo testo per le prossime offerte',
      sendBid: "Inviare l'offerta",
      suggestedBid: 'Offerta suggerita',
      suggestedBidEstimations: 'Offerta suggerita: da {{currency}}{{bidMin}} a {{currency}}{{bidMax}} per progetto.',
      congratsModal: {
        description: 'La tua offerta è stata inviata. Ti avviseremo quando il cliente risponde.',
        title: 'Congratulazioni!',
      },
      fixStripe: {
        contactStripe:
          'Contatta direttamente Stripe per riattivare i pagamenti sul tuo conto. Una volta risolto il problema, potrai di nuovo fare offerte.',
        detectedPaymentsDisabled: 'Abbiamo notato che i pagamenti sono stati disattivati nel tuo account Stripe.',
        detectedPaymentsDisabled1: 'Abbiamo notato che i pagamenti sono stati disattivati nel tuo account Stripe.',
        detectedPaymentsDisabled2: 'Contatta direttamente Stripe per riattivare i pagamenti sul tuo conto:',
        detectedPaymentsDisabled3: 'Una volta risolto il problema, potrai di nuovo fare offerte.',
        stripeLink: 'https://support.stripe.com/contact',
      },
      lostBidTips: {
        adjustYourPrice: 'Modifica il prezzo.',
        bidFaster: 'Fai offerte più in fretta.',
        byWorking: 'lavorando con i tuoi clienti attuali su Zelmo.',
        compare: 'Confronta la tua offerta con quella vincente e modificala se serve.',
        customersPrefer: 'I clienti preferiscono addetti alle pulizie con assicurazione, licenza e cauzione.',
        getBadges: 'Ottieni distintivi',
        increaseProjectsCompleted: 'Aumenta il numero di progetti completati',
        inviteCustomers: 'Invita i clienti che hai già',
        makeSurePush: 'Controlla che le notifiche push siano attive sul tuo telefono per fare offerte prima degli altri.',
        noFeesCharged: 'Nessuna tariffa per i progetti dei clienti che hai già.',
        title: 'Consigli per ottenere più lavoro',
      },
      missingRequirements: {
        background_check: 'Controllo dei precedenti',
        covid_course_quiz: 'Questionario COVID-19',
        mandatoryMarketplaceRequirements: 'Requisiti obbligatori del Marketplace',
        mandatoryRequirementsPending: 'Requisiti obbligatori in sospeso',
        photo_id: "Documento d'identità",
        toBidOnOffers: 'Per fare offerte sulle nuove opportunità del Marketplace devi completare: {{requirements}}.\n',
        viewDetails: 'Vedere i dettagli',
        welcome_call: 'Chiamata di benvenuto',
        youFinishedAllRequirements: 'Hai completato tutti i requisiti obbligatori e ora puoi di nuovo fare offerte.',
        onlyOneMissing: {
          background_check: {
            expired: {
              buttonLabel: 'Ottenere il distintivo del controllo dei precedenti',
              description:
                '<b>Controllo dei precedenti scaduto:</b> Devi fare un controllo dei precedenti prima di fare offerte sulle nuove opportunità del Marketplace.',
            },
            initial_state: {
              buttonLabel: 'Ottenere il distintivo del controllo dei precedenti',
              description:
                '<b>Controllo dei precedenti obbligatorio:</b> Devi fare un controllo dei precedenti prima di fare offerte sulle nuove opportunità del Marketplace.',
            },
            pending: {
              buttonLabel: 'Vedere il distintivo del controllo dei precedenti',
              description:
                '<b>Controllo dei precedenti in sospeso:</b> Il tuo acquisto scade il {{expiration_date}}. <b>Controlla la tua posta:</b> troverai <b>un\'e-mail di "Accurate Background", che svolge il controllo dei precedenti.</b> Apri il link e inserisci i tuoi dati personali sul loro sito.',
            },
            purchase_expired: {
              buttonLabel: 'Ottenere il mio distintivo',
              description:
                "<b>Controllo dei precedenti:</b> Non hai inviato i tuoi dati personali prima che l'acquisto del controllo scadesse il {{expiration_date}}.",
            },
            rejected: {
              description:
                '<b>Il tuo controllo dei precedenti non è stato superato.</b> Il nostro team ha esaminato il tuo profilo e purtroppo non possiamo accettarti nel nostro Marketplace.',
            },
            renew: {
              buttonLabel: 'Rinnovare il distintivo del controllo dei precedenti',
              description:
                '<b>Controllo dei precedenti obbligatorio:</b> Il tuo distintivo scade il {{expiration_date}}. Dopo questa data dovrai rinnovare il controllo dei precedenti per fare offerte sulle nuove opportunità del Marketplace.',
            },
          },
          covid_course_quiz: {
            initial_state: {
              buttonLabel: 'Fare il questionario',
              description:
                '<b>Questionario COVID-19 obbligatorio:</b> Devi completare il questionario su formazione e sicurezza COVID-19 prima di fare offerte sulle nuove opportunità del Marketplace. Bastano 10 minuti e aiuta te e i tuoi clienti a restare al sicuro.',
            },
          },
          payment_account: {
            initial_state: {
              buttonLabel: 'Contattare Stripe',
              description:
                '<b>Conto di pagamento obbligatorio:</b> I pagamenti sono stati disattivati nel tuo account Stripe. Contatta direttamente Stripe per riattivarli. Una volta risolto il problema, potrai di nuovo fare offerte.',
            },
          },
          photo_id: {
            initial_state: {
              buttonLabel: "Caricare il mio documento d'identità",
              description:
                "<b>Documento d'identità obbligatorio:</b> Devi caricare una foto del tuo documento d'identità. Finché non ce la mandi, non puoi fare offerte sulle nuove opportunità del Marketplace.",
            },
            pending: {
              description:
                "<b>Documento d'identità obbligatorio:</b> Puoi continuare a fare offerte sulle nuove opportunità del Marketplace mentre il nostro team esamina il tuo documento. Ti risponderemo presto.",
            },
            rejected: {
              buttonLabel: "Rivedere il mio documento d'identità",
              description:
                "<b>Documento d'identità obbligatorio:</b> Il tuo documento non è stato approvato dal nostro team. Carica un documento d'identità valido. Finché non ce lo mandi, non puoi fare offerte sulle nuove opportunità del Marketplace.",
            },
          },
          welcome_call: {
            initial_state: {
              buttonLabel: 'Fissare la mia chiamata',
              description:
                '<b>Chiamata di benvenuto obbligatoria:</b> Devi fissare una chiamata di benvenuto prima di fare offerte sulle nuove opportunità del Marketplace.',
            },
            missed: {
              buttonLabel: 'Fissare di nuovo la mia chiamata',
              description:
                '<b>Chiamata di benvenuto obbligatoria:</b> Hai perso la chiamata. Fissa un nuovo appuntamento. Finché non la fai, non puoi fare offerte sulle nuove opportunità del Marketplace.',
            },
            pending: {
              buttonLabel: 'Fissare di nuovo la mia chiamata',
              description:
                '<b>Chiamata di benvenuto obbligatoria:</b> La tua chiamata di benvenuto è fissata per il {{expiration_date}} alle {{time}}. Usa il link di Google Meet che hai ricevuto per partecipare!',
            },
            scheduled: {
              buttonLabel: 'Fissare di nuovo la mia chiamata',
              description:
                '<b>Chiamata di benvenuto obbligatoria:</b> La tua chiamata di benvenuto è fissata per il {{expiration_date}} alle {{time}}. Usa il link di Google Meet che hai ricevuto per partecipare!',
            },
          },
        },
      },
      priceErrors: {
        invalid: 'Prezzo non valido.',
        lowerThanMinimum: 'Il prezzo non può essere inferiore a {{minPrice}} {{currency}}.',
        required: 'Prezzo obbligatorio.',
        sameAsCurrent: 'Questo è già il tuo prezzo attuale per questa proprietà',
      },
      pricePer: {
        one: 'Prezzo (obbligatorio) per ora',
        other: 'Prezzo (obbligatorio) per progetto',
        zero: 'Prezzo (obbligatorio) per progetto',
      },
      tips: {
        badges: {
          description: 'I distintivi mostrano ai clienti che possono affidarti le loro case.',
          getYourBadges: 'Ottieni subito i tuoi distintivi!',
          title: 'Chi ha distintivi vince più offerte a prezzi più alti.',
        },
        completedProjects: {
          inviteYourCustomers: 'Invita i tuoi clienti',
          text1: 'Aumenta il numero di progetti completati',
          text2: 'lavorando con i tuoi clienti attuali su Zelmo.',
          text3: 'Nessuna tariffa',
          text4: 'per i progetti dei clienti che hai già.',
          title: 'Chi ha completato più progetti vince più offerte.',
        },
      },
      uploadId: {
        description:
          'Dal 15 novembre 2018 solo chi ha un documento verificato può fare offerte per nuovi progetti. Puoi caricare il tuo documento in meno di 30 secondi e continuare subito a fare offerte mentre lo verifichiamo.',
      },
    },
    bidSent: {
      event1: 'Il cliente riceve la tua offerta.',
      event2: 'Ha 48 ore per accettarla.',
      event3: 'Se ha domande, può mandarti un messaggio.',
      event4: 'Ti avvisiamo appena la tua offerta viene accettata.',
      event5: 'Inizi a ricevere le richieste di progetto del cliente.',
      event6: 'Quando la tua offerta è accettata, tutti i pagamenti devono passare da Zelmo.',
      whatsNext: 'E adesso?',
      yourBidWasSent: 'La tua offerta è stata inviata!',
    },
    details: {
      acceptedBid: 'Offerta accettata',
      bidDetails: "Dettagli dell'offerta",
      bidFor: 'Offerta per {{name}}',
      customerHas48H: "Il cliente ha 48 ore per accettare l'offerta prima che scada",
      customerSince: 'Cliente dal: {{date}}',
      description: 'Descrizione',
      estimatedProjectTime: 'Durata stimata del progetto:',
      expiredBid: 'Offerta scaduta',
      frequency: 'Frequenza: {{times}} al mese',
      iReceive: 'Ricevo',
      isNowYourCustomer: '{{name}} ora è tuo cliente. Lo trovi in',
      joinOurMarketplace: 'Unisciti al nostro Marketplace',
      laundry: 'Biancheria:',
      location: 'Zona:',
      lostBid: 'Offerta persa',
      myBid: 'La mia offerta',
      myCustomers: 'I miei clienti',
      myMessageToTheCustomer: 'Il mio messaggio al cliente',
      newCustomerIn: 'Nuovo cliente a {{address}}',
      newOffer: 'Nuova opportunità',
      noBadges: 'Nessun distintivo',
      notesFromCustomer: 'Note del cliente:',
      notProvided: "Non fornite dall'host",
      notRequired: 'Non devi lavare e asciugare lenzuola e asciugamani',
      offerDetails: "Dettagli dell'opportunità",
      projectsCompleted: 'Progetti completati',
      provided: "Fornite dall'host",
      required: 'Devi lavare e asciugare lenzuola e asciugamani',
      since: 'Dal',
      supplies: 'Forniture:',
      timeToBid: "Tempo per l'offerta",
      unitSize: 'Dimensione della proprietà',
      winningBid: 'Offerta vincente:',
      youDontHaveAnyBadges: 'Non hai distintivi.',
      status: {
        accepted: 'Accettata',
        expired: 'Scaduta',
        lost: 'Persa',
      },
    },
    distance: {
      one: 'miglio di distanza',
      other: 'km di distanza',
      zero: 'miglia di distanza',
    },
    distanceKm: {
      one: 'km di distanza',
      other: 'km di distanza',
      zero: 'km di distanza',
    },
    distanceMiles: {
      one: 'miglio di distanza',
      other: 'miglia di distanza',
      zero: 'miglia di distanza',
    },
    firstUse: {
      didYouKnow: 'sapevi che Zelmo può farti conoscere nuovi clienti?',
      hey: 'Ciao,',
    },
    hourToken: {
      one: 'ora',
      other: 'ore',
      zero: 'ore',
    },
    invitingModal: {
      centralizeScheduling: 'Tieni tutti i tuoi progetti in un solo calendario.',
      freeToWork: 'Lavorare con i clienti che hai già è gratis.',
      moreProjects: 'Più progetti completi, più offerte vinci.',
      whyShouldYouInvite: 'Perché invitare i tuoi clienti attuali?',
    },
    joinMarketplaceCard: {
      cleaningProjectsCompleted: 'Progetti di pulizia completati',
      cleaningProjectsCount: 'Più di 1 200 000',
      growBusiness: 'Fai crescere la tua attività di pulizie con il Marketplace di Zelmo.',
      ourMarketplaceHelpsYou:
        'Il nostro Marketplace ti aiuta a trovare nuovi proprietari di case vacanza nella tua zona. Decidi tu i prezzi e gli orari.',
      propertiesCount: 'Più di 50 000',
      vacationRentalProperties: 'Case vacanza',
    },
    listingEmptyStates: {
      accepted: {
        hereAreSomeTips: 'Ecco alcuni consigli per ottenere più lavoro:',
        title: 'Non hai offerte accettate.',
      },
      offersAndBids: {
        description: 'Ti avviseremo appena ne arriva una. Intanto, ecco alcuni consigli per te:',
        title: 'Non ci sono nuove opportunità di clienti nella tua zona.',
      },
    },
    minuteToken: {
      one: 'minuto',
      other: 'minuti',
      zero: 'minuti',
    },
    newOffers: {
      one: '1 Nuova offerta',
      other: '%{count} Nuove offerte',
      zero: '%{count} Nuove offerte',
    },
    ongoingOffer: {
      waitingResponse: 'In attesa di risposta',
    },
    pendingBids: {
      one: '1 Offerta in sospeso',
      other: '%{count} Offerte in sospeso',
      zero: '%{count} Offerte in sospeso',
    },
    pendingOffer: {
      'new': 'Nuova',
    },
    projectsPerMonth: {
      one: '%{count} progetto al mese',
      other: '%{count} progetti al mese',
      zero: '%{count} progetti al mese',
    },
    rejectModal: {
      other: 'Altre',
      busy: 'Ho troppo da fare',
      priceLow: 'Il prezzo è troppo basso',
      selectReason: 'Perché rifiuti questa opportunità?',
      tooFar: 'È troppo lontano',
    },
    secondToken: {
      one: 'secondo',
      other: 'secondi',
      zero: 'secondi',
    },
    stripeBanner: {
      contactStripe: 'Contattare Stripe',
      onceFixed: 'Una volta risolto il problema, potrai di nuovo fare offerte.',
      paymentsDisabled: 'I pagamenti sono stati disattivati nel tuo account Stripe.',
      pleaseContact: 'Contatta direttamente Stripe per riattivare i pagamenti sul tuo conto.',
    },
  },
};
