// Settings with a few values to choose from, one after the other.
import { box, label, row } from "#engine/prefab";
import { named } from "#uikit/parts/lines";
import { leftButton, rightButton } from "#uikit/pieces";

/** One of several, by arrows: `who`, `whoBack`, `whoOn`. */
export const arrows = <N extends string>(name: N, title: string) =>
  row(
    { w: "fill", h: 88 },
    {
      _title: label(title, "heading", { w: "fill", align: "left", fit: "shrink" }),
      ...named(`${name}Back`, leftButton()),
      _value: box(
        { pic: "tex/ui/panel/inset", w: 212, h: 72 },
        named(name, label("", "value", { left: 10, right: 10, fit: "shrink" })),
      ),
      ...named(`${name}On`, rightButton()),
    },
  );
