import { useState } from 'react'
import { FeatureFlag } from '@/api-sdk/be/featureFlags'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'

export const Cohort = { Control: 'control', Treatment: 'treatment', Treatment2: 'treatment2' } as const
export type Cohort = (typeof Cohort)[keyof typeof Cohort]

type IsOn = (flag: FeatureFlag) => boolean

export function firstExperiment(isOn: IsOn) {
  const isTreated = isOn(FeatureFlag.HealthServicesExperiment1HealthTabDefaulted)
  return {
    isEnabled: isOn(FeatureFlag.HealthServicesExperiment1),
    defaultTab: isTreated ? 'Health' : 'Home',
    cohort: isTreated ? Cohort.Treatment : Cohort.Control,
  } as const
}

export function secondExperiment(isOn: IsOn) {
  const treatment = isOn(FeatureFlag.HealthServicesExperiment2Cohort2) ? Cohort.Treatment : Cohort.Treatment2
  return {
    isEnabled: isOn(FeatureFlag.HealthServicesExperiment2),
    cohort: isOn(FeatureFlag.HealthServicesExperiment2Cohort1) ? Cohort.Control : treatment,
  }
}

/** A flag that arrives later must not rearrange a screen under the member's finger. */
function useDecidedOnce<Result>(decide: (isOn: IsOn) => Result) {
  const { isEnabled } = useFeatureFlags()
  return useState(() => decide(isEnabled))[0]
}

export const useHealthServicesFirstExperiment = () => useDecidedOnce(firstExperiment)
export const useHealthServicesSecondExperiment = () => useDecidedOnce(secondExperiment)

/** The first experiment's cohort, which events carry only while it runs. */
export function useRunningCohort() {
  const { isEnabled, cohort } = useHealthServicesFirstExperiment()
  return isEnabled ? cohort : undefined
}
