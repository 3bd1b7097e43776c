import { healthTableURL, isChildPack, renderProductContent } from './planRules'

test.each([
  [{ nthChildrenFree: 3, priceGrid: { nthChildrenFree: 2 } }, false],
  [{ nthChildrenFree: 0, priceGrid: { nthChildrenFree: 2 } }, true],
  [{ nthChildrenFree: null, priceGrid: { nthChildrenFree: 3 } }, false],
])('%j is a child pack: %s', (plan, isPack) => expect(isChildPack(plan)).toBe(isPack))

test('a plan is written into texts and addresses', () => {
  const plan = { displayName: 'Bleu $&', minPrice: 990, bundleVersion: 'I8' }
  expect(renderProductContent('{planDisplayName} dès {planMinPrice}', plan)).toBe('Bleu $& dès 9.9')
  expect([0, 2].map((option) => healthTableURL(plan, option))).toEqual([
    'coverage/vI8',
    'coverage/vI8?option=2',
  ])
})
