import { useEffect, useState } from 'react'
import { useRecordOrder, useUnrecordedOrders } from './paidOrders'

/** Sends what the insurer couldn't record when it was paid. It runs once a start, also after the next sign-in. */
export function UnrecordedOrders() {
  const record = useRecordOrder()
  const [orders] = useState(useUnrecordedOrders())
  useEffect(() => orders.forEach(record), [orders, record])
  return null
}
