import type { Label, RichText } from "#engine/text";

/** Room in what a host says. */
const BUBBLE = 546;
const LETTER = 30;

/** Writes a text in lines of about the same length: no last word stands alone. */
export function evenLines(to: Label | RichText, text: string, widest = BUBBLE): void {
  to.text = text;
  const [length] = to.size(Number.POSITIVE_INFINITY);
  const lines = Math.ceil(length / widest);
  to.node.replace({ w: lines > 1 ? Math.min(length / lines + LETTER, widest) : undefined });
}
