// Lets pixi run where there is no page: it asks this adapter for canvases and images.
import { DOMAdapter } from "pixi.js";
import type { MiniHost } from "../platform/miniHost";

/** Pixi asks whether a context is an instance of these. */
class WebGL1 {
  static [Symbol.hasInstance](gl: unknown): boolean {
    return !!gl && typeof (gl as WebGL2RenderingContext).texStorage2D !== "function";
  }
}
class Context2D {}

const never = (what: string) => () => {
  throw new Error(`the mini-game has no ${what}`);
};

export function useHost(host: MiniHost): void {
  DOMAdapter.set({
    createCanvas: (w = 1, h = 1) => Object.assign(host.createCanvas(), { width: w, height: h }),
    createImage: () => host.createImage() as any,
    getCanvasRenderingContext2D: () => Context2D as any,
    getWebGLRenderingContext: () => WebGL1 as any,
    getNavigator: () => ({ userAgent: "mini", gpu: null as any }),
    getBaseUrl: () => "",
    getFontFaceSet: () => null,
    fetch: async () => never("fetch")(),
    parseXML: never("XML"),
  });
}
