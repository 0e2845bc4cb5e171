/*
 * Pins the exact texts that the number formatters give in Chinese, English and German. Each row of
 * the table sets the language first, since the formatters read it from the shared
 * LocalizationManager instead of taking it as an argument. The values sit around the limits where
 * unit, decimals or grouping change.
 */
import { afterEach, expect, test } from "vitest";
import { LocalizationManager } from "#main/text";
import { setNumberShow, setPowerNumberShow, shortNumber, written } from "./numbers";

// The language outlives a test, so it is put back to Chinese.
afterEach(() => LocalizationManager.use("Chinese", {}));

// shortNumber cuts: 99,999,999 / 1e4 is 9999.9999 and stays 9999.9万. setPowerNumberShow picks its
// unit before it rounds, so 999,999 becomes 1000K and not 1M.
test.each([
  ["Chinese", shortNumber, 0, "0"],
  ["Chinese", shortNumber, 99_999, "99999"],
  ["Chinese", shortNumber, 123_456, "12.34万"],
  ["Chinese", shortNumber, 9_999_999, "999.9万"],
  ["Chinese", shortNumber, 99_999_999, "9999.9万"],
  ["Chinese", shortNumber, 123_456_789, "1.23亿"],
  ["Chinese", shortNumber, -123_456, "-12.34万"],
  ["Chinese", shortNumber, 1.5e16, "1.5京"],
  ["English", shortNumber, -99_999, "-99,999"],
  ["German", shortNumber, 99_999, "99.999"],
  ["German", shortNumber, 123_456, "123,4K"],
  ["English", shortNumber, 1.5e13, "15,000B"],
  ["Chinese", setPowerNumberShow, 123_456_789, "1.23亿"],
  ["Chinese", setPowerNumberShow, 12_345_678, "1234.6万"],
  ["Chinese", setPowerNumberShow, 150_000, "15万"],
  ["Chinese", setPowerNumberShow, 99_999, "99999"],
  ["Chinese", setPowerNumberShow, 0.5, "0"],
  ["English", setPowerNumberShow, 1_234_567, "1.23M"],
  ["English", setPowerNumberShow, 999_999, "1000K"],
  ["English", setPowerNumberShow, 9999, "9999"],
  ["German", setPowerNumberShow, 1_234_567_890, "1,23B"],
  ["Chinese", setNumberShow, 100_000_001, "1亿"],
  ["Chinese", setNumberShow, 123_456, "12.3万"],
  ["Chinese", setNumberShow, 10_000, "10000"],
  ["English", setNumberShow, 1001, "1K"],
  ["English", setNumberShow, 1_000_000, "1M"],
  ["German", setNumberShow, 2_500_000_000, "2,5B"],
])("in %s, %o of %d is %s", (language, show, n, text) => {
  LocalizationManager.use(language, {});
  expect(show(n)).toBe(text);
});

// toFixed fills up with zeros; without places, 0.5 keeps the decimals it has.
test("decimals that are asked for stand there, behind the language's own point", () => {
  LocalizationManager.use("German", {});
  expect([written(12_345.5, 2), written(1, 2), written(0.5)]).toEqual(["12.345,50", "1,00", "0,5"]);
});
