import type { TpCardStatus } from '@/api-sdk/fr/enums/tpCard'
import { getTpCardAddressToDisplay, getTpCardShipmentDate, getTpCardStatusParams } from './tpCardStatus'

test.each<[TpCardStatus, string | null, string]>([
  ['shipped', '2024-02-01', 'Expédiée: Envoyée le 20/03/2024'],
  ['ready_to_send', null, 'En préparation: Livraison prévue le 10/04/2024'],
  ['sent', null, 'En préparation: Livraison prévue le 03/04/2024'],
  ['returned', '2024-02-01', 'Problème de livraison: 1er envoi le 01/02/2024'],
  ['scrapped', null, 'Annulée: Envoyée '],
])('a card that is %s', (status, shippedAt, line) => {
  const params = getTpCardStatusParams(status, false)
  const date = getTpCardShipmentDate({ status, shippedAt, lastStatusUpdate: '2024-03-20' })
  expect(`${params?.tagLabel}: ${params?.deliveryLabel} ${date}`).toBe(line)
})

test.each([
  ['2026-11-16', 2027],
  ['2027-01-04', 2027],
])('on %s, the renewal beats every status, also an unknown one', (today, year) => {
  jest.useFakeTimers({ now: new Date(`${today}T12:00`) })
  expect(getTpCardStatusParams('melted', false)).toBeUndefined()
  expect(getTpCardStatusParams('melted', true)?.deliveryLabel).toBe(`Livraison prévue début ${year}`)
  jest.useRealTimers()
})

test.each([
  ['resent_to_company', false, 'à votre entreprise (Lumen)'],
  ['resent_to_company', true, '1 rue Haute, 69007, Lyon'],
])('a card that is %s, forced home: %s, goes "%s"', (status, isForced, text) => {
  const address = { street: '1 rue Haute', postalCode: '69007', city: 'Lyon' }
  expect(getTpCardAddressToDisplay(status, 'Lumen', address, isForced)).toBe(text)
})
