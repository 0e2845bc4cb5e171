/*
 * Fills the area tiles with picture, name, ring and note, and passes taps on a picture to the
 * caller, who keeps the choice and draws again.
 */
import { tab } from "#content/tab";
import { I18N } from "#main/text";
import { type AreaTiles, SEASONS } from "./areas";

/** `notes`: a word on some of them, by area. */
export function showAreas(
  tiles: NonNullable<AreaTiles["h"]>,
  chosen: number,
  choose: (area: number) => void,
  notes: { [area: number]: string } = {},
): void {
  tiles.show(
    SEASONS,
    (cell, area) => {
      cell.place.pic = `tex/canteen/place/${area}`;
      // Each area in SEASONS needs its row in the table.
      cell.name.text = I18N(tab.unionArea[area]!.name);
      cell.ring.visible = area === chosen;
      // No note, or an empty one, hides the pill.
      cell.here.visible = !!notes[area];
      cell.note.text = notes[area] ?? "";
    },
    { place: choose },
  );
}
