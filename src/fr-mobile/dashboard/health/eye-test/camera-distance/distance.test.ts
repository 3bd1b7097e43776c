/*
 * Checks the sums behind the distance set-up with figures that can be followed by hand: judging a
 * distance, deriving it from the eyes, averaging, and placing points on a cropped preview. It also
 * covers the count of steps by shoe size and the points per inch of iPhones.
 */
import { iPhonePointsPerInch } from '@/platform/phoneSizes'
import { countHeelToToeSteps } from '../distance/shoeSize'
import {
  acuityTestDistanceCheck,
  AcuityTestDistanceCheckResult as Result,
  cropTo,
  getDistanceInMillimeters,
  getPupillaryDistanceInPixels,
  trimmedMean,
} from './distance'

// Both limits belong to the good range, and a missing distance counts as too near.
test.each([
  [undefined, Result.Before],
  [2849.9, Result.Before],
  [2850, Result.Good],
  [3300, Result.Good],
  [3300.1, Result.After],
])('%s mm is judged as %s', (distance, result) => expect(acuityTestDistanceCheck(distance)).toBe(result))

test('the distance follows from how far apart the eyes appear', () => {
  const optics = {
    pupillaryDistanceInMillimeters: 63,
    pupillaryDistanceInPixels: 63,
    focalLengthInMillimeters: 3,
    sensorSizeInMillimeters: 4.8,
    imageSizeInPixels: 1920,
  }
  // 3 × 63 × 1920 ÷ (63 × 4.8) = 1200. A zero below the line gives 0 instead of Infinity.
  expect(getDistanceInMillimeters(optics)).toBe(1200)
  expect(getDistanceInMillimeters({ ...optics, pupillaryDistanceInPixels: 0 })).toBe(0)
  expect(getDistanceInMillimeters({ ...optics, sensorSizeInMillimeters: 0 })).toBe(0)

  // The eyes lie 60 px across and 80 px down from each other, as with a tilted head, so the
  // straight line is 100.
  expect(getPupillaryDistanceInPixels({ x: 100, y: 200 }, { x: 160, y: 280 })).toBe(100)
  expect(getPupillaryDistanceInPixels({ x: 100, y: 200 }, undefined)).toBe(0)
})

// Sorted, the second list is 1, 2, 3, 100. Cutting one at each end leaves a mean of 2.5; cutting
// two leaves nothing, which gives 0.
test.each([
  [[], 0.25, 0],
  [[100, 2, 1, 3], 0.25, 2.5],
  [[100, 2, 1, 3], 0.5, 0],
  [[1, 2, 6], 0, 3],
])('the trimmed mean of %j by %s is %s', (values, proportion, mean) => {
  expect(trimmedMean(values, proportion)).toBe(mean)
})

test('a dot lies on its eye although the preview cuts the picture', () => {
  // The larger scale, 300 ÷ 900, fills the square. The picture is then 533.33 high and loses
  // 116.67 at each end, so 800 ÷ 3 − 116.67 = 150.
  const { offset, place } = cropTo({ width: 300, height: 300 }, { width: 900, height: 1600 })
  expect(offset.x).toBe(0)
  expect(offset.y).toBeCloseTo(116.67, 1)
  expect(place({ x: 450, y: 800 })).toEqual({ x: 150, y: expect.closeTo(150) })
})

test.each([
  [34, 14],
  [42, 11],
  [50, 9],
])('with size %s it takes %s steps', (size, steps) => expect(countHeelToToeSteps(size)).toBe(steps))

test.each([
  ['iPhone 11', 2, 2, 163],
  ['iPhone 8 Plus', 3, 1080 / 414, 154],
  ['iPhone 13 mini', 3, 2.88, 165],
  ['iPhone 15 Pro', 3, 3, 153],
  ['iPhone 15 Pro', 3, 1179 / 320, 125],
])('%s has its points for an inch, also where all is drawn larger', (model, scale, pixelsPerPoint, points) =>
  expect(Math.round(iPhonePointsPerInch(model, scale, pixelsPerPoint))).toBe(points),
)
