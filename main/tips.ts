import type { Node } from "#engine/Node";
import { screen } from "#engine/screen";
import { stopTweens, tween } from "#engine/tween";
import { viewHooks } from "./viewHooks";

type Row = NonNullable<ReturnType<typeof viewHooks.createTips>>;
/** Or what somebody else wrote, escaped. */
const markup = /<\/?\w+[^>]*>|&(lt|gt|amp);/;

/** Seconds that a text stays: a word at least so long, and a sentence until it is read. */
const [SHORTEST, A_LETTER, LONGEST] = [0.8, 0.1, 2];
const readingTime = ({ length }: string) => Math.min(Math.max(SHORTEST, A_LETTER * length), LONGEST);

/** Short texts that rise, stay a moment and fade. Rows are used again. */
export class Tips {
  private readonly free: Row[] = [];
  constructor(private readonly layer: Node) {}

  /** Gives what takes it away earlier. */
  show(text: string, seconds?: number): () => void {
    const row = typeof text === "string" && text ? (this.free.pop() ?? viewHooks.createTips()) : undefined;
    if (!row) return () => {};
    const { node } = row;
    row.show(text, markup.test(text));
    if (!node.parent) this.layer.add(node, 2);
    node.visible = true;
    node.opacity = 0;
    node.setPositionXY(0, -0.1 * screen.h);
    let isOver = false;
    const end = () => {
      // By then the row may say something else.
      if (isOver) return;
      isOver = true;
      stopTweens(node);
      node.visible = false;
      this.free.push(row);
    };
    tween(node)
      .to(0.3, { opacity: 255, y: 0 })
      .delay(seconds ?? readingTime(text))
      .to(0.2, { opacity: 0 })
      .call(end)
      .start();
    return end;
  }
}
