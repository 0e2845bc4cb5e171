/** Activities, which come and go. */
export const activities = {
  /** 1 open, 2 not yet to be seen, 3 over, 4 not begun, 5 and 6 for higher stages and VIP levels, 7 none such, 8 not paid for. */
  statusOf: (_mainIcon: number, _activity?: number): number => 7,
  open: (_mainIcon: number, _activity?: number): void => {},
  nameOf: (_activity: number): string => "",
};
