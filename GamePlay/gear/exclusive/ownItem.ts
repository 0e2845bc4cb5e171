// What screens say about a hero's own item, and where a tap on it leads.
import { tab } from "#content/tab";
import type { StyleName } from "#engine/textStyles";
import { ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang, LangWithParam } from "#main/text";
import { FormationType } from "#shared/FormationType";
import { HeroesUtils } from "#shared/HeroesUtils";
import type { Stat } from "../../heroes/pieces/StatCard";
import { type AttrRow, ExclusiveState, type StateOfItem } from "./ExclusiveModel";
import type { ItemHolder } from "./itemRules";

const { NotOpen, None, Lock, CanActive, noActive } = ExclusiveState;
export const stateOf = (heroId: number): StateOfItem => getModel("ExclusiveModel").getExclusiveStateByHeroId(heroId);
export const sleeps = (state: ExclusiveState): boolean => state <= noActive;

export interface OwnItemLook {
  name: string;
  /** The same with its level, once it is awake. */
  title: string;
  style: StyleName;
  pic: string;
  stars: number;
  quality: number;
}
export function ownItemLook(heroId: number, [state, level]: StateOfItem = stateOf(heroId)): OwnItemLook {
  const { name, p2, begin } = tab.heroExclusive[heroId]!;
  const { star, qu } = tab.heroExclusiveUp[begin + level]!;
  const asleep = sleeps(state);
  return {
    name: I18N(name),
    title: asleep ? I18N(name) : `${I18N(name)} +${level}`,
    style: `q${qu as 1}`,
    pic: picture(p2, asleep),
    stars: star,
    quality: qu,
  };
}
export const picture = (name: string, asleep: boolean): string => `tex/own/${name}${asleep ? "Asleep" : ""}`;

/** What it gives, and what it will; a hero on the team also sees the whole values. */
export function ownItemStats(heroId: number, withNext: boolean): Stat[] {
  const [now, next] = getModel("ExclusiveModel").getAttrArr(heroId);
  const onTeam = getModel("FormationModel").getHeroInFormation(heroId, FormationType.PVE, 0);
  const gives = ({ cfgValue, curValue }: AttrRow) => `+${cfgValue ?? curValue}`;
  return now.map((row, i) => {
    const then = withNext ? next[i] : undefined;
    const whole = onTeam && row.cfgValue ? ` (${row.curValue})` : "";
    // Beside the next value there is no room for it.
    const [name, value] = then ? [row.name + whole, gives(row)] : [row.name, gives(row) + whole];
    return { icon: row.iconPath, name, value, next: then && gives(then) };
  });
}

/** Of another player's hero; none while it sleeps. */
export function othersItem(hero: ItemHolder & { id: number }): OwnItemLook | undefined {
  const state = getModel("ExclusiveModel").getExclusiveStateByHeroId(hero.id, hero);
  return sleeps(state[0]) ? undefined : ownItemLook(hero.id, state);
}

export interface OwnSkill {
  /** "+5", or the word for waking up. */
  when: string;
  text: string;
  learned: boolean;
}
/** All that the item teaches its hero, in order. */
export function ownSkills(heroId: number): OwnSkill[] {
  const { skill, sul, sus } = tab.heroExclusive[heroId]!;
  const [state, level] = stateOf(heroId);
  const text = (id: number) => I18N(tab.skillBase[id]!.text);
  return [
    { when: Lang("EXCLUSIVE_WAKE"), text: text(skill), learned: !sleeps(state) },
    ...sul.map((from, i) => ({ when: `+${from}`, text: text(sus[i]!), learned: !sleeps(state) && level >= from })),
  ];
}

/** Why nothing can be done yet. */
export function whyNot(heroId: number, state: ExclusiveState): string | undefined {
  if (state === None) return Lang("HERO_EXCLUSIVE_3");
  if (state !== Lock) return undefined;
  const needed = HeroesUtils.getHeroesStarDesc({}, tab.heroExclusive[heroId]!.ns);
  return LangWithParam("HERO_EXCLUSIVE_4", [needed]);
}
export function openOwnItem(heroId: number): void {
  const [state] = stateOf(heroId);
  const why = whyNot(heroId, state);
  if (why) ShowTips(why);
  else if (state === NotOpen) return;
  else if (state === CanActive || state === noActive)
    ShowView("exclusive", "ExclusiveUpView", { selectHeroId: heroId });
  else ShowDialog("exclusive", "ExclusiveDetailDialog", { selectHeroId: heroId });
}
