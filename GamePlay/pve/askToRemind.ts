import { log } from "#engine/log";
import { platform } from "#engine/platform";
import { MessageSubscribeConfigInfo } from "#main/sdk/records";
import { SdkMsgSubscribeManager } from "#main/sdk/subscribe/SdkMsgSubscribeManager";
import { send } from "#net/ServerManager";

const ASKED = "AFK_SUBSCRIBE_MESSAGE";
/** The reminder of a full till, by the numbers that the server knows. */
const REMINDER = { platform: 1, id: 2 };

/** Asks once a device whether the platform may say that the till is full. */
export function askToRemind(): void {
  const { IdleIncome } = MessageSubscribeConfigInfo;
  if (!IdleIncome.length || platform.storage.get(ASKED) !== null) return;
  platform.storage.set(ASKED, "1");
  SdkMsgSubscribeManager.getInstance()
    .SubscribeMessage(ASKED, IdleIncome)
    .then(
      () => send("PlayerServer", "PlatformSub", REMINDER),
      (e) => log("no reminder of the income", e),
    );
}
