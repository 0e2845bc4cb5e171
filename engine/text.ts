// Texts on screens: labels in one look, rich texts with markup.
export { SetColorTable } from "./text/colors";
export { texts } from "./text/hooks";
export { Label } from "./text/Label";
export { escapeText, plainText } from "./text/markup";
export { RichText } from "./text/RichText";
