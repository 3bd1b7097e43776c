import { useState } from 'react'
import type { TechProduct } from '@/api-sdk/storefront/records'
import { Accordion, BottomSheet, Button, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { RichTextRenderer } from '../rich-text/RichTextRenderer'
import { ItemsWithDescription } from './items'
import { SectionTitle } from './SectionTitle'
import { useTrackedSheet } from './useTrackedSheet'

export function SpecificationsSection({ product }: { product: TechProduct }) {
  const t = useT()
  const sheet = useTrackedSheet('shop_product_specifications_details')
  const [expanded, setExpanded] = useState<number>()
  const { items, details } = product.specifications
  return (
    <VStack gap="$px16">
      <SectionTitle title={t('shop:shopProductScreen.specifications.title')} visual="Settings" />
      <ItemsWithDescription items={items} />
      {details.length > 0 && (
        <>
          <Button size="sm" variant="secondary" onPress={sheet.open} sx={{ alignSelf: 'flex-start' }}>
            {t('shop:shopProductScreen.specifications.seeMore')}
          </Button>
          <BottomSheet.Modal
            visible={sheet.isOpen}
            onClose={sheet.close}
            closeButton="close"
            title={t('shop:shopProductScreen.specifications.modal.title')}
          >
            <VStack gap="$px8">
              {details.map(({ name, description }, index) => (
                <Accordion
                  key={index}
                  title={name}
                  isOpen={index === expanded}
                  onToggle={(isOpen) => setExpanded(isOpen ? index : undefined)}
                >
                  <RichTextRenderer text={description} />
                </Accordion>
              ))}
            </VStack>
          </BottomSheet.Modal>
        </>
      )}
    </VStack>
  )
}
