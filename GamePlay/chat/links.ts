// Where a tap on what somebody says leads.
import { ShowTips } from "#main/BaseView";
import { lastDoor } from "#main/lastDoor";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { jumpTo } from "#shared/jumps";
import { SystemUtils } from "#shared/SystemUtils";
import type { RecruitCard } from "./posts";
import type { Saying } from "./sayings";

/** A guild may have become choosier since it invited the world. `leave`: its hall opens to whoever is in. */
export function joinGuild({ guildId: id, power, typeIndex }: RecruitCard, leave: () => void): void {
  if (!SystemUtils.mayOpen("union")) return;
  const goThere = lastDoor(() => {
    leave();
    jumpTo("unionHall");
  });
  ask("GuildServer", "JoinLimit", { id }, (now) => {
    if (now.power > power || (now.confirm && !typeIndex)) return ShowTips(I18N("商会招募已失效"));
    ask("GuildServer", "ReqJoin", { id }, () => {
      ShowTips(typeIndex ? I18N("申请成功") : I18N("加入成功"));
      if (!typeIndex) goThere();
    });
  });
}

/** Away from the chat; nothing where only words are said. */
export function wayOf(said: Saying): (() => void) | undefined {
  if (said.kind === "wish") return () => jumpTo("unionHelp");
  if (said.kind === "thanks") return () => jumpTo("unionRedbag");
  const jump = said.kind === "news" && said.news.jump;
  return jump ? () => SystemUtils.systemJump(jump, {}, true) : undefined;
}
