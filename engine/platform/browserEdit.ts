// Typing happens in a field of the page that lies over the canvas: keyboards and input methods work as everywhere.
import type { EditField, EditPlace } from "../platform";
import { fontOf } from "./textWidth";

/**
 * Escape, a tap elsewhere and the caller's end all hand over the text as it stands, through
 * finish; none of them brings the old text back.
 */
export function edit(canvas: HTMLCanvasElement, field: EditField): { end(): void; place(at: EditPlace): void } {
  const input = document.createElement(field.multiline ? "textarea" : "input");
  if (input instanceof HTMLInputElement) input.type = field.password ? "password" : "text";
  input.value = field.text;
  // Zero or less means no limit.
  if (field.maxLength > 0) input.maxLength = field.maxLength;
  const place = ({ x, y, w, h, style }: EditPlace) => {
    // The field is fixed to the window, so the canvas corner is added to canvas pixels; after the
    // canvas moves, place has to be called again.
    const box = canvas.getBoundingClientRect();
    Object.assign(input.style, {
      left: `${box.left + x}px`,
      top: `${box.top + y}px`,
      width: `${w}px`,
      height: `${h}px`,
      font: fontOf(style, Math.max(style.size, 16)), // below 16 phones zoom into the page
    });
  };
  place(field);
  Object.assign(input.style, {
    position: "fixed",
    boxSizing: "border-box",
    padding: "0",
    border: "0",
    outline: "none",
    background: "transparent",
    color: field.style.fill,
    caretColor: "#5AA9F2",
    resize: "none",
  });
  let ended = false;
  const finish = (entered: boolean) => {
    // Removing a focused field can fire blur, which comes back here; the flag lets onDone run only
    // once.
    if (ended) return;
    ended = true;
    const text = input.value;
    input.remove();
    field.onDone(text, entered);
  };
  const end = () => finish(false);
  input.addEventListener("input", () => field.onInput(input.value));
  input.addEventListener("blur", end);
  input.addEventListener("keydown", (e) => {
    const { key, isComposing } = e as KeyboardEvent;
    // While an input method is composing, Enter and Escape belong to it and must not end the
    // typing.
    if (isComposing) return;
    if (key === "Escape") end();
    else if (key === "Enter" && !field.multiline) finish(true);
  });
  document.body.append(input);
  input.focus();
  return { end, place };
}
