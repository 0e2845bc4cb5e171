// Makes the chat's list known to prefabs.
import { registerKinds } from "#engine/build";
import { ChatScrollView } from "./ChatScrollView";
import "./textStyles";

registerKinds({ ChatScrollView });
