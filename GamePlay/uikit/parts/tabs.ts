// Tabs at every edge.
import type { Picture } from "#content/pictures.gen";
import type { Place } from "#engine/data";
import { box, holder, type Kids, label, piece, row, sprite } from "#engine/prefab";
import { redDot } from "./marks";

type TabsOptions = Place & { names: readonly string[]; look: "top" | "sub"; icons?: readonly Picture[] };
const top = { left: 6, right: 6, top: 0, bottom: 0 };

/** One tab of a row of tabs. */
export const tabParts = (look: "top" | "sub", name: string, icon?: Picture) =>
  box(
    { w: "fill", h: look === "top" ? 56 : icon ? 84 : 76 },
    {
      tile: box({ w: "fill", h: "fill" }, {}),
      icon: sprite(icon ?? "", { w: 48, h: 48, y: name ? 20 : 4, hidden: !icon }),
      name: label(name, "tab", { y: look === "top" ? 0 : icon ? -20 : 4, left: 12, right: 12, fit: "shrink" }),
      red: redDot({ top: -16, right: -6 }),
    },
  );
/** Inside a panel. */
export const topTabs = (names: readonly string[], o: Place = {}) =>
  piece("Tabs", { pic: "tex/ui/tab/track", w: "fill", h: 68, ...o, names, look: "top" } as TabsOptions, {
    track: row(top, {}),
  });
/** Over the bottom bar; with pictures, these stand above the words. */
export const subTabs = (names: readonly string[], o: Place & { icons?: readonly Picture[] } = {}) =>
  piece("Tabs", { w: "fill", h: 92, ...o, names, look: "sub" } as TabsOptions, {
    track: row({ w: "fill", h: "fill", gap: 8 }, {}),
  });

export type SideTab = readonly [name: string, icon: Picture];
export const sideTabParts = ([name, icon]: SideTab) =>
  box(
    { w: 132, h: 124 },
    {
      tile: box({ left: 6, w: 120, h: 112 }, {}),
      icon: sprite(icon, { w: 60, h: 60, x: -4, y: 18 }),
      name: label(name, "sideTab", { w: 108, x: -4, y: -32, fit: "shrink" }),
      red: redDot({ top: -2, right: 4 }),
    },
  );
/** Over the left side of a panel, whose edge is 126 from theirs. */
export const sideTabs = (tabs: readonly SideTab[], o: Place = {}) =>
  piece("SideTabs", { w: 132, dir: "col", align: "start", ...o, tabs } as Place, {});

export const barTabKids = {
  tile: box({ pic: "tex/ui/tab/barOn", left: -2, right: -2, top: -8, bottom: 0, hidden: true }, {}),
  line: sprite("tex/ui/tab/barLine", { right: -2, top: 26 }),
  glow: holder({ top: 52, scale: 0.62 }),
  icon: sprite("", { w: 72, h: 72, top: 16 }),
  name: label("", "barTab", { w: 112, top: 82, fit: "shrink" }),
  lock: sprite("tex/ui/mark/lock", { w: 64, h: 64, top: 22, hidden: true }),
  red: redDot({ top: 4, right: 2 }),
};
/** A tab of the bar at the foot of the main screen. */
export const barTab = (o: Place = {}) => piece("BarTab", { w: "fill", h: "fill", ...o }, barTabKids);
/** The bar itself; its tabs are its kids. */
export const bottomBar = <K extends Kids>(k: K, o: Place = {}) =>
  box({ pic: "tex/ui/tab/bar", w: "fill", h: 166, ...o }, { _tabs: row({ w: "fill", h: "fill" }, k) });
