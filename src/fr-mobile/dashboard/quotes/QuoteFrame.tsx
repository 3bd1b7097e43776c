import type { ReactNode } from 'react'
import { Loader, Screen, VStack, type TitleProps } from '@/design-system'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { useT } from '../../typed'

interface Props extends Pick<TitleProps, 'subtitle' | 'footer'> {
  /** The document's number within the policy. */
  quoteId: number
  children: ReactNode
}

/** The bar, the header and the margins of a screen that shows one quote. */
export function QuoteFrame({ quoteId, children, ...header }: Props) {
  const t = useT()
  const title = t('frShared:quotePage.header.title', { quoteId })
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title emojis={['EmojiconQuoteSearch']} title={title} {...header} />
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {children}
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

export function NoQuote({ isLoading }: { isLoading: boolean }) {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      {isLoading && <Loader sx={{ marginTop: '$px64', alignSelf: 'center' }} />}
    </Screen.Container>
  )
}

export function QuoteError({ onRetry }: { onRetry(): unknown }) {
  const t = useT()
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton />}
      title={t('frShared:quotePage.error.title')}
      buttonLabel={t('frShared:quotePage.error.retryButton')}
      onPress={onRetry}
    />
  )
}
