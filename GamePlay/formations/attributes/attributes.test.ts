/*
 * Checks that heroes trade growth and gear on the attribute pages, and that the dialog leads from
 * one team to the next. Before each test the sample player logs in anew, and both DuelAttack teams
 * are handed to the model as formations still being edited. Trades end up in that edited data, so
 * the tests read it back seat by seat and expect no message to the server.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { FormationType } from "#shared/FormationType";
import { openScreen, tap, wait } from "#testing";
import { play } from "../../../server/testing/play";
import { samplePlayer } from "../../samplePlayer";

const { DuelAttack } = FormationType;
const forms = () => getModel("FormationModel");
const seats = () => forms().getSaveClientFormationDataByType(DuelAttack)![0]!.grid;

beforeEach(() => {
  ViewManager.Instance().returnLogin();
  play(samplePlayer);
  forms().setSaveClientFormationData({ type: DuelAttack, team: forms().getClientFormationData(DuelAttack, 2) });
});

const host = { formationType: DuelAttack, teamIndex: 0, teamNum: 2 };
test("two heroes trade levels and ranks, or gear: it shows at once, and is saved with the teams", async () => {
  net.sent.length = 0;
  const layer = await openScreen("FormationAttributeLayer1", { parentView: host });
  const levels = layer.ui.crew;
  const said = () => levels.cells.map(({ ui }) => ui.growth.text);
  // These are the texts from before the trade, so the later checks compare against the old order
  // and not against live labels.
  const [first, second] = said();
  expect(first).toBe("等级 78\n阶级 +12");
  tap(levels.cells[0]!.ui.card);
  tap(levels.cells[1]!.ui.card);
  expect(said().slice(0, 2)).toEqual([second, first]);
  // The same two can trade back, and again.
  tap(layer.ui.trade);
  expect(said().slice(0, 2)).toEqual([first, second]);
  tap(layer.ui.trade);
  const gear = (await openScreen("FormationAttributeLayer2", { parentView: host })).ui.crew;
  tap(gear.cells[0]!.ui.card);
  tap(gear.cells[2]!.ui.card);
  // Levels were traded three times, once by the cards and twice by the button, so they end up
  // traded: seats 5 and 6 hold growth 6 and 5. Gear was traded once, between seats 5 and 1, which
  // leaves seat 6 with its own gear 6 and seat 1 with its own growth 1.
  expect([seats()[5], seats()[6], seats()[1]]).toMatchObject([
    { heroId: 104, heroGridId: 6, heroEquipId: 1 },
    { heroId: 109, heroGridId: 5, heroEquipId: 6 },
    { heroId: 105, heroGridId: 1, heroEquipId: 5 },
  ]);
  expect(net.sent).toEqual([]);
});

test("the pages follow from team to team", async () => {
  const dialog = await openScreen("FormationAttributeDialog", { formationType: DuelAttack, formationIndex: 0 });
  const crew = () => (dialog.layers[0] as unknown as View<"FormationAttributeLayer1">).ui.crew.cells.length;
  // The layer inside the dialog takes a while to appear, so each try lets some time pass before it
  // counts the six cards.
  await vi.waitFor(() => {
    wait(50);
    expect(crew()).toBe(6);
  });
  const { left, right, team } = dialog.ui;
  expect([left.visible, right.visible]).toEqual([false, true]);
  tap(right);
  expect([team.text.endsWith("队伍2"), crew(), left.visible, right.visible]).toEqual([true, 2, true, false]);
});
