import { Lang } from "#main/text";
import { HintPanel } from "./HintPanel";
import type prefab from "./Wd5_7.prefab";

export interface Rules {
  /** The key of a text. */
  desc: string;
  /** 2: it has markup. */
  destype?: 1 | 2;
}
const WIDTH = 544;
const PAD = 28;
const HIGHEST = 800;

/** The rules of a feature: long ones scroll. */
export class Wd5_7 extends HintPanel<typeof prefab, Rules> {
  override oninit(): void {
    const { page, plain, marked, window } = this.ui;
    const { desc, destype } = this.inData.data;
    plain.visible = destype !== 2;
    marked.visible = destype === 2;
    const shown = destype === 2 ? marked : plain;
    shown.text = Lang(desc);
    const [w, h] = shown.size(WIDTH);
    page.node.replace({ w: Math.ceil(w) + 2 * PAD });
    window.node.replace({ h: Math.min(h, HIGHEST) });
  }
}
