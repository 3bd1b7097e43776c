import type { ComponentProps } from 'react'
import { Button, ListItem, Plimsy, Text, VStack, type PlimsyColor } from '@/design-system'
import { useT } from '../typed'
import { useDisplayIntercom } from './useDisplayIntercom'

interface Props {
  text: string
  variant?: 'column' | 'list'
  plimsyColor?: PlimsyColor
  displayPlimsy?: boolean
  size?: ComponentProps<typeof Text>['size']
  /** For a sheet, which has to close before the chat opens. */
  onOpen?(): void
}

export function ChatWithUs(props: Props) {
  const { text, variant = 'column', plimsyColor = 'green', displayPlimsy = true, size = 'size16' } = props
  const t = useT()
  const { displayIntercomHome } = useDisplayIntercom()

  function openChat() {
    props.onOpen?.()
    displayIntercomHome()
  }

  if (variant === 'list')
    return (
      <ListItem
        variant="action"
        title={text}
        subtitle={t('app:ask_away')}
        decorProps={{ type: 'plimsy', color: plimsyColor, size: 'size32' }}
        onPress={openChat}
      />
    )
  return (
    <VStack gap="$px12" sx={{ alignItems: 'center' }}>
      {displayPlimsy && <Plimsy color={plimsyColor} size="$px48" />}
      <Text size={size} color="grey700" textAlign="center">
        {text}
      </Text>
      <Button variant="secondary" onPress={openChat}>
        {t('app:supportButtonOnline')}
      </Button>
    </VStack>
  )
}
