import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { useSelector, useStore } from 'react-redux'
import type { Id } from '@/api-sdk/core'
import { orElse, orFalse } from '@/api-sdk/core/shape'
import type { Preferences } from '../store/preferences'

export interface PinCodeState {
  /** The member who set the code. */
  userId?: Id
  hasPinCode: boolean
  isBiometricsEnabled: boolean
  isAppLocked: boolean
  hasMigrated: boolean
  /** Wrong codes since the app was last unlocked. */
  wrongCodes: number
  /** In hexadecimal, for a country that keeps its code by `hashedStorage`. */
  codeHash?: string
  codeSalt?: string
  /** Earlier versions kept the code itself here. It is moved at the first start. */
  code?: string
}

// Every field has a default: a slice that didn't fit would start afresh, and so without its lock.
export const pinCodeShape = {
  hasPinCode: orFalse,
  isBiometricsEnabled: orFalse,
  isAppLocked: orFalse,
  hasMigrated: orFalse,
  wrongCodes: orElse('number', 0),
} as const

export const unlockedState = { isAppLocked: false, wrongCodes: 0 }

/** Everything but `hasMigrated`. */
export const pinCodeResetState = {
  ...unlockedState,
  userId: undefined,
  code: undefined,
  hasPinCode: false,
  isBiometricsEnabled: false,
}

export const { reducer: pinCodeReducer, actions: pinCodeActions } = createSlice({
  name: 'pinCode',
  initialState: (): PinCodeState => ({ ...pinCodeResetState, hasMigrated: false }),
  reducers: {
    updateState: (state, { payload }: PayloadAction<Partial<PinCodeState>>) => ({ ...state, ...payload }),
  },
})

type State = { pinCode: PinCodeState; preferences: Preferences }

export const usePinCodeField = <Name extends keyof PinCodeState>(name: Name) =>
  useSelector(({ pinCode }: State) => pinCode[name])

/** For work that must read the state as it is when it runs. */
export const useLockStore = () => useStore<State>()
