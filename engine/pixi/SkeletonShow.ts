/*
 * Loads the skeleton that a component names, puts its figure under the node's object and scales it
 * to fit the node. Loading takes time: sync starts it when the path changes, and otherwise just
 * fits the figure again. The component gets the figure through attach once it is in place, and
 * undefined when it is dropped.
 */
import { loadFile, loadPictures } from "../assets";
import { error } from "../log";
import type { SkeletonView } from "../SkeletonView";
import type { Show } from "./kinds";
import type { NodeView } from "./NodeView";
import { SpineFigure } from "./SpineFigure";

export class SkeletonShow implements Show {
  private path = "";
  private figure: SpineFigure | undefined;

  constructor(
    private readonly view: NodeView,
    private readonly comp: SkeletonView,
  ) {}

  sync(): void {
    const { path } = this.comp;
    if (path === this.path) {
      this.fit();
      return;
    }
    // Set before loading, so that further syncs with this path don't start it again.
    this.path = path;
    this.drop();
    if (path) this.load(path).catch((e) => error(`skeleton ${path}`, e));
  }

  private async load(path: string): Promise<void> {
    const { data } = await loadFile("skeleton", path);
    await loadPictures([path]);
    if (path !== this.path) return; // meanwhile it shows another one, or is gone
    this.figure = SpineFigure.make(path, data);
    this.view.drawn.addChild(this.figure.drawn);
    this.fit();
    this.comp.attach(this.figure);
  }

  private fit(): void {
    const { node } = this.view;
    if (!this.figure || !node.w || !node.h) return;
    const { drawn, frame } = this.figure;
    // The smaller ratio keeps the whole frame inside: 200 by 400 in a node of 100 by 100 gives
    // 0.25.
    const scale = Math.min(node.w / frame.width, node.h / frame.height);
    drawn.scale.set(scale);
    drawn.x = (0.5 - node.anchorX) * node.w - (frame.x + frame.width / 2) * scale;
    // Puts the frame's lower edge on the node's; frame.y counts upwards, hence the plus.
    drawn.y = node.anchorY * node.h + frame.y * scale;
  }

  private drop(): void {
    this.comp.attach(undefined);
    this.figure?.destroy();
    this.figure = undefined;
  }
  destroy(): void {
    // Makes a load that is still under way stop at its check of the path.
    this.path = "";
    this.drop();
  }
}
