import { box, col, label, list, prefab, row, sprite } from "#engine/prefab";
import { button, closeButton, emptyList, playerHead, sign, squareButton } from "#uikit/pieces";

/** An application with its photo. */
const letter = box(
  { w: 672, h: 186 },
  {
    _paper: sprite("tex/guildHall/letter", { top: 0, w: 672, h: 180 }),
    head: playerHead({ left: 38, top: 36, w: 88, h: 88, angle: 3 }),
    _clip: sprite("tex/guildHall/clip", { left: 100, top: -14, w: 48, h: 76 }),
    _who: col(
      { left: 166, top: 22, w: 276, gap: 12, align: "start" },
      {
        name: label("", "heading", { w: 276, align: "left", fit: "shrink" }),
        _power: row({ gap: 6 }, { _bolt: sprite("tex/ui/icon/power", { w: 42, h: 42 }), power: label("", "value") }),
      },
    ),
    no: squareButton("tex/guildHall/cross", { color: "danger", left: 458, top: 38 }),
    yes: squareButton("tex/guildHall/tick", { left: 562, top: 38 }),
  },
);

export default prefab(
  "union",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/guildHall/wall", { w: "fill", h: "fill", tiled: true }),
    _room: col(
      { w: "fill", h: "fill", gap: 14 },
      {
        door: sprite("tex/guildHall/door", { w: 720, h: 664 }),
        _seats: row(
          { pic: "tex/ui/pill/label", h: 56, pad: 24, gap: 12 },
          {
            _friends: sprite("tex/ui/icon/friends", { w: 44, h: 44 }),
            members: label("", "chip"),
            free: label("", "light", { fit: "shrink" }),
          },
        ),
        _list: box(
          { w: 688, h: "fill" },
          { letters: list({ w: "fill", h: "fill", gap: 6, pad: 14 }, letter), none: emptyList("desk") },
        ),
        _foot: row(
          { w: 688, h: 140, gap: 16, align: "start" },
          {
            refuseAll: button("全都不要", { size: "L", color: "danger", w: 330 }),
            acceptAll: button("全都进来", { size: "L", w: 330 }),
          },
        ),
      },
    ),
    skills: sprite("tex/guildHall/skills", { left: 508, top: 326, w: 184, h: 246 }),
    _title: sign("新面孔", { top: 40 }),
    close: closeButton({ right: 18, top: 40 }),
  },
);
