import type { Names } from "#engine/prefab";
import type { skillIconKids } from "../parts/cells";
import { Pressable } from "./Pressable";

export class SkillIcon extends Pressable<Names<typeof skillIconKids>> {
  /** A tap on the tile is one on the icon. */
  override ready(): void {
    this.ui.button.node.touch = undefined;
  }
  show(o: { icon: string; name?: string; level?: number; locked?: boolean }): void {
    this.ui.button.show(o);
    this.ui.name.text = o.name ?? "";
  }
}
