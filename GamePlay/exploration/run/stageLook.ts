// What a stage looks like as a card, and what its button says.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import type { RogueStage } from "#proto/gen/messages";
import type { Price } from "#shared/itemRules";
import { RogueStageTypeS } from "../runRules";

const { Bonfire, Byroad, Trade, Event, NormalBattle, EliteBattle, BossBattle, Shop } = RogueStageTypeS;

/**
 * What a card needs to be drawn, the same shape for fights and for peaceful stops, so whoever
 * draws it need not ask which it is.
 */
export interface StageLook {
  title: string;
  text: string;
  /** What its window shows, the sign in its corner, and who stands before it. */
  view: string;
  sign: string;
  /**
   * Set for fights and left out for other stops.
   */
  who?: string;
  power: number;
  rewards: readonly Price[];
  /**
   * False for fights and for the shop, true for the other stops.
   */
  mayPass: boolean;
}

/**
 * The last entry names the field of the chapter that holds the rewards. A type without a row here
 * is treated as a peaceful stop.
 */
const fights: { [rType: number]: readonly [view: string, sign: string, award: "award1" | "award2" | "award3"] } = {
  [NormalBattle]: ["tex/run/fight", "tex/run/sign/fight", "award1"],
  [EliteBattle]: ["tex/run/elite", "tex/run/sign/fight", "award2"],
  [BossBattle]: ["tex/run/boss", "tex/run/sign/boss", "award3"],
};
/**
 * Fights are looked up by tbId among the monsters, other stops by levelId among the levels, so the
 * type has to be checked before either table is read.
 */
export function stageLook({ rType, tbId, levelId, ext }: RogueStage): StageLook {
  const fight = fights[rType];
  if (fight) {
    const [view, sign, award] = fight;
    const { name, pic } = tab.rogueMonster[tbId]!;
    // Without a running chapter the card still draws, with no rewards.
    const rewards = getModel("ExplorationModel").chapter?.[award] ?? [];
    const power = ext?.monsterPower ?? 0;
    return { title: Lang(name), text: "", view, sign, who: `tex/hero/${pic}`, power, rewards, mayPass: false };
  }
  const { name, des, pic } = tab.rogueLevel[levelId]!;
  return {
    title: Lang(name),
    text: Lang(des),
    view: `tex/run/${pic}`,
    sign: `tex/run/sign/${pic}`,
    power: 0,
    rewards: [],
    mayPass: rType !== Shop,
  };
}

/** What happens there. */
export const doing = (rType: number): string =>
  ({
    [Bonfire]: I18N("歇会儿"),
    [Byroad]: I18N("走小路"),
    [Trade]: I18N("逛摊位"),
    [Event]: I18N("去看看"),
    [Shop]: I18N("逛店"),
  })[rType] ?? I18N("开打！");
