import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import { chooseTeamSkills } from "#shared/chooseTeamSkills";
import { FormationType } from "#shared/FormationType";
import type { Bond } from "#shared/teams";
import { openScreen, tap, until, wait } from "#testing";
import { hint } from "#uikit/sampleHint";
import type { Call } from "../../../server/Feature";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";
import { bondNews } from "./bondNews";
import { campLooks } from "./campLooks";
import { campGoal, nextGoal, tierReached } from "./tiers";

const { PVE, DuelAttack, Draw, Tower } = FormationType;
const forms = () => getModel("FormationModel");
let game: Play;

beforeEach(() => {
  ViewManager.Instance().returnLogin();
  game = play(samplePlayer);
});

test("a badge keeps the number that was reached until somebody joins, who asks reads the next one", () => {
  const of = (count: number, most?: number) => [
    tierReached(1, count, most),
    campGoal(1, count, most),
    nextGoal(1, count, most),
  ];
  expect([0, 1, 2, 3, 4, 6, 7].map((count) => of(count))).toEqual([
    [0, 2, 2],
    [0, 2, 2],
    [1, 2, 4],
    [1, 4, 4],
    [2, 4, 6],
    [3, 6, 6],
    [3, 6, 6],
  ]);
  expect([of(7, 4), of(5, 2)]).toEqual([
    [4, 7, 7],
    [2, 4, 4],
  ]);
});

/** The sample's team: two of the first camp, two of the second of whom one counts twice, one of the third. */
test("the hint in a battle: the reached line is lit, all camps are added up, and whoever could join is there", async () => {
  const { ui } = await openScreen("FormationEffectHint2", hint({ formationType: PVE, campId: 3, isHideArrow: true }));
  const lit = () => ui.tiers.cells.map(({ tile }) => tile.pic !== "");
  expect([ui.pennant.ui.count.text, lit()]).toEqual(["1/2", [false, false, false]]);
  expect(ui.all.text).toBe("全队一共：攻击 +7%，生命 +9%");
  expect(ui.heroes.cells.map(({ ui: { who, tick } }) => [who.text, tick.visible])).toEqual([
    ["霓小虹 +12", true],
    ["球先生", false],
  ]);
});

test("of an opponent the hint shows that one's heroes, not the player's own", async () => {
  const addHeroes = [104, 107].map((id) => ({ id, level: 99, stage: 3, star: 7 }));
  const { ui } = await openScreen("FormationEffectHint2", hint({ campId: 3, addHeroes, isHideArrow: true }));
  expect(ui.heroes.cells.map(({ ui: { who, tick, face } }) => [who.text, tick.visible, face.ui.level.text])).toEqual([
    ["霓小虹 +3", true, "99"],
    ["球先生 +3", true, "99"],
  ]);
  expect(ui.all.text).toBe("全队一共：攻击 +3%，生命 +1%");
});

test("a pennant celebrates a better bonus than the one before, and leads to all camps; two teams count together", async () => {
  const { stage } = (await openScreen("Formation_Main", {})).ui;
  const risen = (count: number) => stage.ui.pennants.show([{ camp: 4, count, goal: campGoal(4, count) }])?.camp;
  expect([1, 2, 3, 4, 2].map(risen)).toEqual([undefined, undefined, undefined, 4, undefined]);
  tap(stage.ui.pennants.ui.camp4);
  await vi.waitFor(() => {
    wait(100);
    expect(ViewManager.Instance().top?.className).toBe("FormationEffectHint1");
  });
  const { ui } = ViewManager.Instance().top as unknown as View<"FormationEffectHint1">;
  const counts = (of: typeof ui) => of.camps.cells.map(({ pennant }) => pennant.ui.count.text);
  expect(counts(ui)).toEqual(["2/4", "4/6", "1/2", "0/2"]);

  const [team] = forms().getDataByType(PVE)!;
  forms().setSaveClientFormationData({ type: DuelAttack, team: [team!, team!] });
  const both = await openScreen("FormationEffectHint1", { formationType: DuelAttack, teamIndex: 1 });
  expect(counts(both.ui)).toEqual(["4/6", "8/6", "2/4", "0/2"]);
});

test("friends who meet are news once, until they part", () => {
  const news = (...bonds: number[]) =>
    bondNews(
      "test",
      bonds.map((jbid) => ({ jbid }) as Bond),
    ).map(({ jbid }) => jbid);
  expect([news(1), news(1), news(1, 2), news(2), news(), news(2)]).toEqual([[1], [], [], [2], [], [2]]);
});

/** Skills of treasures that nobody has, and one that needs none. */
const [LOST, KEPT] = [12, 1];
const skills = { 1: { id: LOST }, 2: { id: KEPT } };
const tidy = { 1: { id: KEPT } };
const choice = () => ViewManager.Instance().getCurDialogName() === "TreasureSkillChangeDialog";
/** The album has opened a second slot. */
const secondSlot = ({ player }: Call) => void Object.assign(player.Treasures.album.info!, { id: 3, takenId: 2 });
test("before skills are chosen, those that are lost leave the saved team; what is refused opens nothing", async () => {
  const chosen = vi.fn();
  game.change((call) => {
    secondSlot(call);
    Object.assign(call.player.forms.forms[0]!.team[0]!, { skills });
  });
  await openScreen("MainView", {});
  const choose = (type: FormationType) => chooseTeamSkills({ type, formationIndex: 0 }, PVE, chosen);
  const { answer } = net;
  net.answer = () => ({ result: { code: RET.Refused } });
  choose(Tower);
  expect(choice()).toBe(false);
  net.answer = answer;
  choose(Tower);
  await until(choice);
  expect(forms().getDataByType(PVE)![0]!.skills).toEqual(tidy);
  expect(chosen).not.toHaveBeenCalled();
  ViewManager.Instance().getCurDialog()!.close();
  wait(500);
  expect(chosen).toHaveBeenCalledOnce();
});

test("both teams of a duel are tidied where they are edited, and a trial keeps its own: nothing is sent", async () => {
  game.change(secondSlot);
  await openScreen("MainView", {});
  const [team] = forms().getDataByType(PVE)!;
  forms().setSaveClientFormationData({ type: DuelAttack, team: [team!, { ...team!, skills }] });
  net.sent.length = 0;
  for (const type of [DuelAttack, Draw]) {
    chooseTeamSkills({ type, formationIndex: 1 }, type, () => {});
    await until(choice);
    ViewManager.Instance().getCurDialog()!.close();
  }
  expect(net.sent).toEqual([]);
  expect(
    forms()
      .getSaveClientFormationDataByType(DuelAttack)!
      .map((one) => one.skills),
  ).toEqual([team!.skills, tidy]);
});

test("a hired hero counts where one helps, and not in trials", () => {
  vi.spyOn(getModel("BattleModel"), "getBattleHelpUseHero").mockReturnValue([{ id: 101 }] as never);
  const camp = tab.heroBase[101]!.lb2;
  const count = (helped: boolean) => campLooks([[101]], undefined, helped).find((look) => look.camp === camp)?.count;
  expect([count(true), count(false)]).toEqual([2, 1]);
});
