import type { Samples } from "#main/BaseView";
import { FormationType } from "#shared/FormationUtils";
import { hint } from "#uikit/sampleHint";
import { join } from "../../../server/features/heroes";
import type { SamplePlayers } from "../../sampleGame";

const { PVE } = FormationType;
/** Somebody else's team. */
const others = [107, 110, 104, 108].map((id, i) => ({ id, level: 90 - i, stage: 12, star: 9 + i }));

/** Two friends meet, and somebody from every camp is here. */
const friends: SamplePlayers["Formation_Main"] = (call) => {
  join(call, 122);
  const { grid } = call.player.forms.forms[0]!.team[0]!;
  grid[1]!.heroId = 107;
  grid[4]!.heroId = 122;
};
export const players: SamplePlayers = { "Formation_Main:friends": friends };

export default {
  "Formation_Main:friends": {},
  FormationEffectHint1: { formationType: PVE },
  FormationEffectHint2: hint({ formationType: PVE, campId: 2, isHideArrow: true }),
  "FormationEffectHint2:enemy": hint({ campId: 3, addHeroes: others, isHideArrow: true }),
  FormationEffectHint3: hint({ heroId: 101 }),
  "FormationEffectHint3:twice": hint({ heroId: 109 }),
} satisfies Samples;
