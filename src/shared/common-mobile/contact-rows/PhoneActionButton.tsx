import { useState } from 'react'
import { ListItem, showToast, Text, type ListItemProps } from '@/design-system'
import { links } from '@/platform/links'
import { translator } from '@/foundation/texts'
import type { CommonTextKey } from '../feature'

interface Props extends Pick<ListItemProps, 'variant'> {
  phoneNumber?: string | null
  /** In place of the number. */
  text?: string | null
  /** Cut after two lines, until a long press shows it whole. */
  subtitle?: string
  onPress?: () => void
}

const t = translator<CommonTextKey>()

/** Where nothing can call, the member reads which number to dial on another phone. */
export async function dial(phoneNumber: string) {
  if (await links.open(`tel:${phoneNumber.replace(/\s/g, '')}`)) return
  showToast({ variant: 'negative', message: t('commonMobile:cannotCall', { phoneNumber }) })
}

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
