import { readFileSync } from "node:fs";
import { skillSymbols } from "./skills";

/** Of all symbols of "game-icons": name, tab, who drew it; several with ", " between. */
const list = readFileSync(`${import.meta.dirname}/symbolAuthors.tsv`, "utf8");
const authors = new Map(list.split("\n").map((line) => line.split("\t") as [symbol: string, author: string]));

/** Whose symbols the game shows, who drew most of them first. Their licence asks for their names. */
export function symbolAuthors(): string[] {
  const drew = new Map<string, number>();
  for (const symbol of skillSymbols) {
    const names = authors.get(symbol);
    if (!names) throw new Error(`nobody knows who drew "${symbol}" (content/art/symbolAuthors.tsv)`);
    for (const name of names.split(", ")) drew.set(name, (drew.get(name) ?? 0) + 1);
  }
  return [...drew.keys()].sort((a, b) => drew.get(b)! - drew.get(a)! || (a < b ? -1 : 1));
}
