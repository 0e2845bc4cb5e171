// Whatever a facade does with a message itself, the player's data in it reach the models.
import { expect, test } from "vitest";
import { DIAMONDS } from "#content/items";
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import { Class } from "#main/registry";
import { net } from "#net/fakeServer";
import { ServerManager } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { rpc } from "#proto/rpc";
import { errors } from "#testing";
import { play } from "../../server/testing/play";

/**
 * One item in the bag, so that a single count tells whether the data of a message have reached
 * ItemModel.
 */
const having = (count: number) => ({ bag: { items: [{ id: DIAMONDS, count }] } });
const diamonds = () => getModel("ItemModel").getCountByItemId(DIAMONDS);

// Each push carries another count, 1000, 1001 and so on, so what an earlier one left behind can't
// pass for a later one.
test("the data of every answer and push arrive, also where the facade has a method of its own", () => {
  play();
  const facades = new Map(Class.names(BaseServer).map((name) => [name, Class.New(name)]));
  // Kept are the calls whose facade has a member of the same name, since there its own code stands
  // between the message and the models.
  const own = Object.values(rpc).filter(({ service, method }) => facades.get(`${service}Server`)?.[method]);
  const lost = own.filter(({ service, method }, i) => {
    net.push(`${service}.${method}`, { result: { data: having(1000 + i) } });
    return diamonds() !== 1000 + i;
  });
  // Without a single such method the list of lost ones would be empty too, and the test would
  // prove nothing.
  expect(own.length).toBeGreaterThan(0);
  expect([lost, errors]).toEqual([[], []]);
});

// The last column says whether the diamonds rise. The code alone doesn't decide it: with
// ItemNotEnough, Buy brings its data and HeroUp doesn't.
test.each([
  ["ItemServer", "Buy", RET.ItemNotEnough, true],
  ["BattleServer", "StageBegin", RET.Refused, true],
  ["BattleServer", "StageEnd", RET.Refused, false],
  ["HeroesServer", "HeroUp", RET.ItemNotEnough, false],
  ["FormationServer", "Save", RET.Success, true],
  ["FormationServer", "Delete", RET.Success, false],
  ["PlayerServer", "SaveGuide", RET.Success, false],
])("an answer of %s.%s with code %i brings something: %s", (service, method, code, brings) => {
  play();
  const before = diamonds();
  // One more than before, so that data which arrive always show as a rise.
  net.answer = () => ({ result: { code, data: having(before + 1) } });
  ServerManager.Instance().send(service, method, {});
  expect(diamonds() > before).toBe(brings);
});
