/*
 * Lays out a dialog that lists what the stars of a suit bring, below a cupboard with its members.
 * Steps and members are repeated cells that the dialog fills from the tables. The title and the
 * picture of `done` are empty here because they depend on the suit and on its star.
 */
import { box, label, row, sprite } from "#engine/prefab";
import { dialog, several } from "#uikit/pieces";
import { wonder } from "../parts";

/**
 * Height of the cupboard: the cells stand on its floor and are 222 high, which leaves 60 above
 * them.
 */
const SHELF = 282;

/**
 * `ground` is a node of its own behind the line, so the next step can get another picture while
 * its texts stay untouched.
 */
export default dialog(
  "treasure",
  "",
  {
    _rule: label("TREASURE_SUIT_STARS", "body", { w: "fill" }),
    steps: several(
      { w: "fill", dir: "col", gap: 10 },
      box(
        { w: "fill" },
        {
          ground: box({ pic: "tex/ui/panel/card", w: "fill", h: "fill" }, {}),
          _line: row(
            { w: "fill", pad: 18, gap: 14 },
            {
              _stars: row(
                { w: 92, gap: 6 },
                { from: label("", "value"), star: sprite("tex/ui/mark/starL1", { w: 44, h: 44 }) },
              ),
              text: label("", "body", { w: "fill", align: "left" }),
              done: sprite("", { w: 40, h: 40 }),
            },
          ),
        },
      ),
    ),
    _highest: label("只算最高的一档", "side", { w: "fill" }),
  },
  {
    stall: "tex/treasure/cupboard",
    h: SHELF,
    goods: {
      members: several(
        { bottom: 0, gap: 0 },
        box(
          { w: 168, h: 222 },
          {
            one: wonder({ left: 8, right: 8, top: 6, h: 158 }),
            _plate: box(
              { pic: "tex/ui/pill/stamp", left: 1, right: 1, bottom: 10, h: 42 },
              { name: label("", "wonderOff", { left: 9, right: 9, y: 2, fit: "shrink" }) },
            ),
          },
        ),
      ),
    },
  },
);
