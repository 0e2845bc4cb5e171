/*
 * Checks on real sockets who may open a line, how lines and addresses share the server's time, and
 * what happens when writing fails or nobody reads. Most tests share one server, started before
 * them all; the one about failing writes starts its own, with a file. Features are gathered at
 * each request and each new line, so tests hang their own answers on the debug feature while the
 * server runs, and must take them off again. Where time is measured, performance.now is replaced,
 * so that costs are exact and pass at once.
 */
import { mkdtempSync, rmSync } from "node:fs";
import type { IncomingMessage } from "node:http";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeAll, describe, expect, onTestFinished, test, vi } from "vitest";
import { WebSocket } from "ws";
import { packFrame } from "#main/socket/frame";
import { loginSign } from "#net/gatewayLogin";
import { encode } from "#proto/codec";
import { rpcMap } from "#proto/rpc";
import type { Feature } from "../Feature";
import { features } from "../player";
import { type RunningServer, startServer } from "../start";
import { TestClient } from "../testing/client";
import { nodeSocket } from "../testing/socket";
import { LOCAL_KEY, tokenOf } from "./accounts";
import { mayConnect } from "./pages";

vi.spyOn(console, "log").mockImplementation(() => {});
let server: RunningServer;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());

// Each row gives the page's origin, the host it connects to and whether it may. PAGES is not set
// here, so a page needs the very host and port it connects to, and that host must be a bare IP
// address or localhost. The row with evil.example:5173 has equal hosts and still fails, because
// its name could be pointed at this server.
test.each([
  ["apps and tests, which name none", undefined, "127.0.0.1:5174", true],
  ["the game's page", "http://localhost:5173", "localhost:5173", true],
  ["the game's page on a phone", "http://192.168.1.7:5173", "192.168.1.7:5173", true],
  ["another page", "https://evil.example", "localhost:5173", false],
  ["another page on this machine", "http://localhost:8080", "localhost:5173", false],
  ["a name that was made to lead here", "http://evil.example:5173", "evil.example:5173", false],
  ["a page without an address", "null", "localhost:5173", false],
])("%s", (_, origin, host, may) => expect(mayConnect({ headers: { origin, host } } as IncomingMessage)).toBe(may));

/** A line of somebody who knows no manners; says how many messages came back. */
async function rude(account: string, options = {}) {
  const socket = new WebSocket(server.gateway, options);
  let heard = 0;
  socket.on("message", () => heard++);
  // A refused line raises an error instead of opening, so callers see a rejected promise with the
  // status in its message.
  await new Promise((open, fail) => socket.once("open", open).once("error", fail));
  const fields = { token: tokenOf(account, LOCAL_KEY), account, serverId: 1, deviceId: "d", time: 1 };
  const login = encode("C2G_Login", { ...fields, sign: loginSign(fields, LOCAL_KEY) });
  socket.send(packFrame({ id: rpcMap["Gateway.Login"]!, body: login }));
  // Waits for the answer to the login, so that the session exists when this returns.
  await vi.waitFor(() => expect(heard).toBe(1));
  return { socket, heard: () => heard };
}

test("another page gets no line and reads no answer, unless PAGES names it", async () => {
  const [ours, app, theirs] = ["https://play.example", "app://shop", "https://evil.example"];
  const readers = async () => {
    const answers = [ours, app, theirs].map((origin) => fetch(`${server.http}server/info`, { headers: { origin } }));
    return (await Promise.all(answers)).map(({ headers }) => headers.get("access-control-allow-origin"));
  };
  expect(await readers()).toEqual([null, null, null]);
  vi.stubEnv("PAGES", `${ours}/game app://shop`);
  expect(await readers()).toEqual([ours, app, null]);
  await expect(rude("a", { origin: theirs })).rejects.toThrow("401");
  (await rude("a", { origin: ours })).socket.terminate();
  // Without a protocol this can't be parsed as an address, and the server refuses to start rather
  // than leave the page out silently.
  vi.stubEnv("PAGES", "play.example");
  await expect(startServer()).rejects.toThrow("play.example");
  vi.unstubAllEnvs();
});

/** Lines that the feature of this path answers, as long as the tests below run. */
const debug: Feature = features().find(([name]) => name === "debug")![1];
async function open(path: string): Promise<WebSocket> {
  const socket = new WebSocket(`${server.gateway}/${path}`);
  await new Promise((open, fail) => socket.once("open", open).once("error", fail));
  return socket;
}

test("over HTTP each address has a share of the server's time: who has used it up waits, and nobody else", async () => {
  const heard: string[] = [];
  let ms = 0;
  // The server runs in this same process, so it measures with this clock too. It stands still
  // except where an answer adds its cost.
  const clock = vi.spyOn(performance, "now").mockImplementation(() => ms);
  debug.http = {
    greedy({ query }) {
      ms += 600;
      heard.push(query.get("by")!);
    },
  };
  // Only the last address counts. If the first did, all would share the budget of "me" and the
  // second address would have to wait as well.
  const ask = (by: string) => fetch(`${server.http}greedy?by=${by}`, { headers: { "x-forwarded-for": `me, ${by}` } });
  // Two answers of 600 ms use up the share of this address: after the first there is still time,
  // after the second there is none.
  for (const _ of [1, 2]) await ask("10.0.0.1");
  // Not awaited, as it is held back until the budget is renewed, and the other address must get
  // through meanwhile.
  const late = ask("10.0.0.1");
  await ask("10.0.0.2");
  await late;
  // The last digits of the addresses in the order of their answers: the third request of 1 comes
  // after the one of 2.
  expect(heard.map((address) => address.at(-1)).join("")).toBe("1121");
  clock.mockRestore();
  delete debug.http;
});

test("lines take turns: a message each, whoever is only coming in last, and who has used up their time waits alone", async () => {
  const heard: string[] = [];
  // What a message costs passes at once.
  let ms = 0;
  const clock = vi.spyOn(performance, "now").mockImplementation(() => ms);
  debug.lines = Object.fromEntries(
    Object.entries({ greedy: 600, modest: 1, guest: 1 }).map(([name, cost]) => {
      const receive = () => {
        ms += cost;
        heard.push(name);
      };
      // Player 0 marks a guest, who is heard only when no other line has a turn. With undefined
      // the line is no guest; in both cases the budget belongs to the line itself.
      const player = name === "guest" ? 0 : undefined;
      return [name, { silence: 60, open: () => ({ player, receive, left() {} }) }];
    }),
  );
  // The guest opens and speaks first, so that coming last in the result is due to the rule and not
  // to the order of arrival.
  const sockets = [await open("guest"), await open("greedy"), await open("modest")];
  for (const socket of sockets) for (let n = 0; n < 3; n++) socket.send("hello");
  await vi.waitFor(() => expect(heard).toHaveLength(9), { timeout: 5000 });
  // Greedy and modest alternate until greedy has spent 1200 ms. Modest then finishes alone, the
  // guest follows, and the last message of greedy waits for its budget to be renewed.
  expect(heard.join(" ")).toBe("greedy modest greedy modest modest guest guest guest greedy");
  for (const socket of sockets) socket.terminate();
  clock.mockRestore();
  delete debug.lines;
});

test("what many ask at once is written in one go; when that fails nobody has an answer, and all ask again", async () => {
  const folder = mkdtempSync(join(tmpdir(), "lines-"));
  // These run in reverse order, so the server below closes its file before the folder goes.
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const { game, gateway, close } = await startServer({ dataFile: join(folder, "players.mdb") });
  onTestFinished(close);
  // Counts how often a request took effect, so one that is lost or done twice shows in the number.
  game.overrides.set("Item.UseItem", ({ player }) => void player.rename.hasRenameTime++);
  const clients = Array.from(
    { length: 10 },
    (_, i) => new TestClient(`player ${i}`, nodeSocket, () => performance.now()),
  );
  const update = setInterval(() => {
    for (const { session } of clients) session.OnUpdate();
  }, 10);
  onTestFinished(() => clearInterval(update));
  await Promise.all(clients.map((client) => new Promise((done) => client.login(gateway, done))));

  const { store } = game;
  const { together } = store;
  let isFull = true;
  let writes = 0;
  // Throws inside the store's own call, after the changes were made, so the store has to take them
  // back as it would when a write fails.
  store.together = (run) =>
    together(() => {
      run();
      if (isFull) throw new Error("no space left");
      writes++;
    });
  const errors = vi.spyOn(console, "error").mockImplementation(() => {});
  let answers = 0;
  const askAll = () => {
    for (const { session } of clients) session.send("ItemServer", "UseItem", {}, () => answers++);
  };
  askAll();
  await vi.waitFor(() => expect(errors).toHaveBeenCalled());
  const counts = () => clients.map(({ data }) => game.read(data.user!.id).data.rename.hasRenameTime);
  // The answers were held until the write was done, so none has left, and the games show no trace
  // of the requests.
  expect([answers, ...counts()]).toEqual([0, ...clients.map(() => 0)]);
  isFull = false;
  // Nothing is sent anew here: the clients themselves come back on new lines and repeat what was
  // not answered.
  await vi.waitFor(() => expect(answers).toBe(clients.length), { timeout: 10_000 });
  errors.mockRestore();
  writes = 0;
  askAll();
  await vi.waitFor(() => expect(answers).toBe(2 * clients.length));
  expect(counts()).toEqual(clients.map(() => 2));
  // Ten requests in fewer than ten writes proves that some were written together.
  expect(writes).toBeLessThan(clients.length);
  for (const { session } of clients) session.close();
});

test("whoever reads no answers loses the line", async () => {
  const { socket } = await rude("c");
  const [id] = [...server.game.sessions.keys()];
  // From here on the client takes nothing in, so what is sent piles up at the server until it
  // exceeds the limit.
  socket.pause();
  // Buffers of the system swallow some of it first, hence up to 40 large messages; it stops as
  // soon as the session is gone.
  for (let n = 0; n < 40 && server.game.sessions.has(id!); n++)
    server.game.change(id!, (call) =>
      call.push("System.SyncMarquee", { marquee: [{ params: Array(1e5).fill(2 ** 50) }] }),
    );
  await vi.waitFor(() => expect(server.game.sessions.has(id!)).toBe(false));
});

describe("a path of its own", () => {
  const heard: string[] = [];
  // Set when these tests begin and not while they are collected, because the test of turns above
  // sets and deletes the same field.
  beforeAll(() => {
    debug.lines = {
      echo: {
        silence: 1,
        open: (_, line, query) => ({
          receive: (bytes) => line.send(new TextEncoder().encode(`${query.get("token")}: ${bytes}`)),
          left: () => heard.push("left"),
        }),
      },
      broken: {
        silence: 60,
        open() {
          throw new Error("a mistake");
        },
      },
    };
  });
  afterAll(() => {
    delete debug.lines;
  });

  test("has its own answers, and ends when nobody speaks for as long as it says", async () => {
    const socket = await open("echo?token=me");
    socket.on("message", (data) => heard.push(String(data)));
    socket.send("hello");
    // With a silence of 1 the line ends at the second tick of the server's clock after the
    // message: the count reaches 1, which is still allowed, then 2. The timeout leaves room for
    // that.
    await vi.waitFor(() => expect(heard).toEqual(["me: hello", "left"]), { timeout: 4000 });
  });

  test("leads nowhere when nobody answers there; a fault there ends that line alone", async () => {
    // "constructor" is inherited and no door of its own, a lone slash is not shortened to the
    // empty path, and "%" is compared as it stands, without decoding.
    for (const path of ["nobody", "constructor", "/", "%"]) await expect(open(path)).rejects.toThrow("401");
    const errors = vi.spyOn(console, "error").mockImplementation(() => {});
    // This one does open: the check beforehand asks only whether somebody answers at the path, and
    // the fault comes after that.
    const socket = await open("broken");
    await new Promise((closed) => socket.once("close", closed));
    expect(errors).toHaveBeenCalledOnce();
    errors.mockRestore();
    // The empty path is the game's own door, and it still opens after the fault.
    (await open("")).terminate();
  });
});
