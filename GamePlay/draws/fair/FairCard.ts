import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { claim } from "#uikit/claim";
import { IconUtils } from "#uikit/IconUtils";
import { globalShowItemDetailHint } from "#uikit/icons/openItem";
import type prefab from "./DrawCardDialog.prefab";
import { isCamp, levelProgress, OPEN_FAIR } from "./fairRules";

type Card = Pick<Ui<typeof prefab>, "badge" | "level" | "gift" | "about" | "better" | "progress">;

/** What hiring brings beside the heroes: the open fair grows, and a camp says thanks. */
export class FairCard {
  private readonly model = getModel("DrawModel");

  constructor(private readonly ui: Card) {}

  show(pool: number): void {
    const { ui } = this;
    const camp = isCamp(pool);
    ui.badge.visible = !camp;
    ui.gift.visible = camp;
    if (camp) this.showGift(pool);
    else this.showLevel();
  }
  private showLevel(): void {
    const { ui, model } = this;
    const { level, top, have, need } = levelProgress(model.getDrawCardNumById(OPEN_FAIR));
    ui.level.text = level;
    ui.better.visible = ui.progress.visible = !top;
    ui.about.text = top ? Lang("CARDDREW_TEXT_20") : format(Lang("CARDDRAW_LEVELUP_TEXT_1"), need - have);
    if (!top) ui.progress.show(have, need);
  }
  private showGift(pool: number): void {
    const { ui, model } = this;
    const [need, item, count] = tab.cardConfig[pool]!.timesRN![0]!;
    const banked = model.getDataById(pool).exgTimes ?? 0;
    const due = banked >= need;
    ui.better.visible = false;
    ui.progress.visible = true;
    ui.progress.show(banked, need);
    ui.about.text = due
      ? Lang("CARDDRAW_HIGHLEVEL_TIMESGIFT")
      : format(Lang("CARDDRAW_HIGHLEVEL_TIMESTIPS"), need - banked);
    const all = Math.max(Math.floor(banked / need), 1) * count;
    ui.gift.show({ ...IconUtils.itemLook({ itemId: item, count: all }), state: due ? "claim" : undefined });
    ui.gift.onTap(() =>
      due
        ? claim("DrawServer", "HeroExg", { id: pool, takenIds: [1] })
        : globalShowItemDetailHint({ itemId: item, count }),
    );
  }
}
