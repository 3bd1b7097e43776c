import { useEffect } from 'react'
import { Text, VStack } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useOpen, type FrScreen } from '../../../typed'
import { CoveragePage } from '../CoveragePage'
import { HealthGuaranteeLineV2 } from '../HealthGuaranteeLineV2'
import { groupGuarantees } from './categories'

export default function CoverageCategoryDetailScreen({ route }: FrScreen<'CoverageCategoryDetailV2'>) {
  const { coverageCategory, coverageCategoryItems, alternativeMedicineGuarantees } = route.params
  const { title } = coverageCategory
  const open = useOpen()
  const { trackEvent } = useTracking()

  useEffect(() => trackEvent({ name: 'screen_viewed', properties: { content: title } }), [trackEvent, title])

  return (
    <CoveragePage title={title}>
      <VStack gap="$px24">
        {groupGuarantees(coverageCategoryItems).map((group) => (
          <VStack key={group.title} gap="$px8">
            {group.title ? (
              <Text role="heading" aria-level={2} size="size14" weight="medium" color="grey700">
                {group.title}
              </Text>
            ) : null}
            {group.items.map((healthGuarantee) => (
              <HealthGuaranteeLineV2
                key={`${healthGuarantee.shortCode} ${healthGuarantee.title}`}
                item={healthGuarantee}
                showSubtitle={false}
                onPress={open('HealthGuaranteeDetailV2', {
                  healthGuarantee,
                  alternativeMedicineGuarantees,
                })}
              />
            ))}
          </VStack>
        ))}
      </VStack>
    </CoveragePage>
  )
}
