import { deliveryDateRange } from './deliveryDateRange'

test.each([
  ['2024-03-10', 3, 5, '13 - 15 mars', 'Mar 13 - 15'],
  ['2024-02-26', 2, 5, '28 févr - 2 mars', 'Feb 28 - Mar 2'],
  ['2024-12-28', 2, 5, '30 déc 2024 - 2 janv 2025', 'Dec 30 - Jan 2, 2025'],
])('from %s, %i to %i days', (day, minDaysDelivery, maxDaysDelivery, french, english) => {
  const write = (locale: string) =>
    deliveryDateRange({
      minDaysDelivery,
      maxDaysDelivery,
      locale,
      dateRef: new Date(`${day}T12:00`),
    }).replace(/\u00a0/g, ' ')
  expect([write('fr'), write('nl')]).toEqual([french, english])
})
