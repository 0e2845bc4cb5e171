import { tab } from "#content/tab";
import type { AdShow } from "#content/tables/shell/adShow";
import type { Samples } from "#main/BaseView";
import type { SamplePlayers } from "../sampleGame";
import { games, improvements } from "./hub/sampleRooms";

export default {
  AdShowDialog: () => ({ adShowData: Object.values(tab.adShow) as AdShow[] }),
  EntranceView: games,
  ImproveMainView: improvements,
  LanguageConfirm: "English",
  SystemOpenView: {
    systemOpen: { id: 101, si: "player", name: "英雄", icon: "heroIcon/courier", des: "给伙计们升级，店就更稳" },
  },
} satisfies Samples;

export const players: SamplePlayers = {
  MainView() {},
  /** The first day: nobody but the boss, and nearly everything is locked. */
  "MainView:first"({ player }) {
    const { heroes, battle, forms, clDBSave } = player;
    battle.stageId = 70101;
    heroes.hero = {};
    forms.forms[0]!.team[0]!.grid = {};
    Object.assign(heroes.laird, { level: 1, stage: 0 });
    clDBSave.systemOpen = {};
  },
};
