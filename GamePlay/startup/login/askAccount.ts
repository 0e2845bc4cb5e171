import { platform } from "#engine/platform";
import { Const } from "#main/Const";
import { SdkUtils } from "#main/sdk/SdkUtils";
import { I18N } from "#main/text";
import { asked } from "../address";
import { persist, tell } from "../persist";
import { askConsent } from "./askConsent";
import { GameLoginManager } from "./GameLoginManager";
import type { LoginView } from "./LoginView";
import { openAtDoor } from "./openAtDoor";

/** Shows the door until somebody goes in; ends when their data has arrived. */
export async function askAccount(door: LoginView): Promise<void> {
  const login = GameLoginManager.Instance();
  await persist("servers", () => login.findServer());
  await askConsent();
  let name = asked("acct");
  for (;;) {
    name ??= await new Promise<string>((enter) => showDoor(enter));
    door.showLoading(0.7, I18N("店长来了，快开门…"));
    try {
      return await login.login(name || SdkUtils.getLocalAccountId());
    } catch (e) {
      await tell("login", e);
      name = null;
    }
  }

  function showDoor(enter: (name: string) => void): void {
    const { lastAccount } = login;
    door.showEntry({
      // Apps belong to one player: the device itself is the account.
      name:
        Const.PLATFORM_IS_APP || Const.PLATFORM_IS_WECHAT
          ? undefined
          : lastAccount === SdkUtils.getLocalAccountId()
            ? ""
            : lastAccount,
      known: !!lastAccount,
      // A device that forgets would lose them.
      nameless: platform.storage.set("LOCAL_DOOR", "1"),
      server: login.server!.name,
      enter,
      chooseServer: () => void openAtDoor("ChooseServerDialog").then(() => showDoor(enter)),
      chooseLanguage: () => void openAtDoor("LanguageDialog"),
      thank: () => void openAtDoor("CreditsDialog"),
    });
  }
}
