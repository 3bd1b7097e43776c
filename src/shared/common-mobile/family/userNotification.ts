import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { useSelector } from 'react-redux'

const initialState = { discardedAddDependentNotification: false }
type UserNotification = typeof initialState
export const userNotificationShape = { discardedAddDependentNotification: 'boolean' } as const

/** What was closed stays closed on this phone: a country saves the slice and keeps it at sign-out. */
export const { reducer: userNotificationReducer, actions: userNotificationActions } = createSlice({
  name: 'userNotification',
  initialState,
  reducers: {
    update: (state, { payload }: PayloadAction<Partial<UserNotification>>) => ({ ...state, ...payload }),
  },
})

export const useUserNotificationSelector = () =>
  useSelector((state: { userNotification: UserNotification }) => state.userNotification)
