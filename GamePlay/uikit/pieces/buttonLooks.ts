export type ButtonColor = "main" | "good" | "second" | "danger" | "off";
export type ButtonSize = "L" | "M" | "S";
