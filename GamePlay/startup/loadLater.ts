import { log, warning } from "#engine/log";
import { underway, wait } from "#engine/pages";
import { AudioManager } from "#main/AudioManager";
import { loadLaterScreens } from "#main/laterScreens";
import { downloadAhead } from "#main/predownload";

/** Brings, one after the other, what can wait until the first battle has its pictures. */
export async function loadLater(): Promise<void> {
  do await wait(1000);
  while (underway.files);
  log("the first battle has its pictures");
  AudioManager.beginMusic();
  // Whoever opens one of them asks again.
  await loadLaterScreens().catch((e) => warning("later screens", String(e)));
  await downloadAhead();
}
