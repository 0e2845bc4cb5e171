// Typing happens in a field of the page that lies over the canvas: keyboards and input methods work as everywhere.
import type { EditField } from "../platform";

export function edit(canvas: HTMLCanvasElement, field: EditField): { end(): void } {
  const input = document.createElement(field.multiline ? "textarea" : "input");
  if (input instanceof HTMLInputElement) input.type = field.password ? "password" : "text";
  input.value = field.text;
  if (field.maxLength > 0) input.maxLength = field.maxLength;
  const box = canvas.getBoundingClientRect();
  Object.assign(input.style, {
    position: "fixed",
    left: `${box.left + field.x}px`,
    top: `${box.top + field.y}px`,
    width: `${field.w}px`,
    height: `${field.h}px`,
    fontSize: `${Math.max(field.multiline ? 16 : field.h * 0.5, 16)}px`, // below 16 phones zoom into the page
    boxSizing: "border-box",
    padding: "4px 8px",
    border: "0",
    borderRadius: "6px",
    outline: "2px solid #FFC629",
    background: "#FFF4DC",
    color: "#3B2416",
    resize: "none",
  });
  let ended = false;
  const end = () => {
    if (ended) return;
    ended = true;
    const text = input.value;
    input.remove();
    field.onDone(text);
  };
  input.addEventListener("input", () => field.onInput(input.value));
  input.addEventListener("blur", end);
  input.addEventListener("keydown", (e) => {
    const { key, isComposing } = e as KeyboardEvent;
    if (!isComposing && (key === "Escape" || (key === "Enter" && !field.multiline))) end();
  });
  document.body.append(input);
  input.focus();
  return { end };
}
