import type { Samples } from "#main/BaseView";

/** Looks like one to pay with, and says nothing. */
const CODE =
  "data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAABkAAAAZAQMAAAD+JxcgAAAABlBMVEX///8eHh5tNF+4AAAACXBIWXMAAAPoAAAD6AG1e1JrAAAAZUlEQVQI12NggAP7Pf8YGBS2NTEw6G3bBSQ6QMQaIKHQABSzXwCUZdABYomOUwwMPJtrgGJXtBgYWOxDGBi0NvgBZTQSgGLzvgB1zO4A6t3aAySWTAESfSeAYnuDgLJbvyAsZAAA4QkbzOYcmAcAAAAASUVORK5CYII=";
export default { MacOsPayDialog: { paySpriteFrame: CODE } } satisfies Samples;
