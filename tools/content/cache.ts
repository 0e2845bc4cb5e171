// Steps of the build are kept by the hash of all that goes into them.
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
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

/** How this code turns drawings into files; a change of it makes every kept result worthless. */
const machinery = hashOf(["tools/content/render.ts", "tools/content/pages.ts", "tools/content/drawSheet.ts"]);

/** The result of a step: from last time when nothing that goes into it has changed and its files are still there. */
export async function kept(name: string, input: string[], make: () => Promise<Share>): Promise<Share> {
  const file = `${folder}/${name}.json`;
  const of = hash(machinery, ...input.map((i) => `${i}\n`));
  if (existsSync(file)) {
    const last = JSON.parse(readFileSync(file, "utf8")) as { of: string; files: string[]; share: Share };
    if (last.of === of && last.files.every((f) => existsSync(`${root}/${f}`))) return last.share;
  }
  const start = Date.now();
  const share = await make();
  const bundle = name.slice(0, name.indexOf("-"));
  const files = [...(share.pages ?? []), ...Object.values(share.files ?? {}).map((f) => f.file)];
  mkdirSync(folder, { recursive: true });
  writeFileSync(file, JSON.stringify({ of, files: files.map((f) => `${bundle}/${f}`), share }));
  console.log(`  ${name.replace("-", ": ")} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
  return share;
}
