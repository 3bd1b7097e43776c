import { useIsFocused } from '@react-navigation/native'
import { Fragment, useEffect, useState, type ComponentType } from 'react'
import type { Eye } from '@/api-sdk/fr/eyecare'
import { useKeepAwake } from '@/platform/keepAwake'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useAcuityContext } from '../context'
import { useEndsTest } from '../recording/useEndsTest'
import { useAdjustVolume } from '../sounds/useAdjustVolume'
import { Countdown } from './Countdown'
import { CoverEyeInterlude } from './CoverEyeInterlude'
import { ReturnToPhone } from './ReturnToPhone'

const steps = [
  'Countdown',
  'LeftCover',
  'LeftRead',
  'LeftTests',
  'RightCover',
  'RightRead',
  'RightTests',
  'ReturnToPhone',
] as const

export interface EyeProps {
  eye: Eye
  /** The same for both eyes. */
  testCorrelationId: string
  onComplete(hasPassed: boolean): void
}

interface Props {
  name: 'AcuityRotatingTestFlow' | 'AcuitySnellenTestFlow'
  /** Says what to do with what is shown. */
  Instruction: ComponentType<{ onComplete(): void }>
  /** All attempts of one eye. */
  EyeTest: ComponentType<EyeProps>
  onResult?(eye: Eye | 'both', hasPassed: boolean): void
}

/** Both tests run alike: one eye after the other is tested, while the other one is covered. */
export function TestFlow({ name, Instruction, EyeTest, onResult }: Props) {
  const { trackEvent } = useTracking()
  const { setHasPassed, goOn, fail } = useAcuityContext()
  const [testCorrelationId] = useState(() => crypto.randomUUID())
  const [index, setIndex] = useState(0)
  const [eyes, setEyes] = useState({ left: false, right: false })
  const step = steps[index]

  // A notification can open another page over the test, and the phone must not listen under it.
  const isInFront = useIsFocused()
  // Whoever is called back to the phone has been through all of it, and no interruption takes their result away.
  const isUnderWay = step !== 'ReturnToPhone'
  useEffect(() => {
    if (!isInFront && isUnderWay) fail()
  }, [isInFront, isUnderWay, fail])
  useEndsTest(isUnderWay)
  useKeepAwake(true)
  // Not restored: the member is still across the room when the test ends.
  useAdjustVolume(1)
  useEffect(
    () => trackEvent({ name: 'screen_viewed', properties: { content: `${name}_${step}` } }),
    [trackEvent, name, step],
  )

  const next = () => setIndex(index + 1)
  function test(eye: Eye) {
    function onComplete(hasPassed: boolean) {
      setEyes({ ...eyes, [eye]: hasPassed })
      onResult?.(eye, hasPassed)
      next()
    }
    return <EyeTest eye={eye} testCorrelationId={testCorrelationId} onComplete={onComplete} />
  }
  function finish() {
    const hasPassed = eyes.left && eyes.right
    onResult?.('both', hasPassed)
    setHasPassed(hasPassed)
    goOn(name)
  }

  // The eye that reads is the one that isn't covered.
  const drawn = {
    Countdown: () => <Countdown onComplete={next} />,
    LeftCover: () => <CoverEyeInterlude side="right" onComplete={next} />,
    LeftRead: () => <Instruction onComplete={next} />,
    LeftTests: () => test('left'),
    RightCover: () => <CoverEyeInterlude side="left" onComplete={next} />,
    RightRead: () => <Instruction onComplete={next} />,
    RightTests: () => test('right'),
    ReturnToPhone: () => <ReturnToPhone onComplete={finish} />,
  }
  return <Fragment key={step}>{step && drawn[step]()}</Fragment>
}
