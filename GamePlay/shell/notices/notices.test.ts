/*
 * Checks news from the server's push to the band on the screen, and from a granted hero to the
 * push itself. The helpers start a game with two marquee rows of known priority and send pushes
 * through SystemServer, so that the queue and the layer are tried together.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Setting, tab } from "#content/tab";
import { plainText } from "#engine/text";
import { getModel } from "#main/ModelManager";
import { Class } from "#main/registry";
import { HttpUtils } from "#net/HttpUtils";
import type { S_Marquee } from "#proto/gen/messages";
import { openScreen, wait } from "#testing";
import { grant } from "../../../server/features/items";
import { play } from "../../../server/testing/play";

afterEach(() => vi.restoreAllMocks());

/** Rows 11 and 15, of these priorities, name an item. */
function enter(stageId = 70110) {
  const game = play((call) => {
    call.player.battle.stageId = stageId;
  });
  const notice = (priority: number) => ({ cotent: `${priority}: {0}`, priority, type: [3] });
  Object.assign(tab, { marquee: { ...tab.marquee, 11: notice(1), 15: notice(5) } });
  return game;
}
/**
 * The first number is the row, the rest fill its text: [1, 7, 112] becomes id 1 with params [7,
 * 112].
 */
const hear = (...news: [id: number, ...params: number[]][]) =>
  Class.New("SystemServer").SyncMarquee(undefined, {
    marquee: news.map(([id, ...params]) => ({ id, params })),
  } as S_Marquee);
const waiting = () => getModel("SysNoticeModel").getNoticeData();
test("what matters more runs first; too many at once are not taken in, nor those that nobody knows", () => {
  enter(70101);
  // At this stage the marquee is not open yet, so nothing is queued.
  hear([11, 1]);
  expect(waiting()).toHaveLength(0);
  enter();
  hear([11, 1], [15, 1], [99, 1]);
  expect(waiting().map(({ priority }) => priority)).toEqual([5, 1]);
  const many = Array.from({ length: Setting[46001] }, (): [number, number] => [11, 1]);
  // With 2 waiting there is still room, so the whole push goes in; the second finds the limit
  // passed and adds nothing.
  hear(...many);
  hear(...many);
  expect(waiting()).toHaveLength(2 + many.length);
  while (waiting().length) getModel("SysNoticeModel").shiftNoticeData();
});

test("a notice runs to its end, also unseen, and a name is never read as anything else", async () => {
  enter();
  // Player 7 cannot be looked up, so that notice is skipped; player 8's name looks like a
  // placeholder and a tag, and must show as typed.
  vi.spyOn(HttpUtils, "getCrossPlayerInfo").mockImplementation(([id], ok, failed) => {
    if (id === 7) failed!(500, 0, "");
    else ok({ data: [{ name: "{1}<b>" }] } as never);
  });
  const layer = await openScreen("NoticeLayer");
  const { band, text } = layer.ui;
  const seen = () => [band.visible, plainText(text.text)];
  hear([1, 7, 112], [1, 8, 112], [11, 1]);
  layer.showNoticeBg(true);
  expect(seen()).toEqual([true, "新伙计上岗：舞阿姨，店长是{1}<b>。全街都来围观了！"]);
  layer.showNoticeBg(false);
  // A notice takes 16.3 seconds with its rest: after 8 unseen ones the first still runs, and after
  // 9 more the second has begun.
  wait(8000);
  layer.showNoticeBg(true);
  expect(seen()).toEqual([true, expect.stringContaining("舞阿姨")]);
  wait(9000);
  expect(seen()).toEqual([true, "1: 金币"]);
  wait(17_000);
  expect(band.visible).toBe(false);
  layer.destroy();
});

test("all who are here hear of a rare hero, once", () => {
  const { game, change, id } = enter();
  const push = vi.fn();
  game.sessions.set(5, { push } as never);
  change((call) => grant(call, [[101, 1]]));
  for (let i = 0; i < 2; i++) change((call) => grant(call, [[119, 1]]));
  expect(push.mock.calls.map(([, news]) => news)).toEqual([{ marquee: [{ id: 1, params: [id, 119] }] }]);
});
