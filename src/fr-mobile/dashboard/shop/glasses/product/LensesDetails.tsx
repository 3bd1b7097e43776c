import { Box, Button, Icon, Text, VStack } from '@/design-system'
import { LabeledValue } from '@/design-system/list/LabeledValue'
import { useOpen, useT } from '../../../../typed'
import { ColoredBox } from '../../optics/ColoredBox'
import { ProductSection } from './ProductSection'

/** The lenses that come with every frame. */
export function LensesDetails({ forKid }: { forKid: boolean }) {
  const t = useT()
  const open = useOpen()
  const openHelp = open('KivoShopHelp', { slug: 'eyewear-lenses' }, { button: 'eyewear_help_lenses' })
  return (
    <ProductSection visual="Eye" title={t('eyewear:product.lensesTitle')}>
      <Box>
        <LabeledValue
          label={t('eyewear:product.labelManufacturingCountry')}
          value={t('eyewear:product.lensesValueManufacturingCountry')}
        />
        <LabeledValue
          label={t('eyewear:product.labelManufacturer')}
          value={t('eyewear:product.lensesValueManufacturer')}
        />
        {/* An order for a child doesn't offer it. */}
        {!forKid && (
          <LabeledValue
            label={t('eyewear:product.labelLensesFilters')}
            value={t('eyewear:product.lensesValueFilters')}
          />
        )}
        <LabeledValue
          label={t('eyewear:product.labelLensesCoating')}
          value={t('eyewear:product.lensesValueCoating')}
        />
      </Box>
      <ColoredBox>
        <VStack gap="$px12">
          <Icon visual="DocumentHeart" size="size32" color="grey400" />
          <Text>
            {t(forKid ? 'eyewear:product.lensesDisclaimerForKids' : 'eyewear:product.lensesDisclaimer')}
          </Text>
          <Button size="sm" variant="secondary" onPress={openHelp}>
            {t('eyewear:product.lensesDisclaimerCTA')}
          </Button>
        </VStack>
      </ColoredBox>
    </ProductSection>
  )
}
