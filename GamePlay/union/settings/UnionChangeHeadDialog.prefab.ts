/*
 * Lays out the badge dialog: a large preview, two tabs, and a grid of four columns for caps or
 * dishes.
 */
import { box, list, sprite } from "#engine/prefab";
import { button, dialog, topTabs, unionBadge } from "#uikit/pieces";

/**
 * Ring and tick start hidden; the dialog turns them on for the chosen and the worn parts.
 */
const part = box(
  { w: 138, h: 138 },
  {
    ring: box({ pic: "tex/ui/cell/chosen", w: 132, h: 132, hidden: true }, {}),
    cell: box({ pic: "tex/ui/panel/inset", w: 120, h: 120 }, { icon: sprite("", { w: 100, h: 104 }) }),
    worn: sprite("tex/ui/mark/tick", { right: 6, top: 4, w: 44, h: 44, hidden: true }),
  },
);

export default dialog(
  "union",
  "瓶盖徽章",
  {
    _now: box({ w: "fill", h: 168 }, { badge: unionBadge(160) }),
    tabs: topTabs(["瓶盖", "图案"]),
    parts: list({ w: "fill", h: 430, columns: 4, gap: 6 }, part),
    ok: button("就这个", { w: 300 }),
  },
  "proud",
);
