/*
 * Plays the player's own screens against a fake server: names, gift codes, accounts, looks,
 * settings, the rest mode and the phone. Each test that needs a screen opens it, taps its parts
 * and then reads the models, the tips or the open dialog. game.change alters the player on the
 * server's side, and wait moves the clock on so that answers and animations get through.
 * beforeEach renews the game, the views and the recorded tips; what a test sets elsewhere lasts
 * into the next one unless it is put back.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { DIAMONDS, GOLD } from "#content/items";
import { pace } from "#engine/frames";
import { platform } from "#engine/platform";
import { AudioManager } from "#main/AudioManager";
import type { BaseView } from "#main/BaseView";
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { SystemInfo } from "#main/sdk/records";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { jumpTo } from "#shared/jumps";
import { openScreen, reconnect, tap, until, wait } from "#testing";
import { grant } from "../../server/features/items";
import { type Play, play } from "../../server/testing/play";
import { BattleConst } from "../battle/sim/BattleConst";
import { GameConfig } from "../startup/GameConfig";
import { GameLoginManager } from "../startup/login/GameLoginManager";
import { Told } from "../startup/persist";
import { applySettings, settings } from "../startup/settings";
import { showSavepowerView } from "../uikit/overlays/savePower";
import type { Wd1_6 } from "../uikit/popups/questions/Wd1_6";
import { phoneApps } from "./panel/apps";
import type { SavePowerView } from "./rest/SavePowerView";
import { codeIn } from "./settings/giftCode";
import { webAddress } from "./settings/webPage";

const views = ViewManager.Instance();
const user = () => getModel("UserModel");
const tips = vi.spyOn(views, "ShowTips");
/**
 * Takes the recorded tips out as it reads them, so each call gives only what was said since the
 * last one. A leading tag in square brackets is cut off before the comparison.
 */
const said = () => tips.mock.calls.splice(0).map(([text]) => text.replace(/^\[.*?\]/, ""));
let game: Play;
beforeEach(() => {
  views.returnLogin();
  game = play();
  tips.mockClear();
});

// The popcorn sign is refused, Kim is free, the next name takes 200 (350 to 150), and after 400
// more Jo takes 200 (550 to 350). Al would be the fourth change, so neither name nor diamonds
// move, and the tip names the 3.
test("the first new name is free, later ones cost more each time, and three a day are enough", async () => {
  game.change((call) => void grant(call, [[DIAMONDS, 350]]));
  const diamonds = () => getModel("ItemModel").getItemNumById(DIAMONDS);
  const rename = async (name: string) => {
    const { ui } = await openScreen("EditNickNameDialog");
    ui.typed.text = name;
    tap(ui.free.visible ? ui.free : ui.paid);
    wait(700);
    // Refused, it stays open for another try.
    (views.getCurView() as BaseView).closeAllDialog();
    return [user().getUserName(), diamonds()];
  };
  await openScreen("CounterView");
  expect(await rename("🍿")).toEqual(["tester", 350]);
  expect(await rename("Kim")).toEqual(["Kim", 350]);
  expect(await rename("爆米花")).toEqual(["爆米花", 150]);
  game.change((call) => void grant(call, [[DIAMONDS, 400]]));
  expect(await rename("Jo")).toEqual(["Jo", 350]);
  said();
  expect(await rename("Al")).toEqual(["Jo", 350]);
  expect(said()[0]).toContain("3");
});

// Both names are typed before the server has answered, so the client still offers each as free.
// The server carries out Anna and leaves AnnaBerta undone rather than charge a price the player
// was not shown.
test("two names while the line is down: the first is free, and nobody pays for the second", async () => {
  game.change((call) => void grant(call, [[DIAMONDS, 350]]));
  net.cut(true);
  for (const name of ["Anna", "AnnaBerta"]) {
    const { ui } = await openScreen("EditNickNameDialog");
    ui.typed.text = name;
    tap(ui.free);
    wait(700);
  }
  await reconnect(() => user().getUserName() !== "tester");
  wait(1000);
  expect([user().getUserName(), getModel("ItemModel").getItemNumById(DIAMONDS)]).toEqual(["Anna", 350]);
});

test.each([
  ["老板送您【POP2027】快来领", "POP2027"],
  ["A-12 bcd 9", "12bcd"],
  ["a b", ""],
])("the code in “%s” is “%s”", (text, code) => expect(codeIn(text)).toBe(code));

test("a gift code brings its present once", async () => {
  await openScreen("CounterView");
  const settingsScreen = await openScreen("SettingDialog");
  tap(settingsScreen.ui.code);
  wait(700);
  const { ui } = views.getCurDialog() as unknown as Wd1_6;
  // Success shows as another dialog over the question, and the field is emptied; returnToDialog
  // then uncovers the question for the next code. After a refusal the question stays in front and
  // keeps what was typed.
  const redeem = (code: string) => {
    ui.typed.text = code;
    tap(ui.ok);
    wait(700);
    const receipt = views.getCurDialogName() !== "Wd1_6";
    if (receipt) views.returnToDialog("Wd1_6");
    return [receipt, ui.typed.text];
  };
  expect(redeem("popcorn")).toEqual([true, ""]);
  expect(redeem("popcorn")).toEqual([false, "popcorn"]);
  // A plain object inherits a constructor, so a lookup that does not ask for own keys would take
  // this word for a code.
  expect(redeem("constructor")).toEqual([false, "constructor"]);
  expect(said()).toEqual(["这个兑换码您已经用过了", "没有这个兑换码，请再看一看"]);
  expect(user().ifHaveUnActivateFrame()).toBe(true);
});

test("in an app, the settings lead to another account; a way in that fails says so", async () => {
  const app = vi.spyOn(Const, "PLATFORM_IS_APP", "get").mockReturnValue(true);
  SystemInfo.loginUrl = "https://centre.test/";
  await openScreen("CounterView");
  tap((await openScreen("SettingDialog")).ui.account);
  await until(() => views.getCurDialogName() === "SwitchAccountDialog" && !!views.getCurDialog()!.ui);
  const { ui } = views.getCurDialog() as View<"SwitchAccountDialog">;
  // The first try fails with words meant for the player, the second goes through. So the first tap
  // has to show them, and the second has to stay silent.
  const switches = vi.fn().mockRejectedValueOnce(new Told("登录没有成功，请再试一次。")).mockResolvedValue(undefined);
  const login = vi.spyOn(GameLoginManager, "Instance").mockReturnValue({ switchAccount: switches } as never);
  expect([ui.google.visible, ui.guest.visible]).toEqual([true, false]);
  tap(ui.google);
  await vi.waitFor(() => expect(said()).toEqual(["登录没有成功，请再试一次。"]));
  tap(ui.google);
  expect([switches.mock.calls, said()]).toEqual([[["hwGoogle"], ["hwGoogle"]], []]);
  SystemInfo.loginUrl = "";
  for (const spy of [app, login]) spy.mockRestore();
});

test("faces, frames and titles are tried on, worn and taken off", async () => {
  game.change(
    (call) =>
      void grant(
        call,
        [190001, 195001].map((id) => [id, 1]),
      ),
  );
  await openScreen("CounterView");
  const { ui } = await openScreen("UserChangeHeadDialog");
  const cellOf = (id: number) =>
    ui.faces.cells.find((cell) => (cell as unknown as { at: number }).at === looks().findIndex((l) => l.id === id))!;
  // chosen is 0 for faces and 1 for frames. Titles, at 2, are drawn in ui.things, so cellOf serves
  // only the first two tabs.
  const looks = () => (ui.tabs.chosen ? user().getHaedFrameList() : user().getHaedPicList());
  const look = () => {
    wait(50);
    const { avatar = 0, frame = 0, title = 0 } = user().getAvatarInfo();
    return [avatar, frame, title];
  };
  tap(ui.wear);
  tap(cellOf(2901).ui.face);
  tap(ui.wear);
  expect(look()).toEqual([2901, 0, 0]);
  tap(ui.wear);
  // Somebody who does not work here lends no face.
  tap(cellOf(2005).ui.face);
  tap(ui.wear);
  expect(look()).toEqual([2901, 0, 0]);
  expect(said()).toEqual(["暂未选择头像", "就是现在这张", "暂未获得该头像"]);

  ui.tabs.choose(1);
  wait(50);
  tap(cellOf(1001).ui.face);
  expect(user().ifHaveUnActivateFrame()).toBe(false);
  tap(ui.wear);
  expect(look()).toEqual([2901, 195001, 0]);
  // A second tap takes a worn frame off, whereas a face that is worn already stays on and only
  // brings a tip.
  tap(ui.wear);
  expect(look()).toEqual([2901, 0, 0]);

  // A new title takes two taps: the first raises the player's power but leaves the title at 0, the
  // second puts it on.
  const power = user().getServerPower();
  ui.tabs.choose(2);
  wait(50);
  tap(ui.things.cells[0]!.ui.card);
  tap(ui.wear);
  expect([look()[2], user().getServerPower() > power]).toEqual([0, true]);
  wait(2000);
  tap(ui.wear);
  expect(look()[2]).toBe(190001);
});

test("settings hold after a restart, each player's own", async () => {
  await openScreen("CounterView");
  const { ui } = await openScreen("SettingDialog");
  for (const toggle of [ui.music, ui.sound, ui.taps, ui.savePower, ui.damage]) tap(toggle);
  // Reads what the settings bring about, not the settings themselves. The frame rate is 60 with
  // power saving off and 30 with it on.
  const now = () => [
    AudioManager.musicEnabled,
    AudioManager.soundEnabled,
    !!views.showClickEffectIndex,
    pace.rate,
    BattleConst.SHOW_DAMAGE,
  ];
  const chosen = [false, false, false, 60, false];
  expect(now()).toEqual(chosen);
  // Another one plays in between.
  const id = vi.spyOn(user(), "getUserId").mockReturnValue(7);
  AudioManager.musicEnabled = AudioManager.soundEnabled = true;
  applySettings();
  expect(now()).toEqual([true, true, true, 30, true]);
  id.mockRestore();
  // Applying the settings again for the first player stands for the restart: all five have to come
  // back from what was kept under that player's id.
  applySettings();
  expect(now()).toEqual(chosen);
});

test("in the rest mode the street is silent and slow, and what the player chose comes back, however it ends", async () => {
  await openScreen("CounterView");
  settings.savePower.on = false;
  settings.music.on = true;
  settings.sound.on = false;
  const rest = () => {
    showSavepowerView();
    wait(1200);
    return views.getCurView() as unknown as SavePowerView;
  };
  const { ui } = rest();
  // Power saving is off, which alone would give 60, so the 30 comes from the rest mode. The wait
  // of 1200 in rest reaches past the second after which the view slows down.
  expect([pace.rate, views.isShowSavePower]).toEqual([30, true]);
  // The game is closed now: what is kept on the device is what the player chose.
  expect([AudioManager.musicEnabled, AudioManager.soundEnabled]).toEqual([true, false]);
  getModel("BattleModel").saveRewardForPowerModel([{ id: GOLD, count: 5 } as never]);
  tap(ui.shade);
  wait(700);
  expect([pace.rate, views.isShowSavePower, views.getCurDialogName()]).toEqual([60, false, "GetReward"]);

  views.closeDialogOf(views.getCurDialog()!);
  const second = rest();
  // This rest passes enough stages for the summary, while the first one, with five gold and no new
  // stage, ended in the plain reward window.
  getModel("BattleModel").updateData({ stageId: 70110 });
  tap(second.ui.shade);
  wait(700);
  expect(views.getCurDialogName()).toBe("SaveRewardShowDialog");
});

test("only pages of the site and of the web open; without a site nothing leads there", async () => {
  const links = async () => (await openScreen("SettingDialog", undefined)).ui.terms.visible;
  expect(await links()).toBe(false);
  GameConfig.SITE_URL = "https://shop.example/";
  expect(await links()).toBe(true);
  // A page name is joined to the site, a full web address keeps its own, and both get the
  // language, added with & where a query already stands. Other schemes, and an address that begins
  // with two slashes, give undefined.
  expect(
    [
      "terms.html",
      "leave.html?player=1",
      "http://a.example/b",
      "javascript:alert(1)",
      "//a.example",
      "file:///etc",
    ].map(webAddress),
  ).toEqual([
    "https://shop.example/terms.html?language=Chinese",
    "https://shop.example/leave.html?player=1&language=Chinese",
    "http://a.example/b?language=Chinese",
    undefined,
    undefined,
    undefined,
  ]);
  GameConfig.SITE_URL = "";
});

test("the phone shows what is new, and what opens later says when", async () => {
  await openScreen("CounterView");
  jumpTo("phone");
  // Opening the phone takes real promises as well as game time, so each round lets both move on.
  // After 50 rounds the loop gives up, and the lines below fail.
  for (let i = 0; i < 50 && !views.getCurDialog(); i++) {
    await new Promise((done) => setTimeout(done));
    wait(50);
  }
  wait(1000);
  const { ui } = views.getCurDialog() as unknown as Awaited<ReturnType<typeof openScreen<"ContainerDialog">>>;
  const mail = ui.apps.cells[0]?.ui;
  tap(mail!.tile);
  tap(ui.tasks);
  expect(said()).toEqual(["到达第6关，邮件就开张", "到达第10关，日常任务就开张"]);
  game.change(({ player }) => void (player.battle.stageId = 70112));
  wait(100);
  expect([mail!.tile.ui.red.visible, ui.effort.visible, ui.newLook.visible]).toEqual([true, true, false]);
  // One dot goes while another comes.
  game.change((call) => {
    call.player.mail.unread = 0;
    grant(call, [[195002, 1]]);
  });
  wait(100);
  expect([mail!.tile.ui.red.visible, ui.newLook.visible]).toEqual([false, true]);
  const copy = vi.spyOn(platform, "copy");
  tap(ui.copy);
  expect(copy).toHaveBeenCalledWith(String(game.id));
});

test("every app has its place on the phone", async () => {
  const { ui } = await openScreen("ContainerDialog");
  ui.apps.scrollTo(phoneApps().length - 1);
  // Any other offset means that the last app had to be scrolled to, so a seventh visible app fails
  // here.
  expect(ui.apps.offset, "six apps fit: make room in GamePlay/player/panel/ContainerDialog.prefab.ts").toBe(0);
});
