import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'

const initialState = { hasSeenLandingSlideshow: false }
type Landing = typeof initialState
export const landingShape = { hasSeenLandingSlideshow: 'boolean' } as const

export const { reducer: landingReducer, actions: landingActions } = createSlice({
  name: 'landing',
  initialState,
  reducers: {
    update: (state, { payload }: PayloadAction<Partial<Landing>>) => ({ ...state, ...payload }),
  },
})

/** The slides show once on a phone, whoever signs in: a country saves the slice and keeps it at sign-out, or has no slides. */
export function useDisplayLandingSlideshow() {
  const dispatch = useDispatch()
  return {
    hasSeenLandingSlideshow: useSelector(
      (state: { landing?: Landing }) => state.landing?.hasSeenLandingSlideshow ?? true,
    ),
    updateHasSeenLandingSlideshow: (hasSeenLandingSlideshow: boolean) =>
      void dispatch(landingActions.update({ hasSeenLandingSlideshow })),
  }
}
