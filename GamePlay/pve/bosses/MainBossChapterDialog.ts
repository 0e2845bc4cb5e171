import { tab } from "#content/tab";
import type { MainBossStage } from "#content/tables/stages/mainBossStage";
import type { CellOf } from "#engine/list/TableView";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import type { MainBossRecord } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationType";
import { gotoFormation } from "#uikit/entries";
import { IconUtils } from "#uikit/IconUtils";
import { setPowerNumberShow } from "#uikit/numbers";
import { fightRival } from "./fightRival";
import type prefab from "./MainBossChapterDialog.prefab";

type Cell = CellOf<View<"MainBossChapterDialog">["ui"]["rivals"]>;

/** Everybody who fights for a boss. */
export class MainBossChapterDialog extends BaseDialog<typeof prefab, { id: number }> {
  private readonly model = getModel("MainBossModel");
  private rivals: MainBossStage[] = [];
  /** Whose best victories are known: the next rival's. */
  private record: { of: number; stage?: MainBossRecord } | undefined;

  override oninit(): void {
    const { ui } = this;
    this.rivals = (Object.values(tab.mainBossStage) as MainBossStage[]).filter(
      ({ chapter }) => chapter === this.inData.id,
    );
    const { name, des, pic, auto } = tab.mainBossChapter[this.inData.id]!;
    ui.title.text = name;
    ui.des.text = des;
    ui.boss.show(`tex/hero/${pic}`);
    ui.tip.visible = !!auto;
    if (auto) {
      const { item, num } = tab.mainBossAuto[auto]!;
      IconUtils.updateItem(ui.tipItem, { itemId: item, count: num, click: 2 });
      ui.tipText.text = I18N("打赢后，罐子里能收它");
    }
    this.keepDrawn(() => this.refresh(), "MainBossModel", "BattleModel");
  }

  private refresh(): void {
    const { ui, model, rivals } = this;
    ui.rivals.show(rivals, (cell, rival) => this.fill(cell, rival), {
      fight: () => this.fight(),
      how: () => ShowDialog("mainBoss", "MainBossTeamDialog", { stage: this.record!.stage!, rival: this.record!.of }),
    });
    const next = rivals.findIndex(({ id }) => id === model.next?.id);
    ui.rivals.scrollTo(Math.max(next - 1, 0));
    if (next >= 0 && model.mayFight) this.meet(model.next!.id);
  }
  /** The player stands before the next one: asks how others have won. */
  private meet(id: number): void {
    this.model.meetNext();
    if (this.record?.of === id) return;
    this.record = { of: id };
    ask("MainBossServer", "GetStage", { id }, ({ stage }) => {
      this.record = { of: id, stage };
      this.refresh();
    });
  }

  private fill(cell: Cell, rival: MainBossStage): void {
    const { model } = this;
    const { id, name, award, wave, level, star, zhanli } = rival;
    const isNext = id === model.next?.id;
    const ready = isNext && model.mayFight;
    const isBeaten = id <= model.last;
    cell.card.pic = `tex/ui/panel/${ready ? "lord" : "card"}`;
    cell.number.text = id % 1000;
    cell.name.text = name;
    cell.rewards.show(award);
    cell.beaten.visible = isBeaten;
    cell.fight.visible = cell.team.visible = ready;
    cell.closed.visible = !isBeaten && !ready;
    const gate = !model.hasPassed(rival);
    cell.lock.visible = gate;
    cell.why.text = gate ? format(I18N("第{0}关"), tab.stage[rival.condition + 1]!.ib) : I18N("排队中");
    if (!ready) return;
    cell.power.text = setPowerNumberShow(zhanli);
    cell.faces.show(wave, ({ face }, itemId, i) =>
      IconUtils.updateCommanderIcon(face, { itemId, level: level[i], star: star[i], otherPlayer: true }),
    );
    cell.record.visible = !!this.record?.stage && this.record.of === id;
  }

  private fight(): void {
    const before = this.model.getCurUnLockChapter();
    const back = () => {
      const now = this.model.getCurUnLockChapter();
      if (now === before) return;
      this.close();
      ShowDialog("mainBoss", "MainBossUnlockDialog", { id: now });
    };
    gotoFormation(FormationType.MainBoss, {}, () => fightRival(back));
  }
}
