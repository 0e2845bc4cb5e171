import type { Names } from "#engine/prefab";
import type { skillIconKids } from "../parts/cells";
import { Pressable } from "./Pressable";

export class SkillIcon extends Pressable<Names<typeof skillIconKids>> {
  /** A tap on the tile is one on the icon. */
  override ready(): void {
    this.ui.button.node.touch = undefined;
  }
  show(o: {
    icon: string;
    name?: string;
    level?: number;
    levelColor?: string;
    locked?: boolean;
    /** It has become another skill: a ring, and a word about it. */
    awake?: boolean;
    notShowAwakeLab?: boolean;
  }): void {
    this.ui.button.show({ ...o, ready: o.awake });
    this.ui.awake.visible = !!o.awake && !o.notShowAwakeLab;
    this.ui.name.text = o.name ?? "";
  }
}
