/*
 * Shows guilds in a list that starts with the reply the dialog was opened with. A search replaces
 * the rows and a pull past the end adds more; both go through list(), which keeps what is shown in
 * `guilds`, so that its length can serve as the next index to ask for. If there is nothing to
 * show, a notice offers to load the list again from index 0.
 */
import { ReleaseState } from "#engine/list/ReleaseController";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import type { GuildListEntry, SC_ListGuild } from "#proto/gen/messages";
import { openHall } from "../hall/openHall";
import { showGuild } from "./guildRow";
import { wordFor } from "./looking";
import type prefab from "./UnionSearchDialog.prefab";

/** All guilds, to look at: the strongest first. */
export class UnionSearchDialog extends BaseDialog<typeof prefab, SC_ListGuild> {
  private guilds: GuildListEntry[] = [];

  override oninit(): void {
    const { search, wanted, guilds } = this.ui;
    search.onTap(() => {
      const name = wordFor(wanted.text);
      // For an unfit word wordFor has already told the player why, so no request goes out.
      if (name) ask("GuildServer", "Search", { name, index: 0 }, (found) => this.list(found.guilds));
    });
    guilds.releaseController.on("pullUp", (state) => state === ReleaseState.RELEASE && this.readOn());
    this.list(this.inData.guilds);
  }
  private readOn(): void {
    ask("GuildServer", "List", { index: this.guilds.length, canJoin: false }, ({ guilds }) => {
      // Guilds already held are dropped from the reply: with 1, 2, 3 on screen, a page of 3 and 4
      // adds only 4.
      const known = new Set(this.guilds.map(({ guildId }) => guildId));
      this.list([...this.guilds, ...guilds.filter(({ guildId }) => !known.has(guildId))]);
    });
  }
  private list(guilds: GuildListEntry[]): void {
    // Replies can arrive after the player has closed the dialog, when there is nothing left to
    // draw on.
    if (this._closeFlag) return;
    const { ui } = this;
    this.guilds = guilds;
    const own = getModel("UnionModel").getOwnUnionId();
    const look = ({ guildId }: GuildListEntry) => openHall(guildId);
    ui.guilds.show(
      guilds,
      (cell, guild) => {
        // Must come first: the lines below finish the parts that showGuild leaves alone, and they
        // set both cases, so a cell redrawn for another guild keeps nothing of the old one.
        showGuild(cell, guild);
        const isOwn = guild.guildId === own;
        cell.card.pic = isOwn ? "tex/ui/panel/lord" : "tex/ui/panel/card";
        cell.limit.text = "";
        cell.bolt.visible = cell.least.visible = false;
        cell.go.visible = !isOwn;
        cell.own.visible = isOwn;
        cell.go.color = "second";
        cell.go.text = I18N("看看");
      },
      { look, go: look },
    );
    if (guilds.length) ui.none.visible = false;
    else {
      const all = () => ask("GuildServer", "List", { index: 0, canJoin: false }, (found) => this.list(found.guilds));
      ui.none.show(I18N("没有叫这个名字的商会。"), I18N("都看看"), all);
    }
  }
}
