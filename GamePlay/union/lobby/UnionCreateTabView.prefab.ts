/*
 * Lays out the guild tab as two layers of full size. `lobby` is for players without a guild: a
 * picture on top, and below it either the list of guilds or the founding form. `village` is an
 * empty holder that the view fills once the player is a member. The parts for founding start
 * hidden, which matches the first of the two tabs.
 */
import { box, col, edit, holder, label, list, prefab, row, scroll, sprite } from "#engine/prefab";
import { emptyList, squareButton, tickBox, topTabs } from "#uikit/pieces";
import { cartKids, foundingForm, guildRow } from "./parts";

/** The canteen's wall ends there; the main screen's tabs cover so much of the foot. */
const [FLOOR, BAR] = [424, 166];

/**
 * The column begins at 424 - 12 = 412, so it overlaps the picture by 12, and it ends 166 above the
 * bottom. `tables` and `own` fill the same box, so the view must show just one of them. `wait`
 * shares a box with `refresh`, which puts the countdown on the button.
 */
export default prefab(
  "union",
  { w: "fill", h: "fill" },
  {
    lobby: box(
      { w: "fill", h: "fill" },
      {
        _floor: sprite("tex/canteen/floor", { w: "fill", h: "fill", tiled: true }),
        scene: sprite("tex/canteen/table", { top: 0, w: 720, h: FLOOR }),
        cart: box({ w: 720, top: 0, h: FLOOR, hidden: true }, cartKids),
        _room: col(
          { left: 16, right: 16, top: FLOOR - 12, bottom: BAR, gap: 12 },
          {
            tabs: topTabs(["找张桌子", "自己开张"]),
            _parts: box(
              { w: "fill", h: "fill" },
              {
                tables: col(
                  { w: "fill", h: "fill", gap: 12 },
                  {
                    _search: row(
                      { w: "fill", h: 76, gap: 10 },
                      {
                        wanted: edit("商会的名字", { w: "fill", h: 72, max: 40 }),
                        search: squareButton("tex/ui/icon/search", { color: "second", small: true }),
                        suits: tickBox(),
                        _again: box(
                          { w: 72, h: 76 },
                          {
                            refresh: squareButton("tex/ui/icon/reset", { color: "second", small: true }),
                            wait: label("", "cooldown", { hidden: true }),
                          },
                        ),
                      },
                    ),
                    _list: box(
                      { w: "fill", h: "fill" },
                      {
                        guilds: list({ w: "fill", h: "fill", gap: 8 }, guildRow()),
                        none: emptyList("desk"),
                      },
                    ),
                  },
                ),
                own: scroll({ w: "fill", h: "fill", hidden: true }, { form: foundingForm(), _end: holder({ h: 12 }) }),
              },
            ),
          },
        ),
      },
    ),
    village: holder({ w: "fill", h: "fill" }),
  },
);
