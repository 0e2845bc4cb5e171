// Pictures that artists drop on the window, to see them as the game draws them.
import { loadBundle } from "#engine/assets";
import { error } from "#engine/log";
import { platform } from "#engine/platform";
import { ViewManager } from "./ViewManager";

export type DroppedFile = { name: string; data: Uint8Array };
/** Its address, for `url` of a sprite, and its size. */
export type DroppedPicture = { url: string; w: number; h: number };
const VIEWER = "FB_PictureView";

/** Shows them in the viewer; over an open one the first becomes the background. A file that is no picture ends it. */
export async function showDropped(files: readonly DroppedFile[]): Promise<void> {
  const sfs: DroppedPicture[] = [];
  for (const { name, data } of files)
    try {
      const url = URL.createObjectURL(new Blob([data as BlobPart]));
      const { width: w, height: h } = await platform.loadImage(url);
      sfs.push({ url, w, h });
    } catch (e) {
      return error("dropped file", name, e);
    }
  if (!sfs.length) return;
  const views = ViewManager.Instance();
  const top = views.getCurView() as { onChangeBG?(frames: DroppedPicture[]): void } | undefined;
  if (views.getCurViewName() === VIEWER) return top!.onChangeBG?.(sfs);
  await Promise.all(["prefab", "res"].map(loadBundle));
  views.ShowView("fileBrowser", VIEWER, { sfs });
}
