/*
 * Supplies the Italian wording for a cleaner's bids on Marketplace work: sending and winning
 * offers, the instant-bid setup from fees to preview, and sales tax notes. It is one constant
 * object of nested strings with no logic, so a text is reached by its key path, and the nesting
 * follows screens, cards and steps. Strings carry their own markup: double-brace names mark values
 * to be filled in, b and a tags mark emphasis and links, and \n\n separates paragraphs. The import
 * is type-only and is erased when compiled, so loading this module pulls in nothing else at run
 * time.
 */
import type { Texts } from '../texts';

/**
 * Keep keys, double-brace names and href values such as 'link' and 'openIntercom' unchanged when
 * rewording, since they are identifiers, not Italian. Groups with one, other and zero hold count
 * forms: for bedrooms, 1 reads "1 camera da letto", 3 reads "3 camere da letto" and zero reads "0
 * (studio)". In the host titles, one uses hostName while other and zero use hostNames. The
 * propertySet titles fix the grammar per key instead: propertySet3 with count1 2 and count2 1
 * gives "2 camere da letto con 1 bagno", while propertySet4 has the plural "bagni".
 * suggestedBidComponent1 ends in a space that separates it from following text.
 */
export const offersAndInstantBids: Texts = {
  locationNumberVariable: 'Zona {{number}}',
  responseTimeAffectsAccess: 'Il tuo tempo di risposta influisce sul tuo accesso ai nuovi clienti.',
  acceptedBidSuccess: {
    multipleVersion: {
      title: '{{hostNames}} hanno accettato le tue offerte!',
    },
    singleVersion: {
      paragraph1: 'Ti avviseremo quando ci sarà un progetto per te.',
      title: '{{hostName}} ha accettato la tua offerta: ora potete lavorare insieme!',
    },
  },
  biddingFlowProjectAssist: {
    newOfferTip: 'Se la tua offerta viene accettata, puoi lavorare con il cliente a più progetti nel tempo.',
    myBidTip: {
      step1: 'Il tuo prezzo vale per tutti i progetti con questo cliente. Controlla che copra il tuo tempo, le forniture e il viaggio.',
      step2: 'Fai sapere che cosa ti rende unico/a! Presentati, descrivi i tuoi servizi e la tua esperienza nella pulizia di case vacanza.',
    },
  },
  firstAcceptedBidWizard: {
    step1: {
      nextCta: 'Avanti: Regole del Marketplace',
      paragraph1: "Se l'host ha progetti per te, riceverai una notifica per accettarli e aggiungerli al tuo calendario.",
      title: {
        one: 'La tua prima offerta è stata accettata! Ora sei in contatto con {{hostName}}.',
        other: 'Le tue prime offerte sono state accettate! Ora sei in contatto con {{hostNames}}.',
        zero: 'Le tue prime offerte sono state accettate! Ora sei in contatto con {{hostNames}}.',
      },
    },
    step2: {
      paragraph1:
        'Ricorda che non puoi lavorare con i tuoi clienti fuori dalla piattaforma. Se lo fai, verrai escluso/a dal Marketplace e potresti ricevere una multa fino a {{price}} {{currency}}.',
      paragraph2: "Leggi di più nei nostri <a href='link'>Termini e condizioni</a>.",
      title: 'Regole del Marketplace',
    },
  },
  marketplaceOffers: {
    marketplaceCarousel: {
      acceptProjects: {
        description:
          'Ogni volta che i tuoi clienti hanno bisogno di una pulizia, ricevi una richiesta di progetto. Accetta tutti i progetti che vuoi.',
        subtitle: 'Quando i clienti accettano la tua offerta, inizi a ricevere automaticamente le richieste di pulizia',
        title: 'Accetta i progetti adatti al tuo calendario',
      },
      applyToMarketplace: {
        description: 'Descrivi la tua esperienza nelle pulizie e la zona in cui vuoi lavorare per creare il tuo profilo del Marketplace.',
        subtitle: 'Unisciti al nostro Marketplace in pochi minuti. Registrarsi su Zelmo è completamente gratis!',
        title: 'Candidati per il Marketplace e crea il tuo profilo',
      },
      bidOnWork: {
        description: 'Usa la nostra app per trovare nuove opportunità di lavoro. Fai tutte le offerte che vuoi e decidi tu il prezzo!',
        subtitle: 'Ricevi notifiche sulle nuove opportunità di lavoro e fai offerte dal telefono',
        title: 'Fai offerte e decidi tu i prezzi',
      },
      getPaid: {
        description: 'Quando completi un progetto di pulizia, il pagamento viene inviato direttamente al tuo conto bancario.',
        subtitle: 'Arriva in orario, fai un ottimo lavoro e ricevi il tuo pagamento',
        title: 'Ricevi il pagamento dopo ogni progetto',
      },
      growYourBusiness: {
        description:
          'Gli addetti alle pulizie del Marketplace di Zelmo hanno completato migliaia di progetti, con i loro prezzi e i loro orari',
        subtitle: 'Trova clienti con case vacanza che cercano addetti alle pulizie nella tua zona',
        title: 'Fai crescere la tua attività con il Marketplace di Zelmo',
      },
    },
    instantBids: {
      instantBid: 'Offerta istantanea',
      notAffect: 'Le offerte già inviate non cambiano.',
      card: {
        bidSent: 'Offerta inviata!',
        bidsSentAutomatically: 'Offerte inviate automaticamente',
        buttonEnabled: 'Gestire le offerte istantanee',
        buttonNotEligible: 'Vedere il mio profilo',
        disabled: 'Disattivate',
        disabledDescription:
          'Al momento <b>non invii</b> offerte automatiche. Le offerte già inviate restano attive finché non le annulli.',
        enabled: 'Attivate',
        enabledDescription: 'Al momento <b>invii</b> offerte automatiche in base alle impostazioni qui sotto.',
        instantBids: 'Offerte istantanee',
        manageInstantBids: 'Gestire le offerte istantanee',
        notEligible: 'Non disponibili',
        notEligibleDescription:
          "Per usare le offerte istantanee ti serve l'accesso standard e devi aver completato 10 progetti del Marketplace.",
        nowEligible: 'Ora puoi usare le offerte istantanee!',
        saveTemplate: 'Salvare il modello',
        setUpInstantBids: 'Configurare le offerte istantanee',
      },
      tour: {
        backToMarketplace: 'Tornare al Marketplace',
        benefits: {
          buttonText: 'Avanti: Invio delle offerte istantanee',
          text: '<b>Comodità</b>: Fai offerte per nuovi lavori più in fretta e in qualsiasi momento, senza rispondere a mano a ogni opportunità.\n\n<b>Più possibilità di ottenere lavoro</b>: I clienti vedono subito la tua offerta, e così hai più possibilità di ottenere il lavoro.\n\n<b>Reputazione</b>: Le offerte istantanee migliorano il tuo tasso di risposta, e questo può farti accedere prima alle ricerche dei clienti.',
          title: 'Vantaggi delle offerte istantanee',
        },
        introduction: {
          buttonText: 'Avanti: Vantaggi delle offerte istantanee',
          text: "Le offerte istantanee sono una nuova funzione <b>riservata ai nostri migliori addetti alle pulizie</b>: ti permettono di <b>fare un'offerta subito e in automatico</b> quando nella tua zona c'è una nuova ricerca adatta alle tue impostazioni.",
          title: 'Presentazione delle offerte istantanee',
        },
        sendingInstantBids: {
          buttonText: 'Configurare le offerte istantanee',
          text: "Quando le tue offerte istantanee sono configurate, <b>inviamo automaticamente un'offerta per te ogni volta che corrispondi a una ricerca nella tua zona</b>. Le offerte istantanee hanno un fulmine viola nella pagina delle opportunità del Marketplace. Scrivi pure ai clienti per presentarti e rispondere alle loro domande. Quando accettano le tue offerte, controlla la pagina delle richieste di progetto per trovare il lavoro dei nuovi clienti.",
          title: 'Invio delle offerte istantanee',
        },
      },
    },
  },
  offerNotFoundModal: {
    text: "L'opportunità che cerchi non è più disponibile. Torna più tardi per vederne di nuove.",
    title: 'Opportunità non trovata',
  },
  projectsAvailableScreen: {
    mainButton: 'Rivedere i progetti',
    secondaryButton: 'Più tardi',
    text: 'Accetta i progetti adatti al tuo calendario.',
    title: {
      one: '{{hostName}} ha progetti disponibili!',
      other: '{{hostNames}} hanno progetti disponibili!',
      zero: '{{hostNames}} hanno progetti disponibili!',
    },
  },
  salesTax: {
    announcementDescription:
      "Come richiesto dal tuo stato, <b>dal {{date}} Zelmo inizierà a riscuotere l'imposta sulle vendite per conto tuo, per tutti i progetti del Marketplace di clienti nuovi e attuali.</b>\n\n<b>Questo significa che non dovrai più riscuotere e versare l'imposta sulle vendite per i progetti completati nel Marketplace di Zelmo dopo il {{date}}.</b>\n\nHai ancora domande sull'imposta sulle vendite? Parla con il nostro <a href='openIntercom'>Servizio Clienti</a> per chiarire ogni dubbio.",
    collectedOnYourBehalf: 'Riscossa per conto tuo - {{state}}',
    netAfterSalesTax: "Netto dopo l'imposta sulle vendite",
    netAfterTax: 'Netto dopo le imposte',
    platformFee: 'Tariffe della piattaforma',
    salesTax: 'Imposta sulle vendite - {{state}} {{stateFeePercentage}}%',
    salesTaxCollected: 'Imposta sulle vendite riscossa - {{state}} {{percentage}}%',
    salesTaxHasAlready: "L'imposta sulle vendite su questo importo è già stata pagata per conto tuo.",
  },
  stripeExpressUpdateModal: {
    text: 'Devi aggiornare il tuo conto di pagamento per fare offerte sulle nuove opportunità del Marketplace.',
  },
  warningBanner: {
    offersRemovedDueToServiceAreaChanges:
      '<b>Per le modifiche alla tua area di servizio</b>, alcune opportunità mostrate qui in precedenza sono state rimosse.',
  },
  instantBidsAdditionalFees: {
    messageCustomerCta: 'Avanti: Messaggio per il cliente',
    subtitle: 'Questi costi si aggiungono alle tue offerte, oltre alla tariffa di base per la pulizia.',
    title: 'Costi aggiuntivi (facoltativo)',
    distance: {
      info: 'Suggerito: da {{price}} {{currency}} a {{priceMax}} {{currencyMax}} per {{distanceUnit}}',
      label: 'Per {{distanceUnit}}',
      subtitle:
        'Si aggiunge alle tue offerte istantanee in base alla distanza tra il tuo indirizzo di lavoro e quello della proprietà (per {{distanceUnit}}, sola andata)',
      title: 'Distanza',
    },
    extraBathroom: {
      info: 'Suggerito: da {{price}} {{currency}} a {{priceMax}} {{currencyMax}} per ogni bagno extra',
      label: 'Ogni bagno extra',
      subtitle:
        'Si aggiunge alle tue offerte istantanee solo se la proprietà ha più bagni di quelli previsti nella tariffa di base (mezzo bagno in più aggiunge metà del costo).',
      title: 'Bagno extra',
    },
    extraBed: {
      info: 'Suggerito: da {{price}} {{currency}} a {{priceMax}} {{currencyMax}} per ogni letto extra',
      label: 'Ogni letto extra',
      subtitle: 'Si aggiunge alle tue offerte istantanee solo se la proprietà ha più di 1 letto per camera.',
      title: 'Letto extra',
    },
  },
  instantBidsFees: {
    additionalFeesCta: 'Avanti: Costi aggiuntivi',
    suggestedBidComponent1: 'Offerta suggerita: da {{price}} {{currency}} a {{priceMax}} {{currencyMax}} per progetto. ',
    propertySet1: {
      title: 'Studio con {{count}} bagno/i',
    },
    propertySet2: {
      title: '{{count1}} camera da letto con {{count2}} bagno',
    },
    propertySet3: {
      title: '{{count1}} camere da letto con {{count2}} bagno',
    },
    propertySet4: {
      title: '{{count1}} camere da letto con {{count2}} bagni',
    },
    subtitle: {
      one: 'La tua tariffa comprende 1 letto, i prodotti per la pulizia e la biancheria.',
      other: 'La tua tariffa comprende {{count}} letti, i prodotti per la pulizia e la biancheria.',
      zero: 'La tua tariffa comprende {{count}} letti, i prodotti per la pulizia e la biancheria.',
    },
  },
  instantBidsMainScreen: {
    editCta: 'Modificare le offerte istantanee',
    title: 'La mia tariffa di base per la pulizia',
    unit: 'Proprietà',
    feesCard: {
      distance: 'Per {{distanceUnit}}, sola andata',
      empty: 'Non hai costi aggiuntivi.',
      extraBathroom: 'Ogni bagno extra',
      extraBed: 'Ogni letto extra',
      title: 'Costi aggiuntivi',
    },
    messageCard: {
      empty: 'Al momento non invii messaggi al cliente con le tue offerte istantanee.',
      title: 'Il mio messaggio ai clienti',
    },
    tabs: {
      baseFees: 'Tariffe di base',
      extras: 'Extra',
    },
  },
  instantBidsMessage: {
    previewCta: 'Anteprima delle offerte istantanee',
  },
  instantBidsOnboarding: {
    cta: {
      firstTime: 'Iniziare con le offerte istantanee',
    },
  },
  instantBidsSettings: {
    card1: {
      body: 'Scegli se vuoi offrire un prezzo fisso per progetto o una tariffa oraria',
      hourly: 'Per ora',
      project: 'Per progetto',
      title: 'Tipo di offerta',
    },
    card2: {
      body: 'Imposta il tuo prezzo per pulizia, forniture e biancheria.',
      feeInfoLink: 'La tua offerta comprende il tempo per la pulizia, la biancheria e le forniture.',
      feeTitle: 'Tassa di pulizia',
      notBidding: 'Nessuna offerta',
      recieveTitle: 'Riceverò',
      suggestInfoLink: 'In base alle offerte vincenti nella tua zona (pulizia e biancheria incluse).',
      title: 'Prezzi',
      bedrooms: {
        one: '1 camera da letto',
        other: '{{count}} camere da letto',
        zero: '0 (studio)',
      },
    },
    card3: {
      saveButton: 'Salvare le offerte istantanee',
      title: 'Messaggio per il cliente (facoltativo)',
    },
    changeTypeModal: {
      title: 'Modificare il tipo di offerta',
      hourly: {
        button: 'Creare offerte per ora',
        text: 'Tutte le tue prossime offerte istantanee saranno <b>per ora.</b> I valori attuali delle offerte <b>per progetto</b> saranno azzerati. Le offerte già inviate non cambiano.',
      },
      project: {
        button: 'Creare offerte per progetto',
        text: 'Tutte le tue prossime offerte istantanee saranno <b>per progetto.</b> I valori attuali delle offerte <b>per ora</b> saranno azzerati. Le offerte già inviate non cambiano.',
      },
    },
    errorModal: {
      body: 'Inserisci un prezzo valido e riprova.',
      title: 'Non è possibile salvare le tue offerte istantanee',
    },
    successModal: {
      body: "<b>Invieremo automaticamente un'offerta per te</b> ogni volta che corrispondi a una ricerca nella tua zona. Le offerte già inviate non cambiano.",
      title: 'Le tue offerte istantanee sono configurate!',
    },
  },
  instantBidsTips: {
    step1: {
      title: 'Consigli per ottenere più lavoro con le offerte istantanee',
    },
    step2: {
      body: 'Aggiungi un messaggio personale per rendere le tue offerte più interessanti.',
      title: 'Aggiungi un messaggio',
    },
    step3: {
      body: 'Le offerte suggerite si basano sulle offerte vincenti nella tua zona.',
      title: 'Controlla le offerte suggerite',
    },
    step4: {
      body: 'Letti e bagni extra richiedono più tempo. Aggiungi un costo per coprirli.',
      title: 'Fatti pagare per le proprietà più grandi',
    },
    step5: {
      body: 'Aggiungi un costo per la distanza, così vale la pena fare un lungo viaggio.',
      title: 'Includi il viaggio',
    },
    step6: {
      body: "Guarda l'anteprima prima di salvare. I clienti vedranno lo stesso prezzo.",
      title: 'Anteprima delle tue offerte',
    },
  },
  instantBidsType: {
    baseFeesCta: 'Avanti: Imposta le tariffe di base',
    recommendedTag: 'Consigliato',
    title: 'Offerta per progetto o per ora?',
    leavingDialog: {
      cancelCta: 'Annullare le mie modifiche',
      continueCta: 'Continuare con le offerte istantanee',
      description: 'Se vuoi conservare le modifiche, devi salvarle prima di uscire.',
      title: 'Uscire senza salvare?',
    },
  },
  previewInstantBids: {
    subtitle:
      'Guarda come funzionano le tue offerte istantanee negli esempi qui sotto. Le offerte reali dipendono dalla dimensione della proprietà, dal numero di letti e bagni e dalla distanza di ogni cliente.',
    title: 'Anteprima delle impostazioni delle offerte',
    cardLabels: {
      cleaningFee: 'Tassa di pulizia:',
      distance: "{{count}} {{distanceUnit}} x {{currency}}{{price}} l'uno",
      distanceTitle: 'Distanza:',
      extraBathroom: 'Bagni extra:',
      extraBeds: 'Letti extra:',
      extras: "{{count}} x {{currency}}{{price}} l'uno",
      perCleaning: 'Per pulizia (stima)',
      perHour: '{{count}}h x {{price}} {{currency}} per ora',
    },
  },
  sendBidReinforcements: {
    step1: {
      nextCta: 'Avanti: Contatto con il cliente',
      paragraph1: "La tua offerta è stata inviata all'host, che ha 48 ore per accettarla.",
      paragraph2:
        'Intanto, <b>continua a fare offerte per assicurarti i tuoi clienti!</b> In media servono 5-10 offerte perché una venga accettata.',
      title: 'Congratulazioni! La tua prima offerta è stata inviata',
    },
    step2: {
      paragraph1:
        '<b>Ti avviseremo se la tua offerta viene accettata.</b> A quel punto sarai in contatto con il cliente per lavorare a progetti ricorrenti o singoli.',
      reviewCta: 'Vedere altre opportunità',
      title: 'Un cliente, tanti progetti',
    },
    successScreen: {
      paragraph1: "La tua offerta è stata inviata all'host. Ti avviseremo se viene accettata.",
    },
  },
};
