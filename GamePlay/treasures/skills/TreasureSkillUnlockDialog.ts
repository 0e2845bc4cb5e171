import { playClip } from "#engine/clip";
import { AudioManager } from "#main/AudioManager";
import { BaseDialog, ShowAnimType } from "#main/BaseView";
import type prefab from "./TreasureSkillUnlockDialog.prefab";

/** One more skill can be taken along: its slot springs open. */
export class TreasureSkillUnlockDialog extends BaseDialog<typeof prefab> {
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    AudioManager.playSound("sound/Common_congrat_getItem");
    playClip(this.ui.scene.node, "spring");
    this.ui.outside.onTap(() => this.close());
  }
}
