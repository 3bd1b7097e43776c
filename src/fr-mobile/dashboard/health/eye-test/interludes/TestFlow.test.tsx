import { act, render } from '@testing-library/react-native'
import { useEffect } from 'react'
import { startTexts } from '@/foundation/texts'
import { TrackingProvider } from '@/shared/common-mobile/tracking/TrackingProvider'
import { EyeTestContext, type EyeTest } from '../context'
import { eyeTest } from '../feature'
import { SayDirection } from './SayDirection'
import { TestFlow, type EyeProps } from './TestFlow'

/**
 * Jest lifts `jest.mock` above the imports, and its factory may only use outer variables whose
 * names begin with `mock`.
 */
const mockSpoken: string[] = []
jest.mock('../sounds/useSoundAutoplay', () => {
  const { useEffect } = jest.requireActual('react')
  return {
    useSoundAutoplay({ sound, onComplete }: { sound: string; onComplete?(): void }) {
      useEffect(() => {
        mockSpoken.push(sound)
        const timer = setTimeout(() => onComplete?.(), 10)
        return () => clearTimeout(timer)
        // eslint-disable-next-line
      }, [])
    },
  }
})
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}))

test('the eye that the server is told of is the one that reads, not the one that is covered', async () => {
  jest.useFakeTimers()
  await startTexts('en-FR', [eyeTest.texts!])
  const tested: string[] = []
  function Eye({ eye, onComplete }: EyeProps) {
    useEffect(() => {
      tested.push(`${mockSpoken.findLast((one) => one.startsWith('cover'))}, sent as eye=${eye}`)
      onComplete(true)
      // eslint-disable-next-line
    }, [])
    return null
  }
  const context = { setHasPassed() {}, goOn() {}, fail() {} } as unknown as EyeTest
  render(
    <TrackingProvider dispatch={() => {}}>
      <EyeTestContext value={context}>
        <TestFlow name="AcuityRotatingTestFlow" Instruction={SayDirection} EyeTest={Eye} />
      </EyeTestContext>
    </TrackingProvider>,
  )
  // Forty rounds of 500 ms make 20 s of fake time, and each `act` lets the effects of one step set
  // the timers of the next.
  for (let i = 0; i < 40; i++) await act(() => jest.advanceTimersByTimeAsync(500))
  jest.useRealTimers()
  expect(tested).toEqual(['coverRightEyeSound, sent as eye=left', 'coverLeftEyeSound, sent as eye=right'])
})
