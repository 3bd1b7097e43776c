/*
 * Decides whether a member is invited to add their family, and shows that invitation. The hook
 * works out the conditions and fetches the contract; its result is handed to the component, which
 * turns the contract into a message. Closing the alert is remembered in the shared notification
 * state, which the hook reads and resets.
 */
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import {
  useContractInfoQuery,
  useCurrentOrLastCoverageInfoQuery,
  useFlexbenStatusQuery,
} from '@/api-sdk/be/cover'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { Alert, Text, TextButton, VStack } from '@/design-system'
import { useToday } from '@/foundation/today'
import {
  userNotificationActions,
  useUserNotificationSelector,
} from '@/shared/common-mobile/family/userNotification'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { hasCoverToExtend } from '../../../member/coverageStatus'
import { useOpen, useT } from '../../../typed'
import { lateJoinersRule } from '../../coverage/delays/lateJoinersRule'
import { invitationMessage } from './invitationMessage'

const TEXTS = 'userProfile:profile.addDependent.notification'

/** For a member who is insured alone, and has no flexible benefits. Not after the end of their cover. */
export function useAddDependentInvitation() {
  const dispatch = useDispatch()
  const { discardedAddDependentNotification: isDiscarded } = useUserNotificationSelector()
  const today = useToday()
  const family = useDependentsQuery({})
  const coverage = useCurrentOrLastCoverageInfoQuery()
  const flexben = useFlexbenStatusQuery()
  // False while the family is still loading.
  const isAlone = family.data?.length === 1 && family.data[0]?.type === 'primary'
  // For the flexible benefits, null is the answer that there are none, while undefined means no
  // answer yet and must not show the invitation.
  const enabled = isAlone && flexben.data === null && hasCoverToExtend(coverage.data, today) && !isDiscarded
  // Whoever has insured somebody since is asked anew once they are alone: a family may not have come along to a new
  // employer's cover.
  const isOutdated = isDiscarded && family.data !== undefined && family.data.length > 1
  // The reset makes isOutdated false again, so it is dispatched once and doesn't loop.
  useEffect(() => {
    if (isOutdated) dispatch(userNotificationActions.update({ discardedAddDependentNotification: false }))
  }, [isOutdated, dispatch])

  // Fetched only for a member who would see the invitation.
  const contract = useContractInfoQuery({}, { enabled })
  // The first three queries decide whether to invite; once they have, only the contract is still
  // needed.
  const needed = enabled ? [contract] : [family, flexben, coverage]
  // A query that has failed counts as fetched, so a retry doesn't make the caller wait again.
  // After a dismissal nothing is awaited.
  const isAwaited = !isDiscarded && needed.some(({ isPending, isFetched }) => isPending && !isFetched)
  return { enabled, contract, isAwaited }
}

/** Invites them to add their family. */
export function AddDependentNotification({
  enabled,
  contract,
}: Pick<ReturnType<typeof useAddDependentInvitation>, 'enabled' | 'contract'>) {
  const t = useT()
  const open = useOpen()
  const dispatch = useDispatch()

  if (!enabled) return null
  // Offers a retry only once a fetch has ended without data. While the first one runs, nothing is
  // shown.
  if (!contract.data && contract.isFetched)
    return <IncompleteNotice message={t('app:errorGeneric')} onRetry={contract.refetch} />
  const message = contract.data && invitationMessage(contract.data)
  // Covers both a contract that is still loading and one that yields no message.
  if (!message) return null
  const delay = contract.data?.affiliationDelay
  return (
    <Alert
      variant="informative"
      icon={null}
      title={t(`${TEXTS}.title`)}
      sx={{ marginVertical: '$px12' }}
      onClose={() => dispatch(userNotificationActions.update({ discardedAddDependentNotification: true }))}
    >
      <VStack gap="$px8" sx={{ alignItems: 'flex-start' }}>
        <Text>{t(`${TEXTS}.${message.kind}Participation`, message.values)}</Text>
        {delay && <Text>{lateJoinersRule(delay, t)}</Text>}
        <TextButton color="action700" onPress={open('AddDependentHome')}>
          {t(`${TEXTS}.button`)}
        </TextButton>
      </VStack>
    </Alert>
  )
}
