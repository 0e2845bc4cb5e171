import { CHAT_NEWS_SECONDS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { UnionArea } from "#content/tables/union/unionArea";
import { screen } from "#engine/screen";
import { tween } from "#engine/tween";
import { BaseLayer, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { nameHere, playerName } from "#uikit/playerName";
import { RelationID, VtuberUtils } from "../../streamers/VtuberUtils";
import { entrance, HOUSES, houseAt, houseModels, lockOf, numberOf, redAt } from "./houses";
import { standingAt } from "./parts";
import type prefab from "./UnionMainView.prefab";
import type { VillageHouse } from "./VillageHouse";
import type { Villager } from "./Villager";
import { weather } from "./weather";

/** What it is shown with: `create`: the player has just founded it; `jumpData`: a feature and a door's number. */
export interface VillageData {
  create?: boolean;
  jumpData?: readonly [feature: number, house: number];
}

const [WIDE, HIGH] = [1124, 1560];
/** Of the land, from its top: the highest roof, and the lowest ground that players see. */
const [ROOF, GROUND] = [235, 1394];
/** Of the screen: below the guild's sign, and the bar with the tabs. */
const [SIGN, BAR] = [236, 166];
const [PLACES, SIDES] = [6, 26012] as const;
/** The part of the chat that only members hear. */
const UNION_CHAT = 3;
/** Its middle, from the top of the land. */
const POT = 900;
type Place = keyof UnionArea & `location${number}`;

/** The village of the player's guild: a house for each of its features, and one pot for everybody. */
export class UnionMainView extends BaseLayer<typeof prefab, VillageData> {
  private readonly model = getModel("UnionModel");
  /** The area that is shown, and whether the player has seen that it is a new one. */
  private area = 0;
  private hasMoved = false;
  /** The guild whose it is. */
  private home = 0;

  private get houses(): VillageHouse[] {
    const { ui } = this;
    return [ui.house1, ui.house2, ui.house3, ui.house4, ui.house5, ui.house6, ui.house7, ui.house8, ui.house9];
  }
  private get people(): Villager[] {
    const { ui } = this;
    return [ui.who1, ui.who2, ui.who3, ui.who4, ui.who5, ui.who6];
  }

  override oninit(): void {
    const { sign, treats, guilds } = this.ui;
    for (const [i, house] of this.houses.entries()) house.onTap(() => this.knock(i + 1));
    sign.onTap(() => this.knock(numberOf("hall")));
    treats.onTap(() => this.knock(numberOf("treats")));
    guilds.onTap(() => this.knock(numberOf("guilds")));
    this.resize();
    for (const model of houseModels) this.registerListenerInView(model, this, () => this.draw());
    // Some doors open and shut by the clock.
    this.delayCall(1000, () => this.drawHouses());
    this.delayCall(1000 * Setting[CHAT_NEWS_SECONDS], () => this.drawChat());
    this.ui.chat.onTap(() => getModel("ChatModel").show(UNION_CHAT));
    this.updateView(this.inData);
  }
  /** All houses stand between the sign and the tabs: low screens show more of the land's sides. */
  override resize(): void {
    const { room, land, map } = this.ui;
    const low = screen.h - BAR;
    const scale = (low - SIGN) / (GROUND - ROOF);
    const [left, right] = Setting[SIDES];
    land.node.scale = scale;
    // Scaled around its middle.
    land.node.replace({ top: low - GROUND * scale + (HIGH * (scale - 1)) / 2 });
    room.node.replace({ w: Math.max(scale * WIDE, screen.w) });
    map.scroller.enabled = !!(left || right);
    this.toMiddle();
  }
  private toMiddle(): void {
    this.delayCall(0, () => this.ui.map.scrollTo(this.ui.map.maxOffset / 2), 1);
  }

  /** The player comes, or comes back. */
  updateView({ create, jumpData }: VillageData = {}): void {
    this.toMiddle();
    this.draw();
    VtuberUtils.getVtuberPrivilegeReward(RelationID.SheTuan);
    const house = create ? numberOf("hall") : (jumpData?.[1] ?? 0);
    if (house > 0 && house <= HOUSES) this.enter(house);
  }
  override onTop(): void {
    if (!this.rootNode.shown) return;
    this.draw();
    if (this.hasMoved) this.tellOfMove();
  }

  private draw(): void {
    const { guild } = this.model;
    // Nothing of it is left to see when the player has gone.
    if (!guild.area || !this.rootNode.shown) return;
    const { guildId = 0 } = guild;
    if (guildId !== this.home) {
      this.home = guildId;
      this.area = 0;
      this.hasMoved = false;
    }
    if (guild.area !== this.area) {
      this.hasMoved = this.area > 0;
      this.area = guild.area;
      this.ui.ground.pic = `tex/union/land/${guild.area}`;
      this.ui.falling.visible = !!weather[guild.area];
      this.ui.falling.start(weather[guild.area]);
    }
    const { sign, name, level, members, badge } = this.ui;
    sign.visible = !!guild.avatar;
    badge.show(guild.avatar, guild.flag);
    name.text = nameHere(guild.name ?? "");
    level.text = format(I18N("CHEST_LEVEL"), this.model.getUnionLevel());
    members.text = `${guild.memCount}/${this.model.getUnionCfg().numA}`;
    this.drawHouses();
    this.drawPeople();
  }
  private drawHouses(): void {
    if (!this.area || !this.rootNode.shown) return;
    for (const [i, house] of this.houses.entries()) house.show(i + 1, this.area);
    const { treats, guilds } = this.ui;
    const entries = [
      [treats, "treats", { name: I18N("红包"), icon: "tex/union/envelope", disc: "red" }],
      [guilds, "guilds", { name: I18N("商会名录"), icon: "tex/union/guilds", disc: "blue" }],
    ] as const;
    for (const [entry, key, look] of entries) {
      entry.visible = !!houseAt(numberOf(key));
      entry.show({ ...look, red: redAt(numberOf(key)) });
    }
  }
  /** The player first, then the others as far as there is room. */
  private drawPeople(): void {
    const user = getModel("UserModel");
    const others = this.model.guild.show ?? [];
    const most = Math.min(this.model.getUnionCfg().scenesPeople, PLACES);
    const until = others.findIndex(({ avatarInfo }) => !avatarInfo);
    const shown = others.slice(0, Math.min(until < 0 ? most - 1 : until, most - 1));
    const places = tab.unionArea[this.area]!;
    for (const [i, person] of this.people.entries()) {
      person.visible = i <= shown.length;
      if (!person.visible) continue;
      person.node.replace(standingAt(places[`location${i + 1}` as Place]));
      const isInFront = places[`location${i + 1}` as Place][1] > POT;
      if (!i) person.show(user.getUserName(), user.getHeroIdFormHaedPic(), { isOwn: true, isInFront });
      else person.show(playerName(shown[i - 1]!.name ?? ""), shown[i - 1]!.heroId, { isInFront });
    }
  }

  /** What was just said, for whoever isn't in the chat. */
  private drawChat(): void {
    const { chat, line } = this.ui;
    const said = this.rootNode.shown ? getModel("ChatModel").getCurrentChatEntranceData() : undefined;
    chat.visible = !!said;
    line.text = said ? `${said.channelName} ${said.content}` : "";
  }

  private tellOfMove(): void {
    this.hasMoved = false;
    const { news, moved } = this.ui;
    moved.text = format(I18N("商会搬到了{0}"), I18N(tab.unionArea[this.area]!.name));
    news.visible = true;
    news.node.opacity = 0;
    tween(news.node)
      .to(0.3, { opacity: 255 })
      .delay(1.6)
      .to(0.2, { opacity: 0 })
      .call(() => {
        news.visible = false;
      })
      .start();
  }

  private knock(house: number): void {
    if (house <= HOUSES) {
      const { open, tip = "" } = entrance(house, this.area);
      if (open) return ShowTips(I18N(tip));
    }
    this.enter(house);
  }
  private enter(house: number): void {
    const lock = lockOf(house);
    if (lock !== undefined) return ShowTips(lock);
    houseAt(house)?.enter();
  }
}
