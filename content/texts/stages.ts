import type { Texts } from "#content/texts";

/** Blocks and their stages, and the doors of an adventure. */
export default {
  菜市场: ["Food Market", "Wochenmarkt"],
  "菜市场 {0}": ["Food Market {0}", "Wochenmarkt {0}"],
  老街口: ["Old Corner", "Altstadtecke"],
  "老街口 {0}": ["Old Corner {0}", "Altstadtecke {0}"],
  美食街: ["Snack Street", "Futtermeile"],
  "美食街 {0}": ["Snack Street {0}", "Futtermeile {0}"],
  地铁站: ["Subway", "U-Bahnhof"],
  "地铁站 {0}": ["Subway {0}", "U-Bahnhof {0}"],
  夜市: ["Night Market", "Nachtmarkt"],
  "夜市 {0}": ["Night Market {0}", "Nachtmarkt {0}"],
  商场门前: ["Mall Gate", "Kaufhausplatz"],
  "商场门前 {0}": ["Mall Gate {0}", "Kaufhausplatz {0}"],
  火车站: ["Train Station", "Hauptbahnhof"],
  "火车站 {0}": ["Train Station {0}", "Hauptbahnhof {0}"],
  小公园: ["Pocket Park", "Stadtpark"],
  "小公园 {0}": ["Pocket Park {0}", "Stadtpark {0}"],
  游乐场: ["Carnival", "Rummelplatz"],
  "游乐场 {0}": ["Carnival {0}", "Rummelplatz {0}"],
  老码头: ["Old Pier", "Alter Hafen"],
  "老码头 {0}": ["Old Pier {0}", "Alter Hafen {0}"],

  隔壁面馆: ["Noodle Neighbor", "Nudeln nebenan"],
  对街奶茶店: ["Tea Across", "Tee gegenüber"],
  连锁超市: ["Mega Market", "Megamarkt"],
  网红书店: ["Selfie Books", "Selfie-Bücher"],
  神秘的二楼: ["Mystery Upstairs", "Rätseletage"],
} satisfies Texts;
