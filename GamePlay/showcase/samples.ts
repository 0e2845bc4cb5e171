/*
 * Input for opening two showcase popups: the hint gets one stock item and callbacks that do
 * nothing.
 */
import type { Samples } from "#main/BaseView";
import { stock } from "./stock";

export default {
  ShowcaseDialog: { name: "钱多多" },
  ShowcaseHint: {
    data: stock[4]!,
    targetNode: undefined,
    updateCall() {},
    closeCall() {},
    parentNode: undefined as never,
  },
} satisfies Samples;
