/*
 * Builds the slices that hold the store's copies of server records and gathers their reducers
 * under the names they have in the state. A synced payload passes through a default record, which
 * picks the fields and turns their names into camelCase, and the result replaces the old copy.
 * Single records mostly share `recordSlice`, while lists and the card have slices of their own.
 * Some actions, such as `tpCardUpdateAction` and `insuranceProfileUpdateAction`, are also answered
 * in memberResources.ts, so a change to their payload affects both places.
 */
import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { datetimeFromString } from '@/foundation/dates'
import { isSameId } from '../../core/cache/keys'
import type { Id } from '../../core/url'
import type { Company } from '../records/company'
import type { Contract, InsuranceCompany, PriceRule } from '../records/contract'
import type { InsuranceDocumentPublic } from '../records/document'
import type { InsuranceProfile, TpCard } from '../records/insuranceProfile'
import type { Policy } from '../records/policy'
import type { Address, User } from '../records/user'
import * as defaults from './defaults'
import { formatResourceFromBackend, parseBackendResourceList, recordsOf, type Fields } from './kit'

/** A slice of one record: SYNC replaces it by what the server sent, UPDATE merges fields into it. */
export function recordSlice<Copy>(name: string, initial: Fields, read: (sent: object) => Fields) {
  // The name becomes part of the action types, as in `kivo-web/user/SYNC`, so it must be unique:
  // two slices of one name would answer each other's actions.
  return createSlice({
    name: `kivo-web/${name}`,
    initialState: initial as Partial<Copy>,
    reducers: {
      // The old state is ignored, so a field missing from the payload returns to its default.
      SYNC: (_, { payload }: PayloadAction<object>) => read(payload) as Partial<Copy>,
      // Nothing is converted here: a snake_case key would be added beside the camelCase one. A key
      // given as undefined overwrites the old value.
      UPDATE: (state, { payload }: PayloadAction<Partial<Copy>>) => ({
        ...(state as Partial<Copy>),
        ...payload,
      }),
    },
  })
}

export const onto = (fields: Fields) => (sent: object) => formatResourceFromBackend(sent, fields)

/** The store keeps the moment of a user's creation in seconds. */
function readUser(sent: object) {
  // 1,767,225,600,000 milliseconds become 1,767,225,600. If the date cannot be read its time is
  // NaN, which the `|| null` below turns into null.
  const seconds = datetimeFromString(String((sent as Fields).created_at)).getTime() / 1000
  return { ...formatResourceFromBackend(sent, defaults.defaultUser), createdAt: seconds || null }
}
/**
 * `createdAt` is a number after a sync, but an update may merge in a text, so readers must allow
 * for both.
 */
type UserCopy = Omit<User, 'createdAt'> & {
  createdAt: string | number | null
  hasConsentedSsnForTelemedicinePartnership: boolean | null
}

const user = recordSlice<UserCopy>('user', defaults.defaultUser, readUser)
export const { SYNC: userSyncAction, UPDATE: userUpdateAction } = user.actions

const insuranceProfile = recordSlice<InsuranceProfile>(
  'insuranceProfile',
  defaults.defaultInsuranceProfile,
  onto(defaults.defaultInsuranceProfile),
)
export const { SYNC: insuranceProfileSyncAction, UPDATE: insuranceProfileUpdateAction } =
  insuranceProfile.actions

const company = recordSlice<Company>('company', defaults.defaultCompany, onto(defaults.defaultCompany))
export const { SYNC: companySyncAction } = company.actions

/**
 * Starts empty, unlike its neighbours, so a policy without an `id` key has not been synced yet.
 */
const policy = recordSlice<Policy>('policy', {}, onto(defaults.defaultPolicy))
export const { SYNC: policySyncAction } = policy.actions

const individualAddress = recordSlice<Address>(
  'individualAddress',
  defaults.defaultAddress,
  onto(defaults.defaultAddress),
)
export const { SYNC: individualAddressSyncAction, UPDATE: individualAddressUpdateAction } =
  individualAddress.actions

const individualContract = recordSlice<Contract>(
  'individualContract',
  defaults.defaultContract,
  onto(defaults.defaultContract),
)
export const { SYNC: individualContractSyncAction } = individualContract.actions

/**
 * With no card the result is an empty record, the same as the slice's initial state.
 */
const readTpCard = (sent?: object): Partial<TpCard> => formatResourceFromBackend(sent, defaults.defaultTpCard)

const tpCard = createSlice({
  name: 'kivo-web/tpCard',
  initialState: {} as Partial<TpCard>,
  reducers: {
    SYNC: (_, { payload }: PayloadAction<object>) => readTpCard(payload),
    // Unlike the update of `recordSlice`, this one takes snake_case keys and replaces the whole
    // card. The profile's id is not used here; the chosen relative's slice compares it.
    UPDATE: (_, { payload }: PayloadAction<{ insuranceProfileId: Id; tpCard?: object }>) =>
      readTpCard(payload.tpCard),
  },
})
export const { SYNC: tpCardSyncAction, UPDATE: tpCardUpdateAction } = tpCard.actions

const individualPriceRules = createSlice({
  name: 'kivo-web/individualPriceRules',
  initialState: [] as Partial<PriceRule>[],
  reducers: {
    // Anything but a list gives an empty list, and entries that are not records are left out.
    SYNC: (_, { payload }: PayloadAction<unknown>) =>
      parseBackendResourceList(payload, defaults.defaultPriceRule),
  },
})
export const { SYNC: individualPriceRulesSyncAction } = individualPriceRules.actions

/**
 * The `&&` keeps a null address null; without it, the reader would turn it into an empty record.
 */
const readInsurer = (sent: Fields): Fields => ({
  ...formatResourceFromBackend(sent, defaults.defaultInsuranceCompany),
  address: sent.address && formatResourceFromBackend(sent.address, defaults.defaultInsuranceCompanyAddress),
})

const insuranceCompanies = createSlice({
  name: 'kivo-web/insuranceCompanies',
  initialState: [] as Partial<InsuranceCompany>[],
  reducers: { SYNC: (_, { payload }: PayloadAction<unknown>) => recordsOf(payload).map(readInsurer) },
})
export const { SYNC: insuranceCompaniesSyncAction } = insuranceCompanies.actions

/**
 * The events must come after the spread, which would otherwise leave them with the server's own
 * keys. Each is read onto `defaultCareEvent`, so it has a label.
 */
const readDocument = (sent: Fields): Fields => ({
  ...formatResourceFromBackend(sent, defaults.defaultDocument),
  careEvents: parseBackendResourceList(sent.care_events, defaults.defaultCareEvent),
})

const insuranceDocumentsPublic = createSlice({
  name: 'kivo-web/insuranceDocumentsPublic',
  initialState: [] as Partial<InsuranceDocumentPublic>[],
  reducers: {
    SYNC: (_, { payload }: PayloadAction<unknown>) => recordsOf(payload).map(readDocument),
    // Expects a list even for one document, as a bare record would add nothing. Ids are not
    // compared, so a document that is already listed would appear twice.
    ADD: (state, { payload }: PayloadAction<unknown>) => [...state, ...recordsOf(payload).map(readDocument)],
    // An id that is not in the list removes nothing.
    DELETE: (state, { payload }: PayloadAction<Id>) => state.filter(({ id }) => !isSameId(id, payload)),
  },
})
export const {
  SYNC: insuranceDocumentsPublicSyncAction,
  ADD: insuranceDocumentsPublicAddAction,
  DELETE: insuranceDocumentsPublicDeleteAction,
} = insuranceDocumentsPublic.actions

/** Only web pages keep the notifications (memberResources.ts). */
export const notificationsRemoveAction = createAction<{ id: Id }>('kivo/web/notifications/REMOVE')

/**
 * The keys are the names that selectors read, such as `insuranceDocumentsPublic` in
 * memberResources.ts, so a renamed key must be renamed there too.
 */
export const resourceReducers = {
  company: company.reducer,
  individualAddress: individualAddress.reducer,
  individualContract: individualContract.reducer,
  individualPriceRules: individualPriceRules.reducer,
  insuranceCompanies: insuranceCompanies.reducer,
  insuranceDocumentsPublic: insuranceDocumentsPublic.reducer,
  insuranceProfile: insuranceProfile.reducer,
  policy: policy.reducer,
  tpCard: tpCard.reducer,
  user: user.reducer,
}
