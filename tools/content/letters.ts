// content/letters.tsv keeps each Chinese letter in its part of the typeface, so that a new text changes one part only.
// Letters that no text says any more stay: taking them out would change their part, too.
import { appendFileSync, readFileSync } from "node:fs";
import { said } from "./said";

const list = "content/letters.tsv";
/** Letters of one part: about 45 KB. */
const PART = 254;
/** Parts that come only when somebody writes their letters; all others come with the game. */
const rare = /^rare/;

const between = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, i) => String.fromCharCode(first + i));
/** Letters of English, German and their neighbours, and how Chinese calls itself where languages are chosen. */
export const latin = [...between(32, 126), ...between(0xa1, 0xff), ..."–—‘’‚“”„•‹›€™→…", ..."简体中文"];

export type Parts = Map<string, Set<string>>;

/** A part may have several lines, and two people may have added the same letter. */
export function partsOf(lines: string): Parts {
  const parts: Parts = new Map();
  for (const line of lines.trim().split("\n").slice(1)) {
    const [part, letters] = line.split("\t") as [string, string];
    parts.set(part, new Set([...(parts.get(part) ?? []), ...letters]));
  }
  return parts;
}

/** Lines for letters that the game says and the list lacks. */
export function newPlaces(lines: string, letters: string[]): string {
  const parts = [...partsOf(lines)].filter(([part]) => !rare.test(part));
  const there = new Set([...latin, ...parts.flatMap(([, known]) => [...known])]);
  const lacking = letters.filter((letter) => !there.has(letter));
  let last = Math.max(...parts.map(([part]) => Number(part)));
  let room = PART - parts.find(([part]) => Number(part) === last)![1].size;
  let added = "";
  while (lacking.length) {
    if (room > 0) added += `${last}\t${lacking.splice(0, room).join("")}\n`;
    last++;
    room = PART;
  }
  return added;
}

/** What the typeface is made of; new letters are in it before the list has them. */
export function letterParts(): Parts {
  const lines = readFileSync(list, "utf8");
  return partsOf(lines + newPlaces(lines, said()));
}

/** Which letters to look for in which part. One that was rare until the game said it is in two. */
export function lettersOfParts(parts: Parts): Record<string, string> {
  const common = new Set([...parts].flatMap(([part, letters]) => (rare.test(part) ? [] : [...letters])));
  return Object.fromEntries(
    [...parts].map(([part, letters]) => [
      part,
      [...letters].filter((letter) => !rare.test(part) || !common.has(letter)).join(""),
    ]),
  );
}

/** Gives new letters their places for good. */
export function keepLetters(): void {
  const added = newPlaces(readFileSync(list, "utf8"), said());
  if (!added) return;
  appendFileSync(list, added);
  console.log(`  ${list} has new letters`);
}
