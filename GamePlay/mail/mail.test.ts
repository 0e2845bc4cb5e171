import { beforeEach, expect, test, vi } from "vitest";
import { DIAMONDS, GOLD } from "#content/items";
import { testPlatform } from "#engine/platform/none";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import type { MailItem } from "#proto/gen/messages";
import { jumpTo } from "#shared/jumps";
import { openScreen, speak, tap, until, wait } from "#testing";
import type { GetReward } from "#uikit/popups/rewards/GetReward";
import { sendMail } from "../../server/features/mail";
import { type Play, play } from "../../server/testing/play";
import { boardsFor } from "../shell/boards/boards";
import { MailState } from "./MailModel";
import type { MailView } from "./MailView";
import { mailContent, mailTitle } from "./mailText";

const views = ViewManager.Instance();
const model = () => getModel("MailModel");
const titles = (mails: readonly MailItem[]) => mails.map(({ title, id }) => title || id);
let game: Play;

/** At stage 6 the box opens, with a present and some news in it. */
beforeEach(() => {
  views.returnLogin();
  game = play((call) => {
    call.player.battle.stageId = 70106;
  });
});
async function openBox(): Promise<MailView> {
  await openScreen("CounterView");
  jumpTo("mail");
  for (let i = 0; i < 50 && views.getCurView()?.className !== "MailView"; i++) {
    await new Promise((done) => setTimeout(done));
    wait(50);
  }
  wait(600);
  return views.getCurView() as unknown as MailView;
}

test("a present is claimed once, and the letter can be thrown away", async () => {
  const gold = () => getModel("ItemModel").getCoinNum();
  const before = gold();
  expect(model().getUnreadCount()).toBe(2);
  const box = await openBox();
  expect([titles(model().getSystemData()), titles(model().getNoticeData())]).toEqual([[1], [2]]);
  tap(box.ui.all);
  wait(500);
  expect([gold() - before, model().getUnreadCount(), model().getRedS()]).toEqual([1000, 1, false]);
  box.closeAllDialog();
  tap(box.ui.letters.cells[0]!.ui.card);
  wait(700);
  const letter = views.getCurDialog() as unknown as { ui: { action: { text: string } & object } };
  expect(letter.ui.action.text).toBe("删除");
  tap(letter.ui.action as never);
  wait(500);
  expect([views.getCurDialogName(), model().getSystemData().length, box.ui.none.visible]).toEqual(["", 0, true]);
});

test("a letter that came while the line was down lies in the open box", async () => {
  const box = await openBox();
  game.change((call) => sendMail(call, 0, { title: "饺子" }));
  wait(500);
  expect([titles(model().getSystemData()), box.ui.letters.cells.length]).toEqual([[1, "饺子"], 2]);
});

test("an open letter is the same one after the line came back: claimed once, it can be thrown away", async () => {
  const box = await openBox();
  tap(box.ui.letters.cells[0]!.ui.card);
  await until(() => views.getCurDialogName() === "MailDetailDialog");
  const { ui } = views.getCurDialog() as unknown as { ui: { action: { text: string } & object } };
  game.change(() => {});
  wait(500);
  expect(ui.action.text).toBe("领取");
  tap(ui.action as never);
  await until(() => views.getCurDialogName() === "GetReward");
  (views.getCurDialog() as unknown as GetReward).closeAni();
  wait(800);
  expect(ui.action.text).toBe("删除");
});

test("a week away is missed: the letter greets before anything else, and only once", async () => {
  const device = testPlatform();
  const comeBack = (days: number) => {
    game.game.leave(game.id);
    device.pass(days * 86_400_000);
    game.game.arrive(game.id);
    game.change(() => {});
    return game.game.read(game.id).own.mails.filter(({ id }) => id === 4).length;
  };
  expect([comeBack(1), comeBack(2), comeBack(8)]).toEqual([0, 0, 1]);
  await openScreen("CounterView");
  const next = vi.fn();
  const [greeting] = boardsFor("login");
  greeting!.show(next, next);
  await until(() => views.getCurDialogName() === "MailDetailDialog");
  const letter = views.getCurDialog() as unknown as { ui: { action: never }; close(): void };
  tap(letter.ui.action);
  // With the receipt it is over.
  await until(() => views.getCurDialogName() === "GetReward");
  (views.getCurDialog() as unknown as GetReward).closeAni();
  wait(800);
  expect([views.getCurDialogName(), next.mock.calls.length]).toEqual(["", 1]);
  views.returnLogin();
  expect(comeBack(1)).toBe(1);
  greeting!.show(next, next);
  expect([next.mock.calls.length > 0, views.getCurDialogName()]).toEqual([true, ""]);
});

test("letters that come and go while the box is open", async () => {
  await openBox();
  const letter = (uid: number, more: Partial<MailItem> = {}) =>
    ({ uid, id: 0, type: 1, status: 0, top: 0, expire: uid, attach: [], title: `${uid}`, ...more }) as MailItem;
  const change = (more: object) =>
    model().updateData({ unread: 1, total: 2, add: [], del: [], read: [], reward: [], ...more });
  model().setMailData([letter(1), letter(2), letter(3, { type: 2 }), letter(4, { top: 1 }), letter(5, { status: 2 })]);
  expect(titles(model().getSystemData())).toEqual(["4", "2", "1", "5"]);
  // Sent twice it is there once; what is thrown away may lie in both lists.
  change({ add: [letter(1, { title: "new" }), letter(6, { attach: [{ id: GOLD, count: 1 }] })], del: [2, 3, 99] });
  expect([titles(model().getSystemData()), model().getNoticeData()]).toEqual([["4", "6", "new", "5"], []]);
  change({ read: [6, 1, 99] });
  expect([model().mailMap.get(6)!.status, model().mailMap.get(1)!.status]).toEqual([MailState.RNG, MailState.RG]);
  expect([[...model().getNoGetMapS()], [...model().getNoReadMapS()]]).toEqual([[6], [4]]);
  change({ reward: [6] });
  expect([...model().getNoGetMapS()]).toEqual([]);
});

test("names in a letter are no markup, and the tenth is not the first", () => {
  const param = ["<color=red>A</color>", ...Array.from({ length: 9 }, (_, i) => `${i + 2}`)];
  expect(mailContent({ content: "param1, param10", param } as MailItem)).toBe("&lt;color=red&gt;A&lt;/color&gt;, 10");
  expect(mailTitle({ title: "place param1", param: ["187"] } as MailItem)).toBe("place 187");
});

test("whoever never chose a name is greeted in their own language", () => {
  speak("English");
  expect(mailContent({ content: "param1,", param: ["店长1000001"] } as MailItem)).toBe("Chef 1000001,");
  speak("Chinese");
});

test("what comes while somebody is away waits in the box, until it is too old", async () => {
  game.change((call) => sendMail(call, 0, { title: "soup", expire: call.now + 60 }));
  await openBox();
  expect(titles(model().getSystemData())).toContain("soup");
  game.game.clock.shift(61_000);
  await openBox();
  expect([titles(model().getSystemData()), model().total]).toEqual([[1], 2]);
});

test("gifts that nobody took from old letters are credited once, and one letter names them", async () => {
  for (const gift of [1500, 500]) game.change((call) => sendMail(call, 0, {}, [[GOLD, gift]]));
  game.comeBack(31);
  game.comeBack(1);
  // With what the first letter brought.
  expect(game.game.read(game.id).data.bag.items).toEqual([
    { id: GOLD, count: 3000 },
    { id: DIAMONDS, count: 100 },
  ]);
  await openBox();
  const letters = model().getSystemData();
  expect(letters.map(({ id, attach }) => [id, attach.length])).toEqual([
    [5, 0],
    [4, 3],
  ]);
  speak("English");
  expect(mailContent(letters[0]!)).toContain("\nGold ×3000\nDiamonds ×100\n");
  speak("Chinese");
});
