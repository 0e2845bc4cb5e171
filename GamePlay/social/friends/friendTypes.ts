/** Pages of the friends' screen. */
export enum FriendType {
  None,
  /** Friends. */
  YOUXIHAOYOU,
  /** Whom the messaging app knows. */
  WEIXINHAOYOU,
  /** Who might become one, in two halves: FriendType_3. */
  TIANJIAHAOYOU,
  /** Hired Chefs, although it is called like the recommended. */
  HAOYOUTUIJIAN,
  /** Saying goodbye to friends. */
  SHANCHUHAOYOU,
  /** Blocked players. */
  HEIMINGDAN,
}
export enum FriendType_3 {
  None,
  /** Those who ask. */
  HAOYOUSHENQING,
  /** Those who are recommended. */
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
