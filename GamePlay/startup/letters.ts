// Chinese characters come in parts. Whoever plays in Chinese gets those that the game says at once; any others, the
// rare ones, come when a text has them, such as another player's name.
import { loadBundle, loadFile } from "#engine/assets";
import { warning } from "#engine/log";
import { fontsCame, onNewLetter } from "#engine/text/measure";
import { Language, LocalizationManager } from "#main/text";

/** Texts that appear together ask together, in ms. */
const TOGETHER = 50;
const ours = /[\u2e80-\u9fff\uff00-\uffef]/;

/** The characters of each part, and which of them are on their way. */
let parts: Readonly<Record<string, string>> = {};
const asked = new Set<string>();

async function bring(wanted: (chars: string, part: string) => boolean): Promise<void> {
  await loadBundle("letters");
  parts = (await loadFile("json", "letters")) as typeof parts;
  const missing = Object.keys(parts).filter((part) => !asked.has(part) && wanted(parts[part]!, part));
  if (!missing.length) return;
  for (const part of missing) asked.add(part);
  await Promise.all(missing.map((part) => loadFile("letters", `${part}/round`)));
  fontsCame();
}

export async function loadLetters(): Promise<void> {
  if (LocalizationManager.CurrentLanguage === Language.Chinese) await bring((_, part) => !part.startsWith("rare"));
  let news = "";
  onNewLetter((char) => {
    if (!ours.test(char) || [...asked].some((part) => parts[part]!.includes(char))) return;
    if (!news) setTimeout(come, TOGETHER);
    news += char;
  });
  const come = (): void => {
    const chars = news;
    news = "";
    bring((part) => [...chars].some((char) => part.includes(char))).catch((e) => warning("letters", chars, String(e)));
  };
}
