/*
 * Switches between a lobby and the guild's village, depending on whether the player is a member.
 * In the lobby, answers to `List` and `Search` end in `list`, which replaces the rows, or in
 * `readOn`, which adds to them; `draw` then shows them. Founding runs from the form's `check`
 * through a question to `found`, and on to the village. `show` is the one place that sets which
 * layer is visible, and it builds the village at the first need.
 */
import { FOUNDING_PRICE, GUILD_NAME_LETTERS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { ReleaseState } from "#engine/list/ReleaseController";
import { BaseLayer, ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { ask } from "#net/ask";
import type { GuildListEntry } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { dialogWd1_1 } from "#uikit/openPopups";
import { setLoaclDataWithUId } from "#uikit/playerStorage";
import { openHall } from "../hall/openHall";
import type { UnionMainView, VillageData } from "../village/UnionMainView";
import { askForAdvice } from "./advice";
import type { Founded } from "./FoundingForm";
import { showSeat } from "./guildRow";
import { joining } from "./joining";
import { LISTS_ALL, listsAll, wordFor } from "./looking";
import type prefab from "./UnionCreateTabView.prefab";

type Jump = VillageData["jumpData"];
/**
 * A key into `Setting`, not the pause itself; the value found there is in milliseconds.
 */
const PAUSE = 26006;
/**
 * In the order of the tabs' captions in the prefab.
 */
const [TABLES, OWN] = [0, 1];

/** Behind the guild's tab: without one, tables to sit down at and a cart to open; with one, its village. */
export class UnionCreateTabView extends BaseLayer<typeof prefab, { founds?: boolean } | undefined> {
  private readonly model = getModel("UnionModel");
  private guilds: GuildListEntry[] = [];
  /**
   * Where the next page begins, as told by the last answer to `List`.
   */
  private next = 0;
  private badge = this.model.getRodHeadInfo();
  private village: UnionMainView | undefined;
  /**
   * Stays true once building has begun, so that `show` can't start a second village before the
   * first is there.
   */
  private isBuilding = false;
  /** What the list was searched for. */
  private word = "";
  /** Seconds until the list can be drawn anew. */
  private wait = 0;
  /** What the village is to open with, once it is there. */
  private entering: VillageData = {};

  // ---- as a tab of the main screen
  override oninit(): void {
    const { ui } = this;
    ui.tabs.changed = (part) => this.choose(part);
    ui.search.onTap(() => this.search());
    ui.suits.text = I18N("只看有空位");
    ui.suits.onTap(() => {
      // Saved before `reload`, which reads it for its filter. The tick itself changes in `list`,
      // when the answer is in.
      setLoaclDataWithUId(LISTS_ALL, !listsAll());
      this.reload();
    });
    ui.refresh.onTap(() => this.refresh());
    ui.guilds.releaseController.on("pullUp", (state) => state === ReleaseState.RELEASE && this.readOn());
    ui.name.max = Setting[GUILD_NAME_LETTERS];
    ui.change.onTap(() => this.changeBadge());
    ui.form.moved = () => this.drawBadge();
    ui.form.founded = (about) => this.askToFound(about);
    // The name's field lies outside the form, so the name is handed over here, trimmed.
    ui.form.ui.found.onTap(() => ui.form.check(ui.name.text.trim()));
    this.drawBadge();
    // The advice may arrive after the view has closed; then it is dropped.
    askForAdvice((area) => this._closeFlag || ui.form.advise(area));
    this.registerListenerInView("ItemModel", this, () => ui.form.draw());
    this.registerListenerInView("UnionModel", this, () => {
      // Goes on only if membership has changed: for a member whose lobby is already hidden both
      // sides are true, and nothing is redrawn.
      if (!this.rootNode.shown || this.isMember === !ui.lobby.visible) return;
      if (!this.isMember) this.reload();
      this.updateView();
    });
    this.updateView();
    if (this.inData?.founds) ui.tabs.choose(OWN);
    else if (!this.isMember) this.reload();
  }
  initData({ jumpData }: { jumpData?: Jump }): void {
    if (jumpData) this.show({ jumpData });
  }
  /** Its tab was chosen again, or the player has come to a guild or left one. */
  updateView(_unused?: null, jumpData?: Jump): void {
    this.show({ jumpData });
  }
  bottomServerBackUP(guilds: readonly GuildListEntry[], next: number): void {
    if (this.isMember) return;
    this.next = next;
    this.list(guilds);
    // An empty list leads to the founding tab only if it was filtered; when all guilds are listed,
    // the player stays at the tables.
    const part = guilds.length || listsAll() ? TABLES : OWN;
    if (part !== this.ui.tabs.chosen) this.ui.tabs.choose(part);
  }
  override showNotice(): boolean {
    return this.isMember;
  }
  override onTop(): void {
    this.village?.onTop();
  }

  private get isMember(): boolean {
    return this.model.checkHasUnion();
  }
  private show(entering: VillageData): void {
    const { lobby, village } = this.ui;
    lobby.visible = !this.isMember;
    village.visible = this.isMember;
    if (!this.isMember) return;
    // Stored before the checks below, so a call during building isn't lost: the last one wins.
    this.entering = entering;
    if (this.village) return this.village.updateView(entering);
    if (this.isBuilding) return;
    this.isBuilding = true;
    const made = (layer: UnionMainView) => {
      this.village = layer;
      this.mountLayer(layer);
      // Reads `entering` when the village is built, not when this is set.
      layer.onBuilt = () => layer.updateView(this.entering);
    };
    ViewManager.Instance().CreatePanelLayer("union", "UnionMainView", made, {}, (root) => {
      root.place = { t: "box", w: "fill", h: "fill" };
      village.node.add(root);
    });
  }

  // ---- a seat somewhere
  private choose(part: number): void {
    const { ui } = this;
    const founds = part === OWN;
    ui.scene.pic = founds ? "tex/canteen/cart" : "tex/canteen/table";
    ui.cart.visible = ui.own.visible = founds;
    ui.tables.visible = !founds;
    if (founds) return ui.form.begin();
    // Others have found a seat meanwhile.
    const name = ui.wanted.text.trim();
    // A name still in the field is searched again, so coming back to the tab keeps the search.
    if (name) this.find(name);
    else this.reload();
  }
  private list(guilds: readonly GuildListEntry[], word = ""): void {
    const { ui } = this;
    // Empty unless this was a search; `draw` picks its message for an empty list by it.
    this.word = word;
    // A copy, because `readOn` pushes into it.
    this.guilds = [...guilds];
    ui.suits.on = !listsAll();
    this.draw();
    ui.guilds.scrollTo(0);
  }
  private draw(): void {
    const { ui, guilds } = this;
    const power = getModel("UserModel").getServerPower();
    // Of the guilds that can be joined at once only the first is marked: with "weak", "join",
    // "join" it is the second row.
    const first = guilds.find((guild) => joining(guild, power) === "join");
    ui.guilds.show(guilds, (cell, guild) => showSeat(cell, guild, guild === first), {
      look: ({ guildId }) => openHall(guildId),
      go: (guild) => this.join(guild),
    });
    if (guilds.length) ui.none.visible = false;
    else {
      const why = this.word ? I18N("没有叫这个名字的商会。") : I18N("没有空着的桌子");
      ui.none.show(why, I18N("自己开张"), () => ui.tabs.choose(OWN));
    }
  }
  private reload(): void {
    ask("GuildServer", "List", { index: 0, canJoin: !listsAll() }, ({ guilds, nextIndex }) => {
      this.next = nextIndex;
      this.list(guilds);
    });
  }
  private readOn(): void {
    ask("GuildServer", "List", { index: this.next, canJoin: !listsAll() }, ({ guilds, nextIndex }) => {
      this.next = nextIndex;
      // Pages may overlap if the list has shifted meanwhile: with 1, 2, 3 known, an answer of 3, 4
      // adds only 4. Unlike `list`, this doesn't scroll back to the top.
      const known = new Set(this.guilds.map(({ guildId }) => guildId));
      this.guilds.push(...guilds.filter(({ guildId }) => !known.has(guildId)));
      this.draw();
    });
  }
  private refresh(): void {
    if (this.wait) return;
    // Rounded up to whole seconds, so 2500 would give 3. Taps do nothing until the ticks have
    // brought it down to 0.
    this.wait = Math.ceil(Setting[PAUSE] / 1000);
    this.reload();
    this.drawWait();
    const tick = () => {
      this.wait--;
      this.drawWait();
    };
    this.delayCall(1000, tick, this.wait);
  }
  private drawWait(): void {
    const { refresh, wait } = this.ui;
    refresh.node.opacity = this.wait ? 120 : 255;
    wait.visible = this.wait > 0;
    wait.text = this.wait;
  }
  private search(): void {
    const name = wordFor(this.ui.wanted.text);
    if (!name) return;
    // A search isn't filtered, so the filter is switched off first; `list` then shows the tick
    // that way.
    setLoaclDataWithUId(LISTS_ALL, true);
    this.find(name);
  }
  private find(name: string): void {
    ask("GuildServer", "Search", { name, index: 0 }, ({ guilds }) => this.list(guilds, name));
  }

  private join(guild: GuildListEntry): void {
    const { guildId } = guild;
    const user = getModel("UserModel");
    const state = joining(guild, user.getServerPower());
    if (state === "full") return ShowTips(I18N("这桌坐满了"));
    if (state === "asked") return ShowTips(I18N("已经问过了，等大厨点头"));
    if (state === "weak") return ShowTips(I18N("战力还差一点，升级后再来"));
    // Without a stored `cd` this counts from 0, and there is nothing to wait for.
    const wait = DateTool.secondsTo(this.model.player.base?.cd ?? 0);
    if (wait > 0) return ShowTips(format(I18N("再过{0}才行"), DateTool.getTiming(wait, 5)));
    ask("GuildServer", "ReqJoin", { id: guildId }, () => {
      // The answer may already have made the player a member; then the village opens, and nothing
      // is marked as asked.
      if (this.isMember) return this.updateView();
      // The row holds this same object, so `draw` sees the mark without a new list.
      guild.hasRequest = true;
      ShowTips(I18N("问好了，等大厨点头"));
      this.draw();
    });
  }

  // ---- a cart of one's own
  private drawBadge(): void {
    const area = this.ui.form.place;
    // Area 0 fits everywhere: in area 2, heads and flags of 0 and 2 may stay. If either one
    // doesn't fit, both are replaced.
    const fits = (id: number) => [0, area].includes(tab.unionHead[id]!.area);
    // What belongs to another area stays there.
    if (!fits(this.badge.head) || !fits(this.badge.flag)) this.badge = this.model.getRodHeadInfo();
    this.ui.badge.show(this.badge.head, this.badge.flag);
  }
  private changeBadge(): void {
    const { head, flag } = this.badge;
    ShowDialog("union", "UnionChangeHeadDialog", {
      chooseHeadType: 2,
      headChooseID: head,
      flagChooseID: flag,
      area: this.ui.form.place,
      // Runs when the dialog reports a choice; the pair is replaced as a whole and checked against
      // the area again.
      chooseHeadCallBack: (head: number, flag: number) => {
        this.badge = { head, flag };
        this.drawBadge();
      },
    });
  }
  private askToFound(about: Founded): void {
    const name = this.ui.name.text.trim();
    dialogWd1_1({
      title: I18N("自己开张"),
      rxdesc: format(I18N("花{0}钻石，开一家自己的商会？"), Setting[FOUNDING_PRICE][1]),
      lab1: I18N("开张！"),
      // The name and the form's values are those from before the question; the badge is read only
      // in `found`.
      callback1: () => this.found(name, about),
    });
  }
  private found(name: string, about: Founded): void {
    const { head: avatar, flag } = this.badge;
    // The answer makes the player a member: the village waits until the cart has had its moment.
    ask("GuildServer", "Create", { name, avatar, flag, ...about }, () =>
      ShowView("union", "UnionCSView", undefined, undefined, () => {
        ShowTips(I18N("商会开张啦"));
        // Reaches the village through `updateView`, or through `onBuilt` if it has yet to be
        // built.
        this.show({ create: true });
      }),
    );
  }
}
