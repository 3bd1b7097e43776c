import { pedometer } from '@/platform/pedometer'
import { stepCounter } from '@/platform/stepCounter'
import { countBriskSteps } from './countBriskSteps'

const walk = { from: new Date('2026-03-02T10:00:00Z'), to: new Date('2026-03-02T10:10:00Z') }
const failure = new Error('no answer')

function play({ recorded, sensed }: { recorded: number | null | Error; sensed?: number | Error }) {
  const answer = <Value>(value: Value | Error) =>
    value instanceof Error ? Promise.reject(value) : Promise.resolve(value)
  jest.spyOn(stepCounter, 'getStepCountFrom').mockImplementation(() => answer(recorded))
  jest.spyOn(pedometer, 'isAvailable').mockResolvedValue(true)
  jest
    .spyOn(pedometer, 'permission')
    .mockResolvedValue({ granted: sensed !== undefined, status: '', canAskAgain: false })
  jest.spyOn(pedometer, 'stepsBetween').mockImplementation(() => answer(sensed ?? 9999))
}

test.each([
  ['the larger count', { recorded: 1500, sensed: 1800.7 }, 1800],
  ['the record, without leave to ask the sensor', { recorded: 1500 }, 1500],
  ['the record, when the sensor fails', { recorded: 1500, sensed: failure }, 1500],
  ['the sensor, when there is no record', { recorded: null, sensed: 1200 }, 1200],
  ['nothing, when only the record could tell and can’t', { recorded: failure }, 0],
])('a walk has %s', async (_, counts, steps) => {
  play(counts)
  expect(await countBriskSteps(walk)).toBe(steps)
})

test('a walk that nothing can count is not lost', async () => {
  play({ recorded: null, sensed: failure })
  await expect(countBriskSteps(walk)).rejects.toThrow('can’t be read')
})
