import type { RefObject } from 'react'
import type { View } from 'react-native'

/** Only a browser's page needs its recycled cells put back in order. */
export function useReadingOrder(_cell: RefObject<View | null>, _index: number) {}
