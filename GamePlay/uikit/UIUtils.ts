// How texts and pictures are changed at run time. What stands where is told by the prefab's rows and columns.
import { tab } from "#content/tab";
import type { Component } from "#engine/Component";
import type { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import type { Label } from "#engine/text";
import { type ColorName, colorDToL, colorLToD, InitColorTable, singleColor } from "./colors";
import { setNumberShow, setPowerNumberShow } from "./numbers";
import { showWeakGuide } from "./overlays/layerTip";

const fontSizes = {
  F1: 38,
  F2: 32,
  F3: 28,
  F4: 24,
  F45: 22,
  F5: 20,
  F6: 18,
  F7: 14,
  FN1: 48,
  FN2: 40,
  FN3: 36,
  FN4: 32,
  FN45: 28,
  FN5: 24,
  FN6: 22,
  FN7: 18,
};
export type FontSize = keyof typeof fontSizes;

function setSize(label: Label, size: FontSize): void {
  label.setStyle({ ...label.look, size: fontSizes[size] });
}
function eachSprite(node: Node, change: (sprite: Sprite) => void): void {
  if (node.comp instanceof Sprite) change(node.comp);
  for (const kid of node.kids) eachSprite(kid, change);
}
const DARK = 0x7d7d7d;

/** Streamers have five qualities; their names are written in the colours of these. */
const ofStreamers: { [quality: number]: number } = { 1: 4, 2: 5, 3: 6, 4: 6, 5: 7 };

export const UIUtils = {
  singleColor,
  InitColorTable,
  colorLToD,
  colorDToL,
  setNumberShow,
  setPowerNumberShow,

  setUI(label: Label, color?: ColorName, size?: FontSize): void {
    if (color) {
      label.color = singleColor[color];
      label.setDownColor(undefined);
    }
    if (size) setSize(label, size);
  },
  /** The colour of a quality, 0 to 7, on light (1) or dark (2) ground. The highest runs into a second colour. */
  setItemLabColor(label: Label, theme: 1 | 2, quality: number, size?: FontSize): void {
    UIUtils.setUI(label, `${theme === 1 ? "LC" : "DC"}6${quality as 1}`, size);
    if (quality === 7) label.setDownColor(singleColor.DC671);
  },
  quMaptoColor: (quality: number): number | undefined => ofStreamers[quality],
  /** Colours as "#RRGGBB" or by name. */
  setGradientColor(label: Label, top: string, bottom: string, size?: FontSize): void {
    label.color = singleColor[top as ColorName] ?? top;
    label.setDownColor(singleColor[bottom as ColorName] ?? bottom);
    if (size) setSize(label, size);
  },

  /** Dims everything below a node, or shows it as it is. */
  setDark({ node }: Component, dark: boolean, color = DARK): void {
    eachSprite(node, (s) => {
      s.tint = dark ? color : 0xffffff;
    });
  },
  setGray({ node }: Component, gray: boolean): void {
    eachSprite(node, (s) => {
      s.grey = gray;
    });
  },
  /** A union's badge; an id without a row leaves that part as it is. */
  setUnionHead(badge: { head: Sprite; flag: Sprite }, headId: number, flagId?: number): void {
    const head = tab.unionHead[headId];
    const flag = flagId === undefined ? undefined : tab.unionHead[flagId];
    if (head) badge.head.pic = `tex/ui/headIcon/${head.icon}`;
    if (flag) badge.flag.pic = `tex/ui/headIcon/${flag.icon}`;
  },
  showWeakGuide,
  setNodeMaxSize({ node }: Component, width: number): void {
    node.scale = width / node.w;
  },
};
