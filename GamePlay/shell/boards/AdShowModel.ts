import { Setting, tab } from "#content/tab";
import type { AdShow } from "#content/tables/shell/adShow";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import { ServerManager } from "#net/ServerManager";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { endOf, inTurn, isDue, type Visitor } from "./adRules";

/** Setting: the most boards for one login; 0 for any number. */
const MOST = 401;
/** Kept on this device: whose turn it was last. */
const LAST = "adShowIndex";

/** Which boards to show this player now. */
export class AdShowModel extends BaseModel {
  getAdShowData(): AdShow[] {
    const visitor = this.visitor();
    const rows = (Object.values(tab.adShow) as AdShow[]).sort((a, b) => b.priority - a.priority);
    const due = rows.filter((row) => isDue(row, visitor));
    const turn = inTurn(due, Setting[MOST], getLoaclDataWithUId(LAST));
    setLoaclDataWithUId(LAST, turn.last);
    return turn.rows;
  }
  /** Seconds until it is over. */
  timeLeft(row: AdShow): number {
    const visitor = this.visitor();
    return endOf(row, visitor) - visitor.now;
  }

  /** A day that has passed is never asked for again: one key keeps the count of the last one. */
  private keyOf = ({ id }: AdShow): string => `adShowDay_${id}_`;
  private shown(row: AdShow): number {
    const [day, times] = getLoaclDataWithUId(this.keyOf(row)) ?? [];
    return day === getModel("UserModel").serverOpenDay ? times : 0;
  }
  /** The player has seen it. */
  count(row: AdShow): void {
    setLoaclDataWithUId(this.keyOf(row), [getModel("UserModel").serverOpenDay, this.shown(row) + 1]);
  }

  private visitor(): Visitor {
    const user = getModel("UserModel");
    const [now, made] = [user.getServerTime(), user.getUserCreateTime()];
    return {
      now,
      stage: getModel("BattleModel").getStageId(),
      vip: user.getViplevel(),
      server: ServerManager.Instance().getServerId(),
      serverDay: user.serverOpenDay,
      opened: DateTool.DayZeroTime(user.serverOpenTime()),
      made: DateTool.DayZeroTime(made),
      accountDay: Math.floor((now - made) / DateTool.DAY_SECS) + 1,
      isOpen: (id) => SystemUtils.isOpen(id),
      shown: (row) => this.shown(row),
      readTime: (text) => DateTool.getTimeByStrForServer(text) / 1000,
    };
  }
}
