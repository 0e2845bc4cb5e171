/*
 * Runs each sample through both checks at once; they differ only for the line break, which may be
 * written but not in a name.
 */
import { expect, test } from "vitest";
import { checkInputValid, isName } from "./names";

test.each([
  ["Jürgen Weiß", true, true],
  ["老王的“面馆”", true, true],
  ["two\nlines", true, false],
  ["a\tb", false, false],
  ["a\u2028b", false, false],
  ["bell\u0007", false, false],
  ["🍿", false, false],
])("%j may be written: %s, and is a name: %s", (text, written, name) => {
  expect([checkInputValid(text), isName(text)]).toEqual([written, name]);
});
