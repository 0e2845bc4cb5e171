import type { Texts } from "#content/texts";

/** What the street tells, and the doors around it. */
export default {
  // Doors behind the tabs
  "更多铺面，正在装修": ["More doors soon", "Bald gibt es mehr"],
  "正在进行：{0}": ["On now: {0}", "Jetzt: {0}"],
} satisfies Texts;
