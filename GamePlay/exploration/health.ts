// Wounds stay from battle to battle: how everybody feels, everywhere in the same colours.
import type { Bar } from "#engine/controls/Bar";
import { I18N } from "#main/text";

const [HURT, BADLY] = [0.5, 0.3];

/** Of health, 0 to 1. */
export const healthPicture = (hp: number, size: "S" | "M" = "S"): string =>
  `tex/ui/bar/${hp < BADLY ? "danger" : hp < HURT ? "main" : "good"}${size}`;
export function showHealth(bar: Bar, hp: number): void {
  bar.fillPic = healthPicture(hp);
  bar.progress = hp;
}
/** Not a hundredth too much, whatever computers make of fractions. */
export const healthPercent = (hp: number): string => `${Math.ceil(100 * hp - 1e-9)}%`;
export const healthText = (hp: number): string => (hp > 0 ? healthPercent(hp) : I18N("累倒了"));
