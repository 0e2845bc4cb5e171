import type { Picture } from "#content/pictures.gen";
import { tab } from "#content/tab";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseView, CreatePanelLayer, HintSide, ShowDialog, ShowHintView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { updateItem } from "#uikit/IconUtils";
import { showPowerChange } from "#uikit/rewards";
import { isComplete } from "../rules/growth";
import { awardsOf, LETTER } from "../rules/thanks";
import { VtuberUtils } from "../VtuberUtils";
import { flyGift } from "./GiftFlight";
import type prefab from "./VtuberDetailView.prefab";
import { bonusOf, showGains, showStep, showTags } from "./words";

/** What they say: on their page, after a gift, after a breakthrough. */
export const Says = { Hello: 1, Thanks: 2, Proud: 3 } as const;
const BEFORE = 1000;
/** From where the next one comes. */
const ASIDE = 90;
/** The color of whoever is not on air. */
const OFF = 0x6d739c;

/** One streamer's own page: the set, what waits on the shelf below it, and the breakthroughs. */
export class VtuberDetailView extends BaseView<typeof prefab, { selvtuberId: number }> {
  override readonly music = "music/counter";
  private readonly model = getModel("VtuberModel");
  private readonly roster = this.model.getRoster();
  private at = 0;
  private panel: View<"VtuberDetailView_Level"> | undefined;
  /** The level that was seen last: a higher one sends a light over the screen. */
  private seenLevel: number | undefined;

  private get id(): number {
    return this.roster[this.at]!;
  }

  override oninit(): void {
    const { previous, next, letter, reward, about, knob, layoutNode } = this.ui;
    this.at = Math.max(this.roster.indexOf(this.inData.selvtuberId), 0);
    previous.onTap(() => this.turn(-1));
    next.onTap(() => this.turn(1));
    this.ui.letterRed.show(true);
    letter.onTap(() => VtuberUtils.showVtuberChat(this.id, () => this.draw()));
    reward.onTap(() =>
      ShowDialog("vtuber", "VtuberLevelRewardDialog", { vtuberId: this.id }, undefined, () => this.draw()),
    );
    const tell = () =>
      ShowHintView("globalPrefab", "Wd5_7", about.node, HintSide.Below, { desc: tab.vtuber[this.id]!.tips });
    about.onTap(tell);
    knob.onTap(tell);
    CreatePanelLayer(
      "vtuber",
      "VtuberDetailView_Level",
      (panel) => {
        this.panel = panel;
        this.mountLayer(panel);
      },
      { view: this, vtuberId: this.id, closeCall: (id, kind) => this.showTipsLayout(id, kind) },
      (root) => {
        root.place = { t: "box", w: "fill", h: "fill" };
        layoutNode.node.add(root);
      },
    );
    this.keepDrawn(() => this.draw(), "VtuberModel", "ItemModel");
    this.showTipsLayout(this.id, Says.Hello);
  }

  private turn(by: number): void {
    this.at += by;
    this.seenLevel = undefined;
    this.draw();
    this.showTipsLayout(this.id, Says.Hello);
    const { node } = this.ui.guest;
    stopTweens(node);
    node.x = node.laidX + ASIDE * by;
    node.opacity = 0;
    tween(node).to(0.15, { x: node.laidX, opacity: 255 }, "quadOut").start();
  }

  private draw(): void {
    const { ui, id, at, roster, model } = this;
    const { qu, icon, name, bre } = tab.vtuber[id]!;
    const streamer = model.getVtuberById(id);
    const isOn = !!streamer || !!model.getUnlockVtubers()[id];
    const kind = isOn ? qu : "off";
    ui.previous.visible = at > 0;
    ui.next.visible = at < roster.length - 1;
    ui.case.pic = `tex/streamers/case/${kind}` as Picture;
    ui.glass.pic = `tex/streamers/page/${kind}` as Picture;
    ui.guest.pic = `tex/streamers/figure/${icon}` as Picture;
    ui.guest.tint = isOn ? 0xffffff : OFF;
    ui.name.text = Lang(name);
    showTags(ui.tags, id);
    ui.knob.visible = ui.exp.visible = !!streamer;
    if (streamer) this.showLevel(streamer);
    this.showBonus();
    this.showReward();
    ui.letter.visible = model.getVtuberChatRedPoint(id);

    const last = streamer?.lastBreakPoint ?? 0;
    const next = bre.find((step) => step > last);
    ui.keys.show(bre, (cell, step) => {
      const isDone = step <= last;
      cell.key.pic = `tex/streamers/key/${isDone ? "done" : step === next && streamer ? "next" : "later"}`;
      cell.level.text = tab.vtuberBreak[step]!.level;
      cell.tick.visible = isDone;
    });
    const waits = !!streamer && model.getVtuberIsBreak(id);
    ui.steps.show(bre, (cell, step) => {
      const isNext = step === next && !!streamer;
      showStep(cell, step, last, isNext, isNext && waits);
    });
    // Low screens have room for one: the one that matters.
    ui.steps.scrollTo(next ? bre.indexOf(next) : bre.length - 1);
    this.panel?.updateView({ vtuberId: id });
  }
  private showLevel(streamer: { level: number; extraExp: number; lastBreakPoint: number }): void {
    const { ui, id, seenLevel } = this;
    const { level, extraExp } = streamer;
    ui.level.text = level;
    const { needExp, maxLvNeedExp = 0 } = this.model.getVtuberUpgradeExp(id, level);
    if (isComplete(id, streamer)) ui.exp.show(1, 1, I18N("已满级"));
    else ui.exp.show(extraExp, needExp ?? maxLvNeedExp);
    if (seenLevel && level > seenLevel) {
      const { node } = ui.sweep;
      stopTweens(node);
      AudioManager.playSound("sound/levelUp");
      tween(node).to(0.1, { opacity: 200 }).to(0.6, { opacity: 0 }).start();
    }
    this.seenLevel = level;
  }
  /** After the breakthrough that waits, or at the next level. */
  private showBonus(): void {
    const { id, model, ui } = this;
    const streamer = model.getVtuberById(id);
    if (!streamer) return showGains(ui.gains, [0, 0], bonusOf(id, { level: 1, lastBreakPoint: 0 }));
    const { level, lastBreakPoint } = streamer;
    const now = bonusOf(id, streamer);
    if (model.getVtuberIsBreak(id))
      showGains(ui.gains, now, bonusOf(id, { level, lastBreakPoint: model.getVtuberNextBreakId(id)! }));
    else if (level < tab.vtuber[id]!.levelMax)
      showGains(ui.gains, now, bonusOf(id, { level: level + 1, lastBreakPoint }));
    else showGains(ui.gains, now);
  }
  /** The first that the streamer still has for the player. */
  private showReward(): void {
    const { ui, id, model } = this;
    const { level = 0, levelReward = 0 } = model.getVtuberById(id) ?? {};
    const row = awardsOf(id).find(({ cond }) => cond > level || cond > levelReward);
    ui.reward.visible = !!row;
    if (!row) return;
    const [itemId, count] = (row.type === LETTER ? row.reAward! : row.award!)[0]!;
    updateItem(ui.gift, { itemId, count });
    ui.from.text = format(Lang("VTUBER_UI_4"), row.cond);
    ui.light.visible = model.getVtuberLevelReward(id);
  }

  /** A subtitle, a second later; the last one asked for counts. */
  showTipsLayout(vtuberId: number, kind: number): void {
    const { subtitle, said } = this.ui;
    subtitle.visible = false;
    const say = () => {
      if (vtuberId !== this.id || !this.model.getVtuberById(vtuberId)) return;
      const { bubble1, bubble2, bubble3 } = tab.vtuber[vtuberId]!;
      said.text = Lang([bubble1, bubble2, bubble3][kind - 1]!);
      subtitle.visible = true;
    };
    this.delayCall(BEFORE, say, 1, "says");
  }

  playGiftEffect(giftId: number, num: number): void {
    AudioManager.playSound("sound/throw");
    flyGift(this.ui.flight.node, giftId, num, () => showPowerChange());
  }
}
