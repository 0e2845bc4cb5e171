/*
 * Shows a guild's board and members, and in the player's own guild also the tools and menus that
 * their title allows. The data passes through `take`, both on opening and after each fetch: it
 * stores the answer, works out whether the guild is the player's and which title they hold, and
 * then draws everything from that. In the own guild, changes in the model redraw the tools at once
 * and fetch the members a little later. Actions on a member go from the menu through a question to
 * the server, and the answer leads back to a fetch.
 */
import { GUILD_COINS } from "#content/items";
import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import type { Node } from "#engine/Node";
import { screen } from "#engine/screen";
import { escapeText } from "#engine/text";
import { BaseDialog, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N } from "#main/text";
import { ask, enter } from "#net/ask";
import type { GuildPlayerInfo, SC_GetMembers } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { itemPicture } from "#uikit/icons/itemLook";
import { setPowerNumberShow } from "#uikit/numbers";
import { dialogWd1_1 } from "#uikit/openPopups";
import { nameHere, playerName } from "#uikit/playerName";
import { lookAt } from "#uikit/players";
import { levelRow } from "../donations";
import { mayDo, UnionLevel } from "../titles";
import { type Action, actionsOn } from "./actions";
import { askToLeave } from "./leaving";
import type prefab from "./UnionHallDialog.prefab";

type Cell = CellOf<View<"UnionHallDialog">["ui"]["members"]>;
/**
 * HUIYUAN is what a member counts as if no title came with them. HUIZHANG is the one title whose
 * giving hands the guild over.
 */
const { HUIZHANG, HUIYUAN } = UnionLevel;
/** Changes that come together are looked at once. */
const SOON = 300;

const isOwn = (uid: number | undefined): boolean => uid === getModel("UserModel").getUserId();

/** Who is in a guild; in the player's own, what they may do there. */
export class UnionHallDialog extends BaseDialog<typeof prefab, SC_GetMembers> {
  private readonly model = getModel("UnionModel");
  /**
   * Without a value until `take` runs in `oninit`; nothing may be drawn before that.
   */
  private data!: SC_GetMembers;
  private isMine = false;
  private title = HUIYUAN;
  /** Whose menu is open, and the two titles that it follows from. */
  private about: { uid: number; titles: string } | undefined;

  override oninit(): void {
    const { ui } = this;
    ui.rename.onTap(() => this.edit("EditUnionNameDialog", this.model.isCanReviseUnionName()));
    ui.renotice.onTap(() => this.edit("EditUnionNoticeDialog", this.model.isCanReviseUnionNotice()));
    ui.rebadge.onTap(() => ShowDialog("union", "UnionChangeHeadDialog", undefined));
    // The handlers are set before the data is there, which works because they read `this.title`
    // and `this.data` only when tapped. They also see the latest values after a reload.
    ui.leave.onTap(() => askToLeave(this.title, this.data.members.length));
    ui.area.onTap(() => ShowDialog("union", "UnionCADialog"));
    ui.rules.onTap(() => ShowDialog("union", "UnionSettingDialog"));
    ui.ask.onTap(() =>
      enter("GuildServer", "GetRequests", {}, (asking) => ShowDialog("union", "UnionRequestDialog", asking)),
    );
    ui.tools.onTap(() => {
      ui.entries.visible = !ui.entries.visible;
    });
    ui.veil.onTap(() => this.closeMenu());
    this.take(this.inData);
    // Another guild is shown as it was on opening; only the own one is followed.
    if (this.isMine) this.registerListenerInView("UnionModel", this, () => this.follow());
  }
  /** The others do something, too: each change is seen here. */
  private follow(): void {
    // The player may have left or been put out in the meantime, and then there is no hall to show.
    if (!this.model.checkHasUnion()) return this.close();
    // The number of requests comes from the model, so this part need not wait for the members.
    this.drawOffice();
    this.delayCall(SOON, this.reload, 1);
  }
  /**
   * A field and not a method, so that `delayCall` is handed the same function each time, with
   * `this` bound. An answer that comes after closing is dropped.
   */
  private readonly reload = (): void =>
    ask("GuildServer", "GetMembers", { id: this.model.getOwnUnionId() }, (data) => this._closeFlag || this.take(data));

  private take(data: SC_GetMembers): void {
    this.data = data;
    // Both are worked out from the new members before anything is drawn, because the drawing
    // depends on them. The menu comes last, as it compares its titles with the new ones.
    this.isMine = this.model.IsMyUnion(data.members);
    this.title = this.model.getMyTitle(data.members);
    this.drawBoard();
    this.drawOffice();
    this.drawMembers();
    this.keepMenu();
  }

  private drawBoard(): void {
    const { ui, data } = this;
    const { name, level = 1, fund = 0, announce = "", area = 0, avatar, flag } = data.guildInfo ?? {};
    // Missing at the highest level; the fund is then measured against the `exp` of the current
    // level, so the bar still has an end.
    const next = tab.unionConfig[level + 1];
    ui.badge.show(avatar, flag);
    ui.name.text = `[${I18N(tab.unionArea[area]?.name ?? "")}] ${nameHere(name ?? "")}`;
    ui.level.text = format(I18N("CHEST_LEVEL"), level);
    ui.people.text = `${data.members.length}/${levelRow(level).numA}`;
    ui.online.text = format(I18N("{0}人在"), this.model.getOnlineCount(data.members));
    ui.fund.show(fund, (next ?? levelRow(level)).exp);
    ui.notice.text = I18N(announce);
  }
  /** What the player's title allows. */
  private drawOffice(): void {
    const { ui, isMine, title } = this;
    // False for each right in somebody else's guild, whatever the title.
    const may = (right: Parameters<typeof mayDo>[1]) => isMine && mayDo(title, right);
    ui.rename.visible = ui.rebadge.visible = may("set1");
    ui.renotice.visible = may("set2");
    ui.foot.visible = isMine;
    ui.leave.show({ name: I18N("离开"), icon: "tex/guildHall/exit", disc: "red" });
    ui.area.show({ name: I18N("搬家"), icon: "tex/ui/icon/map", disc: "blue" });
    ui.rules.show({ name: I18N("门规"), icon: "tex/ui/icon/settings", disc: "purple" });
    ui.leave.visible = may("set10");
    ui.area.visible = may("set15");
    ui.rules.visible = may("set12");
    // Whoever may not answer requests is not told of any: the number is 0 for them, and the lid
    // does not rise for it either.
    const waiting = may("set11") ? this.model.getRedReq() : 0;
    // The player does not count as company: alone in the hall, with nobody asking to join, the lid
    // stays quiet.
    const isLively = waiting || this.data.members.some(({ uid, online }) => online && !isOwn(uid));
    ui.lid.pic = isLively ? "tex/guildHall/asked" : "tex/guildHall/quiet";
    ui.ask.visible = may("set11");
    ui.ask.color = waiting ? "main" : "second";
    ui.ask.icon = waiting ? "tex/guildHall/bell" : "";
    ui.ask.text = waiting ? format(I18N("{0}位想加入"), waiting) : I18N("没人敲门");
    ui.ask.red = waiting;
  }

  // ---- members
  private drawMembers(): void {
    const members = this.model.sortMember(this.data.members);
    this.ui.members.show(members, (cell, member) => this.fill(cell, member), {
      head: ({ uid }) => lookAt(uid),
      more: (member, _i, node) => this.openMenu(member, node),
    });
  }
  private fill(cell: Cell, member: GuildPlayerInfo): void {
    const { uid, name = "", title = HUIYUAN, power = 0, contribution = 0, online, avatarInfo } = member;
    const isMe = isOwn(uid);
    const row = tab.unionLimit[title]!;
    // The player's own row is warm and present whatever `online` says, since they are looking at
    // it right now.
    cell.tray.pic = `tex/guildHall/${isMe ? "own" : online ? "tray" : "cold"}`;
    cell.fresh.pic = `tex/guildHall/${online || isMe ? "puff" : "flake"}`;
    setHeadPicByAvatarInfo(cell.head, avatarInfo);
    cell.head.node.opacity = online || isMe ? 255 : 150;
    cell.name.text = playerName(name);
    cell.hat.pic = `tex/union/hat/${row.pic}`;
    cell.title.text = I18N(row.name);
    cell.power.text = setPowerNumberShow(power);
    cell.coin.pic = itemPicture(GUILD_COINS);
    cell.gifts.text = setPowerNumberShow(contribution);
    cell.here.visible = !!online || isMe;
    cell.away.visible = !cell.here.visible;
    // Time since the last logout, or since joining if no logout is known. It is worked out for
    // everybody but seen only on those who are away.
    const since = getModel("UserModel").getServerTime() - (member.lastLoginOut || member.enterTime || 0);
    cell.when.text = format(I18N("{0}前"), DateTool.leftTimeFormat(since));
    // No button without something behind it: a member on whom the player can do nothing has no
    // menu.
    cell.more.visible = this.actionsOn(member).length > 0;
  }
  private actionsOn({ title = HUIYUAN }: GuildPlayerInfo): Action[] {
    const { members, guildInfo } = this.data;
    // In another guild nobody can be acted on, which also hides the button in each row.
    if (!this.isMine) return [];
    return actionsOn(
      title,
      this.title,
      guildInfo?.level ?? 1,
      members.map((member) => member.title ?? HUIYUAN),
    );
  }

  private openMenu(member: GuildPlayerInfo, at: Node): void {
    const { ui } = this;
    // Filled first, because the number of actions gives the height.
    const { length } = this.fillMenu(member);
    // Never below the foot of the screen.
    const top = screen.h / 2 - at.toWorld(0, 0).y;
    // 90 for the frame and the name, 88 for each action: three actions make 354.
    const height = 90 + 88 * length;
    // Level with the tapped button, but 40 clear of the foot. On a screen 1280 high, a button at y
    // -400 lies 1040 from the top; with a menu of 354 the limit is 1280 - 354 - 40 = 886, which is
    // less than 1000 and is used.
    ui.menu.node.replace({ top: Math.min(top - 40, screen.h - height - 40) });
    ui.menu.visible = ui.veil.visible = true;
  }
  private titlesOf(member: GuildPlayerInfo): string {
    // The player's title and the member's in one string, so that a change of either shows in a
    // single comparison.
    return `${this.title} ${this.model.getTitle(member)}`;
  }
  /** After a change: as long as the same can be done with the same member. */
  private keepMenu(): void {
    const { about } = this;
    // Not found if no menu is open or the member has left; both end in closing.
    const member = about && this.data.members.find(({ uid }) => uid === about.uid);
    // Filled again even though the titles are the same, because the places left may have changed
    // and the handlers should hold the new member.
    if (member && this.titlesOf(member) === about.titles) this.fillMenu(member);
    else this.closeMenu();
  }
  private fillMenu(member: GuildPlayerInfo): readonly Action[] {
    const { ui } = this;
    const actions = this.actionsOn(member);
    this.about = { uid: member.uid, titles: this.titlesOf(member) };
    ui.whom.text = playerName(member.name ?? "");
    ui.actions.show(actions, ({ act }, action) => {
      act.text = this.wordFor(action);
      // A title with no room left is greyed but can still be tapped; `askTo` then says why it does
      // not work.
      act.color = "removes" in action ? "danger" : action.isFull ? "off" : "second";
      act.onTap(() => this.askTo(member, action));
    });
    return actions;
  }
  private closeMenu(): void {
    // Forgotten along with hiding, so that the next reload has no menu to keep.
    this.about = undefined;
    this.ui.menu.visible = this.ui.veil.visible = false;
  }
  private wordFor(action: Action): string {
    if ("removes" in action) return I18N("请出商会");
    const name = I18N(tab.unionLimit[action.gives]!.name);
    // Places of [1, 2] would be written as " (1/2)"; a title without a number of places gets
    // nothing.
    const places = action.places ? ` (${action.places.join("/")})` : "";
    return format(I18N("任命：{0}"), name) + places;
  }
  private askTo({ uid = 0, name = "" }: GuildPlayerInfo, action: Action): void {
    const confirm = (rxdesc: string, callback1: () => void) => dialogWd1_1({ rxdesc, callback1 });
    // Players choose their names, so a name is escaped before it goes into the question, where it
    // could otherwise be read as markup.
    if ("removes" in action)
      return confirm(format(I18N("真的要请{0}离开商会吗？"), escapeText(playerName(name))), () =>
        ask("GuildServer", "KickMember", { targetId: uid }, () => this.done(I18N("已经送到门口了"))),
      );
    const title = I18N(tab.unionLimit[action.gives]!.name);
    if (action.isFull) return ShowTips(format(I18N("{0}已经满了"), title));
    const isLead = action.gives === HUIZHANG;
    // 1 means that it can be done now; anything else is the time still to wait, and is put into
    // the tip. Other titles have no waiting time.
    const wait = isLead ? this.model.isCanChangeMaster() : 1;
    if (wait !== 1) return ShowTips(format(I18N("再过{0}才行"), wait));
    const question = isLead
      ? format(I18N("把商会交给{0}？您会变成帮厨。"), escapeText(playerName(name)))
      : format(I18N("{0}的新帽子：{1}。对吗？"), escapeText(playerName(name)), title);
    // The menu and the list change only after the server has answered; backing out of the question
    // leaves both as they were.
    confirm(question, () =>
      ask("GuildServer", "ChangeTitle", { target: uid, title: action.gives }, () => this.done(I18N("帽子换好了"))),
    );
  }
  private done(tip: string): void {
    ShowTips(tip);
    // Closed before the fetch, as its actions were worked out from the old titles.
    this.closeMenu();
    this.reload();
  }

  private edit(dialog: "EditUnionNameDialog" | "EditUnionNoticeDialog", wait: 1 | string): void {
    // As with handing over the guild, 1 lets the player go on, and a text is the time left.
    if (wait !== 1) return ShowTips(format(I18N("再过{0}才行"), wait));
    ShowDialog("container", dialog);
  }
}
