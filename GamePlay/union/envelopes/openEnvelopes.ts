import { ShowDialog } from "#main/BaseView";
import { ask } from "#net/ask";

/** Those of the player's guild, and those that the player can give. */
export const openEnvelopes = (): void =>
  ask("GuildServer", "GetRedEnvelopes", {}, ({ redEnvelopes }) =>
    ShowDialog("union", "UnionRedEnvelopeDialog", { redEnvelopes }),
  );
