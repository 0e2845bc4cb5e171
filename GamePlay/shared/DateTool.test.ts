/*
 * Checks day and week limits, table times and countdown texts against a clock that the tests set.
 * The user model is spied on, so the server's time comes from `now` and its zone is eight hours
 * ahead of UTC. Expected moments are written with +08:00, so they don't depend on the device's
 * zone.
 */
import { getModel } from "#main/ModelManager";
import "#testing";
import { beforeEach, expect, test, vi } from "vitest";
import { DateTool } from "./DateTool";

const CHINA = 28_800;
const at = (text: string) => Date.parse(`${text}+08:00`) / 1000;
/**
 * The spy reads this at each call, so assigning it moves the server's clock at once; nothing sets
 * it back between tests.
 */
let now = at("2024-03-05T10:00:00"); // a Tuesday
beforeEach(() => {
  const user = getModel("UserModel");
  vi.spyOn(user, "getServerTime").mockImplementation(() => now);
  vi.spyOn(user, "getServerTimeZone").mockReturnValue(CHINA);
});

test("days and weeks begin at the server's midnight", () => {
  expect(DateTool.getTime24()).toBe(at("2024-03-06T00:00:00"));
  expect(DateTool.getWhichDay(at("2024-03-10T23:59:59"))).toBe(7);
  expect(DateTool.getWhichDay(at("2024-03-11T00:00:00"))).toBe(1);
  expect(DateTool.checkIsCrossDay(at("2024-03-04T23:59:59"))).toBe(true);
  expect(DateTool.checkIsCrossDay(at("2024-03-05T00:00:01"))).toBe(false);
  // Late on Sunday at the server, whatever day the device has.
  now = at("2024-03-10T23:30:00");
  // This week began on Monday the 4th; seven days on is the 11th.
  expect(DateTool.getWeek24()).toBe(at("2024-03-11T00:00:00"));
  const five = at("2024-03-05T05:00:00");
  // A moment that matches is its own answer; a second later it is the next day's.
  expect([DateTool.getFixedTimestamp(five, 5), DateTool.getFixedTimestamp(five + 1, 5)]).toEqual([five, five + 86_400]);
});

test("times written in tables mean the same moment on every device", () => {
  expect(DateTool.getTimeByStrForServer("2024-3-5 10:00:00")).toBe(1000 * at("2024-03-05T10:00:00"));
  expect(DateTool.getTimeByStrForServer("2024/3/5 10/00/00")).toBe(1000 * at("2024-03-05T10:00:00"));
});

const DAY = 86_400;
// 3725 is 1 h, 2 min and 5 s; format 2 drops the hour.
test.each([
  [3725, 1, "1:02:05"],
  [3725, 2, "02分05秒"],
  [DAY + 3661, 5, "1天01:01:01"],
  [2 * DAY, 7, "2天00时"],
  [59, 8, "1分"],
  [3600, 8, "1时"],
  [59, 9, "00:00:00"],
  [-5, 1, "0:00:00"],
])("%d seconds left read, in format %d, %s", (s, format, text) => expect(DateTool.getTiming(s, format)).toBe(text));

test("only the largest unit counts", () => {
  expect([DAY - 1, DAY, 61, -5].map(DateTool.leftTimeFormat)).toEqual(["23小时", "1天", "1分钟", "0秒"]);
  expect(DateTool.getTimeFormat(0, 1)).toBe("1970-1-1 00:00:00.00");
});
