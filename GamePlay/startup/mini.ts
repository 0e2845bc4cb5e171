// The game inside a messaging app.
import "#engine/platform/miniGlobals";
import { error } from "#engine/log";
import { useHost } from "#engine/pixi/withoutPage";
import { miniPlatform } from "#engine/platform/mini";
import type { MiniHost } from "#engine/platform/miniHost";
import { openAny } from "#main/openAny";
import { startGame } from "./startGame";

declare const wx: MiniHost;

const canvas = wx.createCanvas();
useHost(wx);
startGame(miniPlatform(wx), canvas)
  .then(() => openAny("showcase", "ShowcaseView", undefined, () => {}))
  .catch((e) => error("start", e));
