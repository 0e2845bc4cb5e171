/*
 * Shows the envelopes lying in the guild and those in the player's bag, one tab for each, in the
 * same list. The lying ones come with the opening data and are fetched again after a grab or a
 * return to that tab; the player's own are counted from the bag at each drawing. Opening, looking
 * and giving all go through the server, and the answer may open the dialog for a single envelope
 * on top of this one.
 */
import { ENVELOPES_A_DAY } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { ask, enter } from "#net/ask";
import { send } from "#net/ServerManager";
import type { RedEnvelope } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import { fitList } from "#uikit/fitList";
import { itemName } from "#uikit/itemName";
import { written } from "#uikit/numbers";
import { dialogWd1_3 } from "#uikit/openPopups";
import { playerName } from "#uikit/playerName";
import type prefab from "./UnionRedEnvelopeDialog.prefab";

type Cell = CellOf<View<"UnionRedEnvelopeDialog">["ui"]["envelopes"]>;
/**
 * Indexes of the tabs, in the order in which the prefab names them.
 */
const [TAKE, GIVE] = [0, 1];
/** Where they come from, a row of systemOpen. */
const PIGGY_BANK = 162;

/** Red envelopes: those of others, and those that the player can give. */
export class UnionRedEnvelopeDialog extends BaseDialog<typeof prefab, { redEnvelopes?: RedEnvelope[] }> {
  private readonly model = getModel("UnionModel");
  /**
   * What the server last said; `reload` replaces the whole list.
   */
  private lying: RedEnvelope[] = [];
  private tab = TAKE;

  override oninit(): void {
    const { ui } = this;
    this.model.setRedEnvBtnVisible(false);
    this.lying = this.inData.redEnvelopes ?? [];
    // Starts on the giving tab only if there is nothing to take and something to give. With both
    // lists empty it stays on the taking tab.
    if (!this.lying.some((one) => this.canTake(one)) && this.own.length) this.tab = GIVE;
    // Chosen before `changed` is set, so this first choice cannot set off the handler and its
    // request.
    ui.tabs.choose(this.tab);
    ui.tabs.changed = (tab) => {
      this.tab = tab;
      this.draw();
      if (tab === TAKE) this.reload();
    };
    this.keepDrawn(() => this.draw(), "UnionModel", "ItemModel");
  }
  private reload(): void {
    ask("GuildServer", "GetRedEnvelopes", {}, ({ redEnvelopes }) => {
      // The answer may come after the player has closed the dialog.
      if (this._closeFlag) return;
      this.lying = redEnvelopes;
      this.draw();
    });
  }
  /**
   * One without an expiry counts as run out, because 0 is never later than the server's time.
   */
  private canTake(one: RedEnvelope): boolean {
    return !one.selfTaken && !isEmpty(one) && (one.expire ?? 0) > getModel("UserModel").getServerTime();
  }
  /** Rows of unionRedbg, one for each that is in the bag. */
  private get own(): number[] {
    // Two of kind 1 and one of kind 3 in the bag give [1, 1, 3], so each envelope gets a cell of
    // its own. A kind that is not in the bag adds nothing.
    const items = getModel("ItemModel");
    return Object.entries(tab.unionRedbg).flatMap(([kind, row]) =>
      Array.from({ length: items.getItemNumById(row!.item) }, () => Number(kind)),
    );
  }

  private draw(): void {
    const { ui, model, own, lying } = this;
    const most = Setting[ENVELOPES_A_DAY];
    ui.today.text = `${Lang("UNION_UI_66")} ${model.getGrabRedEnvelope()}/${most}`;
    ui.tabs.red(GIVE, model.canGiveEnvelope());
    const takes = this.tab === TAKE;
    const feed = () => SystemUtils.systemJump(PIGGY_BANK, undefined, true);
    if (takes) {
      ui.none.show(I18N("桌上还没有红包。储钱罐里藏着一个。"), I18N("储钱罐"), feed);
      ui.envelopes.show(lying, (cell, one) => this.drawLying(cell, one));
    } else {
      ui.none.show(I18N("您还没有能发的红包。储钱罐的最后一个盒子里有。"), I18N("储钱罐"), feed);
      ui.envelopes.show(own, (cell, kind) => this.drawOwn(cell, kind));
    }
    // Counts the entries of the chosen tab, then turns them into rows of three: 7 envelopes need 3
    // rows.
    const count = (takes ? lying : own).length;
    ui.none.visible = !count;
    fitList(ui.envelopes, Math.ceil(count / 3));
  }
  private drawLying(cell: Cell, one: RedEnvelope): void {
    const { tbId = 1, from, expire = 0, takers, selfTaken } = one;
    const { num, des } = tab.unionRedbg[tbId]!;
    // Taken by the player or with no share left: either way it can only be looked at, and picture,
    // words, colour and tap all follow from this.
    const seen = selfTaken || isEmpty(one);
    const left = DateTool.leftTimeFormat(DateTool.secondsTo(expire));
    cell.name.text = from?.name ? playerName(from.name) : I18N("有人");
    cell.envelope.pic = seen ? "tex/envelope/torn" : pictureOf(tbId);
    cell.count.text = `${takers.length}/${num}`;
    cell.title.text = I18N(des);
    cell.says.text = seen ? I18N(selfTaken ? "已领取" : "抢完了") : format(I18N("还有{0}"), left);
    cell.act.text = I18N(seen ? "看看" : "打开");
    cell.act.color = seen ? "second" : "main";
    cell.act.onTap(() => (seen ? this.look(one) : this.open(one)));
  }
  private drawOwn(cell: Cell, kind: number): void {
    const { item, num, des, award } = tab.unionRedbg[kind]!;
    cell.name.text = itemName(item);
    cell.title.text = I18N(des);
    cell.envelope.pic = pictureOf(kind);
    cell.count.text = `0/${num}`;
    cell.says.text = format(I18N("一共{0}"), written(award[1]));
    cell.act.text = I18N("发给大家");
    cell.act.color = "good";
    cell.act.onTap(() => this.askToGive(kind));
  }

  private open({ id = 0 }: RedEnvelope): void {
    // Type 1 makes the next dialog tear the envelope open. The list is fetched again even if no
    // `info` came, since the shares have probably changed.
    ask("GuildServer", "GrabRedEnvelope", { id }, ({ info }) => {
      if (info) ShowDialog("union", "UnionGetRedEnvelopeDialog", { info, redEnvelopeType: 1 });
      this.reload();
    });
  }
  private look({ id = 0 }: RedEnvelope): void {
    // Type 2: the same dialog without the tearing, as nothing is taken here.
    enter("GuildServer", "GetRedEnvelopeInfo", { id }, ({ info }) => {
      if (info) ShowDialog("union", "UnionGetRedEnvelopeDialog", { info, redEnvelopeType: 2 });
    });
  }

  /**
   * The limit itself is already enough: at exactly ENVELOPES_A_DAY taken, this is false.
   */
  private get canShare(): boolean {
    return this.model.getGrabRedEnvelope() < Setting[ENVELOPES_A_DAY];
  }
  /** Whoever has taken enough today gets no share of their own envelope. */
  private askToGive(kind: number): void {
    const { model } = this;
    // Asks nothing if the player still gets a share, or if the flag is set that `callback3` sets
    // below; the envelope then goes out at once.
    if (this.canShare || model.redEnvelopeTipFlag) return this.give(kind);
    dialogWd1_3({
      rxdesc: Lang("UNION_UI_87"),
      select: model.redEnvelopeTipFlag,
      callback1: () => this.give(kind),
      callback3: () => model.setRedEnvelopeTipFlag(),
    });
  }
  private give(kind: number): void {
    // Read before sending, because the sender's own share counts towards the day. With one take
    // left this is true now, but might be false by the time the answer is here, and the player
    // would not see what they got.
    const shares = this.canShare;
    send("GuildServer", "SendRedEnvelope", { id: kind }, ({ code, info }) => {
      if (code === RET.Success && shares && info)
        ShowDialog("union", "UnionGetRedEnvelopeDialog", { info, redEnvelopeType: 1 });
      // Drawn again whatever the code says, so that the list matches the bag.
      if (!this._closeFlag) this.draw();
    });
  }
}

/**
 * Full once there are as many takers as the row has shares: 5 of 5 is empty, 4 of 5 is not. A
 * missing `tbId` is read as row 1.
 */
const isEmpty = ({ tbId = 1, takers }: RedEnvelope): boolean => takers.length >= tab.unionRedbg[tbId]!.num;
const pictureOf = (kind: number): string => `tex/envelope/${tab.item[tab.unionRedbg[kind]!.item]!.icon}`;
