import { expect, test, vi } from "vitest";
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { net } from "#net/fakeServer";
import { openScreen, wait } from "#testing";
import { play } from "../../../server/testing/play";

const rows = {
  1: { OB: 70101 },
  2: { OB: 70110 },
  3: { OB: 70150 },
  4: { OB: 70150, btn: "elsewhere" },
  5: { OB: 70150 },
  6: { sd: 2 },
  7: { sd: 3, OB: 70101 },
  8: { sd: 3, OB: 70160 },
};
const onScreen = (button: string) => button === "here";
const ids = (news: { id: number }[]) => news.map(({ id }) => id);

/** Of the features above the player has been told of the fifth. */
const at = (stageId: number) => {
  play((call) => {
    call.player.battle.stageId = stageId;
    call.player.clDBSave.systemOpen[5] = true;
  });
  const all = Object.entries(rows).map(([id, row]) => [id, { id: Number(id), si: `f${id}`, btn: "here", ...row }]);
  Object.assign(tab, { systemOpen: Object.fromEntries(all) });
  return getModel("SystemOpenModel");
};

test.each([
  ["never looked away: all recent stages", undefined, 70155, [1, 2, 3]],
  ["since the player looked away", 70140, 70155, [3]],
  ["not yet reached", undefined, 70149, [1, 2]],
  ["a hundred stages back at most", 70101, 70211, [3]],
])("news by stages, %s", (_, lookedAway, now, told) => {
  const model = at(now);
  model.setLastStageId(lookedAway);
  expect(ids(model.newByStage(onScreen))).toEqual(told);
});

test("news by days: today's, from the third day on also yesterday's, and only what is really open", () => {
  const model = at(70155);
  const today = vi.spyOn(getModel("UserModel"), "serverOpenDay", "get");
  const told = [1, 2, 3, 4].map((day) => {
    today.mockReturnValue(day);
    return ids(model.newByDay(onScreen));
  });
  expect(told).toEqual([[], [6], [7, 6], [7]]);
  today.mockRestore();
});

test("a tap shortens the news once it has been seen; of a single feature its own screen keeps the record", async () => {
  play();
  net.sent.length = 0;
  const goneAfter = async (taps: number, seen = 1500) => {
    const news = await openScreen("SystemOpenView");
    wait(seen);
    for (let i = 0; i < taps; i++) news.swallowLayer!.tap!();
    let ms = 0;
    for (; !news._closeFlag; ms += 100) wait(100);
    return ms;
  };
  const [alone, tapped, often] = [await goneAfter(0), await goneAfter(1), await goneAfter(3)];
  // Who taps at once meant what was there before.
  const meantElse = await goneAfter(1, 500);
  expect([alone > 4000, tapped < 1500, often < tapped, meantElse > 4000]).toEqual([true, true, true, true]);
  expect(net.sent).toEqual([]);
});
