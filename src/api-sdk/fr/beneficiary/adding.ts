import { Logger } from '@/foundation/logger'
import {
  convertObjectKeysToSnakeCase,
  isRefusal,
  isSameId,
  mutation,
  orElse,
  orNull,
  query,
  url,
  type Api,
  type Id,
} from '../../core'
import { sendBy } from '../../core/mutation'
import type { EnrollmentType } from '../enums/members'
import { familyOf } from '../insurance/beneficiaries'
import { beneficiariesSyncAction } from '../store/beneficiaries'

/** What the member has typed so far of somebody to add. A missing name or day is an empty text. */
export interface AddBeneficiaryForm {
  enrollmentType: EnrollmentType
  firstName: string
  lastName: string
  birthDate: string
  startDate: string
  ssn: string | null
  referentSsns: string[]
  settlementIban: string | null
  lang: string
}

const formKey = (policyId: Id, type: EnrollmentType) => ['add_beneficiary_form', policyId, type]

export const useAddBeneficiaryFormQuery = query((policyId: Id, enrollmentType: EnrollmentType) => ({
  key: formKey(policyId, enrollmentType),
  get: url<AddBeneficiaryForm | null>`/policy/${policyId}/add_beneficiary_form/${enrollmentType}`,
  shape: orNull({
    enrollmentType: 'string',
    firstName: orElse('string', ''),
    lastName: orElse('string', ''),
    birthDate: orElse('string', ''),
    startDate: orElse('string', ''),
    'ssn?': 'string',
    referentSsns: orElse(['string'], []),
    'settlementIban?': 'string',
    lang: orElse('string', 'fr'),
  }),
}))

export const useSaveAddBeneficiaryFormMutation = mutation({
  ifLost: 'again',
  inTurn: 'who-joins',
  send: ({ policyId, ...form }: AddBeneficiaryForm & { policyId: Id }, { api }) =>
    api.post(url`/policy/${policyId}/add_beneficiary_form`, convertObjectKeysToSnakeCase(form)),
  refresh: ({ policyId, enrollmentType }, _tools, error) =>
    isRefusal(error) ? [] : [formKey(policyId, enrollmentType)],
})

/** Whether another policy may cover the child already. A failure says no, so that the member can go on. */
export async function isChildPossiblyAlreadyEnrolled(
  rawApi: Api,
  person: Pick<AddBeneficiaryForm, 'enrollmentType' | 'firstName' | 'lastName' | 'birthDate'>,
) {
  if (person.enrollmentType !== 'child') return false
  try {
    const answer = await rawApi.post('/enrollments/check_double_coverage_for_child', {
      type: person.enrollmentType,
      user_params: { first_name: person.firstName, last_name: person.lastName, birth_date: person.birthDate },
    })
    return Boolean(answer)
  } catch (error) {
    Logger.error('Failed to get check_double_coverage_for_child response', { error })
    return false
  }
}

interface Invitation {
  userId: Id
  data: { beneficiaryInviteId: Id; beneficiaryInviteEmail: string }
}

/** Sent again to the address that is on file, it leaves no trace. */
export const useInviteBeneficiaryMutation = mutation({
  async send({ userId, data }: Invitation, { api, dispatch }) {
    const family = await sendBy('unknown', () =>
      api.post(url`/users/${userId}/invite_beneficiary`, convertObjectKeysToSnakeCase(data)),
    )
    dispatch(beneficiariesSyncAction(convertObjectKeysToSnakeCase(family)))
  },
  ifLost: {
    compare: async ({ userId, data }, { api }) =>
      (await api.get(familyOf(userId)))
        .filter((one) => isSameId(one.userId, data.beneficiaryInviteId))
        .flatMap(({ beneficiaryInviteEmail }) => beneficiaryInviteEmail ?? []),
    remembers: true,
  },
  refresh: 'all',
  waits: true,
})

/** Who depends on the member, covered or not. Null until the member has said. */
export interface Dependents {
  hasPartner: boolean | null
  hasChildren: boolean | null
}

export const DEPENDENTS_QUERY_KEY = ['useDependentsQuery', 'dependents']

export const useDependentsQuery = query((userId: Id) => ({
  key: DEPENDENTS_QUERY_KEY,
  get: url<Dependents>`/users/${userId}/dependents`,
  shape: { 'hasPartner?': 'boolean', 'hasChildren?': 'boolean' },
}))

export const useUpdateDependentsMutation = mutation({
  ifLost: 'again',
  async send({ userId, data }: { userId: Id; data: Dependents }, { api, cache }) {
    const path = url<Dependents>`/users/${userId}/dependents`
    const dependents = await api.post(path, convertObjectKeysToSnakeCase(data))
    cache.setQueryData(DEPENDENTS_QUERY_KEY, dependents)
    return dependents
  },
  refresh: () => [DEPENDENTS_QUERY_KEY],
  waits: true,
})
