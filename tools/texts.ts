// npm run texts: names what one of the languages lacks, translations that differ from their source where they must not,
// words that the glossary forbids, and texts that nobody says any more.
import { readFileSync } from "node:fs";
import { pathToFileURL } from "node:url";
import { tables } from "../content/tables.gen";
import type { Texts } from "../content/texts";
import { dictionary, translator } from "../content/translate";
import { allTexts } from "./content/records";
import { type Saying, textsInCode } from "./content/said";
import { wrongWords } from "./glossary";

/** Log lines, what only developers see, signs of numbers and hours, and how languages call themselves. */
const notForPlayers =
  /^GamePlay\/(showcase|battle\/sim|battle\/layouts|battle\/debug)\/|^main\/sdk\/(?!pay)|^main\/(ViewManager|hours)|crossCheck|uikit\/numbers|neighborNames|DamageNumbers|languages|testing|badWords|[sS]ampleTexts|[sS]amples?(Player|Fight)?\.ts|\/dev\//;
/** Shops' and players' names stay as they were written. */
const chinese = /[\u3400-\u9fff]/;

/** Every Chinese text in tables, and every word that may be a key. */
function textsInTables(): { said: Saying[]; words: Set<string> } {
  const said = new Map<string, Saying>();
  const words = new Set<string>();
  const walk = (value: unknown, at: string): void => {
    if (typeof value === "string") {
      words.add(value);
      if (chinese.test(value) && !said.has(value)) said.set(value, { text: value, at });
    } else if (value && typeof value === "object")
      for (const [key, v] of Object.entries(value)) walk(v, `${at} ${key}`);
  };
  for (const name in tables) walk(tables[name]!.rows, `table ${name}`);
  return { said: [...said.values()], words };
}

/** What a translation takes over letter by letter: gaps, formulas, "&type", and colours, which may mark more or fewer words. */
const fixed = (text: string): string =>
  (text.match(/\{[^{}]*\}|&[a-z]+|<\/?[a-z][^>]*>/g) ?? [])
    .filter((part, i, all) => part[0] !== "<" || all.indexOf(part) === i)
    .sort()
    .join(" ");

/** Whatever is wrong, by its kind. */
export async function checkTexts(): Promise<Record<string, string[]>> {
  const twice: string[] = [];
  const texts = await allTexts((key, file) => twice.push(`${file}.ts: ${key}`));
  const used = new Set<string>();
  const translate = translator(dictionary(texts, "English"), (key) => used.add(key));
  const tabled = textsInTables();
  const coded = textsInCode("engine", "main", "GamePlay", "server").filter(({ at }) => !notForPlayers.test(at));
  const lacking = new Map<string, string>();
  for (const { text, at } of [...coded, ...tabled.said]) {
    if (!chinese.test(text) || lacking.has(text)) continue;
    // Code says whole texts; tables and the server may fill them first.
    const whole = /^(engine|main|GamePlay)\//.test(at);
    if (translate(text) === undefined || (whole && !Object.hasOwn(texts, text))) lacking.set(text, at);
  }
  // A key may be put together: ZYDJ_{0}.
  const keys = [...tabled.words, ...coded.map(({ text }) => text)].filter((text) => /^\w+(\{\d\}\w*)*$/.test(text));
  const named = new RegExp(`^(${[...new Set(keys)].map((key) => key.replace(/\{\d\}/g, "\\w+")).join("|")})$`);
  return {
    "has no English and German": [...lacking].map(([text, at]) => `${at}: ${text.replaceAll("\n", "\\n")}`),
    "stands in two files": twice,
    "changes what must stay letter by letter": differing(texts),
    "has a word that VOICE.md forbids": wrongWords(readFileSync("content/texts/VOICE.md", "utf8"), texts),
    "has other spaces than VOICE.md allows": Object.entries(texts)
      .map(([key, said]) => (said.length === 3 ? said[0] : key))
      .filter((text) => misspaced.test(text)),
    "names an hour of the server: write {20:00}": Object.entries(texts).flatMap(([key, said]) =>
      [key, ...said].filter((text) => anHour.test(text.replace(/\{[^}]*\}/g, ""))),
    ),
    "is still Chinese": Object.keys(texts).filter((key) => texts[key]!.slice(-2).some((text) => chinese.test(text))),
    "is said by nobody": Object.keys(texts).filter((key) => !used.has(key) && !named.test(key)),
  };
}

/** Chinese writes a number into its sentence, and apart from its label: "第{0}关", "攻击 +{0}%". */
const misspaced = new RegExp(
  [/[\d}%] (?=#)/, /# (?=(\d|\{\d\})[\d:/{}]*#)/, /(\}|#)\+(?=[\d{])/]
    .map(({ source }) => source.replaceAll("#", "[\\u3400-\\u9fff]"))
    .join("|"),
);

/** As a clock shows it, in any of the languages. */
const anHour = /\d:\d\d|\d ?[ap]m\b|\d Uhr|\d点/;

const differing = (texts: Texts): string[] =>
  Object.entries(texts).flatMap(([key, said]) => {
    const source = said.length === 3 ? said[0] : key;
    return said.slice(-2).flatMap((text) => (fixed(text) === fixed(source) ? [] : [`${source} -> ${text}`]));
  });

/** As developers and translators read it; empty when nothing is wrong. */
export const report = (found: Record<string, string[]>): string =>
  Object.entries(found)
    .filter(([, lines]) => lines.length)
    .map(([what, lines]) => [`${lines.length} ${what}`, ...lines.map((line) => `  ${line}`)].join("\n"))
    .join("\n\n");

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
  const found = report(await checkTexts());
  console.log(found || "Every text is there in all languages.");
  if (found) process.exitCode = 1;
}
