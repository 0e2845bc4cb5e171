/** Pages of the friends' screen. */
export enum FriendType {
  None,
  YOUXIHAOYOU,
  WEIXINHAOYOU,
  TIANJIAHAOYOU,
  HAOYOUTUIJIAN,
  SHANCHUHAOYOU,
  HEIMINGDAN,
}
/** Who might become one: those who ask, and those who are recommended. */
export enum FriendType_3 {
  None,
  HAOYOUSHENQING,
  HAOYOUTUIJIAN,
}
/** How far today's lunch with a friend is. */
export enum SendType {
  None,
  /** Sent; both ways done. */
  YIZENGSONG,
  YILINGQU,
  /** Can be sent; can be claimed. */
  KEZENGSONG,
  KELINGQU,
}
