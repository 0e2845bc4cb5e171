/*
 * Registers the chat's model, its screens, which load once `views` is called, and a door that may
 * name the chat type to show.
 */
import "./pieces";
import { getModel } from "#main/ModelManager";
import { feature } from "../feature";
import { ChatModel } from "./ChatModel";
import type { ChatType } from "./tabs";

export const models = { ChatModel };
export const views = () => import("./screens");

feature({
  models,
  views,
  doors: {
    chatsystem: {
      open: (_, data) => getModel("ChatModel").show((data as { chatType?: ChatType } | undefined)?.chatType),
    },
  },
});
