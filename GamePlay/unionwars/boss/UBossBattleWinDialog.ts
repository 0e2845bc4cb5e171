import { ShowDialog, ShowTips } from "#main/BaseView";
import { I18N, Lang, LangWithParam } from "#main/text";
import { BattleWinDialog } from "../../battle/screens/results/BattleWinDialog";
import type { ResultData } from "../../battle/screens/results/ResultDialog";
import { S_itemShowType } from "../../uikit/ConstUtils";
import { setNumberShow } from "../../uikit/numbers";
import { counterOf } from "../../uikit/popups/questions/counterRules";
import type { Toll } from "./BossToll";
import { shareText } from "./shareText";
import type prefab from "./UBossBattleWinDialog.prefab";

/** Its row of reflashBuy, and the talent that gives more tries. */
const [TRIES, TALENT] = [7, 33];

export interface BossFight extends ResultData {
  toll: Toll;
  /** It took as much as a single fight may take. */
  capped: boolean;
  again: NonNullable<ResultData["again"]>;
}

/** What a fight took from the guild's boss. Without rewards the fight did not count. */
export class UBossBattleWinDialog extends BattleWinDialog<typeof prefab, BossFight> {
  override oninit(): void {
    super.oninit();
    const { toll, rewards, capped } = this.inData;
    const kills = rewards?.some(({ showType }) => showType === S_itemShowType.GuildBossKill);
    this.ui.toll.show(toll);
    if (!rewards) {
      this.panel.title.text = I18N("差一点点……");
      this.ui.light.visible = false;
    }
    const did = [setNumberShow(toll.damage), shareText(toll.damage, toll.most)];
    this.ui.told.text = rewards ? LangWithParam(kills ? "GHBOSS_28" : "GHBOSS_27", did) : Lang("GHBOSS_10");
    this.panel.note.text = Lang("GHBOSS_36");
    this.panel.note.visible = !!rewards && !kills && capped;
    this.panel.again.visible = !!rewards && !kills;
    this.panel.again.onTap(() => this.fightAgain());
  }

  private fightAgain(): void {
    const next = () => this.leave(this.inData.again.run);
    const { uses, purchases } = counterOf(TRIES, TALENT);
    if (uses > 0) next();
    else if (purchases.left <= 0) ShowTips(Lang("GHBOSS_29"));
    else ShowDialog("globalPrefab", "Wd1_21", { refreshId: TRIES, buyCallback: next });
  }
}
