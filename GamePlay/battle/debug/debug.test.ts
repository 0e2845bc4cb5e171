/*
 * Tries the battle's debugging tools by way of the global DebugFunction, and the picture view by
 * opening it. Before each test a new game starts and the main screen opens, whose battle the tests
 * then look into. Some state outlives a single call, such as the stored use counts and the flag
 * for the cells, so the order of calls within a test matters.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { PURSE } from "#content/items";
import { platform } from "#engine/platform";
import { getModel } from "#main/ModelManager";
import { openScreen, tap } from "#testing";
import { wholeCrew } from "../../../server/rich";
import { play } from "../../../server/testing/play";
import type { BattleInstance } from "../flow/BattleInstance";
import { BattleConst } from "../sim/BattleConst";
import type { BattleRender_Debug } from "./BattleRender_Debug";

const run = (name: string, ...values: unknown[]): any =>
  (globalThis as unknown as { DebugFunction(...a: unknown[]): unknown }).DebugFunction(name, ...values);
let battle: BattleInstance;

beforeEach(async () => {
  play();
  battle = (await openScreen("MainView", {})).battleInstance!;
});

test("the server's commands: the first one fetches the list, those used most stand on top, values reach the server", () => {
  // Starts another game with a whole crew, so that formation 0 has heroes whose power can be
  // compared.
  play((call) => {
    call.player.battle.stageId = 70110;
    wholeCrew(call);
  });
  // Takes the word behind "]:", so the line in `item` below would give "item".
  const names = () => [...run("getGmInfo").matchAll(/\]:(\w+)/g)].map(([, name]) => name);
  const item = "[puts into the bag]:item=id count";
  const count = () => getModel("ItemModel").getItemNumById(PURSE);
  // With no list yet, `sendGM` only fetches it and drops the command, which is why no purse has
  // come.
  run("sendGM", item, "102001 5");
  expect([count(), names()[0]]).toEqual([0, "item"]);
  run("sendGM", item, "102001 5");
  expect(count()).toBe(5);

  const said = vi.spyOn(console, "log");
  // The number 0 is sent, too, because it is turned into the text "0" before it is checked for
  // being empty.
  for (let i = 0; i < 3; i++) run("sendGM", "[power by team and seat]:getFtPower=formation", 0);
  const lines = said.mock.calls.map((line) => line.join(" "));
  const { power } = getModel("FormationModel").getHeroByFormationType(0)[0]!;
  expect(power).toBeGreaterThan(0);
  expect(lines.filter((line) => line.includes("server 1-") && line.includes(`${power}`))).toHaveLength(3);
  run("sortGmInfo");
  // Three uses against one: the first call for `item` wasn't counted, since it only fetched the
  // list.
  expect(names().slice(0, 2)).toEqual(["getFtPower", "item"]);
  // A line that contains the filter goes above those used more; the rest keep their order by use.
  run("sortGmInfo", "time");
  expect(names().slice(0, 2)).toEqual(["time", "getFtPower"]);
});

test("the client's own commands; one that nobody carries out does nothing", () => {
  run("GmClient", "2_logs", 1);
  expect([run("GetBattleLogs"), platform.storage.get("BattleLogs")]).toEqual([true, "1"]);
  // The bare number reaches the same command as "2_logs" did.
  run("GmClient", 2, 0);
  expect([run("GetBattleLogs"), run("GmClient", "77_x", 1)]).toEqual([false, undefined]);
});

test("the cells of the field show how many stand there; shown again, they are the same, and the bunker is whole without them", () => {
  // GetBunker is taken off its object here, so it needs `call` with the render as `this`.
  const { scene, logic, GetBunker } = battle.render as BattleRender_Debug;
  const bunker = () => GetBunker.call(battle.render)!.role.opacity;
  const grid = () => scene.node.getChildByName("debug_node");
  expect(grid()).toBeUndefined();
  run("ShowDebugCell");
  const first = grid()!;
  // Counts at once instead of waiting for the battle's next Update.
  run("UpdateDebugCell");
  const cells = first.getChildByName("debug_node_cell")!;
  // Labels are made only for cells where somebody stands, so their number has to equal that of the
  // occupied cells.
  const crowded = logic.logicCell.flat().filter(({ size }) => size).length;
  expect([cells.kids.length, first.getChildByName("debug_node_owner")!.kids.length, bunker()]).toEqual([
    BattleConst.SceneWidth * BattleConst.SceneHeight,
    crowded,
    100,
  ]);
  run("ShowDebugCell");
  expect([first.visible, bunker()]).toEqual([false, 255]);
  run("ShowDebugCell");
  expect([grid() === first, first.visible, bunker()]).toEqual([true, true, 100]);
  // The flag lives in BattleConst and not in the battle, so it is switched off again for whatever
  // runs next.
  run("ShowDebugCell");
});

test("a dropped picture is dragged, zoomed and coloured while the battle waits, and the next one lies behind it", async () => {
  const pause = vi.spyOn(battle, "SetPauseBattle");
  const view = await openScreen("FB_PictureView");
  const { ui, node } = view;
  const { sprite } = ui;
  expect([ui.lb1.text, ui.lb2.text, pause.mock.calls]).toEqual(["尺寸: 320x240", "缩放: 1.00", [[true]]]);
  // A negative delta zooms in, by 1.05 each time: 1.05 cubed is 1.157625.
  for (let i = 0; i < 3; i++) node.touch!.wheel!(-100);
  expect([ui.lb2.text, sprite.node.scaleX.toFixed(4)]).toEqual(["缩放: 1.16", "1.1576"]);
  node.touch!.move!({ dx: 30, dy: -20 } as never);
  expect([sprite.node.x, sprite.node.y]).toEqual([30, -20]);

  tap(ui.Toggle2);
  expect([sprite.material, sprite.tint, ui.label1.text, ui.value1.text]).toEqual(["hdr", 0x202020, "R", "32"]);
  // The tap sets the bar to its middle, and 255 * 0.5 is rounded to 128.
  tap(ui.Slider1);
  expect([sprite.tint >> 16, ui.value1.text]).toEqual([128, "128"]);
  // Reset goes back to the plain colour of the HDR mode, not to the white with which the view
  // opened.
  tap(ui.resetBtn);
  expect(sprite.tint).toBe(0x202020);

  view.onChangeBG([{ url: "behind", w: 1, h: 1 }]);
  expect([ui.bg.url, sprite.url === "behind"]).toEqual(["behind", false]);
  tap(ui.closeBtn);
  // Closing sends the pause command a second time, which lets the battle go on.
  expect(pause.mock.lastCall).toEqual([false]);
});
