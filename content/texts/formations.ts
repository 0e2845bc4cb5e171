import type { Texts } from "#content/texts";

/** Putting a team together. */
export default {
  HERO_14: ["远程伙计站不了这个工位", "Shooters can’t stand here.", "Fernkampf passt hier nicht hin."],
  HERO_15: ["近战伙计站不了这个工位", "Fighters can’t stand here.", "Nahkampf passt hier nicht hin."],
  HERO_16: ["这个工位还没开放", "This spot isn’t open yet.", "Der Platz ist noch zu."],
  HERO_18: ["正在上班", "On the job", "Im Dienst"],
  HERO_22: ["阵容已保存", "Team saved", "Team gespeichert"],
  HERO_23: ["换谁上场", "Who’s next?", "Wer kommt?"],
  CHARACTER_TEXT_30: ["恢复默认", "Reset", "Zurück"],
  CHARACTER_TEXT_31: ["又用回主线阵容了", "Your main team is back.", "Dein Hauptteam ist wieder da."],

  "谁来替我看一会儿？": ["Who covers for me?", "Wer vertritt mich?"],
  "没有{0}阵营的员工": ["Nobody here from {0} yet.", "Noch niemand da: {0}"],
  "谁来接班，等级和装备就归谁": [
    "Whoever takes over gets this level and gear.",
    "Wer übernimmt, bekommt Level und Sachen dazu.",
  ],
  "等级、阶级和装备都留下，围裙还是热的": [
    "Level, rank and gear stay. The apron is still warm.",
    "Level, Rang und Sachen bleiben. Die Schürze ist noch warm.",
  ],
  全额: ["All of it", "Alles"],
} satisfies Texts;
