import { tab } from "#content/tab";
import type { Touch } from "#engine/input";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { BaseDialog, HintSide, ShowHintView, ShowTips } from "#main/BaseView";
import { I18N, Lang } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { showOnlookers } from "../onlookers";
import { APPRAISAL } from "../rules/ways";
import { putIn, SLOTS, takenOut } from "./slotEdits";
import { type SkillsOf, TeamSkills } from "./TeamSkills";
import type prefab from "./TreasureChangeDialog.prefab";

/** Units from a slot's middle within which something is dropped into it. */
const NEAR = 60;
/** A finger that wanders less than this taps. */
const SLOP = 30;
const DIMMED = 110;
/** Skills side by side, what a line of them takes, what is above and below, and the panel while there are none. */
const [LINE, HIGH, AROUND, NONE] = [4, 172, 490, 760];

/** The same choice by hand: skills are dragged into slots, from slot to slot, and out of them. */
export class TreasureChangeDialog extends BaseDialog<typeof prefab, SkillsOf | undefined> {
  private team = new TeamSkills();
  private flying: Node | undefined;

  override oninit(): void {
    this.team = new TeamSkills(this.inData);
    this.ui.none.onTap(() => SystemUtils.systemJump(APPRAISAL, null, true));
    showOnlookers([this.ui.left, this.ui.right], "awake");
    this.draw();
  }

  private draw(): void {
    const { ui, team } = this;
    ui.places.show(SLOTS, ({ slot: cell, word }, slot) => {
      const held = team.skills[slot]?.id;
      const open = team.isOpen(slot);
      const [tip = "", why] = open ? [] : team.lockOf(slot);
      const cast = held ? team.castOf(held) : 0;
      const level = held ? team.levelOf(held) || undefined : undefined;
      cell.show({ icon: cast ? `tex/ui/iconSkill/${cast}` : "tex/ui/cell/empty", level, locked: !open });
      word.text = cast ? Lang(tab.skillPlayer[cast]!.name) : open ? I18N("未装备") : tip;
      cell.onTap(open ? undefined : () => why && ShowTips(why));
      if (open && held) this.letDrag(cell.node, held, slot);
      else cell.node.touch = undefined;
    });
    const choices = team.choices();
    const lines = Math.ceil(choices.length / LINE);
    ui.panel.node.replace({ h: lines ? Math.min(AROUND + lines * HIGH, 1000) : NONE });
    ui.none.visible = !choices.length;
    if (!choices.length) ui.none.show(Lang("TREASURE_NONE"));
    ui.owned.show(choices, ({ icon }, { id, level, equip, otherEquip, treasureSkillId }) => {
      icon.show({ icon: `tex/ui/iconSkill/${id}`, name: Lang(tab.skillPlayer[id]!.name), level });
      icon.node.opacity = equip || otherEquip ? 170 : 255;
      this.letDrag(icon.node, treasureSkillId);
    });
  }

  /** `slot`: where it is taken from; nothing for one of the list. */
  private letDrag(node: Node, id: number, slot?: number): void {
    const cast = this.team.castOf(id);
    const over = (then?: (t: Touch) => void) => (t: Touch) => {
      node.opacity = 255;
      const dragged = !!this.flying;
      this.flying?.destroy();
      this.flying = undefined;
      if (dragged) then?.(t);
    };
    const explain = () =>
      ShowHintView("common", "BattleSkillDetailHint", node, HintSide.Below, {
        id: cast,
        skillLevel: this.team.levelOf(id) || 1,
      });
    node.tap = slot ? undefined : explain;
    node.touch = {
      start: () => true,
      drag: () => true,
      longPress: () => !this.flying && explain(),
      move: (t) => {
        const far = Math.max(Math.abs(t.x - t.startX), Math.abs(t.y - t.startY));
        if (!this.flying && far > (slot ? 0 : SLOP)) {
          node.opacity = DIMMED;
          this.flying = this.lift(cast);
        }
        const at = this.ui.drag.node.toLocal(t.x, t.y);
        this.flying?.setPositionXY(at.x, at.y);
      },
      end: over((t) => this.drop(t, id, slot)),
      cancel: over(),
    };
  }
  private lift(cast: number): Node {
    const node = this.ui.drag.node.add(new Node("flying"));
    new Sprite(node, { t: "sprite", pic: `tex/ui/iconSkill/${cast}` });
    node.setSize(112, 112);
    return node;
  }
  private drop({ x, y }: Touch, id: number, from?: number): void {
    const { team } = this;
    const target = SLOTS.find((slot, i) => {
      const at = this.ui.places.cells[i]!.slot.node.toWorld();
      return team.isOpen(slot) && Math.abs(at.x - x) < NEAR && Math.abs(at.y - y) < NEAR;
    });
    if (!target && !from) return;
    const edit = target ? putIn(team.skills, target, id, team.otherSkills) : takenOut(team.skills, from!);
    team.keep(edit, Lang(tab.skillPlayer[team.castOf(id)]!.name), () => this.draw());
  }
}
