import { render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { haptics } from '@/platform/haptics'
import { Motion } from './Motion'
import { MotionView } from './MotionView'

const styles = () =>
  screen.UNSAFE_queryAllByType(MotionView).map(({ props }) => StyleSheet.flatten(props.style))

test('a bar grows in legs that never go back, until its caller fixes the width', () => {
  const props = { direction: 'x', minPercent: 5, maxPercent: 90, randomSteps: 6 } as const
  render(<Motion.Grow {...props} />)
  const widths = Object.values<{ width: string }>(styles()[0].animationName).map(({ width }) =>
    parseFloat(width),
  )
  expect(widths).toEqual([5, ...widths.slice(1, 7), 90].sort((a, b) => a - b))

  screen.rerender(<Motion.Grow {...props} style={{ width: '100%' }} />)
  expect(styles()).toEqual([{ width: '100%', height: '100%' }])
})

test('particles are drawn only while playing, and fly the same way each time', () => {
  render(<Motion.Particles playing particleSize={16} />)
  const first = styles()
  expect(first).toHaveLength(5)
  screen.rerender(<Motion.Particles playing={false} particleSize={16} />)
  expect(styles()).toEqual([])
  screen.rerender(<Motion.Particles playing particleSize={16} />)
  expect(styles()).toEqual(first)
})

test.each([
  [150, 5000, 100],
  [150, 25, 3],
  [0, 5000, 0],
])('%i particles that are left after %i ms tap %i times', (count, stay, taps) => {
  jest.useFakeTimers()
  const play = jest.spyOn(haptics, 'play').mockReset()
  render(<Motion.Particles playing withHapticFeedback particleSize={16} count={count} />)
  jest.advanceTimersByTime(stay)
  screen.unmount()
  jest.advanceTimersByTime(5000)
  expect(play).toHaveBeenCalledTimes(taps)
  jest.useRealTimers()
})
