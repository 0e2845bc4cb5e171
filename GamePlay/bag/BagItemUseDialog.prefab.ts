import { amount, button, dialog, rewardStrip, thing } from "#uikit/pieces";

export default dialog("bagView", "", {
  _thing: thing(),
  gains: rewardStrip(),
  amount: amount(),
  use: button("使用", { size: "L" }),
});
