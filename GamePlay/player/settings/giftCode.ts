import { claim } from "#uikit/claim";
import { dialogWd1_6 } from "#uikit/openPopups";

/** The code in what somebody pasted: what stands in 【】, or else all letters and digits that do not stand alone. */
export const codeIn = (text: string): string =>
  /【(.*?)】/.exec(text)?.[1] ?? (text.match(/[a-z0-9]{2,}/gi) ?? []).join("");

/** Lets the player type codes, one after the other. */
export const askForCodes = (): void =>
  dialogWd1_6({
    clearEditBox: true,
    editDidEndedCallback: codeIn,
    callback: (code, clear) => claim("PlayerServer", "ConvertReward", { code }, clear),
  });
