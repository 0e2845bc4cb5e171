// What draws the tree. Without a backend (tests, servers) nodes work the same and nothing is drawn.
import { error } from "./log";
import type { Node } from "./Node";
import type { Page } from "./pages";
import type { ImageLike } from "./platform";

/** What of a node changed since it was last drawn. */
export const Change = {
  /** Position, scale, angle, anchor, opacity, visibility, size. */
  place: 1,
  /** What its component shows. */
  look: 2,
  /** Children came, went or changed their order. */
  kids: 4,
} as const;

/** The drawn counterpart of one node. */
export interface View {
  sync(node: Node, changes: number): void;
  destroy(): void;
}

/** What a backend may count: of the last frame, and in bytes on the graphics processor. */
export interface Drawn {
  readonly drawCalls?: number;
  readonly triangles?: number;
  readonly bufferMemory?: number;
  readonly textureMemory?: number;
}

export interface Backend extends Drawn {
  create(node: Node): View;
  /** Takes a page's image to where it is drawn from, which may take some frames. */
  bringPage(page: Page, image: ImageLike): Promise<void>;
  /** Draws the tree under `root`, after all views are in step with their nodes. */
  render(root: Node): void;
}

let backend: Backend | undefined;
/** Changed nodes. The arrays keep their length, so that a frame allocates nothing. */
interface Marked {
  readonly nodes: (Node | undefined)[];
  count: number;
}
let dirty: Marked = { nodes: [], count: 0 };
let spare: Marked = { nodes: [], count: 0 };

export const drawn = (): Drawn => backend ?? {};

export function setBackend(b: Backend | undefined): void {
  backend = b;
}

/** A page may show when this is done. */
export const bringPage = async (page: Page, image: ImageLike): Promise<void> => backend?.bringPage(page, image);

/** Notes a change; called by setters, so it does nothing at all when nobody draws. */
export function changed(node: Node, what: number): void {
  if (!backend || node.isDestroying()) return;
  if (!node.changes) dirty.nodes[dirty.count++] = node;
  node.changes |= what;
}

export function drawFrame(root: Node): void {
  if (!backend) return;
  attach(root);
  while (dirty.count) {
    const now = dirty;
    dirty = spare;
    spare = now;
    for (let i = 0; i < now.count; i++) {
      const node = now.nodes[i]!;
      now.nodes[i] = undefined;
      const what = node.changes;
      node.changes = 0;
      if (!what || !node.view || node.isDestroying()) continue;
      try {
        if (what & Change.kids) for (const kid of node.kids) attach(kid);
        node.view.sync(node, what);
      } catch (e) {
        error(`drawing ${node.name}`, e); // the others must not stay as they are
      }
    }
    now.count = 0;
  }
  backend.render(root);
}

/** Nodes get their view when they are first reached from the root, so a tree built aside costs nothing yet. */
function attach(node: Node): void {
  if (node.view) return;
  node.view = backend!.create(node);
  for (const kid of node.kids) attach(kid);
  node.changes = 0;
  node.view.sync(node, Change.place | Change.look | Change.kids);
}
