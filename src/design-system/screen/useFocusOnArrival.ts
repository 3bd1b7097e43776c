import type { RefObject } from 'react'
import type { View } from 'react-native'

export type UseFocusOnArrival = (screen: RefObject<View | null>, isInFront: boolean) => void

/** A phone's navigator moves the screen reader to the new screen by itself. */
export const useFocusOnArrival: UseFocusOnArrival = () => {}
