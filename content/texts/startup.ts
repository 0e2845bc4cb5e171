/** What the game says until the player stands in it. */
export default {
  NET_TITLE: "网络错误",
  NET_DESC: "网络错误，请检查网络后重试",
};
