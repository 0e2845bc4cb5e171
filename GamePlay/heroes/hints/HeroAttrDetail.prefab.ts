import { button, chalkboard, dialog, menu } from "#uikit/pieces";

export default dialog(
  "heroesView",
  "属性一览",
  { main: chalkboard(), others: menu(), sources: button("加成总览", { color: "second", size: "S", w: 200 }) },
  "team",
);
