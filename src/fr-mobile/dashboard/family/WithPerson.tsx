import { Fragment, type ReactNode } from 'react'
import { isSameId, useCurrentUserId, type Id, type QueryResult } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT } from '../../typed'
import { ErrorScreen } from '../claims/error-screen/ErrorScreen'

export interface PersonProps {
  person: Beneficiary
  family: Beneficiary[]
  refreshFamily(): Promise<unknown>
}

export type WithPersonProps = ({ insuranceProfileId: Id } | { userId: Id }) & {
  children(props: PersonProps): ReactNode
}

/** A whole page in place of one whose answers aren't all there: the loader, or the failure with another try. */
export function PendingPage({ queries }: { queries: QueryResult<unknown>[] }) {
  const missing = queries.filter(({ data }) => data === undefined)
  const error = missing.find((query) => query.error)?.error
  if (!error) return <LoadingScreenContainer />
  return <ErrorScreen error={error} onPress={() => Promise.all(missing.map(({ refetch }) => refetch()))} />
}

/** Draws a page about one person of the household, once they are known. */
export function WithPerson({ children, ...who }: WithPersonProps) {
  const t = useT()
  const query = useBeneficiariesQuery(useCurrentUserId())
  const { data: family, refetch } = query
  if (!family) return <PendingPage queries={[query]} />

  const person = family.find((one) =>
    'userId' in who
      ? isSameId(one.userId, who.userId)
      : isSameId(one.insuranceProfileId, who.insuranceProfileId),
  )
  if (person)
    return <Fragment key={person.id}>{children({ person, family, refreshFamily: refetch })}</Fragment>
  // A saved household may be older than the person's arrival.
  if (query.isFetching) return <LoadingScreenContainer />
  return <ErrorScreen message={t('app:beneficiaryProfileScreen.unknownPerson')} onPress={refetch} />
}
