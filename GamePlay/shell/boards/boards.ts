// What shows itself when the player comes to the street. Features bring their own, as a part of their doors.

export interface Board {
  /** The lowest comes first. */
  order: number;
  /** Once after the login, or whenever a stage begins and the player looks at the street. */
  when: readonly ("login" | "street")[];
  /** It sells something: after one offer the others wait for half an hour. */
  sells?: boolean;
  /** It welcomes somebody back: offers wait as long after it. */
  greets?: boolean;
  /**
   * Calls `next` once it has closed, or at once when it has nothing to say. Where it leads elsewhere it calls `leave`:
   * the player has chosen, and the rest can wait.
   */
  show(next: () => void, leave: () => void): void;
}

const all = new Map<string, Board>();
export const addBoard = (key: string, board: Board): void => void all.set(key, board);
export const boardsFor = (moment: Board["when"][number]): Board[] =>
  [...all.values()].filter(({ when }) => when.includes(moment)).sort((a, b) => a.order - b.order);
