// Chinese characters come in parts. Whoever plays in Chinese gets those that the game says at once; any others come when a
// text has them, such as another player's name.
import { loadBundle, loadFile } from "#engine/assets";
import { warning } from "#engine/log";
import { fontsCame, onNewLetter } from "#engine/text/measure";
import { Language, LocalizationManager } from "#main/text";

/** Texts that appear together ask together, in ms. */
const TOGETHER = 50;
const ours = /[\u2e80-\u9fff\uff00-\uffef]/;

/** The characters of each part, and which of them are on their way. */
let parts: readonly string[] = [];
const asked = new Set<number>();

async function bring(wanted: (chars: string, part: number) => boolean): Promise<void> {
  await loadBundle("letters");
  parts = (await loadFile("json", "letters")) as string[];
  const missing = [...parts.keys()].filter((i) => !asked.has(i) && wanted(parts[i]!, i));
  if (!missing.length) return;
  for (const i of missing) asked.add(i);
  await Promise.all(missing.map((i) => loadFile("letters", `${i}/round`)));
  fontsCame();
}

export async function loadLetters(): Promise<void> {
  if (LocalizationManager.CurrentLanguage === Language.Chinese) {
    await loadBundle("letters");
    const said = (await loadFile("json", "lettersSaid")) as number;
    await bring((_, part) => part < said);
  }
  let news = "";
  onNewLetter((char) => {
    if (!ours.test(char) || parts.some((chars, i) => asked.has(i) && chars.includes(char))) return;
    if (!news) setTimeout(come, TOGETHER);
    news += char;
  });
  const come = (): void => {
    const chars = news;
    news = "";
    bring((part) => [...chars].some((char) => part.includes(char))).catch((e) => warning("letters", chars, String(e)));
  };
}
