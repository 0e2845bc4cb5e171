/*
 * Shows the names of the player and of their server, read from UserModel on opening and again at
 * each of its events, through the same refresh.
 */
import { BaseView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type prefab from "./WelcomeView.prefab";

/** The player's shop, open for business. */
export class WelcomeView extends BaseView<typeof prefab> {
  override oninit(): void {
    this.registerListenerInView("UserModel", this, () => this.refresh());
    this.refresh();
  }
  private refresh(): void {
    const user = getModel("UserModel");
    this.ui.title.text = user.getUserName();
    this.ui.server.text = user.getServerName();
  }
}
