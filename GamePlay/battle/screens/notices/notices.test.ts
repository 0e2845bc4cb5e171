import { expect, test } from "vitest";
import { tab } from "#content/tab";
import { Node } from "#engine/Node";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, wait } from "#testing";
import { getLoaclDataWithUId } from "#uikit/playerStorage";
import { BattleInstance } from "../../flow/BattleInstance";
import { mainLine } from "../../render/mainLine";
import { BattleMode } from "../../sim/enums";

const views = ViewManager.Instance();
const ENEMY = 221;
const boss = { name: "包租喵", art: "catlord" };

test("the boss's entrance takes the place of the stage's name and stays its own time", async () => {
  const notice = await openScreen("BattleStart", { stageID: 70115 });
  const { node, ui } = notice;
  expect([ui.stageNum.text, ui.normal.visible, ui.entrance.visible]).toEqual(["第15关", true, false]);
  wait(1500);
  notice.showEntrance(boss);
  wait(1500); // the stage's name would have gone by now
  expect([node.visible, ui.normal.visible, ui.who.text]).toEqual([true, false, boss.name]);
  wait(1500);
  expect(node.visible).toBe(false);

  notice.showEntrance(boss);
  wait(100);
  notice.clear(); // the stage is lost at once
  wait(100);
  expect(node.visible).toBe(false);
  notice.destroy();
});

test("an enemy who has introduced itself goes when its time is over, or when told to, back into its picture", async () => {
  const endNode = views.canvas.add(new Node("picture"));
  endNode.setPositionXY(300, -200);
  const patient = await openScreen("HeroDesDia", { bossDucId: ENEMY, endNode });
  expect(getLoaclDataWithUId(`newEnemyShow${ENEMY}`)).toBe("1");
  wait(tab.prompt[ENEMY]!.time - 1200);
  expect([patient._closeFlag, patient.ui.closing.text]).toEqual([false, "1秒后自动关闭"]);
  wait(1500);
  expect(patient._closeFlag).toBe(true);

  const told = await openScreen("HeroDesDia", { bossDucId: ENEMY, endNode });
  tap(told.ui.ok);
  wait(90);
  const { x, y } = told.node.toWorld();
  expect([x > 100, y < -60, told.node.scale < 0.5]).toEqual([true, true, true]);
  wait(150);
  expect([told._closeFlag, views.lockedBy]).toEqual([true, []]);
  endNode.destroy();
});

test("an enemy's introduction ends with the battle into which it came", async () => {
  const battle = BattleInstance.Create(BattleMode.Mainline, false);
  battle.Init(mainLine(70110));
  const dialog = await openScreen("HeroDesDia", { bossDucId: ENEMY });
  wait(100);
  expect(dialog._closeFlag).toBe(false);
  battle.over = true;
  wait(100);
  expect(dialog._closeFlag).toBe(true);
  battle.destroy();
});
