import { beforeEach, expect, test, vi } from "vitest";
import { fillTab, tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { openScreen, tap, wait } from "#testing";
import { join } from "../../../server/features/heroes";
import { grant } from "../../../server/features/items";
import { type Play, play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";
import { nextBattle } from "../../testing/nextBattle";
import { GUNS } from "../lordTabs";
import type { LairdDetailDialog_Gun } from "./LairdDetailDialog_Gun";
import { starWorth } from "./starWorth";

const [POP, SODA] = [1000, 1001];
const PARTS = tab.heroBase[POP]!.fr!;
const views = () => ViewManager.Instance();
const star = (gun = POP) => getModel("HeroesModel").getGunDataById(gun).star;
let game: Play;

beforeEach(() => {
  views().returnLogin();
  game = play((call) => {
    samplePlayer(call);
    join(call, SODA);
    call.player.heroes.gun[POP]!.star = 4;
  });
  net.sent.length = 0;
});

async function openPage(data: { id: number; gunId?: number }) {
  const page = await openScreen("LairdDetailMainDialog", data);
  await vi.waitFor(() => {
    wait(50);
    expect(page.layers).toHaveLength(1);
  });
  return { page, sheet: (page.layers[0] as LairdDetailDialog_Gun).ui };
}
const shoots = () => nextBattle(game).cannon?.mainGunId;

test("a star is paid with parts, and the next battle shoots in the new way", async () => {
  game.change((call) => grant(call, [[PARTS, tab.heroStar[4]!.cost!]]));
  // The star that can be had comes first, whatever was asked for.
  const { page, sheet } = await openPage({ id: 1 });
  expect(page.ui.tabs.chosen).toBe(GUNS - 1);
  const ways = () => sheet.ways.cells.map(({ way }) => way.text);
  const [row, promised] = [shoots(), ways()[1]];
  tap(sheet.action);
  expect(net.sent).toEqual([["HeroesServer", "GunUpStar", { id: POP }]]);
  await vi.waitFor(() => {
    wait(50);
    expect([views().getCurDialogName(), !!views().getCurDialog()?.node]).toEqual(["gunUpShowDialog", true]);
  });
  const [first, next, last] = tab.heroBase[POP]!.mainGun!.map(([, way]) => way);
  const names = [next, last].map((way) => tab.mainGun[way!]!.skillName);
  expect([star(), row, shoots(), promised]).toEqual([5, first, next, names[0]]);
  views().getCurDialog()!.close();
  wait(100);
  expect(ways()).toEqual(names);
  // Now the parts are gone: nothing more is asked for.
  tap(sheet.action);
  expect([star(), net.sent.length]).toEqual([5, 1]);
});

test("opened for one gun, the page is about that one only", async () => {
  const { page, sheet } = await openPage({ id: 1, gunId: SODA });
  expect([page.ui.tabs.visible, page.ui.swap.visible, page.ui.name.text]).toEqual([false, false, "汽水炮·小滋 +12"]);
  game.change(({ player }) => {
    player.heroes.gun[SODA]!.star = 30;
    player.forms.forms[0]!.team[0]!.gunId = POP;
  });
  wait(100);
  expect([page.ui.name.text, sheet.full.visible, sheet.next.visible]).toEqual(["汽水炮·小滋 +12", true, false]);
  tap(sheet.action);
  expect(net.sent).toEqual([]);
});

test("a star is worth a share of the basic values, or the values themselves", () => {
  const values = (at: number) => starWorth(POP, at).map((worth) => worth.at(at));
  expect(values(7)).toEqual(["+17%", "+17%", "+8.4%", "+8.4%"]);
  const { heroStar } = tab;
  fillTab({ heroStar: { rows: { ...heroStar, 7: { ...heroStar[7]!, st: undefined } } } });
  const { aSt, hSt } = tab.heroBase[POP]!;
  expect(values(7).slice(0, 2)).toEqual([`+${aSt![6]}`, `+${hSt![6]}`]);
  fillTab({ heroStar: { rows: heroStar } });
});
