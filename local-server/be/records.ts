// What the insurer holds about its Belgian members. Each record is written as the app reads it.
import type { CareEventDetailsRecord } from '../../src/api-sdk/be/records/careEvent'
import type { BeContractInfo, FlexbenStatus } from '../../src/api-sdk/be/records/contract'
import type { CoverageInfo, HealthCoverage, InsuranceLimit } from '../../src/api-sdk/be/records/cover'
import type { UserDocument } from '../../src/api-sdk/be/records/document'
import type { DependentType, InsuranceProfile } from '../../src/api-sdk/be/records/family'
import type { OverpaymentBalance } from '../../src/api-sdk/be/records/overpayment'
import type { ReimbursementRequest } from '../../src/api-sdk/be/records/reimbursementRequest'
import type { Capabilities, User } from '../../src/api-sdk/be/records/user'
import type { Address } from '../../src/api-sdk/common/user'
import type { StoredFile } from '../common/storedFile'

/** What a family shares. */
export interface Policy {
  id: number
  coverage: CoverageInfo
  contract: BeContractInfo
  address: Address
  flexben: FlexbenStatus | null
  isFlexbenCoverageOnHold: boolean
}

/** A person on a policy. Those with an account are also in `world.accounts`. */
export interface Insured {
  user: User
  policy: Policy
  /** The id of their entry in the list of dependents. */
  enrollmentId: number
  type: DependentType
  startDate: string
  profile: InsuranceProfile
  iban: string | null
  healthCoverage: HealthCoverage
  /** Those that follow from the cover are added when the server answers. */
  capabilities: Omit<Capabilities, 'hospitalization' | 'severeIllnesses' | 'waitingPeriod'>
  limits: InsuranceLimit[]
  balance: Omit<OverpaymentBalance, 'userId' | 'userFirstName'>
}

export interface Care extends CareEventDetailsRecord {
  id: number
  policyId: number
}

export interface Document extends UserDocument {
  file: StoredFile
}

export interface Request extends ReimbursementRequest {
  status: 'blocked' | 'in_progress'
}
