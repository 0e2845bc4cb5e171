import type { Place } from "#engine/data";
import { I18N, Lang, LangWithParam } from "#main/text";
import { BattleWinDialog } from "../../battle/screens/results/BattleWinDialog";
import { gloat } from "../../battle/screens/results/clips";
import type { ResultData } from "../../battle/screens/results/ResultDialog";
import { S_itemShowType } from "../../shared/ConstUtils";
import { setNumberShow } from "../../uikit/numbers";
import type { Toll } from "./BossToll";
import { shareText } from "./shareText";
import type prefab from "./UBossBattleWinDialog.prefab";
import { withTry } from "./withTry";

const TIRED = 0xa89c94;

export interface BossFight extends ResultData {
  toll: Toll;
  /** It took as much as a single fight may take. */
  capped: boolean;
  again: NonNullable<ResultData["again"]>;
}

/** What a fight took from the guild's boss. Without rewards the fight did not count. */
export class UBossBattleWinDialog extends BattleWinDialog<typeof prefab, BossFight> {
  /** When it did not count, the boss has the middle, and the others lie beside it. */
  protected override figures(): string[] {
    const { rewards, toll } = this.inData;
    const all = super.figures();
    return rewards ? all : [toll.figure, ...all.slice(0, 2)];
  }

  override oninit(): void {
    const { toll, rewards, capped } = this.inData;
    if (!rewards) this.panel.figures.node.replace({ clips: gloat } as Partial<Place>);
    super.oninit();
    const kills = rewards?.some(({ showType }) => showType === S_itemShowType.GuildBossKill);
    this.ui.toll.show(toll);
    if (!rewards) {
      this.panel.title.text = I18N("白打了……");
      this.panel.left.tint = this.panel.right.tint = TIRED;
      this.ui.light.visible = false;
    }
    const did = [setNumberShow(toll.damage), shareText(toll.damage, toll.most)];
    this.ui.told.text = rewards ? LangWithParam(kills ? "GHBOSS_28" : "GHBOSS_27", did) : Lang("GHBOSS_10");
    this.panel.note.text = Lang("GHBOSS_36");
    this.panel.note.visible = !!rewards && !kills && capped;
    this.panel.again.visible = !!rewards && !kills;
    this.panel.again.onTap(() => withTry(() => this.leave(this.inData.again.run)));
  }
}
