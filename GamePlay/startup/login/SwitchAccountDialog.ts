import { BaseDialog, ShowTips } from "#main/BaseView";
import { AccountType } from "#main/sdk/account/AccountBase";
import { wordsFor } from "../persist";
import { GameLoginManager } from "./GameLoginManager";
import { lastType } from "./platformAccount";
import type prefab from "./SwitchAccountDialog.prefab";

const LOCK = "switchAccount";

/** In apps: goes on as somebody else. The way in use is no way to change. */
export class SwitchAccountDialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const { google, guest } = this.ui;
    const used = lastType();
    google.visible = used !== AccountType.HwGoogle;
    guest.visible = used !== AccountType.HwGuest;
    google.onTap(() => this.switch(AccountType.HwGoogle));
    guest.onTap(() => this.switch(AccountType.HwGuest));
  }
  private async switch(type: AccountType): Promise<void> {
    this.lock(LOCK);
    try {
      await GameLoginManager.Instance().switchAccount(type);
    } catch (e) {
      ShowTips(wordsFor(e));
    } finally {
      this.unlock(LOCK);
    }
  }
}
