import { forCurrentUser, orNull, query, search, url, type Id } from '../core/endpoints'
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

/** The cover that runs or is about to, else the last one. */
export const useCurrentOrLastCoverageInfoQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useCurrentOrLastCoverageInfoQuery', { userId }],
    get: url<CoverageInfo>`/users/${userId}/current_or_last_coverage`,
    shape: coverageInfoShape,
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
}))

/** Somebody who is about to be added: the start of their cover depends on who they are. */
interface NewDependent {
  dependentBirthDate?: string
  existingDependentUserId?: Id
}

export const useContractInfoQuery = forCurrentUser(
  query((userId: Id, { dependentBirthDate, existingDependentUserId }: NewDependent) => ({
    key: [QueryKeyTag.EmployeeApi, 'contractInfo', { userId, dependentBirthDate, existingDependentUserId }],
    get: search(url<BeContractInfo>`/users/${userId}/contract_info`, {
      dependent_birth_date: dependentBirthDate,
      existing_dependent_user_id: existingDependentUserId,
    }),
    shape: contractInfoShape,
  })),
)

export const useFlexbenInfoQuery = query((userId: Id) => ({
  key: ['flexbenInfo', { userId }],
  get: url<{ isFlexbenCoverageOnHold: boolean }>`/users/${userId}/flexben_info`,
  shape: { isFlexbenCoverageOnHold: 'boolean' },
}))

/** Null for a member without flexible benefits. */
export const useFlexbenStatusQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['flexbenStatus', { userId }],
    get: url<FlexbenStatus | null>`/users/${userId}/flexben_status`,
    shape: orNull(flexbenStatusShape),
  })),
)
