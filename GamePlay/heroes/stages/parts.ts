// What the dialogs about stages share, for heroes and for the lord.
import { box, col, label, list, prefab, row, sprite } from "#engine/prefab";
import {
  bubble,
  chalkGrowth,
  costButton,
  dialog,
  figure,
  heroFace,
  named,
  rewardStrip,
  shine,
  sign,
  skillButton,
  skillIcon,
  stars,
} from "#uikit/pieces";
import { LINE, tableHeight } from "./tableHeight";

/**
 * A rounded plate around one label, with 22 of padding at its sides. The type parameter keeps the
 * name as a literal, so that "from" and "to" become two separate typed labels instead of one part
 * under a plain string. Only the two listed pictures are accepted: night is used for the stage
 * left behind and good for the one reached.
 */
const pill = <N extends string>(name: N, pic: "tex/ui/pill/night" | "tex/ui/pill/good") =>
  box({ pic, h: 48 }, { _pad: row({ pad: 22 }, named(name, label("", "chip"))) });
/** "+6" and where it leads. */
export const step = () =>
  row(
    { gap: 16 },
    {
      _from: pill("from", "tex/ui/pill/night"),
      _arrow: sprite("tex/ui/mark/up", { w: 40, h: 40, angle: -90 }),
      _to: pill("to", "tex/ui/pill/good"),
    },
  );

/**
 * The table of what grows: a name of fixed width, then the value before and the value after, which
 * share the rest of the line. It is a function so that each dialog gets its own parts, and its
 * result is spread into stageDialog and stageDone, which puts the table straight among their
 * parts. Both dialogs are filled by the same showStage, so a name changed here has to change there
 * too. The list lies over the background and keeps taps for itself, which is why the celebration
 * listens on "changes" as well as on "outside".
 */
export const changes = () => ({
  table: box(
    { pic: "tex/ui/panel/inset", w: "fill", h: tableHeight(6) },
    {
      changes: list(
        { left: 24, right: 24, top: 16, bottom: 16 },
        row(
          { w: "fill", h: LINE, gap: 8 },
          {
            what: label("", "side", { w: 170, align: "left", fit: "shrink" }),
            before: label("", "value", { w: "fill", align: "left", fit: "shrink" }),
            _arrow: sprite("tex/ui/mark/up", { w: 28, h: 28, angle: -90 }),
            after: label("", "gain", { w: "fill", align: "right", fit: "shrink" }),
          },
        ),
      ),
    },
  ),
});
/** What a stage brings beside numbers: a skill, items, a new stall for the lord. */
export const gift = () =>
  row(
    { w: "fill", gap: 20 },
    {
      skill: skillIcon({ hidden: true }),
      stall: sprite("", { w: 176, h: 110, hidden: true }),
      gifts: rewardStrip({ size: 92, hidden: true }),
      gift: label("", "body", { w: "fill" }),
    },
  );

/** What has stars shows those before, if it had any, and those of now. */
const starChange = () =>
  row(
    { gap: 16, hidden: true },
    {
      starsBefore: stars(),
      starsGrow: sprite("tex/ui/mark/up", { w: 28, h: 28, angle: -90 }),
      starsNow: stars(),
    },
  );

/** Asks whether to take the next stage. */
export const stageDialog = (title: string) =>
  dialog(
    "heroesView",
    title,
    {
      _who: row({ gap: 28 }, { face: heroFace(), _step: step() }),
      _board: chalkGrowth(),
      ...changes(),
      _gift: gift(),
      action: costButton({ w: 300 }),
    },
    "proud",
  );

/** Celebrates a stage; any tap goes on. */
export const stageDone = (title: string) =>
  prefab(
    "heroesView",
    { w: "fill", h: "fill" },
    {
      outside: box({ w: "fill", h: "fill" }, {}),
      _light: shine({ y: 330 }),
      _all: col(
        { w: "fill", h: "fill" },
        {
          _figure: box(
            { w: 560, h: 460 },
            {
              ground: sprite("", { w: 560, h: 350, bottom: -20, hidden: true }),
              figure: sprite("", { w: 530, h: 512, bottom: -24 }),
            },
          ),
          _sign: sign(title),
          _panel: box(
            { pic: "tex/ui/panel/panel", w: 640 },
            {
              _lines: col(
                { w: "fill", pad: 32, gap: 20 },
                { _step: step(), stars: starChange(), ...changes(), _gift: gift() },
              ),
            },
          ),
          _room: box({ h: 28 }, {}),
          _hint: row({ pic: "tex/ui/pill/night", h: 44, pad: 24 }, { _words: label("点任意处继续", "hint") }),
        },
      ),
    },
  );

/** All stages and what each gives; above them whoever climbs, and what the next one costs. */
export const stageList = (title: string) =>
  dialog(
    "heroesView",
    title,
    {
      _says: bubble(
        { w: "fill", tail: "up", tailAt: 92 },
        { _pad: col({ w: "fill", pad: 18 }, { _words: label("一阶摞一阶，跟汉堡一样！", "body", { w: "fill" }) }) },
      ),
      stages: list(
        { w: "fill", h: 588, gap: 10 },
        box(
          { w: "fill" },
          {
            ground: box({ pic: "tex/ui/panel/card", w: "fill", h: "fill" }, {}),
            _line: row(
              { w: "fill", pad: 16, gap: 14 },
              {
                step: label("", "stageStep", { w: 108, fit: "shrink" }),
                gives: skillButton({ w: 80, h: 80 }),
                stall: sprite("", { w: 128, h: 80 }),
                gifts: rewardStrip({ size: 72 }),
                words: label("", "body", { w: "fill", align: "left" }),
                total: label("", "side"),
                done: sprite("tex/ui/mark/tick", { w: 40, h: 40 }),
              },
            ),
          },
        ),
      ),
    },
    {
      stall: "tex/ui/host/stage",
      goods: {
        climber: figure({ left: 36, bottom: 36, w: 236, h: 172 }),
        _board: box(
          { pic: "tex/ui/host/chalk", right: 30, bottom: 40, w: 360, h: 168 },
          {
            _lines: col(
              { y: 4, gap: 0 },
              {
                nextStep: label("", "chalk", { w: 300, fit: "shrink" }),
                price: row(
                  { gap: 8 },
                  { _medal: sprite("tex/ui/icon/medal", { w: 44, h: 44 }), cost: label("", "chalkValue") },
                ),
                nextLevel: label("", "chalk", { w: 300, fit: "shrink" }),
              },
            ),
          },
        ),
      },
    },
  );
