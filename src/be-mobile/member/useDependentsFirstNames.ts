import { useMemo } from 'react'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { listedSoFar } from '@/api-sdk/core'

type ById = Map<number | null | undefined, string>

/** The first names of the household. It holds the member too, so `hasDependents` starts at two people. */
export function useDependentsFirstNames() {
  const { data: family } = useDependentsQuery({ includeAllPolicies: true })

  return useMemo(() => {
    /** By insurance profile, as cares, stays and illnesses name people. */
    const dependentFirstNames: ById = new Map()
    /** By user, as documents do. */
    const userFirstNames: ById = new Map()
    for (const { user, insuranceProfile } of listedSoFar(family)) {
      if (insuranceProfile) dependentFirstNames.set(insuranceProfile.id, user.firstName)
      userFirstNames.set(user.id, user.firstName)
    }
    return { hasDependents: userFirstNames.size > 1, dependentFirstNames, userFirstNames }
  }, [family])
}
