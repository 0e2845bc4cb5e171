// Where lines break: Chinese between any two characters but for the rules of punctuation, other scripts between words.

/** Stands for a picture among characters. */
export const PICTURE = "\uFFFC";

const wide = /[\u2E80-\u9FFF\uAC00-\uD7AF\uF900-\uFAFF\uFE30-\uFE4F\uFF00-\uFFEF\uFFFC]|[\uD840-\uD8FF]/;
const neverFirst = "，。、！？；：）》」』】〕〉”’…—·～％,.!?;:)]}%";
const neverLast = "（《「『【〔〈“‘([{￥$¥#";

/** Joins what stands beside it. */
const JOINT = "\u00a0";

const isSpace = (c: string | undefined) => c === " " || c === "\u3000";

/** Whether a line may end between two neighbours. */
function breaks(a: string, b: string): boolean {
  if (isSpace(b) || a === JOINT || b === JOINT) return false;
  if (isSpace(a)) return true;
  if (neverFirst.includes(b) || neverLast.includes(a)) return false;
  return wide.test(a) || wide.test(b);
}

export interface Range {
  from: number;
  /** After the last character; spaces at the end of a line don't belong to it. */
  to: number;
  w: number;
  /** What follows was cut off: "…" stands in its place, and `w` counts it. */
  cut?: boolean;
}

/** Cuts characters with known widths into lines no wider than `room`. A word that alone is wider is cut anywhere. */
export function breakLines(chars: readonly string[], widths: readonly number[], room: number): Range[] {
  const lines: Range[] = [];
  let from = 0;
  let w = 0;
  let cut = 0; // the last place in this line where it may end
  const close = (to: number) => {
    let end = to;
    while (end > from && isSpace(chars[end - 1])) end--;
    let width = 0;
    for (let i = from; i < end; i++) width += widths[i]!;
    lines.push({ from, to: end, w: width });
  };
  for (let i = 0; i < chars.length; i++) {
    if (chars[i] === "\n") {
      close(i);
      from = cut = i + 1;
      w = 0;
      continue;
    }
    if (i > from && breaks(chars[i - 1]!, chars[i]!)) cut = i;
    w += widths[i]!;
    // A hair of tolerance: a text must fit the width that was made for it.
    if (w <= room + 0.01 || i === from || isSpace(chars[i])) continue;
    const at = cut > from ? cut : i;
    close(at);
    from = cut = at;
    w = 0;
    for (let j = from; j <= i; j++) w += widths[j]!;
  }
  close(chars.length);
  return lines;
}

/** Shortens a line to `room`; `dots` is the width of "…" behind a character. */
export function cutLine(line: Range, widths: readonly number[], room: number, dots: (behind: number) => number): void {
  if (line.w <= room + 0.01) return;
  while (line.to > line.from && line.w + dots(line.to - 1) > room) line.w -= widths[--line.to]!;
  line.w += dots(Math.max(line.to - 1, line.from));
  line.cut = true;
}
