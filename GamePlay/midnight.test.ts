// Whoever looks at a screen as the day changes sees what it shows to those who open it then.
import { expect, test } from "vitest";
import type { Node } from "#engine/Node";
import { platform } from "#engine/platform";
import type { SampleName } from "#main/show";
import { leaveGame } from "#shared/leaveGame";
import { openScreen, wait } from "#testing";
import type { Call } from "../server/Feature";
import { dungeons } from "./pve/dungeon/dungeonRules";
import { enterSample, sampleData, screenOf } from "./sampleGame";

const DAY = 86_400_000;

/** All texts and pictures but running clocks. */
function* seen(root: Node): Generator<string> {
  for (const kid of root.kids) {
    if (!kid.shown) continue;
    const { text, pic = "" } = (kid.comp ?? {}) as { text?: string; pic?: string };
    if (!/\d:\d\d/.test(text ?? "")) yield `${kid.name}: ${text ?? pic}`;
    yield* seen(kid);
  }
}

/** Nothing is left of what there is every day. */
function tired({ player }: Call): void {
  const spent = { free: 1, one: 3, ten: 1 };
  for (const pool of [...player.drawHeroes.heroes, ...player.drawTreasures.treasures, ...player.drawBooks.books])
    Object.assign(pool, spent);
  Object.assign(player.afk, { quickFree: 1, quickBuy: 1 });
  Object.assign(player.campTower, { battleTimes: 2, takenDayReward: true });
  Object.assign(player.day.day, { dayAct: 60, dayIds: [1, 2] });
  for (const { counter } of Object.values(dungeons)) player.refresh.items[counter] = { times: 1, buyTimes: 0 };
}

test.each<SampleName>([
  "AfkDialog",
  "DrawBookView",
  "DrawCardDialog",
  "DrawChooseDrawIdDialog",
  "DungeonView",
  "ExplorationRewardDialog",
  "TaskDialog",
  "TowerDailyRewardDialog",
  "TowerTypeView",
])("%s", async (sample) => {
  leaveGame();
  const game = enterSample(sample, platform.now);
  game.change(tired);
  const open = async () => openScreen(screenOf(sample) as "AfkDialog", (await sampleData(sample)) as undefined);
  const view = await open();
  const before = [...seen(view.node)];
  game.game.clock.shift(DAY);
  game.change(() => {});
  wait(3000);
  const stayed = [...seen(view.node)];
  view.close();
  view.destroy();
  const fresh = await open();
  wait(3000);
  expect(stayed).toEqual([...seen(fresh.node)]);
  expect(stayed).not.toEqual(before);
});
