/*
 * Fills the card of a blessing from its table row and from what the player holds, and turns it
 * between front and back. `show` prepares both sides at once, so a turn only has to swap which one
 * is visible. A tap flips `turned`, the sides narrow to nothing, and showSide swaps them at that
 * moment. A blessing without a menu has no plates and its head takes no tap.
 */
import { tab } from "#content/tab";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { Pressable } from "#uikit/pieces/Pressable";
import { type blessCardKids, LOW_VIEW, VIEW } from "../blessings/parts";
import { BlessState } from "../ExplorationModel";

/**
 * Seconds for half a turn; the whole takes 0.24.
 */
const TURN = 0.12;
const FADED = 120;

export interface BlessLook {
  id: number;
  /** It can be taken: its plate is already there, and glows. */
  offered?: boolean;
  /** Its other side is up. */
  turned?: boolean;
  /** What happens at the foot of the card in place of the plates. */
  turns?: (turned: boolean) => void;
}

/** A blessing. On its back stands who else belongs to its menu. */
export class BlessCard extends Pressable<Names<ReturnType<typeof blessCardKids>>> {
  private turned = false;

  set chosen(on: boolean) {
    this.ui.ring.visible = on;
  }
  /** There is less room than usual. */
  set short(on: boolean) {
    const { view, icon, name, does, raise } = this.ui;
    // The height that the view loses. The texts move up by all of it, the icon by half, so that it
    // keeps its middle. Each place is reckoned from the full layout, so setting this twice does no
    // harm.
    const up = on ? VIEW - LOW_VIEW : 0;
    view.node.replace({ h: VIEW - up });
    icon.node.replace({ top: 55 - up / 2 });
    icon.node.scale = on ? 0.75 : 1;
    name.node.replace({ top: 182 - up });
    does.node.replace({ top: 218 - up });
    raise.node.replace({ top: 148 - up });
  }
  show({ id, offered = false, turned = false, turns }: BlessLook): void {
    const { ui } = this;
    const model = getModel("ExplorationModel");
    const { name, suit, des, des1, quality, icon, group = 0 } = tab.rogueBless[id]!;
    const menu = tab.rogueBlessSuit[group];
    const up = model.getIsCanLevelUp(id) === BlessState.Up;
    /** How often the player has it; on offer, how often it will be. */
    const helpings = (model.blessings[id]?.num ?? 0) + Number(offered);
    for (const side of [ui.front, ui.behind]) side.pic = `tex/treats/card${quality}`;
    ui.view.pic = `tex/treats/view${quality}`;
    ui.icon.pic = icon;
    ui.suit.text = Lang(suit);
    ui.name.text = Lang(name);
    ui.name.style = `treat${quality}`;
    // Held once and offered again makes 1 + 1 = 2, which picks `des1`; a first offer makes 0 + 1
    // and keeps `des`.
    ui.does.text = Lang(helpings > 1 ? des1 : des);
    ui.raise.visible = up && offered;
    ui.turn.visible = !!menu;
    ui.plates.visible = !!menu;
    this.turned = turned;
    this.showSide();
    if (!menu) return ui.head.onTap(undefined);
    const turnOver = () => {
      this.turnOver();
      turns?.(this.turned);
    };
    ui.head.onTap(turnOver);
    ui.behind.onTap(turnOver);
    // An offer that only raises a blessing passes 0, so no plate is marked as new.
    this.showMenu(menu.condition, model.membersOf(group), offered && !up ? id : 0);
  }
  private showMenu(members: readonly number[], here: readonly number[], fresh: number): void {
    const { ui } = this;
    // Plates fill from the left in the order of this list, not by member: two held and a fresh one
    // give On, On, New.
    const served = fresh && !here.includes(fresh) ? [...here, fresh] : here;
    ui.plates.show(members, (cell, _, i) => {
      const one = served[i];
      const isNew = !!one && one === fresh;
      cell.plate.pic = `tex/treats/plate${isNew ? "New" : one ? "On" : ""}`;
      cell.dish.visible = !!one;
      if (one) cell.dish.pic = tab.rogueBless[one]!.icon;
      // Cells are used again and the glow repeats without end, so it is stopped here and the
      // opacity it left behind is put back.
      stopTweens(cell.plate.node);
      cell.plate.node.opacity = 255;
      if (isNew)
        tween(cell.plate.node)
          .repeat(Number.POSITIVE_INFINITY, (t) => t.to(1, { opacity: FADED }).to(1, { opacity: 255 }))
          .start();
    });
    ui.heading.text = Lang("ROGUE_TEXT_65");
    ui.again.text = Lang("ROGUE_TEXT_92");
    // Counts without the fresh one: it can say 2/3 while three plates are served.
    ui.count.text = `${here.length}/${members.length}`;
    ui.members.show(members, ({ member }, id) => {
      member.text = Lang(tab.rogueBless[id]!.name);
      member.node.opacity = here.includes(id) ? 255 : FADED;
    });
  }
  private showSide(): void {
    this.ui.front.visible = !this.turned;
    this.ui.behind.visible = this.turned;
  }
  private turnOver(): void {
    this.turned = !this.turned;
    const { node } = this.ui.sides;
    // A second tap in the middle takes over from the present width. showSide reads `turned` only
    // at the narrowest point, so the last tap decides.
    stopTweens(node);
    tween(node)
      .to(TURN, { scaleX: 0 })
      .call(() => this.showSide())
      .to(TURN, { scaleX: 1 })
      .start();
  }
}
