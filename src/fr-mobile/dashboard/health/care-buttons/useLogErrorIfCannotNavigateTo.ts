import { useEffect } from 'react'
import { useAllRouteNames } from '@/shared/common-mobile/navigation/useAllRouteNames'
import { Logger } from '@/foundation/logger'

/** Whether this version of the app has a route that the editors name. One line for each showing tells of a slip. */
export function useLogErrorIfCannotNavigateTo(routeName: string) {
  const isKnown = useAllRouteNames().has(routeName)
  useEffect(() => {
    if (routeName && !isKnown) Logger.error(`Cannot navigate to screen ${routeName}`)
  }, [routeName, isKnown])
  return isKnown
}
