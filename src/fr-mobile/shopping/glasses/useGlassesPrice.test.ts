/*
 * Checks the price that `useGlassesPrice` settles on, for different members of a local server.
 * Faults and switches are set before the hook renders, since rendering starts its requests.
 */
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
/**
 * Three different days show whose was taken: an adult's frame gives the member's own 2028-11-12,
 * though the partner's comes sooner, and a child's frame gives 2027-05-06.
 */
const NOBODY = [
  used(101, 'primary', 'Camille', '2028-11-12'),
  used(102, 'partner', 'Julien', '2027-02-03'),
  used(103, 'child', 'Zoé', '2027-05-06'),
]

/**
 * These entries lack `userId` and `type`, so the list can't be read and `useGlassesFamily` turns
 * to the household.
 */
const UNREAD = { forKid: true, family: [{ name: 'Zoé', status: 'eligible' }] }

interface Case {
  forKid?: boolean
  family?: typeof NOBODY | (typeof UNREAD)['family']
  after?: string
}

test.each<[string, number, Case, GlassesPrice]>([
  ['who has an allowance', 102, {}, { isFree: true }],
  ['who has used it, with a husband who hasn’t', 101, {}, { isFree: true, names: 'Julien' }],
  ['a family that has used all', 101, { family: NOBODY }, { isFree: false, from: '2028-11-12' }],
  ['a child', 101, { forKid: true }, { isFree: true }],
  ['a child who has used it', 101, { forKid: true, family: NOBODY }, { isFree: false, from: '2027-05-06' }],
  ['a child, where the list of who may get them can’t be read', 101, UNREAD, { isFree: true }],
  ['a child’s frame, for who has no child', 140, { forKid: true }, { isFree: true }],
  ['who still has to prove unemployment', 158, {}, { isFree: false }],
  ['who does so in the order, in the first month', 158, { after: 'portability-begins' }, { isFree: true }],
  ['whose cover is to come', 142, {}, { isFree: false }],
])('what glasses cost %s', async (_, as, { forKid, family, after }, price) => {
  if (family) {
    server.fault({ path: '/eyewear/beneficiaries_eligibility', body: family })
    // The first entry doubles as the member's own record, so a `family` list has to begin with the
    // member.
    server.fault({ path: '/eyewear/user_eligibility', body: { canAccessStore: true, ...family[0] } })
  }
  if (after) await server.control(`/fr/members/${as}/switches/${after}`)
  const { result, sdk } = renderApiHook(server, () => useGlassesPrice({ forKid }), { as })
  // Some requests start only after others have answered, so an idle moment alone proves little;
  // the price must match too.
  await waitFor(() => {
    expect(sdk.queryClient.isFetching()).toBe(0)
    expect(result.current).toEqual(price)
  })
})
