/*
 * Checks calculate against exact values; toBe compares with Object.is, so the NaN expected for a
 * missing operand matches a NaN result.
 */
import { expect, test } from "vitest";
import { MathUtils } from "./MathUtils";

test.each([
  ["1+2*3", 7],
  ["(1+2)*3", 9],
  ["10-4-3", 3],
  ["2*3%4", 2],
  ["7/2", 3.5],
  ["5.5%2", 1.5],
  ["(1+2*3-4)", 3],
  ["(2*3+4*5-6)", 20],
  [" 1 + 2 ", 3],
  ["5", 5],
  ["(1+2", 3],
  ["8/0", Number.POSITIVE_INFINITY],
  ["-5", Number.NaN],
  ["2*-3", Number.NaN],
  ["", Number.NaN],
])("%s is %d", (text, value) => expect(MathUtils.calculate(text)).toBe(value));
