import { useState, type ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import { saysGone, UnexpectedAnswerError } from '@/api-sdk/core'
import { Box, Button, HeadingNext, PageNoticeContext, Plimsy, Screen, Text, VStack } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useT } from '../typed'

export interface ErrorScreenProps {
  title?: string
  message?: string
  /** When the server did answer, but with something unusable, the screen says that in place of `message`. */
  error?: unknown
  /** What the page is about doesn't exist, or belongs to somebody else. An `error` may say so too. */
  isGone?: boolean
  /** The button needs both its label and `onPress`, and stays busy until that has finished. */
  buttonLabel?: string
  onPress?(): unknown
  logoutButtonLabel?: string
  logoutFn?(): void
  helpButtonAction?(): void
  leftItem?: ReactNode
  /** Stands above the buttons. */
  children?: ReactNode
}

/** What a country's own error screen takes: it adds the back button, and the ways to sign out and to get help. */
export type PageErrorProps = Pick<ErrorScreenProps, 'title' | 'message' | 'error' | 'isGone' | 'onPress'>

export function ErrorScreen(props: ErrorScreenProps) {
  const { title, buttonLabel, onPress, logoutButtonLabel, logoutFn, helpButtonAction, leftItem } = props
  const t = useT()
  const { error } = props
  // Whoever offers no retry has words of their own, and where there is no way back, another try is all that is left.
  const isRefused = onPress && leftItem && saysGone(error)
  const isGone = props.isGone || isRefused
  const ownWords = error instanceof UnexpectedAnswerError ? t('commonMobile:unreadableAnswer') : props.message
  const message = isGone ? t('commonMobile:errorScreen.gone') : ownWords
  const [isBusy, setIsBusy] = useState(false)

  async function press() {
    setIsBusy(true)
    try {
      await onPress?.()
    } catch (error) {
      Logger.warn('The action of an error screen failed', { error })
    }
    setIsBusy(false)
  }

  const help = helpButtonAction && (
    <Screen.NavButton
      text={t('commonMobile:errorScreen.helpNavLabel')}
      color="action700"
      onPress={helpButtonAction}
    />
  )
  return (
    <Screen.Container backgroundColor="white">
      <PageNoticeContext value={null}>
        <Screen.Nav backgroundColor="warning100" leftItem={leftItem} rightItem={help} />
      </PageNoticeContext>
      <Screen.ScrollView>
        <SorryCharacter />
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingVertical: '$px24' }}>
          <VStack role="alert" gap="$px4">
            {title ? (
              <HeadingNext level="h1" size="md">
                {title}
              </HeadingNext>
            ) : null}
            {message ? <Text color="grey800">{message}</Text> : null}
          </VStack>
          {props.children}
          <VStack gap="$px8">
            {buttonLabel && onPress && !isGone ? (
              <Button size="lg" progress={isBusy} onPress={press}>
                {buttonLabel}
              </Button>
            ) : null}
            {logoutButtonLabel && logoutFn ? (
              <Button variant="plain" onPress={() => logoutFn()}>
                {logoutButtonLabel}
              </Button>
            ) : null}
          </VStack>
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

/** On the lower edge of a disc much wider than the window, so that only an arc of it shows. */
function SorryCharacter() {
  const { width, height } = useWindowDimensions()
  const disc = Math.round(width * 2.4)
  // A wide or short window still leaves room for the words.
  const band = Math.min(Math.max(height - width - 104, 200), 350)
  const warm = { position: 'absolute', backgroundColor: 'warning100' } as const
  return (
    <Box>
      {/* What pulling the page down uncovers. */}
      <Box sx={{ ...warm, top: -1000, left: 0, right: 0, height: 1000 }} />
      <Box sx={{ height: band, overflow: 'hidden', alignItems: 'center', justifyContent: 'flex-end' }}>
        <Box sx={{ ...warm, bottom: 0, width: disc, height: disc, borderRadius: disc / 2 }} />
        <Plimsy expression="sad" size={Math.min(176, band - 56)} sx={{ marginBottom: '$px40' }} />
      </Box>
    </Box>
  )
}
