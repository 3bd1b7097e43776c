/*
 * Draws one product as a card: picture, title, subtitle, price, a list of icon rows and, at the
 * bottom, one or two full-width buttons. It holds no state and no texts of its own, so whatever it
 * shows comes in as props and a press goes straight to the handler given.
 */
import { Divider, Heading, HStack, Icon, Text, VStack, type Color, type IconProps } from '@/design-system'
import { Button, Card } from '@/design-system/web'
import { Image, type ImageProps } from '@/platform/Image'
import { Tags } from './CoverageContentCard'

export interface ProductAction {
  label: string
  onClick: () => void
}

/**
 * The `type` field decides which other field a row has, `text` or `tags`, and the card draws the
 * one or the other by it.
 */
export type ProductDescriptionItem = {
  /**
   * A size given here wins over the card's own size32, because the icon's fields are spread after
   * it.
   */
  icon: { visual: IconProps['visual']; color: Color; size?: IconProps['size'] }
} & ({ type: 'text'; text: string } | { type: 'tags'; tags: string[] })

interface Props {
  imageSource: ImageProps['source']
  title: string
  subTitle: string
  priceLabel: string
  descriptionItems: ProductDescriptionItem[]
  action: ProductAction
  secondaryAction?: ProductAction
}

export function ProductDetailsCard({
  imageSource,
  title,
  subTitle,
  priceLabel,
  descriptionItems,
  action,
  secondaryAction,
}: Props) {
  // The card grows to fill its flex parent and the auto margin above the buttons pushes them to
  // the bottom, so cards of unequal length in one row keep their buttons level.
  return (
    <Card gap={4} sx={{ flexGrow: 1 }}>
      <VStack gap="$px4">
        <Image source={imageSource} accessibilityLabel={title} style={{ width: 32, height: 32 }} />
        <Heading variant="sm" aria-level={3} marginBottom={0}>
          {title}
        </Heading>
        <Text color="grey700">{subTitle}</Text>
      </VStack>
      <Text weight="medium">{priceLabel}</Text>
      <Divider />
      <VStack gap="$px16">
        {descriptionItems.map((item, index) => (
          <HStack key={index} gap="$px12">
            <Icon size="size32" {...item.icon} />
            <VStack sx={{ flex: 1, minHeight: 32, justifyContent: 'center' }}>
              {item.type === 'tags' ? <Tags names={item.tags} /> : <Text>{item.text}</Text>}
            </VStack>
          </HStack>
        ))}
      </VStack>
      <VStack gap="$px8" sx={{ marginTop: 'auto' }}>
        <Button width="fill" onClick={action.onClick}>
          {action.label}
        </Button>
        {secondaryAction && (
          <Button width="fill" variant="secondary" onClick={secondaryAction.onClick}>
            {secondaryAction.label}
          </Button>
        )}
      </VStack>
    </Card>
  )
}
