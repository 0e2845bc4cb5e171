// Where plates and pipes hang in the broccoli's crown, as it is drawn: from its upper left corner, y down.
const rows = [212, 366, 520, 674];
const columns: { [count: number]: readonly (readonly number[])[] } = {
  1: [[360]],
  2: [
    [210, 510],
    [230, 490],
  ],
  3: [[130, 360, 590]],
};
/** The crown's picture begins so far down. */
const TOP = 90;

/** Of the plates of a row; `nth`: of the rows with so many plates. */
export const plateAt = (row: number, count: number, i: number, nth: number): [x: number, y: number] => [
  columns[count]![Math.min(nth, columns[count]!.length - 1)]![i]!,
  rows[row]! - TOP,
];
/** The middle of what leads on from a group. */
export const pipeAt: { readonly [group: number]: readonly [x: number, y: number] } = {
  101: [360, 290 - TOP],
  102: [170, 445 - TOP],
  103: [475, 445 - TOP],
  104: [180, 595 - TOP],
  105: [540, 595 - TOP],
};
