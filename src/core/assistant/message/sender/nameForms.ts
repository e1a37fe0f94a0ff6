// What names of people and companies are made of, and what also begins with capitals where a name may stand.

import { STOP } from "../../words/content.ts";
import { TALK } from "../../words/lexicon.ts";
import { norm, oneOf } from "../../words/text.ts";
import type { Contact } from "./contact.ts";

export type Person = Pick<Contact, "salutation" | "firstName" | "lastName">;

export const LEGAL_FORM =
  "(?:g?G[Mm][Bb]H|gmbh|mbH|AG|KG|eG|GbR|OHG|UG|SE|PartG(?: ?mbB)?|mbB|e\\. ?[VK]\\.?|e\\. ?K(?:fr|fm)\\.?|Ltd\\.?|LLC|SA|SASU?|S[Aàa][Rr][Ll]|EURL|SNC|SCOP|SELARL|[Ss][Hh]\\.?[Pp]\\.?[Kk]\\.?)";

/** "SARL Martin", "Firma Keller" */
export const FORM_FIRST =
  "(?:S[Aàa][Rr][Ll]|SASU?|EURL|SCI|SNC|Sh\\.?p\\.?k\\.?|[Ff]irma|Fa\\.|[Ss]oci[ée]t[ée]|[Ee]ntreprise|Ets\\.?|[Kk]ompania)";
/** "Kompania Alfa Konsult", also in small letters: what it is, not how it is called */
export const A_FIRM = "(?:firma|kompania|soci[ée]t[ée]|entreprise)";
/** "Danke schön", "merci beaucoup", "flm shum" */
export const MORE_THANKS =
  "(?:sch[öo]n(?: ?mal)?|sehr|vielmals?|vi[ul]ma[ul]|noch ?mals?|im voraus|beaucoup|bien|d['’]avance|shum[ëe]?)";

/** "Danke", "vielen lieben dank", "merci beaucoup", "flm shum", "mfg" */
export const CLOSED = `(?<!\\p{L})${oneOf(`
  (?:(?:[Vv]iele[nr]?|[Bb]esten|[Hh]erzlichen|[Ll]ieben) )*[Dd]ank, [Dd]anke, [Mm]erci, [Ff]aleminderit, [Ff]lm, [LlVv][Gg], [Mm][Ff][Gg],
  (?:(?:[Mm]it|[Vv]iele|[Ll]iebe|[Bb]este|[Ss]ch[öo]ne|[Ff]reundliche|[Hh]erzliche)[nr]? )*[Gg]r[uü](?:ss|ß)(?:en?)?,
  [Mm]e (?:t[ëe] mira|respekt), (?:[Bb]ien )?[Cc]ordialement, [Cc]dl?t, [ÀàAa] bient[ôo]t, [Bb]onne (?:journée|soirée), [Ss]ch[öo]ne[nr]? (?:[Tt]ag|[Aa]bend)`)}(?: ${MORE_THANKS})*,? `;

/** "Lagjja Dardania", "quartier des Halles": where somebody lives */
export const QUARTER = "(?:n[ëe] )?(?:lagj\\p{L}*|quartier|stadtteil|ortsteil)(?: \\p{L}+){1,3}";

/** What somebody is, beside or below his name */
export const JOBS = `
  assisten[zt]\\p{L}*, gesch[äa]ftsf?\\p{L}*, \\p{L}*leit(?:er|erin|ung), direktor, directeur, directrice, gérante?,
  archite[ck]t(?:e|in)?, hauswart\\p{L}*, hausmeister\\p{L}*, inhaber\\p{L}*, eigent[üu]mer\\p{L}*, \\p{L}*mieter(?:in)?,
  nachbar\\p{L}*, \\p{L}*(?:management|manager|manager?in|verwalter|verwalterin), einkauf, vertrieb, buchhaltung, bewirtschaft\\p{L}*, comptab\\p{L}+,
  secr[ée]tai?r\\p{L}+, pr[ée]sident\\p{L}*, propri[ée]taire, responsable, drejt\\p{L}+, menaxh\\p{L}+, p[ëe]rfaq[ëe]sues\\p{L}*, vertreter(?:in)?, repr[ée]sentante?, pronar\\p{L}*, sekretar\\p{L}*`;

export const isTalk = (word: string) =>
  [TALK, STOP].some((known) => known.has(norm(word))) || NO_NAME.test(word);

/** What shops, offices and houses of several owners are called, which have no legal form */
export const KINDS = oneOf(`
  (?:\\p{L}+-)?\\p{L}*(?:verwaltung|b[üu]ro|praxis|kanzlei|handlung|werkstatt|gemeinde|gemeinschaft|genossenschaft|verein|stiftung|schule|apotheke|drogerie|salon|studio|laden|erei|erie|werke),
  \\p{L}+(?:markt|center|handel|agentur|arzt|anwalt|berater|beratung|betrieb|-service|technik|ausstatter), (?:metall|holz|garten|stahl|ofen|maschinen|messe|wohn)bau, (?:land|bau)maschinen,
  weingut, s[äa]gewerk, spedition, elektro, sanit[äa]r, physiotherapie, pflegedienst, taxi, tankstelle, campingplatz, kosmetik, bestattungen, friseur, getr[äa]nke, fahrrad, zweirad, reifen, computer, kiosk, fitness,
  (?:alters|senioren|pflege|wohn|kinder|tier)heim, ems, (?:schuh|auto|mode|gast|m[öo]bel|kauf|sanit[äa]ts|musik|pfarr)haus, gasthof, blumen, optik, (?:eis)?caf[ée], kafe\\p{L}*, restaurant, ristorante, trattoria, gelateria, (?:pizz|ost)eria, imbiss,
  restorant\\p{L}*, hotel, h[ôo]tel, pension, bistrot?, garage, coiff\\p{L}+, kita, kindergarten, hv, (?:st)?weg, immo\\p{L}*, treuhand,
  ppe, r[ée]gie, g[ée]rances?, cabinet, boutique, butiku?, atelier, agence, bureau, copropri[ée]t[ée], syndic, fiduciaire, [ée]tude, pharmacie,
  camping, (?:bauern|ferien|pferde|reiter|bio|wein)?hof, stadt, ville, feuerwehr, (?:kirchen|schul)pflege, pfarramt, pfarrei, paroisse, tsv, tus, fsv, vfl, vfb, djk, sv, fc, kf, association, fondation, [ée]cole, cr[èe]che, mairie, commune, sci, dyqani?, shkolla, farmaci\\p{L}*, hoteli, barnatore, furra, ordinanca, klinika, autosallon, salloni, market, bashkia,
  auto-[ée]cole, librairie, fleuriste, fleurs, opticien, tabac, clinique, institut, transports, avocats?, notaires?, avokat\\p{L}*`);

export const SALUTATIONS: Readonly<Record<string, string>> = {
  Herr: "Herr",
  Herrn: "Herr",
  "M. et Mme": "Familie",
  "Mr et Mme": "Familie",
  "Monsieur et Madame": "Familie",
  "Madame et Monsieur": "Familie",
  "Herr und Frau": "Familie",
  "Herrn und Frau": "Familie",
  "Frau und Herr": "Familie",
  "Frau und Herrn": "Familie",
  "Zoti dhe zonja": "Familie",
  "Zotin dhe zonjën": "Familie",
  "M.": "Herr",
  "Mr.": "Herr",
  Mr: "Herr",
  Monsieur: "Herr",
  "Hr.": "Herr",
  Hr: "Herr",
  Zoti: "Herr",
  Zotin: "Herr",
  "z.": "Herr",
  Frau: "Frau",
  "Mme.": "Frau",
  Mme: "Frau",
  Madame: "Frau",
  Zonja: "Frau",
  Zonjën: "Frau",
  Zonjen: "Frau",
  "Znj.": "Frau",
  Familie: "Familie",
  "Fam.": "Familie",
  Fam: "Familie",
  Famille: "Familie",
  Familja: "Familie",
  Familjen: "Familie",
};
/** "Olaf Brinkmann Tel 0172 334" */
export const PERSON =
  "(?!(?:Tel|Telefon|Natel|Handy|Mobile?)(?!\\p{L}))\\p{Lu}(?:\\p{Ll}|['’]\\p{L})[\\p{L}'’-]*";
/** "Urs von Arx", "Jan van der Berg" */
export const NOBLE = "(?:(?:von|van|zu|de|di|da|dos|das|del|della)[ ](?:(?:der|den|la)[ ])?)";
/** Families called so, where "von" may also tell whence somebody is */
const VON =
  "Allmen|Arx|Aesch|Ballmoos|Bergen|Burg|Büren|Däniken|Euw|Felten|Flüe|Grünigen|Gunten|Känel|Matt|Moos|Niederhäusern|Rohr|Rotz|Siebenthal|Wartburg|Wyl";
/** They don't also tell where somebody is from: "Anna da Silva", "Urs von Arx". */
export const FOREIGN = `(?:(?:van|da|dos|del|della)[ ](?:(?:der|den)[ ])?|von[ ](?=(?:${VON})(?!\\p{L})))`;
/** "Vincent Le Goff", "Sandra Dos Santos" */
export const BEGINS = "(?:Le|La|De|Du|Di|Da|Das|Dos|Dal|Dalla|Del|Della|Van|Von|El)[ ]";
export const NAME = `(?:\\p{Lu}\\.[ -]?){0,2}${NOBLE}?${PERSON}(?:[ ]${NOBLE}?${PERSON}){0,2}`;
export const DEGREE = "(?:Prof|Dr|Ing|Mag|med|dent|vet|iur|phil|Dipl|Ark|Arch)\\.";
export const DEGREES = `(?:${DEGREE}(?:-Ing\\.)?[ ]+|Dr[ ]|ETH[ ]|FH[ ])*`;
/** "Monsieur", in speech also "monsieur"; "Herr und Frau" before "Herr" */
export const TITLES = Object.keys(SALUTATIONS)
  .sort((a, b) => b.length - a.length)
  .map((title) => title.replaceAll(".", "\\."))
  .map((title) =>
    /^\p{L}{4,}$/u.test(title) ? `[${title[0]}${title[0]?.toLowerCase()}]${title.slice(1)}` : title,
  )
  .join("|");
export const TITLED = new RegExp(`(?<!\\p{L})((?:${TITLES})[ ]+${DEGREES}${NAME})`, "gu");
export const isPerson = (text: string) =>
  text.search(TITLED) === 0 || nameAt(SIGNED, text)?.includes(" ") === true;

/** "Marie und Jonas Feldmann", "Franziska Ott & Paul Neumann" */
export const COUPLE = `(?:${PERSON}[ ](?:${PERSON}[ ])?(?:und|u|&|et|e?dhe|e)[ ])?`;
export const FROM_TOWN = "(?:aus|us|nga|prej|de|à)[ ]\\p{Lu}";
/** Also "Nadia B." and "Frau Signer" */
export const SIGNED = new RegExp(
  `^(?:[ip]\\. ?[AVop]\\. ?|(?:Ihre?|Eure?|Euer|Deine?|Votre|Ton|Ta) )?((?:(?:${TITLES})[ ]+)?${DEGREES}${COUPLE}${NAME}(?:[ ]\\p{Lu}\\.)?)[ ]*(?=$|[,;·|(+]|0\\d|\\d{4,5} \\p{Lu}|Tel|${FROM_TOWN})`,
  "u",
);

export const ROLES = oneOf(
  `${JOBS}, archite[ck]t\\p{L}*, sekretariat, abteilung, liegenschaften, \\p{L}*amt`,
);

/** "Vertreter der Eigentümer", "përfaqësues i banorëve" */
export const ROLE_OF = `${ROLES}(?: (?:de[rs]|du|de la|i|e) \\p{L}+)?`;

/** "Hier ist die Abrechnung von letzter Woche" */
export const PAPER = new RegExp(
  `^${oneOf(`
    \\p{L}*(?:rechnung|stellung|listen?|pl[aä]ne?|[üu]bersicht|anfrage|auftrag|angebot|offerte|bericht|skizze|rapport|zettel|riss|fotos?|bild|bilder|video|adresse|nummer),
    factures?, commandes?, photos?, relev[ée], devis, adresse, fatur[ëae]n?, porosi[aë]?, list[aë], ofert[aë]`)}(?!\\p{L})`,
  "iu",
);

/** What also begins with capitals where a name may stand: "Beste Grüsse", "Vielen Dank". */
export const NO_NAME = new RegExp(
  `(?<!\\p{L})(?:${KINDS}|${ROLES}|${oneOf(`
    gr[üu]e?(?:ss|ß)(?:e|en|li)?, dank, danke, merci, dir, euch, ihnen, tag, morgen, abend, adres\\p{L}*, woche, wochenende, feierabend, keine?,
    bitte, farbe, couleur, kompani\\p{L}*, firma, postfach, fshati, lagj?j?[ae], (?:industrie|gewerbe)gebiet, s[àa]rl, gmbh, ag, sasu?, eurl, snc, kg, bon, bonne, joyeu\\p{L}+, frohe[ns]?, schöne[ns]?, g[ëe]zuar, journée, soirée, salutations, telefon, tel,
    abbruch, (?:de)?montage, (?:aus|ein|rück)bau, entsorgung, lieferung, d[ée]pose, d[ée]molition, livraison, montim, demolim,
    faleminderit, beaucoup, bien, schön, sehr, vielmals?, vilmal, shum[ëe]?, avance, voraus`)})(?!\\p{L})`,
  "iu",
);

/** "Im Treppenhaus", "Flur West" */
const NO_BEGINNING =
  /^(?:Die|Der|Das|Ihre?|I[mn]|A[mn]|Auf|Beim?|Für|Le|La|Les|Votre|Dans|Au|Flur|Gang|Küche|Bad|Eingang|Cage|Cuisine|Salon|Chambre|Entrée|Hall) /;

export function nameAt(form: RegExp, text: string): string | undefined {
  const name = form.exec(text)?.[1];
  return name && !NO_NAME.test(name) && !NO_BEGINNING.test(name) ? name : undefined;
}

export const GERMAN = /(?<!\p{L})(?:gr[uü](?:ss|ß)e?|danke?|bitte|und|wir|ich)(?!\p{L})/iu;
