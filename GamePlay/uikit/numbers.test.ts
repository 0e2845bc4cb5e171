import { expect, test } from "vitest";
import { shortNumber } from "./numbers";

test.each([
  [0, "0"],
  [99_999, "99999"],
  [123_456, "12.34万"],
  [9_999_999, "999.9万"],
  [99_999_999, "9999万"],
  [123_456_789, "1.23亿"],
  [-123_456, "-12.34万"],
  [1.5e16, "1.5京"],
])("%d reads %s", (n, text) => expect(shortNumber(n)).toBe(text));
