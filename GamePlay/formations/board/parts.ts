// The board on which a team is put together: its stage, and below it everybody who could stand there.
import { box, type Kids, label, mask, type Names, type Prefab, piece, prefab, row } from "#engine/prefab";
import { backButton, chip, sideEntry, squareButton } from "#uikit/pieces";
import { bondPlates } from "../camps/parts";
import { gunList } from "../guns/parts";
import { heroPicker } from "./pickerParts";
import { STAGE, stageKids } from "./stageParts";

/** What a mode adds to the board, by its place. */
interface Added<N, C, D, F> {
  /** What there is to know: a line above the stage. */
  notes?: N;
  /** Round entries at the upper right corner of the stage. */
  corner?: C;
  /** What the player uses besides the list: a bench, the other team. It stands above the list, so high. */
  desk?: D;
  deskHeight?: number;
  /** The board is a whole screen, with the way back, its name and these at its foot. */
  foot?: F;
}

/** Where the pennants hang on the stage, and the room above them for notes. */
const PENNANTS = 190;
const NOTES = 56;
/** From the edge of the screen to where it is safe, at least. */
const EDGE = 48;
/** What a whole screen leaves out of the street above the stage. */
const CUT = PENNANTS - NOTES - EDGE;
/** The picture of the street goes on behind the list. */
const BEHIND = 28;
const FOOT = 104;

const boardKids = ({ notes = {}, corner = {}, desk = {}, deskHeight = 0, foot }: Added<{}, {}, {}, {}>) => {
  const cut = foot ? CUT : 0;
  return {
    whole: box(
      { left: 0, right: 0, top: foot ? -EDGE : 0, bottom: foot ? FOOT : 0 },
      {
        _street: box(
          { left: 0, right: 0, top: 0, h: STAGE.h + BEHIND - cut },
          {
            street: mask(
              { left: 0, right: 0, top: 0, bottom: 0 },
              { stage: piece("BoardStage", { ...STAGE, bottom: BEHIND }, stageKids) },
            ),
          },
        ),
        _notes: row({ left: 12, right: 12, top: PENNANTS - NOTES - cut, h: NOTES - 8, gap: 8 }, notes),
        _corner: row(
          { right: 6, top: PENNANTS - 12 - cut },
          { reset: sideEntry({ hidden: true }), ...corner, skills: sideEntry({ hidden: true }) },
        ),
        bonds: bondPlates({ top: PENNANTS + 250 - cut }),
        _panel: box(
          { pic: "tex/ui/panel/panel", left: 12, right: 12, top: STAGE.h - cut, bottom: 4 },
          {
            desk: box({ left: 16, right: 16, top: 28, h: deskHeight }, desk),
            heroes: heroPicker({ left: 16, right: 16, top: 28 + deskHeight, bottom: 8, room: 88 }),
            guns: gunList({ left: 16, right: 16, top: 94 + deskHeight, bottom: 8, hidden: true }),
            seated: squareButton("tex/ui/mark/tick", {
              small: true,
              color: "second",
              right: 16,
              top: 24 + deskHeight,
            }),
          },
        ),
        _sign: row(
          { pic: "tex/ui/panel/sign", top: STAGE.h - 50 - cut, h: 78, w: 340, gap: 12 },
          { _word: label("布阵", "light", { y: 3 }), power: chip({ w: 190, y: 3 }) },
        ),
      },
    ),
    foot: row(
      { left: 16, right: 16, bottom: 4, h: 92, gap: 16, align: "start", hidden: !foot },
      { back: backButton(), name: label("", "title", { w: "fill", align: "left", fit: "shrink" }), ...foot },
    ),
  };
};

export type Board<More extends Kids = {}> = Prefab<"formationView", Names<ReturnType<typeof boardKids>> & Names<More>>;

export const board = <N extends Kids = {}, C extends Kids = {}, D extends Kids = {}, F extends Kids = {}>(
  added: Added<N, C, D, F> = {},
): Board<N & C & D & F> =>
  prefab("formationView", { w: "fill", h: "fill", safe: !!added.foot }, boardKids(added)) as Prefab as Board<
    N & C & D & F
  >;
