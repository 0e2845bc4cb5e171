import { Node } from "#engine/Node";
import { stopTweens, tween } from "#engine/tween";
import { allStreets } from "../rules/streetRules";
import { StreetBoard } from "./StreetBoard";

/** The neighbors stand behind, smaller, and half out of sight. */
const BEHIND = { x: 262, y: 322, size: 0.5 };
const ZOOM = 0.2;
const [WIDE, HIGH] = [780, 420];

/** The street that the player looks at, over the panel; the one before and the next stand behind it. */
export class NearStreet {
  readonly board: StreetBoard;
  private readonly neighbors: StreetBoard[];

  constructor(
    private readonly root: Node,
    tapped: (house: number) => void,
  ) {
    this.neighbors = [-1, 1].map((side) => {
      const board = new StreetBoard(root, false);
      board.node.setPositionXY(side * BEHIND.x, BEHIND.y);
      board.node.scale = BEHIND.size;
      return board;
    });
    // Whoever misses a house stays in the street: only the sky leads back.
    const stand = root.add(new Node("stand"));
    stand.setAnchor(0.5, 0);
    stand.setSize(WIDE, HIGH);
    stand.touch = { end: () => {} };
    this.board = new StreetBoard(root.add(new Node("front")), true, tapped);
  }

  draw(street: number): void {
    this.board.draw(street);
    for (const [i, board] of this.neighbors.entries()) {
      const id = street + (i ? 1 : -1);
      board.node.visible = allStreets().includes(id);
      if (board.node.visible) board.draw(id, true);
    }
  }

  /** Comes from where it stands on the map. */
  come(from: Node): void {
    const { node } = this.board;
    const { x, y } = from.toWorld();
    const at = node.parent!.toLocal(x, y);
    stopTweens(node);
    node.setPositionXY(at.x, at.y);
    node.scale = from.scale / this.root.scale;
    tween(node).to(ZOOM, { x: 0, y: 0, scale: 1 }, "quadOut").start();
    for (const board of this.neighbors) {
      stopTweens(board.node);
      board.node.opacity = 0;
      tween(board.node).delay(ZOOM).to(0.15, { opacity: 255 }).start();
    }
  }
}
