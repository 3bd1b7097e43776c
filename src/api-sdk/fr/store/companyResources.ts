// What the store keeps of a company, for administrators' web pages: its contract, its plan and its contracts with
// former insurers. The app mounts none of it and must not import it, or its start would grow.
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Id } from '../../core/url'
import type { Contract, LegacyContract, Plan } from '../records/contract'
import { defaultContract, defaultInsuranceCompany, defaultPlan } from './defaults'
import { blank, formatResourceFromBackend, type Fields } from './kit'
import { onto, recordSlice } from './resources'

const companyContract = recordSlice<Contract>('companyContract', defaultContract, onto(defaultContract))
export const CompanyContractReducer = companyContract.reducer
export const { SYNC: companyContractSyncAction, UPDATE: companyContractUpdateAction } =
  companyContract.actions

const companyHealthPlan = recordSlice<Plan>('companyHealthPlan', defaultPlan, onto(defaultPlan))
export const CompanyHealthPlanReducer = companyHealthPlan.reducer
export const { SYNC: companyHealthPlanSyncAction } = companyHealthPlan.actions

const defaultLegacyContract: Fields = {
  ...blank(`id contracteeName contracteeType contractType contractReference renewalDate cancellationStatus
    seeuletterId terminationLetterSeeuletterId hasSignedCancellationLetter insuranceCompanyId`),
  okToSendCancellationLetter: false,
  okToSendTerminationLetter: false,
  hasTerminationMandate: false,
}

/** A company has one contract of each kind with a former insurer, so it is deleted whatever its id. */
function legacySlice(name: string, read: (sent: object) => Fields) {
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

const companyLegacyHealthContract = legacySlice('companyLegacyHealthContract', (sent) => ({
  ...formatResourceFromBackend(sent, defaultLegacyContract),
  insuranceCompany: formatResourceFromBackend(
    (sent as Fields).insurance_company ?? {},
    defaultInsuranceCompany,
  ),
}))
export const CompanyLegacyHealthContractReducer = companyLegacyHealthContract.reducer
export const {
  SYNC: companyLegacyHealthContractSyncAction,
  UPDATE: companyLegacyHealthContractUpdateAction,
  DELETE: companyLegacyHealthContractDeleteAction,
} = companyLegacyHealthContract.actions

const legacyPrevoyanceContract = legacySlice('legacyPrevoyanceContract', onto(defaultLegacyContract))
export const LegacyPrevoyanceContractReducer = legacyPrevoyanceContract.reducer
export const { SYNC: legacyPrevoyanceContractSyncAction, DELETE: legacyPrevoyanceContractDeleteAction } =
  legacyPrevoyanceContract.actions
