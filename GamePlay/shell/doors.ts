// The ways to what stands behind the tabs of the main screen, and to faster battles.
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { DateTool } from "#shared/DateTool";
import type { Door } from "../feature";
import { roomsRed } from "./hub/rooms";
import { openSpeedUp } from "./hud/openSpeedUp";
import { speedUpLeft } from "./hud/speed";
import { asJump, toTab } from "./tabs/toTab";

/**
 * Two keys may lead to the same tab: those on tab 4 differ just in the list that their second
 * argument returns.
 */
export const doors: Record<string, Door> = {
  open: { open: toTab(1) },
  heroHandbook: { open: toTab(2, () => asJump({ 0: 0, 1: 2, 2: 0 })) },
  card: { open: toTab(4, () => [1]) },
  seniorCard: { open: toTab(4, () => [1, 2]) },
  treasureConfig: { open: toTab(4, () => [2]) },
  weaponYCard: { open: toTab(4, () => [3]) },
  improve: { open: toTab(3), redDot: roomsRed("improve") },
  game: { open: toTab(5), redDot: roomsRed("game") },
  union: { open: toTab(6) },
  auto: {
    // The outer call makes the jump and the inner one hands it the row. The dialog comes second,
    // so it opens over tab 1, while the entry below opens it with no change of tab.
    open(row) {
      toTab(1)(row);
      openSpeedUp();
    },
    entry: {
      side: "left",
      icon: () => "tex/ui/icon/speed",
      disc: "blue",
      // Zero seconds left counts as false and gives the plain word, so no countdown stands at
      // zero.
      name: () => (speedUpLeft() ? DateTool.getTiming(speedUpLeft()) : I18N("加速")),
      open: openSpeedUp,
    },
    redDot: {
      changeModels: ["BattleModel"],
      detectFuc: () => getModel("BattleModel").getAutoBattleRed(),
    },
  },
};
