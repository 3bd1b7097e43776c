import { boxesOf, choiceOf, chosenCorrection, fixedValues, typesToChoose, withValue } from './lensChoice'

const toric = {
  corrections: { axis: [90, 180], power: [-1.75, 0], cylinder: [-0.75], radius: [8.7], color: [] },
}

it('asks only for values that differ, in their usual order', () => {
  expect(typesToChoose(toric)).toEqual(['power', 'axis'])
  expect(fixedValues(toric)).toEqual({ cylinder: -0.75, radius: 8.7 })
})

it('knows a lens once every value is chosen, 0 included', () => {
  expect(chosenCorrection(toric, { values: { power: 0 } })).toBeUndefined()
  expect(chosenCorrection(toric, { values: { power: 0, axis: 90 } })).toEqual({
    power: 0,
    axis: 90,
    cylinder: -0.75,
    radius: 8.7,
  })
})

it('takes over the lens at hand, for neither eye yet, but for a value in which the product isn’t made', () => {
  const atHand = { power: -1.75, axis: 45, radius: 8.6 }
  expect(choiceOf(toric, atHand)).toEqual({ values: { power: -1.75 }, boxes: 0 })
  expect(choiceOf(toric, undefined)).toEqual({ values: {} })
})

it('wants a box for an eye that was begun, and none for another', () => {
  expect(boxesOf({ values: {} })).toBe(0)
  expect(boxesOf({ values: { power: 0 } })).toBe(1)
  const scanned = { values: { power: 0 }, boxes: 0 }
  expect(boxesOf(scanned)).toBe(0)
  expect(boxesOf(withValue(scanned, 'power', -1.75))).toBe(1)
})
