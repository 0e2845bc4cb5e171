// The game inside a messaging app.
import "#engine/platform/miniGlobals";
import { error } from "#engine/log";
import { useHost } from "#engine/pixi/withoutPage";
import { miniPlatform } from "#engine/platform/mini";
import type { MiniHost } from "#engine/platform/miniHost";
import { wechat } from "#main/sdk/setup/wechat";
import { Launcher } from "./Launcher";
import { showDoor } from "./Main";
import { prepare } from "./prepare";

/**
 * Tells the type checker about a global that the app supplies; it creates nothing.
 */
declare const wx: MiniHost;

const canvas = wx.createCanvas();
useHost(wx);
// Each step waits for the one before, and a rejection skips the rest and ends in the log.
prepare(miniPlatform(wx), canvas)
  .then(showDoor)
  .then((door) => Launcher(door, async () => wechat))
  .catch((e) => error("start", e));
