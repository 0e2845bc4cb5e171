// What the badges of guilds are put together from: a bottle cap in a colour, and a dish on it. The first eight are for all,
// three more belong to each area.
type Parts = readonly [all: { [name: string]: string }, ...areas: { [name: string]: string }[]];

/** The symbols that stand for them. */
export const dishes: Parts = [
  {
    takeaway: "takeout-box",
    toast: "bread",
    chili: "hot-pepper",
    pizza: "pizza",
    moon: "crescent-moon",
    kiss: "kiss-mark",
    egg: "cooking",
    dumpling: "dumpling",
  },
  { boat: "sailboat", blossom: "cherry-blossom", shrimp: "fried-shrimp" },
  { maple: "maple-leaf", mushroom: "mushroom", chestnut: "chestnut" },
  { crab: "crab", coconut: "coconut", palm: "palm-tree" },
  { snowman: "snowman", mountain: "snow-capped-mountain", cocoa: "hot-beverage" },
];
export const caps: Parts = [
  {
    red: "#F0584C",
    blue: "#5AA9F2",
    gold: "#FFC629",
    purple: "#A45DE0",
    green: "#5CC84B",
    tin: "#C3CCD3",
    bronze: "#E39A5B",
    black: "#6A5A78",
  },
  { pink: "#FF9FC4", rose: "#E8557F", sakura: "#FFD3E4" },
  { amber: "#F5A742", rust: "#C9622E", wine: "#A8435C" },
  { aqua: "#4FD0D6", lagoon: "#23A99B", sand: "#F3D9A0" },
  { ice: "#CFE9FA", frost: "#8FAEF0", night: "#5B62A8" },
];
