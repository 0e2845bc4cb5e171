import { list } from "#engine/prefab";
import { button, dialog } from "#uikit/pieces";
import { candidate } from "./parts";

export default dialog(
  "vtuber",
  "VTUBER_CAST",
  { people: list({ w: "fill", h: 620, gap: 10 }, candidate()), ok: button("", { size: "L" }) },
  "door",
);
