import { DIAMONDS } from "#content/items";
import { FREE_BOXES } from "#content/settings";
import { Setting } from "#content/tab";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseDialog, HintSide, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { send } from "#net/ServerManager";
import type { Item, OreBox } from "#proto/gen/messages";
import { updateItem } from "#uikit/IconUtils";
import { itemPicture } from "#uikit/icons/itemLook";
import { itemName } from "#uikit/itemName";
import { dialogWd1_1 } from "#uikit/openPopups";
import { showRewardView } from "#uikit/rewards";
import { nextPrice, opensOf } from "./boxRules";
import type prefab from "./MineBlindBoxDialog.prefab";

const LOCK = "Miner:blindBoxAnim";
/** ms for which the prizes are seen before they go into the crates, and until these have changed places. */
const [LOOK, MIX] = [900, 1000];
const CRATES = [0, 1, 2];
/** ms between two crates that hop: the first when they stand still. */
const HOPS = 2200;

/** Three crates, one with the grand prize: the first is free, the others cost diamonds. */
export class MineBlindBoxDialog extends BaseDialog<typeof prefab, OreBox> {
  /** What came out of each. */
  private readonly prizes = new Map<number, Item>();
  private hops = 0;

  override oninit(): void {
    const { ui, inData: box } = this;
    const { normal, superRe } = box;
    updateItem(ui.grand, { itemId: superRe!.id, count: superRe!.count, click: 2 });
    ui.rules.onTap(() =>
      ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Below, { desc: "MINER_MAIN_35" }),
    );
    ui.close.onTap(() => this.leave());
    ui.leave.onTap(() => this.leave());
    // What was taken before stands where it began.
    for (let i = 0; i < (box.normalIndex ?? 0); i++) this.prizes.set(2 * i, normal[i]!);
    if (box.getSuper) this.prizes.set(1, superRe!);
    this.refresh();
    if (!opensOf(box)) this.mix([normal[0]!, superRe!, normal[1]!]);
    this.delayCall(HOPS, () => this.hop());
  }
  private get opens(): number {
    return this.prizes.size;
  }
  private refresh(): void {
    const { ui } = this;
    const price = nextPrice(this.opens);
    ui.crates.show(
      CRATES,
      ({ closed, open, prize }, i) => {
        const item = this.prizes.get(i);
        open.visible = !item && price !== undefined;
        open.show({ text: I18N("打开"), ...(price && { icon: itemPicture(DIAMONDS), cost: price }) });
        closed.node.opacity = item ? 110 : 255;
        prize.visible = !!item;
        if (item) updateItem(prize, { itemId: item.id, count: item.count, click: 2 });
      },
      { closed: (i) => this.openCrate(i), open: (i) => this.openCrate(i) },
    );
    const free = Setting[FREE_BOXES];
    if (price === 0) ui.word.text = format(I18N("免费开启次数: {0}/{1}"), this.opens, free);
    else ui.word.text = price ? format(Lang("MINER_MAIN_65"), `${price} ${itemName(DIAMONDS)}`) : I18N("都开完了");
    ui.leave.text = I18N(price === undefined ? "确定" : "不开了");
  }
  /** One of those that can be opened makes itself noticed. */
  private hop(): void {
    const waiting = this.ui.crates.cells.filter(({ open }) => open.visible);
    const one = waiting[this.hops++ % waiting.length];
    if (one) tween(one.closed.node).by(0.12, { y: 22 }, "quadOut").by(0.14, { y: -22 }, "quadIn").start();
  }
  /** Shows what is inside, then nobody knows any more where. */
  private mix(prizes: readonly Item[]): void {
    const { cells } = this.ui.crates;
    this.lock(LOCK);
    for (const [i, { closed, prize }] of cells.entries()) {
      const { id, count } = prizes[i]!;
      prize.visible = true;
      updateItem(prize, { itemId: id, count });
      tween(prize.node)
        .delay(LOOK / 1000)
        .to(0.2, { scale: 0.2, opacity: 0 }, "quadIn")
        .call(() => {
          prize.visible = false;
          Object.assign(prize.node, { scale: 1, opacity: 255 });
        })
        .start();
      const aside = [196, 0, -196][i]!;
      tween(closed.node)
        .delay(LOOK / 1000 + 0.2)
        .repeat(2, (t) =>
          t.by(MIX / 5000, { x: aside, angle: 8 }, "quadInOut").by(MIX / 5000, { x: -aside, angle: -8 }, "quadInOut"),
        )
        .start();
    }
    this.delayCall(LOOK + MIX, () => this.unlock(LOCK), 1, LOCK);
  }

  private openCrate(i: number): void {
    const price = nextPrice(this.opens);
    if (this.prizes.has(i) || price === undefined) return;
    if (price > getModel("ItemModel").getDiamonNum()) return ShowTips(I18N("钻石不足"));
    ask("MiningAdventureServer", "OpenBox", { boxId: this.inData.id!, isEnd: false }, ({ show }) => {
      const [prize] = show;
      if (!prize || this._closeFlag) return;
      this.prizes.set(i, prize);
      this.refresh();
      this.celebrate(i, prize);
      this.delayCall(500, () => showRewardView({ rewardData: show, type: 3 }), 1, "prize");
    });
  }
  private isGrand({ id, count }: Item): boolean {
    const { superRe } = this.inData;
    return id === superRe?.id && count === superRe.count;
  }
  private celebrate(i: number, prize: Item): void {
    const { node } = this.ui.crates.cells[i]!.prize;
    AudioManager.playSound(this.isGrand(prize) ? "sound/cardBest" : "sound/chest");
    const flash = node.parent!.add(new Node("flash"), -1);
    new Sprite(flash, { t: "sprite", pic: "tex/mine/bang" });
    flash.scale = 0.2;
    tween(flash)
      .to(0.15, { scale: 0.9 }, "quadOut")
      .to(0.3, { opacity: 0 })
      .call(() => flash.destroy())
      .start();
    node.scale = 0.3;
    tween(node).to(0.3, { scale: 1 }, "backOut").start();
  }

  private leave(): void {
    const found = [...this.prizes.values()].some((prize) => this.isGrand(prize));
    if (found || nextPrice(this.opens) === undefined) return this.finish();
    dialogWd1_1({ rxdesc: Lang("MINER_MAIN_37"), callback1: () => this.finish() });
  }
  private finish(): void {
    const id = this.inData.id!;
    const forget = () => getModel("MineDigModel").setFinishedBlindBox(id);
    // Without a line a crate may be opened only now, and its answer brings them back.
    send("MiningAdventureServer", "OpenBox", { boxId: id, isEnd: true }, forget);
    forget();
    this.close();
  }
}
