import { datetimeFromString } from '@/foundation/dates'
import type { Id } from '../../core/url'
import * as actions from './actions'
import * as defaults from './defaults'
import {
  formatResourceFromBackend,
  merge,
  parseBackendResourceList,
  recordsOf,
  reducerOf,
  syncAndUpdateReducerFactory,
  type Fields,
} from './kit'

function readUser(payload?: Fields) {
  const seconds = datetimeFromString(String(payload?.created_at)).getTime() / 1000
  return { ...formatResourceFromBackend(payload, defaults.defaultUser), createdAt: seconds || null }
}

const readDocuments = (list: unknown): Fields[] =>
  recordsOf(list).map((document) => ({
    ...formatResourceFromBackend(document, defaults.defaultDocument),
    careEvents: parseBackendResourceList(document.care_events, defaults.defaultCareEvent),
  }))

const readInsurers = (list: unknown) =>
  recordsOf(list).map((insurer) => ({
    ...formatResourceFromBackend(insurer, defaults.defaultInsuranceCompany),
    address:
      insurer.address && formatResourceFromBackend(insurer.address, defaults.defaultInsuranceCompanyAddress),
  }))

/** A slice of one record, which starts with its defaults. */
const record = (resource: string, fields: Fields, initial = fields) =>
  syncAndUpdateReducerFactory(`kivo-web/${resource}/SYNC`, `kivo-web/${resource}/UPDATE`, fields, initial)

export const resourceReducers = {
  company: record('company', defaults.defaultCompany),
  individualAddress: record('individualAddress', defaults.defaultAddress),
  individualContract: record('individualContract', defaults.defaultContract),
  insuranceProfile: record('insuranceProfile', defaults.defaultInsuranceProfile),
  policy: record('policy', defaults.defaultPolicy, {}),

  user: reducerOf<Fields>(defaults.defaultUser, {
    [actions.userSyncAction.type]: (_, user) => readUser(user),
    [actions.userUpdateAction.type]: merge,
  }),

  tpCard: reducerOf<Fields>(
    {},
    {
      [actions.tpCardSyncAction.type]: (_, card) => formatResourceFromBackend(card, defaults.defaultTpCard),
      [actions.tpCardUpdateAction.type]: (_, { tpCard }: actions.TpCardUpdate) =>
        formatResourceFromBackend(tpCard, defaults.defaultTpCard),
    },
  ),

  individualPriceRules: reducerOf<Fields[]>([], {
    [actions.individualPriceRulesSyncAction.type]: (_, list) =>
      parseBackendResourceList(list, defaults.defaultPriceRule),
  }),

  insuranceCompanies: reducerOf<Fields[]>([], {
    [actions.insuranceCompaniesSyncAction.type]: (_, list) => readInsurers(list),
  }),

  insuranceDocumentsPublic: reducerOf<Fields[]>([], {
    [actions.insuranceDocumentsPublicSyncAction.type]: (_, list) => readDocuments(list),
    [actions.insuranceDocumentsPublicAddAction.type]: (state, list) => [...state, ...readDocuments(list)],
    [actions.insuranceDocumentsPublicDeleteAction.type]: (state, deleted: Id) =>
      state.filter(({ id }) => id !== deleted),
  }),
}
