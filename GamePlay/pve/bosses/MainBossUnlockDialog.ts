import { tab } from "#content/tab";
import { playClip } from "#engine/clip";
import { BaseDialog } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { IconUtils } from "#uikit/IconUtils";
import { written } from "#uikit/numbers";
import { bossBonus } from "./bossRules";
import type prefab from "./MainBossUnlockDialog.prefab";

/** A boss and all who fought for them are beaten: from now on they wash up, and chip in. */
export class MainBossUnlockDialog extends BaseDialog<typeof prefab, { id: number }> {
  override oninit(): void {
    const { ui } = this;
    const { name, pic, auto } = tab.mainBossChapter[this.inData.id]!;
    const { rate1, exrt2 } = bossBonus(1);
    ui.who.show(`tex/hero/${pic}`);
    playClip(ui.scene.node, "plop", () => playClip(ui.scene.node, "scrub"));
    ui.says.text = format(I18N("{0}去洗碗了，还天天往钱箱里添钱。"), name);
    ui.gold.text = `+${written(rate1 / 10)}%`;
    ui.medals.text = format(I18N("+{0}/小时"), exrt2);
    ui.tip.visible = !!auto;
    if (auto) {
      const { item, num } = tab.mainBossAuto[auto]!;
      IconUtils.updateItem(ui.item, { itemId: item, count: num, click: 2 });
    }
    ui.ok.onTap(() => this.close());
  }
}
