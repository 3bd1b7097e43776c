import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { Action, Alert, Emoji } from '@/design-system'
import { datetimeFromString } from '@/foundation/dates'
import { useOpen, useT } from '../../../typed'

const LIMITS_CHANGED_AT = datetimeFromString('2024-01-01T00:00:00Z')

/** Only a member who knew the former limits has to be told. */
const knewFormerLimits = (createdAt: string | null | undefined) =>
  !!createdAt && datetimeFromString(createdAt) <= LIMITS_CHANGED_AT

export function OpticsLimitsDisclaimer({ withCoverageLink = false }: { withCoverageLink?: boolean }) {
  const t = useT()
  const open = useOpen()
  const { data: user } = useCurrentUserQuery()
  if (!knewFormerLimits(user?.createdAt)) return null
  return (
    <Alert
      variant="warning"
      icon={<Emoji visual="🆕" />}
      title={t('beShared:coverage.optics.disclaimer.title')}
      description={t('beShared:coverage.optics.disclaimer.description')}
    >
      {withCoverageLink ? (
        <Action
          title={t('beShared:coverage.optics.disclaimer.exploreCoverage')}
          decorProps={{ type: 'icon', visual: 'HeartCheck' }}
          onPress={open('CoverageSearch', { searchText: 'optics' })}
        />
      ) : null}
    </Alert>
  )
}
