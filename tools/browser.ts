// Headless Chromium for tests and photographs.
import { type Browser, chromium } from "playwright-core";
import { ensureChromium } from "./installed";

/**
 * SwiftShader draws WebGL on the processor, so no graphics card is needed. Several of the other
 * flags keep the browser's own background traffic away.
 */
const flags = [
  "--use-angle=swiftshader",
  "--enable-unsafe-swiftshader",
  "--disable-background-networking",
  "--disable-component-update",
  "--disable-sync",
  "--disable-quic",
  "--no-first-run",
];

export const openBrowser = (more: readonly string[] = []): Promise<Browser> =>
  chromium.launch({ executablePath: ensureChromium(), args: [...flags, ...more] });
