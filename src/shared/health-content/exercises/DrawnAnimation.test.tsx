import { act, render } from '@testing-library/react-native'
import { createRef } from 'react'
import { DrawnAnimation, type AnimationPlayer } from './DrawnAnimation'

function open(url?: string) {
  const ref = createRef<AnimationPlayer>()
  const told: unknown[] = []
  render(
    <DrawnAnimation
      ref={ref}
      url={url}
      onPlay={() => told.push('plays')}
      onEvent={({ name }) => told.push(name)}
      onError={() => told.push('broken')}
    />,
  )
  return { player: ref.current!, told }
}
const wait = () => {
  for (let second = 0; second < 5; second++) act(() => jest.advanceTimersByTime(1000))
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('it tells of each state that it is sent to, but not while it is paused', () => {
  const { player, told } = open('https://media.test/calm')
  wait()
  act(() => player.pause())
  act(() => player.fireState('Machine', 'enter_survey'))
  act(() => player.fireState('Machine', 'leave_survey'))
  wait()
  expect(told).toEqual(['plays', 'intro_done'])
  act(() => player.play())
  wait()
  expect(told.slice(2)).toEqual(['plays', 'survey_entered', 'survey_left'])
})

test('one without a file is broken', () => {
  const { told } = open()
  wait()
  expect(told).toEqual(['broken'])
})
