/*
 * Runs the set-up that brings the member to the test distance with the camera's help. The detector
 * writes each distance into state, and `StepView` receives it with the current step and answers
 * through callbacks: enter another step, offer the manual way, or finish unmeasured. `enter` is
 * the gate for these moves and hands over to the test flow once the last step is reached. If
 * permission is refused or the camera proves unusable, the way to measuring by hand takes the
 * place of the steps.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Box, Screen } from '@/design-system'
import { useStoredBoolean } from '@/foundation/stored'
import { device } from '@/platform/device'
import { useKeepAwake } from '@/platform/keepAwake'
import { useCameraPermissions } from '@/shared/common-mobile/camera-permission/useCameraPermissions'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { HelpButton } from '../help/HelpButton'
import { Microphone } from '../recording/Microphone'
import { useAdjustVolume } from '../sounds/useAdjustVolume'
import { AcuityDistanceDetector } from './AcuityDistanceDetector'
import { AcuityManualDistanceModal } from './AcuityManualDistanceModal'
import { AcuitySetupDistanceAutomaticStep as Step, nameOfStep } from './automaticSteps'
import { DebugControls } from './DebugControls'
import { StepView } from './steps/StepView'
import { WithoutCamera } from './WithoutCamera'

/** The camera's estimates fall short by this much. */
export const FUDGE_FACTOR = 1.08

export default function DistanceByCameraScreen() {
  return (
    <Microphone>
      <CameraSetup />
    </Microphone>
  )
}

/** Brings the member to the right distance by voice. */
function CameraSetup() {
  const t = useT()
  const { trackEvent } = useTracking()
  const { goOn, leave } = useAcuityContext()
  // `checked` keeps the two apart: before the permission is known nothing is shown below the
  // picture, and only after a refusal does the way without camera appear.
  const { checked, granted } = useCameraPermissions()
  const [withDebug = false] = useStoredBoolean('ACUITY_DEBUG')
  // Undefined until the first report. Later it keeps the last value while no face is seen, as the
  // detector is silent then.
  const [distance, setDistance] = useState<number>()
  const [step, setStep] = useState<Step>(Step.PutDownDevice)
  const [isManualOffered, setIsManualOffered] = useState(false)
  // Isn't set back while the screen is mounted, so a camera that failed once isn't tried again
  // here.
  const [isUnavailable, setIsUnavailable] = useState(false)
  useKeepAwake(true)
  useAdjustVolume(0.75)
  // Whoever opens the help has come back to the phone: the step begins anew.
  const isInFront = useIsFocused()

  // Each step counts as a screen of its own, the first one included: it is reported on mounting
  // and the others as they are entered.
  useEffect(
    () =>
      trackEvent({
        name: 'screen_viewed',
        properties: { content: `AcuitySetupDistanceAutomatic_${nameOfStep(step)}` },
      }),
    [trackEvent, step],
  )

  // `Completed` isn't stored as the current step. It leaves the screen's own steps and moves the
  // whole flow on.
  function enter(next: Step) {
    if (next === Step.Completed) goOn('AcuitySetupDistanceAutomatic')
    else setStep(next)
  }
  // Only opens the sheet. The step stays as it is until the member submits, so closing the sheet
  // changes nothing.
  function offerManual() {
    trackEvent({ name: 'button_clicked', properties: { name: 'acuity_test_switch_to_manual_distance' } })
    setIsManualOffered(true)
  }
  // Records the last distance handed over, rounded and marked as manual, before the flow moves on.
  function goOnUnmeasured(lastDistance: number) {
    trackEvent({
      name: 'acuity_test_manual_distance',
      properties: { deviceId: device.model, distance: Math.round(lastDistance), type: 'manual' },
    })
    enter(Step.Completed)
  }

  // A member who has walked off without measuring no longer needs the camera.
  const canGoOn = step === Step.ManualMoveBack || (granted && !isUnavailable)
  // The steps are unmounted while another screen is in front, but `step` lives here and survives.
  // On return the same step is mounted afresh.
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('eyecare:setupDistanceManual.title')}
        alwaysShowTitle
        leftItem={<Screen.BackButton />}
        rightItem={
          step === Step.YouMoved ? <Screen.NavButton visual="Close" onPress={leave} /> : <HelpButton />
        }
      />
      <Box sx={{ flex: 1, marginHorizontal: '$px16', borderRadius: '$px16', overflow: 'hidden' }}>
        {!isUnavailable && (
          <AcuityDistanceDetector
            fudgeFactor={FUDGE_FACTOR}
            onDistanceChange={setDistance}
            onUnavailable={() => setIsUnavailable(true)}
            withDebug={withDebug}
          />
        )}
      </Box>
      {withDebug && <DebugControls step={step} onGoToStep={enter} />}
      <Screen.FixedActionArea noShadow>
        {canGoOn && isInFront && (
          <StepView
            {...{ step, distance }}
            onEnter={enter}
            onSwitchToManual={offerManual}
            onWaited={goOnUnmeasured}
          />
        )}
        {checked && !canGoOn && <WithoutCamera />}
      </Screen.FixedActionArea>
      <AcuityManualDistanceModal
        isVisible={isManualOffered}
        onClose={() => setIsManualOffered(false)}
        onSubmit={() => {
          setIsManualOffered(false)
          // From here `canGoOn` holds whatever the camera does, so losing it no longer interrupts
          // the member.
          setStep(Step.ManualMoveBack)
        }}
      />
    </Screen.Container>
  )
}
