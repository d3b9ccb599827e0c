/** Drawings name their clips alike, which is too little for several in one picture. */
export function withOwnIds(drawing: string, prefix: string): string {
  return drawing.replace(/(\bid="|url\(#)/g, `$1${prefix}`);
}
