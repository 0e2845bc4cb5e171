import { error } from "#engine/log";

/** What fails in every frame is told of so often, not for ever. */
const MOST = 10;
const failures = new Map<string, number>();

type Owner<H extends string> = { className?: string } & { [K in H]?: (value: number) => void };

/** Calls a hook that runs again and again, if its owner has one. */
export function callHook<H extends string>(owner: Owner<H>, hook: H, value: number): void {
  try {
    owner[hook]?.(value);
  } catch (e) {
    const where = `${owner.className || owner.constructor.name}.${hook}`;
    const times = (failures.get(where) ?? 0) + 1;
    failures.set(where, times);
    if (times <= MOST) error(where, e);
  }
}
