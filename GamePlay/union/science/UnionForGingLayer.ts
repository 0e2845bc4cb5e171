import { HONEY } from "#content/items";
import { tab } from "#content/tab";
import { layout } from "#engine/layout";
import type { CellOf } from "#engine/list/TableView";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { BaseLayer, HintSide, ShowHintView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { itemPicture } from "#uikit/icons/itemLook";
import { showMissing } from "#uikit/popups/items/showMissing";
import { showPowerChange } from "#uikit/rewards";
import { attributeGain } from "../../heroes/attributeText";
import { gainIcon } from "./kitchenLook";
import { nextTry } from "./scienceRules";
import { isShelfFull, jarsOf, litJars } from "./shelf";
import type prefab from "./UnionForGingLayer.prefab";
import { affords } from "./UnionSceneModel";

type Jar = CellOf<View<"UnionForGingLayer">["ui"]["spices"]>;
const KINDS = [1, 2, 3, 4];
/** As high as the shelf is drawn. */
const HIGH = 860;
/** The lights hang from lid to lid. */
const LID = 56;
/** Seconds: from jar to jar, and until a full shelf is out of sight. */
const [NEXT, GONE] = [0.1, 1];

/** The shelf of spices: each try makes everybody a little stronger, and ten full jars bring the next ten. */
export class UnionForGingLayer extends BaseLayer<typeof prefab, object> {
  private readonly model = getModel("UnionSceneModel");
  private readonly lights: Sprite[] = [];
  /** A full shelf is being cleared: nothing is tried meanwhile. */
  private isClearing = false;

  override oninit(): void {
    this.ui.research.onTap(() => this.try());
    this.resize();
    this.draw();
    this.keepDrawn(() => this.drawPrice(), "ItemModel", "UnionSceneModel");
  }
  override resize(): void {
    const { stage, shelf } = this.ui;
    layout();
    shelf.node.scale = Math.min(stage.node.h / HIGH, 1);
  }

  // ---- what is seen
  private draw(): void {
    this.drawGains();
    this.drawShelf();
    this.drawPrice();
  }
  private drawGains(): void {
    const { ui, model } = this;
    const { attrA, attr, stage } = model.getResearchData();
    const tries = model.getResearchTimes();
    ui.gains.show(KINDS, (cell, k) => {
      const attribute = model.getResAttrId(k);
      const each = attr.filter(([id]) => id === attribute).reduce((sum, [, value]) => sum + value, 0);
      const value = attrA[k - 1]![1] + tries * each;
      cell.icon.pic = gainIcon(attribute);
      cell.value.text = value ? attributeGain(attribute, value) : 0;
      cell.name.text = Lang(tab.attrDes[attribute]!.name);
    });
    ui.shelfName.text = format(I18N("第{0}排调料"), stage);
    ui.about.text = format(I18N("试了{0}次，全队都沾光"), model.getAllResearchLevel());
  }
  private drawPrice(): void {
    const { ui, model } = this;
    const { isOver, cost } = nextTry(model.getBaseData());
    const [item, count] = cost;
    const have = getModel("ItemModel").getCountByItemId(item);
    ui.research.visible = !isOver;
    ui.full.visible = isOver;
    ui.research.show({
      text: I18N("研究"),
      icon: itemPicture(item),
      cost: `${have}/${count}`,
      enough: have >= count,
      red: model.checkForGingRedPoint(),
    });
  }
  private drawShelf(isCleared?: boolean): void {
    const { ui, model } = this;
    const kitchen = model.getBaseData();
    const jars = jarsOf(kitchen, isCleared);
    const lit = litJars(kitchen, isCleared);
    ui.spices.show(jars, (cell, { row, tries }, i) => this.drawJar(cell, row, i < lit, tries), {
      whole: ({ id }, i) =>
        ShowHintView("common", "ComUnionSceneHint", ui.spices.cells[i]!.whole.node, HintSide.Below, { targetId: id }),
    });
    for (const [i, { row }] of jars.entries()) {
      const next = jars[i + 1];
      if (next) this.light(i, row.co, next.row.co, i + 1 < lit);
    }
  }
  private drawJar(
    cell: Jar,
    { co, size, icon }: (typeof tab.unionResearch)[number] & {},
    isLit: boolean,
    tries: string,
  ): void {
    const [x, y] = co;
    cell.jar.node.parent!.replace({ x, y });
    cell.jar.pic = `tex/kitchen/jar${size === 2 ? 2 : 1}${isLit ? "Lit" : ""}`;
    cell.icon.pic = `tex/kitchen/${icon}`;
    cell.icon.node.opacity = isLit ? 255 : 150;
    cell.count.visible = !!tries;
    cell.tries.text = tries;
  }
  /** A string of lights from one jar to the next. */
  private light(i: number, from: readonly number[], to: readonly number[], isLit: boolean): void {
    const [x, y] = from as [number, number];
    const [w, h] = [to[0]! - x, to[1]! - y];
    this.lights[i] ??= new Sprite(this.ui.lights.node.add(new Node("lights")));
    const { node } = this.lights[i]!;
    this.lights[i]!.pic = `tex/kitchen/string${isLit ? "Lit" : ""}`;
    node.replace({ x: x + w / 2, y: y + h / 2 + LID, w: Math.floor(Math.hypot(w, h)), h: 36 });
    node.angle = (Math.atan2(h, w) * 180) / Math.PI;
  }

  // ---- a try
  private try(): void {
    if (this.isClearing) return;
    const { cost } = nextTry(this.model.getBaseData());
    if (!affords(cost)) return showMissing(HONEY);
    ask("GuildTechServer", "Research", {}, () => {
      AudioManager.playSound("sound/heal");
      showPowerChange();
      if (this._closeFlag) return;
      this.drawGains();
      if (isShelfFull(this.model.getBaseData())) this.clear();
      else this.drawShelf();
    });
  }
  /** All ten are full: a light runs along them, and the next ten take their places. */
  private clear(): void {
    const { spices, shelf } = this.ui;
    this.isClearing = true;
    this.drawShelf(false);
    for (const [i, { jar }] of spices.cells.entries()) {
      const { node } = jar;
      stopTweens(node);
      tween(node)
        .delay(NEXT * (i + 1))
        .to(0.1, { scale: 1.25 }, "quadOut")
        .to(0.2, { scale: 1 }, "backOut")
        .start();
    }
    tween(shelf.node)
      .delay(NEXT * (spices.cells.length + 1))
      .to(GONE, { opacity: 0 })
      .call(() => {
        this.isClearing = false;
        this.drawShelf();
      })
      .to(0.2, { opacity: 255 })
      .start();
  }
}
