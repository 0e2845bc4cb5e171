/*
 * Shows one stat with its icon, name and value, and a preview of the next value only when that
 * differs.
 */
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import type { statCardKids } from "../parts";

export interface Stat {
  icon: string;
  name: string;
  value: string;
  /** After the next step; none when it stays. */
  next?: string;
}

export class StatCard extends Piece<Names<typeof statCardKids>> {
  show({ icon, name, value, next = "" }: Stat): void {
    const { ui } = this;
    // From "120" to "120" is no rise, so the arrow and the next value both stay hidden.
    const rises = next !== "" && next !== value;
    ui.icon.pic = icon;
    ui.name.text = name;
    ui.value.text = value;
    ui.up.visible = ui.next.visible = rises;
    ui.next.text = rises ? next : "";
  }
}
