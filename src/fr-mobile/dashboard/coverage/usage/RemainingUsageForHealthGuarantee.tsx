import type { ReactNode } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { usePrivacySettingQuery } from '@/api-sdk/common/privacy'
import { Box, getPlimsyForUser, ListHeader, ListItem, Text } from '@/design-system'
import { beneficiariesToShow } from '../../../policy/beneficiariesToShow'
import { useT } from '../../../typed'
import { getRemainingUsageUniqueKey } from './usageRules'
import { activeAmong, useRemainingUsageData, type Members } from './useRemainingUsageData'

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
  const userId = useCurrentUserId()
  const household = useBeneficiariesQuery(userId).data
  const settings = usePrivacySettingQuery(userId).data
  const members = activeAmong(
    beneficiaries ?? (household && beneficiariesToShow(household, userId, settings)),
  )
  const matches = useRemainingUsageData({ beneficiaries: members })
    .map(([member, usages = []]) => ({
      member,
      usages: usages.filter(({ shortCode }) => shortCodes.includes(shortCode)),
    }))
    .filter(({ usages }) => usages.length > 0)
  if (members.length === 0 || matches.length !== members.length) return null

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
