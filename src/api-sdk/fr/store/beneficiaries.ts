import { convertObjectKeysToCamelCase, isRecord } from '../../core/caseConversion'
import type { Beneficiary } from '../records/insuranceProfile'
import * as actions from './actions'
import { defaultBeneficiary, defaultTpCard } from './defaults'
import { formatResourceFromBackend, recordsOf, reducerOf, type Fields } from './kit'

const fieldsOf = (value: unknown) => (isRecord(value) ? value : {})
const dayOf = (moment: unknown) => String(moment ?? '').slice(0, 10)

/** Unlike in other records, false, 0 and "" give way to the default too. */
const take = (source: Fields, defaults: Fields) =>
  Object.fromEntries(Object.entries(defaults).map(([name, fallback]) => [name, source[name] || fallback]))

/** Flattens a server enrollment with its profile and that profile's user. What isn't embedded keeps its defaults. */
export function parseBeneficiaryFromBackend(payload: unknown) {
  const enrollment = fieldsOf(convertObjectKeysToCamelCase(payload))
  const profile = fieldsOf(enrollment.insuranceProfile)
  const user = fieldsOf(profile.user)
  const { iban } = fieldsOf(user.currentSettlementIban)
  return {
    ...take(enrollment, defaultBeneficiary.enrollment),
    ...take(profile, defaultBeneficiary.profile),
    ...take(user, defaultBeneficiary.user),
    ...('currentSettlementIban' in user && { currentSettlementIban: iban ? { iban } : null }),
    userId: user.id ?? null,
    currentAttestationCreatedAt: dayOf(fieldsOf(profile.currentAttestation).createdAt),
  } as unknown as Beneficiary
}

const readAll = (list: unknown) => recordsOf(list).map(parseBeneficiaryFromBackend)

const updateWhere = (state: Beneficiary[], field: keyof Beneficiary, value: unknown, update: object) =>
  state.map((one) => (one[field] === value ? { ...one, ...update } : one))

export const BeneficiariesReducer = reducerOf<Beneficiary[]>([], {
  [actions.beneficiariesSyncAction.type]: (_, list) => readAll(list),
  [actions.beneficiariesAddAction.type]: (state, list) => [...state, ...readAll(list)],
  [actions.beneficiarySyncAction.type]: (state, enrollment) => {
    const read = parseBeneficiaryFromBackend(enrollment)
    return updateWhere(state, 'id', read.id, read)
  },
  [actions.beneficiariesUpdateByIpIdAction.type]: (
    state,
    { insuranceProfileId, update }: actions.ProfileUpdate,
  ) => updateWhere(state, 'insuranceProfileId', insuranceProfileId, update),
  [actions.beneficiariesAddAttestationAction.type]: (state, document: Fields) =>
    updateWhere(state, 'userId', document.uploader_id, {
      currentAttestationId: document.id,
      currentAttestationCreatedAt: dayOf(document.created_at),
    }),
  [actions.tpCardUpdateAction.type]: (state, { insuranceProfileId, tpCard }: actions.TpCardUpdate) =>
    updateWhere(state, 'insuranceProfileId', insuranceProfileId, {
      latestTpCard: formatResourceFromBackend(tpCard, defaultTpCard),
      canRequestPhysicalTpCard: false,
    }),
})
