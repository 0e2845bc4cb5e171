/*
 * Lays out the guild's village: a land with nine houses, six people and a pot, and over it the
 * sign and the entries. The land's children run from back to front, which is why their numbers are
 * out of order. The numbers matter all the same: the view addresses the houses as 1 to 9 and puts
 * the player on who1. Positions are those of the unscaled land; the view scales it as a whole to
 * fit the screen, and has its own copy of WIDE and HIGH, which must match these.
 */
import { box, col, label, particles, prefab, row, scroll, sprite } from "#engine/prefab";
import { sideEntry, unionBadge } from "#uikit/pieces";
import { SIDE, villageHouse, villager } from "./parts";
import { boils, weather } from "./weather";

/** Of the land. */
export const [WIDE, HIGH] = [1124, 1560];

/** Who stands behind the pot comes first. */
const land = box(
  { w: WIDE, h: HIGH, clips: { boils }, play: "boils" },
  {
    // With some sky above, for low screens.
    ground: sprite("", { w: WIDE, h: HIGH + 60, top: -60 }),
    house4: villageHouse(112, 516, 0),
    house7: villageHouse(612, 516, 0),
    house1: villageHouse(360, 504, 0),
    _guard: sprite("tex/union/guard", { left: SIDE + 382, top: 222 }),
    house2: villageHouse(120, 792),
    house3: villageHouse(608, 806),
    who2: villager(),
    who3: villager(),
    who4: villager(),
    _pot: sprite("tex/union/pot", { left: SIDE + 190, top: 798 }),
    steam: sprite("tex/union/steam", { left: SIDE + 310, top: 760 }),
    house6: villageHouse(112, 1046),
    house8: villageHouse(612, 1054),
    who6: villager(),
    who1: villager(),
    who5: villager(),
    house9: villageHouse(112, 1298),
    house5: villageHouse(606, 1304),
    _site: sprite("tex/union/sign", { left: SIDE + 524, top: 1308, w: 62, h: 62 }),
    _cook: sprite("tex/union/cook", { left: SIDE + 246, top: 1150 }),
    falling: particles(weather[4]!, { w: 2, h: 2, top: 0 }),
  },
);

/**
 * The boxes room and land are separate because the view scales land but sets the width of room, to
 * that of the scaled land or of the screen, whichever is greater. The head lies outside map, so it
 * stays where it is while the land scrolls. Both news and chat start hidden, and the view shows
 * them only while there is something to tell.
 */
export default prefab(
  "union",
  { w: "fill", h: "fill" },
  {
    map: scroll({ w: "fill", h: "fill", dir: "row" }, { room: box({ w: WIDE, h: "fill" }, { land }) }),
    _head: box(
      { w: "fill", h: "fill", safe: true },
      {
        sign: box(
          { pic: "tex/ui/panel/sign", left: 40, top: 64, w: 424, h: 116 },
          {
            _texts: col(
              { left: 84, right: 20, top: 8, gap: 0, align: "start" },
              {
                name: label("", "title", { w: "fill", align: "left", fit: "shrink" }),
                _counts: row(
                  { gap: 14 },
                  {
                    level: label("", "chip"),
                    _friends: sprite("tex/ui/icon/friends", { w: 34, h: 34 }),
                    members: label("", "chip"),
                  },
                ),
              },
            ),
            badge: unionBadge(112, { left: -32, top: 0 }),
          },
        ),
        treats: sideEntry({ right: 112, top: 64, w: 136 }),
        guilds: sideEntry({ right: 8, top: 64 }),
        news: row(
          { pic: "tex/ui/panel/strip", top: 300, h: 72, pad: 32, hidden: true },
          { moved: label("", "heading", { fit: "shrink" }) },
        ),
        // Over the main screen's tabs.
        chat: row(
          { pic: "tex/ui/pill/label", left: 16, right: 16, bottom: 130, h: 52, pad: 14, gap: 10, hidden: true },
          {
            _bubble: sprite("tex/ui/icon/chat", { w: 36, h: 36 }),
            line: label("", "light", { w: "fill", align: "left", fit: "cut" }),
          },
        ),
      },
    ),
  },
);
