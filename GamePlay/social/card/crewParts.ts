// Somebody's team, as it stands in their shop's window.
import { box, label, piece, sprite } from "#engine/prefab";
import { seatKids } from "../../formations/board/stageParts";

/** From the left edge of the window and its top: the first plate's middle, and how far apart they are. */
const [LEFT, TOP, ASIDE, BELOW] = [88, 262, 171, 288];
const WIDTH = 170;
/** Of a plate's middle in its seat. */
const PLATE = 190;
const seat = (n: number) =>
  piece(
    "BoardSeat",
    {
      w: WIDTH,
      h: 272,
      left: LEFT + ((n - 1) % 3) * ASIDE - WIDTH / 2,
      top: TOP + (n > 3 ? BELOW : 0) - PLATE,
    },
    seatKids,
  );
export const crewKids = {
  gun: sprite("", { left: 458, top: 150 }),
  gunCard: box(
    { pic: "tex/ui/formation/card", w: 148, h: 64, left: 521, top: 414 },
    {
      gunName: label("", "seatName", { left: 8, right: 8, top: 4, fit: "shrink" }),
      gunLevel: label("", "seatLevel", { top: 30 }),
    },
  ),
  seat1: seat(1),
  seat2: seat(2),
  seat3: seat(3),
  seat4: seat(4),
  seat5: seat(5),
  seat6: seat(6),
};
