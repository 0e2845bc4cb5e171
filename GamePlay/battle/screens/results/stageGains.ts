import { GOLD } from "#content/items";
import { ScheduleManager } from "#main/ScheduleManager";
import { ViewManager } from "#main/ViewManager";
import { ConstUtils } from "#shared/ConstUtils";
import { getItemType } from "#shared/itemRows";
import { type RewardEntry, type Rewards, rowsOf, showRewardView } from "#uikit/rewards";

/** ms in which the last coins fly home before a new hero is greeted. */
const BREATH = 800;
/** ms after which the main line goes on, although nobody has greeted the new hero. */
const PATIENCE = 20_000;
const isHero = ({ id }: RewardEntry) => getItemType(id) === ConstUtils.itemType.commander;

/**
 * What a won stage of the main line brought: its gold has flown to the counter already, things float by, and a new hero is
 * greeted before the next stage begins, when the player looks at the street. True when somebody is greeted: one screen is
 * enough between two stages.
 */
export function showStageGains(reply: Rewards, looks: boolean, next: () => void): boolean {
  const rows = rowsOf(reply);
  const hero = looks && rows.find(isHero);
  const goOn = () => {
    if (looks) showRewardView({ rewardData: rows.filter((row) => row !== hero && row.id !== GOLD), type: 2 });
    next();
  };
  if (hero) ScheduleManager.Instance().DelayCall(BREATH, next, () => greet(hero, goOn), 1);
  else goOn();
  return !!hero;
}

/** Not when the player has opened something else meanwhile. */
function greet(hero: RewardEntry, next: () => void): void {
  const { top, views } = ViewManager.Instance();
  if (top !== views[0]) return next();
  const schedule = ScheduleManager.Instance();
  let waits = true;
  const goOn = () => {
    if (!waits) return;
    waits = false;
    schedule.CleanDelayCall(goOn);
    next();
  };
  schedule.DelayCall(PATIENCE, goOn, goOn, 1);
  showRewardView({ rewardData: [hero], greetsOnly: true, callBack: goOn });
}
