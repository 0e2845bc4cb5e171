// Screens that players need behind the first battle. Their code and their prefabs come together: in the background, or when
// the first of them is opened.
import { hasFile, loadedFile, loadFile } from "#engine/assets";
import { platform } from "#engine/platform";

const code = new Set<() => Promise<void>>();
let coming: Promise<void> | undefined;
let there = false;

/** `load` fetches some of them and makes them known. */
export function comesLater(load: () => Promise<void>): void {
  code.add(load);
  if (there) void load(); // development: the feature has changed
}

/** Whether the game has a screen of this name whose code is still to come. */
export const isToCome = (name: string): boolean =>
  !there && hasFile("laterScreens") && (loadedFile("json", "laterScreens") as string[]).includes(name);

export const loadLaterCode = (): Promise<unknown> => Promise.all([...code].map((load) => load()));

/** Fetches them all, once; after a failure the next call tries again. */
export function loadLaterScreens(): Promise<void> {
  coming ??= Promise.all([platform.loadPackage("screens").then(loadLaterCode), loadFile("prefabs", "later")]).then(
    () => {
      there = true;
    },
    (e) => {
      coming = undefined;
      throw e;
    },
  );
  return coming;
}
