import { Alert } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT } from '../../typed'
import type { useCover } from './useCover'

export function MissingCover({ data, queries }: ReturnType<typeof useCover>) {
  const t = useT()
  if (data === null)
    return <Alert variant="informative" description={t('app:userProfileTabScreen.noPolicy')} />
  return <PendingSection queries={queries} />
}
