import { BaseDialog, ShowTips } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { ask } from "#shared/notice";
import { fitList } from "#uikit/fitList";
import { setPowerNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import { tell } from "../persist";
import type prefab from "./ChooseServerDialog.prefab";
import { GameLoginManager, lastServer } from "./GameLoginManager";
import { CLOSED, type GameServer, type ServerList } from "./lobby";

/** By its state: what the tag of a street says, and on which colour. */
const states = [
  ["装修中", "label"],
  ["营业中", "green"],
  ["人气旺", "red"],
  ["新开张", "purple"],
] as const;
const HERE = ["在这里", "blue"] as const;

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
    const here = GameLoginManager.Instance()?.server?.id ?? lastServer(roles);
    fitList(this.ui.servers, rows.length);
    this.ui.servers.show(
      rows,
      (cell, row) => {
        const isGroup = typeof row === "string";
        cell.group.visible = isGroup;
        cell.card.visible = !isGroup;
        if (isGroup) {
          cell.area.text = I18N(row);
          return;
        }
        const role = roles.find(({ sid }) => sid === row.id);
        cell.icon.pic = row.state === CLOSED ? "tex/ui/icon/forge" : role ? "tex/ui/icon/shop" : "tex/ui/icon/street";
        cell.name.text = I18N(row.name);
        cell.role.text = role
          ? format(I18N("{0}，战力 {1}"), playerName(role.name), setPowerNumberShow(role.power))
          : I18N("还没有开店");
        const isHere = row.id === here;
        const [word, color] = isHere ? HERE : (states[row.state] ?? states[0]);
        cell.card.pic = `tex/ui/panel/${isHere ? "lord" : "card"}`;
        cell.state.pic = `tex/ui/pill/${color}`;
        cell.word.text = I18N(word);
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
