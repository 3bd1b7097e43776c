import WalkProcessing from '@/features/walk/progress/WalkProcessing'
import { UnrecordedOrders } from './shopping/UnrecordedOrders'

/** What runs for a member without showing anything, once their first screen stands. */
export default function UnseenWork() {
  return (
    <>
      <WalkProcessing />
      <UnrecordedOrders />
    </>
  )
}
