import { tab } from "#content/tab";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { IconUtils } from "#uikit/IconUtils";
import { itemName } from "#uikit/itemName";
import { dialogWd1_1 } from "#uikit/openPopups";
import { showRewardView } from "#uikit/rewards";
import { chapterOfTip, tipTime } from "./bossRules";
import type prefab from "./MainBossPieceDialog.prefab";

const MINUTES = 60;

/** What the jar collects. */
export class MainBossPieceDialog extends BaseDialog<typeof prefab> {
  private readonly model = getModel("MainBossModel");

  override oninit(): void {
    this.keepDrawn(() => this.refresh(), "MainBossModel");
  }
  private refresh(): void {
    const { model, ui } = this;
    const beaten = model.getCurUnLockChapter();
    ui.tips.show(
      Object.keys(tab.mainBossAuto).map(Number),
      (cell, id) => {
        const { item, num, time } = tab.mainBossAuto[id]!;
        const chapter = chapterOfTip(id) ?? 0;
        const locked = chapter > beaten;
        const chosen = model.tip.id === id;
        IconUtils.updateItem(cell.item, { itemId: item, count: num, click: 2, darkF: locked });
        cell.card.pic = `tex/ui/panel/${chosen ? "lord" : "card"}`;
        cell.name.text = itemName(item);
        cell.every.text = locked
          ? format(I18N("先打赢{0}"), tab.mainBossChapter[chapter]!.name)
          : format(I18N("每{0}小时一份"), time / MINUTES);
        cell.choose.visible = !chosen && !locked;
        cell.inUse.visible = chosen;
        cell.lock.visible = locked;
      },
      { choose: (id) => this.choose(id) },
    );
  }

  /** What lies in the jar comes along: as the new kind, if that comes more often. */
  private choose(id: number): void {
    const { model } = this;
    const old = model.tip.id;
    const set = () =>
      ask("MainBossServer", "SetAfk", { id }, ({ show }) => {
        this.close();
        if (show.length) showRewardView({ rewardData: show });
        else ShowTips(I18N("罐子换好了"));
      });
    if (!old) return set();
    const paid = tipTime(id) < tipTime(old) ? id : old;
    const { tips } = model.jar(paid);
    const { item, num } = tab.mainBossAuto[paid]!;
    dialogWd1_1({
      title: I18N("换一种小费"),
      rxdesc: tips
        ? format(I18N("罐子里的先归您：{0} ×{1}。"), itemName(item), num * tips)
        : format(I18N("罐子从头攒起，这回攒{0}。"), itemName(tab.mainBossAuto[id]!.item)),
      lab1: I18N("更换"),
      callback1: set,
    });
  }
}
