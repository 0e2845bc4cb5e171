/*
 * Runs the friends' screen: one list of cells serves friends, requests, recommendations, goodbyes
 * and blocked players, while hired staff get a layer of their own. `initPageIndex` sets the page,
 * sizes the list and calls `bring`, which draws what is known, fetches missing cards and draws
 * again. What differs between pages comes from the `Page` objects of `friendPages`, read through
 * the `page` getter. That getter depends on `typeIndex` and `choseIndex`, so both must be set
 * before anything is drawn. Changes in `FriendModel` lead back to `bring`.
 */
import { FRIEND_GIFTS_A_DAY, MOST_FRIENDS } from "#content/settings";
import { Setting } from "#content/tab";
import { ReleaseState } from "#engine/list/ReleaseController";
import type { CellOf } from "#engine/list/TableView";
import { screen } from "#engine/screen";
import { AudioManager } from "#main/AudioManager";
import { BaseView, CreatePanelLayer, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { I18N, Lang, LangWithParam } from "#main/text";
import { HttpUtils, type PlayerCard } from "#net/HttpUtils";
import { SystemUtils } from "#shared/SystemUtils";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { setPowerNumberShow } from "#uikit/numbers";
import type { Tabs } from "#uikit/pieces/Tabs";
import { playerName } from "#uikit/playerName";
import { lookAt, portraitOf } from "#uikit/players";
import { restAfterTap } from "#uikit/quickTaps";
import { TweenUtils } from "#uikit/TweenUtils";
import { diamonds, gold, power } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { openHiring } from "../hire/openHiring";
import { homeOf, isHere, seenText, stageText } from "../people";
import { hasClub } from "../sharing/club";
import type prefab from "./FriendView.prefab";
import { CLOTH } from "./FriendView.prefab";
import { FriendType, FriendType_3 } from "./friendTypes";
import { type Deed, friendPages, type Page } from "./pages";
import { PLACE } from "./parts";

type Cell = CellOf<View<"FriendView">["ui"]["people"]>;

/** Pages by their tabs; pages without one belong to the first. */
const tabs: readonly FriendType[] = [
  FriendType.YOUXIHAOYOU,
  FriendType.WEIXINHAOYOU,
  FriendType.TIANJIAHAOYOU,
  FriendType.HAOYOUTUIJIAN,
];
/**
 * Positions in `tabs` and in the prefab's `subTabs`; all three must keep the same order.
 */
const [CONTACTS, MEET, HIRE] = [1, 2, 3];
/** So many look over the hedge at once. */
const CURIOUS = 3;
/** Above the list of those who might become friends stand its two halves. */
const BELOW_TABS = 478;
/** So much of the screen is the hedge, and whoever looks over it. */
const [HEDGE, FACES] = [376, 470];
/**
 * `PAD` is room kept free around the rows, `LEAST` the number of rows shown however small the
 * screen is.
 */
const [PAD, LEAST] = [16, 2];
/**
 * Opacity out of 255 for the heads of those who are away.
 */
const FADED = 150;
/** Each lunch sends so many coins, ms after the one before, to the bar below the upper edge. */
const [COINS, NEXT, BAR] = [3, 80, 72];
const PACKED = { right: 4, top: -8, w: 76, h: 76 };
const WAITING = { right: -22, top: -30, w: 98, h: 98 };

/** The page is there already: only its tab is lit. */
function choose(row: Pick<Tabs, "changed" | "choose">, i: number): void {
  // The handler is taken off while the tab is chosen, so that lighting it cannot start
  // `initPageIndex` again, which itself calls this.
  const { changed } = row;
  row.changed = undefined;
  row.choose(i);
  row.changed = changed;
}

/** A picnic with everybody's friends, and the stand of those who have been hired. */
export class FriendView extends BaseView<typeof prefab, { page?: FriendType }> {
  override readonly music = "music/counter";
  private readonly model = getModel("FriendModel");
  private typeIndex = FriendType.None;
  private choseIndex = FriendType_3.HAOYOUSHENQING;
  /**
   * The pages act on the view only through these four: fetch and redraw, go to the friends, go to
   * the recommended, and let coins fly.
   */
  private readonly pages = friendPages(
    () => this.bring(),
    () => this.initPageIndex(FriendType.YOUXIHAOYOU),
    () => this.meet(FriendType_3.HAOYOUTUIJIAN),
    (uids) => this.fly(uids),
  );
  /**
   * What the list shows now, in its order. `fly` looks cells up by their position here, and the
   * count of blocked players is its length.
   */
  private rows: readonly PlayerCard[] = [];
  /** Everybody whom the screen has asked for. */
  private readonly cards = new Map<number, PlayerCard>();
  /**
   * Undefined until the layer has been created; after that the same one is kept for later visits.
   */
  private stand: View<"EmployLayer"> | undefined;

  override getTopNodeData(): TopNodeData {
    return { showNode: [power, gold, diamonds] };
  }

  override oninit(): void {
    const { ui } = this;
    ui.tabs.showTab(CONTACTS, hasClub());
    ui.tabs.red(CONTACTS, hasClub() && getModel("WechatHubModel").getRed());
    ui.tabs.lock(HIRE, !SystemUtils.isOpen("hire"));
    // Returning false keeps the current tab. The contacts' tab thus opens a dialog and never
    // becomes a page, and the hiring tab is refused while it may not open.
    ui.tabs.allowed = (i) => (i === CONTACTS ? this.enterClub() : i !== HIRE || this.mayHire());
    ui.bye.show({ name: I18N("告别"), icon: "tex/friends/bye", disc: "gold" });
    ui.bye.onTap(() => this.initPageIndex(FriendType.SHANCHUHAOYOU));
    ui.blocked.show({ name: I18N("已屏蔽"), icon: "tex/friends/blocked", disc: "blue" });
    ui.blocked.onTap(() => this.initPageIndex(FriendType.HEIMINGDAN));
    ui.want.onTap(() => this.meet());
    for (const face of [ui.face1, ui.face2, ui.face3]) face.onTap(() => this.meet());
    ui.people.releaseController.on("pullDown", (state) => state === ReleaseState.RELEASE && this.bring(true));

    // A page asked for by the opener wins over the one chosen by what is waiting.
    const first = this.inData.page ?? this.firstPage();
    // Goes through `meet`, which also picks the half; `initPageIndex` alone would keep whichever
    // half was set last.
    if (first === FriendType.TIANJIAHAOYOU) this.meet();
    else this.initPageIndex(first);
    ui.tabs.changed = (i) => (i === MEET ? this.meet() : this.initPageIndex(tabs[i]!));
    // The halves count from 1 in `FriendType_3`, because 0 is `None`, but the tabs count from 0.
    ui.asking.changed = (i) => this.meet(i + 1);
    this.registerListenerInView("FriendModel", this, () => this.delayCall(0, () => this.bring(), 1, "bring"));
    this.registerListenerInView("EmployModel", this, () => this.updateLabel());
  }
  /** Those whom the messaging app knows meet in its club. */
  private enterClub(): boolean {
    ShowDialog("friend", "WechatClubDialog");
    return false;
  }
  /**
   * Lunch goes before requests: with one gift and three requests the friends open, with no gift
   * and three requests those who ask. With neither it is the friends again.
   */
  private firstPage(): FriendType {
    const asks = !this.model.getGetRed() && this.model.getApplyRed();
    return asks ? FriendType.TIANJIAHAOYOU : FriendType.YOUXIHAOYOU;
  }

  /** Whoever was blocked or unblocked on a card comes or goes. */
  override onTop(): void {
    this.bring();
  }

  // ---- which page
  private get page(): Page {
    // Every type not named here falls back to `friends`, `None` included.
    const { friends, asking, meeting, leaving, blocked } = this.pages;
    if (this.typeIndex === FriendType.SHANCHUHAOYOU) return leaving;
    if (this.typeIndex === FriendType.HEIMINGDAN) return blocked;
    if (this.typeIndex !== FriendType.TIANJIAHAOYOU) return friends;
    return this.choseIndex === FriendType_3.HAOYOUSHENQING ? asking : meeting;
  }
  private mayHire(): boolean {
    return SystemUtils.mayOpen("hire");
  }
  /** Those who ask, or else those whom the player may know. */
  private meet(half = this.model.getApplyRed() ? FriendType_3.HAOYOUSHENQING : FriendType_3.HAOYOUTUIJIAN): void {
    // The half must be set first, since `initPageIndex` reads `page` and lights the half's tab
    // from it.
    this.choseIndex = half;
    this.initPageIndex(FriendType.TIANJIAHAOYOU);
  }
  private initPageIndex(page: FriendType): void {
    // Checked before `typeIndex` changes, so a refusal leaves the screen on its old page.
    if (page === FriendType.HAOYOUTUIJIAN && !this.mayHire()) return;
    const { ui } = this;
    this.typeIndex = page;
    // Goodbyes and blocked players have no tab: `indexOf` gives -1, which becomes 0, and the
    // friends' tab is lit.
    choose(ui.tabs, Math.max(tabs.indexOf(page), 0));
    const isHiring = page === FriendType.HAOYOUTUIJIAN;
    ui.picnic.visible = !isHiring;
    ui.stand.visible = isHiring;
    if (isHiring) return this.hire();
    const isMeeting = page === FriendType.TIANJIAHAOYOU;
    ui.asking.visible = isMeeting;
    // Needs the new `typeIndex`, as top and height of the list depend on the page.
    this.resize();
    // Recommendations are asked for only when there are none yet; coming back to the tab shows
    // those already there.
    if (isMeeting && this.page === this.pages.meeting && !this.page.uids().length) this.pages.recommend();
    choose(ui.asking, this.choseIndex - 1);
    ui.people.scrollTo(0);
    // Fetches the cards anew on each change of page, so that power and last visit are not left
    // over from an earlier look.
    this.bring(true);
  }
  /** As many whole rows as there is room for above the hedge. On small screens nobody looks over it. */
  override resize(): void {
    const { ui } = this;
    const isHome = this.typeIndex === FriendType.YOUXIHAOYOU;
    const top = this.typeIndex === FriendType.TIANJIAHAOYOU ? BELOW_TABS : CLOTH;
    // On a screen 1600 high the friends get 1600 - 392 - 16 - 470 = 722, the blocked 1600 - 392 -
    // 16 - 376 = 816, and those who ask 1600 - 478 - 16 - 376 = 730.
    const room = screen.h - top - PAD - (isHome ? FACES : HEDGE);
    const rows = Math.max(Math.floor(room / PLACE.h), LEAST);
    ui.people.node.replace({ top, h: rows * PLACE.h + PAD });
    // False only when `LEAST` forced more rows than fit; the list then reaches into the space of
    // the faces.
    ui.faces.visible = rows * PLACE.h <= room;
  }
  private hire(): void {
    openHiring(this);
    // `openHiring` runs on each visit, but the layer is built only while there is none.
    if (this.stand) return;
    CreatePanelLayer(
      "friend",
      "EmployLayer",
      (layer) => {
        this.stand = layer;
        this.mountLayer(layer);
      },
      { view: this },
      (root) => {
        // The layer's root is stretched over the holder and hung into it, so that showing or
        // hiding `stand` takes the layer along.
        root.place = { t: "box", w: "fill", h: "fill" };
        this.ui.stand.node.add(root);
      },
    );
  }

  // ---- who is on it
  /** `anew`: also those who are known already. */
  private bring(anew = false): void {
    // The stand draws itself; only the counts and red dots around it are this view's.
    if (this.typeIndex === FriendType.HAOYOUTUIJIAN) return this.updateLabel();
    // Unless `anew`, only uids without a card are asked for, so a redraw with everybody known
    // sends nothing.
    const wanted = [...this.page.uids(), ...this.curious].filter((uid) => anew || !this.cards.has(uid));
    // Draws at once with the cards at hand, so the list does not wait for the answer.
    this.draw();
    if (!wanted.length) return;
    const known = ({ data = [] }: { data?: PlayerCard[] }) => {
      // The answer may come after the screen has been closed; nothing may be drawn then.
      if (this._closeFlag) return;
      for (const card of data) this.cards.set(card.uid, card);
      this.draw();
    };
    HttpUtils.getCrossPlayerInfo(wanted, known, undefined, false);
  }
  /** Those who look over the hedge. */
  private get curious(): readonly number[] {
    const isHome = this.typeIndex === FriendType.YOUXIHAOYOU;
    return isHome ? this.model.getAllFriendData().apply.slice(0, CURIOUS) : [];
  }
  private known(uids: readonly number[]): PlayerCard[] {
    // Keeps the order of `uids` and drops those whose card has not come yet, since an empty array
    // vanishes in `flatMap`.
    return uids.flatMap((uid) => this.cards.get(uid) ?? []);
  }
  private draw(): void {
    const { ui, page } = this;
    const uids = page.uids();
    const cards = this.known(uids);
    // Sorting in place is harmless here: `known` has just built this array, and the model's lists
    // are not touched.
    this.rows = page.sort?.(cards) ?? cards;
    // The deeds are optional on a page, so a tap on one that it lacks does nothing.
    ui.people.show(this.rows, (cell, card) => this.fill(cell, card), {
      head: ({ uid }) => lookAt(uid),
      lunch: (card) => page.lunch?.(card).run?.(card.uid, (uids) => this.fly(uids)),
      yes: (card) => this.answer(page.yes, card),
      no: (card) => this.answer(page.no, card),
      act: (card) => page.act?.run(card),
    });
    // A few who are blocked leave most of the cloth free.
    const isQuiet = page === this.pages.blocked && this.rows.length > 0 && this.rows.length <= 2;
    // One or two blocked players fill a single row of the two columns, so the text moves up to
    // just below that row.
    ui.none.node.replace(
      isQuiet ? { top: CLOTH + PLACE.h + 24, bottom: HEDGE + PAD } : { top: CLOTH + 20, bottom: FACES + 50 },
    );
    // Three cases: a quiet note below few blocked players, nothing when there are uids, otherwise
    // the page's empty text with its way out. `uids` decides, not the rows, so the empty text does
    // not flash up while cards are still on their way.
    if (isQuiet) ui.none.show(Lang("HY_QUIET"));
    else if (uids.length) ui.none.visible = false;
    else ui.none.show(Lang(page.empty), page.way && I18N(page.way.text), page.way?.run);
    // The buttons go when the page is empty and has a way out, because `none` offers that instead.
    this.drawFoot(uids.length > 0 || !page.way);
    this.drawHedge();
    // Comes after `rows` is set, as the count of the blocked is taken from it.
    this.updateLabel();
  }
  private answer(deed: Deed | undefined, card: PlayerCard): void {
    // The list moves up when somebody is answered, and a quick second tap would hit the next
    // player.
    restAfterTap(this);
    deed?.run(card);
  }
  private fill(cell: Cell, card: PlayerCard): void {
    const { page } = this;
    const here = isHere(card);
    const lunch = page.lunch?.(card);
    // Pages that do not show when somebody was last seen draw everybody bright.
    const bright = here || !page.seen;
    cell.mat.pic = lunch?.color === "good" ? "tex/friends/gift" : `tex/friends/${bright ? "here" : "away"}`;
    setHeadPicByAvatarInfo(cell.head, card.avatarInfo, true, true);
    cell.head.node.opacity = bright ? 255 : FADED;
    cell.name.text = playerName(card.name);
    cell.street.text = homeOf(card);
    cell.power.text = setPowerNumberShow(card.power);
    cell.stage.text = stageText(card.stage);
    cell.seen.visible = !!page.seen;
    cell.seen.pic = here ? "tex/ui/pill/green" : "tex/ui/pill/night";
    cell.when.text = page.seen ? seenText(card) : "";
    cell.lunch.visible = !!lunch;
    if (lunch) {
      cell.lunch.color = lunch.color;
      cell.lunch.text = Lang(lunch.text);
      cell.lunch.icon = lunch.box;
      // What waits hops out of its button.
      const waits = lunch.color === "good";
      cell.lunch.ui.icon.node.replace(waits ? WAITING : PACKED);
    }
    // A text here replaces the buttons: while it is not empty, `yes`, `no` and `act` are hidden.
    const done = page.done?.(card) ?? "";
    cell.done.text = done;
    for (const name of ["yes", "no", "act"] as const) {
      cell[name].visible = !!page[name] && !done;
      cell[name].text = Lang(page[name]?.text ?? "");
    }
    // The same cells serve the other pages too, so the colour has to be set back.
    if (page === this.pages.leaving) cell.act.color = "danger";
    else cell.act.color = "second";
  }

  /** What was in their lunch boxes goes to where gold is counted, one place after the other. */
  private fly(uids: readonly number[]): void {
    // Only cells that the list holds now send coins. They start 80 ms apart: after 1, 81 and 161
    // ms for the first three.
    const eaten = this.ui.people.cells.filter(({ at }) => uids.includes(this.rows[at]?.uid ?? 0));
    const gold = { x: 0, y: screen.h / 2 - BAR };
    for (const [i, { ui }] of eaten.entries())
      this.delayCall(
        NEXT * i + 1,
        () =>
          TweenUtils.flyEffect(this.rootNode, "tex/ui/icon/gold", gold, ui.lunch.node.toWorld(), COINS, () =>
            AudioManager.playSound("sound/coin"),
          ),
        1,
        ui,
      );
  }

  // ---- below
  private drawFoot(on: boolean): void {
    // Taps are bound anew on each draw to the page drawn here, so a button never runs a deed of
    // the page before.
    const { ui, page } = this;
    for (const name of ["main", "other"] as const) {
      ui[name].visible = on && !!page[name];
      ui[name].text = Lang(page[name]?.text ?? "");
      ui[name].onTap(() => page[name]?.run());
    }
  }
  /** Those who ask look over it; with nobody there, only he is. */
  private drawHedge(): void {
    const { ui } = this;
    const isHome = this.typeIndex === FriendType.YOUXIHAOYOU;
    ui.bye.visible = ui.blocked.visible = ui.candidate.visible = isHome;
    // Empty on all pages but the friends', which hides faces and `want` there without a check of
    // their own. Players whose card is still missing are skipped, and the next ones move up.
    const shown = this.curious.flatMap((uid) => this.cards.get(uid) ?? []);
    const faces = [ui.face1, ui.face2, ui.face3];
    for (const [i, hands] of [ui.hands1, ui.hands2, ui.hands3].entries()) {
      const card = shown[i];
      faces[i]!.visible = !!card;
      // Hands are hidden by themselves on small screens, where `resize` hides the faces.
      hands.visible = !!card && ui.faces.visible;
      if (card) faces[i]!.pic = portraitOf(card.avatarInfo, card.hero_id);
    }
    ui.want.visible = this.curious.length > 0;
    // Counts all who ask, not just the three who are shown.
    ui.wanting.text = LangWithParam("HY_MORE", [this.model.getApplyRed()]);
  }
  private updateLabel(): void {
    const { ui, model } = this;
    const employ = getModel("EmployModel");
    const asks = model.getApplyRed();
    ui.tabs.red(0, model.getGetRed());
    ui.tabs.red(MEET, asks);
    ui.tabs.red(HIRE, employ.getMainRed() > 0 || employ.checkIsTanhao());
    ui.asking.red(0, asks);
    const isBlocked = this.typeIndex === FriendType.HEIMINGDAN;
    ui.knownOf.text = isBlocked ? I18N("已屏蔽") : I18N("好友");
    // Blocked players are only counted; friends are set against the most allowed, such as 2/50
    // with a setting of 50.
    ui.known.text = isBlocked ? this.rows.length : `${model.getAllFriendCount()}/${Setting[MOST_FRIENDS]}`;
    ui.lunches.visible = !isBlocked;
    ui.eaten.text = `${model.getSendFriendCount()}/${Setting[FRIEND_GIFTS_A_DAY]}`;
  }
}
