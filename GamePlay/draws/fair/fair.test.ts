import { beforeEach, expect, test, vi } from "vitest";
import { BEST_RESUMES, CAMP_TICKET, DIAMONDS, FAIR_TICKET } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { net } from "#net/fakeServer";
import { send } from "#net/ServerManager";
import { rpcMap } from "#proto/rpc";
import { errors, openScreen, reconnect, tap, until, wait } from "#testing";
import type { GetReward } from "#uikit/popups/rewards/GetReward";
import type { Call } from "../../../server/Feature";
import { grant } from "../../../server/features/items";
import { wholeCrew } from "../../../server/rich";
import { randomFrom } from "../../../server/testing/network";
import { type Play, play } from "../../../server/testing/play";
import { employ } from "../../../server/welcome";
import type { HeroesShowDialog } from "../../heroes/show/HeroesShowDialog";
import { drawn } from "../chance";

const views = ViewManager.Instance();
const model = () => getModel("DrawModel");
const DAY = 86_400_000;
let game: Play;

const enter = (stage: number, more: (call: Call) => void = () => {}) => {
  game = play((call) => {
    call.player.battle.stageId = firstStage + stage - 1;
    wholeCrew(call);
    more(call);
  });
};
beforeEach(() => {
  views.returnLogin();
  errors.length = 0;
});

/** Hires one or ten; who came, or nothing when it was refused. */
const hire = (method: "HeroFree" | "Hero" | "HeroDiamond", id: number, count?: number): { id: number }[] =>
  net.answer("DrawServer", method, { id, count }).result!.show ?? [];
const data = () => game.game.read(game.id).data;

test("the chances are those of the page, and each fifteenth hire brings one of the best", () => {
  const luck = randomFrom(7);
  const random = vi.spyOn(Math, "random").mockImplementation(luck);
  const pages = Object.values(tab.cardUp).map((row) => row!);
  for (const { showP } of pages) expect(showP.reduce((sum, [, whole, pieces]) => sum + whole + pieces, 0)).toBe(100);

  const { showP, showT } = pages[4]!;
  const [many, counts] = [100_000, new Map<string, number>()];
  for (let n = 0; n < many; n++) {
    const { id, whole } = drawn({ showP, showT }, luck);
    const end = `${showT.findIndex((group) => group.includes(id))} ${whole}`;
    counts.set(end, (counts.get(end) ?? 0) + 1);
  }
  for (const [i, [, whole, pieces]] of showP.entries()) {
    expect((100 * counts.get(`${i} true`)!) / many).toBeCloseTo(whole, 0);
    expect((100 * counts.get(`${i} false`)!) / many).toBeCloseTo(pieces, 0);
  }

  // What the screen counts down to is what the server does.
  enter(30, (call) => grant(call, [[FAIR_TICKET, 60]]));
  const best = new Set(showT[0]);
  const sure: number[] = [];
  for (let n = 1; n <= 60; n++) {
    const due = model().untilSure(1) === 1;
    send("DrawServer", "Hero", { id: 1, count: 1 }, ({ show }) => {
      if (!due) return;
      sure.push(n);
      expect(best.has(show[0]!.old?.id ?? show[0]!.id)).toBe(true);
    });
  }
  random.mockRestore();
  expect(sure).toEqual([15, 30, 45, 60]);
});

/** Tickets that everybody has won by a stage: the stages', and those for getting there. */
function ticketsBy(stage: number): number {
  const stages = Object.values(tab.stage).filter((row) => row!.ib < stage);
  const tasks = Object.values(tab.taskContent).filter(
    ({ type, cd: [[kind]], sb }: any) => type === 3 && kind === 1 && sb <= stage,
  );
  const rewards = [...stages.flatMap((row) => row!.award ?? []), ...tasks.flatMap((row) => row!.aw)];
  return rewards.reduce((sum, [item, count]) => sum + (item === FAIR_TICKET ? count : 0), 0);
}

test("whoever just plays has twelve heroes by stage 32, whatever their luck", () => {
  const tickets = ticketsBy(32);
  const random = vi.spyOn(Math, "random");
  const crews = Array.from({ length: 100 }, (_, seed) => {
    random.mockImplementation(randomFrom(seed));
    // As early as can be: who would come out of a chest later may have been hired before.
    enter(4, (call) => grant(call, [[FAIR_TICKET, tickets]]));
    for (let left = tickets; left > 0; left -= left < 10 ? 1 : 10) hire("Hero", 1, left < 10 ? 1 : 10);
    game.change((call) => {
      call.player.battle.stageId = firstStage + 31;
      wholeCrew(call);
    });
    return Object.keys(data().heroes.hero).length;
  });
  random.mockRestore();
  expect(Math.min(...crews)).toBeGreaterThanOrEqual(12);
});

test("the first free hire is the second of the team, beside the first; whoever has that one meets somebody new", () => {
  const [first, second] = tab.pace[firstStage + 3]!.heroes as [number, number];
  const heroes = () => Object.keys(data().heroes.hero).map(Number);
  game = play((call) => {
    call.player.battle.stageId = firstStage + 3;
    employ(call, first);
  });
  expect(hire("HeroFree", 1).map(({ id }) => id)).toEqual([second]);
  expect(data().forms.forms[0]!.team[0]!.grid[2]!.heroId).toBe(second);
  // Once a day.
  expect([hire("HeroFree", 1), heroes()]).toEqual([[], [second, first].sort()]);
  game.game.clock.shift(DAY);
  expect(hire("HeroFree", 1)).toHaveLength(1);

  enter(4);
  const crew = heroes();
  const [came] = hire("HeroFree", 1);
  expect([crew.includes(came!.id), heroes().includes(came!.id)]).toEqual([false, true]);
});

test("today's camp alone hires; another one costs diamonds, and midnight takes it back", () => {
  const opens = (call: Call) =>
    call.player.drawHeroes.heroes.push({ drawId: 1, times: 40, free: 0, one: 0, ten: 0, redTimes: 0, exgTimes: 0 });
  enter(20, (call) => grant(call, [[CAMP_TICKET, 40]]));
  const [today] = model().getGropDrawId();
  const other = today === 5 ? 2 : today + 1;
  expect([model().checkSpeOpen(), hire("Hero", today, 1)]).toEqual([false, []]);

  game.change((call) => {
    opens(call);
    grant(call, [[DIAMONDS, 70]]);
  });
  const change = (id: number) => ask("DrawServer", "HeroReplace", { id });
  const diamonds = () => getModel("ItemModel").getDiamonNum();
  const before = diamonds();
  expect(hire("Hero", other, 1)).toEqual([]);
  change(today);
  change(other);
  change(other);
  expect([model().getGropDrawId()[0], before - diamonds()]).toEqual([other, 50]);
  // The first of the best comes early, and every twentieth hire is worth a present.
  expect(model().untilSure(other)).toBe(15);
  for (let n = 0; n < 2; n++) send("DrawServer", "Hero", { id: other, count: 10 });
  expect([model().untilSure(other), model().getDataById(today).exgTimes]).toEqual([10, 20]);
  const gifts = () => getModel("ItemModel").getItemNumById(BEST_RESUMES);
  ask("DrawServer", "HeroExg", { id: other, takenIds: [1] });
  ask("DrawServer", "HeroExg", { id: other, takenIds: [1] });
  expect([gifts(), model().getDataById(other).exgTimes]).toEqual([1, 0]);

  game.game.clock.shift(DAY);
  game.change(() => {});
  expect(data().drawHeroes.draws).toEqual([]);
  expect(model().getGropDrawId()[0]).toBe(other);
});

test("whoever chooses two camps without a line pays for the first alone", async () => {
  enter(20, (call) => {
    call.player.drawHeroes.heroes.push({ drawId: 1, times: 40, free: 0, one: 0, ten: 0, redTimes: 0, exgTimes: 0 });
    grant(call, [[DIAMONDS, 200]]);
  });
  const diamonds = () => getModel("ItemModel").getDiamonNum();
  const before = diamonds();
  const { ui } = await openScreen("DrawChooseDrawIdDialog");
  net.cut(true);
  for (const { choose } of ui.stands.cells.slice(0, 2)) {
    tap(choose);
    await until(() => views.getCurDialogName() === "Wd1_1");
    tap((views.getCurDialog() as unknown as View<"Wd1_1">).ui.ok);
    wait(600);
  }
  await reconnect();
  expect([before - diamonds(), errors]).toEqual([50, []]);
});

test("ten hires cost one price, also when the line is cut, and what can't be paid or is over for today costs nothing", () => {
  enter(20, (call) => grant(call, [[FAIR_TICKET, 10]]));
  const ten = hire("Hero", 1, 10);
  const again = { head: { sn: 1, guide: 9 }, id: 1, count: 10 };
  expect([ten.length, game.game.answer(game.id, rpcMap["Draw.Hero"]!, again).result.show]).toEqual([10, ten]);
  expect(data().drawHeroes.heroes[0]).toMatchObject({ times: 10, ten: 1 });
  expect([hire("Hero", 1, 1), hire("Hero", 1, 3), hire("HeroDiamond", 1, 10), hire("Hero", 99, 1)]).toEqual([
    [],
    [],
    [],
    [],
  ]);
  game.change((call) => {
    grant(call, [[FAIR_TICKET, 100]]);
    call.player.drawHeroes.heroes[0]!.ten = 100;
  });
  expect([hire("Hero", 1, 10), hire("Hero", 1, 1).length]).toEqual([[], 1]);
});

test("from the screen: the cards, ten more in place, somebody new says hello, and the fair has grown", async () => {
  // Nothing but pieces, save for the one who is due.
  const random = vi.spyOn(Math, "random").mockReturnValue(0.99);
  enter(20, (call) => grant(call, [[FAIR_TICKET, 25]]));
  const { ui } = await openScreen("DrawCardDialog", {});
  tap(ui.ten);
  await until(() => views.getCurViewName() === "DrawCardSpine");
  await until(() => views.getCurDialogName() === "GetReward");
  const reward = views.getCurDialog() as unknown as GetReward;
  wait(3000);
  tap(reward.ui.next);
  await until(() => views.getCurViewName() === "HeroesShowDialog");
  (views.getCurView() as unknown as HeroesShowDialog).close();
  await until(() => views.getCurDialogName() === "DrawCardNodeShowUP");
  expect([getModel("ItemModel").getItemNumById(FAIR_TICKET), model().getDrawCardNumById(1)]).toEqual([5, 20]);
  await until(() => views.getCurDialogName() === "GetReward");
  expect(reward._closeFlag).toBe(false);
  random.mockRestore();
  expect(errors).toEqual([]);
});

test("a video pays with a hire, three times a day and only where the server shows any", () => {
  enter(20);
  const watch = () => net.answer("PlayerServer", "WatchAdvWithRewards", { id: 2 }).result!.show?.length ?? 0;
  expect([getModel("AdvertiseModel").getAdLeft(2), watch()]).toEqual([0, 0]);
  game.change((call) => call.player.switch.ids.push(tab.advertiseAdd[2]!.systemSwitch));
  expect(getModel("AdvertiseModel").getAdLeft(2)).toBe(3);
  expect([watch(), watch(), watch(), watch()]).toEqual([1, 1, 1, 0]);
  game.change(() => {});
  expect([getModel("AdvertiseModel").getAdLeft(2), model().getDrawCardNumById(1)]).toEqual([0, 3]);
});
