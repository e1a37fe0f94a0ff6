// Two questions at once.

import { cpuUsage } from "node:process";
import { expect, test } from "vitest";
import { ask, open, says } from "./firm.ts";

test("two questions at once have two answers", () => {
  open("de");
  // Both questions are asked singly first, and their answers are the yardstick for the joint one.
  // The arrow passes the question alone, where map would also hand over the place in the list.
  const [sum, owed] = ["Umsatz September", "Wer schuldet uns noch Geld?"].map((one) => ask(one));
  const both = ask("Wie viel Umsatz hatten wir im September und wer schuldet uns noch Geld?");
  expect(both?.say).toBe(sum?.say);
  // The second answer hangs in also and must equal the single one as a whole, whereas of the first
  // just the sentence is compared.
  expect(both?.also).toEqual(owed);
  const paid = ask("Wie hoch war der Umsatz im September und wie viel wurde bezahlt?");
  // Next to the turnover, "how much was paid" means money that came in, and September is taken
  // over from the first half.
  expect(paid?.also?.say).toBe(says("Zahlungen September"));
  const how = ask("Welche Rechnungen sind offen und wie schreibe ich einen Arbeitsbericht?");
  // An explanation of how something is done comes in text, not in say, and can follow an answer
  // made of figures.
  expect(how?.also?.text).toContain("unterschreibt auf dem Bildschirm");
  // Of two people, of two customers, and with what the second half leaves to the first
  const pairs: readonly (readonly [string, string, string])[] = [
    [
      "Stunden von Nadine und Luan im September",
      "Stunden Nadine September",
      "Stunden Luan September",
    ],
    ["Was schulden uns Faller und Brandner?", "Was schuldet Faller?", "Was schuldet Brandner?"],
    [
      "Offene Rechnungen von Faller und welche Angebote?",
      "Was schuldet Faller?",
      "Angebote Faller",
    ],
    [
      "Wann hat Tobias Urlaub und wann Nadine?",
      "Wann hat Tobias Urlaub?",
      "Wann hat Nadine Urlaub?",
    ],
    [
      "Wann muss der Transporter zum TÜV und wann der Pritschenwagen in die Wartung?",
      "Wann muss der Transporter zum TÜV?",
      "Wann muss der Pritschenwagen in die Wartung?",
    ],
    [
      "cilat fatura jon te papagume edhe kush mungon sot",
      "Welche Rechnungen sind offen?",
      "Wer fehlt heute?",
    ],
    [
      "sa makina i kemi edhe cilat duhen me shku ne servis",
      "Wie viele Fahrzeuge haben wir?",
      "Welche Fahrzeuge müssen in den Service?",
    ],
    ["sa borxh ka Faller edhe Brandner", "Was schuldet Faller?", "Was schuldet Brandner?"],
    // What both are about is named once, and so is the day.
    [
      "Wie viele Angebote haben wir dieses Jahr verschickt und wie viele wurden angenommen?",
      "Wie viele Angebote haben wir dieses Jahr verschickt?",
      "Wie viele Angebote wurden dieses Jahr angenommen?",
    ],
    [
      "Welche Rechnungen haben wir im September geschrieben und welche davon sind noch offen?",
      "Welche Rechnungen haben wir im September geschrieben?",
      "Welche Rechnungen vom September sind noch offen?",
    ],
    // A part of a sum are some of the invoices that it is made of.
    [
      "Was haben wir im August an Rechnungen geschrieben, und wie viel davon ist schon bezahlt?",
      "Rechnungen August",
      "Wie viele Rechnungen vom August sind bezahlt?",
    ],
    [
      "Rechnungen August, wie viel ist davon bezahlt?",
      "Rechnungen August",
      "Wie viele Rechnungen vom August sind bezahlt?",
    ],
    [
      "combien on a facturé en août et combien a déjà été payé là-dessus ?",
      "Rechnungen August",
      "Wie viele Rechnungen vom August sind bezahlt?",
    ],
    [
      "Welche Baustellen laufen und welche sind geplant?",
      "Welche Baustellen laufen?",
      "Welche Baustellen sind geplant?",
    ],
    [
      "sa oferta jane te hapura edhe cilat skadojne kete muaj",
      "Wie viele Angebote sind offen?",
      "Welche Angebote laufen diesen Monat ab?",
    ],
    [
      "Wer hat im September am meisten gearbeitet und wer am wenigsten?",
      "Wer hat im September am meisten gearbeitet?",
      "Wer hat im September am wenigsten gearbeitet?",
    ],
    [
      "Was haben wir im September für Diesel und Miete bezahlt?",
      "Was haben wir im September für Diesel bezahlt?",
      "Was haben wir im September für Miete bezahlt?",
    ],
    [
      "Was ist teurer, die Büroetage oder das Dachgeschoss?",
      "Was kostet die Büroetage?",
      "Was kostet das Dachgeschoss?",
    ],
    [
      "Haben wir im September mehr eingenommen als ausgegeben?",
      "Zahlungen September",
      "Was haben wir im September ausgegeben?",
    ],
    [
      "Wie viel Urlaub hat Luan noch und wann nimmt er ihn?",
      "Wie viel Urlaub hat Luan noch?",
      "Wann hat Luan Urlaub?",
    ],
    [
      "Wer ist am Freitag frei und wer am Montag?",
      "Wer ist am Freitag frei?",
      "Wer ist am Montag frei?",
    ],
    [
      "Welche Baustellen enden diese Woche und welche nächste?",
      "Welche Baustellen enden diese Woche?",
      "Welche Baustellen enden nächste Woche?",
    ],
    [
      "kush punon neser edhe kush eshte ne pushim",
      "Wer arbeitet morgen?",
      "Wer hat morgen Urlaub?",
    ],
    [
      "Was hat der Transporter dieses Jahr gekostet und was der Pritschenwagen?",
      "Was hat der Transporter dieses Jahr gekostet?",
      "Was hat der Pritschenwagen dieses Jahr gekostet?",
    ],
    [
      "Hat Luan letzte Woche mehr gearbeitet als Marek?",
      "Wie viel hat Luan letzte Woche gearbeitet?",
      "Wie viel hat Marek letzte Woche gearbeitet?",
    ],
    // Parted by a comma, or by "oder"
    [
      "quelles factures sont ouvertes, qui est en congé demain ?",
      "Welche Rechnungen sind offen?",
      "Wer hat morgen Urlaub?",
    ],
    [
      "Brauchen wir Arbeitskleidung, wer hat keine Sicherheitsschuhe?",
      "Wer braucht Arbeitskleidung?",
      "Wer hat keine Sicherheitsschuhe?",
    ],
    [
      "Welche Angebote sind offen oder muss ich jemanden mahnen?",
      "Welche Angebote sind offen?",
      "Muss ich jemanden mahnen?",
    ],
    // No sentence at all
    [
      "Zahlungen September, Ausgaben September",
      "Zahlungen September",
      "Was haben wir im September ausgegeben?",
    ],
    ["faturat e hapura, takimet neser", "Offene Rechnungen", "Termine morgen"],
    ["Wo ist Sven und was macht er morgen?", "Wo ist Sven?", "Was macht Sven morgen?"],
    [
      "sa pare kane hy ne shtator edhe sa kemi shpenzu",
      "Zahlungen September",
      "Was haben wir im September ausgegeben?",
    ],
  ];
  // Each entry holds the joint question and the two single ones that it must be equal to. The
  // single ones are German even where the joint one is Albanian or French, because the firm is
  // open in German and answers in that language.
  for (const [question, first, second] of pairs) {
    // Rows must agree in number and content, and also must hold everything that the second
    // question yields by itself. If the first has no rows when asked alone, the joint answer must
    // carry an empty list.
    expect(ask(question)).toMatchObject({ rows: ask(first)?.rows ?? [], also: ask(second) });
  }
  // The verb comes first, and what is left to pay is so now, whatever year the other half is about.
  for (const [question, second] of [
    [
      "Wie viele Stunden hat Luan im September gearbeitet und hat er gefehlt?",
      "Hat Luan im September gefehlt?",
    ],
    [
      "Was haben wir letztes Jahr an Steinbrenner verrechnet und ist noch etwas zu zahlen?",
      "Was schuldet Steinbrenner?",
    ],
    [
      "combien on a facturé à steinbrenner l'année dernière et il reste quoi à payer",
      "Was schuldet Steinbrenner?",
    ],
    [
      "Umsatz August und was davon ist noch offen?",
      "Welche Rechnungen vom August sind noch offen?",
    ],
    [
      "sa kemi faturu ne gusht edhe sa prej saj eshte pagu?",
      "Wie viele Rechnungen vom August sind bezahlt?",
    ],
  ] as const)
    expect(ask(question)?.also?.say).toBe(says(second));
  // Three questions give two answers here: sickness and holiday share the first, so the one about
  // the site is found directly in also, not one level deeper.
  const three = ask("Wer ist heute krank, wer hat Urlaub und wer ist auf der Büroetage?");
  // Who is away is told once.
  expect(three?.also?.say).toBe(says("Wer ist heute auf der Büroetage?"));
  // Further answers are chained, each in the also of the one before: the first customer at the
  // top, the second in also, the third in also.also. The last is checked, which proves that the
  // chain reaches that far.
  const debts = ask("Was schulden Faller, Seger und Brandner?");
  expect(debts?.also?.also?.say).toBe(says("Was schuldet Brandner?"));
  // It asks one thing.
  for (const question of [
    "Luan ist krank, wer kann für ihn einspringen?",
    "Wie viele Urlaubstage hat Luan genommen und wie viele sind übrig?",
    "Kann Luan nächste Woche auf der Büroetage arbeiten oder hat er da frei?",
    "a osht Tobiasi neser ne pune apo ne pushim",
  ])
    expect(ask(question)).not.toHaveProperty("also");
  // Who comes is asked of the same customer, and of the days on which the firm is there.
  const coming = ask(
    "Herr Faller hat angerufen und will wissen, wann wir bei ihm weitermachen und wer kommt, was kann ich ihm sagen?",
  );
  expect(coming?.say).toBe(says("Wann kommen wir zu Faller?"));
  // The pattern is tied to both ends, so the sentence consists of one date, one word and one name.
  // A second person or another day would not match.
  expect(coming?.also?.say).toMatch(/^13\.10\.2026 – \S+ Nadine Huber\.$/);
  // "Dort" takes the site from the first half. No day is named in either, so today is expected.
  expect(ask("Wie steht die Büroetage und wer arbeitet dort?")?.also?.say).toBe(
    says("Wer ist heute auf der Büroetage?"),
  );
  // Here it is the day that passes on: "morgen" stands in the first half alone and must hold for
  // the second as well.
  expect(ask("Was steht morgen an und wer arbeitet wo?")?.also?.say).toBe(
    says("Wer arbeitet morgen wo?"),
  );
  // A half that has no answer is quoted back in the reply, so the reader learns that it was left
  // out.
  expect(says("Wann muss der Transporter zum TÜV und wer fährt ihn hin?")).toContain(
    "„wer fährt ihn hin“",
  );
  // Who goes to the one that begins next
  expect(
    ask("Welche Baustelle fängt als nächstes an und wer ist dort eingeplant?")?.also?.say,
  ).toMatch(/^22\.10\.2026 – \S+ Sven Oertel\.$/);
  // The first sentence names the work, the second asks for both the time and the people. The
  // people come as the second answer, with the day on which the work begins.
  expect(
    ask("Ich muss Material für die Treppenhäuser holen, wann fangen wir an und mit wem?")?.also
      ?.say,
  ).toMatch(/^22\.10\.2026 – \S+ Sven Oertel\.$/);
  // Who was there is told by all hours.
  expect(ask("Wann war der Anstrich am Pumpwerk fertig und wer war dort?")?.also?.say).toBe(
    says("Wer war am Pumpwerk?"),
  );
  const worked = ask("sa ore ka punu Luani muajin e kaluar edhe a ka pasë naj ditë pushim?");
  // "Last month" must come to September, and the whole sentence is the one given when the month is
  // named.
  expect(worked?.say).toBe(says("Stunden Luan September"));
  // Person and month both stand in the first half. This checks that the month reached the second
  // answer, which would otherwise not mention Sep 2026.
  expect(worked?.also?.say).toContain("Sep 2026");
  // "Edhe" is "noch", too.
  expect(ask("sa fatura kemi edhe per me i pagu")).toEqual(ask("Was müssen wir noch zahlen?"));
  // How long, or how many were planned, is no question of its own.
  for (const question of [
    "Wer hat Urlaub und wie lange?",
    "Qui est en congé et pour combien de temps ?",
    "Kush është në pushim edhe sa gjatë?",
  ]) {
    const away = ask(question);
    // The row already gives the first and the last day, which tells how long it lasts. That is why
    // no second answer may follow.
    expect(away?.rows?.[0]?.sub).toContain("13.10.2026 – 16.10.2026");
    expect(away?.also).toBeUndefined();
  }
  const booked = ask(
    "Wie viele Stunden sind auf der Büroetage schon angefallen und wie viele waren geplant?",
  );
  // The joint question is answered by the one site that it names, whose number opens the sentence;
  // the planned hours do not become an answer of their own.
  expect(booked?.say).toMatch(/^BS-0012/);
  expect(booked?.also).toBeUndefined();
  // When an offer was sent, and what became of it, stand beside each other.
  for (const question of [
    "Wann ist das Angebot für Frau Seger rausgegangen und hat sie schon zugesagt?",
    "Quand est parti le devis de Mme Seger et est-ce qu'elle l'a accepté ?",
    "kur e kemi dërgu ofertën për Seger edhe a e ka pranu",
  ])
    expect(ask(question)).toMatchObject({
      say: expect.stringMatching(/Katrin Seger: 1 Angebot/),
      rows: [{ sub: expect.stringMatching(/^Angenommen · 05\.08\.2026/) }],
    });
  // The second half is about the first one's customer.
  expect(says("Was schuldet uns Steinbrenner und wann muss er zahlen?")).toBe(
    says("Was schuldet uns Steinbrenner?"),
  );
});

test("who is free is asked for the time of the first question", () => {
  open("de");
  // Asked once with the week spelled out, and then expected after each of the questions below,
  // which name the week just in their first sentence. Site and town must not be carried over, or
  // the list of free people would differ. The question is compared along with the answer so that a
  // failure shows which one it was.
  const free = says("Wer ist nächste Woche frei?");
  for (const question of [
    "Wer ist nächste Woche auf der Büroetage? Wer ist noch frei?",
    "Muss nächste Woche jemand auf die Büroetage? Wer ist noch frei?",
    "Haben wir nächste Woche Termine in Lahr? Wer ist da noch nicht eingeplant?",
    "Kush është javën tjetër në Büroetage? Kush është i lirë?",
  ])
    expect([question, ask(question)?.also?.say]).toEqual([question, free]);
  // The week is kept while the place is replaced: the second half names its own town, and that one
  // counts.
  expect(ask("Wer ist diese Woche in Lahr und wer in Offenburg?")?.also?.say).toBe(
    says("Wer ist diese Woche in Offenburg?"),
  );
});

// The pasted texts repeat what divides or could be read in several ways: question marks, commas,
// joining words, groups of digits and ranges. The time limit of 60 seconds holds for all of them
// together, the limit on computing time for each one.
test("no text that somebody pastes holds up the program", () => {
  open("de");
  for (const pasted of [
    "Umsatz? ".repeat(200),
    "welche Rechnungen sind offen, ".repeat(100),
    "Sa fatura kemi te hapura edhe kush punon neser, a osht Luani ne pushim? ".repeat(200),
    "079 123 45 67 ".repeat(35),
    "10-12 ".repeat(80),
    "2026 ".repeat(100),
  ]) {
    // Measured anew for every text. cpuUsage counts the computing time of this process in
    // microseconds, so the bound of 15,000,000 means 15 seconds, and time spent waiting for other
    // programs isn't included.
    const start = cpuUsage();
    // Even such a text needs a reply: no answer at all, or one with an empty sentence, fails here.
    expect(ask(pasted)?.say).toBeTruthy();
    // It takes a second or two, on a busy computer more.
    expect(cpuUsage(start).user).toBeLessThan(15_000_000);
  }
}, 60_000);
