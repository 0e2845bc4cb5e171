// The canvas in interface units: 720 wide, y up, the origin in its middle.

const DESIGN_WIDTH = 720;
export const DESIGN_HEIGHT = 1560;
/** Screens need at least this height; wider windows stay empty on both sides. */
const MIN_HEIGHT = 1366;
/** Taller canvases than this stay empty above and below. */
const MAX_HEIGHT = 1624;

export const screen = {
  w: DESIGN_WIDTH,
  h: DESIGN_HEIGHT,
  /** Kept clear of notch and edge. */
  safeTop: 48,
  safeBottom: 48,
  /** Pixels of the canvas per unit. */
  scale: 1,
};

/** Fits the canvas into a window: as large as possible, in portrait. Gives its size in the window's pixels. */
export function fitScreen(windowW: number, windowH: number, notchTop = 0): { w: number; h: number } {
  const ratio = Math.min(Math.max(windowH / windowW, MIN_HEIGHT / DESIGN_WIDTH), MAX_HEIGHT / DESIGN_WIDTH);
  const w = Math.min(windowW, windowH / ratio);
  screen.scale = w / DESIGN_WIDTH;
  screen.h = Math.round(DESIGN_WIDTH * ratio);
  screen.safeTop = Math.max(48, Math.round(notchTop / screen.scale));
  return { w, h: w * ratio };
}
