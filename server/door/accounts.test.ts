/*
 * Logs in to a server that has its own login and gateway keys, to see who is let in and what the
 * platform named at login changes. The frames go straight into a Session, and its replies are
 * collected in an array instead of travelling over a socket.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { packFrame, unpackFrame } from "#main/socket/frame";
import { loginSign } from "#net/gatewayLogin";
import { decode, encode } from "#proto/codec";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { type RunningServer, startServer } from "../start";
import { LOCAL_KEY, tokenOf } from "./accounts";
import { Session } from "./Session";

const id = rpcMap["Gateway.Login"]!;
/** What the client's build has, too. */
const BUILD = "this build's own";
let server: RunningServer;
beforeAll(async () => {
  // Both keys are stubbed only while the server starts, and the environment is restored straight
  // afterwards.
  vi.stubEnv("LOGIN_KEY", "the user centre's own");
  vi.stubEnv("GATEWAY_KEY", BUILD);
  server = await startServer();
  vi.unstubAllEnvs();
});
afterAll(() => server.close());

/** Gives the answer's code. */
async function login(account: string, key: string, platform?: string, build = BUILD): Promise<number> {
  const replies: Uint8Array[] = [];
  const session = new Session(server.game, { send: (bytes) => void replies.push(bytes), close() {} });
  const fields = { token: tokenOf(account, key), account, serverId: 1, deviceId: "d", time: 1 };
  const request = { ...fields, sign: loginSign(fields, build), extension: { platform } };
  await session.receive(packFrame({ id, body: encode("C2G_Login", request) }));
  // The login reply is packed before the session takes on its new key, so it still unpacks with 0.
  return decode("G2C_Login", unpackFrame(replies[0]!, 0).body).result!.code;
}

test("where a user centre lets players in, nobody else does", async () => {
  expect((await fetch(`${server.http}account/login?account=77`)).status).toBe(400);
  expect(await login("77", LOCAL_KEY)).toBe(RET.Refused);
  expect(await login("77", "the user centre's own")).toBe(RET.Success);
  // The token is right here but the signature is made with another key: both have to match.
  expect(await login("77", "the user centre's own", "", LOCAL_KEY)).toBe(RET.Refused);
});

test.each([
  ["wechat", true],
  ["android", true],
  ["ios", false],
  ["browser", false],
])("on %s there are videos: %s", async (platform, has) => {
  // All four rows use the same account, so each login has to replace the platform left by the row
  // before.
  await login("88", "the user centre's own", platform);
  const { data } = server.game.read(server.game.enter("88"));
  expect(data.switch.ids.includes(12)).toBe(has);
});
