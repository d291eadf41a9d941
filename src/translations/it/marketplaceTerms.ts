/*
 * Holds the Italian text of the agreement a cleaner accepts before working through the
 * marketplace, together with the labels, initials prompt and error message around it. The contract
 * body lives under sections, where each entry pairs a numbered subtitle with an optional
 * description, while the short clauses meant for initials are separate strings beside it.
 * Everything is static, with no slots to fill, so amounts, periods and names are written straight
 * into the sentences. The closing disclaimer says that the English version is the legally binding
 * one.
 */
import type { Texts } from '../texts';

/**
 * Section keys mirror the printed numbers: section21 is 2.1 and section72 is 7.2, while section30
 * and section70 are bare headings without a description, so a reader of this object must accept
 * its absence. Renumbering also affects prose, since 7.1 refers to section 7.2. Capitalised terms
 * such as Professionista, Richiedenti and Lavori are defined in quotes once and relied on later,
 * so change them everywhere together. Section 9 quotes the word Accetto, which must match iAgree.
 * The 5 000 dollar figure appears both in the personal-information clause and in section 8.
 * disclaimer ends with a space because disclaimerTwo completes its sentence.
 */
export const marketplaceTerms: Texts = {
  marketplaceTermsAndConditions: {
    agreementExplanation:
      'Il presente Contratto per gli addetti alle pulizie (il "Contratto") è stipulato tra Brindlecove, Inc., società del Delaware che opera con il nome commerciale Zelmo ("Zelmo"), e l\'utente, prestatore di servizi indipendente, in possesso di licenza ove richiesto dalla legge e qualificato per fornire i servizi descritti nel Contratto (il "Professionista"). Con il Contratto il Professionista accetta di fornire servizi a terzi segnalati tramite il sito web e le applicazioni mobili di Zelmo (la "Piattaforma Zelmo").',
    completedBy: 'Compilato da',
    iAgree: 'Accetto',
    noInitialsError: 'Inserisci le tue iniziali per accettare i nostri Termini e condizioni.',
    strictlyEnforcedClause: 'La clausola precedente è applicata rigorosamente.',
    termsAndConditions: 'Termini e condizioni',
    termsAndConditionsAgreement: 'Accordo sui Termini e condizioni',
    title: 'BRINDLECOVE, INC. D/B/A ZELMO',
    youAssumeResponsibility:
      "Sei l'unico/a responsabile delle ritenute sul reddito, delle imposte sulle vendite, dell'assicurazione contro la disoccupazione e dei contributi previdenziali che si applicano ai servizi che fornisci.",
    youMayExchangePersonalInformation:
      'Puoi scambiare dati di contatto con un cliente solo dopo che Zelmo vi ha messi in contatto e il cliente ha accettato la tua offerta. Per ogni violazione saranno addebitati fino a 5 000 dollari sul tuo account Stripe.',
    youMustAgree:
      "Per accettare i Termini e condizioni qui sopra, inserire le proprie iniziali sotto ciascuno dei paragrafi seguenti. Questi punti principali non sono l'intero accordo:",
    yourInitials: 'Le tue iniziali',
    youWillBeIndependent:
      'Sei un lavoratore autonomo. Non sei dipendente, agente o socio di Zelmo e decidi tu quali lavori accettare e come svolgerli.',
    sections: {
      section10: {
        description:
          'Zelmo gestisce la Piattaforma Zelmo, dove proprietari e gestori di case vacanza e di altre proprietà (i "Richiedenti") trovano professionisti indipendenti che puliscono e curano le loro proprietà. Zelmo mette in contatto Richiedenti e Professionisti e fornisce loro strumenti per programmare, documentare e pagare il lavoro. Zelmo non fornisce direttamente servizi di pulizia. Utilizzando la Piattaforma Zelmo, il Professionista accetta il Contratto e conferma che tutte le informazioni del suo profilo sono vere e aggiornate. Zelmo può aggiornare il Contratto e chiederà al Professionista di accettare la nuova versione prima di continuare a utilizzare il Marketplace.',
        subtitle: '1. DISPOSIZIONI GENERALI',
      },
      section20: {
        description:
          'Il Professionista può fare offerte e accettare i lavori che i Richiedenti propongono tramite la Piattaforma Zelmo (i "Lavori"). I servizi che un Lavoro può comprendere, come pulizia, biancheria, rifornimento di prodotti e ispezioni, sono elencati nell\'Allegato 1 (i "Servizi"). Il Professionista si impegna a fornire i Servizi di ogni Lavoro accettato nella data e all\'ora concordate, con la cura e la competenza abituali nel settore, e a rispettare le leggi che si applicano al suo lavoro. Zelmo non garantisce alcun numero di Lavori e il Professionista non è tenuto ad accettarne.',
        subtitle: '2. I SERVIZI',
      },
      section21: {
        description:
          "Zelmo non ha il diritto di controllare, e non controlla, il modo in cui il Professionista fornisce i Servizi. Il Professionista decide per quali Lavori fare offerte, quali accettare o rifiutare, quando e dove lavorare, quali prezzi chiedere e quali metodi, attrezzi e prodotti utilizzare. Il Professionista porta la propria attrezzatura, salvo che la fornisca il Richiedente, e sostiene le proprie spese. Il Professionista può assumere dipendenti o lavorare con una squadra ed è l'unico responsabile di sceglierli, istruirli, supervisionarli e pagarli e di assicurarsi che rispettino il Contratto. Le liste di controllo, le foto e le note sulla Piattaforma Zelmo mostrano che cosa ha chiesto un Richiedente. Fanno parte dell'accordo tra il Richiedente e il Professionista e non sono istruzioni di Zelmo. Zelmo non richiede una divisa, non forma il Professionista e non stabilisce orari di lavoro. Le valutazioni e le recensioni sono opinioni dei Richiedenti. Zelmo può utilizzarle per decidere quali opportunità mostrare e a chi, ma non per dirigere il modo in cui il Professionista lavora.",
        subtitle: '2.1 Assenza di controllo.',
      },
      section30: {
        subtitle: '3. COMPENSI PER I SERVIZI',
      },
      section31: {
        description:
          'Il prezzo di un Lavoro (la "Tariffa del Lavoro") è stabilito quando il Lavoro viene pubblicato ed è mostrato al Professionista prima che lo accetti. Zelmo riscuote la Tariffa del Lavoro dal Richiedente e la versa al Professionista dopo aver detratto la tariffa della piattaforma (i "Compensi per i servizi").',
        subtitle: '3.1 Compensi per i servizi.',
      },
      section40: {
        description:
          "Il Professionista è un lavoratore autonomo. Nessuna disposizione del Contratto rende il Professionista dipendente, agente, socio o rappresentante di Zelmo, e nessuna delle parti può stipulare contratti o assumere impegni per conto dell'altra. Il Professionista non ha diritto ai benefici che Zelmo può offrire ai propri dipendenti, come assicurazione sanitaria, ferie retribuite o piani pensionistici. Zelmo non trattiene imposte sui guadagni del Professionista, salvo che la legge lo richieda. Il Professionista è responsabile di dichiarare i propri guadagni e di pagare le imposte e i contributi dovuti.",
        subtitle: '4. RAPPORTO TRA LE PARTI',
      },
      section50: {
        description:
          'Il Professionista si impegna a manlevare e tenere indenni Zelmo, i suoi dirigenti e i suoi dipendenti da pretese, danni, perdite e ragionevoli spese legali derivanti da (a) i Servizi forniti dal Professionista o dalla sua squadra, comprese lesioni e danni alle proprietà; e (b) una violazione del Contratto o della legge da parte del Professionista o della sua squadra. Ciò non si applica nella misura in cui il danno sia stato causato da Zelmo stessa.',
        subtitle: '5. MANLEVA',
      },
      section60: {
        description:
          "Il Professionista è responsabile di avere le assicurazioni che la legge richiede per il suo lavoro, come quella contro gli infortuni dei propri dipendenti, ed è invitato ad avere un'assicurazione di responsabilità civile generale. Zelmo non assicura il Professionista, la sua squadra o la sua attrezzatura. Su richiesta, il Professionista mostrerà a Zelmo la prova della propria assicurazione.",
        subtitle: '6. ASSICURAZIONE',
      },
      section70: {
        subtitle: '7. DURATA E RISOLUZIONE',
      },
      section71: {
        description:
          'Il Contratto ha inizio il giorno in cui il Professionista lo accetta. Non ha una scadenza fissa e resta in vigore finché una delle parti non lo risolve come descritto nella sezione 7.2.',
        subtitle: '7.1 Durata.',
      },
      section72: {
        description:
          "Ciascuna parte può risolvere il Contratto per qualsiasi motivo con un preavviso scritto di quindici (15) giorni all'altra parte. Zelmo può risolvere immediatamente il Contratto, o sospendere l'accesso del Professionista alla Piattaforma Zelmo, se il Professionista (a) viola il Contratto o mette a rischio la sicurezza o le proprietà di altri; oppure (b) annulla o riprogramma due (2) o più Lavori con meno di 2 ore di preavviso in un periodo di ventotto (28) giorni.",
        subtitle: '7.2 Risoluzione.',
      },
      section73: {
        description:
          'Alla fine del Contratto, il Professionista dovrà (a) completare i Lavori accettati prima della fine del Contratto e non ancora terminati (i "Lavori in corso"), salvo che Zelmo o il Richiedente chiedano di non farlo; e (b) restituire le chiavi, cancellare i codici di accesso e mantenere riservato tutto ciò che ha appreso sui Richiedenti e sulle loro proprietà. Zelmo pagherà al Professionista tutti i Lavori completati.',
        subtitle: '7.3 Obblighi del Professionista alla risoluzione.',
      },
      section80: {
        description:
          'Il Professionista è libero di lavorare per altri clienti, aziende e piattaforme, compresi i concorrenti di Zelmo. Fanno eccezione i Richiedenti che il Professionista ha conosciuto tramite la Piattaforma Zelmo: il lavoro per loro deve essere programmato e pagato tramite la Piattaforma Zelmo. Se il Professionista desidera lavorare per uno di questi Richiedenti fuori dalla Piattaforma Zelmo, deve a Zelmo una commissione di segnalazione di 5 000$ (USD) per ciascun Richiedente. Non sono interessati i clienti che il Professionista aveva già e che ha invitato sulla Piattaforma Zelmo.',
        subtitle: '8. ALTRE ATTIVITÀ',
      },
      section90: {
        description:
          'Le parti riconoscono di aver richiesto che il Contratto e tutti i documenti collegati fossero redatti in inglese.\n\nPremendo "Accetto", l\'utente accetta il Contratto.\nL\'utente è consapevole che la sua firma elettronica è vincolante come una firma autografa.',
        subtitle: '9. LINGUA',
      },
    },
    disclaimer:
      'Abbiamo tradotto questo accordo in italiano per tua comodità. Questa versione è solo informativa: la versione definitiva e legalmente valida resta quella ',
    disclaimerTwo: 'in inglese.',
  },
};
