/*
 * Shows the streets of a group as shops along a winding road, two to a block. Opening calls knock,
 * which asks for the group's details and passes the streets to draw. With no streets, draw puts up
 * closed shops and a notice whose button knocks again. Each shop opens a dialog about its street.
 */
import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { BaseView, HintSide, ShowDialog, ShowHintView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { HttpUtils } from "#net/HttpUtils";
import { heroPicture } from "#uikit/icons/heroPicture";
import { setPowerNumberShow } from "#uikit/numbers";
import { nameHere, playerName } from "#uikit/playerName";
import type prefab from "./ServerGroupView.prefab";
import { streetName } from "./streetName";

/** A street, and the best who lives there. */
export interface StreetCard {
  /**
   * 0 marks a closed shop, and tapping it opens nothing.
   */
  id: number;
  name?: string;
  guild_id?: number;
  guild_name?: string;
  guild_avatar?: number;
  guild_flag?: number;
  guild_present?: string;
  guild_level?: number;
  guild_power?: number;
  player_id?: number;
  /**
   * Without this name the shop shows neither figure nor power, whatever the other player fields
   * hold.
   */
  player_name?: string;
  player_guild?: string;
  player_power?: number;
  player_avatar?: number;
  player_avatar_url?: string;
  player_hero?: number;
}
/**
 * The hero used when a street names none.
 */
const SOMEBODY = 101;
/** So many shops look different. */
const SHOPS = 6;
/** Whoever nobody can tell anything of. */
const CLOSED: readonly StreetCard[] = Array.from({ length: SHOPS }, () => ({ id: 0, name: "?" }));
type Shop = CellOf<CellOf<ServerGroupView["ui"]["blocks"]>["shops"]>;

/** The streets that play against each other, and who is the strongest next door. */
export class ServerGroupView extends BaseView<typeof prefab, { groupId: number; serverIds: readonly number[] }> {
  override readonly music = "music/counter";
  override oninit(): void {
    const { ui } = this;
    ui.group.text = Lang(tab.cross[1]!.name);
    ui.rules.onTap(() =>
      ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Below, { desc: "cross_tips_12" }),
    );
    this.knock();
  }
  private knock(): void {
    const { groupId, serverIds } = this.inData;
    // An unknown group or an empty list is drawn as closed without asking the server.
    if (!tab.cross[groupId] || !serverIds.length) return this.draw([]);
    HttpUtils.getCrossGroupInfo(
      serverIds,
      ({ data }) => {
        const known = (data?.servers ?? []) as StreetCard[];
        // Keeps the order of serverIds, not that of the answer, and skips ids without data. Ids 5,
        // 3, 8 with an answer for 3 and 5 give 5, 3.
        this.draw(serverIds.flatMap((id) => known.filter((street) => street.id === id)));
      },
      () => this.draw([]),
    );
  }

  private draw(streets: readonly StreetCard[]): void {
    const { ui } = this;
    // The answer may arrive after the view has closed.
    if (this._closeFlag) return;
    if (streets.length) ui.empty.visible = false;
    else ui.empty.show(I18N("隔壁没人应门，大概都去野餐了。"), I18N("再敲敲"), () => this.knock());
    const seen = streets.length ? streets : CLOSED;
    // Five streets make three blocks, the last with a single shop.
    const pairs = seen.flatMap((_, i) => (i % 2 ? [] : [seen.slice(i, i + 2)]));
    ui.blocks.show(pairs, ({ down, road, shops }, pair, i) => {
      // The road winds: it comes down on one side, and leaves on the other.
      const fromRight = i % 2 === 1;
      // A lone block is the first and not the last, so its road keeps the opening picture.
      const last = i > 0 && i === pairs.length - 1;
      down.visible = i > 0;
      // The other side is set to undefined so that the node hangs from one side only.
      down.node.replace(fromRight ? { right: 6, left: undefined } : { left: 6, right: undefined });
      road.pic = i === 0 ? "tex/streets/first" : last ? "tex/streets/last" : "tex/streets/back";
      road.flipX = last ? fromRight : i > 0 && !fromRight;
      // The shops keep away from the road coming down: it is on the left in blocks 2 and 4,
      // counted from 0, so the shops go right there.
      shops.node.replace(i && !fromRight ? { right: 10, left: undefined } : { left: 10, right: undefined });
      // Looks follow the street's position and repeat after six: block 3, side 0 gives 6 % 6 = 0,
      // the first look again.
      shops.show(pair, (cell, street, side) => this.drawShop(cell, street, (2 * i + side) % SHOPS), {
        house: (serverData) => serverData.id && ShowDialog("serverGroup", "ServerInfoDialog", { serverData }),
      });
    });
  }
  private drawShop(cell: Shop, street: StreetCard, look: number): void {
    const { id, name = "", player_name, player_power = 0, player_hero = SOMEBODY } = street;
    // Compares by identity, so a real street named "?" does not count as closed.
    const isClosed = CLOSED.includes(street);
    cell.shutter.visible = isClosed;
    cell.front.pic = `tex/streets/shop${look + 1}`;
    cell.name.text = streetName(name);
    cell.mine.visible = id === getModel("UserModel").getServerId();
    cell.who.visible = cell.strength.visible = !!player_name;
    cell.who.show(heroPicture(player_hero));
    cell.best.text = player_name ? playerName(player_name) : I18N(isClosed ? "野餐去了" : "还没人露面");
    cell.power.text = player_name ? setPowerNumberShow(player_power) : "";
    cell.guild.visible = !!street.guild_name;
    cell.guild.text = nameHere(street.guild_name ?? "");
  }
}
