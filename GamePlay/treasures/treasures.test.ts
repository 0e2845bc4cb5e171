/*
 * Plays through treasures from fragments to battle: waking, raising, suits, skill slots, album,
 * talents and lists. A fresh player record is made before each test, and `game.change` edits it on
 * the server's side. Requests or taps on real screens then act on it, and the checks read the
 * client's models, the open dialogs or the running battle. A tap is answered later, so tests wait
 * with `until` before they look at what it changed. Some tests also check pure rules such as
 * `putIn` without any screen.
 */
import { beforeEach, expect, test } from "vitest";
import { POLISH } from "#content/items";
import { tab } from "#content/tab";
import { touchEnd, touchMove, touchStart } from "#engine/input";
import type { Node } from "#engine/Node";
import { platform } from "#engine/platform";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { openScreen, tap, until, wait } from "#testing";
import type { Call } from "../../server/Feature";
import { grant } from "../../server/features/items";
import { collect } from "../../server/features/treasure";
import { wholeCrew } from "../../server/rich";
import { type Play, play } from "../../server/testing/play";
import { getTreasureInfo } from "../battle/fighters/collections";
import { Treasure_SortType } from "./models/TreasureLists";
import { growing } from "./rules/talentRules";
import { collector } from "./samples";
import { fillShelves, shelvesOf } from "./showShelf";
import { putIn, takenOut } from "./skills/slotEdits";
import { TeamSkills } from "./skills/TeamSkills";
import { getTreaTalentDes } from "./talentText";

/**
 * The three members of suit 11, in the order of the table; the suit is whole only with all of
 * them.
 */
const [TIN, STEAMER, PAN] = tab.treasureSuit[11]!.treasure as [number, number, number];
const CAST_SUIT = 18;
/**
 * Replaced before each test, so nothing that a test does to the player reaches the next one.
 */
let game: Play;
const model = () => getModel("TreasureModel");
const dialog = () => ViewManager.Instance().getCurDialogName();
const pieces = (id: number) => tab.treasure[id]!.fr;
/**
 * Resolves with the reply's code, so a refusal is a value to compare and not a rejected promise.
 * One body serves all five methods, hence the cast.
 */
const ask = (method: "Merge" | "UpStar" | "Upgrade" | "TakeAlbumExp" | "TakeAlbumReward", id = 0) =>
  new Promise<number>((done) =>
    send("TreasureServer", method, { id, count: 1, delItems: [] } as never, ({ code }) => done(code)),
  );
/** Owned treasures by star, and items. */
const have =
  (stars: { [id: number]: number }, items: { [id: number]: number } = {}) =>
  (call: Call) => {
    const { player } = call;
    for (const [id, star] of Object.entries(stars)) {
      // Collecting comes first because it creates the record whose star the next line overwrites.
      collect(call, Number(id));
      player.Treasures.treasure[Number(id)]!.star = star;
    }
    // Adds a new entry even if the bag already has one of this id; it doesn't raise the old count.
    for (const [id, count] of Object.entries(items)) player.bag.items.push({ id: Number(id), count });
  };
beforeEach(() => {
  ViewManager.Instance().returnLogin();
  game = play((call) => {
    call.player.battle.stageId = 70130;
    wholeCrew(call);
    // Refining is bound to this level: the first test lowers it to 15 to see an upgrade refused.
    call.player.heroes.laird.level = 30;
  });
});

test("fragments wake a treasure, stars and levels raise it, and every step is paid and makes everybody stronger", async () => {
  const power = () => getModel("UserModel").getDataByKey("user")!.power;
  const before = power();
  expect(await ask("Merge", PAN)).toBe(RET.ItemNotEnough);
  // 44 fragments: waking takes 30 and leaves 14, one short of the 15 for the second star. Polish
  // and item 1 pay for one level but not for two.
  game.change(have({}, { [pieces(PAN)]: 30 + 15 - 1, [POLISH]: 6, 1: 500 }));
  // The awaits in the list run from left to right, so the second merge meets a treasure that is
  // already awake and is refused.
  expect([await ask("Merge", PAN), await ask("Merge", PAN), await ask("UpStar", PAN)]).toEqual([
    ...[RET.Success, RET.Refused, RET.ItemNotEnough],
  ]);
  const owned = power();
  expect(owned).toBeGreaterThan(before);
  // The fifteenth fragment. The next star uses them all up, which is why the count is 0 further
  // down.
  game.change(({ player }) => void player.bag.items.find(({ id }) => id === pieces(PAN))!.count++);
  expect([await ask("UpStar", PAN), await ask("Upgrade", PAN), await ask("Upgrade", PAN)]).toEqual([
    ...[RET.Success, RET.Success, RET.ItemNotEnough],
  ]);
  expect(model().getTreasureInfo(PAN)).toMatchObject({ star: 2, level: 1 });
  expect(power()).toBeGreaterThan(owned);
  expect(getModel("ItemModel").getItemNumById(pieces(PAN))).toBe(0);
  // The simplest ones can't be refined, and nobody refines past the lord.
  game.change(have({ [TIN]: 1 }, { [POLISH]: 1e4 }));
  // Polish is plentiful by now, so `Refused` instead of `ItemNotEnough` shows that the rule
  // stopped it and not the price.
  game.change(({ player }) => void (player.heroes.laird.level = 15));
  expect([await ask("Upgrade", TIN), await ask("Upgrade", PAN)]).toEqual([RET.Refused, RET.Refused]);
});

test("a treasure that is here already comes as the fragments that would have made it", () => {
  // Of the three, the first becomes the treasure at one star and the other two turn into `cn3`
  // fragments each.
  game.change((call) => grant(call, [[PAN, 3]]));
  expect(model().getTreasureInfo(PAN)).toMatchObject({ star: 1 });
  expect(getModel("ItemModel").getItemNumById(pieces(PAN))).toBe(2 * tab.treasure[PAN]!.cn3);
});

test("the last piece of a suit wakes its skill, which battles hear of at the suit's star", async () => {
  // Stars 3 and 2 count for nothing while the pan is missing: the suit stands at 0. Once it wakes
  // at one star, the suit has the lowest of 3, 2 and 1, which is 1.
  game.change(have({ [TIN]: 3, [STEAMER]: 2 }, { [pieces(PAN)]: 30 }));
  expect([model().getSuitStarLv(11), model().checkSuitActive(11)]).toEqual([0, false]);
  const { ui } = await openScreen("TreasureOptLayer4", {});
  wait(100);
  tap(ui.shelves.cells[0]!.ui.boards.cells[0]!.members.cells[0]!.member);
  await until(() => ViewManager.Instance().getCurViewName() === "TreasureGetView");
  // The dialog about the suit comes only after the view of the new treasure has been tapped away.
  tap((ViewManager.Instance().getCurView() as never as { ui: { outside: typeof ui.none } }).ui.outside);
  await until(() => dialog() === "TreasureActive2Dialog");
  expect([model().getSuitStarLv(11), model().checkSuitActive(11)]).toEqual([1, true]);
  expect(getTreasureInfo(model().getTreasureData()).skills).toEqual([[2301, 1]]);
});

test("skills of whole suits go into slots, are worth power, and fight at the suit's level", async () => {
  const members = tab.treasureSuit[CAST_SUIT]!.treasure;
  // Read anew at each call, so that `until` sees the team as it is after the server's answer.
  const team = () => getModel("FormationModel").getDataByType(0)![0]!;
  const save = (skills: object) =>
    new Promise<number>((done) =>
      send("FormationServer", "Save", { form: { type: 0, team: [{ ...team(), skills }] } } as never, (r) =>
        done(r.code),
      ),
    );
  // No member is owned yet, so the server itself must turn the skill down.
  expect(await save({ 1: { id: CAST_SUIT } })).toBe(RET.Refused);
  // Stars go 4, 5, 6 and so on through the suit; the lowest one, 4, is the level that the
  // fighter's skill has below.
  game.change(have(Object.fromEntries(members.map((id, i) => [id, 4 + i]))));
  const { ui } = await openScreen("TreasureSkillChangeDialog", { type: 0 });
  const cards = () => ui.choices.cells.map(({ ui }) => ui);
  const temps = tab.skillPlayer[4007]!.name;
  // Two taps make the change: the card chooses the skill, then the slot's button puts it in.
  tap(cards().find(({ name }) => name.text === temps)!.card);
  tap(ui.slots.cells[0]!.act);
  await until(() => team().skills[1]?.id === CAST_SUIT);
  expect(model().getTreasureSkillPower(CAST_SUIT)).toBeGreaterThan(0);
  const { fighterOf } = await import("../../server/features/battles/fighter");
  // Looks at the fighter that the server builds from the saved record, not at what the client
  // shows.
  game.change(({ player, now }) => expect(fighterOf(player, now).skill).toEqual([{ id: 4007, level: 4 }]));
  // Chosen again, it can only be taken out.
  tap(cards().find(({ name }) => name.text === temps)!.card);
  tap(ui.slots.cells[0]!.act);
  await until(() => !team().skills[1]);
});

test("skills are dragged into a slot, from slot to slot and out again; the list has only those that are free", async () => {
  game.change(collector);
  // What the first two slots hold, read from the saved team and not from the screen.
  const held = () => {
    const { skills } = getModel("FormationModel").getDataByType(0)![0]!;
    return [skills[1]?.id, skills[2]?.id];
  };
  // The sample player has just one skill outside the slots, so the list starts with a single
  // entry.
  const spare = new TeamSkills().choices().find(({ equip }) => !equip)!.treasureSkillId;
  const { ui } = await openScreen("TreasureChangeDialog", { type: 0 });
  const free = () => ui.free.cells.map(({ ui }) => ui.name.text);
  const nameOf = (id: number) => tab.skillPlayer[new TeamSkills().castOf(id)]!.name;
  // Drags from the middle of one node to the middle of the other, with a stop halfway, through the
  // same input calls that a finger would cause.
  const drag = (from: Node, to: Node) => {
    const [a, b] = [from.toWorld(), to.toWorld()];
    touchStart(ViewManager.Instance().canvas, 1, a.x, a.y, platform.now());
    touchMove(1, (a.x + b.x) / 2, (a.y + b.y) / 2);
    touchMove(1, b.x, b.y);
    touchEnd(1, b.x, b.y);
  };
  const [one, two] = held();
  expect(free()).toEqual([nameOf(spare)]);
  const [first, second] = ui.slots.cells.map(({ skill }) => skill.node);
  drag(ui.free.cells[0]!.ui.tile.node, first!);
  // The slots go from [one, two] to [spare, two], and `one`, pushed out, is now the free one.
  await until(() => held()[0] === spare);
  expect([held()[1], free()]).toEqual([two, [nameOf(one!)]]);
  drag(first!, second!);
  // Dropped on a taken slot, the skills change places: [spare, two] becomes [two, spare].
  await until(() => held()[1] === spare);
  expect(held()[0]).toBe(two);
  drag(second!, ui.room.node);
  await until(() => !held()[1]);
  // Sorted on both sides, because the order of the free list is no part of this check.
  expect(free().sort()).toEqual([nameOf(one!), nameOf(spare)].sort());
});

test("a second team that is still to come keeps the skill that was chosen for it", () => {
  const forms = getModel("FormationModel");
  const type = FormationType.DuelAttack;
  const [first] = forms.getDataByType(0)!;
  forms.setSaveClientFormationData({ type, team: [{ ...first!, skills: { 1: { id: 1 } } }] });
  // Indexes count from 0, so this is the second team, for which nothing has been saved yet.
  const second = new TeamSkills({ type, formationIndex: 1 });
  expect(second.choices().find(({ treasureSkillId: id }) => id === 1)?.otherEquip).toBe(1);
  // Keeping the second team's skill must leave the first team's entry as it was.
  second.keep({ skills: { 1: { id: 2 } } }, "", () => {});
  expect(forms.getDataByType(type, false, 1)!.map(({ skills }) => skills)).toEqual([
    { 1: { id: 1 } },
    { 1: { id: 2 } },
  ]);
  // Nobody fights with skills alone.
  expect(forms.checkCanStartBattle(type)).toBe(false);
});

test("a skill that is chosen from the running battle is there when the street begins anew, a moment later", async () => {
  game.change(have(Object.fromEntries(tab.treasureSuit[CAST_SUIT]!.treasure.map((id) => [id, 3]))));
  // Nothing is news.
  game.change(({ player }) => {
    for (const id of Object.keys(tab.systemOpen)) player.clDBSave.systemOpen[Number(id)] = true;
  });
  const main = await openScreen("MainView", {});
  // Goes through `battleInstance` at each call, so a battle that has taken the place of the old
  // one is seen too.
  const skills = () => main.battleInstance!.getPlayerSkills().map((skill) => skill && [skill.id, skill.lv]);
  expect(skills()[0]).toEqual([4001, 1]);
  tap(main.battleUiView.ui.chooseSkills);
  await until(() => dialog() === "TreasureSkillChangeDialog");
  const choice = ViewManager.Instance().getCurDialog() as unknown as View<"TreasureSkillChangeDialog">;
  tap(choice.ui.choices.cells.find(({ ui }) => ui.name.text === tab.skillPlayer[4007]!.name)!.ui.card);
  tap(choice.ui.slots.cells[0]!.act);
  await until(() => skills()[0]?.[0] === 4007);
  // Three stars on each member make the suit's level 3.
  expect(skills()[0]).toEqual([4007, 3]);
});

/**
 * The position is the slot, counted from 1, and 0 leaves a slot out: slots(1, 0, 2) gives { 1: {
 * id: 1 }, 3: { id: 2 } }.
 */
const slots = (...ids: number[]) => Object.fromEntries(ids.flatMap((id, i) => (id ? [[i + 1, { id }]] : [])));
// Each row has our slots, the target slot, the skill, the other team's slots, then both results.
// In the fifth, skill 5 goes from their slot 2 to our slot 1, and our skill 1 lands in their slot
// 2. `undefined` means that the other team needs no change.
test.each([
  ["into a free slot", slots(1), 3, 2, {}, slots(1, 0, 2), undefined],
  ["over another one", slots(1, 2), 1, 5, {}, slots(5, 2), undefined],
  ["from slot to slot: both change places", slots(1, 2), 1, 2, {}, slots(2, 1), undefined],
  ["from slot to a free slot", slots(1), 2, 1, {}, slots(0, 1), undefined],
  ["from the other team: it gets what was here", slots(1), 1, 5, slots(0, 5), slots(5), slots(0, 1)],
  ["from the other team into a free slot", slots(1), 2, 5, slots(5, 6), slots(1, 5), slots(0, 6)],
])("a skill goes %s", (_, skills, slot, id, others, after, othersAfter) => {
  expect(putIn(skills, slot, id, others)).toEqual({ skills: after, others: othersAfter });
  // Taking one out leaves a gap; the skill in slot 3 doesn't move up.
  expect(takenOut(slots(1, 2, 3), 2)).toEqual({ skills: slots(1, 0, 3) });
});

test("stars fill the album one by one, its rewards are taken one by one, and one of them opens a slot", async () => {
  // The first reward is here already, and comes as fragments.
  game.change(have({ [PAN]: 10, 108022: 1 }));
  // Asks about slots 3 and 4.
  const open = () => [2, 3].map((slot) => getModel("FormationModel") && model().checkSkillUnlock(slot + 1));
  const codes: number[] = [];
  // Ten stars can be entered in the album once each, so the eleventh request is refused. They are
  // sent one after the other to keep the codes in order.
  for (let i = 0; i < 11; i++) codes.push(await ask("TakeAlbumExp", PAN));
  expect(codes).toEqual([...Array(10).fill(RET.Success), RET.Refused]);
  const due = model().getHasRewardNum();
  expect(due).toBeGreaterThan(2);
  expect(open()[0]).toBe(false);
  const { ui } = await openScreen("TreasureOptLayer2", {});
  // One tap on the badge takes one reward, and its window has to close before the next tap.
  for (let taken = 1; taken <= 2; taken++) {
    tap(ui.badge);
    await until(() => dialog() === "GetReward");
    (ViewManager.Instance().getCurDialog() as never as { closeAni(): void }).closeAni();
    wait(500);
  }
  await until(() => dialog() === "TreasureSkillUnlockDialog");
  expect([model().getHasRewardNum(), open()]).toEqual([due - 2, [true, false]]);
  // The opened slot starts out empty; the two skills that were set stay where they are.
  expect(getModel("FormationModel").getDataByType(0)![0]!.skills).toEqual({ 1: { id: 1 }, 2: { id: 2 } });
});

test("talents: what they are worth, how far they count, and who hears of them", async () => {
  expect(growing([100, 500, 10, 200, 5], 2, 2)).toBe(270);
  // It grows with stages won.
  const CAT = 108001;
  game.change(have({ [CAT]: 3 }));
  const gift = () => getModel("TalentModel").getTreaTalentAttr(CAT).normal;
  const counted = (progress: object) =>
    game.change(({ player }) => void Object.assign(player.privilege.progress, progress));
  // Only full steps of 5 count, each worth 4: 4 gives 0 and 5 gives 4. A million is cut to 50 + 20
  // = 70, which is 14 steps or 56.
  const at = [0, 4, 5, 1e6].map((count) => {
    counted({ 102: count });
    return Object.values(gift())[0];
  });
  expect(at).toEqual([0, 0, 4, ((50 + 20) / 5) * 4]);
  const { normalAttr } = model().getTreaTotalAttr();
  // It is the only treasure owned, so the total is its own: the base plus the one entry of
  // `aSBase` for three stars.
  expect(normalAttr.aBase).toBe(tab.treasure[CAT]!.aBase! + tab.treasure[CAT]!.aSBase![1]!);
  // The coffee machine.
  expect(getModel("TalentModel").getTalentValueByType(21)).toBeUndefined();
  game.change(have({ 108042: 1 }));
  expect(getModel("TalentModel").getTalentValueByType(21)).toBe(3);
});

test("a dream counts all that could be done, one that can wake up counts what was", () => {
  const CAT = 108001;
  const worth = (most: boolean) => getTreaTalentDes(CAT, undefined, undefined, true, most).map(({ value }) => value);
  const [all, , count] = worth(true);
  // Rules out a dream that shows nothing at all: no bonus together with a count of 0.
  expect([all, count!.split("/")]).not.toEqual(["+0", ["0", count!.split("/")[1]]]);
  // Both halves of the count, what is reached and the limit, have to be the same.
  expect(new Set(count!.split("/")).size).toBe(1);
  // With enough fragments to wake it, `most` makes no difference any more.
  game.change(have({}, { [pieces(CAT)]: tab.treasure[CAT]!.cn3 }));
  expect(worth(true)).toEqual(worth(false));
});

test("leafing past a treasure that can't be refined, the tab stays true to its page", async () => {
  game.change(have({ [TIN]: 1, [PAN]: 1 }));
  const { ui } = await openScreen("TreasureInfoDialog", { treasureId: PAN, list: [PAN, TIN] });
  const seen = () => [ui.tabs.chosen, ui.act.ui.text.text];
  // The button says "refine" here and "raise a star" at the end. Tab and button are compared as a
  // pair, so they can't drift apart.
  expect(seen()).toEqual([1, "精炼"]);
  // One step to the tin and one back: the tab moves to 0 there and stays at 0 on the return.
  tap(ui.right);
  tap(ui.left);
  expect(seen()).toEqual([0, "升星"]);
});

test("an empty slot calls while there is a skill for it; what was seen is no news any more", async () => {
  game.change(have(Object.fromEntries(tab.treasureSuit[CAST_SUIT]!.treasure.map((id) => [id, 1]))));
  // Replaces the whole set of slots, so a slot that isn't named becomes empty.
  const team = (skills: object) =>
    game.change(({ player }) => void Object.assign(player.forms.forms[0]!.team[0]!, { skills }));
  const calls = async () => (await openScreen("TreasureSkillLayer", {})).ui.slots.cells.map(({ free }) => free.visible);
  team({ 2: { id: 1 } });
  const main = await openScreen("TreasureMainView", undefined);
  const news = () => main.ui.skills.ui.red.ui.many.visible;
  expect(news()).toBe(true);
  tap(main.ui.skills);
  await until(() => !news());
  // Slot 1 is empty and the suit's skill is free, so it calls. Slots 3 and 4 are empty too but
  // stay quiet.
  expect(await calls()).toEqual([true, false, false, false]);
  team({ 1: { id: CAST_SUIT }, 2: { id: 1 } });
  expect(await calls()).toEqual([false, false, false, false]);
});

test("lists: what can be woken comes first, groups count everybody who may be known", () => {
  game.change(have({ [PAN]: 1, [TIN]: 2 }, { [pieces(STEAMER)]: 30, [pieces(TIN)]: 20 }));
  // Rows mix headings and treasures, while the count and the ids leave the headings out. The
  // steamer is still asleep but has its 30 fragments, so it stands first and counts as well.
  const [rows, count, ids] = model().getTreasures(Treasure_SortType.quality);
  expect([rows.map(({ id }) => id), count, ids]).toEqual([
    ["canCompose", STEAMER, "qu_5", PAN, "qu_4", TIN],
    3,
    [STEAMER, PAN, TIN],
  ]);
  expect(
    model()
      .getCanStarList()[0]
      .map(({ id }) => id),
  ).toEqual(["canCompose", STEAMER, "canStar", TIN]);
  // Those who sleep stand where a shelf would be empty, beside their own kind.
  const shelves = shelvesOf(rows);
  // Fills the shelves in place. The first one, for those that can be woken, isn't held to a single
  // quality and is skipped below.
  fillShelves(shelves, model().getAsleep());
  for (const { items, quality } of shelves.slice(1)) {
    expect(items).toHaveLength(4);
    expect(new Set(items.map(({ cfg }) => cfg.qu))).toEqual(new Set([quality]));
  }
  // Four different ids for each shelf: nobody stands in two places.
  expect(new Set(shelves.flatMap(({ items }) => items.map(({ id }) => id))).size).toBe(4 * shelves.length);
  // One is only for later days, one for VIPs.
  expect([108048, 108043, PAN].map((id) => model().checkTreasureCanShow(id))).toEqual([false, false, true]);
});
