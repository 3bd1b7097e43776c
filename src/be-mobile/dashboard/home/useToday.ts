import { useIsFocused } from '@react-navigation/native'
import { utcToday } from '@/foundation/dates'

/** Read anew whenever the screen comes back into view, so that "upcoming" and "this month" move on with the clock. */
export function useToday() {
  useIsFocused()
  return utcToday().getTime()
}
