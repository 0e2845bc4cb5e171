import { tab } from "#content/tab";
import type { Samples } from "#main/BaseView";
import { MONTH_PASS } from "./cardRules";

export default { MonthGetDialog: () => ({ config: tab.monthCard[MONTH_PASS]! }) } satisfies Samples;
