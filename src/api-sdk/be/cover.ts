import { convertObjectKeysToSnakeCase } from '../core/caseConversion'
import {
  forCurrentUser,
  ifMissing,
  ifNone,
  mutation,
  orNull,
  query,
  search,
  url,
  type Id,
} from '../core/endpoints'
import { isRefusal } from '../core/errors'
import { sendAndCheck } from '../core/sendAndCheck'
import { QueryKeyTag } from './keys'
import {
  contractInfoShape,
  flexbenStatusShape,
  type BeContractInfo,
  type FlexbenStatus,
} from './records/contract'
import {
  coverageInfoShape,
  healthCoverageShape,
  limitShape,
  type CoverageInfo,
  type HealthCoverage,
  type InsuranceLimit,
} from './records/cover'
import type { FlexbenLinkingEntry } from './records/linking'

/** The cover that runs or is about to, else the last one. */
export const useCurrentOrLastCoverageInfoQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useCurrentOrLastCoverageInfoQuery', { userId }],
    get: url<CoverageInfo>`/users/${userId}/current_or_last_coverage`,
    shape: coverageInfoShape,
  })),
)

export const useCoverageInfoQuery = forCurrentUser(
  query((userId: Id) => ({
    key: [QueryKeyTag.EmployeeApi, 'coverageInfo', { userId }],
    get: url<{ coverageStartDate: string }>`/users/${userId}/coverage`,
    shape: { coverageStartDate: 'string' },
  })),
)

/** For anybody of the family. */
export const useHealthCoverageQuery = query((userId: Id) => ({
  key: ['useHealthCoverage', userId],
  get: url<HealthCoverage>`/users/${userId}/health_coverage`,
  shape: healthCoverageShape,
}))

/** Asked with the member's id, it holds the limits of the whole family, by user id. */
export const useUserInsuranceLimitsQuery = query((userId: Id) => ({
  key: [QueryKeyTag.ProfileApi, 'useUserInsuranceLimitsQuery', { userId }],
  get: url<Record<string, InsuranceLimit[]>>`/users/${userId}/limits`,
  shape: { '*': [limitShape] },
  mayBeWithdrawn: true,
}))

/** Somebody who is about to be added: the start of their cover depends on who they are. */
interface NewDependent {
  dependentBirthDate?: string
  existingDependentUserId?: Id
}

const contractOf = (userId: Id | null) => url<BeContractInfo>`/users/${userId}/contract_info`

export const useContractInfoQuery = forCurrentUser(
  query((userId: Id, { dependentBirthDate, existingDependentUserId }: NewDependent) => ({
    key: [QueryKeyTag.EmployeeApi, 'contractInfo', { userId, dependentBirthDate, existingDependentUserId }],
    get: search(contractOf(userId), {
      dependent_birth_date: dependentBirthDate,
      existing_dependent_user_id: existingDependentUserId,
    }),
    shape: contractInfoShape,
  })),
)

const NOT_ON_HOLD = { isFlexbenCoverageOnHold: false }

export const useFlexbenInfoQuery = query((userId: Id) => ({
  key: ['flexbenInfo', { userId }],
  get: url<{ isFlexbenCoverageOnHold: boolean }>`/users/${userId}/flexben_info`,
  // Empty for who has no flexible benefits.
  shape: ifMissing({ isFlexbenCoverageOnHold: ifMissing('boolean', false) }, NOT_ON_HOLD),
  recover: ifNone(NOT_ON_HOLD),
}))

const flexbenStatusOf = (userId: Id | null) => url<FlexbenStatus | null>`/users/${userId}/flexben_status`

/** Null for a member without flexible benefits. */
export const useFlexbenStatusQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['flexbenStatus', { userId }],
    get: flexbenStatusOf(userId),
    shape: orNull(flexbenStatusShape),
    recover: ifNone(null),
  })),
)

/** Moves all the member's dependents to another module of the contract. */
export const useUpgradeDependentsCoverageMutation = mutation({
  ifLost: 'settled',
  send: ({ coverageModuleName: name }: { coverageModuleName: string }, { api, userId }) =>
    sendAndCheck(
      () => api.post('/dependents/upgrade', { coverage_module_name: name }),
      async () => (await api.get(contractOf(userId))).dependentCoverageModule?.name === name,
    ),
  refresh: 'all',
})

export const useLinkFlexbenDependentsMutation = mutation({
  ifLost: 'settled',
  send(entries: FlexbenLinkingEntry[], { api, userId }) {
    const coverages = entries.map(({ coverage: { coverageModuleName }, category, dependent }) => ({
      coverageModuleName,
      category,
      dependent,
    }))
    return sendAndCheck(
      () =>
        api.post(url`/users/${userId}/flexben/link_dependents`, convertObjectKeysToSnakeCase({ coverages })),
      // What is refused may have been linked elsewhere, and to other people.
      async (failure) =>
        !isRefusal(failure) && (await api.get(flexbenStatusOf(userId)))?.flexbenChoiceLinkingNeeded === false,
    )
  },
  refresh: 'all',
  waits: true,
})
