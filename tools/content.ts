// npm run content: turns the sources in content/ into the asset bundles that the game loads.
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { pathToFileURL } from "node:url";
import { languages } from "../content/translate";
import { alone } from "./alone";
import { type BundleName, bundleNames, filesOf, finish, hash, join, root, type Share } from "./content/bundle";
import { hashOf } from "./content/cache";
import { inTurns } from "./content/inTurns";
import { keepLetters } from "./content/letters";
import { said, saidInCode } from "./content/said";
import { settingsOf } from "./settings";
import { writeChanged } from "./writeChanged";

/**
 * A change in any of these calls for a new build. The lock file is among them because another
 * version of a library can change what is drawn.
 */
const sources = ["content", "tools/content", "tools/content.ts", "tools/settings.ts", "package-lock.json"];
const stamp = "built/kept/sources";
const lock = "built/kept/lock";

/** Brings built/bundles and content/pictures.gen.ts up to date. Does nothing when no source has changed. */
export const buildContent = (): Promise<void> => alone(lock, build);
/** Also gives new letters their places in content/letters.tsv. */
export const updateContent = (): Promise<void> =>
  alone(lock, () => {
    // Must come before `build`, which hashes content/ with letters.tsv in it. In the other order
    // the stamp would describe the old file, and the next run would build again.
    keepLetters();
    return build();
  });

async function build(): Promise<void> {
  // `hash` runs its parts together without borders. The " " marks where the startup texts begin,
  // so a text that moves across that border still changes the result.
  const now = hash(hashOf(sources), ...said(), ...saidInCode(), " ", ...saidInCode("GamePlay/startup"));
  const last = existsSync(stamp) && readFileSync(stamp, "utf8");
  // An equal stamp is not enough: when a bundle's index or a generated file has been deleted,
  // everything is built again.
  if (last === now && bundleNames.every((b) => existsSync(`${root}/${b}/index.json`)) && made.every(existsSync)) return;
  // Loaded only here, so that a run with nothing to do does not pay for the drawing modules.
  const { frameCounts, sheets } = await import("../content/art/sheets");
  const { symbolAuthors } = await import("../content/art/symbolAuthors");
  const { drawSheet } = await import("./content/drawSheet");
  const { drawRoles } = await import("./content/drawRoles");
  const fonts = await import("./content/fonts");
  const { skeletonFiles } = await import("./content/skeletons");
  const sounds = await import("./content/sounds");
  const records = await import("./content/records");

  // Each bundle starts with an empty list, so even one that gets no share is given an index, which
  // the check above asks for.
  const shares = Object.fromEntries(bundleNames.map((b) => [b, [] as Share[]])) as Record<BundleName, Share[]>;
  const drawn = await inTurns(sheets, drawSheet);
  // Relies on `inTurns` giving its results in the order of `sheets`.
  for (const [i, { bundle }] of sheets.entries()) shares[bundle].push(drawn[i]!);
  const roles = await drawRoles();
  shares.res.push(...roles.shares);
  shares.lc.push(await fonts.latinWords());
  shares.localization_Chinese.push(await fonts.firstWords());
  shares.letters.push(await fonts.letters());
  shares.bmfont.push(await fonts.numbers());
  for (const language of languages) shares[`bmfont_${language}`].push(await fonts.bitmap(language));
  shares.res.push(await sounds.allSounds(), skeletonFiles());

  const texts = await records.allTexts();
  shares.configs.push(...(await records.allTables({ role_fc: roles.rows, ...frameCounts }, texts)));
  for (const language of languages) shares[`localization_${language}`].push(records.textsIn(language, texts));
  shares.dev.push(settingsOf("dev"));
  shares.sdk.push(settingsOf("sdk"));

  const pictures: string[] = [];
  for (const bundle of bundleNames) {
    // `join` numbers pages in the order in which shares were pushed: after a share with two pages,
    // page 0 of the next becomes page 2.
    const index = join(bundle, shares[bundle]);
    finish(bundle, index);
    // Pictures in a folder that is an atlas are left out, so the `Picture` type does not offer
    // them.
    pictures.push(...Object.keys(index.pictures).filter((path) => !(dirname(path) in index.atlases)));
    report(bundle, filesOf(index));
  }
  // Removes folders of bundles that are no longer in `bundleNames`.
  for (const name of readdirSync(root))
    if (!(bundleNames as readonly string[]).includes(name)) rmSync(`${root}/${name}`, { recursive: true });
  writeChanged(types, `export type Picture =\n${pictures.map((p) => `  | ${JSON.stringify(p)}`).join("\n")};\n`);
  writeChanged(authors, `export const symbolAuthors: readonly string[] = ${JSON.stringify(symbolAuthors())};\n`);
  mkdirSync("built/kept", { recursive: true });
  // Written last, so a build that fails halfway is done again. The hash dates from the start, so a
  // source edited meanwhile also leads to a new build.
  writeFileSync(stamp, now);
}

/** The paths of all pictures, for the compiler; who drew the symbols, for those who read the credits. */
const types = "content/pictures.gen.ts";
const authors = "content/symbolAuthors.gen.ts";
const made = [types, authors];

function report(bundle: string, files: string[]): void {
  if (!files.length) return;
  const size = files.reduce((sum, f) => sum + statSync(`${root}/${bundle}/${f}`).size, 0);
  console.log(`  ${bundle}: ${files.length} files, ${Math.ceil(size / 1024)} KB`);
}

// Has to stay at the end: `build` reads `made`, `types` and `authors`, which cannot be used before
// their own lines have run.
if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) await updateContent();
