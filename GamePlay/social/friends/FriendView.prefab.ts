/*
 * Lays out the friends' screen as two layers of full size, `picnic` and `stand`, above a common
 * foot with the tabs. `stand` and `asking` start hidden, and `FriendView` switches them with the
 * page. The order of the tabs is a contract: `FriendView` finds its pages by index, both in
 * `subTabs` and in `topTabs`. The top and height given to `people` hold only until
 * `FriendView.resize` replaces them.
 */
import { box, col, holder, label, list, prefab, row, sprite } from "#engine/prefab";
import { backButton, button, emptyList, sideEntry, subTabs, topTabs } from "#uikit/pieces";
import { hedge, place } from "./parts";

/** Where the list begins under the basket. */
export const CLOTH = 392;

/**
 * Shares a line with `number`: 104 + 84 = 188, just what the strip of 216 leaves between its
 * margins of 14. Widening one means narrowing the other.
 */
const name = { left: 0, w: 104, align: "left", fit: "shrink" } as const;
const number = { right: 0, w: 84, align: "right", fit: "shrink" } as const;

export default prefab(
  "friend",
  { w: "fill", h: "fill" },
  {
    picnic: box(
      { w: "fill", h: "fill" },
      {
        _cloth: sprite("tex/friends/cloth", { w: "fill", h: "fill", tiled: true }),
        _park: sprite("tex/friends/park", { top: 0, w: 720, h: 372 }),
        people: list({ left: 8, right: 8, top: CLOTH, h: 688, columns: 2, pad: 8, pages: true }, place),
        none: emptyList("park", { left: 16, right: 16, top: CLOTH + 20, bottom: 520 }),
        _basket: sprite("tex/friends/basket", { top: 228 }),
        asking: topTabs(["好友申请", "猜您认识"], { left: 16, right: 16, top: 400, w: 688, hidden: true }),
        _hedge: hedge(),
        bye: sideEntry({ left: 8, top: 112 }),
        blocked: sideEntry({ right: 8, top: 112 }),
        _go: row(
          { left: 16, right: 16, bottom: 163, h: 109, gap: 16 },
          {
            _counts: box(
              { pic: "tex/ui/panel/strip", w: 216, h: 100 },
              {
                _lines: col(
                  { left: 14, right: 14, gap: 2 },
                  {
                    _friends: box(
                      { w: "fill", h: 36 },
                      { knownOf: label("好友", "side", name), known: label("", "sideValue", number) },
                    ),
                    lunches: box(
                      { w: "fill", h: 36 },
                      { eatenOf: label("今日便当", "side", name), eaten: label("", "sideValue", number) },
                    ),
                  },
                ),
              },
            ),
            other: button("", { color: "second", w: "fill" }),
            main: button("", { size: "L", w: "fill" }),
          },
        ),
      },
    ),
    stand: holder({ w: "fill", h: "fill", hidden: true }),
    _foot: row(
      { left: 16, right: 16, bottom: 50, h: 100, gap: 12 },
      { close: backButton(), tabs: subTabs(["好友", "游戏圈", "结识", "招工"]) },
    ),
  },
);
