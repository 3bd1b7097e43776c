import {
  convertObjectKeysToSnakeCase,
  mutation,
  orNull,
  query,
  url,
  type Api,
  type Id,
  type SessionAnswer,
} from '../../core'
import { sendOrFind } from '../../core/sendAndCheck'
import type { EnrollmentType } from '../enums/members'
import { QueryKeyTag } from '../keys'
import { insuranceProfileShape, type InsuranceProfile } from '../records/insuranceProfile'
import type { User } from '../records/user'
import { beneficiariesUpdateByIpIdAction } from '../store/beneficiaries'
import { insuranceProfileSyncAction, insuranceProfileUpdateAction } from '../store/resources'

const ownerOf = (userId: Id) => url<Pick<User, 'id' | 'insuranceProfile'>>`/users/${userId}`
const EXPANDS = ['insuranceProfile.currentPolicy']

export const useInsuranceProfileQuery = query((userId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, 'insuranceProfileByUserId', { userId }],
  get: ownerOf(userId),
  expands: EXPANDS,
  shape: { id: 'number', 'insuranceProfile?': insuranceProfileShape },
  pick: (user) => user.insuranceProfile,
  pickedShape: orNull(insuranceProfileShape),
}))

export const useInsuranceProfileFirstEnrollmentStartDateQuery = query((insuranceProfileId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { insuranceProfileId }, 'firstEnrollmentStartDate'],
  get: url`/insurance_profiles/${insuranceProfileId}/first_enrollment_start_date`,
}))

/** Somebody else on the same policy. */
export interface RelatedProfile {
  id: number
  userId: number
  firstName: string | null
  type: EnrollmentType
}

export const useRelatedProfilesQuery = query((insuranceProfileId: Id) => ({
  key: ['relatedProfiles', { insuranceProfileId }],
  get: url<RelatedProfile[]>`/insurance_profiles/${insuranceProfileId}/related_profiles`,
  shape: [{ id: 'number', userId: 'number', 'firstName?': 'string', type: 'string' }],
}))

export interface ProfileFields extends Partial<
  Pick<InsuranceProfile, 'ssn' | 'ntt' | 'hasOptedOutPhysicalTpCardOn' | 'referentSsns'>
> {
  nttIncludesSiren?: boolean | null
}

const toBody = (data: ProfileFields) => ({
  ssn: data.ssn,
  ntt: data.ntt,
  has_opted_out_physical_tp_card_on: data.hasOptedOutPhysicalTpCardOn,
  referent_ssns: data.referentSsns,
  ntt_includes_siren: data.nttIncludesSiren,
})

/** A person has one profile, so after a failure the one that is stored counts, if it has their number. */
export const useCreateInsuranceProfileMutation = mutation({
  ifLost: 'settled',
  async send({ data }: { data: ProfileFields & { userId: Id } }, { api, dispatch }) {
    const filled = Object.entries(toBody(data)).filter(([, value]) => value)
    const body = { ...Object.fromEntries(filled), user_id: data.userId }
    const profile = await sendOrFind(
      () => api.post(url<InsuranceProfile>`/insurance_profiles`, body),
      async () => {
        const { insuranceProfile: stored } = await api.get(ownerOf(data.userId), EXPANDS)
        const isIt = data.ssn ? stored?.ssn === data.ssn : stored?.ntt === data.ntt
        return (isIt && stored) || undefined
      },
    )
    dispatch(insuranceProfileSyncAction(convertObjectKeysToSnakeCase(profile)))
    return profile
  },
  refresh: 'all',
})

/** Null clears a field; an absent one stays as it is. */
export const useUpdateInsuranceProfileMutation = mutation({
  ifLost: 'again',
  inTurn: 'insurance-profile',
  async send(
    { insuranceProfileId, data }: { insuranceProfileId: Id; data: ProfileFields },
    { api, dispatch },
  ) {
    const profile = await api.patch(
      url<InsuranceProfile>`/insurance_profiles/${insuranceProfileId}`,
      toBody(data),
    )
    dispatch(insuranceProfileUpdateAction(data))
    dispatch(beneficiariesUpdateByIpIdAction({ insuranceProfileId, update: data }))
    return profile
  },
  refresh: 'all',
  waits: true,
})

/**
 * Proves that the account which holds the number is the new employee's own: it gets the invitation, and its tokens
 * replace the present ones. No mutation: the query cache would hold on to the password.
 */
export async function migrateExistingSsnToEmployee(
  api: Api,
  { ssn, password }: Record<'ssn' | 'password', string>,
) {
  const answer = await api.postAndSaveTokens<Partial<SessionAnswer>>('/migrate_existing_ssn_to_employee', {
    prehashed_password: api.prehashPassword(password),
    ssn,
  })
  if (!answer.token) throw new Error('The account brought no token')
}
