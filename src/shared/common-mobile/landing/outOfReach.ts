/** Keeps what stays mounted out of sight from fingers, the Tab key and screen readers. */
export const outOfReach = (isHidden: boolean) =>
  isHidden ? ({ 'aria-hidden': true, inert: true } as const) : undefined
