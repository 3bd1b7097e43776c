// A company's contracts with its former insurers: only administrators' web pages use them.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id, type Tools } from '../../core'
import { deleteOnce } from '../../core/deleteOnce'
import { sendOrFind } from '../../core/sendAndCheck'
import { LegacyContractType } from '../enums/contracts'
import { QueryKeyTag } from '../keys'
import type { LegacyContract } from '../records/contract'
import {
  companyLegacyHealthContractDeleteAction,
  companyLegacyHealthContractSyncAction,
  legacyPrevoyanceContractDeleteAction,
  legacyPrevoyanceContractSyncAction,
} from '../store/companyResources'

interface LegacyContracts {
  legacyHealthContract?: LegacyContract | null
  legacyPrevoyanceContract?: LegacyContract | null
}

/**
 * The query stores its answer under this name followed by the company's id, and refresh names it
 * alone, so both must use the same constant.
 */
const LEGACY_CONTRACTS = 'legacyContractForCompany'

/**
 * The query and the look-up after a lost creation read the same path, typed down to the two
 * contracts that matter here.
 */
const holderOf = (companyId: Id) => url<LegacyContracts>`/companies/${companyId}`
const EXPANDS = ['legacy_health_contract', 'legacy_prevoyance_contract']

export const useLegacyContractsQuery = query((companyId: Id) => ({
  key: [LEGACY_CONTRACTS, { companyId }],
  get: holderOf(companyId),
  expands: EXPANDS,
  shape: {},
  // Either contract may be null or absent, which the caller gets unchanged as health or
  // prevoyance.
  pick: ({ legacyHealthContract, legacyPrevoyanceContract }) => ({
    health: legacyHealthContract,
    prevoyance: legacyPrevoyanceContract,
  }),
  rule: 'caller',
  saved: false,
}))

interface FormerTerms {
  startDate?: string | null
  insuranceCompanyId?: Id | null
  insuranceCompanyName?: string | null
  contractReference?: string | null
}

/** An empty text counts as not given. */
const toBody = (terms: FormerTerms) => ({
  start_date: terms.startDate || undefined,
  insurance_company_id: terms.insuranceCompanyId || undefined,
  insurance_company_name: terms.insuranceCompanyName || undefined,
  contract_reference: terms.contractReference || undefined,
})

interface ChangedLegacyContract extends FormerTerms {
  id: Id
  companyId: Id
  renewalDate?: string | null
}

/**
 * The id goes into the path and the rest into the body. An empty or null renewal date becomes
 * undefined, as toBody does with the other terms, so a blank field is never passed on as a blank
 * value.
 */
const change = ({ id, companyId, renewalDate, ...terms }: ChangedLegacyContract, { api }: Tools) =>
  api.patch(url<LegacyContract>`/legacy_contracts/${id}`, {
    company_id: companyId,
    renewal_date: renewalDate || undefined,
    ...toBody(terms),
  })

/**
 * Puts the server's answer into the store, in snake case, and hands back its id. The kind is read
 * from the answer, not from what was asked, and whatever isn't Prevoyance goes to the health
 * action.
 */
function keep(contract: LegacyContract, { dispatch }: Tools) {
  const isPrevoyance = contract.contractType === LegacyContractType.Prevoyance
  const sync = isPrevoyance ? legacyPrevoyanceContractSyncAction : companyLegacyHealthContractSyncAction
  dispatch(sync(convertObjectKeysToSnakeCase(contract)))
  return contract.id
}

const refresh = () => [[QueryKeyTag.CompanyApi], [LEGACY_CONTRACTS]]

/**
 * The renewal date is required here, unlike in a change, because the look-up recognises the
 * contract by it.
 */
interface NewLegacyContract extends FormerTerms {
  companyId: Id
  contractType: LegacyContractType
  renewalDate: string
}

/** A company has one of each kind. Resolves to the contract's id. */
export const useCreateLegacyContractMutation = mutation({
  ifLost: 'settled',
  async send({ contractType, ...fields }: NewLegacyContract, tools) {
    const { companyId, renewalDate, ...terms } = fields
    // Made once, so that the look-up compares with exactly the reference that was posted.
    const sent = toBody(terms)
    // The first function creates the contract. The second looks for it among the company's
    // contracts and resolves to undefined when the one of that kind is absent or differs.
    const contract = await sendOrFind(
      () =>
        tools.api.post(url<LegacyContract>`/legacy_contracts`, {
          company_id: companyId,
          contract_type: contractType,
          renewal_date: renewalDate,
          ...sent,
        }),
      async () => {
        const { legacyHealthContract, legacyPrevoyanceContract } = await tools.api.get(
          holderOf(companyId),
          EXPANDS,
        )
        const isPrevoyance = contractType === LegacyContractType.Prevoyance
        const stored = isPrevoyance ? legacyPrevoyanceContract : legacyHealthContract
        // With no stored contract the first comparison fails and the second is never reached. A
        // stored reference of null and a typed one of '' both become undefined and so match, while
        // 'A1' against 'A2' means another contract.
        const isIt =
          stored?.renewalDate === renewalDate &&
          (stored.contractReference || undefined) === sent.contract_reference
        // An earlier try may have made it, and the terms have been corrected since.
        return isIt ? change({ ...fields, id: stored.id }, tools) : undefined
      },
    )
    return keep(contract, tools)
  },
  refresh,
})

/** Resolves to the contract's id. */
export const useUpdateLegacyContractMutation = mutation({
  ifLost: 'again',
  // The patch must be answered before the store changes, since keep needs the returned contract to
  // choose its action.
  send: async (contract: ChangedLegacyContract, tools) => keep(await change(contract, tools), tools),
  refresh,
  waits: true,
})

export const useDeleteLegacyContractMutation = mutation({
  ifLost: 'settled',
  // The path needs only the id, so the caller's contractType alone decides which store action
  // runs. The dispatch comes after the deletion, so a deletion that throws leaves the store as it
  // was.
  async send(
    { legacyContractId, contractType }: { legacyContractId: Id; contractType: LegacyContractType },
    tools,
  ) {
    await deleteOnce(tools, url`/legacy_contracts/${legacyContractId}`)
    const isPrevoyance = contractType === LegacyContractType.Prevoyance
    const remove = isPrevoyance
      ? legacyPrevoyanceContractDeleteAction
      : companyLegacyHealthContractDeleteAction
    tools.dispatch(remove(legacyContractId))
  },
  refresh,
})
