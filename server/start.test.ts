/*
 * Plays against one running server over sockets: each test joins under an account of its own,
 * sends requests as a client does and looks at the replies, at the client's copy of the data or at
 * the server's record. Battles are simulated here with the game's battle code and then reported,
 * so the server has a result and its inputs to check. The server is shared by the whole run, so
 * whatever a test replaces in it has to be put back.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { GOLD } from "#content/items";
import { tab } from "#content/tab";
import { endStage } from "#content/tables/stages/stage";
import type { NetHost } from "#net/NetHost";
import { decode, encode } from "#proto/codec";
import type { BattleResultRecord, Init, Messages, Requests } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { enterBattle } from "../GamePlay/battle/fighters/enterBattle";
import type { ServerBattleInfo } from "../GamePlay/battle/fighters/server";
import { BattleMode } from "../GamePlay/battle/sim/enums";
import { equipsAt } from "../GamePlay/gear/equipment/equipRules";
import { playLive } from "../tools/battles/live";
import { equip } from "./company/growth";
import { makeRich } from "./rich";
import { type RunningServer, startServer } from "./start";
import { TestClient } from "./testing/client";
import { nodeSocket } from "./testing/socket";

let server: RunningServer;
const clients: TestClient[] = [];
vi.spyOn(console, "log").mockImplementation(() => {});
beforeAll(async () => {
  server = await startServer();
});
afterAll(async () => {
  for (const client of clients) client.session.close();
  await server.close();
});

async function join(account: string, host: Partial<NetHost> = {}) {
  const client = new TestClient(account, nodeSocket, () => performance.now(), host);
  clients.push(client);
  expect(await new Promise<number>((done) => client.login(server.gateway, done))).toBe(1);
  // Turns the session's callback into a promise; R names the type of the reply and is not checked
  // at run time.
  const ask = <R extends keyof Messages = "SC_Common">(service: keyof Requests, method: string, request: object = {}) =>
    new Promise<Messages[R] & { result: Messages["Result"] }>((done) =>
      client.session.send(service, method, request, (_, reply) => done(reply)),
    );
  return { client, ask };
}
type Ask = Awaited<ReturnType<typeof join>>["ask"];

/**
 * A trip through JSON leaves bare data: a copy without prototypes and without fields that are
 * undefined.
 */
const plain = <T>(message: T): T => JSON.parse(JSON.stringify(message));

/** Fights the next stage with the gun on automatic; the result as a client reports it. */
async function fight(ask: Ask) {
  const { info } = await ask<"SC_CommonBattle">("BattleServer", "StageBegin");
  const record = plain(info) as ServerBattleInfo;
  const logic = enterBattle(record, BattleMode.Mainline, {
    BattleBegin: (battle) => playLive(battle, (l) => l.SetAutoBattle(true)),
  });
  const { cannon, skill, speed } = logic.GetBattleFrames();
  const frames = [cannon, skill, speed].map((map) => Object.fromEntries(map as Map<number, unknown>));
  return {
    result: logic.battleResult as Init<BattleResultRecord>,
    frames: { cannon: frames[0], skill: frames[1], speed: frames[2] },
  };
}

/** Fights until a victory, which is still to be reported. */
async function win(ask: Ask) {
  // Twelve tries at most. A defeat is reported before the next try; a victory goes back
  // unreported, so that a test can report it altered or twice.
  for (let fights = 0; fights < 12; fights++) {
    const end = await fight(ask);
    if (end.result.win) return end;
    await ask("BattleServer", "StageEnd", end);
  }
  throw new Error("the stage can't be won");
}

test("a new boss starts with a gun alone; each victory pays for what the guide asks next, and heroes come", async () => {
  const { client, ask } = await join("newcomer");
  const heroes = () => Object.keys(client.data.heroes?.hero ?? {}).length;
  expect(heroes()).toBe(0);
  const next = async () => {
    const before = client.data.battle!.stageId;
    // The stage number moves only with a victory, so defeats go round again; the fifth fight is
    // the last allowed.
    for (let fights = 0; client.data.battle!.stageId === before; fights++) {
      expect(fights).toBeLessThan(5);
      expect((await ask("BattleServer", "StageEnd", await fight(ask))).result.code).toBe(RET.Success);
    }
  };
  // The method is compared along with the code, so a failure names the step that was refused.
  const done = async (...[service, method, request]: Parameters<typeof ask>) =>
    expect([method, (await ask(service, method, request)).result.code]).toEqual([method, RET.Success]);
  // The order matters: each victory pays for the steps after it, and the count of heroes goes from
  // 0 to 1 with the chest and to 2 with the draw.
  await next();
  await done("HeroesServer", "LairdUp", { count: 9 });
  await done("HeroesServer", "LairdAdv", { id: 0 });
  await next();
  await done("ChestServer", "Open", { id: 11001, count: 1 });
  expect(heroes()).toBe(1);
  await next();
  await done("DrawServer", "HeroFree", { id: 1 });
  expect(heroes()).toBe(2);
  for (const gridId of [1, 2]) await done("HeroesServer", "HeroUp", { count: 1, gridId });
  expect(client.data.user!.power).toBeGreaterThan(0);
  const { info } = await ask<"SC_CommonBattle">("BattleServer", "StageBegin");
  expect(info!.fighters[0]!.skill).toMatchObject([{ id: 4001, level: 1 }]);
  // The server's record goes through the codec before it is compared, so whatever the codec does
  // to a message is done to both sides. Being equal as a whole shows that the changes sent along
  // the way add up to the server's state.
  const { data } = server.game.read(client.data.user!.id);
  expect(client.data).toEqual(plain(decode("UserData", encode("UserData", data))));
});

test("a victory that its replay does not show counts for nothing, nor does the same one twice", async () => {
  const { client, ask } = await join("cheat");
  const { result, frames } = await win(ask);
  const end = async (changes: object) =>
    (await ask("BattleServer", "StageEnd", { result: { ...result, ...changes }, frames })).result.code;
  // Refused reports do not use the battle up: the unchanged one still succeeds below, and only
  // then is there no battle left to end.
  expect(await end({ check: "win: true tick: 34 " })).toBe(RET.BattleResultNotSame);
  expect(await end({ id: 99 })).toBe(RET.BattleIdNotMatch);
  expect(client.data.battle!.stageId).toBe(70101);
  expect(await end({})).toBe(RET.Success);
  expect(await end({})).toBe(RET.BattleNotExist);
  expect(client.data.battle!.stageId).toBe(70102);
});

test("forged victories are fought one after the other, also on a new line, while everybody else plays on", async () => {
  const { workers } = server.game;
  // Taken before the spy replaces it, so the mock can still run the real fight.
  const { fight } = workers!;
  let release = () => {};
  const held = new Promise<void>((done) => {
    release = done;
  });
  let [together, most] = [0, 0];
  const fights = vi.spyOn(workers!, "fight").mockImplementation(async (battle) => {
    // Counts the fights under way and keeps the highest count; two at a time would leave 2 there,
    // and the test wants 1.
    most = Math.max(most, ++together);
    await held;
    const end = await fight(battle);
    together--;
    return end;
  });
  const [forger, neighbour] = [await join("forger"), await join("neighbour")];
  const { info } = await forger.ask<"SC_CommonBattle">("BattleServer", "StageBegin");
  const codes: number[] = [];
  const forge = async (tick: number) => {
    const result = { id: info!.id, win: true, tick, check: "win: true" };
    codes.push((await forger.ask("BattleServer", "StageEnd", { result, frames: {} })).result.code);
  };
  // All three go out without waiting for an answer, and the first is held in the worker while the
  // line is cut.
  const forged = [1, 2, 3].map(forge);
  await vi.waitFor(() => expect(fights).toHaveBeenCalled());
  server.cut();
  // No game loop runs here, so a timer calls OnUpdate, which the session needs to open a line
  // again.
  const frames = setInterval(() => {
    for (const { client } of [forger, neighbour]) client.session.OnUpdate();
  }, 5);
  await vi.waitFor(() => expect(forger.client.session.isOpen).toBe(true));
  for (let n = 0; n < 10; n++)
    expect((await neighbour.ask("BattleServer", "StageBegin")).result.code).toBe(RET.Success);
  // Ten answers for the neighbour have come while not one forged report is answered yet: the held
  // fight keeps back the forger only.
  expect(codes).toEqual([]);
  release();
  await Promise.all(forged);
  expect([codes, most]).toEqual([Array(3).fill(RET.BattleVerifyFailed), 1]);
  clearInterval(frames);
  fights.mockRestore();
});

test("the last stage stays: its chapter is paid with it, and after the first victory only coins and a chest come", async () => {
  const { client, ask } = await join("veteran");
  const { id } = client.data.user!;
  const lastChapter = Object.keys(tab.chapter).length;
  // Skips the long way there: the record is set to the last stage, with just the last chapter
  // still to be paid.
  server.game.change(id, (call) => {
    makeRich(call);
    const { battle, heroes } = call.player;
    Object.assign(battle, { stageId: endStage, takeChapter: lastChapter - 1 });
    for (const grown of [heroes.laird, ...Object.values(heroes.grids)])
      Object.assign(grown!, { level: 300, stage: 20, equips: equipsAt(80) });
    for (const one of [...Object.values(heroes.hero), ...Object.values(heroes.gun)]) one!.star = 30;
    equip(call.player, tab.pace[endStage]!);
  });
  const { reward, award, adl } = tab.stage[endStage]!;
  const always = [
    { id: GOLD, count: reward },
    { id: adl, count: 1 },
  ];
  const items = (prices: readonly (readonly [number, number])[] = []) => prices.map(([id, count]) => ({ id, count }));
  const shown = async () => plain((await ask("BattleServer", "StageEnd", await win(ask))).result.show);
  expect(await shown()).toMatchObject([...always, ...items(award), ...items(tab.chapter[lastChapter]!.Re)]);
  // Arrays must be of equal length for toMatchObject, so anything beyond coins and chest would
  // fail here.
  expect(await shown()).toMatchObject(always);
  expect(client.data.battle).toMatchObject({ stageId: endStage, takeChapter: lastChapter });
});

test("who moves the server's clock moves the clients'", async () => {
  const syncTime = vi.fn();
  const { ask } = await join("clockmaker", { syncTime });
  await ask("DebugServer", "ReqCommand", { str: "time 2027-03-13 19:58" });
  expect(new Date(syncTime.mock.lastCall![0]).toISOString()).toContain("2027-03-13T11:58");
});

test("a cut line is mended, and what was asked on it is answered on the next", async () => {
  const { client, ask } = await join("traveller");
  // Not awaited, so the line is cut while the request is still unanswered.
  const answer = ask("PlayerServer", "Rename", { newName: "路上的店" });
  server.cut();
  const frames = setInterval(() => client.session.OnUpdate(), 5);
  expect((await answer).result.code).toBe(RET.Success);
  clearInterval(frames);
  // A count of 1 shows that the rename was carried out once, though it was asked on one line and
  // answered on another.
  expect([client.data.user!.name, client.data.rename!.hasRenameTime, client.locks]).toEqual(["路上的店", 1, []]);
});

test("a disk that is full ends a player's line, not the server", async () => {
  const { client, ask } = await join("collector");
  const full = () => {
    throw new Error("no space left");
  };
  const quiet = vi.spyOn(console, "error").mockImplementation(() => {});
  // The request can't be written, nor that the player has left.
  const save = vi.spyOn(server.game.store, "write").mockImplementationOnce(full).mockImplementationOnce(full);
  const frames = setInterval(() => client.session.OnUpdate(), 5);
  expect((await ask("PlayerServer", "Rename", { newName: "满仓" })).result.code).toBe(RET.Success);
  // Two throws prove that the failures did take place; the third write reaches the real store
  // again, and so the rename can succeed.
  expect([save.mock.results.slice(0, 2).map(({ type }) => type), client.data.user!.name]).toEqual([
    ["throw", "throw"],
    "满仓",
  ]);
  clearInterval(frames);
  save.mockRestore();
  quiet.mockRestore();
});
