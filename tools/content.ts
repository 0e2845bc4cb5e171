// npm run content: turns the sources in content/ into the asset bundles that the game loads.
import { existsSync, mkdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { pathToFileURL } from "node:url";
import { type BundleName, bundleNames, finish, hash, join, root, type Share } from "./content/bundle";
import { hashOf } from "./content/cache";
import { inTurns } from "./content/inTurns";
import { said, saidFirst } from "./content/said";

const sources = ["content", "tools/content", "tools/content.ts", "package-lock.json"];
const stamp = "built/kept/sources";

/** Brings built/bundles and content/pictures.gen.ts up to date. Does nothing when no source has changed. */
export async function buildContent(): Promise<void> {
  const now = hash(hashOf(sources), ...said(), " ", ...saidFirst());
  const last = existsSync(stamp) && readFileSync(stamp, "utf8");
  if (last === now && bundleNames.every((b) => existsSync(`${root}/${b}/index.json`)) && existsSync(types)) return;
  const { frameCounts, sheets } = await import("../content/art/sheets");
  const { drawSheet } = await import("./content/drawSheet");
  const { drawRoles } = await import("./content/drawRoles");
  const fonts = await import("./content/fonts");
  const { skeletonFiles } = await import("./content/skeletons");
  const sounds = await import("./content/sounds");
  const records = await import("./content/records");

  const shares = Object.fromEntries(bundleNames.map((b) => [b, [] as Share[]])) as Record<BundleName, Share[]>;
  const drawn = await inTurns(sheets, drawSheet);
  for (const [i, { bundle }] of sheets.entries()) shares[bundle].push(drawn[i]!);
  const roles = await drawRoles();
  shares.res.push(...roles.shares);
  shares.lc.push(await fonts.firstWords());
  shares.bmfont.push(await fonts.gameWords(), await fonts.numbers(), await fonts.bitmap("bmfont"));
  shares.moreWords.push(await fonts.moreWords());
  shares.res.push(await fonts.bitmap("res"), await sounds.allSounds(), skeletonFiles());

  shares.configs.push(await records.allTables({ role_fc: roles.rows, ...frameCounts }));
  shares.localization_Chinese.push(await records.allTexts());
  shares.dev.push(records.settings("dev", "game_config", "game_config"));
  shares.sdk.push(records.settings("sdk", "config", "sdk_config"));

  const pictures: string[] = [];
  for (const bundle of bundleNames) {
    const index = join(shares[bundle]);
    finish(bundle, index);
    pictures.push(...Object.keys(index.pictures).filter((path) => !/^tex\/(role|sf|bullet)\//.test(path)));
    report(bundle, [...new Set([...index.pages, ...Object.values(index.files).map((f) => f.file)])]);
  }
  writeTypes(pictures);
  mkdirSync("built/kept", { recursive: true });
  writeFileSync(stamp, now);
}

const types = "content/pictures.gen.ts";
/** The paths of all pictures, for the compiler. */
function writeTypes(paths: string[]): void {
  const text = `export type Picture =\n${paths.map((p) => `  | ${JSON.stringify(p)}`).join("\n")};\n`;
  if (!existsSync(types) || readFileSync(types, "utf8") !== text) writeFileSync(types, text);
}

function report(bundle: string, files: string[]): void {
  if (!files.length) return;
  const size = files.reduce((sum, f) => sum + statSync(`${root}/${bundle}/${f}`).size, 0);
  console.log(`  ${bundle}: ${files.length} files, ${Math.ceil(size / 1024)} KB`);
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) await buildContent();
