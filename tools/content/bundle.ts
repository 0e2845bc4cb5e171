// A bundle as the engine's asset loader reads it: built/bundles/<bundle>/index.json and the files beside it.
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import type { BundleIndex as Index, PictureEntry } from "../../engine/assets";

export const bundleNames = [
  "res",
  "bmfont",
  "moreWords",
  "lc",
  "prefab",
  "configs",
  "GamePlay",
  "proto",
  "localization_Chinese",
  "dev",
  "sdk",
] as const;
export type BundleName = (typeof bundleNames)[number];

export type { PictureEntry };
export type FileEntry = Index["files"][string];
export type BundleIndex = Required<Omit<Index, "json">>;

/** What one build step adds to a bundle; its pages are numbered from 0. */
export type Share = Partial<BundleIndex>;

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

export function join(shares: Share[]): BundleIndex {
  const all: BundleIndex = { pages: [], scales: [], pictures: {}, atlases: {}, files: {} };
  for (const share of shares) {
    const first = all.pages.length;
    all.pages.push(...(share.pages ?? []));
    all.scales.push(...(share.scales ?? []));
    for (const [path, picture] of Object.entries(share.pictures ?? {})) {
      if (all.pictures[path]) throw new Error(`Two pictures are named ${path}`);
      all.pictures[path] = { ...picture, p: picture.p + first };
    }
    Object.assign(all.atlases, share.atlases);
    Object.assign(all.files, share.files);
  }
  return all;
}

/** Younger files may be those of another build that is just running, in ms. */
const YOUNG = 300_000;

/** Writes the index and removes old files that it no longer names. */
export function finish(bundle: BundleName, index: BundleIndex): void {
  const folder = `${root}/${bundle}`;
  mkdirSync(folder, { recursive: true });
  const text = JSON.stringify(index);
  const file = `${folder}/index.json`;
  if (!existsSync(file) || readFileSync(file, "utf8") !== text) writeFileSync(file, text);
  const named = new Set(["index.json", ...index.pages, ...Object.values(index.files).map((f) => f.file)]);
  for (const f of readdirSync(folder))
    if (!named.has(f) && Date.now() - statSync(`${folder}/${f}`).mtimeMs > YOUNG)
      rmSync(`${folder}/${f}`, { force: true });
}
