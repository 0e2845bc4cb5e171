// What players would find wrong with a screen at first sight.
import type { Node } from "#engine/Node";
import { screen } from "#engine/screen";
import { Label } from "#engine/text";

/** Awnings, shadows and the like may reach a little beyond the edge. */
const SLACK = 12;
/** Smaller than this, in units on the screen, nobody reads on a phone. */
const READABLE = 18;

/** Texts that are too small, or that lost their end though they may only shrink. */
export function unreadable(root: Node, found: string[] = [], path = ""): string[] {
  for (const n of root.kids) {
    if (!n.shown) continue;
    const at = `${path}/${n.name}`;
    if (n.comp instanceof Label && n.comp.text.trim()) {
      const { comp: label } = n;
      const scale = Math.hypot(n.toWorld(0, 1).x - n.toWorld(0, 0).x, n.toWorld(0, 1).y - n.toWorld(0, 0).y);
      const size = label.look.size * label.textScale * scale;
      if (label.fit === "shrink" && label.lines.some(({ text }) => text.endsWith("…")) && !label.text.endsWith("…"))
        found.push(`${at} "${label.text}" is cut off`);
      else if (size < READABLE) found.push(`${at} "${label.text}" is ${size.toFixed(1)} high`);
    }
    unreadable(n, found, at);
  }
  return found;
}

/** Whether a text reaches beyond the nearest part of the screen that has a height of its own. What was moved there is meant. */
function spills(n: Node): boolean {
  let card: Node | undefined = n;
  while (card && typeof card.place?.h !== "number") {
    if (card.place?.y) return false;
    card = card.parent;
  }
  if (!card || card.comp?.clips || card.place!.h === 0) return false;
  const middle = card.toLocal(...worldMiddle(n));
  return Math.abs(middle.y - (0.5 - card.anchorY) * card.h) + n.h / 2 > card.h / 2 + SLACK;
}
function worldMiddle(n: Node): [number, number] {
  const { x, y } = n.toWorld((0.5 - n.anchorX) * n.w, (0.5 - n.anchorY) * n.h);
  return [x, y];
}

/** Visible things that the layout puts outside the screen (effects may fly there), and texts larger than what holds them. */
export function misplaced(root: Node, found: string[] = [], path = "", clipped = false): string[] {
  for (const n of root.kids) {
    if (!n.shown) continue;
    const at = `${path}/${n.name}`;
    const text = (n.comp as { text?: unknown } | undefined)?.text;
    const { x, y } = n.toWorld((0.5 - n.anchorX) * n.w, (0.5 - n.anchorY) * n.h);
    const beyond = Math.abs(x) + n.w / 2 > screen.w / 2 + SLACK || Math.abs(y) + n.h / 2 > screen.h / 2 + SLACK;
    if (beyond && !clipped && n.comp && n.place) found.push(`${at} lies outside the screen`);
    else if (typeof text === "string" && text && root.w && n.w > root.w + 1)
      found.push(`${at} "${text}" is wider than what holds it`);
    else if (typeof text === "string" && text && root.h && n.h > root.h + SLACK)
      found.push(`${at} "${text}" is higher than what holds it`);
    else if (typeof text === "string" && text && spills(n)) found.push(`${at} "${text}" reaches out of its card`);
    misplaced(n, found, at, clipped || !!n.comp?.clips);
  }
  return found;
}
