import { orNull, query, search, url, type FieldShapes, type Id } from '../../core'
import { contractShape, type Contract } from '../records/contract'

export const useEligibleHealthContractQuery = query((contractId: Id) => ({
  key: [{ contractId }, 'healthContractForEligibleUser'],
  get: url<Contract>`/contracts/${contractId}/for_eligible_user`,
  shape: contractShape,
}))

export const useOwnedHealthContractQuery = query((contractId: Id) => ({
  key: [{ contractId }, 'healthContract'],
  get: url<Contract>`/contracts/${contractId}`,
  shape: contractShape,
}))

export const useContractVersionIdOnDateQuery = query(
  ({ contractId, onDate }: { contractId?: Id | null; onDate: string }) => ({
    key: ['insuranceApi.useContractVersionIdOnDateQuery', { contractId, onDate }],
    get: search(url<{ versionId: number }>`/contracts/${contractId}/version_id_on_date`, { on_date: onDate }),
    shape: { versionId: 'number' },
    check() {
      if (/\d{4}-\d\d-\d\d/.test(onDate)) return
      throw new Error('useContractVersionIdOnDateQuery requires a date in YYYY-MM-DD format')
    },
    pick: (answer) => answer.versionId,
    pickedShape: 'number',
  }),
)

/** Cover for work stoppage, disability and death. */
export interface PrevoyanceContract {
  id: number
  companyName: string
  prevoyancePlanId: number
  /** The edition of its documents. */
  bundleVersion?: string | null
}

const prevoyanceContractShape: FieldShapes<PrevoyanceContract> = {
  id: 'number',
  companyName: 'string',
  prevoyancePlanId: 'number',
  'bundleVersion?': 'string',
}

const prevoyanceContracts = (userId: Id) => url<PrevoyanceContract[]>`/users/${userId}/prevoyance_contracts`

export const useUserAllPrevoyanceContractsQuery = query((userId: Id, onDate?: string) => ({
  key: ['userAllPrevoyanceContracts', { userId, onDate }],
  get: search(prevoyanceContracts(userId), { on_date: onDate }),
  shape: [prevoyanceContractShape],
}))

export const useUserPrevoyanceContractInCompanyQuery = query(
  (userId: Id, companyId: Id, onDate?: string) => ({
    key: ['userPrevoyanceContract', { userId, companyId, onDate }],
    get: search(prevoyanceContracts(userId), { company_id: companyId, on_date: onDate }),
    shape: [prevoyanceContractShape],
    ready: Boolean(companyId),
    pick: (contracts) => contracts[0],
    pickedShape: orNull(prevoyanceContractShape),
  }),
)
