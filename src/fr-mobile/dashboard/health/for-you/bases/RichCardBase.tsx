import type { ReactNode } from 'react'
import { Box, Button, HStack, Tag, Text, VStack, type CardProps, type IconProps } from '@/design-system'
import { CardTexts } from './CardTexts'
import { DismissibleCard } from './DismissibleCard'

interface Props extends Pick<CardProps, 'shadow'> {
  /** Over the whole width, above the texts. */
  cover?: ReactNode
  /** At the left, in place of a cover. */
  customVisual?: ReactNode
  /** Says above the title what kind of card this is. */
  type?: string
  title: string
  content?: string | null
  tags?: { title: string; icon: IconProps['visual'] }[]
  /** Without it, the whole card is pressed. */
  ctaTitle?: string
  ctaVariant?: 'primary' | 'secondary'
  onPress?(): void
  onDismiss?(): void
  /** Buttons below the texts. One of them should do what a press on the card does, which no key reaches then. */
  children?: ReactNode
}

/** How a card looks: a picture, a few words, a button and the cross. */
export function RichCardBase(props: Props) {
  const { cover, customVisual, type, title, content, tags = [], shadow, onPress, onDismiss } = props
  const { ctaTitle, ctaVariant = 'secondary', children } = props
  const hasCover = Boolean(cover && !customVisual)
  const [align, side] = customVisual ? (['left', 'flex-start'] as const) : (['center', 'center'] as const)
  return (
    <DismissibleCard
      title={title}
      shadow={shadow}
      {...(children ? { role: null, tabIndex: -1 } : undefined)}
      onPress={ctaTitle ? undefined : onPress}
      onDismiss={onDismiss}
    >
      {hasCover && cover}
      <HStack gap="$px12" sx={{ alignItems: 'flex-start', marginTop: hasCover ? '$px12' : undefined }}>
        {customVisual}
        <VStack gap="$px12" sx={{ flex: 1 }}>
          <VStack gap="$px4" sx={{ paddingRight: onDismiss && !hasCover ? CROSS : undefined }}>
            {type && (
              <Text size="size14" color="grey700" textAlign={align}>
                {type}
              </Text>
            )}
            <CardTexts title={title} content={content} align={align} />
            {tags.length > 0 && (
              <HStack gap="$px8" sx={{ flexWrap: 'wrap', justifyContent: side }}>
                {tags.map((tag) => (
                  <Tag key={tag.title} icon={tag.icon}>
                    {tag.title}
                  </Tag>
                ))}
              </HStack>
            )}
          </VStack>
          {children}
          {ctaTitle && (
            <Box sx={{ alignItems: side }}>
              <Button size="sm" variant={ctaVariant} onPress={onPress}>
                {ctaTitle}
              </Button>
            </Box>
          )}
        </VStack>
      </HStack>
    </DismissibleCard>
  )
}

/** The cross and the space before it. */
const CROSS = 48
