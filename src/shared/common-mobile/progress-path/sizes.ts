/**
 * The sides of square tiles, kept as literal types for `ItemSize`.
 */
export const regularItemSize = 72
export const largeItemSize = 96
export const extraLargeItemSize = 160
export type ItemSize = typeof regularItemSize | typeof largeItemSize | typeof extraLargeItemSize
