import { tab } from "#content/tab";
import type { Touch } from "#engine/input";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { BaseDialog } from "#main/BaseView";
import { I18N, Lang } from "#main/text";
import { findTreasures } from "../findTreasures";
import { showChoice } from "./showChoice";
import { explainSkill, showSlots } from "./showSlots";
import { putIn, SLOTS, takenOut } from "./slotEdits";
import { type SkillsOf, TeamSkills } from "./TeamSkills";
import type prefab from "./TreasureChangeDialog.prefab";

/** Units from a slot's middle within which something is dropped into it. */
const NEAR = 60;
/** A finger that wanders less than this taps. */
const SLOP = 30;
const DIMMED = 110;
/** What a card takes, and the room for them: at most three, or the magician when none is free. */
const [CARD, MOST, NONE] = [221, 664, 320];

/** The same choice by hand: skills are dragged into slots, from slot to slot, and out of them. */
export class TreasureChangeDialog extends BaseDialog<typeof prefab, SkillsOf | undefined> {
  private team = new TeamSkills();
  private flying: Node | undefined;

  override oninit(): void {
    this.team = new TeamSkills(this.inData);
    this.draw();
  }

  private draw(): void {
    const { ui, team } = this;
    showSlots(ui.slots, team);
    for (const [i, { skill }] of ui.slots.cells.entries()) {
      const slot = SLOTS[i]!;
      const held = team.isOpen(slot) ? team.skills[slot]?.id : undefined;
      if (held) this.letDrag(skill.node, held, slot);
      else skill.node.touch = undefined;
    }
    const all = team.choices();
    const free = all.filter(({ equip }) => !equip);
    ui.room.node.replace({ h: free.length ? Math.min(free.length * CARD + 12, MOST) : NONE });
    ui.none.visible = !free.length;
    if (!free.length)
      ui.none.show(Lang(all.length ? "TREASURE_ALLIN" : "TREASURE_NONESKILL"), I18N("前往鉴宝"), findTreasures);
    ui.free.show(free, (cell, choice) => {
      showChoice(cell, choice);
      cell.tile.onTap(() => explainSkill(cell.tile.node, choice.id, choice.level));
      this.letDrag(cell.tile.node, choice.treasureSkillId);
    });
  }

  /** `slot`: where it is taken from; nothing for one of the list. */
  private letDrag(node: Node, id: number, slot?: number): void {
    const over = (then?: (t: Touch) => void) => (t: Touch) => {
      node.opacity = 255;
      const dragged = !!this.flying;
      this.flying?.destroy();
      this.flying = undefined;
      if (dragged) then?.(t);
    };
    node.touch = {
      start: () => true,
      drag: () => true,
      longPress: () => !this.flying && node.tap?.(),
      move: (t) => {
        const far = Math.max(Math.abs(t.x - t.startX), Math.abs(t.y - t.startY));
        if (!this.flying && far > (slot ? 0 : SLOP)) {
          node.opacity = DIMMED;
          this.flying = this.lift(this.team.castOf(id));
        }
        const at = this.node!.toLocal(t.x, t.y);
        this.flying?.setPositionXY(at.x, at.y);
      },
      end: over((t) => this.drop(t, id, slot)),
      cancel: over(),
    };
  }
  private lift(cast: number): Node {
    const node = this.node!.add(new Node("flying"));
    new Sprite(node, { t: "sprite", pic: `tex/ui/iconSkill/${cast}` });
    node.setSize(120, 120);
    return node;
  }
  private drop({ x, y }: Touch, id: number, from?: number): void {
    const { team } = this;
    const target = SLOTS.find((slot, i) => {
      const at = this.ui.slots.cells[i]!.skill.node.toWorld();
      return team.isOpen(slot) && Math.abs(at.x - x) < NEAR && Math.abs(at.y - y) < NEAR;
    });
    if (!target && !from) return;
    const edit = target ? putIn(team.skills, target, id, team.otherSkills) : takenOut(team.skills, from!);
    team.keep(edit, Lang(tab.skillPlayer[team.castOf(id)]!.name), () => this.draw());
  }
}
