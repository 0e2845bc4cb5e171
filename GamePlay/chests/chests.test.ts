/*
 * Runs the screens, the models and the server's rules of the chests together. `play` prepares a
 * player, `openScreen` and `tap` act as that player, `wait` lets time pass, and the checks look at
 * the models, the screen or the server's record. The running game is shared through `game`, which
 * the tests set anew, directly or through `enter`.
 */
import { beforeEach, expect, test } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import { errors, openScreen, tap, until, wait } from "#testing";
import type { GetReward } from "#uikit/popups/rewards/GetReward";
import type { Call } from "../../server/Feature";
import { grant } from "../../server/features/items";
import { wholeCrew } from "../../server/rich";
import { type Play, play } from "../../server/testing/play";
import { oddsText } from "./odds";

const views = ViewManager.Instance();
const model = () => getModel("ChestModel");
const [PAPER, TIN] = [11001, 11002];
let game: Play;

/**
 * `more` changes the player before the chests are granted. The test about a missing worker passes
 * an empty function, because the default crew would leave nobody to come out of the chest.
 */
const enter = (chests: number, stageId = 70103, more: (call: Call) => void = wholeCrew) => {
  game = play((call) => {
    call.player.battle.stageId = stageId;
    more(call);
    grant(call, [[PAPER, chests]]);
  });
  return openScreen("BoxMainView", {});
};
const closeReward = () => {
  (views.getCurDialog() as unknown as GetReward).closeAni();
  wait(500);
};

beforeEach(() => {
  views.returnLogin();
  // Emptied in place, since an imported binding cannot be assigned.
  errors.length = 0;
});

test("one tap opens ten; then the score has grown, and pays for another chest", async () => {
  const { ui } = await enter(12);
  tap(ui.open);
  wait(3000);
  // Ten of the twelve are opened, so two remain.
  expect([views.getCurDialogName(), model().getBoxDataById(PAPER).count]).toEqual(["GetReward", 2]);
  // More of the same from there.
  const reward = views.getCurDialog() as unknown as GetReward;
  wait(1000);
  tap(reward.ui.next);
  wait(1000);
  // The last two are opened from the popup, which then has no button for more.
  expect([model().getBoxDataById(PAPER).count, reward.ui.next.visible]).toEqual([0, false]);
  closeReward();
  wait(3000);
  const { score, level } = model().getData();
  expect([score, level > 1, ui.open.text]).toEqual([120, true, "没有了"]);
  // Read before the tap, because claiming uses up one step.
  const due = model().getrewardBoxCount();
  tap(ui.claim);
  wait(1000);
  expect([model().getBoxDataById(TIN).count, model().getrewardBoxCount()]).toEqual([1, due - 1]);
  expect(errors).toEqual([]);
});

test("whoever should work here by now comes out of the next chest, and takes a seat", async () => {
  const { ui } = await enter(1, 70103, () => {});
  const [first] = tab.pace[70103]!.heroes;
  tap(ui.open);
  wait(1500);
  expect(views.getCurViewName()).toBe("HeroesShowDialog");
  // The server's own record is read here, not the client's model.
  const { data } = game.game.read(game.id);
  expect(Object.keys(data.heroes!.hero)).toEqual([`${first}`]);
  expect(Object.values(data.forms!.forms[0]!.team[0]!.grid).map(({ heroId }) => heroId)).toEqual([first]);
});

test("who is drawn again brings fragments, and the player sees who it was", () => {
  game = play();
  const shown = (count: number) => {
    let show: object[] = [];
    game.change((call) => {
      grant(call, [[101, count]]);
      show = [...call.show];
    });
    return show;
  };
  // Each repeated draw of 101 becomes 20 pieces of 103101. So a first grant of two shows the hero
  // and 20 pieces, and a later grant of one shows just 20 pieces.
  const fragments = (count: number) => ({ id: 103101, count: 20 * count, old: { id: 101, count } });
  expect([shown(2), shown(1)]).toEqual([[{ id: 101, count: 1 }, fragments(1)], [fragments(1)]]);
});

test("nobody opens what is not there, more than one tap may, or before the chests are open", async () => {
  // A refusal shows by the callback not having run after 100 milliseconds.
  const opens = (count: number, id = PAPER) => {
    let granted = false;
    ask("ChestServer", "Open", { id, count }, () => {
      granted = true;
    });
    wait(100);
    return granted;
  };
  await enter(30);
  // In turn: none, half a chest, a negative count, one above the batch of ten, a kind the player
  // has none of, and an id that was not granted. The valid request at the end shows that the
  // earlier ones failed by their arguments, not by the state of the game.
  expect([opens(0), opens(0.5), opens(-1), opens(11), opens(1, TIN), opens(1, 1), opens(10)]).toEqual([
    ...[false, false, false, false, false, false],
    true,
  ]);
  views.returnLogin();
  // Five chests are held, yet one stage earlier they can neither be opened nor raise the red dot.
  await enter(5, 70102);
  expect([opens(1), model().bottomBoxBtnRed()]).toEqual([false, 0]);
});

test("whoever comes back is shown a kind that there is", async () => {
  const view = await enter(1);
  game.change((call) => grant(call, [[TIN, 2]]));
  // The open screen still shows the paper chest; only `onShow` below has to look for another kind,
  // once that one has run out.
  expect(view.ui.title.text).toMatch(/×1$/);
  game.change(({ player }) => void (player.chest.box.find(({ id }) => id === PAPER)!.count = 0));
  view.onShow();
  expect(view.ui.title.text).toMatch(/×2$/);
});

test("the odds name each thing once, also the tenth", () => {
  play();
  // Ten entries with nine ids: the tenth repeats the first id with 10 percent. `&item10` must not
  // be read as `&item1` and a zero, and the colour mark counts from zero, so 00009 is the tenth
  // entry.
  const la = Array.from({ length: 10 }, (_, i) => [103101 + (i % 9), i + 1, 1] as [number, number, number]);
  Object.assign(tab.chestlang, { 1100101: { la, gu: "&item1 &num1, <color=#00009>&item10 &num10</color>" } });
  const name = tab.item[103101]!.name;
  expect(oddsText(PAPER)).toBe(`${name} 1%, <color=#2F7F41>${name} 10%</color>`);
});

test("the draws have their tabs beside the chests once the job fair opens; vehicles wait for the server's switch", async () => {
  // Gives false while the whole strip is hidden, otherwise the visibility of each tab in order.
  const shown = async (stageId: number, ids: number[]) => {
    play((call) => {
      call.player.battle.stageId = stageId;
    });
    getModel("UserModel").updateData({ switch: { ids } } as never);
    const view = await openScreen("BoxMainTabView", {});
    const { strip, tabs } = view.ui;
    const there = strip.visible && tabs.node.kids[0]!.kids.map((tab) => tab.visible);
    view.destroy();
    return there;
  };
  expect(await shown(70103, [6])).toBe(false);
  expect(await shown(70104, [])).toEqual([true, true, true, false]);
  expect(await shown(70104, [6])).toEqual([true, true, true, true]);
});

test("the first time that treasures can be found, somebody says so and leads there", async () => {
  const come = async (stageId: number) => {
    play((call) => {
      call.player.battle.stageId = stageId;
    });
    return openScreen("BoxMainTabView", {});
  };
  expect((await come(70111)).ui.hint.visible).toBe(false);
  const view = await come(70112);
  expect(view.ui.hint.visible).toBe(true);
  tap(view.ui.hint);
  await until(() => !view.ui.hint.visible);
  expect(view.ui.tabs.chosen).toBe(2);
  // A hint that was followed once must stay away, even in a newly prepared game.
  expect((await come(70112)).ui.hint.visible).toBe(false);
});

test("nobody is called to vehicles that are switched off", () => {
  play((call) => {
    call.player.battle.stageId = 70130;
  });
  const waits = [[6], []].map((ids) => {
    getModel("UserModel").updateData({ switch: { ids } } as never);
    return model().bottomBoxBtnRed();
  });
  // The difference is compared, not the totals, because chests and the other draws may add to
  // both.
  expect(waits[0]! - waits[1]!).toBe(1);
});
