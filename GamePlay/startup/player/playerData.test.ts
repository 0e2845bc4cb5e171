/*
 * Runs the player's models together, with only the sending to the server replaced by a mock. Data
 * goes in through setData or the GlobalModel's handlers, and the tests look at what UserModel then
 * answers and which words its listener heard. The cases cover login order, merging of answers, day
 * counting, the reload at a new day, titles and frames, VIP packs and the store of videos.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { fillTab, tab } from "#content/tab";
import { getModel, ModelManager } from "#main/ModelManager";
import { keepData } from "#main/playerData";
import { ScheduleManager } from "#main/ScheduleManager";
import type { UserData } from "#proto/gen/messages";
import { errors, wait } from "#testing";

/**
 * Vitest moves vi.mock above the imports, so what its factory uses has to be hoisted as well.
 */
const session = vi.hoisted(() => ({ send: vi.fn() }));
// The module's other exports stay real; only send is recorded and never goes out.
vi.mock("#net/ServerManager", async (load) => ({ ...(await load<object>()), send: session.send }));

/** Some midnight in the server's time zone. */
const MIDNIGHT = 20_000 * 86_400 - 8 * 3600;
/**
 * Power starts at 100, which the test of a rise relies on. A "user" in data would replace the
 * whole default one.
 */
const user = (data: object): UserData =>
  ({ user: { id: 7, name: "老王", power: 100 }, ...data }) as unknown as UserData;
const reply = (data: object) => ({ result: { data } }) as any;
const heard: unknown[] = [];

beforeEach(() => {
  ModelManager.reset();
  ScheduleManager.Instance().Clear();
  // Emptied in place, because the listener and the tests hold these same arrays.
  heard.length = errors.length = 0;
  session.send.mockClear();
  const listener = (tag: unknown) => heard.push(tag);
  ModelManager.registerListener("UserModel", heard, listener);
});

test("each part reaches its model in order, and one that fails holds up nobody", () => {
  const order: string[] = [];
  const model = getModel("GlobalModel") as any;
  for (const name of ["heroes", "skin", "bag", "sub", "afk"])
    model[`take_${name}`] = () => {
      // The name is noted before the throw, so the broken part still shows its place in the order.
      order.push(name);
      if (name === "skin") throw new Error("broken");
    };
  for (const key of ["heroes", "skin", "bag", "sub", "afk"] as const)
    keepData(key, { model: "GlobalModel", whole: `take_${key}`, change: `take_${key}` });
  const me = getModel("UserModel");
  vi.spyOn(me, "setData").mockImplementation(() => void order.push("player"));
  model.handLoginServerData(user({ sub: {}, heroes: {}, skin: {}, bag: {} }));
  // Neither the order of registration nor that of the data's keys. "afk" is registered but has no
  // data, so it is not called.
  expect(order).toEqual(["bag", "player", "skin", "heroes", "sub"]);
  expect(errors).toHaveLength(1);
});

test("an answer changes only what it names", () => {
  const me = getModel("UserModel");
  me.setData(user({ decorations: { decoration: { 1: { active: true } }, show: { 3001: true } }, vip: { level: 3 } }));
  getModel("GlobalModel").handGeneralServerData(
    reply({
      user: { power: 250 },
      decorations: { decoration: { 2: { active: false, endTime: 9_999_999_999 } } },
      vip: { level: 4 },
      rename: {},
    }),
  );
  expect([me.getUserName(), me.getPowerData(), me.checkHaveBook(3001)]).toEqual(["老王", [100, 250], true]);
  expect(me.getTitleUnActivateRed()).toBe(true);
  expect(me.getDataByKey("decorations")?.decoration).toMatchObject({ 1: { active: true }, 2: { active: false } });
  // The order in which updateData calls: the VIP data, the higher level, then the call without a
  // word. No "Personalise", since no picture, frame or title changed.
  expect(heard).toEqual(["vip", "vipLevelUp", undefined]);
  // An answer without a result must pass without throwing.
  getModel("GlobalModel").handGeneralServerData({ result: undefined });
});

test("the server's day is counted from midnight to midnight", () => {
  const me = getModel("UserModel");
  me.setData(user({ serverInfo: { openTime: MIDNIGHT - 50_000, timeZone: 8 * 3600 } }));
  // One second before midnight the next midnight is 50,000 seconds after the opening, which rounds
  // up to day 1. At midnight itself the next one is 136,400 seconds after it, so day 2.
  me.clock.sync((MIDNIGHT - 1) * 1000);
  expect(me.serverOpenDay).toBe(1);
  me.clock.sync(MIDNIGHT * 1000);
  expect(me.serverOpenDay).toBe(2);
});

test("a new day brings the whole data again, also after a night asleep", () => {
  const me = getModel("UserModel");
  me.setData(user({ serverInfo: { openTime: 1, timeZone: 8 * 3600 } }));
  wait(2000);
  expect(session.send).not.toHaveBeenCalled();
  // Jumps to eight hours past the next midnight, beyond the timer's moment, which must still fire,
  // and just once.
  me.clock.sync((me.clock.next(0) + 8 * 3600) * 1000);
  wait(2000);
  expect(session.send).toHaveBeenCalledOnce();
  const [, method, , answered] = session.send.mock.calls[0]!;
  expect(method).toBe("GetUserData");
  // Code 1 lets the listeners know; with another code the model would set its timers again.
  answered({ code: 1 });
  expect(heard).toContain("ZERO_REFRESH");
});

test("titles: the worn one first, then what waits to be activated; nothing counts after its end", () => {
  const me = getModel("UserModel");
  const [owned, late] = [
    { active: true, endTime: 9_999_999_999 },
    { active: true, endTime: 5 },
  ];
  // The 190001 and 190002 items grant titles, the 195001 and 195002 items frames. 195001 ended at
  // second 5, so it is worn in the record but no longer counts.
  const decoration = { 190001: owned, 190002: { ...owned, active: false }, 195001: late, 195002: owned };
  me.setData(user({ avatarInfo: { title: 190001, frame: 195001 }, decorations: { decoration } }));
  const first = () => me.getTitleList().map(({ id }) => id);
  expect([first()[0], first()[1]]).toEqual([1, 2]);
  me.unLoadTitle();
  // With nothing worn, the title waiting to be activated moves ahead of the active one.
  expect(first()[0]).toBe(2);
  expect([me.getCurrentTitleId().showId, me.getCurrentHeadFrameId().showId]).toEqual([0, 0]);
  const { attrArray } = me.getTitleAttrAndPower();
  // Object.values skips the holes of the array. Only title 1 adds its value, as title 2 is not
  // activated.
  expect(Object.values(attrArray)).toEqual([tab.show[1]!.attr![0]![1]]);
  expect(me.ifHaveUnActivateFrame()).toBe(true);
  me.setCheckedFrame(195002);
  expect(me.ifHaveUnActivateFrame()).toBe(false);
  // It ran out before it was unpacked.
  me.setData(user({ decorations: { decoration: { 190002: { ...late, active: false } } } }));
  expect([me.getUnActivateRed(), me.getTitleList().some(({ own }) => own)]).toEqual([false, false]);
});

// Each row holds a name, the VIP data, whether the red mark shows, and the level the button leads
// to. With packs 1 and 3 bought at level 3, only 2 is left. With both bought at level 2, the row's
// jumpGift gives 5.
test.each([
  ["no pack is bought", { level: 3, buy: {} }, true, 3],
  ["one is left behind", { level: 3, buy: { 1: {}, 3: {} } }, true, 2],
  ["all are bought", { level: 2, buy: { 1: {}, 2: {} } }, false, 5],
  ["an activity takes the button's place", { level: 4, buy: {} }, false, 4],
  ["nobody has bought anything yet", { level: 0, buy: {} }, false, 0],
])("VIP packs: %s", (_, vip, red, level) => {
  const rows = { 0: { exp: 0 }, 2: { exp: 2, jumpGift: 5, privilege: [7, 8] }, 4: { exp: 9, jumpact: [[1, 2]] } };
  fillTab({ vip: { rows } });
  // 1 is what getVipRed takes for an open activity. At level 4 this hides the mark, although the
  // button still leads to pack 4.
  vi.spyOn(getModel("ActivityModel"), "getActivtyOpenWithMainIcon").mockReturnValue(1);
  const me = getModel("UserModel");
  me.setData(user({ vip }));
  expect([me.getVipRed(), me.getVipJumpLevel(), me.getVipTalentIds()]).toEqual([
    red,
    level,
    vip.level === 2 ? [7, 8] : [],
  ]);
});

test("the store of videos glows when so many were seen today, until its reward is taken", () => {
  const me = getModel("UserModel");
  const { count } = tab.adCount[1]!;
  const after = (todayTimes: number, timesReward = {}) => {
    me.setData(user({ adRI: { times: { todayTimes, totalTiems: 99 }, timesReward } }));
    return me.getWatchAdvInfoTimesRRed();
  };
  // The total stays at 99, so the first false shows that today's count decides, provided the row
  // asks for no more than 99. The last case has enough videos but its reward is taken.
  expect([after(count - 1), after(count), after(count, { 1: true })]).toEqual([false, true, false]);
});
