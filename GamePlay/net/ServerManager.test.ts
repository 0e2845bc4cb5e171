/*
 * Drives a ServerManager through fake sockets, a clock moved by hand and a host that notes what it
 * is told. Requests end up in `receive`, which unpacks and notes them, while `say` packs a server
 * message and hands it to a socket. Both write, directly or through the session, into the one log
 * `heard`, so the order of its entries is part of what is tested. Deadlines and new connections
 * depend on the frames that `pass` runs. Before each test a new session is logged in at number 40,
 * so its first request is number 41.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { GOLD } from "#content/items";
import { fillTab } from "#content/tab";
import errorCode from "#content/tables/shell/errorCode";
import type { Socket } from "#engine/platform";
import { BaseServer } from "#main/BaseServer";
import { packFrame, unpackFrame } from "#main/socket/frame";
import { decode, encode } from "#proto/codec";
import type { Init, Messages } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpc, rpcMap } from "#proto/rpc";
import { fakeServer, net } from "./fakeServer";
import type { Asker } from "./NetHost";
import type { Reply } from "./ProtocolParser";
import { ServerManager, send } from "./ServerManager";

/** What happened, in order: requests on the wire, and what the game around the session was told. */
let heard: string[];
/**
 * Oldest first, and none is removed: the length tells how often the session has connected, and the
 * last one is the current line.
 */
let sockets: Socket[];
let time: number;
let session: ServerManager;
let asker: Asker | undefined;
const KEY = 0x1234;

const host = {
  openSocket: () => {
    // Closing tells nobody; a test that wants a loss calls `onclose` or `onerror` itself.
    const socket: Socket = { close: () => {}, send: receive };
    sockets.push(socket);
    return socket;
  },
  now: () => time,
  serverUrl: () => "",
  syncTime: () => {},
  lock: () => heard.push("lock"),
  unlock: () => heard.push("unlock"),
  showTip: (text: string) => heard.push(`tip ${text}`),
  showNetworkDialog: (text: string) => heard.push(`dialog ${text}`),
  guideStep: () => 7,
  asker: () => asker,
  createFacade: (name: string) =>
    Object.assign(
      new BaseServer(),
      name === "HeroesServer"
        ? { HeroUp: (_f: object, _r: object, code: number) => heard.push(`facade ${code}`) }
        : {
            Sync: () => heard.push("mail"),
            // Throws on purpose, to show that the caller still hears the answer after its facade
            // has failed.
            Read: () => {
              throw new Error("a facade's mistake");
            },
          },
    ),
  keep: ({ result }: Reply) => result?.data?.vip && heard.push("data"),
  showCodes: false,
};
const login = { token: "t", account: "a", serverId: 3, deviceId: "d", time: 1, sign: "" };

function receive(bytes: Uint8Array): void {
  // The login goes out before there is a key, so it is unpacked with 0. The session counts as open
  // before it sends its waiting requests again, so those already need the key.
  const { id, body } = unpackFrame(bytes, session.isOpen ? KEY : 0);
  if (!id) return;
  const type = rpc[id]!.request!;
  const { head, ...fields } = decode(type, body) as Messages["CS_HeroUp"];
  // Requests with a `count` are noted with number and fields, as in `HeroUp 41
  // {"count":2,"gridId":1}`; a login has no head and is just `Login`.
  heard.push(`${rpc[id]!.method} ${head?.sn ?? ""}${"count" in fields ? ` ${JSON.stringify(fields)}` : ""}`.trim());
}
/**
 * Speaks on the newest line unless given an older socket, which stands for a message from a line
 * already lost.
 */
function say(name: string, reply: Init<Messages["G2C_Login"]>, socket = sockets.at(-1)!): void {
  const id = rpcMap[name]!;
  socket.onmessage!(packFrame({ id, body: encode(rpc[id]!.reply, reply as object) }));
}
/**
 * `sn` is the number at which the player's last game left off. With 0 the session keeps its own
 * count, since it takes the larger of the two.
 */
function open(sn = 0): void {
  sockets.at(-1)!.onopen!();
  sockets.at(-1)!.onmessage!(packFrame({ id: 0, body: new Uint8Array() }));
  say("Gateway.Login", { result: { code: 1, sn }, key: KEY });
}
/** Frames run, at least one a second; or none, while the page is out of sight. */
const pass = (ms: number, frame = 1000) => {
  const end = time + ms;
  // The body runs before the test, so `pass(0)` gives one frame without moving the clock.
  // `pass(2500)` gives frames after 1000, 2000 and 2500 milliseconds.
  do {
    time = Math.min(time + frame, end);
    session.OnUpdate();
  } while (time < end);
};
/**
 * Empties the log as it returns it, so the next expectation starts from nothing.
 */
const said = () => heard.splice(0);
const heroUp = (count: number) =>
  session.send("HeroesServer", "HeroUp", { count, gridId: 1 }, (sn) => heard.push(`ok ${sn}`));

vi.spyOn(console, "log").mockImplementation(() => {});
vi.spyOn(console, "error").mockImplementation(() => {});
beforeEach(() => {
  fillTab({ errorCode });
  [heard, sockets, time, asker] = [[], [], 0, undefined];
  session = new ServerManager();
  session.use(host);
  session.connect(
    "ws://",
    () => login,
    () => {},
  );
  open(40);
  said();
});

test("an answer frees the input, reaches the models, the facade and the caller, then shows what went wrong", () => {
  heroUp(2);
  say("Heroes.HeroUp", { result: { code: RET.ItemNotEnough, sn: 41, data: { vip: {} } } });
  // The first two entries, the lock and the request itself, are skipped. The tip appears because
  // this caller has no error handler.
  expect(said().slice(2)).toEqual(["unlock", "data", "facade 300", "ok 41", "tip 道具不足"]);
  session.send("MailServer", "Read", { all: true }, undefined, (code, text) => heard.push(`${code} ${text}`));
  say("Mail.Read", { result: { code: RET.MailNoUnRead, sn: 42 } });
  expect(said().slice(-2)).toEqual(["unlock", "1003 没有新来的信"]);
});

test("after a loss the line comes back by itself, and what is unanswered goes out again under its number", () => {
  heroUp(2);
  sockets[0]!.onclose!(1006);
  // Equal to the request that just lost its line, so it joins that one as a second caller; the
  // request for 3 waits as a new one.
  heroUp(2);
  heroUp(3);
  expect(said()).toEqual(["lock", 'HeroUp 41 {"count":2,"gridId":1}', "unlock"]);
  pass(0);
  open();
  expect(said()).toEqual([
    "Login",
    "lock",
    'HeroUp 41 {"count":2,"gridId":1}',
    "lock",
    'HeroUp 42 {"count":3,"gridId":1}',
  ]);
  // The old socket no longer counts: its answer must not settle a request that now waits on the
  // new line.
  say("Heroes.HeroUp", { result: { code: 1, sn: 41 } }, sockets[0]);
  expect(said()).toEqual([]);
  say("Heroes.HeroUp", { result: { code: 1, sn: 41 } });
  expect(said()).toEqual(["unlock", "facade 1", "ok 41", "ok 41"]);
});

test("whoever taps again without a line reads why nothing happens, and hears one answer; others hear it, too", () => {
  const tap = (touch: number, screen: string, done?: () => void) => {
    asker = { touch, screen };
    session.send("HeroesServer", "HeroUp", { count: 2, gridId: 1 }, done);
    asker = undefined;
  };
  const says = (what: string) => () => heard.push(what);
  sockets[0]!.onclose!(1006);
  // Asked by the game itself, so there is no tip, and no later tap takes this caller's place.
  session.send("HeroesServer", "HeroUp", { count: 2, gridId: 1 }, says("model"));
  expect(said()).toEqual([]);
  tap(1, "Heroes", says("first"));
  // Same touch as before, so it is another part of one tap and both callers stay. The tip isn't
  // repeated, as less than two seconds have passed.
  tap(1, "Heroes", says("its part"));
  expect(said()).toEqual(["tip 网络已断开，正在重新连接…"]);
  tap(2, "Bag", says("bag"));
  // A new touch on the same screen replaces both callers of touch 1. The one from the bag stays,
  // being on another screen, and the next tap, without a callback, replaces nobody.
  tap(3, "Heroes", says("second"));
  tap(4, "Heroes");
  pass(0);
  open();
  said();
  say("Heroes.HeroUp", { result: { code: 1, sn: 41 } });
  expect(said()).toEqual(["unlock", "facade 1", "model", "bag", "second"]);
});

test("a request at which the server hangs up ends after ten sendings, and those behind it are answered", () => {
  heroUp(1);
  heroUp(2);
  let sent = 1;
  // The tenth loss gives the request up, and the loop's last step then raises `sent` to 11. The
  // bound of 20 ends the loop should the request never be given up.
  for (; sent < 20 && !heard.includes("ok 0"); sent++) {
    sockets.at(-1)!.onclose!(1006);
    pass(10_000);
    open();
  }
  expect([sent, said().filter((what) => /^(ok|tip)/.test(what))]).toEqual([
    11,
    ["ok 0", "tip 服务器没有回应，请稍后再试"],
  ]);
  say("Heroes.HeroUp", { result: { code: 1, sn: 42 } });
  expect(said().at(-1)).toBe("ok 42");
});

test("a server that is away is called at once, then every second, from the seventh time every five", () => {
  const calls: number[] = [];
  for (let tick = 0; tick < 200; tick++) {
    const before = sockets.length;
    if (tick === 0) sockets.at(-1)!.onclose!(1006);
    // Steps of 100 milliseconds are a single frame each, so a call is timed to a tenth of a
    // second.
    pass(100);
    if (sockets.length > before) {
      calls.push(time);
      sockets.at(-1)!.onerror!("refused");
    }
  }
  expect(calls).toEqual([100, 1100, 2100, 3100, 4100, 5100, 10100, 15100]);
  expect(said()).toEqual(["tip 网络已断开，正在重新连接…"]);
});

test("silence, an unanswered login and an unanswered request each lead to a new line, but not for ever", () => {
  for (let t = 0; t < 20; t++) pass(1000);
  expect(sockets.length).toBe(1);
  pass(1000);
  expect(sockets.length).toBe(2);
  open();
  heroUp(1);
  for (let t = 0; t < 3; t++) {
    // Each round reaches the ten second deadline. The first two use up a try and bring a new line,
    // the third uses the last try and gives up, so the count stays at 4.
    pass(10_000);
    pass(0);
    if (sockets.length === 3 + t) open();
  }
  expect(sockets.length).toBe(4);
  expect(said().slice(-2)).toEqual(["ok 0", "tip 服务器没有回应，请稍后再试"]);
});

test("whoever looks again after a minute has a new line at once, though the clock of the old one stood still", () => {
  const device = vi.spyOn(Date, "now").mockReturnValue(0);
  // The device clock moves while `time` stands still. The first absence lasts 59 seconds and keeps
  // the line; the second runs from 59 to 120, which is 61 seconds, and replaces it.
  const lines = [59_000, 120_000].map((back) => {
    session.OnDisable();
    device.mockReturnValue(back);
    session.OnEnable();
    pass(0);
    return sockets.length;
  });
  device.mockRestore();
  expect(lines).toEqual([1, 2]);
});

test("while a page is out of sight nobody is late", () => {
  heroUp(1);
  // One frame after 50 seconds. All but the second a frame may take is excused, so the deadline
  // moves from 10 to 59 seconds: at 58 nobody is late, at 60 the request is.
  pass(50_000, 50_000);
  expect(sockets.length).toBe(1);
  pass(8000);
  expect(sockets.length).toBe(1);
  pass(2000);
  expect(sockets.length).toBe(2);
});

test("an answer that comes after its caller gave up still reaches the models", () => {
  // The last argument leaves the request a single try, so it is given up at its first deadline
  // while the line stays open for the late answer.
  session.send("HeroesServer", "HeroUp", { count: 1, gridId: 1 }, () => heard.push("ok"), undefined, false, false);
  pass(10_000);
  expect(said().at(-1)).toBe("tip 服务器没有回应，请稍后再试");
  say("Heroes.HeroUp", { result: { code: 1, sn: 41 } });
  expect(said()).toEqual(["facade 1"]);
});

test("pushes count once and in order; a missing one brings a new line", () => {
  const push = (sn: number) => say("Mail.Sync", { result: { code: 1, sn, isN: 1 } });
  // 1 and 2 are next in order, the second 2 and 1 are old, and 0 stands outside the sequence:
  // three are heard. The 4 that follows leaves a gap after 2, so it isn't handled.
  for (const sn of [1, 2, 2, 1, 0]) push(sn);
  expect(said()).toEqual(["mail", "mail", "mail"]);
  push(4);
  pass(0);
  expect([said(), sockets.length]).toEqual([[], 2]);
});

test.each([
  ["Gateway.Error", RET.KickedOut, "您的账号在别处登录了"],
  ["Heroes.HeroUp", RET.Maintain, "店铺正在装修，请稍后重新进入游戏"],
  ["Gateway.Error", 77, "和服务器的连接断开了，请重新进入游戏"],
])("%s with code %i ends the session with its text", (name, code, text) => {
  heroUp(1);
  said();
  say(name, { result: { code, sn: 41 } });
  // A minute of frames shows that the session stays closed and makes no attempt to reconnect.
  pass(60_000);
  expect([said(), sockets.length]).toEqual([["unlock", "ok 0", `dialog ${text}`], 1]);
});

test("what can't be sent is reported, and a frame that makes no sense changes nothing", () => {
  const failed = (code: number) => heard.push(`failed ${code}`);
  // A fraction can't be encoded for this field, and the next method doesn't exist. Neither uses up
  // a number, which is why the request further down still gets 41.
  session.send("HeroesServer", "HeroUp", { count: 1.5 }, undefined, failed);
  session.send("HeroesServer", "Sing", {}, undefined, failed);
  expect(said()).toEqual(["failed 0", "failed 0"]);
  for (const junk of [[], [1], Array(16).fill(255), [0, 0, 0, 17, 0, 0, 78, 32, ...Array(8).fill(0), 255]])
    sockets[0]!.onmessage!(new Uint8Array(junk));
  heroUp(1);
  say("Heroes.HeroUp", { result: { code: 1, sn: 41 } });
  expect(said().at(-1)).toBe("ok 41");
});

test("a screen's test sees what was asked and says what is answered", () => {
  fakeServer(host);
  said();
  net.answer = (_, method) => (method === "HeroUp" ? { result: { code: 300, show: [{ id: GOLD, count: 2 }] } } : {});
  // Goes through the shared instance and not `session`. The callback finds code and granted items
  // on the reply itself, and runs before the tip.
  send("HeroesServer", "HeroUp", { count: 1, gridId: 3 }, ({ code, show }) => heard.push(`${code} ${show[0]?.count}`));
  expect(net.sent).toEqual([["HeroesServer", "HeroUp", { count: 1, gridId: 3 }]]);
  expect(said()).toEqual(["lock", "unlock", "facade 300", "300 2", "tip 道具不足"]);
  // The shared instance outlives a test, so it is given up here and doesn't carry its state on.
  ServerManager.Instance().Dispose();
});
