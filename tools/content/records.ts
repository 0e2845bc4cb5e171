// What the game reads as records: its tables, and its texts by key.
import { readdirSync } from "node:fs";
import { basename } from "node:path";
import { pathToFileURL } from "node:url";
import type { TableData } from "../../content/tab";
import type { Texts } from "../../content/texts";
import { dictionary, type LanguageName, languages, translateTables } from "../../content/translate";
import { type BundleName, type Share, store } from "./bundle";
import { saidInCode } from "./said";

const record = (bundle: BundleName, name: string, text: string): Share => ({
  files: { [name]: { type: "json", file: store(bundle, `${name}.json`, text) } },
});

/** What the files below a folder export, by their names. */
async function sources<T>(folder: string): Promise<[name: string, source: T][]> {
  const files = readdirSync(folder, { recursive: true, encoding: "utf8" }).filter((f) => f.endsWith(".ts"));
  return Promise.all(
    files.sort().map(async (f) => [basename(f, ".ts"), (await import(pathToFileURL(`${folder}/${f}`).href)).default]),
  );
}

/** The texts of all features. `twice` hears of a text that two files have; the last one counts. */
export async function allTexts(twice?: (key: string, file: string) => void): Promise<Texts> {
  const all: Record<string, Texts[string]> = {};
  for (const [file, texts] of await sources<Texts>("content/texts"))
    for (const key in texts) {
      if (Object.hasOwn(all, key)) twice?.(key, file);
      all[key] = texts[key]!;
    }
  return all;
}

/** All tables in one file for each language. `made`: rows that the build finds out by itself, by table. */
export async function allTables(made: Record<string, object>, texts: Texts): Promise<Share[]> {
  // Development builds have the developers' own table in their code.
  const { GMclient: _, ...all } = Object.fromEntries(await sources<TableData>("content/tables"));
  for (const name in made) all[name] = { ...all[name], rows: { ...all[name]?.rows, ...made[name] } };
  return languages.map((language) =>
    record("configs", `tables_${language}`, JSON.stringify(translateTables(all, dictionary(texts, language)))),
  );
}

/**
 * The texts that code and the server say, in one language: tables are translated already. The first ones travel in the
 * bundle's list.
 */
export function textsIn(language: LanguageName, texts: Texts): Share {
  const all = dictionary(texts, language);
  const only = (said: ReadonlySet<string>) => Object.fromEntries(Object.entries(all).filter(([key]) => said.has(key)));
  const keys = Object.keys(all).filter((key) => /^\w+$/.test(key));
  const { files } = record(
    `localization_${language}`,
    "texts",
    JSON.stringify(only(new Set([...saidInCode(), ...keys]))),
  );
  return { files, json: { firstTexts: only(saidInCode("GamePlay/startup")) } };
}
