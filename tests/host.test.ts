/*
 * Drives the running desktop program from outside, through its browser page, its host process and
 * the folders it writes to. The tests in the first group share one program, so links opened by one
 * are still listed for the next, and each must leave the page usable. The second group starts a
 * program within each test and closes it afterwards, because those tests end, kill or reload it.
 * The last two tests stand alone: one runs a built copy from an awkwardly named folder, the other
 * starts the host with no browser to find.
 */
import { once } from "node:events";
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { buffer } from "node:stream/consumers";
import { pathToFileURL } from "node:url";
import { Client } from "@modelcontextprotocol/client";
import { StdioClientTransport } from "@modelcontextprotocol/client/stdio";
import { afterAll, afterEach, beforeAll, describe, expect, test } from "vitest";
import { openWebServer } from "../desktop/testing/web.ts";
import { buildDesktop, DESKTOP } from "../scripts/build.ts";
import { OCR_FILES } from "../src/core/channels.ts";
import { type Program, type ProgramOptions, startHost, startProgram } from "./program.ts";

describe("an open window", () => {
  let program: Program;
  beforeAll(async () => {
    program = await startProgram();
  });
  afterAll(() => program?.close());

  test("a value of 40 MB goes to the store and back, and the page goes on meanwhile", async () => {
    const rounds = await program.page.evaluate(async () => {
      const kx = window.kxNative;
      // The repeated text has 16 characters but 17 bytes in UTF-8, since ü takes two. 41,943,040 /
      // 17 is cut down to 2,467,237 repeats, which makes 41,943,029 bytes.
      const json = JSON.stringify({ ct: "Zimmerei Müller ".repeat((40 * 1024 * 1024) / 17) });
      // As the firm's database travels: its JSON text is written already.
      const bytes = new TextEncoder().encode(json);
      let last = 0;
      let pause = 0;
      // The timer can tick only while the page's thread is free, so the longest gap between two
      // ticks is how long the page stood still.
      setInterval(() => {
        pause = Math.max(pause, performance.now() - last);
        last = performance.now();
      });
      const rounds = [];
      for (let round = 0; round < 3; round++) {
        const start = performance.now();
        // Decoding and parsing the same bytes gives a yardstick from the same computer. The limits
        // below are multiples of it, not milliseconds.
        JSON.parse(new TextDecoder().decode(bytes));
        const reading = performance.now() - start;
        // Reading has just blocked the thread. Without this reset the next tick would count that
        // time as a pause of the store.
        last = performance.now();
        pause = 0;
        // Symbol.for takes the mark from the registry that all scripts share, so the receiving
        // code can recognise it without importing anything from here.
        await kx?.storePutAll({ data: { bytes, [Symbol.for("JsonBytes")]: true } });
        const stored = await kx?.storeGet("data");
        const total = performance.now() - start - reading;
        // The comparison writes out 40 MB again, but pause and total have been taken by then, so
        // it doesn't spoil the round.
        rounds.push({ reading, pause, total, isWhole: JSON.stringify(stored) === json });
      }
      return rounds;
    });
    expect(rounds.map(({ isWhole }) => isWhole)).not.toContain(false);
    // Nobody gets the value without reading it once. The quietest round counts, and a busy computer slows both.
    const best = (name: "reading" | "pause" | "total") =>
      Math.min(...rounds.map((round) => round[name]));
    // If reading takes 400 ms, the page may stand still for less than 1,000 ms, and the way there
    // and back may take less than 6,000 ms.
    expect(best("pause") / best("reading")).toBeLessThan(2.5);
    expect(best("total") / best("reading")).toBeLessThan(15);
  });

  test("shows no other page and opens no other window", async () => {
    const { page, home, user } = program;
    const other = join(home, "other.html");
    writeFileSync(other, "<title>Other</title>");
    const address = page.url();
    const addresses = [pathToFileURL(other).href, "https://example.org/", "mailto:a@example.org"];
    const outside = [
      "https://www.openstreetmap.org/?mlat=1&mlon=2#map=17/1/2",
      "https://www.google.com/maps/dir/?api=1",
    ];
    // Five targets are tried in three ways each. Of these fifteen attempts nine may reach the
    // system; the local file and example.org must not.
    for (const target of [...addresses, ...outside]) {
      await page.evaluate((href) => {
        location.href = href;
      }, target);
      await page.evaluate((href) => window.open(href), target);
      await page.evaluate((href) => {
        const link = Object.assign(document.createElement("a"), { href, target: "_blank" });
        document.body.append(link);
        link.click();
        link.remove();
      }, target);
    }
    // What the page itself does not hold back, the host refuses.
    await expect(page.goto(pathToFileURL(other).href)).rejects.toThrow("ERR_ABORTED");
    // The debugging protocol asks the browser itself for a new window, past anything the page
    // could block. Whether the call fails or the window is closed again doesn't matter, so its
    // error is dropped and the number of pages decides.
    const session = await page.context().newCDPSession(page);
    await session.send("Target.createTarget", { url: "about:blank" }).catch(() => {});
    await expect.poll(() => page.context().pages().length).toBe(1);
    expect(page.url()).toBe(address);
    expect(await page.evaluate(() => "kxNative" in window)).toBe(true);

    // Each of them three times: by address, as a new window, as a link.
    const opened = ["mailto:a@example.org", ...outside].flatMap((x) => Array(3).fill(x));
    // The whole list is compared, so this also proves that nothing else was opened, and it needs a
    // program in which no earlier test has opened a link. Both sides are sorted because the order
    // of arrival isn't fixed.
    await expect
      .poll(() => user.seen().sort(), { timeout: 10_000 })
      .toEqual(opened.map((x) => `xdg-open ${x}`).sort());
  });

  test("begins its page when the browser was stopped before it", async () => {
    const { page } = program;
    // Nothing here navigates back. The test passes only if the program's page returns by itself.
    await page.goto("about:blank");
    await page.waitForFunction(() => "kxNative" in window && "KX" in window);
  });

  test("hands only mail, telephone and secure links to the system", async () => {
    const { page, user } = program;
    // Links opened by earlier tests are in the list already, so only what comes after this count
    // is compared.
    const before = user.seen().length;
    const answers = await page.evaluate(async () => {
      // Capitals in the scheme must be accepted, and $(id) must arrive letter by letter, which it
      // wouldn't if a shell read the command.
      const links = ["MAILTO:b@example.org", "tel:+49301234", "HTTPS://example.org/?a=1&b=$(id)"];
      const refused = [
        "http://example.org",
        "file:///etc/passwd",
        "--help",
        " https://example.org",
      ];
      const kx = window.kxNative;
      return Promise.all([...links, ...refused].map((link) => kx?.openExternal(link)));
    });
    // Three links and four refused ones all answer true, so the page can't tell from the answer
    // what was opened. The list of the user does.
    expect(answers).toEqual(Array(7).fill(true));
    expect(user.seen().slice(before).sort()).toEqual([
      "xdg-open HTTPS://example.org/?a=1&b=$(id)",
      "xdg-open MAILTO:b@example.org",
      "xdg-open tel:+49301234",
    ]);
  });

  test("tells public services which program asks", async () => {
    const asking: (string | undefined)[] = [];
    const address = await openWebServer(({ headers }, answer) => {
      asking.push(headers["user-agent"]);
      answer.end();
    });
    // The handler sends no CORS headers, so a plain fetch would reject in the page. With no-cors
    // it completes, and the user agent is all that counts here.
    await program.page.evaluate((url) => void fetch(url, { mode: "no-cors" }), address);
    await expect.poll(() => asking).toEqual([expect.stringMatching(/Chrome.* Pelmor$/)]);
  });

  test("saves a download where the user says", async () => {
    const { page, home, user } = program;
    const save = (name: string) =>
      page.evaluate((name) => window.kxNative?.saveAs(name, `${name} für Müller`), name);
    const path = join(home, "Angebot Müller.txt");
    // The old text has 39 characters and the new one 22. A write that didn't shorten the file
    // would leave the old tail behind.
    writeFileSync(path, "An older and longer text that goes away");
    // This answer serves one dialog. The second save below finds none and ends as cancelled, with
    // an empty path.
    user.answers(path);
    expect(await save("Angebot.txt")).toBe(path);
    expect(readFileSync(path, "utf8")).toBe("Angebot.txt für Müller");
    // The slash of the suggested name becomes an underscore, so the suggestion stays inside
    // Downloads and doesn't climb out of it.
    expect(await save("../Cancelled.txt")).toBe("");
    expect(user.seen().at(-1)).toContain(join(home, "Downloads", ".._Cancelled.txt"));
  });

  test("comes to the front when the program is started again, which ends at once", async () => {
    const { page } = program;
    const session = await page.context().newCDPSession(page);
    const { windowId } = await session.send("Browser.getWindowForTarget");
    await session.send("Browser.setWindowBounds", {
      windowId,
      bounds: { windowState: "minimized" },
    });
    const second = startHost(program.home);
    expect(await once(second, "exit")).toEqual([0, null]);
    // The state is read once, without polling: by the time the second process has ended, the
    // window must already be up.
    const { bounds } = await session.send("Browser.getWindowBounds", { windowId });
    expect(bounds.windowState).not.toBe("minimized");
  });
});

describe("the end", () => {
  let program: Program;
  const start = async (options?: ProgramOptions) => {
    program = await startProgram(options);
    // By then the page has registered its own end, which the tests replace.
    await program.page.waitForSelector(".gate");
    // Browsers let a page hold back its window only after somebody has used it.
    await program.page.mouse.click(1, 1);
  };
  // Runs also after a test has quit its program, so close must cope with a host that is gone.
  afterEach(() => program?.close());
  // Reads the file on disk and not the page, so it shows what outlived the window.
  const database = () => {
    const file = join(program.firmFolder, "Daten", "pelmor-daten.json");
    return JSON.parse(readFileSync(file, "utf8")).keys;
  };
  /** The page writes its last change only when it is asked to end. */
  const writeAtTheEnd = (change: string) =>
    program.page.evaluate((change) => {
      window.kxNative?.onClose(async () => {
        // The delay makes the write finish well after the request to close. A host that didn't
        // wait would lose it.
        await new Promise((resolve) => setTimeout(resolve, 300));
        await window.kxNative?.storePutAll({ meta: { change }, data: {} });
        return true;
      });
    }, change);

  test("waits for the last change, and for a user who wants to stay", async () => {
    await start();
    const { page } = program;
    await page.evaluate(() => {
      window.kxNative?.onClose(async () => {
        document.title = "Not yet";
        return false;
      });
    });
    // With runBeforeUnload the page is asked as a user's click on the window's cross would ask it.
    // The call doesn't wait for the page to close, hence the poll on the title.
    await page.close({ runBeforeUnload: true });
    await expect.poll(() => page.title()).toBe("Not yet");

    await writeAtTheEnd("last");
    // The handler registered last has taken the place of the one that refused. Otherwise the
    // program would stay open here.
    await program.quit();
    expect(program.host.exitCode).toBe(0);
    expect(database()).toEqual({ meta: { change: "last" }, data: {} });
    expect(readdirSync(join(program.firmFolder, "Sicherungen"))).toHaveLength(1);
  });

  test("waits also after Escape has stopped all that the page was reading", async () => {
    await start();
    const { page } = program;
    await page.evaluate(async () => {
      const read = window.fetch;
      const again = new Promise((done) => {
        // The wrapper must be in place before window.stop() breaks off the running requests, so
        // that it notices the first one the page sends afterwards. Its answer shows that page and
        // host are in touch again.
        window.fetch = async (...request) => {
          const answer = await read(...request);
          done(answer);
          return answer;
        };
      });
      window.stop();
      await again;
    });
    await writeAtTheEnd("last");
    await program.quit();
    expect(database()).toEqual({ meta: { change: "last" }, data: {} });
  });

  test("comes in good order when the system asks for it", async () => {
    await start();
    await writeAtTheEnd("asked");
    program.host.kill("SIGTERM");
    // Code 0 with no signal means that the host ended by itself and was not cut off by SIGTERM.
    expect(await once(program.host, "exit")).toEqual([0, null]);
    expect(database()).toMatchObject({ meta: { change: "asked" } });
  });

  test("a reload is no end", async () => {
    await start();
    await writeAtTheEnd("reloaded");
    const { page } = program;
    for (const reload of [() => page.evaluate(() => location.reload()), () => page.reload()]) {
      // A mark on the window vanishes with the old document, so its absence proves that a new page
      // has been loaded.
      await page.evaluate(() => Object.assign(window, { isOld: true }));
      await reload();
      await page.waitForFunction(() => !("isOld" in window) && "kxNative" in window);
    }
    // Had either reload counted as the end, the handler would have stored "reloaded" here.
    expect(await page.evaluate(() => window.kxNative?.storeGet("meta"))).toBeNull();
  });

  test("a killed host takes its window along, and the program starts again at once", async () => {
    await start();
    const { page, home, host } = program;
    await page.evaluate(() => window.kxNative?.storePutAll({ meta: { change: "confirmed" } }));
    // SIGKILL can't be caught, so the host has no chance to tidy up. What storePutAll had
    // confirmed must be on disk already.
    host.kill("SIGKILL");
    await once(host, "exit");
    await start({ home });
    const stored = await program.page.evaluate(() => window.kxNative?.storeGet("meta"));
    expect(stored).toEqual({ change: "confirmed" });
  });
});

test("the built program needs neither the sources nor a friendly folder", async () => {
  const first = await startProgram();
  await first.quit();
  await buildDesktop();
  // In a file URL # would begin a fragment and % an escape, while spaces and quotes split
  // commands. Any path put together without encoding fails here.
  const folder = join(first.home, "Büro #1 & 100% [neu] 'x'");
  cpSync(DESKTOP, folder, { recursive: true });
  const program = await startProgram({ home: first.home, main: join(folder, "main.js") });
  const { version } = await program.page.evaluate(() => window.kxNative?.info() ?? { version: "" });
  expect(version).toMatch(/^\d+\.\d+\.\d+$/);
  const served = await program.page.evaluate(
    (names) => Promise.all(names.map((name) => window.kxNative?.ocrFile(name))),
    OCR_FILES,
  );
  expect(served).not.toContain(null);
  // What the settings tell an assistant to start
  const { exe, mcp } = await program.page.evaluate(
    () => window.kxNative?.agentInfo() ?? { exe: "", mcp: "" },
  );
  const assistant = new Client({ name: "test", version: "1" });
  // The client starts the command itself and talks to it over standard input and output, so exe
  // and mcp have to work as they are handed out.
  await assistant.connect(new StdioClientTransport({ command: exe, args: [mcp] }));
  expect((await assistant.listTools()).tools).toHaveLength(6);
  await assistant.close();
  await program.close();
});

test("says in one line that there is no browser, also to a user without a console", async () => {
  const home = mkdtempSync(join(tmpdir(), "pelmor-test-"));
  const system = join(home, "system");
  // PATH names this one folder, so no browser installed on the computer can be found.
  const program = startHost(home, { env: { PATH: system } });
  // Exit and error output are awaited together, so that no text is missed while waiting for the
  // end. The exit event brings code and signal, of which the code is taken.
  const [[code], text] = await Promise.all([once(program, "exit"), buffer(program.stderr)]);
  expect([code, text.toString()]).toEqual([
    1,
    expect.stringMatching(/^Kein passender Browser.*\n$/),
  ]);
  // Somebody who starts the program from an icon never sees stderr, so the message has to go out
  // by a second way as well.
  expect(readFileSync(join(system, "seen"), "utf8")).toContain("Kein passender Browser");
  rmSync(home, { recursive: true });
});
