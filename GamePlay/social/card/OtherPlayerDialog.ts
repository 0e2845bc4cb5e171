/*
 * Shows another player's team and facts, and offers what can be done with them: compare, spar,
 * befriend, talk, block, or only take up a challenge. What stays the same is written once on
 * opening; what depends on friendship and blocking is drawn by drawTies, again after each change.
 * The models hold that state, not the dialog, and the server is asked before they change.
 */
import { tab } from "#content/tab";
import { escapeText } from "#engine/text";
import { stopTweens, tween } from "#engine/tween";
import { BaseDialog, ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import type { OtherUserInfo } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationType";
import { SystemUtils } from "#shared/SystemUtils";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { setPowerNumberShow } from "#uikit/numbers";
import { dialogWd1_1 } from "#uikit/openPopups";
import { playerName } from "#uikit/playerName";
import { isRobot } from "#uikit/smallHelpers";
import { spar } from "../spar/spar";
import { guildFact, powerFact, streetFact, writeFact } from "./facts";
import type prefab from "./OtherPlayerDialog.prefab";
import { type Seat, showCrew } from "./showCrew";

export interface OtherPlayerCardParams {
  data: OtherUserInfo;
  /** Whose team it shows, and who would fight. */
  fType: FormationType;
  /** 1: all that can be done here is to take up a challenge. */
  sType?: 1;
  /**
   * Runs on a tap on the challenge button, before the card closes. Without it the tap does nothing
   * and the card stays open.
   */
  challengeCallBack?: () => void;
  /** Before a private talk begins: the chat closes, to open anew. */
  updateFunc?: () => void;
}

/** Below it nobody has room to hide. */
const ROOM = 1460;
/** Every so many ms another hero plays. */
const TURN = 1500;

/** Somebody else's shop: the crew in its window, and what can be done about it. */
export class OtherPlayerDialog extends BaseDialog<typeof prefab, OtherPlayerCardParams> {
  override oninit(): void {
    const { ui } = this;
    const { data, sType, challengeCallBack } = this.inData;
    ui.title.text = playerName(data.name ?? "");
    setHeadPicByAvatarInfo(ui.head, data.avatarInfo, true, true);
    // This is the power of the team shown, the first entry of powerInfo; the player's highest
    // power stands among the facts.
    ui.power.text = setPowerNumberShow(data.powerInfo[0]?.power ?? 0);
    const facts = [
      powerFact(I18N("最高战力"), data.power),
      [I18N("最高关卡"), tab.stage[data.stageId ?? 0]?.ib ?? 0] as const,
      guildFact(data.guildInfo),
      ...streetFact(data.serverName),
    ];
    ui.facts.show(facts, writeFact);
    this.drawTeam();
    ui.spies.visible = this.rootNode.h >= ROOM;

    // With sType 1 the visit buttons give way to the challenge and its reason; drawTies and
    // drawBlock hide the rest by the same test.
    ui.visit.visible = sType !== 1;
    ui.challenge.visible = ui.why.visible = sType === 1;
    ui.why.text = I18N("赢了这支队伍，才有得谈");
    ui.challenge.onTap(() => {
      challengeCallBack?.();
      if (challengeCallBack) this.close();
    });
    ui.compare.onTap(() => ShowDialog("player", "OtherPlayerPKPowerDialog", data));
    ui.spar.onTap(() => this.askToSpar());
    ui.block.onTap(() => this.block());
    ui.friend.onTap(() => (this.isFriend ? this.part() : this.befriend()));
    ui.talk.onTap(() => this.talk());
    // Only FriendModel is watched, so a friendship that changes while the card is open shows at
    // once. A change to the blacklist has to call drawTies itself.
    this.keepDrawn(() => this.drawTies(), "FriendModel");
  }

  // ---- the crew
  private drawTeam(): void {
    const crew = showCrew(this.ui, this.inData.data, (n, id) => this.lookAtHero(n, id));
    let turn = 0;
    // The heroes take turns: with three of them turn gives 0, 1, 2, 0 and so on. An empty crew
    // must not start the timer, as a remainder by zero finds no seat to hop.
    if (crew.length) this.delayCall(TURN, () => this.hop(crew[turn++ % crew.length]!), Number.POSITIVE_INFINITY);
  }
  private hop(n: Seat): void {
    const { node } = this.ui[`seat${n}`].ui.stands;
    // A tap can come in the middle of a timed hop. Two tweens would pull at the same scale, so the
    // old one stops; the new one ends at 1 from wherever it begins.
    stopTweens(node);
    tween(node)
      .to(0.12, { scaleX: 1.06, scaleY: 0.9 })
      .to(0.14, { scaleX: 0.96, scaleY: 1.08 }, "quadOut")
      .to(0.2, { scaleX: 1, scaleY: 1 }, "backOut")
      .start();
  }
  private lookAtHero(n: Seat, id: number): void {
    this.hop(n);
    // Somebody else may have been asked for since.
    getModel("OtherPlayerModel").setOtherPlayerData(this.inData.data);
    ShowView("heroesView", "OtherHeroDetailDialog", { id });
  }

  // ---- what can be done
  private askToSpar(): void {
    const { data, fType } = this.inData;
    const text = fType === FormationType.PVE ? "PLARER_1" : "PLARER_2";
    // The name is escaped because rxdesc takes markup: a player called "<size=99>Al" would
    // otherwise change the look of the question.
    dialogWd1_1({
      title: Lang("PLARER_FIGHT"),
      rxdesc: LangWithParam(text, [escapeText(playerName(data.name ?? ""))]),
      lab1: Lang("CURRENCY_TEXT_5"),
      lab2: Lang("CURRENCY_TEXT_4"),
      // The card closes only when spar calls back, so answering the question does not close it by
      // itself.
      callback1: () => spar(data.id!, fType, () => this.close()),
    });
  }
  /** Whoever is blocked can only be unblocked. */
  private drawTies(): void {
    const { friend, talk, known } = this.ui;
    const { id = 0 } = this.inData.data;
    this.drawBlock();
    talk.visible = getModel("ChatModel").isThere() && !this.blocked;
    // Robots can't be befriended, but whoever is a friend already keeps the button, so that the
    // friendship can be ended.
    const meets = SystemUtils.isOpen("friend") && (this.isFriend || !isRobot(id));
    friend.visible = meets && !this.blocked;
    friend.text = this.isFriend ? I18N("告别") : I18N("加好友");
    friend.color = this.isFriend ? "danger" : "good";
    // The row goes when both of its buttons are hidden, or it would leave an empty strip.
    known.visible = this.inData.sType !== 1 && (talk.visible || friend.visible);
  }
  private get isFriend(): boolean {
    return getModel("FriendModel").isFriend(this.inData.data.id!);
  }
  /**
   * This only sends a request. The button keeps its word until the other player agrees and
   * FriendModel changes.
   */
  private befriend(): void {
    ask("FriendServer", "Apply", { ids: [this.inData.data.id!] }, () => ShowTips(Lang("HY_44")));
  }
  private part(): void {
    const id = this.inData.data.id!;
    dialogWd1_1({
      title: Lang("HY_5"),
      rxdesc: Lang("HY_22"),
      callback1: () =>
        ask("FriendServer", "Delete", { id }, () => {
          ShowTips(Lang("HY_32"));
          // The friend is taken out of the model only once the server has answered; that change
          // also redraws the button.
          getModel("FriendModel").leaveOut([id], "friends");
        }),
    });
  }
  private talk(): void {
    const { data, updateFunc } = this.inData;
    updateFunc?.();
    // The card closes only if there was an updateFunc to run; the invitation comes last, after the
    // old chat has gone.
    if (updateFunc) this.close();
    getModel("ChatModel").invitePrivateChat(data);
  }
  private drawBlock(): void {
    const { block } = this.ui;
    block.visible = this.inData.sType !== 1;
    block.ui.icon.pic = "tex/card/block";
    block.ui.name.text = this.blocked ? I18N("解除屏蔽") : I18N("屏蔽");
  }
  private get blocked(): boolean {
    return getModel("BlackListModel").isInBlackList(this.inData.data.id!);
  }
  private block(): void {
    const uid = this.inData.data.id!;
    if (this.blocked)
      ask("BlacklistServer", "Remove", { uid }, (reply) => {
        // The model merges what it is sent and so can't learn of a removal that way; the entry is
        // switched off by hand. Placing needs no such step here.
        getModel("BlackListModel").removeFromList(reply.uid);
        this.blockChanged("HY_45");
      });
    else ask("BlacklistServer", "Place", { uid }, () => this.blockChanged("HY_29"));
  }
  private blockChanged(text: string): void {
    ShowTips(Lang(text));
    this.drawTies();
  }
}
