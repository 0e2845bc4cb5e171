// What is open to the player, and the ways there: the shell's work.
type Check = readonly [open: boolean, flags?: unknown, row?: unknown, lockText?: string, clickText?: string];
type Activity = readonly [mainIcon: number, activity?: number];

export const systems = {
  /** By the feature's key or its row of systemOpen. */
  checkSystemOpen: (_key: string | number): Check => [false],
  systemSwitch: (_id: number): boolean => false,
  systemJump: (_id: number, _param?: unknown, _showTip?: boolean): void => {},
  jumpActivity: (_entries: readonly Activity[]): void => {},
  /** What players call a feature or an activity. */
  nameOf: (_way: number | Activity): string => "",
  isActivityOpen: (_entry: Activity): boolean => false,
};
