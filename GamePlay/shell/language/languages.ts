import { platform } from "#engine/platform";
import { Language } from "#main/text";

/** A language in its own words: whoever looks for it may read no other. */
export interface Tongue {
  value: string;
  label: string;
  hello: string;
  /** What choosing it asks, and the answers. */
  question: string;
  yes: string;
  no: string;
}
export const tongues: readonly Tongue[] = [
  {
    value: Language.Chinese,
    label: "简体中文",
    hello: "你好，店长！",
    question: "店门要重新打开，以后都说中文。可以吗？",
    yes: "重新进店",
    no: "取消",
  },
  {
    value: Language.English,
    label: "English",
    hello: "Hello, Chef!",
    question: "The shop opens again, and everybody speaks English. All right?",
    yes: "Reopen",
    no: "Cancel",
  },
  {
    value: Language.German,
    label: "Deutsch",
    hello: "Hallo, Chef!",
    question: "Der Laden öffnet neu, und alle sprechen Deutsch. Einverstanden?",
    yes: "Neu öffnen",
    no: "Abbrechen",
  },
];
export const tongueOf = (language: string): Tongue => tongues.find(({ value }) => value === language)!;

const KEY = "localLanguage";
/** What the player chose, or nothing. */
export const chosenLanguage = (): string | null => platform.storage.get(KEY);
/** False when this device can't remember it. */
export const chooseLanguage = (language: string): boolean => platform.storage.set(KEY, language);

/** As devices name them. */
const ofDevice: readonly [start: string, language: string][] = [
  ["zh", Language.Chinese],
  ["de", Language.German],
];
/** The language of whoever has not chosen is that of their device, or English. */
export function playersLanguage(): string {
  const chosen = chosenLanguage();
  if (chosen && Object.hasOwn(Language, chosen)) return chosen;
  const device = platform.system.language.toLowerCase();
  return ofDevice.find(([start]) => device.startsWith(start))?.[1] ?? Language.English;
}
