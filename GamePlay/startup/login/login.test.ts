import { beforeEach, expect, test, vi } from "vitest";
import { platform } from "#engine/platform";
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { Singletons } from "#main/Singleton";
import type { AccountManager } from "#main/sdk/account/AccountManager";
import { consent } from "#main/sdk/consent";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { SystemInfo } from "#main/sdk/records";
import { SdkManager } from "#main/sdk/SdkManager";
import { ViewManager } from "#main/ViewManager";
import type { LoginHeard } from "#net/NetHost";
import { ServerManager } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { openScreen, tap, wait } from "#testing";
import { gameHost } from "../gameHost";
import { awaitOpening } from "../maintenance";
import { persist } from "../persist";
import { askAccount } from "./askAccount";
import type { ConsentDialog } from "./ConsentDialog";
import { GameLoginManager } from "./GameLoginManager";
import { type GameServer, lobby } from "./lobby";
import type { NetworkDialog } from "./NetworkDialog";
import { lastType } from "./platformAccount";

const session = Singletons.AddSingleton(ServerManager.Create());
session.use(gameHost);
Singletons.AddSingleton(DeviceManager.Create());
const login = Singletons.AddSingleton(GameLoginManager.Create());

/** What each server answers to a login: a result code. */
const codes: Record<string, number> = {};
const servers: GameServer[] = [1, 2].map((id) => ({ id, name: `${id}号街`, state: 1, gateway: `ws://${id}` }));
const saying = (code: number, id: string) =>
  ({ result: { code, data: { user: { id: 100 + Number(id), name: `老板${id}` } } }, time: 1.8e12 }) as any;

beforeEach(() => {
  for (const id of [1, 2]) codes[id] = 1;
  lobby.login = async (account) => ({ userId: account, token: "t" });
  lobby.servers = async () => ({ groups: [{ name: "", servers }], roles: [] });
  lobby.news = async (_, id) => ({ gateway: `ws://${id}`, ver: { state: 1 } });
  session.connect = (url, _, heard: LoginHeard) => {
    const id = url.at(-1)!;
    setTimeout(() => heard(saying(codes[id]!, id), codes[id]!));
  };
});

/** Waits for the system dialog and gives it. */
const dialog = () =>
  vi.waitFor(() => {
    wait(700);
    const top = ViewManager.Instance().urgent.at(-1) as NetworkDialog | undefined;
    expect(top?.className).toBe("NetworkDialog");
    return top!;
  });

test("the door asks for a name, says why nobody gets in, and remembers who did", async () => {
  const door = await openScreen("LoginView", {});
  const done = askAccount(door);
  await vi.waitFor(() => expect(door.ui.entry.visible).toBe(true));
  codes[1] = RET.Refused;
  door.ui.name.text = "老王";
  tap(door.ui.start);
  const refused = await dialog();
  expect(refused.ui.desc.text).toBe("进不了店，请再试一次。");
  tap(refused.ui.first);
  await vi.waitFor(() => expect(door.ui.entry.visible).toBe(true));
  codes[1] = 1;
  // The name is still there.
  tap(door.ui.start);
  await done;
  expect([getModel("UserModel").getUserName(), login.lastAccount, platform.storage.get("LOCAL_SERVER_ID")]).toEqual([
    "老板1",
    "老王",
    "1",
  ]);
});

test("where somebody would be told, a new device is asked once; either answer leads on", async () => {
  SystemInfo.gaServer = "https://events.test/";
  vi.spyOn(platform, "loadText").mockResolvedValue('{ "files": {}, "pages": [] }'); // no pictures
  const door = await openScreen("LoginView", {});
  const entered = () => vi.waitFor(() => expect(door.ui.entry.visible).toBe(true));
  void askAccount(door);
  const card = await vi.waitFor(() => {
    wait(700);
    const top = ViewManager.Instance().getCurDialog() as ConsentDialog | undefined;
    expect(top?.className).toBe("ConsentDialog");
    return top!;
  });
  expect([consent.isOpen, door.ui.entry.visible]).toEqual([true, false]);
  tap(card.ui.no);
  await entered();
  door.showLoading(0, "");
  void askAccount(door);
  await entered();
  expect(consent.given).toBe(false);
  SystemInfo.gaServer = "";
  vi.restoreAllMocks();
});

test("who types nothing goes in as this device, if that remembers them", async () => {
  const accounts = vi.spyOn(lobby, "login");
  const enter = async () => {
    const door = await openScreen("LoginView", {});
    const done = askAccount(door);
    await vi.waitFor(() => expect(door.ui.entry.visible).toBe(true));
    const { text, visible } = door.ui.name;
    door.ui.name.text = " ";
    tap(door.ui.start);
    return { done, text, visible, door };
  };
  await (await enter()).done;
  const again = await enter();
  await again.done;
  const [first, second] = accounts.mock.calls.map(([account]) => account);
  // Somebody known is not asked again: another name would be another player.
  expect([again.text, again.visible, first?.length, second]).toEqual(["", false, 32, first]);
  const forgetful = vi.spyOn(platform.storage, "set").mockReturnValue(false);
  const { door } = await enter();
  expect([door.ui.entry.visible, accounts.mock.calls.length]).toEqual([true, 2]);
  forgetful.mockRestore();
});

test.each([
  ["one that is new", [0, 1, 3], 3],
  ["the first that is open, where none is new", [0, 2, 1], 2],
])("whoever has no street yet, or one that is gone, is sent to %s", async (_, states, id) => {
  platform.storage.set("LOCAL_SERVER_ID", "9");
  login.OnLoad();
  const streets = states.map((state, i) => ({ id: i + 1, name: "", state, gateway: "" }));
  lobby.servers = async () => ({ groups: [{ name: "", servers: streets }], roles: [] });
  expect((await login.findServer()).id).toBe(id);
  login.server = servers[0];
});

test("a server that can't be reached changes nothing; another one brings its own player", async () => {
  codes[2] = 4242;
  await login.switchServer(2, "2号街");
  expect([getModel("UserModel").getUserName(), login.server?.id]).toEqual(["老板1", 1]);
  codes[2] = 1;
  await login.switchServer(2, "2号街");
  expect([getModel("UserModel").getUserName(), login.server?.id]).toEqual(["老板2", 2]);
  expect(ViewManager.Instance().lockedBy).not.toContain("switchServer");
});

test("a platform that knows who plays needs one tap; when it fails, the next one tries again", async () => {
  const sdk = SdkManager.getInstance();
  const signIn = vi
    .fn()
    .mockRejectedValueOnce({ errMsg: "Req_LoginFail" })
    .mockResolvedValue({ userId: 77, token: "T" });
  sdk.account = { login: signIn, getUserInfo: async () => ({}) } as unknown as AccountManager;
  SystemInfo.loginUrl = "https://centre.test/";
  vi.spyOn(Const, "PLATFORM_IS_WECHAT", "get").mockReturnValue(true);
  const asked = vi.spyOn(lobby, "login");
  const request = vi.spyOn(session, "connect");
  const door = await openScreen("LoginView", {});
  const done = askAccount(door);
  const open = async () => {
    await vi.waitFor(() => expect([door.ui.entry.visible, door.ui.name.visible]).toEqual([true, false]));
    tap(door.ui.start);
  };
  await open();
  const failed = await dialog();
  expect(failed.ui.desc.text).toBe("登录没有成功，请再试一次。");
  tap(failed.ui.first);
  await open();
  await done;
  const told = request.mock.lastCall![1];
  expect(told()).toMatchObject({ account: "77", token: "T", extension: { deviceType: undefined } });
  consent.answer(true);
  expect(told().extension?.deviceType).toBeDefined();
  expect(asked).not.toHaveBeenCalled();
  vi.restoreAllMocks();
  Object.assign(sdk, { account: undefined });
  SystemInfo.loginUrl = "";
});

test("in an app somebody else goes on, where they played last; without a server all stays as it was", async () => {
  const sdk = SdkManager.getInstance();
  sdk.account = { login: async () => ({ userId: 88, token: "G" }) } as unknown as AccountManager;
  SystemInfo.loginUrl = "https://centre.test/";
  vi.spyOn(Const, "PLATFORM_IS_APP", "get").mockReturnValue(true);
  const roles = [{ sid: 2, name: "老板2", power: 1, lastLogin: 5 }];
  lobby.servers = async () => ({ groups: [{ name: "", servers }], roles });
  await login.switchServer(1, "1号街");
  const before = [login.lastAccount, 1];
  const connect = vi.spyOn(session, "connect");
  const who = () => [connect.mock.lastCall![1]().account, lastType()];
  codes[2] = 4242;
  await login.switchAccount("hwGoogle");
  expect([login.lastAccount, login.server!.id, lastType()]).toEqual([...before, "hwGuest"]);
  codes[2] = 1;
  await login.switchAccount("hwGoogle");
  expect([...who(), login.server!.id]).toEqual(["88", "hwGoogle", 2]);
  vi.restoreAllMocks();
  Object.assign(sdk, { account: undefined });
  SystemInfo.loginUrl = "";
});

test("while the game is closed, its notice stays until it opens", async () => {
  await openScreen("LoginView", {});
  const answers = [{ status: 1 }, { title: "维护公告", content: "装修中" }, { status: 0 }];
  const request = vi.spyOn(platform, "request");
  request.mockImplementation(async () => ({ status: 200, text: JSON.stringify(answers.shift()) }));
  const opened = awaitOpening();
  const { ui } = await dialog();
  expect([ui.title.text, ui.desc.text]).toEqual(["维护公告", "装修中"]);
  tap(ui.first);
  await opened;
  request.mockRestore();
});

test("the door thanks those whose work the game uses", async () => {
  vi.spyOn(platform, "loadText").mockResolvedValue('{ "files": {}, "pages": [] }'); // no pictures
  const door = await openScreen("LoginView", {});
  void askAccount(door);
  await vi.waitFor(() => expect(door.ui.entry.visible).toBe(true));
  tap(door.ui.credits);
  const thanks = await vi.waitFor(() => {
    wait(700);
    const top = ViewManager.Instance().getCurDialog() as View<"CreditsDialog"> | undefined;
    expect(top?.className).toBe("CreditsDialog");
    return top!;
  });
  expect(thanks.ui.authors.text).toContain("Lorc");
  tap(thanks.ui.close);
  wait(700);
  expect([ViewManager.Instance().getCurDialogName(), door.ui.entry.visible]).toEqual(["", true]);
  vi.restoreAllMocks();
});

test("a step that fails or never ends is told, and goes on with a tap", async () => {
  await openScreen("LoginView", {});
  const step = vi.fn<() => Promise<string>>();
  step
    .mockRejectedValueOnce(new Error("no network"))
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue("here");
  const done = persist("test", step, 50);
  tap((await dialog()).ui.first);
  const late = await dialog();
  expect(late.ui.desc.text).toContain("慢");
  tap(late.ui.first);
  expect(await done).toBe("here");
});
