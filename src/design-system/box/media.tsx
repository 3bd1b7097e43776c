import { createContext, use, useSyncExternalStore, type ReactNode } from 'react'
import { Dimensions } from 'react-native'
import { mediaWidths, type MediaName } from '../tokens/sizes'

export const mediaNames = Object.keys(mediaWidths) as MediaName[]

/** How many of the media names hold for the window. */
const mediaLevel = () =>
  mediaNames.filter((name) => Dimensions.get('window').width >= mediaWidths[name]).length

function onResize(listener: () => void) {
  const subscription = Dimensions.addEventListener('change', listener)
  return () => subscription.remove()
}

const MediaContext = createContext<number | null>(null)

/** One listener for all boxes: a resize draws them again only when it crosses a breakpoint. */
export function MediaProvider({ children }: { children: ReactNode }) {
  return <MediaContext value={useSyncExternalStore(onResize, mediaLevel)}>{children}</MediaContext>
}

export const useMediaLevel = () => use(MediaContext) ?? mediaLevel()

export type MediaProps<Value> = Partial<Record<MediaName, Value>>

export const isMediaProps = <Value,>(value: Value | MediaProps<Value>): value is MediaProps<Value> =>
  typeof value === 'object' && value !== null && mediaNames.some((name) => name in value)

/** The entry of the widest media name that holds. On a window narrower than all, that of the narrowest. */
export function useResponsive<Value>(value: Value | MediaProps<Value>): Value | undefined {
  const level = useMediaLevel()
  if (!isMediaProps(value)) return value
  const entries = mediaNames.map((name) => value[name])
  const isGiven = (entry: Value | undefined) => entry !== undefined
  return entries.slice(0, level).findLast(isGiven) ?? entries.find(isGiven)
}
