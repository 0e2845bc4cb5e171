/*
 * Supplies the battle screens and result dialogs with something to show. The two battles are begun
 * at the server when their sample is asked for, while the dialogs share fixed data from one sample
 * match.
 */
import { DIAMONDS, GUILD_COINS } from "#content/items";
import type { Samples } from "#main/BaseView";
import { sampleFight, sampleMatch } from "../battle/screens/sampleFight";
import { S_itemShowType } from "../uikit/ConstUtils";
import { bossFight } from "./boss/fightBoss";
import { attackShown } from "./clash/attackPost";

/**
 * The sides are split off because only the clash dialog takes them, under `match`.
 */
const { sides, ...attack } = sampleMatch(true, {}, { stamp: "尝过了" });
const part = [{ id: GUILD_COINS, count: 100 }];
const { result, back } = attack;
/**
 * The kill variant sets damage equal to the life before, 98,000 each, so nothing is left.
 */
const bite = {
  result,
  about: "商会首领",
  toll: { name: "包租喵", face: "tex/ui/heroIcon/catlord", most: 1e6, before: 612_000, damage: 123_400 },
  capped: false,
  rewards: part,
  back,
  again: { word: "再来一场", run: back },
};

export default {
  UBossBattleView: async () => bossFight(await sampleFight("GuildBossServer", "Begin", {})),
  UBossBattleWinDialog: bite,
  "UBossBattleWinDialog:kill": {
    ...bite,
    toll: { ...bite.toll, before: 98_000, damage: 98_000 },
    rewards: [...part, { id: DIAMONDS, count: 100, showType: S_itemShowType.GuildBossKill }],
  },
  "UBossBattleWinDialog:refused": { ...bite, toll: { ...bite.toll, damage: 0 }, rewards: undefined },
  UGvgBattleView: async () => attackShown(await sampleFight("ClashServer", "Begin", { gridId: 5 }), {} as never),
  "BattleWinDialog:clash": { ...attack, about: "商会战", match: { sides }, rewards: part },
} satisfies Samples;
