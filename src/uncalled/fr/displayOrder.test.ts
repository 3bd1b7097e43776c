/*
 * Checks that the three product stores pass in whatever order, provided each is named exactly
 * once, and that a joined string or null fails.
 */
import { isKivoShopDisplayOrder } from './displayOrder'

test.each([
  [['glasses', 'contactLenses', 'wellbeing'], true],
  [['wellbeing', 'glasses', 'contactLenses'], true],
  [['glasses', 'contactLenses'], false],
  [['glasses', 'contactLenses', 'wellbeing', 'glasses'], false],
  [['glasses', 'glasses', 'wellbeing'], false],
  [['glasses', 'contactLenses', 'kids'], false],
  ['glasses,contactLenses,wellbeing', false],
  [null, false],
])('%j names each store once: %s', (value, isOrder) => {
  expect(isKivoShopDisplayOrder(value)).toBe(isOrder)
})
