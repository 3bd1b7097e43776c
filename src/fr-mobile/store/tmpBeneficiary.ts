import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { NewBeneficiary } from '@/api-sdk/fr/beneficiary/creation'
import { readToday } from '@/foundation/dates'

/** The person whom the member is adding to the policy, step by step. */
export type TmpBeneficiary = NewBeneficiary

// Made anew each time: the app may stay open for days, and the cover must not start in the past.
const nobody = (): TmpBeneficiary => ({
  referentSsns: [],
  startDate: readToday(),
  lang: 'fr',
})

const tmpBeneficiary = createSlice({
  name: 'tmpBeneficiary',
  initialState: nobody,
  reducers: {
    update: (state, { payload }: PayloadAction<Partial<TmpBeneficiary>>) => ({ ...state, ...payload }),
    clear: nobody,
  },
})
export const TmpBeneficiaryReducer = tmpBeneficiary.reducer
const { update, clear } = tmpBeneficiary.actions

export const useTmpBeneficiary = () =>
  useSelector((state: { tmpBeneficiary: TmpBeneficiary }) => state.tmpBeneficiary)

export function useTmpBeneficiaryUpdate() {
  const dispatch = useDispatch()
  return useCallback((fields: Partial<TmpBeneficiary>) => dispatch(update(fields)), [dispatch])
}

export function useTmpBeneficiaryClear() {
  const dispatch = useDispatch()
  return useCallback(() => dispatch(clear()), [dispatch])
}
