import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useGlassesPrice, type GlassesPrice } from './useGlassesPrice'

const server = withLocalServer()

const used = (userId: number, type: string, firstName: string, forfaitRenewalDate: string) => ({
  userId,
  type,
  firstName,
  canSubmitOrder: false,
  forfaitRenewalDate,
})
const NOBODY = [
  used(101, 'primary', 'Camille', '2028-11-12'),
  used(102, 'partner', 'Julien', '2027-02-03'),
  used(103, 'child', 'Zoé', '2027-05-06'),
]

test.each<[string, number, { forKid?: boolean; family?: typeof NOBODY }, GlassesPrice]>([
  ['who has an allowance', 102, {}, { isFree: true }],
  ['who has used it, with a husband who hasn’t', 101, {}, { isFree: true, names: 'Julien' }],
  ['a family that has used all', 101, { family: NOBODY }, { isFree: false, from: '2028-11-12' }],
  ['a child', 101, { forKid: true }, { isFree: true }],
  ['a child who has used it', 101, { forKid: true, family: NOBODY }, { isFree: false, from: '2027-05-06' }],
  ['who still has to prove unemployment', 158, {}, { isFree: false }],
  ['whose cover is to come', 142, {}, { isFree: false }],
])('what glasses cost %s', async (_, as, { forKid, family }, price) => {
  if (family) server.fault({ path: '/eyewear/beneficiaries_eligibility', body: family })
  const { result } = renderApiHook(server, () => useGlassesPrice({ forKid }), { as })
  await waitFor(() => expect(result.current).toEqual(price))
})
