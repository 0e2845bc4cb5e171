// A bundle as the engine's asset loader reads it: built/bundles/<bundle>/index.json and the files beside it.
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, rmSync, statSync, writeFileSync } from "node:fs";
import { languages } from "../../content/translate";
import type { BundleIndex as Index, PictureEntry, Spot } from "../../engine/assets";
import { writeChanged } from "../writeChanged";

export const bundleNames = [
  "res",
  "bmfont",
  "letters",
  "lc",
  "prefab",
  "configs",
  "GamePlay",
  "proto",
  ...languages.flatMap((language) => [`localization_${language}`, `bmfont_${language}`] as const),
  "dev",
  "sdk",
] as const;
export type BundleName = (typeof bundleNames)[number];

export type { PictureEntry };
export type FileEntry = Index["files"][string];
export type BundleIndex = Required<Omit<Index, "prefabs">>;

/** What one build step adds to a bundle; its pages are numbered from 0. */
export interface Share extends Partial<Pick<BundleIndex, "pages" | "scales" | "pictures" | "files" | "json">> {
  /** Pictures that are only seen together, by their folder. */
  atlases?: Record<string, string[]>;
  /** Its pictures are also shown much smaller than they are. */
  shrinks?: boolean | undefined;
}

export const root = "built/bundles";
export const hash = (...parts: (string | Uint8Array)[]) => {
  const h = createHash("sha1");
  for (const p of parts) h.update(p);
  return h.digest("hex").slice(0, 10);
};

/** Writes a file under a name that changes with its content, so that it can be cached for ever. */
export function store(bundle: BundleName, name: string, content: string | Uint8Array): string {
  const dot = name.lastIndexOf(".");
  const file = `${name.slice(0, dot)}-${hash(content)}${name.slice(dot)}`;
  mkdirSync(`${root}/${bundle}`, { recursive: true });
  if (!existsSync(`${root}/${bundle}/${file}`)) writeFileSync(`${root}/${bundle}/${file}`, content);
  return file;
}

/** From so many pictures on, the atlases of a page have a list of their own; each costs a request. */
const LONG = 100;

/** The list of a bundle is read before anything shows, so it must be small: eight of ten pictures are listed beside their page. */
export function join(bundle: BundleName, shares: Share[]): BundleIndex {
  const all: BundleIndex = {
    pages: [],
    scales: [],
    shrink: [],
    pictures: {},
    atlases: {},
    lists: {},
    files: {},
    json: {},
  };
  const names = new Set<string>();
  for (const { pages = [], scales = [], pictures = {}, atlases = {}, shrinks, files, json } of shares) {
    const first = all.pages.length;
    all.pages.push(...pages);
    all.scales.push(...scales);
    if (shrinks) all.shrink.push(...pages.map((_, i) => first + i));
    const lists: Record<string, Spot>[] = pages.map(() => ({}));
    const together = new Set(Object.values(atlases).flat());
    for (const path in pictures) {
      if (names.has(path)) throw new Error(`Two pictures are named ${path}`);
      names.add(path);
      const { p, ...spot } = pictures[path]!;
      if (together.has(path)) lists[p]![path] = spot;
      else all.pictures[path] = { p: p + first, ...spot };
    }
    for (const folder in atlases)
      all.atlases[folder] = [...new Set(atlases[folder]!.map((path) => pictures[path]!.p + first))];
    for (const [p, list] of lists.entries())
      if (Object.keys(list).length >= LONG)
        all.lists[p + first] = store(bundle, pages[p]!.replace(/-\w+\.webp$/, ".json"), JSON.stringify(list));
      else for (const path in list) all.pictures[path] = { p: p + first, ...list[path]! };
    Object.assign(all.files, files);
    Object.assign(all.json, json);
  }
  return all;
}

/** The names of all files of a bundle. */
export const filesOf = ({ pages, lists, files }: BundleIndex): string[] => [
  ...new Set([...pages, ...Object.values(lists), ...Object.values(files).map((f) => f.file)]),
];

/** Younger files may be those of another build that is just running, in ms. */
const YOUNG = 300_000;

/** Writes the index and removes old files that it no longer names. */
export function finish(bundle: BundleName, index: BundleIndex): void {
  const folder = `${root}/${bundle}`;
  mkdirSync(folder, { recursive: true });
  writeChanged(`${folder}/index.json`, JSON.stringify(index));
  const named = new Set(["index.json", ...filesOf(index)]);
  for (const f of readdirSync(folder))
    if (!named.has(f) && Date.now() - statSync(`${folder}/${f}`).mtimeMs > YOUNG)
      rmSync(`${folder}/${f}`, { force: true });
}
