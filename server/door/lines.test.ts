import type { IncomingMessage } from "node:http";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { WebSocket } from "ws";
import { packFrame } from "#main/socket/frame";
import { loginSign } from "#net/gatewayLogin";
import { encode } from "#proto/codec";
import { rpcMap } from "#proto/rpc";
import { type RunningServer, startServer } from "../start";
import { chatTokenOf, LOCAL_KEY, tokenOf } from "./accounts";
import { mayConnect } from "./lines";

vi.spyOn(console, "log").mockImplementation(() => {});
let server: RunningServer;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.close());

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
  await new Promise((open, fail) => socket.once("open", open).once("error", fail));
  const fields = { token: tokenOf(account, LOCAL_KEY), account, serverId: 1, deviceId: "d", time: 1 };
  const login = encode("C2G_Login", { ...fields, sign: loginSign(fields, LOCAL_KEY) });
  socket.send(packFrame({ id: rpcMap["Gateway.Login"]!, body: login }));
  await vi.waitFor(() => expect(heard).toBe(1));
  return { socket, heard: () => heard };
}

test("another page gets no line", async () => {
  await expect(rude("a", { origin: "https://evil.example" })).rejects.toThrow("401");
});

test("whoever asks too often waits, and is answered", async () => {
  const { socket, heard } = await rude("b");
  const hello = packFrame({ id: 0, body: new Uint8Array() });
  for (let n = 0; n < 150; n++) socket.send(hello);
  await vi.waitFor(() => expect(heard()).toBeGreaterThan(90));
  expect(heard()).toBeLessThanOrEqual(100);
  await vi.waitFor(() => expect(heard()).toBe(151), { timeout: 3000 });
  socket.terminate();
});

test("whoever reads no answers loses the line", async () => {
  const { socket } = await rude("c");
  const [id] = [...server.game.sessions.keys()];
  socket.pause();
  for (let n = 0; n < 40 && server.game.sessions.has(id!); n++)
    server.game.change(id!, (call) =>
      call.push("System.SyncMarquee", { marquee: [{ params: Array(1e5).fill(2 ** 50) }] }),
    );
  await vi.waitFor(() => expect(server.game.sessions.has(id!)).toBe(false));
});

test("what was signed for the chat lets nobody in", () => {
  const [, last, proof] = chatTokenOf(7, 100, LOCAL_KEY).split(".");
  expect(proof).not.toBe(tokenOf(`7.${last}`, LOCAL_KEY));
});
