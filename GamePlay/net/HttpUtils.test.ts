/*
 * Tests two requests of `HttpUtils`: players' cards against a real server started for this run,
 * and stored battles against answers that the test makes up. `answering` swaps the platform's
 * request and empties `heard`, where the host writes locks, unlocks and tips, so it has to run
 * before anything is asked.
 */
import { base64Encode } from "@bufbuild/protobuf/wire";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { platform, setPlatform } from "#engine/platform";
import { encode } from "#proto/codec";
import { type RunningServer, startServer } from "../../server/start";
import { HttpManager } from "./HttpManager";
import { HttpUtils } from "./HttpUtils";
import { ServerManager } from "./ServerManager";

let server: RunningServer;
let heard: string[];
/**
 * Kept to be put back at the end, and as the base of what `answering` sets.
 */
const before = platform;
beforeAll(async () => {
  server = await startServer();
  HttpManager.Create();
  const host = {
    lock: () => heard.push("lock"),
    unlock: () => heard.push("unlock"),
    showTip: (text: string) => heard.push(text),
    serverUrl: () => server.http,
  };
  ServerManager.Create().host = host as unknown as ServerManager["host"];
});
afterAll(async () => {
  setPlatform(before);
  ServerManager.Instance().Dispose();
  HttpManager.Instance().Dispose();
  await server.close();
});

/** Answers with this instead of asking the server. */
function answering(request?: () => Promise<{ status: number; text: string }>): void {
  heard = [];
  const ask = async ({ url }: { url: string }) => {
    const reply = await fetch(url);
    return { status: reply.status, text: await reply.text() };
  };
  setPlatform({ ...before, request: request ?? ask });
}
test("cards of players come from the game's server, under a lock", async () => {
  answering();
  const id = server.game.enter("三号店");
  // Asks for a second id, 5, yet expects a single card: `toMatchObject` also compares the length
  // of arrays.
  const cards = await new Promise((done) => HttpUtils.getCrossPlayerInfo([id, 5], ({ data }) => done(data)));
  expect(cards).toMatchObject([{ uid: id, name: "三号店", avatarInfo: { avatar: 0, frame: 0 } }]);
  expect(heard).toEqual(["lock", "unlock"]);
});

/**
 * Properly encoded, so that the first case goes through the decoding as well.
 */
const replay = base64Encode(encode("BattleReplay", { result: { win: true } }));
// An expired battle gives only a tip; the damaged one and the server's error run the error
// callback too.
test.each([
  ["a stored battle", 200, { data: { replay, time: 3 } }, ["shown 3 true"]],
  ["an expired one", 200, {}, ["战报已过期"]],
  ["a damaged one", 200, { data: { replay: "AAAA" } }, ["暂无战报", "failed"]],
  ["a server's error", 500, {}, ["暂无战报", "failed"]],
])("%s is shown or explained", async (_, status, answer, outcome) => {
  answering(async () => ({ status, text: JSON.stringify(answer) }));
  HttpUtils.getBattleReplay(
    7,
    ({ time, battleReplay }) => heard.push(`shown ${time} ${battleReplay.result?.win}`),
    () => heard.push("failed"),
  );
  // The outcome arrives through callbacks, hence the waiting. Order counts: the lock has to be
  // gone before anything is shown or explained.
  await vi.waitFor(() => expect(heard).toEqual(["lock", "unlock", ...outcome]));
});
