/*
 * Asks for a status file again and again and shows the closing notice until the status is 0.
 */
import { platform } from "#engine/platform";
import { I18N } from "#main/text";
import { ask } from "#shared/notice";
import { GameConfig } from "./GameConfig";

async function read<T>(file: string): Promise<T> {
  // The time in the query makes each address new, so no cached copy can hide that the status has
  // changed.
  const { status, text } = await platform.request({ url: `${GameConfig.CDN_URL}${file}?${Date.now()}` });
  if (status !== 200) throw new Error(`${file} answered ${status}`);
  return JSON.parse(text);
}

/** While the game is closed, the notice stays; its button looks again. */
export async function awaitOpening(): Promise<void> {
  while ((await read<{ status: number }>("servermanager.json")).status !== 0) {
    const { title, content } = await read<{ title: string; content: string }>("maintain.json");
    await ask({ title: I18N(title), desc: I18N(content), lab1: I18N("再看看"), btnType: 1 });
  }
}
