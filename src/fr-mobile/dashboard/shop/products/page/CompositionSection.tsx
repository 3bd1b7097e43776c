import type { CareProduct } from '@/api-sdk/storefront/records'
import { BottomSheet, Button, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { RichTextRenderer } from '../rich-text/RichTextRenderer'
import { ShopTagListView } from '../ShopTagListView'
import { GradientCards } from './GradientCards'
import { ItemsWithDescription } from './items'
import { SectionTitle } from './SectionTitle'
import { useTrackedSheet } from './useTrackedSheet'

export function CompositionSection({ product: { composition } }: { product: CareProduct }) {
  const t = useT()
  const sheet = useTrackedSheet('shop_product_full_composition')
  const { tags, description, ingredients, full } = composition
  const explained = ingredients.flatMap(({ name, description: text }) => (text ? { title: name, text } : []))
  // Editors can leave it all out.
  if (!tags.length && !description && !ingredients.length && !full) return null

  return (
    <VStack gap="$px16">
      <SectionTitle title={t('shop:shopProductScreen.composition.title')} visual="Microscope" />
      <ShopTagListView tags={tags} />
      {description ? <RichTextRenderer text={description} /> : null}
      {ingredients.length > 0 && (
        <ItemsWithDescription
          items={ingredients.map(({ name, info = '' }) => ({ name, description: info }))}
        />
      )}
      {full ? (
        <>
          <Button size="sm" variant="secondary" onPress={sheet.open} sx={{ alignSelf: 'flex-start' }}>
            {t('shop:shopProductScreen.composition.seeFullComposition')}
          </Button>
          <BottomSheet.Modal
            visible={sheet.isOpen}
            onClose={sheet.close}
            closeButton="close"
            title={t('shop:shopProductScreen.composition.modal.title')}
          >
            <RichTextRenderer text={full} />
          </BottomSheet.Modal>
        </>
      ) : null}
      {explained.length > 0 && (
        <GradientCards label={t('shop:shopProductScreen.composition.title')} cards={explained} />
      )}
    </VStack>
  )
}
