import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import type { GuildRequest, SC_GetRequests } from "#proto/gen/messages";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { setPowerNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import { lookAt } from "#uikit/players";
import { restAfterTap } from "#uikit/quickTaps";
import { levelRow } from "../donations";
import type prefab from "./UnionRequestDialog.prefab";

/** Changes that come together are looked at once. */
const SOON = 300;

type Asking = Pick<SC_GetRequests, "players" | "guildInfo">;

/** Who would like to join; the strongest first. */
export class UnionRequestDialog extends BaseDialog<typeof prefab, Asking> {
  override oninit(): void {
    const { acceptAll, refuseAll } = this.ui;
    acceptAll.onTap(() => this.answer(true));
    refuseAll.onTap(() => this.answer(false));
    this.draw(this.inData);
    // Another officer may answer, and somebody else may come.
    this.registerListenerInView("UnionModel", this, () => {
      if (getModel("UnionModel").checkHasUnion()) this.delayCall(SOON, this.reload, 1);
      else this.close();
    });
  }
  private readonly reload = (): void =>
    ask("GuildServer", "GetRequests", {}, (asking) => this._closeFlag || this.draw(asking));

  private draw({ players, guildInfo }: Asking): void {
    const { ui } = this;
    const { level, memCount = 0 } = guildInfo ?? {};
    const { numA } = levelRow(level);
    const sorted = [...players].sort((a, b) => (b.power ?? 0) - (a.power ?? 0));
    ui.members.text = `${memCount}/${numA}`;
    ui.free.text = format(I18N("还有{0}把椅子"), Math.max(numA - memCount, 0));
    ui.letters.show(
      sorted,
      (cell, { name = "", power = 0, avatarInfo }) => {
        setHeadPicByAvatarInfo(cell.head, avatarInfo);
        cell.name.text = playerName(name);
        cell.power.text = setPowerNumberShow(power);
      },
      {
        head: ({ id }) => lookAt(id),
        yes: (one) => this.answer(true, one),
        no: (one) => this.answer(false, one),
      },
    );
    ui.door.pic = sorted.length ? "tex/guildHall/door" : "tex/guildHall/doorEmpty";
    ui.acceptAll.visible = ui.refuseAll.visible = ui.skills.visible = sorted.length > 0;
    if (sorted.length) ui.none.visible = false;
    else ui.none.show(I18N("门口没有人。鸽子说，它只是路过。"), I18N("再看看"), this.reload);
    getModel("UnionModel").countRequests(sorted.length);
  }

  private answer(isWelcome: boolean, one?: GuildRequest): void {
    restAfterTap(this);
    const request = { all: !one, targetId: one?.id ?? 0 };
    ask("GuildServer", isWelcome ? "AgreeJoin" : "RefuseJoin", request, () => {
      ShowTips(I18N(isWelcome ? "欢迎入座！" : "已经婉拒了"));
      this.reload();
    });
  }
}
