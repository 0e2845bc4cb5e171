/*
 * Lays out the party page from top to bottom: the stage with the dragon, the stall with its gifts,
 * a row of lanterns and the list of tasks. Legs, fins, gifts, lanterns and task rows are patterns
 * here; the layer decides how many there are and fills them.
 */
import { pictureOf } from "#content/itemPicture";
import { CANDY } from "#content/items";
import { box, label, list, mask, prefab, row, sprite } from "#engine/prefab";
import { itemCell, redDot, several, sign } from "#uikit/pieces";
import { taskRow } from "../../pve/taskParts";
import { room, timeLeft } from "../room";

/** The cloth begins here; the dragon dances on the ridge of its stall. */
const [EDGE, RIDGE] = [704, 466];

/**
 * The outer box has no size, so the layer places a gift by the x of `whole` alone. Its width of 61
 * equals `PITCH` there: neighbours meet without overlapping.
 */
const gift = box(
  { w: 0, h: 0 },
  {
    whole: box(
      { w: 61, h: 160 },
      {
        steamer: sprite("tex/party/steamer", { top: 62 }),
        award: itemCell({ w: 57, h: 57, top: 8 }),
        need: label("", "onBar", { top: 134 }),
      },
    ),
  },
);
/**
 * Seven of these take 714, which is the stage's 720 less the 3 left free on either side of the
 * row; hence its gap of 0.
 */
const lantern = box(
  { w: 102, h: 170 },
  {
    paper: sprite("tex/party/open"),
    day: label("", "levelOnCard"),
    lock: sprite("tex/ui/mark/lock", { w: 40, h: 40, right: 0, bottom: 36 }),
    red: redDot({ right: 6, top: 30 }),
    soon: box(
      { pic: "tex/ui/pill/label", bottom: 2, w: 120, h: 30, hidden: true },
      { when: label("", "tinyLight", { left: 6, right: 6, fit: "shrink" }) },
    ),
  },
);

/**
 * `candy` stands beside the masked stage and not in it, because its flight starts down at the
 * lanterns, outside the mask. The stall begins at 462, 4 above the lower edge of the stage, so
 * that no gap opens between them.
 */
export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    ...room(EDGE, [530, 300]),
    _stage: mask(
      { w: 720, h: RIDGE, top: 0 },
      {
        carl: sprite("tex/party/carl", { right: 0, bottom: -4 }),
        legs: several({ w: 0, h: 0, left: 0, bottom: 33 }, box({ w: 0, h: 0 }, { feet: sprite("tex/party/legs1") })),
        fins: several({ w: 0, h: 0, left: 0, bottom: 160 }, box({ w: 0, h: 0 }, { fin: sprite("tex/party/fin") })),
        body: box({ pic: "tex/party/body", left: -44, bottom: 32, w: 340, h: 170 }, {}),
        head: sprite("tex/party/head", { left: 0, bottom: 44 }),
      },
    ),
    candy: sprite(pictureOf(CANDY), { w: 56, h: 56, hidden: true }),
    _stall: sprite("tex/party/stall", { top: RIDGE - 4 }),
    gifts: several({ w: 0, h: 0, left: 0, top: 416 }, gift),
    _carl: box(
      { pic: "tex/ui/pill/purple", right: 8, top: 428, w: 140, h: 36 },
      { who: label("", "tinyLight", { left: 8, right: 8, fit: "shrink" }) },
    ),
    lanterns: several({ left: 3, right: 3, top: 540, h: 170, gap: 0 }, lantern),
    _title: sign("", { top: 48, left: 12, w: 440 }),
    _left: timeLeft({ right: 10, top: 36 }),
    _have: row(
      { pic: "tex/ui/pill/chip", right: 10, top: 86, h: 48, pad: 16, gap: 8 },
      { _candy: sprite(pictureOf(CANDY), { w: 38, h: 38 }), score: label("", "chip") },
    ),
    tasks: list(
      { left: 16, right: 16, top: EDGE + 24, bottom: 0, gap: 12, pad: 4 },
      box({ w: "fill", h: 116 }, { task: taskRow() }),
    ),
  },
);
