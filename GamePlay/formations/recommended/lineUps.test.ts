/*
 * Plays through the dialog of recommended line-ups: one that is complete from the start, and one
 * that lacks a single hero. Taps go to the cells, while the results are read from the cells and
 * from the models, the red dot among them.
 */
import { beforeEach, expect, test } from "vitest";
import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { openScreen, tap, wait } from "#testing";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";

/**
 * Places in the list, not ids: the card at 0 is line-up 1.
 */
const [FIRST, OLD_HANDS] = [0, 1];
const FISH = 111;
const red = () => getModel("HeroesModel").getFormationRed();
let game: Play;

beforeEach(() => {
  ViewManager.Instance().returnLogin();
  game = play(samplePlayer);
});
async function openIdeas() {
  const { ui } = await openScreen("BattleRecomDialog");
  // Looks the cell up at every call, so nothing depends on a cell from before a redraw.
  return (i: number) => ui.lineUps.cells[i]!.ui;
}

test("the first is complete by stage 6", () => {
  const { heroes } = tab.pace[70106]!;
  // Collects those whom the pace table doesn't have by then. Nobody may be left over.
  expect(tab.zrtj[1]!.zt.filter(([hero]) => !heroes.includes(hero))).toEqual([]);
});

test("a complete line-up unfolds by itself and pays once", async () => {
  const cell = await openIdeas();
  expect([red(), cell(FIRST).more.visible, cell(FIRST).waits.visible]).toEqual([true, true, true]);
  const diamonds = () => getModel("ItemModel").getItemNumById(DIAMONDS);
  const before = diamonds();
  // The gift itself can be tapped to take it, just like the button.
  tap(cell(FIRST).gift.ui.item);
  wait(100);
  expect([diamonds() - before, red(), cell(FIRST).take.visible]).toEqual([100, false, false]);
  // Taken: its gift only says what it was.
  tap(cell(FIRST).gift.ui.item);
  expect(diamonds() - before).toBe(100);
});

test("one is missing: a shadow, and a gift that stays tied until the hero comes", async () => {
  const cell = await openIdeas();
  // Three are here in full colour; the fourth is tinted black.
  expect([cell(OLD_HANDS).more.visible, cell(OLD_HANDS).crew.cells.map(({ who }) => who.tint)]).toEqual([
    false,
    [0xffffff, 0xffffff, 0xffffff, 0],
  ]);
  tap(cell(OLD_HANDS).head);
  const { gift, here, take } = cell(OLD_HANDS);
  expect([gift.ui.ribbon.visible, here.ui.text.text, take.visible]).toEqual([true, "3/4", false]);
  // The missing hero gets data of their own, cloned from hero 102, so the two don't share an
  // object.
  game.change(({ player }) => void (player.heroes.hero[FISH] = structuredClone(player.heroes.hero[102]!)));
  wait(100);
  expect([take.visible, cell(OLD_HANDS).waits.visible]).toEqual([true, true]);
});
