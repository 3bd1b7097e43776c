import type { Context } from 'hono'
import { z } from 'zod'
import { convertObjectKeysToCamelCase } from '../../src/api-sdk/core/caseConversion'
import { SSN_ALREADY_EXISTS_ERROR_CODE } from '../../src/api-sdk/fr/enums/errorCodes'
import type { PhysicalTpCardNonEligibilityReason } from '../../src/api-sdk/fr/enums/tpCard'
import { isValidSsn } from '../../src/api-sdk/fr/ssn'
import { answer, body, day, found, refuse } from '../http'
import { plainRoutes } from '../plainRoutes'
import { forbidden, type Area } from '../world'
import { frTeletransmission } from './claims/otherPayers'
import { frRights } from './family/privacy'
import { frMembers, toBeneficiary, type Insured } from './members'
import { ageOf } from './pricing/prices'

const ssn = z
  .string()
  .regex(/^[\dAB]{15}$/)
  .refine(isValidSsn)

const ntt = z.string().regex(/^[12]\d{9}[a-z\d]{1,30}$/i)

/** The numbers by which Social Security knows a person: the lasting one, and the one that stands in for it. */
export const personalNumbers = { ssn, ntt }

const profileChange = z
  .strictObject({
    ssn: ssn.nullable(),
    ntt: ntt.nullable(),
    has_opted_out_physical_tp_card_on: z.iso.date().nullable(),
    referent_ssns: z.array(ssn).max(2),
    ntt_includes_siren: z.boolean().nullable(),
  })
  .partial()

/** Why somebody can't have a card of plastic. */
function cardRefusalOf({ profile, user: { birthDate } }: Insured): PhysicalTpCardNonEligibilityReason | null {
  if (!profile.currentPolicy) return 'not_enrolled'
  if (!profile.ssn) return 'no_ssn'
  if (!birthDate) return 'no_birth_date'
  return ageOf(birthDate) < 18 ? 'under_18yo' : null
}

/** The people on a French policy, and their insurance profiles. */
export const frHouseholds: Area = (world) => {
  const { api } = world
  const members = world.state(frMembers)
  const myHousehold = (c: Context) => members.household(members.me(c)).map(toBeneficiary)

  function withTeletransmission(person: Insured) {
    const { id, ssn, referentSsns } = person.profile
    const number = ssn ?? referentSsns?.[0]
    const link = { status: world.state(frTeletransmission).get(id) ?? 'active', caisseRegime: '01' }
    return {
      ...toBeneficiary(person),
      internalisedTeletransmissionStatusesBySsn: number ? { [number]: link } : {},
    }
  }

  api.get('/users/:userId/beneficiaries', (c) =>
    answer(members.household(members.self(c)).map(withTeletransmission)),
  )

  api.get('/policies/:policyId/beneficiaries', (c) =>
    answer(members.insuredOn(members.myPolicy(c)).map(toBeneficiary)),
  )

  api.get('/insurance_profiles/:insuranceProfileId/related_profiles', (c) => {
    const { profile } = members.familyProfile(c)
    const others = myHousehold(c).filter(({ insuranceProfileId }) => insuranceProfileId !== profile.id)
    return answer(
      others.map(({ insuranceProfileId: id, userId, firstName, type }) => ({ id, userId, firstName, type })),
    )
  })

  api.patch('/insurance_profiles/:insuranceProfileId', async (c) => {
    const person = members.familyProfile(c)
    const { profile } = person
    const change = await body(c, profileChange)
    const isNumber = 'ssn' in change || 'ntt' in change
    if (isNumber && !world.state(frRights).mayEdit(members.me(c), person)) forbidden()
    if (
      change.ssn &&
      members.all.some((other) => other.profile !== profile && other.profile?.ssn === change.ssn)
    ) {
      refuse(400, SSN_ALREADY_EXISTS_ERROR_CODE, 'SSN_ALREADY_EXISTS')
    }
    return answer(Object.assign(profile, convertObjectKeysToCamelCase<object>(change)))
  })

  api.post('/tp_cards/resend_tp_card', async (c) => {
    members.me(c)
    const asked = await body(c, z.strictObject({ insurance_profile_id: z.number() }))
    const card = found(members.familyProfile(c, asked.insurance_profile_id).profile.latestTpCard)
    return answer(
      Object.assign(card, {
        status: 'in_review',
        isBeingProcessed: true,
        lastStatusUpdate: day(),
        sentAt: null,
        shippedAt: null,
      }),
    )
  })

  api.get('/insurance_profiles/:insuranceProfileId/tp_cards', (c) => {
    const card = members.familyProfile(c).profile.latestTpCard
    return answer(card ? [card] : [])
  })

  api.get('/insurance_profiles/:insuranceProfileId/tp_card_eligibility', (c) => {
    const reason = cardRefusalOf(members.familyProfile(c))
    return answer({ isEligible: !reason, reason })
  })

  plainRoutes(api, (c) => members.familyProfile(c), {
    'GET /insurance_profiles/:insuranceProfileId/first_enrollment_start_date': {},
    'GET /insurance_profiles/:insuranceProfileId/tp_card_validity_on_almerys': {},
    'GET /insurance_profiles/:insuranceProfileId/eyewear_eligibility': {},
    'GET /insurance_profiles/:insuranceProfileId/eyewear_orders': [],
    'GET /insurance_profiles/:insuranceProfileId/contact_lens_orders': [],
  })
}
