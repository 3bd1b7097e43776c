import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

interface AppRating {
  shouldRequestRating: boolean
  /** Whoever was refused a booking isn't asked for a rating after the next one. */
  hasPriorBookingError: boolean
}

const initialState: AppRating = { shouldRequestRating: false, hasPriorBookingError: false }

export const appRating = createSlice({
  name: 'appRating',
  initialState,
  reducers: {
    change: (state, { payload }: PayloadAction<Partial<AppRating>>) => ({ ...state, ...payload }),
  },
})
