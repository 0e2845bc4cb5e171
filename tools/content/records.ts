// What the game reads as records: its tables, its texts by key, and the settings of this build.
import { readdirSync, readFileSync } from "node:fs";
import { pathToFileURL } from "node:url";
import type { TableData } from "../../content/tab";
import { type BundleName, type Share, store } from "./bundle";

const record = (bundle: BundleName, name: string, text: string): Share => ({
  files: { [name]: { type: "json", file: store(bundle, `${name}.json`, text) } },
});

/** All tables in one file. `made`: rows that the build finds out by itself, by table. */
export async function allTables(made: Record<string, object>): Promise<Share> {
  const { tables } = (await import("../../content/tables")) as { tables: Record<string, TableData> };
  const all = { ...tables };
  for (const name in made) all[name] = { ...all[name], rows: { ...all[name]?.rows, ...made[name] } };
  return record("configs", "tables", JSON.stringify(all));
}

/** The texts of all features in one file. */
export async function allTexts(): Promise<Share> {
  const all: Record<string, string> = {};
  for (const file of readdirSync("content/texts").sort())
    for (const [key, text] of Object.entries((await import(pathToFileURL(`content/texts/${file}`).href)).default)) {
      if (all[key]) throw new Error(`Two texts are named ${key}`);
      all[key] = text as string;
    }
  return record("localization_Chinese", "texts", JSON.stringify(all));
}

/** A configuration file as it stands. */
export const settings = (bundle: "dev" | "sdk", name: string, file: string): Share =>
  record(bundle, name, readFileSync(`content/config/${file}.json`, "utf8"));
