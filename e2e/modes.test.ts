// The modes of battle in a browser, as players come to them: through the door, by taps to the fight, to its result, and back.
import { afterAll, beforeAll, expect, test } from "vitest";
import { RET } from "#proto/RET";
import { type ShownAlone, showAlone } from "./shownAlone";

let game: ShownAlone;
beforeAll(async () => {
  game = await showAlone("MainView:friday", false);
}, 120_000);
afterAll(() => game?.end());

const screen = "views.getCurView()";
const dialog = "views.getCurDialog()";
const free = "!views.lockedBy.length";
const onStreet = `${free} && !${dialog} && ${screen} === view`;
/** On a screen of its own, or in the window of a dialog. */
const battle = `(${screen}.battleInstance ?? ${dialog}?.battle)`;

/** In a list, whoever can be fought now. */
const rivalIn = (list: string) =>
  `${list}?.cells.map((cell) => (cell.ui ?? cell).fight).find(({ visible }) => visible)`;
const board = `${screen}.layers[0]?.ui`;
const start = `${board}?.start`;
const tabAt = (i: number) => `(${screen}.ui.tabs && { node: ${screen}.ui.tabs.tabNode(${i}), visible: true })`;
/** A row of systemOpen or an entry of mainIcon, and what is tapped one after the other. */
const modes: [name: string, door: number | [mainIcon: number], ...taps: string[]][] = [
  ["tower", 135, `${screen}.ui.go`],
  ["vault", 138, rivalIn(`${screen}.ui.tiers`), start],
  ["inspection", 139, rivalIn(`${screen}.ui.tiers`), start],
  ["boss street", 134, `${screen}.ui.fight`, rivalIn(`${dialog}?.ui.rivals`), start],
  ["arena", 151, tabAt(0), `${screen}.ui.street.ui.go`, `${dialog}?.ui.rivals?.cells[0]?.fight`],
  ["arena of the city", 151, tabAt(1), rivalIn(`${screen}.ui.city.ui.places`)],
  ["duel", 152, `${screen}.ui.go`, `${board}?.next`, `${board}?.battle`, `${dialog}?.ui.ok`],
  ["trial of a star", [13], `${screen}.ui.tricks`],
];

async function enter([name, door, ...taps]: (typeof modes)[number]): Promise<void> {
  const { ask, tap, soon } = game;
  const way = typeof door === "number" ? `systemJump(${door})` : `jumpActivity([[${door}]])`;
  await ask(`void import("/GamePlay/shared/SystemUtils.ts").then(({ SystemUtils }) => SystemUtils.${way})`);
  await soon(`${free} && ${screen} !== view`, name).toBe(true);
  // Some open with news.
  for (let news = ""; (news = await ask(`${free} && ${dialog}?.className`)); ) {
    await tap(`(${dialog}.ui.close ?? ${dialog}.ui.ok ?? ${dialog}.ui.back).node`);
    await soon(`${free} && ${dialog}?.className !== "${news}"`, news).toBe(true);
  }
  for (const node of taps) {
    await soon(`${free} && !!(${node})?.visible`, `${name}: ${node}`).toBe(true);
    await tap(`(${node}).node`);
  }
  await soon(`${free} && !!${battle}?.running`, name).toBe(true);
}
/** To whatever ends it: a match takes more than one skip, a boss keeps everybody for some seconds. */
async function fight(): Promise<void> {
  const { ask, tap } = game;
  const ended = async () => {
    if (await ask(`${screen}.battleInstance?.running && !${dialog}`)) await tap(`${screen}.ui.skip.node`);
    return ask(`${free} && !!(${dialog} || !${screen}.battleInstance)`);
  };
  await expect.poll(ended, { timeout: 40_000, interval: 200 }).toBe(true);
}
/** Back to the street, whatever is still open. */
async function leave(name: string): Promise<void> {
  const { ask, soon } = game;
  await ask("void views.returnMain()");
  await soon(onStreet, name).toBe(true);
}

test("each mode from its door to its result; a refused end leads back, and at home the street goes on", {
  timeout: 300_000,
}, async () => {
  const { ask, tap, page, soon, errors } = game;
  for (const mode of modes) {
    const [name] = mode;
    await enter(mode);
    await fight();
    expect(await ask(`${dialog}?.className ?? ""`), name).not.toBe("");
    await tap(`(${dialog}.ui.back ?? ${dialog}.ui.close).node`);
    await leave(name);
  }

  await page.evaluate(`import("/GamePlay/net/fakeServer.ts").then(({ net }) => {
    const { answer } = net;
    net.answer = (...call) => (/^End/.test(call[1]) ? { result: { code: ${RET.Refused} } } : answer(...call));
  })`);
  await enter(modes[0]!);
  await fight();
  expect(await ask(`!!${dialog}`), "no result of a refused battle").toBe(false);

  await leave("refused");
  await soon("view.battleInstance?.running && view.battleInstance.GetLogicTick() > 0").toBe(true);
  expect(errors).toEqual([]);
});
