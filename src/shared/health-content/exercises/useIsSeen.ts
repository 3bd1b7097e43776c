import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { useIsBehindLock } from '@/foundation/hooks'

/** False while another screen or the lock covers this one: an exercise neither starts nor goes on there. */
export function useIsSeen() {
  const isInFront = useIsRouteFocused()
  const isBehindLock = useIsBehindLock()
  return isInFront && !isBehindLock
}
