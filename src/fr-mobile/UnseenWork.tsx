import WalkProcessing from '@/features/walk/progress/WalkProcessing'
import { LeavesToAttach } from './dashboard/leaving/unpaid-leave/LeavesToAttach'
import { UnrecordedOrders } from './shopping/UnrecordedOrders'

/** What runs for a member without showing anything, once their first screen stands. */
export default function UnseenWork() {
  return (
    <>
      <WalkProcessing />
      <UnrecordedOrders />
      <LeavesToAttach />
    </>
  )
}
