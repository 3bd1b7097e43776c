import type { ReactNode } from 'react'
import { Box, Button, HStack, Tag, Text, VStack, type CardProps, type IconProps } from '@/design-system'
import { images, type ImageName } from '../images/images'
import { CardTexts } from './CardTexts'
import { DismissibleCard } from './DismissibleCard'
import { PictureCover } from './PictureCover'

interface Props extends Pick<CardProps, 'shadow'> {
  /** Says above the title what kind of card this is. */
  type?: string
  title: string
  content?: string | null
  tags?: { title: string; icon: IconProps['visual'] }[]
  visual?: ImageName
  /** At the left, in place of a picture above. */
  customVisual?: ReactNode
  /** Without it, the whole card is pressed. */
  ctaTitle?: string
  onPress?(): void
  onDismiss?(): void
}

/** A compact card. */
export function RichCardBase(props: Props) {
  const {
    type,
    title,
    content,
    tags = [],
    visual,
    customVisual,
    ctaTitle,
    shadow,
    onPress,
    onDismiss,
  } = props
  const hasCover = Boolean(visual && !customVisual)
  const align = customVisual ? 'left' : 'center'
  return (
    <DismissibleCard
      title={title}
      shadow={shadow}
      onPress={ctaTitle ? undefined : onPress}
      onDismiss={onDismiss}
    >
      {visual && hasCover && <PictureCover picture={images[visual]} />}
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
              <HStack
                gap="$px8"
                sx={{ flexWrap: 'wrap', justifyContent: customVisual ? 'flex-start' : 'center' }}
              >
                {tags.map((tag) => (
                  <Tag key={tag.title} icon={tag.icon}>
                    {tag.title}
                  </Tag>
                ))}
              </HStack>
            )}
          </VStack>
          {ctaTitle && (
            <Box sx={{ alignItems: customVisual ? 'flex-start' : 'center' }}>
              <Button size="sm" variant="secondary" onPress={onPress}>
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
