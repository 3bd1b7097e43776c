import { Dimensions } from 'react-native'

// Header art is designed on a frame of this size.
const DESIGN = { width: 375, height: 812 }

export const toWindowX = (x: number) => (x * Dimensions.get('window').width) / DESIGN.width
export const toWindowY = (y: number) => (y * Dimensions.get('window').height) / DESIGN.height

/** The design begins below the phone's own bar, which is `topInset` high. */
export const placeInWindow = <Item extends { top: number; left: number }>(
  items: readonly Item[],
  topInset: number,
) => items.map((item) => ({ ...item, top: toWindowY(item.top + topInset), left: toWindowX(item.left) }))
