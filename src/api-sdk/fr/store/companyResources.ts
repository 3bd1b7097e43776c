// What the store keeps of a company, for administrators' web pages: its contract, its plan and its contracts with
// former insurers. The app mounts none of it and must not import it, or its start would grow.
import type { Contract, Plan } from '../records/contract'
import { defaultContract, defaultPlan } from './defaults'
import { defaultLegacyContract, legacyHealthSlice, legacySlice } from './legacyContracts'
import { onto, recordSlice } from './resources'

const companyContract = recordSlice<Contract>('companyContract', defaultContract, onto(defaultContract))
export const CompanyContractReducer = companyContract.reducer
export const { SYNC: companyContractSyncAction, UPDATE: companyContractUpdateAction } =
  companyContract.actions

const companyHealthPlan = recordSlice<Plan>('companyHealthPlan', defaultPlan, onto(defaultPlan))
export const CompanyHealthPlanReducer = companyHealthPlan.reducer
export const { SYNC: companyHealthPlanSyncAction } = companyHealthPlan.actions

const companyLegacyHealthContract = legacyHealthSlice('companyLegacyHealthContract')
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
