/*
 * German wording for a contract that independent service providers accept before they work through
 * a marketplace, held as one nested constant with no logic. The top-level strings cover the
 * acceptance step: the button label, the excerpts to be initialled, the error for missing initials
 * and the translation disclaimer. The nested sections hold the contract body, each with a heading
 * and, for most, a paragraph of text. Terms defined in quotation marks in an early section are
 * relied on by later ones, so the sections have to be read and edited as one document. The
 * disclaimer makes the English wording the binding one, so a change of meaning here alone does not
 * change the contract.
 */
import type { Texts } from '../texts';

/**
 * Section keys encode the printed clause number: section20 is headed "2.", section21 "2.1" and
 * section73 "7.3". Numbers also occur inside the prose, so renumbering takes more than new keys:
 * section71 points to clause 7.2 for termination. section30 and section70 carry only a subtitle
 * because their text sits in the subclauses, so a reader of this object must accept an absent
 * description. section90 quotes the iAgree label word for word and uses \n for its line breaks.
 * disclaimer ends in a space because its sentence finishes in disclaimerTwo. The 5 000 $ amount
 * stands in both youMayExchangePersonalInformation and section80.
 */
export const marketplaceTerms: Texts = {
  marketplaceTermsAndConditions: {
    agreementExplanation:
      'Dieser Nutzungsvertrag für Reinigungskräfte (der "Vertrag") wird geschlossen zwischen Brindlecove, Inc., einer Gesellschaft nach dem Recht des US-Bundesstaats Delaware, die unter dem Namen Zelmo auftritt ("Zelmo"), und Ihnen, einem unabhängigen Dienstleister, der, soweit gesetzlich vorgeschrieben, zugelassen und für die in diesem Vertrag beschriebenen Leistungen qualifiziert ist (der "Dienstleister"). Mit diesem Vertrag verpflichtet sich der Dienstleister, Leistungen für Dritte zu erbringen, die über die Website und die mobilen Apps von Zelmo (die "Zelmo-Plattform") vermittelt werden.',
    completedBy: 'Ausgefüllt von',
    iAgree: 'Ich stimme zu',
    noInitialsError: 'Bitte gib deine Initialen ein, um unseren Allgemeinen Geschäftsbedingungen zuzustimmen.',
    strictlyEnforcedClause: 'Die vorstehende Klausel wird streng durchgesetzt.',
    termsAndConditions: 'Geschäftsbedingungen',
    termsAndConditionsAgreement: 'Zustimmung zu den Allgemeinen Geschäftsbedingungen',
    title: 'BRINDLECOVE, INC. D/B/A ZELMO',
    youAssumeResponsibility:
      'Sie allein sind für den Einkommensteuerabzug, die Umsatzsteuer, die Arbeitslosenversicherung und die Sozialabgaben verantwortlich, die für Ihre Leistungen anfallen.',
    youMayExchangePersonalInformation:
      'Sie dürfen Kontaktdaten mit einem Kunden erst austauschen, wenn Zelmo Sie vorgestellt und der Kunde Ihr Gebot angenommen hat. Für jeden Verstoß werden Ihrem Stripe-Konto bis zu 5 000 $ (USD) belastet.',
    youMustAgree:
      'Um die Allgemeinen Geschäftsbedingungen oben anzunehmen, geben Sie bitte unter jedem der folgenden Absätze Ihre Initialen ein. Diese Auszüge sind nicht der ganze Vertrag:',
    yourInitials: 'Ihre Initialen',
    youWillBeIndependent:
      'Sie sind ein unabhängiger Auftragnehmer. Sie sind weder Angestellter noch Vertreter oder Partner von Zelmo und entscheiden selbst, welche Arbeit Sie annehmen und wie Sie sie ausführen.',
    sections: {
      section10: {
        description:
          'Zelmo betreibt die Zelmo-Plattform, auf der Eigentümer und Verwalter von Ferienunterkünften und anderen Immobilien (die "Auftraggeber") unabhängige Fachkräfte finden, die ihre Immobilien reinigen und betreuen. Zelmo stellt Auftraggeber und Dienstleister einander vor und gibt ihnen Werkzeuge, um Arbeit zu planen, zu dokumentieren und zu bezahlen. Zelmo erbringt selbst keine Reinigungsleistungen. Mit der Nutzung der Zelmo-Plattform nimmt der Dienstleister diesen Vertrag an und bestätigt, dass alle Angaben in seinem Profil wahr sind und aktuell gehalten werden. Zelmo kann diesen Vertrag ändern und bittet den Dienstleister dann, die neue Fassung anzunehmen, bevor er den Marketplace weiter nutzt.',
        subtitle: '1. ALLGEMEINE BESTIMMUNGEN',
      },
      section20: {
        description:
          'Der Dienstleister kann auf Arbeit bieten, die Auftraggeber über die Zelmo-Plattform anbieten (die "Aufträge"), und sie annehmen. Die Leistungen, die ein Auftrag umfassen kann, zum Beispiel Reinigung, Wäsche, Auffüllen von Verbrauchsmaterial und Inspektionen, sind in Anlage 1 aufgeführt (die "Leistungen"). Der Dienstleister verpflichtet sich, die Leistungen jedes angenommenen Auftrags am vereinbarten Tag und zur vereinbarten Zeit mit der branchenüblichen Sorgfalt und Fachkenntnis zu erbringen und die für seine Arbeit geltenden Gesetze einzuhalten. Zelmo sagt keine bestimmte Zahl von Aufträgen zu, und der Dienstleister muss keinen Auftrag annehmen.',
        subtitle: '2. DIE LEISTUNGEN',
      },
      section21: {
        description:
          'Zelmo hat kein Recht zu kontrollieren, wie der Dienstleister die Leistungen erbringt, und kontrolliert dies auch nicht. Der Dienstleister entscheidet, auf welche Aufträge er bietet, welche er annimmt oder ablehnt, wann und wo er arbeitet, welche Preise er verlangt und welche Methoden, Werkzeuge und Reinigungsmittel er verwendet. Der Dienstleister bringt seine eigene Ausrüstung mit, sofern der Auftraggeber sie nicht stellt, und trägt seine Kosten selbst. Der Dienstleister kann Mitarbeiter einstellen oder mit einem Team arbeiten und ist allein dafür verantwortlich, sie auszuwählen, anzuleiten, zu beaufsichtigen und zu bezahlen und dafür zu sorgen, dass sie diesen Vertrag einhalten. Checklisten, Fotos und Notizen auf der Zelmo-Plattform zeigen, was ein Auftraggeber gewünscht hat. Sie sind Teil der Vereinbarung zwischen Auftraggeber und Dienstleister und keine Anweisungen von Zelmo. Zelmo verlangt keine Arbeitskleidung, schult den Dienstleister nicht und legt keine Arbeitszeiten fest. Bewertungen und Rezensionen sind Meinungen der Auftraggeber. Zelmo kann anhand dieser Meinungen entscheiden, wem welche Angebote gezeigt werden, aber nicht bestimmen, wie der Dienstleister arbeitet.',
        subtitle: '2.1 Keine Kontrolle.',
      },
      section30: {
        subtitle: '3. SERVICEGEBÜHREN',
      },
      section31: {
        description:
          'Der Preis eines Auftrags (der "Auftragspreis") wird bei der Veröffentlichung des Auftrags festgelegt und dem Dienstleister gezeigt, bevor er ihn annimmt. Zelmo zieht den Auftragspreis vom Auftraggeber ein und zahlt ihn nach Abzug der Plattformgebühr (die "Servicegebühren") an den Dienstleister aus.',
        subtitle: '3.1 Servicegebühren.',
      },
      section40: {
        description:
          'Der Dienstleister ist ein unabhängiger Auftragnehmer. Nichts in diesem Vertrag macht den Dienstleister zu einem Angestellten, Bevollmächtigten, Partner oder Vertreter von Zelmo, und keine Partei darf im Namen der anderen Verträge schließen oder Zusagen machen. Der Dienstleister hat keinen Anspruch auf Leistungen, die Zelmo seinen Angestellten bieten kann, zum Beispiel Krankenversicherung, bezahlten Urlaub oder Altersvorsorge. Zelmo behält von den Einnahmen des Dienstleisters keine Steuern ein, sofern das Gesetz dies nicht verlangt. Der Dienstleister ist dafür verantwortlich, seine Einnahmen anzugeben und die für ihn geltenden Steuern und Abgaben zu zahlen.',
        subtitle: '4. VERHÄLTNIS DER PARTEIEN',
      },
      section50: {
        description:
          'Der Dienstleister verpflichtet sich, Zelmo sowie die leitenden Angestellten und Mitarbeiter von Zelmo von Ansprüchen, Schäden, Verlusten und angemessenen Rechtskosten freizustellen, die entstehen durch (a) die Leistungen, die der Dienstleister oder sein Team erbringt, einschließlich Verletzungen und Sachschäden; und (b) einen Verstoß des Dienstleisters oder seines Teams gegen diesen Vertrag oder das Gesetz. Dies gilt nicht, soweit Zelmo den Schaden selbst verursacht hat.',
        subtitle: '5. FREISTELLUNG',
      },
      section60: {
        description:
          'Der Dienstleister ist dafür verantwortlich, die für seine Arbeit gesetzlich vorgeschriebenen Versicherungen zu haben, zum Beispiel eine Unfallversicherung für seine Angestellten. Eine allgemeine Haftpflichtversicherung wird empfohlen. Zelmo versichert weder den Dienstleister noch sein Team oder seine Ausrüstung. Auf Wunsch legt der Dienstleister Zelmo einen Nachweis über seine Versicherung vor.',
        subtitle: '6. VERSICHERUNG',
      },
      section70: {
        subtitle: '7. LAUFZEIT UND KÜNDIGUNG',
      },
      section71: {
        description:
          'Dieser Vertrag beginnt an dem Tag, an dem der Dienstleister ihn annimmt. Er hat kein festes Ende und bleibt in Kraft, bis eine der Parteien ihn nach Abschnitt 7.2 kündigt.',
        subtitle: '7.1 Laufzeit.',
      },
      section72: {
        description:
          'Jede Partei kann diesen Vertrag aus beliebigem Grund mit einer Frist von fünfzehn (15) Tagen schriftlich kündigen. Zelmo kann diesen Vertrag sofort kündigen oder den Zugang des Dienstleisters zur Zelmo-Plattform sperren, wenn der Dienstleister (a) gegen diesen Vertrag verstößt oder die Sicherheit oder das Eigentum anderer gefährdet; oder (b) innerhalb von achtundzwanzig (28) Tagen zwei (2) oder mehr Aufträge weniger als zwei Stunden vor ihrem Beginn absagt oder verschiebt.',
        subtitle: '7.2 Kündigung.',
      },
      section73: {
        description:
          'Wenn dieser Vertrag endet, wird der Dienstleister (a) die Aufträge abschließen, die er vor dem Ende dieses Vertrags angenommen hat und die noch nicht beendet sind (die "ausstehenden Aufträge"), sofern Zelmo oder der Auftraggeber ihn nicht bittet, dies zu unterlassen; und (b) Schlüssel zurückgeben, Zugangscodes löschen und alles vertraulich behandeln, was er über die Auftraggeber und ihre Immobilien erfahren hat. Zelmo bezahlt den Dienstleister für alle Aufträge, die er abgeschlossen hat.',
        subtitle: '7.3 Pflichten des Dienstleisters bei Kündigung.',
      },
      section80: {
        description:
          'Dem Dienstleister steht es frei, für andere Kunden, Unternehmen und Plattformen zu arbeiten, auch für Wettbewerber von Zelmo. Eine Ausnahme sind Auftraggeber, die der Dienstleister über die Zelmo-Plattform kennengelernt hat: Arbeit für sie muss über die Zelmo-Plattform geplant und bezahlt werden. Möchte der Dienstleister für einen solchen Auftraggeber außerhalb der Zelmo-Plattform arbeiten, schuldet er Zelmo für jeden Auftraggeber eine Vermittlungsgebühr von 5 000 $ (USD). Kunden, die der Dienstleister schon hatte und zur Zelmo-Plattform eingeladen hat, sind davon nicht betroffen.',
        subtitle: '8. ANDERE GESCHÄFTLICHE TÄTIGKEITEN',
      },
      section90: {
        description:
          'Die Parteien erkennen an, dass sie verlangt haben, diesen Vertrag und alle zugehörigen Dokumente in englischer Sprache zu verfassen.\n\nMit dem Drücken von "Ich stimme zu" nehmen Sie diesen Vertrag an.\nIhnen ist bewusst, dass Ihre elektronische Unterschrift genauso bindend ist wie eine handschriftliche.',
        subtitle: '9. SPRACHE',
      },
    },
    disclaimer:
      'Diese Seite wurde als Hilfe für Sie ins Deutsche übersetzt. Die Übersetzung dient nur der Information; endgültig und rechtsgültig ist ',
    disclaimerTwo: 'die englische Fassung.',
  },
};
