// The trial version inside a messaging app.
import "#engine/platform/miniGlobals";
import { error } from "#engine/log";
import { useHost } from "#engine/pixi/withoutPage";
import { miniPlatform } from "#engine/platform/mini";
import type { MiniHost } from "#engine/platform/miniHost";
import { startDemo } from "./start";

declare const wx: MiniHost;

// The host is handed over before the canvas is made and the start begins; a start that fails is
// only logged.
useHost(wx);
startDemo(miniPlatform(wx), wx.createCanvas()).catch((e) => error("start", e));
