// The stage on which houses are stars, and its red carpet.
import { box, type Kids, label, mask, prefab, sprite } from "#engine/prefab";
import { closeButton, itemCell, several } from "#uikit/pieces";

/** Where the stage's picture begins above the screen, and where its people stand. */
const [HIGH, PEOPLE] = [200, 388];
/** A screen on the stage; `show` stands on it, everything else comes below, from `UNDER` on. */
export const UNDER = 640;
export const onStage = <S extends Kids, K extends Kids>(show: S, k: K, far: Kids = {}) =>
  prefab(
    "cityBuild",
    { w: "fill", h: "fill" },
    {
      _floor: box({ pic: "tex/city/fans/floor", w: "fill", h: "fill" }, {}),
      _far: mask(
        { w: "fill", h: "fill" },
        {
          _hall: box({ w: "fill", h: "fill", safe: true }, { _stage: sprite("tex/city/fans/hall", { top: -HIGH }) }),
          ...far,
        },
      ),
      _all: box(
        { w: "fill", h: "fill", safe: true },
        {
          _show: box({ w: 720, h: UNDER, top: 0 }, show),
          crowd: sprite("tex/city/fans/crowd", { top: PEOPLE }),
          _rest: box({ w: "fill", top: 0, bottom: 0 }, k),
          close: closeButton({ right: 20, top: 48 }),
        },
      ),
    },
  );

/** Its level in a heart. */
export const heart = (o: object = {}) =>
  box(
    { w: 136, h: 136, ...o },
    {
      _back: sprite("tex/city/ringBack", { scale: 1.7 }),
      ring: sprite("tex/city/ring", { scale: 1.7, fill: "radial" }),
      _heart: sprite("tex/city/fans/badge", { scale: 0.62 }),
      level: label("", "cooldown", { w: 70, y: 2, fit: "shrink" }),
    },
  );

/** A level, tied to the next one. */
export const post = box(
  { w: 175, h: 190 },
  {
    rope: sprite("", { left: 88, top: 26, w: 175, h: 44 }),
    post: sprite("", { left: 56, top: 4 }),
    level: label("", "value", { left: 64, top: 16, w: 48, fit: "shrink" }),
    gifts: several({ top: 80, gap: 4 }, box({ w: 66, h: 66 }, { gift: itemCell({ w: 66, h: 66 }) })),
  },
);
