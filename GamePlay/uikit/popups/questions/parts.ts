import { label, rich } from "#engine/prefab";
import { says } from "../../pieces";

/** What is asked or told, and up to two lines about it. */
export const words = () =>
  says({
    rich: rich("", { w: "fill", style: "body", align: "centre" }),
    line1: label("", "body", { w: "fill" }),
    line2: label("", "side", { w: "fill" }),
  });
