import { tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseDialog, BgType, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { WarPost } from "#proto/gen/messages";
import { UnionGvgGridStatus } from "../posts";
import type prefab from "./UnionGvgSpyTVDialog.prefab";

/** ms in the dark, until the lamp goes on. */
const DARK = 700;

/** What a spy has found: a stall in the dark, then the lamp. */
export class UnionGvgSpyTVDialog extends BaseDialog<typeof prefab, { gridData: { [grid: number]: WarPost } }> {
  override bgType: number = BgType.Black;
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const model = getModel("UnionGvgModel");
    const enemy = model.getEnterEnemy();
    const [found] = model.gridsToArray({ grids: this.inData.gridData });
    if (!found) return this.close();
    const grid = { ...found, status: UnionGvgGridStatus.spy };
    this.ui.post.show({ grid, who: undefined });
    this.delayCall(
      DARK,
      () =>
        this.lightUp(() =>
          this.ui.post.show({
            grid,
            who: model.fightersById(enemy).get(grid.playerId ?? 0),
            isFound: true,
          }),
        ),
      1,
    );
  }
  private lightUp(show: () => void): void {
    const { light, on } = this.ui;
    show();
    AudioManager.playSound("sound/reward");
    light.visible = on.visible = true;
    light.node.opacity = 0;
    tween(light.node).to(0.3, { opacity: 255 }).start();
    this.node.touch = { end: () => this.close() };
  }
  /** Taps beside it don't count before the lamp is on. */
  override touchedBeside(): void {}
}
