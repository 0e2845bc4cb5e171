/*
 * Opens the stage record screen with one replay supplied and the other behind a mocked fetch, then
 * switches tabs to check names, seats and the number of fetches.
 */
import { expect, test, vi } from "vitest";
import { HttpUtils, type StoredReplay } from "#net/HttpUtils";
import { openScreen } from "#testing";

/**
 * Only the hero in seat 2 is set, so without a gun id no back seat is taken.
 */
const replay = (name1: string, mainGunId?: number) =>
  ({
    name1,
    battleReplay: { info: { fighters: [{ hero: { 2: { id: 101, level: 3 } }, mainGunId }] }, result: {} },
  }) as unknown as StoredReplay;

test("each record of a stage is fetched once, and shows nothing of the one before", async () => {
  // The mock answers at once, so the checks right after a tap already see the fetched record.
  const fetched = vi.spyOn(HttpUtils, "getBattleReplay").mockImplementation((id, onOk) => onOk(replay(`no gun ${id}`)));
  const data = { passData: { first: 1, lowPower: 2 }, battleData: replay("first", 1000) };
  const view = await openScreen("Wd3_11", data);
  const { tabs, name, behind, before } = view.ui;
  // True means a taken seat: showLineUp writes this text on empty ones.
  const who = () => [behind, before].map(({ cells }) => cells.map((member) => member.name.text !== "空着"));
  // The gun, and the hero of the second seat.
  expect([name.text, who()]).toEqual([
    "first",
    [
      [false, true, false],
      [false, false, true, false],
    ],
  ]);
  tabs.choose(1);
  expect([name.text, who()[0]]).toEqual(["no gun 2", [false, false, false]]);
  tabs.choose(0);
  tabs.choose(1);
  // The first record came with the data and the second is kept after its fetch, so going back and
  // forth still counts one call.
  expect([name.text, fetched.mock.calls.length]).toEqual(["no gun 2", 1]);
  view.close();
  fetched.mockRestore();
});
