// Brings a platform's canvas to life.
import { setBackend } from "./backend";
import { startFrames } from "./frames";
import { toUnits, touchCancel, touchEnd, touchMove, touchStart, wheel } from "./input";
import { error } from "./log";
import type { Node } from "./Node";
import { PixiBackend } from "./pixi/PixiBackend";
import { type Platform, type PointerEvents, setPlatform } from "./platform";
import { fitScreen, screen } from "./screen";
import { pauseSounds } from "./sound";

/** More pixels than this for each of the window's cost time and are hardly seen. */
const FINEST = 2;

export interface Started {
  backend: PixiBackend;
  /** Ends drawing. */
  stop(): void;
}

/** Draws `root` on the canvas and brings it touches; `resized` runs at once and whenever the canvas gets another size. */
export async function startEngine(
  p: Platform,
  canvas: HTMLCanvasElement,
  root: Node,
  { resized, drop }: { resized?: () => void; drop?: PointerEvents["drop"] } = {},
): Promise<Started> {
  setPlatform(p);
  const backend = await PixiBackend.start(canvas);
  setBackend(backend);
  const resize = () => {
    const { w, h, notchTop } = p.window();
    const wanted = fitScreen(Math.max(w, 1), Math.max(h, 1), notchTop); // a window may be folded away
    const real = p.fit(wanted.w, wanted.h);
    // Small windows get a larger picture, which the browser shrinks evenly: outlines would break up otherwise.
    const fine = Math.max(Math.min(p.system.pixelRatio, FINEST), 1 / screen.scale);
    backend.resize(Math.round(real.w * fine), Math.round(real.h * fine), screen.scale * fine);
    root.setSize(screen.w, screen.h);
    resized?.();
  };
  resize();
  p.onResize(resize);
  p.onHide(() => pauseSounds(true));
  p.onShow(() => pauseSounds(false));
  const at = (f: (x: number, y: number) => void, px: number, py: number) => {
    const { x, y } = toUnits(px, py);
    f(x, y);
  };
  p.listen({
    start: (id, x, y) => at((ux, uy) => touchStart(root, id, ux, uy, p.now()), x, y),
    move: (id, x, y) => at((ux, uy) => touchMove(id, ux, uy), x, y),
    end: (id, x, y) => at((ux, uy) => touchEnd(id, ux, uy), x, y),
    cancel: touchCancel,
    wheel: (x, y, delta) => at((ux, uy) => wheel(root, ux, uy, delta), x, y),
    drop: drop ?? ((files) => error("nobody takes", files.length, "dropped files")),
  });
  return { backend, stop: startFrames(root) };
}
