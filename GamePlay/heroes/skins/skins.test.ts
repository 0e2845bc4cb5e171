/*
 * Follows one skin through the real page and a played server: tried on, asked for in vain,
 * received, unwrapped, worn and carried into battle. The steps build on each other, so their order
 * matters.
 */
import { expect, test } from "vitest";
import { skinAwards } from "#content/tables/heroes/skin";
import { getModel } from "#main/ModelManager";
import { send } from "#net/ServerManager";
import { openScreen, tap, wait } from "#testing";
import { fighterOf } from "../../../server/features/battles/fighter";
import { wholeCrew } from "../../../server/rich";
import { play } from "../../../server/testing/play";

const [HERO, PAJAMAS] = [105, 115003];
const heroes = () => getModel("HeroesModel");

test("a skin is tried on, unwrapped and worn: everybody is stronger, and the next battle shows it", async () => {
  const game = play((call) => {
    call.player.battle.stageId = 70140;
    wholeCrew(call);
  });
  const page = await openScreen("HeroDetailDialog", { id: HERO });
  // Opens the skin tab; its layer is then found by class name among those of the page.
  page.ui.tabs.choose(4);
  wait(50);
  const { ui } = page.layers.find((layer) => layer.className === "HeroDetailDialog_Skin") as any;
  const figure = () => (page.ui.figure as any).ui.who.pic;
  const power = () => heroes().getHeroPowerById(HERO);
  const press = (on: any) => {
    tap(on);
    wait(50);
  };

  press(ui.looks.cells[1].ui.card);
  // Trying on changes the figure alone: the hero's record still wears 0.
  expect([figure(), heroes().getDataById(HERO)!.skinId]).toEqual(["tex/hero/dinoBoxer", 0]);
  press(ui.action);
  // The skin isn't there yet, so the button only shows a tip and the state stays 1.
  expect(heroes().getHeroSkinState(PAJAMAS)).toBe(1);

  // The handbook's next award holds it.
  const award = Number(Object.keys(skinAwards).find((id) => skinAwards[Number(id)] === PAJAMAS));
  // Awards are taken in turn, so the one just before counts as taken and the next request yields
  // the skin.
  game.change(({ player }) => void Object.assign(player.guidBook, { level: 50, takenId: award - 1 }));
  await new Promise<void>((done) => send("GuidBookServer", "TakeReward", {}, () => done()));
  wait(50);
  expect(heroes().getHeroSkinState(PAJAMAS)).toBe(2);
  // Measured while the skin is still wrapped, as unwrapping alone must raise the power.
  const before = power();
  press(ui.action);
  expect([heroes().getHeroSkinState(PAJAMAS), power() > before]).toEqual([3, true]);
  // The same button now wears the skin, since its state has become 3.
  press(ui.action);
  expect(heroes().getHeroArtByHeroId(HERO, 1)!.art).toBe("dinoBoxer");
  game.change(({ player, now }) => {
    const fighters = Object.values(fighterOf(player, now, 0, 0).hero!);
    expect(fighters.find((fighter) => fighter?.id === HERO)?.skinId).toBe(PAJAMAS);
  });
  page.close();
});
