/*
 * Lays out the gallery as a list of room cells, each a name plate over a card with exhibits. The
 * bottom row exists twice in the same place, once with the tickets of an open room and once with
 * the progress of a closed one, so the view has to show one and hide the other.
 */
import { box, label, list, row } from "#engine/prefab";
import { page, price, redDot, textBar } from "#uikit/pieces";
import { exhibits } from "./parts";

/**
 * The plate's picture is only a start: the view replaces it by the room's colour.
 */
const room = box(
  { w: 688, h: 292 },
  {
    _paper: box({ pic: "tex/ui/panel/card", left: 0, right: 0, top: 20, bottom: 0 }, {}),
    _wall: exhibits(178, { top: 52 }),
    plate: box(
      { pic: "tex/treasure/plate5", left: 0, right: 0, top: 0, h: 58 },
      {
        roomName: label("", "shelf5", { left: 24, right: 200, y: 3, align: "left", fit: "shrink" }),
        closed: label("打烊中…", "shelf4", { right: 24, w: 170, y: 3, align: "right", fit: "shrink" }),
      },
    ),
    open: row(
      { left: 22, right: 22, bottom: 10, h: 46, gap: 14 },
      { about: label("", "side", { w: "fill", align: "left", fit: "shrink" }), tickets: price() },
    ),
    waiting: row(
      { left: 22, right: 22, bottom: 10, h: 46, gap: 14 },
      { away: label("", "body", { w: "fill", align: "left", fit: "shrink" }), way: textBar({ w: 220 }) },
    ),
    red: redDot({ top: -10, right: -6 }),
  },
);

export default page("drawCardView", { rooms: list({ w: 716, h: "fill", gap: 14, pad: 14 }, room) }, { title: "展馆" });
