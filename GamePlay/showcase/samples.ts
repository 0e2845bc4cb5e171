import type { Samples } from "#main/BaseView";
import type { SampleTimes } from "../sampleGame";
import { stock } from "./stock";

/** A Wednesday, on which every mode is open. */
export const times: SampleTimes = { "MainView:modes": "2027-03-10 12:00" };

export default {
  "MainView:modes"() {},
  ShowcaseDialog: { name: "钱多多" },
  ShowcaseHint: {
    data: stock[4]!,
    targetNode: undefined,
    updateCall() {},
    closeCall() {},
    parentNode: undefined as never,
  },
} satisfies Samples;
