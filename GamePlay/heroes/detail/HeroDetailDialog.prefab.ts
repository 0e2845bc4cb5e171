import { button } from "#uikit/pieces";
import { detailTabNames } from "./detailTabs";
import { raisePage } from "./parts";

export default raisePage(detailTabNames, {
  // Only of heroes in the team.
  swap: button("无损换人", { color: "second", size: "S", right: 16, top: 122, hidden: true }),
});
