/** What the main screen says. */
export default {
  BATTLE_SPEEDUP_ITEM_TIP_2: "主线金币翻倍",
  BATTLE_SPEEDUP_ITEM_TIP_3: "喝一杯，全店手脚麻利",
  CHAT_TIPS_ACTSTATUS_2: "活动还没开始，敬请期待",
  CHAT_TIPS_ACTSTATUS_3: "活动已经结束啦",
  CHAT_TIPS_ACTSTATUS_4: "活动还没开始，敬请期待",
  CHAT_TIPS_ACTSTATUS_5: "继续闯关就能参加",
  CHAT_TIPS_ACTSTATUS_6: "贵宾等级还不够",
  CHAT_TIPS_ACTSTATUS_7: "这个活动已经收摊啦",
  CHAT_TIPS_ACTSTATUS_8: "这个还没开张，先继续闯关吧",
  LAST_STAGE_WON: "街上太平了！新街区还在装修，先挣点金币",
  LOST_TIP_skill: "店长绝招攒着不下崽，点一下试试！",
  LOST_TIP_heroes: "伙计们喊着要升级，您就依了吧！",
};
