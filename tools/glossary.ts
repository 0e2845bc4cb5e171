// The glossary of content/texts/VOICE.md: in its cells "(never …)" names words that must not stand for a term.
import type { Texts } from "../content/texts";

interface Term {
  /** In Chinese; texts about the term have one of them. */
  terms: string[];
  /** What must not stand for it, in each language. */
  never: string[][];
}
const listOf = (words: string): string[] =>
  words
    .split(/[,;]/)
    .map((word) => word.trim())
    .filter(Boolean);
const neverIn = (cell: string): string[] =>
  [...cell.matchAll(/\([^)]*?never ([^)]*)\)/g)].flatMap(([, words]) => listOf(words!));
const withoutNotes = (cell: string): string => cell.replace(/\([^)]*\)/g, "");

/** All rows whose first cell is Chinese. */
const termsOf = (voice: string): Term[] =>
  voice.split("\n").flatMap((line) => {
    const cells = line.split("|").slice(1, 4);
    if (!/[\u3400-\u9fff]/.test(cells[0] ?? "")) return [];
    return [{ terms: listOf(withoutNotes(cells[0]!)), never: cells.map(neverIn) }];
  });

/** Where a word begins so, whatever its ending is. */
const begins = (word: string): RegExp => new RegExp(`(?<!\\p{L})${word}`, "iu");
const bare = (chinese: string): string => chinese.replace(/\{\d\}|param\d/g, "{0}").replaceAll(" ", "");

/**
 * Texts with a word that must not stand for what they speak of. Other languages have homonyms: there a word is only wrong
 * where the Chinese says the term. Names in the glossary may contain what is wrong elsewhere.
 */
export function wrongWords(voice: string, texts: Texts): string[] {
  const glossary = termsOf(voice);
  const names = glossary.flatMap(({ terms }) => terms);
  const says = (chinese: string, word: string): boolean =>
    chinese.includes(word) &&
    names
      .filter((name) => name.includes(word))
      .reduce((rest, name) => rest.replaceAll(name, ""), chinese)
      .includes(word);
  return Object.entries(texts).flatMap(([key, said]) => {
    const chinese = bare(said.length === 3 ? said[0] : key);
    const translations = said.slice(-2);
    const wrong = glossary.flatMap(({ terms, never: [inChinese = [], ...others] }) => {
      const about = terms.some((term) => chinese.includes(bare(term)));
      return [
        ...inChinese.filter((word) => says(chinese, word)),
        ...others.flatMap((words, i) => words.filter((word) => about && begins(word).test(translations[i]!))),
      ];
    });
    return wrong.map((word) => `${word}: ${[key, ...said].join(" | ")}`);
  });
}
