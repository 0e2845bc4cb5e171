import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang, LangWithParam } from "#main/text";
import { enter } from "#net/ask";
import { FormationType } from "#shared/FormationType";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { setPowerNumberShow } from "#uikit/numbers";
import { nameHere, playerName } from "#uikit/playerName";
import { lookAt } from "#uikit/players";
import type { StreetCard } from "./ServerGroupView";
import type prefab from "./ServerInfoDialog.prefab";
import { streetName } from "./streetName";

/** A street: its best player, and its best guild. */
export class ServerInfoDialog extends BaseDialog<typeof prefab, { serverData: StreetCard }> {
  override oninit(): void {
    const { ui } = this;
    const street = this.inData.serverData;
    ui.title.text = streetName(street.name ?? "");
    ui.bestTitle.text = Lang("cross_tips_10");
    ui.player.text = street.player_name ? playerName(street.player_name) : I18N("还没人露面");
    ui.guild.text = nameHere(street.player_guild ?? "") || Lang("cross_tips_1");
    ui.power.text = setPowerNumberShow(street.player_power ?? 0);
    setHeadPicByAvatarInfo(ui.head, { avatar: street.player_avatar, avatarUrl: street.player_avatar_url });
    ui.head.onTap(() => lookAt(street.player_id, FormationType.PVE));
    ui.guildTitle.text = Lang("cross_tips_11");
    this.showGuild(street);
  }
  private showGuild(street: StreetCard): void {
    const { ui } = this;
    const { guild_id: id, guild_name, guild_level = 0, guild_present = "", guild_power = 0 } = street;
    // Without a guild its level is 0.
    ui.union.visible = !!id && guild_level > 0;
    ui.none.visible = !ui.union.visible;
    if (!id || !guild_level) return;
    ui.badge.show(street.guild_avatar, street.guild_flag);
    ui.unionName.text = `${nameHere(guild_name ?? "")}  ${LangWithParam("cross_tips_5", [guild_level])}`;
    ui.leader.text = playerName(guild_present);
    ui.unionPower.text = setPowerNumberShow(guild_power);
    ui.own.visible = id === getModel("UnionModel").getOwnUnionId();
    ui.hall.onTap(() =>
      enter("GuildServer", "GetMembers", { id }, (people) => ShowDialog("union", "UnionHallDialog", people)),
    );
  }
}
