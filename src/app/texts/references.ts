// The reference catalog.

import type { Texts } from "../../core/base/i18n.ts";

/**
 * Pairs the German texts of the reference catalog, from template and selection to the reasons a
 * site is left out, with Albanian and French, in that order. The Albanian version of the sample
 * introduction keeps the German sentence and adds a note that it appears in German in the catalog,
 * so it is deliberately untranslated. Its {o} takes a place name and must remain in both
 * translations. "{n} Foto" and "{n} Fotos" share the Albanian "foto" but differ in French, which
 * is why both keys exist: 1 gives "1 photo" and 4 gives "4 photos".
 */
export default {
  "Fotos Ihrer fertigen Baustellen als Katalog – für neue Kunden, als PDF oder gedruckt.": [
    "Fotot e kantiereve tuaja të përfunduara si katalog – për klientë të rinj, si PDF ose të shtypura.",
    "Les photos de vos chantiers terminés en catalogue – pour de nouveaux clients, en PDF ou imprimé.",
  ],
  "Noch keine Referenzen": ["Ende nuk ka referenca", "Pas encore de références"],
  "Fügen Sie bei fertigen Baustellen Fotos hinzu und haken Sie das Einverständnis des Kunden an. Dann erscheinen sie hier.":
    [
      "Shtoni foto te kantieret e përfunduara dhe shënoni pëlqimin e klientit. Pastaj dalin këtu.",
      "Ajoutez des photos aux chantiers terminés et cochez l’accord du client. Ils apparaîtront ensuite ici.",
    ],
  Vorlage: ["Shablloni", "Modèle"],
  "Titelseite und eine Seite je Baustelle – die Referenzmappe für neue Kunden.": [
    "Faqja e titullit dhe një faqe për kantier – dosja e referencave për klientë të rinj.",
    "Page de titre et une page par chantier – le dossier de références pour de nouveaux clients.",
  ],
  "Zwei Arbeiten je Reihe – kurz und übersichtlich.": [
    "Dy punë për rresht – shkurt dhe qartë.",
    "Deux travaux par rangée – court et clair.",
  ],
  "Zwei Fotos nebeneinander je Baustelle.": [
    "Dy foto krah për krah për kantier.",
    "Deux photos côte à côte par chantier.",
  ],
  Auswahl: ["Zgjedhja", "Sélection"],
  "Keine Baustelle mit Einverständnis des Kunden.": [
    "Asnjë kantier me pëlqimin e klientit.",
    "Aucun chantier avec l’accord du client.",
  ],
  "z. B. Seit 2015 bauen und renovieren wir für Privatkunden und Firmen in {o} und Umgebung.": [
    "p.sh. Seit 2015 bauen und renovieren wir für Privatkunden und Firmen in {o} und Umgebung. (në gjermanisht – del në katalog)",
    "p. ex. Depuis 2015, nous construisons et rénovons pour des particuliers et des entreprises à {o} et environs.",
  ],
  "Im Katalog": ["Në katalog", "Dans le catalogue"],
  "Nicht im Katalog": ["Jo në katalog", "Pas dans le catalogue"],
  "Für diesen Zeitraum gibt es noch keine fertige Baustelle mit Fotos und Einverständnis.": [
    "Për këtë periudhë ende nuk ka kantier të përfunduar me foto dhe pëlqim.",
    "Pour cette période, il n’y a pas encore de chantier terminé avec photos et accord.",
  ],
  "ohne Vorher/Nachher": ["pa para/pas", "sans avant/après"],
  "ohne Einverständnis": ["pa pëlqim", "sans accord"],
  "ohne Fotos": ["pa foto", "sans photos"],
  "{n} Foto": ["{n} foto", "{n} photo"],
  "{n} Fotos": ["{n} foto", "{n} photos"],
  "Nichts zu zeigen.": ["Asgjë për të shfaqur.", "Rien à afficher."],
  "Der Katalog konnte nicht erstellt werden": [
    "Katalogu nuk u krijua",
    "Le catalogue n’a pas pu être créé",
  ],
} satisfies Texts;
