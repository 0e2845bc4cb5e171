/*
 * Starts real servers to check the list that players choose from: who is listed, which address
 * each is reached at, and which lists or data files are turned down at the start. Servers ask each
 * other over HTTP for an account's role, so the first test needs two running at once. Files live
 * in folders of their own that vanish with the test.
 */
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, onTestFinished, test, vi } from "vitest";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import type { ServerList, ServerNews } from "../../GamePlay/startup/login/lobby";
import { startServer } from "../start";
import { readServers, type Servers } from "./servers";

function folder(): string {
  const path = mkdtempSync(join(tmpdir(), "servers-"));
  onTestFinished(() => rmSync(path, { recursive: true }));
  return path;
}

test("players find all servers and who they are there, whichever they ask; one that is down is closed", async () => {
  // Nobody is expected to listen at port 1, so asking there fails and the third server shows state
  // 0.
  const servers: Servers = { 3: "http://127.0.0.1:1/" };
  const [one, two] = await Promise.all([1, 2].map((id) => startServer({ id, servers, isPublic: true })));
  // The addresses are known only once both run. They go into the same object that both servers
  // were given, so each finds the other.
  Object.assign(servers, { 1: one!.http, 2: two!.http });
  onTestFinished(async () => void (await Promise.all([one!.close(), two!.close()])));
  const player = two!.game.enter("老王");

  const ask = async (path: string) => (await (await fetch(one!.http + path)).json()).data;
  const { groups, roles }: ServerList = await ask(`server/list?account=${encodeURIComponent("老王")}`);
  expect(groups[0]!.servers.map(({ id, state }) => [id, state])).toEqual([
    [1, 1],
    [2, 1],
    [3, 0],
  ]);
  // The first server has no such player and answers null, which is dropped from the roles; the
  // second one's card comes from asking it.
  expect(roles).toMatchObject([{ sid: 2, uid: player, name: "老王" }]);
  expect(((await ask("server/info?server=2")) as ServerNews).gateway).toBe(`${two!.gateway}/`);

  const command = { head: { sn: 1, guide: 1 }, str: "rich" };
  expect(two!.game.answer(player, rpcMap["Debug.ReqCommand"]!, command).result.code).toBe(RET.Refused);
});

test("a server alone is reached as its page is: over HTTPS on a safe line", async () => {
  const server = await startServer();
  onTestFinished(() => server.close());
  const gateway = async (headers: Record<string, string>) => {
    const answer = await fetch(`${server.http}server/list`, { headers });
    const { groups }: ServerList = (await answer.json()).data;
    return (groups[0]!.servers[0] as { gateway?: string }).gateway;
  };
  // Without a list of servers the address is the one the request came in on, with "http" turned
  // into "ws".
  expect(await gateway({})).toBe(`${server.gateway}/`);
  const proxy = { "X-Forwarded-Proto": "https", "X-Forwarded-Prefix": "/server" };
  expect(await gateway(proxy)).toBe(`${server.gateway.replace("ws", "wss")}/server/`);
});

// One row for each way to fail: no JSON, an entry without protocol and closing slash, and a list
// without the server's own number.
test.each([
  ["no list", "{", /can't be used/],
  ["an address that is none", '{ "1": "one.example" }', /"1": "one.example" is no server/],
  ["the others alone", '{ "2": "https://two.example/" }', /lacks this one, 1/],
])("a file with %s says what is wrong", (_, text, why) => {
  const file = join(folder(), "servers.json");
  writeFileSync(file, text);
  expect(() => readServers(file, 1)).toThrow(why);
});

test("a server does not take the players of another one", async () => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  const dataFile = join(folder(), "players.mdb");
  // The first start marks the file as belonging to server 2, even though nobody has played.
  await (await startServer({ id: 2, dataFile })).close();
  await expect(startServer({ id: 3, dataFile })).rejects.toThrow("has the players of server 2");
  // Nor does it keep the file to itself after that.
  await (await startServer({ id: 2, dataFile })).close();
});
