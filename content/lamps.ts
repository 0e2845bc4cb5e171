// A star of lamps, as over a theatre's door: where its corners are, and the lamps on its edge. The middle is 0, 0.
type Place = [x: number, y: number];

const [RAYS, INNER, ON_EDGE] = [5, 0.56, 4];

export const starCorners = (radius: number): Place[] =>
  Array.from({ length: 2 * RAYS }, (_, i) => {
    const angle = ((i / RAYS - 0.5) * Math.PI) as number;
    const r = i % 2 ? radius * INNER : radius;
    return [r * Math.cos(angle), r * Math.sin(angle)];
  });

export function lampPlaces(radius: number): Place[] {
  const corners = starCorners(radius);
  return corners.flatMap(([x, y], i) => {
    const [toX, toY] = corners[(i + 1) % corners.length]!;
    const part = (k: number): Place => [x + ((toX - x) * k) / ON_EDGE, y + ((toY - y) * k) / ON_EDGE];
    return Array.from({ length: ON_EDGE }, (_, k) => part(k));
  });
}
