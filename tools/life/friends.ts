import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { Habit } from "./playing/Habit";

/** Friends that can be found where nobody else plays. */
const COMPANY = 20;

/** Lets in whoever asks, and shares lunch. Who plays well looks for more company. */
export default {
  door: "friend",
  glows() {
    const model = getModel("FriendModel");
    return model.getApplyRed() > 0 || model.getGetRed() > 0;
  },
  visit(well) {
    const model = getModel("FriendModel");
    if (model.getApplyRed()) ask("FriendServer", "AgreeAll", {});
    if (well && model.getAllFriendCount() < COMPANY)
      ask("FriendServer", "Recommend", {}, ({ friendIds }) => ask("FriendServer", "Apply", { ids: friendIds }));
    if (model.getGetRed())
      ask("FriendServer", "SendAndReceiveAll", {}, ({ result }) => {
        const eaten = Object.keys(result?.data?.friend?.receives ?? {}).map(Number);
        model.exchanged(model.getAllFriendData().friends, eaten);
      });
  },
} satisfies Habit;
