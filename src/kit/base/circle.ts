export const circle = (side: number) => ({ width: side, height: side, borderRadius: side / 2 });
