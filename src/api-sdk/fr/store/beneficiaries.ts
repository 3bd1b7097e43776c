import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { convertObjectKeysToCamelCase, isRecord } from '../../core/caseConversion'
import type { Id } from '../../core/url'
import type { Beneficiary } from '../records/insuranceProfile'
import { defaultBeneficiary, defaultTpCard } from './defaults'
import { formatResourceFromBackend, recordsOf, type Fields } from './kit'
import { tpCardUpdateAction } from './resources'

type Copy = Partial<Beneficiary>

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
  } as unknown as Copy
}

const readAll = (list: unknown) => recordsOf(list).map(parseBeneficiaryFromBackend)

const updateWhere = (state: Copy[], field: keyof Beneficiary, value: unknown, update: object) =>
  state.map((one) => (one[field] === value ? { ...one, ...update } : one))

/** Takes the uploaded attestation as the server sent it. */
export const beneficiariesAddAttestationAction = createAction<object>(
  'kivo-web/insuranceDocuments/attestation/ADD',
)

/** Takes an enrollment too. Only web pages keep the relative whom the member has chosen (memberResources.ts). */
export const selectedBeneficiarySyncAction = createAction<object>('kivo-web/selectedBeneficiary/SYNC')

/** It is fed with enrollments that have the insurance profile and its user embedded. */
const beneficiaries = createSlice({
  name: 'kivo-web/beneficiaries',
  initialState: [] as Copy[],
  reducers: {
    SYNC: (_, { payload }: PayloadAction<unknown>) => readAll(payload),
    UPDATE: (state, { payload }: PayloadAction<unknown>) => [...state, ...readAll(payload)],
    SYNC_ONE(state, { payload }: PayloadAction<object>) {
      const read = parseBeneficiaryFromBackend(payload)
      return updateWhere(state, 'id', read.id, read)
    },
    UPDATE_BY_IP_ID: (state, { payload }: PayloadAction<{ insuranceProfileId: Id; update: object }>) =>
      updateWhere(state, 'insuranceProfileId', payload.insuranceProfileId, payload.update),
  },
  extraReducers: (builder) =>
    builder
      .addCase(beneficiariesAddAttestationAction, (state, { payload }) => {
        const document = fieldsOf(payload)
        return updateWhere(state, 'userId', document.uploader_id, {
          currentAttestationId: document.id,
          currentAttestationCreatedAt: dayOf(document.created_at),
        })
      })
      .addCase(tpCardUpdateAction, (state, { payload }) =>
        updateWhere(state, 'insuranceProfileId', payload.insuranceProfileId, {
          latestTpCard: formatResourceFromBackend(payload.tpCard, defaultTpCard),
          canRequestPhysicalTpCard: false,
        }),
      ),
})

export const BeneficiariesReducer = beneficiaries.reducer
export const {
  SYNC: beneficiariesSyncAction,
  SYNC_ONE: beneficiarySyncAction,
  UPDATE: beneficiariesAddAction,
  UPDATE_BY_IP_ID: beneficiariesUpdateByIpIdAction,
} = beneficiaries.actions
