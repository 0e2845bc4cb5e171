/*
 * Keeps the list of bonus events and answers which of them pay more at a given place. The run and
 * its status are looked up in `ActivityModel` at each question, so a bonus ends with the clock and
 * needs no new record.
 */
import { tab } from "#content/tab";
import type { BonusEvent } from "#content/tables/activities/actAddition";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { ActAddition } from "#proto/gen/messages";
import { ActivityStatus } from "../ActivityModel";

/** Where more is paid just now. */
export class ActivityAdditionModel extends BaseModel {
  private records: readonly ActAddition[] = [];

  setData(list: readonly ActAddition[]): void {
    this.records = list;
    this.reflashData();
  }
  /** `where`: one of `Pays`. */
  getOpeningACtivity(where: number): BonusEvent[] {
    const activities = getModel("ActivityModel");
    return this.records.flatMap(({ openId }) => {
      // A run that is no longer known gives activity 0; without a table row for it, the event is
      // left out.
      const { actId = 0 } = activities.getOpenByOpenId(openId!) ?? {};
      const row = tab.actAddition[actId];
      const isOn = row?.additionId[0] === where && activities.getActivtyOpen(actId) === ActivityStatus.Open;
      return isOn ? [row] : [];
    });
  }
}
