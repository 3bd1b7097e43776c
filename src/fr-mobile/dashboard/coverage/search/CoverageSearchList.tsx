import { useState } from 'react'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { Box, Button, Loader, Text } from '@/design-system'
import { useT } from '../../../typed'
import { inTableOrder } from '../categories/categories'
import { CoverageNotice } from '../CoverageNotice'
import { HealthGuaranteeLineV2 } from '../HealthGuaranteeLineV2'

type OnPress = (guarantee: HealthGuaranteeV2) => void

/** `guarantees` is null until the first search has run. */
export function CoverageSearchList({
  guarantees,
  onPress,
}: {
  guarantees: HealthGuaranteeV2[] | null
  onPress: OnPress
}) {
  const t = useT()
  return (
    <>
      <Box role="status" aria-live="polite">
        {!guarantees ? (
          <Loader color="action" sx={{ alignSelf: 'center', marginTop: '$px32' }} />
        ) : guarantees.length ? (
          <Text size="size14" weight="medium" color="grey700" sx={{ marginTop: '$px16' }}>
            {t('coverageTable:search.results', { count: guarantees.length })}
          </Text>
        ) : (
          <CoverageNotice emoji="🤔" text={t('coverageTable:coverageScreen.body.searchResultsNotFound')} />
        )}
      </Box>
      {guarantees?.length ? (
        <HealthGuaranteeListV2 healthGuarantees={guarantees} maxDisplayed={3} onPress={onPress} />
      ) : null}
    </>
  )
}

interface ListProps {
  /** Best match first. */
  healthGuarantees: HealthGuaranteeV2[]
  maxDisplayed?: number
  onPress: OnPress
}

export function HealthGuaranteeListV2({ healthGuarantees, maxDisplayed = Infinity, onPress }: ListProps) {
  const t = useT()
  const hasMore = healthGuarantees.length > maxDisplayed
  const [isExpanded, setIsExpanded] = useState(!hasMore)
  return (
    <>
      {inTableOrder(isExpanded ? healthGuarantees : healthGuarantees.slice(0, maxDisplayed)).map((item) => (
        <HealthGuaranteeLineV2
          key={`${item.shortCode} ${item.title}`}
          item={item}
          layout="listItem"
          onPress={() => onPress(item)}
        />
      ))}
      {hasMore && !isExpanded && (
        <Button variant="secondary" onPress={() => setIsExpanded(true)} sx={{ marginTop: '$px8' }}>
          {t('coverageTable:search.moreResult')}
        </Button>
      )}
    </>
  )
}
