// Steps that need the network. A phone has none, or a slow one, or slept half-way: each failure ends in words and a button.
import { warning } from "#engine/log";
import { I18N } from "#main/text";
import { ask } from "#shared/notice";

/** A failure that the player can understand. */
export class Told extends Error {}

/** The same step, given up after a while, in milliseconds. */
export const inTime = <T>(step: Promise<T>, ms: number): Promise<T> =>
  Promise.race([
    step,
    new Promise<never>((_, fail) => setTimeout(() => fail(new Told(I18N("网络有点慢，还没有等到回应。"))), ms)),
  ]);

/**
 * Runs the step until it succeeds; between two attempts the player decides when to go on. `patience`, in milliseconds, is
 * for steps that would themselves go on trying without a word; they may be asked again while they still run.
 */
export async function persist<T>(doing: string, step: () => Promise<T>, patience?: number): Promise<T> {
  for (;;)
    try {
      return await (patience ? inTime(step(), patience) : step());
    } catch (e) {
      await tell(doing, e);
    }
}

/** What went wrong, in words that a player can use. */
export const wordsFor = (e: unknown): string => (e instanceof Told ? e.message : I18N("网络不通，请检查网络后再试。"));

/** Says what went wrong, and ends with the player's tap: true to try again. Only `optional` steps can be left. */
export function tell(doing: string, e: unknown, optional = false): Promise<boolean> {
  warning(doing, "failed:", String(e));
  return ask({ title: I18N("连不上这条街"), desc: wordsFor(e), lab1: I18N("再试一次"), btnType: optional ? 2 : 1 });
}
