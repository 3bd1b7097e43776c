import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { linkingEntryShape, type FlexbenLinkingEntry } from '@/api-sdk/be/records/linking'
import { wholeList } from '@/api-sdk/core/shape'

const initialState = { flexbenDependentLinkingState: [] as FlexbenLinkingEntry[] }
type Linking = typeof initialState
export const flexbenDependentLinkingStateShape = {
  flexbenDependentLinkingState: wholeList(linkingEntryShape),
}

/** What the member has assigned and not yet confirmed. */
export const { reducer: flexbenDependentLinkingStateReducer, actions: flexbenDependentLinkingStateActions } =
  createSlice({
    name: 'flexbenDependentLinkingState',
    initialState,
    reducers: { update: (state, { payload }: PayloadAction<Partial<Linking>>) => ({ ...state, ...payload }) },
  })

export const useFlexbenDependentLinkingStateSelector = () =>
  useSelector((state: { flexbenDependentLinkingState: Linking }) => state.flexbenDependentLinkingState)

/** What was assigned for a plan that is linked by now, here or on another phone, must not answer for the next one. */
export function useForgetAssignments(isLinked: boolean) {
  const dispatch = useDispatch()
  const hasAny = useFlexbenDependentLinkingStateSelector().flexbenDependentLinkingState.length > 0
  useEffect(() => {
    if (isLinked && hasAny)
      dispatch(flexbenDependentLinkingStateActions.update({ flexbenDependentLinkingState: [] }))
  }, [isLinked, hasAny, dispatch])
}
