import { useState } from 'react'
import { ListItem, Text, type ListItemProps } from '@/design-system'
import { links } from '@/platform/links'

interface Props extends Pick<ListItemProps, 'variant'> {
  phoneNumber?: string | null
  /** In place of the number. */
  text?: string | null
  /** Cut after two lines, until a long press shows it whole. */
  subtitle?: string
  onPress?: () => void
}

/** Gives false where nothing can call. */
export const dial = (phoneNumber: string) => links.open(`tel:${phoneNumber.replace(/\s/g, '')}`)

export function PhoneActionButton({ variant, phoneNumber, text, subtitle, onPress }: Props) {
  const [isWhole, setIsWhole] = useState(false)
  return (
    <ListItem
      variant={variant}
      hideCaret
      title={text || phoneNumber}
      subtitleView={
        subtitle && (
          <Text size="size14" color="grey700" numberOfLines={isWhole ? undefined : 2}>
            {subtitle}
          </Text>
        )
      }
      decorProps={{ type: 'icon', visual: 'Phone', size: 'size32', variant: 'action' }}
      onLongPress={subtitle ? () => setIsWhole(!isWhole) : undefined}
      onPress={() => {
        onPress?.()
        if (phoneNumber) void dial(phoneNumber)
      }}
    />
  )
}
