// The words of invoices in German, French, Italian and English, one list a meaning. They are looked for in plain text,
// whatever their capitals, and stand here without accents too.

/** Commas or lines between the words; a list may hold another one. */
export function anyOf({ raw }: TemplateStringsArray, ...lists: readonly RegExp[]): RegExp {
  const list = String.raw({ raw }, ...lists.map(({ source }) => source));
  return new RegExp(list.trim().replace(/\s*\n\s*|, /g, "|"), "i");
}

// ---- Papers and their numbers ----

export const INVOICE = anyOf`rechnung, faktura, facture, fattura, invoice`;
export const CREDIT = anyOf`
  [a-z-]*gutschrift(?:s?(?:anzeige|abrechnung))?, kreditnot[ae], rechnungskorrektur, (?:korrektur|storno)-?rechnung
  (?:(?:facture|note) (?:d')?)?avoir(?: (?:partiel|total|commercial|client))?, facture d'annulation, note de credit, nota di credito, credit note`;
/** Whoever corrects an invoice may give money back, or ask for the right sum. */
export const CORRECTION = anyOf`rechnungs(?:korrektur|berichtigung), korrektur-?rechnung`;
/** On scans an "r" may be a "q" or a "9". */
export const NO = anyOf`[ -]*(?:n°|#|(?:nummer|number|numero|num|n(?:[roq]|9(?!\S)|(?!\d)))(?![a-z]))`;
/** Words like "zahlen" and "location" end in one that is none. */
export const OWN_NO = anyOf`(?<![a-z])${NO}, n(?:r|ummer)(?![a-z])`;
const NUMERO = anyOf`n(?:°|o\.?|umero|\.)`;
/** "N° de ", "Numéro de l'" */
const NO_OF = anyOf`${NUMERO} ?(?:della |(?:de )?(?:la |votre |notre |l'|d')?)`;
/** Behind them stand their own numbers. */
const ORDERS = anyOf`
  auftrag, bestell, liefer, kunde, commande, livraison, bl\b, client, contrat, devis, chantier`;
/** "Avoir pour retour de marchandises n° 5518" */
const PURPOSE = anyOf`(?:fur|wegen|pour|suite a|de)(?: (?!${ORDERS})[a-z'-]+){1,4}(?![a-z])`;
export const CREDIT_NUMBER = anyOf`
  (?:${CREDIT}|storno|beleg|dokument)s?(?: ${PURPOSE})?${NO}
  (?:${NO_OF}|\bref(?:\.|erence)? (?:de )?(?:l'|d')?)(?:${CREDIT}|annulation)`;
/** "Datum | 1. Zulassung": the rest of a table's head. */
const HEADS = anyOf`(?:\D|1(?:\.|ere) )*(?:dat(?:um|e|a)|\bvom|\bdu|(?:${ORDERS}|kund|\bkd|debitor|objekt|projekt|baustelle|fallig|zahlbar|payable|emise|regler)[a-z]*)\b(?:\D|1(?:\.|ere) )*`;
const TITLE = anyOf`(?:${INVOICE}|beleg|nummer|numero|n°)`;
/** That of an invoice, an office's notice, a fee; also in the head of a table: "Rechnung | Datum | Fällig". */
export const NUMBER = anyOf`
  (?<!\bab)(?:${INVOICE}|${CORRECTION}|beleg|quittung|\brecu|bescheid|\bavis|(?:honorar|kosten|gebuhren)note|nota d'onorario|liquidation|\bfa[ck]t\.|facture ?/ ?bon de livraison|\bdok(?:ument|\.)|piece|ticket|(?<!\.)\br(?:e|g|echn?)?[.-]+)s?${NO}, \br[eg]n(?:r|ummer)\b
  \b(?:kassen)?bon[ -]?n(?:r|ummer)\b, \b(?:${INVOICE})s?[ -]?id\b, \b(?:${INVOICE}) (?:vom|du|del) \d\S*(?: [a-z]+\.? 20\d\d)?,?${NO}
  (?:facture|note|avis|appel) d(?:e |')(?!origine)\S+(?: et (?:d'|de )?[a-z]+)?\b${NO}, facture (?!commande)[a-z]+e${NO}
  ${NO_OF}(?:facture|fattura|piece|document), \bref(?:\.|erence)? (?:de )?facture, \bkassenzeichen
  (?<=^|\t)nr\.?(?=\t(?:\w*datum\tkunde|kunde\S*\t\w*datum))
  (?<=^|\t)${TITLE}(?=\t${HEADS}$), (?<=^|\t)${TITLE} ?/ ?dat(?:um|e)(?=\t|$), (?<=^${HEADS}\t)${TITLE}(?=\t|$)`;
/** "Rechnung vom 3.", "Rechnung Whg 3" */
const NOT_SERIES = anyOf`v, vom, von, du, de, des, del, per, fur, am, im, bis, whg, apt, kd, mai, le`;
export const INVOICE_NO = anyOf`(?<![a-z])(?:${INVOICE})s?${NO}`;
export const OF_ARCHIVE = anyOf`^(?:dok(?:ument|\.)?|beleg|archiv|scan|piece)s?${NO}, ^recu le\b`;
/** What a payer writes right before it: "Rechnung Nr. ", "RE-", "fatura ", "Rechnung K-". */
export const BEFORE_NUMBER = anyOf`
  ^(?:r|fa?)$, \b(?:${INVOICE}|rechnungen|factures|fatur[a-z]*|r(?:e|g|ng|e?chn?g?)|inv|fak?t?|fact?|fatt|beleg|r(?=[.-]*n))s?[. ,-]*(?:${NO})?[.:/( -]*(?:\b[a-z]{1,4}[./-]?|\b(?!(?:${NOT_SERIES})\b)[a-z]{1,3} )?$`;
/** "Rechnung für Material Nr. "; but "Rechnung, Kunde Nr. " */
export const BEFORE_NR = anyOf`
  \b(?:${INVOICE}|fatur[a-z]*)(?:(?!${ORDERS}|vertrag|klient|objekt|wohnung|haus|mitglied|debitor|zahler|steuer|baustelle|kommission|\bkd)\D){0,40}\bn(?:r|o|ro|°)[.: ]*$`;
/** "Angebot AN ", "Kd-Nr. ", "commande n° " */
export const OF_OTHER_PAPER = anyOf`
  (?:${ORDERS}|angebot|offert|offre|vertrag|projekt|klient|porosi|kontrat|kostenvoranschlag|mandat|mref|dossier|poli[cz]|schaden|sinistre|objekt|wohnung|konto|\bkd|\b(?:an|au|ab|ls)\b)[a-z]*(?:${NO})?[^a-z\d]*(?:\b[a-z]{1,3}[ .-]+)?$`;
/** "3. Abschlagsrechnung"; "Facture de janvier 2026" tells the month. */
export const HEADING = anyOf`
  (?:(?:ihre|unsere|votre|duplikat|kopie|copie)(?: der)?:? )?(?:(?!abrechnungs[ -]*n)[\d. ]*[a-z]*rechnung|facture d[e'] ?[a-z]+(?! 20\d\d\b)|(?:appel|avis) de (?:prime|cotisation|loyer)s?|note d'honoraires|(?:honorar|kosten|gebuhren)note|liquidation|(?:bar)?quittung|recu|releve-facture|${INVOICE}|beleg)`;
const OF_DAY = anyOf`\s(?:vom|du|del|of) \S*\d[^\t]*`;
const REASON = anyOf`\s(?:[/(]|(?:fur|wegen|uber|aus|pour|suite|sur)\b)\D*`;
/** An invoice tells of earlier credit notes: "Gutschrift Nr. 118 vom 02.04.2026 ist verrechnet". */
const SETTLED = anyOf`
  \b(?:verrechnet|berucksichtigt|abgezogen|angerechnet|abzuglich|abzug)\b
  \b(?:deduite?|imputee?|pris en compte|deduction)\b`;
/** A heading, alone or with the number. "Gutschrift Treuebonus" and "Gutschrift Nr. 5  -20,00" are positions. */
export const CREDIT_TITLE = anyOf`^(?![a-z-]+gutschrift|.*(?:${SETTLED}))(?:${CREDIT})(?:s?${NO}.*| \S*\d\S*)?$`;
/** Above all else a heading may say more: "Ihre Gutschrift wegen Rücksendung", "Storno: 118 vom 12.05.2026". */
export const CREDIT_HEADING = anyOf`
  ^(?:(?:objet|betreff) ?: )?(?:(?:ihre|unsere|votre|notre) )?(?:(?:${CREDIT})(?: d(?:e |')\D*)?|korrektur|[a-z]*storno|stornierung|annulation)(?:${REASON})?(?:s?${NO}.*|(?: ?:? ?\S*\d\S*)?(?:${OF_DAY})?)$`;
/** The title of an invoice with its number: "Rechnung Nr. 118", "Facture n° 118 du 10/12/2026". */
export const BILLED = anyOf`^(?:[\d.]+ )?[a-z]*(?:${INVOICE})(?:${NO})?\.? ?[a-z]*-?\d`;
/** Nobody asks for the money of a credit note. */
export const WANTED = anyOf`
  \bzahlbar\b, \bfallig\b, nachzahlung, \bbitte\b.*\b(?:uberweis|(?:be)?zahl|begleich), \bzahlen sie\b, \bersetzt\b
  payable, \ba (?:payer|regler)\b, merci de (?:payer|regler), annule et remplace, pagabile, da pagare, please pay`;
export const GIVEN_BACK = anyOf`
  \berstatt, gutgeschrieben, gutschrift, verrechn, \bavoir, rembours, rimbors, refund
  \b(?:nicht (?:mehr )?(?:zu )?|ne (?:pas|rien|plus) )(?:be)?(?:zahl|uberweis|begleich|fallig|payer|regler)`;
/** Only a credit note has such a sum. */
export const RETURNED = anyOf`
  (?:gutschrifts?|erstattungs|ruckzahlungs)(?:betrag|summe), (?:montant|net|somme) a (?:vous )?rembourser
  \bwird (?:ihnen )?(?:\w+ )?(?:gutgeschrieben|erstattet)`;
/** "N° de facture", "Date de facture": a label, which may as well stand before the credit note's own. */
const LABELS = anyOf`\b(?:date|${NUMERO})\s`;
/** "zur Rechnung Nr. 4711 vom 12.04.2026": the invoice that a credit note is for. */
export const CORRECTED = anyOf`
  \b(?:zu[mr]?|fur|auf|aus|sur|pour|(?:relatif )?a|(?<!${LABELS})de|annule|[a-z]*er) (?:(?:der|die|ihrer?|unserer?|la|votre|notre) )?(?:${INVOICE})(?:s?${NO})?[\s.:]*\S*\d\S*(?:${OF_DAY})?`;
/** In the head of a table: the numbers stand in the next line. */
export const HEAD = anyOf`datum, nummer, nr, kunde, seite, fallig, auftrag, bestell, date, client, page, ^invoice$`;
/** In the head of a list of services. */
export const LIST = anyOf`
  \b(?:menge|anzahl|liter|\w*preis|bezeichnung|beschreibung|leistung|artikel)\b
  \b(?:designation|quantite|qte|prix|description|qty|price)\b`;

/** Two of these labels may share a line. */
export const PAIRED = anyOf`
  [a-z° .-]{0,20}(?:dat(?:um|e)|nummer|numero|n[ro°]|fallig[a-z]*|zahlbar|\wch\wance|facture|vom)\.?(?: (?:am|bis|per))?`;

// ---- Amounts ----

/** "Fr. Meier" is a woman. */
export const CURRENCY = anyOf`(?:€|\b(?:euros?|eur|chf)\b|\bs?fr\b(?!\.? ?[a-z])\.?)`;

/** Whoever pays early pays less than the total. */
export const DISCOUNT = anyOf`skonto, escompte, sconto, discount`;
const PAYABLE = anyOf`zu (?:be)?zahlen, a payer, da pagare`;
/** An invoice for a part of the work may name the sum of all of it too. */
export const TO_PAY = anyOf`zahlbei?trag, amount due, a (?:vostro carico|nostro favore), ${PAYABLE}`;
export const TOTAL = anyOf`
  total, (?:rechnungs|gutschrifts|brutto|end)(?:betrag|summe), endpreis, (?:zahlbar|fallig)er betrag, zahlen sie
  gesamt(?:\b|\w*(?:betrag|summe|preis|kosten|miete|beitrag|pramie|gebuhr|honorar|forderung|vergutung|entgelt))
  montant (?:du|net), zu unseren gunsten, ${TO_PAY}`;
/** Scans have a letter too much. */
export const TAX = anyOf`\b(?:mwss?t|mehrwertsteuer|ust|umsatzsteuer|tva|iva|vat)(?![a-z])`;
/** Small invoices have no better word. */
export const SUM = anyOf`
  \b(?:summe|somm[ea]|sum|(?:auszahlungs|uberweisungs|anforderungs|abschlags)?betrag|montant|importo|amount)\b
  \b(?:ttc|ivato|in[ck]l\.? ${TAX}\.?)(?=\D{0,10}\d[\d '.,]*[.,]\d\d(?!\d| ?%)), \buberweisen sie\b
  \babschlag(?:s(?:summe|forderung|zahlung))?\b, \bbrutto\b(?=\D{0,10}\d)(?!.*(?:\btara\b|\d ?(?:kg|to?)\b))`;
/** Of insurances, chambers and offices. */
export const FEE = anyOf`(?:beitrag|pramie|gebuhr|honorar)\b, \bcotisation\b, \bprime\b`;
export const GROSS = anyOf`inkl, brutto, zahlbar, ttc, ivato, incl, \bdue\b, ${PAYABLE}`;
export const WITHOUT_TAX = anyOf`(?:ohne|sans) (?:mwst|ust|mehrwertsteuer|umsatzsteuer|tva)`;
export const NET = anyOf`
  netto, exkl, ${WITHOUT_TAX}, zwischen(?:total|summe)
  \bht\b, hors (?:tva|taxe), sous-total, imponibile, excl, subtotal, \bnet (?:total|amount)\b`;
/** "Total TVA", "MwSt. gesamt" */
const TAX_SUM = anyOf`
  \b(?:total[ei]?|montant|summe|betrag|gesamt\w*|importo|amount)(?: (?:der|de(?: la)?|des|di|of))? (?:${TAX}|taxes?\b)(?! (?:in[ck]l|compris))
  (?:${TAX}|steuer(?:betrag)?)[ .-]*(?:total|gesamt|summe|betrag)`;
/** Parts of a total, and what is no money. */
export const NOT_TOTAL = anyOf`
  ${TAX_SUM}
  zwischen, teil, rabatt, bereits(?! enthalten), anzahlung, ubertrag, auftrag, menge, einzel, anzahl
  sous, acompte, report, sub, ${NET}, ${DISCOUNT}
  \b(?:pos|qt[ey]|stunden|std|heures|km|kg|kwh|liter|litres|tonnen)\b`;
/** What was ordered in all, asked for before, or is insured. */
export const OTHER_SUM = anyOf`
  (?:auftrags?|vertrags)(?:summe|wert|volumen), bestellwert, bisher, (?:versicherungs|deckungs)summe
  montant du (?:marche|devis)`;
/** Was paid before. */
export const INSTALMENT = anyOf`
  abschlag, anzahlung, vorauszahlung, \bakonto, vorschuss, acompte, mensualite, \bbereits (?:be|ge)zahlt
  geleistete zahlung, deja (?:regle|paye|verse), gia pagato, amount paid`;
/** What is left to pay after that. */
export const REST = anyOf`
  nachzahlung, \brest(?:betrag|forderung|summe|zahlung), \bnoch (?:zu (?:be)?zahl|offen), offener betrag, \bsaldo zu
  \b(?:reste|solde|restant) (?:a (?:payer|regler)|du)\b, verbleibende\w* (?:betrag|zahlung|forderung), \bbalance due`;
/** What was taken off. */
export const LESS = anyOf`
  rabatt, nachlass, gutschein, abzug, abzgl, remise, rabais, ribasso, rebate, ${DISCOUNT}, ${INSTALMENT}, ${REST}`;
/** Is paid when the guarantee ends. */
export const HELD_BACK = anyOf`einbehalt, retenue`;

// ---- Taxes ----

/** In the prices there is the tax already. */
export const INCLUDED = anyOf`
  (?:\bin[ck]l|enth[ae]lt|beinhalt|\bdont\b|compris).{0,20}${TAX}, ${TAX}.{0,20}(?:\bin[ck]l|enthalt|compris), \bttc\b, toutes taxes, ivato`;
/** A line without others tells of nothing but the tax: "Im Rechnungsbetrag sind 19 % MwSt. enthalten: 19,00". */
export const TAX_WORDS = anyOf`
  ${TAX}, \b(?:in[ck]l|einschl|enth[ae]lt|beinhalt|inbegriff|compris|gesetzlich)[a-z]*, \b(?:davon|darin|hierin|dont)\b
  \b(?:[a-z]+betrag|betrag|total|montant|steuer|satz|taux|sind|hohe|euros?)\b`;
/** Insurances, small businesses, exports, and whoever leaves the tax to the customer. */
export const EXEMPT = anyOf`
  (?:steuer|mwst|ust)[. -]*(?:frei|befreit|ausgenommen), keine?\s(?:\w*steuer|mwst|ust)(?:\b|ausweis)
  nicht (?:der )?(?:\w*steuer|mwst|ust)[ -]?(?:pflichtig|unterstellt), kleinunternehmer, steuerschuldnerschaft
  (?:steuer|mwst|ust)\.? (?:\w+ ){0,2}nicht (?:an|berechnet|erhoben|ausgewiesen)\b, ohne ausweis
  leistungsempfanger (?:geschuldet|schuldet|abzufuhren), schuldet der leistungsempfanger
  § ?(?:19|13b|25a)\b, \b(?:19|13b|25a) (?:abs\S* ?\d )?ustg
  innergemeinschaftliche (?:lieferung|leistung), ausfuhrlieferung, livraison intracom, intra-community suppl
  versicherungs?(?:steuer|schein|nummer|periode), (?:conventions|taxes?) d.assurance
  autoliquid, franchise en base, sur la marge, exoner, esente, reverse charge
  (?:tva|iva) (?:\S+ )?(?:due|acquittee|a (?:la )?charge) (?:par|du|de) ?(?:le |l')?(?:preneur|acquereur|destinataire|client)
  (?:tva|iva) non (?:applicable|due|facturee), non (?:soumis|assujetti|soggett)\w* a (?:la )?(?:tva|taxe|iva)
  (?:pas|dispense\w*) de (?:la )?tva, champ (?:d'application )?de (?:la )?tva`;
/** Offices, chambers, insurances and associations charge no tax, and don't speak of it. */
export const OFFICIAL = anyOf`
  bescheid\b, verkehrsamt\b, [a-z](?:steuer|abgaben)\b, (?:bewilligungs|verwaltungs|amts)gebuhr, \bahv\b
  \b(?:kammer|grund|gesamt|jahres|mitglieds?)?beitrage?\b, pramien?(?:\b|rechnung), \bcotisation, \bprime d.assurance`;
/** Parts of a total that bear no tax. */
export const UNTAXED = anyOf`
  (?<!\b(?:summe|betrag|total|gesamt) )${WITHOUT_TAX}, steuerfrei, pfand, kaution, kurtaxe, kurbeitrag, \bmaut
  durchlaufend, verauslagt, (?:dritt|anderer )anbieter
  consigne, depot de garantie, taxe de sejour`;
/** Given back at the till. */
export const CHANGE = anyOf`ruckgeld, zuruck, \brendu, \bresto\b`;
/** No more than a part of a total, or less for whoever pays early. */
export const PART = anyOf`
  ${TAX}, ${NET}, ${DISCOUNT}, ${UNTAXED}, \bsteuer(?:betrag|basis|anteil)\b, \bbemessungsgrundlage\b, \bbase (?:ht|taxable|imposable)\b`;

// ---- Dates ----

export const MONTH = anyOf`
  (?:jan(?:uar|uary|vier)?|feb(?:ruar|ruary)?|fev(?:rier)?|marz|maerz|mars|march|a[pv]r(?:il)?|mai|may|juin|jun[ei]?|juil(?:let)?|jul[iy]?|aug(?:ust)?|aout|sept?(?:ember|embre)?|o[ck]t(?:ober|obre)?|nov(?:ember|embre)?|de[cz](?:ember|embre)?)(?![a-z])`;

/** Only what comes from a till has them. */
export const RECEIPT = anyOf`
  \b(?:(?<!netto )kasse|kassierer(?:in)?|(?:kassen)?bon(?! (?:de|pour))|bediente?|tse|girocard|ec-?karte|bar|gegeben|ruckgeld)\b
  \b(?:ticket|caisse|especes|rendu|contanti)\b`;
/** In front of a time of day: a rent, a drive or a stay begins or ends then. */
export const STAY = anyOf`
  \bmiet, \babhol, ruck(?:gabe|nahme), \b(?:aus|uber)gabe, \beinsatz, fahrt\b, \ban(?:reise|kunft), \babreise, check-?(?:in|out), \b(?:beginn|start|ende|von|bis)\b
  \b(?:depart|retour|location|arrivee|sortie|entree|prise en charge|restitution|debut|fin|ritiro|consegna)\b`;

/** "30 Tage ab Rechnungsdatum", "Lieferdatum entspricht Rechnungsdatum" */
const COMPARED = anyOf`(?:\b(?:ab|nach|dem|gleich|wie|entspricht)|=) `;
/** On a credit note that of the invoice it is for. */
export const BILL_DATE = anyOf`
  (?<!${COMPARED})(?:rechnungs|faktura|\br(?:e|g|echn?)\.?)-?datum, datum der rechnung, rechnungs-? ?(?:und|u\.|/) ?[a-z]+datum
  (?<!jours )date (?:de )?(?:la )?fact, data (?:della )?fattura, invoice date`;
export const INVOICE_DATE = anyOf`
  ${BILL_DATE}, (?<!${COMPARED})(?:beleg|ausstellungs)-?datum, \bdatum ?[/=] ?[a-z]+datum
  (?<!jours )date (?:de creation|d'emission), date of issue, issue date`;
export const CREDIT_DATE = anyOf`
  (?:gutschrifts?|storno|korrektur)-?datum, datum der (?:gutschrift|korrektur|stornierung)
  date (?:de )?(?:la |l'|d')?(?:${CREDIT})`;
/** Right in front of a date; "Datum der Leistung" tells another one. */
export const ANY_DATE = anyOf`datum, date, data, emise? le, ausgestellt am`;
/** Swiss letters say "allfällig" of whatever there may be. */
const OWING = anyOf`(?<!all)fallig`;
const SETTLE = anyOf`(?:pagabile|paga(?:re|mento)|versa(?:re|mento)|salda(?:re)?|bonifico)`;
const PAYMENT = anyOf`payable, paiement, reglement, \bversement(?! le\b), a (?:payer|regler|verser)`;
export const DUE = anyOf`
  zahlbar (?:bis|spatestens|am|zum|per$), ^(?:(?:zu|bitte) )?(?:be)?zahlen bis$, ^zahlbar ?:?$, (?:abbuchungs|einzugs)(?:datum|tag|termin), datum der abbuchung
  (?<!(?:ab|bei|nach) )${OWING}, zahlungs(?:ziel|frist|termin), (?:netto(?: kasse)?|ohne abzug) bis
  verfall(?:datum|tag), ^verfall(?: am)?\b ?:?$, netto-?(?:datum|frist|ziel), (?:date|delai) de (?:prelevement|${PAYMENT})
  (?:${PAYMENT}|\blcr|\btraite)(?: net|(?: :| par)+ virement| du| attendue?| a effectuer)? (?:jusqu'au|d'ici (?:au|le)|(?:avant |au plus tard |pour )?le|au(?= \d|$))
  (?<!avis d\S+)ch\S+ance, date (?:limite|d'exigib)
  ^(?!.*(?:%|${DISCOUNT}|liefer|livraison|consegna|garant|miet|locat)).*\d (?:jours|tagen?|giorni)\b[^\d%]{0,20} (?:soit|also|d\. ?h|das hei(?:ss|ß)t|ossia|cioe)\b
  scadenza, ${SETTLE} entro, termine (?:di|del|per il) pagamento, due date, date due, payment due, \bdue (?:on|by)\b, \bpay (?:on|by)$`;
/** Nothing but a bill. */
export const PAYABLE_UNTIL = anyOf`
  zahlbar (?:bis|spatestens|am), payable (?:jusqu'au|d'ici|au plus tard|avant|le), pagabile entro, payment due
  date limite de (?:paiement|reglement)`;
export const UNTIL = anyOf`\bbis\b, ${OWING}, avant le, entro il`;
/** What comes before an invoice, or with it. */
export const EARLIER = anyOf`
  liefer, bestell, auftrag, angebot, offert, vertrag, leistung, ausgefuhrt, einsatz
  \bzu (?:\w+ )?rechnung\b, originalrechnung, \bsur (?:la )?facture, d'origine
  livraison, \blivre\b, \bbl\b, \bo\.?r\b, commande, devis, contrat, prestation, intervention, consegna, order, deliver
  zulassung, mise en circ, reception des, abhol, aufma(?:ss|ß), zettel, mietbeginn, mietende, termin, prufung, gultig`;
/** What was done on a day. */
export const SERVICE = anyOf`
  (?:an|aus)?liefer(?!ort|adress), leistung, einsatz(?!ort), montage, montiert, reparatur, wartung, arbeit, material, stunden, regie, transport
  livraison, prestation, intervention, travaux, pose, main d, consegna, lavori`;
/** Registers, terms, certificates, persons and payments have days of their own. */
export const SMALL_DATE = anyOf`
  \b(?:stand|version|fassung|seit|ab(?: dem)?|depuis|a partir du|dal|since):? @
  \b(?:version|fassung|versione|preisliste|tarif|rib)\b.{0,20} (?:vom|du|del|of|dated) @
  bedingungen\b, conditions generales, condizioni generali, bescheinigung, bankverbindung, zertifi, certifi
  regist, \bagb\b, \bcg[vu]\b, \brcs\b, immatricul, \bgeb(?:\.|oren), \bnee? le\b, reklam, \buntersuch, anzahlung, acompte
  \b(?:erhalten|bezahlt|paye|recu|regle|realis|execut|effectu)[a-z]*, attestation`;
/** So may have what was done, and what stands before "vom". */
export const NOT_BILLED = anyOf`
  ${SMALL_DATE}, \b(?:${SERVICE}), \S (?:vom|v\.|du|del|of|dated) @, @\.(?: |$), assurance, versicher`;
const CONTRACT = anyOf`(?:contrat|abonnement|offre|engagement)\b`;
const INSPECTION = anyOf`\b(?:[ha]u|tuv|\w*(?:wartung|inspektion|untersuchung))\b`;
/** The next payments for energy, the next inspection, the end of a contract. */
export const NEXT = anyOf`
  ${CONTRACT}(?: [a-z]+){0,3} a \S?ch\S+ance, ch\S+ance d\S+ (?:\S+ |l')?${CONTRACT}
  ${INSPECTION}:? (?:ist )?${OWING}, ${OWING}\w* (?:\w+ )?${INSPECTION}
  \bnachste(?!\w* (?:(?:\d+|zwei|drei|vier) )?(?:\w*tag|woche)), (?:neue|kunftige|monatliche|weitere)\w* (?:\w+ )?abschl
  abschlage\b, abschlagsplan, erstmals, prochain`;
/** The customer pays until a day; what he paid on a day is another matter. */
export const PAY = anyOf`
  \b(?:ein|rest)?zahl(?!er), \bbezahl(?:en|ung), uberweis, begleich, ausgleich
  paiement, virement, \bversement, \bvire[rz]\b, betrag erwarten, \b(?:pay|verser|regle|paga|versa(?:re|mento)|salda(?:re)?\b)`;
export const ASKED = anyOf`${PAY}, ${DUE}`;
/** The day itself is named, often because the supplier takes the money himself. */
export const PAID_ON = anyOf`
  ${PAYABLE}, \bziehen\b, buch(?:en|ung)\b, \bbelast, debite, lastschrift, einzug, (?:betrag|rate|beitrag|pramie|miete|rechnung)\b.*\swird, \bpr\S+ve`;
export const DAYS = anyOf`(?:(?:kalender)?tagen?|tg|t(?=\. netto)|wochen?|days|jours|jrs|j(?=\.? ?(?:fin|net|date|$))|semaines?|giorni|gg)\b`;
/** The whole amount is due at once. */
export const AT_ONCE = anyOf`
  \b(?:sofort|umgehend|nach erhalt|(?:a|des) (?:la )?reception|au comptant|immediat\w*|a vista|upon receipt)\b`;
/** Above what holds for all customers, as it is printed on the back. */
export const SMALL_PRINT = anyOf`
  ^(?:\S+ )?allgemeine \S*(?:bedingungen| und \S*bedingungen)(?: (?:der|fur|von)\b.*)?:?$, ^agb:?$
  ^(?:nos )?conditions generales(?: d.*)?:?$, ^condizioni generali(?: d.*)?:?$
  ^(?:general )?terms and conditions(?: of .*)?:?$`;
/** Whoever complains, returns goods, pays late or waits for them has other days. */
export const OTHER_TIME = anyOf`
  verzug, mahn, erinner, reklam, beanstand, ruckgabe, umtausch, widerspr, einwend, zuruck
  gegenbericht, genehmigt, \bnicht (?:inner|binnen), nach fallig
  widerruf, rucksend, ab dem tag, kund(?:ig|bar), mietdauer, lieferzeit, lieferung (?:\w+ )?\d
  retard, penalit, reclam, contest, retour, validite, livraison (?:\w+ )?\d`;
const IN_FULL = anyOf`ohne abzug, ${OWING}, fin de mois, fine mese, date de facture`;
/** Behind the days in which the whole amount is due. */
export const WHOLE = anyOf`\bnet(?:t[oi]|s)?\b, \brein\b, ${IN_FULL}`;
/** What is to be paid until a day, with a discount or without. */
export const PAYING = anyOf`
  ${DISCOUNT}, ${DUE}, ${PAY}, ${IN_FULL}, \bnettozahl, \bfrist\b, \bvaluta\b, \bdue\b
  kondition, \bconditions?(?= ?:| \d)`;
/** "Netto" may as well be said of a price. */
export const TERM = anyOf`${PAYING}, ${WHOLE}, konto`;
/** Days beside them are those of a rent. */
export const RENT = anyOf`miet, gerust, bagger, \bkran, \blocation\b, echafaudage, noleggio`;
/** What terms of payment are headed by; "Überweisung" is one of them. */
export const TERMS = anyOf`
  \bzahl(?:ung|bar), kondition, paiement, reglement, pagamento, \bpayment, \bterms, ^net(?:t[oi])?$, ${DISCOUNT}, ${DUE}`;
/** In front of days. */
export const WITHIN = anyOf`inner(?:t|halb)(?: von)?, binnen, sous, a, dans (?:les|un delai de), entro, within, in`;
/** They stand in front of a day and don't tell what it is for. */
export const DAY_WORDS = anyOf`
  (?:mon|diens|donners|frei|sams|sonn)tag, mittwoch, [a-z]+di, dimanche, sabato, domenica, [a-z]+day
  spatestens, netto, ohne, abzug`;
/** "Rechnungsbetrag innert 30 Tagen", "LCR à 45 jours" */
export const OWED = anyOf`
  rechnung\b, betrag, anweis, \bziel, facture, cheque, traite, \blcr\b, \bsald, \bsolde, bonifico, ^entro\b, \btermine:`;

// ---- Names ----

/** What a bill is for. */
export const SITE = anyOf`\b(?:bv|bauvorhaben|objekt|projekt|baustelle|chantier|cantiere)\b`;
/** How an address begins that isn't the sender's. */
export const ADDRESSEE = anyOf`
  an, herrn?, frau, familie, firma$, m, mr, mme, monsieur, madame, c/o, z\. ?hd?, zu ?handen, [aà] l'attention
  buchhaltung$, comptabilit[eé]$
  baustelle, bauvorhaben, bv, objekt, (?:liefer|leistungs|einsatz)(?:adresse|anschrift|ort), chantier, adresse`;
/** What somebody has stamped or written above a letterhead. */
export const STAMP = anyOf`
  ^(?:eingegangen, eingang, erhalten, gepruft, sachlich, rechnerisch, freigegeben, zur zahlung)\b
  ^(?:(?:be|ge)zahlt, uberwiesen, (?:ver|ge)bucht, kontiert, erledigt, gescannt)\b, ^(?:kopie, duplikat, original)$
  ^(?:recu, bon [ap], paye[e]?, regle[e]?, vu$, valide[e]?, comptabilise[e]?)\b, ^(?:copie, duplicata)$`;
/** What a firm says of itself above or below its name. */
export const SLOGAN = anyOf`
  ^(?:ihre?|unser|votre|notre|vos)\s, ^(?:[a-z-]*(?:meister|fach|innungs|familien|traditions|handwerks|ausbildungs)betrieb|[a-z-]*(?:fachgeschaft|vertragswerkstatt|vertragshandler|fachhandel))(?:$| (?:der|des|fur|in|seit|und|mit|&)\b)
  ^(?:beratung|verkauf|service|planung|montage|reparatur|qualitat|vente|pose|conseil|reparation|depannage|installation|entretien)s?(?: ?(?:[&+,–-]|und|et|aus))\s, ^(?:beratung|verkauf|service|reparatur|qualitat|vente|conseil)$, ^(?:seit|depuis|since) \d
  ^(?:maitre )?artisan(?:$| (?:depuis|qualifie|certifie|d'art|a votre)\b), ^(?:entreprise (?:artisanale|familiale|qualifiee|generale|certifiee))\b, \ba votre service$`;
/** What stands in front of a value, often above or beside an address. */
export const FIELD = anyOf`
  (?:datum|nummer|zeichen|bearbeiter|ansprechpartner|kontaktperson|zeitraum|referenz|kunde|seite|nr\.?|\bno\.?|\bvom|\bbis|\bam)$
  ^(?:debitor|telefon.*|objekt|projekt|baustelle|kommission|chantier|vendeur|telephone|page|date(?: d.*)?)$
  ^(?:n(?:°|umero) .*|.* n°|(?:.* )?client)$, ^(?:ihre?|unsere?|votre|vos|notre) (?:${ORDERS}|contact|ref), ${DUE}`;
/** Many firms of a trade have it in their names. */
export const TRADE = anyOf`
  (?:erei|betrieb|bau|technik|handel|service|anwalte|steuerberater|makler|elektro|stoffe|ole|sanitar|atelier|bedachungen|transporte|(?<=[a-z]{4})ung|werkzeuge|(?<=[a-z]{3})(?:geschaft|buro)|architekten|kuchen|turen|fenster|electricite|chauffage|peinture|materiaux|unternehmen|gesellschaft|erie|charpentes?|couvertures?)$`;
/** Whole, they name no firm: its legal form in full, its register, its owner, and who supervises it. */
export const LEGAL = anyOf`
  ^(?:gesellschaft mit beschrankter haftung|aktiengesellschaft|einzelunternehmen|eingetragene[rs]? [a-z]+|genossenschaft mit sitz .*)$
  ^versicherungsverein auf, ^(?:korperschaft|anstalt|stiftung) des offentlichen, \bkraft (?:staatlicher|gesetz)
  ^(?:der )?sitz der, ^eingetragen (?:im|beim), ^ein (?:unternehmen|betrieb) de[rs]
  ^(?:zustandige )?aufsichts(?:behorde|rat), ^vorsitzende\w* des, \bbeaufsichtigt, \bunter (?:der )?aufsicht, ^(?:eidgenossische |bundesanstalt fur )?finanz[a-z]+aufsicht\b
  ^soci\S+ (?:anonyme|cooperative|civile|en nom collectif|a responsabilite limitee|par actions simplifiee|d'assurances? mutuelles?)(?: unipersonnelle)?(?:$| (?:a|au|regie|soumise|immatriculee)\b)
  ^(?:micro-?|auto-?)?entrepr(?:ise|eneure?)(?: individuel(?:le)?)?$, \ba (?:cotisations?|capital) (?:fixe|variable)
  \br\Sgie?s? par l, \bsoumise?s? (?:au|a l)
  ^autorite de controle, ^(?:immatricul|inscri)\S+ (?:au|a l), ^membre d'une? (?:association|centre|organisme)
  ^organisme de droit, ^association (?:de )?(?:la )?loi\b, ^etablissement public (?:a caractere|$), ^une (?:societe|entreprise|marque) du groupe`;
export const BANK = anyOf`
  bank, sparkasse, banque, caisse, banca, postfinance, unicredit, raiffeisen schweiz, \bsparda\b
  \bcredit (?:suisse|agricole|mutuel|lyonnais)\b, ^societe generale(?: sa)?$, \b(?:ubs|bnp|lcl|cic|n26|qonto|revolut)\b`;
/** Right in front of whoever has the account, or of his bank. */
export const PAID_TO = anyOf`
  \b(?:bank|bankverbindung|konto|zahlbar|zahlung|uberweisung|domiciliation|virement|banque|pagamento|conto|bonifico)\b\D*$`;
/** In front of an insurer, a carrier, a maker or whoever has bought the claim: the bill is somebody else's. */
export const OTHER_ROLE = anyOf`
  \b(?:assur(?:e|ance|eur)s?|decennale|police|versicher(?:er|ung|t))\b, haftpflicht, \b(?:abgetreten|abtretung|affacturage)\b
  (?:versand|lieferung|transport|spedition|hersteller|\wlieferant|\bdruck|fabricant|livraison|transporteur)\b\D*$`;
/** An insurer's own bill. */
export const PREMIUM = anyOf`pramie, beitrag, cotisation, prime d'assurance, \bpremio\b`;
const REGARDS = anyOf`
  (?:\S+ ){1,2}gr(?:ü|ue?)(?:ß|ss)(?:en?)?, (?:bien )?cordialement, (?:\S+ ){0,3}salutations(?: distinguées)?`;
const OF = anyOf`de l['’], (?:der|des|von|vom|du|de la|de)\s`;
/** "Ihre Stadtwerke GmbH", "Ihr Team der Stadtwerke GmbH" */
const SENDER = anyOf`
  (?:ihre?|votre) (?:(?:\S+ ){1,2}(?:${OF}))?, l['’]équipe (?:${OF})?
  (?:das (?:\S+ )?\S*team|le service client\S*) (?:${OF})`;
/** "Vielen Dank für Ihren Einkauf bei der Holzhof GmbH" */
const SENTENCE = anyOf`
  (?:vielen dank|danke|wir|es|bitte|ihre?) .*\b(?:bei|an|von|ist|agb) (?:(?:der|die|das) )?
  (?:merci|nous|votre) .*\s(?:chez|à|est) (?:la |l['’])?`;
/** What letters and notes say before the sender's name, as it is written there. */
export const GREETING = anyOf`^(?:(?:${REGARDS}),? )?(?:${SENTENCE}|${SENDER})?`;
/** What may stand in front of a firm that has written the bill, or above it. */
export const SELLER = anyOf`
  ^(?:(?:verk[aä]ufer|anbieter|lieferant|rechnungs(?:aus)?steller|vendeur|fournisseur|[eé]metteur|venditore|fornitore|seller)
  (?:verkauf[a-z]*(?: (?:und|&) vers[a-z]+)?|rechnung|ausgestellt) (?:von|durch)
  (?:vendu|[eé]mis)e?(?: et exp[eé]di[eé]e?)? par|venduto da|sold by) ?:? `;
/** Marketplaces name the seller so, and others whose account it is. */
export const SOLD_BY = anyOf`^(?:verkauft (?:von|durch)|vendu par|venduto da|sold by|konto-?inhaber(?:in)?|titulaire(?: du compte)?):? `;
