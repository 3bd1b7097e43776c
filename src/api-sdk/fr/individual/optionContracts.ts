import {
  convertObjectKeysToSnakeCase,
  isSameId,
  mutation,
  saysGone,
  url,
  type Id,
  type Tools,
} from '../../core'
import { sendAndCheck, sendOrFind } from '../../core/sendAndCheck'
import { shaped } from '../../core/shape'
import {
  optionContractsOf,
  usePolicyOptionSettingsQuery,
  type PolicyOptionSettings,
} from '../insurance/policies'

/** Without one, the change fails before anything is sent. */
type MaybeId = Id | undefined

const comparedShape = { 'optionNumber?': 'number', 'upgrade?': { 'optionNumber?': 'number' } } as const

const list = async ({ api, userId }: Pick<Tools, 'api' | 'userId'>) =>
  (await api.get(optionContractsOf(userId))).map((one) => shaped(one, comparedShape))

/** The contract as the server holds it now. */
async function lookUp(id: MaybeId, tools: Tools) {
  if (id === undefined) throw new Error('The option came without its id')
  return (await list(tools)).find((one) => isSameId(one.id, id))
}

/** Days are "yyyy-mm-dd". */
export interface NewOptionContract {
  policyId: Id
  startDate: string
  optionNumber: number
}

/**
 * Resolves to the contract's id. The option counts once its mandate is signed, so an earlier try may have left its
 * contract, also on another phone. One that was begun for the cover of a job before is no such try.
 */
export const useCreatePolicyOptionContractMutation = mutation({
  ifLost: 'settled',
  async send(fields: NewOptionContract, tools) {
    const listBegun = () =>
      list(tools).catch((error: unknown) => {
        // Who may not read the list has begun nothing. A busy server doesn't say so, and a second contract would be paid too.
        if (saysGone(error)) return []
        throw error
      })
    const find = async () =>
      (await listBegun()).find(
        ({ policyId = fields.policyId, optionNumber, startDate, endDate, isCancelled }) =>
          isSameId(policyId, fields.policyId) &&
          optionNumber === fields.optionNumber &&
          startDate?.startsWith(fields.startDate) &&
          !endDate &&
          !isCancelled,
      )
    const path = url<{ id: number }>`/policy_option_contracts`
    const create = () => tools.api.post(path, convertObjectKeysToSnakeCase(fields))
    return ((await find()) ?? (await sendOrFind<{ id: number }>(create, find))).id
  },
  refresh: 'all',
})

interface OptionContractChange {
  id: MaybeId
  startDate?: string
  /** Its last day. */
  endDate?: string
  /** For an option that hasn't begun. */
  isCancelled?: boolean
  /** Takes the end back. */
  isResumed?: boolean
  force?: boolean
}

export const useUpdatePolicyOptionContractMutation = mutation({
  ifLost: 'settled',
  send: ({ id, ...change }: OptionContractChange, tools) =>
    sendAndCheck(
      () => tools.api.patch(url`/policy_option_contracts/${id}`, convertObjectKeysToSnakeCase(change)),
      async () => {
        const now = await lookUp(id, tools)
        if (change.isCancelled) return !now || now.isCancelled === true
        if (!now || (change.startDate && now.startDate !== change.startDate)) return false
        return (now.endDate ?? undefined) === change.endDate
      },
    ),
  refresh: 'all',
  waits: true,
})

interface Upgrade {
  id: MaybeId
  policyId: Id
  /** The first day of the higher option. */
  transferDate: string
  optionNumber: number
}

export const useUpgradePolicyOptionLevelMutation = mutation({
  ifLost: 'settled',
  async send({ id, policyId, ...upgrade }: Upgrade, tools) {
    const path = url`/policy_option_contracts/${id}/upgrade_option`
    await sendAndCheck(
      () => tools.api.post(path, convertObjectKeysToSnakeCase(upgrade)),
      async () => {
        const now = await lookUp(id, tools)
        return [now?.optionNumber, now?.upgrade?.optionNumber].includes(upgrade.optionNumber)
      },
    )
    // The refresh may fail, and what was chosen must not be offered again.
    const { optionNumber, transferDate: startDate } = upgrade
    tools.cache.setQueryData(
      usePolicyOptionSettingsQuery.getKey(policyId),
      (known: PolicyOptionSettings | undefined) =>
        known?.policyOptionContract
          ? {
              ...known,
              policyOptionContract: { ...known.policyOptionContract, upgrade: { optionNumber, startDate } },
            }
          : known,
    )
  },
  refresh: 'all',
  waits: true,
})
