import { Alert } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT } from '../../typed'
import type { useCover } from './useCover'

export function MissingCover({ data, lastDay, queries }: ReturnType<typeof useCover>) {
  const t = useT()
  if (data === undefined) return <PendingSection queries={queries} />
  return (
    <Alert
      variant="informative"
      description={
        lastDay
          ? t('app:policyBanner.title.endDate', { endDate: lastDay })
          : t('app:userProfileTabScreen.noPolicy')
      }
    />
  )
}
