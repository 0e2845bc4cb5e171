import { BaseDialog } from "#main/BaseView";
import { GameConfig } from "../../startup/GameConfig";
import type prefab from "./OfficialGroupDialog.prefab";

/** The way into the players' group: a picture that changes now and then. */
export class OfficialGroupDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    this.ui.picture.url = `${GameConfig.CDN_URL}groupqr.png?timeStr=${Date.now()}`;
  }
}
