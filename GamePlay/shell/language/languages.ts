import { platform } from "#engine/platform";
import { Language } from "#main/text";

const KEY = "localLanguage";
/** As devices name them. */
const ofDevice: readonly [start: string, language: string][] = [
  ["zh", Language.Chinese],
  ["de", Language.German],
];

/** What the player chose, or nothing. */
export const chosenLanguage = (): string | null => platform.storage.get(KEY);
export const chooseLanguage = (language: string): boolean => platform.storage.set(KEY, language);

/** The language of whoever has not chosen is that of their device, or English. */
export function playersLanguage(): string {
  const chosen = chosenLanguage();
  if (chosen && Object.hasOwn(Language, chosen)) return chosen;
  const device = platform.system.language.toLowerCase();
  return ofDevice.find(([start]) => device.startsWith(start))?.[1] ?? Language.English;
}
