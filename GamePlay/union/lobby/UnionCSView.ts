/*
 * Fills the screen once from the player's guild, then only the slogan changes: random at first,
 * the next one with each tap.
 */
import { BaseView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { nameHere } from "#uikit/playerName";
import { cardOf } from "../settings/recruitCard";
import type prefab from "./UnionCSView.prefab";

const SLOGANS = 6;
const areas: { [area: number]: string } = { 1: "EAST", 2: "WEST", 3: "SOUTH", 4: "NORTH" };

/** The new guild's cart is open. Its first words may go to the whole street; nothing is said unasked. */
export class UnionCSView extends BaseView<typeof prefab> {
  /**
   * Read when the view is made, so the model must hold the new guild by then.
   */
  private readonly guild = getModel("UnionModel").guild;
  private slogan = 1 + Math.floor(SLOGANS * Math.random());

  override oninit(): void {
    const { ui, guild } = this;
    ui.land.pic = `tex/union/land/${guild.area ?? 1}`;
    ui.name.text = nameHere(guild.name ?? "");
    ui.badge.show(guild.avatar, guild.flag);
    ui.other.onTap(() => {
      // Goes round from 1 to 6: 3 becomes 4, and 6 becomes 1 + 0 = 1.
      this.slogan = 1 + (this.slogan % SLOGANS);
      this.draw();
    });
    ui.tell.visible = getModel("ChatModel").isThere();
    ui.tell.onTap(() => {
      // Sends the slogan as it stands on the screen at the moment of the tap.
      getModel("ChatModel").sendUnionRecruitment(cardOf(ui.slogan.text));
      this.close();
    });
    this.draw();
  }
  private draw(): void {
    // A guild without an area counts as area 1, so slogan 3 is looked up as
    // `UNION_AREA_EAST_TEXT_3`.
    this.ui.slogan.text = Lang(`UNION_AREA_${areas[this.guild.area ?? 1]}_TEXT_${this.slogan}`);
  }
}
