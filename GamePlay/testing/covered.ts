// Buttons and words that somebody has put a picture over.
import type { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { Label } from "#engine/text";

interface Area {
  left: number;
  right: number;
  low: number;
  high: number;
}
/** So much of something must be hidden, and by a picture that is hardly transparent. */
const [HIDDEN, OPAQUE] = [0.6, 200];
/** Rays, glows and clouds are seen through. */
const THIN = /^tex\/(ui\/fx\/|bosses\/steam)/;

function areaOf(n: Node): Area {
  const corners = [0, 1].flatMap((x) => [0, 1].map((y) => n.toWorld((x - n.anchorX) * n.w, (y - n.anchorY) * n.h)));
  const [xs, ys] = [corners.map(({ x }) => x), corners.map(({ y }) => y)];
  return { left: Math.min(...xs), right: Math.max(...xs), low: Math.min(...ys), high: Math.max(...ys) };
}
const common = (a: Area, b: Area): Area => ({
  left: Math.max(a.left, b.left),
  right: Math.min(a.right, b.right),
  low: Math.max(a.low, b.low),
  high: Math.min(a.high, b.high),
});
const sizeOf = ({ left, right, low, high }: Area): number => Math.max(right - left, 0) * Math.max(high - low, 0);
const isIn = (n: Node, holder: Node): boolean => n.parent === holder || (!!n.parent && isIn(n.parent, holder));
/** A frame, a veil or a portrait belongs to what it fills. */
const fills = (picture: Area, { parent }: Node): boolean =>
  sizeOf(common(picture, areaOf(parent!))) > 0.7 * sizeOf(areaOf(parent!));

export function covered(root: Node): string[] {
  const below: { n: Node; at: string; area: Area }[] = [];
  const found: string[] = [];
  /** In the order in which they are drawn. What lies on a button is part of it. */
  const walk = (parent: Node, path: string, seen: Area, onButton: boolean): void => {
    for (const n of [...parent.kids].sort((a, b) => (a.place?.z ?? 0) - (b.place?.z ?? 0))) {
      if (!n.shown || n.opacity < OPAQUE) continue;
      const { comp } = n;
      const at = `${path}/${n.name}`;
      const whole = areaOf(n);
      const area = common(whole, seen);
      const pic = comp?.constructor === Sprite ? (comp as Sprite).pic : "";
      if (pic && !onButton && !THIN.test(pic) && !fills(whole, n))
        for (const one of below)
          if (!isIn(n, one.n) && sizeOf(common(one.area, area)) > HIDDEN * sizeOf(one.area))
            found.push(`${one.at} lies under ${at}`);
      const counts = n.tap || (comp instanceof Label && comp.text.trim());
      if (counts && sizeOf(area) > 0.5 * sizeOf(whole)) below.push({ n, at, area });
      walk(n, at, comp?.clips ? area : seen, onButton || !!n.tap);
    }
  };
  walk(root, "", areaOf(root), false);
  return found;
}
