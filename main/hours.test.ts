/*
 * Sets the device's time zone, the server's clock and the language, all three shared state, and
 * then checks how I18N reads the hours in a text.
 */
import { afterEach, expect, test, vi } from "vitest";
import { readHoursBy } from "./hours";
import { I18N, LocalizationManager } from "./text";

afterEach(() => {
  vi.unstubAllEnvs();
  LocalizationManager.use("Chinese", {});
});

const text = "{Sat 20:00} {day of Mon 06:00} {22:00} {21:10} {12:00} {00:00}";
const [winter, summer] = ["2027-02-03T10:00:00+08:00", "2027-07-07T10:00:00+08:00"];
// Sat 20:00 at UTC+8 is 12:00 UTC, which Berlin reads as 13 in winter and 14 in summer.
test.each([
  ["Asia/Shanghai", winter, "Chinese", "周六20点 周一 22点 21点10分 12点 0点"],
  ["Asia/Shanghai", winter, "English", "Saturday at 8 pm Monday 10 pm 9:10 pm noon midnight"],
  ["Europe/Berlin", winter, "German", "Samstag um 13 Uhr Sonntag 15 Uhr 14:10 Uhr 5 Uhr 17 Uhr"],
  ["Europe/Berlin", summer, "English", "Saturday at 2 pm Monday 4 pm 3:10 pm 6 am 6 pm"],
  ["America/Los_Angeles", winter, "English", "Saturday at 4 am Sunday 6 am 5:10 am 8 pm 8 am"],
  ["America/Los_Angeles", summer, "Chinese", "周六5点 周日 7点 6点10分 21点 9点"],
])("in %s, on %s, hours of the server read in %s: %s", (zone, now, language, said) => {
  vi.stubEnv("TZ", zone);
  readHoursBy({ now: Date.parse(now) / 1000, zone: 8 * 3600 });
  LocalizationManager.use(language, {});
  expect(I18N(text)).toBe(said);
});

test("an hour after the clocks have changed is told as it will be", () => {
  vi.stubEnv("TZ", "Europe/Berlin");
  // A Saturday; summer time begins in the night.
  readHoursBy({ now: Date.parse("2027-03-27T23:00:00+08:00") / 1000, zone: 8 * 3600 });
  LocalizationManager.use("German", {});
  // It is 23:00 for the server, so 20:00 means next Saturday, already in summer time, while 23:30
  // is still today at the winter offset.
  expect(I18N("{Sat 20:00} {Sat 23:30}")).toBe("Samstag um 14 Uhr Samstag um 16:30 Uhr");
  LocalizationManager.use("English", {});
  // Sunday 22:00 UTC; the winter offset would give Sunday at 11 pm.
  expect(I18N("{Mon 06:00}")).toBe("Monday at 12 am");
});
