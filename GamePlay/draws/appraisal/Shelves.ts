import { onUpdate } from "#engine/frames";
import type { Ui } from "#engine/prefab";
import type prefab from "./DrawTreasureDialog.prefab";

type Places = Ui<typeof prefab>["shelves"];

const [COLUMNS, ROWS, PITCH] = [4, 8, 168];
const LENGTH = ROWS * PITCH;
const WALLS = 4;
/** Boards of neighbours don't meet. */
const APART = 40;
/** Units a second. */
const [DRIFT, RACE] = [24, 1500];

/** Columns of shelves without end: odd ones go up, even ones down. */
export class Shelves {
  racing = false;
  private readonly cells: Places["cells"];

  constructor(
    places: Places,
    /** Who may live there. */
    private readonly guests: readonly number[],
  ) {
    places.show(Array.from({ length: COLUMNS * ROWS }), (cell, _, i) => {
      cell.wall.pic = `tex/ui/appraisal/place${((3 * (i % COLUMNS) + 2 * Math.floor(i / COLUMNS)) % WALLS) + 1}`;
      cell.spot.node.y -= APART * (i % COLUMNS);
    });
    this.cells = places.cells;
    for (const i of this.cells.keys()) this.moveIn(i);
    onUpdate((seconds) => this.move(seconds), places.node);
  }
  private moveIn(i: number): void {
    const id = this.guests[Math.floor(Math.random() * this.guests.length)]!;
    this.cells[i]!.guest.show({ id, mood: "wow" });
  }
  private move(seconds: number): void {
    const step = (this.racing ? RACE : DRIFT) * seconds;
    const { cells } = this;
    for (let i = 0; i < cells.length; i++) {
      const { node } = cells[i]!.spot;
      const up = i % 2 === 0;
      const y = node.y + (up ? step : -step);
      // From its row to the end of the column.
      const row = Math.floor(i / COLUMNS);
      const end = PITCH * (up ? row : ROWS - row);
      const gone = up ? y > end : y < -end;
      node.y = gone ? y - Math.sign(y) * LENGTH : y;
      if (gone) this.moveIn(i);
    }
  }
}
