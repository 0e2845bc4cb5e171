/*
 * Builds the whole map once, with a lawn, board, bubble, name plate and arrow for each street, and
 * keeps all but the lawn by street id for later updates. A full draw renews boards and names and
 * ends with the lighter tick, which touches only bubbles and arrows. Taps are handed to the owner;
 * the map itself changes nothing in the model.
 */
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import { Node } from "#engine/Node";
import { box, label, row, sprite, type Ui } from "#engine/prefab";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { allStreets } from "../rules/streetRules";
import { dawn, LAWN, lawnAt, STREET_SIZE, streetAt } from "./places";
import { StreetBoard } from "./StreetBoard";
import { StreetBubble } from "./StreetBubble";

const plate = box({ pic: "tex/ui/pill/night", h: 44 }, { _pad: row({ pad: 18, h: 44 }, { name: label("", "light") }) });
const arrow = box({ pic: "tex/ui/pill/night", w: 60, h: 60 }, { _up: sprite("tex/ui/mark/up", { scale: 1.3 }) });
/** A bubble stands so far above the highest roof. */
const OVER = 66;
/** Of the arrow, from the middle of the board. */
const EDGE = 248;

interface Street {
  board: StreetBoard;
  bubble: StreetBubble;
  plate: Node;
  /** It can have its next level. */
  rises: Node;
  ui: Ui<typeof plate>;
}

/** All streets one below the other; a plate says their names while they move by. */
export class CityMap {
  private readonly streets = new Map<number, Street>();
  private readonly model = getModel("CityBuildModel");

  constructor(root: Node, tapped: (street: number, onBubble?: true) => void) {
    const layer = (name: string) => root.add(new Node(name));
    // Separate layers hold what belongs to all streets, so the marks of one street are not mixed
    // in among the boards of its neighbors.
    const [lawns, boards, marks] = [layer("lawns"), layer("boards"), layer("marks")];
    const sky = lawns.add(new Node("sky"));
    new Sprite(sky, { t: "sprite", pic: "tex/city/sky" });
    sky.setPositionXY(dawn.x, dawn.y);
    for (const street of allStreets()) {
      const lawn = lawns.add(new Node("lawn"));
      new Sprite(lawn, { t: "sprite", pic: "tex/city/lawn" });
      lawn.setSize(LAWN.w, LAWN.h);
      lawn.setPositionXY(lawnAt(street).x, lawnAt(street).y);
      lawn.tap = () => tapped(street);
      const { x, y } = streetAt(street);
      const board = new StreetBoard(boards, false);
      board.node.setPositionXY(x, y);
      board.node.scale = STREET_SIZE;
      const bubble = new StreetBubble(marks);
      bubble.node.x = x;
      // The extra argument tells the owner that the bubble was hit and not the lawn.
      bubble.node.tap = () => tapped(street, true);
      const ui: Record<string, Component> = {};
      const plateNode = marks.add(build(plate.d, ui));
      plateNode.setPositionXY(x, y + 8);
      // Plates stay hidden until showNames asks for them.
      plateNode.visible = false;
      const rises = this.newArrow(marks, x + EDGE, y + 70);
      this.streets.set(street, { board, bubble, rises, plate: plateNode, ui: ui as unknown as Ui<typeof plate> });
    }
  }
  private newArrow(layer: Node, x: number, y: number): Node {
    const node = layer.add(build(arrow.d, {}));
    node.setPositionXY(x, y);
    // The two steps of 10 cancel each other out, so the arrow can bob forever without drifting
    // away.
    tween(node)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.by(0.4, { y: 10 }, "sineInOut").by(0.4, { y: -10 }, "sineInOut"))
      .start();
    return node;
  }
  /**
   * Answers from the arrow as it was last ticked, not from the model, so the answer matches what
   * the player sees. The street must be one of allStreets, as with the two getters below.
   */
  canRise(street: number): boolean {
    return this.streets.get(street)!.rises.visible;
  }
  boardOf(street: number): StreetBoard {
    return this.streets.get(street)!.board;
  }
  bubbleOf(street: number): StreetBubble {
    return this.streets.get(street)!.bubble;
  }

  draw(): void {
    // The first street in order that is still locked: with 1 and 2 open and 3 and 4 locked, this
    // is 3. When all are open it is undefined, and no board is drawn as the next one.
    const next = allStreets().find((id) => !this.model.checkStreetUnlock(id)[0]);
    for (const [street, { board, bubble, ui }] of this.streets) {
      board.draw(street, street === next);
      // The board has to be drawn before this, since its height depends on the houses it now
      // holds. A board that reports 242 puts the bubble 242 times STREET_SIZE plus 66 above the
      // street's own position.
      bubble.node.y = streetAt(street).y + STREET_SIZE * board.height + OVER;
      ui.name.text = format(I18N("{0} {1}级"), I18N(this.model.getRegionName(street)), this.model.getRegionLv(street));
    }
    this.tick();
  }
  /** Each second. */
  tick(): void {
    for (const [street, { bubble, rises }] of this.streets) {
      bubble.draw(street);
      rises.visible = this.model.checkStreetCanUp(street);
    }
  }
  showNames(areShown: boolean): void {
    for (const { plate } of this.streets.values()) plate.visible = areShown;
  }
}
