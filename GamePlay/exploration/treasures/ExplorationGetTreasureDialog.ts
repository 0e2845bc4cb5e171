/*
 * Shows a lent treasure and the four slots of the team, and puts its skill into the slot that is
 * tapped. What a slot offers comes from slotStates, what the team looks like afterwards from
 * putInto, and what is cast now from the team's current grid. The new grid goes to the server, and
 * success closes the dialog. Declining asks once more and leaves the grid alone.
 */
import { tab } from "#content/tab";
import { BaseDialog, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { SystemUtils } from "#shared/SystemUtils";
import { dialogWd1_1 } from "#uikit/openPopups";
import { lentStar } from "../runRules";
import type prefab from "./ExplorationGetTreasureDialog.prefab";
import { showLent } from "./showLent";
import { putInto, slotStates, TreasureState } from "./slotActions";

const { Switch, Up, Down } = TreasureState;
/**
 * None has no word here; its button is hidden and gets an empty text.
 */
const words = { [Switch]: "更换", [Down]: "卸下", [Up]: "TREASURE_PUT" } as { [state: number]: string };
const SLOTS = [1, 2, 3, 4];

/** A treasure on loan: its skill may take the place of another one in the team. */
export class ExplorationGetTreasureDialog extends BaseDialog<typeof prefab, { id: number }> {
  override showAnimType: number = ShowAnimType.None;
  private readonly model = getModel("ExplorationModel");

  override oninit(): void {
    showLent(this.ui, this.inData.id);
    this.ui.quit.onTap(() => this.askToQuit());
    this.showSlots();
  }
  /**
   * Read from the model at each use, so a save builds on the grid as it is then. With no data yet,
   * the slots count as empty.
   */
  private get grid() {
    return this.model.getData().treasureGrids ?? {};
  }
  /** What is cast from a slot now. */
  private castIn(slot: number): number {
    const { treasureId = 0, temp } = this.grid[slot] ?? {};
    if (!treasureId) return 0;
    // A lent treasure casts by the star it is lent at, counted from 1, so star 3 takes skill[2].
    // One's own casts whatever the player has reached with it, or nothing (0).
    return temp
      ? tab.treasure[treasureId]!.skill![lentStar(treasureId) - 1]!
      : (getModel("TreasureModel").getTreasureSkill(treasureId) ?? 0);
  }
  private showSlots(): void {
    const { treid } = tab.rogueTreasure[this.inData.id]!;
    const states = slotStates(this.grid, treid);
    this.ui.slots.show(SLOTS, (cell, slot) => {
      // The fourth value is the text that stands in place of the skill's name while the slot is
      // closed.
      const [open, , , word = ""] = SystemUtils.checkSystemOpen(`skill${slot}`);
      const cast = this.castIn(slot);
      // A closed slot offers nothing, whatever the grid says. slotStates leaves slots out when
      // one's own copy must give way, and those become None as well.
      const state = open ? (states[slot] ?? TreasureState.None) : TreasureState.None;
      cell.skill.show({ icon: cast ? `tex/ui/iconSkill/${cast}` : "tex/ui/skill/empty", locked: !open });
      cell.name.text = open ? (cast ? Lang(tab.skillPlayer[cast]!.name) : I18N("空着")) : word;
      cell.act.visible = state !== TreasureState.None;
      cell.act.text = I18N(words[state] ?? "");
      cell.act.color = state === Down ? "danger" : "good";
      const put = open && state !== Down ? () => this.save(slot, treid) : undefined;
      cell.act.onTap(put);
      cell.skill.onTap(put);
    });
  }
  private save(slot: number, treasure: number): void {
    // putInto returns a copy, so the model's grid is untouched should the server refuse.
    const treasureGrids = putInto(this.grid, slot, treasure);
    send("FormationServer", "SaveTreasureGrid", { fType: FormationType.Rogue, treasureGrids }, ({ code }) => {
      // On failure the dialog stays open, and another tap can try again.
      if (code === RET.Success) this.close();
    });
  }
  private askToQuit(): void {
    dialogWd1_1({
      title: Lang("ROGUE_TEXT_28"),
      rxdesc: Lang("ROGUE_TEXT_59"),
      lab1: Lang("CURRENCY_TEXT_5"),
      lab2: Lang("CURRENCY_TEXT_4"),
      callback1: () => this.close(),
    });
  }
}
