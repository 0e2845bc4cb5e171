import { box, label, list, prefab, row, sprite } from "#engine/prefab";
import { awning, backButton, bubble, button, emptyList, redDot, sign, textBar } from "#uikit/pieces";
import { doughnut } from "./parts";

const FOOT = 438;
/** Somebody's wish. */
const wish = box(
  { w: 224, h: 322 },
  {
    light: sprite("tex/ui/panel/light", { left: -10, right: -10, top: -10, bottom: 2 }),
    card: sprite("tex/ui/panel/strip", { left: 0, right: 0, top: 0, bottom: 14 }),
    name: label("", "body", { left: 12, right: 12, top: 14, fit: "shrink" }),
    wish: doughnut({ top: 42 }),
    _count: row(
      { pic: "tex/ui/pill/night", right: 14, top: 182, w: 84, h: 42 },
      { count: label("", "onPicture", { fit: "shrink" }) },
    ),
    help: button("帮忙", { color: "good", size: "S", left: 12, w: 200, top: 226 }),
    full: label("今天收够了", "side", { left: 12, right: 12, top: 246, fit: "shrink" }),
    red: redDot({ right: 0, top: 214 }),
  },
);

export default prefab(
  "unionHelp",
  { w: "fill", h: "fill" },
  {
    _wall: sprite("tex/wish/wall", { w: "fill", h: "fill", tiled: true }),
    _bakery: sprite("tex/wish/bakery", { top: 0 }),
    _awning: awning(),
    _title: sign("心愿", { top: 84 }),
    _says: bubble(
      { right: 28, top: 166, w: 184, h: 104, tail: "down", tailAt: 44 },
      { _joke: label("我只吃了洞。", "body", { left: 16, right: 16 }) },
    ),
    _today: row(
      { pic: "tex/ui/pill/night", top: 404, h: 52, pad: 20, gap: 14 },
      { _helped: label("今天帮了", "light"), today: label("", "chip") },
    ),
    wishes: list({ left: 12, right: 12, top: 466, bottom: FOOT - 6, columns: 3, gap: 8, pad: 12 }, wish),
    none: emptyList("park", { left: 16, right: 16, top: 480, bottom: FOOT + 10 }),

    _own: box(
      { pic: "tex/ui/panel/panel", left: 16, right: 16, bottom: 190, h: 236 },
      {
        own: doughnut({ left: 24, top: 22 }),
        add: sprite("tex/ui/btn/plus", { left: 80, top: 78 }),
        _yours: label("您的心愿", "heading", { left: 232, w: 280, top: 22, align: "left", fit: "shrink" }),
        helps: label("", "gain", { right: 26, top: 22 }),
        gauge: textBar({ color: "second", left: 232, w: 426, top: 66 }),
        claim: button("领取", { left: 232, w: 426, top: 40, size: "S" }),
        hint: label("许个愿，大家帮您实现", "side", { left: 232, right: 26, top: 62, align: "left", fit: "shrink" }),
        _dash: sprite("tex/ui/panel/line", { left: 232, right: 26, top: 122, h: 4 }),
        _gift: sprite("tex/ui/icon/gift", { left: 230, top: 146, w: 52, h: 52 }),
        task: label("", "body", { left: 294, right: 26, top: 136, align: "left", fit: "shrink" }),
        progress: textBar({ left: 294, w: 364, top: 176 }),
      },
    ),
    _foot: row(
      { left: 16, right: 16, bottom: 50, h: 109, gap: 14 },
      {
        close: backButton(),
        records: button("帮过我的", { color: "second", w: 286, h: 104, icon: "tex/ui/icon/friends" }),
        tasks: button("任务", { color: "second", w: 286, h: 104, icon: "tex/ui/icon/calendar" }),
      },
    ),
  },
);
