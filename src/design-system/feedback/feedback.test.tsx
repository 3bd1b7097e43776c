import { act, render, screen, userEvent } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { lockGate } from '@/platform/lockGate'
import { Box } from '../box/Box'
import { Icon } from '../icon/Icon'
import { colors, type Monochrome } from '../tokens/colors'
import { StrongNext } from '../typography/textsNext'
import { Alert, type AlertProps } from './Alert'
import { ProgressBar } from './ProgressBar'
import { Tag } from './Tag'
import { Timeline } from './Timeline'

test.each<[AlertProps, string, string[]]>([
  [{}, colors.grey50, []],
  [{ color: 'warning' }, colors.warning50, []],
  [{ variant: 'negative', color: 'positive' }, colors.positive50, ['RoundedExclamationMark negative700']],
  [{ variant: 'negative', icon: null, sx: { backgroundColor: 'white' } }, colors.negative50, []],
  [
    { variant: 'warning', highContrast: true },
    colors.warning50,
    ['TriangularExclamationMark warning700HighContrast'],
  ],
  [{ color: 'blue', icon: <Icon visual="Time" /> }, colors.blue50, ['Time blue500']],
  [{ variant: 'constructor' as Monochrome }, colors.grey50, []],
])('the tint and the icon of an alert, case %#', (props, backgroundColor, icons) => {
  render(<Alert testID="alert" {...props} />)
  expect(screen.getByTestId('alert')).toHaveStyle({ backgroundColor })
  const drawn = screen
    .UNSAFE_queryAllByType(Icon)
    .map(({ props }) => `${props.visual} ${props.color ?? props.variant}`)
  expect(drawn).toEqual(icons)
})

test('a phone says a failure and an answer as they appear, but behind the lock only once it opens', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear()
  const view = render(<Alert variant="informative" description="Good to know" />)
  expect(announce).not.toHaveBeenCalled()
  view.rerender(<Alert isAnswer variant="informative" description="Your bank is still checking" />)
  expect(announce.mock.calls).toEqual([['Your bank is still checking']])

  lockGate.setClosed(true)
  view.rerender(<Alert variant="negative" description="Not paid" />)
  expect(announce).toHaveBeenCalledTimes(1)
  act(() => lockGate.setClosed(false))
  expect(announce).toHaveBeenLastCalledWith('Not paid')

  // A page that couldn't be loaded has no alert of ours, but the role.
  view.rerender(
    <Box role="alert">
      <StrongNext>Sorry</StrongNext>
      <StrongNext>Try again</StrongNext>
    </Box>,
  )
  expect(announce).toHaveBeenLastCalledWith('Sorry\nTry again')
})

test('an alert draws each text once, also a sentence with markup, and can be closed', async () => {
  const onClose = jest.fn()
  const sentence = (
    <>
      Send it <StrongNext>today</StrongNext>.
    </>
  )
  render(
    <Alert title="Missing" description={sentence} onClose={onClose}>
      Thanks
    </Alert>,
  )
  for (const text of ['Missing', 'Send it today.', 'Thanks']) expect(screen.getByText(text)).toBeVisible()
  await userEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(onClose).toHaveBeenCalledTimes(1)
})

test('a tag shows a zero, and its close button names it', () => {
  render(
    <>
      <Tag>{0}</Tag>
      <Tag onClose={jest.fn()}>Dental</Tag>
    </>,
  )
  expect(screen.getByText('0')).toBeVisible()
  expect(screen.getByRole('button', { name: 'Close, Dental' })).toBeVisible()
})

test.each([
  [1.4, 100],
  [-0.2, 0],
  [NaN, 0],
  [0.25, 25],
])('a progress of %d is %d per cent', (progress, now) => {
  render(<ProgressBar progress={progress} />)
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now })
})

test('a timeline says each status in words, and its line ends at the last step that is there', () => {
  render(
    <Timeline.Container>
      <Timeline.Step status="success" title="Received" />
      <Timeline.Step status="nextUp" title="Paid" />
      {null}
    </Timeline.Container>,
  )
  expect(screen.getAllByRole('img').map(({ props }) => props['aria-label'])).toEqual(['Done', 'Next step'])
  expect(screen.getAllByTestId('timeline-line')).toHaveLength(1)
})
