// Texts and tables of the whole game from their sources, in any language.
import { fillTab, type TableData, tab } from "#content/tab";
import type { Texts } from "#content/texts";
import { type Dictionary, dictionary, type LanguageName, translateTables } from "#content/translate";
import { LocalizationManager } from "#main/text";

const tables = Object.fromEntries(
  Object.entries(import.meta.glob<TableData>("../../content/tables/*/*.ts", { eager: true, import: "default" })).map(
    ([file, table]) => [/(\w+)\.ts$/.exec(file)![1]!, table],
  ),
);
const said: Texts = Object.assign(
  {},
  ...Object.values(import.meta.glob("../../content/texts/**/*.ts", { eager: true, import: "default" })),
);

interface Spoken {
  words: Dictionary;
  tables: Record<string, TableData>;
}
const spoken: { [language in LanguageName]?: Spoken } = {};

/** Tests share the rows: whoever changes one is told at once. */
function freeze(value: unknown): void {
  if (typeof value !== "object" || !value || Object.isFrozen(value)) return;
  Object.freeze(value);
  for (const part of Object.values(value)) freeze(part);
}

function learn(language: LanguageName): Spoken {
  const words = dictionary(said, language);
  const own = { words, tables: translateTables(tables, words) };
  fillTab(own.tables); // puts the defaults into the rows
  for (const { rows } of Object.values(own.tables)) Object.values(rows).forEach(freeze);
  return own;
}

/** The game in a language, as it is after a start: its texts and tables. */
export function speak(language: LanguageName): void {
  const { words, tables } = (spoken[language] ??= learn(language));
  LocalizationManager.use(language, words);
  for (const name of Object.keys(tab)) delete tab[name as keyof typeof tab];
  fillTab(Object.fromEntries(Object.entries(tables).map(([name, { rows }]) => [name, { rows: { ...rows } }])));
}
