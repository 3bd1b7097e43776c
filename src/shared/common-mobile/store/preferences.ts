import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { useSelector } from 'react-redux'
import { orFalse } from '@/api-sdk/core/shape'
import { getEnv, type Env } from '../config/environments'

export interface Preferences {
  env: Env
  /** The staff's internal mode: it unlocks the hidden preferences. */
  isDogfoodEnabled: boolean
  /** The member whose account staff are viewing. */
  superviewId: number | null
  /** Replaces the API's host in the environment "custom". */
  apiHost?: string
  /** For developers: the name of the screen stands in its corner. */
  showScreenNames?: boolean
  /** Written by earlier versions only: the lock takes it over with their code. */
  useBiometricAuth?: boolean
}

export const preferencesShape = {
  env: 'string',
  isDogfoodEnabled: orFalse,
  'superviewId?': 'number',
  'apiHost?': 'string',
  'showScreenNames?': 'boolean',
} as const

const initialState: Preferences = { env: getEnv(), isDogfoodEnabled: false, superviewId: null }

export const { reducer: preferencesReducer, actions: preferencesActions } = createSlice({
  name: 'preferences',
  initialState,
  reducers: {
    updateEnv: (state, { payload }: PayloadAction<Env>) => ({ ...state, env: payload }),
    update: (state, { payload }: PayloadAction<Partial<Preferences>>) => ({ ...state, ...payload }),
  },
})

type State = { preferences: Preferences }

export const usePreferences = () => useSelector((state: State) => state.preferences)
export const usePreferencesEnvSelector = () => useSelector((state: State) => state.preferences.env)
