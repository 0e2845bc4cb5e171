// Tips of a few lines beside a question mark or a tag.
import type { Label, RichText } from "#engine/text";
import { Lang } from "#main/text";
import type { textBubble } from "../pieces";
import { HintPanel } from "./HintPanel";
import type richPrefab from "./Wd5_7_Rsmall.prefab";

export interface Tip {
  /** The key of a text; with `languageType` 2 the text itself. */
  desc: string;
  languageType?: 1 | 2;
}
/** Wider texts break into lines. */
const WIDEST = 460;

function write(to: Label | RichText, text: string): void {
  to.text = text;
  if (to.size(Number.POSITIVE_INFINITY)[0] > WIDEST) to.node.replace({ w: WIDEST });
}
class TextTip extends HintPanel<ReturnType<typeof textBubble>, Tip> {
  override oninit(): void {
    const { desc, languageType } = this.inData.data;
    write(this.ui.text, languageType === 2 ? desc : Lang(desc));
  }
}
export class Wd5_7_Out extends TextTip {}
export class Wd5_7_small extends TextTip {}
export class Wd5_8_small extends TextTip {}

export class Wd5_7_Rsmall extends HintPanel<typeof richPrefab, Tip> {
  override oninit(): void {
    write(this.ui.text, Lang(this.inData.data.desc));
  }
}
