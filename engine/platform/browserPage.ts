// Pages of others, shown within the game: they lie in a frame over the canvas.
import type { Framed } from "../platform";

export function framePage(canvas: HTMLCanvasElement, url: string): Framed {
  const frame = document.createElement("iframe");
  Object.assign(frame.style, { position: "fixed", border: "0", background: "#FFF4DC", display: "none" });
  // It may not lead the game itself away.
  frame.setAttribute("sandbox", "allow-forms allow-scripts allow-popups");
  frame.referrerPolicy = "no-referrer";
  frame.src = url;
  document.body.append(frame);
  return {
    place(at) {
      const { left, top } = canvas.getBoundingClientRect();
      frame.style.display = at ? "block" : "none";
      if (!at) return;
      const { x, y, w, h } = at;
      Object.assign(frame.style, { left: `${left + x}px`, top: `${top + y}px`, width: `${w}px`, height: `${h}px` });
    },
    end: () => frame.remove(),
  };
}
