/*
 * Lays out the screen of the wheels: a backdrop, and over it a column in which the stage takes the
 * height that the counter leaves. The wheel, the gifts and their track are built as separate
 * pieces and set into the stage. The view reaches named parts directly however deep they lie, such
 * as about inside _line, so renaming one here breaks it there.
 */
import { pictureOf } from "#content/itemPicture";
import { GOLDEN_RIDE_TICKET } from "#content/items";
import { box, col, holder, label, prefab, row, sprite } from "#engine/prefab";
import { awning, figure, itemCell, several, sideEntry } from "#uikit/pieces";
import { counter, twoButtons } from "../counter";
import { noVideosLink } from "../noVideosLink";

/** Entries begin below the top bar. */
const TOP = 72;

/**
 * The ride sits 148 units from the point of a box without size, so turning that box carries the
 * ride round a circle.
 */
const spoke = box({ w: 0, h: 0 }, { spoke: box({ w: 0, h: 0 }, { ride: figure({ w: 108, h: 84, y: 148 }) }) });
/**
 * Post, wheel, hub, pointer and corn share x -34; moving one alone takes it off the common axis.
 */
const show = {
  _post: sprite("tex/ui/spins/post", { x: -34, bottom: 70 }),
  wheel: box(
    { w: 0, h: 0, x: -34, y: 34 },
    { disc: sprite("tex/ui/spins/wheel"), spokes: several({ w: 0, h: 0 }, spoke) },
  ),
  _hub: sprite("tex/treasure/face/awake", { x: -34, y: 30 }),
  _pointer: sprite("tex/ui/spins/pointer", { x: -34, y: 318 }),
  corn: holder({ x: -34, y: 200 }),
};

/** A gift at its height on the track: for the last one all spins are needed. */
const gift = box(
  { w: 0, h: 0 },
  {
    gift: box(
      { w: 84, h: 96 },
      {
        thing: itemCell({ w: 74, h: 74, top: 0 }),
        _need: box({ pic: "tex/ui/pill/label", bottom: 0, w: 60, h: 28 }, { need: label("", "badge") }),
      },
    ),
  },
);
/**
 * Its height follows from the insets at top and bottom, so the view measures it before placing
 * anything. It starts at 72 + 66 = 138, just under the count of spins, which ends at 76 + 44 =
 * 120. Gifts and filling are both measured from the lower edge.
 */
const track = box(
  { w: 100, right: 12, top: TOP + 66, bottom: 84 },
  {
    _rail: box({ pic: "tex/ui/pill/tip", w: 26, h: "fill" }, {}),
    filled: box({ pic: "tex/ui/pill/yellow", w: 26, bottom: 0, h: 26 }, {}),
    gifts: several({ w: 0, h: 0, bottom: 0 }, gift),
  },
);

/**
 * The backdrop stays outside the column because the view stretches it beyond the stage. The 794
 * units of show are repeated as FIT.drawn in the view, and both must change together.
 */
export default prefab(
  "drawCardView",
  { w: "fill", h: "fill" },
  {
    sky: sprite("tex/ui/fx/rays", { left: 0, right: 0, tint: 0x58c4b4 }),
    floor: sprite("tex/ui/spins/lot", { left: 0, right: 0, tiled: true }),
    roof: awning(),
    _all: col(
      { w: "fill", h: "fill" },
      {
        stage: box(
          { w: "fill", h: "fill" },
          {
            _flags: sprite("tex/ui/spins/flags", { w: 720, h: 76, top: TOP - 20 }),
            show: box({ w: 720, h: 794, bottom: 0 }, show),
            _fixer: sprite("tex/ui/spins/fixer", { left: -4, bottom: -40 }),
            _impostor: sprite("tex/ui/spins/impostor", { right: 92, bottom: -26 }),
            odds: sideEntry({ left: 8, top: TOP + 20 }),
            present: sideEntry({ left: 8, top: TOP + 140 }),
            video: sideEntry({ left: 8, top: TOP + 260 }),
            noVideos: noVideosLink({ left: 6, top: TOP + 376, w: 150 }),
            _count: box(
              { pic: "tex/ui/pill/tip", right: 12, top: TOP + 4, w: 136, h: 44 },
              {
                _ticket: sprite(pictureOf(GOLDEN_RIDE_TICKET), { left: 6, w: 38, h: 38 }),
                spins: label("", "chip", { left: 46, right: 8, fit: "shrink" }),
              },
            ),
            track,
          },
        ),
        counter: counter({
          _line: row(
            { left: 26, right: 26, top: 24, h: 50, gap: 16 },
            {
              about: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
              free: label("", "side", { fit: "shrink" }),
            },
          ),
          ...twoButtons(),
        }),
      },
    ),
  },
);
