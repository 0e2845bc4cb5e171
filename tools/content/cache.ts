// Steps of the build are kept by the hash of all that goes into them.
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { hash, root, type Share } from "./bundle";

const folder = "built/kept";

/** One hash of all files below these folders or of these files. */
export function hashOf(paths: string[]): string {
  const parts: (string | Uint8Array)[] = [];
  const add = (path: string) => {
    parts.push(path, readFileSync(path));
  };
  for (const path of paths)
    if (/\.\w+$/.test(path)) add(path);
    else
      for (const f of readdirSync(path, { recursive: true, withFileTypes: true }).sort((a, b) =>
        `${a.parentPath}/${a.name}` < `${b.parentPath}/${b.name}` ? -1 : 1,
      ))
        if (f.isFile() && !/\.(gen|test)\.ts$/.test(f.name)) add(`${f.parentPath}/${f.name}`);
  return hash(...parts);
}

/** Everything that pictures are made of. While it stays as it is, they need not even be described anew. */
const art = hashOf([
  "content/art",
  "content/sounds",
  "content/tables/battle/role_fc.ts",
  "tools/content",
  "package-lock.json",
]);
/** How this code turns drawings into files; a change of it makes every kept result worthless. */
const machinery = hashOf(["tools/content/render.ts", "tools/content/pages.ts", "tools/content/drawSheet.ts"]);

interface Kept {
  sources: string;
  of: string;
  files: string[];
  share: Share;
}

/**
 * The result of a step that draws: from last time when nothing that goes into it has changed and its files are still there.
 * `input` is asked only when its sources have changed.
 */
export async function kept(
  name: string,
  input: () => string[],
  make: () => Promise<Share>,
  sources = art,
): Promise<Share> {
  const file = `${folder}/${name}.json`;
  const last = existsSync(file) ? (JSON.parse(readFileSync(file, "utf8")) as Kept) : undefined;
  const usable = last?.files.every((f) => existsSync(`${root}/${f}`));
  if (usable && last!.sources === sources) return last!.share;
  const of = hash(machinery, ...input().map((i) => `${i}\n`));
  const start = Date.now();
  const again = usable && last!.of === of;
  const share = again ? last!.share : await make();
  const bundle = name.slice(0, name.indexOf("-"));
  const files = [...(share.pages ?? []), ...Object.values(share.files ?? {}).map((f) => f.file)];
  mkdirSync(folder, { recursive: true });
  const record: Kept = { sources, of, files: files.map((f) => `${bundle}/${f}`), share };
  // Whole or not at all: another build may read it right now, and this one may be stopped.
  const own = `${file}.${process.pid}`;
  writeFileSync(own, JSON.stringify(record));
  renameSync(own, file);
  if (!again) console.log(`  ${name.replace("-", ": ")} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
  return share;
}
