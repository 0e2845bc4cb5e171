import { button, topTabs } from "#uikit/pieces";
import { twoTeamsBoard } from "./parts";

export default twoTeamsBoard({
  kinds: topTabs(["进攻", "防守"], { w: 330 }),
  next: button("ROLL_ARENA_PLACE_2", { w: 260, hidden: true }),
  battle: button("ROLL_ARENA_PLACE_3", { w: 260, hidden: true }),
});
