import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'

export default function Screen() {
  return <PendingPage queries={[]} mayBeGone />
}
