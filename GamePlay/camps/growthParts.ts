// Numbers that have grown, in chalk.
import { col, label, row, sprite } from "#engine/prefab";
import { several } from "#uikit/pieces";

/**
 * A column of rows that showGrowth fills. It reaches name, from and to directly on the cell,
 * although the last two sit in a nested row, so keep these names.
 */
export const grown = () =>
  several(
    { pic: "tex/ui/host/chalk", dir: "col", w: "fill", gap: 14, pad: 26 },
    col(
      { w: "fill", gap: 2 },
      {
        name: label("", "chalk", { w: "fill", fit: "shrink" }),
        _growth: row(
          { gap: 18 },
          {
            from: label("", "chalkOld"),
            _arrow: sprite("tex/ui/mark/up", { w: 36, h: 36, angle: -90 }),
            to: label("", "chalkValue"),
          },
        ),
      },
    ),
  );
