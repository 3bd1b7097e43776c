import { useCareEventsQuery } from '@/api-sdk/be/careEvents'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { Alert, Button } from '@/design-system'
import { useOpen, useT } from '../typed'

/** A claim can be settled while nobody knows an account to pay into: the member's own, or that of the policy's holder. */
export function MissingAccount() {
  const t = useT()
  const open = useOpen()
  const userId = useCurrentUserId()
  const { data: cares } = useCareEventsQuery()
  const { data: family } = useDependentsQuery({})
  const owners = family?.filter(({ type, user }) => type === 'primary' || isSameId(user.id, userId))
  if (!cares?.length || !userId || !owners?.length) return null
  if (owners.some(({ user }) => user.lastSettlementIban)) return null
  return (
    <Alert
      variant="warning"
      highContrast
      description={t('app:missingAccount.text')}
      sx={{ marginVertical: '$px12' }}
    >
      <Button size="sm" onPress={open('UpdateIban', { userId })}>
        {t('app:missingAccount.add')}
      </Button>
    </Alert>
  )
}
