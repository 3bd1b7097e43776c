import type { Booking } from '@/api-sdk/es/bookings'
import { useIsInNetwork } from '../../member/enrollments'
import { isCoverToCome } from '../../member/isCoverToCome'
import { useCoverToCome } from '../../member/useCoverToCome'

/** Whether the member would pay for a visit, as things stand: it outlasts their cover, or comes before the next one. */
export function useIsUncovered({ startLocaltime }: Booking) {
  const isInNetwork = useIsInNetwork()
  const nextCover = useCoverToCome()
  return isInNetwork === false || isCoverToCome(nextCover, startLocaltime.slice(0, 10))
}
