/** Unions that the game brings along, from the weakest on: name, notice, and the badge's dish and cap. */
export const neighbours: readonly (readonly [name: string, notice: string, avatar: number, flag: number])[] = [
  ["Late Lunch", "迟到的人洗碗", 4, 106],
  ["Second Breakfast", "早饭吃两顿，力气多一倍", 7, 103],
  ["Crab Rave", "横着走也能到第一", 31, 103],
  ["Midnight Snack", "夜里十二点，灶火还亮着", 5, 104],
  ["The Leftovers", "没有人一个人吃饭", 1, 101],
  ["Burnt Toast", "糊的那面朝下", 2, 102],
  ["Soup Opera", "每晚一锅，剧情很浓", 8, 132],
  ["Spicy Regrets", "加辣不加价，后悔自己扛", 3, 105],
  ["Noodle Nation", "面条越长，朋友越久", 8, 107],
  ["Wok This Way", "跟着锅铲走，不会迷路", 3, 101],
  ["Bean There", "去过的地方，都留下一颗豆子", 32, 131],
  ["Lost Luggage", "行李没到，人先到了", 41, 142],
  ["Just Desserts", "先吃甜点，再谈正事", 12, 113],
  ["Thyme Out", "香草休息五分钟，人不休息", 22, 122],
  ["Extra Cheese", "芝士管够，拉丝自己剪", 4, 108],
  ["Rolling Scones", "滚石不生苔，司康不留渣", 42, 141],
];
