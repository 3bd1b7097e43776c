import { useEffect } from 'react'
import { useAppState, useLatest } from '@/foundation/hooks'
import { useRecordOrder, useUnrecordedOrders } from './paidOrders'

/** Sends what the insurer couldn't record when it was paid: at each start, sign-in and return to the app. */
export function UnrecordedOrders() {
  const record = useRecordOrder()
  const orders = useLatest(useUnrecordedOrders())
  const isInSight = useAppState() !== 'background'
  useEffect(() => {
    if (isInSight) for (const { id } of orders.current) void record(id)
  }, [isInSight, orders, record])
  return null
}
