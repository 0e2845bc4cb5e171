import { error } from "#engine/log";
import type { Node } from "#engine/Node";
import { platform } from "#engine/platform";
import { screen } from "#engine/screen";

const UUID = "LOCAL_UUID_KEY";
const ACCOUNT = "LOCAL_ACCOUNT_KEY";

function kept(key: string): string {
  const known = platform.storage.get(key);
  if (known) return known;
  const made = SdkUtils.generateUUID();
  platform.storage.set(key, made);
  return made;
}

export const SdkUtils = {
  /** 32 digits without hyphens, of which the 13th is a 4 and the 17th 8, 9, a or b. */
  generateUUID(): string {
    let time = Date.now();
    return "xxxxxxxxxxxx4xxxyxxxxxxxxxxxxxxx".replace(/[xy]/g, (c) => {
      const digit = Math.floor((time + 16 * Math.random()) % 16);
      time = Math.floor(time / 16);
      return (c === "x" ? digit : (digit & 3) | 8).toString(16);
    });
  },
  checkLocalUUID: (): boolean => !!platform.storage.get(UUID),
  /** Tells this device from others; made when first asked for. */
  getLocalUUID: (): string => kept(UUID),
  /** An account for whoever has no other. */
  getLocalAccountId: (): string => kept(ACCOUNT),

  /** Opened by the app's own picture code. */
  isSceneApplicationCode: (scene: number): boolean => scene >= 1047 && scene <= 1049,

  /** Where a node lies in the window's own points, the origin at the upper left: to lay a native button over it. */
  convertNodeLTPosToWorldPos(
    node: Node,
    canvasName: string,
  ): { left: number; top: number; width: number; height: number } {
    let root = node;
    while (root.parent) root = root.parent;
    const size = { width: node.w, height: node.h };
    if (root.name !== canvasName) {
      error("请检查Canvas的路径，默认使用scene/canvas");
      return { left: 0, top: 0, ...size };
    }
    const { w, h } = platform.window();
    const [sx, sy] = [w / screen.w, h / screen.h];
    const at = node.toWorld();
    const [width, height] = [node.w * sx, node.h * sy];
    return {
      left: w / 2 + at.x * sx - width * node.anchorX,
      top: h / 2 - at.y * sy - height * (1 - node.anchorY),
      width,
      height,
    };
  },

  /** 1, -1 or 0. Missing parts count as 0; parts without a number equal any. */
  compareVersion(a: string, b: string): 1 | -1 | 0 {
    const [left, right] = [a.split("."), b.split(".")];
    for (let i = 0; i < Math.max(left.length, right.length); i++) {
      const [l, r] = [Number.parseInt(left[i] ?? "0", 10), Number.parseInt(right[i] ?? "0", 10)];
      if (l > r) return 1;
      if (l < r) return -1;
    }
    return 0;
  },

  /** For requests of the type "application/x-www-form-urlencoded"; a list gives one pair an item. */
  formDataEncode: (record: Record<string, unknown>): string =>
    Object.entries(record)
      .flatMap(([key, value]) => (Array.isArray(value) ? value : [value]).map((v) => [key, v]))
      .map((pair) => pair.map((part) => encodeURIComponent(String(part))).join("="))
      .join("&"),
};
