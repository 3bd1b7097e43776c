import { Announcement, Box, EmptyPlaceholder, Screen, type EmptyPlaceholderProps } from '@/design-system'
import { RetryButton } from '@/shared/common-mobile/screens/RetryButton'
import { useT } from '../../../typed'

const nothing = {
  failed: { visual: 'TriangularExclamationMark', variant: 'orange-to-pink' },
  noAccess: { visual: 'StoreBasket', variant: 'blue-to-pink' },
  noProducts: { visual: 'StoreBasket', variant: 'blue-to-pink' },
} satisfies Record<string, EmptyPlaceholderProps['icon']>

interface NoProductsProps {
  reason: keyof typeof nothing
  onRetry?(): Promise<unknown>
}

/** Says why there is nothing to buy. */
export function NoProducts({ reason, onRetry }: NoProductsProps) {
  const t = useT()
  return (
    <Screen.ScrollView>
      <Box role="alert">
        <Announcement>{t(`kivoShop:tab.${reason}.title`)}</Announcement>
        <EmptyPlaceholder
          icon={nothing[reason]}
          title={t(`kivoShop:tab.${reason}.title`)}
          subtitle={t(`kivoShop:tab.${reason}.subtitle`)}
        >
          {onRetry && <RetryButton size="sm" onRetry={onRetry} />}
        </EmptyPlaceholder>
      </Box>
    </Screen.ScrollView>
  )
}
