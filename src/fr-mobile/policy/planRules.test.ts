/*
 * Checks when free children make a pack, and how an option changes the table's address.
 */
import { healthTableURL, isChildPack } from './planRules'

// Zero falls through to the price grid, so 0 over 2 is a pack, while 3 hides the 2.
test.each([
  [{ nthChildrenFree: 3, priceGrid: { nthChildrenFree: 2 } }, false],
  [{ nthChildrenFree: 0, priceGrid: { nthChildrenFree: 2 } }, true],
  [{ nthChildrenFree: null, priceGrid: { nthChildrenFree: 3 } }, false],
])('%j prices children as one pack: %s', (plan, isPack) => {
  expect(isChildPack(plan)).toBe(isPack)
})

test('a plan’s table has its own address for each option', () => {
  expect([0, 2].map((option) => healthTableURL({ bundleVersion: 'I8' }, option))).toEqual([
    'coverage/vI8',
    'coverage/vI8?option=2',
  ])
})
