import type { CareProduct } from '@/api-sdk/storefront/records'
import { VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { ItemsWithIcon } from './items'
import { SectionTitle } from './SectionTitle'

export function HowToUseSection({ product: { howToUse } }: { product: CareProduct }) {
  const t = useT()
  if (!howToUse?.items.length) return null
  return (
    <VStack gap="$px16">
      <SectionTitle title={t('shop:shopProductScreen.howToUse.title')} visual="DocumentHeart" />
      <ItemsWithIcon items={howToUse.items} />
    </VStack>
  )
}
