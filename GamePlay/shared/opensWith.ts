import type { SystemOpen } from "#content/tables/shell/systemOpen";

/** Whether a feature opens, by which of its conditions hold; one without any is closed. For screens and for the server. */
export const opensWith = ({ opT }: SystemOpen, held: readonly boolean[]): boolean =>
  opT === 2 ? held.includes(true) : held.length > 0 && !held.includes(false);
