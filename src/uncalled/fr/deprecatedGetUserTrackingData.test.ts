/*
 * Builds the same member twice, once as a store and once as separate records, and expects the same
 * tracking record from both, apart from the referral link.
 */
import { sampleMembers } from '@local-server/fr/sampleMembers'
import type { Company } from '@/api-sdk/fr/records/company'
import { getUserTrackingData } from '@/fr-mobile/tracking/getUserTrackingData'
import { deprecatedGetUserTrackingData } from './deprecatedGetUserTrackingData'

const { all, covers } = sampleMembers()
const { user, profile } = all[0]!
const hosts = { apiHost: 'https://api', frontEndHost: 'https://web' }

test('an older page’s store describes a member as their records do, without the referral link', () => {
  const [company, owner] = [{ id: 801 }, { id: 802 }] as Company[]
  const { plan } = covers[0]!
  const state = {
    user,
    company: owner,
    userHealthPlan: plan,
    insuranceProfile: profile!,
    adminedCompanies: [company!],
  }
  const { referralLink, ...expected } = getUserTrackingData({
    ...hosts,
    user: { ...user, insuranceProfile: profile!, adminedCompanies: [company!] },
    company,
    plan,
  })
  // Makes sure there is a link to leave out, or the comparison below would prove nothing about it.
  expect(referralLink).toBeDefined()
  // Company 801 has to win over the store's other company, 802.
  expect(deprecatedGetUserTrackingData({ ...hosts, state: { ...state, userCompany: company } })).toEqual(
    expected,
  )
  // An empty userCompany counts as absent, so 802 is used. The member administers only 801 and is
  // therefore no admin here.
  expect(deprecatedGetUserTrackingData({ ...hosts, state: { ...state, userCompany: {} } })).toMatchObject({
    company_id: 802,
    is_company_admin: false,
  })
})
