// What a player's finger moves, turns on and types into.
export { Bar } from "./controls/Bar";
export { EditBox, endTyping } from "./controls/EditBox";
export { Pages } from "./controls/Pages";
export { ScrollView } from "./controls/ScrollView";
export { Slider } from "./controls/Slider";
export { Toggle } from "./controls/Toggle";
