import { Language, LocalizationManager } from "#main/text";

const english: Record<string, string> = {
  尺寸: "Size",
  缩放: "Scale",
  色相: "Hue",
  饱和: "Satur.",
  亮度: "Light",
  透明: "Alpha",
  "色相/饱和度": "Hue, saturation",
  普通: "Plain",
  重置: "Reset",
};

/** Developers' texts are no part of the players' ones, which travel with the game: Chinese, and English for all others. */
export const say = (text: string): string =>
  LocalizationManager.CurrentLanguage === Language.Chinese ? text : (english[text] ?? text);
