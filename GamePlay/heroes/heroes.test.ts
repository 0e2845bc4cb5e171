import { beforeEach, expect, test } from "vitest";
import { getModel } from "#main/ModelManager";
import { send } from "#net/ServerManager";
import { grant } from "../../server/items";
import { type Play, play } from "../../server/testing/play";
import { welcomeGifts } from "../../server/welcome";

let game: Play;
const heroes = () => getModel("HeroesModel");
const forms = () => getModel("FormationModel");
const reply = (method: "HeroUp" | "LairdUp" | "LairdAdv" | "HeroAdv", request: object) =>
  new Promise<number>((done) => send("HeroesServer", method, request as never, ({ code }) => done(code)));

beforeEach(() => {
  game = play((call) => {
    call.player.battle.stageId = 70103;
    welcomeGifts(call);
  });
});

test("levels cost gold, lift power and attributes, and the red dots know", async () => {
  const [hero] = forms().getHeroArrayByFormationType();
  const gold = () => getModel("ItemModel").getCoinNum();
  const state = () => {
    const record = heroes().getDataById(hero!)!;
    const { atk, hp } = heroes().getHeroBaseAttr(record);
    return { level: record.level, power: record.power, own: heroes().getHeroPower(record), atk, hp, gold: gold() };
  };
  expect(heroes().getLevelRedPointCount()).toBe(0);
  game.change((call) => grant(call, [[1, 100]]));
  // The lord first: nobody is above the boss.
  expect(heroes().getLevelRedPointCount()).toBe(1);
  expect(await reply("LairdUp", { count: 1 })).toBe(1);
  expect(heroes().getLevelRedPointCount()).toBe(1 + forms().getHeroNumByFormationType());
  const before = state();
  const gridId = forms().getPVEGridIdByHeroId(hero!)!;
  expect(await reply("HeroUp", { count: 1, gridId })).toBe(1);
  const after = state();
  expect(after).toMatchObject({ level: 2, gold: before.gold - 11, own: after.power });
  expect(after.power).toBeGreaterThan(before.power);
  expect(after.atk).toBeGreaterThan(before.atk);
  expect(after.hp).toBeGreaterThan(before.hp);
  expect(heroes().getLevelAddAttr(hero!, false, 1)).toEqual({ atk: after.atk - before.atk, hp: after.hp - before.hp });
  expect(heroes().getHeroRed({ id: hero! })).toBe(false);
});
