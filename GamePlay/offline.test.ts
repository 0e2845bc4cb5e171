// What is tapped while the line is down happens once, as soon as the line is back.
import { beforeEach, expect, test, vi } from "vitest";
import { platform } from "#engine/platform";
import type { SampleName } from "#main/show";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { ServerManager } from "#net/ServerManager";
import { leaveGame } from "#shared/leaveGame";
import { openScreen, tap, wait } from "#testing";
import { nameOf, reachable } from "../tools/soak/targets";
import { enterSample, sampleData, screenOf } from "./sampleGame";

const views = ViewManager.Instance();
/**
 * The slash belongs to the search: "one" finds a node whose path ends in "/one", but not one that
 * ends in "/someone". What can't be reached at the moment is not found.
 */
const button = (name: string) =>
  reachable(({ tap }) => tap).find(({ node }) => nameOf(node).endsWith(`/${name}`))?.node;

/** In place of a button: the player leaves and comes back. */
const AGAIN = "again and again";
/** Somebody taps these buttons of a screen, the line comes back, and all that follows is over. */
async function play(sample: SampleName, names: readonly string[]) {
  // Every run starts from a fresh sample, or else the results of two runs could not be compared.
  leaveGame();
  enterSample(sample, platform.now);
  const open = async () => openScreen(screenOf(sample) as "MailView", (await sampleData(sample)) as undefined);
  let screen = await open();
  // The line is cut after the screen has opened, and the list is emptied after that, so what
  // opening asked for doesn't count. The fake server adds to net.sent when a request reaches it.
  net.cut(true);
  net.sent.length = 0;
  for (const name of names) {
    if (name === AGAIN) {
      screen.close();
      screen = await open();
    }
    const node = button(name);
    // A button that is covered or gone by now is passed over, as a player couldn't tap it either.
    if (node) tap(node);
    wait(700);
  }
  // Read while the line is still down: how many requests wait is part of what two runs must have
  // in common.
  const asked = ServerManager.Instance().waiting;
  net.cut(false);
  // At least 30 rounds of 100 ms, and up to 90 as long as something is locked. A lock that
  // outlasts 9 seconds ends up in the result and fails the test.
  for (let ms = 0; ms < 3000 || (views.lockedBy.length && ms < 9000); ms += 100) {
    wait(100);
    ServerManager.Instance().OnUpdate();
    // The fake line opens in a promise's callback, so each round has to let pending promises run.
    await new Promise((next) => setTimeout(next));
  }
  // Each view is followed by its own dialogs, which gives the order that the tests below expect.
  const shown = views.views.flatMap((view) => [view, ...view.dialogArr]).map(({ className }) => className);
  return { asked, open: shown, locks: views.lockedBy, sent: net.sent.map(([, method]) => method) };
}

// Luck is the same each time.
beforeEach(() => void vi.spyOn(Math, "random").mockReturnValue(0.4));

/** Of 350 buttons that ask the server, some from every corner of the game. */
const samples: [SampleName, string][] = [
  ["BoxMainView", "open"],
  ["BookUpStarDialog", "raise"],
  ["ChatDialog", "head"],
  ["CityStreetDialog", "up"],
  ["DrawBookView", "ten"],
  ["DrawCardDialog", "one"],
  ["DungeonView:bonus", "record"],
  ["EquipMainLayer", "again"],
  ["ExplorationView", "btn2"],
  ["HeroesListLayer", "bottle"],
  ["MailView", "gifts"],
  ["MineEmployeeDialog", "go"],
  ["RankListView", "goal"],
  ["RollArenaView", "logs"],
  ["RollArenaView", "team"],
  ["TaskDialog", "all"],
  ["TreasureMainView", "member"],
  ["UnionGvgBattleLogDialog", "ownBadge"],
  ["UnionMainView", "treats"],
  ["VtuberLevelRewardDialog", "take"],
];
test.each(samples)("%s: two taps on %s do what one does, and nothing stays locked", async (sample, name) => {
  // The single tap is the measure. It has to leave a request waiting, since two runs in which
  // nothing happens would be equal as well.
  const once = await play(sample, [name]);
  expect(once).toMatchObject({ locks: [] });
  expect(once.asked).toBeGreaterThan(0);
  // Compares everything at once: waiting requests, open screens, locks and what was sent.
  expect(await play(sample, [name, name])).toEqual(once);
});

// The taps are on different buttons here, yet one request may go out. For the boxes even three
// taps end in a single "Open".
test.each<[SampleName, string[], string]>([
  ["DrawTreasureDialog", ["one", "ten"], "Treasure"],
  ["DrawBookView", ["one", "ten"], "Book"],
  ["BoxMainView", ["open", "following", "open"], "Open"],
])("%s: of two different draws the first counts", async (sample, names, method) => {
  expect(await play(sample, names)).toMatchObject({ locks: [], sent: [method] });
});

// Closing the screen must not make way for a second draw: with "one", a new screen and "ten", the
// list of sent methods still has one entry.
test.each<[SampleName, string]>([
  ["DrawTreasureDialog", "Treasure"],
  ["DrawCardDialog", "Hero"],
])("%s: the first draw alone counts for whoever leaves and comes back for ten", async (sample, method) => {
  expect(await play(sample, ["one", AGAIN, "ten"])).toMatchObject({ locks: [], sent: [method] });
});

test("of several doors the last opens", async () => {
  await play("EntranceView:own", ["wide", "left", "right", "left"]);
  // The view at the bottom is left out. "left" is tapped last, so its view is the only one that
  // may lie above.
  expect(views.views.slice(1).map(({ className }) => className)).toEqual(["RollArenaView"]);
});
// "join" is asked first, and "head" then opens a player's dialog. The answer about the guild must
// add nothing to these three.
test("a guild that takes the player in leads nobody away who looks at something else by then", async () => {
  expect((await play("ChatDialog", ["join", "head"])).open).toEqual(["Ground", "ChatDialog", "OtherPlayerDialog"]);
});
