// What a hero can wear: the own clothes first, then every skin.
import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";
import { Setting, tab } from "#content/tab";
import { I18N, Lang } from "#main/text";
import { attributeGain } from "../attributeText";
import type { Stat } from "../pieces/StatCard";

export interface Look {
  /** 0 for the own clothes. */
  skinId: number;
  name: string;
  quality: number;
  /** A row of heroArt. */
  art: number;
  attr: readonly AttrValue[];
}
export const skinLook = (skinId: number): Look => {
  const { name, color, heroArt, attr } = tab.skin[skinId]!;
  return { skinId, name: Lang(name), quality: color, art: heroArt, attr };
};
export const looksOf = (heroId: number): Look[] => [
  {
    skinId: 0,
    name: I18N("平时的打扮"),
    quality: Setting[45002],
    art: tab.heroBase[heroId]!.art,
    attr: Setting[45001],
  },
  ...Object.keys(tab.skin)
    .map(Number)
    .filter((id) => tab.skin[id]!.heroID === heroId)
    .map(skinLook),
];

const icons: { [attribute: number]: string } = {
  [attr.atkPro]: "fight",
  [attr.hpPro]: "heart",
  [attr.guard]: "shield",
};
/** What it gives the whole crew. */
export const gainsOf = (look: Look): Stat[] =>
  look.attr.map(([attribute, value]) => ({
    icon: `tex/ui/icon/${icons[attribute] ?? "power"}`,
    name: Lang(tab.attrDes[attribute]!.name),
    value: attributeGain(attribute, value),
  }));
