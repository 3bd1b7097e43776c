import { computeChildrenPricingLabel, healthTableURL, isChildPack, renderProductContent } from './planRules'

test.each([
  [{ nthChildrenFree: 3, priceGrid: { nthChildrenFree: 2 } }, 'Enfant'],
  [{ nthChildrenFree: 0, priceGrid: { nthChildrenFree: 2 } }, 'Pack enfants'],
  [{ nthChildrenFree: null, priceGrid: { nthChildrenFree: 3 } }, 'Enfant'],
])('%j prices children as "%s"', (plan, label) => {
  expect(computeChildrenPricingLabel(isChildPack(plan))).toBe(label)
})

test('a plan is written into texts and addresses', () => {
  const plan = { displayName: 'Bleu $&', minPrice: 990, bundleVersion: 'I8' }
  expect(renderProductContent('{planDisplayName} dès {planMinPrice}', plan)).toBe('Bleu $& dès 9.9')
  expect([0, 2].map((option) => healthTableURL(plan, option))).toEqual([
    'coverage/vI8',
    'coverage/vI8?option=2',
  ])
})
