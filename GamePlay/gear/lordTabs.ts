// The tabs of the lord's page: the lord, and the main gun.
export const lordTabNames = ["店长", "主炮"] as const;
export const GUNS = 2;
