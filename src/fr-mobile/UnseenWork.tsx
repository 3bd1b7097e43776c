import { useEffect } from 'react'
import { useHasSessionNews } from '@/shared/clinic/booking/sessions/sessionNotes'
import { storage } from '@/foundation/storage'
import { HAS_APPOINTMENT_NEWS } from './dashboard/health/tab/badge'
import WalkProcessing from '@/features/walk/progress/WalkProcessing'
import { LeavesToAttach } from './dashboard/leaving/unpaid-leave/LeavesToAttach'
import { UnrecordedOrders } from './shopping/UnrecordedOrders'

/** The tabs stand before this is asked, so they read it from the phone. */
function AppointmentNews() {
  const hasNews = useHasSessionNews({ enabled: true })
  useEffect(() => storage.setObject(HAS_APPOINTMENT_NEWS, hasNews || undefined), [hasNews])
  return null
}

/** What runs for a member without showing anything, once their first screen stands. */
export default function UnseenWork() {
  return (
    <>
      <AppointmentNews />
      <WalkProcessing />
      <UnrecordedOrders />
      <LeavesToAttach />
    </>
  )
}
