import type { Id } from '@/api-sdk/core'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useUserQuery } from '@/api-sdk/fr/profile/user'
import { Alert, HeadingNext, Loader } from '@/design-system'
import { Button } from '@/design-system/web'
import { IntercomProvider } from '../client/supportWorkspace'
import { Papers } from './Papers'
import { Support } from './Support'
import { useT } from './useT'

export function MemberArea({ userId }: { userId: Id }) {
  const t = useT()
  const user = useUserQuery(userId)
  const profile = useInsuranceProfileQuery(userId)
  const queries = [user, profile]

  if (!user.data || profile.data === undefined) {
    if (!queries.some(({ isError }) => isError)) return <Loader />
    return (
      <>
        <Alert variant="negative" title={t('samplePage:failed')} />
        <Button
          progress={queries.some(({ isFetching }) => isFetching)}
          onClick={() => queries.forEach(({ refetch }) => void refetch())}
        >
          {t('samplePage:retry')}
        </Button>
      </>
    )
  }

  const policyId = profile.data?.currentPolicy?.id
  return (
    <>
      <HeadingNext level="h2" size="lg">
        {t('samplePage:hello', { firstName: user.data.firstName })}
      </HeadingNext>
      {policyId ? (
        <Papers policyId={policyId} />
      ) : (
        <Alert variant="informative" title={t('samplePage:papers.withoutCover')} />
      )}
      <IntercomProvider>
        <Support user={user.data} />
      </IntercomProvider>
    </>
  )
}
