// The streets that play against each other: each mode between them can show who they are.
import { ShowView } from "#main/BaseView";
import { enter } from "#net/ask";

export enum CrossType {
  AreanPeak = 1,
  RollArena,
  UnionGvg,
}
const services = {
  [CrossType.AreanPeak]: "ArenaServer",
  [CrossType.RollArena]: "DuelServer",
  [CrossType.UnionGvg]: "ClashServer",
} as const;

export const CrossUtils = {
  gotoCrossGroup: (mode: CrossType): void =>
    enter(services[mode], "GetServerGroup", {}, ({ groupId = 0, serverIds = [] }) =>
      ShowView("serverGroup", "ServerGroupView", { groupId, serverIds }),
    ),
};
