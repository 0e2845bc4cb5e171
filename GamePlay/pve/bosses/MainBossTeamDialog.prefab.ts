import { box, col, label, row } from "#engine/prefab";
import { bubble, dialog, figure, named, several, victory } from "#uikit/pieces";

/** At somebody's feet. */
const namePlate = <N extends string>(name: N) =>
  row({ pic: "tex/ui/pill/night", bottom: 8, h: 42, pad: 18 }, named(name, label("", "light", { fit: "shrink" })));
const standing = { bottom: 54, h: 172 };

export default dialog(
  "mainBoss",
  "他们怎么赢的",
  // One of them can be the best in several ways, a line for each.
  { records: several({ dir: "col", gap: 14 }, victory({})) },
  {
    stall: "tex/ui/host/stage",
    h: 290,
    goods: {
      _boss: box({ left: 6, w: 250, h: "fill" }, { boss: figure(standing), _bossPlate: namePlate("bossName") }),
      guardPlace: box({ right: 6, w: 250, h: "fill" }, { guard: figure(standing), _guardPlate: namePlate("rival") }),
      _talk: col(
        { left: 216, w: 240, top: 66 },
        {
          _says: bubble(
            { w: 236, h: 72, tail: "down", tailAt: 14 },
            { says: label("", "body", { left: 16, right: 16, fit: "shrink" }) },
          ),
        },
      ),
    },
  },
);
