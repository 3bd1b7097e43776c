import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useTeletransmissionStatusQuery } from '@/api-sdk/fr/insurance/teletransmission'
import { Card, ListItem } from '@/design-system'
import { useToday } from '@/foundation/today'
import { lacksNumber } from '../../identity/family'
import { getCoverPeriod } from '../../policy/coverPeriod'
import { isBeneficiaryActive, movesHousehold } from '../../policy/enrollment'
import { isMember } from '../../policy/isMember'
import { mayEdit } from '../../policy/mayEdit'
import { teletransmissionAlertToday } from '../../policy/teletransmission/alert'
import { shouldDisplayStatusAlert } from '../../policy/teletransmission/rules'
import { useT, type Open } from '../../typed'

const CAN_BE_MENDED: readonly unknown[] = ['error', 'overlap', 'overlapToSolve']

/**
 * Whoever waits for a reimbursement looks among the claims, and nothing else tells there that the statements go to a former
 * insurer, or to nobody.
 */
export function TeletransmissionNotice({ open }: { open: Open }) {
  const t = useT()
  const userId = useCurrentUserId()
  const today = useToday()
  const family = listedSoFar(useBeneficiariesQuery(userId).data)
  const me = family.find((one) => isMember(one, userId))
  // Whoever has left the policy reads nothing of the others, and a child doesn't settle a parent's link.
  const shown = me && movesHousehold(me) ? family : family.filter((one) => one === me)
  const people = shown.filter(isBeneficiaryActive)
  const suspected = people.filter(shouldDisplayStatusAlert)
  const policy = useUserPolicyQuery(userId).data
  const statuses = useTeletransmissionStatusQuery({ userId }, { enabled: suspected.length > 0 }).data
  const concerned = people.filter((one) => {
    // The member's own number is asked for in place of the tiles.
    if (one !== me && mayEdit(one, family, userId) && lacksNumber(one))
      return getCoverPeriod(policy, one, today).state === 'running'
    if (!suspected.includes(one)) return false
    const status = statuses?.[one.insuranceProfileId]?.status
    return CAN_BE_MENDED.includes(teletransmissionAlertToday(status, one, family, policy, today))
  })
  if (!concerned.length) return null
  return (
    <Card paddingVertical={4}>
      {concerned.map(({ insuranceProfileId, firstName }) => (
        <ListItem
          key={insuranceProfileId}
          title={t('app:insuranceTabScreen.noStatements.title', { firstName })}
          subtitle={t('app:insuranceTabScreen.noStatements.subtitle')}
          decorProps={{
            type: 'icon',
            visual: 'TriangularExclamationMark',
            variant: 'warning',
            size: 'size32',
          }}
          onPress={open('BeneficiaryProfile', { insuranceProfileId })}
        />
      ))}
    </Card>
  )
}
