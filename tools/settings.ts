// The settings in content/config/: those of development, and over them what a release has otherwise.
import { readFileSync, writeFileSync } from "node:fs";
import type { BundleIndex } from "../engine/assets.ts";

/** The mode in which vite builds for players; tests build without it. */
export const RELEASE = "release";

type Settings = Record<string, unknown>;
/** By bundle: the name by which the game reads them, and their file. */
const all = { dev: ["game_config", "game_config"], sdk: ["config", "sdk_config"] } as const;

const read = (file: string): Settings => JSON.parse(readFileSync(`content/config/${file}.json`, "utf8"));
const isSection = (value: unknown): value is Settings => typeof value === "object" && value !== null;

/** Value by value, also within sections. */
export const laidOver = (under: Settings, over: Settings): Settings => ({
  ...under,
  ...Object.fromEntries(
    Object.entries(over).map(([key, value]) => {
      const before = under[key];
      return [key, isSection(value) && isSection(before) ? laidOver(before, value) : value];
    }),
  ),
});

/** They travel in their bundle's list. */
export function settingsOf(bundle: keyof typeof all, isRelease = false): Pick<BundleIndex, "json"> {
  const [name, file] = all[bundle];
  const own = read(file);
  return { json: { [name]: isRelease ? laidOver(own, read(`release/${file}`)) : own } };
}

/** Gives the bundles in a folder those of a release. */
export function releaseSettings(bundles: string): void {
  for (const bundle of Object.keys(all) as (keyof typeof all)[]) {
    const list = `${bundles}/${bundle}/index.json`;
    const index: BundleIndex = JSON.parse(readFileSync(list, "utf8"));
    writeFileSync(list, JSON.stringify({ ...index, ...settingsOf(bundle, true) }));
  }
}
