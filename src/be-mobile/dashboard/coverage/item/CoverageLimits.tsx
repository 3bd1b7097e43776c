import { useState } from 'react'
import { useContractInfoQuery, useUserInsuranceLimitsQuery } from '@/api-sdk/be/cover'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { isSameId, useCurrentUserId, type Id } from '@/api-sdk/core'
import { TabList, Text } from '@/design-system'
import { useToday } from '@/foundation/today'
import { tellApart } from '@/shared/common-mobile/family/tellApart'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT } from '../../../typed'
import type { BlockOf } from '../catalogue/coverageItem'
import { AffiliationDelayMessage } from '../delays/AffiliationDelayMessage'
import { hasJoinedLate } from '../delays/delays'
import { UserLimits } from '../limits/UserLimits'
import { Section } from './Section'

interface Props {
  block: BlockOf<'limit'>
  /** Whose cover the page describes: their limits show first. */
  beneficiaryId: Id
}

export function CoverageLimits({ block, beneficiaryId }: Props) {
  const t = useT()
  const today = useToday()
  const contract = useContractInfoQuery({})
  const limitsByUser = useUserInsuranceLimitsQuery(useCurrentUserId())
  const family = useDependentsQuery({ usePrivacySettings: true, includeAllPolicies: false })
  const [chosenIndex, setChosenIndex] = useState<number>()

  const title = t('app:coverage.limits.title')
  if (!contract.data || !limitsByUser.data || !family.data)
    return (
      <Section title={title}>
        <PendingSection queries={[contract, limitsByUser, family]} />
      </Section>
    )

  const dependents = family.data
  const names = tellApart(
    dependents.map(({ user }) => user),
    ({ firstName }) => firstName,
  )
  // The family can shrink while the page is open.
  const ownIndex = dependents.findIndex(({ user }) => isSameId(user.id, beneficiaryId))
  const selectedIndex = Math.min(chosenIndex ?? ownIndex, dependents.length - 1)
  const person = dependents[selectedIndex]

  const delay = contract.data.affiliationDelay
  const known = person && limitsByUser.data[person.user.id]
  const limits = known?.filter(({ limitType }) => block.limitTypes.includes(limitType))
  return (
    <Section title={title}>
      <TabList
        aria-label={title}
        items={names.map((name) => ({ title: name }))}
        selectedIndex={selectedIndex}
        onPress={setChosenIndex}
      />
      {!person ? (
        <Text color="grey700">{t('app:coverage.limits.hidden')}</Text>
      ) : delay && hasJoinedLate(person, dependents, today) ? (
        <AffiliationDelayMessage
          coverageStartDate={person.startDate}
          dependentName={person.user.firstName}
          affiliationDelayThresholdMonths={delay.thresholdMonths}
          affiliationDelayDurationMonths={delay.durationMonths}
        />
      ) : limits?.length ? (
        <UserLimits limits={limits} />
      ) : !known && limitsByUser.isIncomplete ? (
        <IncompleteNotice onRetry={limitsByUser.refetch} />
      ) : (
        <Text color="grey700">{t('app:coverage.limits.none', { firstName: person.user.firstName })}</Text>
      )}
    </Section>
  )
}
