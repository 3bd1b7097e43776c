import { startedCardOf } from './startedCardOf'

const [done, next] = ['the day just done', 'the next day']
const inTheMiddle = { task: done }
const waiting = { task: done, lockedTask: next }
const none = undefined

test.each([
  ['enrolled', inTheMiddle, none, { name: 'active', task: done }],
  ['enrolled', waiting, none, { name: 'locked', task: next }],
  ['enrolled', waiting, 'a check-up', { name: 'event', event: 'a check-up', task: next }],
  ['enrolled', inTheMiddle, 'a film', { name: 'active', task: done }],
  ['completed', waiting, 'a reward', { name: 'reward' }],
  ['program-in-preparation', waiting, none, { name: 'inConstruction', task: next }],
  ['program-in-preparation', inTheMiddle, none, { name: 'active', task: done }],
  ['program-ready', waiting, none, { name: 'enrollment' }],
  ['completed', waiting, none, { name: 'reward' }],
  ['paused', waiting, 'a check-up', { name: 'paused' }],
  ['completed', {}, none, { name: 'reward' }],
  ['enrolled', {}, none, undefined],
])('%s with %j and %s', (status, activeTask, event, expected) => {
  expect(startedCardOf(status, activeTask, event)).toEqual(expected)
})
