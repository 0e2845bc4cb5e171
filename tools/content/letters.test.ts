import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { lettersOfParts, newPlaces, partsOf } from "./letters";
import { said } from "./said";

const full = String.fromCharCode(...Array.from({ length: 252 }, (_, i) => 0x5000 + i));
const list = `part\tletters\n0\t店长\n1\t${full}\nrare0\t锑镍\n`;

test("a new letter goes to the end, and all others stay where they are", () => {
  expect(newPlaces(list, ["长", "A", "中"])).toBe("");
  // Two still fit; one of them was rare so far.
  const added = newPlaces(list, ["长", "锑", "钛", "钨"]);
  expect(added).toBe("1\t锑钛\n2\t钨\n");
  expect(newPlaces(list + added, ["锑", "钛", "钨"])).toBe("");
  const parts = partsOf(list + added);
  // Its old part keeps it, and is no longer asked for it.
  expect(parts.get("rare0")).toEqual(new Set("锑镍"));
  expect(lettersOfParts(parts)).toEqual({ 0: "店长", 1: `${full}锑钛`, 2: "钨", rare0: "镍" });
});

test("two people's new letters go together, even the same ones in a part that is full", () => {
  const merged = `${list}1\t锑钛\n2\t钨\n1\t钛铌\n`;
  expect(lettersOfParts(partsOf(merged))).toMatchObject({ 1: `${full}锑钛铌`, 2: "钨" });
  expect(newPlaces(merged, ["铌", "锆"])).toBe("2\t锆\n");
});

test("every letter that the game says has its place; npm run content gives it one", () => {
  expect(newPlaces(readFileSync("content/letters.tsv", "utf8"), said())).toBe("");
});
