import { layout } from "#engine/layout";
import { screen } from "#engine/screen";
import { tween } from "#engine/tween";
import { BaseView, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type { RogueStage } from "#proto/gen/messages";
import { ItemEnum, MarketType } from "#shared/ConstUtils";
import { DateTool } from "#shared/DateTool";
import { FormationType } from "#shared/FormationType";
import { shopCoins } from "#uikit/enterShop";
import { gotoFormation } from "#uikit/entries";
import { itemPicture } from "#uikit/icons/itemLook";
import type { Offer } from "#uikit/pieces/CostButton";
import { TabLayers } from "#uikit/TabLayers";
import { RogueStageTypeS } from "../runRules";
import { openMarket, shopTimeLeft } from "../stops/market";
import { chooseWhatWaits } from "./choose";
import type prefab from "./ExplorationChooseView.prefab";
import { showCrew } from "./showCrew";
import { showWay } from "./showWay";

/** What lies on the table: the cards, or the stop that the player has entered. */
enum ECLayerType {
  None,
  Event,
  Bonfire,
  Trade,
  Shop,
}
const layers = [
  "ExplorationChooseStageLayer",
  "ExplorationEventLayer",
  "ExplorationBonfireLayer",
  "ExplorationTradeLayer",
  "ExpShopLayer",
] as const;
const kinds: { [rType: number]: ECLayerType } = {
  [RogueStageTypeS.Event]: ECLayerType.Event,
  [RogueStageTypeS.Bonfire]: ECLayerType.Bonfire,
  [RogueStageTypeS.Trade]: ECLayerType.Trade,
  [RogueStageTypeS.Shop]: ECLayerType.Shop,
};
/** Seconds. */
const FLIGHT = 0.8;
/** Where the table begins on the highest and on the lowest screen, and how high these are. */
const [FAR, NEAR] = [604, 516];
const [HIGH, LOW] = [1560, 1366];
/** So much higher an open card reaches: Catlord looks over its edge. */
const OPEN = 168;
const SAYS = 280;

/** A run through the chapter: Catlord deals, the team stands before his table. */
export class ExplorationChooseView extends BaseView<typeof prefab> {
  override readonly music = "music/night";
  private readonly model = getModel("ExplorationModel");
  private table!: TabLayers;
  /** Its run ends with it. */
  private readonly begun = this.model.runId;
  /** The stop that was entered. */
  stage: RogueStage | undefined;

  get isOver(): boolean {
    return this.model.runId !== this.begun;
  }
  override oninit(): void {
    const { ui, model } = this;
    ui.close.onTap(() => this.exitCurLayer());
    ui.team.onTap(() => this.arrange());
    ui.bag.onTap(() => ShowDialog("exploration", "ExplorationBlessBagDialog"));
    ui.shop.onTap(openMarket);
    const row = {
      lock() {},
      red() {},
      allowed: undefined,
      changed: undefined,
      choose: (i: number) => row.changed?.(i),
    } as {
      changed?: (i: number) => void;
    } & ConstructorParameters<typeof TabLayers>[1];
    const tabs = layers.map((layer) => ({ group: "exploration", layer }));
    this.table = new TabLayers(this, row, ui.eventLayer, tabs, () => ({ run: this }));
    this.table.opened = () => {
      this.showPurse();
      this.remark();
      this.resize();
    };
    this.resize();
    this.keepDrawn(() => this.draw(), "ExplorationModel", "FormationModel", "ItemModel");
    this.delayCall(1000, () => this.tellShop());
    const lines = [I18N("我从来不输。"), I18N("下个月涨价。"), I18N("别碰我的鱼。")];
    ui.hello.text = I18N("抽一张！");
    ui.boast.text = lines[(model.getData().progress ?? 0) % lines.length]!;
    this.setOff();
  }
  /** In a low window the table comes nearer and hides the cat up to his chin. */
  override resize(): void {
    const low = Math.min(Math.max((HIGH - screen.h) / (HIGH - LOW), 0), 1);
    const top = Math.round(FAR - (FAR - NEAR) * low);
    this.ui.table.node.replace({ top: top - 8 });
    const open = this.table?.curIndex === 1 + ECLayerType.Event;
    this.ui.eventLayer.node.replace({ top: open ? top - OPEN : top });
    // What he says stays above the card.
    this.ui.says.node.replace({ top: open ? Math.min(SAYS, top - OPEN - 112) : SAYS });
  }

  /** First what waits to be chosen, then who comes along, then the cards. */
  setOff(): void {
    const { model } = this;
    const start = () => this.table.choose(1 + ECLayerType.None);
    chooseWhatWaits(() => {
      if (model.getData().prepare) return start();
      gotoFormation(FormationType.Rogue, null, undefined, () => (model.getData().prepare ? start() : this.close()));
    });
  }
  private arrange(): void {
    gotoFormation(FormationType.Rogue, { customFmLayer: "Formation_Explore2" });
  }

  // ---- what lies on the table
  /** A stop opens; fights and ways round stay with the cards. */
  selectStage(stage: RogueStage): void {
    this.stage = stage;
    this.offer();
    this.table.choose(1 + (kinds[stage.rType] ?? ECLayerType.None));
  }
  /** Back to the cards, or home. */
  exitCurLayer(): void {
    if (this.table.curIndex <= 1 + ECLayerType.None) return this.close();
    this.offer();
    this.table.choose(1 + ECLayerType.None);
  }
  /** What Catlord thinks of it; without words he is himself again. */
  remark(words = ""): void {
    const { hello, boast, aside } = this.ui;
    aside.text = words;
    hello.visible = boast.visible = !words;
  }
  /** The main button belongs to what lies on the table; without an offer there is none. */
  offer(offer?: Offer, taken?: () => void): void {
    const { go } = this.ui;
    go.visible = !!offer;
    if (!offer) return;
    go.show(offer);
    go.onTap(taken);
  }

  /** The shop that was just left stays open: its token flies to the button that leads there. */
  keepShop(): void {
    const { token, shop } = this.ui;
    this.tellShop();
    layout();
    const { x, y } = shop.node.toWorld();
    const there = this.node.toLocal(x, y);
    token.visible = true;
    token.node.setPositionXY(0, 0);
    tween(token.node)
      .to(FLIGHT, { ...there, scale: 0.6 }, "quadIn")
      .call(() => {
        token.visible = false;
        token.node.scale = 1;
      })
      .start();
  }

  // ---- around it
  private draw(): void {
    const { ui, model } = this;
    if (this.isOver) {
      ShowTips(I18N("这一章结束了"));
      return this.close();
    }
    const { name, left } = model.story;
    this.showPurse();
    ui.title.text = Lang(name);
    ui.still.visible = left > 0;
    ui.left.text = format(I18N("剩余{0}关"), left);
    showWay(ui);
    showCrew(ui);
    this.tellShop();
  }
  /** What the way asks for, or what the shop does. */
  private showPurse(): void {
    const { coins, power } = this.ui;
    const items = getModel("ItemModel");
    const inShop = this.table.curIndex === 1 + ECLayerType.Shop;
    const paid = inShop ? shopCoins(MarketType.Timeing) : [];
    for (const [i, chip] of [coins, power].entries()) {
      const id = Number(paid[i]?.id ?? ItemEnum.RogueCoin);
      chip.icon = itemPicture(id);
      chip.show(items.getItemNumById(id));
      chip.onGet(paid[i]?.callBack);
    }
    if (inShop) return;
    power.icon = "tex/ui/icon/power";
    power.show(this.model.getAllPower());
  }
  private tellShop(): void {
    const left = shopTimeLeft();
    this.ui.shopPlace.visible = left > 0;
    this.ui.shopName.text = left > 0 ? DateTool.getTiming(left, 4) : "";
  }
}
