import { tab } from "#content/tab";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang, LangWithParam } from "#main/text";
import type prefab from "./ArenaNewStageDialog.prefab";

/** Seconds in which the badge flies, and until the dialog has gone. */
const [FLIGHT, REST] = [0.3, 0.1];

/** A new league; its badge then flies to where it counts. */
export class ArenaNewStageDialog extends BaseDialog<typeof prefab, { btn2: Node }> {
  override oninit(): void {
    const { ui } = this;
    const { icon, name, rd } = tab.arenaStage[getModel("ArenaModel").getData().stage || 1]!;
    const league = Lang(name);
    ui.badge.pic = `tex/ui/arena/${icon}`;
    ui.league.text = LangWithParam("ARENA_LEAGUE", [league]);
    ui.about.text = LangWithParam("ARENA_NEW_STAGE", [league]);
    ui.prizes.show(rd);
    ui.close.onTap(() => this.flyAway());
    ui.ok.onTap(() => this.flyAway());
  }

  private flyAway(): void {
    const { badge } = this.ui;
    const { btn2 } = this.inData;
    const key = "badge flies";
    if (!this.node.visible) return;
    this.lock(key);
    const flying = new Node();
    const { w, h } = badge.node;
    flying.place = { t: "sprite", w, h };
    new Sprite(flying, { t: "sprite", pic: badge.pic, w, h });
    const here = ({ x, y }: { x: number; y: number }) => this.rootNode.toLocal(x, y);
    const at = here(badge.node.toWorld());
    const to = btn2.isDestroying() ? at : here(btn2.toWorld());
    this.rootNode.add(flying);
    flying.setPositionXY(at.x, at.y);
    this.node.visible = false;
    tween(flying)
      .to(FLIGHT, { x: to.x, y: to.y, scale: 0 }, "quadIn")
      .delay(REST)
      .call(() => this.close())
      .start();
  }
}
