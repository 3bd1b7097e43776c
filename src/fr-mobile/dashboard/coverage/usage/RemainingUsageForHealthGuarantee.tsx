import type { ReactNode } from 'react'
import { Box, getPlimsyForUser, ListHeader, ListItem, Text } from '@/design-system'
import { useT } from '../../../typed'
import { getRemainingUsageUniqueKey } from './usageRules'
import { useUsagesOf, type Members } from './useRemainingUsageData'

interface Props {
  shortCodes: readonly string[]
  /** Without it, those whose cares the member may see. */
  beneficiaries?: Members
  displayHeaderTitle?: boolean
  subtitle?: ReactNode
}

/** What is left for each member. It shows only when that is known of all of them. */
export function RemainingUsageForHealthGuarantee({
  shortCodes,
  beneficiaries,
  displayHeaderTitle = true,
  subtitle,
}: Props) {
  const t = useT()
  const { matches, isComplete } = useUsagesOf(shortCodes, beneficiaries)
  if (matches.length === 0 || !isComplete) return null

  return (
    <Box>
      {displayHeaderTitle && <ListHeader title={t('app:remainingUsageForHealthGuarantee.title')} />}
      {subtitle}
      {matches.flatMap(({ member, usages }) =>
        usages.map((usage) => (
          <ListItem
            key={`${member.insuranceProfileId} ${getRemainingUsageUniqueKey(usage)}`}
            decorProps={{ type: 'plimsy', ...getPlimsyForUser(member) }}
            title={t('app:remainingUsageForHealthGuarantee.forMember', { firstName: member.firstName })}
            subtitle={
              <>
                <Text weight="medium" color={usage.isLimitReached ? 'grey700' : 'action'}>
                  {usage.coverageValue ?? usage.value}
                </Text>
                {usage.resetWording ? `\n${usage.resetWording}` : null}
              </>
            }
          />
        )),
      )}
    </Box>
  )
}
