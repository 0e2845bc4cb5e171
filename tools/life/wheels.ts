/*
 * Each step looks at the draw model again before it sends a request. Both loops end only through
 * what the answers change there, so the model must be up to date when `ask` returns.
 */
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { GOLDEN, gifts, PLAIN } from "../../GamePlay/draws/vehicles/spinRules";
import type { Habit } from "./playing/Habit";

const wheels = () => getModel("DrawBookModel");

/** Spins with every ticket there is, and takes the presents beside both wheels. */
export default {
  door: "weaponYCard",
  glows: () => wheels().showRedDot(),
  visit() {
    if (wheels().isFree(PLAIN)) ask("DrawServer", "BookFree", { id: PLAIN });
    // Books in lots of ten, first on PLAIN until `hasTen` refuses, then on GOLDEN.
    for (const id of [PLAIN, GOLDEN]) while (wheels().hasTen(id)) ask("DrawServer", "Book", { id, count: 10 });
    if (wheels().showRedDotReward1()) ask("DrawServer", "BookExg", { id: PLAIN, takenIds: [1] });
    const ready = () => gifts(wheels().getDrawData2()).find(({ state }) => state === "ready");
    for (let gift = ready(); gift; gift = ready()) ask("DrawServer", "BookExg", { id: GOLDEN, takenIds: [gift.id] });
  },
} satisfies Habit;
