import { Button, Card, Emoji, HStack, ServiceButton, Text, VStack } from '@/design-system'
import { useOpen, useT } from '../../../typed'

export function GlassesRenewalEligibilityAlert() {
  const t = useT()
  const open = useOpen()
  const texts = 'coverageTable:healthGuaranteeDetail.glassesRenewalEligibility.alert'
  return (
    <Card>
      <HStack gap="$px12" sx={{ alignItems: 'flex-start' }}>
        <Emoji visual="💡" size="size40" />
        <VStack gap="$px4" sx={{ flex: 1, alignItems: 'flex-start' }}>
          <Text weight="medium">{t(`${texts}.title`)}</Text>
          <Text size="size14" color="grey700" sx={{ marginBottom: '$px8' }}>
            {t(`${texts}.subtitle`)}
          </Text>
          <Button size="sm" variant="secondary" onPress={open('AskGlassesRenewalEligibility')}>
            {t(`${texts}.button`)}
          </Button>
        </VStack>
      </HStack>
    </Card>
  )
}

export function SightHasChangedCTA() {
  const t = useT()
  const open = useOpen()
  return (
    <ServiceButton
      icon="Document"
      iconGradient="yellow-to-orange"
      title={t('frShared:sightHasChanged.heading')}
      subtitle={t('frShared:sightHasChanged.title')}
      onPress={open('SightHasChanged', undefined, { button: 'glasses_renewal_request' })}
    />
  )
}
