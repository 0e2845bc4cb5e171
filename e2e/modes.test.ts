// Every mode of battle in a browser: from the main screen to its board, into the fight, to its result, and back.
import { afterAll, beforeAll, expect, test } from "vitest";
import { RET } from "#proto/RET";
import { type ShownAlone, showAlone } from "./shownAlone";

let game: ShownAlone;
beforeAll(async () => {
  game = await showAlone("MainView:modes", false);
}, 120_000);
afterAll(() => game?.end());

const PAGE = "ModesView";
const modes = `views.getViewByName("${PAGE}").ui.modes`;
const screen = "views.getCurView()";
const dialog = "views.getCurDialog()";
const free = "!views.lockedBy.length";
const onPage = `${free} && !${dialog} && views.getCurViewName() === "${PAGE}"`;
/** On a screen of its own, or in the window of a dialog. */
const battle = `(${screen}.battleInstance ?? ${dialog}?.battle)`;
/** Some modes are fought from a screen of their own, to which the page leads. */
const atHome = `views.getCurViewName() !== "${PAGE}" && !!${screen}.node && !${screen}.battleInstance`;

/** Scrolls to a mode and gives its row. */
async function rowOf(mode: number): Promise<string> {
  await game.ask(`${modes}.scrollTo(${mode})`);
  return `${modes}.cells.find(({ at }) => at === ${mode}).ui`;
}
async function lookAtTeam(row: string): Promise<void> {
  const { tap, soon } = game;
  await tap(`${row}.team.node`);
  await soon(`${free} && !!${screen}.layers[0]?.node?.shown`).toBe(true);
  await tap(`${screen}.layers[0].ui.back.node`);
  await soon(onPage).toBe(true);
}
/** To whatever ends it: a match takes more than one skip, a boss keeps everybody for some seconds. */
async function fight(): Promise<void> {
  const { ask, tap } = game;
  const ended = async () => {
    if (await ask(`${screen}.battleInstance?.running && !${dialog}`)) await tap(`${screen}.ui.skip.node`);
    return ask(`${free} && !!(${dialog} || ${onPage})`);
  };
  await expect.poll(ended, { timeout: 40_000, interval: 200 }).toBe(true);
}

test("each mode from its board to its result; a refused end leads back, and at home the street goes on", {
  timeout: 300_000,
}, async () => {
  const { ask, tap, soon, page, errors } = game;
  await ask(`void views.ShowView("showcase", "${PAGE}")`);
  await soon(onPage).toBe(true);
  const names = await page.evaluate<string[]>(
    'import("/GamePlay/showcase/modes.ts").then(({ modes }) => modes.map(({ name }) => name))',
  );
  for (const [mode, name] of names.entries()) {
    const row = await rowOf(mode);
    if (await ask(`${row}.team.visible`)) await lookAtTeam(row);
    await tap(`${row}.fight.node`);
    await soon(`${free} && !!(${battle}?.running || ${atHome})`, name).toBe(true);
    if (await ask(atHome)) await ask("views.CloseView()");
    else {
      await fight();
      expect(await ask(`${dialog}?.className ?? ""`), name).not.toBe("");
      await tap(`(${dialog}.ui.back ?? ${dialog}.ui.close).node`);
    }
    await soon(onPage, name).toBe(true);
  }

  await page.evaluate(`import("/GamePlay/net/fakeServer.ts").then(({ net }) => {
    const { answer } = net;
    net.answer = (...call) => (/^End/.test(call[1]) ? { result: { code: ${RET.Refused} } } : answer(...call));
  })`);
  await tap(`${await rowOf(0)}.fight.node`);
  await soon(`${free} && !!${battle}?.running`).toBe(true);
  await fight();
  expect(await ask(onPage), "no result of a refused battle").toBe(true);

  await tap(`${screen}.ui.close.node`);
  await soon(`${screen} === view && view.battleInstance?.running && view.battleInstance.GetLogicTick() > 0`).toBe(true);
  expect(errors).toEqual([]);
});
