/*
 * Shows one red envelope from the data it was opened with and asks the server for nothing until
 * the player says thanks. The player's own entry among the takers decides most of it: which half
 * of the middle part is seen, whether the envelope is torn open, and whether thanks can be
 * offered. A thank-you goes to the server first; its answer then posts the chat message, shows a
 * tip and closes the dialog.
 */
import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import type { GrabEnvelopeInfo, RedEnvelope } from "#proto/gen/messages";
import { fitList } from "#uikit/fitList";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { itemPicture } from "#uikit/icons/itemLook";
import { playerName } from "#uikit/playerName";
import type prefab from "./UnionGetRedEnvelopeDialog.prefab";

/** Just taken or sent; else it is only looked at. */
const TAKEN = 1;
/** What canSendRedThank says. */
const MAY_THANK = 3;

/** One red envelope, and who got what. */
export class UnionGetRedEnvelopeDialog extends BaseDialog<
  typeof prefab,
  { info: RedEnvelope; redEnvelopeType: 1 | 2 }
> {
  override oninit(): void {
    const { ui } = this;
    const { info, redEnvelopeType } = this.inData;
    const { from, takers } = info;
    const { num, award, item } = tab.unionRedbg[info.tbId ?? 1]!;
    const icon = itemPicture(award[0]);
    const own = takers.find(isMe);
    setHeadPicByAvatarInfo(ui.head, from?.avatarInfo);
    ui.whose.text = format(I18N("{0}的红包"), from?.name ? playerName(from.name) : I18N("有人"));
    ui.got.visible = !!own;
    ui.nothing.visible = !own;
    ui.gain.show({ icon, count: own?.num ?? 0 });
    ui.count.text = format(I18N("{1}份里拿走了{0}份"), takers.length, num);
    ui.all.show({ icon, count: award[1] });
    // Nobody is luckiest while shares are left, since a bigger one may still come. With 5 of 5
    // taken as 214, 96, 321, 187, 182 it is the third. The sort works on a copy, so the rows keep
    // their order, and of two equal shares the earlier one wins.
    const luckiest = takers.length < num ? undefined : [...takers].sort((a, b) => (b.num ?? 0) - (a.num ?? 0))[0];
    ui.takers.show(takers, (cell, taker) => {
      setHeadPicByAvatarInfo(cell.head, taker.avatarInfo);
      cell.name.text = taker.name ? playerName(taker.name) : I18N("有人");
      cell.name.style = taker === own ? "q2" : "body";
      // Compared by identity: the sorted copy holds the same taker objects, so one row at most is
      // marked.
      cell.lucky.visible = taker === luckiest;
      cell.share.show({ icon, count: taker.num ?? 0 });
    });
    fitList(ui.takers, takers.length);
    this.drawThanks(own);
    ui.envelope.pic = `tex/envelope/${tab.item[item]!.icon}`;
    ui.envelope.visible = !!own && redEnvelopeType === TAKEN;
    if (ui.envelope.visible) this.tear();
  }
  /** It shakes, bursts open, and the share jumps out. */
  private tear(): void {
    const { envelope, got } = this.ui;
    // Shrunk to nothing until its own tween starts. The envelope waits 0.25, shakes for 3 × 0.12
    // and bursts for 0.12, ending at 0.73; the share starts at 0.7, just as the burst fades.
    got.node.scale = 0;
    tween(envelope.node)
      .delay(0.25)
      .repeat(3, (t) => t.to(0.06, { angle: 8 }).to(0.06, { angle: -8 }))
      .to(0.12, { scale: 1.3, opacity: 0, angle: 0 })
      .start();
    tween(got.node).delay(0.7).to(0.25, { scale: 1 }, "backOut").start();
  }

  /** For a share of somebody else's. */
  private drawThanks(own: GrabEnvelopeInfo | undefined): void {
    const { thank } = this.ui;
    const { id = 0, from } = this.inData.info;
    const model = getModel("UnionModel");
    thank.visible = !!own && !!from?.name && !isMe(from) && model.canSendRedThank(id) === MAY_THANK;
    // The model is asked again on tapping, because its answer may have changed since the button
    // was drawn. 1 and 2 give a reason to show; the empty text of 3 lets the request through.
    thank.onTap(() => {
      const why = { 1: "UNION_TEXT_51", 2: "UNION_TEXT_52", 3: "" }[model.canSendRedThank(id)];
      if (why) return ShowTips(Lang(why));
      ask("GuildServer", "SendThanks", { id }, () => {
        const name = from?.name ?? "";
        const content = format(Lang("UNION_TEXT_50"), playerName(name), own?.num ?? 0);
        getModel("ChatModel").sendUnionRedEnvelope({ content, name });
        ShowTips(I18N("感谢成功"));
        if (!this._closeFlag) this.close();
      });
    });
  }
}
/** Envelopes know people by their names alone: as the server has them, in whatever language they are read. */
const isMe = ({ name }: { name?: string }): boolean =>
  !!name && name === getModel("UserModel").getDataByKey("user")?.name;
