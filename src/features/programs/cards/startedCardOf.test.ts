import { startedCardOf } from './startedCardOf'

const [done, next] = ['the day just done', 'the next day']
const inTheMiddle = { task: done }
const waiting = { task: done, lockedTask: next }

test.each([
  ['enrolled', inTheMiddle, { name: 'active', task: done }],
  ['enrolled', waiting, { name: 'locked', task: next }],
  ['program-in-preparation', waiting, { name: 'inConstruction', task: next }],
  ['program-in-preparation', inTheMiddle, { name: 'active', task: done }],
  ['program-ready', waiting, { name: 'enrollment' }],
  ['completed', waiting, { name: 'reward' }],
  ['completed', {}, { name: 'reward' }],
  ['enrolled', {}, undefined],
])('%s with %j', (status, activeTask, expected) => {
  expect(startedCardOf(status, activeTask)).toEqual(expected)
})
