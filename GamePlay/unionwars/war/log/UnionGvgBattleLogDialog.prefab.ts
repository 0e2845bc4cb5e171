/*
 * Lays out the battle log: both guilds at the top, a board that compares them, then tabs and the
 * list of fights. It holds places and styles but hardly any text; the dialog class fills the rest
 * through the names given here. Names inside nested boxes, such as `ownBadge`, are reached
 * directly on `ui`, so renaming one means changing the class too.
 */
import { box, col, label, list, piece, prefab, row, sprite } from "#engine/prefab";
import { closeButton, emptyList, several, sign, squareButton, topTabs, unionBadge } from "#uikit/pieces";
import { logSideKids } from "./parts";

/**
 * Shared by both guild columns, which differ only in the side they are set against.
 */
const guild = { w: 190, top: 76, gap: 0 } as const;
/**
 * Makes a new label for each guild, so that both have the same style and width.
 */
const name = () => label("", "scene", { w: 172, fit: "shrink" });
/**
 * One compared value: ours on the left, what it is in the middle, theirs on the right. The columns
 * take 130 + 330 + 130 = 590 of the 600.
 */
const line = row(
  { w: 600, h: 46 },
  {
    own: label("", "chalkOld", { w: 130 }),
    what: label("", "light", { w: 330, fit: "shrink" }),
    enemy: label("", "chalkOld", { w: 130 }),
  },
);

/** One fight: the own fighter on the left, the other one on the right. */
const fight = box(
  { w: "fill", h: 164 },
  {
    order: sprite("tex/war/order", { w: 692, h: 162 }),
    edge: sprite("tex/war/gain", { w: 668, h: 9, top: 5, tiled: true }),
    own: piece("LogSide", { left: 24, w: 296, top: 6, h: 140 }, logSideKids("left")),
    enemy: piece("LogSide", { right: 24, w: 296, top: 6, h: 140 }, logSideKids("right")),
    role: sprite("", { w: 46, h: 46, top: 18 }),
    count: squareButton("tex/war/chart", { color: "second", small: true, top: 66, scale: 0.88 }),
  },
);

/**
 * The tabs must stay in the order of `filters` in the dialog class, which turns a tab's index into
 * what the server is asked for. From top to bottom, the board ends at 402 + 172 = 574, the tabs
 * start at 586 and the fights at 666; `empty` covers the place of the list and is shown instead of
 * it.
 */
export default prefab(
  "unionGvg",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/war/street", { w: "fill", h: "fill", tiled: true }),
    _night: sprite("tex/war/night", { w: "fill", h: 60, top: 0, tiled: true }),
    _all: box(
      { w: "fill", h: "fill", safe: true },
      {
        _kiss: sprite("tex/war/kiss", { w: 720, h: 438, top: -48 }),
        _own: col(
          { ...guild, left: 8 },
          { ownBadge: unionBadge(118), ownName: name(), ownPoints: label("", "cooldown") },
        ),
        _enemy: col(
          { ...guild, right: 8 },
          { enemyBadge: unionBadge(118), enemyName: name(), enemyPoints: label("", "cooldown") },
        ),
        _board: box(
          { w: 696, h: 172, top: 402 },
          {
            _wood: sprite("tex/war/board", { w: 696, h: 172 }),
            lines: several({ dir: "col", top: 16, gap: -2 }, line),
          },
        ),
        tabs: topTabs(["全部", "进攻", "防守"], { left: 16, right: 16, w: 688, top: 586 }),
        fights: list({ left: 8, right: 8, top: 666, bottom: -30 }, fight),
        empty: emptyList("ring", { left: 16, right: 16, top: 680, bottom: 0 }),
        _sign: sign("战报", { top: -10 }),
        close: closeButton({ right: 16, top: -6 }),
      },
    ),
  },
);
