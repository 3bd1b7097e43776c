import type { ReactNode } from 'react'
import { Box, Button, Screen, Text, VStack } from '@/design-system'
import { useDisplayIntercom } from '../../support/useDisplayIntercom'
import { useT } from '../../typed'

interface Props {
  emojis?: string[]
  title?: string
  message?: string
  /** Without one, the button leads back. */
  ctaLabel?: string
  onCtaPress?(): void
  /** The second button opens the support chat, unless it is given. */
  secondaryCtaLabel?: string
  onSecondaryCtaPress?(): void
  /** For a screen or a sheet that has a bar of its own. */
  hideNav?: boolean
  /** Stands above the buttons. */
  children?: ReactNode
}

/** Says why a booking can't go on, and what can be done about it. */
export function ErrorView(props: Props) {
  const { emojis = ['🙁'], title, message, ctaLabel, onCtaPress, hideNav, children } = props
  const t = useT()
  const { displayIntercomHome } = useDisplayIntercom()
  const onSecondaryPress = props.onSecondaryCtaPress ?? displayIntercomHome

  const view = (
    <>
      <Box role="alert">
        <Screen.Title emojis={emojis} title={title ?? t('app:somethingWentWrong')} />
        {message ? (
          <Text color="grey700" sx={{ paddingHorizontal: '$px16' }}>
            {message}
          </Text>
        ) : null}
      </Box>
      <VStack gap="$px12" sx={{ paddingHorizontal: '$px16', paddingVertical: '$px24' }}>
        {children}
        {onCtaPress && <Button onPress={() => onCtaPress()}>{ctaLabel ?? t('app:navigationBack')}</Button>}
        <Button variant="secondary" onPress={() => onSecondaryPress()}>
          {props.secondaryCtaLabel ?? t('app:supportButtonOnline')}
        </Button>
      </VStack>
    </>
  )
  if (hideNav) return view
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.KeyboardAwareScrollView>{view}</Screen.KeyboardAwareScrollView>
    </Screen.Container>
  )
}
