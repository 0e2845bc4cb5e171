// What the game reads as records: its tables, its texts by key, and the settings of this build.
import { readdirSync, readFileSync } from "node:fs";
import { basename } from "node:path";
import { pathToFileURL } from "node:url";
import type { TableData } from "../../content/tab";
import { type BundleName, type Share, store } from "./bundle";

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

/** All tables in one file. `made`: rows that the build finds out by itself, by table. */
export async function allTables(made: Record<string, object>): Promise<Share> {
  const all = Object.fromEntries(await sources<TableData>("content/tables"));
  for (const name in made) all[name] = { ...all[name], rows: { ...all[name]?.rows, ...made[name] } };
  return record("configs", "tables", JSON.stringify(all));
}

/** The texts of all features in one file. */
export async function allTexts(): Promise<Share> {
  const all: Record<string, string> = {};
  for (const [file, texts] of await sources<Record<string, string>>("content/texts"))
    for (const key in texts) {
      if (all[key]) throw new Error(`${file}: ${key} has a text already`);
      all[key] = texts[key]!;
    }
  return record("localization_Chinese", "texts", JSON.stringify(all));
}

/** A configuration file as it stands. */
export const settings = (bundle: "dev" | "sdk", name: string, file: string): Share =>
  record(bundle, name, readFileSync(`content/config/${file}.json`, "utf8"));
