import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CommonUser } from '@/api-sdk/common/user'

/** The signed-in member's record. Keep it out of the saved slices and of those that survive a sign-out. */
export const { reducer: userReducer, actions: userActions } = createSlice({
  name: 'user',
  initialState: null as CommonUser | null,
  reducers: { sync: (_state, { payload }: PayloadAction<CommonUser>) => payload },
})
