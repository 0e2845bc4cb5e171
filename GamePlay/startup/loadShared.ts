import { loadBundle } from "#engine/assets";
import { LocalizationManager } from "#main/text";
import { loadLetters } from "./letters";

/** What every screen is made of. */
export const loadShared = (): Promise<unknown> =>
  Promise.all([
    ...["res", "bmfont", "prefab", `bmfont_${LocalizationManager.CurrentLanguage}`].map(loadBundle),
    loadLetters(),
  ]);
