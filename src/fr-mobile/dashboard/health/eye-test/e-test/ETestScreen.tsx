import { Screen } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { SayDirection } from '../interludes/SayDirection'
import { TestFlow } from '../interludes/TestFlow'
import { AcuityRotatingTestManager } from './AcuityRotatingTestManager'

/** The member says where an ever smaller E points, first with one eye, then with the other. */
export default function ETestScreen() {
  const { trackEvent } = useTracking()
  return (
    <Screen.Container backgroundColor="white">
      <TestFlow
        name="AcuityRotatingTestFlow"
        Instruction={SayDirection}
        EyeTest={AcuityRotatingTestManager}
        onResult={(eye, hasPassed) =>
          trackEvent({
            name: 'acuity_test_completed',
            properties: { eye, mode: 'rotating-e', result: hasPassed ? 'success' : 'failure' },
          })
        }
      />
    </Screen.Container>
  )
}
