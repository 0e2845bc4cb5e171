import { BaseDialog } from "#main/BaseView";
import { I18N, Lang, LangWithParam } from "#main/text";
import { FormationType } from "#shared/FormationType";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { setPowerNumberShow } from "#uikit/numbers";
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
    ui.player.text = street.player_name ?? I18N("还没人露面");
    ui.guild.text = street.player_guild || Lang("cross_tips_1");
    ui.power.text = setPowerNumberShow(street.player_power ?? 0);
    setHeadPicByAvatarInfo(ui.head, { avatar: street.player_avatar, avatarUrl: street.player_avatar_url });
    ui.head.onTap(() => lookAt(street.player_id, FormationType.PVE));
    ui.guildTitle.text = Lang("cross_tips_11");
    ui.union.text = street.guild_level
      ? `${street.guild_name}  ${LangWithParam("cross_tips_5", [street.guild_level])}`
      : I18N("暂无公会");
  }
}
