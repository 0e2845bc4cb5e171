// What players download first, and what comes behind the first battle.
//
// A screen that its feature lists in a file `screens.ts` comes later: its code and its prefab. All else comes with the game.
// Pictures, sounds and letters come when something asks for them; the mini-game gets them in packages.
import { readdirSync, readFileSync } from "node:fs";
import { resolve } from "node:path";

/** Packages of the mini-game besides the first one, and which files of the bundles lie there: the first that fits counts. */
export const packages: Record<string, RegExp> = {
  Chinese: /Chinese|^letters\//,
  English: /English/,
  German: /German/,
  screens: /^prefab\/later/,
  // What the first battle shows, and the first sounds.
  street:
    /^res\/((ui|skills|items|faces)(_\d+)?|effects|scenery|street1|tap|wave|role_(gun|sock|pigeon|boxer)|figure_(raccoon|courier)|scene_guide)-/,
  others: /^res\//,
};
/** The lists of the bundles stay in the first package. */
export const packageOf = (file: string): string | undefined =>
  /\/index(-\w+)?\.json$/.test(file) ? undefined : Object.keys(packages).find((name) => packages[name]!.test(file));

/** Screens that the whole game leaves out, by their file: those for developers, and the trial version's own. */
export const leftOut = (file: string): boolean => /[\\/](debug|demo)[\\/]/.test(file);
/** Who fights in the trial version, by their art. */
const cast =
  "gun|courier|cook|neon|umbrella|dancer|magician|catlord|claw|cart|pigeon|vending|clock|raccoon|sock|bag|crab|durian|missing";
const elsewhere = new RegExp(
  `^res/(scene_|village|dressed|board|busts|figure_(?!raccoon)|field(?!102)|role_(?!(${cast})[-_]))`,
);
/** Files of the bundles that the trial version never asks for, and the game's screens that it has. */
export const notInDemo = (file: string): boolean => elsewhere.test(file);
export const inDemo = (file: string): boolean => /[\\/]demo[\\/]|[\\/]BattleResult\./.test(file);

export const game = resolve(import.meta.dirname, "../GamePlay");

/** The files `screens.ts`. */
export const laterLists = (): string[] =>
  readdirSync(game, { recursive: true, encoding: "utf8" })
    .filter((file) => /(^|[\\/])screens\.ts$/.test(file))
    .map((file) => resolve(game, file));

/** The names of all screens that come later. */
export const laterScreens = (): string[] =>
  laterLists().flatMap((file) => {
    const text = readFileSync(file, "utf8");
    if (/^export \*/m.test(text))
      throw new Error(`${file} must name each screen: the game knows them before their code`);
    return [...text.matchAll(/^export \{([^}]*)\} from/gm)].flatMap(([, names]) => names!.match(/\w+/g)!);
  });
