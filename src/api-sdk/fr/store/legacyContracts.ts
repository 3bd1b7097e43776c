// What the store keeps of a contract with a former insurer: a member's own, and a company's.
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Id } from '../../core/url'
import type { LegacyContract } from '../records/contract'
import { defaultInsuranceCompany } from './defaults'
import { blank, formatResourceFromBackend, type Fields } from './kit'

export const defaultLegacyContract: Fields = {
  ...blank(`id contracteeName contracteeType contractType contractReference renewalDate cancellationStatus
    seeuletterId terminationLetterSeeuletterId hasSignedCancellationLetter insuranceCompanyId`),
  okToSendCancellationLetter: false,
  okToSendTerminationLetter: false,
  hasTerminationMandate: false,
}

/** Nobody has two contracts of one kind, so it is deleted whatever its id. */
export function legacySlice(name: string, read: (sent: object) => Fields) {
  return createSlice({
    name: `kivo-web/${name}`,
    initialState: defaultLegacyContract as Partial<LegacyContract>,
    reducers: {
      SYNC: (_, { payload }: PayloadAction<object>) => read(payload) as Partial<LegacyContract>,
      UPDATE: (state, { payload }: PayloadAction<Partial<LegacyContract>>) => ({ ...state, ...payload }),
      DELETE: {
        reducer: () => defaultLegacyContract as Partial<LegacyContract>,
        prepare: (id: Id) => ({ payload: id }),
      },
    },
  })
}

export const legacyHealthSlice = (name: string) =>
  legacySlice(name, (sent) => ({
    ...formatResourceFromBackend(sent, defaultLegacyContract),
    insuranceCompany: formatResourceFromBackend(
      (sent as Fields).insurance_company ?? {},
      defaultInsuranceCompany,
    ),
  }))
