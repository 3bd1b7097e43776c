import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { Card, Emoji, HStack, ListItem, Text, VStack } from '@/design-system'
import { useT } from '../../typed'
import { TemplatedText } from '../../policy/markup/TemplatedText'

interface Props {
  item: HealthGuaranteeV2
  layout?: 'card' | 'listItem'
  showSubtitle?: boolean
  onPress?(): void
}

export function HealthGuaranteeLineV2({ item, layout = 'card', showSubtitle = true, onPress }: Props) {
  const t = useT()
  const key = item.title.toLowerCase().replaceAll(' ', '_').replace(/[:/]/g, '-')
  const label = t.fromServer(`coverageTable:healthGuaranteeLabel.${key}`) ?? item.title
  // The whole row is one control, which can't hold another.
  const subtitle =
    showSubtitle && item.subTitle ? <TemplatedText text={item.subTitle} inline withoutLinks /> : null
  const [emoji] = item.emojis

  if (layout === 'listItem') {
    return (
      <ListItem
        title={label}
        subtitle={subtitle}
        decorProps={emoji ? { type: 'emoji', visual: emoji, size: 'size40' } : undefined}
        onPress={onPress}
      />
    )
  }
  return (
    <Card onPress={onPress}>
      <HStack gap="$px12" sx={{ alignItems: 'center' }}>
        <Emoji visual={emoji} size="size32" />
        <VStack sx={{ flex: 1 }}>
          <Text size="size14" weight="medium" color="grey900">
            {label}
          </Text>
          {subtitle && (
            <Text size="size14" color="grey700">
              {subtitle}
            </Text>
          )}
        </VStack>
      </HStack>
    </Card>
  )
}
