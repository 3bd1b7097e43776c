import type { ReactNode } from 'react'
import { Screen, VStack, type TitleProps } from '@/design-system'
import { usePolicyBanner } from '../../policy/usePolicyBanner'
import { useT, type FrT } from '../../typed'

export const quoteTitle = (number: number | null, t: FrT) =>
  number
    ? t('frShared:quotePage.header.title', { quoteId: number })
    : t('frShared:insuranceDocumentType.quote')

interface Props extends Pick<TitleProps, 'subtitle' | 'footer'> {
  /** The document's number within the policy. */
  quoteId: number | null
  children: ReactNode
}

/** The bar, the header and the margins of a screen that shows one quote. */
export function QuoteFrame({ quoteId, children, ...header }: Props) {
  const t = useT()
  const title = quoteTitle(quoteId, t)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} banner={usePolicyBanner()} />
      <Screen.ScrollView>
        <Screen.Title emojis={['EmojiconQuoteSearch']} title={title} {...header} />
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {children}
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
