/*
 * Holds the data with which the formation screens and their dialogs are opened, and in `players`
 * the changes to the player's teams that go with certain keys. A change works directly on the
 * player it is given. Those for a mode's own team derive it from the first team of the first form,
 * so that form has to be there already.
 */
import type { Samples } from "#main/BaseView";
import { FormationType } from "#shared/FormationUtils";
import type { SamplePlayers } from "../sampleGame";

/**
 * Shared by the list and the exchange dialogs, which all ask about the same hero of the main line.
 */
const spot = { heroId: 105, formationType: FormationType.PVE };

/** Two seats are free, one of them closed. */
const twoFree: SamplePlayers["Formation_Main"] = ({ player }) => {
  const { grid } = player.forms.forms[0]!.team[0]!;
  // The keys go altogether; no seat with an empty hero is left behind.
  delete grid[1];
  delete grid[6];
};
/** The mode has a team of its own: two have changed places, and one stays at home. */
const own =
  (type: FormationType): NonNullable<SamplePlayers["Formation_Main"]> =>
  ({ player }) => {
    // A deep copy, as the lines below only spread the outer objects: without it both teams would
    // hold the same seat objects.
    const [team] = structuredClone(player.forms.forms[0]!.team);
    // With A on 1 and B on 2, the new grid has B on 1 and A on 2. Whoever sat on 6 is taken out
    // here and not put back.
    const { 1: one, 2: other, 6: _home, ...rest } = team!.grid;
    player.forms.forms.push({ type, team: [{ ...team!, grid: { ...rest, 1: other!, 2: one! } }] });
  };
export const players: SamplePlayers = {
  "Formation_Main:free": twoFree,
  "FormationDialog:vault": (call) => {
    call.player.stageRes.coin.passStage = 3;
    // `own` only returns the change, so it is called at once with the same player.
    own(FormationType.StageResCoin)(call);
  },
  "Formation_Arena:own": own(FormationType.ArenaAttack),
  "Formation_ArenaPeak:own": own(FormationType.ArenaPeakAttack),
  "Formation_Clash:own": own(FormationType.ClashAttack),
  "Formation_Employ:own": own(FormationType.Employ),
  "Formation_MainBoss:own": own(FormationType.MainBoss),
  "Formation_StageRes:own": own(FormationType.StageResCoin),
  "Formation_Tower:own": own(FormationType.Tower),
  "Formation_TowerCamp:own": own(FormationType.CampTower2),
  "Formation_UnionBoss:own": own(FormationType.GuildBoss),
};
const toFight = { showChangeBtn: true };
/**
 * The type parameter keeps the exact shape of `extendParam`, so the check against `Samples` at the
 * end still sees its fields.
 */
const board = <E extends object>(fmType: FormationType, extendParam = {} as E) => ({ fmType, extendParam });
/** As players see it. */
const hosted = (fmType: FormationType, extendParam = {}) => ({ fmType, extendParam, callback: () => {} });

export default {
  Formation_Main: {},
  "Formation_Main:free": {},
  FormationDialog: hosted(FormationType.Tower),
  "FormationDialog:arena": hosted(FormationType.ArenaAttack),
  "FormationDialog:boss": hosted(FormationType.GuildBoss, toFight),
  "FormationDialog:camp": hosted(FormationType.CampTower2, { towerId: 2 }),
  "FormationDialog:vault": hosted(FormationType.StageResCoin, toFight),
  Formation_Arena: board(FormationType.ArenaAttack),
  Formation_ArenaPeak: board(FormationType.ArenaPeakDefense),
  Formation_Clash: board(FormationType.ClashAttack),
  "Formation_Clash:sides": board(FormationType.ClashDefense, { notShowOkBtn: true }),
  Formation_Employ: board(FormationType.Employ),
  Formation_MainBoss: board(FormationType.MainBoss),
  Formation_StageRes: board(FormationType.StageResCoin, toFight),
  "Formation_StageRes:cellar": board(FormationType.StageResKpi),
  Formation_Tower: board(FormationType.Tower),
  Formation_TowerCamp: board(FormationType.CampTower2, { towerId: 2 }),
  Formation_UnionBoss: board(FormationType.GuildBoss, toFight),
  FormationListDialog: { ...spot, switchCall: () => {} },
  FormationCommonDialog: { ...spot, type: 3, switchId: 107 },
  "FormationCommonDialog:card": spot,
  "FormationCommonDialog:refund": { ...spot, type: 2 },
} satisfies Samples;
