import { Setting, tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { Lang, LangWithParam } from "#main/text";
import { union } from "../../../later/union";
import { setNumberShow, written } from "../../numbers";
import type prefab from "./Wd2_11.prefab";

/** The setting with the decimals of a share. */
const DECIMALS = 26_032;

/** What a sweep of the guild's boss will bring: it deals the player's best damage again. */
export class Wd2_11 extends BaseDialog<typeof prefab, { callback?: () => void }> {
  override oninit(): void {
    const { damage, rewards, ending, tick, ok, cancel } = this.ui;
    const { id, lost, best } = union.boss();
    const { xt, w, reward, jsjl } = tab.ghboss[id]!;
    const kills = xt * w - lost <= best;
    const share = (100 * best) / (xt * w);
    const shown = Number(share.toFixed(Setting[DECIMALS] ?? 1)) || 0.1;
    damage.text = kills
      ? LangWithParam("GHBOSS_33", [setNumberShow(best)])
      : LangWithParam("GHBOSS_11", [setNumberShow(best), `${written(shown)}%`]);
    rewards.show(kills ? [...reward, ...jsjl] : reward);
    ending.text = Lang(kills ? "GHBOSS_50" : "GHBOSS_49");
    tick.text = Lang("CURRENCY_TEXT_3");
    tick.on = !union.sweep.asks;
    tick.onTap(() => {
      union.sweep.asks = !union.sweep.asks;
      tick.on = !union.sweep.asks;
    });
    ok.onTap(() => {
      this.inData.callback?.();
      this.close();
    });
    cancel.onTap(() => this.close());
  }
}
