import type { TextStyle } from "../textStyles";

/** What a text changes of its style. */
export type Own = Partial<Pick<TextStyle, "fill" | "down" | "size" | "outline">>;

const made = new WeakMap<TextStyle, Map<string, TextStyle>>();

/** A style with changes: one shared record for equal ones, so that drawing keeps one texture style for them all. */
export function look(style: TextStyle, own: Own): TextStyle {
  const { fill, down, size, outline } = own;
  if (!fill && !down && !size && !outline) return style;
  const key = `${fill} ${down} ${size} ${outline?.color} ${outline?.width}`;
  let looks = made.get(style);
  if (!looks) made.set(style, (looks = new Map()));
  let found = looks.get(key);
  if (!found) {
    found = { ...style };
    if (fill) {
      found.fill = fill;
      found.down = down;
    }
    if (down) found.down = down;
    if (size) found.size = size;
    if (outline) found.outline = outline;
    looks.set(key, found);
  }
  return found;
}
