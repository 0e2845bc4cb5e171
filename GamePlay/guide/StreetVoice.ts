import { tab } from "#content/tab";
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import { onUpdate } from "#engine/frames";
import type { Node } from "#engine/Node";
import { box, sprite, type Ui } from "#engine/prefab";
import { screen } from "#engine/screen";
import { ViewManager } from "#main/ViewManager";
import { viewHooks } from "#main/viewHooks";
import type { BattleInstance } from "../battle/flow/BattleInstance";
import { placeOf } from "../battle/screens/pieces/BattleField";
import type { BattleAgent } from "../battle/sim/BattleAgent";
import { pulse, slideIn, speechKids, write } from "./speech";

const overlay = box(
  { w: "fill", h: "fill", safe: true },
  {
    mark: box(
      { w: 1, h: 1 },
      {
        loot: box(
          { w: 1, h: 1 },
          {
            _bucket: sprite("tex/guide/bucket", { x: 60, y: 62 }),
            _caught: sprite("tex/guide/caught", { x: -52, y: 120 }),
          },
        ),
      },
    ),
    speech: box({ w: "fill", h: "fill" }, speechKids),
  },
);
/** The first to be pointed at: he never pays. */
const THIEF = "pigeon";
/** Who is pointed at there is smaller than a button. */
const IN_STREET = 0.8;
/** Between the bars at the screen's head and foot, enemies can be pointed at. */
const [HEAD, FOOT, SIDE] = [290, 480, 70];

/** In cells around the main gun: who is there stands behind its stall. */
const [ASIDE, ABOVE] = [2.5, 4.5];

/** Speaks in the street while the battle runs; a finger follows one of the enemies. */
export class StreetVoice {
  private node: Node | undefined;
  private ui!: Ui<typeof overlay>;
  private said = 0;
  private battle: BattleInstance | undefined;
  private enemy: BattleAgent | undefined;
  /** Where the finger is instead of on an enemy. */
  shown: Node | undefined;

  /** `aloud`: who speaks is seen, too, and so is what the enemy took along. */
  say(talk: number, battle: BattleInstance | undefined, aloud: boolean): void {
    this.battle = battle;
    if (this.said === talk) return;
    if (!this.node || this.node.isDestroying()) this.make();
    const { speech, bubble, still, loot } = this.ui;
    const row = tab.talk[talk]!;
    if (aloud) write(this.ui, row);
    still.pic = `tex/hero/${row.image}`;
    speech.visible = aloud;
    loot.visible = aloud;
    if (this.said) pulse(bubble.node);
    else slideIn(speech.node);
    this.node!.visible = true;
    ViewManager.Instance().setGuideLayerTipVisible(true);
    this.said = talk;
  }
  hush(): void {
    this.said = 0;
    if (this.node) this.node.visible = false;
  }

  private make(): void {
    const ui: Record<string, Component> = {};
    this.node = build(overlay.d, ui);
    this.ui = ui as unknown as Ui<typeof overlay>;
    const finger = viewHooks.createFinger(2);
    if (finger) {
      finger.scale = IN_STREET;
      this.ui.mark.node.add(finger);
    }
    ViewManager.Instance().layers.GuideTipLayer.add(this.node);
    onUpdate(() => this.follow(), this.node);
  }
  private follow(): void {
    const { mark } = this.ui;
    const at = this.pointed();
    mark.visible = !!at;
    if (at) mark.node.setPositionXY(at.x, at.y);
  }
  private pointed(): { x: number; y: number } | undefined {
    if (this.shown) return this.shown.toWorld();
    const { battle } = this;
    if (!battle?.running || battle.GetAutoBattle()) return undefined;
    return this.enemyIn(battle);
  }
  /** Where the one to aim at is, the same until it is gone; nowhere while nobody is in sight. */
  enemyIn(battle: BattleInstance): { x: number; y: number } | undefined {
    const { pawns, cannon } = battle.logic;
    const isBehind = ({ x, y }: BattleAgent) =>
      !!cannon && Math.abs(x - cannon.x) < ASIDE && y > cannon.y && y < cannon.y + ABOVE;
    const seen = (pawn: BattleAgent) => isSeen(placeOf(battle, pawn));
    const { enemy } = this;
    if (!enemy || pawns.get(enemy.id) !== enemy || !seen(enemy) || isBehind(enemy)) {
      const all = [...pawns.values()].filter(seen);
      const free = all.filter((pawn) => !isBehind(pawn));
      this.enemy = free.find(({ artD }) => artD.art === THIEF) ?? free[0] ?? all[0];
    }
    return this.enemy && placeOf(battle, this.enemy);
  }
}
const isSeen = ({ x, y }: { x: number; y: number }): boolean =>
  Math.abs(x) < screen.w / 2 - SIDE && y < screen.h / 2 - HEAD && y > FOOT - screen.h / 2;
