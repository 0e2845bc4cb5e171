import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang, LangWithParam } from "#main/text";
import { shareText } from "../../../unionwars/boss/shareText";
import { setNumberShow } from "../../numbers";
import type prefab from "./Wd2_11.prefab";

/** What a sweep of the guild's boss will bring: it deals the player's best damage again. */
export class Wd2_11 extends BaseDialog<typeof prefab, { callback?: () => void }> {
  override oninit(): void {
    const { damage, rewards, ending, tick, ok, cancel } = this.ui;
    const union = getModel("UnionBossModel");
    const id = union.getCurBossId();
    const { reward, jsjl } = tab.ghboss[id]!;
    const hp = union.getStageBossHp(id);
    const best = union.getData().maxHp ?? 0;
    const kills = hp - (union.getEnterData().stage?.hp ?? 0) <= best;
    damage.text = kills
      ? LangWithParam("GHBOSS_33", [setNumberShow(best)])
      : LangWithParam("GHBOSS_11", [setNumberShow(best), shareText(best, hp)]);
    rewards.show(kills ? [...reward, ...jsjl] : reward);
    ending.text = Lang(kills ? "GHBOSS_50" : "GHBOSS_49");
    tick.text = Lang("CURRENCY_TEXT_3");
    tick.on = !union.ShowSweepDialog;
    tick.onTap(() => {
      union.ShowSweepDialog = !union.ShowSweepDialog;
      tick.on = !union.ShowSweepDialog;
    });
    ok.onTap(() => {
      this.inData.callback?.();
      this.close();
    });
    cancel.onTap(() => this.close());
  }
}
