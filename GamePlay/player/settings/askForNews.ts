import { platform } from "#engine/platform";
import { Const } from "#main/Const";
import { wx } from "#main/sdk/wx";

const ASKED = "UPDATE_SUBSCRIBE_MESSAGE";

/** Once on a device: may the messaging app tell when there is something new in the game? */
export function askForNews(): void {
  if (platform.storage.get(ASKED)) return;
  platform.storage.set(ASKED, "1");
  if (Const.PLATFORM_IS_WECHAT) wx().requestSubscribeSystemMessage?.({ msgTypeList: ["SYS_MSG_TYPE_WHATS_NEW"] });
}
