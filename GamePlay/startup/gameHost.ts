// What the network session uses of the game around it.
import { touching } from "#engine/input";
import { platform } from "#engine/platform";
import type { BaseServer } from "#main/BaseServer";
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import { Class } from "#main/registry";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import type { NetHost } from "#net/NetHost";
import { globalNetworkDialog } from "#shared/notice";
import { GameConfig } from "./GameConfig";
import { GameLoginManager } from "./login/GameLoginManager";

const facades = new Map<string, BaseServer>();
/** One for all answers of a service; those whose code is still to come are looked for again. */
function facadeOf(name: string): BaseServer | undefined {
  const made = facades.get(name) ?? (Class.has(name) ? (Class.New(name) as BaseServer) : undefined);
  if (made) facades.set(name, made);
  return made;
}

/** What ends each wait for an answer; long ones show a sign of life. */
const waits: (() => void)[] = [];

export const gameHost: NetHost = {
  openSocket: (url) => platform.openSocket(url),
  serverUrl: () => GameConfig.SERVER_URL,
  now: () => platform.now(),
  syncTime: (time) => getModel("UserModel").clock.sync(time),
  lock: (key) => void waits.push(ViewManager.Instance().beginLoading(key)),
  unlock: () => waits.shift()?.(),
  showTip: (text) => ViewManager.Instance().ShowTips(text),
  showNetworkDialog(text) {
    if (GameLoginManager.Instance().refused(text)) return;
    globalNetworkDialog({
      title: I18N("店门关上了"),
      desc: text,
      lab1: I18N("重新进店"),
      btnType: 1,
      callback1: () => DeviceManager.Instance().device.restartGame(),
    });
  },
  guideStep: () => getModel("GuideModel").getCurGuideIndex(),
  asker() {
    const touch = touching();
    return touch ? { touch, screen: ViewManager.Instance().top?.className ?? "" } : undefined;
  },
  createFacade: facadeOf,
  keep: (reply) => getModel("GlobalModel").handGeneralServerData(reply),
  showCodes: Const.DEBUG_DEVELOP,
};
