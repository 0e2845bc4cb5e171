// Rules of the main line that nobody carries, and where two of them meet: rows of prompt, which say what helps then.
import type { Prompt } from "#content/tables/stages/prompt";

export const meetings: { [id: number]: Omit<Prompt, "time"> } = {
  341: {
    name: "排队",
    art: "sock",
    des: "老街口讲规矩：今天全从左边来，明天全从右边来。",
    sp1: "把最扛打的伙伴排到那一边。",
    bj: 5,
  },
  342: { name: "时刻表", art: "clock", des: "一班接一班，班班都满。", sp1: "爆米花雨留到车门打开再放！", bj: 5 },
  // Two rules meet: carriers from elsewhere.
  343: {
    name: "野餐加菜",
    art: "cookPigeon",
    des: "喂饭鸽听说公园有野餐，带着勺子就来了。",
    sp1: "先打喂饭鸽，饿了再打篮子。",
    bj: 5,
  },
  344: {
    name: "公园停电",
    art: "darkVending",
    des: "路灯一灭，黑灯贩卖机就溜了进来。",
    sp1: "先瞄准暗处，饿了再打篮子。",
    bj: 5,
  },
  345: {
    name: "镜子里的盖子",
    art: "lidCrab",
    des: "盖子蟹进了镜子屋，很满意自己的样子。",
    sp1: "先掀盖子，再打镜子。",
    bj: 5,
  },
  346: {
    name: "行李坐过山车",
    art: "cart",
    des: "行李车买了票，安全带扣不上。",
    sp1: "趁远先打，别让它滑到门口。",
    bj: 5,
  },
  347: {
    name: "双份烟花",
    art: "bag",
    des: "镜子袋飘到码头，什么都成了双份。",
    sp1: "先打烟花蟹，再打镜子袋。",
    bj: 5,
  },
  348: {
    name: "船上开饭",
    art: "cookPigeon",
    des: "喂饭鸽上船当了厨师，水手们都不肯倒下。",
    sp1: "先打喂饭鸽，再打烟花蟹。",
    bj: 5,
  },
  349: {
    name: "商场试吃",
    art: "cookPigeon",
    des: "喂饭鸽在商场门口摆了试吃台，盖子下面也有份。",
    sp1: "先掀盖子，再打喂饭鸽。",
    bj: 5,
  },
  350: {
    name: "商场熄灯",
    art: "darkVending",
    des: "商场打烊，灯关了。黑灯贩卖机说，终于自在了。",
    sp1: "先瞄准暗处，再掀盖子。",
    bj: 5,
  },
  355: {
    name: "盖好的行李",
    art: "lidCrab",
    des: "行李车塞得太满，盖子蟹坐上去帮忙压一压。",
    sp1: "先掀盖子，再趁远打行李车。",
    bj: 5,
  },
  356: {
    name: "末班车之后",
    art: "darkVending",
    des: "车站熄了灯，黑灯贩卖机还在等夜车。",
    sp1: "先瞄准暗处，再趁远打行李车。",
    bj: 5,
  },
  // After its first round the street has visitors, and what helped at their place helps here, too.
  ...Object.fromEntries(
    [
      ["菜市场的客人", "catlord", "老朋友，老办法。"],
      ["老街口的客人", "queueCat", "把最扛打的伙伴排到那一边。"],
      ["美食街的客人", "crumbs", "先打喂饭鸽，别让它们吃饱。"],
      ["地铁站的客人", "lastTrain", "跑得飞快：爆米花雨留给最挤的时候。"],
      ["夜市的客人", "gloom", "首领躲在后面：瞄准它！"],
      ["商场的客人", "closingCat", "先瞄准盖子蟹，掀掉盖子！"],
      ["火车站的客人", "cargosaur", "行李车一倒就炸：趁远先打！"],
      ["公园的客人", "picnicCat", "伙伴饿了，就瞄准野餐鸽！"],
      ["游乐场的客人", "kingTwice", "先打镜子袋，动作要快！"],
      ["码头的客人", "dockosaur", "先瞄准烟花蟹，别让它放！"],
    ].map(([name, art, sp1], i) => [
      361 + i,
      { name: name!, art: art!, des: "他们听说这条街很热闹，带着老规矩一起来了。", sp1, bj: 5 },
    ]),
  ),
};
