/*
 * Plays the hero list against a game server run inside the test. Each test first changes the
 * player on the server, then opens the screen, taps as a player would, and checks what is shown,
 * sent or stored. The helpers find cards by hero name, because their places depend on sorting.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { openScreen, tap, until, wait } from "#testing";
import type { Call } from "../../../server/Feature";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";
import { rosterLook } from "./rosterLook";

let game: Play;
const book = () => getModel("GuidBookModel");
const views = () => ViewManager.Instance();
/**
 * Adds the hero's own fragments straight to the bag, without any request.
 */
const give = ({ player }: Call, hero: number, count: number) =>
  player.bag.items.push({ id: tab.heroBase[hero]!.fr!, count });
const [HIRED, TEAM, NEAR, FAR] = [108, 101, 111, 110];

beforeEach(() => {
  game = play(samplePlayer);
  // Emptied in place, so that checks on the last request see only those of the present test.
  net.sent.length = 0;
});

/**
 * Lines that show something else hold hidden hero cells, which would spoil the order of names.
 */
const cards = ({ ui }: View<"HeroesListLayer">) =>
  ui.lines.cells.flatMap((line) => (line.ui.heroes.visible ? line.ui.heroes.cells : []));
const names = (layer: View<"HeroesListLayer">) => cards(layer).map(({ hero }) => hero.ui.card.ui.name.text);
const nameOf = (hero: number) => tab.heroBase[hero]!.name;
/** Opens under its own name soon after a tap. */
const dialog = (name: string) =>
  vi.waitFor(() => {
    // Each try moves the time on by 50 ms, so a dialog that opens after a delay can appear. The
    // name alone is not enough: its node must exist too.
    wait(50);
    expect([views().getCurDialogName(), !!views().getCurDialog()?.node]).toEqual([name, true]);
    return views().getCurDialog()!;
  });

test("whoever can be hired comes first, then the crew, then those who lack fragments, the nearest first", async () => {
  game.change((call) => {
    give(call, HIRED, 30);
    give(call, NEAR, 18);
    give(call, FAR, 3);
  });
  const layer = await openScreen("HeroesListLayer", {});
  const all = names(layer);
  const [applicant, ...rest] = all;
  const crew = getModel("HeroesModel").getHeroNum();
  // The applicant is split off first. What remains starts with the crew, so with 5 of them the
  // places 5 and 6 of the rest belong to those who lack fragments, and 18 come before 3.
  expect([applicant, rest.slice(crew, crew + 2)]).toEqual([nameOf(HIRED), [NEAR, FAR].map(nameOf)]);
  tap(layer.ui.filters.cells[2]!.tile);
  expect(names(layer).every((name) => Object.values(tab.heroBase).find((row) => row!.name === name)!.lb2 === 2)).toBe(
    true,
  );
  // The switch starts on, so this tap turns it off and hides those who are away.
  tap(layer.ui.showAll);
  expect(names(layer)).not.toContain(nameOf(NEAR));

  // Back to everybody, where the applicant is first again and the tap hires instead of opening
  // details.
  tap(layer.ui.filters.cells[0]!.tile);
  tap(cards(layer)[0]!.hero.ui.card);
  expect(net.sent.at(-1)).toEqual(["HeroesServer", "Merge", { id: HIRED }]);
  expect(getModel("HeroesModel").ifHaveHero(HIRED)).toBe(true);
});

test("a star is written into the handbook by a tap, strengthens everybody, and the next tap waits", async () => {
  game.change(({ player }) => void (player.heroes.hero[TEAM]!.guidBookCount = 4));
  const layer = await openScreen("HeroesListLayer", {});
  // Looked up anew at each use, since a redraw may put the hero into another cell.
  const card = () => cards(layer).find(({ hero }) => hero.ui.card.ui.name.text === nameOf(TEAM))!.hero;
  expect(card().ui.cap.visible).toBe(true);
  const power = () => getModel("HeroesModel").getDataById(TEAM)!.power;
  const before = power();
  tap(card().ui.card);
  expect(book().getData()).toEqual({ level: 0, exp: 2, takenId: 0 });
  expect(power()).toBeGreaterThan(before);
  // Draws again by hand, so that the card shows the state after collecting.
  layer.refreshData();
  expect(card().ui.cap.visible).toBe(false);
  // Watched only from here on, so that earlier calls do not count.
  const opened = vi.spyOn(views(), "ShowView");
  tap(card().ui.card);
  expect(opened).not.toHaveBeenCalled();
  // Just beyond the 2000 ms that a card rests after its last cap.
  wait(2100);
  tap(card().ui.card);
  // The second argument is the name of the dialog.
  expect(opened.mock.lastCall![1]).toBe("HeroDetailDialog");
});

test("a full handbook takes no more: the hero opens, and nothing is red", async () => {
  game.change(({ player }) => {
    player.guidBook.level = 75;
    player.heroes.hero[TEAM]!.guidBookCount = 0;
  });
  // With no cap on the card, the red dot that remains comes from elsewhere: it goes out once
  // `takenId` is raised to 30.
  expect(rosterLook(TEAM).cap).toBe(0);
  expect(getModel("HeroesModel").getListRedPoint()).toBe(true);
  game.change(({ player }) => void (player.guidBook.takenId = 30));
  expect(getModel("HeroesModel").getListRedPoint()).toBe(false);
});

test("stars for everybody: first what will be, then the results, then all of it into the handbook", async () => {
  const risers = [101, 102, 103];
  game.change((call) => {
    for (const hero of risers) give(call, hero, 200);
  });
  const layer = await openScreen("HeroesListLayer", {});
  // Read anew through a function, because the power is compared at three moments: before, after
  // the stars, and after the handbook.
  const team = () => getModel("FormationModel").getDataByType(0)![0]!;
  const power = () => Object.values(team().grid).reduce((sum, seat) => sum + seat.power, 0);
  const [before, stars] = [power(), getModel("HeroesModel").getHeroAddStarNums()];
  tap(layer.ui.oneUpStar);
  const preview = (await dialog("HeroesUpSatrPreDialog")) as View<"HeroesUpSatrPreDialog">;
  wait(600);
  expect(preview.ui.risers.cells).toHaveLength(risers.length);
  tap(preview.ui.action);
  const results = (await dialog("HeroesOneStarUpDialog")) as View<"HeroesOneStarUpDialog">;
  // The list is out of sight while the results are open, and must return when they close.
  expect(layer.rootNode.visible).toBe(false);
  wait(1000);
  expect(results.ui.raised.cells).toHaveLength(risers.length);
  expect(getModel("HeroesModel").getHeroAddStarNums()).toBeGreaterThan(stars);
  // A second base line: the stars alone have raised the power, so any further rise has to come
  // from the handbook.
  const risen = power();
  expect(risen).toBeGreaterThan(before);
  // Each of them tells more, once the list rests.
  wait(1000);
  tap(results.ui.raised.cells[0]!.ui.tile);
  await until(() => results.layers.length);
  const more = results.layers[0] as View<"HeroesStarUpInfoLayer">;
  expect([more.className, more.ui.to.text]).toEqual(["HeroesStarUpInfoLayer", expect.stringMatching(/^\d+星$/)]);
  // A tap beside the details closes only them; the results stay open for the next step.
  tap(more.ui.bg);
  expect(results.layers).toEqual([]);
  // Closing the results is what sends the collecting request, hence the check on the last one
  // sent.
  tap(results.ui.title);
  expect(layer.rootNode.visible).toBe(true);
  expect(net.sent.at(-1)![1]).toBe("HeroOneKeyReceive");
  expect(power()).toBeGreaterThan(risen);
  // Longer than the 600 ms flight, after which the list draws itself again without caps.
  wait(1000);
  expect(cards(layer).some(({ hero }) => hero.ui.cap.visible)).toBe(false);
});
