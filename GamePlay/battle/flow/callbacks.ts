import type { SC_Common } from "#proto/gen/messages";
import type { BattleAgent } from "../sim/BattleAgent";
import type { BattleEvent } from "../sim/enums";
import type { BattleResultRecord } from "../sim/types";

/** What a battle tells the screen that owns it: one callback an event. */
export interface BattleCallbacks {
  [BattleEvent.BEGIN]: (begun: { stageID: number }) => void;
  /** Shows only play: they have no result. */
  [BattleEvent.END]: (win: boolean, result?: BattleResultRecord) => void;
  /** Main line: the server has answered the victory. The next stage waits for `next`. */
  [BattleEvent.BEFORE_NEXT_STAGE]: (reply: SC_Common, next: () => void) => void;
  [BattleEvent.NEXT_ROUND]: () => void;
  [BattleEvent.BOSS]: (boss: BattleAgent) => void;
  [BattleEvent.COIN]: (amount: number) => void;
  [BattleEvent.BOX]: (loot: unknown) => void;
  [BattleEvent.ASS]: () => void;
  [BattleEvent.ASSD]: (position: unknown) => void;
  /** The treasure has come; nothing where the stage has none. */
  [BattleEvent.ATM]: (treasure?: BattleAgent) => void;
  [BattleEvent.BIGWAVE]: () => void;
}
