// Desktop browsers show what went wrong: a small mark in the corner that opens to a list. Elements of the page, not of the
// canvas, so that it works when drawing is what failed.
import { frame, onLog } from "#engine/log";

const MOST = 50;
const style =
  "position:fixed;left:8px;top:8px;max-width:min(640px,90vw);max-height:50vh;overflow:auto;padding:4px 10px;" +
  "font:12px/1.5 monospace;white-space:pre-wrap;color:#fff4dc;background:#a8321ee6;border-radius:8px;user-select:text";

/** Lists distinct errors once, each after `version`; log lines carry the time from now on. */
export function showErrors(version: () => string): void {
  frame.dated = true;
  const seen = new Set<string>();
  const panel = document.createElement("details");
  const count = panel.appendChild(document.createElement("summary"));
  panel.style.cssText = style;
  onLog((level, text) => {
    if (level !== "error" || seen.has(text) || seen.size === MOST) return;
    seen.add(text);
    count.textContent = `⚠ ${seen.size}`;
    panel.appendChild(document.createElement("div")).textContent = version() + text;
    document.body.append(panel);
  });
}
