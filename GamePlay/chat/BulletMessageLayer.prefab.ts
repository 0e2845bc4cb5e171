import { holder, prefab } from "#engine/prefab";
import { squareButton } from "#uikit/pieces";

/** Shouts fly here, from the right to the left. */
export const SKY = 680;

export default prefab(
  "chat",
  { w: "fill", h: "fill" },
  {
    sky: holder({ left: 0, right: 0, top: 0, h: SKY, hidden: true }),
    bullets: squareButton("tex/ui/icon/chat", { color: "second", small: true, right: 12, bottom: 160 }),
  },
);
