import { Fragment, type ReactNode } from 'react'
import { ScrollView } from 'react-native'
import type { ShopTag } from '@/api-sdk/storefront/records'
import { HStack, screenHorizontalPadding, Screen, Text, TextButton, VStack } from '@/design-system'
import { useT } from '../../../typed'
import { ShopTagListView } from './ShopTagListView'

interface Props<Product> {
  /** A text becomes a heading. */
  title: ReactNode
  subtitle?: string
  tags?: readonly ShopTag[]
  products: readonly Product[]
  /** Without it, every product shows, and no card follows them. */
  maxProducts?: number
  onSeeAll?(): void
  getProductId(product: Product): string
  renderProduct(product: Product): ReactNode
  renderSeeAllCard?(): ReactNode
}

/** A row of products, from edge to edge of the screen. */
export function HorizontalProductListing<Product>(props: Props<Product>) {
  const { title, subtitle, tags = [], products, maxProducts, onSeeAll, getProductId } = props
  const t = useT()
  const shown = maxProducts ? products.slice(0, maxProducts) : products
  return (
    <VStack gap="$px12">
      <Screen.Wrapper>
        <HStack gap="$px12" sx={{ alignItems: 'center', justifyContent: 'space-between' }}>
          {typeof title === 'string' ? (
            <Text role="heading" aria-level={2} weight="medium" numberOfLines={1} sx={{ flexShrink: 1 }}>
              {title}
            </Text>
          ) : (
            title
          )}
          {onSeeAll && (
            <TextButton
              aria-label={typeof title === 'string' ? t('shop:common.seeAllOf', { title }) : undefined}
              onPress={onSeeAll}
            >
              {t('shop:common.seeAll')}
            </TextButton>
          )}
        </HStack>
        {subtitle ? (
          <Text size="size14" color="grey700">
            {subtitle}
          </Text>
        ) : null}
      </Screen.Wrapper>
      {tags.length > 0 && (
        <Screen.Wrapper>
          <ShopTagListView tags={tags} />
        </Screen.Wrapper>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        // Room for shadows and focus rings, which the row would cut off.
        style={{ marginVertical: -ROOM }}
        contentContainerStyle={{
          paddingHorizontal: screenHorizontalPadding,
          paddingVertical: ROOM,
          gap: 12,
        }}
      >
        {shown.map((product) => (
          <Fragment key={getProductId(product)}>{props.renderProduct(product)}</Fragment>
        ))}
        {Boolean(maxProducts) && props.renderSeeAllCard?.()}
      </ScrollView>
    </VStack>
  )
}

const ROOM = 8
