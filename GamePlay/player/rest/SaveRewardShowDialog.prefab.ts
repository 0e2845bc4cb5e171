/*
 * Lays out the summary after a rest: the student with an excuse and the time slept, then stage and
 * income, each with its value before and after side by side, and the rewards.
 * SaveRewardShowDialog.ts fills the empty labels.
 */
import { col, label, row, sprite } from "#engine/prefab";
import { bubble, dialog, plates } from "#uikit/pieces";

/**
 * A and B keep the two names as literal types. The computed keys alone would widen to any string;
 * the cast restores them, so that the compiler knows ui.stageThen.
 */
const change = <A extends string, B extends string>(text: string, before: A, after: B) =>
  col(
    { w: "fill", gap: 4 },
    {
      _what: label(text, "side", { w: "fill", fit: "shrink" }),
      _line: row({ gap: 16 }, {
        [before]: label("", "heading", { fit: "shrink" }),
        _up: sprite("tex/ui/btn/right", { w: 44, h: 44 }),
        [after]: label("", "gain", { fit: "shrink" }),
      } as { _up: ReturnType<typeof sprite> } & Record<A | B, ReturnType<typeof label>>),
    },
  );

export default dialog(
  "savePower",
  "夜班小结",
  {
    _who: row(
      { w: "fill", h: 150, gap: 40 },
      {
        _face: sprite("tex/ui/heroIcon/student", { w: 128, h: 128 }),
        _says: bubble(
          { w: 420, h: 116 },
          {
            _words: col(
              { left: 24, right: 24, gap: 4 },
              { _excuse: label("我就眯了一小会儿……", "body", { fit: "shrink" }), time: label("", "side") },
            ),
          },
        ),
      },
    ),
    _changes: col(
      { pic: "tex/ui/panel/card", w: "fill", pad: 24, gap: 20 },
      { _stages: change("街上", "stageThen", "stageNow"), _income: change("打工收入", "incomeThen", "incomeNow") },
    ),
  },
  { stall: "track", goods: { rewards: plates(84, 6.4) } },
);
