/** Numbers of a nine-sliced picture: who needs more than one rectangle mostly needs about as many. */
const NINE = 9 * 8;

/** Corners of rectangles that are drawn together: pixels down and right of the node's anchor, and places on the page. */
export class Quads {
  positions = new Float32Array(8);
  uvs = new Float32Array(8);
  /** 0xAABBGGRR for every corner, where corners differ in colour. */
  colors: Uint32Array | undefined = undefined;
  count = 0;

  clear(): void {
    this.count = 0;
  }

  /** Upper left to lower right. */
  add(x0: number, y0: number, x1: number, y1: number, u0: number, v0: number, u1: number, v1: number): void {
    this.corners(x0, y0, x1, y0, x1, y1, x0, y1, u0, v0, u1, v0, u1, v1, u0, v1);
  }

  corners(
    ax: number,
    ay: number,
    bx: number,
    by: number,
    cx: number,
    cy: number,
    dx: number,
    dy: number,
    au: number,
    av: number,
    bu: number,
    bv: number,
    cu: number,
    cv: number,
    du: number,
    dv: number,
  ): void {
    let i = this.count++ * 8;
    if (i === this.positions.length) this.grow();
    const { positions: p, uvs: t } = this;
    p[i] = ax;
    t[i++] = au;
    p[i] = ay;
    t[i++] = av;
    p[i] = bx;
    t[i++] = bu;
    p[i] = by;
    t[i++] = bv;
    p[i] = cx;
    t[i++] = cu;
    p[i] = cy;
    t[i++] = cv;
    p[i] = dx;
    t[i++] = du;
    p[i] = dy;
    t[i++] = dv;
  }

  /** Colours the upper and lower corners of the last rectangle. */
  color(upper: number, lower: number): void {
    const corners = this.positions.length / 2;
    if (!this.colors || this.colors.length < corners) {
      const old = this.colors;
      this.colors = new Uint32Array(corners);
      if (old) this.colors.set(old);
    }
    const i = (this.count - 1) * 4;
    this.colors[i] = this.colors[i + 1] = upper;
    this.colors[i + 2] = this.colors[i + 3] = lower;
  }

  private grow(): void {
    const { positions, uvs } = this;
    const length = Math.max(positions.length * 2, NINE);
    this.positions = new Float32Array(length);
    this.positions.set(positions);
    this.uvs = new Float32Array(length);
    this.uvs.set(uvs);
  }
}

/** Two triangles a rectangle, the same for all; longer when needed. */
let pattern = new Uint16Array(0);
export function quadIndices(count: number): Uint16Array {
  if (pattern.length < count * 6) {
    const quads = Math.max(64, count * 2);
    pattern = new Uint16Array(quads * 6);
    for (let q = 0; q < quads; q++)
      pattern.set(
        [0, 1, 2, 0, 2, 3].map((i) => i + q * 4),
        q * 6,
      );
  }
  return pattern;
}
