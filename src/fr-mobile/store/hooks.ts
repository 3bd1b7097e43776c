import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'
import type { FrState } from './frStore'

export type FrDispatch = ThunkDispatch<FrState, unknown, UnknownAction>

export const useAppSelector = useSelector.withTypes<FrState>()
export const useTypedDispatch = useDispatch.withTypes<FrDispatch>()
