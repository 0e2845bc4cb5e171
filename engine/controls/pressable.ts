import type { Node } from "../Node";

/** How large a pressed thing is. */
export const PRESSED = 0.95;

/** Shows that a finger presses the node; `show` may change more than its size. Taps go on as they are. */
export function pressable(node: Node, show?: (pressed: boolean) => void): void {
  let pressed = false;
  const press = (on: boolean) => {
    if (on === pressed) return;
    pressed = on;
    node.scale = on ? node.scale * PRESSED : node.scale / PRESSED;
    show?.(on);
  };
  node.touch = {
    start: () => {
      press(true);
      return true;
    },
    move: (t) => press(node.hits(t.x, t.y)),
    end: () => press(false),
    cancel: () => press(false),
  };
}
