// Makes the letter's list known to prefabs.
import { registerKinds } from "#engine/build";
import { VtuberChatScrollView } from "./VtuberChatScrollView";

registerKinds({ VtuberChatScrollView });
