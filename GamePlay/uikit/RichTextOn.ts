import type { RichText } from "#engine/text";
import { SystemUtils } from "#shared/SystemUtils";

/** Where the marked words of a text lead, by the name of their mark: rows of systemOpen. */
const ways: { [link: string]: number } = { handler1: 147 };

/** Makes words such as <on=handler1>the album</on> lead to their feature. One that is still closed stays silent. */
export function RichTextOn(text: RichText): void {
  text.onLink((link) => {
    const way = ways[link];
    if (way) SystemUtils.systemJump(way);
  });
}
