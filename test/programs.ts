import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { healthProgramReducer } from '@/features/programs/state/healthPrograms'
import type { CountryApp } from '@/shared/common-mobile/app/CountryApp'
import type { AnyFeature } from '@/shared/common-mobile/app/feature'
import { testApp } from './testApp'

/** A test app that keeps the member's health programmes. */
export function programApp(features: AnyFeature[]): CountryApp {
  const app = testApp(features, { useFlagsQuery: useFeatureFlagsQuery })
  const reducers = { ...app.store.reducers, healthPrograms: healthProgramReducer }
  return { ...app, store: { ...app.store, reducers } }
}
