/*
 * Lets the player choose a kind of chest, open a batch of it and collect the prize of the score
 * card. `choose` sets the current kind and redraws through `refresh`, which also runs when
 * ChestModel changes. Opening passes from the server's answer through the sneeze and the reward
 * pop-up to `opened`, where the card grows. Until then `opening` keeps redraws from putting the
 * chest back into its waiting pose.
 */
import { tab } from "#content/tab";
import type { CellOf } from "#engine/list/TableView";
import { tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseLayer, HintSide, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { ask, askInTurn } from "#net/ask";
import { SystemUtils } from "#shared/SystemUtils";
import { fitShow } from "#uikit/fitShow";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import type { GetReward } from "#uikit/popups/rewards/GetReward";
import { type RewardButtons, showRewardView } from "#uikit/rewards";
import { nameButton } from "../guide/buttons";
import type prefab from "./BoxMainView.prefab";
import { BoxOpenAni } from "./BoxOpenAni";
import { batchOf } from "./chestRules";
import { oddsText } from "./odds";
import { ScoreCard } from "./ScoreCard";

type Cell = CellOf<View<"BoxMainView">["ui"]["kinds"]>;

/** Kept on this device: the player wants to see only what was in it. */
const SKIPS = "BoxOpenViewJumpAni";
/**
 * `drawn` is the height of `acting` in the prefab; the two have to change together.
 */
const FIT = { drawn: 620, largest: 1.12 };
/** How far the floor reaches above the counter. */
const FLOOR = 60;
const RISEN = 10;

/** The stall where chests are opened: what opening them brings is above, the chests are on the counter. */
export class BoxMainView extends BaseLayer<typeof prefab, { thrIdx?: number }> {
  private readonly model = getModel("ChestModel");
  /**
   * `boxNowIndex` and the list count positions in this array, while the model and the server want
   * the row's `id`. The two must not be mixed.
   */
  private readonly kinds = Object.values(tab.chest).map((row) => row!);
  /** The chosen kind, from 0. */
  private boxNowIndex = 0;
  private show!: BoxOpenAni;
  private card!: ScoreCard;
  /** From the sneeze until the player has seen what was in it. */
  private opening = false;
  /** What was in the chests, while the player looks at it. */
  private rewardView: GetReward | undefined;

  private get chosen() {
    return this.kinds[this.boxNowIndex]!;
  }
  private held(id = this.chosen.id): number {
    return this.model.getBoxDataById(id).count;
  }
  /**
   * The count itself serves as the test, so 0 means no match: counts of 0, 0 and 5 give index 2.
   * With no chests at all, -1 is raised to 0, so that `chosen` still has a row.
   */
  private get firstHeld(): number {
    return Math.max(
      this.kinds.findIndex(({ id }) => this.held(id)),
      0,
    );
  }
  private get batch(): number {
    return batchOf(this.held(), getModel("BattleModel").getStageId());
  }

  override oninit(): void {
    const { ui } = this;
    this.show = new BoxOpenAni(ui);
    this.card = new ScoreCard(ui);
    ui.previous.onTap(() => this.choose(this.boxNowIndex - 1));
    ui.following.onTap(() => this.choose(this.boxNowIndex + 1));
    ui.open.onTap(() => this.open());
    // While a chest is being opened the guide gets no button to point at.
    nameButton(this, "openChest", () => (this.opening ? undefined : ui.open.node));
    ui.claim.onTap(() => this.claim());
    ui.rules.onTap(() => ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Below, { desc: "CHEST_RULE" }));
    ui.skip.checked = !!getLoaclDataWithUId(SKIPS);
    ui.skip.onChange((on) => setLoaclDataWithUId(SKIPS, on));
    tween(ui.wheel.node)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.by(40, { angle: -360 }))
      .start();
    this.resize();
    // Set before `keepDrawn`, whose `refresh` reads the chosen kind. A `thrIdx` of 0 counts as no
    // wish and leads to the first kind held.
    this.boxNowIndex = this.inData?.thrIdx || this.firstHeld;
    this.keepDrawn(() => this.refresh(), "ChestModel");
    this.card.show(this.model.getData());
    this.choose(this.boxNowIndex);
  }
  /** The show shrinks where the screen is low; all else keeps its size. */
  override resize(): void {
    const { acting, stage, sky, counter } = this.ui;
    const { scale, above } = fitShow(this.node, stage.node, acting.node, FIT);
    // The floor shrinks with the show, so the sky has to follow it: with a counter of 362 and a
    // scale of 0.8 it ends at 362 + 48 = 410.
    sky.node.replace({ top: -above, bottom: counter.node.h + FLOOR * scale });
  }
  /** Its tab was chosen again, perhaps for a certain kind. */
  override onShow(index = 0): void {
    // Whoever went elsewhere from the pop-up has seen enough.
    this.opening = false;
    this.resize();
    this.card.show(this.model.getData());
    // Index 0 stands for no wish. The last kind then stays as long as some of it are left;
    // otherwise the first kind held takes its place.
    this.choose(index || (this.held() ? this.boxNowIndex : this.firstHeld));
  }

  private refresh(): void {
    const { ui } = this;
    ui.skipping.visible = SystemUtils.isOpen("chestOpenJump");
    ui.kinds.show(this.kinds, (cell, { id, icon }, i) => this.fill(cell, id, icon, i), {
      slot: (_, i) => this.choose(i),
    });
    const count = this.held();
    ui.title.text = `${Lang(this.chosen.name)} ×${count}`;
    ui.open.text = count ? format(Lang("CHEST_10"), this.batch) : Lang("CHEST_WU");
    ui.open.color = count ? "main" : "off";
    // A model change during the sneeze comes through here too, and would cut the show short
    // without this test.
    if (!this.opening) this.show.wait(this.chosen.bic, count > 0);
  }
  private fill(cell: Cell, id: number, icon: string, i: number): void {
    const [count, chosen] = [this.held(id), i === this.boxNowIndex];
    cell.plate.pic = `tex/ui/panel/${chosen ? "stripDone" : "card"}`;
    // The awake picture is asked for only when the kind is both chosen and held, so each icon
    // needs a second one with that ending.
    cell.kind.pic = `tex/ui/item/${icon}${chosen && count ? "Awake" : ""}`;
    cell.kind.node.opacity = count ? 255 : 110;
    cell.glints.visible = chosen && count > 0;
    cell.held.text = `×${count}`;
    cell.waits.show(count > 0 && !getModel("GuideModel").isGuiding());
    tween(cell.slot.node)
      .to(0.1, { y: chosen ? RISEN : 0 }, "quadOut")
      .start();
  }

  private choose(index: number): void {
    // Steps past either end are ignored, so the arrows can pass index - 1 or + 1 unchecked.
    if (!this.kinds[index]) return;
    this.boxNowIndex = index;
    const { ui, chosen: kind } = this;
    ui.previous.visible = index > 0;
    ui.following.visible = index < this.kinds.length - 1;
    ui.odds.text = oddsText(kind.id);
    this.refresh();
  }

  private open(): void {
    // Taken once, at the tap. The getters would follow a later choice or a changed stock, and
    // `opened` has to get the number that was asked for.
    const { chosen: kind, batch: count } = this;
    if (!count) return ShowTips(Lang("CHEST_SHU"));
    askInTurn(this, "ChestServer", "Open", { id: kind.id, count }, ({ show }) => {
      AudioManager.playSound("sound/chest");
      this.opening = true;
      // A function, so that `again` counts what is left when the pop-up opens and not when the
      // answer arrives.
      const showRewards = () =>
        showRewardView({
          rewardData: show,
          showBtn: this.again(),
          initCallBack: (view) => {
            this.rewardView = view;
          },
          // New players meet who slept in it; what else there was lies in the bag.
          greetsOnly: getModel("GuideModel").isGuiding(),
          callBack: () => this.opened(count),
        });
      if (getLoaclDataWithUId(SKIPS)) return showRewards();
      // Held until the sneeze calls back, and released under the same key before the pop-up
      // appears. A show that never called back would leave the screen locked.
      this.lock("BoxMainView:open");
      this.show.sneeze(() => {
        this.unlock("BoxMainView:open");
        showRewards();
      });
    });
  }
  /** More of the same, from the pop-up that shows what was in the last. */
  private again(): RewardButtons | undefined {
    // Fixes the batch that the button names, so that the same number is sent. After each answer it
    // is built anew from what is left: if 10 can be opened at once and 14 are held, the next
    // button would offer the remaining 4. With none left there are no buttons to offer.
    const { batch, chosen: kind } = this;
    if (!batch) return undefined;
    return {
      btnName1: I18N("返回"),
      btnName2: format(Lang("CHEST_10"), batch),
      cllBack2: () =>
        askInTurn(this, "ChestServer", "Open", { id: kind.id, count: batch }, ({ show }) => {
          // `opened` clears `rewardView`, so an answer that arrives after the pop-up has closed
          // changes nothing here.
          this.rewardView?.updateNewReward(show);
          this.rewardView?.updatBottomShow(this.again());
        }),
    };
  }
  private opened(count: number): void {
    this.rewardView = undefined;
    // Has to come before `choose`, whose `refresh` lets the chest wait again only when nothing is
    // being opened.
    this.opening = false;
    this.choose(this.boxNowIndex);
    this.card.grow(this.model.getData(), count, this.ui.chest.node, this.ui.air.node);
  }

  private claim(): void {
    if (!this.model.getrewardBoxCount()) return ShowTips(Lang("CHEST_BU"));
    ask("ChestServer", "TakeReward", {}, ({ show: [paid] }) => {
      if (!paid) return;
      const index = this.kinds.findIndex(({ id }) => id === paid.id);
      // Looked up by `at`, the row a cell shows, and not by its place in `cells`. Without such a
      // cell the card gets undefined as the target.
      const cell = this.ui.kinds.cells.find(({ at }) => at === index)?.ui.slot.node;
      // The paid kind is chosen through the callback given to the card, while the line after it
      // already shows the new score.
      this.card.pay(this.kinds[index]!.icon, cell, this.ui.air.node, () => this.choose(index));
      this.card.show(this.model.getData());
    });
  }
}
