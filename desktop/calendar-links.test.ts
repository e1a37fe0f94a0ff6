/*
 * Runs the fetch of a subscribed calendar against a local encrypted server whose paths stand for
 * different answers: the calendar itself, a redirect, a wrong page or a failure. A second server
 * without encryption gives an address that must be refused. The certificate has to be trusted
 * before the first request, and errors are compared by their code.
 */
import { beforeAll, expect, test } from "vitest";
import { codeOf } from "../src/core/failures.ts";
import { fetchCalendar } from "./calendar-links.ts";
import { trustCertificate } from "./testing/certificate.ts";
import { openWebServer } from "./testing/web.ts";

beforeAll(trustCertificate);

const CALENDAR = "BEGIN:VCALENDAR\r\nSUMMARY:Übergabe\r\nEND:VCALENDAR\r\n";

test("a calendar link is fetched over encrypted ways only, and each failure has its code", async () => {
  let sent = 0;
  const plain = await openWebServer((_, response) => response.end(CALENDAR));
  const address = await openWebServer((request, response) => {
    const redirect = (location: string) => response.writeHead(302, { location }).end();
    const filler = Buffer.alloc(1024 * 1024, " ");
    // The next mebibyte goes out once the last is handed over without an error, so the chain ends
    // by itself when the reader hangs up.
    const fill = () => {
      sent++;
      response.write(filler, (error) => error || fill());
    };
    switch (request.url) {
      case "/calendar":
        return response.end(request.headers.accept === "text/calendar, */*" ? CALENDAR : "");
      case "/moved":
        return redirect("/calendar");
      case "/away":
        return redirect("http://example.com/calendar");
      case "/round":
        return redirect("/round");
      case "/page":
        return response.end("<html>");
      case "/endless":
        return fill();
      case "/slow":
        return response.write(CALENDAR);
      case "/broken":
        return response.destroy();
      default:
        return response.writeHead(request.url === "/busy" ? 503 : 404).end();
    }
  }, true);
  const fetched = (path: string) =>
    fetchCalendar(address + path, path === "slow" ? 200 : undefined).catch(codeOf);
  expect(await fetched("calendar")).toBe(CALENDAR);
  expect(await fetched("moved")).toBe(CALENDAR);
  // The second address passes the pattern, as a bracket is no blank, and is refused later as a URL
  // that can't be parsed.
  for (const wrong of [`${plain}calendar`, "https://["]) {
    await expect(fetchCalendar(wrong)).rejects.toMatchObject({ code: "net:url" });
  }
  const codes = {
    "with blank": "net:url",
    away: "net:url",
    round: "net:away",
    page: "net:format",
    endless: "net:size",
    slow: "net:timeout",
    broken: "net:away",
    busy: "net:http",
    missing: "net:notfound",
  };
  for (const [path, code] of Object.entries(codes))
    expect([path, await fetched(path)]).toEqual([path, code]);
  // Nobody waits for the end of a body that is too long already.
  expect(sent).toBeLessThan(40);
});
