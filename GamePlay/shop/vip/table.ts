/** What each level lays on the table, or puts beside it: the middle of its lower edge in the room, and its size. */
export const places: readonly (readonly [x: number, y: number, size: number])[] = [
  [222, 482, 1],
  [504, 482, 1],
  [282, 488, 0.9],
  [572, 484, 0.95],
  [642, 484, 0.95],
  // On the wall, then in front of the others.
  [660, 340, 1.1],
  [212, 392, 0.8],
  [404, 504, 0.75],
  [342, 504, 0.75],
  [466, 504, 0.75],
  [534, 504, 0.7],
  [606, 504, 0.8],
  [594, 424, 0.85],
  // Under the table, and on the cloche.
  [330, 640, 1],
  [366, 390, 0.8],
];
