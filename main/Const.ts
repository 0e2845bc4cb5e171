// Facts about the device and the build.
import { pace } from "#engine/frames";
import { platform } from "#engine/platform";
import { screen } from "#engine/screen";

export const Const = {
  get SCREEN_WIDTH(): number {
    return screen.w;
  },
  get SCREEN_HEIGHT(): number {
    return screen.h;
  },
  get CANVAS_WIDTH(): number {
    return screen.w;
  },
  get CANVAS_HEIGHT(): number {
    return screen.h;
  },
  /** How much a canvas cuts off the layout above and below: it shows all of it. */
  SCREEN_OFFSET_Y: 0,
  get PLATFORM_IS_BROWSER(): boolean {
    return platform.kind === "browser";
  },
  get PLATFORM_IS_WECHAT(): boolean {
    return platform.kind === "wechat";
  },
  get PLATFORM_IS_MINIGAME(): boolean {
    return platform.kind === "wechat";
  },
  get PLATFORM_IS_ANDROID(): boolean {
    return platform.kind === "android";
  },
  get PLATFORM_IS_IOS(): boolean {
    return platform.kind === "ios";
  },
  get PLATFORM_IS_APP(): boolean {
    return platform.kind === "android" || platform.kind === "ios";
  },
  get OS_IS_IOS(): boolean {
    return platform.system.os === "ios";
  },
  get OS_IS_ANDROID(): boolean {
    return platform.system.os === "android";
  },
  get OS_IS_PC(): boolean {
    return !platform.system.mobile;
  },

  /** Pictures a second that are asked for. */
  get FPS(): number {
    return pace.rate;
  },

  /** 1 for everybody, 3 for those who test the game. */
  SERVER_VER_STATE: 1,
  DEBUG_DEVELOP: import.meta.env?.DEV ?? false,

  /** The bitmap font of numbers and short labels. */
  CommonFont: "1common32",
  NoOutline: "0Outline",
  EVENT_SHOW: "custom_event_show",
  EVENT_HIDE: "custom_event_hide",
};
