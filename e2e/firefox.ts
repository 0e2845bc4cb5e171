// Debian's Firefox, asked over WebDriver BiDi: the test library only drives a Firefox of its own.
import { spawn } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { createInterface } from "node:readline";
import { WebSocket } from "ws";
import { ensureFirefox, ensureScreen } from "../tools/installed";

export interface Firefox {
  /** What pages have written to their console. */
  said: string[];
  open(url: string, width: number, height: number): Promise<void>;
  click(x: number, y: number): Promise<void>;
  end(): Promise<void>;
}

/**
 * Starts the browser on a virtual screen, reads from its output where it listens, and opens one
 * session there. All later commands go through ask, over that single connection.
 */
export async function startFirefox(): Promise<Firefox> {
  const profile = mkdtempSync(join(tmpdir(), "firefox-"));
  // Without a screen it has no WebGL.
  const command = ["--auto-servernum", ensureFirefox(), "--remote-debugging-port=0", "--profile", profile];
  // The address is written to stderr, hence the pipe. Detached, the browser leads a process group
  // of its own, which end needs.
  const browser = spawn(ensureScreen(), command, { stdio: ["ignore", "ignore", "pipe"], detached: true });
  // Listened for from the beginning, as it serves twice: to fail a start that never gives an
  // address, and to let end wait.
  const gone = new Promise<void>((done) => browser.once("exit", () => done()));
  const door = await new Promise<string>((found, fail) => {
    createInterface(browser.stderr).on("line", (line) => {
      const [address] = /ws:\/\/\S+/.exec(line) ?? [];
      if (address) found(address);
    });
    // Once the address is found this changes nothing, since a promise settles only once.
    void gone.then(() => fail(new Error("Firefox does not start")));
  });

  const line = new WebSocket(`${door}/session`);
  await new Promise((open, fail) => line.once("open", open).once("error", fail));
  const said: string[] = [];
  // Who waits for which answer, by the number of the question.
  const waiting = new Map<number, (reply: Reply) => void>();
  // Events and answers share the connection. Console entries are collected, and everything else
  // goes to whoever asked under its id.
  line.on("message", (data) => {
    const reply: Reply = JSON.parse(String(data));
    if (reply.method === "log.entryAdded") said.push(reply.params.text);
    else waiting.get(reply.id)?.(reply);
  });
  let asked = 0;
  const ask = async (method: string, params: object): Promise<any> => {
    const id = ++asked;
    line.send(JSON.stringify({ id, method, params }));
    // Registered after sending, but still in the same turn, so no answer can come in between.
    const { result, message } = await new Promise<Reply>((done) => waiting.set(id, done));
    if (!result) throw new Error(`${method}: ${message}`);
    return result;
  };
  await ask("session.new", { capabilities: {} });
  await ask("session.subscribe", { events: ["log.entryAdded"] });
  const [{ context }] = (await ask("browsingContext.getTree", {})).contexts;

  return {
    said,
    async open(url, width, height) {
      await ask("browsingContext.setViewport", { context, viewport: { width, height } });
      // Returns only when the page has loaded completely.
      await ask("browsingContext.navigate", { context, url, wait: "complete" });
    },
    async click(x, y) {
      const actions = [
        { type: "pointerMove", x, y },
        { type: "pointerDown", button: 0 },
        { type: "pointerUp", button: 0 },
      ];
      await ask("input.performActions", { context, actions: [{ type: "pointer", id: "mouse", actions }] });
    },
    async end() {
      line.close();
      // A negative number means the whole process group.
      process.kill(-browser.pid!); // and the screen
      // The profile may be removed only after the browser is gone, as it could still write there.
      await gone;
      rmSync(profile, { recursive: true, force: true });
    },
  };
}
interface Reply {
  id: number;
  method?: string;
  params: { text: string };
  result?: object;
  message?: string;
}
