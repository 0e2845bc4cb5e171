// Where the streets stand on the city's map, one below the other: from its middle, y up.
/** The roofs of the first street need room, and so do the buttons at the foot. */
const [HEAD, ROW, FOOT] = [330, 560, 130];
const STREETS = 5;
/** All of it belongs to its street. */
export const LAWN = { w: 720, h: ROW };
export const MAP_HEIGHT = HEAD + STREETS * ROW + FOOT;
export const STREET_SIZE = 0.74;
/** Above the road. */
const EDGE = 84;

export interface Place {
  x: number;
  y: number;
}
export const lawnAt = (street: number): Place => ({ x: 0, y: MAP_HEIGHT / 2 - HEAD - (street - 0.5) * ROW });
/** Hills and the sun stand behind the first one. */
export const dawn: Place = { x: 0, y: MAP_HEIGHT / 2 - HEAD + 250 };
/** The middle of a street's lower edge. */
export const streetAt = (street: number): Place => ({
  x: street % 2 ? -34 : 34,
  y: lawnAt(street).y - ROW / 2 + EDGE,
});
/** What happens there waits on the pavement. */
export const eventAt = (nth: number): Place => ({ x: [-250, 250, 0][nth % 3]!, y: 26 });
