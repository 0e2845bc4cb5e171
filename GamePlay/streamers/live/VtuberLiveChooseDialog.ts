import { tab } from "#content/tab";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { fitList } from "#uikit/fitList";
import { showFace } from "../face";
import { showTags } from "../page/words";
import type { LiveSeat } from "./LiveModel";
import { showWorth } from "./seats";
import type prefab from "./VtuberLiveChooseDialog.prefab";

interface Choice {
  currentVtubers: readonly LiveSeat[];
  updateLiveLayerCallback(lineUp: readonly LiveSeat[]): void;
}
const [LIT, DIM] = [255, 110];

/** Who is on today: whoever brings most stands first, and the topics of the day are lit. */
export class VtuberLiveChooseDialog extends BaseDialog<typeof prefab, Choice> {
  private readonly model = getModel("VtuberModel");
  private readonly seats = this.model.getMaxLiveEffectUnLockCount();
  private chosen: readonly number[] = [];

  override oninit(): void {
    this.chosen = this.inData.currentVtubers.flatMap(({ vtuber }) => vtuber?.id ?? []);
    this.ui.ok.onTap(() => this.confirm());
    fitList(this.ui.people, this.model.getCrrentVtubersCount());
    this.draw();
  }
  private draw(): void {
    const { ui, model, chosen, seats } = this;
    const hot = model.getTodayTags();
    ui.people.show(
      model.getMyVtuberIdList(),
      (cell, id) => {
        const { name, qu, tag } = tab.vtuber[id]!;
        const isOn = chosen.includes(id);
        cell.card.pic = isOn ? "tex/ui/panel/lord" : "tex/ui/panel/card";
        showFace(cell, id);
        cell.name.text = Lang(name);
        cell.name.style = `q${qu as 2 | 3 | 4 | 5}`;
        showTags(cell.tags, id);
        for (const [i, { plate }] of cell.tags.cells.entries()) plate.node.opacity = hot.includes(tag[i]!) ? LIT : DIM;
        showWorth(cell, id);
        cell.chosen.visible = isOn;
      },
      { card: (id) => this.toggle(id) },
    );
    ui.ok.text = `${I18N("确定")} (${chosen.length}/${seats})`;
  }
  private toggle(id: number): void {
    const { chosen, seats } = this;
    if (!chosen.includes(id) && chosen.length >= seats) return ShowTips(format(I18N("现在只有{0}个座位"), seats));
    this.chosen = chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id];
    this.draw();
  }
  private confirm(): void {
    if (!this.chosen.length) return ShowTips(I18N("先选一位主播"));
    this.inData.updateLiveLayerCallback(this.model.getLiveEffectBySingleList(this.chosen));
    this.close();
  }
}
