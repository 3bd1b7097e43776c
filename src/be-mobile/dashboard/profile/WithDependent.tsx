import type { ReactNode } from 'react'
import type { BeDependent } from '@/api-sdk/be/records/family'
import type { Id } from '@/api-sdk/core'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { BeErrorScreen } from '../../screens/BeErrorScreen'
import { useT } from '../../typed'
import { entryOf } from '../family/people'
import { useFamily } from './useFamily'

export interface People {
  /** The person whom the screen is about. */
  dependent: BeDependent
  viewer: BeDependent
  /** The holder of the policy. */
  primary: BeDependent
}

/** For a screen about one person. It reads them from the family's list, so that an edit shows at once. */
export function WithDependent({ userId, children }: { userId: Id; children(people: People): ReactNode }) {
  const t = useT()
  const { query, dependents, viewer, primary, isLoading } = useFamily()
  const dependent = entryOf(dependents, userId)

  if (dependent && viewer && primary) return children({ dependent, viewer, primary })
  if (isLoading) return <LoadingScreenContainer />
  return (
    <BeErrorScreen
      message={t(query.error ? 'app:errorGeneric' : 'app:profile.unknownPerson')}
      error={query.error}
      onPress={query.refetch}
      showLogoutButton={false}
    />
  )
}
