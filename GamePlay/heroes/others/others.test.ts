/*
 * Has a player look at their own team through the visitor's request, then compares
 * OtherPlayerModel with HeroesModel hero by hero. The dialog is opened last, because it reads the
 * team that the visit brought.
 */
import { expect, test } from "vitest";
import { getModel } from "#main/ModelManager";
import { send } from "#net/ServerManager";
import { openScreen, tap } from "#testing";
import { makeRich } from "../../../server/rich";
import { play } from "../../../server/testing/play";

const visit = (uid: number) =>
  new Promise<number>((done) => send("PlayerServer", "GetOtherUserInfo", { uid, fType: 0 }, ({ code }) => done(code)));

test("others see a hero as strong as the owner does, with the growth of its own seat", async () => {
  const game = play((call) => {
    makeRich(call);
    const { heroes, forms, skin } = call.player;
    // Levels differ by seat, 10 for seat 1 and 30 for seat 3, so growth taken from a wrong seat
    // shows.
    for (const [seat, grows] of Object.entries(heroes.grids)) Object.assign(grows, { level: 10 * +seat, stage: 1 });
    // The gap makes a hero's place in the team list differ from its seat number.
    delete forms.forms[0]!.team[0]!.grid[2];
    skin.items[115001] = true;
  });
  expect(await visit(game.id)).toBe(1);
  const heroes = getModel("HeroesModel");
  const other = getModel("OtherPlayerModel");
  const team = other.getTeam().map(({ heroId }) => heroId);
  for (const id of team) {
    const [own, seen] = [heroes.getDataById(id)!, other.getHeroDataById(id)!];
    expect([seen.level, seen.power]).toEqual([own.level, own.power]);
    expect(other.getOtherPlayerHeroBaseAttr(seen).attr).toEqual(heroes.getHeroBaseAttr(own).attr);
  }
  const { ui } = await openScreen("OtherHeroDetailDialog", { id: team[0]! });
  const name = ui.name.text;
  // The first of the team has nobody to the left.
  expect([ui.left.visible, ui.right.visible]).toEqual([false, true]);
  tap(ui.right);
  expect([ui.name.text === name, ui.left.visible]).toEqual([false, true]);
});
