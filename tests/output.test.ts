// Documents on their way out of the real program: into the firm folder, by mail, on paper, into the yearly archive.

import { execFileSync } from "node:child_process";
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  watch,
  writeFileSync,
} from "node:fs";
import { join } from "node:path";
import { afterAll, afterEach, beforeAll, beforeEach, expect, onTestFinished, test } from "vitest";
import { startCloud } from "../cloud/index.ts";
import type { Sealed } from "../cloud/state.ts";
import { type Habits, openMailServer } from "../desktop/testing/smtp.ts";
import { archiveFaults } from "../scripts/pdfArchive.ts";
import { attachmentNames, savePdf, words } from "../scripts/pdfTools.ts";
import type { FirmData } from "../src/core/data/firm.ts";
import type { Doc } from "../src/core/documents/doc.ts";
import { customer, firm, invoice, item, offer } from "../src/core/documents/fixtures.ts";
import { openMailbox, TRUST, useMail } from "./mail.ts";
import { type Kx, launch, openPage, PATIENCE, setUpFirm, signIn, topDialog } from "./page.ts";
import { type Program, startProgram } from "./program.ts";
import { EVIL } from "./screen.ts";

/**
 * The type describes what the bundle puts into the page. KX exists only there, so it can be used
 * only inside functions handed to `page.evaluate`. `typeof import` brings in types alone and loads
 * none of these modules into the test process.
 */
declare const KX: Kx & {
  native: typeof import("../src/app/sales/native.ts");
  out: typeof import("../src/app/sales/delivery/index.ts");
  mail: typeof import("../src/app/mail/index.ts");
  gobd: typeof import("../src/app/sales/archive.ts");
  docs: typeof import("../src/app/sales/documents/index.ts");
  views: {
    customers: typeof import("../src/app/sales/customers/index.tsx");
    dashboard: typeof import("../src/app/overview/index.tsx");
  };
};

/**
 * Not a constant, because two tests quit the program and start another on the same home folder.
 * The helpers below read this variable at each call. A `page` that a test took out earlier still
 * belongs to the program that has ended.
 */
let program: Program;

useMail();
beforeAll(async () => {
  program = await startProgram({ env: TRUST });
  await program.page.setViewportSize({ width: 1460, height: 940 });
  await setUpFirm(program.page);
});
// When the start in `beforeAll` fails there is no program yet. The `?.` keeps a second error from
// covering the first one.
afterAll(() => program?.close());

/** A complete German firm with these documents and nothing else. */
function fill(...docs: Doc[]): Promise<void> {
  // `Object.assign` replaces settings, documents and the file list as wholes, so what a test
  // changed in them ends with the next call. The objects cross into the page as copies: changing
  // them here afterwards has no effect there. `void` keeps `evaluate` from sending the whole firm
  // back.
  const data: Partial<FirmData> = { settings: firm(), docs, files: {} };
  return program.page.evaluate((data) => void Object.assign(KX.S.data ?? {}, data), data);
}

// The file list is emptied here and the folders are deleted after each test. Both must go
// together, or the list would name PDFs that no longer exist.
beforeEach(() => fill());
afterEach(() => {
  for (const folder of ["Rechnungen", "Angebote", "Export"]) {
    // Many tests never write to one or more of these folders, and `force` lets a missing one pass.
    rmSync(join(program.firmFolder, folder), { recursive: true, force: true });
  }
});

/** The firm sends through a server of the test's own. */
async function connectMail(habits?: Habits) {
  // Call this inside a running test, since `onTestFinished` needs one, and after `fill`: the
  // account is merged into `settings.mail`, and `fill` replaces the settings. For the same reason
  // the next test starts without this account.
  const { server, account } = await openMailbox(habits);
  onTestFinished(server.close);
  await program.page.evaluate((account) => {
    Object.assign(KX.S.data?.settings.mail ?? {}, account);
  }, account);
  return server;
}

/**
 * A folder that doesn't exist yet counts as empty, so polls may begin before the first file is
 * written. The names are sorted because the file system promises no order.
 */
const inFolder = (folder: string) => {
  const path = join(program.firmFolder, folder);
  return existsSync(path) ? readdirSync(path).sort() : [];
};
/**
 * The path is relative to the firm folder. Joining the words by single spaces lets a test look for
 * a phrase without knowing how the PDF splits its lines.
 */
const pdfWords = (path: string) => words(join(program.firmFolder, path), "poppler").join(" ");

test("each numbered document is one PDF in the folder, as it was changed last", async () => {
  await fill(invoice(), offer(), invoice({ number: "", status: "entwurf" }));
  const { page } = program;
  const files = await page.evaluate(async () => {
    const [doc, quote, draft] = KX.S.data?.docs ?? [];
    if (!doc || !quote || !draft) throw new Error("no documents");
    await KX.native.saveDoc(doc);
    await KX.native.saveDoc(quote, "ab");
    await KX.native.saveDoc(draft);
    // Its next version is wanted while the pictures of this one are still on their way.
    let isSlow = true;
    // Only the first call of `pdfMap` takes 200 ms. The flag is cleared before the wait, so a
    // second call made during it returns at once and could overtake the first.
    KX.out.setPictures({
      async pdfMap() {
        const ms = isSlow ? 200 : 0;
        isSlow = false;
        await new Promise((resolve) => setTimeout(resolve, ms));
        return {};
      },
      svgMap: () => ({}),
      annexPages: async () => ({ pages: [], images: {}, srcs: {} }),
      appended: () => [],
    });
    // Deliberately not awaited. At 50 ms the document is changed, while this writing still waits
    // for its pictures until 200 ms. A slow early version that finished last would put the old
    // name or subject back into the folder.
    const earlier = KX.native.saveDoc(doc);
    await new Promise((resolve) => setTimeout(resolve, 50));
    Object.assign(doc.cust ?? {}, { lastName: "Äpfel / Co" });
    doc.subject = "Zaun am Bach";
    // The last call hands over a copy with another subject, yet the PDF is expected to say "Zaun
    // am Bach". What counts is the document in the firm's data, not the object that was passed.
    await Promise.all([earlier, KX.native.saveDoc({ ...doc, subject: "an old copy" })]);
    return { ...KX.S.data?.files };
  });
  // The slash in "Äpfel / Co" can't stand in a file name, so it becomes one underscore together
  // with the spaces around it. The file saved earlier under "Baum" has to be gone, as the folder
  // may hold this name alone.
  const name = "Rechnung_RE-2026-0042_Miriam_Äpfel_Co.pdf";
  // Three documents were saved, but the list has one entry. The offer saved as "ab" gets its PDF
  // without being listed, and the draft without a number gets neither a file nor an entry.
  expect(Object.values(files)).toEqual([`Rechnungen/2026/${name}`]);
  expect(inFolder("Rechnungen/2026")).toEqual([name]);
  expect(inFolder("Angebote/2026")).toEqual(["Auftragsbestaetigung_AN-2026-0017_Miriam_Baum.pdf"]);
  expect(pdfWords(`Rechnungen/2026/${name}`)).toContain("Zaun am Bach");

  // Another computer gave its number to an invoice, too. When that one gets its own, the file is the first one's again.
  await page.evaluate(
    async (twin) => {
      // The twin has the same number and customer name, so both invoices claim the same file name.
      // `Object.assign` changes the twin in place, which means the document in the data has its
      // new number before the second saving.
      KX.S.data?.docs.push(twin);
      await KX.native.saveDoc(twin);
      await KX.native.saveDoc(Object.assign(twin, { number: "RE-2026-0043" }));
    },
    invoice({ id: "twin", subject: "Carport", cust: customer({ lastName: "Äpfel / Co" }) }),
  );
  // `replace` changes the first "42" only, which turns RE-2026-0042 into RE-2026-0043. Polling is
  // needed because the first invoice's file comes back without a call that this test could await.
  await expect.poll(() => inFolder("Rechnungen/2026")).toEqual([name, name.replace("42", "43")]);
  await expect.poll(() => pdfWords(`Rechnungen/2026/${name}`)).toContain("Zaun am Bach");
  // The twin is taken out of the data before its file is removed, while the first invoice below is
  // still listed when its file goes. Both ways must leave neither a PDF nor an entry behind.
  await page.evaluate(() => KX.native.removeDoc(KX.S.data?.docs.pop() as Doc));

  await page.evaluate(() => KX.native.removeDoc(KX.S.data?.docs[0] as Doc));
  expect(inFolder("Rechnungen/2026")).toEqual([]);
  expect(await page.evaluate(() => KX.S.data?.files)).toEqual({});
});

test("an offer that is signed online bears the signature in the folder, too", async () => {
  const cloud = await startCloud();
  onTestFinished(cloud.close);
  await fill(offer());
  const { page } = program;
  // This plays both sides. The firm shares the offer, then the customer's answer is encrypted with
  // the key kept at the document, along with the hash stored beside it.
  const answer = await page.evaluate(async (address) => {
    await KX.cloud.connect(address, "a@example.org", "ganz-geheim-7", true);
    const [doc] = KX.S.data?.docs ?? [];
    if (doc) await KX.share.send(doc);
    const { key = "", hash } = doc?.online ?? {};
    // The key is written in the URL-safe alphabet, but `atob` knows only the standard one, so "-"
    // and "_" are turned back into "+" and "/". Missing padding at the end is no problem for
    // `atob`.
    const text = atob(key.replaceAll("-", "+").replaceAll("_", "/"));
    const bytes = Uint8Array.from(text, (sign) => sign.charCodeAt(0));
    const secret = await crypto.subtle.importKey("raw", bytes, "AES-GCM", false, ["encrypt"]);
    return KX.sec.encrypt(secret, { name: "Eva Quellmalz", hash });
  }, cloud.address);
  // The answer is put straight into the server's memory, so no customer page has to be opened.
  // There is one share, because one offer was sent.
  for (const share of cloud.state.shares.values()) {
    share.answer = { kind: "accept", at: Date.now(), data: answer as Sealed };
  }
  // `sync` fetches the answer. The program then disconnects, since it goes on to the next tests
  // while this cloud is closed at the end of this one.
  await page.evaluate(async () => {
    await KX.share.sync();
    await KX.cloud.disconnect();
  });
  // Folder and PDFs are read anew at each poll, as the file is replaced some time after the sync.
  // Comparing with a list of one also demands that no second version of the offer lies beside it.
  const signed = () => inFolder("Angebote/2026").map((name) => pdfWords(`Angebote/2026/${name}`));
  await expect.poll(signed).toEqual([expect.stringContaining("Eva Quellmalz")]);
});

test("a click on PDF saves the document and writes its file once, as the customer gets it", async () => {
  const draft = invoice({ status: "entwurf", cust: customer({ id: "baum" }), customerId: "baum" });
  await fill(draft);
  const { page, firmFolder } = program;
  const folder = join(firmFolder, "Rechnungen/2026");
  // `watch` throws for a folder that doesn't exist, so it is made before the program would do so
  // itself.
  mkdirSync(folder, { recursive: true });
  let writes = 0;
  // A "rename" event tells that a name appeared or vanished. Changes within a file and names
  // without the ending .pdf are not counted, so one completed writing counts as one.
  const watcher = watch(folder, (event, name) => {
    if (event === "rename" && name?.endsWith(".pdf")) writes++;
  });
  onTestFinished(() => watcher.close());
  await page.evaluate((id) => KX.app.go(`/dokument/${id}`), draft.id);
  await page.locator("#doc-subject").fill("Zaun am Bach");
  await page.getByRole("button", { name: "PDF", exact: true }).click();
  await page.getByRole("button", { name: "Ja, versendet" }).click();
  await page.getByText("Status: Offen").waitFor();
  // Asks for the file once more and gets its path relative to the firm folder. This comes before
  // the count is checked, so a needless second writing of the unchanged document would show there.
  const path = await page.evaluate(() => KX.native.saveDoc(KX.S.data?.docs[0] as Doc));
  expect(pdfWords(path ?? "")).toContain("Zaun am Bach");
  expect(attachmentNames(join(firmFolder, path ?? ""))).toEqual(["factur-x.xml"]);
  expect(writes).toBe(1);
  // Leaves the document's page, so that the next `fill` doesn't exchange the data beneath an open
  // form.
  await page.evaluate(() => KX.app.go("/uebersicht"));
});

test("a customer's new name reaches his drafts in the folder, and nothing that was sent", async () => {
  const cust = customer({ id: "baum" });
  const docs = ["entwurf", "offen"] as const;
  await fill(
    ...docs.map((status) => invoice({ number: `RE-${status}`, status, customerId: "baum", cust })),
  );
  const { page } = program;
  await page.evaluate((cust) => {
    // `fill` doesn't touch the customers, so this one is added by hand. It shares its id with the
    // `customerId` of both invoices, and that links them to the name changed in the dialog.
    Object.assign(KX.S.data ?? {}, { customers: [cust] });
    KX.S.data?.docs.forEach(KX.native.autoSave);
    KX.views.customers.edit(cust);
  }, cust);
  // Both PDFs must exist under the old name before it is changed. Otherwise the draft might be
  // written for the first time with the new name, and no renaming would have been tested.
  await expect.poll(() => inFolder("Rechnungen/2026")).toHaveLength(2);
  await page.locator(".dialog [name=lastName]").fill("Baum-Ott");
  await page.getByRole("button", { name: "Speichern" }).click();
  await expect
    .poll(() => inFolder("Rechnungen/2026"))
    .toEqual(["Rechnung_RE-entwurf_Miriam_Baum-Ott.pdf", "Rechnung_RE-offen_Miriam_Baum.pdf"]);
});

test("a PDF that can't be written is told, and the others are written", async () => {
  await fill(invoice({ date: "2024-02-01" }), invoice({ number: "RE-2", date: "2025-02-01" }));
  mkdirSync(join(program.firmFolder, "Rechnungen"), { recursive: true });
  // A plain file stands where the year's folder belongs, so no PDF can be written below it. The
  // invoice of 2025 has a folder of its own and is not affected.
  writeFileSync(join(program.firmFolder, "Rechnungen", "2024"), "not a folder");
  const { page } = program;
  const failure = await page.evaluate(async () => {
    // This attempt runs in the background and has no caller to tell, so its failure must appear as
    // the message awaited at the end. `regenerateAll` reports to its caller instead: it rejects,
    // but only after it has tried every document.
    KX.native.autoSave(KX.S.data?.docs[0] as Doc);
    const steps: string[] = [];
    const failed = await KX.native
      .regenerateAll((done, total) => steps.push(`${done}/${total}`))
      .catch((error: Error) => error.message);
    return [steps.join(" "), failed];
  });
  // Progress counts attempts, not successes. The first document fails and the count still goes on
  // to 2/2, while the error speaks of one file.
  expect(failure).toEqual([
    "0/2 1/2 2/2",
    expect.stringMatching(/^1 PDF-Datei konnte nicht geschrieben werden: /),
  ]);
  expect(inFolder("Rechnungen/2025")).toHaveLength(1);
  await page.getByText("PDF konnte nicht im Ordner gespeichert werden").waitFor();
});

test("an invoice is sent through the firm's own account; a refused one stays in the dialog", async () => {
  // The server is handed this object itself, so changing RCPT further down changes the answers of
  // the running server, and the same dialog can first be refused and then succeed.
  const answers: Record<string, string> = { RCPT: "550 unknown" };
  await fill(invoice({ status: "entwurf", cust: customer({ email: "miriam@example.com" }) }));
  const server = await connectMail({ answers });
  const { page } = program;
  // Not awaited yet, because the promise settles only when the dialog is finished. It gives the
  // address after sending and `false` when the dialog is closed; without an account of its own the
  // firm gets `undefined`.
  const sent = page.evaluate(() => KX.out.email(KX.S.data?.docs[0] as Doc));
  const send = topDialog(page).getByRole("button", { name: "Senden" });
  await page.getByLabel("Kopie (Cc)").fill("nobody");
  await send.click();
  await page.getByText("Bitte gültige E-Mail-Adressen angeben.").waitFor();
  // The wrong copy address is found before any connection is used: the server has not received a
  // single command.
  expect(server.commands).toEqual([]);

  // The cursor is where the mistake is.
  await page.keyboard.press("Control+A");
  await page.keyboard.press("Delete");
  await page.getByLabel("Betreff").fill("Ihre Rechnung");
  await send.click();
  await page.getByText("Senden fehlgeschlagen: RCPT: 550 unknown").waitFor();
  expect(await page.getByLabel("Betreff").inputValue()).toBe("Ihre Rechnung");
  answers.RCPT = "250 ok";
  await send.click();
  expect(await sent).toBe("miriam@example.com");
  await page.getByText("E-Mail an miriam@example.com gesendet.").waitFor();

  const [letter = ""] = server.letters;
  // The letter is cut at its MIME boundaries: index 0 holds the main headers, 1 the text and 2 the
  // PDF. Within a part the first empty line separates headers from content, so `[1]` is the base64
  // text.
  const parts = letter.split(/--pelmor-\w+/).map((part) => part.split("\r\n\r\n"));
  const content = (index: number) => Buffer.from(parts[index]?.[1] ?? "", "base64");
  expect(letter).toContain("\r\nSubject: Ihre Rechnung\r\n");
  expect(content(1).toString()).toMatch(
    /^Sehr geehrte Frau Baum,\r\n\r\nanbei .* über 595,00 € als/,
  );
  const [name = ""] = inFolder("Rechnungen/2026");
  const path = join(program.firmFolder, "Rechnungen/2026", name);
  // Compared byte by byte, so the customer and the folder have the very same file, not merely two
  // PDFs that look alike.
  expect(content(2).equals(readFileSync(path))).toBe(true);
  // The firm marks it as sent only afterwards, but the customer has the invoice with its data.
  expect(attachmentNames(path)).toEqual(["factur-x.xml"]);

  // `email` alone doesn't change the status, so the invoice is still a draft. When the second
  // dialog is given up, its file must become that of a draft again, without the embedded data.
  const closed = page.evaluate(() => KX.out.email(KX.S.data?.docs[0] as Doc));
  await send.waitFor();
  await page.keyboard.press("Escape");
  expect(await closed).toBe(false);
  await expect.poll(() => attachmentNames(path)).toEqual([]);
});

test("an invoice that the program has sent is marked as sent and stays, also when that is taken back", async () => {
  await fill(invoice({ status: "entwurf", cust: customer({ email: "miriam@example.com" }) }));
  await connectMail();
  const { page } = program;
  // `output` also takes care of the status, which `email` alone does not. `void` lets `evaluate`
  // return at once; awaiting the promise would block the test before it could press "Senden".
  await page.evaluate(() => void KX.docs.output(KX.S.data?.docs[0] as Doc, "email"));
  await topDialog(page).getByRole("button", { name: "Senden" }).click();
  await page.getByText("Rechnung RE-2026-0042 ist als „versendet“ markiert.").waitFor();
  const status = () => page.evaluate(() => KX.S.data?.docs[0]?.status);
  expect(await status()).toBe("offen");
  expect(await page.evaluate(() => KX.S.data?.docs[0]?.payText)).toContain("Bitte überweisen");
  await page.evaluate(() => KX.session.flush());
  await page.getByRole("button", { name: "Zurücknehmen" }).click();
  expect(await status()).toBe("entwurf");
  // The status is "entwurf" again by now, so it can't be what forbids the deletion. That the
  // invoice has once been sent must be remembered apart from it. The call waits for the dialog,
  // hence the later `await`.
  const deleted = page.evaluate(() => KX.docs.remove(KX.S.data?.docs[0] as Doc));
  await page.getByText("Versendete Rechnungen dürfen nach GoBD nicht gelöscht werden.").waitFor();
  await page.getByRole("button", { name: "Verstanden" }).click();
  expect(await deleted).toBe(false);
});

test("an account is set up by its provider, and a test mail that arrives switches sending on", async () => {
  const server = await openMailServer({ offers: ["STARTTLS", "AUTH PLAIN"] });
  onTestFinished(server.close);
  const { page } = program;
  const account = () => page.evaluate(() => KX.S.data?.settings.mail);
  await page.evaluate(() => {
    // A finished element of another component is borrowed and its type exchanged. This shows the
    // card alone in a dialog, without the settings page and without loading the UI library into
    // the test.
    const card = { ...KX.ui.Note({ children: "" }), type: KX.mail.MailCard, props: {} };
    KX.ui.modal({ body: card, isLive: true });
  });
  await page.getByLabel("Anbieter").selectOption("GMX");
  expect(await account()).toMatchObject({ host: "mail.gmx.net", port: 587, secure: "starttls" });
  // Choosing another provider changes only the provider's name here. The host filled in before
  // stays as a starting point.
  await page.getByLabel("Anbieter").selectOption("Anderer Anbieter");
  expect(await account()).toMatchObject({ provider: "other", host: "mail.gmx.net" });

  // Within this test the name means the button and hides vitest's function.
  const test = page.getByRole("button", { name: "Test-E-Mail an mich senden" });
  await test.click();
  await page.getByText("Bitte E-Mail-Adresse, Passwort und Server angeben.").waitFor();
  await page.getByLabel("E-Mail-Adresse").fill("bau@example.com");
  // The spaces around the password, as they come with copying, must not be kept: the account is
  // expected to hold "geheim".
  await page.getByLabel("Passwort", { exact: true }).fill(" geheim ");
  await page.getByLabel("SMTP-Server").fill("localhost");
  await page.getByLabel("Port").fill(String(server.port));
  await test.click();
  await page.getByText("✓ Gesendet – schauen Sie in Ihren Posteingang.").waitFor();
  expect(await account()).toMatchObject({ on: true, pass: "geheim" });
  expect(server.letters[0]).toContain("\r\nTo: bau@example.com\r\n");
  expect(server.commands.filter((line) => line.startsWith("RCPT"))).toHaveLength(1);
  await page.evaluate(() => KX.ui.topModal()?.close());
});

test("without an account of its own the firm's mail program opens beside the marked PDF", async () => {
  // Not a PDF, so it can't become pages of the offer. A mailto link carries no attachments either,
  // which is why the user is asked to attach this file himself.
  const list = {
    id: "list",
    title: "Liste",
    name: "Liste.xlsx",
    ext: "xlsx",
    mime: "",
    pdf: false,
  };
  await fill(offer({ docs: [list] as Doc["docs"] }));
  const result = await program.page.evaluate(() => KX.out.email(KX.S.data?.docs[0] as Doc));
  expect(result).toBeUndefined();
  await program.page.getByText("bitte selbst an die E-Mail anhängen: Liste.xlsx").waitFor();
  // The program is shared by the tests and its record keeps growing, so only the last two entries
  // belong to this call: first the PDF being shown, then the link for the mail program.
  const [shown = "", opened = ""] = program.user.seen().slice(-2);
  expect(shown).toContain("Angebot_AN-2026-0017_Miriam_Baum.pdf");
  expect(decodeURIComponent(opened)).toMatch(
    /^xdg-open mailto:miriam\.baum@example\.com\?subject=Angebot AN-2026-0017 – Grünwerk Gartenbau&body=Sehr/,
  );
});

test("the mails of a Swiss firm are spelt like its letters", async () => {
  await fill(offer({ land: "CH" }));
  await program.page.evaluate(async () => {
    const quote = KX.S.data?.docs[0] as Doc;
    // The ß is put into the firm's own name, so the Swiss spelling has to reach inserted values as
    // well as the fixed wording.
    if (KX.S.data) KX.S.data.settings.company.name = "Gipserei Weiß";
    await KX.out.email(quote);
    await KX.views.dashboard.followMail(quote);
  });
  // `email` shows the PDF and then opens its link; `followMail` adds one link more. The last two
  // entries are therefore both mails. The `s` flag lets the pattern run across line breaks.
  for (const mail of program.user.seen().slice(-2).map(decodeURIComponent)) {
    expect(mail).toMatch(/mailto:.*Grüssen/s);
    expect(mail).not.toContain("ß");
  }
});

test("nobody is asked to pay a cancelled invoice by mail", async () => {
  await fill(invoice({ isStorno: true, dueDate: "", items: [item({ price: -500 })] }));
  await program.page.evaluate(() => KX.out.email(KX.S.data?.docs[0] as Doc));
  const mail = decodeURIComponent(program.user.seen().at(-1) ?? "");
  expect(mail).toContain("anbei erhalten Sie unsere Rechnung");
  expect(mail).not.toContain("Bitte überweisen");

  // Of a letter in one paragraph only that sentence goes.
  await program.page.evaluate(() => {
    const { docs, settings } = KX.S.data as FirmData;
    // The sentence to be dropped contains "inkl. MwSt. bis", whose full stops don't end it.
    // Cutting there would leave a remnant such as "bis zum"; what must remain are the first and
    // the last sentence.
    settings.texts.emailInvoice =
      "Anbei die Rechnung {nummer}. Bitte zahlen Sie {betrag} inkl. MwSt. bis zum {Faellig}. Bei Fragen rufen Sie an.";
    return KX.out.email(docs[0] as Doc);
  });
  const short = decodeURIComponent(program.user.seen().at(-1) ?? "");
  expect(short).toMatch(/body=Anbei die Rechnung \S+\. Bei Fragen rufen Sie an\.$/);
});

test("a name that looks like code is a name in every screen, on paper, in the mail and in the journal", async () => {
  const { page } = program;
  let ran = "";
  page.on("dialog", (dialog) => {
    // The window's own question when it closes belongs to the host.
    if (dialog.type() !== "alert") return;
    ran = dialog.message();
    // With a listener in place Playwright no longer dismisses dialogs itself, and an open alert
    // would stop the page.
    void dialog.dismiss();
  });
  await fill();
  const server = await connectMail();
  await page.evaluate(
    ([customer, category, service]) => {
      const data = KX.S.data as FirmData;
      Object.assign(data, { customers: [customer], offerCats: [category], catalog: [service] });
      KX.app.go(`/neu/angebot?kunde=${customer.id}&kat=${category.id}`);
    },
    [
      customer({ type: "firma", company: EVIL, email: "miriam@example.com" }),
      {
        id: "evil",
        name: EVIL,
        color: "#0c7d5b",
        items: [item({ name: EVIL, desc: EVIL, unit: "Std" })],
        lang: "de",
        from: "",
        updatedAt: 1,
      },
      { ...item(), id: "service", name: EVIL, desc: EVIL, cat: EVIL, unit: EVIL },
    ] as const,
  );
  // The name given is only the beginning of the heading, which is enough for the match, as the
  // number itself isn't known in advance.
  const save = async (number: string) => {
    await page.getByRole("button", { name: "Speichern", exact: true }).click();
    await page.getByRole("heading", { name: number }).waitFor();
  };
  await save("Angebot AN-");
  const offerId = await page.evaluate(() => KX.S.data?.docs[0]?.id);
  await page.evaluate((id) => KX.app.go(`/neu/rechnung?von=${id}`), offerId);
  await save("Rechnung RE-");
  for (const address of ["/angebote", "/rechnungen", "/kunden", "/leistungen", "/uebersicht"]) {
    await page.evaluate((address) => KX.app.go(address), address);
    // A picture that can't be loaded reports its error later, not while it is being inserted.
    // Without this pause an alert might come only after the screen was left.
    await page.waitForTimeout(50);
  }
  await page.keyboard.press("Control+K");
  await page.keyboard.type(EVIL);
  await page.getByText("Kunden", { exact: true }).last().waitFor();
  await page.keyboard.press("Escape");

  const sent = page.evaluate(() => KX.out.email(KX.S.data?.docs[1] as Doc));
  await topDialog(page).getByRole("button", { name: "Senden" }).click();
  expect(await sent).toBe("miriam@example.com");
  expect(server.letters).toHaveLength(1);
  await page.evaluate(() => KX.out.csvInvoices(KX.S.data?.docs.slice(1) ?? []));

  const year = String(new Date().getFullYear());
  const [pdf = ""] = inFolder(`Rechnungen/${year}`);
  const paper = pdfWords(`Rechnungen/${year}/${pdf}`);
  // Three occurrences cut the text into four pieces.
  expect(paper.split(EVIL)).toHaveLength(4);
  const [journal = ""] = inFolder("Export");
  const lines = readFileSync(join(program.firmFolder, "Export", journal), "utf8");
  // In the journal the field is put in quotes and the quote inside it is doubled, so the name
  // stays one field between its semicolons.
  expect(lines).toContain(`;"<img src=x onerror=alert(1)>""'&";`);
  // Two separate proofs: no alert has run, and no element was made from the name. The second would
  // also catch a picture whose handler never fired.
  expect([ran, await page.locator("img[src=x]").count()]).toEqual(["", 0]);
});

test("the yearly archive holds what was sent in that year, and opens elsewhere", async () => {
  const letter = { id: "", level: 1, deadline: "2026-05-01", fee: 0, text: "" } as const;
  // Two reminders of the same level and date would get the same file name. The archive below has
  // to keep both, the second with "_2" at its end.
  const reminders = [letter, letter].map((rem) => ({ ...rem, date: "2026-04-14" }));
  await fill(
    invoice({ reminders: reminders as Doc["reminders"] }),
    offer(),
    invoice({ number: "RE-2026-0043", cust: customer({ city: "" }) }),
    invoice({ number: "RE-2025-0001", date: "2025-12-31" }),
    invoice({ number: "RE-2026-0044", status: "entwurf" }),
  );
  const result = await program.page.evaluate(async () => {
    KX.session.save();
    const steps: number[] = [];
    return [await KX.gobd.exportArchive("2026", (done) => steps.push(done)), steps];
  });
  // One step for each document of 2026 that goes in: two invoices and the offer. The reminders add
  // no steps of their own; the draft and the invoice of 2025 are left out.
  expect(result).toEqual([true, [1, 2, 3]]);
  const [name = ""] = inFolder("Export");
  expect(name).toBe("Pelmor_Archiv_Grünwerk_Gartenbau_2026.zip");
  const folder = join(program.home, "unpacked");
  execFileSync("unzip", ["-q", join(program.firmFolder, "Export", name), "-d", folder]);
  const files = readdirSync(folder, { recursive: true, withFileTypes: true });
  // The recursive listing contains folders as well, so only files are kept. Cutting off the length
  // of the folder plus one also removes the slash.
  const paths = files
    .filter((file) => file.isFile())
    .map((file) => join(file.parentPath, file.name).slice(folder.length + 1));
  expect(paths.sort()).toEqual([
    "Angebote/Angebot_AN-2026-0017_Miriam_Baum.pdf",
    "Mahnungen/Mahnung_1_RE-2026-0042_2026-04-14.pdf",
    "Mahnungen/Mahnung_1_RE-2026-0042_2026-04-14_2.pdf",
    "Pruefkette.json",
    "Rechnungen/Rechnung_RE-2026-0042_Miriam_Baum.pdf",
    "Rechnungen/Rechnung_RE-2026-0043_Miriam_Baum.pdf",
    "Rechnungsausgangsbuch_2026.csv",
    "Verfahrensdokumentation.txt",
    "XRechnung/Rechnung_RE-2026-0042_Miriam_Baum.xml",
  ]);
  const read = (path: string) => readFileSync(join(folder, path), "utf8");
  // A heading and the two invoices. A line break at the end would give a fourth, empty piece.
  expect(read("Rechnungsausgangsbuch_2026.csv").split("\r\n")).toHaveLength(3);
  const seals = JSON.parse(read("Pruefkette.json"));
  expect(Object.keys(seals)).toEqual([
    ..."firm year createdAt algorithm head verification entries".split(" "),
  ]);
  expect(seals.verification.ok).toBe(true);
  // The seals cover issued invoices only. RE-2026-0043 is among them although it has no XRechnung
  // file, because its customer lacks a city.
  expect(seals.entries.map((entry: { number: string }) => entry.number)).toEqual([
    "RE-2026-0042",
    "RE-2026-0043",
  ]);
  expect(read("Verfahrensdokumentation.txt")).toContain("Muster RE-{JJJJ}-{NR}, jährlich neu");
  const pdf = join(folder, "Rechnungen/Rechnung_RE-2026-0042_Miriam_Baum.pdf");
  expect(attachmentNames(pdf)).toEqual(["factur-x.xml"]);
  expect(archiveFaults(pdf)).toEqual([]);
});

test("only a complete, issued invoice of a firm that wants it carries its data", async () => {
  const complete = invoice();
  // One document fulfils everything, and each of the others fails in one respect: not issued, no
  // postcode, not an invoice.
  await fill(
    complete,
    { ...complete, status: "entwurf" },
    { ...complete, cust: customer({ zip: "" }) },
    offer(),
  );
  const carries = () =>
    program.page.evaluate(() => KX.S.data?.docs.map((doc) => KX.out.hasEinvoice(doc)));
  expect(await carries()).toEqual([true, false, false, false]);
  await program.page.evaluate(() => {
    if (KX.S.data) KX.S.data.settings.einvoice.format = "pdf";
  });
  expect(await carries()).toEqual([false, false, false, false]);
});

test("what is printed are the pages of the PDF, with the logo", async () => {
  // Forty lines are needed to fill three sheets, so more than a single page is compared.
  await fill(invoice({ items: Array.from({ length: 40 }, () => item()) }));
  const { page } = program;
  const printed = await page.evaluate(async () => {
    const canvas = new OffscreenCanvas(1600, 400);
    canvas.getContext("2d")?.fillRect(0, 0, 1600, 400);
    const blob = await canvas.convertToBlob();
    const logo = await KX.ui.readDataURL(blob);
    if (KX.S.meta) KX.S.meta.brand.logo = logo;
    const sizes: unknown[] = [];
    // Stands in for the browser's dialog and records what is there at that very moment: the title,
    // the number of sheets and the pictures on the first one, which is the logo.
    window.print = () => {
      const sheets = [...document.querySelectorAll(".print-page svg")];
      sizes.push(document.title, sheets.length, sheets[0]?.querySelectorAll("image").length);
    };
    await KX.out.print(KX.S.data?.docs[0] as Doc);
    const { w, h, jpeg } = KX.out.logo;
    const pages = KX.out.pages(KX.S.data?.docs[0] as Doc);
    const pdf = await KX.out.pdfBytes(pages, "Rechnung");
    return { sizes, logo: [w, h, jpeg?.[0]], pdf: Array.from(pdf) };
  });
  expect(printed.sizes).toEqual(["Rechnung_RE-2026-0042_Miriam_Baum", 3, 1]);
  // The logo of 1600 × 400 is halved to 800 × 200 with its proportions kept, and stored as a JPEG,
  // whose first byte is 0xff.
  expect(printed.logo).toEqual([800, 200, 0xff]);
  // The replaced `print` didn't really print, so the sheets are still in the page and are printed
  // now. Afterwards they must be gone, as the last check demands. The words are sorted because the
  // two PDFs may give them in a different order.
  const onPaper = savePdf(await page.pdf({ preferCSSPageSize: true }));
  const file = savePdf(Uint8Array.from(printed.pdf));
  expect(words(onPaper, "poppler").sort()).toEqual(words(file, "poppler").sort());
  expect(await page.locator(".print-page").count()).toBe(0);
});

test("in the browser documents are downloaded or shown in a window of their own", async () => {
  // Only a whole browser shows PDFs.
  const browser = await launch("chromium");
  onTestFinished(() => browser.close());
  const page = await openPage(browser);
  await setUpFirm(page);
  const data = { settings: firm("CH"), docs: [invoice({ lang: "fr", number: "" })] };
  await page.evaluate((data) => void Object.assign(KX.S.data ?? {}, data), data);
  const name = "Rechnung_Entwurf_Miriam_Baum.pdf";

  // The wait begins before the action that triggers it; an event that came earlier would be
  // missed. The same holds for the popup and the journal below.
  const download = page.waitForEvent("download");
  expect(await page.evaluate(() => KX.out.pdfDownload(KX.S.data?.docs[0] as Doc))).toBe(name);
  expect((await download).suggestedFilename()).toBe(name);
  expect(words(await (await download).path(), "poppler")).toContain("Facture");

  const popup = page.waitForEvent("popup");
  await page.evaluate(() => KX.out.pdfOpen(KX.S.data?.docs[0] as Doc));
  expect((await popup).url()).toMatch(/^blob:/);

  const journal = page.waitForEvent("download");
  await page.evaluate(() => KX.out.csvInvoices(KX.S.data?.docs ?? []));
  expect((await journal).suggestedFilename()).toMatch(/^Rechnungsausgangsbuch_[\d-]{10}\.csv$/);
});

test("closing the window waits for a mail on its way, and stays when it is refused", async () => {
  // The key "." is the answer after the whole letter has been received. With the server's pause
  // there is time to close the window while the mail is under way.
  const answers: Record<string, string> = { ".": "554 spam" };
  await fill(offer());
  const server = await connectMail({ answers, pause: 1000 });
  const { page, home } = program;
  await page.evaluate(() => void KX.docs.output(KX.S.data?.docs[0] as Doc, "email"));
  const send = topDialog(page).getByRole("button", { name: "Senden" });
  await send.click();
  // Unlike a plain `close`, this asks the page first and doesn't wait until it is gone. The window
  // has to be there still when the refusal arrives.
  await page.close({ runBeforeUnload: true });
  await page.getByText("Senden fehlgeschlagen: DATA: 554 spam").waitFor();

  answers["."] = "250 ok";
  await send.click();
  await program.quit();
  // The refused letter counts too, since the server had received all of it before it answered.
  expect(server.letters).toHaveLength(2);
  // Started on the same home folder: the history can only come from what was stored before the
  // program ended.
  program = await startProgram({ home, env: TRUST });
  await signIn(program.page);
  const history = await program.page.evaluate(() => KX.S.data?.docs[0]?.history ?? []);
  expect(history.at(-1)).toMatchObject({ ev: "email", info: "miriam.baum@example.com" });
});

/** A page on which ten drawings show ten others each, and so on: small to send, and never drawn to its end. */
function endlessPlan(): string {
  const drawing = (id: number, content: string, shown: string) =>
    `${id} 0 obj << /Type /XObject /Subtype /Form /BBox [0 0 842 595] ${shown} /Length ${content.length} >>
stream\n${content}\nendstream endobj\n`;
  const showing = (id: number) => `/Resources << /XObject << /F ${id} 0 R >> >>`;
  // Objects 5 to 13 each show the next one ten times, and object 14 draws a single line. Nine
  // levels make 10⁹ lines out of a file of a few kilobytes.
  const levels = Array.from({ length: 9 }, (_, i) =>
    drawing(5 + i, "/F Do ".repeat(10), showing(6 + i)),
  );
  return `%PDF-1.4
1 0 obj << /Type /Catalog /Pages 2 0 R >> endobj
2 0 obj << /Type /Pages /Count 1 /Kids [3 0 R] >> endobj
3 0 obj << /Type /Page /Parent 2 0 R /MediaBox [0 0 842 595] /Contents 4 0 R ${showing(5)} >> endobj
4 0 obj << /Length 5 >> stream\n/F Do\nendstream endobj
${levels.join("")}${drawing(14, "0 0 m 9 9 l S", "")}trailer << /Root 1 0 R >>`;
}

test("a plan that never ends holds up no other document and no closing window; PDFs with attachments follow", async () => {
  const docs = Array.from({ length: 20 }, (_, i) => invoice({ number: `RE-${i}` }));
  const type = { ext: "pdf", mime: "application/pdf" };
  const attached = ["plan", "skizze"].map((id, i) => {
    const file = { id, title: id, name: `${id}.pdf`, ...type, rel: `Dokumente/Anlagen/${id}.pdf` };
    return offer({ id, number: `AN-${i}`, docs: [file] as Doc["docs"] });
  });
  // The offers stand before the invoices, so the endless plan is asked for first and would block
  // all twenty if they simply waited their turn.
  await fill(...attached, ...docs);
  const folder = join(program.firmFolder, "Dokumente/Anlagen");
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, "plan.pdf"), endlessPlan());
  writeFileSync(
    join(folder, "skizze.pdf"),
    `%PDF-1.4
1 0 obj << /Type /Catalog /Pages 2 0 R >> endobj
2 0 obj << /Type /Pages /Count 1 /Kids [3 0 R] >> endobj
3 0 obj << /Type /Page /Parent 2 0 R /MediaBox [0 0 842 595] >> endobj
trailer << /Root 1 0 R >>`,
  );
  const { home, page } = program;
  // Chromium lets a page object to its closing only after the user has done something in it.
  // Without a click the window would close without waiting for the files.
  await page.mouse.click(700, 300);
  await page.evaluate(() => KX.S.data?.docs.forEach(KX.native.autoSave));
  await program.quit();
  expect(inFolder("Rechnungen/2026")).toHaveLength(20);

  program = await startProgram({ home, env: TRUST });
  await program.page.setViewportSize({ width: 1460, height: 940 });
  await signIn(program.page);
  const offers = () => inFolder("Angebote/2026");
  // The offers may be missing when the program quits and are made up for after the next sign-in.
  // Even the one with the endless plan gets its file, so drawing it must be given up at some
  // point.
  await expect.poll(offers, { timeout: PATIENCE }).toHaveLength(2);
  const sketch = offers().find((name) => name.includes("AN-1"));
  expect(pdfWords(`Angebote/2026/${sketch}`)).toContain("Anlage 1 – skizze");
});
