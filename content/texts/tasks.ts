import type { Texts } from "#content/texts";

/** Tasks and feats. */
export default {
  "通过{0}个主线关卡": ["Win {0} stages", "Gewinne {0} Runden"],
  "升级{0}次": ["Level up {0} times", "{0}-mal leveln"],
  "领取{0}次打工收入": ["Empty cash box {0}×", "Kasse {0}-mal leeren"],
  "快速打工{0}次": ["Quick shifts: {0}", "Turboschichten: {0}"],

  街区名人: ["Local Hero", "Promi"],
  "主线到达第{0}关": ["Reach stage {0}", "Erreiche Runde {0}"],
  资深店长: ["Seasoned", "Abgebrüht"],
  "店长升到{0}级": ["Chef at level {0}", "Chef auf Level {0}"],
  用人有方: ["Mentor", "Mentor"],
  "任意英雄升到{0}级": ["Any hero at level {0}", "Ein Held auf Level {0}"],
  开门大吉: ["Clean Sweep", "Kehrwoche"],
  "累计通过{0}个关卡": ["Win {0} stages", "{0} Runden gewinnen"],
  天天向上: ["Up and Up", "Bergauf"],
  "累计升级{0}次": ["Level up {0} times", "{0}-mal leveln"],
  数钱手软: ["Sore Thumb", "Daumenweh"],
  "累计领取打工收入{0}次": ["Empty cash box {0}×", "Kasse {0}-mal leeren"],

  "升级座驾{0}次": ["Level up rides {0}×", "Flitzer {0}-mal leveln"],
  "升级装备{0}次": ["Level up gear {0}×", "Sachen {0}-mal leveln"],
  人靠衣装: ["Dressed Up", "Schick"],
  "累计升级装备{0}次": ["Level up gear {0}×", "Sachen {0}-mal leveln"],

  越打越旺: ["Star Shots", "Sternschuss"],
  "主炮累计升星{0}次": ["Cannon stars: {0}", "Sterne für Kanonen: {0}"],
  物归原主: ["Lost & Found", "Fundbüro"],
  "累计唤醒或强化专属物品{0}次": ["Wake, upgrade favorites: {0}×", "Lieblinge wecken, leveln: {0}×"],

  步步高升: ["Going Up", "Aufsteiger"],
  "登上写字楼第{0}层": ["Reach floor {0} of the Sky Office", "Büroturm: Stock {0}"],
  "挑战写字楼{0}次": ["Sky Office battles: {0}", "Kämpfe im Büroturm: {0}"],
  "挑战阵营塔{0}次": ["Group tower battles: {0}", "Kämpfe im Gruppenturm: {0}"],

  一条街都服: ["Street King", "Boss der Bosse"],
  "打赢首领街{0}位对手": ["Boss Street wins: {0}", "Siege in der Boss-Straße: {0}"],
  "收{0}次首领的小费": ["Take boss tips {0}×", "Boss-Trinkgeld {0}-mal holen"],
  "扫荡{0}次": ["Sweeps: {0}", "Abräumen: {0}×"],

  "点击街道，让主炮瞄准{0}次": ["Tap the street {0} times to aim", "Tipp {0}-mal auf die Straße"],
  "到达主线第{0}关": ["Reach stage {0}", "Erreiche Runde {0}"],
  领取打工收入: ["Empty the cash box", "Leere die Kasse"],
} satisfies Texts;
