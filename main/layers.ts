// The layers of the canvas, the lowest first. Each is as large as the screen, its anchor in the middle.
import { Node } from "#engine/Node";
import { screen } from "#engine/screen";

const order = {
  ViewLayer: 0,
  NoticeLayer: 300,
  TipLayer: 500,
  TaskTipLayer: 810,
  LockLayer: 1000,
  weakLockLayer: 1010,
  ClickLayer: 2000,
  LoadingLayer: 9998,
  UrgentLayer: 9998.5,
  ProfilerLayer: 9999,
} as const;
/** Inside the view layer, above the views. */
const overViews = { GlobalHintLayer: 200, AdFingerLayer: 701, GuideLayer: 800, GuideTipLayer: 801 } as const;

export type Layers = { [K in keyof typeof order | keyof typeof overViews]: Node };

export function createLayers(canvas: Node): Layers {
  const layers = {} as Layers;
  const make = (parent: Node, names: Record<string, number>) => {
    for (const name in names) {
      const node = new Node(name);
      parent.add(node, names[name]);
      layers[name as keyof Layers] = node;
    }
  };
  make(canvas, order);
  make(layers.ViewLayer, overViews);
  fitLayers(layers);
  return layers;
}

export function fitLayers(layers: Layers): void {
  for (const name in layers) layers[name as keyof Layers].setSize(screen.w, screen.h);
}

/** Swallows every touch while it is shown. */
export function blocks(layer: Node): Node {
  layer.touch = {};
  layer.visible = false;
  return layer;
}
