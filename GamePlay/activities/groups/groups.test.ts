/*
 * Tests a group's week at three depths: the bare rules with made-up numbers, the requests to the
 * fake server with their return codes, and the screen with its buttons and dialogs. Each test
 * starts with a new `game` on the first day of the run; `comeBack` lets days pass, and `states`
 * shows what the client's model makes of it.
 */
import { beforeEach, expect, test } from "vitest";
import { DIAMONDS } from "#content/items";
import { firstStage } from "#content/tables/stages/stage";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { errors, openScreen, tap, until, wait } from "#testing";
import { credit } from "../../../server/features/items";
import { type Play, playAnew } from "../../../server/testing/play";
import { samplePage } from "../samplePage";
import type { ActCampSignLayer } from "./ActCampSignLayer";
import { type DayState, makeUpPrice, statesOf, weekOf } from "./groupRules";

const views = ViewManager.Instance();
const [openId, actId] = [8, 311];
const model = () => getModel("ActCampSignModel");
const diamonds = () => getModel("ItemModel").getCountByItemId(DIAMONDS);
let game: Play;

const comeBack = (days = 1) => game.comeBack(days);
function code(method: "Sign" | "ReSign", day: number): number {
  // Returned as soon as `send` is through, so the reply has to come within that call.
  let heard = 0;
  send("ActSignServer", method, { openId, day, index: 0 }, (reply) => {
    heard = reply.code;
  });
  return heard;
}
const states = (): DayState[] => statesOf(model().getSignData(openId), 7);

beforeEach(() => {
  game = playAnew(({ player }) => {
    player.battle.stageId = firstStage + 30;
  }, 16);
  game.game.arrive(game.id);
  game.change(() => {});
});

const short: { [state in DayState]: string } = { taken: "x", waits: "!", missed: "+", ahead: "." };
test("each day here fills the first free one, and the next can be made up for", () => {
  const shown = (openDays: number, loginDays: number, signDays: number[], reSignDays: number[]) =>
    statesOf({ openDays, loginDays, signDays, reSignDays }, 7)
      .map((state) => short[state])
      .join("");
  // First case: two days here and one gift taken leave day 2 waiting, and min(2 + 0 + 1, 4) = 3 is
  // the day to make up for. In the third that day would be 4, but only 3 have begun, and day 3 is
  // taken.
  expect([
    shown(4, 2, [1], []),
    shown(4, 2, [1, 2], [3]),
    shown(3, 2, [1, 2], [3]),
    shown(2, 2, [], []),
    shown(7, 7, [1, 2, 3, 4, 5, 6, 7], []),
  ]).toEqual(["x!+....", "xxx+...", "xxx....", "!!.....", "xxxxxxx"]);
});

test("a day here is a gift, one that was missed costs more each time, and all else is refused", () => {
  // The calls run in the order of the list: day 1 waits but can't be made up for, and once taken
  // it is refused.
  expect([states()[0], code("Sign", 2), code("ReSign", 1), code("Sign", 1), code("Sign", 1)]).toEqual([
    ...["waits", RET.ActSignNotYet, RET.ActSignNotYet],
    ...[RET.Success, RET.ActSignNotYet],
  ]);
  comeBack(3);
  // The fourth day of the run, but only the second one here: one gift waits, and day 3 is the
  // first that can be bought.
  expect(states().slice(0, 4)).toEqual(["taken", "waits", "missed", "ahead"]);
  expect(code("ReSign", 3)).toBe(RET.ItemNotEnough);
  game.change((call) => credit(call, DIAMONDS, 100));
  const before = diamonds();
  // Day 4 can be made up for only after day 3. Day 5 hasn't begun, so it is refused.
  expect([code("ReSign", 3), code("Sign", 2), code("ReSign", 4), code("ReSign", 5)]).toEqual([
    ...[RET.Success, RET.Success, RET.Success],
    RET.ActSignNotYet,
  ]);
  // The first two cost 60 together, and the third alone costs as much.
  expect([before - diamonds(), makeUpPrice(model().getSignData(openId))]).toEqual([60, 60]);
});

test("whoever comes daily has all seven; what waits at the end comes by letter, and the next group begins anew", () => {
  for (let day = 1; day <= 7; day++) {
    // Day 7 is left untaken on purpose, so that its gift has to come by letter once the run is
    // over.
    if (day !== 7) expect(code("Sign", day)).toBe(RET.Success);
    comeBack(1);
  }
  const letter = game.game.read(game.id).own.mails.find(({ id }) => id === 22)!;
  expect(letter.attach.map(({ id, count }) => [id, count])).toEqual(weekOf(actId)[6]!.gift);
  comeBack(7);
  expect(model().getSignData(9)).toMatchObject({ loginDays: 1, openDays: 1, signDays: [] });
  // The red dot is that of the new run, while `code` still asks for the old one and hears that it
  // is over.
  expect([model().getMainRed({ openId: 9, actId: 312 }), code("Sign", 1)]).toEqual([true, RET.ActivityOver]);
});

test("from the screen", async () => {
  // Three days have begun but the player was here on one, so day 1 waits, day 2 can be made up for
  // and day 3 has no button.
  game.change(({ player }) => void Object.assign(player.act.sign[0]!, { openDays: 3 }));
  const page = (await openScreen("ActCampSignLayer", samplePage(openId)())) as unknown as ActCampSignLayer;
  const buttons = () => page.ui.days.cells.map(({ take }) => (take.visible ? take.text : ""));
  expect(buttons().slice(0, 3)).toEqual(["领取", "补一天", ""]);
  tap(page.ui.days.cells[0]!.take);
  await until(() => views.getCurDialogName() === "GetReward");
  views.getCurDialog()!.close();
  wait(100);
  tap(page.ui.days.cells[1]!.take);
  await until(() => views.getCurDialogName() === "Wd1_1");
  // The dialog only asks: nothing is paid yet, so day 2 keeps its button, while day 1 has lost its
  // own.
  expect([buttons().slice(0, 3), errors]).toEqual([["", "补一天", ""], []]);
});
