import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type prefab from "./ExplorationBlessBagDialog.prefab";

const COLUMNS = 3;
type Line = string | readonly number[];

/** All blessings of this run, menu by menu. */
export class ExplorationBlessBagDialog extends BaseDialog<typeof prefab> {
  /** Cards whose other side is up. */
  private readonly turned = new Set<number>();

  override oninit(): void {
    const { ui } = this;
    const lines: Line[] = [];
    for (const entry of getModel("ExplorationModel").getBlessBySort()) {
      const last = lines.at(-1);
      if (typeof entry === "string") lines.push(entry);
      else if (Array.isArray(last) && last.length < COLUMNS) lines[lines.length - 1] = [...last, entry.id];
      else lines.push([entry.id]);
    }
    if (!lines.length) ui.none.show(I18N("还没有祝福。打赢一场，奶奶就上菜。"), I18N("接着走"), () => this.close());
    ui.lines.show(lines, (cell, line) => {
      const named = typeof line === "string";
      cell.name.visible = named;
      cell.cards.visible = !named;
      if (named) cell.name.text = line;
      else
        cell.cards.show(line as readonly number[], ({ card }, id) =>
          card.show({
            id,
            turned: this.turned.has(id),
            turns: (on) => void (on ? this.turned.add(id) : this.turned.delete(id)),
          }),
        );
    });
  }
}
