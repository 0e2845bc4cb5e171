import { BaseDialog, ShowTips } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { ask } from "#shared/notice";
import { fitList } from "#uikit/fitList";
import { setPowerNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import { tell } from "../persist";
import type prefab from "./ChooseServerDialog.prefab";
import { GameLoginManager } from "./GameLoginManager";
import { CLOSED, type GameServer, type ServerList } from "./lobby";

const states = ["装修中", "营业中", "人气旺", "新开张"];

/** All streets with the player's own shops in them. Choosing another one moves there. */
export class ChooseServerDialog extends BaseDialog<typeof prefab, ServerList | undefined> {
  override oninit(): void {
    if (this.inData) this.show(this.inData);
    else void this.find();
  }
  private async find(): Promise<void> {
    this.lock("servers");
    try {
      this.show(await GameLoginManager.Instance().servers());
    } catch (e) {
      if (await tell("servers", e, true)) void this.find();
      else this.close();
    }
    this.unlock("servers");
  }

  private show({ groups, roles }: ServerList): void {
    const rows = groups.flatMap(({ name, servers }): (string | GameServer)[] => [name, ...servers]);
    fitList(this.ui.servers, rows.length);
    this.ui.servers.show(
      rows,
      (cell, row) => {
        const isGroup = typeof row === "string";
        cell.group.visible = isGroup;
        cell.card.visible = !isGroup;
        if (isGroup) {
          cell.group.text = I18N(row);
          return;
        }
        const role = roles.find(({ sid }) => sid === row.id);
        cell.name.text = I18N(row.name);
        cell.role.text = role
          ? format(I18N("{0}，战力 {1}"), playerName(role.name), setPowerNumberShow(role.power))
          : I18N("还没有开店");
        const isHere = row.id === GameLoginManager.Instance()?.server?.id;
        cell.state.text = isHere ? I18N("在这里") : I18N(states[row.state] ?? "");
      },
      { card: (row) => typeof row !== "string" && void this.choose(row) },
    );
  }

  private async choose(server: GameServer): Promise<void> {
    const login = GameLoginManager.Instance();
    if (server.state === CLOSED) return ShowTips(I18N("这条街正在装修，换一条吧"));
    if (server.id === login.server?.id) return this.close();
    if (!login.isIn) login.server = server;
    else {
      const desc = `${I18N("去这条街看看？")}\n${I18N(server.name)}`;
      if (!(await ask({ title: I18N("换一条街"), desc, lab1: I18N("出发"), lab2: I18N("留下") }))) return;
      void login.switchServer(server.id, server.name);
    }
    this.close();
  }
}
