import { beforeEach, expect, test } from "vitest";
import { DIAMONDS, HERBS, HONEY } from "#content/items";
import { fillTab, tab } from "#content/tab";
import { lastStage } from "#content/tables/stages/stage";
import { tables } from "#content/tables.gen";
import type { Init, Requests } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { equipsAt } from "../../../GamePlay/gear/equipment/equipRules";
import { workOutPowers } from "../../../GamePlay/heroes/power/powers";
import { JOBS, ORDERS } from "../../../GamePlay/union/science/scienceRules";
import { Clock } from "../../Clock";
import { furnish } from "../../company/growth";
import type { Call } from "../../Feature";
import { Game } from "../../Game";
import { wholeCrew } from "../../rich";
import { memoryStore } from "../../storage/Store";
import { countOf, credit } from "../items";
import { found, leave } from "./members";

fillTab(tables);
const about = { name: "A", announce: "", area: 1, avatar: 1, flag: 101, limit: { confirm: true, powerLimit: 0 } };
let game: Game;
let now: number;
let id: number;

beforeEach(() => {
  now = 1_800_000_000_000;
  game = new Game(new Clock(() => now), memoryStore());
  id = game.enter("one");
  game.change(id, (call) => {
    call.player.battle.stageId = lastStage;
    found(call, about);
  });
});
let sn = 0;
function ask<M extends keyof Requests["GuildTechServer"]>(
  method: M,
  fields?: Init<Requests["GuildTechServer"][M][0]>,
): number {
  const request = { ...fields, head: { sn: ++sn, guide: 1 } } as object;
  return (game.answer(id, rpcMap[`GuildTech.${method}`]!, request) as any).result.code;
}
const tech = () => game.read(id).data.guildTech!;
const own = (...items: number[]) => game.look((world) => items.map((item) => countOf(world.for(id)!, item)));
const gets = (item: number, count: number) => game.change(id, (call) => credit(call, item, count));
const raise = (order: number, times = 1, career = 2) =>
  Array.from({ length: times }, () => ask("CareerAttrUp", { career, order })).at(-1);

test("ingredients and recipes wait for each other; starting over gives all of it back, once a day", () => {
  expect(raise(1)).toBe(RET.ItemNotEnough);
  gets(HERBS, 1000);
  gets(HONEY, 30);
  gets(DIAMONDS, 100 - own(DIAMONDS)[0]!);
  // 4, 6, 8, 10 and 12 herbs; the sixth level wants the first recipe.
  expect([raise(1, 5), own(HERBS), raise(1)]).toEqual([RET.Success, [960], RET.GuildTechAttrUpNoEnoughSkillLevel]);
  for (const order of [2, 3, 4]) raise(order, 5);
  raise(5, 4);
  expect(ask("CareerSkillUp", { career: 2 })).toBe(RET.GuildTechSkillUpNoEnoughAttrLevel);
  raise(5);
  expect([ask("CareerSkillUp", { career: 2 }), raise(1), own(HERBS, HONEY)]).toEqual([1, 1, [786, 20]]);
  expect(tech().careerInfo[2]).toEqual({
    attrUp: { 1: 21006, 2: 22005, 3: 23005, 4: 24005, 5: 25005 },
    skillUpId: 20001,
    resetCD: 0,
  });

  expect(ask("ResetTech", { career: 1 })).toBe(RET.GuildTechNoNeedReset);
  expect([ask("ResetTech", { career: 2 }), own(HERBS, HONEY, DIAMONDS)]).toEqual([1, [1000, 30, 50]]);
  raise(1, 5);
  expect(ask("ResetTech", { career: 2 })).toBe(RET.GuildTechResetInCD);
  now += 86_400_000;
  expect([ask("ResetTech", { career: 2 }), own(HERBS, HONEY, DIAMONDS)]).toEqual([1, [1000, 30, 0]]);
});

test("the shelf is tried jar by jar until nothing is left", () => {
  gets(HONEY, 1e6);
  const steps = new Set<string>();
  while (ask("Research") === RET.Success) steps.add(`${tech().researchId} ${tech().researchTimes}`);
  expect([...steps].slice(3, 7)).toEqual(["1 4", "1 5", "2 1", "2 2"]);
  // Five tries a jar, and one on the last.
  expect([steps.size, tech().researchId, own(HONEY)[0]! > 0]).toEqual([39 * 5 + 1, 40, true]);
});

test("nonsense costs nothing, and who leaves the guild keeps the recipes but not the kitchen", () => {
  gets(HERBS, 100);
  for (const [career, order] of [
    [0, 1],
    [5, 1],
    [1, 0],
    [1, 6],
  ])
    expect(ask("CareerAttrUp", { career: career!, order: order! })).toBe(RET.Refused);
  raise(1);
  game.change(id, leave);
  expect([raise(1), own(HERBS), tech().careerInfo[2]!.attrUp]).toEqual([RET.GuildNotExist, [96], { 1: 21001 }]);
});

test("by the end of the main line it is worth a twentieth of a hero at most", () => {
  const powers = (prepare: (call: Call) => void) =>
    game.look((world) => {
      const call = world.create("cook");
      const { player } = call;
      const pace = tab.pace[lastStage]!;
      player.battle.stageId = lastStage;
      furnish(player, pace);
      wholeCrew(call);
      Object.assign(player.heroes.laird, { level: pace.lord, stage: pace.stage });
      for (const seat of Object.values(player.heroes.grids))
        Object.assign(seat, { level: pace.level, stage: pace.stage, equips: equipsAt(pace.gear) });
      for (const hero of Object.values(player.heroes.hero)) hero.star = pace.star;
      prepare(call);
      workOutPowers(player, call.now);
      return Object.values(player.forms.forms[0]!.team[0]!.grid).map(({ power }) => power);
    });
  const before = powers(() => {});
  // Further than the herbs and the honey of that time lead.
  const after = powers(({ player }) => {
    for (const job of JOBS)
      player.guildTech.careerInfo[job] = {
        attrUp: Object.fromEntries(ORDERS.map((order) => [order, 10_000 * job + 1000 * order + 10])),
        skillUpId: 10_000 * job + 1,
        resetCD: 0,
      };
    Object.assign(player.guildTech, { researchId: 3, researchTimes: 5 });
  });
  const shares = after.map((power, i) => power / before[i]! - 1);
  expect(Math.min(...shares)).toBeGreaterThan(0.01);
  expect(Math.max(...shares)).toBeLessThanOrEqual(0.05);
});
