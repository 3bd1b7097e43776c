import { act, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import Animated from 'react-native-reanimated'
import { animations } from '../tokens/animations'
import { MotionView } from './MotionView'

const [, setReducedMotion] = (jest.mocked(AccessibilityInfo.addEventListener).mock.calls as unknown[][]).find(
  ([event]) => event === 'reduceMotionChanged',
) as [string, (isReduced: boolean) => void]

test('with reduced motion only the resting look is left', async () => {
  await act(async () => {})
  render(
    <MotionView
      style={[
        { opacity: 1, animationName: { from: { opacity: 0 } }, animationDuration: 900 },
        animations.$easeOut200,
      ]}
    />,
  )
  const style = () => screen.UNSAFE_getByType(Animated.View).props.style
  expect(style()[1]).toMatchObject({
    animationDuration: 900,
    transitionDuration: 200,
    transitionProperty: 'all',
  })
  act(() => setReducedMotion(true))
  expect(style()).toEqual({ opacity: 1 })
})
