import { useEyewearFrameQuery } from '@/api-sdk/fr/glasses'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { FrScreen } from '../../../../typed'
import { GlassesCheckoutProvider } from './context'
import { firstOption } from './steps'

/** From a frame to its order. */
export default function EyewearCheckoutNavigator({ route }: FrScreen<'EyewearCheckout'>) {
  const { frameId, forKid = false } = route.params
  const frame = useEyewearFrameQuery(frameId)
  if (!frame.data) return <PendingPage queries={[frame]} mayBeGone />
  return (
    <GlassesCheckoutProvider frame={frame.data} forKid={forKid || frame.data.forKid}>
      <Stack first={firstOption(frame.data)} />
    </GlassesCheckoutProvider>
  )
}
