// Tips of a few lines beside a question mark or a tag.
import { Lang } from "#main/text";
import type { textBubble } from "../../pieces";
import { evenLines } from "../questions/evenLines";
import { HintPanel } from "./HintPanel";
import type richPrefab from "./Wd5_7_Rsmall.prefab";

export interface Tip {
  /** The key of a text; with `languageType` 2 the text itself. */
  desc: string;
  languageType?: 1 | 2;
}
const WIDEST = 460;

class TextTip extends HintPanel<ReturnType<typeof textBubble>, Tip> {
  override oninit(): void {
    const { desc, languageType } = this.inData.data;
    evenLines(this.ui.text, languageType === 2 ? desc : Lang(desc), WIDEST);
  }
}
export class Wd5_7_Out extends TextTip {}
export class Wd5_7_small extends TextTip {}
export class Wd5_8_small extends TextTip {}

export class Wd5_7_Rsmall extends HintPanel<typeof richPrefab, Tip> {
  override oninit(): void {
    evenLines(this.ui.text, Lang(this.inData.data.desc), WIDEST);
  }
}
