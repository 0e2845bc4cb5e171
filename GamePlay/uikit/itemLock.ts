import { SystemUtils } from "#shared/SystemUtils";

/**
 * Why an item can't be used yet: `text` for its explanation, `tip` after a tap. Takes the row of systemOpen that its own
 * row names; nothing when that is open, or when it names none.
 */
export function itemLock(condition: number | undefined): { text: string; tip: string } | undefined {
  if (!condition) return undefined;
  const [open, , , text = "", tip = ""] = SystemUtils.checkSystemOpen(condition);
  return open ? undefined : { text, tip };
}
