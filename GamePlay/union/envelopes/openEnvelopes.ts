import { ShowDialog } from "#main/BaseView";
import { enter } from "#net/ask";

/** Those of the player's guild, and those that the player can give. */
export const openEnvelopes = (): void =>
  enter("GuildServer", "GetRedEnvelopes", {}, ({ redEnvelopes }) =>
    ShowDialog("union", "UnionRedEnvelopeDialog", { redEnvelopes }),
  );
