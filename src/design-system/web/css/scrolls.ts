import type { ViewStyle } from 'react-native'

/** Up and down, with a bar only where there is more to see. The page behind stays where it is. */
export const scrolls = { overflowX: 'hidden', overflowY: 'auto', overscrollBehavior: 'contain' } as ViewStyle
