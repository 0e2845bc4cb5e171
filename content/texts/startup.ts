/** What players read while the shelves are filled. */
export default {
  LOADING_TIP_1: "小贴士：老爆一边炸爆米花，一边看店，从不请假",
  LOADING_TIP_2: "小贴士：离线的时候，伙计们也在挣钱",
  LOADING_TIP_3: "小贴士：同一家商会的老板会互相帮忙",
  LOADING_TIP_4: "小贴士：点一下街上的金币，它会飞进钱箱",
  LOADING_TIP_5: "小贴士：首领来了？先放技能，再慢慢瞄准",
  LOADING_TIP_6: "小贴士：英雄的站位换一换，难关也许就过去了",
};
