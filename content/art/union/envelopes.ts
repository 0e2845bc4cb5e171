// Red envelopes with a seal: what is in them.
import { at, box, flat, shape, stroke } from "../characters/shapes";
import { coinShape, currencies } from "../pieces/marks";
import { emoji } from "../symbols";

/**
 * Draws a closed envelope with one of four seals, and a torn one without any; the keys of the
 * seals also make the type and the list of items, so a new seal needs only one entry.
 */
const [RED, GOLD] = ["#F0433A", "#FFD34D"];
const seals = {
  goldEnvelope: () => at(0, 0, 0, coinShape(14)),
  guildEnvelope: () => emoji("coin", 32, 3),
  // Drawn at 0.72 of its own size to leave the flap and the gold line visible.
  medalEnvelope: () => at(0, 0, 0, currencies.medal(), 0.72),
  diamondEnvelope: () => at(0, 0, 0, currencies.diamond(), 0.72),
};
export type Seal = keyof typeof seals;

/** 60 wide and 80 high around 0, 0. */
export const envelope = (seal: Seal): string =>
  shape(box(-28, -38, 56, 76, 7), RED, {
    line: 4.5,
    dark: [4, 4],
    light: [3, 3],
    inside: flat("M-28,-38H28V-12Q0,12 -28,-12Z", "#FF6A5E") + stroke("M-28,-12Q0,12 28,-12", 4, "#B52A22"),
  }) +
  stroke("M-16,26H16", 3.5, GOLD) +
  at(0, 0, 0, seals[seal]());
/** Its flap is up, and it is empty. */
export const torn = (): string =>
  shape("M-28,-20L-14,-46H14L28,-20Z", "#C93A32", { line: 4.5, plain: true }) +
  shape(box(-28, -22, 56, 62, 6), RED, { line: 4.5, dark: [4, 4], light: [3, 3] }) +
  shape("M-28,-20H28Q0,6 -28,-20Z", "#8E241E", { line: 4, plain: true }) +
  stroke("M-16,28H16", 3.5, GOLD);
/**
 * Leans each envelope by 6 and draws it only when its function is called.
 */
export const envelopeItems: Record<string, () => string> = Object.fromEntries(
  (Object.keys(seals) as Seal[]).map((seal) => [seal, () => at(0, 0, -6, envelope(seal))]),
);
