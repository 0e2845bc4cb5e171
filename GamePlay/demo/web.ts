// The trial version on a web page.
import { error } from "#engine/log";
import { browserPlatform } from "#engine/platform/browser";
import { startDemo } from "./start";

const canvas = document.querySelector("canvas")!;
startDemo(browserPlatform(canvas), canvas)
  .then(() => document.querySelector("#first")?.remove())
  .catch((e) => error("start", e));
