import { Card, Emoji, HStack, Text, VStack } from '@/design-system'
import { useOpen } from '../../../typed'
import { Prices } from './Prices'
import { useDravoCoverageContent } from './useDravoCoverageContent'

export function CoverageDravoContent() {
  const open = useOpen()
  return (
    <VStack gap="$px16">
      {useDravoCoverageContent().map(({ key, icon, title, subtitle, prices }) => (
        <Card key={key} onPress={open('CoverageDescription', { contentKey: key })}>
          <VStack gap="$px16">
            <HStack gap="$px12" sx={{ alignItems: 'center' }}>
              <Emoji visual={icon} size="size40" />
              <VStack sx={{ flex: 1 }}>
                <Text size="size18" weight="medium">
                  {title}
                </Text>
                {subtitle ? (
                  <Text size="size14" color="grey700">
                    {subtitle}
                  </Text>
                ) : null}
              </VStack>
            </HStack>
            <Prices prices={prices} />
          </VStack>
        </Card>
      ))}
    </VStack>
  )
}
