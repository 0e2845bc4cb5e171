// What the network has to say can be read and answered, whatever lies over the game or opens later.
import { beforeEach, expect, test, vi } from "vitest";
import { HintSide, ShowDialog, ShowHintView } from "#main/BaseView";
import type { View } from "#main/registry";
import { Singletons } from "#main/Singleton";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { ViewManager } from "#main/ViewManager";
import { ServerManager } from "#net/ServerManager";
import { openScreen, tap, until, wait } from "#testing";
import { play } from "../../../server/testing/play";
import { Game } from "../Game";
import { gameHost } from "../gameHost";
import { GameLoginManager } from "./GameLoginManager";
import { lobby } from "./lobby";
import type { NetworkDialog } from "./NetworkDialog";

/**
 * The manager is created once for the whole run and shared by the tests, so whatever a test
 * changes on it lasts until something sets it back.
 */
const { device } = Singletons.AddSingleton(DeviceManager.Create());
const login = Singletons.AddSingleton(GameLoginManager.Create());
/**
 * An empty body takes the place of the real restart, so a tap on the notice is only counted.
 */
const restart = vi.spyOn(device, "restartGame").mockImplementation(() => {});
const views = () => ViewManager.Instance();
/**
 * The last entry of the urgent list, or undefined when the list is empty. The cast checks nothing:
 * an urgent view of another kind would pass for the notice here.
 */
const notice = () => views().urgent.at(-1) as NetworkDialog | undefined;
const said = async () => {
  await until(notice);
  return notice()!;
};
const kick = () => gameHost.showNetworkDialog("有人在别处开了您的店");
const servers = [1, 2].map((id) => ({ id, name: `${id}号街`, state: 1, gateway: "" }));

beforeEach(() => {
  play();
  // Forgets the counted calls but keeps the empty body, so the single restart expected below
  // belongs to its own case.
  restart.mockClear();
  // Each test starts on street 1; the last one needs this to tell that the player came back.
  login.server = servers[0];
  lobby.servers = async () => ({ groups: [{ name: "", servers }], roles: [] });
});

test.each<[string, () => unknown]>([
  [
    "while something locks the screen, and loads",
    () => {
      views().lock("a square opens");
      views().weakLock("soon");
      views().showLoading(true);
      kick();
    },
  ],
  [
    "between login and main screen",
    async () => {
      const door = await openScreen("LoginView", {});
      Game.Startup();
      kick();
      // The notice was asked for while the login screen was still open, so the tap has to wait
      // until that screen is gone.
      await until(() => door._closeFlag);
    },
  ],
  [
    "while an opponent is sought, whose screen closes by itself",
    async () => {
      const search = await openScreen("DuelMatchView");
      kick();
      await until(() => search._closeFlag);
    },
  ],
  [
    "as a fight ends, whose result the player closes",
    async () => {
      const result = await openScreen("BattleFailDialog");
      kick();
      // Closes after the notice was asked for, so the notice must outlast the end of the screen it
      // came up with.
      result.close();
    },
  ],
  [
    "beside an open hint, and with screens that open later",
    () => {
      const explain = () => ShowHintView("globalPrefab", "Wd5_7", undefined, HintSide.Below, { desc: "…" });
      explain();
      kick();
      explain();
      ShowDialog("container", "CreditsDialog");
    },
  ],
])("kicked %s: one tap, and the game starts anew", async (_, happens) => {
  await openScreen("ShowcaseView");
  await happens();
  wait(1000);
  tap((await said()).ui.first);
  // Exactly one restart, and no second notice waiting behind the first.
  expect([restart.mock.calls.length, notice()]).toEqual([1, undefined]);
  // The views are shared by all cases, so the named lock from the first case must not stay for the
  // next.
  views().unlock("a square opens");
  views().showLoading(false);
});

test("who wants another street while there is no network can try again, or stay", async () => {
  await openScreen("ShowcaseView");
  const all = lobby.servers;
  lobby.servers = async () => Promise.reject(new Error("no network"));
  const choose = () => ShowDialog("container", "ChooseServerDialog", undefined);
  choose();
  tap((await said()).ui.second);
  // The second button means to stay: the server dialog has to go too, and no lock may remain.
  await until(() => !views().getCurDialog() && !views().lockedBy.length);
  choose();
  await said();
  // The list must work again before the tap, since the first button repeats the failed step.
  lobby.servers = all;
  tap(notice()!.ui.first);
  const { ui } = views().getCurDialog() as View<"ChooseServerDialog">;
  await until(() => ui.servers.node.kids.length && !views().lockedBy.length);
  expect(notice()).toBeUndefined();
});

test("who moves while the network goes is back on their own street once it returns", async () => {
  await openScreen("ShowcaseView");
  let isDown = true;
  lobby.news = async (_, id) => {
    if (isDown) throw new Error("no network");
    return { gateway: `ws://${id}`, ver: { state: 1 } };
  };
  const connect = vi.spyOn(ServerManager.Instance(), "connect").mockImplementation((_, __, heard) => {
    heard({ result: { code: 1, data: { user: { id: 101 } } }, time: 1.8e12 } as any, 1);
  });
  // Not awaited yet: the move cannot end before the notice is answered, so waiting here would
  // hang.
  const moved = login.switchServer(2, "2号街");
  const { ui } = await said();
  isDown = false;
  tap(ui.first);
  await moved;
  // The last connection went to street 1, not 2, although the move was meant for 2.
  expect([connect.mock.lastCall![0], login.server!.id, views().lockedBy, notice()]).toEqual([
    "ws://1",
    1,
    [],
    undefined,
  ]);
});
