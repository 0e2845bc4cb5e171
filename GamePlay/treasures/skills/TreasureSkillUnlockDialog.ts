/*
 * Plays the opening of a slot once: it sets the mood of both onlookers, starts the clip of its
 * prefab, and closes at a tap on the full-size `outside`.
 */
import { playClip } from "#engine/clip";
import { BaseDialog, ShowAnimType } from "#main/BaseView";
import { showOnlookers } from "../onlookers";
import type prefab from "./TreasureSkillUnlockDialog.prefab";

/** One more skill can be taken along: its slot springs open. */
export class TreasureSkillUnlockDialog extends BaseDialog<typeof prefab> {
  override readonly sound = "sound/reward";
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const { scene, left, right } = this.ui;
    showOnlookers([left, right], "wow");
    playClip(scene.node, "spring");
    this.ui.outside.onTap(() => this.close());
  }
}
