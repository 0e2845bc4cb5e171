// Runs in the page: what a player sees and can touch, and what the page costs.
import { drawn } from "#engine/backend";
import { frame } from "#engine/log";
import { alive, type Node } from "#engine/Node";
import { platform } from "#engine/platform";
import { screen } from "#engine/screen";
import { ViewManager } from "#main/ViewManager";
import { RedDot } from "#uikit/pieces/small";
import { below, fingers, nameOf, type Reachable, reachable } from "./targets";

/** So many names tell one thing from another. */
const NAMES = 4;

/** In pixels of the page. */
export interface Spot {
  x: number;
  y: number;
}
export interface Target extends Spot {
  /** The same in all cells of a list. */
  key: string;
  red: boolean;
}
export interface Seen {
  view: string;
  dialog: string;
  targets: Target[];
  /** Where the game points with a finger. */
  finger?: Spot;
  /** Of the main line; 0 before the first. */
  stage: number;
}
export interface Cost {
  /** ms of JavaScript of each frame since the last time. */
  frames: number[];
  nodes: number;
  drawCalls: number;
  pawns: number;
}

const views = ViewManager.Instance();

const isRed = (node: Node): boolean => [...below(node)].some(({ comp }) => comp instanceof RedDot);

interface Battle {
  curStageID: number;
  logic: { pawns: Map<number, unknown> };
}
const battle = (): Battle | undefined =>
  (views.views[0] as unknown as { battleInstance?: Battle } | undefined)?.battleInstance;

export function look(): Seen {
  const view = views.getCurView();
  const box = document.querySelector("canvas")!.getBoundingClientRect();
  const spotOf = ({ x, y }: Reachable): Spot => ({
    x: box.left + (x + screen.w / 2) * screen.scale,
    y: box.top + (screen.h / 2 - y) * screen.scale,
  });
  const targets = reachable().map((one) => ({
    ...spotOf(one),
    key: nameOf(one.node).split("/").slice(-NAMES).join("/"),
    red: isRed(one.node),
  }));
  const [finger] = fingers().map(spotOf);
  return {
    view: view?.node ? view.className : "",
    dialog: views.getCurDialogName(),
    targets,
    ...(finger && { finger }),
    stage: battle()?.curStageID ?? 0,
  };
}

let frames: number[] = [];
const { nextFrame } = platform;
platform.nextFrame = (f) =>
  nextFrame.call(platform, (now) => {
    const before = frame.count;
    const begun = performance.now();
    f(now);
    if (frame.count !== before) frames.push(performance.now() - begun);
  });

export function cost(): Cost {
  const taken = frames;
  frames = [];
  return {
    frames: taken,
    nodes: alive.nodes,
    drawCalls: drawn().drawCalls ?? 0,
    pawns: battle()?.logic.pawns.size ?? 0,
  };
}
