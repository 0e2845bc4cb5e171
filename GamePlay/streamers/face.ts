// A streamer's face on the color of their quality.
import type { Picture } from "#content/pictures.gen";
import { tab } from "#content/tab";
import type { Place } from "#engine/data";
import { box, sprite, type Ui } from "#engine/prefab";
import { VtuberUtils } from "./VtuberUtils";

/**
 * The ground reaches 4 below the box and the face stays 4 inside it. Both are without a picture
 * until showFace; o can override the size.
 */
export const face = (side: number, o: Place = {}) =>
  box(
    { w: side, h: side, ...o },
    {
      ground: sprite("", { left: 0, right: 0, top: 0, bottom: -4 }),
      face: sprite("", { left: 4, right: 4, top: 4, bottom: 4 }),
    },
  );
/**
 * The id must have a row in tab.vtuber.
 */
export function showFace(cell: Ui<ReturnType<typeof face>>, id: number): void {
  const { qu, icon } = tab.vtuber[id]!;
  cell.ground.pic = `tex/ui/cell/${qu}` as Picture;
  cell.face.pic = VtuberUtils.getVtuberIcon(icon);
}
