import { attr } from "#content/attr";
import type { AttrValue } from "#content/rows";
import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { setPowerNumberShow, written } from "#uikit/numbers";
import { type ItemHolder, type ItemStep, nextStep } from "./itemRules";

export enum ExclusiveState {
  NotOpen,
  /** The hero has no such item. */
  None,
  /** The hero needs more stars. */
  Lock,
  /** It sleeps, and can be woken up, or not yet. */
  CanActive,
  noActive,
  /** It is awake, and can take a level, or not yet. */
  CanUp,
  NoUp,
  Max,
}
/** `makeUp`: only once scraps have been put together. */
export type StateOfItem = [state: ExclusiveState, level: number, makeUp?: true];

export interface AttrRow {
  name: string;
  iconPath: string;
  /** The value itself; of the hero's attack, hit points and defence all that the hero has. */
  curValue: string;
  /** What the item adds to those, in percent. */
  cfgValue?: string;
  special?: true;
}
interface Worth {
  atk: number;
  hp: number;
  def: number;
  sA: readonly AttrValue[];
}

const MOST_ROWS = 4;
const basic = [
  ["atk", attr.atk, "fight"],
  ["hp", attr.hp, "heart"],
  ["def", attr.def, "shield"],
] as const;
const percent = (perMille: number): string => `${written(perMille / 10)}%`;
const special = (attribute: number, value: number): string =>
  tab.attrDes[attribute]?.per ? `${written(Math.round(value * 10) / 100)}%` : written(value);

/** Items that only one hero can have. What is kept of them is in the heroes' records. */
export class ExclusiveModel extends BaseModel {
  /** With another player's hero, its record counts; what can be paid is always one's own. */
  getExclusiveStateByHeroId(heroId: number, hero?: ItemHolder): StateOfItem {
    const row = tab.heroExclusive[heroId];
    if (!SystemUtils.isOpen("exclusive", heroId, hero)) return [ExclusiveState.NotOpen, 0];
    if (!row) return [ExclusiveState.None, 0];
    const holder: ItemHolder = hero ?? getModel("HeroesModel").getDataById(heroId) ?? {};
    const { star = 0, exclusiveWeaponLevel: level = 0, isActiveExclusiveWeapon: awake } = holder;
    if (star < row.ns) return [ExclusiveState.Lock, 0];
    const step = nextStep(heroId, holder);
    if (!step) return [ExclusiveState.Max, level];
    const [can, cannot] = awake
      ? [ExclusiveState.CanUp, ExclusiveState.NoUp]
      : [ExclusiveState.CanActive, ExclusiveState.noActive];
    const missing = this.missing(step);
    if (missing <= 0) return [can, level];
    return this.makesUp(step, missing) ? [can, level, true] : [cannot, level];
  }
  private missing({ cost: [item, count] }: ItemStep): number {
    return count - getModel("ItemModel").getCountByItemId(item);
  }
  private makesUp({ debris }: ItemStep, missing: number): boolean {
    const { num } = tab.compose[debris ?? 0] ?? {};
    return !!num && getModel("ItemModel").getCountByItemId(debris!) >= missing * num;
  }
  /** Something can be done with this hero's item now. */
  red(heroId: number): boolean {
    const [state] = this.getExclusiveStateByHeroId(heroId);
    return state === ExclusiveState.CanActive || state === ExclusiveState.CanUp;
  }

  /** What the item gives now, and what after its next step, line by line. */
  getAttrArr(heroId: number, type = 0): [now: AttrRow[], next: AttrRow[]] {
    const heroes = getModel("HeroesModel");
    const hero = heroes.getDataById(heroId)!;
    const { baseAttr, nextAttr } = heroes.getExclusiveAttr(hero, type);
    const row = tab.heroExclusive[heroId]!;
    const level = row.begin + hero.exclusiveWeaponLevel;
    const now: Worth = hero.isActiveExclusiveWeapon ? tab.heroExclusiveUp[level]! : row;
    const next: Worth | undefined = tab.heroExclusiveUp[level + 1];
    const lines = basic
      .filter(([key]) => now[key])
      .map(([key, attribute, icon]): [AttrRow, AttrRow] => {
        const about = { name: Lang(tab.attrDes[attribute]!.name), iconPath: `tex/ui/icon/${icon}` };
        return [
          { ...about, curValue: setPowerNumberShow(baseAttr[key]), cfgValue: percent(now[key]) },
          { ...about, curValue: setPowerNumberShow(nextAttr[key]), cfgValue: percent(next?.[key] ?? 0) },
        ];
      });
    const specials = now.sA.slice(0, MOST_ROWS - lines.length).map(([attribute, value], i) => {
      const about = { name: Lang(tab.attrDes[attribute]!.name), iconPath: "tex/ui/icon/power", special: true } as const;
      const then = next?.sA[i];
      return [
        { ...about, curValue: special(attribute, value) },
        then && { ...about, curValue: special(attribute, then[1]) },
      ] as const;
    });
    return [[...lines, ...specials].map(([row]) => row), [...lines, ...specials].flatMap(([, row]) => row ?? [])];
  }
}
